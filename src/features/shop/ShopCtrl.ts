/*
 * Carries the shop's traffic with the server. Requests go out through three private senders, one
 * for each message type, which pack a request type and a list of numbers; the gifts are asked for
 * through ActivityCtrl instead. Answers come in through the handlers in MsgCfg, which only pass
 * them to ShopData, and ShopData then signals the screens. No state is kept here.
 */
import {
  PB_CSDailyBuyReq,
  PB_CSShopBoxReq,
  PB_CSShopReq,
  PB_SCDailyBuyInfo,
  PB_SCRaBarrierPackInfo,
  PB_SCRaShopGiftInfo,
  PB_SCShopBoxInfo,
  PB_SCShopInfo,
} from '#proto';
import { ACTIVITY_TYPE } from '../../core/enums/Activity';
import { ShopConfig } from '../../core/enums/Shop';
import { Mod } from '../../core/mod/Mod';
import { BagData } from '../../core/model/BagData';
import { Outside } from '../../core/model/Outside';
import { BaseCtrl, on } from '../../core/net/BaseCtrl';
import { throttled } from '../../core/net/throttled';
import { ActivityCtrl } from '../activity/ActivityCtrl';
import { ShopData } from './ShopData';

const { BoxReqType, ShopReqType, DiscountReqType, GiftReqType } = ShopConfig;

export class ShopCtrl extends BaseCtrl {
  /** The answers to these two fill the screen that asks, which may then ask again. */
  readonly SendDailyBuyReqInfo = throttled(() => this.SendDailyBuyReq(DiscountReqType.info));
  /**
   * The gifts belong to an activity, so the request goes out with ActivityCtrl, though the answer,
   * PB_SCRaShopGiftInfo, is handled in this class.
   */
  readonly SendGiftReqInfo = throttled(() =>
    ActivityCtrl.Inst().SendAngelReq(ACTIVITY_TYPE.ShopGift, GiftReqType.info),
  );

  /**
   * Handlers are given as plain method references, and none of the five uses `this`; look at how
   * `on` calls them before adding one that does.
   */
  override MsgCfg() {
    return [
      on(PB_SCShopBoxInfo, this.OnShopBoxInfo),
      on(PB_SCShopInfo, this.OnShopInfo),
      on(PB_SCDailyBuyInfo, this.OnDailyBuyInfo),
      on(PB_SCRaBarrierPackInfo, this.OnBarrierPackInfo),
      on(PB_SCRaShopGiftInfo, this.OnSpecialOfferGiftInfo),
    ];
  }

  override initCtrl(): void {
    const data = ShopData.Inst();
    // Asking clears the mark in ShopData, so BoxLevelRose must have one caller for each opened
    // box; a second would be told false.
    Outside.Inst().BoxLevelRose = () => data.GetIsBoxLevelUp();
    this.remind(Mod.Shop.View, data.FlushData, () => data.GetAllRed(), 'FlushBoxInfo');
    // The dot depends on the keys in the bag, so a change there has to count it anew, even when no
    // box info has come.
    this.remind(Mod.Shop.View, BagData.Inst().BagItemData, () => data.GetAllRed(), 'OtherChange');
  }

  OnShopBoxInfo(info: PB_SCShopBoxInfo): void {
    ShopData.Inst().SetShopBoxInfo(info);
  }

  OnShopInfo(info: PB_SCShopInfo): void {
    ShopData.Inst().SetShopInfo(info);
  }

  OnDailyBuyInfo(info: PB_SCDailyBuyInfo): void {
    ShopData.Inst().SetDailyBuyInfo(info);
  }

  OnBarrierPackInfo(info: PB_SCRaBarrierPackInfo): void {
    ShopData.Inst().SetBarrierPackInfo(info);
  }

  OnSpecialOfferGiftInfo(info: PB_SCRaShopGiftInfo): void {
    ShopData.Inst().OnSpecialOfferGiftInfo(info);
  }

  SendShopBoxReqOpen(type: number): void {
    this.SendShopBoxReq(BoxReqType.open, [type]);
  }

  SendShopBoxReqInfo(): void {
    this.SendShopBoxReq(BoxReqType.info);
  }

  /** `index` is that of a row of the exchange table. */
  SendShopReqBuy(index: number, count: number): void {
    this.SendShopReq(ShopReqType.buy, [index, count]);
  }

  SendShopReqInfo(): void {
    this.SendShopReq(ShopReqType.info);
  }

  /** `place` is that in the server's list, which changes at midnight: with what the player sees there, nothing else is sold. */
  SendDailyBuyReqBuy(place: number, seen = ShopData.Inst().DailyBuyInfoItemList[place]): void {
    // If slot 2 shows 5 of item 30, this sends [2, 30, 5]. The default for `seen` is read at the
    // moment of the call, so a screen that may still show an older list has to pass the item it
    // drew. An empty slot sends zeros.
    this.SendDailyBuyReq(DiscountReqType.buy, [place, seen?.itemId ?? 0, seen?.itemNum ?? 0]);
  }

  SendDailyBuyReqRefresh(): void {
    this.SendDailyBuyReq(DiscountReqType.refresh);
  }

  private SendShopBoxReq(reqType: number, paramList: readonly number[] = []): void {
    this.SendToServer(PB_CSShopBoxReq.create({ reqType, paramList }));
  }

  private SendShopReq(reqType: number, paramList: readonly number[] = []): void {
    this.SendToServer(PB_CSShopReq.create({ reqType, paramList }));
  }

  private SendDailyBuyReq(reqType: number, paramList: readonly number[] = []): void {
    this.SendToServer(PB_CSDailyBuyReq.create({ reqType, paramList }));
  }
}
