import { HeroId } from '../../config/ids';
import { once, ring, sparks } from '../effects/make';
import { flash, ray, slam } from './looks';
import { attack } from './moves';
import { area, type PlantArt } from './shapes';

/** Hammer Orchid lifts its hammer and brings it down. */
export const TieChuiLan: PlantArt = {
  hero: HeroId.TieChuiLan,
  attack: attack(0.5, 0.12, { angle: '0:0 0.05:26 0.14:-30 0.3:-22 0.5:0', scaleY: '0:1 0.05:1.16 0.14:0.82 0.5:1' }),
  skills: {
    TieChuiLan_1: area(
      240,
      slam(
        'gold',
        240,
        flash('hammer', 0.4, [90, 120, 120, 120], { dy: [110, 50, 54, 50], angle: [-50, 50, 44, 44], tint: 0xffe680 }),
      ),
    ),
    ShengGuangZhiLi: area(
      150,
      once(0.6, ...ray('light', 800, 100, 0.6), ring('light', 190, { flat: 0.5 }), sparks('gold', 'star')),
      0.6,
    ),
  },
};
