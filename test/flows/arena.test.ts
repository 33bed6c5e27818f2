/*
 * Plays the arena from the line-up to the rewards, mostly by tapping the client's own screens. The
 * helpers from tools/play set up line-ups and matches and drive a battle up to a chosen moment; a
 * test then changes something there and lets the game's own clock finish the fight. Most outcomes
 * are read through standing, which puts tickets, step, points and counted fights into one row.
 * Tests that reload start a second client on the same MemoryStore, so that what they find there
 * has been saved.
 */
import { expect, test } from 'vitest';
import { EarnedSkin } from '../../config/arena';
import { ItemId } from '../../config/ids';
import { range } from '../../config/row';
import { seasonAt } from '../../server/features/arena/season';
import { MemoryStore } from '../../server/host/Store';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState } from '../../src/battle/state/BattleEnums';
import { ArenaReq } from '../../src/core/enums/Arena';
import { SceneType } from '../../src/core/enums/Battle';
import { ROLE_SETTING_TYPE } from '../../src/core/enums/Role';
import { stageOf } from '../../src/core/mod/FunOpen';
import { Mod } from '../../src/core/mod/Mod';
import { HeroData, HeroRaceType } from '../../src/core/model/HeroData';
import { heroRow } from '../../src/core/model/heroRows';
import { Item } from '../../src/core/model/Item';
import { RoleData } from '../../src/core/model/RoleData';
import { RemindCtrl } from '../../src/core/remind/RemindCtrl';
import { Language } from '../../src/core/text/Language';
import { Format } from '../../src/core/text/TextHelper';
import { Stage } from '../../src/engine/Stage';
import { Time } from '../../src/engine/Time';
import { ArenaPassCtrl } from '../../src/features/passes/arenaPass/ArenaPassCtrl';
import { ArenaCtrl } from '../../src/modes/arena/ArenaCtrl';
import { ArenaData } from '../../src/modes/arena/ArenaData';
import { arenaSides } from '../../src/modes/arena/battle/ArenaBattleScene';
import { ArenaReadHeroBattleArray } from '../../src/modes/arena/ready/ArenaReadHeroBattleArray';
import { GuideCtrl } from '../../src/ui/guide/GuideCtrl';
import { EGLoader } from '../../src/ui/res/EGLoader';
import { ArenaRun, arrange, findMatch, lineUp, type Team, type Until } from '../../tools/play/ArenaRun';
import { playOut, stateHash } from '../../tools/play/BattleRun';
import { living } from '../../tools/play/living';
import type { Client } from '../support/client';
import { closeAll } from '../support/closeAll';
import { command } from '../support/command';
import { type Fault, FaultyDoor } from '../support/FaultyDoor';
import { playing, playingLate } from '../support/playing';
import { serverFor } from '../support/serverFor';
import { overhear, report, tapInto } from '../support/tester';

/**
 * Fetched at each call, so that a test that logs in twice asks the instance of that moment.
 */
const arena = () => ArenaData.Inst();
/**
 * Turns the client's method into the plain function that the helpers for line-ups and matches
 * take.
 */
const until =
  (game: Client): Until =>
  (met, what) =>
    game.until(met, what);
const grid = (game: Client) => game.see('HeroPage/BattleArray', ArenaReadHeroBattleArray);
/**
 * Slot by slot, with 0 where no hero stands.
 */
const placed = (game: Client): number[] => grid(game).lineUp.map(({ heroId }) => heroId);
/** What each day begins with. */
const TICKETS = 5;
/** Tickets that are gone, the step within the first tier, its points, and the fights that were counted. */
const standing = () => [TICKETS - arena().fightItemNum, arena().rankOrder, arena().score, arena().totalFightCount];

/**
 * In arrange the player's own team comes first and the opponent's second, so the order of these
 * two decides who is likely to win.
 */
