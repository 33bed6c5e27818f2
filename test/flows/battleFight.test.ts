import { expect, test } from 'vitest';
import type { HeroObj } from '../../src/battle/board/HeroObj';
import { H_ShiXueBuff } from '../../src/battle/fight/heroBuffs/boosts';
import { FIGHT_SCALE, MAP_COL } from '../../src/battle/state/BattleConst';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState, HeroObjBuffType } from '../../src/battle/state/BattleEnums';
import { BattleEventType } from '../../src/battle/state/BattleEvents';
import { EventCtrl } from '../../src/core/base/EventCtrl';
import { BattleRun, playOut } from '../support/battle';
import { playing } from '../support/playing';

test('a fight that is due during a pause begins after it', async () => {
  const game = await playing();
  const run = new BattleRun({ stage: 5 });
  const { battleInfo } = BattleData.Inst();
  await playOut(run, { until: () => run.scene?.Root.scaleX === FIGHT_SCALE });
  EventCtrl.Inst().emit(BattleEventType.Pause, true);
  await game.wait(5);
  expect(battleInfo.battleState).toBe(BattleState.SanXiao);
  EventCtrl.Inst().emit(BattleEventType.Pause, false);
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
  taken.AddBuff({ buffType: HeroObjBuffType.WaitDie, time: Infinity });

  scene.waves.Clear();
  scene.dynamic.DieMonster();
  // The control that struck the last zombie goes on after the round has ended.
  glad.AddBuff(H_ShiXueBuff.CrateData(Infinity, 1));
  await game.until(() => scene.board.acceptsMove, 'the next round');
  expect(scene.board.all((hero) => hero.node.active)).toHaveLength(MAP_COL * scene.battleBG.Row);
  expect([glad.HasBuff(HeroObjBuffType.ShiXue), glad.LocalAttriBuff.harmScale]).toEqual([false, 0]);
});
