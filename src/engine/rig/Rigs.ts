import { only } from '../World';
import { Curve } from './Curve';
import type { RigClip, RigFile, RigMove, RigPart, RigPictures, RigsFile } from './RigFile';

/** A rig ready to play: its own pictures are in place, and each clip knows its parts by number. */
export interface RigModel {
  box: RigFile['box'];
  parts: (RigPart & { parentAt: number })[];
  /** The values of all parts when nothing moves them. */
  rest: Float32Array;
  clips: Map<string, Clip>;
  scale: number;
  start: string | undefined;
}

/** What can move, in the order in which a rig keeps each part's values. */
export const VALUES = ['x', 'y', 'angle', 'scaleX', 'scaleY', 'alpha'] as const;
/** Those that clips add to the pose; the others are multiplied with it. */
const ADDED: ReadonlySet<string> = new Set(['x', 'y', 'angle']);

export interface Clip {
  time: number;
  /** `at` is the place among the values of all parts. */
  moves: { at: number; adds: boolean; curve: Curve }[];
  pictures: { at: number; track: RigPictures }[];
  events: NonNullable<RigClip['events']>;
}

/** All skeletal animations that are loaded, by resource path. */
export class Rigs {
  static get I(): Rigs {
    return only(Rigs);
  }

  private readonly files: RigsFile[] = [];
  private readonly models = new Map<string, RigModel>();

  add(file: RigsFile): void {
    this.files.push(file);
  }

  has(path: string): boolean {
    return this.files.some((file) => path in file.rigs);
  }

  get(path: string): RigModel | undefined {
    const known = this.models.get(path);
    if (known) return known;
    for (const file of this.files) {
      const like = file.rigs[path];
      const base = like && file.models[like.like];
      if (!like || !base) continue;
      const model = build(base, like);
      this.models.set(path, model);
      return model;
    }
    return undefined;
  }
}

function build(base: RigFile, like: RigsFile['rigs'][string]): RigModel {
  const numbers = new Map(base.parts.map((part, i) => [part.name, i]));
  const numbered = <T extends { part: string }>(tracks: T[]): { at: number; track: T }[] =>
    tracks.flatMap((track) => {
      const at = numbers.get(track.part);
      return at === undefined ? [] : [{ at, track }];
    });
  const clips = Object.entries(base.clips).map(([name, clip]): [string, Clip] => [
    name,
    {
      time: clip.time,
      moves: numbered(clip.tracks.filter((one): one is RigMove => one.what !== 'picture')).map(({ at, track }) => ({
        at: at * VALUES.length + VALUES.indexOf(track.what),
        adds: ADDED.has(track.what),
        curve: new Curve(track.keys),
      })),
      pictures: numbered(clip.tracks.filter((one): one is RigPictures => one.what === 'picture')),
      events: clip.events ?? [],
    },
  ]);
  return {
    box: base.box,
    rest: Float32Array.from(
      base.parts.flatMap(({ x = 0, y = 0, angle = 0, scale = [1, 1], alpha = 1 }) => [x, y, angle, ...scale, alpha]),
    ),
    clips: new Map(clips),
    scale: like.scale ?? 1,
    start: like.start ?? base.start,
    parts: base.parts.map((part) => {
      const picture = like.pictures?.[part.name] ?? part.picture;
      const tint = like.tints?.[part.name] ?? part.tint;
      const made: RigModel['parts'][number] = {
        ...part,
        parentAt: part.parent ? (numbers.get(part.parent) ?? -1) : -1,
      };
      delete made.picture;
      if (picture) made.picture = picture;
      if (tint !== undefined) made.tint = tint;
      return made;
    }),
  };
}
