import { UiButton } from '../../uikit/UiButton';
import { widget } from '../view/extensions';

/** The × of a window, and the arrow that leads back from a whole screen. */
@widget('CommonButton', 'ButtonClose')
@widget('CommonButton', 'ButtonBack')
export class WayOut extends UiButton {
  constructor() {
    super();
    this.node.leadsOut = true;
  }
}
