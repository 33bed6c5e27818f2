import { Chance } from '../Random';
import type { Clip } from '../sound/Clips';
import { mixTune, mixVoices, type Synth, varietyOf } from '../sound/mix';
import type { RunningSound, Speaker } from './Platform';

/** Half of what is usual: no ear misses the rest on a phone, and all is mixed in half the time. */
const RATE = 22050;
const LOUDNESS = 0.35;
/** Seconds in which a sound dies away that is stopped. */
const FADE = 0.03;
/** Mixing ahead goes on for so many milliseconds at a time and then rests, so that the game stays smooth. */
const STRETCH = 4;
const REST = 12;

const TOUCHES = ['pointerdown', 'pointerup', 'touchend', 'keydown'] as const;

interface Desk {
  readonly context: AudioContext;
  readonly out: AudioNode;
  readonly synth: Synth;
}

class Sound implements RunningSound {
  private gain: GainNode | undefined;
  private source: AudioBufferSourceNode | undefined;
  private stopped = false;

  constructor(
    readonly clip: Clip,
    private loudness: number,
    readonly loop: boolean,
  ) {}

  get isStopped(): boolean {
    return this.stopped;
  }

  get volume(): number {
    return this.loudness;
  }

  set volume(value: number) {
    this.loudness = value;
    if (this.gain) this.gain.gain.value = value;
  }

  start({ context, out }: Desk, buffer: AudioBuffer): void {
    if (this.stopped) return;
    const gain = context.createGain();
    gain.gain.value = this.loudness;
    gain.connect(out);
    const source = context.createBufferSource();
    source.buffer = buffer;
    source.loop = this.loop;
    const { score } = this.clip;
    if (!('parts' in score)) source.playbackRate.value = 1 + varietyOf(score) * (Chance.I.looks.next() * 2 - 1);
    source.connect(gain);
    source.addEventListener('ended', () => gain.disconnect());
    source.start();
    this.gain = gain;
    this.source = source;
  }

  stop(): void {
    this.stopped = true;
    if (!this.gain || !this.source) return;
    // Cut off in the middle of a wave, it would pop.
    const { context, gain } = this.gain;
    const end = context.currentTime + FADE;
    gain.setValueAtTime(gain.value, context.currentTime);
    gain.linearRampToValueAtTime(0, end);
    this.source.stop(end);
  }
}

/**
 * The page's loudspeaker. Browsers allow sound only after the player has touched the page: effects from before are
 * lost, and music that still plays by then begins at that moment.
 */
export class PageSpeaker implements Speaker {
  private desk: Desk | undefined;
  private opening = false;
  private early: Sound[] = [];
  private ahead: readonly Clip[] = [];
  private readonly buffers = new WeakMap<Clip, AudioBuffer>();
  private readonly mixing = new WeakMap<Clip, Promise<AudioBuffer>>();

  constructor() {
    for (const type of TOUCHES) window.addEventListener(type, () => this.touched(), { capture: true, passive: true });
    // Nobody wants music out of a pocket.
    document.addEventListener('visibilitychange', () => {
      if (document.hidden) void this.desk?.context.suspend();
      else void this.desk?.context.resume();
    });
  }

  play(clip: Clip, volume: number, loop: boolean): RunningSound {
    const sound = new Sound(clip, volume, loop);
    if (this.desk) this.start(this.desk, sound);
    else if (loop) this.early = [...this.early.filter((one) => !one.isStopped), sound];
    return sound;
  }

  prepare(clips: readonly Clip[]): void {
    this.ahead = clips;
    if (this.desk) void this.mixAhead(this.desk);
  }

  /** Also later: a call or an alarm may have silenced the page. */
  private touched(): void {
    if (this.desk?.context.state === 'running') return;
    if (this.desk) void this.desk.context.resume();
    // A finger counts only when it leaves the screen; before that the browser complains.
    else if (!this.opening && navigator.userActivation?.hasBeenActive !== false)
      this.open().catch((error: unknown) => console.warn('No sound on this machine:', error));
  }

  private async open(): Promise<void> {
    this.opening = true;
    // The module makes its audio context as soon as it is loaded.
    const { ZZFX } = await import('zzfx');
    const context = ZZFX.audioContext;
    void context.resume();
    // Many sounds at once must not crackle.
    const out = context.createDynamicsCompressor();
    const master = context.createGain();
    master.gain.value = LOUDNESS;
    master.connect(out).connect(context.destination);
    const synth: Synth = (zzfx, sampleRate) => ZZFX.buildSamples.call({ sampleRate, volume: 1 }, ...zzfx);
    const desk = { context, out: master, synth };
    this.desk = desk;
    for (const sound of this.early) this.start(desk, sound);
    this.early = [];
    void this.mixAhead(desk);
  }

  private async mixAhead(desk: Desk): Promise<void> {
    for (const clip of this.ahead) {
      if (this.effect(desk, clip)) await rest();
    }
  }

  /** An effect is short enough to be mixed when it is asked for; a piece of music is not. */
  private effect(desk: Desk, clip: Clip): AudioBuffer | undefined {
    const { score } = clip;
    const ready = this.buffers.get(clip);
    if (ready || 'parts' in score) return ready;
    const buffer = bufferOf(desk, mixVoices(score, RATE, desk.synth));
    this.buffers.set(clip, buffer);
    return buffer;
  }

  private start(desk: Desk, sound: Sound): void {
    const { clip } = sound;
    const { score } = clip;
    const ready = this.effect(desk, clip);
    if (ready || !('parts' in score)) {
      if (ready) sound.start(desk, ready);
      return;
    }
    let coming = this.mixing.get(clip);
    if (!coming) {
      coming = mixSlowly(desk, mixTune(score, RATE, desk.synth));
      this.mixing.set(clip, coming);
    }
    void coming.then((buffer) => {
      this.buffers.set(clip, buffer);
      sound.start(desk, buffer);
    });
  }
}

function bufferOf({ context }: Desk, samples: Float32Array<ArrayBuffer>): AudioBuffer {
  const buffer = context.createBuffer(1, samples.length, RATE);
  buffer.copyToChannel(samples, 0);
  return buffer;
}

async function mixSlowly(desk: Desk, mix: ReturnType<typeof mixTune>): Promise<AudioBuffer> {
  for (;;) {
    const until = performance.now() + STRETCH;
    while (performance.now() < until) {
      const { done, value } = mix.next();
      if (done) return bufferOf(desk, value);
    }
    await rest();
  }
}

const rest = (): Promise<void> => new Promise((next) => setTimeout(next, REST));