const STRONG: Team = { heroes: [1, 2, 3, 4, 5, 6], level: 8 };
const WEAK: Team = { heroes: [1, 2], level: 1 };

/** Across the line-up's first row, from one slot to another. */
async function drag(game: Client, from: number, to: number): Promise<void> {
  const slots = grid(game);
  // The middle of a slot in a grid of three columns and six rows: column 0 is at a sixth of the
  // width, column 2 at five sixths, and a twelfth of the height is the middle of the first row.
  // The drag also passes halfway between the two slots.
  const at = (column: number) => slots.toWorld((slots.width * (column + 0.5)) / 3, slots.height / 12);
  await game.drag(at(from), at((from + to) / 2), at(to));
  await game.wait(0.6);
}

async function watch(game: Client): Promise<void> {
  // A fight that hangs ends in an error after some 300 seconds of game time.
  for (let second = 0; !game.views.IsOpened('BattleFinishView'); second++) {
    if (second > 300) throw new Error('The fight has no end.');
    await game.wait(1);
  }
}

test('a hero hops into its bed, whose sign stands while it is free, and lands where it belongs', async () => {
  const game = await playingLate();
  await game.open('ArenaReadyView');
  await game.tap('HeroPage/List/0');
  // The same icon is followed through all the hops below, although its hero is taken off in
  // between.
  const icon = grid(game).GetHero(0)?.viewNode.HeroIcon;
  const signs = () => [0, 1].map((slot) => game.see(`HeroPage/BattleArray/Sign${slot}`).visible);
  await game.wait(1);
  // Measured after the first hop has ended, as the state to which every later one must return.
  const [ground, height] = [icon?.y ?? 0, icon?.scaleY];
  expect([signs(), height]).toEqual([[false, true], 1]);

  // Taken off in the middle of its hop, and put back at once.
  for (let i = 0; i < 3; i++) {
    await game.tap('HeroPage/DownBtn');
    expect(signs()).toEqual([true, true]);
    await game.tap('HeroPage/List/0');
    // Upwards is a smaller y. Waiting for 20 units of height makes sure that the next round takes
    // the hero off in mid-air.
    await game.until(() => (icon?.y ?? 0) < ground - 20, 'it hops');
  }
  await game.wait(1);
  // A hop that was cut short must leave neither an offset nor a stretched picture behind.
  expect([icon?.y, icon?.scaleY, signs()]).toEqual([ground, 1, [false, true]]);
});

test('heroes are placed, swapped and taken off; locking saves them, and then their skills', async () => {
  const data = new MemoryStore();
  const game = await playingLate({ data });
  const told = overhear();
  await game.open('ArenaReadyView');
  await game.tap('HeroPage/OkBtn');
  for (let i = 0; i < 3; i++) await game.tap('HeroPage/List/0');
  const [first, , third] = placed(game);
  // The first drag swaps the outer two of three heroes. The second ends in the slot where it
  // began, which takes the middle one off. So first, second, third becomes third, nobody, first.
  await drag(game, 0, 2);
  await drag(game, 1, 1);
  expect(placed(game).slice(0, 4)).toEqual([third, 0, first, 0]);

  await game.tap('TabList/1');
  await game.tap('HeroPage/UpBtn');
  await game.tap('HeroPage/List/0');
  await game.tap('HeroPage/OkBtn');
  // The line-up is locked by now, so this must not clear it: the 18 heroes are counted afterwards.
  await game.tap('HeroPage/DownBtn');
  const heroes = placed(game);
  // Empty slots are dropped and doubles merge in the set, so 18 means a full grid with no hero in
  // it twice.
  expect(new Set(heroes.filter(Boolean)).size).toBe(18);

  await game.tap('TabList/1');
  for (const cell of [0, 1, 2]) await game.tap(`SkillPage/GourpList/0/List/${cell}/CtrlBtn1`);
  // Three skills were chosen and one is given back, which leaves the 2 of 24 that the counter
  // shows.
  await game.tap('SkillPage/GourpList/0/List/1/CtrlBtn2');
  const skills = [...arena().smdData.selectSkillList].map(({ skill_id }) => skill_id);
  expect(game.see('SkillPage/SelectCount').text).toBe(Format(Language.Arena.SkillCountText, 2, 24));
  await game.tap('SkillPage/OkBtn');
  await game.tap('TabList/0');
  await game.wait(0.3);
  const { tips2, tips3, tips4, tips8, tips9 } = Language.Arena;
  // The order matters, and so does the number: a tip too many fails as well.
  expect(told).toEqual([tips2, tips8, tips4, tips3, tips9]);

  // A fresh login on the same store shows what was really saved, not what the first client still
  // remembers.
  const again = await playingLate({ data });
  await again.open('ArenaReadyView');
  expect([placed(again), arena().GetSkillList()]).toEqual([heroes, skills]);
});

