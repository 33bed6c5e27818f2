import { SCREENS } from '../../src/core/mod/Screens';
import { ViewManager } from '../../src/ui/view/ViewManager';
import type { Client } from '../support/client';
import { MOMENTS } from './moments';

/** On a busy day much waits to be claimed, on a quiet one nothing does, and on a poor one the bag is empty, too. */
export type Day = 'busy' | 'quiet' | 'poor';

/** A screen from which a search begins. */
export interface Start {
  name: string;
  day: Day;
  /** Brings about its moment on the server. */
  prepare?(game: Client): unknown;
  /** The spots that this moment is about, where the rest of the screen has a search of its own. */
  first?: RegExp;
  /** Opens it from the home screen. */
  enter(game: Client): unknown;
}

const KEYS = SCREENS.filter(({ modKey }, at) => SCREENS.findIndex((one) => one.modKey === modKey) === at);

const behindKeys = (day: Day): Start[] =>
  KEYS.map(({ modKey, vClass }) => ({ name: vClass, day, enter: () => ViewManager.Inst().OpenViewByKey(modKey) }));

/** Screens without a key that stand behind several others. */
const deepOnes = (day: Day): Start[] =>
  (['ZombieView', 'ZombieRushPassView', 'DevilWarorderView', 'AssessScoreView'] as const).map((name) => ({
    name,
    day,
    enter: (game) => game.open(name),
  }));

/** So that `npm test` is short. */
export const A_FEW = behindKeys('busy').filter((_, at) => at % 11 === 8);

export const STARTS: readonly Start[] = [
  ...behindKeys('busy'),
  ...MOMENTS.map((moment): Start => ({ day: 'busy', ...moment })),
  ...deepOnes('busy'),
  ...deepOnes('quiet'),
  ...behindKeys('quiet'),
  ...behindKeys('poor'),
];
