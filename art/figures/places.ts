/*
 * Maps emoji names of buildings, plants and land to SVG strings, many of them reused whole from
 * `props`, `bases` and `goods`, so an edit there also shows here. Those modules are read while
 * this record is built and must have finished loading first. The lookup of 'stall' falls back to
 * an empty string, which keeps the value a string if that key is absent. In the stadium the feet
 * of the arches follow the curved wall: the middle one, x 50, stands at y 92, the outer one, x 16,
 * at 92 - 34 * 0.2 = 85.2.
 */
import { ball, both, box, chip, drawing, form, line, paint, puffy, put, tone } from '../pen';
import { bases } from './buildings';
import { goods } from './goods';
import { cottage, props } from './props';

/**
 * Colour numbers, usable wherever a 0x literal is; the stadium and the tent share `red` through
 * them.
 */
const { gold, red, cream, white } = tone;

/** Buildings, plants and land that stand in for the emoji of these names. */
export const places: Record<string, string> = {
  house: props.cottage,
  'house-with-garden': props.cottage,
  houses: put(32, 56, 62, cottage(0xd8ecff, 0x4a78c8)) + put(66, 62, 68, props.cottage),
  hut: bases.pond,
  castle: bases.volcano,
  'convenience-store': goods['stall'] ?? '',
  'deciduous-tree': props.oak,
  'evergreen-tree': props.fir,
  'palm-tree': props.palm,
  tulip: props.tulip,
  carrot: props.carrot,
  duck: props.duck,
  snowman: props.snowman,
  headstone: props.grave,
  'jack-o-lantern': props.pumpkin,
  'circus-tent': drawing(
    line('M50 20V5', 1.8) + chip('M50 5l15 4-15 6z', gold),
    form('M16 50h68l6 42H10z', cream, 3, both(paint('M24 48h12l-3 46H20z', red))),
    chip('M50 58q4 22 14 34H36q10-12 14-34z', 0x5a2a4a),
    form(
      'M50 16q16 22 43 32-4 12-15 6-8 8-18 1-10 7-20 0-10 7-18-1-11 6-15-6 27-10 43-32z',
      red,
      3,
      both(paint('M50 14L22 60h18z', cream)),
    ),
  ),
  stadium: drawing(
    both(line('M16 36V10', 1.8), chip('M16 10l14 5-14 6z', red)),
    form(
      'M6 40v36q44 26 88 0V40z',
      0xf0c888,
      5,
      [16, 33, 50, 67, 84]
        .map((x) => chip(`M${x - 5} ${92 - Math.abs(50 - x) * 0.2}v-20q5-9 10 0v20z`, 0x7a4428))
        .join(''),
    ),
    ball(50, 40, 44, 0xffe0a8, 17),
    ball(50, 41, 33, 0x7fd04a, 10),
  ),
  'classical-building': drawing(
    chip('M16 36h68v48H16z', 0x5a4488),
    ...[14, 34, 54, 74].map((x) => form(box(x, 36, 12, 48, 2), 0xece0f8, 3)),
    form('M50 8l44 22v9H6v-9z', 0xd8c8f0, 3),
    ball(50, 26, 5.5, gold),
    form(box(5, 82, 90, 12), 0xc4b0e0, 3),
  ),
  'snow-capped-mountain':
    form('M44 92l26-56 26 56z', 0x7a8cb8, 5) +
    form('M4 92L40 12l40 80z', 0x8fa4cc, 8, paint('M0 0h80v44l-22 4-8-8-10 12-8-12-14 8z', white)),
  volcano:
    form(puffy(56, 16, 16, 7, 7), 0xa8a0b0, 2) +
    form('M6 92l30-60h28l30 60z', 0x8a6060, 8, paint('M20 20h60v26l-14 14-8-14-8 22-8-22-10 12z', 0xff7a24)),
};