test('every skill that the page offers is one that the server takes', async () => {
  const game = await playingLate();
  await game.open('ArenaReadyView');
  await game.tap('HeroPage/UpBtn');
  await game.tap('HeroPage/OkBtn');
  await game.tap('TabList/1');
  await game.wait(0.3);
  const offered = [...new Set(arena().GetFightSkillPool(arena().GetSelfHeroNode()))];
  expect(offered.length).toBeGreaterThan(48);
  // A player may take 24 skills at once, so the pool goes to the server in portions of that size,
  // the last one perhaps smaller. The choice is set directly, which spares a tap for each skill.
  while (offered.length > 0) {
    const some = offered.splice(0, 24);
    arena().smdData.selectSkillList = new Set(some);
    for (let i = 0; i < 2; i++) await game.tap('SkillPage/OkBtn');
    await game.wait(0.3);
    // Compared as lists: the skills must also come back in the order in which they were sent.
    expect(arena().GetSkillList()).toEqual(some.map(({ skill_id }) => skill_id));
  }
});

/** A player of whom the arena's guides know nothing yet. */
async function newcomer(): Promise<Client> {
  const game = await playingLate();
  // The range includes both ends, so four guides are reset. That has to happen before the hub is
  // opened, where the first of them begins.
  for (const id of range(13, 16)) RoleData.Inst().ChangeRoleSystemSetInfo(ROLE_SETTING_TYPE.SettingGuideStart + id, 0);
  await game.open('GuideView');
  return game;
}

async function follow(game: Client, steps: number): Promise<void> {
  // Each step waits for the finger but taps the same fixed point, wherever the finger is. The
  // number must fit the guide: one step too many waits for a finger that does not come. With 0
  // steps, all that is left is the pause below, in which a guide may begin.
  for (let i = 0; i < steps; i++) {
    await game.until(() => GuideCtrl.Inst().IsGuiding() && game.see('Finger').visible, 'the finger shows');
    await game.wait(0.3);
    await game.tapAt(400, 800);
  }
  await game.wait(0.6);
}

test.each([
  ['the first time', [], 6],
  [
    'who has tried the first skill in the lesson',
    [
      ...['HeroPage/OkBtn', 'TabList/1', 'SkillPage/GourpList/0/List/0/CtrlBtn1', 'SkillPage/OkBtn'],
      ...['SkillPage/OkBtn', 'TabList/0', 'HeroPage/OkBtn'],
    ],
    5,
  ],
])('%s, guides lead from the hub through both pages to the match', async (_, taps, steps) => {
  const game = await newcomer();
  await game.open('ArenaMainView');
  await follow(game, 3);
  expect(game.views.IsOpened('DragGuideView')).toBe(true);
  for (const button of taps) await game.tap(button);
  await drag(game, 0, 1);
  // Who has already tried the first skill is led through one step fewer, hence 5 instead of 6.
  await follow(game, steps);
  expect([arena().heroLength, arena().GetSkillList().length]).toEqual([18, 1]);
  game.views.CloseView('ArenaReadyView');
  await follow(game, 1);
  // The last guide merely points at the match: the tap ends it without opening the search.
  expect([GuideCtrl.Inst().IsGuiding(), game.views.IsOpen('ArenaMatching')]).toEqual([false, false]);
});

