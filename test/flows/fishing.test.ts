/*
 * Plays the fishing feature through its views against a server in the same test, mostly by taps
 * and sometimes by requests sent straight from FishCtrl, past the checks of the views. Most tests
 * start with atTheWater, name the outcome of the coming casts with bites, and then compare the
 * views, FishData and the item counts with each other. The outcome has to be named before the cast
 * is made. Timed waits follow the phases of a cast, so a change to its length shifts what the
 * assertions find.
 */
import { PB_RoleFishFish } from '#proto';
import { expect, test } from 'vitest';
import { fish } from '../../config/fish';
import { ItemId } from '../../config/ids';
import { baitItem, skinItem } from '../../config/item/species';
import { range } from '../../config/row';
import { MemoryStore } from '../../server/host/Store';
import { Notice } from '../../src/core/enums/Notice';
import { Item } from '../../src/core/model/Item';
import { DataManager } from '../../src/core/net/DataManager';
import { Language } from '../../src/core/text/Language';
import { Format } from '../../src/core/text/TextHelper';
import { Stage } from '../../src/engine/Stage';
import { Time } from '../../src/engine/Time';
import { AutoToggle, FishState, OrderType } from '../../src/features/fishing/FishConfig';
import { FishCtrl } from '../../src/features/fishing/FishCtrl';
import { FishData } from '../../src/features/fishing/FishData';
import { UISpineShow } from '../../src/ui/effect/UISpineShow';
import { UiList } from '../../src/uikit/UiList';
import { type Client, minutes } from '../support/client';
import { command } from '../support/command';
import type { Fault } from '../support/FaultyDoor';
import { buyCard, fisher, type Fisher, switchOff } from '../support/fisher';
import { diamonds } from '../support/shopper';
import { overhear, refusals } from '../support/tester';

const CARP = 1;
const KOI = 6;
const coins = (): number => Item.GetNum(ItemId.FishCoin);
const state = (): FishState => FishData.Inst().FlushData.FishState;

/**
 * Unless the fisher is new, orders are replaced until none asks for a carp: an ordered fish cannot
 * be sold, and the tests that sell a carp would fail by chance. A new fisher is handed back with
 * its orders as dealt.
 */
async function atTheWater(options?: Parameters<typeof fisher>[0]): Promise<Fisher> {
  const made = await fisher(options);
  await made.game.open('FishView');
  await made.game.wait(0.2);
  if (options?.isNew) return made;
  // The carp is the usual catch of these tests, which nobody is to have ordered.
  for (let slot = 0; made.data.IsOrdered(PB_RoleFishFish.create({ fishId: CARP })); slot++) {
    // The loop knows only that some order wants the carp, not which one, so it replaces slots 0,
    // 1, 2, 0 and so on in turn until the check passes.
    FishCtrl.Inst().SendRoleFishReqFlushTask(slot % 3);
    await made.game.wait(0.05);
  }
  return made;
}

/** Casts, and waits until the player is asked what to do with the fish. */
async function land({ game, bites }: Fisher, what: Parameters<Fisher['bites']>[0]): Promise<void> {
  bites(what);
  await game.tap('FishPanel/BtnFish');
  // IsOpened is polled because the length of a cast differs, for instance with the card. The half
  // second after it lets the view settle before a test taps its buttons.
  await game.until(() => game.views.IsOpened('FishGetView'), 'the catch is shown');
  await game.wait(0.5);
}

/**
 * The pause after each button gives a view time to open or close before the next path is looked
 * up. It is also long enough that two taps on a "Sell" button count as separate ones.
 */
async function tap(game: Client, ...buttons: string[]): Promise<void> {
  for (const button of buttons) {
    await game.tap(button);
    await game.wait(0.7);
  }
}

