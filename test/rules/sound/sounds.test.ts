import { expect, test, vi } from 'vitest';
import { music } from '../../../art/music';
import { sounds } from '../../../art/sounds';
import { lengthOf, mixTune, mixVoices, type Synth } from '../../../src/engine/sound/mix';
import { AudioTag } from '../../../src/ui/audio/AudioTag';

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
    const last = voices.map(({ at = 0, zzfx }) => at + synth(zzfx, rate).length / rate);
    expect(Math.max(...last), name).toBeCloseTo(lengthOf(voices), 2);
  }
});

test.each(Object.entries(music))('the music %s goes on without a gap', (_name, tune) => {
  const rate = 22050;
  const mix = mixTune(tune, rate, synth);
  let step = mix.next();
  while (!step.done) step = mix.next();
  const samples = step.value;
  expect(samples.length / rate).toBeCloseTo(tune.length * tune.beat, 2);
  for (let from = 0; from < samples.length; from += rate * 2)
    expect(loudest(samples.subarray(from, from + rate * 2))).toBeGreaterThan(0.05);
});
