import { HeroId } from '../../config/ids';
import { once, ring } from '../effects/make';
import { flash, patch, rising, steady } from './looks';
import { attack } from './moves';
import { area, type PlantArt } from './shapes';

/** Gator Pear lashes with its tail. */
export const ELi: PlantArt = {
  hero: HeroId.ELi,
  attack: attack(0.5, 0.12, { angle: '0:0 0.08:-20 0.18:22 0.3:-8 0.5:0', scaleX: '0:1 0.08:1.16 0.18:1.16 0.5:1' }),
  skills: {
    eli_1: area(
      40,
      once(0.45, ring('leaf', 110, { flat: 0.45 }), flash('jaws', 0.42, [50, 124, 88, 92], { dy: [0, 40, 44, 44] })),
      0.45,
    ),
    eli_nianye: area(130, patch('poison', 130, rising('poison', 'bubble', 130)), 2),
    eli_jianci: area(
      130,
      patch(
        'earth',
        130,
        ...[
          [0, 14],
          [-36, -4],
          [36, -2],
          [-14, -28],
          [20, -30],
        ].map(([x = 0, y = 0]) => steady('thorn', 52, 0, { x, y, dy: [0, 6, 0] })),
      ),
      3.5,
    ),
  },
};