/** Replaces the first order until it is one for this species. */
async function orderFor({ game, data }: Fisher, fishId: number): Promise<number> {
  // Any of the orders may match, but only slot 0 is ever replaced. The loop has no limit of its
  // own and ends when the server deals a fitting order. The answer is the slot's index, which the
  // requests and the list paths both take.
  for (;;) {
    const order = data.GetOrderShowList().find(({ co }) => co.order_type === OrderType.Species && co.parm2 === fishId);
    if (order) return order.index;
    FishCtrl.Inst().SendRoleFishReqFlushTask(0);
    await game.wait(0.05);
  }
}

// The waits add up: at 1.5 s the line is out and the bread untouched, at 4.5 s the bread is taken
// but the fish still hidden, and at 6.7 s the catch is on view.
test('a cast takes its time and its bread; the catch is sold for the price shown', async () => {
  const { game, data, bites } = await atTheWater();
  const told = overhear();
  const [bread, before] = [data.Info.power, coins()];
  bites('carp');
  await game.tap('FishPanel/BtnFish');
  // The second tap falls into the running cast. It must bring the tip and nothing else, which the
  // single piece of bread spent further down confirms.
  await game.tap('FishPanel/BtnFish');
  expect([state(), told]).toEqual([FishState.paogan, [Language.Fish.Main.FishingTips]]);
  await game.wait(1.5);
  expect([state(), data.Info.power]).toEqual([FishState.idle2, bread]);
  await game.wait(3);
  expect([state(), data.Info.power, data.FlushData.FishShow]).toEqual([FishState.qigan, bread - 1, false]);
  await game.wait(2.2);
  expect(game.see('NameShow').text).toBe('Little Carp');
  expect(game.see('BtnBox').visible).toBe(false);

  // The price has to be read now, because selling closes the view that shows it.
  const price = Number(game.see('PriceShow').text);
  await tap(game, 'BtnSell');
  expect(coins() - before).toBe(price);
  expect([state(), data.InfoFish.fishId, game.views.IsOpen('FishGetView')]).toEqual([FishState.idle, 0, false]);
});

// The number picks the message in StateShow. The flag is what LineShow holds at 5.5 s: a spooked
// fish leaves the line in place, while a torn one takes it away until the angler rests again.
test.each([
  ['spooked', 2, true],
  ['tornOff', 3, false],
] as const)('a fish that is %s costs the bread and brings nothing', async (what, how, hasFloat) => {
  const { game, data, bites } = await atTheWater();
  const told = overhear();
  bites(what);
  await game.tap('FishPanel/BtnFish');
  await game.wait(5.5);
  expect(data.FlushData.LineShow).toBe(hasFloat);
  await game.wait(1);
  expect([told, state(), data.FlushData.LineShow]).toEqual([[Language.Fish.StateShow[how]], FishState.idle, true]);
  // One of the 30 pieces of bread is gone, although there is neither experience nor a fish in
  // hand.
  expect([data.Info.power, data.Info.exp, data.InfoFish.fishId]).toEqual([29, 0, 0]);
});

test('a record takes the place of the boxed fish, which is sold; so is the record, from the list', async () => {
  const angler = await atTheWater();
  const { game, data } = angler;
  // Taken before the cast, since boxing the record overwrites this entry and its sale value could
  // no longer be worked out.
  const boxed = data.Info.fishList[CARP];
  const [score, before] = [data.GetBoxInfoTotalScore(), coins()];
  await land(angler, 'bigCarp');
  const caught = data.InfoFish;
  await tap(game, 'BtnBox');
  expect(data.Info.fishList[CARP]?.fishLen).toBe(caught.fishLen);
  // If no carp had been boxed at the start, the right side would be undefined and the comparison
  // would fail, so this also proves that there was a fish to replace.
  expect(coins() - before).toBe(boxed && data.GetSale(boxed)?.num);
  // TopShow carries the box score from before and after the swap, from which a rise can be shown.
  expect(data.FlushData.TopShow).toEqual({ pre: score, cur: data.GetBoxInfoTotalScore() });

  await tap(game, 'BtnBox');
  // The set drops duplicates, so a size of 8 means that the tank shows eight different fish.
  expect(new Set(data.FlushData.BoxFish).size).toBe(8);
  await tap(game, 'BtnInfo', 'BtnType', 'TypeList/2');
  expect(game.see('ShowList', UiList).numItems).toBe(4);
  const held = coins();
  await tap(game, 'ShowList/0/BtnSell');
  expect(coins() - held).toBe(data.GetSale(caught)?.num);
  expect(game.see('ShowList', UiList).numItems).toBe(3);
  // Selling from the list has to empty the fish's place in the tank too, not just its row.
  expect(data.FlushData.BoxFish).not.toContain(CARP);
});

