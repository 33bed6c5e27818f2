import { HeroId } from '../../config/ids';
import { flying } from './looks';
import { attack } from './moves';
import { circling, homing, type PlantArt, straight } from './shapes';

/** Kung Fu Bean leaps into a spinning kick. */
export const KFDou: PlantArt = {
  hero: HeroId.KFDou,
  attack: attack(0.5, 0.08, {
    y: '0:0 0.12:24 0.36:24 0.5:0',
    scaleX: '0:1 0.12:-1 0.24:1 0.36:-1 0.46:1',
    angle: '0:0 0.12:-18 0.36:18 0.5:0',
  }),
  skills: {
    kfdou_normal1: circling('SkillRotate', 80, flying('force', 'sword', 90), 0.45, 85),
    kfdou_normal2: circling('SkillRotate', 92, flying('gold', 'sword', 112, 0, { tint: 0xffe890 }), 0.45, 90),
    kfdou_jian: straight(44, flying('light', 'sword', 60), 700),
    kfdou_jian_track: homing(40, flying('water', 'sword', 60, 0, { tint: 0xb0e8ff })),
  },
};
