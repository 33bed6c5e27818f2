import type { Tune, Voice } from './SoundFile';

/** Turns the 21 numbers of one tone into samples. */
export type Synth = (zzfx: readonly number[], rate: number) => ArrayLike<number>;

/** Music stays behind the effects. */
const MUSIC = 0.8;

/** Where zzfx expects these. */
const RANDOMNESS = 1;
const HZ = 2;
const ATTACK = 3;
const SUSTAIN = 4;
const RELEASE = 5;
const ECHO = 16;
const DECAY = 18;

const changed = (zzfx: readonly number[], values: Readonly<Record<number, number>>): number[] =>
  Object.assign([...zzfx], values);

const sum = (zzfx: readonly number[], ...places: number[]): number =>
  places.reduce((all, place) => all + (zzfx[place] ?? 0), 0);

/** How long the voices sound together, in seconds. */
export function lengthOf(voices: readonly Voice[]): number {
  const end = ({ at = 0, zzfx }: Voice): number => at + sum(zzfx, ATTACK, SUSTAIN, RELEASE, ECHO, DECAY);
  return Math.max(0, ...voices.map(end));
}

/** The share by which a sound's pitch differs from time to time; one with a melody in it stays in tune. */
export function varietyOf(voices: readonly Voice[]): number {
  return voices.length === 0 ? 0 : Math.min(...voices.map(({ zzfx }) => zzfx[RANDOMNESS] ?? 0));
}

/** A sound's samples, always the same: whoever plays them varies the pitch. */
export function mixVoices(voices: readonly Voice[], rate: number, synth: Synth): Float32Array<ArrayBuffer> {
  const out = new Float32Array(Math.ceil(lengthOf(voices) * rate) + 32);
  for (const { at = 0, zzfx } of voices)
    add(out, synth(changed(zzfx, { [RANDOMNESS]: 0 }), rate), Math.round(at * rate), 1);
  return out;
}

/** A piece of music that goes on at its start when it ends. It takes a while, so it rests after each new note. */
export function* mixTune(tune: Tune, rate: number, synth: Synth): Generator<void, Float32Array<ArrayBuffer>> {
  const out = new Float32Array(Math.round(tune.length * tune.beat * rate));
  for (const { voice, notes } of tune.parts) {
    const known = new Map<string, ArrayLike<number>>();
    for (const [at, tone, length, loudness = 1] of notes) {
      const key = `${tone} ${length}`;
      let samples = known.get(key);
      if (!samples) {
        const held = Math.max(0, length * tune.beat - sum(voice, ATTACK, DECAY));
        const hz = (voice[HZ] ?? 440) * 2 ** (tone / 12);
        samples = synth(changed(voice, { [RANDOMNESS]: 0, [HZ]: hz, [SUSTAIN]: held }), rate);
        known.set(key, samples);
        yield;
      }
      add(out, samples, Math.round(at * tune.beat * rate), loudness * MUSIC);
    }
  }
  return out;
}

/** What reaches over the end sounds on at the start. */
function add(out: Float32Array, samples: ArrayLike<number>, from: number, loudness: number): void {
  for (let i = 0; i < samples.length; i++) {
    const at = (from + i) % out.length;
    out[at] = (out[at] ?? 0) + (samples[i] ?? 0) * loudness;
  }
}
