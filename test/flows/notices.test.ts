/*
 * Plays the notices that open by themselves on the home screen: when they may come, when they must
 * wait, and where an unlock notice goes when it is closed. The battle tests run a short BattleRun,
 * return, and let `greetings` close and record what comes up until the screen stays quiet. The
 * last two tests silence the automatic unlock notices, open FunUnlockView themselves, and look at
 * how it leaves and whether it ends at the button that `buttonOf` finds.
 */
import { expect, test, vi } from 'vitest';
import { ItemId } from '../../config/ids';
import { roundsOf } from '../../config/wave/main';
import { VETERAN } from '../../server/features/lateGame';
import { MemoryStore } from '../../server/host/Store';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState } from '../../src/battle/state/BattleEnums';
import { Cfg } from '../../src/core/config/Cfg';
import { FunAct } from '../../src/core/mod/FunAct';
import { FunOpen, isModOpen } from '../../src/core/mod/FunOpen';
import { Mod } from '../../src/core/mod/Mod';
import type { ViewName } from '../../src/core/mod/ViewName';
import { Outside } from '../../src/core/model/Outside';
import { TimeCtrl } from '../../src/core/time/TimeCtrl';
import { MemoryStorage } from '../../src/engine/platform/NodePlatform';
import { Stage } from '../../src/engine/Stage';
import { Time } from '../../src/engine/Time';
import { MainViewActItem } from '../../src/features/home/MainViewActItem';
import { TabPlace } from '../../src/features/menu/MainData';
import { FunUnlockView } from '../../src/ui/popup/FunUnlockView';
import { Notch } from '../../src/ui/view/screenSize';
import { UiList } from '../../src/uikit/UiList';
import type { UiObject } from '../../src/uikit/UiObject';
import { BattleRun, playOut } from '../../tools/play/BattleRun';
import type { Client } from '../support/client';
import { command } from '../support/command';
import { logIn } from '../support/logIn';
import { opening } from '../support/opening';
import { playing, playingLate } from '../support/playing';
import { atHome, childOf } from '../support/tester';

/** What comes up by itself at home, and what closes it. */
const POPUPS = {
  RoleLevelUpView: 'BtnGet',
  FunUnlockView: 'BtnClose',
  PlaceReturnsView: 'Board/BtnClose',
} as const satisfies Partial<Record<ViewName, string>>;

/** Closes one popup after the other, and answers which there were. Two at once are a fault. */
async function greetings(game: Client): Promise<string[]> {
  const seen: string[] = [];
  // `calm` counts half seconds without a popup. Four in a row end the search; a popup sets it to
  // 0, which the loop makes 1 at once, so three quiet ones are enough after it.
  for (let calm = 0; calm < 4; calm++) {
    await game.wait(0.5);
    const open = Object.entries(POPUPS).filter(([name]) => game.views.IsOpen(name as ViewName));
    expect(open.length).toBeLessThan(2);
    for (const [name, button] of open) {
      await game.wait(2);
      await game.tap(button);
      seen.push(name);
      calm = 0;
    }
  }
  return seen;
}

/** Wins a stage in its first second, and goes home. */
async function win(game: Client, stage: number): Promise<void> {
  const run = new BattleRun({ stage });
  await playOut(run, { until: () => run.step > 60 });
  run.end();
  // The run is stopped after 60 steps, so the victory is written by hand: the rounds of the stage
  // and the state Win. Both must stand before FightEnd, or the fight would end as the unfinished
  // one it was.
  const { battleInfo } = BattleData.Inst();
  battleInfo.roundProgerss = roundsOf(stage);
  battleInfo.SetBattleState(BattleState.Win);
  BattleCtrl.Inst().FightEnd();
  await game.until(() => game.views.IsOpened('BattleFinishView'), 'the report arrives');
  await game.wait(3);
  await game.tap('ContinueBtn');
}

const announced = (): number[] => FunOpen.Inst().GetFunOpenShowMod();

