import { PB_DailyTaskInfo, PB_SCDailyTaskInfo } from '#proto';
import { Cfg } from '../../core/config/Cfg';
import { AdType } from '../../core/enums/Role';
import { FunOpen } from '../../core/mod/FunOpen';
import { Mod } from '../../core/mod/Mod';
import type { ItemRecord } from '../../core/model/Item';
import { RoleData } from '../../core/model/RoleData';
import { InfoData } from '../../core/net/InfoData';
import { LocalStorageHelper } from '../../core/storage/LocalStorageHelper';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import { TrafficPermitData } from '../battlePass/TrafficPermitData';
import { type TaskRow, TopNews } from '../home/top/TopNews';
import { isDailyTask, isPassTask, TaskChest, TaskConfig } from './TaskConfig';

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

export const isTaskDone = ({ info, co }: TaskEntry): boolean => info.num >= co.pram;
export const isTaskClaimable = (task: TaskEntry): boolean => task.is_tra && isTaskDone(task) && !task.info.isFetch;

/** The daily tasks and the challenges. */
export class TaskData extends InfoData<PB_SCDailyTaskInfo> {
  SetDailyTaskInfo(info: PB_SCDailyTaskInfo): void {
    this.SetInfo(info);
    this.TaskTopShow();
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

  GetTaskSpecialAdInfo(): ChestEntry {
    const { ad_tnum = Infinity, ad = [] } = Cfg.CfgDailyMissionData?.other[0] ?? {};
    return { show_type: TaskChest.Adverts, cur: this.InfoAdNum, pram: ad_tnum, missions: ad };
  }

  GetTaskSpecialAllInfo(): ChestEntry {
    const { mission_fin_num = Infinity, mission_fin = [] } = Cfg.CfgDailyMissionData?.other[0] ?? {};
    return { show_type: TaskChest.AllTasks, cur: this.InfoTaskNum, pram: mission_fin_num, missions: mission_fin };
  }

  GetTaskDailyShowList(sorted = true): TaskEntry[] {
    return this.shown(true, sorted);
  }

  GetTaskChallengeShowList(sorted = true): TaskEntry[] {
    return this.shown(false, sorted);
  }

  GetDailyRed(): number {
    const chests = [this.GetTaskSpecialAdInfo(), this.GetTaskSpecialAllInfo()];
    return Number(
      this.GetTaskDailyShowList(false).some(isTaskClaimable) || chests.some(({ cur, pram }) => cur >= pram),
    );
  }

  GetChallengeRed(): number {
    return Number(this.GetTaskChallengeShowList(false).some(isTaskClaimable));
  }

  GetAllRed(): number {
    return FunOpen.Inst().GetFunIsOpen(Mod.Task.View).is_open ? this.GetDailyRed() + this.GetChallengeRed() : 0;
  }

  private entries(): TaskEntry[] {
    const hasPass = TrafficPermitData.Inst().GetIsActive();
    return this.InfoTaskList.flatMap((info, index) => {
      const co = Cfg.CfgDailyMissionData?.missions.find((row) => row.task_id === info.taskId);
      return co ? { index, info, co, is_tra: hasPass || !isPassTask(co) } : [];
    });
  }

  /** Sorted, those that are done come first and those that are claimed last. */
  private shown(daily: boolean, sorted: boolean): TaskEntry[] {
    const hasAdverts = RoleData.Inst().IsCanAD(AdType.task_flush, false);
    const list = this.entries().filter(
      ({ co }) => isDailyTask(co) === daily && (hasAdverts || co.condition_type !== TaskConfig.ConditionType.ad),
    );
    if (sorted) list.sort((a, b) => a.info.isFetch - b.info.isFetch || Number(isTaskDone(b)) - Number(isTaskDone(a)));
    return list;
  }

  /** Announces one task for each message, and each once a day; the day's first message announces none. */
  private TaskTopShow(): void {
    const key = LocalStorageHelper.TaskTopShow();
    const today = Math.floor(TimeCtrl.Inst().todayStarTime);
    const stored = readAnnounced(LocalStorageHelper.PrefsString(key));
    const data = stored?.old_time === today ? [...stored.data] : undefined;
    const next = data && this.entries().find((task) => isTaskClaimable(task) && !data.includes(task.info.taskId));
    if (next) {
      data.push(next.info.taskId);
      TopNews.Inst().ShowTask(next.co);
    }
    LocalStorageHelper.PrefsString(key, JSON.stringify({ old_time: today, data: data ?? [] } satisfies Announced));
  }
}

function readAnnounced(text: string | null): Announced | undefined {
  try {
    const { old_time, data } = JSON.parse(text ?? '') as Partial<Announced>;
    return typeof old_time === 'number' && Array.isArray(data) ? { old_time, data } : undefined;
  } catch {
    return undefined;
  }
}
