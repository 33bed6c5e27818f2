import { HeroId } from '../../config/ids';
import { once, puffs, ring } from '../effects/make';
import { flash, flying, scatter } from './looks';
import { attack } from './moves';
import { area, type PlantArt, shot } from './shapes';

/** Jester Bean turns a cartwheel. */
export const CanDouXiaoChou: PlantArt = {
  hero: HeroId.CanDouXiaoChou,
  attack: attack(0.5, 0.1, {
    y: '0:0 0.2:26 0.4:0 0.5:0',
    scaleX: '0:1 0.1:0 0.2:-1 0.3:0 0.4:1',
    scaleY: '0:0.85 0.2:1.1 0.4:0.88 0.5:1',
  }),
  skills: {
    cdxiaochou_normal1: shot(36, flying('dark', 'card', 42, 720), 320, 0.45),
    cdxiaochou_normal2: shot(40, flying('pink', 'card', 50, 720), 320, 0.45),
    cdxiaochou_normal3: shot(44, flying('gold', 'card', 60, 720), 320, 0.45),
    cdxiaochou_bombfeidao: area(260, once(0.5, ring('dark', 270), scatter('sword', 12, 46, 130, { heading: true }))),
    cdxiaochou_bombpoke: area(170, once(0.5, ring('pink', 180), scatter('card', 8, 36, 85, { spin: [-600, 600] }))),
    cdxiaochou_kongjubomb: area(
      190,
      once(0.6, ring('dark', 210), puffs('dark', 150), flash('clown', 0.6, [20, 110, 90, 96], { dy: [0, 60, 36, 44] })),
      0.6,
    ),
  },
};
