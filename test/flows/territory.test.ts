/*
 * Plays the territory window against a server: carts are sent to loads on the player's own land or
 * a neighbour's, called back, bought and refused. The tests enter through inYard, press buttons by
 * their path, and read the outcome from the widgets and from TerritoryData, which holds the land
 * that is on show at the moment. Whatever is expected on arrival, such as goods or seconds left,
 * is therefore noted before the land changes or the clock is moved. A watchBag has to be started
 * before the gain that it is meant to measure.
 */
import { expect, test } from 'vitest';
import { ItemId } from '../../config/ids';
import { range } from '../../config/row';
import { MemoryStore } from '../../server/host/Store';
import { Notice } from '../../src/core/enums/Notice';
import type { ViewName } from '../../src/core/mod/ViewName';
import { Item } from '../../src/core/model/Item';
import { RoleData } from '../../src/core/model/RoleData';
import { Language } from '../../src/core/text/Language';
import { Format } from '../../src/core/text/TextHelper';
import { TimeCtrl } from '../../src/core/time/TimeCtrl';
import { FormatTimeLeft, TimeFormatType } from '../../src/core/util/TimeFormat';
import { InstituteData } from '../../src/features/cave/institute/InstituteData';
import { MiningReqType } from '../../src/features/cave/mining/caveRules';
import { MiningCtrl } from '../../src/features/cave/mining/MiningCtrl';
import { TerritoryCtrl } from '../../src/features/territory/TerritoryCtrl';
import { TerritoryData } from '../../src/features/territory/TerritoryData';
import { playerName } from '../../src/ui/widget/cell/avatars';
import { adventuring, answered, hold, skip } from '../support/adventurer';
import { type Client, hours } from '../support/client';
import { fillLand } from '../support/fullLand';
import type { PlayingOptions } from '../support/playing';
import { watchBag } from '../support/shopper';
import { overhear, refusals, shown } from '../support/tester';

/**
 * The widget path and InfoItemList use the same index, so one number finds a load both in the
 * window and in the data.
 */
const slot = (index: number): string => `MainPanel/ItemShow${index}`;
const data = () => TerritoryData.Inst();
/**
 * An entry of the list carries only a seq, by which the goods are looked up. An index outside the
 * list falls back to seq 0.
 */
const goodsOf = (index: number) => data().GetItemInfoBySeq(data().InfoItemList[index]?.seq ?? 0);
/**
 * A load that nobody pulls has a seq above 0 and an endTime of 0. Without such a load the answer
 * is -1, which is no slot.
 */
const idleSlot = (): number => data().InfoItemList.findIndex((one) => one.seq > 0 && one.endTime === 0);
/**
 * Meaningful only for a load that is being pulled: an endTime of 0 would give a large negative
 * number.
 */
const secondsLeft = (index: number): number => (data().InfoItemList[index]?.endTime ?? 0) - TimeCtrl.Inst().ServerTime;

async function inYard(options?: PlayingOptions): Promise<Client> {
  const game = await adventuring(options);
  await game.open('TerritoryView');
  await game.wait(0.2);
  return game;
}

async function through(game: Client, button: string, view: ViewName): Promise<void> {
  await game.tap(button);
  await shown(game, view);
}

/** Sends one cart, and answers what the window has estimated. */
async function sendCart(game: Client, index: number): Promise<string> {
  await through(game, `${slot(index)}/BtnRes`, 'TerritoryResView');
  // Read before BtnGather is tapped, because the estimate belongs to the window in which the carts
  // are chosen.
  const estimate = game.see('TimeShow').text;
  await game.tap('BtnGather');
  await game.wait(0.4);
  return estimate;
}

async function visitNeighbour(game: Client): Promise<void> {
  await through(game, 'MainPanel/BtnNeighbour', 'TerritoryNeighbourView');
  // Rows count from 0, so this is the second neighbour of the list.
  await game.tap('ShowList/1/BtnGo');
  await game.wait(0.4);
}

