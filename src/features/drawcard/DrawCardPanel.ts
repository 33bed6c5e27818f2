import { Language } from '../../core/text/Language';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { BasePanel } from '../../ui/list/BasePanel';
import type { TimeMeter } from '../../ui/view/TimeMeter';
import { DrawCardData } from './DrawCardData';

/** A tab of the hero draw: it follows what the server says, and shows how long the period lasts. */
export abstract class DrawCardPanel extends BasePanel {
  abstract override readonly viewNode: { readonly timer: TimeMeter };
  protected readonly data = DrawCardData.Inst();

  override InitPanel(): void {
    this.AddSmartDataCare(this.data.FlushData, () => this.OnVisible(), 'FlushInfo');
  }

  override OnVisible(): void {
    this.viewNode.timer.UntilGone(this.data.EndTime, TimeFormatType.TYPE_TIME_7, Language.UiTimeMeter.TimeLimit2);
    this.FlushShow();
  }

  protected abstract FlushShow(): void;
}
