/*
 * Plays the shop from the client's side: taps buttons in the open views, waits for the server's
 * answers, and compares the bag, the texts and the red dots with what should have come. Most tests
 * start from a player of many months, two from a new one, and those about midnight choose their
 * own hour. Views and data are shared singletons, so a number to compare with has to be taken
 * before the tap that changes it. The waits matter as well, since answers, reveals and pauses
 * between adverts take game time.
 */
import {
  type MessageClass,
  PB_CSDailyBuyReq,
  PB_CSGameRatingReq,
  PB_CSRandActivityOperaReq,
  PB_SCDailyBuyInfo,
  PB_SCRaShopGiftInfo,
} from '#proto';
import { expect, test, vi } from 'vitest';
import { ItemId } from '../../config/ids';
import { item } from '../../config/row';
import { Notice } from '../../src/core/enums/Notice';
import { AdType } from '../../src/core/enums/Role';
import { watchAdvert } from '../../src/core/host/watchAdvert';
import { Mod } from '../../src/core/mod/Mod';
import { Item } from '../../src/core/model/Item';
import { Outside } from '../../src/core/model/Outside';
import { NetManager } from '../../src/core/net/NetManager';
import { RemindCtrl } from '../../src/core/remind/RemindCtrl';
import { Language } from '../../src/core/text/Language';
import { Format } from '../../src/core/text/TextHelper';
import { TimeCtrl } from '../../src/core/time/TimeCtrl';
import { Time } from '../../src/engine/Time';
import { AssessScoreData } from '../../src/features/reveal/AssessScoreData';
import { RewardGetBoxView } from '../../src/features/reveal/RewardGetBoxView';
import { ShopCtrl } from '../../src/features/shop/ShopCtrl';
import { ShopData } from '../../src/features/shop/ShopData';
import { UiList } from '../../src/uikit/UiList';
import { command } from '../support/command';
import { playing, playingLate } from '../support/playing';
import { diamonds, goodsIn, openShop, tally, watchBag } from '../support/shopper';
import { overhear, refusals, shown } from '../support/tester';

// Where the sections stand for a player of many months.
const GIFTS = 1;
/**
 * These serve as indexes in the paths of the list, so they hold only for a player to whom all the
 * sections are shown.
 */
const BOXES = 2;
const DEALS = 3;
const DIAMONDS = 4;
const GOLD = 5;

const late = () => playingLate({ language: 2 });

/** Counts the requests of a kind from now on. */
function countSent(type: MessageClass): () => number {
  // The spy still passes each call on, so the game goes on as usual while the requests are
  // counted.
  const sent = vi.spyOn(NetManager.Inst(), 'SendProtoBuf');
  return () => sent.mock.calls.filter(([message]) => message instanceof type).length;
}

test('after the first key a new player opens a chest for diamonds, sees what came, and can’t pay for another', async () => {
  const game = await playing({ language: 2 });
  const told = overhear();
  await openShop(game, 0, 0);
  expect(game.see('List/0/BtnBox1/Price').text).toBe('1/1');
  // Sent without a tap, this spends the single key, after which the button shows the price of 60
  // diamonds instead of 1/1.
  ShopCtrl.Inst().SendShopBoxReqOpen(0);
  await shown(game, 'RewardGetBoxView');
  game.views.CloseView('RewardGetBoxView');
  await game.wait(0.5);
  expect([game.see('List/0/BtnBox1/Price').text, game.see('List/0/BtnBox3').visible]).toEqual(['60', false]);
  await game.tap('List/0/BtnBox1');
  await shown(game, 'ShopTreasureBoxView');
  // What the window promises has to be read now, because it is gone once the chest has been
  // bought.
  const promised = goodsIn(game.see('List'));
  const gained = watchBag();
  await game.tap('BtnBuy');
  await shown(game, 'RewardGetBoxView');
  const paid = item(ItemId.Diamond, -60);
  expect(tally(gained(), [...promised, paid])).toEqual(tally([...promised, paid]));

  await game.wait(2);
  expect(game.see('GpHead').visible).toBe(false);
  await game.tap('Box');
  // Long enough for the first of the four cards to turn and too short for the second. The skip
  // button then turns the rest at once.
  await game.wait(0.35);
  const cards = game.see('List', UiList).items;
  const turned = () => cards.filter((card) => card.getChild('GpShow')?.visible).length;
  expect([cards.length, turned(), game.see('GoldNum').text]).toEqual([4, 1, '300']);
  await game.tap('BtnSkip');
  expect(turned()).toBe(4);
  await game.tap('BtnContinue');

  await game.tap('List/0/BtnBox1');
  await shown(game, 'ShopTreasureBoxView');
  await game.tap('BtnBuy');
  // With 40 diamonds left and a price of 60, the tap only brings the notice, and the window stays
  // open.
  expect([told, diamonds(), game.views.IsOpen('ShopTreasureBoxView')]).toEqual([
    [Item.GetName(ItemId.Diamond) + Language.Common.NotHasTip],
    40,
    true,
  ]);
});

