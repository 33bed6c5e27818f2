import type { RigClip, RigMove } from '../../src/engine/rig/RigFile';
import { clip, move } from '../rigs/clip';

type Courses = Partial<Record<RigMove['what'], string>>;

/** An attack: courses of the body's values, as `move` takes them. The throw, spit or swing comes at `at`. */
export const attack = (time: number, at: number, courses: Courses): RigClip => ({
  ...clip(time, ...Object.entries(courses).map(([what, course]) => move('body', what as RigMove['what'], course))),
  events: [{ at, name: 'e_attack' }],
});
