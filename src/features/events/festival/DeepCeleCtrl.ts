/*
 * Carries the festival's traffic in both directions. Server messages go straight into
 * `DeepCeleData`, which tells the views; the `Send` methods pass an operation code and its numbers
 * to the shared activity request and keep nothing themselves.
 */
import { PB_SCRaItemBuyInfo, PB_SCRaTaskBuyInfo, PB_SCRaTaskInfo } from '#proto';
import { ACTIVITY_TYPE } from '../../../core/enums/Activity';
import { FestivalOp } from '../../../core/enums/EventOps';
import { Mod } from '../../../core/mod/Mod';
import { BaseCtrl, on } from '../../../core/net/BaseCtrl';
import { ActivityCtrl } from '../../activity/ActivityCtrl';
import { DeepCeleData } from './DeepCeleData';

export class DeepCeleCtrl extends BaseCtrl {
  override MsgCfg() {
    const data = DeepCeleData.Inst();
    return [
      on(PB_SCRaItemBuyInfo, (info) => data.SetRaItemBuyInfo(info)),
      on(PB_SCRaTaskInfo, (info) => data.SetRaTaskInfo(info)),
      on(PB_SCRaTaskBuyInfo, (info) => data.SetRaTaskBuyInfo(info)),
    ];
  }

  override initCtrl(): void {
    const data = DeepCeleData.Inst();
    // Counted again when the quest info flips. Purchases and exchanges flip other flags, so they
    // do not touch this dot.
    this.remind(Mod.DeepCele.View, data.FlushData, () => data.GetAllTaskRed(), 'FlushTaskInfo');
  }

  SendTaskInfo(): void {
    ActivityCtrl.Inst().SendAngelReq(ACTIVITY_TYPE.DeepCele, FestivalOp.TaskInfo);
  }

  SendShopInfo(): void {
    ActivityCtrl.Inst().SendAngelReq(ACTIVITY_TYPE.DeepCele, FestivalOp.ShopInfo);
  }

  SendFetch(seq: number): void {
    ActivityCtrl.Inst().SendAngelReq(ACTIVITY_TYPE.DeepCele, FestivalOp.Fetch, seq);
  }

  /**
   * `count` follows `seq` in the request, and a call without it buys one.
   */
  SendBuy(seq: number, count = 1): void {
    ActivityCtrl.Inst().SendAngelReq(ACTIVITY_TYPE.DeepCele, FestivalOp.Buy, seq, count);
  }
}