test('the shop’s red dot comes with a key and goes with it, and speaks of no chest that is not there yet', async () => {
  const game = await playing({ language: 2 });
  const dot = () => RemindCtrl.Inst().GetRemindNum(Mod.Shop.View);
  const dots = [dot()];
  const then = async (act: () => void): Promise<void> => {
    act();
    // The dot follows the server's answer, so it is read half a second after the act.
    await game.wait(0.5);
    dots.push(dot());
  };
  const openChest = (): void => ShopCtrl.Inst().SendShopBoxReqOpen(0);
  await then(openChest);
  game.views.CloseView('RewardGetBoxView');
  await then(() => command('additem', ItemId.PurpleKey, 1));
  await then(() => command('additem', ItemId.GreenKey, 1));
  await then(openChest);
  // In order: the first key, that key spent, a purple key whose chest is not there yet, a green
  // key, and that one spent.
  expect(dots).toEqual([1, 0, 0, 1, 0]);
});

test('keys are taken before diamonds; a new level follows the reveal, and a wish for a rating follows that', async () => {
  const game = await late();
  const told = overhear();
  const before = diamonds();
  // The wish is made before anything is opened and has to wait until the reveal and the new level
  // have been seen.
  AssessScoreData.Inst().onGameRating();
  await openShop(game, 0, BOXES);
  await game.tap(`List/${BOXES}/BtnBox3`);
  await shown(game, 'ShopTreasureBoxView');
  await game.tap('BtnBuy');
  await shown(game, 'RewardGetBoxView');
  // One purple key of 500 is gone and the diamonds are untouched.
  expect([Item.GetNum(ItemId.PurpleKey), diamonds()]).toEqual([499, before]);
  await game.tap('BtnOpen');
  await game.until(() => game.see('BtnContinue').visible);
  await game.tap('BtnContinue');

  await shown(game, 'ShopBoxLevelUpView');
  expect([game.see('LevelShow').text, game.see('List/2/List/0/Num').text]).toEqual(['Lv.2', '+2']);
  expect(game.views.IsOpen('AssessScoreView')).toBe(false);
  await game.tap('BtnOnGo');

  await shown(game, 'AssessScoreView');
  // Counting starts before the first tap in this view. The three taps bring two messages but only
  // one request, so closing without a choice sends nothing.
  const ratings = countSent(PB_CSGameRatingReq);
  await game.tap('Board/BtnClose');
  await game.tap('List/2');
  await game.tap('BtnConfirm');
  expect(told).toEqual([Language.AssessScore.tipc, Language.AssessScore.tip]);
  expect([ratings(), game.views.IsOpen('AssessScoreView')]).toEqual([1, false]);
});

test('the chest for an advert after a won battle opens by itself, with something in it', async () => {
  const game = await late();
  watchAdvert(AdType.win_box);
  await shown(game, 'RewardGetBoxView');
  await game.until(() => game.see('BtnContinue').visible);
  expect([game.see('GoldNum').text, game.see('List', UiList).numItems]).toEqual(['400', 2]);
  // This flag sits on the class and so holds for every later reveal. Left at false, it would make
  // bought chests open by themselves too.
  expect(RewardGetBoxView.needClickOpen).toBe(true);
});

