import { HeroId } from '../../config/ids';
import { blast, hues, loop } from '../effects/make';
import { flash, flying, slam, steady } from './looks';
import { attack } from './moves';
import { area, type PlantArt, shot } from './shapes';

/** Podling puffs its cheeks and spits. */
export const LianXiaoPeng: PlantArt = {
  hero: HeroId.LianXiaoPeng,
  attack: attack(0.4, 0.12, { scaleX: '0:1 0.1:1.3 0.16:0.88 0.4:1', y: '0:0 0.1:0 0.16:12 0.4:0' }),
  skills: {
    LianXiaoPeng_1: shot(34, flying('force', 'seed', 36)),
    LianXiaoPeng_QuanTou: area(250, slam('fire', 250, flash('fist', 0.5, [220, 130, 140, 136]))),
    QiGongBo: shot([150, 70], loop(steady('arc', 180, 0, { tint: hues.leaf[1] }), steady('orb', 70)), 1100, 1.3),
    LianXiaoPengBaoPo: area(160, blast('leaf', 160)),
  },
};
