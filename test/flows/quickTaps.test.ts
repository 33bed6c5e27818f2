/*
 * Brings a fresh game to a button, taps its place in a burst and looks at where that leads. In the
 * first test an opener returns the button, and the burst must end with as many payments and the
 * same open views as a single tap in another fresh game. The remaining tests guard the other side:
 * a tap that has work of its own, such as the next reward or the next screen to close, must still
 * count. Places are worked out in root coordinates before the taps, because the object may be gone
 * or covered by the next one.
 */
import { expect, test } from 'vitest';
import { ItemId } from '../../config/ids';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState } from '../../src/battle/state/BattleEnums';
import { FunOpen } from '../../src/core/mod/FunOpen';
import type { ViewName } from '../../src/core/mod/ViewName';
import { ShowRewards } from '../../src/core/model/BagCtrl';
import { Time } from '../../src/engine/Time';
import { PlaceReturnsData } from '../../src/features/returns/PlaceReturnsData';
import { ArenaData } from '../../src/modes/arena/ArenaData';
import { ArenaReadHeroBattleArray } from '../../src/modes/arena/ready/ArenaReadHeroBattleArray';
import type { UiObject } from '../../src/uikit/UiObject';
import { UiRoot } from '../../src/uikit/UiRoot';
import { lineUp } from '../../tools/play/ArenaRun';
import { WatchedServer } from '../checks/WatchedServer';
import { enterTemple } from '../support/adventurer';
import type { Client } from '../support/client';
import { command } from '../support/command';
import { playingLate } from '../support/playing';
import { openShop } from '../support/shopper';
import { atHome, settle, shown } from '../support/tester';

type Open = (game: Client) => Promise<UiObject>;

/**
 * The views open in the order given, so a view that belongs on top of another comes last. The path
 * is looked up after the wait, when they have had a second to settle.
 */
const opens =
  (path: string, ...views: ViewName[]): Open =>
  async (game) => {
    for (const view of views) await game.open(view);
    await game.wait(1);
    return game.see(path);
  };

/** Pays with the button, and waits until all that came of it is shown. */
const pays =
  (open: Open): Open =>
  async (game) => {
    // This button has already been used when it is returned. The caller needs only its place,
    // where the taps now fall on the rewards that cover it.
    const button = await open(game);
    await game.tap(button);
    await shown(game, 'RewardGetView');
    await game.wait(2);
    return button;
  };

/**
 * Plays two battles. The first is entered and left, which uses up the greeting at home; the second
 * is won by setting the state, and ends on the screen with “Continue”.
 */
async function endOfBattle(game: Client): Promise<UiObject> {
  const battle = BattleCtrl.Inst();
  const begin = async (): Promise<void> => {
    battle.EnterBattle(1);
    await game.until(() => battle.GetBattleScene()?.isLoaded === true, 'the battle begins');
  };
  await atHome(game);
  // What else comes after a battle would cover the home screen.
  FunOpen.Inst().OnFunOpenViewShow = () => {};
  await begin();
  battle.ExitBattle();
  await settle(game);
  await begin();
  // The result has to stand before the fight ends, so that the battle finishes as won without
  // being fought.
  BattleData.Inst().battleInfo.SetBattleState(BattleState.Win);
  battle.FightEnd();
  await shown(game, 'BattleFinishView');
  await game.wait(3);
  return game.see('ContinueBtn');
}

/** The idle rewards greet the player at home, as they do after the first battle of each visit. */
function beforeGreeting(game: Client): Promise<UiObject> {
  // With this emptied, the first battle does not mark the greeting as shown, and it is still due
  // after the second. It has to be replaced before `endOfBattle` begins.
  PlaceReturnsData.Inst().ClearFirstShow = () => {};
  return endOfBattle(game);
}

async function inTemple(game: Client): Promise<UiObject> {
  await enterTemple(game);
  return game.see('HeroList/1');
}

async function afterFight(game: Client): Promise<UiObject> {
  await lineUp((met, what) => game.until(met, what), [1, 2, 3]);
  await game.open('ArenaMainView');
  // The screen is opened by hand with the change of rank that the data holds, once the arena's
  // main screen lies beneath it.
  await game.open('ArenaRankChange', ArenaData.Inst().rankChange);
  await game.wait(5);
  return game.see('OkBtn');
}

/** The player can choose to pay with them. */
async function withCards(game: Client): Promise<UiObject> {
  command('additem', ItemId.OmniCard, 1000);
  await openShop(game, 1, 0);
  await game.wait(1);
  return game.see('List/1/BtnBuy');
}

/**
 * `taps` counts the first tap too, so 2 means a single repetition.
 */
interface Haste {
  taps: number;
  /** Seconds from one to the next. */
  every: number;
  /** How far the thumb misses. */
  aside?: number;
}

/** By then the finger may know that something else has come, and yet go on. */
const SLOW: readonly Haste[] = [
  { taps: 2, every: 0.45 },
  { taps: 5, every: 0.45 },
  { taps: 3, every: 0.6 },
  { taps: 5, every: 0.75 },
];

const HASTE: readonly Haste[] = [
  { taps: 2, every: 0.2 },
  { taps: 2, every: 0.35 },
  { taps: 3, every: 0.2 },
  { taps: 5, every: 0.2 },
  { taps: 2, every: 0.2, aside: 45 },
];

