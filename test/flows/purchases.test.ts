import { expect, test } from 'vitest';
import { Horcruxes } from '../../config/Horcruxes';
import { ItemId } from '../../config/ids';
import { item, type ItemNum } from '../../config/row';
import { MemoryStore } from '../../server/host/Store';
import { HeroReqType } from '../../src/core/enums/Heroes';
import { GiftType } from '../../src/core/enums/Shop';
import { Mod } from '../../src/core/mod/Mod';
import type { ViewName } from '../../src/core/mod/ViewName';
import { HeroCtrl } from '../../src/core/model/HeroCtrl';
import { FishData } from '../../src/features/fishing/FishData';
import { RechargeData } from '../../src/features/orders/RechargeData';
import { TrafficPermitData } from '../../src/features/passes/battlePass/TrafficPermitData';
import { TerritoryCtrl } from '../../src/features/territory/TerritoryCtrl';
import { TerritoryGiftData } from '../../src/features/territory/TerritoryGiftData';
import { ArenaSkinItem } from '../../src/modes/arena/lists/ArenaSkinView';
import type { Client } from '../support/client';
import { playingLate } from '../support/playing';
import { goodsIn, openShop, tally, watchBag } from '../support/shopper';

/** One kind of order, as a player of many months meets it. */
interface Purchase {
  what: string;
  /** A day on which it is on sale, if it is not on all. */
  at?: string;
  /** What has to happen once before it is on sale. */
  prepare?(game: Client): Promise<unknown>;
  /** Opens the screen that sells it. */
  open(game: Client): Promise<unknown>;
  /** The button with the price. */
  button: string;
  /** Where cells show the goods, or how to read them off the screen; nothing for what gives no items. */
  goods?: string | ((game: Client) => ItemNum[]);
  /** Asked after `open`: before the purchase, after it, and after a new login. */
  isBought(game: Client): boolean;
}

const hidden = (path: string) => (game: Client) => !game.see(path).visible;

/** The paid line of a pass, whose button goes when it is bought. */
const passLine = (what: string, view: ViewName, button: string, at?: string): Purchase => ({
  what,
  open: (game) => game.open(view),
  button,
  isBought: hidden(button),
  ...(at && { at }),
});

/** The first pack on a tab of an activity, of which a day has three. */
const limitedPack = (what: string, view: ViewName, modkey: number): Purchase => ({
  what,
  open: (game) => game.open(view, { modkey }),
  button: 'List/0/BtnBuy',
  goods: 'List/0/List',
  isBought: (game) => game.see('List/0/Limit').text.endsWith('2'),
});

/** A pack in a window of its own. Once it is bought, the window shows the next one, or closes. */
const pack = (what: string, view: ViewName, isBought: Purchase['isBought']): Purchase => ({
  what,
  open: (game) => game.open(view),
  button: 'BtnBuy',
  goods: (game) => goodsIn(game.see('List')),
  isBought,
});

const closes = (view: ViewName) => (game: Client) => !game.views.IsOpen(view);
const diamondsIn = (path: string) => (game: Client) => [item(ItemId.Diamond, Number(game.see(path).text))];

/** The first hero goes up a level, which brings a growth gift and a gift of its genes. */
async function raiseHero(game: Client): Promise<void> {
  HeroCtrl.Inst().SendHeroReq(HeroReqType.HERO_UP, [1]);
  await game.until(() => game.views.IsOpened('HeroLevelUpView'));
  game.views.CloseView('HeroLevelUpView');
  await game.until(() => game.views.IsOpened('GrowUpGiftView'));
  game.views.CloseView('GrowUpGiftView');
}

