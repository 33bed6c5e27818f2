import { heroes } from '../heroes';
import { around, box, form, line, lit, paint, shaded, tone } from '../pen';
import { type Layer, layer, type Picture, picture, within } from '../Picture';

/** Above the title of a result; the title hides the feet. */
const group = (...layers: Layer[]): Picture => ({ size: [520, 230], layers });

/** The heroes who have fought stand beside it. */
export const cup = group(layer('trophy', { y: 0.47, size: 0.92 }));

export const gloating = group(
  layer('own:zombieHead2', { x: 0.24, y: 0.6, size: 0.72, turn: -12 }),
  layer('own:zombieHead3', { x: 0.76, y: 0.6, size: 0.72, turn: 12 }),
  layer('own:zombieHead1', { y: 0.48, size: 0.92 }),
);

/** The base with a new heart. */
export const revival = picture(
  layer('own:rays'),
  layer('own:cottage', { y: 0.5, size: 0.7 }),
  layer('red-heart', { x: 0.5, y: 0.2, size: 0.3 }),
  ...within(heroes.TouDanShou, 0.2, 0.76, 0.34),
  ...within(heroes.BingShuang, 0.8, 0.76, 0.34),
);

/** A card that offers a skill: its hero stands in the light above, a band takes the name, and a sheet the words. */
export const skillCard = (colour: number): Picture => ({
  size: [252, 460],
  layers: [],
  outline: 6,
  ground:
    form(
      box(3, 3, 246, 454, 28),
      colour,
      9,
      around(12, 126, 116, paint('M126 116L92-200h68z', tone.white, 0.24)) +
        paint('M0 222h252v52H0z', shaded(shaded(colour))) +
        line(box(11, 11, 230, 436, 21), 3, lit(lit(colour)), 0.8),
    ) + paint(box(10, 278, 232, 164, 18), 0xfff8e4),
});
