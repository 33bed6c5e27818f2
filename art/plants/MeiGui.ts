import { HeroId } from '../../config/ids';
import { hit, hues } from '../effects/make';
import { falling, flying, patch } from './looks';
import { attack } from './moves';
import { area, circling, type PlantArt, shot } from './shapes';

/** Lady Rose curtsies. */
export const MeiGui: PlantArt = {
  hero: HeroId.MeiGui,
  attack: attack(0.6, 0.24, { scaleY: '0:1 0.16:0.84 0.28:1.14 0.6:1', angle: '0:0 0.16:16 0.3:-8 0.6:0' }),
  skills: {
    meigui_1: shot([50, 44], flying('pink', 'rose', 50)),
    meigui_hit_1: area(110, hit('pink', 130, 'petal'), 0.4),
    meiguihuaban: area(
      150,
      patch(
        'pink',
        150,
        falling('petal', 120, 110, 10, {
          colors: hues.pink,
          size: [22, 18],
          speed: [-70, -30],
          life: [0.6, 0.9],
          spin: [-200, 200],
        }),
      ),
      3,
    ),
    meigui_shouhu: circling('SkillHover', 46, flying('pink', 'rose', 44), 4),
  },
};
