/*
 * Builds tables from a picture's path to what it shows, for items, battle entries and folders of
 * interface icons. Most are put together from an emoji or an `own:` drawing, often with a small
 * badge on it. `folder` puts the path in front of each name and lets a bare string stand for a
 * plain picture, while `numbered` turns a list into names that count up. The `weapons` list is
 * worked out once and serves both the weapon pieces among the items and the large weapon pictures.
 */
import { HEROES, Race } from '../config/hero/roster';
import { WEAPONS } from '../config/hero/weapons';
import { HeroId, weaponPieceOf } from '../config/ids';
import { gardenPictures } from './cards/garden';
import { heroPictures } from './cards/heroes';
import { fishingItems } from './fishing/pictures';
import { badge, type Layer, layer, type Picture, type Pictures, picture } from './Picture';
import { stageScenes } from './scenes/gardens';
import type { Plate } from './theme';

/**
 * The ground behind a hero on the cards of a draw. The `Record` type demands a colour for each
 * element, so a new one does not compile until it has its own.
 */
const ELEMENT: Record<Race, number> = {
  [Race.WuLi]: 0xffe2b0,
  [Race.Shui]: 0x9fe0ff,
  [Race.An]: 0xd8b0ff,
  [Race.Du]: 0xc4f06a,
  [Race.Huo]: 0xffb05a,
  [Race.Tu]: 0xe8c08a,
  [Race.Guang]: 0xfff08a,
};

/** The entries of battles, by id. */
export const skillPictures: Pictures = { ...gardenPictures, ...heroPictures };

/**
 * Only heroes found in `WEAPONS` are kept, so no picture is asked for a weapon that has no entry
 * there. The drawing goes by the hero's name in `HeroId`, the paths made from it by number, so
 * renaming a hero means renaming the drawing too. The same `sign` object is used in two places;
 * `moreItems` copies it before changing its size.
 */
const weapons = Object.entries(HeroId)
  .filter(([, hero]) => WEAPONS.has(hero))
  .map(([name, hero]) => ({ hero, sign: layer(`own:weapon${name}`) }));

/**
 * The order is the numbering: the first sign belongs to item 50001 and the fifth, `beans`, to
 * 50005. Add new ones at the end, or the pictures move to other items.
 */
const GENES = ['own:root', 'own:stem', 'leaf-fluttering-in-wind', 'cherry-blossom', 'beans'] as const;
/**
 * The sign sits low on the chest, at 0.7 of the height. `more` is spread last, so it can replace
 * that place and size.
 */
const chest = (hue: number, sign: string, more: Partial<Layer> = {}): Picture =>
  picture(layer('own:chest', { hue }), layer(sign, { y: 0.7, size: 0.46, ...more }));

/** Items that no code names: by the number in their tables. */
export const moreItems: Pictures = Object.fromEntries(
  (
    [
      ...weapons.map(({ hero, sign }): [number, Picture] => [
        weaponPieceOf(hero),
        picture({ ...sign, size: 0.94 }, badge('own:shard', { x: 0.18, y: 0.18, size: 0.34 })),
      ]),
      ...fishingItems,
      ...GENES.map((sign, at): [number, Picture] => [
        50001 + at,
        picture(layer('own:capsule'), layer(sign, { size: 0.56 })),
      ]),
      ...[70, 180, 245, 0].map((hue, at): [number, Picture] => [
        36001 + at,
        picture(layer('own:capsule', { hue }), layer('red-question-mark', { size: 0.5 })),
      ]),
      [60001, chest(70, 'leaf-fluttering-in-wind')],
      [60002, chest(180, 'blossom')],
      [60003, chest(245, 'tulip')],
      [60005, chest(0, 'crossed-swords')],
      [60006, chest(10, 'pick')],
      [60007, chest(150, 'fish')],
      [60012, chest(200, 'dna')],
    ] satisfies [number, Picture][]
  ).map(([id, of]) => [`loader/icon/item/${id}`, of]),
);

/** A folder of icons: names and what they show. */
const folder = (name: string, icons: Record<string | number, string | Picture>): Pictures =>
  Object.fromEntries(
    Object.entries(icons).map(([id, of]) => [`loader/icon/${name}/${id}`, typeof of === 'string' ? picture(of) : of]),
  );
/**
 * Names follow the position, so `['a', 'b']` becomes 1 for `a` and 2 for `b`, or 5 and 6 with
 * `from` at 5. Something put in the middle of a list shifts every picture after it to another
 * number.
 */
const numbered = <T>(list: readonly T[], from = 1): Record<number, T> =>
  Object.fromEntries(list.map((one, at) => [at + from, one]));