// The columns are the scroll position, a row that keeps its place after the sale, and the row sold
// first. At the top the rows below move up, so row 0 stays. At the end the rows above move down,
// so what stays lies below the sold one.
test.each([
  ['at the top of the list', 0, 0, 1],
  ['at its end, where those above move down', Infinity, 13, 12],
])('a second tap on "Sell" spares the fish that has moved under the finger %s', async (_, scrolled, other, sold) => {
  const { game, data } = await atTheWater();
  await game.open('FishBoxInfoView');
  const list = game.see('ShowList', UiList);
  if (list.scrollPane) list.scrollPane.posY = scrolled;
  await game.wait(0.7);
  const left = (): number => data.GetBoxInfoShowList().length;
  const all = left();
  const button = game.see(`ShowList/${sold}/BtnSell`);
  // The point is worked out once in root coordinates. Looking the button up again would follow the
  // row, whereas a finger stays where it is while another fish slides under it.
  const { x, y } = button.toRoot(button.width / 2, button.height / 2);
  await game.tapAt(x, y);
  await game.tapAt(x, y);
  await game.wait(0.1);
  // Both taps hit a "Sell" button, yet just one fish is gone.
  expect(left()).toBe(all - 1);
  // A fish that has stayed where it was is sold at once.
  await game.tap(`ShowList/${other}/BtnSell`);
  await game.wait(0.1);
  expect(left()).toBe(all - 2);
  // Who taps a little more than twice a second sells one with each tap.
  for (let taps = 0; taps < 4; taps++) {
    await game.wait(0.35);
    await game.tapAt(x, y);
  }
  await game.wait(0.1);
  // One fish went with the double tap, one with the other row and four with the slower taps, 0.35
  // s apart, which makes six.
  expect(left()).toBe(all - 6);
});

test('in a wide tank fish swim from edge to edge, and none turns into another in sight', async () => {
  const { game } = await fisher();
  // The stage is widened before the view opens, so that the tank is laid out for 1200 from the
  // start.
  Stage.I.resize(1200, 1600);
  await game.open('FishBoxView');
  const swimmers = range(0, 7).map((place) => game.see(`Fish${place}`, UISpineShow));
  let shown = swimmers.map((one) => one.node_spine);
  const seen = new Set<number>();
  for (let second = 0; second < 45; second += 0.25) {
    await game.wait(0.25);
    swimmers.forEach(({ node_spine, x }, at) => {
      // Beyond the edges a swimmer may be given another fish, so only those in sight are held to
      // their former spine node.
      if (x < 0 || x > 1200) return;
      expect(node_spine, `the fish at ${x}`).toBe(shown[at]);
      // The width is split into quarters of 300: a fish at 950 counts for quarter 3. All four must
      // be visited in the 45 seconds, or the fish keep to one part of the tank.
      seen.add(Math.floor(x / 300));
    });
    // Renewed for every swimmer, also for those out of sight, so that an exchange made outside is
    // not reported once the fish swims back in.
    shown = swimmers.map((one) => one.node_spine);
  }
  expect([...seen].sort()).toEqual([0, 1, 2, 3]);
});

// Two of each bait are given and each is used for one cast. The shrimp lures nobody here and stays
// at 2, while the corn drops to 1.
test('a bait is used up only where it lures somebody', async () => {
  const { game } = await atTheWater();
  const [shrimp, corn] = [baitItem(2), baitItem(4)];
  for (const [bait, itemId] of [
    [2, shrimp],
    [4, corn],
  ] as const) {
    command('additem', itemId, 2);
    FishCtrl.Inst().SendRoleFishReqSetBait(bait);
    await game.wait(0.1);
    FishCtrl.Inst().SendRoleFishReqFish();
    await game.wait(0.1);
    // The catch is settled before the next round, so that the second cast does not meet a fish
    // still in hand.
    FishCtrl.Inst().SendRoleFishReqSell();
    await game.wait(0.1);
  }
  expect([Item.GetNum(shrimp), Item.GetNum(corn)]).toEqual([2, 1]);
});

