import { type Fields, type PB_HeroNode, PB_CSHeroReq, PB_SCHeroInfo, PB_SCTodayGainInfo } from '#proto';
import { FIRST_HEROES } from '../config/ids';
import { pay } from './counts';
import { type Feature, handle } from './Feature';
import { allGenes, geneOf, raiseGene, takeGeneApart } from './genes';
import type { Out } from './Out';
import { roleChange } from './profile';
import { part, type Role } from './Role';
import { TODAY_GAIN } from './settings';
import { tables } from './tables';
import { breakThrough, ownerOf, raiseWeapon, wakeWeapon, type Weapon } from './weapons';

const SLOTS = 5;
/** A break-through names up to two numbers for each other weapon. */
const MOST_PARAMS = 64;

export interface Hero extends Weapon {
  heroId: number;
  heroLevel: number;
  /** The index of the gene worn in each slot, 0 for none. */
  geneId: number[];
  /** Stamina on the temple map. */
  raLtEnergy: number;
}

const newHero = (heroId: number): Hero => ({
  heroId,
  heroLevel: 1,
  geneId: Array.from({ length: SLOTS }, () => 0),
  raLtEnergy: 3,
  horcruxesLevel: 0,
  horcruxesSteps: 0,
});

const heroes = part('heroes', () => ({
  list: FIRST_HEROES.map(newHero),
  /** The hero in each of the four places, 0 for none. */
  lineUp: [...FIRST_HEROES] as number[],
}));

export const heroOf = (role: Role, id: number): Hero | undefined =>
  heroes(role).list.find((hero) => hero.heroId === id);
export const lineUpOf = (role: Role): readonly number[] => heroes(role).lineUp;

/** The client compares each change with what it held, and a change of one hero at a time opens the right popup. */
function tell(out: Out, hero: Fields<PB_HeroNode>): void {
  out.push(PB_SCHeroInfo.create({ sendType: 1, heroList: [hero] }));
}

/** What each request does with its numbers, which a client may have made up. */
const REQUESTS: Readonly<Record<number, (role: Role, out: Out, ...params: number[]) => void>> = {
  0: (role, out) => void out.push(allHeroes(role)),
  1: raise,
  2: putInLineUp,
  3: wear,
  4: takeOff,
  5: (role, out, gene = 0) => raiseGene(role, out, gene),
  6: (role, out, gene = 0) => {
    if (!wearerOf(role, gene)) takeGeneApart(role, out, gene);
  },
  10: arm(wakeWeapon),
  11: arm(raiseWeapon),
  12: arm(breakThrough),
};

/** Improves the weapon of a hero that the player has. */
function arm(improve: typeof wakeWeapon) {
  return (role: Role, out: Out, weapon = 0, ...chosen: number[]): void => {
    const hero = heroOf(role, ownerOf(weapon) ?? 0);
    if (hero && improve(role, out, weapon, hero, chosen)) tell(out, hero);
  };
}

/** Wakes a hero from its pieces, or raises it by one level. */
function raise(role: Role, out: Out, id = 0): void {
  const hero = heroOf(role, id);
  const cost = hero ? tables.heroUpCost(id, hero.heroLevel) : tables.hero(id)?.jihuo;
  if (!cost || !pay(role, out, cost)) return;
  const raised = hero ?? newHero(id);
  if (hero) hero.heroLevel += 1;
  else heroes(role).list.push(raised);
  tell(out, raised);
}

function putInLineUp(role: Role, out: Out, id = 0, place = -1): void {
  const { lineUp } = heroes(role);
  if (lineUp[place] === undefined || (id !== 0 && (!heroOf(role, id) || lineUp.includes(id)))) return;
  lineUp[place] = id;
  out.push(roleChange(role, { fightList: lineUp }));
}

function wear(role: Role, out: Out, id = 0, slot = -1, index = 0): void {
  const hero = heroOf(role, id);
  const gene = geneOf(role, index);
  if (!hero || !gene || hero.geneId[slot] === undefined) return;
  if (tables.geneUse(gene.geneId)?.dna_type !== slot + 1 || wearerOf(role, index)) return;
  if (hero.heroLevel < (tables.hero(id)?.dna_unlock ?? 0)) return;
  hero.geneId[slot] = index;
  tell(out, hero);
}

function takeOff(role: Role, out: Out, id = 0, slot = -1): void {
  const hero = heroOf(role, id);
  if (!hero?.geneId[slot]) return;
  hero.geneId[slot] = 0;
  tell(out, hero);
}

const wearerOf = (role: Role, gene: number): Hero | undefined =>
  heroes(role).list.find((hero) => hero.geneId.includes(gene));

const allHeroes = (role: Role): PB_SCHeroInfo => PB_SCHeroInfo.create({ sendType: 0, heroList: heroes(role).list });

/** Gives the player every hero, at this level or at its highest one. */
export function setHeroes(role: Role, out: Out, level: number): void {
  for (const { hero_id, level_max } of tables.heroes) {
    const hero = heroOf(role, hero_id) ?? newHero(hero_id);
    hero.heroLevel = Math.max(hero.heroLevel, Math.min(level, level_max));
    if (!heroOf(role, hero_id)) heroes(role).list.push(hero);
  }
  // All at once: told one by one, each would open a popup.
  out.push(allHeroes(role));
}

/** The race that is favoured today: another one each day, the same for everybody. */
function todayGain(role: Role): PB_SCTodayGainInfo {
  const rows = tables.todayGains;
  const row = rows[Math.floor(role.today / 86400) % rows.length];
  const kinds = row ? String(row.gain_type).split('|') : [];
  return PB_SCTodayGainInfo.create({ seq: row?.seq ?? 0, param: kinds.map(() => TODAY_GAIN) });
}

export const heroFeature: Feature = {
  login(role, out) {
    out.push(allHeroes(role));
    out.push(allGenes(role));
    out.push(todayGain(role));
  },
  newDay: (role, out) => out.push(todayGain(role)),
  requests: [
    handle(PB_CSHeroReq, (role, { reqType, paramList }, out) =>
      REQUESTS[reqType]?.(role, out, ...paramList.slice(0, MOST_PARAMS)),
    ),
  ],
};
