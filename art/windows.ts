/*
 * Builds the pictures that decorate windows, as strings of SVG markup. The helpers return
 * fragments, and the order in which they are joined is the order of painting, so later ones cover
 * earlier ones. `drawn` turns such a string into a `Picture` of a given size without layers, and
 * `foot` clips it to rounded lower corners first. `stars` and `meadow` scatter their marks with
 * rollers from `dice`.
 */
import { props } from './figures/props';
import { around, ball, chip, form, glint, hex, leaf, line, mix, oval, paint, puffy, tone } from './pen';
import { layer, type Picture, type Pictures } from './Picture';
import { dice, flowers, glow, stand, tufts } from './scenes/land';
import { color } from './theme';

// What windows are dressed with; `tools/ui/words/scenery.tsx` puts it together.

const drawn = (w: number, h: number, ground: string): Picture => ({ size: [w, h], ground, layers: [], outline: 4.5 });

/** Grows out of the left end of a title's band. */
export const leaves = drawn(
  84,
  84,
  leaf(74, 46, 56, -48, tone.leafDark) +
    leaf(74, 42, 52, -132, tone.leafDark) +
    leaf(78, 44, 74, -90, tone.leaf, 0.36) +
    around(5, 50, 26, chip(oval(50, 16, 7), tone.white)) +
    ball(50, 26, 6, tone.gold),
);

const W = 620;
/**
 * Hills and waves are filled down to this height. The clip of `foot` starts 20 above the picture,
 * so its upper corners, round by 17, end at -3 and stay out of sight.
 */
const H = 120;

/** The foot of a scenery, whose lower corners are as round as its frame's. */
const foot = (...parts: string[]): Picture =>
  drawn(
    W,
    H,
    `<clipPath id="foot"><rect y="-20" width="${W}" height="${H + 20}" rx="17"/></clipPath><g clip-path="url(#foot)">${parts.join('')}</g>`,
  );

/**
 * On both sides the outer bush is listed after the inner one and so covers part of it.
 */
const bushes = (colour: number): string =>
  [
    [66, 76, 40],
    [8, 66, 52],
    [W - 70, 78, 36],
    [W - 10, 64, 54],
  ]
    .map(([x = 0, y = 0, r = 0]) => form(puffy(x, y, r, r * 0.8, 9), colour, r * 0.2))
    .join('');
const hill = (colour: number): string =>
  paint(`M0 60Q140 20 310 44T${W} 40V${H}H0z`, mix(colour, tone.white, 0.25), 0.8) +
  paint(`M0 84Q310 24 ${W} 84V${H}H0z`, colour);
/**
 * Ten hollows of 80 run from shift - 80 to shift + 720, so a shift between -100 and 80 still
 * covers the width of 620.
 */
const waves = (y: number, shift: number, colour: number): string =>
  paint(`M${shift - 80} ${y}${'q40 22 80 0'.repeat(10)}V${H}H-80z`, colour);

/**
 * Every third of the 42 marks is a glint, which makes 14 glints and 28 faint dots.
 */
function stars(w: number, h: number): string {
  const roll = dice(9);
  // The large ones stay above: beside a number they would be read as a plus.
  const one = (at: number): string =>
    at % 3 === 0
      ? glint(20 + roll() * (w - 40), 20 + roll() * h * 0.55, 7 + roll() * 7, 0xffeeb0)
      : paint(oval(20 + roll() * (w - 40), 20 + roll() * (h - 40), 2.4), tone.white, 0.4);
  return Array.from({ length: 42 }, (_, at) => one(at)).join('');
}

/** Tone on tone at the foot of a window, so that a short list does not leave it bare. */
function meadow(w: number, h: number): string {
  const roll = dice(3);
  // With w 700 and h 160, the squared factor is 0.84 for the stalk at 30 but only 0.22 for the one
  // at 186, so they rise at least 33 and 9 above the level of 110.
  const stalk = (x: number): string => {
    // Highest at the sides, where no button stands.
    const top = h - 50 - (Math.abs(x - w / 2) / (w / 2)) ** 2 * (40 + roll() * 50);
    const blade = `<path d="M${x} ${h}q-4-40-26-52 2 30 26 52q4-34 24-44 0 26-24 44z"/>`;
    return `${blade}<rect x="${x - 2}" y="${top}" width="4" height="${h - top}"/>${around(5, x, top, `<circle cx="${x}" cy="${top - 10}" r="7"/>`)}`;
  };
  const stalks = [30, 74, 124, 186, w - 180, w - 120, w - 72, w - 28].map(stalk).join('');
  const ground = `<path d="M0 ${h - 44}Q${w / 4} ${h - 14} ${w / 2} ${h - 26}T${w} ${h - 46}V${h - 12}q0 12-12 12H12q-12 0-12-12z"/>`;
  // The opacity belongs to the group, so overlapping stalks and ground do not darken each other.
  // The shapes name no fill and inherit this one.
  return `<g fill="${hex(color.tan)}" opacity=".3">${stalks}${ground}</g>`;
}

/**
 * `replace` moves only the first group of the tufts, by half of the 240 taken off W, which centres
 * them. 'Empty/Nap' has to set its layers after the spread, because `drawn` brings an empty list.
 */
export const windowPictures: Pictures = {
  'loader/window/meadow': drawn(700, 160, meadow(700, 160)),
  'Lawn/Foot': foot(
    hill(0x7cc850),
    bushes(0x46a83e),
    tufts(W - 240, 24, 9, 0x4a9a38, 4, 92).replace('<g ', '<g transform="translate(120)" '),
    flowers(W, 26, [0xffffff, 0xff9ac0, 0xffe27a], 16, 3, 88),
  ),
  'Sea/Foot': foot(
    waves(40, 0, 0x58c4f0),
    waves(70, 40, 0x3aa4e0),
    line('M60 104h50M250 98h70M480 106h60', 4, tone.white, 0.5),
  ),
  'Night/Foot': foot(
    hill(0x3a2f6a),
    stand(props.deadTree, 60, 108, 110, false),
    stand(props.toadstool, 130, 112, 44, false),
    stand(props.grave, W - 60, 112, 70, false),
  ),
  'Night/Stars': drawn(W, 480, glow(W / 2, 230, 230, 0x9a72e8) + stars(W, 480)),
  'Empty/Nap': {
    ...drawn(
      400,
      300,
      paint(oval(170, 268, 160, 26), 0xb5dc84) +
        stand(props.tulip, 44, 272, 90, false) +
        stand(props.toadstool, 296, 280, 56, false) +
        chip(oval(232, 150, 7), tone.white) +
        chip(oval(250, 132, 11), tone.white) +
        form(puffy(312, 72, 70, 54, 10), tone.white, 0),
    ),
    layers: [layer('snail', { x: 0.39, y: 0.67, size: 0.6 })],
  },
};