test('who leaves without a line-up is led to it again, and not to a match', async () => {
  const game = await newcomer();
  // The second visit must go exactly like the first: leaving early may not mark the guides as
  // done.
  for (const visit of ['first', 'second']) {
    await game.open('ArenaMainView');
    await follow(game, 3);
    expect(game.views.IsOpened('DragGuideView'), `the ${visit} visit`).toBe(true);
    game.views.CloseView('ArenaReadyView');
    await game.wait(0.5);
    expect(GuideCtrl.Inst().IsGuiding()).toBe(false);
    game.views.CloseView('ArenaMainView');
  }
});

test('each visit points at the first match until the player has tapped there, and never once a fight is over', async () => {
  const game = await newcomer();
  await lineUp(until(game), [1]);
  const visit = async (taps: number): Promise<boolean> => {
    await game.open('ArenaMainView');
    await follow(game, taps);
    const isLed = GuideCtrl.Inst().IsGuiding();
    game.views.CloseView('ArenaMainView');
    await game.wait(0.1);
    return isLed;
  };
  // The visits run one after another. The first is led but does not tap, so the guide is still
  // running; the second taps once and ends it; the third finds no guide any more.
  expect([await visit(0), await visit(1), await visit(0)]).toEqual([true, false, false]);

  // Makes the guide new again, so that only the fight that follows can be what keeps it away.
  RoleData.Inst().ChangeRoleSystemSetInfo(ROLE_SETTING_TYPE.SettingGuideStart + 16, 0);
  await findMatch(until(game));
  await report(game, SceneType.Arena, 1, {});
  expect(await visit(0)).toBe(false);
});

test('a match leads into a battle of two halves, and from its result to the change of tier', async () => {
  const game = await playingLate();
  await lineUp(until(game), range(1, 6));
  command('GMArenaAddScore', 90);
  await game.open('ArenaMainView');
  await game.tap('MatchBtn');
  await game.until(() => arena().matchInfo !== undefined, 'the match');
  // Leaves the opponent a single hero, so that the two halves can be told apart when they are
  // counted.
  arena().matchInfo?.heroList.splice(1);
  await game.until(() => game.views.IsOpened('BattleArenaView'), 'the battle');
  await game.wait(12);
  // Turned wide during the fight: the halves must move to the middles of their new areas, 300 and
  // 900 of 1200, and take their monsters with them.
  Stage.I.resize(1200, 1600);
  await game.wait(1);
  const halves = arenaSides().map(({ node, heroes, dynamic }) => {
    const strays = [...dynamic.monsters.values()].filter((one) => Math.abs(one.node.worldX - node.worldX) > 160);
    return [node.worldX, heroes.all((one) => !one.IsItem()).length, strays.length];
  });
  expect(halves).toEqual([
    [300, 6, 0],
    [900, 1, 0],
  ]);
  // While the fight lasts, no ticket is gone and no fight is counted.
  expect(standing()).toEqual([0, 1, 90, 0]);

  await watch(game);
  BattleCtrl.Inst().ExitBattle();
  await game.until(() => game.views.IsOpened('ArenaRankChange'), 'the change');
  await game.wait(5);
  // The victory adds 30 to the 90 points. Of these 120, a full hundred goes into the next step and
  // 20 remain, and only now is the ticket gone.
  expect([standing(), game.see('RankName').text, game.see('Points').text]).toEqual([
    [1, 2, 20, 1],
    expect.stringMatching(/2$/),
    expect.stringContaining('+30'),
  ]);
  await game.tap('OkBtn');
  await game.wait(0.5);
  expect(game.see('MatchBtn').grayed).toBe(false);
});