test('what a battle has opened is announced on the return from it, and not again at the next login', async () => {
  // Both stores outlive the first client. The second login gets the same ones, so what was
  // announced before is known there.
  const [storage, data] = [new MemoryStorage(), new MemoryStore()];
  const game = await atHome(await playing({ storage, data }));
  command('additem', ItemId.Energy, 100);
  const rows = Cfg.CfgFunOpen?.funopen.filter((row) => row.interface) ?? [];
  const all: string[] = [];
  for (let stage = 1; stage <= 6; stage++) {
    await win(game, stage);
    all.push(...(await greetings(game)));
    // The open modules are read after the notices were closed, so no stage may leave one open but
    // unannounced. Sorting takes the order out of the comparison, and the stage number tells where
    // a failure lies.
    const open = rows.map((row) => row.client_id).filter(isModOpen);
    expect([stage, announced().sort()]).toEqual([stage, open.sort()]);
  }
  // The count covers the returns from all six stages: a notice shown twice, or a row left out,
  // would change it.
  expect(all.filter((name) => name === 'FunUnlockView')).toHaveLength(rows.length);
  // Once in two hours.
  expect(all.filter((name) => name === 'PlaceReturnsView')).toHaveLength(1);

  const next = opening({ storage, data, at: '2027-03-02 09:00' });
  await logIn(next, 'anna');
  expect(await greetings(next)).toEqual(['PlaceReturnsView']);
});

test('who begins the next battle at once has no notice over the board, but on the way home', async () => {
  const game = await atHome(await playing());
  command('additem', ItemId.Energy, 100);
  await win(game, 1);
  // The level-up is left open: the next battle starts over it, and must clear it away and hold
  // back what is still to come.
  await game.until(() => game.views.IsOpened('RoleLevelUpView'), 'the level-up comes');
  const run = new BattleRun({ stage: 2 });
  await playOut(run, { until: () => run.step > 300 });
  run.end();
  expect(Object.keys(POPUPS).filter((name) => game.views.IsOpen(name as ViewName))).toEqual([]);
  BattleCtrl.Inst().ExitBattle();
  expect(await greetings(game)).toContain('FunUnlockView');
});

test('who taps “Battle” right after the login has no notice over the board, and the day’s notice at the next login', async () => {
  const [storage, data] = [new MemoryStorage(), new MemoryStore()];
  const notices: ViewName[] = ['ZombieLogTipsView', 'ActivityAdvertisingView', 'SettingUsertServeView'];
  // The hasty login comes first and shares its stores with the calm one. Had it used up the day's
  // notice unseen, the second round would find none.
  for (const isHasty of [true, false]) {
    const game = opening({ storage, data, gm: true });
    await logIn(game, VETERAN);
    if (isHasty) await game.tap(childOf(game, 'MainView', 'BtnStart'));
    const seen = new Set<ViewName>();
    // Thirty looks within three seconds; a single look at the end would miss a notice that had
    // closed again.
    for (let tenth = 0; tenth < 30; tenth++) {
      await game.wait(0.1);
      for (const name of notices) if (game.views.IsOpen(name)) seen.add(name);
    }
    expect([game.views.IsOpened('BattleView'), ...seen]).toEqual(isHasty ? [true] : [false, 'ZombieLogTipsView']);
    BattleCtrl.Inst().CancelSave();
  }
});

test('who comes back to the arena from a battle finds the idle rewards at home, and not over that page', async () => {
  const game = await atHome(await playingLate());
  // Three hours in milliseconds, more than the two hours between idle rewards, so they are due
  // when the battle ends.
  Time.I.setWall(Time.I.wall + 3 * 3600_000);
  TimeCtrl.Inst().sendTimeReq();
  await game.open('ArenaMainView');
  const run = new BattleRun({ stage: 1 });
  await playOut(run, { until: () => run.step > 60 });
  run.end();
  BattleCtrl.Inst().ExitBattle();
  expect(await greetings(game)).toEqual([]);
  game.views.CloseView('ArenaMainView');
  // The way home leads over the heroes' tab, and the rewards held back at the arena come up on
  // arrival.
  for (const tab of [TabPlace.Heroes, TabPlace.Home]) {
    await game.wait(1);
    await game.tap(childOf(game, 'MainMenu', 'List', tab));
  }
  expect(await greetings(game)).toEqual(['PlaceReturnsView']);
});

