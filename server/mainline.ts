import { PB_MainFBInfo } from '#proto';
import { dailyPart, part, type Role } from './Role';
import { tables } from './tables';

interface Stage {
  level: number;
  /** The best round reached. */
  round: number;
  /** Which of the stage's boxes are claimed, in the table's order. */
  rewardFlag: boolean[];
}

const newStage = (level: number): Stage => ({ level, round: 0, rewardFlag: boxesOf(level).map(() => false) });

/** The stages that the player has entered; the first is open from the start. */
const stages = part('mainline', () => ({
  list: [newStage(1)],
  /** The next main battle pays more, for an advert. */
  bonus: false,
}));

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