test('a cart pulls a resource home in the time that was promised', async () => {
  const game = await inYard();
  // Noted while the load is still in its slot; after the arrival the slot is empty, and the level
  // is needed at the end as well.
  const goods = goodsOf(0);
  const gained = watchBag();
  const estimate = await sendCart(game, 0);
  const seconds = secondsLeft(0);
  // Some time has passed since the estimate was read, so the rest is rounded to whole minutes:
  // 1799 seconds give 30 * 60 = 1800, the time that was promised.
  expect(FormatTimeLeft(Math.round(seconds / 60) * 60, TimeFormatType.TYPE_TIME_0)).toBe(estimate);
  // One of the two carts is out, and the load still stands at its starting place near 108. Half of
  // the time later it has to be near 58.
  expect([game.see('MainPanel/NumShow').text, game.see(slot(0)).x]).toEqual(['1/2', expect.closeTo(108, 0)]);
  await skip(game, seconds / 2);
  // A precision of -0.5 accepts a difference below 10^0.5 / 2, which is about 1.58.
  expect(game.see(slot(0)).x).toBeCloseTo(58, -0.5);

  await skip(game, seconds / 2);
  await shown(game, 'RewardGetView');
  await game.closeRewards();
  expect(gained().map(({ num }) => num)).toEqual([goods?.item_num]);
  expect([game.see('MainPanel/NumShow').text, game.see(`${slot(0)}/BtnRes`).visible]).toEqual(['2/2', false]);
  expect(data().InfoRewardCount).toBe(goods?.item_level);
});

test('goods come home from a neighbour, who then robs back and is an enemy', async () => {
  const game = await inYard();
  await visitNeighbour(game);
  const victim = playerName(data().InfoRoleInfo);
  expect([game.see('GpMods').visible, game.see('MainPanel/NameShow').text]).toEqual([false, victim]);
  // Looked for after the visit has been answered, since the list now holds the neighbour's loads
  // and not the player's own.
  const index = idleSlot();
  const goods = goodsOf(index);
  const gained = watchBag();
  await sendCart(game, index);
  // Has to be read before the way home, after which the same index means a load of the player's
  // own land.
  const seconds = secondsLeft(index);
  await game.tap('MainPanel/BtnBack');
  expect([game.see('GpMods').visible, game.see('MainPanel/NumShow').text]).toEqual([true, '1/2']);
  // The cart arrives while the player looks at another land than the one it was sent to. Two
  // seconds are added to the time it needs.
  await game.wait(seconds + 2);
  await shown(game, 'RewardGetView');
  await game.closeRewards();
  expect(gained().map(({ num }) => num)).toEqual([goods?.item_num]);

  await skip(game, hours(1.2));
  await through(game, 'MainPanel/BtnRecord', 'TerritoryRecordView');
  // The newest record comes first, so the robbery stands above the carting that caused it. Which
  // load was taken is left open: the pattern asks only for a first letter behind "your". In the
  // template the backslash has to be doubled to reach the expression.
  expect(game.see('ShowList/0/DescShow').text).toMatch(new RegExp(`^${victim} made off with your \\w`));
  expect(game.see('ShowList/1/DescShow').text).toBe(
    `You carted ${Item.GetName(goods?.item_id ?? 0)} x${goods?.item_num} away from ${victim}.`,
  );
  await game.tap('Board/BtnClose');
  await game.wait(0.4);
  await through(game, 'MainPanel/BtnNeighbour', 'TerritoryNeighbourView');
  expect(game.see('ShowList/5/NameShow').text).toBe(Format(Language.Territory.Neighbour.NameShow, victim));
});

test('a raider is beaten by pulling harder', async () => {
  const game = await inYard();
  await skip(game, hours(2));
  // Asks for the land again and waits for the answer, so that the search below sees the raiders
  // that came during the two hours.
  TerritoryCtrl.Inst().SendTerritoryReqInfo();
  await answered(game);
  const index = data().InfoItemList.findIndex(({ attackerNum }) => attackerNum > 0);
  // ArrowShow2 is up while the raider has the upper hand, ArrowShow1 as soon as the player pulls
  // harder.
  expect(game.see(`${slot(index)}/ArrowShow2`).visible).toBe(true);
  await through(game, `${slot(index)}/BtnRes`, 'TerritoryResView');
  // With the number of carts first proposed the raider stays stronger, so there is no time to
  // show. BtnMax raises the number before the carts are sent.
  expect(game.see('TimeShow').text).toBe(Language.Territory.TooWeak);
  await game.tap('BtnMax');
  await game.tap('BtnGather');
  expect(game.see(`${slot(index)}/ArrowShow1`).visible).toBe(true);
  await skip(game, secondsLeft(index));
  await shown(game, 'RewardGetView');
});

