import { PB_SCRaGrowGiftInfo, PB_SCRAGrowGiftNode } from '#proto';
import { CreateSMD, flip, smartdata } from '../../../core/base/SmartData';
import { Cfg } from '../../../core/config/Cfg';
import type { StartTables } from '../../../core/config/StartTables';
import { ACTIVITY_TYPE } from '../../../core/enums/Activity';
import { DAY } from '../../../core/enums/TimeType';
import { maySell } from '../../../core/mod/FunOpen';
import { Views } from '../../../core/mod/Views';
import { InfoData, InfoFlushData } from '../../../core/net/InfoData';
import { TimeCtrl } from '../../../core/time/TimeCtrl';
import { ActivityData } from '../../activity/ActivityData';
import type { Offer } from '../../orders/Offer';

type GiftRow = StartTables['CfgGrowPack']['gift_configure'][number];

class GrowGiftFlushData extends InfoFlushData {
  @smartdata FlushIsRemindShow = false;
}

const TYPE = ACTIVITY_TYPE.GrowGift;

/** The packs that turn up as heroes grow, each for a limited time. */
export class GrowUpGiftData extends InfoData<PB_SCRaGrowGiftInfo> {
  override readonly FlushData = CreateSMD(GrowGiftFlushData);
  /** The place of a new gift that waits for its popup; -1 for none. */
  private check_new_seq = -1;

  /** What the first message of a login holds is not new. */
  OnGrowGiftInfo(info: PB_SCRaGrowGiftInfo): void {
    if (this.Info && ActivityData.Inst().IsOpen(TYPE) && !Views.Inst().IsOpen('GrowUpGiftView')) {
      const known = this.getGift().map(({ seq }) => seq);
      const newest = info.giftList.map(({ seq }) => known.includes(seq)).lastIndexOf(false);
      if (newest >= 0) this.check_new_seq = newest;
    }
    this.SetInfo(info);
  }

  /** Shows the gift that waits, if one does. */
  GiftViewShow(): void {
    if (this.check_new_seq < 0 || !maySell()) return;
    Views.Inst().OpenView('GrowUpGiftView', { index: this.check_new_seq });
    this.check_new_seq = -1;
  }

  getGift(): readonly PB_SCRAGrowGiftNode[] {
    return this.Info?.giftList ?? [];
  }

  getGiftInfo(index: number): PB_SCRAGrowGiftNode | undefined {
    return this.getGift()[index];
  }

  getGiftNum(): number {
    return this.getGift().length;
  }

  GetGiftCfg(seq: number): GiftRow | undefined {
    return Cfg.CfgGrowPack?.gift_configure.find((row) => row.seq === seq);
  }

  /** The row of the gift at a place of the list. */
  GetGiftCfgAt(index: number): GiftRow | undefined {
    const gift = this.getGiftInfo(index);
    return gift && this.GetGiftCfg(gift.seq);
  }

  GetOffer(index: number): Offer | undefined {
    const row = this.GetGiftCfgAt(index);
    return row && { ...row, type: TYPE, name: 9, rewards: row.reward_item };
  }

  /** Seconds left; 0 where there is no gift. */
  getEndTime(index: number): number {
    const gift = this.getGiftInfo(index);
    return gift ? gift.endTime - TimeCtrl.Inst().ServerTime : 0;
  }

  /** Lit once in each period, until the window is opened. */
  GetAllRed(): number {
    const activities = ActivityData.Inst();
    // The server's time zone may have changed since, and the period's first midnight with it.
    return Math.abs(activities.GetStartStampTime(TYPE) - activities.GetRemind(TYPE)) < DAY ? 0 : 1;
  }

  ClearFirstRemind(): void {
    if (!this.GetAllRed()) return;
    ActivityData.Inst().SetRemind(TYPE, ActivityData.Inst().GetStartStampTime(TYPE));
    flip(this.FlushData, 'FlushIsRemindShow');
  }

  override onSwitch(): void {
    this.check_new_seq = -1;
    super.onSwitch();
  }
}
