/*
 * Plays a new account through 31 stages and then follows red dots from the home screen until none
 * with an errand is left. Each round reads the lit dots afresh, taps the button of one, runs the
 * errand kept under its name and returns home. The errands find their targets by the dots and
 * buttons shown, so a dot that leads nowhere fails the test. The helpers share one game, which the
 * test must set before it calls them.
 */
import { expect, test } from 'vitest';
import { ItemId } from '../../config/ids';
import { SceneType } from '../../src/core/enums/Battle';
import { Mod } from '../../src/core/mod/Mod';
import { isClaimable, type PassTrackRow } from '../../src/core/model/passTrack';
import { Language } from '../../src/core/text/Language';
import { columnOf, MiningBlockType, rowOf } from '../../src/features/cave/mining/caveRules';
import { MiningData } from '../../src/features/cave/mining/MiningData';
import { FishData } from '../../src/features/fishing/FishData';
import { HeroItemCell } from '../../src/features/heroes/HeroItemCell';
import { MainViewActItem } from '../../src/features/home/MainViewActItem';
import { TabPlace } from '../../src/features/menu/MainData';
import { ArenaPassData } from '../../src/features/passes/arenaPass/ArenaPassData';
import { TrafficPermitData } from '../../src/features/passes/battlePass/TrafficPermitData';
import { CavePassData } from '../../src/features/passes/cavePass/CavePassData';
import { GrowPassData } from '../../src/features/passes/growPass/GrowPassData';
import { RoundActivityData } from '../../src/features/passes/roundPass/RoundActivityData';
import { RedPoint } from '../../src/ui/view/RedPoint';
import { UiComponent } from '../../src/uikit/UiComponent';
import { UiList } from '../../src/uikit/UiList';
import type { UiObject } from '../../src/uikit/UiObject';
import { canTouch } from '../../tools/play/screenReader';
import { skip } from '../support/adventurer';
import { type Client, hours } from '../support/client';
import { command } from '../support/command';
import { playing } from '../support/playing';
import { atHome, childOf, report, settle } from '../support/tester';

/** Visits after which a player would give up on a dot. */
const PATIENCE = 150;

/**
 * Set at the start of the test; the helpers and errands below all read it.
 */
let game: Client;

/** All that is shown in an object, and the object itself. */
function within(object: UiObject): UiObject[] {
  // A hidden parent hides its whole branch. Parents come before their children, so a search finds
  // the outermost match first.
  if (!object.visible || !object.node.activeInScene) return [];
  return [object, ...(object instanceof UiComponent ? object.children.flatMap(within) : [])];
}

const isLit = (object: UiObject): boolean => object instanceof RedPoint && object.num > 0;
const hasDot = (object: UiObject): boolean => within(object).some(isLit);
const activity = (key: number): string => `activity ${key}`;
const tab = (place: TabPlace): string => `tab ${place}`;

/** The buttons of the home screen whose dots are lit, by name. */
function litAtHome(): Map<string, UiObject> {
  // The key is the name under which `ERRANDS` lists what to do. Several dots on one button fall
  // together into one entry.
  const dots = (['MainView', 'MainMenu'] as const).flatMap((view) => within(childOf(game, view))).filter(isLit);
  return new Map(
    dots.map((dot): [string, UiObject] => {
      const button = dot.parent ?? dot;
      if (button instanceof MainViewActItem) return [activity(button.ModKey()), button];
      // The place in the menu's list is the tab's number, so the key matches what `tab` makes of a
      // `TabPlace`.
      if (button.parent instanceof UiList) return [tab(button.parent.indexOf(button)), button];
      // This dot and the next do not sit on the button they speak of, so the button is named here.
      if (dot.name === 'BtnRewardRedPoint') return ['battle pass', game.see('TaskShow/BtnReward')];
      if (dot.name === 'ArrowLastRed') return ['stage boxes', game.see('TaskShow/BtnArrowLast')];
      return [button.parent?.name === 'TaskShow' ? 'stage box' : button.name, button];
    }),
  );
}

/** Taps one after the other, each after scrolling to it. */
async function tap(...targets: (string | UiObject | undefined)[]): Promise<void> {
  for (const target of targets) {
    // The searches return undefined when they find nothing, and here that becomes the failure of
    // the test.
    if (target === undefined) throw new Error('Nothing behind the dot can be done');
    const object = typeof target === 'string' ? game.see(target) : target;
    for (let up = object.parent; up; up = up.parent) {
      if (!(up instanceof UiList) || !up.scrollPane) continue;
      // Moves the list by the distance between the two middles. With the object at 900 and the
      // list at 500, it scrolls on by 400. Lists within lists are handled from the inside out,
      // each with the object's new place.
      up.scrollPane.posY += object.toRoot(0, object.height / 2).y - up.toRoot(0, up.height / 2).y;
    }
    await game.wait(0.05);
    // An object may be visible and still be covered, in which case a player could not tap it.
    expect(canTouch(object), `${object.name} is in reach`).toBe(true);
    await game.tap(object);
    await game.wait(0.7);
  }
}

