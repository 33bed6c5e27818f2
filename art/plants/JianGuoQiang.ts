import { HeroId } from '../../config/ids';
import { flying } from './looks';
import { attack } from './moves';
import { type PlantArt, shot } from './shapes';

/** Rolling Nut takes a run-up. */
export const JianGuoQiang: PlantArt = {
  hero: HeroId.JianGuoQiang,
  attack: attack(0.55, 0.2, { y: '0:0 0.15:-12 0.25:16 0.55:0', angle: '0:0 0.15:24 0.25:-30 0.55:0' }),
  skills: {
    jianguoqiang_1: { ...shot(60, flying('earth', 'nut', 64, 420), 1500, 2.4), is: 'SkillShootBig' },
  },
};