const PURCHASES: readonly Purchase[] = [
  // The shop and its offers
  {
    what: 'a pack of diamonds',
    open: (game) => openShop(game, 0, 4),
    button: 'List/4/List/2/BtnBuy',
    goods: diamondsIn('List/4/List/2/Amount'),
    isBought: hidden('List/4/List/2/GpExtra'),
  },
  {
    what: 'a chapter pack',
    open: (game) => openShop(game, 1, 0),
    button: 'List/0/BtnBuy',
    goods: 'List/0/List',
    isBought: (game) => game.see('List/0/Name').text.includes('9'),
  },
  {
    ...pack('a gift of the shop', 'ShopSpecialOfferView', (game) => game.see('Discount').text === '500%'),
    open: (game) => game.open('ShopSpecialOfferView', GiftType.Daily),
  },
  pack('the newcomer pack', 'NewPackView', (game) => game.see('Discount').text === '800%'),
  pack('the gene starter gift', 'GeneGiftView', (game) => game.see('List/1/Num').text === '500'),
  pack('the ad-free privilege', 'AdFreeView', closes('AdFreeView')),
  { ...pack('a growth gift', 'GrowUpGiftView', closes('GrowUpGiftView')), prepare: raiseHero },
  { ...pack('the genes of a hero', 'GeneOrientationView', closes('GeneOrientationView')), prepare: raiseHero },
  { ...pack('the saving pot', 'SavingPotView', (game) => game.see('Saved').text === '0'), goods: diamondsIn('Saved') },
  { ...pack('the supply card', 'SevenDayHeroView', hidden('GpNotActive')), goods: diamondsIn('CoinNum') },
  {
    ...pack('a seven-day pack', 'SevenDaysGiftView', (game) => game.see('List/0/Mask').visible),
    async open(game) {
      await game.open('SevenDaysPackView');
      game.views.CloseView('SevenDaysGiftView');
      await game.wait(0.4);
      await game.tap('List/0/BtnBox');
      await game.until(() => game.views.IsOpened('SevenDaysGiftView'));
    },
  },

  // Passes
  passLine('the round pass', 'RoundActivityView', 'BtnBuy1'),
  passLine('the best line of the round pass', 'RoundActivityView', 'BtnBuy2'),
  passLine('the zombie rush pass', 'ZombieRushPassView', 'BtnBuy1'),
  passLine('the defence pass', 'DefensePassCheckView', 'BtnBuy2', '2027-03-15 12:00'),
  passLine('the growth fund', 'GrowPassView', 'BtnBuy1'),
  passLine('the arena pass', 'ArenaPassView', 'BtnActivate'),
  ...['BtnBuy1', 'BtnBuy2'].map((button) => ({
    ...passLine(`the gold pass (${button})`, 'TrafficPermitGoldView', button),
    isBought: () => TrafficPermitData.Inst().GetIsActive(),
  })),

  // Heroes and weapons
  limitedPack('a pack of the hero draw', 'DrawCardView', Mod.DrawCard.Gift),
  limitedPack('a pack of the weapon festival', 'HorcruxesActivityView', Mod.HorcruxesActivity.Shop),
  {
    what: 'an offer of the weapon festival',
    open: (game) => game.open('HorcruxesGiftView'),
    button: 'BtnBuy',
    goods: () => Horcruxes.horcruxes_gift[0]?.item ?? [],
    isBought: hidden('BtnRight'),
  },

  // The arena
  {
    what: 'a skin of the arena',
    open: (game) => game.open('ArenaSkinView').then(() => game.wait(0.1)),
    button: 'List/3/BuyBtn',
    isBought: (game) => game.see('List/2') instanceof ArenaSkinItem,
  },
  {
    what: 'a daily gift of the arena',
    open: (game) => game.open('ArenaGiftView'),
    button: 'List/0/BuyBtn',
    goods: 'List/0/List',
    isBought: (game) => game.see('List/0/BuyBtn').grayed,
  },

  // Adventures
  passLine('the cave pass', 'CavePassView', 'BtnActivate'),
  passLine('the temple pass', 'DevilWarorderView', 'BtnBuy1'),
  {
    what: 'the box of cart parts',
    // It is offered when the parts have run out.
    async prepare(game) {
      for (let tries = 0; tries < 10; tries++) {
        TerritoryCtrl.Inst().SendTerritoryReqBuy();
        await game.wait(0.2);
      }
      game.views.CloseView('TerritoryCartGetView');
    },
    open: (game) => game.open('TerritoryModGiftView'),
    button: 'BtnBuy',
    goods: 'List',
    isBought: () => !TerritoryGiftData.Inst().IsOnSale,
  },

  // Fishing and events
  passLine('the fishing pass', 'FishPassView', 'BtnActivate'),
  {
    what: 'the fisher card',
    open: (game) => game.open('FishCardView'),
    button: 'BtnBuy',
    goods: () => FishData.Inst().GetCardShowList().slice(0, 1),
    isBought: hidden('BtnBuy'),
  },
  {
    what: 'a festival gift',
    open: (game) => game.open('DeepCeleGiftView'),
    button: 'ShowList/1/BtnBuy',
    goods: 'ShowList/1/List',
    isBought: (game) => game.see('ShowList/1/TimesShow').text.endsWith('2'),
  },
];

/** All that the server has taken, as the money shown. */
const spent = (): number => (RechargeData.Inst().chongzhi_info?.historyChongzhi ?? 0) / 10;

test.each(PURCHASES)('$what is bought for the price shown, and brings the goods shown', async (purchase) => {
  const { at = '2027-03-01 12:00', prepare, open, button, goods, isBought } = purchase;
  const data = new MemoryStore();
  const game = await playingLate({ data, at });
  await prepare?.(game);
  await open(game);
  await game.wait(0.7);
  expect(isBought(game)).toBe(false);
  const label = game.see(button).text;
  const promised = typeof goods === 'string' ? goodsIn(game.see(goods)) : (goods?.(game) ?? []);
  expect(promised.length > 0).toBe(goods !== undefined);
  const before = spent();
  const gained = watchBag();

  await game.tap(button);
  await game.until(() => spent() > before, 'the goods come');
  expect(`¥${spent() - before}`).toBe(label);
  expect(tally(gained(), promised)).toEqual(tally(promised));
  if (goods) await game.closeRewards();
  await open(game);
  expect(isBought(game)).toBe(true);

  const again = await playingLate({ data, at: at.replace('12:00', '12:05') });
  await open(again);
  await again.wait(0.5);
  expect(isBought(again)).toBe(true);
});
