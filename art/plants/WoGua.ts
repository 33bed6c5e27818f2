import { HeroId } from '../../config/ids';
import { hues } from '../effects/make';
import { flying, slam } from './looks';
import { attack } from './moves';
import { area, type PlantArt, shot } from './shapes';

/** Stomping Squash hops, and lands hard. */
export const WoGua: PlantArt = {
  hero: HeroId.WoGua,
  attack: attack(0.5, 0.12, {
    y: '0:0 0.06:34 0.12:0 0.5:0',
    scaleY: '0:1 0.06:1.16 0.14:0.62 0.32:1.08 0.5:1',
    scaleX: '0:1 0.06:0.9 0.14:1.36 0.32:0.96 0.5:1',
  }),
  skills: {
    wogua_1: area(240, slam('earth', 240)),
    ChongJiBo: shot([100, 50], flying('earth', 'arc', 120, 0, { tint: hues.force[1] }), 520, 0.8),
  },
};
