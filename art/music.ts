/*
 * Turns tunes written as text into lists of notes for the sound engine. A note is its start, its
 * pitch in half steps from a4, and its length; start and length are counted in beats, with four
 * beats to a bar. Melodies are read from left to right, chords are spread over a bar each, and
 * drums repeat a pattern in every bar. Each part pairs such a list with a voice, and the parts of
 * a tune share nothing but its beat and length, so they stay together only if their bars add up.
 */
import type { MusicFile, TunePart } from '../src/engine/sound/SoundFile';
import { tone } from './sounds';

/**
 * Half steps from the a of the same octave. Octave numbers change at c, so c to g lie below a: c4
 * is -9 and b4 is 2, and c5 follows at 3.
 */
const NAMES = { c: -9, d: -7, e: -5, f: -4, g: -2, a: 0, b: 2 } as const;

/** "c5/2 d5 -/1.5 f#4": notes with their octave and length in beats (1 unless given); "-" is a rest. */
function line(text: string, from = 0): TunePart['notes'] {
  const notes: TunePart['notes'] = [];
  let at = from;
  for (const word of text.split(/[\s|]+/)) {
    // Text that begins with a line break yields an empty first word. Read as a note, it would get
    // NaN as its pitch and push the whole tune back by a beat.
    if (!word) continue;
    const [name = '-', beats = '1'] = word.split('/');
    const length = Number(beats);
    if (name !== '-') {
      const half = NAMES[name[0] as keyof typeof NAMES] + (name[1] === '#' ? 1 : 0);
      // The octave is the last character, so it is found with or without a sharp, but it can have
      // only one digit. For f#5 this gives -4 + 1 + 12 = 9.
      notes.push([at, half + 12 * (Number(name.at(-1)) - 4), length]);
    }
    // Rests move the time on as well, though they leave no note. In "c5/2 d5 -/1.5 f#4" the notes
    // start at 0, 2 and 4.5. A bar of the wrong length shifts everything after it, as the "|" is
    // skipped like a space.
    at += length;
  }
  return notes;
}

/** Chords as broken notes: each is played from low to high and back over a bar. */
const broken = (chords: string, step = 0.5): TunePart['notes'] =>
  chords
    .trim()
    .split(/\s+/)
    .flatMap((chord, bar) => {
      const [low = '', mid = '', high = ''] = chord.split('-');
      // At a step of 0.5 all eight notes fill the bar; at 1 the first four do. A step below 0.5
      // would run out of notes before the bar ends.
      const order = [low, mid, high, mid, low, mid, high, mid].slice(0, 4 / step);
      // Each bar starts from its own number, so the third chord begins at beat 8 whatever came
      // before.
      return line(order.map((name) => `${name}/${step}`).join(' '), bar * 4);
    });

const voice = (t: Parameters<typeof tone>[0]): number[] => tone(t).zzfx;
/**
 * The voices that play notes are all made at 440 Hz, which is a4, to match pitch 0 in the notes.
 */
const bell = voice({ hz: 440, volume: 0.45, vary: 0, fade: 0.35, shape: 'triangle', decay: 0.08, body: 0.45 });
const pluck = voice({ hz: 440, volume: 0.16, vary: 0, fade: 0.25, shape: 'triangle', decay: 0.05, body: 0.3 });
const bass = voice({ hz: 440, volume: 0.42, vary: 0, attack: 0.01, fade: 0.12, body: 0.6, decay: 0.1 });
const brass = voice({ hz: 440, volume: 0.18, vary: 0, attack: 0.02, fade: 0.1, shape: 'saw', filter: -1800 });
/**
 * Strokes always have pitch 0, so the drum and the brush sound at the frequency given here.
 */
const drum = voice({ hz: 130, volume: 0.55, vary: 0, fade: 0.14, slide: -6 });
const brush = voice({ hz: 2200, volume: 0.07, vary: 0, fade: 0.05, shape: 'rough', noise: 3, filter: 3000 });

/** The same stroke on these beats of every bar. */
const strokes = (bars: number, beats: number[]): TunePart['notes'] =>
  Array.from({ length: bars }, (_, bar) =>
    beats.map((beat): [number, number, number] => [bar * 4 + beat, 0, 0.1]),
  ).flat();

/**
 * The length is in beats: 64 are 16 bars, so such a tune needs 16 chords and strokes(16, ...).
 */