test('carts are called back, also from a territory that is not on show', async () => {
  const game = await inYard();
  // The seqs of the player's own land are kept to show at the end that calling back a cart from
  // elsewhere leaves the own list in the data.
  const own = data().InfoItemList.map(({ seq }) => seq);
  await visitNeighbour(game);
  await sendCart(game, idleSlot());
  await game.tap('MainPanel/BtnBack');
  await through(game, 'MainPanel/BtnCart', 'TerritoryCartView');
  await game.tap('ShowList/0/BtnBack');
  expect([game.see('CartNum').text, game.see('GpEmpty').visible]).toEqual(['2/2', true]);
  expect(data().InfoItemList.map(({ seq }) => seq)).toEqual(own);
});

test('a cart is bought for parts; who lacks them is offered a box, once a day', async () => {
  const game = await inYard();
  // Exactly the price of the third cart: the purchase leaves 0 parts, and the next cart is offered
  // for 20.
  await hold(game, ItemId.CartPart, 5);
  await through(game, 'MainPanel/BtnCart', 'TerritoryCartView');
  await through(game, 'BtnBuy', 'TerritoryCartGetView');
  await game.tap('BtnContinue');
  expect([game.see('CartNum').text, game.see('CostNum').text, Item.GetNum(ItemId.CartPart)]).toEqual(['3/3', 'x20', 0]);

  // The same button as before, but with no parts left it leads to the box instead of the cart.
  await through(game, 'BtnBuy', 'TerritoryModGiftView');
  expect(game.see('MainPanel/BtnModGift').visible).toBe(true);
  await skip(game, hours(2));
  await game.tap('BtnBuy');
  expect([game.views.IsOpen('TerritoryModGiftView'), game.see('MainPanel/BtnModGift').visible]).toEqual([false, false]);
});

test('a refresh replaces only what nobody pulls, and other neighbours come once in a while', async () => {
  const game = await inYard();
  const told = overhear();
  await sendCart(game, 0);
  await hold(game, ItemId.TerritoryTicket, 1);
  // Slot 0 is being pulled and is split off, because it has to keep both its seq and its endTime
  // while the others are drawn anew. The one ticket held is spent on this.
  const [pulled, ...idle] = data().InfoItemList.map(({ seq, endTime }) => [seq, endTime]);
  await through(game, 'MainPanel/BtnFresh', 'TerritoryRefreshView');
  await game.tap('BtnFresh');
  await game.wait(0.4);
  const [first, ...rest] = data().InfoItemList.map(({ seq, endTime }) => [seq, endTime]);
  expect([first, Item.GetNum(ItemId.TerritoryTicket)]).toEqual([pulled, 0]);
  // Passes as soon as one of the idle loads differs, so a single load may happen to be drawn
  // again.
  expect(rest).not.toEqual(idle);

  await through(game, 'MainPanel/BtnNeighbour', 'TerritoryNeighbourView');
  const neighbour = game.see('ShowList/1/NameShow').text;
  // The first tap brings other neighbours. The second falls into the waiting time and earns only
  // the notice, which is why exactly one message is expected.
  await game.tap('BtnFlush');
  await game.tap('BtnFlush');
  expect(game.see('ShowList/1/NameShow').text).not.toBe(neighbour);
  expect(told).toEqual([Language.Territory.Neighbour.ColdTime]);
});

