import { COLORS } from '../../core/enums/Colors';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import { CountDown } from '../../core/util/CountDown';
import type { TimeFormatType } from '../../core/util/TimeFormat';
import { UiText } from '../../uikit/UiText';
import { BaseItemGL } from '../list/BaseItem';
import { widget } from './extensions';
import { nodes } from './nodes';

/** A text that counts down. */
@widget('CommonWidgets', 'TimeMeter')
export class TimeMeter extends BaseItemGL {
  override readonly viewNode = nodes({ title: UiText });
  private readonly countDown = new CountDown((text) => {
    this.text = text;
  });

  /** Counts some seconds down. `frame` stands around the time where it holds "{0}", else in front of it. */
  TotalTime(seconds: number, type: TimeFormatType, frame?: string): void {
    this.countDown.TotalTime(seconds, type, frame);
  }

  /** Counts down to a time of the server. */
  StampTime(endServerSeconds: number, type: TimeFormatType, frame?: string): void {
    this.countDown.StampTime(endServerSeconds, type, frame);
  }

  /** The same, outlined as on most screens; it is hidden when the time has passed already. */
  Until(endServerSeconds: number, type: TimeFormatType, frame?: string, onEnd?: () => void): boolean {
    this.visible = endServerSeconds > TimeCtrl.Inst().ServerTime;
    this.SetOutline(true, COLORS.Brown, 3);
    this.SetCallBack(onEnd);
    if (this.visible) this.StampTime(endServerSeconds, type, frame);
    else this.SetTime('');
    return this.visible;
  }

  /** The same, and it goes when the time has come. */
  UntilGone(endServerSeconds: number, type: TimeFormatType, frame?: string): void {
    this.Until(endServerSeconds, type, frame, () => (this.visible = false));
  }

  /** Counts down to midnight, and then to the next one. */
  UntilTomorrow(type: TimeFormatType, frame?: string): void {
    this.Until(TimeCtrl.Inst().tomorrowStarTime, type, frame, () => this.UntilTomorrow(type, frame));
  }

  /** Counts up, from some seconds to others. */
  CreateRunTime(from: number, to: number, type: TimeFormatType, frame?: string): void {
    this.countDown.CreateRunTime(from, to, type, frame);
  }

  SetCallBack(onEnd?: () => void, onTick?: (now: number, end: number) => void): void {
    this.countDown.SetCallBack(onEnd, onTick);
  }

  /** Stops without `onEnd` and shows the text. */
  SetTime(text: string): void {
    this.countDown.SetTime(text);
  }

  CloseCountDownTime(): void {
    this.countDown.CloseCountDownTime();
  }

  SetOutline(on: boolean, color = 0, width = 2): void {
    this.viewNode.title.setOutline(color, on ? width : 0);
  }

  override onDestroy(): void {
    this.countDown.Dispose();
    super.onDestroy();
  }
}
