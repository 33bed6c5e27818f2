/*
 * Holds the server's last word on the festival's quests, exchange and gifts, and answers the views
 * by joining it with the configuration tables. Each setter stores a message and then flips a flag
 * in `FlushData`, which views and red dots watch. Table rows are first narrowed to the running
 * period; the festival and its gift shop each have their own. Nothing derived is kept, so every
 * getter works from the present state.
 */
import { PB_SCRaItemBuyInfo, PB_SCRaTaskBuyInfo, PB_SCRaTaskInfo } from '#proto';
import { CreateSMD, flip, smartdata } from '../../../core/base/SmartData';
import { Cfg } from '../../../core/config/Cfg';
import type { StartTables } from '../../../core/config/StartTables';
import { ACTIVITY_TYPE } from '../../../core/enums/Activity';
import { AdType } from '../../../core/enums/Role';
import { DAY } from '../../../core/enums/TimeType';
import { RoleData } from '../../../core/model/RoleData';
import { DataBase } from '../../../core/net/DataBase';
import { LH } from '../../../core/text/LH';
import { TimeCtrl } from '../../../core/time/TimeCtrl';
import { isQuestDue, type Quest, sortQuests } from '../../../ui/quest/Quest';
import { ActivityData } from '../../activity/ActivityData';
import { periodSeq, rowsOfPeriod } from '../../activity/periods';

type ActTable = StartTables['CfgCeremonyAct'];
export type FestivalGift = StartTables['CfgCeremonyGift']['gift_list'][number];

/**
 * The `seq` of the gift that is given for an advert and not sold.
 */
export const ADVERT_GIFT = 0;

/**
 * Begins with empty messages, so the getters can answer 0 or false before the server has sent
 * anything.
 */
class DeepCeleResultData {
  ItemBuyInfo = PB_SCRaItemBuyInfo.create();
  TaskInfo = PB_SCRaTaskInfo.create();
  TaskBuyInfo = PB_SCRaTaskBuyInfo.create();
}

/**
 * The values mean nothing in themselves; a change of one tells that its message has been replaced.
 */
class DeepCeleFlushData {
  @smartdata FlushItemBuyInfo = false;
  @smartdata FlushTaskInfo = false;
  @smartdata FlushTaskBuyInfo = false;
}

/** The garden festival: quests by the day, an exchange for their points, and a gift shop beside it. */
export class DeepCeleData extends DataBase {
  readonly FlushData = CreateSMD(DeepCeleFlushData);
  private readonly ResultData = new DeepCeleResultData();

  SetRaItemBuyInfo(info: PB_SCRaItemBuyInfo): void {
    // Stored before the flip, because those who watch the flag read the new message from here.
    this.ResultData.ItemBuyInfo = info;
    flip(this.FlushData, 'FlushItemBuyInfo');
  }

  SetRaTaskInfo(info: PB_SCRaTaskInfo): void {
    this.ResultData.TaskInfo = info;
    flip(this.FlushData, 'FlushTaskInfo');
  }

  SetRaTaskBuyInfo(info: PB_SCRaTaskBuyInfo): void {
    this.ResultData.TaskBuyInfo = info;
    flip(this.FlushData, 'FlushTaskBuyInfo');
  }

  /** The days that have quests. */
  get CfgCeremonyActOtherTime(): number {
    return Cfg.CfgCeremonyAct?.other[0]?.time1 ?? 0;
  }

  /** The item that the points are. */
  get CfgCeremonyActOtherItemExchange(): number {
    return Cfg.CfgCeremonyAct?.other[0]?.item_exchange ?? 0;
  }

  get CfgCeremonyActOtherItemName(): string {
    return LH.GetLangCfgStrById(Cfg.CfgCeremonyAct?.other[0]?.name ?? '');
  }

  get CfgCeremonyGiftOtherItemName(): string {
    return LH.GetLangCfgStrById(Cfg.CfgCeremonyGift?.other[0]?.name ?? '');
  }

  get TimestampActSeq(): number {
    return periodSeq(ACTIVITY_TYPE.DeepCele, Cfg.CfgCeremonyAct?.time_stamp);
  }

  get TimestampGiftSeq(): number {
    return periodSeq(ACTIVITY_TYPE.DeepCeleGift, Cfg.CfgCeremonyGift?.time_stamp);
  }

