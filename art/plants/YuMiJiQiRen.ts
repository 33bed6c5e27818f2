import { HeroId } from '../../config/ids';
import { flying, patch, rising, steady } from './looks';
import { attack } from './moves';
import { area, type PlantArt, shot, straight } from './shapes';

/** Corn-Bot moves in jerks. */
export const YuMiJiQiRen: PlantArt = {
  hero: HeroId.YuMiJiQiRen,
  attack: attack(0.48, 0.12, {
    angle: '0:0 0.02:-10 0.12:-10 0.14:10 0.3:10 0.32:0',
    scaleY: '0:1 0.1:1 0.12:1.2 0.28:1.2 0.3:0.92 0.48:1',
  }),
  skills: {
    yumi_1: shot(36, flying('gold', 'corn', 54), 240, 0.35),
    yumi_2: straight(34, flying('gold', 'kernel', 34), 760),
    yumizi: area(140, patch('gold', 140, steady('butter', 50), rising('poison', 'bubble', 140)), 2),
  },
};
