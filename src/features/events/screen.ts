import { TimeFormatType } from '../../core/util/TimeFormat';
import type { Nodes } from '../../ui/view/nodes';
import { POPUP_SOUNDS, wholeScreen } from '../../ui/view/popup';
import { TimeMeter } from '../../ui/view/TimeMeter';
import type { ViewRegcfg } from '../../ui/view/ViewCfg';
import { UiObject } from '../../uikit/UiObject';

/** How an event that fills the screen describes itself. */
export const eventScreen = (UIPackName: string): ViewRegcfg =>
  wholeScreen(UIPackName, `${UIPackName}View`, POPUP_SOUNDS);

/** For the `viewNode` of a view whose package has a `TimeLeft`. */
export const TIME_NODES = { GpTime: UiObject, timer: TimeMeter };

/** Counts down to an event's end and is hidden from then on. Called again when the next period has begun. */
export function showTimeLeft(
  { GpTime, timer }: Nodes<typeof TIME_NODES>,
  end: number,
  frame = '',
  format = TimeFormatType.TYPE_TIME_4,
): void {
  timer.Until(end, format, frame, () => (GpTime.visible = false));
  GpTime.visible = timer.visible;
}
