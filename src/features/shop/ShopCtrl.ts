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
import { BaseCtrl, on } from '../../core/net/BaseCtrl';
import { throttled } from '../../core/net/throttled';
import { ActivityCtrl } from '../activity/ActivityCtrl';
import { ShopData } from './ShopData';

const { BoxReqType, ShopReqType, DiscountReqType } = ShopConfig;
const GIFT_INFO = 0;

export class ShopCtrl extends BaseCtrl {
  /** The answers to these two fill the screen that asks, which may then ask again. */
  readonly SendDailyBuyReqInfo = throttled(() => this.SendDailyBuyReq(DiscountReqType.info));
  readonly SendGiftReqInfo = throttled(() => ActivityCtrl.Inst().SendAngelReq(ACTIVITY_TYPE.ShopGift, GIFT_INFO));

  override MsgCfg() {
    const data = ShopData.Inst();
    return [
      on(PB_SCShopBoxInfo, (info) => data.SetShopBoxInfo(info)),
      on(PB_SCShopInfo, (info) => data.SetShopInfo(info)),
      on(PB_SCDailyBuyInfo, (info) => data.SetDailyBuyInfo(info)),
      on(PB_SCRaBarrierPackInfo, (info) => data.SetBarrierPackInfo(info)),
      on(PB_SCRaShopGiftInfo, (info) => data.OnSpecialOfferGiftInfo(info)),
    ];
  }

  override initCtrl(): void {
    const data = ShopData.Inst();
    this.remind(Mod.Shop.View, data.FlushData, () => data.GetAllRed(), 'FlushBoxInfo');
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

  /** `place` is that in the server's list. */
  SendDailyBuyReqBuy(place: number): void {
    this.SendDailyBuyReq(DiscountReqType.buy, [place]);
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
