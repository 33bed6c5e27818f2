/*
 * Plays the daily tasks, the challenges and their chests through a test client, and compares what
 * the player sees with what `TaskData` holds. Every test makes its own client, moves the game by
 * requests, commands and taps, and lets some time pass before it reads the shared data, because
 * answers come later than requests. Many expected values are worked out from the rows of
 * `daily_mission`, so they follow a change of that table. Two tests rewrite those shared rows and
 * put them back through `onTestFinished`; otherwise later tests would run on the changed rules.
 */
import { PB_CSHeroReq } from '#proto';
import { expect, onTestFinished, test, vi } from 'vitest';
import { daily_mission } from '../../config/daily_mission';
import { Deed } from '../../config/deeds';
import { ItemId, pieceOf } from '../../config/ids';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState } from '../../src/battle/state/BattleEnums';
import { SceneType } from '../../src/core/enums/Battle';
import { HeroReqType } from '../../src/core/enums/Heroes';
import { Notice } from '../../src/core/enums/Notice';
import { AdType } from '../../src/core/enums/Role';
import { watchAdvert } from '../../src/core/host/watchAdvert';
import { RoleCtrl } from '../../src/core/model/RoleCtrl';
import { NetManager } from '../../src/core/net/NetManager';
import { Language } from '../../src/core/text/Language';
import { Input } from '../../src/engine/Input';
import { ActivityCombatCtrl } from '../../src/features/combat/ActivityCombatCtrl';
import { MainFBCtrl } from '../../src/features/mainline/MainFBCtrl';
import { ShopCtrl } from '../../src/features/shop/ShopCtrl';
import { isPassTask } from '../../src/features/task/TaskConfig';
import { TaskCtrl } from '../../src/features/task/TaskCtrl';
import { isTaskClaimable, isTaskDone, TaskData, type TaskEntry } from '../../src/features/task/TaskData';
import { BattleRun, playOut } from '../../tools/play/BattleRun';
import { Client, hours } from '../support/client';
import { command } from '../support/command';
import { playing, playingLate } from '../support/playing';
import { diamonds } from '../support/shopper';
import { atHome, overhear, report, settle, shown, tapInto } from '../support/tester';

/**
 * These are the config's own objects, not copies: writing to a row here changes it for everything
 * that imports the table.
 */
const ROWS = daily_mission.missions;
/**
 * Gives the first match only. Type 0 is what `entryOf` looks up among the daily tasks; the
 * midnight test passes 1 to reach the challenge with the same deed.
 */
const rowOf = (deed: Deed, type = 0) => ROWS.find((row) => row.condition_type === deed && row.task_type === type);
/**
 * Reads the list anew on each call, so calls before and after an action can be compared. It gives
 * undefined when the task is not listed today, hence the `?.` at the callers.
 */
const entryOf = (deed: Deed) =>
  TaskData.Inst()
    .GetTaskDailyShowList()
    .find(({ co }) => co.task_id === rowOf(deed)?.task_id);

/** The ids of the tasks that are announced from now on. */
function announced(): number[] {
  // The array is returned empty and goes on filling as the setter is called, so this must run
  // before the deeds. While the spy stands, the real setter does not run. A call without a row is
  // noted as 0.
  const ids: number[] = [];
  vi.spyOn(TaskData.Inst(), 'TopInfo', 'set').mockImplementation((row) => void ids.push(row?.task_id ?? 0));
  return ids;
}

/** Does, through the game's own requests, enough of everything that a task can ask for. */
async function playADay(game: Client): Promise<void> {
  // Sent four times below. Where a task adds its counts up, that makes 4 × 1000 = 4000 kills.
  const fought = {
    battleResult: 1,
    battleRound: 10,
    killMonster: 1000,
    killBoss: 10,
    compNum: 100,
    comboNum: 5,
    boxNum: 2,
  };
  for (let i = 0; i < 4; i++) await report(game, SceneType.Main, 40, fought);
  for (let hero = 1; hero <= 30; hero++) {
    // The pieces go into the bag before the request to raise the hero, which is sent right after
    // them.
    command('additem', pieceOf(hero), 5000);
    NetManager.Inst().SendProtoBuf(PB_CSHeroReq.create({ reqType: HeroReqType.HERO_UP, paramList: [hero] }));
  }
  ActivityCombatCtrl.Inst().SendGrowPassReward(SceneType.Coin, 1, 2);
  command('gmmainfb', 0, hours(2));
  await game.wait(0.2);
  MainFBCtrl.Inst().SendMainFBOperFetchTime();
  ShopCtrl.Inst().SendShopBoxReqOpen(0);
  for (const kind of [AdType.energy_buy, AdType.main_ad]) RoleCtrl.Inst().ReqAdverReward(kind);
  // Waits for the answers to all of the above, so that callers can read the task data at once.
  await settle(game);
}

