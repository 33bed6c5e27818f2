/*
 * Runs one hero on a simulated field and reads back what a player would see: the bar that fills
 * while a skill rests, and the speed at which the figure animates. Both tests act on shared
 * singletons such as the node pools and the running battle, so each builds its own field first.
 */
import { expect, test } from 'vitest';
import { BattleProgressBar } from '../../../src/battle/fight/BattleProgressBar';
import { H_TimeProgressBuff } from '../../../src/battle/fight/heroBuffs/H_TimeProgressBuff';
import { BattleEventType } from '../../../src/battle/state/BattleEvents';
import { RunningBattle } from '../../../src/battle/state/RunningBattle';
import { EventCtrl } from '../../../src/core/base/EventCtrl';
import { NodePools } from '../../../src/core/pool/NodePools';
import type { Node } from '../../../src/engine/Node';
import { Picture } from '../../../src/engine/Picture';
import { Templates } from '../../../src/engine/Templates';
import { field, wait } from '../../../tools/play/fightField';

test('a bar above a hero fills while its skill rests, and is gone then', async () => {
  const there = field();
  const hero = there.hero();
  NodePools.Inst().load = () => Promise.resolve(() => Templates.I.make('battle/ProgressBar') as Node);
  hero.AddBuff(H_TimeProgressBuff.Create(2));
  // The pool delivers the bar through a promise, so pending promise callbacks have to run before
  // it can be found.
  await new Promise((done) => setImmediate(done));
  const bar = () => there.root.getBelow(BattleProgressBar);
  const filled = () => bar()?.img?.get(Picture)?.fill;
  // A bar that was used before is still full, and stands nowhere yet.
  for (const rest of ['first', 'second']) {
    if (rest === 'second') hero.AddBuff(H_TimeProgressBuff.Create(2));
    expect(bar()?.node.alpha, `${rest} rest`).toBe(0);
    wait(0.04);
    expect([filled(), bar()?.node.alpha, bar()?.node.worldY]).toEqual([0, 1, hero.node.worldY + 35]);
    wait(1);
    // 1.04 of the 2 seconds have passed, so the fill is about 0.52, within the 0.05 that one digit
    // allows.
    expect(filled()).toBeCloseTo(0.5, 1);
    wait(1.2);
    expect(bar()).toBeUndefined();
  }
});

test('figures keep pace with the battle, and only there', () => {
  const there = field();
  there.data.battleInfo.globalTimeScaleShow = 3;
  const hero = there.hero();
  // The expected speeds fit (1 + scale) / 2: 3 gives 2, and 2 gives 1.5.
  expect(hero.look.Anima.timeScale).toBe(2);
  there.data.battleInfo.globalTimeScaleShow = 2;
  EventCtrl.Inst().emit(BattleEventType.Speed, 2);
  expect(hero.look.Anima.timeScale).toBe(1.5);
  RunningBattle.Inst().battleScene = undefined;
  EventCtrl.Inst().emit(BattleEventType.Speed, 2);
  expect(hero.look.Anima.timeScale).toBe(1);
});
