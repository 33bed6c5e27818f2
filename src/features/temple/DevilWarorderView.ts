/*
 * Adapts the shared TrackPassView to this pass by supplying its controller, artwork, countdown
 * format and currencies. The behaviour stays in the base class, except that the scrolling step is
 * overridden with an empty body.
 */
import { CommonId } from '../../core/enums/Items';
import { Language } from '../../core/text/Language';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { BaseView } from '../../ui/view/BaseView';
import { passScreen } from '../passes/PassView';
import { TrackPassView } from '../passes/TrackPassView';
import { DevilWarorderCtrl } from './DevilWarorderCtrl';

@BaseView.registView
export class DevilWarorderView extends TrackPassView {
  override readonly viewRegcfg = passScreen('DevilWarorder');
  protected readonly ctrl = DevilWarorderCtrl.Inst();
  protected readonly background = 'loader/LoseTemple/LoseTempleAchievementBg';
  protected readonly figure = 'mowangzhanling/mowangzhanling';
  protected override readonly timeFormat = TimeFormatType.TYPE_TIME_4;
  protected override readonly timeFrame = Language.UiTimeMeter.TimeLimit2;

  /**
   * Doesn't call the base method, so the three slots are set here alone. Their order is that of
   * the purses: temple points, gold, diamonds.
   */
  protected override setCurrencies(): void {
    const { Currency1, Currency2, Currency3 } = this.viewNode;
    Currency1.SetCurrency(CommonId.TempleIntegral);
    Currency2.SetCurrency(CommonId.Gold);
    Currency3.SetCurrency(CommonId.Diamond);
  }

  /** The list begins at the top; a mark shows how far the player is. */
  protected override scrollToOpenRow(): void {}
}
