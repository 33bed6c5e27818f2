import { HeroId } from '../../config/ids';
import { blast, loop } from '../effects/make';
import { flying, steady } from './looks';
import { attack } from './moves';
import { area, homing, type PlantArt, shot } from './shapes';

/** Cherry Popper swells until it pops. */
export const YingTaoZhaDan: PlantArt = {
  hero: HeroId.YingTaoZhaDan,
  attack: attack(0.45, 0.22, {
    scaleX: '0:1 0.2:1.28 0.26:0.84 0.45:1',
    scaleY: '0:1 0.2:1.24 0.26:0.86 0.45:1',
    angle: '0:0 0.06:6 0.12:-6 0.18:6 0.26:0',
  }),
  skills: {
    yingtaozhadan_1: shot(44, loop(steady('cherry', 46, 400)), 190, 0.45),
    yingtaozhadan_3: shot(60, loop(steady('cherry', 76, 300)), 190, 0.5),
    yingtaozhadan_bomb_1: area(170, blast('fire', 170)),
    daodan_1: homing(36, flying('fire', 'cherry', 36)),
    daodan_bomb_1: area(120, blast('pink', 120)),
    yingtaodilei: area(56, loop(steady('mine', 56)), 7),
  },
};
