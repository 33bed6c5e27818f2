import type { AudioSource } from '../../engine/sound/AudioSource';
import type { Clip } from '../../engine/sound/Clips';
import { Time } from '../../engine/Time';

/** The sources that play effects: a few of them, which clips take in turn. */
export class SoundSources {
  /** Busy source → when it was handed out, in seconds. */
  private readonly waitRecycleSources = new Map<AudioSource, number>();
  /** Clip → the sources that played it last, the longest idle first. */
  private readonly idledSources = new Map<Clip, AudioSource[]>();
  /** The clip that was used the longest ago comes first. */
  private readonly playedClipQueue = new Set<Clip>();
  sourceCount = 0;

  constructor(
    private readonly create: () => AudioSource,
    public maxAudioCount: number,
  ) {}

  /** False when all sources are busy: the sound is then left out. */
  play(clip: Clip): boolean {
    const source = this.take(clip);
    if (!source) return false;
    this.waitRecycleSources.set(source, Time.I.now);
    this.playedClipQueue.delete(clip);
    this.playedClipQueue.add(clip);
    source.clip = clip;
    source.play();
    return true;
  }

  /** Stops what has played for so many seconds. */
  sweep(seconds: number): void {
    for (const [source, since] of this.waitRecycleSources) {
      if (Time.I.now - since < seconds - 1e-6) continue;
      source.stop();
      this.ended(source);
    }
  }

  private take(clip: Clip): AudioSource | undefined {
    if (this.sourceCount < this.maxAudioCount) {
      this.sourceCount += 1;
      const made = this.create();
      made.events.on('ended', (source) => this.ended(source));
      return made;
    }
    const same = this.idledSources.get(clip)?.shift();
    if (same) return same;
    for (const played of this.playedClipQueue) {
      const other = this.idledSources.get(played)?.shift();
      if (other) return other;
    }
    return undefined;
  }

  private ended(source: AudioSource): void {
    if (!this.waitRecycleSources.delete(source) || !source.clip) return;
    const idle = this.idledSources.get(source.clip);
    if (idle) idle.push(source);
    else this.idledSources.set(source.clip, [source]);
  }
}
