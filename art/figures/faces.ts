/*
 * Composes faces from a few shared parts, such as eyes, cheeks, a glare and a laughing mouth, into
 * strings built once at load. Other drawings call face with a mood, and it looks up the string and
 * has put place and scale it.
 */
import { both, chip, INK, line, oval, paint, put, tone } from '../pen';

/**
 * The width is set on the group and reaches the path by inheritance, so a stroke-width on the path
 * itself would override it.
 */
const edged = (path: string, colour: number): string => `<g stroke-width="3.6">${chip(path, colour)}</g>`;

/** `inward` moves the pupil towards the nose. */
const eye = (x: number, r = 15, inward = 2): string =>
  edged(oval(x, 41, r, r * 1.14), tone.white) +
  paint(oval(x + inward, 43, r * 0.66, r * 0.8), 0x2b160c) +
  paint(oval(x + inward - r * 0.24, 38, r * 0.27), tone.white) +
  paint(oval(x + inward + r * 0.26, 48.5, r * 0.13), tone.white, 0.85);
/**
 * The gap is measured from the middle: 22 puts the eyes at 28 and 72, and the opposite inward
 * values bring the pupils to 30 and 70.
 */
const eyes = (r = 15, gap = 22): string => eye(50 - gap, r) + eye(50 + gap, r, -2);

/** Cut off by a brow that falls towards the nose. */
const glare =
  both(
    edged('M12 30L44 41Q44 59 28 59 10 57 12 30z', tone.white),
    paint('M21 34L41 41Q42 55 31 55 19 54 21 34z', 0x2b160c),
  ) +
  paint(oval(28, 43, 3.6) + oval(66, 44, 3.6), tone.white) +
  both(line('M8 26L45 39', 8));

/**
 * The cheek just touches the edge of the field: centre 10, radius 10.
 */
const cheeks = both(paint(oval(10, 66, 10, 6.5), 0xff5a78, 0.5));
/**
 * The tongue comes second so that it lies on the mouth.
 */
const laugh =
  edged('M33 64q17 6 34 0-1 24-17 24T33 64z', tone.mouth) + paint('M40 81q10-9 20 0-4 5-10 5t-10-5z', 0xff7f8a);

/** Faces on a field of 100 × 100; they make a vegetable a hero. */
export const faces = {
  smile: cheeks + eyes() + line('M38 68q12 12 24 0', 5),
  happy: cheeks + eyes() + laugh,
  brave: eyes() + both(line('M12 18L43 28', 8)) + line('M36 71q16 11 29-3', 5),
  fierce: glare + edged('M27 67q23 5 46 0-3 22-23 22T27 67z', tone.mouth) + both(paint('M32 69l6 11 7-9z', tone.white)),
  sad:
    eyes() +
    both(line('M12 24L38 16', 5.5)) +
    line('M39 76q11-10 22 0', 5) +
    paint('M14 58q-10 16 0 19t5-10z', 0x7fd0ff),
  sleepy: cheeks + both(line('M14 44q14 13 28 0M14 44l-5 4', 5.5)) + line('M41 68q9 9 18 0', 5),
  wink: cheeks + eye(28) + line('M59 44q13-14 27 0', 6) + laugh,
  cool:
    edged('M3 29h94v10q-2 24-21 24T55 43H45Q43 63 24 63T3 39z', 0x2c2440) +
    paint('M16 35h14L19 55q-7-6-3-20zM68 35h14L71 55q-7-6-3-20z', tone.white, 0.4) +
    line('M39 78q13 8 24-4', 5),
  dizzy: both(line('M18 30l22 22M40 30L18 52', 6)) + line('M34 76q8-9 16 0t16 0', 5),
  cute: cheeks + eyes(17, 24) + line('M39 67q5.5 8 11 0 5.5 8 11 0', 4.5),
  stern: glare + line('M37 76q13-6 26 0', 5.5),
  proud:
    cheeks +
    eyes() +
    both(line('M14 31l-9-5M19 25l-7-8', 4, INK)) +
    edged('M39 70q6-6 11-2 5-4 11 2-11 13-22 0z', 0xd0204a),
  eyes: eyes(18, 21),
  glare,
};

/**
 * Follows the table's keys, so a new face becomes a valid mood by itself. The moods eyes and glare
 * have no mouth.
 */
export type Mood = keyof typeof faces;

/** A face on a figure: where its middle lies, and how wide it is. */
export const face = (mood: Mood, x: number, y: number, size: number): string => put(x, y, size, faces[mood]);
