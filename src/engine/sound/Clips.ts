/*
 * Builds one catalogue of clips from the sound and music files and hands them out by path. The
 * first load reads both files, works out lengths and offers the list to the speaker; once filled,
 * the map alone answers. Clips carry scores, not samples.
 */
import { Assets } from '../assets/Assets';
import { platform } from '../platform/Platform';
import { only } from '../World';
import { lengthOf } from './mix';
import type { MusicFile, SoundsFile, Tune, Voice } from './SoundFile';

/** A sound that can be played. */
export interface Clip {
  /** Resource path, such as "audio/shengli". */
  readonly path: string;
  readonly seconds: number;
  /** What the samples are made from. */
  readonly score: readonly Voice[] | Tune;
}

const FOLDER = 'audio/';

/** All sounds and pieces of music, by resource path. */
export class Clips {
  static get I(): Clips {
    return only(Clips);
  }

  private readonly clips = new Map<string, Clip>();

  async load(path: string): Promise<Clip> {
    const own = Assets.I.redirect(path);
    // If either file fails to load, the map stays empty, so the next call tries again.
    if (this.clips.size === 0) {
      const [sounds, music] = await Promise.all([
        Assets.I.json<SoundsFile>(`${FOLDER}sounds`),
        Assets.I.json<MusicFile>(`${FOLDER}music`),
      ]);
      for (const [name, voices] of Object.entries(sounds)) this.add(name, lengthOf(voices), voices);
      // One turn of the piece: 64 beats of 0.5 s give 32 s. Added last, music replaces a sound of
      // the same name.
      for (const [name, tune] of Object.entries(music)) this.add(name, tune.length * tune.beat, tune);
      platform().speaker?.prepare?.([...this.clips.values()]);
    }
    const clip = this.clips.get(own);
    if (!clip) throw new Error(`There is no sound ${own}`);
    return clip;
  }

  private add(name: string, seconds: number, score: Clip['score']): void {
    const path = FOLDER + name;
    this.clips.set(path, { path, seconds, score });
  }
}
