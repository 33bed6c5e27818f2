/*
 * Builds the path of a stage's wave document: stage 12 of `SceneType.Coin` gives
 * `config/Gold_12_auto`.
 */
import { SceneType } from '../enums/Battle';

const PREFIX: Readonly<Record<SceneType, string>> = {
  [SceneType.Main]: 'Main_',
  [SceneType.DayChallenge]: 'Challenge_',
  [SceneType.Coin]: 'Gold_',
  [SceneType.Fragment]: 'Debries_',
  [SceneType.RunRunRun]: 'rush_',
  [SceneType.ShenDian]: 'temple_',
  [SceneType.Virtual]: 'hero_trial_',
  [SceneType.Defense]: 'backyard_',
  [SceneType.Arena]: 'arena_',
};

/** Where a stage's waves are. */
export function GetSceneCfgPath(id: number, type = SceneType.Main): string {
  // A type that has no prefix at run time is read as a main stage.
  return `config/${PREFIX[type] ?? PREFIX[SceneType.Main]}${id}_auto`;
}
