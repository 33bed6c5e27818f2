/*
 * Plays through what the game gives for time away: the store that fills by the hour, quick returns
 * for diamonds or an advert, and the window that comes up by itself. Most tests begin with back,
 * which leaves the player in front of a store filled for a given number of hours, and use collect
 * to clear the popup after a gain. Gold is then compared with multiples of the hourly yield. The
 * last test turns to the saving pot and the bubble on its entry.
 */
import { PB_CSBattleRet, PB_SCMoneyBoxInfo } from '#proto';
import { expect, test } from 'vitest';
import { MemoryStore } from '../../server/host/Store';
import { SceneType } from '../../src/core/enums/Battle';
import { CommonId } from '../../src/core/enums/Items';
import { Mod } from '../../src/core/mod/Mod';
import { Views } from '../../src/core/mod/Views';
import { Item } from '../../src/core/model/Item';
import { Outside } from '../../src/core/model/Outside';
import { RoleData } from '../../src/core/model/RoleData';
import { NetManager } from '../../src/core/net/NetManager';
import { RemindCtrl } from '../../src/core/remind/RemindCtrl';
import { Language } from '../../src/core/text/Language';
import { MemoryStorage } from '../../src/engine/platform/NodePlatform';
import { MainViewActItem } from '../../src/features/home/MainViewActItem';
import { SavingPotData } from '../../src/features/offers/savingPot/SavingPotData';
import { PlaceRapidReturnsView } from '../../src/features/returns/PlaceRapidReturnsView';
import { PlaceReturnsCtrl } from '../../src/features/returns/PlaceReturnsCtrl';
import { PlaceReturnsType } from '../../src/features/returns/PlaceReturnsData';
import { PlaceReturnsView } from '../../src/features/returns/PlaceReturnsView';
import { UiList } from '../../src/uikit/UiList';
import { type Client, hours } from '../support/client';
import { command } from '../support/command';
import { FaultyDoor } from '../support/FaultyDoor';
import { playing } from '../support/playing';
import { serverFor } from '../support/serverFor';
import { diamonds } from '../support/shopper';

const gold = (): number => Item.GetNum(CommonId.Gold);

/** What an hour brings at the first stage. */
const HOURLY = 140;

/** A player who is back after some hours and looks at what has gathered; what he is told in passing ends up in `told`. */
async function back(away: number): Promise<{ game: Client; told: string[]; door: FaultyDoor }> {
  const at = '2027-03-01 12:00';
  // Stands between the game and its server, so that a test can make a single request go missing.
  const door = new FaultyDoor(serverFor(at, undefined, true).handle);
  const game = await playing({ at, server: door.open });
  const told: string[] = [];
  // Passing messages land in the list instead of on the screen, so a test can also prove that
  // nothing was said.
  Views.Inst().Center = (text) => told.push(text);
  // So far up that the experience won here makes no new level, which would bring gold, too.
  command('setrolelevel', 20);
  // Fills the store as if the player had been away that long; with 5 the timer starts at 05:00:00.
  command('gmmainfb', 0, hours(away));
  await game.wait(0.1);
  await game.open(PlaceReturnsView);
  await game.wait(0.5);
  return { game, told, door };
}

/** Closes the popup that shows what was won. */
async function collect(game: Client): Promise<void> {
  // The popup opens only after the server has answered, so it is waited for and not simply
  // expected.
  await game.until(() => game.views.IsOpen('RewardGetView'), 'the reward is shown');
  await game.wait(1);
  game.views.CloseView('RewardGetView');
  await game.wait(0.5);
}