export const music: MusicFile = {
  /** The garden in the evening: unhurried, a little playful. */
  zhujiemian: {
    beat: 0.56,
    length: 64,
    parts: [
      {
        voice: bell,
        notes: line(`
          e5 g5 a5/1.5 g5/.5 | e5/2 d5 c5 | d5 e5 g5/1.5 e5/.5 | d5/3 -
          e5 g5 a5/1.5 c6/.5 | b5/2 g5 e5 | f5 e5 d5 c5 | c5/3 -
          a5/1.5 g5/.5 f5 a5 | g5/2 e5/2 | f5/1.5 e5/.5 d5 f5 | e5/3 g5
          a5/1.5 g5/.5 f5 a5 | g5 c6 b5 a5 | g5 f5 e5 d5 | c5/3 -`),
      },
      {
        voice: pluck,
        notes: broken(`c4-e4-g4 a3-c4-e4 f3-a3-c4 g3-b3-d4 c4-e4-g4 e3-g3-b3 f3-a3-d4 c4-e4-g4
          f3-a3-c4 c4-e4-g4 d4-f4-a4 c4-e4-g4 f3-a3-c4 e3-g3-c4 g3-b3-f4 c4-e4-g4`),
      },
      {
        voice: bass,
        notes: line(`c3/2 g3/2 a2/2 e3/2 f2/2 c3/2 g2/2 d3/2 c3/2 g3/2 e2/2 b2/2 f2/2 d3/2 c3/2 g2/2
          f2/2 c3/2 c3/2 g2/2 d3/2 a2/2 c3/2 g2/2 f2/2 c3/2 e2/2 c3/2 g2/2 d3/2 c3/4`),
      },
      { voice: brush, notes: strokes(16, [1, 2.5, 3]) },
    ],
  },
  /** The cave: drops of water, and far away somebody else's pickaxe. */
  KuangDongAudio: {
    beat: 0.62,
    length: 32,
    parts: [
      {
        voice: bell,
        notes: line(`
          d5/1.5 a5/.5 -/2 | g5/.5 f5/.5 d5 -/2 | c5/1.5 g5/.5 - e5 | d5/2 -/2
          f5/1.5 c6/.5 -/2 | a5/.5 g5/.5 e5 -/2 | g5 f5/.5 e5/.5 c5 e5 | d5/2 -/2`),
      },
      { voice: pluck, notes: broken('d3-a3-d4 g3-b3-d4 c3-g3-e4 d3-a3-f4 f3-a3-c4 a3-c4-e4 c3-g3-e4 d3-a3-d4', 1) },
      { voice: bass, notes: line('d2/4 g2/4 c3/4 d2/4 f2/4 a2/4 c3/4 d2/4') },
      { voice: brush, notes: strokes(8, [2, 3.5]) },
    ],
  },
  /** The temple: on tiptoe through a haunted house. */
  MoWangAudio: {
    beat: 0.5,
    length: 32,
    parts: [
      {
        voice: bell,
        notes: line(`
          e5/.5 -/.5 g5/.5 -/.5 b5/.5 a#5/.5 b5 | g5/.5 -/.5 e5/.5 -/.5 f#5/2 | e5/.5 -/.5 g5/.5 -/.5 c6/.5 b5/.5 a5 | f#5/1.5 d#5/.5 b4/2
          c6 b5/.5 a5/.5 e5/2 | b5 a5/.5 g5/.5 e5/2 | f#5/.5 g5/.5 a5/.5 g5/.5 f#5 d#5 | e5/2 -/2`),
      },
      { voice: pluck, notes: broken('e3-g3-b3 e3-g3-b3 a3-c4-e4 b3-d#4-f#4 a3-c4-e4 e3-g3-b3 b3-d#4-f#4 e3-g3-b3') },
      {
        voice: bass,
        notes: ['e2', 'e2', 'a2', 'b2', 'a2', 'e2', 'b2', 'e2'].flatMap((note, bar) =>
          line(`${note}/.5 -/1.5 ${note}/.5`, bar * 4),
        ),
      },
      { voice: drum, notes: strokes(8, [0]) },
    ],
  },
  /** Zombies on the lawn: quick feet, never grim. */
  ZhanDouAudio: {
    beat: 0.4,
    length: 64,
    parts: [
      {
        voice: brass,
        notes: line(`
          a4 a4/.5 c5/.5 e5 d5/.5 c5/.5 | d5 b4/.5 g4/.5 b4/2 | a4 a4/.5 c5/.5 e5 g5/.5 e5/.5 | f5/1.5 e5/.5 d5/2
          a4 a4/.5 c5/.5 e5 d5/.5 c5/.5 | d5 g5/.5 f5/.5 e5 d5 | c5 e5 d5 b4 | a4/3 -
          f5/1.5 e5/.5 d5/.5 e5/.5 f5 | g5/1.5 f5/.5 e5/2 | f5/1.5 e5/.5 d5 c5 | b4/.5 c5/.5 d5/.5 b4/.5 e5/2
          f5/1.5 e5/.5 d5/.5 e5/.5 f5 | g5 a5 g5 e5 | d5 c5 b4 g#4 | a4/3 -`),
      },
      {
        voice: pluck,
        notes: broken(`a3-c4-e4 g3-b3-d4 a3-c4-e4 d4-f4-a4 a3-c4-e4 g3-b3-d4 f3-a3-c4 a3-c4-e4
          f3-a3-c4 c4-e4-g4 d4-f4-a4 e3-g#3-b3 f3-a3-c4 c4-e4-g4 e3-g#3-b3 a3-c4-e4`),
      },
      {
        voice: bass,
        notes: ['a2', 'g2', 'a2', 'd3', 'a2', 'g2', 'f2', 'a2', 'f2', 'c3', 'd3', 'e2', 'f2', 'c3', 'e2', 'a2'].flatMap(
          (note, bar) => line(`${note} -/.5 ${note}/.5 ${note} ${note}/.5 ${note}/.5`, bar * 4),
        ),
      },
      { voice: drum, notes: strokes(16, [0, 2, 2.5]) },
      { voice: brush, notes: strokes(16, [0.5, 1, 1.5, 3, 3.5]) },
    ],
  },
};