  /** From 1; it keeps growing beyond the days that have quests. */
  get ActOpenDay(): number {
    const start = ActivityData.Inst().GetStartStampTime(ACTIVITY_TYPE.DeepCele);
    // Half a day after the start gives 1, and a day and a half gives 2. Without a known start it
    // is 0, and before the start it is not above 0.
    return start > 0 ? Math.ceil((TimeCtrl.Inst().ServerTime - start) / DAY) : 0;
  }

  /** The days that can be looked at. */
  get OpenDays(): number {
    // Day 9 of a festival with 7 days of quests gives 7. Before the start this is 0 or less, and
    // the loop in `GetAllTaskRed` does not run.
    return Math.min(this.ActOpenDay, this.CfgCeremonyActOtherTime);
  }

  GeTimeStampAct(): ActTable['time_stamp'][number] | undefined {
    return this.ofFestival(Cfg.CfgCeremonyAct?.time_stamp)[0];
  }

  GetMissionProgress(type: number): number {
    // An index the server has not sent counts as no progress.
    return this.ResultData.TaskInfo.taskProgress[type] ?? 0;
  }

  GetMissionGeted(seq: number): boolean {
    return this.ResultData.TaskInfo.rewardFetch[seq] ?? false;
  }

  GetMissionShowList(day: number): Quest[] {
    const rows = this.ofFestival(Cfg.CfgCeremonyAct?.mission_list).filter((row) => row.day === day);
    // A claimed quest takes its target as its value, so it reads as full even if the progress sent
    // for its type is lower.
    return sortQuests(
      rows.map(({ seq, type, pram, word, item }) => ({
        seq,
        word,
        value: this.GetMissionGeted(seq) ? pram : this.GetMissionProgress(type),
        target: pram,
        isFetch: this.GetMissionGeted(seq),
        rewards: item,
      })),
    );
  }

  GetDayTaskRed(day: number): number {
    // At most 1 for a day, however many of its quests are due.
    return Number(this.GetMissionShowList(day).some(isQuestDue));
  }

  /** The days with something to claim. */
  GetAllTaskRed(): number {
    let red = 0;
    // Days still to come are left out. With three open days and quests due on the first and the
    // third, the sum is 2.
    for (let day = 1; day <= this.OpenDays; day++) red += this.GetDayTaskRed(day);
    return red;
  }

  GetExchangeShowList(): ActTable['reward'] {
    return this.ofFestival(Cfg.CfgCeremonyAct?.reward);
  }

  GetExchangeNum(seq: number): number {
    return this.ResultData.TaskBuyInfo.itemBuyNum[seq] ?? 0;
  }

  GetGiftItemBuyCount(seq: number): number {
    return this.ResultData.ItemBuyInfo.itemBuyCount[seq] ?? 0;
  }

  GetGiftsLeft({ seq, limit_num }: FestivalGift): number {
    // Held at 0, since the callers test for exactly 0: a limit of 3 with 4 bought must still count
    // as sold out.
    return Math.max(0, limit_num - this.GetGiftItemBuyCount(seq));
  }

  /** What is sold out comes last. */
  GetGiftShowList(): FestivalGift[] {
    const isSoldOut = (gift: FestivalGift): number => Number(this.GetGiftsLeft(gift) === 0);
    // `filter` makes a new array, so the sort does not disturb the order of the rows it was given.
    // The advert's gift is dropped while no advert can be watched. With gifts 0, 1 and 2 and the
    // second sold out, the order is 0, 2, 1.
    return rowsOfPeriod(this.TimestampGiftSeq, Cfg.CfgCeremonyGift?.gift_list)
      .filter(({ seq }) => seq !== ADVERT_GIFT || RoleData.Inst().IsCanAD(AdType.deep_cele_gift))
      .sort((a, b) => isSoldOut(a) - isSoldOut(b) || a.seq - b.seq);
  }

  override onSwitch(): void {
    // Goes through the setters and not the fields, so that the flags flip and open views drop the
    // old figures as well.
    this.SetRaItemBuyInfo(PB_SCRaItemBuyInfo.create());
    this.SetRaTaskInfo(PB_SCRaTaskInfo.create());
    this.SetRaTaskBuyInfo(PB_SCRaTaskBuyInfo.create());
  }

  private ofFestival<Row extends { time_seq: number }>(rows: readonly Row[] | undefined): Row[] {
    // For tables of the festival itself; the gift table has periods of its own and goes by
    // `TimestampGiftSeq`.
    return rowsOfPeriod(this.TimestampActSeq, rows);
  }
}
