import { HeroId } from '../../config/ids';
import { loop, once, puffs, ring, sparks } from '../effects/make';
import { flying, rising } from './looks';
import { attack } from './moves';
import { area, type PlantArt, shot } from './shapes';

/** Ember Imp jumps with rage. */
export const ErMo: PlantArt = {
  hero: HeroId.ErMo,
  attack: attack(0.44, 0.2, {
    scaleX: '0:1 0.14:1.24 0.22:0.9 0.44:1',
    scaleY: '0:1 0.14:0.8 0.22:1.2 0.32:0.92 0.44:1',
    y: '0:0 0.14:0 0.22:20 0.32:0 0.44:0',
  }),
  skills: {
    ermo_1: shot(40, flying('fire', 'fireball', 46)),
    ermo_hit_1: area(
      130,
      once(
        0.5,
        puffs('fire', 120, 6),
        ring('fire', 140, { time: 0.3 }),
        sparks('fire', 'flame', { count: 8, size: [38, 10], speed: [90, 230], angle: [-80, 80] }),
      ),
      0.4,
    ),
    // Many of them may burn at a time: the zombies and heroes on them must stay in sight.
    DianRang: area(
      150,
      loop(
        { is: 'glow', time: 1, size: [140, 156, 140], colors: [0xff8a2a], alpha: [0.2, 0.32, 0.2], repeat: -1 },
        rising('fire', 'flame', 140, 11, 34),
      ),
      3,
    ),
  },
};
