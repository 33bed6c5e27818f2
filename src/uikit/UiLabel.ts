import { UiComponent } from './UiComponent';

/** A component with a `title` and an `icon`; both are what `text` and `icon` mean for every component. */
export class UiLabel extends UiComponent {}
