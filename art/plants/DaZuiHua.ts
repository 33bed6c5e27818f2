import { HeroId } from '../../config/ids';
import { flying } from './looks';
import { attack } from './moves';
import { type PlantArt, straight } from './shapes';

/** Bigmouth Bloom gapes, snaps and chews. */
export const DaZuiHua: PlantArt = {
  hero: HeroId.DaZuiHua,
  attack: attack(0.7, 0.12, {
    scaleY: '0:1 0.08:1.36 0.14:0.78 0.3:1.08 0.42:0.9 0.54:1.06 0.7:1',
    scaleX: '0:1 0.08:0.9 0.14:1.24 0.42:1.1 0.7:1',
    y: '0:0 0.1:18 0.3:0',
  }),
  skills: {
    DaZuiHuaHuoQiu: straight(80, flying('fire', 'fireball', 92), 650, 2),
  },
};
