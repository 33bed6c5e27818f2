import { HeroId } from '../../config/ids';
import { hues } from '../effects/make';
import { flying, patch, rising, steady } from './looks';
import { attack } from './moves';
import { area, type PlantArt, shot } from './shapes';

/** Mummy Pear lurches forward, stiff. */
export const MuNaiLi: PlantArt = {
  hero: HeroId.MuNaiLi,
  attack: attack(0.6, 0.15, { y: '0:0 0.15:16 0.4:14 0.6:0', angle: '0:0 0.15:-7 0.3:7 0.45:-4 0.6:0' }),
  skills: {
    munaili_1: shot(46, flying('grey', 'bandage', 50, 720), 240, 0.5),
    munaili_zuzou: area(
      250,
      patch(
        'earth',
        250,
        steady('whirl', 200, 90, { tint: hues.dark[1], alpha: [0.5, 0.5] }),
        rising('force', 'dot', 250, 14, 12),
      ),
      3,
    ),
  },
};
