/*
 * Carries the messages of the fishing feature between the server and FishData. Incoming ones go to
 * a setter of the data; the full info and the orders do so inside showingPay, which looks for an
 * order that has just been paid. Plain requests are sent and forgotten, while a cast, a sale, a
 * boxing or a hand-in goes through sendStep, which also deals with a missing answer. FishData
 * reaches the controller through Requests, so initCtrl has to run before the first cast.
 */
import {
  PB_CSRoleFishReq,
  PB_SCRoleFishBookRewardInfo,
  PB_SCRoleFishCommonInfo,
  PB_SCRoleFishFishInfo,
  PB_SCRoleFishFishListInfo,
  PB_SCRoleFishInfo,
  PB_SCRoleFishLevelInfo,
  PB_SCRoleFishPowerInfo,
  PB_SCRoleFishShopInfo,
  PB_SCRoleFishTaskInfo,
  PB_SCRoleFishToolInfo,
} from '#proto';
import { Mod } from '../../core/mod/Mod';
import { Views } from '../../core/mod/Views';
import { BagData } from '../../core/model/BagData';
import { BaseCtrl, on } from '../../core/net/BaseCtrl';
import { Currencies } from '../../ui/widget/currency/currencies';
import { FishReq } from './FishConfig';
import { type CastRequests, FishData } from './FishData';
import { isOrderDone } from './FishHoldings';

export class FishCtrl extends BaseCtrl implements CastRequests {
  private readonly data = FishData.Inst();

  override MsgCfg() {
    const { data } = this;
    return [
      on(PB_SCRoleFishInfo, this.OnRoleFishInfo),
      on(PB_SCRoleFishPowerInfo, (info) => data.SetRoleFishPowerInfo(info)),
      on(PB_SCRoleFishCommonInfo, (info) => data.SetRoleFishCommonInfo(info)),
      on(PB_SCRoleFishFishInfo, (info) => data.SetRoleFishFishInfo(info)),
      on(PB_SCRoleFishFishListInfo, (info) => data.SetRoleFishFishListInfo(info)),
      on(PB_SCRoleFishLevelInfo, (info) => data.SetRoleFishLevelInfo(info)),
      on(PB_SCRoleFishBookRewardInfo, (info) => data.SetRoleFishBookRewardInfo(info)),
      on(PB_SCRoleFishToolInfo, (info) => data.SetRoleFishToolInfo(info)),
      on(PB_SCRoleFishShopInfo, (info) => data.SetRoleFishShopInfo(info)),
      on(PB_SCRoleFishTaskInfo, (info) => this.showingPay(() => data.SetRoleFishTaskInfo(info))),
    ];
  }

  override initCtrl(): void {
    const { data } = this;
    data.Requests = this;
    this.remind(Mod.Fish.View, data.FlushData, () => data.GetRedNum());
    // The bag counts too, because the dot for tools depends on how many of the upgrade's items the
    // player holds.
    this.remind(Mod.Fish.View, BagData.Inst().BagItemData, () => data.GetRedNum(), 'OtherChange');
  }

  SendRoleFishReq(reqType: FishReq, p1 = 0, p2 = 0): void {
    this.SendToServer(PB_CSRoleFishReq.create({ reqType, p1, p2, p3: 0 }));
  }

  SendRoleFishReqInfo(): void {
    this.SendRoleFishReq(FishReq.info);
  }

  SendRoleFishReqFish(): void {
    // Area and bait are read when the request leaves, at the end of the cast, not when the player
    // started it.
    this.sendStep(FishReq.fish, this.data.InfoAreaId, this.data.InfoBaitId);
  }

  SendRoleFishReqPut(): void {
    this.settle(FishReq.put);
  }

  /** The server picks the order. */
  SendRoleFishReqSubTask(): void {
    this.settle(FishReq.sub_task);
  }

  SendRoleFishReqSell(): void {
    // The price is taken from the pending catch before the request, since the answer replaces that
    // catch. Without a price the amount is 0.
    this.data.Announce('SellPrice', this.data.GetSale(this.data.InfoFish)?.num ?? 0);
    this.settle(FishReq.sell);
  }

