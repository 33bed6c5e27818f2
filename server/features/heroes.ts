/*
 * Wakes and raises heroes, places them in the line-up and tells the client about them and the
 * day's favoured race. The requests work on the list and line-up in `heroes(role)`, push what has
 * changed and, for waking and raising, report a deed. Login sends the full state, and a new day
 * only the favoured race.
 */
import { PB_SCHeroInfo, PB_SCTodayGainInfo } from '#proto';
import { Deed } from '../../config/deeds';
import { hero as heroTable } from '../../config/hero';
import { HeroReqType } from '../../src/core/enums/Heroes';
import { pay } from '../role/counts';
import { did } from '../role/deeds';
import { type Feature, Turn } from '../role/Feature';
import { allGenes } from '../role/genes';
import { heroes, heroOf, heroOperations, newHero, tellHero } from '../role/heroes';
import type { Out } from '../role/Out';
import { ofTheDay } from '../role/periods';
import { roleChange } from '../role/profile';
import { Notice, refuse } from '../role/refuse';
import type { Role } from '../role/Role';
import { tables } from '../role/tables';
import { TODAY_GAIN } from '../settings';

/** Wakes a hero from its pieces, or raises it by one level. */
function raise(role: Role, out: Out, id = 0): void {
  const hero = heroOf(role, id);
  // Having the hero decides which price applies: the next level's for an owned one, the waking
  // price otherwise. A missing price, as for an unknown id, ends in a refusal.
  const cost = hero ? tables.heroUpCost(id, hero.heroLevel) : tables.hero(id)?.jihuo;
  if (!cost) return refuse(out, Notice.AtMost);
  if (!pay(role, out, cost)) return;
  const raised = hero ?? newHero(id);
  // `hero` still tells the two cases apart after payment: a newly woken one joins the list without
  // an extra level, and the deed below is chosen the same way.
  if (hero) hero.heroLevel += 1;
  else heroes(role).list.push(raised);
  tellHero(out, raised);
  did(role, out, hero ? Deed.HeroUp : Deed.WakeHero, 1, id);
}

function putInLineUp(role: Role, out: Out, id = 0, place = -1): void {
  const { lineUp } = heroes(role);
  // An undefined place lies outside the line-up and is ignored without a notice. Id 0 clears a
  // place; any other id must be an owned hero who stands nowhere in the line-up yet, so nobody
  // fights twice.
  if (lineUp[place] === undefined || (id !== 0 && (!heroOf(role, id) || lineUp.includes(id)))) return;
  lineUp[place] = id;
  out.push(roleChange(role, { fightList: lineUp }));
}

const allHeroes = (role: Role): PB_SCHeroInfo => PB_SCHeroInfo.create({ sendType: 0, heroList: heroes(role).list });

/** Gives the player every hero, at this level or at its highest one. */
function setHeroes(role: Role, out: Out, level: number): void {
  for (const { hero_id, level_max } of tables.heroes) {
    const hero = heroOf(role, hero_id) ?? newHero(hero_id);
    // The outer max never lowers a hero: with level 1, one at level 5 stays at 5. The inner min
    // holds to the hero's own top, so Infinity gives level_max.
    hero.heroLevel = Math.max(hero.heroLevel, Math.min(level, level_max));
    // A second lookup, because `hero` may be a new object that is not in the list yet.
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
  requests: [
    heroOperations({
      [HeroReqType.HERO_INFO]: (role, out) => void out.push(allHeroes(role)),
      [HeroReqType.HERO_UP]: raise,
      [HeroReqType.HERO_BATTLE]: putInLineUp,
    }),
  ],
  commands: {
    allHerounlock: (role, out) => setHeroes(role, out, 1),
    allHeroMax: (role, out) => setHeroes(role, out, Infinity),
  },
};