// The clock starts two minutes before midnight, so the wait near the end crosses into the next
// day, whatever time the steps in between have taken.
test('an ordered fish cannot be sold; its order pays once the server has said so, and midnight brings new ones', async () => {
  const angler = await atTheWater({ at: '2027-03-01 23:58' });
  const { game, data, door } = angler;
  const slot = await orderFor(angler, KOI);
  await land(angler, 'koi');
  expect(game.see('GpSell').visible).toBe(false);
  await tap(game, 'BtnOrder');
  expect(game.redDot('BtnOrder')).toBe(true);

  const before = diamonds();
  await tap(game, 'BtnOrder');
  expect(game.see(`ShowList/${slot}/BtnFlush`).visible).toBe(false);
  // A tap on it was on its way when the last fish came.
  FishCtrl.Inst().SendRoleFishReqFlushTask(slot);
  // The finished order must survive this request to replace it: the reward is claimed from the
  // same slot below.
  await game.wait(0.1);
  // The answer to the claim is held back, which shows that the reward view waits for the server
  // and still opens after the order view has been closed.
  door.next('late');
  await tap(game, `ShowList/${slot}/BtnGet`);
  expect(game.views.IsOpen('FishRewardView')).toBe(false);
  // The player does not wait for the answer.
  game.views.CloseView('FishOrderView');
  await game.until(() => game.views.IsOpened('FishRewardView'), 'the reward is shown');
  await tap(game, 'BtnConfirm');
  await tap(game, 'BtnOrder');
  FishCtrl.Inst().SendRoleFishReqTaskReward(slot);
  await game.wait(0.1);
  // The order was claimed twice, by the button and by a direct request, but is paid once.
  expect(diamonds() - before).toBe(50);

  await game.wait(minutes(2));
  // A sum of 0 means that an order is neither claimed nor advanced, so all three were dealt anew.
  expect(data.GetOrderShowList().map(({ info }) => info.isFetch + info.processNum)).toEqual([0, 0, 0]);
  // The time shown counts down to the next midnight. Moments after the last one it reads 23:59 and
  // some seconds.
  expect(game.see('TimeShow').text).toContain('23:59');
});

test('a skin from the handbook is worn and adds its bonus; a spare one is sold', async () => {
  const { game, data } = await atTheWater();
  await tap(game, 'BtnHandbook', 'ShowList/0/BtnActive');
  expect([game.see('BtnWear').visible, game.see('GpSell').visible]).toEqual([true, false]);
  await tap(game, 'BtnWear', 'BtnClose', 'ToolItem/BtnTool0', 'BtnUp');
  expect([game.see('NameShow').text, game.see('CurShow').text]).toEqual(['Bamboo Rod Lv.2', '10%']);
  // The skin is already on, so the same button now takes it off.
  await tap(game, 'BtnFashion', 'BtnWear');
  expect(data.GetTool(1)?.skin).toBeUndefined();

  const before = coins();
  // This skin is owned already, so a second one is a spare: the popup offers a price for it, and
  // no item is left after the sale.
  command('additem', skinItem(1), 1);
  await game.until(() => game.views.IsOpened('FishGetFashionView'), 'the spare is shown');
  await game.wait(0.5);
  const price = Number(game.see('PriceShow').text);
  await tap(game, 'BtnSell');
  expect([coins() - before, Item.GetNum(skinItem(1))]).toEqual([price, 0]);
});

