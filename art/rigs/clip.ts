import type { RigClip, RigEase, RigMove } from '../../src/engine/rig/RigFile';

type What = RigMove['what'];

/** One value of a part over a clip: "0:0 0.3:12 0.6:0" are times and values. */
export function move(part: string, what: What, course: string, ease?: RigEase): RigMove {
  return {
    part,
    what,
    keys: course.split(' ').map((key) => {
      const [time = 0, value = 0] = key.split(':').map(Number);
      return ease ? [time, value, ease] : [time, value];
    }),
  };
}

export const clip = (time: number, ...tracks: RigMove[]): RigClip => ({ time, tracks });

/** The same clip under several names. */
export function named<Name extends string>(names: readonly Name[], one: RigClip): Record<string, RigClip> {
  return Object.fromEntries(names.map((name) => [name, one]));
}
