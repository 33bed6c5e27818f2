/*
 * Draws the weapons of the heroes as SVG strings, keyed by the names in `HeroId`. The table is
 * `Partial`, so a key may have no drawing and a reader must expect `undefined`. Many weapons are
 * longer than the field: `leaning` takes them upright, turns them about (50, 50) and then scales
 * and moves the result, so coordinates below 0 or above 100 are normal there. The functions above
 * the table build repeated parts and return markup without keeping any state. Parts run from back
 * to front, and many entries depend on a later part to cover the raw end of an earlier one.
 */
import type { HeroId } from '../../config/ids';
import {
  around,
  ball,
  both,
  box,
  chip,
  drawing,
  form,
  glint,
  gloss,
  leaf,
  limb,
  line,
  lit,
  oval,
  paint,
  puffy,
  put,
  shaded,
  tone,
  turned,
} from '../pen';
import { face } from './faces';

/**
 * `mouth` is needed here for `DaZuiHua`, where it fills the open shape behind the white points.
 * Literal colours in the entries stand apart from these names and do not follow a change to the
 * palette.
 */
const { gold, red, wood, steel, iron, cream, white, night, mouth } = tone;
/**
 * Renamed because `leaf` is a function here, and the two often meet in one call, as in `leaf(50,
 * 74, 34, 68, green, 0.42)`.
 */
const green = tone.leaf;

/** A weapon that is drawn upright, longer than its field, and leans; then moved into the field. */
const leaning = (degrees: number, [x, y, size]: readonly [number, number, number], ...parts: string[]): string =>
  put(x, y, size, turned(degrees, 50, 50, ...parts));

/**
 * A triangle whose base is centred on (x, y) and whose tip stands `size` above it. It turns about
 * the middle of its base, so the root stays where it was put whatever the angle. For (54, 88) with
 * size 7 the corners are (50.5, 88), (54, 81) and (57.5, 88), and a turn of 90 lays the tip to the
 * right, at (61, 88). `MeiGui` places one on either side of the stem, with 90 and −90, before the
 * whole rapier leans.
 */
const thorn = (x: number, y: number, turn: number, size = 7): string =>
  turned(turn, x, y, chip(`M${x - size * 0.5} ${y}L${x} ${y - size}L${x + size * 0.5} ${y}z`, cream));

/**
 * Has to stay an array of two numbers. `briar` puts points straight into path text, where an array
 * prints as `88,16`, a valid SVG pair, and it also picks a coordinate by index, 0 for x and 1 for
 * y. An object with x and y would break both.
 */
type Point = readonly [x: number, y: number];

