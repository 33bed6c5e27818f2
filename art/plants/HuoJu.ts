/*
 * Pairs a slow flare of the body with looping ground marks. A row, a column and a square share one
 * pulsing glow, and the fourth skill is a spreading ring.
 */
import { HeroId } from '../../config/ids';
import { hues, loop } from '../effects/make';
import { steady } from './looks';
import { attack } from './moves';
import { area, type PlantArt } from './shapes';

/**
 * Alpha ends at the 0.45 it began with, so the loop shows no jump. Equal pairs hold the angle
 * still; 90 turns the strip upright to fit the 70 by 400 column.
 */
const glowing = (picture: string, size: number, angle = 0) =>
  loop(
    steady(picture, size, 0, {
      time: 2,
      tint: hues.fire[1],
      alpha: [0.45, 0.7, 0.45],
      angle: [angle, angle],
      dy: [0, 0],
    }),
  );

/** Torch Lily flares up. */
export const HuoJu: PlantArt = {
  hero: HeroId.HuoJu,
  attack: attack(0.7, 0.2, { scaleY: '0:1 0.2:1.24 0.3:1.14 0.42:1.22 0.7:1', scaleX: '0:1 0.2:0.92 0.7:1' }),
  skills: {
    huoju_damadd_1: area([400, 70], glowing('strip', 400), 0),
    huoju_damadd_2: area([70, 400], glowing('strip', 400, 90), 0),
    huoju_damadd_3: area(400, glowing('square', 400), 0),
    huoju_yishang: area(
      240,
      loop({ is: 'ring', time: 1.4, size: [80, 270], colors: hues.fire, alpha: [0.9, 0.7, 0], repeat: -1 }),
      0,
    ),
  },
};
