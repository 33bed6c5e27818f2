import { HeroId } from '../../config/ids';
import { once } from '../effects/make';
import { patch, ray, rising, scatter } from './looks';
import { attack } from './moves';
import { ahead, area, type PlantArt } from './shapes';

/** Grape Bouncer squeezes itself. */
export const PuTaoQiu: PlantArt = {
  hero: HeroId.PuTaoQiu,
  attack: attack(0.5, 0.12, {
    scaleX: '0:1 0.12:0.7 0.26:1.18 0.38:0.94 0.5:1',
    scaleY: '0:1 0.12:1.22 0.26:0.86 0.38:1.05 0.5:1',
  }),
  skills: {
    // It reaches as far as its control stretches it.
    putaoqiu_1: ahead(
      [48, 162],
      once(0.38, ...ray('dark', 162, 34, 0.38), scatter('grape', 4, 22, 190, { angle: [-6, 6], life: [0.28, 0.36] })),
      0.38,
    ),
    PuTaoZhi: area(150, patch('dark', 150, rising('poison', 'bubble', 150)), 2),
  },
};
