import { HeroId } from '../../config/ids';
import { flying } from './looks';
import { attack } from './moves';
import { homing, type PlantArt, shot } from './shapes';

/** Icedrop Lotus stretches until a drop comes off. */
export const DiShuiBingLian: PlantArt = {
  hero: HeroId.DiShuiBingLian,
  attack: attack(0.55, 0.2, {
    scaleY: '0:1 0.18:1.3 0.24:0.86 0.36:1.06 0.55:1',
    scaleX: '0:1 0.18:0.8 0.24:1.12 0.55:1',
  }),
  skills: {
    dishuibinglian_1: shot(36, flying('ice', 'drop', 42)),
    dishuibinglian_bingjian: homing(34, flying('ice', 'icicle', 52)),
  },
};
