/*
 * Keeps the server's state of the seven-day event and joins it with the config tables to tell a
 * day's quests, the state of a box and the number of red dots. A message holds either a whole
 * state, which replaces the old one, or a part, which is merged into it; both end in SetInfo. The
 * points are not in the message but are an item counted in the bag.
 */
import type { PB_SevenDayInfo } from '#proto';
import { Cfg } from '../../../core/config/Cfg';
import type { StartTables } from '../../../core/config/StartTables';
import { SEVEN_DAY_PARTIAL } from '../../../core/enums/EventOps';
import { Item } from '../../../core/model/Item';
import { InfoData } from '../../../core/net/InfoData';
import { TimeCtrl } from '../../../core/time/TimeCtrl';
import { BoxState, boxState } from '../../../ui/quest/BoxState';
import { isQuestDue, type Quest, sortQuests } from '../../../ui/quest/Quest';

export type PointBox = StartTables['CfgSevenday']['seven_gift'][number];

/** A role's first seven days: quests by the day, and boxes for their points. */
export class OpenServiceSevenDayData extends InfoData<PB_SevenDayInfo> {
  /** A part of a state that the client does not have is dropped; the whole one comes at every login. */
  setSevenDayInfo(info: PB_SevenDayInfo): void {
    const { Info } = this;
    if (info.sendType !== SEVEN_DAY_PARTIAL) return this.SetInfo(info);
    if (!Info) return;
    // Only the days that were sent are replaced. `dayId` counts from 1, so day 3 goes to slot 2.
    for (const day of info.taskList) Info.taskList[day.dayId - 1] = day;
    // A zero in a part reads as not sent and keeps the old value, so a part cannot set the flags
    // or the stage back to 0.
    Info.stageRewardFlag = info.stageRewardFlag || Info.stageRewardFlag;
    Info.nowStage = info.nowStage || Info.nowStage;
    this.SetInfo(Info);
  }

  get NowStage(): number {
    return this.Info?.nowStage ?? 0;
  }

  /** The days that the server has opened. */
  GetActivityDay(): number {
    return this.Info?.taskList.length ?? 0;
  }

  /** Seconds until the end. */
  getEndTime(): number {
    return this.Info ? this.Info.activityEndTime - TimeCtrl.Inst().ServerTime : 0;
  }

  getCfgStageItem(): number {
    return Cfg.CfgSevenday?.seven_gift[0]?.stage_item ?? 0;
  }

  GetIntegralNum(): number {
    return Item.GetNum(this.getCfgStageItem());
  }

  GetDayTaskCfg(day: number): StartTables['CfgSevenday']['seven_day'] {
    return Cfg.CfgSevenday?.seven_day.filter((row) => row.day === day && row.stage === this.NowStage) ?? [];
  }

  GetDayTask(day: number): Quest[] {
    const { taskProgress = [], taskFetch = [] } = this.Info?.taskList[day - 1] ?? {};

    return sortQuests(
      this.GetDayTaskCfg(day).map(({ seq, word, pram1, suc1, suc2 }) => ({
        seq,
        word,
        value: taskProgress[seq] ?? 0,
        target: pram1,
        isFetch: taskFetch[seq] ?? false,
        rewards: [...suc1.slice(0, 1), ...suc2.slice(0, 1)],
      })),
    );
  }

  getSevenGift(): PointBox[] {
    return Cfg.CfgSevenday?.seven_gift.filter(({ type }) => type === this.NowStage) ?? [];
  }

  IsBoxReward(index: number): boolean {
    // One bit for each box: with a flag of 5, binary 101, boxes 0 and 2 are claimed and box 1 is
    // not.
    return (((this.Info?.stageRewardFlag ?? 0) >> index) & 1) === 1;
  }

  GetBoxState(index: number): BoxState {
    // An index without a row needs Infinity points, so its box never counts as reached.
    const needed = this.getSevenGift()[index]?.stage_need ?? Infinity;
    return boxState(this.IsBoxReward(index), this.GetIntegralNum() >= needed);
  }

  GetDayTaskRed(day: number): number {
    return Number(this.GetDayTask(day).some(isQuestDue));
  }

  GetAllRed(): number {
    // The boxes add 1 together, however many are claimable, and each open day with a quest due
    // adds 1: two boxes and two such days give 3.
    let red = Number(this.getSevenGift().some((_, index) => this.GetBoxState(index) === BoxState.Claimable));
    for (let day = 1; day <= this.GetActivityDay(); day++) red += this.GetDayTaskRed(day);
    return red;
  }
}
