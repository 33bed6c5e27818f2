/*
 * Holds two tables for the plants' effects: drawings as vector markup, and pictures under the
 * names by which effects ask for them. An `own:` name in the second table repeats a key of the
 * first, so the two must be renamed together. The white shapes take another way: they have no
 * layers and carry their markup as ground, in coordinates that run over the picture's own size
 * instead of 100 × 100.
 */
import { ball, box, burst, form, gloss, leaf, limb, line, oval, paint, puffy } from '../pen';
import { layer, type Picture, type Pictures, thing } from '../Picture';

/** What only some plant throws, on fields of 100 × 100; what has a tip points up. */
export const plantDrawings: Record<string, string> = {
  ivyLeaf: form(
    'M50 4Q62 24 66 34 80 30 94 36 86 56 74 62 80 72 78 86 62 86 50 76 38 86 22 86 20 72 26 62 14 56 6 36 20 30 34 34 38 24 50 4z',
    0x58b84a,
    4,
    line('M50 22V76M50 62L24 44M50 62L76 44', 3, 0xd6ffb0, 0.8),
  ),
  thorn:
    form('M46 62L34 48 47 52zM53 44L65 31 53 35zM55 78L68 64 54 68z', 0xd8e6a0, 1) +
    form('M50 3Q55 50 58 97H42Q45 50 50 3z', 0xb8964a, 3),
  bambooShoot:
    leaf(52, 50, 34, 55, 0x7ccc4a) +
    form('M40 97V26L60 4V97z', 0x8fd65a, 3, line('M40 44H60M40 70H60', 3, 0x3f7a2a)) +
    leaf(46, 70, 30, -60, 0x7ccc4a),
  spout:
    form('M36 92Q42 60 36 30H64Q58 60 64 92z', 0x5ab8f5, 3, line('M47 40V84', 3, 0xffffff, 0.8)) +
    form(puffy(50, 24, 26, 13, 8), 0xe6faff, 3) +
    form(puffy(50, 88, 30, 5, 9), 0xbfeaff, 2),
  surf:
    paint('M3 62Q50 18 97 62Q84 78 70 72 60 84 50 76 40 84 30 72 16 78 3 62z', 0x3f9be8, 0.55) +
    paint('M3 60Q50 16 97 60Q50 48 3 60z', 0x3f9be8) +
    [10, 21, 35, 50, 65, 79, 90]
      .map((x) => paint(oval(x, 37 + (x - 50) ** 2 / 95, 9 - Math.abs(x - 50) / 14, 4.5), 0xf0fbff))
      .join('') +
    line('M26 58V67M42 55V68M58 55V68M74 58V67', 1.6, 0xffffff, 0.7),
  gatorJaws:
    form('M46 94Q8 74 8 14Q12 4 22 10L28 26 20 30 36 42 27 48 43 58 36 66 52 76z', 0xfffbe8, 1) +
    form('M54 94Q92 74 92 14Q88 4 78 10L72 26 80 30 64 42 73 48 57 58 64 66 48 76z', 0xfffbe8, 1) +
    form('M50 97Q4 92 3 16Q8 0 20 8Q18 66 50 78Q82 66 80 8Q92 0 97 16Q96 92 50 97z', 0x4f9a3c, 3) +
    ball(22, 80, 8, 0xffe04a) +
    ball(78, 80, 8, 0xffe04a) +
    line('M22 76V84M78 76V84', 3),
  ballLightning:
    paint(burst(50, 50, 30, 48, 10), 0x6fc8ff) +
    paint(oval(50, 50, 31, 31), 0xbfeaff) +
    paint(oval(50, 50, 21, 21), 0xffffff),
  barrel: form(
    'M8 28Q50 10 92 28V72Q50 90 8 72z',
    0xb87a3c,
    5,
    line('M8 42Q50 34 92 42M8 58Q50 66 92 58', 2, 0x6a3f18) + line('M26 10V90M74 10V90', 7, 0x6a7484),
  ),
  cherryMine:
    form(oval(50, 74, 42, 16), 0x8a5a30, 4) +
    limb('M52 34Q54 18 68 14', 4, 0x5a8a2a) +
    form('M22 72A28 36 0 0 1 78 72Q50 82 22 72z', 0xe0304a, 4) +
    gloss(40, 50, 7) +
    paint(burst(70, 13, 4, 10, 6), 0xffd24a),
  lotusSeed: ball(50, 52, 36, 0xb8e07a, 42) + form(box(44, 4, 12, 12, 4), 0x6a4a24, 1) + gloss(38, 38, 10),
};

