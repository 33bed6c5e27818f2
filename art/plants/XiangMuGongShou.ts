import { HeroId } from '../../config/ids';
import { loop } from '../effects/make';
import { flying, patch, rising, steady, stream } from './looks';
import { attack } from './moves';
import { area, type PlantArt, shot } from './shapes';

/** Oak Archer draws, and looses. */
export const XiangMuGongShou: PlantArt = {
  hero: HeroId.XiangMuGongShou,
  attack: attack(0.45, 0.14, {
    y: '0:0 0.12:-10 0.16:8 0.45:0',
    scaleX: '0:1 0.12:1.14 0.16:0.9 0.45:1',
    angle: '0:0 0.16:0 0.22:-5 0.28:4 0.34:-2 0.45:0',
  }),
  skills: {
    xiangmugongshou_normal1: shot(34, flying('leaf', 'arrowShot', 62), 900, 0.8),
    xiangmugongshou_normal2: shot(42, flying('fire', 'arrowShot', 88, 0, { tint: 0xffe090 }), 900, 0.8),
    xiangmugongshou_guntong1: shot(
      [84, 60],
      loop(
        steady('barrel', 88, 0, { time: 0.25, dy: [0, 6, 0] }),
        stream('earth', 'smoke', 10, { y: -30, size: [20, 40], alpha: [0.7, 0] }),
      ),
      330,
      0.9,
    ),
    xiangmugongshou_guntong2: area(170, patch('gold', 170, rising('gold', 'bubble', 170)), 3),
  },
};