/** A stem with thorns to both sides. It follows curves of four points each; the last point of one is the first of the next. */
function briar(width: number, colour: number, ...points: Point[]): string {
  // Gives `M88,16C62,2 44,34 52,62 …` for the whip. After `C`, SVG reads three pairs for a cubic
  // curve and starts another one for each further three, so the number of points must be one more
  // than a multiple of three. The whip passes ten, which makes three curves.
  const path = `M${points[0]}C${points.slice(1).join(' ')}`;
  // The last point ends a curve and starts none, so it is left out. Of ten points, index 9 would
  // otherwise pass the test below as a multiple of three and yield spikes from a curve with a
  // single point.
  const spikes = points.slice(0, -1).flatMap((_, start) => {
    // Curves start at indices 0, 3 and 6; the points between them are control points. An empty
    // array vanishes in `flatMap`, so the whip ends up with three groups of four spikes.
    if (start % 3) return [];
    // Four points, because neighbouring curves share one: from index 3 this is (52, 62), (58, 96),
    // (94, 92) and (92, 64), and the last of these opens the curve at index 6.
    const curve = points.slice(start, start + 4);
    // One coordinate of a weighted mix of the four points. The same function serves for the
    // position and for the direction, which differ in their weights alone. The fallback to 0
    // satisfies the type of an indexed read; with four points and four weights it is not reached.
    const sum = (axis: 0 | 1, weights: readonly number[]): number =>
      curve.reduce((all, point, at) => all + point[axis] * (weights[at] ?? 0), 0);
    // Places along the curve, where 0 is its start and 1 its end. Both ends are left free, so no
    // spike sits on a joint and two curves do not put spikes on the same spot. The steps of 0.22
    // are steps of the curve's parameter, not of length, so the spikes stand further apart where
    // the control points are spread wide.
    return [0.12, 0.34, 0.56, 0.78].map((t, at) => {
      // The share of the curve still ahead. Together with `t` it makes 1, which is why the four
      // position weights below also add up to 1.
      const r = 1 - t;
      // The weights of a cubic Bézier curve. For t = 0.12 they are about 0.681, 0.279, 0.038 and
      // 0.002, which puts the whip's first spike at (79.0, 12.9), close to its starting point (88,
      // 16).
      const place = [r ** 3, 3 * r * r * t, 3 * r * t * t, t ** 3];
      // The derivative of the weights above, divided by 3. The factor can go because only the
      // angle is taken from the result. These weights add up to 0, so moving all the points
      // together leaves the direction as it was.
      const way = [-r * r, r * r - 2 * r * t, 2 * r * t - t * t, t * t];
      // The angle of the curve in degrees, as SVG wants it; `atan2` takes y first and gives
      // radians. For the first spike the direction is about (−23.8, −3.7), hence −171 degrees. Odd
      // spikes get another half turn, which sends them to the other side of the stem.
      const turn = (Math.atan2(sum(1, way), sum(0, way)) * 180) / Math.PI + (at % 2) * 180;
      // Drawn around the origin as if the stem ran along the x axis, with up as negative y. For
      // width 9 the base lies at y −2, well inside the stem's half width of 4.5, and the tip at
      // (2, −14), so about 9.5 units show. The base must stay inside, or a gap would open between
      // spike and stem. The tip leans 2 units forward along the curve, and backward on the spikes
      // that get the half turn.
      const spike = `M-5-2L2 ${-width - 5}L5-2z`;
      // SVG applies the right-hand transform first, so the spike turns about its own root and is
      // then carried to its place. The other way round, the turn would swing the position about
      // the origin as well. Rounding keeps the markup short and moves a spike by at most half a
      // unit in either direction; the first becomes `translate(79 13) rotate(-171)`.
      return `<g transform="translate(${Math.round(sum(0, place))} ${Math.round(sum(1, place))}) rotate(${Math.round(turn)})">${chip(spike, cream)}</g>`;
    });
  });
  // The spikes go first so that the stem covers their bases. The bright streak reuses the same
  // path and therefore stays on the stem's middle line; at width 9 it is 2.34 wide.
  return spikes.join('') + limb(path, width, colour) + line(path, width * 0.26, lit(lit(colour)));
}

/** A boxing glove that points up, its thumb at the right. */
const glove = (colour: number, cuff: string, marks = ''): string =>
  cuff +
  form('M24 70C8 52 10 12 42 8q34-2 36 30 0 18-6 32-24 8-48 0z', colour, 7, marks) +
  form('M66 34q8-14 22-8 10 8 4 22-6 14-20 20-10 0-12-8 8-8 6-26z', colour, 4);

/**
 * A function, where `lotusGlove` is a constant, because the pair in `LiuLian` has two colours: a
 * darker glove at the back and a lighter one in front. The back one is wrapped in `matrix(-1 0 0 1
 * 100 0)`, which maps x to 100 − x, so a glove placed at 68 appears mirrored around 32 and its
 * thumb points the other way.
 */
const spikedGlove = (colour: number): string => {
  // Derived from the glove's colour, as the marks on the hand are, so one argument recolours the
  // husk. The cuff has fixed colours and does not follow.
  const spike = lit(colour);
  // The six spikes travel in the `cuff` argument because `glove` paints that before the hand,
  // which then hides their roots. They turn about (44, 40) in steps of 26 degrees, from −74 to 56.
  // Before turning, the base is 28 units from that point and the tip 48, while the top of the hand
  // is 32 away, so at the top a spike is rooted 4 units deep and shows 16. The marks are eight
  // small peaks, 10 wide and 8 high, joined into one path so that they share a single stroke.
  return glove(
    colour,
    form('M22 66h52l4 28q-30 8-60 0z', 0xd9622e, 4, line('M16 82q32 8 64 0', 5, 0xfff3b0)) +
      [-74, -48, -22, 4, 30, 56].map((turn) => turned(turn, 44, 40, chip('M33 12L44-8 55 12z', spike))).join(''),
    line(
      [
        [26, 26],
        [42, 20],
        [58, 26],
        [20, 44],
        [36, 38],
        [52, 40],
        [28, 60],
        [46, 58],
      ]
        .map(([x, y]) => `M${x} ${y}l5-8 5 8`)
        .join(''),
      2.6,
      shaded(shaded(colour)),
    ),
  );
};