test('the popup of a skin leaves a running cast alone', async () => {
  const { game, data, bites } = await atTheWater();
  bites('carp');
  await game.tap('FishPanel/BtnFish');
  // The skin arrives while the line is out, and its popup is answered before the cast has ended.
  command('additem', skinItem(6), 1);
  await game.wait(1);
  await tap(game, 'BtnWear');
  await game.until(() => game.views.IsOpened('FishGetView'), 'the catch is shown');
  expect(data.InfoFish.fishId).toBe(CARP);
});

// Both logins share one store. The first leaves the koi unsettled, and the second is shown it
// without casting.
test('a catch that was left waits for the next login', async () => {
  const store = new MemoryStore();
  await land(await atTheWater({ store }), 'koi');
  const { game } = await atTheWater({ store, at: '2027-03-01 12:05' });
  await game.wait(0.5);
  expect(game.see('NameShow').text).toBe('Lucky Koi');
});

// With a lost request the server never hears of the cast, so all 30 pieces of bread remain. With a
// lost answer it has fished: 29 are left, and the client has to find out about the catch and show
// it.
test.each<Fault>(['lostRequest', 'lostAnswer'])(
  'after a %s the angler rests, and has what the server has',
  async (fault) => {
    const { game, data, door, bites } = await atTheWater();
    bites('koi');
    door.next(fault);
    await game.tap('FishPanel/BtnFish');
    await game.wait(7);
    const isCaught = fault === 'lostAnswer';
    expect(state()).toBe(isCaught ? FishState.idle3 : FishState.idle);
    expect([game.views.IsOpen('FishGetView'), data.Info.power]).toEqual([isCaught, isCaught ? 29 : 30]);
  },
);

test('automatic fishing needs the card, sells what is usual, stops at what is new, and ends with the account', async () => {
  const angler = await atTheWater();
  const { game, data, door, bites } = angler;
  const told = overhear();
  await tap(game, 'BtnSetting');
  expect(told).toEqual([Language.Fish.Main.CardTips]);
  await buyCard(angler);
  // The four casts bring a sale, a miss, another sale and then a new species, which ends the run.
  // Each costs one piece of bread, hence 26 of 30.
  bites('carp', 'spooked', 'bigCarp', 'koi');
  await tap(game, 'BtnSetting', 'Toggle0', 'Toggle2', 'BtnStart');
  // The run must not depend on its view, so it is left to go on with the view closed.
  game.views.CloseView('FishView');
  await game.wait(14);
  expect([data.FlushData.IsAutoFish, data.Info.power, data.InfoFish.fishId]).toEqual([false, 26, KOI]);

  await game.open('FishView');
  await game.wait(0.7);
  await tap(game, 'BtnBox', 'FishPanel/BtnStart');
  DataManager.Inst().onSwitch();
  // Counted after the switch of account: any request in the next five seconds would be sent on
  // behalf of a player who has left.
  const sent = door.log.length;
  await game.wait(5);
  expect([state(), data.FlushData.IsAutoFish, door.log.length]).toEqual([FishState.idle, false, sent]);
});

test.each([
  ['stops', [], false],
  ['goes on', [AutoToggle.StopWithoutBait], true],
])('when the bait is used up the crumbs are back, and automatic fishing %s', async (_, off, goesOn) => {
  const angler = await atTheWater();
  const { game, data } = angler;
  await buyCard(angler);
  // The stops for records and new species are switched off in both cases, so the lack of bait is
  // what may end the run.
  switchOff(AutoToggle.StopAtRecord, AutoToggle.StopAtNewSpecies, ...off);
  command('additem', baitItem(1), 1);
  await tap(game, 'ToolItem/BtnBait', 'ShowList/1', 'BtnChange', 'Board/BtnClose');
  expect(game.see('ToolItem/BtnBait').text).toBe('1');
  await tap(game, 'FishPanel/BtnStart');
  await game.wait(4);
  // The crumbs have no limit, which the button shows as ∞.
  expect([game.see('ToolItem/BtnBait').text, data.FlushData.IsAutoFish]).toEqual(['∞', goesOn]);
});

