import { HeroId } from '../../config/ids';
import { flying, wave, whirl } from './looks';
import { attack } from './moves';
import { circling, type PlantArt, shot } from './shapes';

/** Lily Sprite bobs on its pad, and yawns. */
export const ShuiLian: PlantArt = {
  hero: HeroId.ShuiLian,
  attack: attack(0.7, 0.2, { y: '0:0 0.12:-8 0.3:14 0.5:-3 0.7:0', scaleY: '0:1 0.12:0.88 0.3:1.18 0.7:1' }),
  skills: {
    shuilian_1: shot([60, 44], flying('water', 'wave', 76), 300, 0.6),
    HaiLang: shot([210, 70], wave(230), 320, 0.9),
    JuFeng: circling('SkillRoundMove', 110, whirl('water', 130, 'dot'), 2),
  },
};
