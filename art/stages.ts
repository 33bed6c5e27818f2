import { range } from '../config/row';
import { around, both, box, burst, chip, form, hex, INK, line, oval, paint, puffy, put, tone } from './pen';
import type { Picture, Pictures } from './Picture';

/**
 * How far a piece of the board has grown. All heroes share these pictures: a plate behind the figure, whose shape and
 * brightness differ from stage to stage, and a rank before it: one to three stars, then a crown and the stage's number.
 */
const PLATES = [
  form(oval(50, 50, 45), 0xfff3d6, 4),
  form(box(4, 4, 92, 92, 16), 0x6cc4ff, 4, line(box(10, 10, 80, 80, 11), 2.4, tone.white, 0.7)),
  form(
    'M50 2l46 12v42q0 28-46 42Q4 84 4 56V14z',
    0xe9c8ff,
    4,
    line('M50 8l40 11v37q0 23-40 36Q10 79 10 56V19z', 3.4, 0x9a48e8),
  ),
  form(puffy(50, 50, 42, 42, 10), 0xffb81f, 4, paint(oval(50, 50, 38), 0xfff0a0)),
  form(burst(50, 50, 41, 49.5, 16), 0xff4a6a, 3, paint(oval(50, 50, 38), 0xd82050)),
  form(box(2, 2, 96, 96, 9), tone.gold, 2) +
    form(box(8, 8, 84, 84, 5), 0x3a2f8a, 0, around(12, 50, 50, paint('M50 50L43-20h14z', 0x9a8aff, 0.6))) +
    around(4, 50, 50, chip('M9 2l7 7-7 7-7-7z', 0x6ff0ff)),
];

const STAR = chip(burst(50, 55, 26, 48, 5), 0xffe03a) + paint(burst(50, 53, 11, 21, 5), 0xfffbd0);
const CROWN = chip('M12 88L3 20l27 24L50 8l20 36 27-24-9 68z', 0xffd21f) + both(paint('M18 68h33v14H20z', 0xf03a3a));

/** The colours of a high stage's band and of its figure. */
const BANDS: Record<number, readonly [number, number]> = {
  4: [0xfffbe8, INK],
  5: [0xb0143c, tone.white],
  6: [0x9ff0ff, INK],
};

export const TOP_STAGE = PLATES.length;

const plateOf = (plate: string): Picture => ({
  size: [114, 114],
  layers: [],
  ground: `<g stroke-width="2.6">${put(57, 57, 112, plate)}</g>`,
});

/** More than three stars cannot be counted at a glance: from there on it is a crown and a figure. */
function rankOf(stage: number): Picture {
  const stars = range(1, stage).map((at) => put(54 + (at - (stage + 1) / 2) * 29, 19, 29, STAR));
  const [fill, letters] = BANDS[stage] ?? [INK, INK];
  const half = stage > 3 ? 40 : 6 + stage * 15;
  const band = `<g stroke-width="3">${chip(box(54 - half, 3, 2 * half, 34, 17), fill)}</g>`;
  const figure = `<text x="72" y="33" font-family="Fredoka Light SemiBold" font-size="36" text-anchor="middle" fill="${hex(letters)}" stroke="${hex(letters)}" stroke-width="1.4">${stage}</text>`;
  const marks = stage > 3 ? put(40, 19, 28, CROWN) + figure : stars.join('');
  return {
    size: [90, 33],
    layers: [],
    ground: `<g transform="scale(.83)">${band}<g stroke-width="8">${marks}</g></g>`,
  };
}

export const stagePictures: Pictures = Object.fromEntries(
  PLATES.flatMap((plate, at): [string, Picture][] => [
    [`battle/plate${at + 1}`, plateOf(plate)],
    [`battle/rank${at + 1}`, rankOf(at + 1)],
  ]),
);