test('the shop keeps to its limits, and sells baits without one', async () => {
  const { game } = await atTheWater();
  const told = overhear();
  await tap(game, 'BtnShop', 'ShowList/3/BtnBuy', 'BtnMax', 'BtnBuy');
  await game.closeRewards();
  // The limit allows three purchases of 5 corn at 60 coins each: 15 baits, and 320 of 500 coins
  // left.
  expect([Item.GetNum(baitItem(4)), coins()]).toEqual([15, 500 - 3 * 60]);
  await tap(game, 'ShowList/3/BtnBuy');
  // Sent past the view, which has just refused by itself, to prove that the server keeps the limit
  // as well.
  FishCtrl.Inst().SendRoleFishReqBuy(3);
  await game.wait(0.1);
  expect(told).toEqual([Language.Fish.Main.LimitTips, ...refusals(Notice.NoneLeftToday)]);
  await tap(game, 'ShowList/0/BtnBuy', 'BtnMax', 'BtnBuy');
  // The 320 coins left buy 16 lots of 5 at 20 each, so the maximum is set by the purse alone.
  expect([Item.GetNum(baitItem(1)), coins()]).toEqual([16 * 5, 0]);
});

test('bread comes back by itself up to its cap, and beyond it from adverts and the card', async () => {
  const angler = await atTheWater();
  const { game, data, bites } = angler;
  bites('spooked');
  await game.tap('FishPanel/BtnFish');
  await game.wait(7);
  expect(game.see('Currency2').text).toBe('29/30');
  // Wall time is in milliseconds and minutes() gives seconds. The 25 minutes restore the one
  // missing piece but stop at the cap of 30, and the advert then adds 10 beyond it.
  Time.I.setWall(Time.I.wall + minutes(25) * 1000);
  await tap(game, 'BtnBread', 'BtnGet');
  await game.closeRewards();
  await tap(game, 'Board/BtnClose');
  expect(game.see('Currency2').text).toBe('40/30');

  await buyCard(angler);
  expect(game.redDot('BtnCard')).toBe(true);
  await tap(game, 'BtnCard', 'BtnGet');
  await game.closeRewards();
  expect(game.see('TimeShow').text).toBe(`${Language.UiTimeMeter.TimeLimit2}29d 11h`);
  await tap(game, 'BtnGet');
  // Bread that is received goes into the power of the fisher and leaves no item behind, which is
  // why the item count is 0.
  expect([data.Info.power, Item.GetNum(ItemId.Bread), data.GetRedNumCard()]).toEqual([60, 0, 0]);
});

test('the last level promises nothing of a next one', async () => {
  const { game, data } = await fisher();
  // Set in the client's data alone, and before the view opens, because the view reads the level
  // then.
  data.Info.level = fish.fisher_level.length;
  await game.open('FishLevelView');
  expect(game.see('NextDesc').text).toBe(Language.Fish.Tool.BtnMax);
});

test('catches raise the level, which opens the next island and marks the map', async () => {
  const { game, data, bites } = await atTheWater({ isNew: true });
  const told = overhear();
  await tap(game, 'BtnMap', 'ShowList/2', 'BtnReturn');
  // The view has refused the locked island on its own, so the request goes out directly to have
  // the server refuse it too.
  FishCtrl.Inst().SendRoleFishReqEnterMap(2);
  await game.wait(0.1);
  expect(told).toEqual([Format(Language.Fish.Map.LockShow, 5), ...refusals(Notice.NotOpen)]);

  while (data.Info.level < 5) {
    // Checked before every cast, so a mark that shows up below level 5 fails the test at once.
    expect(game.redDot('BtnMap')).toBe(false);
    bites('koi');
    FishCtrl.Inst().SendRoleFishReqFish();
    await game.wait(0.05);
    FishCtrl.Inst().SendRoleFishReqSell();
    await game.wait(0.05);
  }
  expect(game.redDot('BtnMap')).toBe(true);
  await tap(game, 'BtnMap', 'ShowList/2');
  // Entering the island changes the background and clears the mark.
  expect([game.see('bg').icon, game.redDot('BtnMap')]).toEqual(['loader/fish/BeiJing2', false]);
});
