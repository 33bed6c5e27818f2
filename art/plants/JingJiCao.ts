import { HeroId } from '../../config/ids';
import { blast, hit, loop } from '../effects/make';
import { steady } from './looks';
import { attack } from './moves';
import { area, type PlantArt, shot, type Skill } from './shapes';

/** It comes out of the ground 90 pixels from the plant, and thrusts on. */
const thorn = (length: number, tint = 0xffffff): Skill =>
  shot([46, 170], loop(steady('thorn', 170, 0, { tint })), length, 0.3);

/** Thornweed bristles. */
export const JingJiCao: PlantArt = {
  hero: HeroId.JingJiCao,
  attack: attack(0.36, 0.06, { scaleX: '0:1 0.06:1.3 0.2:1.24 0.36:1', scaleY: '0:1 0.06:1.22 0.2:1.18 0.36:1' }),
  skills: {
    jingjicao_1: thorn(50),
    jingjicao_2: thorn(50, 0xffb090),
    jingjicao_chang_1: thorn(135),
    jingjicao_chang_2: thorn(135, 0xffb090),
    jingjicao_hit_1: area(90, hit('earth', 80, 'shard'), 0.3),
    jingjicao_xuebao: area(150, blast('pink', 150, 'spike')),
  },
};