test('what has gathered is claimed once, however often it is asked for', async () => {
  const { game, told } = await back(5);
  // The last digit is left open because the clock runs on while the window opens.
  expect(game.see('timer').text).toMatch(/05:00:0\d$/);
  expect(game.see('List', UiList).items).toHaveLength(2);
  const before = gold();
  // This claim is still on its way when the button sends a second one. Only one may pay: 5 hours
  // at 140 make 700 gold.
  PlaceReturnsCtrl.Inst().SendPlacePrizeInfo(PlaceReturnsType.FETCH_TIME);
  await game.tap('BtnGetPrize');
  await collect(game);
  expect(gold()).toBe(before + 5 * HOURLY);
  expect(game.see('List', UiList).items).toHaveLength(0);
  await game.tap('BtnGetPrize');
  await game.tap('BtnAd');
  // Just the two taps on the emptied store are answered with words; the doubled claim before them
  // passed in silence.
  expect(told).toEqual(['暂无奖励可领取', '暂无奖励可领取']);
  expect(gold()).toBe(before + 5 * HOURLY);
});

test('the store is full after twelve hours, and its entry has a red dot until it is emptied', async () => {
  // Well past the limit: thirty hours would be worth 4200 gold, but twelve bring 1680.
  const { game } = await back(30);
  const isRed = (): boolean => RemindCtrl.Inst().GetRemindNum(Mod.PlaceReturns.View) > 0;
  // A full store shows TimeShow in place of the running timer, and emptying it must swap them
  // back.
  expect([game.see('TimeShow').visible, game.see('timer').visible, isRed()]).toEqual([true, false, true]);
  const before = gold();
  await game.tap('BtnGetPrize');
  await collect(game);
  expect(gold()).toBe(before + 12 * HOURLY);
  expect([game.see('TimeShow').visible, game.see('timer').visible, isRed()]).toEqual([false, true, false]);
});

test('each quick return of a day has its price, until none is left', async () => {
  const { game, told } = await back(1);
  // The six prices add up to 470, so 430 diamonds remain at the end and the last refusal cannot be
  // for want of money.
  command('additem', CommonId.Diamond, 900);
  await game.tap('BtnReturns');
  await game.until(() => game.views.IsOpened(PlaceRapidReturnsView), 'the window opens');
  await game.wait(0.5);
  const prices: string[] = [];
  for (let left = 6; left > 0; left--) {
    expect(game.see('BtnExpend').text).toBe(String(left));
    // Both are noted before the tap, so that the price on the button is compared with what was
    // really taken.
    const [before, earned] = [diamonds(), gold()];
    const price = game.see('BtnExpend/price').text;
    await game.tap('BtnExpend');
    await collect(game);
    // A quick return brings two hours, 280 gold, whatever it costs.
    expect([`x${before - diamonds()}`, gold() - earned]).toEqual([price, 2 * HOURLY]);
    prices.push(price);
  }
  expect(prices).toEqual(['x20', 'x50', 'x50', 'x100', 'x100', 'x150']);
  const before = diamonds();
  // The seventh tap must neither take diamonds nor say anything.
  await game.tap('BtnExpend');
  await game.wait(0.5);
  expect([diamonds(), game.see('BtnExpend').text, game.see('BtnExpend').grayed]).toEqual([before, '0', true]);
  expect(told).toEqual([]);
});

test('an advert pays for what the player is looking at', async () => {
  const { game, told, door } = await back(5);
  await game.tap('BtnReturns');
  await game.until(() => game.views.IsOpened(PlaceRapidReturnsView), 'the window opens');
  await game.wait(0.5);
  const before = gold();
  // Here the advert pays for a quick return of two hours and leaves the five gathered ones alone.
  await game.tap('BtnFree');
  await collect(game);
  expect(gold()).toBe(before + 2 * HOURLY);
  expect(game.see('BtnFree/NameShow').text).toMatch(/^00:00:\d\d$/);
  // Too early: the button is still counting down, so this tap may bring nothing but the message.
  await game.tap('BtnFree');
  expect(told).toEqual([Language.Common.AdColdTime]);

  // Long enough for the advert to be ready again.
  await game.wait(30);
  // The server never hears that the player is back at the other window.
  door.next('lostRequest');
  game.views.CloseView(PlaceRapidReturnsView);
  await game.wait(0.5);
  // On this window the advert triples the store: 3 times 5 hours make 2100 gold on top of the 280
  // from before. The right gain must come although the server missed the change of window.
  await game.tap('BtnAd');
  await collect(game);
  expect(gold()).toBe(before + 2 * HOURLY + 3 * 5 * HOURLY);
});

