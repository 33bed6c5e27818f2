import { TimeFormatType } from '../../core/util/TimeFormat';
import { AudioTag } from '../../ui/audio/AudioTag';
import type { BaseView } from '../../ui/view/BaseView';
import type { Nodes } from '../../ui/view/nodes';
import { TimeMeter } from '../../ui/view/TimeMeter';
import type { ViewRegcfg } from '../../ui/view/ViewCfg';
import { ViewLayer } from '../../ui/view/ViewLayer';
import type { CommonBoard4 } from '../../ui/widget/board/CommonBoard4';
import { UiObject } from '../../uikit/UiObject';

/** How an event that fills the screen describes itself. */
export const eventScreen = (UIPackName: string): ViewRegcfg => ({
  UIPackName,
  ViewName: `${UIPackName}View`,
  LayerType: ViewLayer.Normal,
  OpenAudio: AudioTag.TanChuJieMian,
  CloseAudio: AudioTag.TongYongClick,
});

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

/** For a screen on a `CommonBoard4`: it shows itself when the light has begun. */
export function waitForLight(view: BaseView, board: CommonBoard4): void {
  const wait = view.createWaitHandle('loadBG');
  view.AddWaitHandle(wait);
  board.FlushShow(() => (wait.complete = true), false);
}