test('every kind of task is finished by playing, and announced once', async () => {
  const game = await playingLate();
  // The spy has to be in place before the first deed, or early announcements would be missing from
  // the list.
  const told = announced();
  await playADay(game);
  const data = TaskData.Inst();
  const all = [...data.GetTaskDailyShowList(), ...data.GetTaskChallengeShowList()];
  // The late-game role has passed stage 40.
  const open = all.filter((task) => !isTaskDone(task)).map(({ co }) => [co.condition_type, co.pram]);
  // The reports are all for stage 40, so the tasks for stages 50, 80 and 100 must stay open, and
  // no others. The comparison also fixes their order in the list.
  expect(open).toEqual([50, 80, 100].map((stage) => [Deed.MainStage, stage]));
  // Login and stage tasks are left out because their goals were already met when the spy was set,
  // so nothing announces them during the day.
  const doneToday = all.filter(
    (task) => isTaskClaimable(task) && ![Deed.Login, Deed.MainStage].includes(task.co.condition_type),
  );
  // Both sides are sorted the same way, since the order of announcements does not matter. A task
  // announced twice would make the first list longer and fail the test.
  expect([...told].sort()).toEqual(doneToday.map(({ co }) => co.task_id).sort());
});

test('tasks and their chest are paid once, and the red dot goes with the last of them', async () => {
  const game = await atHome(await playingLate());
  command('gmsettask');
  await game.wait(0.2);
  expect(game.redDot('BtnTask')).toBe(true);
  await tapInto(game, 'BtnTask', 'TaskView');
  const before = diamonds();
  // The row to tap is searched for again after every claim, because a claim can change the order
  // of the list. `entries` must give the list of the tab that `panel` opens, as its positions are
  // used for the rows on screen. The rewards window is closed before the next tap.
  const claimAll = async (panel: number, entries: () => TaskEntry[]): Promise<void> => {
    await game.tap(`Board/TabList/${panel}`);
    while (entries().some(isTaskClaimable)) {
      await game.tap(`ShowList/${entries().findIndex(isTaskClaimable)}/BtnGet`);
      await game.closeRewards();
    }
  };
  await claimAll(0, () => TaskData.Inst().GetTaskDailyShowList());
  // The chest is claimed while the daily tab is still open, after all of its tasks have been paid.
  await game.tap('TaskItemAll/BtnGet');
  await game.closeRewards();
  await claimAll(1, () => TaskData.Inst().GetTaskChallengeShowList());
  expect(game.redDot('BtnTask')).toBe(false);

  // Listening starts after the rightful claims. The three requests must then be refused in this
  // order: a task already paid, a goal not reached, and a pass task that the player does not own.
  // The fetch request takes a row's position in the config.
  const told = overhear();
  TaskCtrl.Inst().SendDailyTaskReqFetch(1);
  TaskCtrl.Inst().SendDailyTaskReqTaskNum();
  TaskCtrl.Inst().SendDailyTaskReqFetch(ROWS.findIndex(isPassTask));
  await game.wait(0.2);
  expect(told).toEqual([Notice.Claimed, Notice.NotReached, Notice.NotOwned].map((why) => Language.ErrorInfo[why]));
  // The full pay is the rewards of every row that is neither spare nor a pass task, plus those of
  // the chest. As the diamonds are counted after the refused requests, a second payment would show
  // up in the difference.
  const paid = [
    ...ROWS.filter((row) => !row.is_spare && !isPassTask(row)).flatMap((row) => row.missions),
    ...(daily_mission.other[0]?.mission_fin ?? []),
  ];
  expect(diamonds() - before).toBe(
    paid.reduce((sum, { item_id, num }) => sum + (item_id === ItemId.Diamond ? num : 0), 0),
  );
});

