import type { Align } from '../../uikit/PackageFile';
import type { DialogTipsToggle } from './DialogTipsToggle';

/** What `DialogTipsView` asks the player. */
export interface DialogRecord {
  content?: string;
  confirmFunc?: (() => void) | undefined;
  /** "Confirm" if absent. */
  confirmText?: string | undefined;
  titleShow?: string | undefined;
  /** Called when the dialog closes in any other way. */
  cancelFunc?: (() => void) | undefined;
  /** Called by the cancel button alone. */
  otherFunc?: () => void;
  cancelText?: string | undefined;
  toggleObj?: DialogTipsToggle | undefined;
  /** The content has tags. */
  isRichtext?: boolean | undefined;
  /** Nothing but to confirm. */
  btnShow?: boolean | undefined;
}

export interface CommonTipData {
  title?: string;
  desc: string;
  confirm_func?: () => void;
  align?: Align;
}

export interface CommonConfirmTipData extends CommonTipData {
  cancle_func?: () => void;
}

export interface HelpTipsRecord {
  desc: string;
  title?: string;
}
