import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import type { BattleSaveData } from '../../src/battle/state/BattleSave';
import { playOut } from '../play/BattleRun';
import { begin, type Job } from './play';

/** A day of a battle, and how it stood that morning once it has come so far. */
export interface Day extends Job {
  day: number;
  save?: BattleSaveData | undefined;
  /** What the player gains that morning. */
  entries: readonly number[];
}

export interface Outcome extends Day {
  /** Damage by hero. */
  harm: [hero: number, damage: number][];
  /** What the base has lost. */
  lost: number;
}

/** The base holds through any day. */
const HOLDS = 1e6;
/** Zombies have so much more health that some get through, whatever the player owns. */
const TOUGHER = 3;

/** Plays up to that morning; without a save when the battle does not last so long. */
export async function reach(day: Day): Promise<Day> {
  const run = await begin(day);
  const data = BattleData.Inst();
  const isMorning = (): boolean =>
    data.battleInfo.roundProgerss >= day.day && run.scene?.board.acceptsMove === true && !data.GetSelectSkillList();
  await playOut(run, { until: isMorning });
  return { ...day, save: run.won === undefined ? BattleCtrl.Inst().GetSaveData() : undefined };
}

/** Plays that day alone, harder than it is. */
export async function tryDay(day: Day): Promise<Outcome> {
  const run = await begin(day, day.save);
  const data = BattleData.Inst();
  const { battleInfo } = data;
  const { roundProgerss, attackValueRecord } = battleInfo;
  const before = new Map(attackValueRecord);
  battleInfo.hp = battleInfo.maxHp = HOLDS;
  battleInfo.skillAttri.monsterHpPrecent += TOUGHER;
  let toCome = day.entries;
  const isOver = (): boolean => {
    // Some change the plants, so these have to stand there first.
    if (run.scene?.board.acceptsMove !== true) return battleInfo.roundProgerss > roundProgerss;
    for (const entry of toCome.flatMap((id) => data.MakeSkill(id) ?? [])) data.AddSkill(entry);
    toCome = [];
    return battleInfo.roundProgerss > roundProgerss;
  };
  await playOut(run, { until: isOver });
  return {
    ...day,
    save: undefined,
    harm: [...attackValueRecord].map(([hero, damage]) => [hero, damage - (before.get(hero) ?? 0)]),
    lost: HOLDS - battleInfo.hp,
  };
}
