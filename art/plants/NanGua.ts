import { HeroId } from '../../config/ids';
import { once, ring } from '../effects/make';
import { falling, flying, whirl } from './looks';
import { attack } from './moves';
import { area, circling, type PlantArt, shot } from './shapes';

/** Pumpkin Pyro rises and casts. */
export const NanGua: PlantArt = {
  hero: HeroId.NanGua,
  attack: attack(0.6, 0.15, {
    y: '0:0 0.15:22 0.4:18 0.52:0 0.6:0',
    scaleX: '0:1 0.15:1.16 0.4:1.1 0.6:1',
    angle: '0:0 0.15:-10 0.4:10 0.6:0',
  }),
  skills: {
    nangua_1: shot(42, flying('fire', 'lantern', 48), 300, 0.5),
    HuoJuFeng: circling('SkillRoundMove', 90, whirl('fire', 110, 'flame'), 1.6),
    HuoYu: area(
      400,
      once(
        0.9,
        ring('fire', 420, { time: 0.8 }),
        falling('fireball', 360, 340, 44, { y: 80, time: 0.55, size: [44, 48] }),
      ),
      0.9,
    ),
  },
};
