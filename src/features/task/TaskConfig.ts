import type { StartTables } from '../../core/config/StartTables';

/** Those above 1 count only while the paid line of the battle pass is active. */
enum TaskType {
  /** Daily. */
  type_0,
  /** A challenge. */
  type_1,
  type_2,
  type_3,
}

enum ConditionType {
  ad = 4,
}

enum ReqType {
  /** The task's place in the server's list. */
  fetch,
  ad_num,
  task_num,
}

export const TaskConfig = { TaskType, ConditionType, ReqType } as const;

/** The row of a task, or a chest of tasks, which has a kind in place of a name. */
export type TaskRow = StartTables['CfgDailyMissionData']['missions'][number] & { show_type?: number };

/** The two chests of the daily tab. */
export enum TaskChest {
  Adverts,
  AllTasks,
}

export const isDailyTask = ({ task_type }: { task_type: number }): boolean =>
  task_type === TaskType.type_0 || task_type === TaskType.type_2;

export const isPassTask = ({ task_type }: { task_type: number }): boolean => task_type > TaskType.type_1;
