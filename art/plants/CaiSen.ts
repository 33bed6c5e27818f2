/*
 * Builds the art for one hero: a short duck-and-swing of the body, plus a table of skill looks.
 * The three numbered hits share one builder and differ only in hue and glove size, while the
 * fourth skill is a flying orb.
 */
import { HeroId } from '../../config/ids';
import { type Hue, hues, once } from '../effects/make';
import { flash, flying } from './looks';
import { attack } from './moves';
import { ahead, type PlantArt, shot, type Skill } from './shapes';

/**
 * The glove grows from 70% of its size to full, so 60 starts at 42. The arc keeps its size
 * whatever the glove. All three durations of 0.3 must change together.
 */
const hook = (hue: Hue, glove: number): Skill =>
  ahead(
    [220, 135],
    once(
      0.3,
      flash('arc', 0.3, [120, 220, 236], { y: 70, dy: [-30, 10, 20], tint: hues[hue][1] }),
      flash('glove', 0.3, [glove * 0.7, glove, glove], {
        dx: [80, 55, 0, -55, -70],
        dy: [20, 75, 100, 80, 60],
        angle: [-20, 10, 50, 80, 90],
      }),
    ),
    0.3,
  );

/** Coach Cabbage ducks and throws a hook. */
export const CaiSen: PlantArt = {
  hero: HeroId.CaiSen,
  attack: attack(0.36, 0.1, {
    x: '0:0 0.06:12 0.16:-14 0.36:0',
    angle: '0:0 0.06:-16 0.16:20 0.36:0',
    y: '0:0 0.06:-4 0.16:12 0.36:0',
  }),
  skills: {
    caisen_normal_fr1: hook('force', 60),
    caisen_normal_fr2: hook('gold', 74),
    caisen_normal_fr3: hook('fire', 90),
    caisen_qigong: shot(70, flying('force', 'orb', 64), 700, 0.9),
  },
};
