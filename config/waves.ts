/*
 * Gathers the wave tables of all modes into one map, calling each mode's maker once for every
 * stage id that `stages` yields for its count. Nothing is kept between calls, so each call of
 * `waveTables` builds all tables anew.
 */
import { arenaWaves } from './wave/arena';
import { defenceWaves } from './wave/defence';
import { MAIN_STAGES, mainWaves } from './wave/main';
import {
  CHALLENGE_BOSSES,
  DUNGEON_LEVELS,
  TEMPLE_STAGES,
  TRIALS,
  challengeWaves,
  goldWaves,
  pieceWaves,
  rushWaves,
  stages,
  templeWaves,
  trialWaves,
} from './wave/modes';
import type { WaveTable } from './wave/table';

/**
 * The prefix and id make the key: `Main_` with id 3 gives `config/Main_3_auto`. Prefixes must
 * differ, since a later equal key replaces the earlier one.
 */
const family = (prefix: string, count: number, make: (id: number) => WaveTable): [string, WaveTable][] =>
  stages(count).map((id) => [`config/${prefix}${id}_auto`, make(id)]);

/** Every stage's wave table by the path that the game loads it from. */
export function waveTables(): Map<string, WaveTable> {
  return new Map([
    ...family('Main_', MAIN_STAGES, mainWaves),
    ...family('Challenge_', CHALLENGE_BOSSES.length, challengeWaves),
    ...family('Gold_', DUNGEON_LEVELS, goldWaves),
    ...family('Debries_', DUNGEON_LEVELS, pieceWaves),
    ...family('rush_', 1, rushWaves),
    ...family('temple_', TEMPLE_STAGES, templeWaves),
    ...family('hero_trial_', TRIALS, trialWaves),
    ...family('backyard_', 1, defenceWaves),
    ...family('arena_', 1, arenaWaves),
  ]);
}