test('on a full land nothing hides a crate, a cart or a time, wherever the loads are', async () => {
  const game = await inYard();
  // A set, because the same two parts may cover each other in many of the arrangements tried.
  const hidden = new Set<string>();
  const ways = range(0, 10).map((part) => part / 10);
  for (const [here, next] of ways.flatMap((one) => ways.map((other) => [one, other] as const))) {
    // Slots 0, 2 and 4 share one position and slots 1 and 3 the other, so loads next to each other
    // meet in each pairing of the tenths.
    fillLand(here, next, here, next, here);
    const boxes = range(0, 4).flatMap((at) =>
      ['BtnRes', 'GpShow1', 'GpShow2', 'GpTime'].map((part) => {
        // The parts are compared in the coordinates of the root, since positions inside different
        // slots have no common origin.
        const object = game.see(`${slot(at)}/${part}`);
        const { x, y } = object.toRoot();
        return { name: `${part} of ${at}`, x, y, right: x + object.width, bottom: y + object.height };
      }),
    );
    // Each pair is compared once, as the inner loop begins behind the outer one. Boxes that merely
    // touch do not count: with one ending at 50 and another starting there, 50 < 50 is false.
    for (const [at, one] of boxes.entries())
      for (const other of boxes.slice(at + 1))
        if (one.x < other.right && other.x < one.right && one.y < other.bottom && other.y < one.bottom)
          hidden.add(`${one.name}, ${other.name}`);
  }
  expect([...hidden]).toEqual([]);
});

test('the server refuses carts that are not there, and a visit to nobody ends at home', async () => {
  const game = await inYard();
  const told = overhear();
  const me = RoleData.Inst().InfoRoleId;
  // The first request is accepted and takes both carts, which is why none is free at the end. The
  // others are refused in turn: no cart is left, the number is negative, slot 5 does not exist,
  // and there is no player 999.
  for (const [owner, index, carts] of [
    [me, 0, 2],
    [me, 1, 1],
    [me, 0, -1],
    [me, 5, 1],
    [999, 0, 1],
  ] as const) {
    TerritoryCtrl.Inst().SendTerritoryReqFetchItem(owner, index, carts);
    // Waiting for each answer keeps the notices in the order of the requests.
    await answered(game);
  }
  // This visit earns the fifth notice, and the data must still show the player's own land.
  TerritoryCtrl.Inst().SendTerritoryReqInfo(999);
  await answered(game);
  const { NotEnough, Impossible, Gone } = Notice;
  expect(told).toEqual(refusals(NotEnough, Impossible, Gone, Gone, Gone));
  expect([data().IsMyTerritory, data().FreeBotNum]).toEqual([true, 0]);
});

test('what ends while the game is closed and the server stopped is there at the next login, once', async () => {
  // The one thing that both servers share; whatever is there at the next login has gone through
  // this store.
  const store = new MemoryStore();
  let game = await inYard({ data: store });
  // The load must not consist of pickaxes, because their number is set to 0 below and would spoil
  // the comparison with the count from before.
  const index = data().InfoItemList.findIndex(
    (_, at) => ![ItemId.Pickaxe, ItemId.GreenPiece, ItemId.BluePiece].some((id) => id === goodsOf(at)?.item_id),
  );
  const { item_id = 0, item_num = 0 } = goodsOf(index) ?? {};
  const before = Item.GetNum(item_id);
  await sendCart(game, index);
  await hold(game, ItemId.Pickaxe, 0);
  MiningCtrl.Inst().SendReq(MiningReqType.InstituteUpLevel, 1);
  await answered(game);

  // Both logins happen at the same moment of the clock. The second must find the same amounts, so
  // nothing is paid twice, and only the first opens the reward popup.
  for (const isFirst of [true, false]) {
    game = await adventuring({ data: store, at: '2027-03-01 13:01' });
    const institute = InstituteData.Inst();
    expect([Item.GetNum(item_id) - before, Item.GetNum(ItemId.Pickaxe)]).toEqual([item_num, 7]);
    // Level 1 with a timestamp of 0 means that the upgrade is done and none is running.
    expect([institute.GetItemLevel(1), institute.GetTimestamp()]).toEqual([1, 0]);
    await game.open('TerritoryView');
    await game.wait(0.5);
    expect([game.views.IsOpen('RewardGetView'), data().FreeBotNum]).toEqual([isFirst, 2]);
  }
});
