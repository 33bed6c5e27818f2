import { PB_CSNoticeTimeReq, PB_SCRechargeInfo } from '#proto';
import { CommonEvent } from '../../core/base/CommonEvent';
import { EventCtrl } from '../../core/base/EventCtrl';
import { Timer, type TimerHandle } from '../../core/base/Timer';
import { BehaveType } from '../../core/enums/BehaveType';
import { CommonId } from '../../core/enums/Items';
import { ChannelAgent } from '../../core/host/ChannelAgent';
import { HostHooks } from '../../core/host/HostHooks';
import { Item } from '../../core/model/Item';
import { BaseCtrl, on } from '../../core/net/BaseCtrl';
import { NetManager } from '../../core/net/NetManager';
import { PackageData } from '../../core/start/PackageData';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import { PublicPopupCtrl } from '../../ui/popup/PublicPopupCtrl';
import type { UiObject } from '../../uikit/UiObject';
import { Order_Data } from './Order_Data';
import { PayGuard } from './PayGuard';
import { PurchasePoints } from './PurchasePoints';
import { RechargeCtrl } from './RechargeCtrl';
import { RechargeData } from './RechargeData';

/** An omni card is worth a hundredth of the currency's unit. */
const CARDS_PER_UNIT = 100;
/** For so many seconds after a payment the server is asked for the goods. */
const POLLS = 15;

/** Places orders, guards the buttons that place them, and fetches what was paid for. Screens use `payButton`. */
export class OrderCtrl extends BaseCtrl {
  private readonly guard = new PayGuard();
  private readonly points = new PurchasePoints();
  private poll: TimerHandle | undefined;

  /** A player who holds enough omni cards may pay with them; else the host takes the money. */
  static generateOrder(order: Order_Data): void {
    const held = Item.GetNum(CommonId.WanNengKa);
    const need = Math.round(order.moneyAmount * CARDS_PER_UNIT);
    if (held < need) return payAtHost(order);
    const { currencyAmount, type, param1, param2 } = order;
    PublicPopupCtrl.Inst().Choose({
      content: Format(Language.Recharge.ItemBuyDesc, need, held),
      titleShow: Language.BreakLIne.tip,
      confirmText: Language.BreakLIne.confim,
      confirmFunc: () => RechargeCtrl.Inst().SendBuyByItem(need, need, currencyAmount, type, param1, param2),
      // Saying no to the cards means paying money, so the button shows how much.
      cancelText: RechargeData.Inst().GetLocalSign() + order.moneyAmount,
      otherFunc: () => payAtHost(order),
    });
  }

  /** A price as a button shows it: "¥6". With a point, the host's analytics hear that it was seen. */
  static PrefixByGold(price: number, prefix = '', point?: string): string {
    if (point) OrderCtrl.Inst().points.shown(point);
    return RechargeData.Inst().GetLocalSign() + prefix + Order_Data.getShowMoney(price);
  }

  /** What the analytics call the place where something is sold. */
  static getPoint(type: number, seq: number, more = 0): string {
    return `${type}-${seq}-${more}`;
  }

  override MsgCfg() {
    return [on(PB_SCRechargeInfo, () => ChannelAgent.Inst().Behaveious(BehaveType.shipmentSucc))];
  }

  override initCtrl(): void {
    HostHooks.Inst().CheckMai = (delay) => this.CheckMaiCallBack(delay);
    RechargeData.Inst().PlaceOrder = OrderCtrl.generateOrder;
    EventCtrl.Inst().on(CommonEvent.VIEW_CLOSE, () => {
      this.points.reset();
      this.guard.forgetDisposed();
    });
  }

  /** Lets a button show the lock of a key. `text` is its title while the key is free; its present one unless given. */
  CheckMaiButton(key: string, button: UiObject, text?: string, isGrayed?: () => boolean): void {
    this.guard.bind(key, button, text, isGrayed);
  }

  /** False while a payment under this key may still be under way. */
  CheckMaiButtonClick(key: string): boolean {
    return this.guard.tryLock(key);
  }

  /** A payment has ended. The server never speaks first, so it is asked again and again until the goods must be there. */
  CheckMaiCallBack(delay = 0): void {
    const timer = Timer.Inst();
    timer.CancelTimer(this.poll);
    this.poll = delay
      ? timer.AddRunTimer(() => this.CheckMaiCallBack(), 1, 1)
      : timer.AddRunTimer(() => this.askForGoods(), 1, POLLS);
  }

  private askForGoods(): void {
    if (!NetManager.Inst().hasSession()) return;
    this.SendToServer(PB_CSNoticeTimeReq.create({ type: 0, param: Math.floor(TimeCtrl.Inst().ServerTime) }));
  }
}

function payAtHost(order: Order_Data): void {
  if (PackageData.Inst().isOn('open_chongzhi')) ChannelAgent.Inst().Mai(order);
  else PublicPopupCtrl.Inst().Center(Language.Recharge.noOpen);
}