/**
 * All folders are spread into one flat table of full paths; if a path came twice, the later one
 * would win. Strings and finished pictures can be mixed in one folder. Where extras depend on the
 * position, mind that it counts from 0 while the names count from 1: among the frames of heads the
 * first two stay plain, and the third, at position 2, takes the first sign, the star. The two
 * arena folders show the same eight tiers, 280 and 96 to a side.
 */
export const folderPictures: Pictures = {
  // Entries on the home screen.
  ...folder('act', {
    supply_card: picture('credit-card', badge('package')),
    growth_fund: picture('potted-plant', badge('coin')),
    idle_returns: picture('hourglass-not-done', badge('coin')),
    seven_days: picture('spiral-calendar', badge('star')),
    events: picture('circus-tent', badge('sparkles')),
    rankings: picture('trophy', badge('star')),
    home_defence: picture('house-with-garden', badge('shield')),
    round_pass: picture('admission-tickets', badge('sunflower')),
    gene_tasks: picture('clipboard', badge('dna')),
    first_charge: picture('wrapped-gift', badge('gem-stone')),
    saving_pot: picture('pig', badge('gem-stone')),
    gifts: { ...picture('basket', badge('wrapped-gift', { y: 0.5 })), also: ['loader/icon/act/TuBiaoLiBao'] },
    hero_draw: picture('crystal-ball', badge('sunflower')),
    arena: picture('stadium', badge('crossed-swords')),
    fishing: picture('fishing-pole'),
    weapon_festival: picture('own:wheel', layer('dagger', { size: 0.56 })),
    questionnaire: picture('memo', badge('red-question-mark')),
    add_desktop: picture('mobile-phone', badge('own:plus')),
    game_club: picture('speech-balloon', badge('red-heart')),
    new_pack: picture('hatching-chick', badge('wrapped-gift')),
    growth_gift: picture('seedling', badge('wrapped-gift')),
    no_adverts: picture('own:advert', layer('prohibited', { alpha: 0.85 })),
    seven_days_pack: picture('tear-off-calendar', badge('wrapped-gift')),
    recharge: picture('money-bag', badge('gem-stone')),
    gene_gift: picture('test-tube', badge('wrapped-gift')),
    gene_offer: picture('dna', badge('label')),
    festival_gift: picture('party-popper', badge('wrapped-gift')),
    festival: 'fireworks',
    backyard: picture('hut', badge('magnifying-glass-tilted-left')),
    hero_trial: picture('video-game', badge('sunflower')),
    planting_day: picture('deciduous-tree', badge('potted-plant')),
    invite: 'love-letter',
  }),
  // Tasks, by what they count.
  ...folder('task', {
    type0: 'clipboard',
    type1: 'sun-with-face',
    type2: 'crossed-swords',
    type3: 'man-zombie',
    type4: 'own:advert',
    type5: picture('sunflower', badge('own:arrowUp')),
    type6: 'own:chestOpen',
    type7: picture('gem-stone', badge('shopping-cart')),
    type8: 'high-voltage',
    type9: 'hourglass-not-done',
    type10: 'triangular-flag',
    type11: 'puzzle-piece',
    type12: 'ogre',
    type13: 'door',
    type15: picture('trophy', badge('crossed-swords')),
    type16: picture('sun', badge('shield')),
    type19: picture('collision', badge('puzzle-piece')),
    type20: picture('own:crate', badge('sparkles')),
    type22: picture('coin', badge('shopping-cart')),
  }),
  ...stageScenes,
  // Rules of the daily challenge; 1 for more, 0 for less.
  ...folder(
    'challenge_rule',
    Object.fromEntries(
      ['dashing-away', 'ogre', 'running-shoe', 'zombieHead', 'crossed-swords'].flatMap(
        (name, at): [string, Picture][] => {
          // The head is one of the drawings made here and needs `own:`; the other four names are
          // emoji and must stay bare.
          const of = name === 'zombieHead' ? `own:${name}` : name;
          // The name is two digits side by side, not a sum: the rule's place in the list from 1,
          // then the direction. `dashing-away` becomes 11 and 10, `crossed-swords` 51 and 50.
          // `flatMap` takes away only the outer list, so the pairs of name and picture stay whole.
          return [
            [`${at + 1}1`, picture(of, badge('own:arrowUp'))],
            [`${at + 1}0`, picture(of, badge('own:arrowDown'))],
          ];
        },
      ),
    ),
  ),
  ...folder(
    'growpack',
    Object.fromEntries(
      ['seedling', 'potted-plant', 'blossom', 'sunflower', 'deciduous-tree', 'hibiscus', 'rosette', 'bouquet'].map(
        (name, at) => [`growpack${at + 1}`, picture(name, badge('wrapped-gift'))],
      ),
    ),
  ),
  // What an attribute is, on a hero's page.
  ...folder('hero_effect', {
    GongJiLeiXing: 'bullseye',
    GongJiLi: 'crossed-swords',
    GongJiSuDu: 'dashing-away',
    LiuXueShiJian: 'drop-of-blood',
    ZhuoShaoShiJian: 'fire',
    BaoZhaFanWei: 'collision',
    JianSuShiJian: 'snail',
    JianSuXiaoGuo: 'turtle',
    XuanYunShiJian: 'dizzy',
    ZhongDuShiJian: 'biohazard',
    DanSheShuLiang: 'ping-pong',
    YiShangShiJian: 'broken-heart',
  }),
  // Relics of the temple.
  ...folder(
    'yiwu',
    numbered([
      'hiking-boot',
      'old-key',
      'own:whetstone',
      'ticket',
      picture('own:crate'),
      'own:gluePot',
      'own:bossBasher',
      'four-leaf-clover',
      'own:gardenSign',
      'sun',
      'feather',
      picture(layer('own:crate', { hue: 245 })),
      'own:strawDoll',
    ]),
  ),
  // Frames of heads: the middle stays open.
  ...folder(
    'head',
    numbered(
      [0xb98a4a, 0x6cc24a, 0x4c9be8, 0xa86be0, 0xf5a623, 0xee4b6a].map((tint, at): Picture =>
        picture(
          layer('own:frame', { tint }),
          ...(at > 1
            ? [layer(['star', 'crown', 'sunflower', 'gem-stone'][at - 2] ?? 'star', { y: 0.09, size: 0.26 })]
            : []),
        ),
      ),
    ),
  ),
  ...folder('head_icon', numbered(['own:person', 'dog-face', 'cat-face', 'rabbit-face', 'bear', 'panda'])),
  // Special ground.
  ...folder(
    'sp_icon',
    numbered([
      picture('crossed-swords', badge('own:arrowUp')),
      picture('dashing-away', badge('own:arrowUp')),
      'dizzy',
      'cyclone',
      'potted-plant',
      picture('crossed-swords', badge('own:arrowDown')),
      picture('dashing-away', badge('own:arrowDown')),
    ]),
  ),
  // Tiers of the arena.
  ...Object.assign(
    {},
    ...Object.entries({ arena: 280, arena_small: 96 }).map(([name, side]) =>
      folder(
        name,
        numbered(
          [0xb5744a, 0xc4ccd8, 0xffcf3c, 0x6fe0d0, 0x8fb8ff, 0xd08fff, 0xff7a6a, 0xffe27a].map((tint, at): Picture => ({
            size: [side, side],
            ...picture(
              layer('own:tier', { tint }),
              layer(
                ['seedling', 'herb', 'shamrock', 'tulip', 'blossom', 'hibiscus', 'sunflower', 'crown'][at] ?? 'star',
                { y: 0.46, size: 0.5 },
              ),
            ),
          })),
        ),
      ),
    ),
  ),
  ...folder(
    'hunqi',
    Object.fromEntries(weapons.map(({ hero, sign: weapon }) => [hero, { ...picture(weapon), size: [240, 240] }])),
  ),
  // Behind the hero of a draw, by its element.
  ...folder(
    'draw_card',
    Object.fromEntries(
      Object.values(Race)
        .filter((race): race is Race => typeof race === 'number')
        .map((race) => {
          // One picture serves all heroes of an element: the first in the order of `HEROES` gives
          // it its name and the rest become further names. With the ids 3, 8 and 12 it is `bg_3`,
          // known as `bg_8` and `bg_12` as well. An element without heroes would still get a
          // picture, named `bg_0`.
          const [first = 0, ...others] = HEROES.filter((hero) => hero.race === race).map(({ id }) => id);
          // These have to be full paths, because `folder` puts its prefix only before the main
          // name. The folder is thus written twice and must be the same in both places. The
          // portraits in art/heroes.ts use it too, but with `icon_` in front of the id, so the
          // names don't meet.
          const also = others.map((id) => `loader/icon/draw_card/bg_${id}`);
          // Only the fill changes with the element; corners and the pale edge are the same on each
          // card.
          const ground: Plate = { radius: 30, fill: ELEMENT[race], edge: { color: 0xfffdf5, width: 9 } };
          // Written out as an object because it needs a plate and further names besides its
          // layers. `folder` passes it on untouched, since it only converts strings.
          return [`bg_${first}`, { plate: ground, size: [330, 440], also, layers: [layer('own:rays', { size: 1.3 })] }];
        }),
    ),
  ),
  // Offers of the shop: pictures, and the cards behind them.
};
