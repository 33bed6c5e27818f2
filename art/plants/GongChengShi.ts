import { HeroId } from '../../config/ids';
import { blast } from '../effects/make';
import { flying, patch, rising } from './looks';
import { attack } from './moves';
import { area, homing, type PlantArt, shot, straight } from './shapes';

/** Tinker Carrot knocks twice. */
export const GongChengShi: PlantArt = {
  hero: HeroId.GongChengShi,
  attack: attack(0.5, 0.1, {
    angle: '0:0 0.06:14 0.14:-18 0.24:10 0.32:-14 0.5:0',
    y: '0:0 0.06:6 0.14:0 0.24:5 0.32:0',
  }),
  skills: {
    gongchengshi_1: straight(40, flying('grey', 'wrench', 46, 900), 620, 1.4),
    gongchengshi_2: straight(44, flying('light', 'wrench', 56, 900), 620, 1.4),
    gongchengshi_3: straight(48, flying('fire', 'wrench', 66, 900), 620, 1.4),
    gongchengshi_daodan: homing(36, flying('grey', 'missile', 54)),
    gongchengshi_hit_1: area(130, blast('gold', 130)),
    gongchengshi_ranshao: homing(40, flying('fire', 'missile', 72, 0, { tint: 0xffb070 }), 520),
    gongchengshi_hit_ranshao: area(170, blast('fire', 170, 'flame')),
    gongchengshi_hedan: { ...shot(80, flying('fire', 'missile', 190), 800, 0.9), isScreenEliminate: false },
    gongchengshi_hedan_bomb: area(560, blast('fire', 520, 'star'), 0.75),
    gongchengshi_huoyan: area(120, patch('fire', 120, rising('fire', 'flame', 120, 8, 30)), 3),
  },
};
