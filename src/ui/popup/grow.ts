import type { UiComponent } from '../../uikit/UiComponent';
import type { UiText } from '../../uikit/UiText';

/** So much of the screen's height stays free around a dialog. */
const TALLEST = 1240;

/** Makes a dialog taller when its text needs more room; what no screen can hold is written smaller. */
export function growWith(dialog: UiComponent, text: UiText): void {
  const room = text.height;
  const most = TALLEST - dialog.height + room;
  // The text keeps to the dialog's edges, and may first spread out as far as it can.
  dialog.height += most - room;
  const needed = Math.max(room, Math.min(most, Math.ceil(text.textHeight)));
  dialog.height -= most - needed;
}
