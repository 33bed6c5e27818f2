import { widget } from '../../view/extensions';
import { Frame } from './frame';

/** A large window. */
@widget('CommonBoard', 'CommonBoard2')
export class CommonBoard2 extends Frame {}