test('two full sides fight the same way from the same seed, and leave nothing behind', async () => {
  const game = await playingLate();
  const after: unknown[] = [];
  // The frame rate differs between the two rounds while the seed stays the same, so the outcome
  // may not depend on how time is cut into frames.
  for (const fps of [60, 30]) {
    await arrange(until(game), { heroes: range(1, 18), level: 3 }, { heroes: range(19, 36), level: 3 });
    const run = new ArenaRun(7);
    await playOut(run, { fps });
    const { battleInfo, robotBattleInfo } = BattleData.Inst();
    // Read before the battle is left, as long as its state is still there.
    const end = [run.won, battleInfo.killCount, robotBattleInfo.killCount, robotBattleInfo.hp, stateHash()];
    await watch(game);
    BattleCtrl.Inst().ExitBattle();
    await game.wait(1);
    await closeAll(game);
    after.push([end, living()]);
  }
  // What is alive after the second fight is compared with what was alive after the first, not with
  // the start: things that are loaded once and kept do no harm, but growth from fight to fight
  // fails.
  expect(after[1]).toEqual(after[0]);
});

test.each([
  ['before the battle', undefined],
  ['in the fight', BattleState.Figth],
])('a reload %s costs no ticket, and nothing is taken up again', async (_, state) => {
  const data = new MemoryStore();
  const game = await playingLate({ data });
  await arrange(until(game), WEAK, STRONG);
  // Without a state the battle is arranged but not played. Otherwise it runs until the opponent
  // has three kills, well into the fight.
  if (state) await playOut(new ArenaRun(1), { until: () => BattleData.Inst().robotBattleInfo.killCount > 2 });
  expect(BattleCtrl.Inst().GetSaveData()).toBeUndefined();
  await playingLate({ data });
  expect(standing()).toEqual([0, 1, 0, 0]);
});

test.each<Fault>(['lostRequest', 'lostAnswer', 'late', 'double'])(
  'a result that meets "%s" pays once',
  async (fault) => {
    const at = '2027-03-01 12:00';
    const door = new FaultyDoor(serverFor(at, undefined, true).handle);
    const game = await playingLate({ at, server: door.open });
    await arrange(until(game), STRONG, WEAK);
    const badges = Item.GetNum(ItemId.ArenaPassItem);
    const { battleInfo, robotBattleInfo } = BattleData.Inst();
    const run = new ArenaRun(1);
    // Stops at the moment when the opponent has no health left but the victory is not yet
    // declared. The result has not been sent by then, so the fault that is set next will meet it.
    await playOut(run, { until: () => battleInfo.battleState === BattleState.Figth && robotBattleInfo.hp <= 0 });
    Object.assign(door, { chance: 1, kinds: [fault] });
    await game.until(() => battleInfo.battleState === BattleState.Win, 'the victory');
    await game.wait(1);
    // The network is good again from here, so that a repeated request gets through.
    door.chance = 0;
    // Without this the test would pass even if the fault had never struck.
    expect(door.log.some((one) => one.fault === fault)).toBe(true);
    // A lost message brings up the window for a broken connection, and its button has to be tapped
    // before the game goes on. A late or doubled one needs no help.
    if (fault.startsWith('lost')) {
      while (!game.views.IsOpened('BreakLineView')) await game.wait(1);
      await game.tap('BtnTautology');
    }
    await watch(game);
    // One ticket, 30 points, one fight and 20 badges: a result that was counted twice would show
    // in these numbers.
    expect([standing(), Item.GetNum(ItemId.ArenaPassItem) - badges]).toEqual([[1, 1, 30, 1], 20]);
  },
);

