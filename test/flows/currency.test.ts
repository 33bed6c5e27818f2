/*
 * Drives the currency bars and the windows behind their plus buttons through a playing client, and
 * compares what the screen shows with what the bag holds. Each test gets its own client in game,
 * puts a bar on the root with barOf, then taps and lets game time pass. Floating texts wait in a
 * queue from which told takes one per call, so checking a message also uses it up.
 */
import { PB_CSBattleRet, PB_CSGMCommand } from '#proto';
import { beforeEach, expect, test } from 'vitest';
import { SceneType } from '../../src/core/enums/Battle';
import { CommonId } from '../../src/core/enums/Items';
import { BagData } from '../../src/core/model/BagData';
import { NetManager } from '../../src/core/net/NetManager';
import { DataHelper } from '../../src/core/text/DataHelper';
import { Language } from '../../src/core/text/Language';
import { Format } from '../../src/core/text/TextHelper';
import { TimeCtrl } from '../../src/core/time/TimeCtrl';
import { Time } from '../../src/engine/Time';
import { FloatingTextDate } from '../../src/ui/popup/FloatingTextDate';
import { ArenaItemBuyView } from '../../src/ui/widget/currency/ArenaItemBuyView';
import { CurrencyShow } from '../../src/ui/widget/currency/CurrencyShow';
import { EnergyBuyView } from '../../src/ui/widget/currency/EnergyBuyView';
import { Supplies } from '../../src/ui/widget/currency/Supplies';
import { UiPackages } from '../../src/uikit/UiPackages';
import { UiRoot } from '../../src/uikit/UiRoot';
import { type Client, minutes } from '../support/client';
import { playing } from '../support/playing';

let game: Client;

beforeEach(async () => {
  game = await playing();
});

/** What floats over the screen next. */
const told = (): string | undefined => FloatingTextDate.Inst().Next()?.desc;
const held = (itemId: number): number => BagData.Inst().GetItemNum(itemId);
const left = (times: number): string => Format(Language.MainFB.EnergyBuy.TimesShow, times);

function barOf(itemId: number): CurrencyShow {
  const bar = UiRoot.I.addChild(UiPackages.I.create('CommonCurrency/CurrencyShow') as CurrencyShow);
  bar.SetCurrency(itemId);
  bar.BtnAddShow(true);
  return bar;
}

test('stamina counts down to the next point, which the server then gives', async () => {
  const { viewNode, text } = barOf(CommonId.Energy);
  expect([text, viewNode.TimeShow.text]).toEqual(['30/30', '']);
  // The report of stage 1 costs five stamina, 30 to 25, which starts the countdown; at the full 30
  // its text is empty.
  NetManager.Inst().SendProtoBuf(PB_CSBattleRet.create({ battleMode: SceneType.Main, battleParam: [1] }));
  await game.wait(0.2);
  const seen = (): string[] => [viewNode.title.text, viewNode.TimeShow.text];
  // A point takes five minutes, so just after the start the clock may read 00:05 or 00:04.
  expect(seen()).toEqual(['25/30', expect.stringMatching(/^00:0[45]:/)]);
  await game.wait(minutes(5) + 1);
  expect(seen()).toEqual(['26/30', expect.stringMatching(/^00:0[45]:/)]);
});

