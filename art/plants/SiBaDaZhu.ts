import { HeroId } from '../../config/ids';
import { hues, once, ring } from '../effects/make';
import { flash, flying, onCircle, sprouting } from './looks';
import { attack } from './moves';
import { ahead, area, type PlantArt, shot } from './shapes';

/** Spartan Bamboo lunges. */
export const SiBaDaZhu: PlantArt = {
  hero: HeroId.SiBaDaZhu,
  attack: attack(0.36, 0.08, {
    y: '0:0 0.05:-8 0.12:20 0.36:0',
    scaleY: '0:1 0.05:0.88 0.12:1.2 0.36:1',
    scaleX: '0:1 0.12:0.88 0.36:1',
  }),
  skills: {
    sibadazhu_1: shot(50, flying('leaf', 'spear', 110), 170, 0.26),
    huanyingzhu: area(330, once(0.8, ring('leaf', 350), ...sprouting('bamboo', 84, 0.72, onCircle(8, 130))), 0.8),
    ShanXIngZuoZi: ahead(
      [320, 210],
      once(
        0.4,
        flash('arc', 0.4, [160, 320, 340], { dy: [40, 130, 140], tint: hues.leaf[1] }),
        ...[-50, -25, 0, 25, 50].map((angle) =>
          flash('spear', 0.36, [100, 100], {
            angle: [angle, angle],
            dx: [0, angle * -2.2, angle * -2.5],
            dy: [30, 160 - Math.abs(angle), 175 - Math.abs(angle)],
          }),
        ),
      ),
      0.4,
    ),
  },
};