/** A white shape that takes the effect's colour. */
const white = (width: number, height: number, ground: string): Picture => ({
  layers: [],
  size: [width, height],
  ground,
});
const stroke = (path: string, width: number, alpha = 1): string => line(path, width, 0xffffff, alpha);
/**
 * Runs from x 4 to 336 and between y 4 and 19, in a picture of 340 by 24. The wide stroke adds 4
 * on either side, so there is no room for a thicker one.
 */
const ZIGZAG = 'M4 12L44 6 70 18 118 4 150 19 196 6 232 18 270 5 300 17 336 11';
/**
 * Climbs from y 150 to y 6 in a picture of 48 by 156. The stroke of 13 adds 6.5 to each side, so x
 * 14 to 32 becomes 7.5 to 38.5.
 */
const FORK = 'M24 150L14 112 32 92 14 56 32 38 22 6';
/**
 * The rim comes after the faint fill, or the fill would lie over its inner half. It is 3 wide and
 * reaches 1.5 beyond the path, which is why the boxes below start at 2 or 3 and not at 0.
 */
const soaked = (path: string): string => paint(path, 0xffffff, 0.34) + stroke(path, 3);

/**
 * Keys need the `fx/` prefix because the helpers in `looks` put it before the name:
 * `steady('mine', 56)` asks for `fx/mine`. Where `edge: false` is given, it follows the spread so
 * that it wins over what `thing` returns.
 */
export const plantPictures: Pictures = {
  'fx/ivy': thing(56, 'own:ivyLeaf'),
  'fx/thorn': thing(130, 'own:thorn'),
  'fx/bamboo': thing(100, 'own:bambooShoot'),
  'fx/spout': thing(170, 'own:spout'),
  'fx/wave': { ...thing(200, 'own:surf'), edge: false },
  'fx/ballLightning': { ...thing(84, 'own:ballLightning'), edge: false },
  'fx/barrel': thing(90, 'own:barrel'),
  'fx/mine': thing(56, 'own:cherryMine'),
  'fx/seed': thing(40, 'own:lotusSeed'),
  'fx/wrench': thing(56, 'wrench'),
  'fx/glove': thing(80, 'boxing-glove'),
  'fx/anchor': thing(84, 'anchor'),
  'fx/pepper': thing(64, 'hot-pepper'),
  'fx/lantern': thing(56, 'jack-o-lantern'),
  'fx/clown': thing(96, 'clown-face'),
  'fx/corn': thing(56, layer('ear-of-corn', { turn: 45 })),
  'fx/butter': thing(56, 'butter'),
  'fx/banana': thing(56, 'banana'),
  'fx/tornado': thing(100, 'tornado'),
  'fx/cloud': thing(80, 'cloud-with-rain'),
  'fx/jaws': thing(110, 'own:gatorJaws'),
  'fx/zap': white(340, 24, stroke(ZIGZAG, 8, 0.45) + stroke(ZIGZAG, 4)),
  'fx/fork': white(48, 156, stroke(FORK, 13, 0.45) + stroke(FORK, 6)),
  'fx/arc': white(120, 60, stroke('M8 42Q60 -14 112 42', 11) + stroke('M30 52Q60 20 90 52', 7, 0.7)),
  'fx/patch': white(200, 200, soaked(puffy(100, 100, 88, 88, 14))),
  'fx/square': white(200, 200, soaked(box(3, 3, 194, 194, 22))),
  'fx/strip': white(250, 46, soaked(box(2, 2, 246, 42, 14))),
};
