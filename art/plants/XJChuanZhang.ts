import { HeroId } from '../../config/ids';
import { blast } from '../effects/make';
import { flying } from './looks';
import { attack } from './moves';
import { area, circling, type PlantArt, straight } from './shapes';

/** Captain Banana fires a broadside. */
export const XJChuanZhang: PlantArt = {
  hero: HeroId.XJChuanZhang,
  attack: attack(0.5, 0.06, { x: '0:0 0.08:14 0.26:-5 0.5:0', angle: '0:0 0.08:-18 0.26:8 0.5:0' }),
  skills: {
    xjchanzhang_1: straight(50, flying('gold', 'banana', 54, 720), 700, 1.2),
    xjchuanzhang_bomb: area(150, blast('grey', 150, 'star')),
    xjchuanzhang_chuanmao: circling('SkillRotate', 90, flying('water', 'anchor', 84), 0.7, 70),
  },
};
