/*
 * Plays battles through client and server: from the home screen to the reward, through a damaged
 * answer to the result, over a kill and restart, and into the second garden of a stage. BattleRun
 * and playOut make the moves, while the tests read progress from BattleData and BattleCtrl and
 * wait with game.until for what arrives later. Each call of playing starts a client, so whatever
 * must outlive one is passed in from outside.
 */
import { expect, test } from 'vitest';
import { roundsOf } from '../../config/wave/main';
import { MemoryStore } from '../../server/host/Store';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState } from '../../src/battle/state/BattleEnums';
import { CommonId } from '../../src/core/enums/Items';
import { Item } from '../../src/core/model/Item';
import { MemoryStorage } from '../../src/engine/platform/NodePlatform';
import { MainFBData } from '../../src/features/mainline/MainFBData';
import { BattleRun, playOut } from '../../tools/play/BattleRun';
import type { Client } from '../support/client';
import { type Fault, FaultyDoor } from '../support/FaultyDoor';
import { playing } from '../support/playing';
import { serverFor } from '../support/serverFor';

const NOON = '2027-03-01 12:00';

/** As the player does it; the simple one then plays on. */
async function fromHome(game: Client): Promise<BattleRun> {
  await game.open('MainMenu');
  await game.until(() => game.views.IsOpened('MainView'), 'the home screen opens');
  return new BattleRun({ begin: () => game.see('BtnStart').click() });
}

const gold = (): number => Item.GetNum(CommonId.Gold);

test('from the start button to the reward, and home with the next stage open', async () => {
  const game = await playing();
  const before = gold();
  const run = await fromHome(game);
  await playOut(run);
  await game.until(() => BattleData.Inst().finishInfo !== undefined, 'the report arrives');
  expect(run.won).toBe(true);
  const { battleResult, battleRound, battleParam, rewardList } = BattleData.Inst().GetFinishInfo();
  // Stage 1 is reported as won, with all its rounds played and the stage number as the sole
  // parameter.
  expect([battleResult, battleRound, battleParam]).toEqual([1, roundsOf(1), [1]]);
  expect(rewardList.find(({ itemId }) => itemId === CommonId.Gold)?.num).toBeGreaterThan(0);
  expect(gold()).toBeGreaterThan(before);
  BattleCtrl.Inst().ExitBattle();
  await game.until(() => game.views.IsOpened('MainView'), 'the player is home');
  await game.until(() => MainFBData.Inst().SelId === 2, 'the next stage is chosen');
});

/** Wins the first stage while the network does something to the result, and answers what the player has then. */
async function winWith(fault?: Fault): Promise<number> {
  // The gold of different calls is compared, so each one builds its own server and sets it to the
  // same hour.
  const door = new FaultyDoor(serverFor(NOON, undefined, true).handle);
  const game = await playing({ at: NOON, server: door.open });
  const run = await fromHome(game);
  await playOut(run, { until: () => run.step > 60 });
  const { battleInfo } = BattleData.Inst();
  // The win is set by hand once the run is past step 60: with the last round reached and the state
  // at Win, FightEnd has a result to report without the rest being fought.
  battleInfo.roundProgerss = roundsOf(1);
  battleInfo.SetBattleState(BattleState.Win);
  // The fault is set just before FightEnd, so that it meets the sending of the result and not
  // earlier traffic.
  door.next(fault);
  BattleCtrl.Inst().FightEnd();
  await game.wait(4);
  // If BreakLineView has come up after the wait, its button is tapped; otherwise the client has to
  // reach the report by itself.
  if (game.views.IsOpened('BreakLineView')) await game.tap('BtnTautology');
  await game.until(() => BattleData.Inst().finishInfo !== undefined, 'the report arrives');
  BattleCtrl.Inst().ExitBattle();
  await game.until(() => game.views.IsOpened('MainView'), 'the player is home');
  return gold();
}

test('a lost, doubled, late or broken answer to a result pays once, and the player gets home', async () => {
  const plain = await winWith();
  for (const fault of ['lostRequest', 'lostAnswer', 'double', 'late', 'cut', 'errorPage'] as const)
    expect([fault, await winWith(fault)]).toEqual([fault, plain]);
});

/** When the client is killed, and whether it then goes on with the board or the fight. */
const KILLS = {
  'at the board': (run: BattleRun) => info().roundProgerss === 4 && info().GetUseStep() > 2 && run.step > 0,
  'in the fight': () => info().roundProgerss === 3 && info().battleState === BattleState.Figth,
};
const info = () => BattleData.Inst().battleInfo;

test.each(Object.entries(KILLS))('killed %s, a battle goes on as it was saved', async (_, killed) => {
  // Both stores are shared by the two calls of playing, so what the first client saved is there
  // for the second.
  const [data, storage] = [new MemoryStore(), new MemoryStorage()];
  await playing({ data, storage });
  const run = new BattleRun({ stage: 3, seed: 2 });
  await playOut(run, { until: () => killed(run) });

  await playing({ data, storage });
  const save = BattleCtrl.Inst().GetSaveData();
  expect(save).toMatchObject({ sceneId: 3 });
  const again = new BattleRun({ stage: 3, save });
  await playOut(again, { until: () => again.step > 5 });
  BattleCtrl.Inst().SaveBattle();
  // The round's report begins anew, and the fight with its opening; everything else is as it was.
  const begun = { reports: [], battleState: BattleState.SanXiao };
  // Both sides get the same reports and battleState, which takes these two fields out of the
  // comparison.
  expect({ ...BattleCtrl.Inst().GetSaveData(), ...begun }).toEqual({ ...save, ...begun });
  // The waves are those of the round.
  expect(again.scene?.GetRoundActionQueue().queue).toEqual(
    again.scene?.dataModel.curRoundGroup.filter(({ monster_num }) => monster_num > 0),
  );
});

test('in a new garden nobody can move or fight before the heroes have come', async () => {
  await playing();
  const run = new BattleRun({ stage: 6 });
  await playOut(run, {
    until() {
      // The base is refilled at each check to keep it from falling before round progress 6, which
      // lies in the second garden (stageIndex 1).
      info().hp = info().maxHp;
      return info().roundProgerss === 6 && info().battleState === BattleState.Figth;
    },
  });
  expect(info().stageIndex).toBe(1);
  expect(info().GetUseStep()).toBeGreaterThan(0);
});
