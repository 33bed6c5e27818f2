/*
 * Bends the hero back and forth in shrinking swings, then maps its skills to looks. Three fly
 * straight with the same tinted fork at different sizes, and the fourth is a boomerang of spinning
 * lightning that streams bolts.
 */
import { HeroId } from '../../config/ids';
import { type Hue, hues, loop } from '../effects/make';
import { flying, steady, stream } from './looks';
import { attack } from './moves';
import { boomerang, type PlantArt, straight } from './shapes';

/**
 * The hue is used twice, for the flying look and for the tint, which takes its first shade.
 */
const fork = (size: number, hue: Hue) => flying(hue, 'fork', size, 0, { tint: hues[hue][0] });

/** Thunder Reed bends and snaps back. */
export const LuWei: PlantArt = {
  hero: HeroId.LuWei,
  attack: attack(0.42, 0.14, {
    angle: '0:0 0.1:30 0.16:-24 0.22:16 0.28:-10 0.34:5 0.42:0',
    scaleY: '0:1 0.16:1.16 0.42:1',
  }),
  skills: {
    LuWei_1: straight(40, fork(84, 'water'), 900, 0.4),
    LuWeiHit: straight(40, fork(64, 'light'), 1000, 0.8),
    ShanDianQiu: boomerang(
      70,
      loop(
        steady('ballLightning', 84, 500),
        stream('water', 'bolt', 14, { speed: [90, 160], life: [0.15, 0.3], size: [30, 16] }),
      ),
      300,
      0.6,
    ),
    DaShanDian: straight(110, fork(280, 'light'), 1100, 1),
  },
};
