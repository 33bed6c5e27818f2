import type { PB_SCRaPickUpInfo } from '#proto';
import { Cfg } from '../../core/config/Cfg';
import type { StartTables } from '../../core/config/StartTables';
import { ACTIVITY_TYPE } from '../../core/enums/Activity';
import { DAY } from '../../core/enums/TimeType';
import type { CfgItem } from '../../core/model/CfgItem';
import { Item } from '../../core/model/Item';
import { InfoData } from '../../core/net/InfoData';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import { claimableFirst } from '../../core/util/sorting';
import { ActivityData } from '../activity/ActivityData';
import { periodOf, rowsOfPeriod } from '../activity/periods';

type Table = StartTables['CfgRaffle'];
export type DrawTask = Table['mission'][number];
export type JackpotRow = Table['Jackpot'][number];

const NOTHING: CfgItem = { item_id: 0, num: 0 };

/** The hero draw: its pool, tasks and packs in the running period, and how far the player has got. */
export class DrawCardData extends InfoData<PB_SCRaPickUpInfo> {
  onDrawCardInfo(info: PB_SCRaPickUpInfo): void {
    this.SetInfo(info);
  }

  get GiftBuyCount(): readonly number[] {
    return this.Info?.giftBuyCount ?? [];
  }

  get TaskProgress(): readonly number[] {
    return this.Info?.taskProgress ?? [];
  }

  get TaskFetch(): readonly boolean[] {
    return this.Info?.taskFetch ?? [];
  }

  /** Draws that count towards the guarantee. */
  get DrawCount(): number {
    return this.Info?.drawCount ?? 0;
  }

  GetTaskProgress(type: number): number {
    return this.TaskProgress[type] ?? 0;
  }

  IsTaskFetch(seq: number): boolean {
    return this.TaskFetch[seq] ?? false;
  }

  IsTaskDone(task: DrawTask): boolean {
    return this.GetTaskProgress(task.mis_type) >= task.param_1;
  }

  GetGiftBuyCount(seq: number): number {
    return this.GiftBuyCount[seq] ?? 0;
  }

  GetTimeStamp(): Table['timetemp'][number] | undefined {
    return periodOf(ACTIVITY_TYPE.DrawCard, Cfg.CfgRaffle?.timetemp);
  }

  get TimestampSeq(): number {
    return this.GetTimeStamp()?.seq ?? 0;
  }

  get EndTime(): number {
    return ActivityData.Inst().GetEndStampTime(ACTIVITY_TYPE.DrawCard);
  }

  /** The day on which the period began is day 1. */
  get ActOpenDay(): number {
    const time = TimeCtrl.Inst();
    const first = time.GetTimeDayStart(ActivityData.Inst().GetStartStampTime(ACTIVITY_TYPE.DrawCard));
    // Rounded, since the day on which the clocks change is an hour longer or shorter.
    return Math.round((time.todayStarTime - first) / DAY) + 1;
  }

  /** What can be claimed comes first, what has been claimed last. */
  GetDayTask(day: number): DrawTask[] {
    const tasks = this.current(Cfg.CfgRaffle?.mission).filter((task) => task.day === day);
    return claimableFirst(
      tasks,
      (task) => this.IsTaskDone(task),
      ({ mis_seq }) => this.IsTaskFetch(mis_seq),
    );
  }

  GetGiftCfg(): Table['pack'] {
    return this.current(Cfg.CfgRaffle?.pack);
  }

  /** 1: the featured heroes, 0: the others; the rarest first. */
  GetJackpotUpCfg(flag: 0 | 1): JackpotRow[] {
    return this.current(Cfg.CfgRaffle?.Jackpot)
      .filter((row) => row.UP_or_not === flag)
      .sort((a, b) => a.rate - b.rate);
  }

  GetOtherCfg(): Table['other'][number] | undefined {
    return Cfg.CfgRaffle?.other[0];
  }

  /** The tickets for one draw, or for ten. */
  GetCost(count: number): CfgItem {
    const rules = this.GetOtherCfg();
    return (count === 1 ? rules?.extract_item2 : rules?.ten_extract_item2)?.[0] ?? NOTHING;
  }

  GetAllRed(): number {
    return this.GetDrawRed() + this.GetTaskRed();
  }

  /** As many as the player has tickets. */
  GetDrawRed(): number {
    return Item.GetNum(this.GetCost(1).item_id);
  }

  GetTaskRed(): number {
    const days = new Set(this.current(Cfg.CfgRaffle?.mission).map(({ day }) => day));
    return [...days].filter((day) => day <= this.ActOpenDay && this.GetDayTaskRed(day)).length;
  }

  GetDayTaskRed(day: number): number {
    return this.GetDayTask(day).some((task) => this.IsTaskDone(task) && !this.IsTaskFetch(task.mis_seq)) ? 1 : 0;
  }

  private current<T extends { time_seq: number }>(rows: readonly T[] = []): T[] {
    return rowsOfPeriod(this.TimestampSeq, rows);
  }
}
