/*
 * Keeps the server's last message about tasks and derives from it the lists, the chests and the
 * red dots. Lists are built anew on each call by joining the message with the table, so nothing
 * derived can grow stale. A message is stored first, then announced to the views through
 * FlushInfo, and last searched for a finished task to show on top. What was announced is
 * remembered on the device, so a restart does not repeat it.
 */
import { PB_DailyTaskInfo, PB_SCDailyTaskInfo } from '#proto';
import { CreateSMD, flip, smartdata } from '../../core/base/SmartData';
import { Cfg } from '../../core/config/Cfg';
import { AdType } from '../../core/enums/Role';
import { isModOpen } from '../../core/mod/FunOpen';
import { Mod } from '../../core/mod/Mod';
import type { ItemRecord } from '../../core/model/Item';
import { RoleData } from '../../core/model/RoleData';
import { DataBase } from '../../core/net/DataBase';
import { LocalStorageHelper } from '../../core/storage/LocalStorageHelper';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import { claimableFirst } from '../../core/util/sorting';
import { TrafficPermitData } from '../passes/battlePass/TrafficPermitData';
import { isDailyTask, isPassTask, TaskChest, TaskConfig, type TaskRow } from './TaskConfig';

export interface TaskEntry {
  /** The task's place in the server's list, by which requests name it. */
  readonly index: number;
  readonly info: PB_DailyTaskInfo;
  readonly co: TaskRow;
  /** False for a task of the battle pass that the player has not bought. */
  readonly is_tra: boolean;
}

export interface ChestEntry {
  readonly show_type: TaskChest;
  readonly cur: number;
  readonly pram: number;
  readonly missions: readonly ItemRecord[];
}

/** What the device remembers: the tasks that have been announced on a day. */
interface Announced {
  readonly old_time: number;
  readonly data: readonly number[];
}

/**
 * Reaching the goal is enough: 5 of 5 is done. A claimed task still counts as done.
 */
export const isTaskDone = ({ info, co }: TaskEntry): boolean => info.num >= co.pram;
/**
 * Three conditions: the pass allows it, the goal is reached and the reward is not yet taken. The
 * red dots and the announcements both rely on this.
 */
export const isTaskClaimable = (task: TaskEntry): boolean => task.is_tra && isTaskDone(task) && !task.info.isFetch;

class TaskResultData {
  Info: PB_SCDailyTaskInfo | undefined;
  /** The task that was announced last. */
  TopInfo: TaskRow | undefined;
}

class TaskFlushData {
  /**
   * The value itself means nothing; it is flipped so that the watchers notice a change.
   */
  @smartdata FlushInfo = false;
  @smartdata FlushTopShow = false;
}

/** The daily tasks and the challenges. */
export class TaskData extends DataBase {
  readonly FlushData = CreateSMD(TaskFlushData);
  private ResultData = new TaskResultData();
  /** Announced, and not yet shown by the top layer: one battle may finish several tasks. */
  readonly TopQueue: TaskRow[] = [];

  SetDailyTaskInfo(info: PB_SCDailyTaskInfo): void {
    // Has to come first, because the two calls below read the stored message.
    this.ResultData.Info = info;
    this.FlushInfo();
    this.TaskTopShow();
  }

  FlushInfo(): void {
    flip(this.FlushData, 'FlushInfo');
  }

  get Info(): PB_SCDailyTaskInfo | undefined {
    return this.ResultData.Info;
  }

  get TopInfo(): TaskRow | undefined {
    return this.ResultData.TopInfo;
  }

  /** Has the top layer announce a task. */
  set TopInfo(row: TaskRow) {
    this.ResultData.TopInfo = row;
    // The queue keeps each task in turn, while TopInfo holds just the latest. Without it a second
    // task would replace the first before it was shown.
    this.TopQueue.push(row);
    flip(this.FlushData, 'FlushTopShow');
  }

  get InfoTaskList(): readonly PB_DailyTaskInfo[] {
    return this.Info?.taskList ?? [];
  }

  get InfoTaskNum(): number {
    return this.Info?.taskNum ?? 0;
  }

  get InfoAdNum(): number {
    return this.Info?.adNum ?? 0;
  }

  get CfgDailyMissionOtherAdNum(): number {
    // Without the table the goal is out of reach. A fallback of 0 would make 0 >= 0 true and light
    // the red dot.
    return chests()?.ad_tnum ?? Infinity;
  }

  get CfgDailyMissionOtherAd(): readonly ItemRecord[] {
    return chests()?.ad ?? [];
  }

  get CfgDailyMissionOtherMissionFinNum(): number {
    // Infinity for the same reason as with the adverts' chest.
    return chests()?.mission_fin_num ?? Infinity;
  }

  get CfgDailyMissionOtherMissionFin(): readonly ItemRecord[] {
    return chests()?.mission_fin ?? [];
  }

