import { Singleton } from '../base/Singleton';
import type { ViewName, ViewParam } from './ViewName';

/**
 * What the core asks of the screen. The view manager and the popups put their own functions here; without them, nothing
 * is shown. Views are named, not imported.
 */
export class Views extends Singleton {
  OpenView: <N extends ViewName>(view: N, ...param: ViewParam<N>) => void = () => {};
  CloseView: (view: ViewName) => void = () => {};
  /** True from the opening request until the view is closed. */
  IsOpen: (view: ViewName) => boolean = () => false;
  /** Floats a text over everything for a moment. */
  Center: (text: string) => void = () => {};
  /** Tells the player that an item is lacking. */
  ItemNotEnoughNotice: (itemId: number) => void = () => {};
}