test.each([
  [1, true],
  [-1, false],
])('when time is up, a lead of %i health decides; a lent hero can be the best', async (lead, won) => {
  const game = await playingLate();
  await arrange(until(game), STRONG, STRONG);
  // With the player's own levels at zero, the heroes in the fight count as lent.
  arena().mainInfo?.heroLevel.fill(0);
  const { battleInfo, robotBattleInfo } = BattleData.Inst();
  // By then the player's heroes have done some damage, without which there would be no best one to
  // show.
  await playOut(new ArenaRun(1), {
    until: () => robotBattleInfo.killCount > 0 && battleInfo.attackValueRecord.size > 0,
  });
  // With a lead of 1 it stands 501 to 500, with -1 it is 499 to 500: the smallest difference must
  // decide.
  robotBattleInfo.SetHP(500);
  battleInfo.SetHP(500 + lead);
  // Brings the clock of each side close to its end, so that the time runs out while both still
  // have health.
  for (const { report } of arenaSides()) if (report) report.totalTime = 119.9;
  await game.until(() => game.views.IsOpened('BattleFinishView'), 'the result');
  expect(battleInfo.battleState).toBe(won ? BattleState.Win : BattleState.Fail);
  expect(game.see('MvpInfo/RoleIcon', EGLoader).icon).not.toBe('');
});

test('the red dot comes with the stage that opens the arena, and goes after a look and the first rewards', async () => {
  const game = await playing();
  const dot = (): number => RemindCtrl.Inst().GetRemindNum(Mod.Arena.View);
  command('additem', ItemId.Energy, 200);
  // The range includes the stage that opens the arena, so the dot must still be off right before
  // that stage is won.
  for (const stage of range(1, stageOf(Mod.Arena.View))) {
    expect(dot(), `before stage ${stage}`).toBe(0);
    await report(game, SceneType.Main, stage, { battleResult: 1, battleRound: 99 });
  }
  expect(dot()).toBe(1);
  await game.open('ArenaMainView');
  await game.wait(0.5);
  game.views.CloseView('ArenaMainView');
  ArenaCtrl.Inst().SendReq(ArenaReq.GetReward, [1, 1]);
  ArenaPassCtrl.Inst().SendOnKeyGet();
  await game.wait(0.5);
  expect(dot()).toBe(0);
});

test('giving up is a defeat, also before the fight has begun', async () => {
  const game = await playingLate();
  await lineUp(until(game), [1]);
  await findMatch(until(game));
  const run = new ArenaRun(1);
  await game.until(() => game.views.IsOpened('BattleArenaView'), 'the battle');
  await game.tap('PauseBtn');
  await game.until(() => game.views.IsOpened('BattlePauseView'), 'the pause');
  await game.wait(3);
  await game.tap('BtnExit');
  await watch(game);
  // A defeat costs the ticket and counts as a fight, but brings no points.
  expect([run.won, standing(), game.views.IsOpen('BattleSkinShow')]).toEqual([false, [1, 1, 0, 1], false]);
});

test('after ten fights, quick ones can be switched on; each shows its result and takes one ticket', async () => {
  const game = await playingLate();
  const told = overhear();
  // Makes 12 tickets with the daily 5. Ten go into the fights below, and the two that are left are
  // for the quick ones.
  command('additem', ItemId.ArenaTicket, 7);
  await lineUp(until(game), range(1, 6));
  await game.open('ArenaMainView');
  // Too early: this tap must bring the one tip that is expected at the end, and switch nothing on.
  await game.tap('SetAutoBtn');
  for (let i = 0; i < 10; i++) {
    await findMatch(until(game));
    await report(game, SceneType.Arena, 1, {});
  }
  await game.tap('SetAutoBtn');
  await game.until(() => arena().isQuickFight, 'the switch');
  for (const left of [1, 0]) {
    await tapInto(game, 'MatchBtn', 'ArenaResultView');
    await game.wait(1.5);
    // A quick fight takes its ticket without any battle being started.
    expect([arena().fightItemNum, BattleCtrl.Inst().IsBattle()]).toEqual([left, false]);
    await game.tap('OkBtn');
    await game.wait(0.5);
    game.views.CloseView('ArenaRankChange');
    await game.closeRewards();
    expect(game.see('MatchBtn').grayed).toBe(left === 0);
  }
  expect(told).toEqual([Format(Language.Arena.tips16, 10)]);
});

