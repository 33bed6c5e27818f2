import { Singleton } from '../base/Singleton';

/**
 * What the core asks of the screen. The view manager and the popups put their own functions here; without them, nothing
 * is shown. Views are named, not imported.
 */
export class Views extends Singleton {
  OpenView: (view: string, param?: unknown) => void = () => {};
  CloseView: (view: string) => void = () => {};
  /** True from the opening request until the view is closed. */
  IsOpen: (view: string) => boolean = () => false;
  /** Floats a text over everything for a moment. */
  Center: (text: string) => void = () => {};
  /** Tells the player that an item is lacking. */
  ItemNotEnoughNotice: (itemId: number) => void = () => {};
}
