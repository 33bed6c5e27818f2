import { Component } from '../Component';
import { Emitter } from '../Emitter';
import { platform, type RunningSound } from '../platform/Platform';
import type { Clip } from './Clips';

/** Plays one clip at a time. Its end is counted in steps, so it is told without a loudspeaker, too. */
export class AudioSource extends Component {
  readonly events = new Emitter<{ ended: [source: AudioSource] }>();
  loop = false;
  private current: Clip | undefined;
  private loudness = 1;
  private sound: RunningSound | undefined;
  private end = 0;
  private isPlaying = false;

  get clip(): Clip | undefined {
    return this.current;
  }

  set clip(value: Clip | undefined) {
    this.stop();
    this.current = value;
  }

  get volume(): number {
    return this.loudness;
  }

  set volume(value: number) {
    this.loudness = Math.max(0, Math.min(1, value));
    if (this.sound) this.sound.volume = this.loudness;
  }

  get playing(): boolean {
    return this.isPlaying;
  }

  /** Begins at the clip's start, also while it plays. */
  play(): void {
    this.stop();
    const clip = this.current;
    if (!clip) return;
    this.isPlaying = true;
    this.sound = platform().speaker?.play(clip, this.loudness, this.loop);
    if (!this.loop) this.end = this.after(clip.seconds, () => this.over());
  }

  /** Nobody is told. */
  stop(): void {
    if (!this.isPlaying) return;
    this.isPlaying = false;
    this.cancel(this.end);
    this.sound?.stop();
    this.sound = undefined;
  }

  override onDestroy(): void {
    this.stop();
    this.events.clear();
  }

  private over(): void {
    this.isPlaying = false;
    this.sound = undefined;
    this.events.emit('ended', this);
  }
}
