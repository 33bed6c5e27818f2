import { HeroId } from '../../config/ids';
import { hit } from '../effects/make';
import { flying } from './looks';
import { attack } from './moves';
import { area, homing, type PlantArt, straight } from './shapes';

/** Dazzling Dahlia opens with a flourish. */
export const DaLiHua: PlantArt = {
  hero: HeroId.DaLiHua,
  attack: attack(0.5, 0.14, {
    scaleX: '0:1 0.08:0.82 0.18:1.26 0.5:1',
    scaleY: '0:1 0.08:0.86 0.18:1.18 0.5:1',
    angle: '0:0 0.08:14 0.24:-10 0.5:0',
  }),
  skills: {
    dalihua_1: straight(36, flying('pink', 'petalBlade', 42), 900),
    dalihua_2: straight(40, flying('fire', 'petalBlade', 52), 900),
    dalihua_3: straight(44, flying('gold', 'petalBlade', 62), 900),
    dalihua_fenlie_1: homing(28, flying('pink', 'petalBlade', 26)),
    dalihua_fenlie_2: homing(28, flying('fire', 'petalBlade', 30)),
    dalihua_fenlie_3: homing(28, flying('gold', 'petalBlade', 34)),
    dalihua_bomb: area(90, hit('pink', 110, 'petal'), 0.35),
    dalihua_shenying: straight([110, 100], flying('dark', 'petalBlade', 120, 0, { tint: 0x6a48b0 }), 1000),
  },
};
