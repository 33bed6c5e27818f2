import { HeroId } from '../../config/ids';
import { hues, loop } from '../effects/make';
import { flying, orbiting, steady, stream } from './looks';
import { attack } from './moves';
import { area, circling, type PlantArt } from './shapes';

/** Slime Sprout whirls around. */
export const ShiLaiMu: PlantArt = {
  hero: HeroId.ShiLaiMu,
  attack: attack(0.6, 0.1, {
    scaleX: '0:1 0.1:1.2 0.2:-1 0.3:1 0.4:-1 0.5:1.1 0.6:1',
    scaleY: '0:1 0.1:0.8 0.22:1.16 0.42:1.12 0.52:0.92 0.6:1',
  }),
  skills: {
    shilaimu_1: circling('SkillRotate', 60, flying('leaf', 'swing', 96), 0.9, 90),
    JianRenXuanFeng: area(
      260,
      loop(
        steady('whirl', 250, 900, { tint: hues.leaf[0], alpha: [0.6, 0.6] }),
        ...[0, 1, 2, 3, 4].map((at) => orbiting('blade', 56, 96, at * 72)),
        stream('leaf', 'leaf', 24, { radius: 90, speed: [60, 170], spin: [-400, 400] }),
      ),
      0.9,
    ),
  },
};
