/*
 * Plays battles up to a chosen moment and checks what happens at the edges of a fight: a pause
 * just before it, its end, two pauses at once, and a new window size in the middle of it. A test
 * starts the game, lets playOut drive a BattleRun until a condition holds, and then acts on the
 * shared BattleData or on the scene of the run. The run has to be created before its scene is
 * read, and the scene is missing once the battle is over, hence the checks that throw.
 */
import { expect, test } from 'vitest';
import type { HeroObj } from '../../src/battle/board/HeroObj';
import { H_ShiXueBuff } from '../../src/battle/fight/heroBuffs/boosts';
import { FIGHT_CELL_WIDTH, FIGHT_SCALE, MAP_COL } from '../../src/battle/state/BattleConst';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState, HeroObjBuffType } from '../../src/battle/state/BattleEnums';
import { PauseReason } from '../../src/battle/state/BattlePause';
import { Stage } from '../../src/engine/Stage';
import { BattleRun, playOut } from '../../tools/play/BattleRun';
import { playing } from '../support/playing';

test('a fight that is due during a pause begins after it', async () => {
  const game = await playing();
  const run = new BattleRun({ stage: 5 });
  const { battleInfo } = BattleData.Inst();
  // The root has its fight scale while the state is still SanXiao, so the run stops in the gap
  // where the fight is due but has not begun.
  await playOut(run, { until: () => run.scene?.Root.scaleX === FIGHT_SCALE });
  BattleData.Inst().battleInfo.pause.hold(PauseReason.Dialog);
  // After the release 0.1 s is enough for the change, so five seconds without one show that the
  // start is held back and not just slow.
  await game.wait(5);
  expect(battleInfo.battleState).toBe(BattleState.SanXiao);
  BattleData.Inst().battleInfo.pause.release(PauseReason.Dialog);
  await game.wait(0.1);
  expect(battleInfo.battleState).toBe(BattleState.Figth);
});

test('after a fight the hero whom a boss took is gone, and nothing that a plant gained in it stays', async () => {
  const game = await playing();
  const run = new BattleRun({ stage: 5 });
  const { battleInfo } = BattleData.Inst();
  await playOut(run, { until: () => battleInfo.battleState === BattleState.Figth });
  const { scene } = run;
  if (!scene) throw new Error('The battle is over.');
  await game.until(() => scene.dynamic.GetAllSkill().length > 0, 'a plant shoots');
  const [taken, glad] = scene.board.all((hero) => hero.heroCtrl !== undefined) as [HeroObj, HeroObj];
  // With an infinite time the buff cannot run out by itself, so it is still on the hero when the
  // round ends.
  taken.AddBuff({ buffType: HeroObjBuffType.WaitDie, time: Infinity });

  // First the waves are emptied, then the monsters on the field die, so nothing is left to fight
  // and the round can end.
  scene.waves.Clear();
  scene.dynamic.DieMonster();
  // The control that struck the last zombie goes on after the round has ended.
  glad.AddBuff(H_ShiXueBuff.CrateData(Infinity, 1));
  await game.until(() => scene.board.acceptsMove, 'the next round');
  // A full board means that the place of the taken hero has been filled again.
  expect(scene.board.all((hero) => hero.node.active)).toHaveLength(MAP_COL * scene.battleBG.Row);
  // The buff and the harm that it added are checked apart, since removing one does not prove that
  // the other was undone.
  expect([glad.HasBuff(HeroObjBuffType.ShiXue), glad.LocalAttriBuff.harmScale]).toEqual([false, 0]);
});

test('a battle that has two reasons to stand still goes on only when both are gone', async () => {
  const game = await playing();
  const run = new BattleRun({ stage: 5 });
  const data = BattleData.Inst();
  await playOut(run, { until: () => data.battleInfo.battleState === BattleState.Figth });
  await game.open('BattlePauseView');
  // The open dialog is the first reason to pause and this offer the second; BtnContinue takes away
  // only the first.
  data.OfferLevelUp(data.battleInfo);
  await game.tap('BtnContinue');
  expect([data.battleInfo.isPause, run.scene?.dynamic.isPause]).toEqual([true, true]);
  run.act('pick', 0);
  expect([data.battleInfo.isPause, run.scene?.dynamic.isPause]).toEqual([false, false]);
});

test('zombies keep to their columns when the window changes its size in a fight', async () => {
  const game = await playing();
  const run = new BattleRun({ stage: 1 });
  await playOut(run, { until: () => (run.scene?.dynamic.monsters.size ?? 0) > 0 });
  const { scene } = run;
  if (!scene) throw new Error('The battle is over.');
  // The heroes are paused so that the zombies live through the two seconds after the resize.
  for (const hero of scene.board.all()) hero.heroCtrl?.addPauseNum(true);
  Stage.I.resize(800, 1420);
  await game.wait(2);
  const left = scene.battleBG.GetWorldPos(0, 0).x;
  // The distance from the centre of column 0, counted in cells: a zombie in column 3 gives 3, and
  // one left at its old place after the resize would give a fraction.
  const columns = [...scene.dynamic.monsters.values()].map(({ node }) => (node.worldX - left) / FIGHT_CELL_WIDTH);
  // Without this the loop below would also pass on an empty list.
  expect(columns.length).toBeGreaterThan(1);
  for (const column of columns) expect(column).toBeCloseTo(Math.round(column), 3);
});
