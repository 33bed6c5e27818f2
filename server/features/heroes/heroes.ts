import { PB_CSHeroReq, PB_SCHeroInfo, PB_SCTodayGainInfo } from '#proto';
import { Deed } from '../../../config/deeds';
import { Mod } from '../../../src/core/mod/Mod';
import { pay } from '../../role/counts';
import { did } from '../../role/deeds';
import { type Feature, noted, operations, type Operations, Turn } from '../../role/Feature';
import { allGenes, geneOf, raiseGene, takeGeneApart } from '../../role/genes';
import { type Hero, heroes, heroOf, newHero, tellHero } from '../../role/heroes';
import { isUnlocked } from '../../role/mainline';
import type { Out } from '../../role/Out';
import { roleChange } from '../../role/profile';
import { Notice, refuse } from '../../role/refuse';
import type { Role } from '../../role/Role';
import { tables } from '../../role/tables';
import { TODAY_GAIN } from '../../settings';
import { breakThrough, ownerOf, raiseWeapon, wakeWeapon } from './weapons';
import { hero as heroTable } from '../../../config/hero';
import { ofTheDay } from '../../role/periods';

/** What each request does with its numbers, which a client may have made up. */
const REQUESTS: Operations = {
  0: (role, out) => void out.push(allHeroes(role)),
  1: raise,
  2: putInLineUp,
  3: wear,
  4: takeOff,
  5: (role, out, gene = 0) => raiseGene(role, out, gene),
  6: (role, out, gene = 0) => {
    if (!wearerOf(role, gene)) takeGeneApart(role, out, gene);
  },
  // 7 is the gene quests'; 8 and 9 only say that the player looks at a suit or a gene.
  8: noted,
  9: noted,
  10: arm(wakeWeapon),
  11: arm(raiseWeapon),
  12: arm(breakThrough),
};

/** Improves the weapon of a hero that the player has. */
function arm(improve: typeof wakeWeapon) {
  return (role: Role, out: Out, weapon = 0, ...chosen: number[]): void => {
    const hero = heroOf(role, ownerOf(weapon) ?? 0);
    if (!hero) return refuse(out, Notice.NotOwned);
    if (!isUnlocked(role, Mod.Weapon.View)) return refuse(out, Notice.NotOpen);
    if (!improve(role, out, weapon, hero, chosen)) return;
    tellHero(out, hero);
    did(role, out, Deed.WeaponUp);
  };
}

/** Wakes a hero from its pieces, or raises it by one level. */
function raise(role: Role, out: Out, id = 0): void {
  const hero = heroOf(role, id);
  const cost = hero ? tables.heroUpCost(id, hero.heroLevel) : tables.hero(id)?.jihuo;
  if (!cost) return refuse(out, Notice.AtMost);
  if (!pay(role, out, cost)) return;
  const raised = hero ?? newHero(id);
  if (hero) hero.heroLevel += 1;
  else heroes(role).list.push(raised);
  tellHero(out, raised);
  did(role, out, hero ? Deed.HeroUp : Deed.WakeHero, 1, id);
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
  if (hero.heroLevel < (tables.hero(id)?.dna_unlock ?? 0)) return refuse(out, Notice.LevelTooLow);
  hero.geneId[slot] = index;
  tellHero(out, hero);
  did(role, out, Deed.WearGene);
}

function takeOff(role: Role, out: Out, id = 0, slot = -1): void {
  const hero = heroOf(role, id);
  if (!hero?.geneId[slot]) return;
  hero.geneId[slot] = 0;
  tellHero(out, hero);
}

const wearerOf = (role: Role, gene: number): Hero | undefined =>
  heroes(role).list.find((hero) => hero.geneId.includes(gene));

const allHeroes = (role: Role): PB_SCHeroInfo => PB_SCHeroInfo.create({ sendType: 0, heroList: heroes(role).list });

/** Gives the player every hero, at this level or at its highest one. */
function setHeroes(role: Role, out: Out, level: number): void {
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
  const row = ofTheDay(role, heroTable.today_gain);
  return PB_SCTodayGainInfo.create({ seq: row?.seq ?? 0, param: [TODAY_GAIN] });
}

export const feature: Feature = {
  turn: Turn.Heroes,
  login(role, out) {
    out.push(allHeroes(role));
    out.push(allGenes(role));
    out.push(todayGain(role));
  },
  newDay: (role, out) => out.push(todayGain(role)),
  requests: [operations(PB_CSHeroReq, ({ reqType, paramList }) => [reqType, ...paramList], REQUESTS)],
  commands: {
    allHerounlock: (role, out) => setHeroes(role, out, 1),
    allHeroMax: (role, out) => setHeroes(role, out, Infinity),
  },
};
