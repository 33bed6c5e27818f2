/*
 * Combines a fluttering attack motion with shots, burning cells and whirling storms. The cells and
 * storms come in a fire and a dark variant, so one hue picks the whole look.
 */
import { HeroId } from '../../config/ids';
import { type Hue, hues, loop } from '../effects/make';
import { flying, rising, steady, whirl } from './looks';
import { attack } from './moves';
import { area, type PlantArt, shot, type Skill } from './shapes';

/**
 * A steady square lies under rising flames, both kept just inside the 80 area at 78 and 76. Alpha
 * is the same at both ends, so the square doesn't pulse.
 */
const cell = (hue: Hue): Skill =>
  area(
    80,
    loop(steady('square', 78, 0, { tint: hues[hue][2], alpha: [0.9, 0.9] }), rising(hue, 'flame', 76, 14, 44)),
    2,
  );

/** Dragon Fruit flutters up and breathes fire. */
export const HuoLongGuo: PlantArt = {
  hero: HeroId.HuoLongGuo,
  attack: attack(0.6, 0.18, {
    y: '0:0 0.1:16 0.18:10 0.28:20 0.6:0',
    scaleY: '0:1 0.12:1.18 0.22:0.86 0.6:1',
    angle: '0:0 0.12:12 0.22:-12 0.6:0',
  }),
  skills: {
    HuoLongGuo_1: shot(40, flying('pink', 'fireball', 50), 90, 0.22),
    HuoYan: cell('fire'),
    FuChouHuoYan: cell('dark'),
    GangFeng: shot(100, flying('grey', 'arc', 120), 300, 0.5),
    HuoYanFengBao: area(170, whirl('fire', 180, 'flame'), 1),
    FuChouHuoYanFengBao: area(200, whirl('dark', 210, 'flame'), 1),
  },
};