  SendRoleFishReqTaskReward(slot: number): void {
    this.SendRoleFishReq(FishReq.task_reward, slot);
  }

  /** With the order that the player sees there, no other one is replaced. */
  SendRoleFishReqFlushTask(slot: number, orderId = 0): void {
    this.SendRoleFishReq(FishReq.flush_task, slot, orderId);
  }

  SendRoleFishReqSellFish(fishId: number): void {
    this.SendRoleFishReq(FishReq.sell_fish, fishId);
  }

  SendRoleFishReqFectchHandbook(seq: number): void {
    this.SendRoleFishReq(FishReq.fectch_handbook, seq);
  }

  SendRoleFishReqUpTool(tool: number): void {
    this.SendRoleFishReq(FishReq.up_tool, tool);
  }

  /** Puts a skin on, or takes it off when it is the one worn. */
  SendRoleFishReqFashion(tool: number, image: number): void {
    this.SendRoleFishReq(FishReq.fashion, tool, image);
  }

  SendRoleFishReqFashionSell(image: number): void {
    this.SendRoleFishReq(FishReq.fashion_sell, image);
  }

  SendRoleFishReqBuy(seq: number, count = 1): void {
    this.SendRoleFishReq(FishReq.buy, seq, count);
  }

  SendRoleFishReqCardReward(): void {
    this.SendRoleFishReq(FishReq.card_reward);
  }

  SendRoleFishReqEnterMap(island: number): void {
    this.SendRoleFishReq(FishReq.enter_map, island);
  }

  SendRoleFishReqSetBait(bait: number): void {
    this.SendRoleFishReq(FishReq.set_bait, bait);
  }

  private OnRoleFishInfo(info: PB_SCRoleFishInfo): void {
    const { data } = this;
    // Not at the start: only the table knows which item is bread.
    Currencies.Inst().kinds.set(data.CfgOtherBreadId, {
      // These are functions rather than values, so that later changes of the data show through.
      held: () => data.InfoPower,
      cap: () => data.CfgOtherBreadMax,
      nextTime: () => data.InfoNextPowerTime,
      refresh: () => this.SendRoleFishReqInfo(),
      changes: () => data.FlushData,
    });
    this.showingPay(() => data.SetRoleFishInfo(info));
  }

  /** Shows the reward of an order that is paid by this change, also when the window of the orders has closed since. */
  private showingPay(change: () => void): void {
    // Must be read before the change: afterwards a paid order is marked as fetched, and
    // isOrderDone no longer holds for it. Say slot 1 stands unpaid at 3 of 3; if it comes back as
    // fetched, the first entry of its reward is shown. An order that was fetched earlier is not in
    // this list, so a repeated info does not open the window again.
    const due = this.data.GetOrderShowList().filter(isOrderDone);
    change();
    const [paid] = due.find(({ index }) => this.data.InfoTaskInfo[index]?.isFetch)?.co.reward ?? [];
    if (paid) Views.Inst().OpenView('FishRewardView', paid);
  }

  private settle(how: FishReq): void {
    // Set before sending, so that OfferCatch does not offer the fish again meanwhile. The answer
    // clears it, and so does NoAnswer.
    this.data.IsSettling = true;
    this.sendStep(how);
  }

  /** The cycle waits for the answer to this request. When none comes it goes to rest, and asks what has become of it. */
  private sendStep(reqType: FishReq, p1 = 0, p2 = 0): void {
    const func = (): void => {
      // Comes first, so that the cycle is at rest and no longer settling when the info arrives;
      // otherwise OfferCatch would pass over a catch that is still pending.
      this.data.NoAnswer();
      this.SendRoleFishReqInfo();
    };
    const request = this.GetProtocol(PB_CSRoleFishReq, { care: PB_SCRoleFishFishInfo, func });
    this.SendToServer(Object.assign(request, { reqType, p1, p2, p3: 0 }));
  }
}
