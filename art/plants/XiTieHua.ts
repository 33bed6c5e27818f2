import { HeroId } from '../../config/ids';
import { blast, type Hue, hues, once } from '../effects/make';
import { flash } from './looks';
import { attack } from './moves';
import { area, type PlantArt, type Skill } from './shapes';

/** It lies to the right, and its control stretches it 2.2 times. */
const bolt = (hue: Hue): Skill => ({
  ...area(
    [210, 34],
    once(
      0.4,
      ...[2, 0].map((shade) =>
        flash('zap', 0.4, [210, 210], { x: 105, y: shade, dy: [0, 5, -4, 4, -3, 2, 0], tint: hues[hue][shade] ?? 0 }),
      ),
      flash('zap', 0.4, [210, 210], { x: 105, angle: [180, 180], dy: [3, -5, 5, -3, 4, 0], tint: hues[hue][1] }),
    ),
    0.4,
  ),
  anchor: [0, 0.5],
});

/** Magnet Bloom trembles with current. */
export const XiTieHua: PlantArt = {
  hero: HeroId.XiTieHua,
  attack: attack(0.4, 0.05, {
    x: '0:0 0.05:-6 0.1:6 0.15:-6 0.2:6 0.25:-4 0.3:4 0.4:0',
    scaleY: '0:1 0.05:1.15 0.3:1.12 0.4:1',
  }),
  skills: {
    xitiehua_1: bolt('light'),
    xitiehua_2: bolt('gold'),
    xitiehua_3: bolt('pink'),
    xitiehua_bomb_1: area(150, blast('light', 150, 'bolt')),
  },
};
