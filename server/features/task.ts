import { PB_CSDailyTaskReq, PB_SCDailyTaskInfo } from '#proto';
import { daily_mission, type DailyMissionTable } from '../../config/daily_mission';
import { Deed } from '../../config/deeds';
import type { ItemNum } from '../../config/row';
import { AdType } from '../../src/core/enums/Role';
import { Mod } from '../../src/core/mod/Mod';
import { TaskConfig } from '../../src/features/task/TaskConfig';
import { did, hearing } from '../role/deeds';
import { type Feature, operations, type Step } from '../role/Feature';
import { gain, Reason } from '../role/gain';
import { isUnlocked, passedStage } from '../role/mainline';
import { Out } from '../role/Out';
import { Notice, refuse } from '../role/refuse';
import { dailyPart, part, Role } from '../role/Role';
import { constants } from '../role/tables';
import { hasGoldPass } from './passes/battlePass';

type Row = DailyMissionTable['missions'][number];

const ROWS = daily_mission.missions;
const CHESTS = constants(daily_mission.other);

/** So many of a day's adverts count towards chests: those of a battle have no limit of their own. */
const MOST_ADVERTS = 3 * CHESTS.ad_tnum;

const isDaily = (row: Row): boolean => row.task_type % 2 === 0;
const isOfPass = (row: Row): boolean => row.task_type > 1;

/** By a task's id. */
const tally = () => ({ counts: {} as Record<number, number>, claimed: [] as number[] });

const challenges = part('challengeTasks', tally);
const today = dailyPart('dailyTasks', () => ({
  ...tally(),
  /** In the order in which the client knows them; an advert puts a spare task into the place of another. */
  list: ROWS.filter((row) => !row.is_spare).map((row) => row.task_id),
  /** What has gathered towards the two chests. A chest takes what it needs, and the rest stays. */
  adverts: 0,
  tasks: 0,
  watched: 0,
}));

const tallyOf = (role: Role, row: Row) => (isDaily(row) ? today(role) : challenges(role));

/** Tasks count from the first day, but the player sees and hears of them only once they are open. */
const tasksOf = (role: Role): Row[] =>
  isUnlocked(role, Mod.Task.View) ? today(role).list.flatMap((id) => ROWS.find((row) => row.task_id === id) ?? []) : [];

function progressOf(role: Role, row: Row): number {
  const counted = tallyOf(role, row).counts[row.task_id] ?? 0;
  return Math.min(row.pram, Math.max(counted, row.condition_type === Deed.MainStage ? passedStage(role) : 0));
}

const isDone = (role: Role, row: Row): boolean => progressOf(role, row) >= row.pram;
const isClaimed = (role: Role, row: Row): boolean => tallyOf(role, row).claimed.includes(row.task_id);

const tell: Step = (role, out) => {
  const taskList = tasksOf(role).map((row) => ({
    taskId: row.task_id,
    num: progressOf(role, row),
    isFetch: Number(isClaimed(role, row)),
  }));
  out.push(PB_SCDailyTaskInfo.create({ taskList, taskNum: today(role).tasks, adNum: today(role).adverts }));
};

/** The client announces one task for each message, and none for the first one of a day. */
function announce(role: Role, out: Out, done: number): void {
  for (let i = 0; i < Math.max(1, done); i++) tell(role, out);
}

const tellAnew: Step = (role, out) =>
  announce(role, out, 1 + tasksOf(role).filter((row) => isDone(role, row) && !isClaimed(role, row)).length);

const opened = part('tasksOpened', () => ({ told: false }));

function hear(deed: Deed, role: Role, out: Out, count: number): void {
  // Spare tasks count too, so that a swap never throws away what the player has done today.
  const rows = ROWS.filter((row) => row.condition_type === deed);
  const open = rows.filter((row) => (tallyOf(role, row).counts[row.task_id] ?? 0) < row.pram);
  for (const row of open) {
    const { counts } = tallyOf(role, row);
    counts[row.task_id] = deed === Deed.MainStage ? passedStage(role) : (counts[row.task_id] ?? 0) + count;
  }
  if (deed === Deed.Advert && today(role).watched++ < MOST_ADVERTS) today(role).adverts += 1;

  const list = tasksOf(role);
  const changed = open.filter((row) => list.includes(row));
  if (list.length > 0 && !opened(role).told) {
    opened(role).told = true;
    tellAnew(role, out);
  } else if (changed.length > 0 || deed === Deed.Advert) {
    announce(role, out, changed.filter((row) => isDone(role, row)).length);
  }
}

function claimTask(role: Role, out: Out, place = -1): void {
  const row = tasksOf(role)[place];
  if (!row || !isDone(role, row)) return refuse(out, Notice.NotReached);
  if (isClaimed(role, row)) return refuse(out, Notice.Claimed);
  if (isOfPass(row) && !hasGoldPass(role)) return refuse(out, Notice.NotOwned);
  tallyOf(role, row).claimed.push(row.task_id);
  if (isDaily(row)) today(role).tasks += 1;
  tell(role, out);
  gain(role, out, row.missions, Reason.Common);
  if (isDaily(row)) did(role, out, Deed.Task);
}

const chest =
  (gathered: 'adverts' | 'tasks', needed: number, items: readonly ItemNum[]): Step =>
  (role, out) => {
    if (today(role)[gathered] < needed) return refuse(out, Notice.NotReached);
    today(role)[gathered] -= needed;
    tell(role, out);
    gain(role, out, items, Reason.Common);
  };

/** The task that asks for adverts stays: for it, the advert is the deed. */
function swap(role: Role, out: Out, place: number): void {
  const row = tasksOf(role)[place];
  if (!row || !isDaily(row) || isDone(role, row)) return refuse(out, Notice.Impossible);
  if (row.condition_type === Deed.Advert) return;
  const { list } = today(role);
  const others = ROWS.filter((one) => one.task_type === row.task_type && !list.includes(one.task_id));
  const unfinished = others.filter((one) => !isDone(role, one));
  const next = role.weighted(unfinished.length > 0 ? unfinished : others, () => 1);
  if (!next) return refuse(out, Notice.Impossible);
  // An advert brings something to do, never a reward.
  if (isDone(role, next)) today(role).counts[next.task_id] = 0;
  list[list.indexOf(row.task_id)] = next.task_id;
  tell(role, out);
}

const DEEDS: readonly Deed[] = [...new Set([...ROWS.map((row) => row.condition_type), Deed.RoleUp, Deed.MainStage])];

export const feature: Feature = {
  login: tellAnew,
  newDay: tell,
  requests: [
    operations(PB_CSDailyTaskReq, ({ reqType, p1 }) => [reqType, p1], {
      [TaskConfig.ReqType.fetch]: claimTask,
      [TaskConfig.ReqType.ad_num]: chest('adverts', CHESTS.ad_tnum, CHESTS.ad),
      [TaskConfig.ReqType.task_num]: chest('tasks', CHESTS.mission_fin_num, CHESTS.mission_fin),
    }),
  ],
  adverts: { [AdType.task_flush]: swap },
  hears: hearing(DEEDS, hear),
  commands: {
    gmsettask(role, out) {
      for (const row of ROWS) tallyOf(role, row).counts[row.task_id] = row.pram;
      tell(role, out);
    },
  },
};
