import { HeroId } from '../../config/ids';
import { flying } from './looks';
import { attack } from './moves';
import { type PlantArt, straight } from './shapes';

/** Gravestone Ivy rocks on its stone. */
export const MuBei: PlantArt = {
  hero: HeroId.MuBei,
  attack: attack(0.55, 0.14, { angle: '0:0 0.14:-14 0.28:11 0.4:-5 0.55:0', x: '0:0 0.14:6 0.28:-5 0.55:0' }),
  skills: {
    mubei_normal1: straight(38, flying('poison', 'ivy', 42)),
    mubei_normal2: straight(42, flying('poison', 'ivy', 52)),
    mubei_normal3: straight(46, flying('dark', 'ivy', 62)),
  },
};
