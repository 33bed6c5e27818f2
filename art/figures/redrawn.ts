/*
 * Gathers the emoji replacements into one record of SVG strings and adds some of its own. Nine
 * collections are spread first, in a fixed order, and the entries written here follow; when a name
 * occurs twice the later one wins silently, so a new key should be checked against the other
 * collections. The imported modules must have loaded before this record is built. The zombies
 * share `bust`, which puts a head from the zombie parts on a small body and differs in coat and
 * hair; 'zombie' and 'man-zombie' get the same picture.
 */
import {
  around,
  ball,
  both,
  box,
  burst,
  chip,
  drawing,
  form,
  glint,
  gloss,
  leaf,
  limb,
  line,
  oval,
  paint,
  put,
  tone,
  turned,
} from '../pen';
import { creatures } from './creatures';
import { face } from './faces';
import { held } from './held';
import { keepsakes } from './keepsakes';
import { marks } from './marks';
import { pets } from './pets';
import { places } from './places';
import { throws } from './throws';
import { trinkets } from './trinkets';
import { wares } from './wares';
import { clothes, heads, looks, SKIN, skull, stitches, TORSOS, wear } from './zombieParts';

/**
 * Colour numbers for the pen helpers. They do not reach the ring of the coin, which is written
 * directly as a `<circle>` with its own `#` colours, so a change to the gold of the palette leaves
 * the coin as it is.
 */
const { gold, red, steel, iron, white } = tone;

/**
 * Drawn upright around x 50, from the tip at y -4 to the pommel's lower edge at y 100, and used
 * twice, turned by -42 and by 42 degrees about 50,52. The tip is 56 above that pivot, so turning
 * moves it about 37 sideways and leaves it near y 10, inside the field. The guard comes after
 * blade and grip because it covers the place where they end.
 */
const sword = drawing(
  form('M50 -4l10 14v54H40V10z', 0xe6eefa, 4, line('M50 8v54', 1.6, iron, 0.5)),
  limb('M50 72v18', 6, 0x9a4a22),
  form(box(32, 62, 36, 10, 5), gold, 2),
  ball(50, 94, 6, gold),
);

/** Head and shoulders, with its hands out. */
const bust = (coat: number, wears: string): string =>
  put(50, 78, 46, form(TORSOS.plain, coat, 8, clothes.tie())) +
  put(50, 32, 86, skull(SKIN, stitches), looks.dopey(SKIN), wears) +
  both(limb('M34 70L22 80', 9, coat), ball(20, 82, 7, SKIN));

/** Emoji that are seen too often to be left as they are: these stand in for them, under the same names. */
export const redrawn: Record<string, string> = {
  ...places,
  ...wares,
  ...creatures,
  ...marks,
  ...pets,
  ...keepsakes,
  ...trinkets,
  ...throws,
  ...held,
  zombie: bust(0x9a68c8, wear.tuft),
  'man-zombie': bust(0x9a68c8, wear.tuft),
  'woman-zombie': bust(0xffd630, wear.tuft + wear.band(red)),
  ogre: put(50, 47, 106, heads.boss),
  coin: drawing(
    ball(50, 50, 43, 0xffc21f),
    `<circle cx="50" cy="50" r="31" fill="#ffe066" stroke="#d9820f" stroke-width="3.4"/>`,
    paint('M47 70V56Q30 57 29 39q17-2 21 11 2-20 22-19 1 22-19 24v15z', 0xd9820f),
    gloss(27, 22, 9, -42),
  ),
  'gem-stone': drawing(
    form(
      'M26 16h48l21 24-45 50L5 40z',
      0x3cb8ff,
      0,
      paint('M26 16l8 24H5zM50 16l16 24H34z', 0xc4f2ff) +
        paint('M34 40h32L50 90z', 0x74d8ff) +
        paint('M66 40h29L50 90z', 0x1a78e0) +
        line('M5 40h90M26 16l8 24 16 50 16-50 8-24M34 40l16-24 16 24', 1.6, 0x0f56b0, 0.6),
    ),
    glint(28, 29, 9),
  ),
  'high-voltage': form('M40 6h36L60 38h24L34 95l10-39H18z', 0xffd21f, 6, line('M45 13L29 48', 4, white, 0.7)),
  star: form(burst(50, 54, 25, 46, 5), 0xffcf2e, 6) + gloss(40, 40, 7),
  'red-heart':
    form('M50 90Q4 60 7 33 12 12 32 13q13 1 18 14 5-13 18-14 20-1 25 20 3 27-43 57z', 0xff4458, 7) + gloss(26, 29, 9),
  'wrapped-gift': drawing(
    both(form('M50 30Q36 2 22 12q-8 16 28 18z', gold, 3)),
    form(box(15, 44, 70, 48, 7), red, 6, chip('M41 40h18v60H41z', gold)),
    form(box(9, 29, 82, 20, 6), 0xff6450, 3, chip('M40 20h20v40H40z', gold)),
    gloss(22, 36, 6, 0),
  ),
  locked: drawing(
    limb('M31 46V32q0-20 19-20t19 20v14', 9, steel, 2.4),
    form(box(15, 42, 70, 51, 13), gold, 6),
    paint(`${oval(50, 62, 7.5)}M46 64h8l3 17H43z`, 0x6a3410),
  ),
  'crossed-swords': turned(-42, 50, 52, sword) + turned(42, 50, 52, sword),
  trophy: drawing(
    both(limb('M26 20H11q-2 24 20 28', 5, gold)),
    form('M43 58h14l3 20H40z', 0xf0a81f, 3),
    form('M23 9h54q4 52-27 54T23 9z', gold, 7),
    paint(burst(50, 33, 6, 13, 5), 0xfff6c0),
    form(box(26, 76, 48, 17, 5), 0x9a5a2a, 3, paint(box(38, 81, 24, 7, 2), gold)),
  ),
  crown: drawing(
    form('M14 82L7 30l24 18 19-30 19 30 24-18-7 52q-36 8-72 0z', gold, 6, line('M10 70q40 8 80 0', 2, 0xb8700f)),
    both(ball(9, 28, 6, gold)),
    ball(50, 16, 6.5, gold),
    ball(50, 57, 7, red),
  ),
  sunflower: drawing(
    limb('M50 70v23', 6, tone.leafDark),
    both(leaf(49, 94, 32, -70, tone.leaf)),
    around(12, 50, 41, leaf(50, 26, 23, 0, 0xffcf2e, 0.5)),
    ball(50, 41, 23, 0xffe9a8),
    face('smile', 50, 41, 38),
  ),
  'sun-with-face':
    form(burst(50, 50, 36, 47, 12), 0xffb52e, 2) + ball(50, 50, 32, 0xffe04a) + face('sleepy', 50, 48, 48),
};