test('stamina can be bought, at a price that rises, and had for an advert now and then', async () => {
  const bar = barOf(CommonId.Energy);
  await game.tap(bar.viewNode.BtnAdd);
  await game.until(() => game.views.IsOpened(EnergyBuyView));
  await game.wait(0.5);
  // Beginners are offered no adverts.
  expect([game.see('ItemFree').visible, game.see('ItemBuy').x]).toEqual([false, 239]);
  expect([game.see('ItemBuy/BtnBuy').text, game.see('ItemBuy/TimesShow').text]).toEqual(['x 50', left(5)]);
  await game.tap('ItemBuy/BtnBuy');
  await game.wait(0.1);
  // 15 stamina for 50 diamonds: 30 becomes 45, so a purchase may go over the 30 that the bar shows
  // as full, and 100 diamonds become 50. That is too little for the next price of 75.
  expect([held(CommonId.Energy), held(CommonId.Diamond)]).toEqual([45, 50]);
  expect([game.see('ItemBuy/BtnBuy').text, game.see('ItemBuy/TimesShow').text]).toEqual(['x 75', left(4)]);
  await game.closeRewards();
  await game.tap('ItemBuy/BtnBuy');
  await game.wait(0.1);
  expect([told(), held(CommonId.Energy)]).toEqual(['钻石不足', 45]);

  const bytes = DataHelper.StringToByte;
  // Both fields of the command are bytes, hence the conversion. At level 2 the advert is offered
  // when the window is opened again.
  NetManager.Inst().SendProtoBuf(PB_CSGMCommand.create({ type: bytes('setrolelevel'), command: bytes('2') }));
  game.views.CloseView(EnergyBuyView);
  await game.closeRewards();
  await game.open(EnergyBuyView);
  await game.wait(0.5);
  expect([game.see('ItemFree/BtnAd').text, game.see('ItemFree/TimesShow').text]).toEqual([
    Language.Shop.FreeShow,
    left(3),
  ]);
  await game.tap('ItemFree/BtnAd');
  await game.wait(0.1);
  // The advert gives ten, 45 to 55, and its button then counts down less than a minute. A tap
  // meanwhile is refused and changes nothing.
  expect([held(CommonId.Energy), game.see('ItemFree/BtnAd').text]).toEqual([55, expect.stringMatching(/^00:00:/)]);
  await game.closeRewards();
  await game.tap('ItemFree/BtnAd');
  expect([told(), held(CommonId.Energy)]).toEqual([Language.Common.AdColdTime, 55]);
  await game.wait(31);
  expect(game.see('ItemFree/BtnAd').text).toBe(Language.Shop.FreeShow);

  // The day's last one has none to wait for, until midnight brings others.
  for (let i = 0; i < 2; i++) {
    await game.tap('ItemFree/BtnAd');
    await game.closeRewards();
    // Of three adverts one was used above; a countdown follows the second but not the third, so
    // the wait is needed once.
    if (i === 0) await game.wait(31);
  }
  const free = (): unknown[] => [game.see('ItemFree/BtnAd').text, game.see('ItemFree/BtnAd').grayed];
  expect(free()).toEqual([Language.Shop.FreeShow, true]);
  // The start of tomorrow is in seconds, while the wall clock is set in milliseconds. The time is
  // asked for after the clock has moved, so the answer belongs to the new day.
  Time.I.setWall(TimeCtrl.Inst().tomorrowStarTime * 1000);
  TimeCtrl.Inst().sendTimeReq();
  await game.wait(2);
  expect([...free(), game.see('ItemFree/TimesShow').text]).toEqual([Language.Shop.FreeShow, false, left(3)]);
});

test('arena tickets are bought by the dozen, for as many diamonds as there are', async () => {
  const bar = barOf(CommonId.ArenaItemId);
  await game.tap(bar.viewNode.BtnAdd);
  await game.until(() => game.views.IsOpened(ArenaItemBuyView));
  await game.wait(0.5);
  const seen = (): string[] => [game.see('BuyNum').text, game.see('TotalPrice').text];
  await game.tap('BtnSubtract');
  expect(seen()).toEqual(['1', '30']);
  await game.tap('BtnMax');
  expect(seen()).toEqual(['10', '300']);
  await game.tap('BtnConfirm');
  // Ten tickets at 30 cost 300, more than this player's 100 diamonds. The window stays open, and
  // the count goes back to 1 and up to 3: 90 diamonds, which leaves 10.
  expect(told()).toBe('钻石不足');
  await game.tap('BtnMin');
  for (let i = 0; i < 2; i++) await game.tap('BtnAdd');
  await game.tap('BtnConfirm');
  await game.wait(0.5);
  expect([held(CommonId.Diamond), game.views.IsOpen(ArenaItemBuyView)]).toEqual([10, false]);
});

test('a purse with a plus is one button, which a finger presses once wherever it is', async () => {
  const bar = barOf(CommonId.ArenaItemId);
  bar.setPosition(300, 400);
  // With this many bought, a press is answered by a floating text, which is what presses counts.
  Supplies.Inst().bought.arenaTickets = 99;
  /** On the number, on the plus, and beside it. */
  const presses = async (): Promise<number[]> => {
    const counts: number[] = [];
    for (const x of [60, 170, bar.width + 20]) {
      await game.tapAt(300 + x, 426);
      let count = 0;
      while (told()) count += 1;
      counts.push(count);
    }
    return counts;
  };
  expect(await presses()).toEqual([1, 1, 1]);
  bar.BtnAddShow(false);
  expect([await presses(), bar.node.taps]).toEqual([[0, 0, 0], false]);
  bar.BtnAddShow(true);
  // Showing the plus twice must not add a second handler, or each press would count 2.
  bar.BtnAddShow(true);
  expect(await presses()).toEqual([1, 1, 1]);
});
