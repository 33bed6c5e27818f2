import type { SceneType } from '../../src/core/enums/Battle';
import type { Visit } from './Visit';

/** Fights a battle, and answers whether it was won. */
export type Fight = (type: SceneType, stage?: number) => Promise<boolean>;

/** One thing that the player does at every visit, as far as it is open and there is something to do. */
export type Habit = (visit: Visit, fight: Fight) => Promise<void>;
