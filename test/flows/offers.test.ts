/*
 * Plays offers that are paid for or follow a top-up, from the window's button to the goods in the
 * bag, with the refusals on the way. A test starts a client, opens a window with `show`, pays with
 * `buy` or tops up by a command, and compares things such as the bag, the red dots and the
 * messages gathered by `overhear`. `daysLater` carries a running client over the end of an offer.
 * Several tests also send a request past the window, so that the server's own answer is seen.
 */
import { PB_CSNoticeTimeReq } from '#proto';
import { expect, test, vi } from 'vitest';
import { ItemId, pieceOf } from '../../config/ids';
import { item } from '../../config/row';
import { VETERAN } from '../../server/features/lateGame';
import { uidOf } from '../../server/host/side/verify';
import { BattleOutside } from '../../src/battle/state/outside';
import { HeroReqType } from '../../src/core/enums/Heroes';
import { Notice } from '../../src/core/enums/Notice';
import { ChannelAgent } from '../../src/core/host/ChannelAgent';
import { NativeAgent } from '../../src/core/host/NativeAgent';
import { Mod } from '../../src/core/mod/Mod';
import type { ViewName } from '../../src/core/mod/ViewName';
import { HeroCtrl } from '../../src/core/model/HeroCtrl';
import { Item } from '../../src/core/model/Item';
import { RoleData } from '../../src/core/model/RoleData';
import { NetManager } from '../../src/core/net/NetManager';
import { RemindCtrl } from '../../src/core/remind/RemindCtrl';
import { PackageData } from '../../src/core/start/PackageData';
import { Language } from '../../src/core/text/Language';
import { Format } from '../../src/core/text/TextHelper';
import { TimeCtrl } from '../../src/core/time/TimeCtrl';
import { MD5 } from '../../src/core/util/MD5';
import { Time } from '../../src/engine/Time';
import { ActivityData } from '../../src/features/activity/ActivityData';
import { FirstChargeCtrl } from '../../src/features/offers/firstCharge/FirstChargeCtrl';
import { GeneOrientationData } from '../../src/features/offers/geneOffer/GeneOrientationData';
import { GrowUpGiftData } from '../../src/features/offers/growGift/GrowUpGiftData';
import { SevenDayHeroCtrl } from '../../src/features/offers/supplyCard/SevenDayHeroCtrl';
import { Order_Data } from '../../src/features/orders/Order_Data';
import { OrderCtrl } from '../../src/features/orders/OrderCtrl';
import { RechargeData } from '../../src/features/orders/RechargeData';
import { UiList } from '../../src/uikit/UiList';
import { Client } from '../support/client';
import { command } from '../support/command';
import { FakeAgent } from '../support/hosts';
import { playing, playingLate } from '../support/playing';
import { diamonds, tally, watchBag } from '../support/shopper';
import { overhear, refusals, shown } from '../support/tester';

const late = () => playingLate({ language: 2 });
const dots = (modKey: number): number => RemindCtrl.Inst().GetRemindNum(modKey);
const isListed = (modKey: number): boolean => ActivityData.Inst().ActfunOpen(modKey);

async function show(game: Client, view: ViewName): Promise<void> {
  await game.open(view);
  await game.wait(0.7);
}

/** Taps a price, and waits for the goods. */
async function buy(game: Client, button = 'BtnBuy'): Promise<void> {
  await game.tap(button);
  await game.wait(1.2);
  await game.closeRewards();
}

async function daysLater(game: Client, days: number): Promise<void> {
  // Days become milliseconds. The time request must come after the jump, and rewards that open
  // with the new day are closed.
  Time.I.setWall(Time.I.wall + days * 86400_000);
  TimeCtrl.Inst().sendTimeReq();
  await game.wait(0.5);
  await game.closeRewards();
}