/** Its knuckles are the top of the seed head, its cuff the petals. */
const lotusGlove = glove(
  0x86d05a,
  [-130, 130, -158, 158, 180].map((turn) => leaf(46, 62, 42, turn, turn === 180 ? 0xffc8dc : 0xff8ab4, 0.36)).join('') +
    form(box(20, 64, 54, 11, 5), gold, 3),
  paint(oval(42, 30, 27, 18), 0xd8f29a) +
    paint(oval(27, 30, 5, 4) + oval(42, 20, 5, 4) + oval(57, 30, 5, 4) + oval(42, 38, 5, 4), 0x5a9a2e),
);

/**
 * (x, y) is the foot of the stalk and also the point it turns about, so several leaves can spread
 * from one spot: the bow has two at (34, 0), with 40 and 96 degrees. The blade reaches about 26
 * units from the foot, and the rib stops at 20, short of the tip.
 */
const oakLeaf = (x: number, y: number, turn: number): string =>
  turned(turn, x, y, form(puffy(x, y - 13, 8, 13, 7), 0x46ad3c, 3, line(`M${x} ${y}V${y - 20}`, 1.6, 0x1f6a2a)));

/**
 * The nut sits 4 below the given point, and the cap follows it to cover its top. At (34, 100) the
 * cap spans x 26 to 42 and y 94 to 102, one unit wider than the nut on either side. It has no turn
 * of its own and tilts with the whole bow.
 */
const acorn = (x: number, y: number): string =>
  ball(x, y + 4, 7, 0xe0a858, 8) + form(box(x - 8, y - 6, 16, 8, 4), 0x8a5426, 2);