test('daily deals: the free box and a paid one are had once, a refresh brings others, and midnight all', async () => {
  const game = await late();
  const deal = (at: number, child = '') => `List/${DEALS}/List/${at}${child}`;
  await openShop(game, 0, DEALS);
  await game.tap(deal(0));
  await shown(game, 'RewardGetBoxView');
  await game.closeRewards();

  // The deal's goods and price are noted before buying, because they are what the bag is compared
  // with afterwards.
  const { itemId = 0, itemNum = 0, consumeId = 0, consumeNum = 0 } = ShopData.Inst().DailyBuyInfo?.itemList[1] ?? {};
  const gained = watchBag();
  await game.tap(deal(1));
  await shown(game, 'ShopBuyHeroView');
  await game.tap('BtnBuy');
  await shown(game, 'RewardGetView');
  await game.closeRewards();
  // The same deal is asked for again past the window, as the view would no longer offer it. The
  // tally must still show one purchase.
  ShopCtrl.Inst().SendDailyBuyReqBuy(1);
  await game.wait(0.2);
  expect(tally(gained())).toEqual(tally([item(itemId, itemNum), item(consumeId, -consumeNum)]));
  const sold = () => [0, 1, 2].map((at) => game.see(deal(at, '/Sold')).visible);
  expect(sold()).toEqual([true, true, false]);

  // Three adverts, then diamonds; the adverts have raised the price, too.
  const before = diamonds();
  for (let i = 0; i < 3; i++) {
    await game.tap(`List/${DEALS}/BtnFlush`);
    // The first two waits let the pause between adverts run out. The third is short, so that the
    // next tap falls right behind the last free refresh.
    await game.wait(i < 2 ? 31 : 0.7);
  }
  // A second tap was meant for the last free one.
  await game.tap(`List/${DEALS}/BtnFlush`);
  await game.wait(0.2);
  expect([diamonds(), game.see(`List/${DEALS}/BtnFlush`).text]).toEqual([before, '50']);
  // And of two quick ones only the first has seen this price.
  for (let i = 0; i < 2; i++) {
    await game.tap(`List/${DEALS}/BtnFlush`);
    await game.wait(0.2);
  }
  // Two taps, but only 50 diamonds are gone. The paid place has a new deal, while the free box
  // stays taken until midnight.
  expect([sold(), before - diamonds()]).toEqual([[true, false, false], 50]);
  expect(game.see(`List/${DEALS}/BtnFlush`).text).toBe('60');

  // The start of tomorrow is given in seconds and the wall clock takes milliseconds. Asking for
  // the time then lets the client learn of the new day.
  Time.I.setWall(TimeCtrl.Inst().tomorrowStarTime * 1000);
  TimeCtrl.Inst().sendTimeReq();
  await game.wait(2);
  expect([sold(), game.see(`List/${DEALS}/BtnFlush`).text]).toEqual([[false, false, false], Language.Common.Refresh]);
});

test('a deal that midnight takes away sells nothing else, and its window closes', async () => {
  const game = await playingLate({ at: '2027-03-01 23:59:50', language: 2 });
  const told = overhear();
  await openShop(game, 0, DEALS);
  const open = async (): Promise<void> => {
    await game.tap(`List/${DEALS}/List/1`);
    await shown(game, 'ShopBuyHeroView');
  };
  await open();
  const purse = (): number[] => [diamonds(), Item.GetNum(ItemId.Gold)];
  const before = purse();
  // Nothing is asked at midnight itself, so the window still shows yesterday's deal.
  Time.I.setWall(new Date('2027-03-02 00:00:05').getTime());
  // The window still offers yesterday's deal, so the server has to refuse it, or the player would
  // pay for whatever now stands in that place.
  await game.tap('BtnBuy');
  await game.wait(0.3);
  expect([purse(), told]).toEqual([before, refusals(Notice.Gone)]);
  await open();
  // The new deals replace the one in the window, which has to close by itself.
  ShopCtrl.Inst().SendDailyBuyReqRefresh();
  await game.until(() => !game.views.IsOpen('ShopBuyHeroView'), 'the deal has gone');
});