test('the first payment brings a present, once, and counts for the top-up rewards', async () => {
  const game = await late();
  await show(game, 'FirstChargeView');
  expect([game.see('BtnShop').visible, dots(Mod.FirstCharge.View), dots(Mod.LimitedRecharge.View)]).toEqual([
    true,
    0,
    0,
  ]);
  // 680 here is 68 in the rows below: the top-up counts in tenths of the price.
  command('addchongzhi', 680);
  await game.until(() => game.see('BtnGet').visible);
  expect([dots(Mod.FirstCharge.View), BattleOutside.Inst().HasRecharged()]).toEqual([1, true]);
  const gained = watchBag();
  await game.tap('BtnGet');
  await game.closeRewards();
  // A second request, past the window. `gained` still covers it, so a present given twice would
  // show as 1000 of item 40000 instead of 500.
  FirstChargeCtrl.Inst().SendFirstChargeReq();
  await game.wait(0.2);
  expect(tally(gained())).toEqual({ 40000: 500, 40001: 60, 40015: 10 });
  expect(isListed(Mod.FirstCharge.View)).toBe(false);

  await show(game, 'LimitedRechargeView');
  const rows = () => game.see('List', UiList).items.map((row) => row.getChild('Title')?.text);
  // 68 reaches the rows of 6, 30 and 68. Row 1 is claimed before row 0, because a claimed row
  // moves to the end: the other way round, index 1 would then be the row of 68.
  for (const row of [1, 0]) {
    await game.tap(`List/${row}/BtnPrize`);
    await game.closeRewards();
  }
  expect(rows()).toEqual(['68/68', '68/128', '68/328', '68/6', '68/30']);
  // Row 1 is now 68/128 and not reached, so it offers to top up; the one dot is for the unclaimed
  // 68/68.
  expect([game.see('List/1/BtnRecharge').visible, dots(Mod.LimitedRecharge.View)]).toEqual([true, 1]);
  await daysLater(game, 14);
  expect(rows()).toEqual(['0/6', '0/30', '0/68', '0/128', '0/328']);
});

test('the saving pot sells only when enough is in it, and says “Purchased” only of a purchase', async () => {
  const game = await playing({ language: 2 });
  const told = overhear();
  await show(game, 'SavingPotView');
  // One short of the 300 that the pot needs: the tap brings the tip and no order. At 300 the same
  // button sells, and the next minimum shown is 900.
  command('mb', 299);
  await game.wait(0.2);
  await game.tap('BtnBuy');
  expect(game.see('BtnBuy').grayed).toBe(true);
  command('mb', 300);
  await game.wait(0.2);
  await buy(game);
  expect(told).toEqual([Language.SavingPot.tip, Language.Common.paySucceed]);
  expect([diamonds(), game.see('Least').text]).toEqual([400, '900']);
});

test('the supply card gives the pieces of one hero a day and triple speed, for seven days', async () => {
  const game = await playing({ language: 2 });
  const told = overhear();
  const pick = async (at: number) => {
    await game.tap('BtnReward');
    await shown(game, 'SevenDayHeroRewardView');
    await game.tap(`ShowList/${at}`);
    await game.tap('BtnConfirm');
    await game.wait(0.4);
  };
  await show(game, 'SevenDayHeroView');
  // Before the purchase this button just tells the player to buy, which is the first entry in
  // `told`.
  await game.tap('BtnReward');
  await buy(game);
  expect([BattleOutside.Inst().SupplyCard(), dots(Mod.SevenDayHero.View)]).toEqual([true, 1]);
  // On the first day one hero is open, though the player can't have any yet. Another one, by the window and past it:
  await pick(2);
  await game.tap('BtnGet');
  // The window refuses the closed hero with a text of its own; the same choice sent directly is
  // refused by the server. These are the second and third entries in `told`.
  SevenDayHeroCtrl.Inst().SendSevenDayHeroReqFetch(2);
  await pick(1);
  // The first tap claims, the second finds the day's pieces taken, so there are 5 pieces and not
  // 10.
  for (let i = 0; i < 2; i++) {
    await game.tap('BtnGet');
    await game.closeRewards();
  }
  const { BuyTips, FetchSelTips, FetchTips } = Language.SevenDayHero;
  expect(told).toEqual([BuyTips, FetchSelTips, ...refusals(Notice.NotOpen), FetchTips]);
  expect([Item.GetNum(pieceOf(7)), dots(Mod.SevenDayHero.View)]).toEqual([5, 0]);
  // Day one plus six is the seventh and last day, with a claim still due; one day more ends the
  // card.
  await daysLater(game, 6);
  expect(dots(Mod.SevenDayHero.View)).toBe(1);
  await daysLater(game, 1);
  expect([BattleOutside.Inst().SupplyCard(), game.see('BtnGet').visible]).toEqual([false, false]);
});

