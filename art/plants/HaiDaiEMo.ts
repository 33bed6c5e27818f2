import { HeroId } from '../../config/ids';
import { hues } from '../effects/make';
import { flying, patch, rising } from './looks';
import { attack } from './moves';
import { area, type PlantArt, shot, straight } from './shapes';

/** Kelp Fiend waves as in a current. */
export const HaiDaiEMo: PlantArt = {
  hero: HeroId.HaiDaiEMo,
  attack: attack(0.6, 0.12, {
    angle: '0:0 0.12:-16 0.28:14 0.44:-7 0.6:0',
    scaleY: '0:1 0.12:1.2 0.28:0.92 0.6:1',
    scaleX: '0:1 0.12:0.84 0.28:1.08 0.6:1',
  }),
  skills: {
    haidaiemo_1: shot(40, flying('dark', 'kelp', 48)),
    haidaiemo_2: shot(46, flying('dark', 'kelp', 62)),
    haidaiemo_chanrao: straight(50, flying('leaf', 'vines', 66, 500), 700, 2.5),
    haidaiemo_kangfen: area(110, patch('dark', 120, rising('dark', 'arrow', 120, 8, 28)), 5),
    haidaiemo_ray: straight([40, 150], flying('pink', 'fork', 150, 0, { tint: hues.dark[0] }), 1300, 1.2),
  },
};
