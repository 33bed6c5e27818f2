/*
 * Sets up battle rules for tests without a real scene. One function starts a bare client with the
 * game's tables and resets the battle data; the other puts a recording scene into the running
 * battle, so that a test can read which calls the rules made.
 */
import { Barrier_info } from '../../config/Barrier_info';
import { entry } from '../../config/entry';
import { Gold_rate } from '../../config/Gold_rate';
import { hero } from '../../config/hero';
import { waveTables } from '../../config/waves';
import type { BaseBattleScene, MatchBoard } from '../../src/battle/state/BaseBattleScene';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleModel } from '../../src/battle/state/BattleEnums';
import { RunningBattle } from '../../src/battle/state/RunningBattle';
import { CfgManager } from '../../src/core/config/CfgManager';
import { GetSceneCfgPath } from '../../src/core/config/GetSceneCfgPath';
import { SceneType } from '../../src/core/enums/Battle';
import { AudioManager } from '../../src/ui/audio/AudioManager';
import { type BareClient, startBareClient } from './bareClient';

const WAVES = waveTables();

/** A stand-in has only what the test lets the rules ask for. */
export const standIn = <T>(parts: Partial<T>): T => parts as T;

export interface Battle extends BareClient {
  data: BattleData;
}

/** The player's side of a battle that has just begun, with the game's own tables and no scene. */
export function startBattle(
  sceneType = SceneType.Main,
  sceneId = 1,
  storage?: Parameters<typeof startBareClient>[1],
): Battle {
  const tables = { CfgEntry: entry, CfgHero: hero, CfgBattleCoinRate: Gold_rate, CfgBarrierInfoData: Barrier_info };
  const client = startBareClient(tables, storage);
  const path = GetSceneCfgPath(sceneId, sceneType);
  // Stored under the path worked out from the same scene id and type, so a lookup by that path
  // finds the waves without loading a file.
  CfgManager.Inst().PutCfg(path, WAVES.get(path));
  AudioManager.Inst().PlaySceneAudio = () => {};
  AudioManager.Inst().PlayBg = () => {};
  const data = BattleData.Inst();
  // Type and id are set before the reset, so that it runs with the chosen scene in place.
  Object.assign(data.battleInfo, { sceneType, sceneId });
  data.ResetBattleInfo();
  return { ...client, data };
}

/** A scene whose board does nothing but tell what it was asked to do. */
export function putScene(parts: Partial<BaseBattleScene> = {}, board: Partial<MatchBoard> = {}): string[] {
  const calls: string[] = [];
  // Parts that the test gives win, even false or 0. Any other name yields a function that notes
  // its call: foo(1, undefined) becomes "foo 1". Reading a missing plain value therefore gives a
  // function, which is truthy.
  const told = new Proxy(board, {
    get: (target, name) =>
      Reflect.get(target, name) ??
      ((...values: unknown[]) =>
        void calls.push([String(name), ...values.map((value) => value ?? '')].join(' ').trim())),
  });
  // Given parts come last and replace these defaults; a board among them replaces the recording
  // one as well.
  const scene = standIn<BaseBattleScene>({
    board: standIn<MatchBoard>(told),
    battleBG: standIn<BaseBattleScene['battleBG']>({ maxCol: 6 }),
    GetHero: () => null,
    GetHeroCount: () => 1,
    SanSuoHero: (heroId) => void calls.push(`SanSuoHero ${heroId}`),
    Delete: () => void calls.push('Delete'),
    ...parts,
  });
  const running = RunningBattle.Inst();
  running.battleModel = BattleModel.Normal;
  running.battleScene = scene;
  // The same array keeps filling as later calls arrive.
  return calls;
}
