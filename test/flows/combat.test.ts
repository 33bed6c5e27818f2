/*
 * Fights, sweeps and claims in the daily dungeons, the rush, home defence and the daily challenge,
 * with a look at what the player is paid and which red dots stay lit. Some tests play a battle to
 * its end with BattleRun and playOut; others hand the server a finished result through report,
 * which is quicker and lets them pick the numbers. Stocks are read before and after, so the checks
 * rest on differences and not on what the account started with. The wall clock matters throughout,
 * since weekday and midnight decide what is open and what begins anew.
 */
import { expect, test } from 'vitest';
import { Barrier_info } from '../../config/Barrier_info';
import { HEROES } from '../../config/hero/roster';
import { pieceOf } from '../../config/ids';
import { BattleData } from '../../src/battle/state/BattleData';
import { ACTIVITY_TYPE } from '../../src/core/enums/Activity';
import { SceneType } from '../../src/core/enums/Battle';
import { CommonId } from '../../src/core/enums/Items';
import { Notice } from '../../src/core/enums/Notice';
import { Arrival } from '../../src/core/login/Arrival';
import { Mod } from '../../src/core/mod/Mod';
import { Item } from '../../src/core/model/Item';
import { RemindCtrl } from '../../src/core/remind/RemindCtrl';
import { Language } from '../../src/core/text/Language';
import { Time } from '../../src/engine/Time';
import { ActivityData } from '../../src/features/activity/ActivityData';
import { ActivityCombatCtrl } from '../../src/features/combat/ActivityCombatCtrl';
import { ActivityCombatData, DungeonType } from '../../src/features/combat/ActivityCombatData';
import { DefenseHomeCtrl } from '../../src/features/combat/DefenseHomeCtrl';
import { MainFBData } from '../../src/features/mainline/MainFBData';
import { TabPlace } from '../../src/features/menu/MainData';
import { BattleRun, playOut } from '../../tools/play/BattleRun';
import { Client, minutes } from '../support/client';
import { playing, playingLate, type PlayingOptions } from '../support/playing';
import { atHome, childOf, overhear, report, settle, tapInto } from '../support/tester';

// The first of March 2027 is a Monday: the gold dungeon is open, the one for pieces is not.

const held = (id: CommonId): number => Item.GetNum(id);
/**
 * The number is read from the reminder controller by key, so it can be checked while the view that
 * would draw the dot is closed.
 */
const red = (key: number): number => RemindCtrl.Inst().GetRemindNum(key);

/**
 * The options reach playingLate unchanged, so a test can set its own date. Without one, the
 * dungeons stand as on the Monday named above.
 */
async function atTheTab(options: PlayingOptions = {}): Promise<Client> {
  const game = await atHome(await playingLate(options));
  await tapInto(game, childOf(game, 'MainMenu', 'List', TabPlace.Activity), 'ActivityCombatView');
  return game;
}

test('a gold level is won, pays its first clear, opens the next one, and can then be swept', async () => {
  const game = await atTheTab();
  await tapInto(game, 'List/0/BtnOpen', 'ActivityCombatDifficultyView');
  // Level 6 is the furthest one open: there is no button to the right, and it can't be swept
  // before it is won.
  expect([game.see('DifficultyNum').text, game.see('BtnRight').visible]).toEqual(['6', false]);
  expect(game.see('BtnMopUp').node.activeInScene).toBe(false);
  // Rows count from 0, so index 5 is level 6.
  const row = Barrier_info.Gold_info[5];
  const gold = row?.win[0]?.num ?? 0;
  const before = held(CommonId.Gold);

  const run = new BattleRun({ level: 15, begin: () => game.see('BtnStart').click() });
  await playOut(run);
  await game.until(() => game.views.IsOpened('BattleFinishView'), 'the report comes');
  // The win pays the level's gold and the first clear pays as much again. With 1000 in the row,
  // the stock would grow by 2000.
  expect([run.won, held(CommonId.Gold) - before]).toEqual([true, 2 * gold]);
  await game.wait(4);
  await game.tap('ContinueBtn');
  await game.until(() => game.views.IsOpened('MainView'), 'the player is home');
  await settle(game);

  await tapInto(game, childOf(game, 'MainMenu', 'List', TabPlace.Activity), 'ActivityCombatView');
  await tapInto(game, 'List/0/BtnOpen', 'ActivityCombatDifficultyView');
  expect(game.see('DifficultyNum').text).toBe('7');
  // The view now opens on level 7, which is not cleared, so the test steps back to 6 to find the
  // sweep button.
  await game.tap('BtnLeft');
  await tapInto(game, 'BtnMopUp', 'ActivityCombatMopUpView');
  await game.tap('BtnMax');
  // One of the day's two fights is left.
  expect(game.see('Num').text).toBe('1');
  const energy = held(CommonId.Energy);
  await game.tap('BtnMopUp');
  await game.closeRewards();
  // The sweep adds the gold once, without the extra for a first clear, which makes three times the
  // row's sum since the start. It costs 5 energy.
  expect([held(CommonId.Gold) - before, energy - held(CommonId.Energy)]).toEqual([3 * gold, 5]);

  const told = overhear();
  // The fight and the sweep have used up both of the day's turns, so the start button only brings
  // the notice.
  await game.tap('BtnStart');
  expect(told).toEqual([Language.ActivityCombat.countNotHasTip]);
});

