/*
 * Keeps the last gift message and works out from it, the gift table and the server clock whether a
 * gift can be offered now.
 */
import { PB_SCRaPartsGiftInfo } from '#proto';
import type { PartsGiftTable } from '../../../config/parts_gift';
import { Cfg } from '../../core/config/Cfg';
import { maySell } from '../../core/mod/FunOpen';
import { InfoData } from '../../core/net/InfoData';
import { TimeCtrl } from '../../core/time/TimeCtrl';

/** The box of cart parts that is for sale for a while. */
export class TerritoryGiftData extends InfoData<PB_SCRaPartsGiftInfo> {
  /**
   * The message names the gift by its seq; before the first message, or for a seq the table lacks,
   * there is no row and so no sale.
   */
  GetGiftCfg(): PartsGiftTable['parts_gift'][number] | undefined {
    return Cfg.CfgPartsGift?.parts_gift.find(({ seq }) => seq === this.GiftInfoGiftSeq);
  }

  get GiftInfoGiftSeq(): number | undefined {
    return this.Info?.giftSeq;
  }

  get GiftInfoBeginTime(): number {
    return this.Info?.beginTime ?? 0;
  }

  get GiftInfoEndTime(): number {
    return this.Info?.endTime ?? 0;
  }

  /**
   * Both ends are exclusive: from 100 to 200, a time of 101 or 199 counts, 100 and 200 do not. A
   * begin of 0, also the default without a message, means that nothing is on sale.
   */
  get IsOnSale(): boolean {
    const { GiftInfoBeginTime: beginTime, GiftInfoEndTime: endTime } = this;
    const now = TimeCtrl.Inst().ServerTime;
    return maySell() && this.GetGiftCfg() !== undefined && beginTime > 0 && beginTime < now && now < endTime;
  }
}
