/*
 * Breaks or leaves the loading of a battle and checks that the player ends up outside it with
 * nothing left over. The first test swaps a loader for one that fails or never answers, the second
 * exits while the loading is under way.
 */
import { expect, test } from 'vitest';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { RunningBattle } from '../../src/battle/state/RunningBattle';
import { CfgManager } from '../../src/core/config/CfgManager';
import { Views } from '../../src/core/mod/Views';
import { NodePools } from '../../src/core/pool/NodePools';
import { Language } from '../../src/core/text/Language';
import { Stage } from '../../src/engine/Stage';
import { playing } from '../support/playing';

/**
 * A promise that stays pending, so only a time limit in the loading can end the wait for it.
 */
const never = (): Promise<never> => new Promise(() => undefined);
const lost = (): Promise<never> => Promise.reject(new Error('lost'));

test.each<[what: string, spoil: () => void]>([
  ['waves are lost', () => (CfgManager.Inst().source = lost)],
  ['scene never comes', () => (NodePools.Inst().load = (path) => (path === 'battle/BattleScene' ? never() : lost()))],
])('a battle whose %s ends at home, and another one can begin', async (_, spoil) => {
  const game = await playing();
  const told: string[] = [];
  Views.Inst().Center = (text) => void told.push(text);
  // The real loaders are kept and put back below; the second EnterBattle then shows that the
  // failed one does not block it.
  const { source } = CfgManager.Inst();
  const { load } = NodePools.Inst();
  spoil();
  expect(BattleCtrl.Inst().EnterBattle()).toBe(true);
  await game.wait(45);
  expect([told, BattleData.Inst().battleInfo.sceneId]).toEqual([[Language.BreakLIne.noNet], undefined]);
  CfgManager.Inst().source = source;
  NodePools.Inst().load = load;
  expect(BattleCtrl.Inst().EnterBattle()).toBe(true);
});

test('who logs out while a battle loads is not brought back by it', async () => {
  const game = await playing();
  // Counted before the battle is entered, so a scene that arrives after the exit would show up as
  // an extra node.
  const nodes = Stage.I.root.children.length;
  BattleCtrl.Inst().EnterBattle();
  await game.wait(0.5);
  BattleCtrl.Inst().ExitBattle(false);
  await game.wait(5);
  expect([BattleCtrl.Inst().IsBattle(), RunningBattle.Inst().headAction, Stage.I.root.children.length]).toEqual([
    false,
    undefined,
    nodes,
  ]);
});
