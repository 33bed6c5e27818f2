/*
 * Fills a table of pictures for the garden's skill cards, keyed by icon path. The two lists of ids
 * choose a drawing by name, card wraps it as a picture, and named pairs it with its path for
 * Object.fromEntries, where a later pair replaces an earlier one with the same path. Race and hero
 * pictures are derived from RACES and heroes instead, so a new hero gets its two without an edit
 * here, provided HeroId has a member of the same name.
 */
import { SPECIAL } from '../../config/entry/general';
import { HeroId } from '../../config/ids';
import { RACES } from '../common';
import { heroes } from '../heroes';
import { badge, layer, type Layer, type Picture, type Pictures, placed, thing, within } from '../Picture';
import type { cardDrawings } from './drawings';

/**
 * Only the type is imported, so the drawings are not loaded from here, yet renaming one of their
 * keys breaks the compilation of the lists below.
 */
type Card = keyof typeof cardDrawings;

/** By the entry's id. */
const SHOWS: Readonly<Record<number, Card>> = {
  1: 'thorns1',
  2: 'thorns2',
  3: 'thorns3',
  4: 'bees1',
  5: 'bees2',
  6: 'bees3',
  7: 'moves1',
  8: 'moves2',
  9: 'moves3',
  10: 'tonic1',
  11: 'tonic2',
  12: 'tonic3',
  13: 'house1',
  14: 'house2',
  15: 'house3',
  16: 'study1',
  17: 'study2',
  18: 'growth1',
  19: 'growth2',
  20: 'growth3',
  21: 'slow',
  22: 'land',
  23: 'diagonal',
  24: 'dew',
  25: 'daily',
  26: 'grown',
  27: 'ready',
  28: 'fiveGrow',
  29: 'fiveCoin',
  30: 'lastStand',
  31: 'brave',
  32: 'barrow',
  304: 'sleep',
  333: 'supply',
  523: 'sizes',
  524: 'boss',
  526: 'fiveBoots',
  527: 'pupil',
  528: 'rain',
  529: 'shuffle',
  530: 'makeover',
};

/** The same effects from elsewhere. */
const ELSEWHERE: Readonly<Record<number, readonly [card: Card, from: string]>> = {
  33: ['thorns3', 'microscope'],
  34: ['bees3', 'microscope'],
  35: ['moves3', 'microscope'],
  36: ['growth3', 'microscope'],
  459: ['thorns2', 'credit-card'],
  461: ['bees2', 'credit-card'],
};

/** Cards show them large. */
const SIZE = 132;
/** There are two for each hero, so they are smaller. */
const HERO_SIZE = 108;

/**
 * Further layers follow the drawing: entry 33 is own:card-thorns3 with a microscope badge after
 * it.
 */
const card = (name: Card, ...more: Layer[]): Picture => thing(SIZE, `own:card-${name}`, ...more);

/** A team's shirt. */
const shirt = (sign: string, colour: number): Picture =>
  thing(
    SIZE,
    layer('own:card-shirt', { dye: colour }),
    placed(sign, 0.5, 0.6, 0.42),
    placed('own:arrowUp', 0.8, 0.8, 0.34),
  );

/**
 * Ids come as strings from Object.entries and as numbers from the SPECIAL sums, and both give the
 * same form of path, such as loader/icon/skill/33.
 */
const named = (id: number | string, of: Picture): [string, Picture] => [`loader/icon/skill/${id}`, of];

/** What becomes of one hero's seedlings. */
const heroGrows = (id: number, hero: Picture): [string, Picture][] => [
  named(
    SPECIAL.UpHero * 1000 + id,
    thing(
      HERO_SIZE,
      placed('own:flowerpot', 0.22, 0.84, 0.3),
      ...within(hero, 0.22, 0.64, 0.34),
      ...within(hero, 0.62, 0.42, 0.78),
      placed('own:arrowUp', 0.78, 0.8, 0.36),
    ),
  ),
  named(
    SPECIAL.ComeUpgraded * 1000 + id,
    thing(
      HERO_SIZE,
      ...within(hero, 0.5, 0.38, 0.76),
      placed('own:flowerpot', 0.5, 0.84, 0.46),
      placed('star', 0.16, 0.24, 0.3),
      placed('star', 0.84, 0.24, 0.3),
    ),
  ),
];

/** What the garden itself offers. */
export const gardenPictures: Pictures = Object.fromEntries([
  ...Object.entries(SHOWS).map(([id, name]) => named(id, card(name))),
  ...Object.entries(ELSEWHERE).map(([id, [name, from]]) =>
    named(id, card(name, badge(from, { x: 0.8, y: 0.22, size: 0.42 }))),
  ),
  named(SPECIAL.RaceDamage, shirt('blossom', 0x7fc8ff)),
  ...RACES.map(([sign, ground], at) => named(`hero_race_${at + 1}`, shirt(sign, ground))),
  ...Object.entries(heroes).flatMap(([name, hero]) => heroGrows(HeroId[name as keyof typeof HeroId], hero)),
]);