test('a skin that is earned can be put to use, and strengthens its race in the battle', async () => {
  const game = await playingLate();
  const told = overhear();
  // A hero of the race that the skin strengthens. Hero 1 stands beside it as the measure without
  // that bonus.
  const light = HeroData.Inst().HeroList.find(({ heroId }) => heroRow(heroId)?.hero_race === HeroRaceType.Gunag);
  const heroes = [1, light?.heroId ?? 0];
  await lineUp(until(game), heroes);
  await game.open('ArenaSkinView');
  // This skin has not been earned yet, so the tap brings a tip. The points that follow earn the
  // one at List/2.
  await game.tap('List/6');
  command('GMArenaAddScore', 2000);
  await game.wait(0.3);
  await game.tap('List/2');
  await game.wait(0.3);
  expect([told[0], arena().skinSeq]).toEqual([Language.Arena.tips11, EarnedSkin.Climber]);
  await findMatch(until(game));
  // Stops as soon as the battle stands, since the bonuses can be read from its start.
  await playOut(new ArenaRun(1), { until: () => true });
  const { skillAttri } = BattleData.Inst().battleInfo;
  const [plain = 0, strengthened = 0] = heroes.map((id) => skillAttri.GetHeroAttriBuff(id).harmScale);
  // Compared to two decimals: 0.084 would still pass, 0.09 would not.
  expect(strengthened - plain).toBeCloseTo(0.08);
});

test('a skin that ends with the season is out of use at that moment, also in an open list', async () => {
  const end = seasonAt(new Date(2027, 2, 10).getTime() / 1000)?.end ?? 0;
  // Logs in two minutes before the season ends, which leaves time to earn the skin and put it to
  // use.
  const game = await playingLate({ at: new Date((end - 120) * 1000).toISOString() });
  command('GMArenaAddScore', 2000);
  await game.open('ArenaSkinView');
  await game.wait(0.3);
  await game.tap('List/2');
  await game.until(() => arena().skinSeq === EarnedSkin.Climber, 'it is in use');
  // Waits from the present moment to half a second past the end. The wall clock counts
  // milliseconds and the season seconds, hence the division. The list stays open all the while.
  await game.wait(end - Time.I.wall / 1000 + 0.5);
  expect(arena().skinSeq).toBe(0);
});

test('a reached tier and the shop pay once for each time that they may', async () => {
  const game = await playingLate();
  const told = overhear();
  await game.open('ArenaMainView');
  const badges = Item.GetNum(ItemId.ArenaPassItem);
  expect(game.redDot('RewardBtn')).toBe(true);
  await game.open('ArenaRankReward2');
  await game.tap('List/0/GetBtn');
  await game.closeRewards();
  // The second tier has not been reached, so this brings a tip and no badges.
  await game.tap('List/1/GetBtn');
  expect([Item.GetNum(ItemId.ArenaPassItem) - badges, game.see('List/0/GetBtn').visible, told]).toEqual([
    20,
    false,
    [Language.Arena.tips13],
  ]);
  expect(game.redDot('RewardBtn')).toBe(false);

  game.views.CloseView('ArenaRankReward2');
  command('additem', ItemId.ArenaPassItem, 1000);
  await game.open('ArenaShopView');
  const before = Item.GetNum(ItemId.ArenaPassItem);
  for (let i = 0; i < 6; i++) {
    await game.tap('List/0/BuyBtn');
    await game.closeRewards();
  }
  // Six taps cost 500 of more than 1000 badges, so it is the limit on purchases that greys the
  // button, not a lack of badges.
  expect([before - Item.GetNum(ItemId.ArenaPassItem), game.see('List/0/BuyBtn').grayed]).toEqual([500, true]);
});
