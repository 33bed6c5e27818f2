/*
 * Offers two orders for the same pass and leaves shortly after one is placed. `InitUI` fills the
 * window from the battle pass's data and hands each button to `sell`, together with the number of
 * the other option. `sell` ties the price, the pay guards and the delayed closing to that button.
 */
import { RunTimerHandle } from '../../../core/base/TimerHandles';
import { Views } from '../../../core/mod/Views';
import { Language } from '../../../core/text/Language';
import { Format } from '../../../core/text/TextHelper';
import { TimeFormatType } from '../../../core/util/TimeFormat';
import { UISpineShow } from '../../../ui/effect/UISpineShow';
import { ResPath } from '../../../ui/res/ResPath';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { TimeMeter } from '../../../ui/view/TimeMeter';
import { BoardData } from '../../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../../uikit/UiButton';
import { UiText } from '../../../uikit/UiText';
import { passGuard, payButton } from '../../orders/payButton';
import { TrafficPermitCtrl } from './TrafficPermitCtrl';

/** Seconds for which the window stays after an order. */
const LINGER = 0.6;

/** Sells the gold pass, alone or with levels. */
@BaseView.registView
export class TrafficPermitGoldView extends BaseView {
  override readonly viewRegcfg = popup('TrafficPermitGold');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    Figure: UISpineShow,
    timer: TimeMeter,
    BtnPoint: UiButton,
    Levels: UiText,
    BtnBuy1: UiButton,
    BtnBuy2: UiButton,
  });

  override InitUI(): void {
    const { Board, Figure, timer, BtnPoint, Levels, BtnBuy1, BtnBuy2 } = this.viewNode;
    const { data } = TrafficPermitCtrl.Inst();
    Board.SetData(new BoardData(this));
    Figure.LoadSpine(ResPath.Spine('tongxingzheng/tongxingzheng'));
    // For this pass the end is the start of the next month, as `TrafficPermitData` overrides the
    // activity's own end.
    timer.StampTime(data.getEndTime(), TimeFormatType.TYPE_TIME_4, Language.UiTimeMeter.TimeLimit2);
    BtnPoint.onClick(() => Views.Inst().OpenView('TrafficPermitPopUpView'));
    // Shows 0 levels while the table is not there.
    UH.SetText(Levels, Format(Language.TrafficPermit.bonusLevels, data.GetPassBuy()?.bonus_levels ?? 0));
    // The last two arguments mirror each other in the two calls, so that each button names the
    // other's guard.
    this.sell(BtnBuy1, 1, 2);
    this.sell(BtnBuy2, 2, 1);
  }

  /** Either order buys the same pass, so it locks the other one's button, too. */
  private sell(button: UiButton, option: number, other: number): void {
    const ctrl = TrafficPermitCtrl.Inst();
    const { modKey } = ctrl.data;
    // Nothing here marks the line as bought, so the pass's state is requested anew before the
    // window goes.
    const leave = (): void => {
      ctrl.SendPassCheckInfo();
      this.closeView();
    };
    // The option serves both as part of the guard's key and as the line of the sale: option 2
    // gives a key ending in `-2` and the price at index 1, which is `pay_price2`. The delayed
    // `leave` is handed to the view's handle collector.
    payButton(button, `${modKey}-${option}`, ctrl.data.GetSale(option), {
      after: () => passGuard(`${modKey}-${other}`),
      onOrder: () => this.handleCollector.KeyAdd('leave', RunTimerHandle.Create(leave, LINGER)),
    });
  }
}