test.each<[what: string, open: Open, slower?: readonly Haste[]]>([
  ['“Continue” after a battle', endOfBattle, SLOW],
  [
    '“Continue”, before a greeting at home',
    beforeGreeting,
    [
      { taps: 2, every: 0.45 },
      { taps: 2, every: 0.6 },
    ],
  ],
  ['“OK” after a fight of the arena', afterFight],
  ['a hero of the temple’s line-up', inTemple],
  ['the start of a research', opens('UpLevelBtn', 'InstituteView')],
  ['the end of “Rewards!”', pays(opens('ItemBuy/BtnBuy', 'EnergyBuyView'))],
  ['the end of the choice of a weapon', opens('BtnClose', 'HorcruxesActivityView', 'HorcruxesOptionalView')],
  ['a price, with purchase cards in the bag', withCards],
  ['another order for the angler', opens('ShowList/0/BtnFlush', 'FishView', 'FishOrderView')],
])('quick taps in the same place do what one does: %s', async (_what, open, slower = []) => {
  // Each call starts its own server and game, so nothing that one burst has bought or opened can
  // carry over into the next.
  const outcome = async ({ taps, every, aside = 0 }: Haste): Promise<unknown> => {
    const server = new WatchedServer(() => Time.I.wall);
    const game = await playingLate({ server: server.handle, screen: [780, 1688] });
    const button = await open(game);
    const { x, y } = button.toRoot(button.width / 2, button.height / 2);
    // Some openers have paid on the way here. Only what the burst itself pays may count.
    server.payments = [];
    await game.tapAt(x, y);
    for (let tap = 1; tap < taps; tap++) {
      // The tap itself is reckoned at 0.1 s, so `every: 0.45` leaves a wait of 0.35.
      await game.wait(every - 0.1);
      // The first tap hits the middle, and only the later ones go astray, to the left.
      await game.tapAt(x - aside, y);
    }
    await game.wait(3);
    // The views are copied into a new array, as the game may go on changing its own.
    return [server.payments.length, [...game.views._opens]];
  };
  // With one tap the loop does not run, so `every` has no effect here.
  const once = await outcome({ taps: 1, every: 0 });
  // The haste stands on both sides of the comparison so that a failure names the burst that caused
  // it.
  for (const haste of [...HASTE, ...slower]) expect([haste, await outcome(haste)]).toEqual([haste, once]);
});

test.each([0.1, 0.3])(
  '“Battle” is tapped %s s after the first light, and once more if it does not hear that',
  async (late) => {
    const game = await playingLate({ screen: [780, 1688] });
    const isNextOn = (): boolean => BattleData.Inst().battleInfo.sceneId !== undefined;
    // Goes from 0, when the dawn covers all, to 1. Without a dawn it counts as full light.
    const light = (): number => 1 - (UiRoot.I.getChild('Dawn')?.alpha ?? 0);
    const button = await endOfBattle(game);
    const { x, y } = button.toRoot(button.width / 2, button.height / 2);
    await game.tapAt(x, y);
    await game.until(() => light() > 0);
    await game.wait(late);
    const next = game.see('BtnStart');
    const at = next.toRoot(next.width / 2, next.height / 2);
    await game.tapAt(at.x, at.y);
    // At 0.1 s the tap is too early and must be ignored; at 0.3 s it must start the battle.
    expect(isNextOn()).toBe(late >= 0.3);
    if (!isNextOn()) await game.tapAt(at.x, at.y);
    expect(isNextOn()).toBe(true);
  },
);

test('who skips rewards with quick taps needs no more of them', async () => {
  const game = await playingLate();
  const gains = [ItemId.Gold, ItemId.Diamond].map((itemId) => ({ itemId, num: 1 }));
  for (let left = 10; left > 0; left--) ShowRewards({ itemList: gains });
  await shown(game, 'RewardGetView');
  let taps = 0;
  // Nothing waits between the taps, and the loop ends when the view has closed. Ten rewards at two
  // taps each make 20.
  for (; game.views.IsOpen('RewardGetView'); taps++) await game.tapAt(400, 900);
  expect(taps, 'one shows them all, one closes them').toBe(20);
});

test('who leaves screen after screen with quick taps on the way back needs no more of them', async () => {
  const game = await playingLate();
  for (const view of ['ArenaMainView', 'ArenaReadyView'] as const) await game.open(view);
  await game.wait(1);
  const { x, y } = game.see('CloseBtn').toRoot(20, 20);
  // The first tap must close just the upper screen, the second the one below. Both hit the same
  // point, so no pause may swallow the second.
  for (const left of [true, false]) {
    await game.tapAt(x, y);
    expect(game.views.IsOpen('ArenaMainView')).toBe(left);
  }
});

test('who takes hero after hero out of the line-up with quick taps needs no more of them', async () => {
  const game = await playingLate();
  await game.open('ArenaReadyView');
  await game.tap('HeroPage/UpBtn');
  await game.wait(1);
  const grid = game.see('HeroPage/BattleArray', ArenaReadHeroBattleArray);
  // A thumb does not hit the middle each time.
  for (const row of [0.65, 1.35, 2.65, 3.35, 4.65, 5.35]) {
    // The numbers are heights in a grid of six rows, 0.15 off the middle of a row. In a grid 600
    // high the taps fall at 65, 135, 265, 335, 465 and 535, so two neighbours can be as close as
    // 70.
    const { x, y } = grid.toRoot(grid.width / 2, (grid.height * row) / 6);
    await game.tapAt(x, y);
  }
  expect(grid.items.length).toBe(12);
});