/** The home screen's button of a module, or the tab that leads to it. */
function buttonOf(game: Client, modKey: number): UiObject {
  if (modKey === Mod.Shop.SaleGift) return childOf(game, 'MainMenu', 'List', TabPlace.Shop);
  const buttons = ['ActListL', 'ActListR'].flatMap((name) => {
    const list = childOf(game, 'MainView', name);
    return list instanceof UiList ? list.items : [];
  });
  const button = buttons.find((one) => one instanceof MainViewActItem && one.ModKey() === modKey);
  if (!button) throw new Error(`The home screen has no button for ${modKey}`);
  return button;
}

test('a notice flies to its button, on any screen', async () => {
  const game = await atHome(await playingLate());
  // The notices come in the test's own order.
  vi.spyOn(FunOpen.Inst(), 'OnFunOpenViewShow').mockReturnValue();
  const missed: unknown[] = [];
  for (const [width, height, notch] of [
    [800, 1600, 0],
    [800, 1778, 0],
    [1200, 1600, 0],
    [800, 1600, 88],
  ] as const) {
    // The notch and the stage size must be set before the views are told of the change, or they
    // would be laid out for the screen before.
    Notch.Inst().inseid = notch;
    Stage.I.resize(width, height);
    game.views.windowSizeChange();
    for (const { mod_key } of FunAct) {
      const { view } = await game.open(FunUnlockView, FunOpen.Inst().GetFunOpenModCfg(mod_key));
      await game.wait(0.5);
      const moves = vi.spyOn(view, 'setPosition');
      await game.tap('BtnClose');
      await game.until(() => !game.views.IsOpen(FunUnlockView), 'the notice has flown away');
      // It shrinks around its middle.
      const [x = 0, y = 0] = moves.mock.lastCall ?? [];
      const button = buttonOf(game, mod_key);
      const { x: left, y: top } = button.toRoot();
      const { x: right, y: bottom } = button.toRoot(button.width, button.height);
      // Half of the full width and height is added: a view 600 wide at x = 100 ends around 400.
      // The tolerance of 20 is a straight distance between the two middles.
      const end = { x: x + view.width / 2, y: y + view.height / 2 };
      const isNear = Math.hypot(end.x - (left + right) / 2, end.y - (top + bottom) / 2) < 20;
      // Misses are gathered with their screen and module, so one run shows them all.
      if (!isNear) missed.push({ width, height, notch, mod_key, end, left, top, right, bottom });
    }
  }
  expect(missed).toEqual([]);
});

test('a notice just closes when its button is not there, or the player has gone on to another tab', async () => {
  const game = await atHome(await playingLate());
  vi.spyOn(FunOpen.Inst(), 'OnFunOpenViewShow').mockReturnValue();
  const closesAtOnce = async (modKey: number): Promise<boolean> => {
    await game.open(FunUnlockView, FunOpen.Inst().GetFunOpenModCfg(modKey));
    await game.wait(0.5);
    // A direct click, checked without a wait: a notice that flies is still open at this point, one
    // that just closes is gone. The half second after it lets a flight end before the next call.
    game.see('BtnClose').click();
    const isClosed = !game.views.IsOpen(FunUnlockView);
    await game.wait(0.5);
    return isClosed && announced().includes(modKey);
  };
  expect(await closesAtOnce(Mod.SavingPot.View)).toBe(false);
  await game.tap(childOf(game, 'MainMenu', 'List', TabPlace.Heroes));
  await game.until(() => !game.views.IsOpen('MainView'), 'the heroes are there');
  expect(await closesAtOnce(Mod.SavingPot.View)).toBe(true);
  // The shop's tab is there on all of them.
  expect(await closesAtOnce(Mod.Shop.SaleGift)).toBe(false);
  await game.tap(childOf(game, 'MainMenu', 'List', TabPlace.Home));
  await game.until(() => game.views.IsOpened('MainView'), 'the player is home');
  // The instance's method is replaced by one that gives no buttons, so the player is at home but
  // the target is missing.
  Outside.Inst().ActButtons = () => [];
  expect(await closesAtOnce(Mod.SavingPot.View)).toBe(true);
});
