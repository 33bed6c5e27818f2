import { UiButton } from '../../uikit/UiButton';
import { UiComponent } from '../../uikit/UiComponent';
import { UiLabel } from '../../uikit/UiLabel';
import { UiProgressBar } from '../../uikit/UiProgressBar';
import { careOf, itemOf } from './itemOf';

// The bases of the classes that stand behind components: plain ones, buttons, labels and progress bars. Those with
// `Care` fill themselves and watch the data that they show.

export class BaseItem extends itemOf(UiComponent) {}
export class BaseItemGB extends itemOf(UiButton) {}
export class BaseItemGL extends itemOf(UiLabel) {}
export class BaseItemGP extends itemOf(UiProgressBar) {}

export class BaseItemCare extends careOf(UiComponent) {}
export class BaseItemGBCare extends careOf(UiButton) {}
export class BaseItemGLCare extends careOf(UiLabel) {}
export class BaseItemGPCare extends careOf(UiProgressBar) {}
