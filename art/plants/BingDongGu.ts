import { HeroId } from '../../config/ids';
import { flying } from './looks';
import { attack } from './moves';
import { type PlantArt, shot } from './shapes';

/** Frostcap shakes the snow off its cap. */
export const BingDongGu: PlantArt = {
  hero: HeroId.BingDongGu,
  attack: attack(0.5, 0.12, {
    angle: '0:0 0.08:-12 0.16:12 0.24:-9 0.32:6 0.5:0',
    scaleY: '0:1 0.08:0.84 0.16:1.14 0.5:1',
  }),
  skills: {
    bingdonggu_1: shot(44, flying('ice', 'snowball', 46, 240)),
  },
};