test('the seven-day packs are bought in their order, the seventh with a hero of the player’s choice', async () => {
  const game = await late();
  const told = overhear();
  const openPack = async (path: string) => {
    // The window of the pack before is closed first, since the boxes lie on the view under it.
    game.views.CloseView('SevenDaysGiftView');
    await game.wait(0.4);
    await game.tap(`${path}/BtnBox`);
    await game.wait(0.5);
  };
  await show(game, 'SevenDaysPackView');
  expect([game.see('List/1/BtnBox').touchable, game.see('List/2/OpenDay').text]).toEqual([
    false,
    Format(Language.SevenDaysGift.OpenDay, 2),
  ]);
  // By now the date holds no pack back. The second is still refused, as the first has not been
  // bought; then the six go in order.
  await daysLater(game, 6);
  await openPack('List/1');
  await game.tap('BtnBuy');
  for (let day = 0; day < 6; day++) {
    await openPack(`List/${day}`);
    await buy(game);
  }
  await openPack('GiftItem');
  await game.tap('BtnBuy');
  // Without a choice the tap neither orders nor locks the button.
  expect([told, game.see('BtnBuy').grayed]).toEqual([
    [Language.SevenDaysGift.tip2, Language.SevenDaysGift.tip1],
    false,
  ]);
  await game.tap('BtnReward');
  await shown(game, 'SevenDaysGiftRewardView');
  await game.tap('ShowList/1');
  await game.tap('BtnConfirm');
  await game.wait(0.4);
  const gained = watchBag();
  await buy(game);
  expect(gained()).toContainEqual(item(pieceOf(13), 20));
  // Ten seconds pass so that the price button's lock has run out, and the text seen is that of the
  // sold pack.
  await game.wait(10);
  expect([game.see('BtnBuy').text, game.see('BtnBuy').grayed]).toEqual([Language.ActCommon.YiLingQu, true]);

  // The second week does not wait for the first.
  await daysLater(game, 1);
  expect(game.see('List/0/Mask').visible).toBe(false);
});

test('gifts that a hero’s growth brings come up once, and an order after their end gets nothing', async () => {
  const game = await late();
  const told = overhear();
  for (const hero of [1, 2]) {
    HeroCtrl.Inst().SendHeroReq(HeroReqType.HERO_UP, [hero]);
    await shown(game, 'HeroLevelUpView');
    game.views.CloseView('HeroLevelUpView');
    // The window comes with the first hero's growth; the second hero must not bring it again.
    expect(game.views.IsOpen('GrowUpGiftView')).toBe(hero === 1);
    game.views.CloseView('GrowUpGiftView');
    await game.wait(1);
  }
  expect([isListed(Mod.GrowUpGift.View), isListed(Mod.GeneOrientation.View)]).toEqual([true, true]);
  for (const isDue of [true, false]) {
    game.views.CloseView('GeneOrientationView');
    BattleOutside.Inst().ShowGeneGift();
    expect(game.views.IsOpen('GeneOrientationView')).toBe(isDue);
  }

  // The offers are taken while they run and ordered a day later, when they are over. Both orders
  // must be refused, with nothing in the bag and a payment history still at 0.
  const offers = [GrowUpGiftData.Inst().GetOffer(0), GeneOrientationData.Inst().GetOffer(2)];
  await daysLater(game, 1);
  const gained = watchBag();
  for (const { seq, type, price, param2 } of offers.flatMap((offer) => offer ?? []))
    OrderCtrl.generateOrder(Order_Data.initOrder(seq, type, price, price, '', param2));
  await game.wait(2);
  expect([told, gained(), RechargeData.Inst().chongzhi_info?.historyChongzhi]).toEqual([
    refusals(Notice.SoldOut, Notice.SoldOut),
    [],
    0,
  ]);
  expect([isListed(Mod.GrowUpGift.View), isListed(Mod.GeneOrientation.View)]).toEqual([false, false]);
});

