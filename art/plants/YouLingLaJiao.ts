/*
 * Gives one plant its attack movement and four skill objects: a pepper shot, a round blast and two
 * blasts of rays.
 */
import { HeroId } from '../../config/ids';
import { blast, once, puffs } from '../effects/make';
import { flying, ray } from './looks';
import { attack } from './moves';
import { area, type PlantArt, shot } from './shapes';

/**
 * Ray i is turned by i * 360 / count: four give 0, 90, 180 and 270 degrees. Keep count equal to
 * the skill's own `arms`.
 */
const arms = (count: number) =>
  once(
    0.55,
    puffs('fire', 110),
    ...Array.from({ length: count }, (_, i) => ray('fire', 190, 34, 0.5, { angle: (i * 360) / count })).flat(),
  );

/** Ghost Pepper fades as its ghost sets out. */
export const YouLingLaJiao: PlantArt = {
  hero: HeroId.YouLingLaJiao,
  attack: attack(0.6, 0.15, {
    alpha: '0:1 0.15:0.45 0.4:0.6 0.6:1',
    y: '0:0 0.2:20 0.6:0',
    scaleY: '0:1 0.2:1.14 0.6:1',
  }),
  skills: {
    youlinglajiao_1: shot(52, flying('dark', 'pepper', 60), 162, 0.45),
    youlinglajiao_bomb: area(130, blast('fire', 130, 'flame')),
    youlinglajiao_tenshapebomb: { ...area(380, arms(4)), arms: 4 },
    youlinglajiao_mishapebomb: { ...area(380, arms(8)), arms: 8 },
  },
};
