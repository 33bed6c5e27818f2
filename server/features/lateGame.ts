/*
 * Turns a role into one that is far into the game, with stages, heroes, genes and goods. This
 * happens once by itself on waking, for veteran accounts under the development settings, or
 * whenever the settask command is run. The `grown` flag guards only the first way.
 */
import { ItemId } from '../../config/ids';
import { other } from '../../config/item/other';
import { item } from '../../config/row';
import { addCount } from '../role/counts';
import { type Feature, tellEverything, Turn } from '../role/Feature';
import { addGene } from '../role/genes';
import { heroes, heroOf, newHero } from '../role/heroes';
import { roundsOf, stageOf } from '../role/mainline';
import { Out } from '../role/Out';
import { profile } from '../role/profile';
import { part, Role } from '../role/Role';
import { tables } from '../role/tables';

/** With the development settings, accounts whose names begin so have played for months. */
export const VETERAN = 'veteran';

const STAGE = 40;
const LEVEL = 40;
/** Genes can be worn from here on, and every hero can still grow. */
const HERO_LEVEL = 8;
const GENES = 40;
const GOODS = 500;
const PLENTY = [item(ItemId.Gold, 2_000_000), item(ItemId.Diamond, 50_000)];

const NOT_IN_THE_BAG: readonly number[] = [ItemId.Exp, ItemId.ArenaTicket];

const lateGame = part('lateGame', () => ({ grown: false }));

/** Opens everything and fills the bag. It only ever adds, and nobody hears of it as a deed. */
function grow(role: Role): void {
  // What the calls below push here is dropped, so a client that is already connected needs
  // tellEverything afterwards, as in settask.
  const unheard = new Out();
  lateGame(role).grown = true;
  profile(role).level = Math.max(profile(role).level, LEVEL);
  for (let level = 1; level <= STAGE; level++) {
    const stage = stageOf(role, level);
    // Object.assign changes the role's own stage in place: all its rounds are done and every
    // reward counts as claimed.
    if (stage) Object.assign(stage, { round: roundsOf(level), rewardFlag: stage.rewardFlag.map(() => true) });
  }
  for (const { hero_id, level_max } of tables.heroes) {
    if (!heroOf(role, hero_id)) heroes(role).list.push(newHero(hero_id));
    const hero = heroOf(role, hero_id);
    // With HERO_LEVEL at 8, a hero at 3 rises to 8, one at 12 stays, and one whose level_max is 5
    // stops at 5.
    if (hero) hero.heroLevel = Math.max(hero.heroLevel, Math.min(HERO_LEVEL, level_max));
  }
  // Steps of 7 spread the picks over the table, and the remainder wraps them round: with 30 rows
  // the indexes run 0, 7, 14, 21, 28, 5.
  for (let i = 0; i < GENES; i++) addGene(role, unheard, tables.genes[(i * 7) % tables.genes.length]?.id ?? 0);
  const goods = Object.keys(other).map(Number);
  for (const id of goods) if (!NOT_IN_THE_BAG.includes(id)) addCount(role, unheard, id, GOODS);
  for (const { item_id, num } of PLENTY) addCount(role, unheard, item_id, num);
  // Features with a `stock` hook add their own things last, when heroes, stages and goods are in
  // place.
  for (const feature of role.world.features.all) feature.stock?.(role, unheard);
}

export const feature: Feature = {
  turn: Turn.Clock,
  wakeUp(role) {
    if (role.world.gm && role.saved.account.startsWith(VETERAN) && !lateGame(role).grown) grow(role);
  },
  commands: {
    // Running it again adds the genes and goods once more, while levels only ever rise.
    settask(role, out) {
      grow(role);
      tellEverything(role, out);
    },
  },
};