// 600 cards pay for the pack. With 599 no question is asked and money is taken; with 600 the
// answer decides between cards, money and neither. `money` is in tenths, so 60 is a price of 6.
test.each([
  { cards: 599, button: undefined, left: 599, money: 60 },
  { cards: 600, button: 'BtnConfirm', left: 0, money: 0 },
  { cards: 600, button: 'BtnCancel', left: 600, money: 60 },
  // Thought better of it.
  { cards: 600, button: 'Board/BtnClose', left: 600, money: 0 },
])('with $cards omni cards and $button, a pack leaves $left of them', async ({ cards, button, left, money }) => {
  const game = await playing();
  command('additem', ItemId.OmniCard, cards);
  await show(game, 'NewPackView');
  await game.tap('BtnBuy');
  await game.wait(0.4);
  expect(game.views.IsOpen('DialogTipsView')).toBe(button !== undefined);
  if (button) await game.tap(button);
  // Either payment brings the diamonds to 400. Where nothing may happen there is nothing to wait
  // for, so two seconds are left for it to go wrong.
  if (money || left < cards) await game.until(() => diamonds() === 400);
  else await game.wait(2);
  expect([Item.GetNum(ItemId.OmniCard), RechargeData.Inst().chongzhi_info?.historyChongzhi]).toEqual([left, money]);
});

test('a price button takes no second tap for ten seconds, also in a new window, and the server is asked 15 times', async () => {
  const game = await late();
  const told = overhear();
  const sent = vi.spyOn(NetManager.Inst(), 'SendProtoBuf');
  await show(game, 'SevenDayHeroView');
  await buy(game);
  game.views.CloseView('SevenDayHeroView');
  await game.wait(0.1);
  // About two seconds have gone since the first tap: 1.2 in `buy`, 0.1 above and 0.7 in `show`.
  // The new window must therefore stand at 8, and not begin again at 10.
  await show(game, 'SevenDayHeroView');
  await game.tap('BtnBuy');
  expect([told, game.see('BtnBuy').text, game.see('BtnBuy').grayed]).toEqual([[Language.Common.payWait], '8', true]);
  await game.wait(20);
  expect([game.see('BtnBuy').text, game.see('BtnBuy').grayed]).toEqual(['¥30', false]);
  expect(sent.mock.calls.filter(([message]) => message instanceof PB_CSNoticeTimeReq)).toHaveLength(15);
});

test('a host gets the whole order, a signed report before it, and each price that was seen once', async () => {
  const game = await late();
  const agent = new FakeAgent();
  const taken = vi.spyOn(agent, 'Mai');
  const asked = vi.spyOn(game.platform, 'http');
  const launch = PackageData.Inst();
  // The agent is in place before init, and the key before the order, as the text that is signed
  // ends with that key.
  NativeAgent.use(agent);
  ChannelAgent.Inst().init();
  launch.g_UserInfo.payEventKey = 'key';
  const [pack] = RechargeData.Inst().GetChargeInfoList();
  if (pack) RechargeData.Inst().DoRecharge(pack);
  const role = RoleData.Inst().InfoRoleId;
  // Order number and signature carry the time in whole seconds, so it is read right after the
  // order, with no wait between.
  const time = Math.floor(TimeCtrl.Inst().ServerTime);
  expect(taken.mock.calls).toMatchObject([
    [
      {
        moneyAmount: 6,
        productId: 'com.brx5.dev6',
        productName: '60 Diamonds',
        orderIdShort: `1_${role}_${time}_1-0-0`,
      },
    ],
  ]);
  const report = new URL(asked.mock.calls[0]?.[0].url ?? '').searchParams;
  expect(report.get('sign')).toBe(MD5.encode(`2dev${uidOf(VETERAN)}${role}16${time}key`));
  expect([100, 120, 250].map(Order_Data.getProductId)).toEqual(['com.brx5.dev12', 'com.brx5.dev12', 'com.brx5.dev250']);

  const seen = () => agent.events.filter(({ type }) => type === 'rechargeShow').map(({ param }) => param[0]?.v);
  await show(game, 'SavingPotView');
  // New contents under an open window are no new showing; closing and opening it again reports the
  // price a second time.
  command('mb', 400);
  await game.wait(3);
  game.views.CloseView('SavingPotView');
  expect(seen()).toEqual(['2-0-0']);
  await game.wait(0.4);
  await show(game, 'SavingPotView');
  game.views.CloseView('SavingPotView');
  expect(seen()).toEqual(['2-0-0', '2-0-0']);
});