// The requests go past the view, which would not offer them, to show that the server checks for
// itself. The columns are dungeon, level, count and the expected refusal; the energy must stay
// untouched.
test.each([
  ['a level that is not cleared', SceneType.Coin, 6, 1, Notice.NotReached],
  ['more often than the day allows', SceneType.Coin, 1, 3, Notice.NoneLeftToday],
  ['a count below 1', SceneType.Coin, 1, -2, Notice.Impossible],
  ['a dungeon that is closed today', SceneType.Fragment, 1, 1, Notice.NotOpen],
] as const)('the server sweeps not: %s', async (_, scene, level, count, why) => {
  const game = await playingLate();
  const told = overhear();
  const energy = held(CommonId.Energy);
  ActivityCombatCtrl.Inst().SendGrowPassReward(scene, level, count);
  await game.wait(0.2);
  expect([told, held(CommonId.Energy)]).toEqual([[Language.ErrorInfo[why]], energy]);
});

test('the posters follow the weekday past midnight, and on Sunday both dungeons are open', async () => {
  // Ten seconds before the end of a Saturday, when gold is shut and pieces are open. The view
  // stays open across midnight, so the posters have to change without being opened again.
  const game = await atTheTab({ at: '2027-03-06 23:59:50' });
  const shut = (): boolean[] => [0, 1].map((at) => game.see(`List/${at}/NotOpen`).visible);
  expect(shut()).toEqual([true, false]);
  await game.wait(15);
  expect(shut()).toEqual([false, false]);
});

test('the tab calls once a day, and again when a chest of the rush waits, which is paid once', async () => {
  const game = await atHome(await playingLate());
  expect(red(Mod.ActivityCombat.View)).toBe(1);
  await tapInto(game, childOf(game, 'MainMenu', 'List', TabPlace.Activity), 'ActivityCombatView');
  // Opening the tab is enough to put out the day's call. Later the dot belongs to the rush alone,
  // in the third place of the list.
  expect(red(Mod.ActivityCombat.View)).toBe(0);

  await report(game, SceneType.RunRunRun, 1, { killMonster: 500, battleRound: 1 });
  expect([0, 1, 2].map((at) => game.redDot(`List/${at}`))).toEqual([false, false, true]);
  await tapInto(game, 'List/2/BtnOpen', 'ZombieView');
  // One report has used one of three fights, hence the 2 that are left.
  expect([game.see('Num').text, game.see('Time').text]).toEqual(['500', `${Language.ActivityCombat.surplusNum1}2`]);
  const gold = held(CommonId.Gold);
  await game.tap('ButtonBox1');
  await game.closeRewards();
  // The second claim goes straight to the server, and the tap after it opens the list of rewards
  // instead of paying. The gold at the end, 3000, is that of a single payment.
  ActivityCombatCtrl.Inst().SendMission(0);
  await tapInto(game, 'ButtonBox1', 'MainTaskRewardView');
  expect([held(CommonId.Gold) - gold, game.redDot('ButtonBox1')]).toEqual([3000, false]);
});

test('the rush counts three fights a day, and begins anew with each period, without a day off', async () => {
  const game = await playingLate({ at: '2027-03-15 23:59' });
  const data = ActivityCombatData.Inst();
  // Four reports of 100 kills give 300, not 400: the fourth is beyond the day's three fights and
  // adds nothing.
  for (let i = 0; i < 4; i++) await report(game, SceneType.RunRunRun, 1, { killMonster: 100 });
  expect([data.ZombieInfoKillNum, data.getZombieFightNum()]).toEqual([300, 0]);
  // From 23:59, 1.2 minutes lead to about twelve seconds past midnight. Kills and fights start
  // over there, while both activities must still be open.
  await game.wait(minutes(1.2));
  expect([data.ZombieInfoKillNum, data.getZombieFightNum()]).toEqual([0, 3]);
  expect(
    [ACTIVITY_TYPE.ZombieGoGoGo, ACTIVITY_TYPE.DefenseHome].map((type) => ActivityData.Inst().IsOpen(type)),
  ).toEqual([true, true]);
});

test('the days of home defence add up to chests', async () => {
  const game = await playingLate();
  // The rounds of separate fights are added up, 18 and 12 to 30, instead of the best one counting.
  for (const battleRound of [18, 12]) await report(game, SceneType.Defense, 1, { battleRound });
  await game.open('DefenseHomeView');
  await game.wait(0.5);
  expect([game.see('Num').text, red(Mod.ActivityCombat.Defense)]).toEqual(['30', 1]);
  const diamonds = held(CommonId.Diamond);
  for (const at of [0, 1]) {
    await game.tap(`BoxList/${at}`);
    await game.closeRewards();
  }
  // The third chest is not earned with 30, so this claim must leave the sum at the 50 diamonds of
  // the first two.
  DefenseHomeCtrl.Inst().SendClaim(2);
  await game.wait(0.2);
  expect([held(CommonId.Diamond) - diamonds, red(Mod.ActivityCombat.Defense)]).toEqual([50, 0]);
});

