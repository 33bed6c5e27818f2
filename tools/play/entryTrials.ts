import { ENTRIES } from '../../config/entry/all';
import { HeroId } from '../../config/ids';
import { giveEntries } from './entries';
import { type Field, field } from './fightField';
import { type Piece, Skirmish, type SkirmishPlan } from './Skirmish';

/** Three of a hero, beside those that some entries ask for: a Corn-Bot and a Frosty Sprout. */
export const piecesOf = (hero: number, stage: number): Piece[] => [
  [hero, stage, 4, 2],
  [hero, stage, 1, 3],
  [hero, stage, 3, 4],
  [hero === HeroId.YuMiJiQiRen ? HeroId.ErMo : HeroId.YuMiJiQiRen, 1, 4, 3],
  [hero === HeroId.BingShuang ? HeroId.ErMo : HeroId.BingShuang, 1, 2, 2],
];

/** What must be owned before an entry is offered. */
export function neededFor(id: number): number[] {
  const before = ENTRIES.get(id)?.row.appear.split('|').filter(Boolean).map(Number) ?? [];
  return [...new Set(before.flatMap((one) => [...neededFor(one), one]))];
}

/** Weak zombies for what comes of kills, tough ones for what comes of wounds; and a long fight for what must add up. */
const TRIALS: Omit<SkirmishPlan, 'pieces'>[] = [
  { seed: 1, hp: 300, zombies: 30 },
  { seed: 2, hp: 60 },
  { seed: 3, hp: 1500 },
  { seed: 4, hp: 200, zombies: 200 },
  { seed: 5, hp: 700, zombies: 200 },
  ...[6, 7, 8].map((seed) => ({ seed, hp: 2000, zombies: 200 })),
];

/** A damaged base, for what heals it; and some speed, for what builds on that. */
function worn(): Field {
  const there = field();
  there.battleInfo.hp = 900;
  there.battleInfo.skillAttri.attackSpeedPercent = 0.1;
  return there;
}

/** Whether an entry can be on offer beside those that are owned. */
export function isOffered(id: number, owned: readonly number[]): boolean {
  const { data } = worn();
  giveEntries(owned);
  return data.IsCanAddSkill(data.GetSkillCfg(id));
}

/** The states of a fight, second by second. With `other`, only up to where they part from that. */
function trailOf(plan: SkirmishPlan, other?: readonly string[]): string[] {
  const fight = new Skirmish(worn(), { ...plan, afflicted: true });
  const trail: string[] = [];
  while (!fight.isOver && trail.length < 120) {
    fight.run(1);
    if (trail.push(fight.state) && other && fight.state !== other[trail.length - 1]) return trail;
  }
  fight.end();
  return [...trail, fight.state];
}

const known = new Map<string, string[]>();

/** Whether a player could tell two sets of a hero's entries apart in some fight. */
export function differ(hero: number, entries: number[], otherEntries: number[]): boolean {
  return TRIALS.some((trial) => {
    const plan = { ...trial, pieces: piecesOf(hero, 1) };
    const key = `${hero} ${trial.seed} ${otherEntries.join()}`;
    const other = known.get(key) ?? trailOf({ ...plan, entries: otherEntries });
    known.set(key, other);
    return trailOf({ ...plan, entries }, other).some((state, second) => state !== other[second]);
  });
}
