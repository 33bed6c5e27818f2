import { PB_SCRaItemBuyInfo, PB_SCRaTaskBuyInfo, PB_SCRaTaskInfo } from '#proto';
import { CreateSMD, smartdata } from '../../../core/base/SmartData';
import { Cfg } from '../../../core/config/Cfg';
import type { StartTables } from '../../../core/config/StartTables';
import { ACTIVITY_TYPE } from '../../../core/enums/Activity';
import { AdType } from '../../../core/enums/Role';
import { periodAt } from '../../../core/model/passTrack';
import { RoleData } from '../../../core/model/RoleData';
import { DataBase } from '../../../core/net/DataBase';
import { TimeCtrl } from '../../../core/time/TimeCtrl';
import { ActivityData } from '../../activity/ActivityData';
import { isQuestDue, type Quest, sortQuests } from '../Quest';

type ActTable = StartTables['CfgCeremonyAct'];
export type FestivalGift = StartTables['CfgCeremonyGift']['gift_list'][number];

const DAY = 86400;
export const ADVERT_GIFT = 0;

class DeepCeleFlushData {
  @smartdata FlushItemBuyInfo = false;
  @smartdata FlushTaskInfo = false;
  @smartdata FlushTaskBuyInfo = false;
}

/** The garden festival: quests by the day, an exchange for their points, and a gift shop beside it. */
export class DeepCeleData extends DataBase {
  readonly FlushData = CreateSMD(DeepCeleFlushData);
  private ItemBuyInfo = PB_SCRaItemBuyInfo.create();
  private TaskInfo = PB_SCRaTaskInfo.create();
  private TaskBuyInfo = PB_SCRaTaskBuyInfo.create();

  SetRaItemBuyInfo(info: PB_SCRaItemBuyInfo): void {
    this.ItemBuyInfo = info;
    this.FlushData.FlushItemBuyInfo = !this.FlushData.FlushItemBuyInfo;
  }

  SetRaTaskInfo(info: PB_SCRaTaskInfo): void {
    this.TaskInfo = info;
    this.FlushData.FlushTaskInfo = !this.FlushData.FlushTaskInfo;
  }

  SetRaTaskBuyInfo(info: PB_SCRaTaskBuyInfo): void {
    this.TaskBuyInfo = info;
    this.FlushData.FlushTaskBuyInfo = !this.FlushData.FlushTaskBuyInfo;
  }

  get Other(): ActTable['other'][number] | undefined {
    return Cfg.CfgCeremonyAct?.other[0];
  }

  /** From 1; it keeps growing beyond the days that have quests. */
  get ActOpenDay(): number {
    const start = ActivityData.Inst().GetStartStampTime(ACTIVITY_TYPE.DeepCele);
    return start > 0 ? Math.ceil((TimeCtrl.Inst().ServerTime - start) / DAY) : 0;
  }

  /** The days that can be looked at. */
  get OpenDays(): number {
    return Math.min(this.ActOpenDay, this.Other?.time1 ?? 0);
  }

  GeTimeStampAct(): ActTable['time_stamp'][number] | undefined {
    return this.ofFestival(Cfg.CfgCeremonyAct?.time_stamp)[0];
  }

  GetMissionShowList(day: number): Quest[] {
    const { taskProgress, rewardFetch } = this.TaskInfo;
    const rows = this.ofFestival(Cfg.CfgCeremonyAct?.mission_list).filter((row) => row.day === day);
    return sortQuests(
      rows.map(({ seq, type, pram, word, item }) => ({
        seq,
        word,
        value: taskProgress[type] ?? 0,
        target: pram,
        isFetch: rewardFetch[seq] ?? false,
        rewards: item,
      })),
    );
  }

  GetDayTaskRed(day: number): number {
    return Number(this.GetMissionShowList(day).some(isQuestDue));
  }

  /** The days with something to claim. */
  GetAllTaskRed(): number {
    let red = 0;
    for (let day = 1; day <= this.OpenDays; day++) red += this.GetDayTaskRed(day);
    return red;
  }

  GetExchangeShowList(): ActTable['reward'] {
    return this.ofFestival(Cfg.CfgCeremonyAct?.reward);
  }

  GetExchangeNum(seq: number): number {
    return this.TaskBuyInfo.itemBuyNum[seq] ?? 0;
  }

  GetGiftsLeft({ seq, limit_num }: FestivalGift): number {
    return Math.max(0, limit_num - (this.ItemBuyInfo.itemBuyCount[seq] ?? 0));
  }

  /** What is sold out comes last. */
  GetGiftShowList(): FestivalGift[] {
    const table = Cfg.CfgCeremonyGift;
    const isSoldOut = (gift: FestivalGift): number => Number(this.GetGiftsLeft(gift) === 0);
    return ofPeriod(ACTIVITY_TYPE.DeepCeleGift, table?.time_stamp, table?.gift_list)
      .filter(({ seq }) => seq !== ADVERT_GIFT || RoleData.Inst().IsCanAD(AdType.deep_cele_gift))
      .sort((a, b) => isSoldOut(a) - isSoldOut(b) || a.seq - b.seq);
  }

  override onSwitch(): void {
    this.SetRaItemBuyInfo(PB_SCRaItemBuyInfo.create());
    this.SetRaTaskInfo(PB_SCRaTaskInfo.create());
    this.SetRaTaskBuyInfo(PB_SCRaTaskBuyInfo.create());
  }

  private ofFestival<Row extends { time_seq: number }>(rows: readonly Row[] | undefined): Row[] {
    return ofPeriod(ACTIVITY_TYPE.DeepCele, Cfg.CfgCeremonyAct?.time_stamp, rows);
  }
}

function ofPeriod<Row extends { time_seq: number }>(
  type: ACTIVITY_TYPE,
  periods: readonly { time_seq: number; time_stamp: number }[] = [],
  rows: readonly Row[] = [],
): Row[] {
  const period = periodAt(periods, ActivityData.Inst().GetStartStampTime(type));
  return rows.filter(({ time_seq }) => time_seq === period);
}
