import { HeroId } from '../../config/ids';
import { once, ring, sparks } from '../effects/make';
import { flash, wave } from './looks';
import { attack } from './moves';
import { area, type PlantArt, shot } from './shapes';

/** Cattail Cat crouches, and flicks its tail. */
export const XiangPuMao: PlantArt = {
  hero: HeroId.XiangPuMao,
  attack: attack(0.55, 0.22, {
    scaleY: '0:1 0.16:0.76 0.26:1.18 0.55:1',
    x: '0:0 0.05:-4 0.1:4 0.15:-4 0.2:0',
    angle: '0:0 0.18:0 0.28:-18 0.55:0',
  }),
  skills: {
    xiangpumao_1: area(
      [64, 80],
      once(
        0.55,
        ring('water', 100, { flat: 0.45 }),
        flash('spout', 0.5, [50, 140, 130, 120], { dy: [16, 58, 54, 48] }),
        sparks('water', 'dot', { y: 100, count: 6, gravity: -700, size: [14, 6] }),
      ),
    ),
    xiangpumao_julang: shot([230, 80], wave(260), 620, 1.5),
  },
};