/** Scrolls down a list until it shows what is looked for. */
async function seek(path: string, matches: (object: UiObject) => boolean): Promise<UiObject | undefined> {
  // Looks through what is shown after each step, and stops where the match is, so that it can be
  // tapped next.
  const list = game.see(path, UiList);
  for (let row = 0; row < list.numItems; row++) {
    list.scrollToView(row);
    await game.wait(0.05);
    const found = within(list).find(matches);
    if (found) return found;
  }
  return undefined;
}

const canClaim = (object: UiObject): boolean => object.name === 'BtnGet' && !object.grayed;
/**
 * Takes the direct child of the list, such as a tab or a day, however deep in it the dot lies.
 */
const dotted = (path: string): UiObject | undefined => game.see(path, UiList).children.find(hasDot);

async function claimOfPass(rows: readonly PassTrackRow[]): Promise<void> {
  // The 0 picks the same line of the pass as `PrizeItem0` below.
  const row = rows.findIndex((one) => isClaimable(one, 0));
  // The row is brought into view before its path is looked up.
  game.see('List', UiList).scrollToView(row);
  await tap(`List/${row}/PrizeItem0`);
  // A box is claimed from its preview.
  if (game.views.IsOpen('RoundActivityBoxView') || game.views.IsOpen('TrafficPermitBoxView')) await tap('BtnClose');
}

async function claimOfDay(list: string): Promise<void> {
  const day = dotted('DayList');
  // Else a chest on the track of points has the dot.
  if (!day) return tap(within(game.see('Schedule')).find(isLit)?.parent);
  await tap(day);
  // The list is searched only now, since the tap on the day decides what it shows.
  await tap(await seek(list, canClaim));
}

/** Hits the deepest cell that is lit. */
async function dig(): Promise<void> {
  const blocks = MiningData.Inst().GetBlockList();
  // The index in the data gives row and column, and with them the name of the pit. Empty blocks
  // give no name.
  const pits = blocks.flatMap(({ coldType }, at) =>
    coldType === MiningBlockType.None ? [] : `BlockContent/Content/Pit${rowOf(at)}_${columnOf(at)}`,
  );
  // The names run from the top down, so the reversed list starts with the deepest. A pit without
  // its mask is lit.
  await tap(pits.reverse().find((pit) => !game.see(`${pit}/Mask`).visible));
}

async function growHero(): Promise<void> {
  const { summon, upgrade } = Language.Hero;
  const isDue = (one: UiObject): boolean =>
    one instanceof HeroItemCell &&
    one.viewNode.GpCard.visible &&
    (one.viewNode.LevelShow.text === summon || one.viewNode.BtnUpgrade.text === upgrade);
  // Cards already on the screen come first; the list is scrolled only if none of them is due.
  const card = within(childOf(game, 'HeroView')).find(isDue) ?? (await seek('List', isDue));
  if (!(card instanceof HeroItemCell)) throw new Error('No card says that its hero can grow');
  const { BtnItem, BtnSummon, BtnUpgrade, LevelShow } = card.viewNode;
  // Summoning ends on the card itself. An upgrade needs a second button of the same name in the
  // view that the first one opens.
  await tap(BtnItem, ...(LevelShow.text === summon ? [BtnSummon] : [BtnUpgrade, 'BtnUpgrade']));
}