  GetTaskSpecialAdInfo(): ChestEntry {
    const { InfoAdNum: cur, CfgDailyMissionOtherAdNum: pram, CfgDailyMissionOtherAd: missions } = this;
    return { show_type: TaskChest.Adverts, cur, pram, missions };
  }

  GetTaskSpecialAllInfo(): ChestEntry {
    const {
      InfoTaskNum: cur,
      CfgDailyMissionOtherMissionFinNum: pram,
      CfgDailyMissionOtherMissionFin: missions,
    } = this;
    return { show_type: TaskChest.AllTasks, cur, pram, missions };
  }

  GetTaskDailyShowList(sorted = true): TaskEntry[] {
    return this.shown(true, sorted);
  }

  GetTaskChallengeShowList(sorted = true): TaskEntry[] {
    return this.shown(false, sorted);
  }

  GetDailyRed(): number {
    const both = [this.GetTaskSpecialAdInfo(), this.GetTaskSpecialAllInfo()];
    // Gives 1 or 0, however many rewards wait. The list is left unsorted, as the order does not
    // matter to some.
    return Number(this.GetTaskDailyShowList(false).some(isTaskClaimable) || both.some(({ cur, pram }) => cur >= pram));
  }

  GetChallengeRed(): number {
    return Number(this.GetTaskChallengeShowList(false).some(isTaskClaimable));
  }

  GetAllRed(): number {
    // At most 2: one for each tab.
    return isModOpen(Mod.Task.View) ? this.GetDailyRed() + this.GetChallengeRed() : 0;
  }

  override onSwitch(): void {
    // Drops the message and the last announced task together, so nothing of the former role
    // remains.
    this.ResultData = new TaskResultData();
    // Emptied in place, since the array is readonly as a field and others may hold it.
    this.TopQueue.length = 0;
    this.FlushInfo();
  }

  private entries(): TaskEntry[] {
    // Read once for the whole list. As it is asked on every call, a pass bought meanwhile counts
    // at the next reading.
    const hasPass = TrafficPermitData.Inst().GetIsActive();
    // The index is taken before anything is dropped or sorted. If the second of three tasks has no
    // row, the entries keep 0 and 2, which is what a claim has to send.
    return this.InfoTaskList.flatMap((info, index) => {
      const co = Cfg.CfgDailyMissionData?.missions.find((row) => row.task_id === info.taskId);
      return co ? { index, info, co, is_tra: hasPass || !isPassTask(co) } : [];
    });
  }

  /** Sorted, those that are done come first and those that are claimed last. */
  private shown(daily: boolean, sorted: boolean): TaskEntry[] {
    // While no advert can be had, the tasks that ask for watching adverts are left out, and so
    // they raise no red dot either.
    const hasAdverts = RoleData.Inst().IsCanAD(AdType.task_flush, false);
    const list = this.entries().filter(
      ({ co }) => isDailyTask(co) === daily && (hasAdverts || co.condition_type !== TaskConfig.ConditionType.ad),
    );
    return sorted ? claimableFirst(list, isTaskDone, ({ info }) => info.isFetch > 0) : list;
  }

  /** Announces one task for each message, and each once a day; the day's first message announces none. */
  private TaskTopShow(): void {
    const stored = readAnnounced(LocalStorageHelper.PrefsString(LocalStorageHelper.TaskTopShow()));
    // Nothing usable stored, or a list from another day: an empty list for today is written and
    // the message ends here. The next message can then announce.
    if (!stored || !TimeCtrl.Inst().isToday(stored.old_time)) return this.ClearFirstTaskTopShow([]);
    const task_old_data = stored.data;
    // The task must be claimable, so one of an unbought pass is not announced.
    const next = this.entries().find((task) => isTaskClaimable(task) && !task_old_data.includes(task.info.taskId));
    if (!next) return;
    this.TopInfo = next.co;
    // A new list with the id added. With 3 and 7 stored and 9 announced, it holds 3, 7, 9.
    this.ClearFirstTaskTopShow([...task_old_data, next.info.taskId]);
  }

  private ClearFirstTaskTopShow(data: readonly number[]): void {
    // The day is stored with the ids, which lets the next reading tell whether they still count.
    const announced: Announced = { old_time: TimeCtrl.Inst().dayMark, data };
    LocalStorageHelper.PrefsString(LocalStorageHelper.TaskTopShow(), JSON.stringify(announced));
  }
}

const chests = () => Cfg.CfgDailyMissionData?.other[0];

/**
 * Stored text is not relied on: what cannot be parsed ends in the catch, and what has another
 * shape gives undefined. Either way TaskTopShow starts the day afresh.
 */
function readAnnounced(text: string | null): Announced | undefined {
  try {
    const { old_time, data } = JSON.parse(text ?? '') as Partial<Announced>;
    // Checks that data is an array but not what it holds.
    return typeof old_time === 'number' && Array.isArray(data) ? { old_time, data } : undefined;
  } catch {
    return undefined;
  }
}
