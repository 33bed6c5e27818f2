import { HeroId } from '../../config/ids';
import { flying } from './looks';
import { attack } from './moves';
import { type PlantArt, shot } from './shapes';

/** Quickdraw Cactus shoots from the hip. */
export const XianRenZhang: PlantArt = {
  hero: HeroId.XianRenZhang,
  attack: attack(0.2, 0.03, { y: '0:0 0.04:-7 0.2:0', angle: '0:0 0.04:7 0.2:0' }),
  skills: {
    xianrenzhang_1: shot([26, 46], flying('leaf', 'needle', 44), 1500, 1),
  },
};
