/*
 * Renders the game's sounds and music to plain arrays of samples and measures their loudness,
 * length and pitch. synth is the link to zzfx and is handed to the mixers, so no audio device is
 * needed. The voices and tunes come straight from art, so a new one is measured as soon as it is
 * listed there.
 */
import { expect, test, vi } from 'vitest';
import { music } from '../../../art/music';
import { sounds } from '../../../art/sounds';
import { lengthOf, mixTune, mixVoices, type Synth, varietyOf } from '../../../src/engine/sound/mix';
import { AudioTag } from '../../../src/ui/audio/AudioTag';

// zzfx makes an AudioContext while it loads, which Node.js lacks. A static import would run before
// this line, hence the import by await below.
vi.stubGlobal('AudioContext', class {});
const { ZZFX } = await import('zzfx');
const synth: Synth = (zzfx, sampleRate) => ZZFX.buildSamples.call({ sampleRate, volume: 1 }, ...zzfx);

const loudest = (samples: Float32Array): number => samples.reduce((most, one) => Math.max(most, Math.abs(one)), 0);

test('every sound that the game names can be heard, and ends when it says', () => {
  const known: object = { ...sounds, ...music };
  expect(Object.values(AudioTag).filter((name) => !(name in known))).toEqual([]);
  for (const [name, voices] of Object.entries(sounds)) {
    const rate = 11025;
    const samples = mixVoices(voices, rate, synth);
    const loud = loudest(samples);
    expect(loud, name).toBeGreaterThan(0.1);
    expect(loud, name).toBeLessThan(3.5);
    // A sound ends with the voice that ends latest, which need not be the last in the list.
    const last = voices.map(({ at = 0, zzfx }) => at + synth(zzfx, rate).length / rate);
    expect(Math.max(...last), name).toBeCloseTo(lengthOf(voices), 2);
  }
});

/** Their half tones are meant to be uneasy: a loss, and zombies that come. */
const UNEASY = ['shibai', 'guaiwulaixi'];

/** What a phone's speaker gives back: little below 300 Hz. */
function onSmallSpeaker(samples: Float32Array, rate: number): Float32Array {
  // A high-pass filter of the first order; at 22050 samples a second keep is about 0.92. Running
  // it twice makes the fall below 300 Hz steeper.
  const keep = 1 / (1 + (2 * Math.PI * 300) / rate);
  const pass = (from: Float32Array): Float32Array => {
    let last = 0;
    return from.map((one, at) => (last = keep * (last + one - (from[at - 1] ?? 0))));
  };
  return pass(pass(samples));
}

test('every effect can be heard on a phone', () => {
  const rate = 22050;
  const faint = Object.entries(sounds).flatMap(([name, voices]) => {
    const heard = onSmallSpeaker(mixVoices(voices, rate, synth), rate);
    // Divided by the rate and not by the number of samples, so length counts too: a steady 0.1 for
    // 0.25 s gives 0.05, just the limit.
    const power = Math.sqrt(heard.reduce((sum, one) => sum + one * one, 0) / rate);
    return power < 0.05 ? [`${name} ${power.toFixed(3)}`] : [];
  });
  expect(faint).toEqual([]);
});

test('melodies keep their pitch, and all notes belong to one key', () => {
  /** Half tones above A: those of C major. */
  const key = [0, 2, 3, 5, 7, 8, 10];
  for (const [name, voices] of Object.entries(sounds)) {
    // 261.63 Hz gives -9, which the modulo below turns into 3, the C of key. A voice without a
    // frequency gives -Infinity and falls out at the next line, as does a pitch between two notes.
    const notes = voices.map(({ zzfx }) => 12 * Math.log2((zzfx[2] ?? 0) / 440));
    const exact = notes.filter((half) => Math.abs(half - Math.round(half)) < 0.005).map(Math.round);
    if (!UNEASY.includes(name))
      expect(
        exact.filter((half) => !key.includes(((half % 12) + 12) % 12)),
        name,
      ).toEqual([]);
    if (voices.some(({ zzfx }) => zzfx[1] === 0)) expect(varietyOf(voices), name).toBe(0);
  }
});

test.each(Object.entries(music))('the music %s goes on without a gap', (_name, tune) => {
  const rate = 22050;
  const mix = mixTune(tune, rate, synth);
  let step = mix.next();
  // The samples are the generator's return value, which a for...of loop would drop.
  while (!step.done) step = mix.next();
  const samples = step.value;
  expect(samples.length / rate).toBeCloseTo(tune.length * tune.beat, 2);
  // Windows of 2 s; the last one may be shorter and must be heard too.
  for (let from = 0; from < samples.length; from += rate * 2)
    expect(loudest(samples.subarray(from, from + rate * 2))).toBeGreaterThan(0.05);
});
