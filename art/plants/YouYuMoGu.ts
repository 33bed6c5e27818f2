/*
 * Gives one plant its attack movement and two raining areas that differ in size and hue.
 */
import { HeroId } from '../../config/ids';
import { type Hue } from '../effects/make';
import { falling, patch, steady } from './looks';
import { attack } from './moves';
import { area, type PlantArt, type Skill } from './shapes';

/**
 * The last 0 keeps the area for the whole fight. Size 240 rains over 180 by 168 at rate 10.
 */
const mist = (size: number, hue: Hue): Skill =>
  area(
    size,
    patch(
      hue,
      size,
      falling('drop', size * 0.75, size * 0.7, size / 24, { size: [13, 13], speed: [-200, -140] }),
      steady('cloud', 54, 0, { y: 52, time: 2, dx: [-6, 6, -6], alpha: [0.9, 0.9] }),
    ),
    0,
  );

/** Moody Mushroom sighs. */
export const YouYuMoGu: PlantArt = {
  hero: HeroId.YouYuMoGu,
  attack: attack(0.9, 0.3, { scaleY: '0:1 0.3:1.12 0.6:0.8 0.9:1', scaleX: '0:1 0.3:0.95 0.6:1.14 0.9:1' }),
  skills: {
    youyumogu_1: mist(240, 'water'),
    youyumogu_2: mist(320, 'dark'),
  },
};
