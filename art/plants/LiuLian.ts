import { HeroId } from '../../config/ids';
import { hues, loop, once, ring } from '../effects/make';
import { falling, onCircle, scatter, sprouting, steady } from './looks';
import { attack } from './moves';
import { area, type PlantArt } from './shapes';

/** Durian Bruiser flexes. */
export const LiuLian: PlantArt = {
  hero: HeroId.LiuLian,
  attack: attack(0.5, 0.1, {
    scaleX: '0:1 0.06:0.86 0.14:1.32 0.34:1.26 0.5:1',
    scaleY: '0:1 0.06:0.9 0.14:1.14 0.34:1.12 0.5:1',
  }),
  skills: {
    LiuLian_1: area(240, once(0.7, ...sprouting('thorn', 66, 0.62, onCircle(10, 96))), 0.7),
    LiuLianFengBao: area(
      [600, 900],
      loop(
        steady('whirl', 620, 60, { tint: hues.poison[0], alpha: [0.16, 0.16] }),
        falling('durian', 520, 700, 7, {
          size: [34, 40, 34],
          life: [0.7, 1],
          speed: [-220, -120],
          sway: 90,
          spin: [-300, 300],
        }),
      ),
      0,
    ),
    LiuLianCi: area(170, once(0.5, ring('earth', 180), scatter('needle', 10, 40, 85, { heading: true }))),
  },
};
