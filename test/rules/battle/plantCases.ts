/*
 * Prepares and measures fights for the plant tests: it gives a side entries with chosen numbers,
 * sets down nearly still monsters, and reads lost health, attack values and skill objects back
 * from the field it is given.
 */
import type { HeroObj } from '../../../src/battle/board/HeroObj';
import type { MonsterObj } from '../../../src/battle/fight/MonsterObj';
import type { SkillFunc } from '../../../src/battle/fight/SkillFunc';
import type { Field } from '../../../tools/play/fightField';

/** The side owns these entries with numbers of the test's own, which leave nothing to chance. */
export function own({ data, battleInfo }: Field, entries: Record<number, number[]>, count = 1): void {
  for (const [id, prams] of Object.entries(entries)) {
    const row = data.GetSkillCfg(Number(id));
    if (!row) throw new Error(`No entry ${id}.`);
    // Numbers that are left out stay those of the row: [3] changes pram1 alone, and [] changes
    // nothing.
    const [pram1 = row.pram1, pram2 = row.pram2, pram3 = row.pram3, pram4 = row.pram4] = prams;
    const made = { ...row, pram1, pram2, pram3, pram4 };
    const { GetSkillCfg } = data;
    // Each round wraps the lookup it finds, so entries that were owned earlier still resolve to
    // their own changed rows.
    data.GetSkillCfg = (one) => (one === Number(id) ? made : GetSkillCfg.call(data, one));
    data.CountSkill(made, count, battleInfo);
  }
}

/** It hardly walks, and holds out. */
export function slow(there: Field, x: number, y: number, hp = 1e6): MonsterObj {
  return there.monster({ x, y }, { hp, speed_min: 2, speed_max: 2 });
}

export const lost = (monster: MonsterObj): number => monster.maxHp - monster.hp;
/**
 * NaN keeps a missing control from passing as an attack of zero.
 */
export const attack = (hero: HeroObj): number => hero.heroCtrl?.attackValue ?? NaN;
export const skillsOf = ({ dynamic }: Field, name: string): SkillFunc[] =>
  dynamic.GetAllSkill().filter(({ node }) => node.name === name);
