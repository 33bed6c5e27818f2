import { arena as table } from '../../../config/arena';
import { entry } from '../../../config/entry';
import { hero as heroTable } from '../../../config/hero';
import { numbers } from '../../../config/row';
import { InstituteTalentType } from '../../../src/battle/state/startBonuses';
import { MAX_IN_FIGHT_HERO_COUNT as SLOTS } from '../../../src/core/enums/Arena';
import { geneOf } from '../../role/genes';
import { heroOf } from '../../role/heroes';
import type { Role } from '../../role/Role';
import { tables } from '../../role/tables';
import { talentListOf, talentRow } from '../../role/talents';
import { RULES, seasonAt } from './season';
import { arena, skinOf } from './state';

/** A slot as messages tell it. Level 0 stands for a hero that the season lends. */
export interface Fighter {
  heroId: number;
  heroLevel: number;
  /** Item ids. */
  geneId: number[];
  horcruxesLevel: number;
  horcruxesSteps: number;
}

/** All that a player brings into a fight. */
export interface Side {
  heroList: Fighter[];
  buffList: number[];
  talentList: { talentId: number; talentLevel: number }[];
  skinSeq: number;
}

/** What an entry, a gene or a step of a weapon adds to a line-up's strength, roughly. */
const WORTH = { skill: 0.07, gene: 0.04, weaponStep: 0.1 } as const;

export const plainFighter = (heroId = 0, heroLevel = 0): Fighter => ({
  ...{ heroId, heroLevel, geneId: [] },
  ...{ horcruxesLevel: 0, horcruxesSteps: 0 },
});

/** The saved line-up with the heroes as they are now. One that the season no longer lends is gone. */
export function fightersOf(role: Role): Fighter[] {
  const { lineUp } = arena(role);
  return Array.from({ length: SLOTS }, (_, slot) => {
    const { id = 0, lent = false } = lineUp[slot] ?? {};
    if (lent) return plainFighter(seasonAt(role.now)?.lent.has(id) ? id : 0);
    const own = heroOf(role, id);
    if (!own) return plainFighter();
    const { heroId, heroLevel, horcruxesLevel, horcruxesSteps } = own;
    const geneId = own.geneId.map((index) => geneOf(role, index)?.geneId ?? 0);
    return { heroId, heroLevel, geneId, horcruxesLevel, horcruxesSteps };
  });
}

export function sideOf(role: Role): Side {
  const buffList = arena(role).skills.filter(mayChoose(role));
  return { heroList: fightersOf(role), buffList, talentList: talentListOf(role), skinSeq: skinOf(role) };
}

export const standing = (fighters: readonly Fighter[]): Fighter[] => fighters.filter(({ heroId }) => heroId > 0);

export const levelOf = ({ heroId, heroLevel }: Fighter, now: number): number =>
  heroLevel || (seasonAt(now)?.lent.get(heroId) ?? 1);

const levelRow = (id: number, level: number) =>
  heroTable.hero_att.find((row) => row.hero_id === id && row.hero_level === level);

/** The entries that a hero has learnt by a level. */
export const skillsOf = (id: number, level: number): number[] => [
  ...numbers(levelRow(id, level)?.skill ?? ''),
  ...numbers(tables.hero(id)?.hiden_skill ?? ''),
];

export const PUBLIC_SKILLS = numbers(RULES.pub_skill_id);

/** Whether an entry is open to the saved line-up. A hero's entries beyond those of its levels come with genes or a weapon. */
export function mayChoose(role: Role): (skill: number) => boolean {
  const fighters = standing(fightersOf(role));
  const researched = talentListOf(role)
    .map(({ talentId, talentLevel }) => talentRow(talentId, talentLevel))
    .flatMap((row) => (row?.talent_type === InstituteTalentType.Skill ? row.param : []));
  const open = new Set([
    ...PUBLIC_SKILLS,
    ...numbers(RULES.institute_skill_id).filter((id) => researched.includes(id)),
    ...fighters.flatMap((one) => skillsOf(one.heroId, levelOf(one, role.now))),
  ]);
  return (skill) => {
    if (open.has(skill)) return true;
    const id = entry.public_entry[skill - 1]?.hero_id ?? 0;
    const own = fighters.some(({ heroId }) => heroId === id) ? heroOf(role, id) : undefined;
    const isEquipped = own !== undefined && (own.horcruxesSteps > 0 || own.geneId.some(Boolean));
    return isEquipped && !skillsOf(id, tables.hero(id)?.level_max ?? 1).includes(skill);
  };
}

/** In heroes of level 1. */
export function strengthOf({ heroList, buffList }: Side, now: number): number {
  const heroes = standing(heroList).map((one) => {
    const level = levelOf(one, now);
    const color = tables.hero(one.heroId)?.hero_color;
    const stage = table.change_level.find((row) => row.color === color && row.level === level)?.stage ?? 1;
    const factor = heroTable.battle_info.find((row) => row.hero_id === one.heroId && row.stage === stage)?.coefficients;
    const gear = 1 + WORTH.gene * one.geneId.filter(Boolean).length + WORTH.weaponStep * one.horcruxesSteps;
    // The tables balance a hero's attack against its pace and its reach, so only its growth counts.
    const growth = (levelRow(one.heroId, level)?.att ?? 0) / (levelRow(one.heroId, 1)?.att ?? 1);
    return growth * (factor ?? 1) * gear;
  });
  return heroes.reduce((sum, one) => sum + one, 0) * (1 + WORTH.skill * buffList.length);
}