test('gold is exchanged after a question, and an advert brings diamonds, then has to wait', async () => {
  const game = await late();
  const gained = watchBag();
  await openShop(game, 0, GOLD);
  for (const answer of ['BtnCancel', 'Board/BtnClose', 'BtnConfirm']) {
    // Checked at the start of each round, so it judges the answer before: neither cancelling nor
    // closing may cost anything. The confirmation comes last and is judged after the loop.
    expect(tally(gained())).toEqual({});
    await game.tap(`List/${GOLD}/List/1/BtnBuy`);
    await shown(game, 'DialogTipsView');
    await game.tap(answer);
    await game.wait(0.3);
  }
  await game.closeRewards();
  expect(tally(gained())).toEqual({ [ItemId.Gold]: 1500, [ItemId.Diamond]: -20 });

  game.see('List', UiList).scrollToView(DIAMONDS, false, true);
  const advert = `List/${DIAMONDS}/List/0`;
  await game.tap(`${advert}/BtnAd`);
  await game.closeRewards();
  // The 20 diamonds spent on gold are back through the advert, so their sum is 0 and no entry is
  // left.
  expect(tally(gained())).toEqual({ [ItemId.Gold]: 1500 });
  expect([game.see(`${advert}/BtnAd`).grayed, game.redDot(advert)]).toEqual([true, false]);
  // The pause between two adverts is over after 30 seconds, and the button and its red dot come
  // back.
  await game.wait(30);
  expect([game.see(`${advert}/BtnAd`).text, game.redDot(advert)]).toEqual([Language.Shop.FreeShow, true]);

  // After the last one no price comes into its place, until the player looks at the shop again.
  for (let i = 0; i < 2; i++) {
    await game.tap(`${advert}/BtnAd`);
    await game.closeRewards();
    await game.wait(30);
  }
  const offers = (): boolean[] => ['BtnAd', 'BtnBuy'].map((button) => game.see(`${advert}/${button}`).visible);
  // The third advert was the last, yet its greyed button stays and no price takes its place. A
  // price appearing there could catch a tap that was meant for the advert.
  expect([offers(), game.see(`${advert}/BtnAd`).grayed]).toEqual([[true, false], true]);
  game.views.CloseView('ShopView');
  await openShop(game, 0, DIAMONDS);
  expect(offers()).toEqual([false, true]);
});

test('a gift that runs out in the open shop is replaced', async () => {
  const game = await playingLate({ at: '2027-03-01 23:59:55' });
  await openShop(game, 0, GIFTS);
  // From five seconds before midnight this leads three seconds past it. The gift that ended has
  // been replaced by one with almost a whole day left.
  await game.wait(8);
  expect(game.see(`List/${GIFTS}/List/0/timer`).text).toMatch(/^23:59/);
});

test('a server that answers with ended gifts and blank deals is not asked in a loop', async () => {
  const game = await late();
  const data = ShopData.Inst();
  const stale = (): void => {
    // An end time of 1 is long past, and the deal below it has no item, so both answers look as if
    // they should be asked for again.
    data.OnSpecialOfferGiftInfo(PB_SCRaShopGiftInfo.create({ shopList: [{ seq: 0, endTime: 1 }] }));
    data.SetDailyBuyInfo(PB_SCDailyBuyInfo.create({ itemList: [{ itemId: 0 }] }));
  };
  await openShop(game, 0, GIFTS);
  // Set only after the shop has opened, so the requests of the opening are not counted. From here
  // nothing reaches the server, and each request gets the same useless data back 0.05 seconds
  // later.
  const sent = vi.spyOn(NetManager.Inst(), 'SendProtoBuf').mockImplementation(() => {
    Time.I.after(0.05, stale);
    return true;
  });
  stale();
  await game.wait(20);
  // A client that asked again after each answer would send hundreds of requests in 20 seconds. One
  // of each kind is allowed.
  expect(sent.mock.calls.map(([message]) => message.constructor)).toEqual([
    PB_CSRandActivityOperaReq,
    PB_CSDailyBuyReq,
  ]);
});

test('the chapter packs open on the newest, and a page stays while the role changes', async () => {
  const game = await late();
  // A button without a text of its own falls through to whether it is visible, so one list holds
  // the page's name and both arrows.
  const offered = () =>
    ['Name', 'BtnLeft', 'BtnRight'].map((name) => game.see(`List/0/${name}`)).map((one) => one.text || one.visible);
  await openShop(game, 1, 0);
  // The tenth pack is the newest, so there is a way to the left and none to the right.
  expect(offered()).toEqual([Format(Language.Shop.BarrierPack, 10), true, false]);
  await game.tap('List/0/BtnLeft');
  // Any change of the role will do here. The energy has nothing to do with the packs, and the page
  // must not jump back to the tenth.
  command('additem', ItemId.Energy, 1);
  await game.wait(0.2);
  expect(offered()).toEqual([Format(Language.Shop.BarrierPack, 9), true, true]);
});

test('a package under review shows nothing that is sold for money but diamonds', async () => {
  const game = await late();
  // Replaces the method on the shared instance, before the shop is opened and asks it.
  Outside.Inst().InReview = () => true;
  await openShop(game, 0, 0);
  expect(game.see('Board/TabList', UiList).numItems).toBe(1);
  // The last character of a cell's address tells its kind, so this checks both which sections are
  // left and their order.
  expect(game.see('List', UiList).items.map(({ url }) => url.at(-1))).toEqual(['1', '2', '3', '4']);
});