/** Behind each dot, one thing that the player does there. A dot that asks for a look needs nothing more. */
const ERRANDS: Readonly<Record<string, () => Promise<void> | void>> = {
  'stage box': () => {},
  'stage boxes': () => {},
  'battle pass': () => claimOfPass(TrafficPermitData.Inst().GetListData()),
  BtnTask: async () => {
    await tap(dotted('Board/TabList'));
    await tap(within(childOf(game, 'TaskView')).find((one) => one.name === 'BtnGet' && hasDot(one)));
  },
  BtnOther: async () => {
    await tap('BtnMail');
    // The mail may open at once; otherwise the one with the dot is chosen from the list.
    if (!game.views.IsOpen('MailDetailView')) await tap(dotted('ShowList'));
    // A mail without this button has nothing to claim, and reading it is enough.
    if (game.see('BtnGet').visible) await tap('BtnGet');
  },
  [activity(Mod.GrowPass.View)]: () => claimOfPass(GrowPassData.Inst().GetListData(0)),
  [activity(Mod.PlaceReturns.View)]: () => tap('BtnGetPrize'),
  [activity(Mod.RoundActivity.View)]: () => claimOfPass(RoundActivityData.Inst().GetListData()),
  [activity(Mod.OpenServiceSevenDay.View)]: () => claimOfDay('TaskList'),
  [activity(Mod.GeneTask.View)]: async () => tap(await seek('TaskList', canClaim)),
  [activity(Mod.Questionnaire.View)]: () => tap('BtnLink', 'BtnGet'),
  [activity(Mod.DrawCard.View)]: async () => {
    // Tickets count until they are spent.
    if (game.redDot('BtnOne')) return tap('BtnOne', 'BtnConfirm');
    await tap(dotted('Board/TabList'));
    await claimOfDay('List');
  },
  [activity(Mod.Fish.View)]: async () => {
    // The bread is full.
    const bread = FishData.Inst().Info.power;
    // The amount is noted before the tap, as the cast is paid for a little later.
    await tap('FishPanel/BtnFish');
    await game.until(() => FishData.Inst().Info.power < bread, 'the cast is paid');
  },
  [activity(Mod.Arena.View)]: async () => {
    // The dot of the arena can come from the reward for rank or from the pass. One visit deals
    // with one of them, and the next with what is left.
    if (game.redDot('RewardBtn')) {
      await tap('RewardBtn');
      await tap(within(childOf(game, 'ArenaRankReward2')).find(isLit)?.parent?.getChild('GetBtn'));
    } else if (game.redDot('ZhanLingBtn')) {
      await tap('ZhanLingBtn');
      await claimOfPass(ArenaPassData.Inst().GetListData());
    }
  },
  [activity(Mod.MainActCollect.activity)]: async () => {
    await tap(dotted('List'));
    // What opens depends on the entry that has the dot. One view is sorted by days, while others
    // have a plain list with either of two buttons.
    if (game.views.IsOpen('DeepCeleView')) await claimOfDay('TaskList');
    else await tap(await seek('List', (one) => canClaim(one) || (one.name === 'BBtn' && !one.grayed)));
  },
  [tab(TabPlace.Land)]: async () => {
    await tap('BtnTreasure');
    // Either the cave's pass has a reward, or the pickaxes are full.
    if (CavePassData.Inst().GetAllRed() === 0) return dig();
    await tap('TongXingZhengBtn');
    await claimOfPass(CavePassData.Inst().GetListData());
  },
  [tab(TabPlace.Shop)]: async () => {
    // The box is only the way to its window, and the dot goes by the purchase made there.
    await tap(await seek('List', (one) => one.name.startsWith('BtnBox') && hasDot(one)), 'BtnBuy');
  },
  [tab(TabPlace.Heroes)]: growHero,
  // Opening the tab is all that this dot asks for.
  [tab(TabPlace.Activity)]: () => {},
};

test('every red dot of the home screen leads by taps to something that can be done, and goes when it is done', async () => {
  game = await playing({ language: 2 });
  command('additem', ItemId.Energy, 200);
  // The stages are reported as finished instead of being fought, which is quick and opens what the
  // home screen has to offer.
  for (let stage = 1; stage <= 31; stage++) {
    await report(game, SceneType.Main, stage, { battleResult: 1, battleRound: 99, killMonster: 100 });
    // The idle returns fill up overnight.
    if (stage === 15) await skip(game, hours(24));
  }
  // The heroes' dot counts pieces alone.
  command('additem', ItemId.Gold, 10_000_000);
  // The dots are read from the home screen, so it has to be reached and at rest first.
  await atHome(game);

  // What one errand brings may light another dot.
  const visits = new Map<string, number>();
  for (;;) {
    const lit = litAtHome();
    // The order of `ERRANDS` decides which dot comes first, whatever the order on the screen.
    const name = Object.keys(ERRANDS).find((one) => lit.has(one));
    if (name === undefined) break;
    visits.set(name, (visits.get(name) ?? 0) + 1);
    // Without this limit, a dot that stays lit after its errand would keep the loop going. The
    // visit with the number 150 fails.
    expect(visits.get(name), `visits to ${name}`).toBeLessThan(PATIENCE);
    await tap(lit.get(name));
    await ERRANDS[name]?.();
    await settle(game);
    // Back to the home tab, as some errands end on another one and the next round reads the home
    // screen.
    await tap(childOf(game, 'MainMenu', 'List', TabPlace.Home));
    await settle(game);
  }
  // The loop also ends when only unknown dots are lit; they show up here by name.
  expect([...litAtHome().keys()], 'dots without an errand').toEqual([]);
  // This works in both directions: an errand whose dot was not lit on the way fails as well, so
  // the table cannot keep entries that go untested.
  expect([...visits.keys()].sort(), 'dots that were lit').toEqual(Object.keys(ERRANDS).sort());
});
