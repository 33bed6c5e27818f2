/*
 * Stretches the hero while it sways, and gives it three forward shots. The first two share one
 * looping look at different sizes, and the third is a single tinted note.
 */
import { HeroId } from '../../config/ids';
import { hues, loop } from '../effects/make';
import { flying, steady, stream } from './looks';
import { attack } from './moves';
import { type PlantArt, shot } from './shapes';

/**
 * Only the tornado follows the size; the notes stay at 30 to 22. The swing starts and ends at -8,
 * so repeats join smoothly.
 */
const song = (size: number) =>
  loop(
    steady('tornado', size, 0, { time: 0.3, angle: [-8, 8, -8], dy: [0, 0] }),
    stream('pink', 'note', 7, { size: [30, 22], speed: [60, 120] }),
  );

/** Lotus Mic stretches for the high note. */
export const LianOuMaiKeFeng: PlantArt = {
  hero: HeroId.LianOuMaiKeFeng,
  attack: attack(0.6, 0.1, {
    scaleY: '0:1 0.1:1.26 0.45:1.22 0.6:1',
    scaleX: '0:1 0.1:0.86 0.45:0.88 0.6:1',
    angle: '0:0 0.15:4 0.22:-4 0.29:4 0.36:-4 0.6:0',
  }),
  skills: {
    lianoumaikefeng_1: shot(60, song(72), 232, 0.7),
    lianoumaikefeng_2: shot(90, song(110), 232, 0.7),
    lianoumaikefeng_yinfu: shot(56, flying('dark', 'note', 56, 0, { tint: hues.dark[1] }), 480, 0.9),
  },
};