test('the last free quick return leaves its button where it is, and the one that costs diamonds, too', async () => {
  const { game } = await back(1);
  await game.tap('BtnReturns');
  await game.until(() => game.views.IsOpened(PlaceRapidReturnsView), 'the window opens');
  await game.wait(0.5);
  // The same button is kept through the whole test, so one that is swapped for another or taken
  // away would be noticed.
  const free = game.see('BtnFree');
  const before = diamonds();
  for (let left = 3; left > 0; left--) {
    expect([free.text, free.grayed]).toEqual([String(left), false]);
    await game.tap('BtnFree');
    await collect(game);
    // Without the pause the next advert would still be on its countdown.
    await game.wait(30);
  }
  // A fourth tap must not turn into a purchase, which is why the diamonds are compared as well.
  await game.tap('BtnFree');
  expect([free.text, free.grayed, diamonds()]).toEqual(['0', true, before]);
});

test('the window comes up by itself after two hours without a look at the home screen', async () => {
  // Shared by the four visits below, so that a new game remembers when the player last looked.
  const storage = new MemoryStorage();
  const data = new MemoryStore();
  const comesUp = async (at: string): Promise<boolean> => {
    const game = await playing({ at: `2027-03-01 ${at}`, storage, data });
    Object.assign(RoleData.Inst().ResultData.RoleInfo ?? {}, { mainFbLevel: 3 });
    await game.open('MainView');
    // Opening the home screen alone must not bring the window; it comes with the notices called
    // for next.
    expect(game.views.IsOpen(PlaceReturnsView)).toBe(false);
    Outside.Inst().AfterUnlockNotices();
    return game.views.IsOpen(PlaceReturnsView);
  };
  const seen: boolean[] = [];
  // A visit starts the two hours anew. 13:58 is almost four hours after the first visit but only
  // 1:59 after the second, so nothing comes up; 15:59 is 2:01 after the third.
  for (const at of ['10:00', '11:59', '13:58', '15:59']) seen.push(await comesUp(at));
  expect(seen).toEqual([true, false, false, true]);
});

test('won battles fill the saving pot, and its entry tells how far', async () => {
  const game = await playing();
  await game.open('MainView');
  // Collects the bubbles from three lists of entries, so a result with one text also shows that no
  // other entry there has a bubble.
  const bubble = (): string[] =>
    ['ActListL', 'ActListR', 'ActListR2'].flatMap((list) =>
      game.see(list, UiList).items.flatMap((item) => {
        const { GpBubble, BubbleShow } = item instanceof MainViewActItem ? item.viewNode : {};
        return GpBubble?.visible ? [BubbleShow?.text ?? ''] : [];
      }),
    );
  const win = { battleMode: SceneType.Main, battleParam: [1], battleResult: 1, battleRound: 10 };
  NetManager.Inst().SendProtoBuf(PB_CSBattleRet.create(win));
  await game.wait(1);
  Object.assign(RoleData.Inst().ResultData.RoleInfo ?? {}, { mainFbLevel: 4 });
  // Flipped rather than set, so that the value changes whatever it was before.
  RoleData.Inst().FlushData.FlushRoleInfo = !RoleData.Inst().FlushData.FlushRoleInfo;
  expect(bubble()).toEqual(['30']);
  // Hands the client a fuller pot directly, without winning the battles for it.
  SavingPotData.Inst().OnSavingPotInfo(PB_SCMoneyBoxInfo.create({ seq: 0, value: 600 }));
  expect(bubble()).toEqual(['已满']);
});