test('the notice of the rush comes once a day, and leads to the tab', async () => {
  const game = await atHome(await playingLate());
  // Asked before the notice has been shown, this is true; after the way to the tab the same
  // question gives false.
  expect(Arrival.Inst().RushNotice()).toBe(true);
  await game.wait(1);
  await tapInto(game, 'BtnSkip', 'ActivityCombatView');
  expect(Arrival.Inst().RushNotice()).toBe(false);
});

test('the daily challenge explains its boss, rules and missions, and pays a mission that is done', async () => {
  const game = await playingLate();
  await game.open('EverydayChallengeView');
  await game.wait(0.5);
  const boss = MainFBData.Inst().CfgDailyChallengeDataChallengeBossInfo();
  for (const [button, view, text] of [
    ['BtnTips', 'MainChallengeBossView', 'List/0/DescShow'],
    ['CellBg1', 'MainChallengeAttrView', 'DescShow'],
    ['BtnReward1', 'MainChallengeRewardView', 'TitleShow'],
  ] as const) {
    await tapInto(game, `Content/${button}`, view);
    // At least four characters and no opening brace: a text whose placeholder was not filled in
    // would still hold one and fail.
    expect(game.see(text).text).toMatch(/^[^{]{4,}$/);
    // A tap on this spot closes the window, which has to be gone before the next button is tapped.
    await game.tapAt(400, 1500);
    await game.wait(0.4);
    expect(game.views.IsOpen(view)).toBe(false);
  }
  await report(game, SceneType.DayChallenge, boss?.barrier_id ?? 0, { battleResult: 1, battleRound: 30, compNum: 999 });
  expect(game.redDot('Content/BtnReward1')).toBe(true);
  await tapInto(game, 'Content/BtnReward1', 'RewardGetView');
  expect(game.redDot('Content/BtnReward1')).toBe(false);
});

test.each([
  { ends: '00:40', gold: 4000, diamonds: 50 },
  { ends: '01:10', gold: 0, diamonds: 0 },
])('a challenge begun before midnight and won at $ends pays $gold gold', async ({ ends, gold, diamonds }) => {
  const game = await playingLate({ at: '2027-03-01 23:50' });
  const data = MainFBData.Inst();
  // Read before the clock is moved, so that the report names the boss of 1 March although it
  // arrives on the 2nd.
  const boss = data.CfgDailyChallengeDataChallengeBossInfo();
  const before = [held(CommonId.Gold), held(CommonId.Diamond)];
  // The jump leaves the fight 50 or 80 minutes old. The first still counts for the day on which it
  // began, the second comes too late and pays nothing.
  Time.I.setWall(new Date(`2027-03-02 ${ends}`).getTime());
  // The result is reported twice, and the sums in the table cover both reports together.
  for (const _again of [1, 2])
    await report(game, SceneType.DayChallenge, boss?.barrier_id ?? 0, { battleResult: 1, battleRound: 30 });
  expect([held(CommonId.Gold) - (before[0] ?? 0), held(CommonId.Diamond) - (before[1] ?? 0)]).toEqual([gold, diamonds]);
  // Today's has another boss, and begins anew.
  expect([data.DailyChallengeInfoBossSeq === boss?.seq, data.DailyChallengeInfoBattleRound]).toEqual([false, 0]);
});

test('a rush is fought, and its kills count', async () => {
  const game = await playingLate();
  const data = ActivityCombatData.Inst();
  await game.open('ZombieView');
  await game.wait(0.5);
  await playOut(new BattleRun({ level: 4, begin: () => game.see('BtnStart').click() }));
  await game.until(() => data.getZombieFightNum() === 2, 'the server has counted it');
  expect(data.ZombieInfoKillNum).toBe(BattleData.Inst().battleInfo.kill_monster);
  // Without a lower bound, the equality above would also hold for two zeros.
  expect(data.ZombieInfoKillNum).toBeGreaterThan(30);
});

test('the first level of the dungeon for pieces is won by a beginner’s heroes, and pays pieces of real heroes', async () => {
  const game = await playing({ at: '2027-03-02 12:00' });
  // The main stages are reported as won in order, 1 to 5, to give the account a beginner's
  // progress before the dungeon.
  for (let stage = 1; stage <= 5; stage++)
    await report(game, SceneType.Main, stage, { battleResult: 1, battleRound: 99 });
  // Only pieces of heroes in the roster are summed, so a reward with an unknown hero's pieces
  // would leave the total short of 12.
  const pieces = (): number => HEROES.reduce((sum, { id }) => sum + Item.GetNum(pieceOf(id)), 0);
  const before = pieces();
  const run = new BattleRun({ stage: 1, type: SceneType.Fragment, level: 2 });
  await playOut(run);
  await game.until(() => game.views.IsOpened('BattleFinishView'), 'the report comes');
  expect([run.won, pieces() - before, ActivityCombatData.Inst().GetOpenLevel(DungeonType.Debris)]).toEqual([
    true,
    12,
    2,
  ]);
});