/** Each hero's weapon on a field of 100 × 100. It looks like its name in `config/Horcruxes.ts`, and like its hero. */
export const weapons: Partial<Record<keyof typeof HeroId, string>> = {
  // Night Bell: ears, wings and moon of the bat.
  HuiMieGu: put(
    50,
    51,
    93,
    both(
      form(
        'M36 46Q20 10 0 18q-4 24 4 46 4-11 11-4 3-10 10-1 5-5 11 1z',
        0x5a3aa0,
        3,
        line('M2 20l14 38M2 20l24 38', 1.6, 0x9a78e0),
      ),
    ),
    both(form('M35 26L31 2l20 14z', 0x6a38c4, 2), paint('M36 18l-2-10 9 7z', 0xff9ad0)),
    ball(50, 88, 9, gold),
    form(
      'M50 11c15 0 21 14 23 30 2 15 4 22 9 29 3 4 1 9-4 9H22c-5 0-7-5-4-9 5-7 7-14 9-29 2-16 8-30 23-30z',
      0x7a42dc,
      7,
    ),
    form(box(14, 72, 72, 11, 5.5), gold, 3),
    paint('M55 26a15 15 0 1 0 6 25 12 12 0 0 1-6-25z', 0xffe27a),
    gloss(35, 32, 6, -70),
  ),
  // Frostheart Staff: a heart of ice, with snow on it as on the mushroom's cap.
  BingDongGu: leaning(
    30,
    [47, 51, 79],
    limb('M50 54V104', 10, 0xeefaff),
    line('M45 78l10-5M45 88l10-5M45 98l10-5', 3.4, 0x38a8f5),
    ball(50, 107, 9, 0x38a8f5),
    both(form('M48 62L24 56 2 34l26 8z', 0x7fcbff, 3), form('M46 66L28 70 18 84l24-6z', 0xc4f2ff, 2)),
    form(
      'M50 58Q12 30 16 8 22-12 40-8q8 2 10 10 2-8 10-10 18-4 24 16 4 22-34 50z',
      0x38a8f5,
      6,
      paint('M50 58L34 24l16-8 16 8z', white, 0.35) + paint('M50 16L34 24 16 12l4 16 30 30-16-34z', white, 0.14),
    ),
    form(
      'M17 4Q22-12 40-8q8 2 10 10 2-8 10-10 18-4 23 12-3 8-8 1-5 10-10 1-4 7-8 1-4 10-8 1-5 8-9 0-4 9-9 1-5 6-8-2-5 4-6-3z',
      white,
      2,
    ),
    form(box(39, 56, 22, 9, 4), gold, 2),
    glint(66, 30, 7),
  ),
  // Briar Whip.
  JingJiCao: put(
    43,
    48,
    97,
    leaf(84, 15, 24, 112, 0x9aae32, 0.5),
    briar(
      9,
      0x9aae32,
      [88, 16],
      [62, 2],
      [44, 34],
      [52, 62],
      [58, 96],
      [94, 92],
      [92, 64],
      [88, 30],
      [32, 24],
      [26, 70],
    ),
    turned(
      30,
      24,
      80,
      form(box(16, 64, 16, 38, 5), 0xb8452e, 4, line('M10 76l28-6M10 84l28-6M10 92l28-6M10 100l28-6', 2.8, 0xffd9a0)),
      form(box(13, 59, 22, 9, 4), gold, 2),
    ),
    leaf(30, 62, 24, -56, green),
  ),
  // Ghostlight: the pepper's ghost glows under its cap.
  YouLingLaJiao: put(
    50,
    53,
    101,
    limb('M34 18Q36 3 50 3t16 15', 4, green),
    form(box(22, 32, 56, 52, 10), 0x2f2a5c, 4, paint(oval(50, 60, 30, 30), 0x6fb8f7, 0.45)),
    form('M50 34q20 8 18 30-2 12 6 18-12 2-17-4-5 5-12 1-10 2-14-10-3-24 19-35z', 0xe6f0ff, 4),
    face('fierce', 49, 60, 30),
    both(form(box(18, 34, 8, 50, 3), 0xf5283c, 2)),
    form('M50 12q30 4 36 24-8 7-14 0-7 7-11 0-6 8-11 0-5 8-11 0-4 7-11 0-6 7-14 0 6-20 36-24z', 0xf5283c, 5),
    form('M50 9q14 2 19 13-6 4-10 0-4 5-9 1-5 4-9-1-4 4-10 0 5-11 19-13z', green, 2),
    form(box(12, 82, 76, 13, 6), 0xf5283c, 4),
    gloss(26, 29, 5, -30),
  ),
  // Deep Trident: kelp, and the horns of the demon.
  HaiDaiEMo: leaning(
    28,
    [43, 55, 70],
    leaf(50, 56, 44, 128, 0x2fbf8a, 0.24),
    leaf(50, 56, 44, -128, 0x2fbf8a, 0.24),
    leaf(50, 56, 46, 152, 0x1fa588, 0.22),
    leaf(50, 56, 46, -152, 0x1fa588, 0.22),
    limb('M50 50V112', 9, 0x1a8f7a),
    line('M46 88l8-5M46 98l8-5M46 108l8-5', 3, 0x9ff0c8),
    form('M50-24q16 18 9 38v30H41V14q-7-20 9-38z', 0xbff5ea, 5, line('M50-12v56', 2, 0x1a8f7a, 0.6)),
    form(
      'M10-14q12 12 12 28 0 22 28 22t28-22q0-16 12-28 14 22 10 40-6 32-50 32T0 26Q-4 8 10-14z',
      0x2fc0a0,
      6,
      paint('M-10-20h120v30q-12 10-26 2H16q-14 8-26-2z', 0xe0508a) + line('M-2 4l20 0M82 4h20', 2.4, 0x8a2450),
    ),
    ball(50, 47, 9, 0xffe9f4),
    gloss(47, 43, 3),
  ),
  // Sad Umbrella: the mushroom's cap, and its cloud.
  YouYuMoGu: drawing(
    limb('M50 50v34q0 10 9 10t9-9', 5, 0xd9f2ee),
    form(
      'M50 22c27 0 44 18 45 39-6 6-12 5-17-1-6 7-13 6-18 0-5 7-14 7-20 0-5 6-12 7-18 0-5 6-11 7-17 1 1-21 18-39 45-39z',
      0x2fa5b0,
      6,
      paint(oval(17, 47, 5, 4) + oval(84, 46, 5, 4) + oval(70, 31, 4, 3), 0x9fe6e0),
    ),
    face('sad', 50, 45, 36),
    form(puffy(50, 15, 27, 9, 9), 0xb4bcd9, 4),
    paint('M15 70q-7 12 0 14t7-5q0-4-7-9zM84 68q-7 12 0 14t7-5q0-4-7-9zM30 80q-5 9 0 11t5-4q0-3-5-7z', 0x58c0ff),
  ),
  // Pumpkin Rod.
  NanGua: leaning(
    28,
    [43, 50, 85],
    limb('M50 52Q44 70 52 84T50 108', 8, wood),
    limb('M42 66q14 0 14 10M44 86q14-2 14 8', 3, green),
    leaf(52, 78, 20, 62, green),
    leaf(48, 92, 18, -60, green),
    both(form(oval(31, 38, 20, 21), 0xff8420, 4)),
    form(oval(50, 38, 22, 23), 0xff962a, 4),
    both(chip('M29 37l9-11 8 12z', 0xfff07a)),
    chip('M28 43l9 3 3-3 5 4h10l5-4 3 3 9-3q-5 14-22 14T28 43z', 0xfff07a),
    form('M31 17Q40 4 42-7 50-20 72-12q-9 3-9 9 2 11 8 20z', 0x7a48d8, 4, paint('M20 8h60v7H20z', gold)),
    form('M13 20q37-12 74 0-6 6-37 5T13 20z', 0x6a3cc4, 2),
  ),
  // Petal Crown.
  DaLiHua: put(
    50,
    48,
    107,
    ...[-52, 52, -27, 27, 0].map((turn) => leaf(50, 82, 74 - Math.abs(turn) * 0.38, turn, 0xd81f54, 0.3)),
    ...[-40, 40, -14, 14].map((turn) => leaf(50, 82, 54 - Math.abs(turn) * 0.1, turn, 0xff5a7a, 0.3)),
    both(leaf(38, 90, 34, -74, green, 0.36)),
    form('M14 62q36 14 72 0l-4 26q-32 10-64 0z', gold, 5, line('M14 84q36 12 72 0', 2, 0xd9820f)),
    both(ball(27, 76, 5, 0xff5a7a)),
    ball(50, 78, 9, 0xffe0b0),
    gloss(47, 75, 3),
  ),
  // Bean Nunchaku: two beans with the headband and the belt of their master.
  KFDou: put(
    44,
    52,
    96,
    limb('M30 20Q50-18 70 20', 4.5, steel),
    paint(oval(37, 5, 3.6) + oval(50, 1, 3.6) + oval(63, 5, 3.6), iron),
    form('M84 36l20-8-4 10 6 10-22-2z', white, 2),
    both(
      turned(
        10,
        30,
        20,
        form(
          'M30 20c11 0 14 10 11 24-2 9-2 16 0 25 4 17-2 31-13 31S13 88 15 70c2-10 4-16 3-26-2-14 1-24 12-24z',
          0xd8506e,
          4,
          chip('M8 34h44v10H8z', white) +
            chip('M8 76h44v8H8z', night) +
            paint(oval(21, 60, 3, 8), 0xfff0e0) +
            line('M21 55v10', 1.6, 0x8a2a40),
        ),
        form('M19 14h22l2 12q-13 5-26 0z', gold, 3),
        gloss(35, 56, 5, -84),
      ),
    ),
  ),
  // Prism: the crystal between its leaves breaks the light.
  LingJing: put(
    42,
    50,
    105,
    ...[red, 0xff9a2e, 0xffe04a, 0x6fd03f, 0x48a4f5].map((colour, at) =>
      paint(`M40 ${44 + at * 3}L${93 + 2 * at} ${30 + at * 12}l2 12L40 ${50 + at * 3}z`, colour),
    ),
    leaf(40, 20, 22, -58, green),
    leaf(40, 20, 22, 58, green),
    form(
      'M40 10l28 22v38L52 94H28L12 70V32z',
      0xc48cff,
      5,
      paint('M40 10L26 36H12zM12 36h14v34H12z', white, 0.4) +
        paint('M54 36h14v34H54zM28 94l-2-24h28l-2 24z', 0x7a42dc, 0.35) +
        line('M12 34l14 2h28l14-2M26 36l14-26 14 26v34H26zM26 70l2 24M54 70l-2 24M12 70h56', 1.4, white, 0.8),
    ),
    glint(62, 24, 9),
  ),
  // Cat Teaser: a reed with feathers, and the cat's paw on its end.
  XiangPuMao: put(
    41,
    49,
    84,
    limb('M18 84L56 26', 5, green),
    leaf(34, 62, 30, -70, green, 0.26),
    turned(34, 60, 20, form(box(51, -4, 18, 42, 9), 0x8a4f26, 3), gloss(56, 8, 4, -80)),
    line('M73 3Q92 8 84 36', 2.6),
    ...(
      [
        [-34, 0x58c0ff, 0x2a78b8],
        [26, 0xff8ac0, 0xb83a78],
        [-4, 0xffb05a, 0xa85a22],
      ] as const
    ).map(([turn, colour, stripe]) =>
      turned(
        turn,
        83,
        44,
        form(
          'M83 44q16 14 13 34l-7 1 5 7q-3 10-10 18-9-8-12-20l7-2-8-6q-2-18 12-32z',
          colour,
          3,
          line('M83 50v48M76 62l7 7 7-7', 2.2, stripe),
        ),
      ),
    ),
    ball(83, 43, 10, gold),
    line('M74 40q9 4 18 0M83 46v5', 2.2, 0x8a5a10),
    ball(18, 84, 14, 0xe09a52, 13),
    paint(
      oval(18, 88, 5.6, 4.4) +
        oval(10, 82, 2.6, 3) +
        oval(15.5, 77, 2.6, 3) +
        oval(22, 77.5, 2.6, 3) +
        oval(26.5, 83, 2.6, 3),
      cream,
    ),
  ),
  // Bamboo Shield: canes, tied with the red and gold of the guard.
  SiBaDaZhu: drawing(
    form('M24 22Q24 0 50 0t26 22z', red, 3, line('M37 2l5 18M50 0v20M63 2l-5 18', 1.8, 0x9a1a1a)),
    leaf(26, 80, 30, -128, green, 0.28) + leaf(74, 80, 30, 128, green, 0.28),
    ...(
      [
        [9, 22, 54],
        [74, 22, 54],
        [25, 14, 74],
        [58, 14, 74],
        [41.5, 9, 88],
      ] as const
    ).map(([x, y, h], at) =>
      form(
        box(x, y, 17, h, 6),
        at % 2 ? 0x72c840 : 0x8fdc52,
        5,
        line(`M${x - 2} ${y + h * 0.22}h22M${x - 2} ${y + h * 0.78}h22`, 2.4, 0x35862f) +
          line(`M${x + 3} ${y + h * 0.22 + 3}h11M${x + 3} ${y + h * 0.78 + 3}h11`, 2, 0xd8f5a0),
      ),
    ),
    form('M5 30q45 10 90 0v10q-45 10-90 0z', gold, 2),
    form('M5 58q45 10 90 0v10q-45 10-90 0z', gold, 2),
    ball(50, 50, 20, 0xe09a2e),
    ball(50, 50, 14, red),
    ball(50, 50, 6, gold),
  ),
  // Chili Paint.
  LaBi: put(
    50,
    54,
    94,
    turned(28, 64, 34, limb('M64 44V4', 6, 0x48a4f5), form('M57 6h14q5-10-1-20-6 6-10 2-7 8-3 18z', 0xffe27a, 2)),
    limb('M16 46Q14 12 48 12t36 34', 3, steel),
    form(
      'M12 46h76l-8 48q-30 6-60 0z',
      0xff9a2e,
      6,
      paint('M0 80q6-5 11 0t11 0 11 0 11 0 11 0 11 0 11 0 11 0 11 0v20H0z', 0xfff0c0) +
        line('M0 80q6-5 11 0t11 0 11 0 11 0 11 0 11 0 11 0 11 0 11 0', 3, 0x8a2a0c),
    ),
    form(oval(50, 46, 39, 10), 0xb81a2c, 2),
    turned(
      -16,
      36,
      30,
      form('M24 14q12-6 24 0 4 18-4 40H30q-10-22-6-40z', 0xf5283c, 4),
      gloss(31, 26, 5, -80),
      limb('M36 6q0-8 7-10', 3, green),
      form('M21 16q2-12 15-12t15 12q-4 6-8 1-3 6-7 0-4 6-8 0-4 4-7-1z', green, 2),
    ),
    form('M12 46q12 10 26 10 2 16 8 16t7-16h6q1 24 8 24t7-27q9-1 14-6 2-4-2-6-34 14-72 0-3 2-2 5z', 0xf5283c, 2),
  ),
  // Vine Barrel.
  PuTaoQiu: put(
    51,
    48,
    110,
    form(
      'M22 12h56q18 40 0 82H22Q4 52 22 12z',
      0xc98a4a,
      7,
      line('M36 8q-8 42 0 88M50 8v88M64 8q8 42 0 88', 2, 0x80481c),
    ),
    form('M16 26h68l4 11H12z', gold, 2),
    form('M12 70h76l-4 11H16z', gold, 2),
    limb('M86 22Q64 34 42 22T12 46', 3.4, tone.leafDark),
    leaf(62, 28, 26, 44, green, 0.5),
    leaf(32, 30, 28, -44, green, 0.5),
    ...[
      [40, 46],
      [59, 46],
      [31, 59],
      [50, 59],
      [69, 59],
      [41, 72],
      [59, 72],
      [50, 85],
    ].map(([x = 0, y = 0]) => ball(x, y, 10.5, 0x8a48e0) + gloss(x - 3, y - 4, 3)),
  ),
  // Captain's Cutlass: a banana, peeled, with the badge of his hat.
  XJChuanZhang: leaning(
    52,
    [43, 52, 84],
    form('M36 64Q60 18 44-38 104 2 66 64z', 0xe6eefa, 7, line('M48 62Q70 24 62-10', 2.6, iron, 0.5)),
    form('M40 66h20q-1 22 8 38l-12 8Q38 96 40 66z', 0xffd21f, 4, line('M50 66q-2 24 12 42', 2, 0xd9961a)),
    form('M54 111l15-9 4 7-14 9z', 0x7a4a1e, 1),
    form('M44 56Q16 48 2 74q8 6 18 4 14-2 24-6z', 0xffe04a, 4, line('M42 64q-18-2-32 10', 2, 0xd9961a)),
    form('M56 56q28-8 42 18-8 6-18 4-14-2-24-6z', 0xffe04a, 4, line('M58 64q18-2 32 10', 2, 0xd9961a)),
    form('M28 52q22-9 44 0l-3 19q-19 6-38 0z', 0x34386e, 3, line('M28 68q22 8 44 0', 2.6, gold)),
    paint(oval(50, 57.5, 6.6, 5.6) + box(46.2, 61, 7.6, 5.4, 1), white),
    paint(oval(47.4, 57.5, 1.7) + oval(52.6, 57.5, 1.7), night),
  ),
  // Rose Rapier.
  MeiGui: leaning(
    45,
    [44, 56, 91],
    form('M50-34l6 16v74H44v-74z', 0xe6eefa, 4, line('M50-24v80', 1.6, iron, 0.5)),
    limb('M50 66v36', 6, tone.leafDark),
    thorn(54, 88, 90, 7) + thorn(46, 96, -90, 7),
    leaf(50, 74, 34, 68, green, 0.42),
    leaf(50, 74, 34, -68, green, 0.42),
    form(puffy(50, 58, 25, 18, 7), 0xd01840),
    form('M31 48q19-11 38 0-8 12-19 12T31 48z', 0xf03058, 3, line('M41 49q9-6 18 0-7 6-13 2', 1.8)),
    form('M26 50q14 0 24 8 10-8 24-8 2 27-24 27T26 50z', 0xff5c78, 4),
    ball(50, 106, 7, gold),
  ),
  // Hammer of Order: gold, with the orchid's own flower on it.
  TieChuiLan: leaning(
    35,
    [39, 57, 74],
    limb('M50 40v66', 10, wood),
    limb('M45 58q12 4 10 14t-10 12q-2 8 8 14', 3, green),
    leaf(54, 74, 26, 58, green),
    leaf(46, 90, 26, -58, green),
    ball(50, 108, 8, gold),
    form(box(10, -4, 80, 50, 8), gold, 8, paint('M0 4h100v5H0zM0 33h100v5H0z', 0xe09a1a)),
    both(form(box(2, -9, 17, 60, 7), 0xffe27a, 4), paint(oval(10.5, 4, 2.4) + oval(10.5, 38, 2.4), 0xd9820f)),
    around(5, 50, 21, leaf(50, 19, 30, 0, 0xfdf6ff, 0.5)),
    around(5, 50, 21, line('M50 17V5', 2.6, 0xff8ac8), 0),
    ball(50, 21, 9, 0xff6ab8),
    gloss(47, 18, 3),
  ),
  // Spiked Gloves: the husk of the durian.
  LiuLian: drawing(
    `<g transform="matrix(-1 0 0 1 100 0)">${put(68, 40, 68, turned(20, 50, 50, spikedGlove(0x8a9a24)))}</g>`,
    put(62, 58, 80, turned(10, 50, 50, spikedGlove(0xb4c632))),
  ),
  // Dragon Pearl: it burns in the leaves of the dragon fruit.
  HuoLongGuo: put(
    50,
    52,
    100,
    ...[-124, 124, -92, 92, -60, 60, -30, 30, 0].map((turn) => leaf(50, 48, 48, turn, 0x8fdc4a, 0.3)),
    ball(50, 48, 33, 0xff4a9a),
    paint(oval(50, 49, 24), 0xffd0e8),
    paint(oval(51, 51, 21), 0xfffafd),
    paint(
      [
        [40, 42],
        [52, 36],
        [62, 44],
        [44, 53],
        [56, 50],
        [66, 56],
        [38, 60],
        [60, 62],
      ]
        .map(([x = 0, y = 0]) => oval(x, y, 1.8, 2.4))
        .join(''),
      night,
    ),
    gloss(35, 30, 7),
    form(box(36, 84, 28, 12, 5), gold, 3),
    both(form('M44 88Q16 86 14 56q10 2 13 12 6 10 22 12z', gold, 3)),
    form('M42 88q0-16 8-24 8 8 8 24z', gold, 3),
  ),
  // Silver Fork: it grows from the flower's big mouth.
  DaZuiHua: leaning(
    35,
    [43, 57, 77],
    limb('M50 60v48', 9, 0xa04ce8),
    leaf(50, 98, 28, -62, green),
    leaf(50, 92, 28, 62, green),
    form(
      'M23-18q4-6 8 0V8q3 5 6 0v-28q4-6 8 0V8q5 5 10 0v-28q4-6 8 0V8q3 5 6 0v-26q4-6 8 0v32q0 28-20 34H43Q23 42 23 14z',
      0xdde6f4,
      5,
    ),
    gloss(32, 24, 7, -80),
    form(puffy(50, 60, 31, 23, 11), 0xff7ac0, 3),
    form(
      oval(50, 61, 28, 20),
      0xa04ce8,
      4,
      paint(oval(32, 52, 3, 2) + oval(68, 52, 3, 2) + oval(50, 46, 4, 2), 0xe0b8ff),
    ),
    form(
      'M27 55q23 8 46 0-1 21-23 21T27 55z',
      mouth,
      0,
      chip('M25 53l8 13 7-9 10 11 10-11 7 9 8-13q-25 8-50 0z', white),
    ),
  ),
  // Oak Longbow.
  XiangMuGongShou: leaning(
    -30,
    [53, 49, 76],
    line('M22-4V104', 2.2, cream),
    form(
      'M16-6q12-6 20 4 42 14 42 52T36 102q-8 10-20 4l5-10q40-14 40-46T21 4z',
      0xc98a4a,
      5,
      line('M32 8q34 12 36 42', 2, 0x80481c, 0.7),
    ),
    form(box(61, 39, 19, 22, 5), red, 3, line('M58 46h26M58 54h26', 2, 0x9a1a1a)),
    limb('M0 50h88', 4.4, wood),
    form('M86 40l22 10-22 10 5-10z', steel, 2),
    form('M-6 40h18l10 10-10 10H-6l8-10z', 0x46ad3c, 2),
    oakLeaf(34, 0, 40),
    oakLeaf(34, 0, 96),
    acorn(34, 100),
    oakLeaf(40, 100, 100),
  ),
  // Lotus Gloves.
  LianXiaoPeng: put(
    51,
    45,
    98,
    `<g transform="matrix(-1 0 0 1 100 0)">${put(68, 40, 68, turned(20, 50, 50, lotusGlove))}</g>`,
    put(62, 58, 80, turned(10, 50, 50, lotusGlove)),
  ),
  // Gator Club: an avocado with teeth.
  ELi: leaning(
    40,
    [45, 55, 82],
    ...[-8, 6, 20, 34].map((y, at) => {
      // Half the width of the club at this row of teeth, matched by index to the heights before
      // it. Both lists have four entries, so the fallback is not used now. A fifth height without
      // its reach would get 0 and put the tooth at the middle, under the body.
      const reach = [20, 27, 27, 23][at] ?? 0;
      // A tooth on the left, which `both` repeats on the right. Its root lies 4 units inside the
      // edge and its tip 9 outside: with y −8 and reach 20 the corners are (34, −8), (21, −3) and
      // (34, 4). The teeth come before the body in the list, so the body hides the roots; if the
      // outline changes, the reach values have to follow it. Rows are 14 apart and a tooth is 12
      // high, which leaves a gap of 2.
      return both(chip(`M${50 - reach + 4} ${y}L${50 - reach - 9} ${y + 5}L${50 - reach + 4} ${y + 12}z`, white));
    }),
    chip('M36-8l-2-12 9 5 7-10 7 10 9-5-2 12z', 0xd8e86a),
    form(
      'M50-16c18 0 27 14 27 32 0 20-14 36-18 56l-1 34H42l-1-34C37 52 23 36 23 16c0-18 9-32 27-32z',
      0x2f8a44,
      6,
      line('M36 72l28-6M36 81l28-6M36 90l28-6M36 99l28-6', 3, 0xb4e06a),
    ),
    paint('M50-7c12 0 18 10 18 23 0 14-12 24-15 40h-6C44 40 32 30 32 16 32 3 38-7 50-7z', 0xdcf080),
    ball(50, 18, 12, 0x9a5a2a),
    gloss(46, 12, 4),
    ball(50, 107, 9, 0xd8e86a),
  ),
};
