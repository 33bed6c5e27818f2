import { HeroId } from '../../config/ids';
import { flying } from './looks';
import { attack } from './moves';
import { type PlantArt, shot } from './shapes';

/** Bean Slinger leans back and lets fly. */
export const TouDanShou: PlantArt = {
  hero: HeroId.TouDanShou,
  attack: attack(0.42, 0.18, { angle: '0:0 0.12:20 0.2:-22 0.3:-8 0.42:0', scaleY: '0:1 0.12:0.9 0.2:1.16 0.42:1' }),
  skills: {
    toudanshou_1: shot([30, 36], flying('leaf', 'pea', 34)),
  },
};
