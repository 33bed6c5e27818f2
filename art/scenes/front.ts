import { borders } from '../figures/buildings';
import { props } from '../figures/props';
import { form, oval, paint, puffy, turned } from '../pen';
import type { Picture } from '../Picture';
import { zombies } from '../zombies';
import { cloud, fade, flowers, glow, hills, stand, tufts } from './land';

const W = 900;
const H = 1800;

const fence = (foot: number, size: number): string =>
  Array.from({ length: Math.ceil(W / size) }, (_, at) =>
    stand(borders.lawn, (at + 0.5) * size, foot, size, false),
  ).join('');
const bush = (x: number, y: number, r: number): string => form(puffy(x, y, r, r * 0.7, 9), 0x46a83e, r * 0.24);

/** Mown in broad, soft bands: heroes and buttons stand on it. */
const lawn = (top: number): string =>
  fade('lawn', W, H - top, 0x8ad45a, 0x5cb448, top) +
  paint(
    [0, 1, 2]
      .map((at) => `M0 ${top + 70 + at * at * 40 + at * 160}q450-40 900 0v${70 + at * 30}q-450-40-900 0z`)
      .join(''),
    0xffffff,
    0.08,
  );

/** Behind the home screen: the stage floats in the sky, and all that can move does so by itself. */
export const homeLawn: Picture = {
  layers: [],
  outline: 4,
  ground:
    fade('sky', W, 1100, 0x48a8f0, 0xdcf4ff) +
    glow(450, 520, 440, 0xfffbe0) +
    cloud(-60, 700, 300, 0.7) +
    cloud(660, 740, 320, 0.7) +
    hills(W, 1200, 1010, 110, 0xb0e0a0, 2) +
    hills(W, 1200, 1070, 70, 0x96d478, 6) +
    lawn(1110) +
    fence(1124, 75) +
    bush(20, 1110, 70) +
    bush(880, 1110, 70),
};

/** Behind the fence, which hides its legs. */
const peeking = (kind: number, x: number, turn: number): string =>
  turned(
    turn,
    x,
    960,
    stand(zombies[kind]?.body ?? '', x, 966, 84, false),
    stand(zombies[kind]?.head ?? '', x, 906, 136, false),
  );

/** As the login shows it: zombies look over the fence. */
export const frontGarden: Picture = {
  outline: 4,
  ground:
    fade('sky', W, 1000, 0x48a8f0, 0xe6f7ff) +
    glow(450, 330, 420, 0xfffbe0) +
    cloud(-20, 520, 250) +
    cloud(660, 440, 280) +
    hills(W, 1100, 850, 150, 0xb0e0a0, 2) +
    hills(W, 1100, 930, 90, 0x96d478, 6) +
    stand(props.oak, 100, 950, 330) +
    stand(props.fir, 800, 950, 320) +
    lawn(960) +
    peeking(1, 96, -8) +
    peeking(2, 196, 5) +
    peeking(5, 704, -5) +
    peeking(3, 804, 8) +
    fence(984, 100) +
    stand(props.cottage, 450, 1000, 400) +
    bush(250, 976, 54) +
    bush(650, 976, 54) +
    paint(oval(450, 1110, 400, 74), 0xecd09a) +
    tufts(W, 500, 40, 0x4a9a38, 4, 1220) +
    flowers(W, 460, [0xffffff, 0xff9ac0, 0xffe27a], 36, 3, 1220),
  layers: [],
};
