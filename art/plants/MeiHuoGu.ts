import { HeroId } from '../../config/ids';
import { hues, once, ring, sparks } from '../effects/make';
import { flash } from './looks';
import { attack } from './moves';
import { ahead, area, type PlantArt } from './shapes';

/** Charmcap sways like a pendulum. */
export const MeiHuoGu: PlantArt = {
  hero: HeroId.MeiHuoGu,
  attack: attack(0.7, 0.1, {
    x: '0:0 0.15:-12 0.4:12 0.7:0',
    angle: '0:0 0.15:12 0.4:-12 0.7:0',
    scaleY: '0:1 0.25:1.1 0.7:1',
  }),
  skills: {
    meihuogu_1: ahead(
      [76, 190],
      once(
        0.55,
        ...[0, 0.08, 0.16, 0.24].map((at) =>
          flash('arc', 0.3, [44, 84], { at, dy: [20, 175], tint: hues.pink[(at * 100) % 16 ? 1 : 2] }),
        ),
      ),
      0.55,
    ),
    meihuogu_meihuo_1: area(
      [240, 380],
      once(
        0.7,
        ring('pink', 300, { time: 0.5, alpha: [0.35, 0.2, 0] }),
        sparks('pink', 'heart', { count: 7, size: [26, 44, 30], speed: [160, 330], life: [0.55, 0.7] }),
      ),
      0.7,
    ),
  },
};
