import { HeroId } from '../../config/ids';
import { flying } from './looks';
import { attack } from './moves';
import { boomerang, type PlantArt } from './shapes';

/** Coco Fortress is thrown back by its own shot. */
export const YeZiBaoLei: PlantArt = {
  hero: HeroId.YeZiBaoLei,
  attack: attack(0.5, 0.06, {
    y: '0:0 0.08:-16 0.5:0',
    scaleY: '0:1 0.08:0.8 0.24:1.06 0.5:1',
    scaleX: '0:1 0.08:1.16 0.5:1',
  }),
  skills: {
    yezibaolei_1: boomerang(48, flying('earth', 'coconut', 52, 360), 900, 0.9),
  },
};
