import { HeroId } from '../../config/ids';
import { flying } from './looks';
import { attack } from './moves';
import { boomerang, type PlantArt } from './shapes';

/** Boomerang Bloom winds itself up and throws. */
export const HuiXuanHua: PlantArt = {
  hero: HeroId.HuiXuanHua,
  attack: attack(0.5, 0.16, { angle: '0:0 0.12:34 0.22:-34 0.36:8 0.5:0', scaleX: '0:1 0.12:0.88 0.22:1.14 0.5:1' }),
  skills: {
    huixuanhua_1: boomerang(54, flying('leaf', 'boomerang', 56, 720), 560),
    huixuanhua_3: boomerang(62, flying('fire', 'boomerang', 74, 900, { tint: 0xffe070 }), 560),
  },
};
