import { HeroId } from '../../config/ids';
import { hit, once } from '../effects/make';
import { flying, ray, stream } from './looks';
import { attack } from './moves';
import { ahead, area, type PlantArt, shot } from './shapes';

/** Chili Crayon scribbles. */
export const LaBi: PlantArt = {
  hero: HeroId.LaBi,
  attack: attack(0.42, 0.1, {
    angle: '0:0 0.06:-16 0.12:12 0.18:-12 0.24:10 0.42:0',
    x: '0:0 0.06:8 0.12:-7 0.18:7 0.24:-5 0.42:0',
  }),
  skills: {
    labi_1: shot(40, flying('fire', 'sunDrawn', 46, 240)),
    labi_2: shot(90, flying('fire', 'sunDrawn', 110, 240), 1500, 1.8),
    labi_hit_1: area(100, hit('fire', 120, 'flame'), 0.35),
    labi_penhuo: ahead(
      [90, 420],
      once(
        0.7,
        ...ray('fire', 400, 50, 0.7),
        stream('fire', 'flame', 50, { angle: [-6, 6], speed: [800, 1000], drag: 0, life: [0.3, 0.42], size: [30, 84] }),
      ),
      0.7,
    ),
  },
};
