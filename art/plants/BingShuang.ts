import { HeroId } from '../../config/ids';
import { glow, once, ring, sparks } from '../effects/make';
import { flying, scatter } from './looks';
import { attack } from './moves';
import { area, type PlantArt, shot } from './shapes';

/** Frosty Sprout takes a deep breath and blows. */
export const BingShuang: PlantArt = {
  hero: HeroId.BingShuang,
  attack: attack(0.5, 0.26, {
    scaleY: '0:1 0.22:1.22 0.3:0.84 0.5:1',
    scaleX: '0:1 0.22:1.12 0.3:0.9 0.5:1',
    y: '0:0 0.22:-2 0.3:8 0.5:0',
  }),
  skills: {
    bingshuang_1: shot([32, 42], flying('ice', 'icicle', 40)),
    bingshuang_jianse: area(
      180,
      once(
        0.6,
        glow('ice', 200, { time: 0.2 }),
        ring('ice', 210, { time: 0.3 }),
        scatter('icicle', 10, 40, 150, { heading: true }),
        sparks('ice', 'flake', { count: 7 }),
      ),
      0.35,
    ),
  },
};