test('the chests say how many adverts and how many tasks open them', async () => {
  const game = await playingLate({ language: 2 });
  const { ad_tnum, mission_fin_num } = daily_mission.other[0] ?? {};
  for (const [chest, number] of Object.entries({ TaskItemAd: ad_tnum, TaskItemAll: mission_fin_num })) {
    await game.open('TaskView');
    await tapInto(game, `${chest}/BtnGet`, 'TaskTreasureBoxView');
    // The spaces around the number matter: without them a text with 13 would pass for 3.
    expect(game.see('TipsShow').text).toContain(` ${number} `);
    game.views.CloseView('TaskTreasureBoxView');
  }
});

test('at midnight the open window shows new daily tasks, and the challenges stay', async () => {
  // Twenty seconds before midnight leaves time to claim a task on the old day; the wait of 25
  // seconds below then crosses into the new one.
  const game = await playingLate({ at: '2027-03-01 23:59:40' });
  await report(game, SceneType.Main, 40, { battleRound: 1, killMonster: 150 });
  await game.open('TaskView');
  await game.wait(0.5);
  await game.tap('ShowList/0/BtnGet');
  await game.closeRewards();
  expect([entryOf(Deed.Login)?.info.isFetch, entryOf(Deed.Kill)?.info.num]).toEqual([1, 150]);

  await game.wait(25);
  expect([entryOf(Deed.Login)?.info.isFetch, entryOf(Deed.Kill)?.info.num]).toEqual([0, 0]);
  // The new login task can be claimed at once, as the player is online, while the second row has
  // nothing to claim yet.
  expect([game.see('ShowList/0/BtnGet').visible, game.see('ShowList/1/BtnGet').visible]).toEqual([true, false]);
  // The countdown has started again from a full day. A few seconds past midnight it shows about
  // 23:59:54, and the pattern allows for up to ten seconds.
  expect(game.see('TimeShow').text).toMatch(/23:59:5\d/);
  // The challenge is looked up by id in the full list, since `entryOf` searches the daily tasks
  // only. Its 150 kills from before midnight must still be there.
  expect(TaskData.Inst().InfoTaskList.find(({ taskId }) => taskId === rowOf(Deed.Kill, 1)?.task_id)?.num).toBe(150);
});

test('an advert swaps a task for a spare one, and counts for the task that asks for adverts', async () => {
  const game = await playingLate();
  await game.open('TaskView');
  await game.wait(0.5);
  const swapped = TaskData.Inst().GetTaskDailyShowList()[1];
  await game.tap('ShowList/1/BtnFlush');
  await game.wait(0.5);
  // The slot's `index` outlives the swap while its task changes, so the new task is found by index
  // and not by its id or its place on screen.
  const now = TaskData.Inst()
    .GetTaskDailyShowList()
    .find(({ index }) => index === swapped?.index);
  expect([now?.co.is_spare, entryOf(Deed.Advert)?.info.num, TaskData.Inst().InfoAdNum]).toEqual([1, 1, 1]);
});

test('a task that an advert swaps in is never done already', async () => {
  const spare = ROWS.filter((row) => row.is_spare);
  // Goals and deeds are both noted before the loop overwrites them, so that the rows can be
  // restored by position.
  const targets = spare.map((row) => row.pram);
  // One battle now does all that a spare task can ask for.
  const deeds = spare.map((row) => row.condition_type);
  for (const row of spare) Object.assign(row, { condition_type: Deed.MainBattle, pram: 1 });
  onTestFinished(() => spare.forEach((row, i) => Object.assign(row, { condition_type: deeds[i], pram: targets[i] })));
  const game = await playingLate();
  // The battle comes before the swap. Whichever spare row is then drawn, its goal of one battle
  // has been met already, yet its count must start at 0.
  await report(game, SceneType.Main, 40, { battleResult: 1, battleRound: 10 });
  // If the task is not listed, -1 finds no entry below and the last check fails, so the test
  // cannot pass by accident.
  const index = entryOf(Deed.OpenBox)?.index ?? -1;
  watchAdvert(AdType.task_flush, index);
  await settle(game);
  const { taskId, num } = TaskData.Inst().InfoTaskList[index] ?? {};
  expect([spare.some((row) => row.task_id === taskId), num]).toEqual([true, 0]);
});

test('taps go through the toast of a finished task', async () => {
  const game = await atHome(await playingLate());
  const [row] = ROWS;
  // Setting `TopInfo` by hand brings up the toast without having to finish a task.
  if (row) TaskData.Inst().TopInfo = row;
  await game.wait(1);
  const toast = game.see('TaskItem');
  expect(game.see('TaskItem/Body').alpha).toBe(1);
  for (let x = 10; x < toast.width; x += 40) {
    const at = toast.toWorld(x, toast.height / 2);
    // The tap may land on a child of the toast, so the whole chain of parents is walked. Finding
    // nothing at a point is fine too.
    for (let node = Input.I.pick(at.x, at.y); node; node = node.parent) expect(node).not.toBe(toast.node);
  }
});

