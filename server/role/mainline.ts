import { PB_MainFBInfo, PB_MainFBOper } from '#proto';
import { funopen } from '../../config/funopen';
import { Rapid_returns } from '../../config/Rapid_returns';
import { type Operation, type Operations, operations, type Request } from './Feature';
import { profile } from './profile';
import { Notice, refuse } from './refuse';
import { dailyPart, part, type Role } from './Role';
import { tables } from './tables';

interface Stage {
  level: number;
  /** The best round reached. */
  round: number;
  /** Rounds that the stage had then; 0 in old saves. */
  of: number;
  /** Which of the stage's boxes are claimed, in the table's order. */
  rewardFlag: boolean[];
}

const newStage = (level: number): Stage => ({
  level,
  round: 0,
  of: roundsOf(level),
  rewardFlag: boxesOf(level).map(() => false),
});

/** The stages that the player has entered; the first is open from the start. */
const saved = part('mainline', () => ({
  list: [{ ...newStage(1), of: 0 }],
  /** The next main battle pays more, for an advert. */
  bonus: false,
}));

/** What stages had before their rounds were saved with the best one. */
const FORMER_ROUNDS: Readonly<Record<number, number>> = { 5: 10, 6: 10, 7: 10, 8: 10, 9: 10 };

const upToDate = new WeakSet<object>();

function stages(role: Role): ReturnType<typeof saved> {
  const state = saved(role);
  if (upToDate.has(state)) return state;
  upToDate.add(state);
  for (const stage of state.list) {
    const now = roundsOf(stage.level);
    if (stage.of === now) continue;
    // A stage that has become shorter is won only by who had won it.
    const before = stage.of || (FORMER_ROUNDS[stage.level] ?? now);
    stage.round = stage.round >= before ? now : Math.min(stage.round, now - 1);
    stage.of = now;
  }
  return state;
}

/** The main line's request, which several features share. */
export const mainlineOperations = (table: Operations): Request =>
  operations(PB_MainFBOper, ({ operType, operParam }) => [operType, ...operParam], table);

export const energyBuys = dailyPart('energyBuys', () => ({ count: 0 }));

export const boxesOf = (level: number): typeof tables.stageBoxes =>
  tables.stageBoxes.filter((box) => box.barrier_id === level);

export const roundsOf = (level: number): number =>
  tables.stages.find((row) => row.barrier_id === level)?.round_max ?? Infinity;

/** The furthest stage that the player has fought in. */
export const furthest = (role: Role): Stage =>
  stages(role).list.reduce((best, stage) => (stage.level > best.level ? stage : best));

export function isPassed(role: Role, level: number): boolean {
  const best = furthest(role);
  return best.level > level || (best.level === level && best.round >= roundsOf(level));
}

/** The furthest stage that the player has passed; 0 for none. */
export function passedStage(role: Role): number {
  const { level } = furthest(role);
  return isPassed(role, level) ? level : level - 1;
}

/** Whether the player has come far enough for the screen or feature of a module key. */
export function isUnlocked(role: Role, modKey: number): boolean {
  const row = funopen.funopen.find(({ client_id }) => client_id === modKey);
  return !row || (isPassed(role, row.open_barrier) && profile(role).level >= row.open_level);
}

/** The same operations, refused to a player who has not come so far. */
export const onceOpen = (modKey: number, table: Operations): Operations =>
  Object.fromEntries(
    Object.entries(table).map(([id, operation]): [string, Operation] => [
      id,
      (role, out, ...params) =>
        isUnlocked(role, modKey) ? operation(role, out, ...params) : refuse(out, Notice.NotOpen),
    ]),
  );

/** What a main stage brings in an hour; the last row holds for every stage beyond it. */
export function hourlyReturns(stage: number): { gold: number; exp: number } {
  const row = Rapid_returns.return.find(({ barrier_id }) => barrier_id === stage) ?? Rapid_returns.return.at(-1);
  return { gold: row?.gold_return ?? 0, exp: row?.exp_return ?? 0 };
}

/** A stage can be entered once the one before it is passed. */
export const isOpen = (role: Role, level: number): boolean =>
  tables.stages.some((row) => row.barrier_id === level) && (level === 1 || isPassed(role, level - 1));

export function stageOf(role: Role, level: number): Stage | undefined {
  const { list } = stages(role);
  const found = list.find((stage) => stage.level === level);
  if (found || !isOpen(role, level)) return found;
  const stage = newStage(level);
  list.push(stage);
  return stage;
}

export const hasBonus = (role: Role): boolean => stages(role).bonus;
export const setBonus = (role: Role, bonus: boolean): void => void (stages(role).bonus = bonus);

/** The client merges the stages, but takes the other two values from every message. */
export function mainlineInfo(role: Role, changed?: Stage): PB_MainFBInfo {
  return PB_MainFBInfo.create({
    fbList: changed ? [changed] : stages(role).list,
    energyBuyCount: energyBuys(role).count,
    adReward: stages(role).bonus,
  });
}