test('the toast of a finished task covers neither “Continue” after a battle, nor “Battle” and the purses on the home screen', async () => {
  const game = await atHome(await playingLate({ screen: [780, 1688] }));
  BattleCtrl.Inst().EnterBattle(1);
  await game.until(() => BattleCtrl.Inst().GetBattleScene()?.isLoaded === true, 'the battle begins');
  BattleData.Inst().battleInfo.SetBattleState(BattleState.Win);
  BattleCtrl.Inst().FightEnd();
  await shown(game, 'BattleFinishView');
  // The battle itself may have finished some.
  await game.wait(5);
  const [row] = ROWS;
  if (row) TaskData.Inst().TopInfo = row;
  // Compares heights only: the two overlap when each begins above the other's lower edge. A toast
  // from 100 to 150 does not cover a button that begins at 150. The check on alpha comes first,
  // because a faded toast would make “not covered” mean nothing.
  const covers = (button: string): boolean => {
    expect(game.see('TaskItem/Body').alpha).toBeGreaterThan(0.9);
    const [toast, below] = [game.see('TaskItem'), game.see(button)];
    const [top, edge] = [toast.toRoot().y, below.toRoot().y];
    return top < edge + below.height && edge < top + toast.height;
  };
  await game.wait(0.5);
  expect(covers('ContinueBtn')).toBe(false);
  await game.tap('ContinueBtn');
  await game.wait(0.5);
  // The name is compared along with the result so that a failure tells which button was covered.
  for (const one of ['BtnStart', 'GoldShow']) expect([one, covers(one)]).toEqual([one, false]);
});

test('the spare tasks are finished by a few battles that are really fought, and a raised hero', async () => {
  // Adverts bring in only three a day, and by chance: here all are listed from the start.
  const spare = ROWS.filter((row) => row.is_spare);
  // The rows are changed before the client is made, so that its task list is built with them.
  for (const row of spare) row.is_spare = 0;
  onTestFinished(() => spare.forEach((row) => (row.is_spare = 1)));
  const game = await atHome(await playingLate());
  const open = (): number[] => {
    const done = TaskData.Inst().GetTaskDailyShowList().filter(isTaskDone);
    return spare.filter((row) => !done.some(({ co }) => co.task_id === row.task_id)).map((row) => row.condition_type);
  };
  // Nothing may be done at the start, or the empty list at the end would prove less.
  expect(open()).toHaveLength(spare.length);

  command('additem', pieceOf(1), 5000);
  NetManager.Inst().SendProtoBuf(PB_CSHeroReq.create({ reqType: HeroReqType.HERO_UP, paramList: [1] }));
  await settle(game);
  // Stops as soon as all are done and gives up after eight battles; the final check then names the
  // deeds still open. A fixed seed for each battle lets a failure be repeated.
  for (let seed = 1; seed <= 8 && open().length > 0; seed++) {
    await playOut(new BattleRun({ seed, begin: () => BattleCtrl.Inst().EnterBattle(2, SceneType.Main) }));
    // The battle is left only once its report is there, and the next begins only after the player
    // is home and the answers are in.
    await game.until(() => BattleData.Inst().finishInfo !== undefined, 'the report arrives');
    BattleCtrl.Inst().ExitBattle();
    await game.until(() => game.views.IsOpened('MainView'), 'the player is home');
    await settle(game);
  }
  expect(open()).toEqual([]);
});

test('a beginner hears of no task until they are open, and then finds what was done before', async () => {
  const game = await playing();
  const told = announced();
  for (const stage of [1, 2]) {
    // Checked before each of the two battles, at which point nothing may be listed or announced.
    // The levels set are 1 and then 3, and after the second round the tasks are open.
    expect([told, TaskData.Inst().InfoTaskList]).toEqual([[], []]);
    command('setrolelevel', stage * 2 - 1);
    await report(game, SceneType.Main, stage, { battleResult: 1, battleRound: 30, killMonster: 10 });
  }
  // Both battles count, also the one fought while the list was empty: 2 battles and 10 + 10 = 20
  // kills.
  expect([entryOf(Deed.MainBattle)?.info.num, entryOf(Deed.Kill)?.info.num]).toEqual([2, 20]);
});
