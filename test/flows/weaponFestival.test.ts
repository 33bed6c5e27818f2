/*
 * Plays the weapon festival: the wheel and its chests, the shop packs, the weekly tasks, the
 * fragment exchange and the paged offers. A single `game` variable holds the client of the running
 * test, and the helpers rely on it, so toFestival or a direct assignment has to come first. A draw
 * is started by a button and finished by collect, which closes the announcement windows up to the
 * reward popup. Gains are compared with what the widgets showed beforehand, so goods and prices
 * are read before the purchase.
 */
import { PB_CSHorcruxesReq, PB_ItemData, PB_SCHeroInfo } from '#proto';
import { expect, test } from 'vitest';
import { Deed } from '../../config/deeds';
import { Horcruxes } from '../../config/Horcruxes';
import { HeroId, ItemId, weaponPieceOf } from '../../config/ids';
import { item } from '../../config/row';
import { Notice } from '../../src/core/enums/Notice';
import { Mod } from '../../src/core/mod/Mod';
import { ShowRewards } from '../../src/core/model/BagCtrl';
import { BagData } from '../../src/core/model/BagData';
import { HeroData } from '../../src/core/model/HeroData';
import { Item } from '../../src/core/model/Item';
import { weaponOfFragment } from '../../src/core/model/weaponRows';
import { RemindCtrl } from '../../src/core/remind/RemindCtrl';
import { Language } from '../../src/core/text/Language';
import { Format } from '../../src/core/text/TextHelper';
import { Time } from '../../src/engine/Time';
import { HorcruxesActivityCtrl } from '../../src/features/weapons/HorcruxesActivityCtrl';
import { HorcruxesActivityData } from '../../src/features/weapons/HorcruxesActivityData';
import { stageProgress } from '../../src/features/weapons/StageReward';
import { UiList } from '../../src/uikit/UiList';
import { all } from '../../tools/play/MessageClient';
import { watchRequests } from '../../tools/play/watchRequests';
import type { Client } from '../support/client';
import { playing, playingLate, type PlayingOptions } from '../support/playing';
import { goodsIn, tally, watchBag } from '../support/shopper';
import { overhear } from '../support/tester';

let game: Client;

const tickets = (): number => Item.GetNum(ItemId.HunTicket);

/**
 * The half second lets windows open or close. Where a test must act sooner, it uses game.tap
 * itself.
 */
async function tap(target: string): Promise<void> {
  await game.tap(target);
  await game.wait(0.5);
}

async function toFestival(options: PlayingOptions = {}): Promise<void> {
  // The options come last, so a test may replace the language as well as the time.
  game = await playingLate({ language: 2, ...options });
  await game.open('HorcruxesActivityView');
  await game.wait(0.2);
}

/** Looks at all prizes, and answers the weapons that were announced among them. */
async function collect(): Promise<number> {
  let weapons = 0;
  for (;;) {
    const shows = (): boolean => game.views.IsOpened('HorcruxesGetWeaponView');
    // The reward popup counts only when its button to continue is visible. Until then an
    // announcement may still come, and leaving the loop early would miss it.
    await game.until(() => shows() || (game.views.IsOpened('RewardGetView') && game.see('BtnContinue').visible));
    await game.wait(0.3);
    // No announcement is up, so it was the button that ended the wait, and the prizes are through.
    if (!shows()) break;
    weapons += 1;
    await game.tap('BtnClose');
  }
  await tap('BtnContinue');
  return weapons;
}

test('the arrow stops on the prize, and presses in between pay nothing', async () => {
  await toFestival();
  for (let spins = 1; spins <= 4; spins++) {
    const gained = watchBag();
    // Two clicks follow each other at once and a tap comes a second later, while the arrow is
    // still turning. Just one of them may count as a draw.
    game.see('BtnOne').click();
    game.see('BtnTen').click();
    await game.wait(1);
    await game.tap('BtnOne');
    expect(game.views.IsOpen('RewardGetView')).toBe(false);
    await collect();
    expect(game.see('DrawCount').text).toBe(Format(Language.HorcruxesActivity.DrawCount, spins));
    // The wheel has eight fields of 45 degrees, and whole turns are dropped: a rotation of 1890
    // leaves 90, which is field 2.
    const slot = (Math.round(game.see('TurnNode/Arrow').rotation) % 360) / 45;
    expect(gained()).toEqual(
      expect.arrayContaining([item(ItemId.HunTicket, -1), ...goodsIn(game.see(`TurnNode/Item${slot}`))]),
    );
    // One ticket paid and one prize won; a press that had counted in between would add to this.
    expect(gained()).toHaveLength(2);
  }
});

test('ten draws are shown one by one, with each weapon among them, and open a chest', async () => {
  await toFestival();
  // Before any draw the chest cannot be taken, so the tap only shows what is inside. After ten
  // draws the same tap below takes it.
  await tap('StageReward/RewardList/0');
  expect(game.views.IsOpened('MainTaskRewardView')).toBe(true);
  game.views.CloseView('MainTaskRewardView');
  await game.wait(0.4);
  await tap('BtnSkip');
  await tap('BtnTen');
  const prizes = HorcruxesActivityData.Inst().GetTurnRewards();
  // With the spin skipped the arrow has not moved from 0.
  expect([game.see('ShowList', UiList).numItems, game.see('TurnNode/Arrow').rotation]).toEqual([10, 0]);
  // Fragments of a weapon are announced, other prizes are not, so the announcements must match the
  // fragments among the ten.
  expect(await collect()).toBe(prizes.filter(({ itemId }) => weaponOfFragment(itemId)).length);

  const stones = Item.GetNum(ItemId.HunShi);
  await tap('StageReward/RewardList/0');
  await game.closeRewards();
  expect([Item.GetNum(ItemId.HunShi) > stones, game.see('StageReward/RewardList/0').icon]).toEqual([
    true,
    'HorcruxesActivity/BaoXiangKai',
  ]);
  const told = overhear();
  // Chest 0 has just been taken, and chest 1 asks for more than ten draws, so each request meets a
  // different refusal.
  for (const seq of [0, 1]) HorcruxesActivityCtrl.Inst().SendStageReward(seq);
  await game.wait(0.2);
  expect(told).toEqual([Language.ErrorInfo[Notice.Claimed], Language.ErrorInfo[Notice.NotReached]]);
});

test('closing the window in a spin shows the prize at once', async () => {
  await toFestival();
  await tap('BtnOne');
  await tap('Board/BtnClose');
  expect([game.views.IsOpened('RewardGetView'), game.see('ShowList', UiList).numItems, tickets()]).toEqual([
    true,
    1,
    499,
  ]);
});

test('prizes that have to wait for another reward popup still announce their weapons', async () => {
  await toFestival();
  // The prize is put in by hand, so that it is certain to be a weapon's fragments while the arrow
  // turns.
  HorcruxesActivityData.Inst().SetTurnRewards([PB_ItemData.create({ itemId: weaponPieceOf(7), num: 5 })]);
  await game.wait(0.5);
  ShowRewards({ itemList: [PB_ItemData.create({ itemId: ItemId.Gold, num: 1 })] });
  // Another popup is open when the arrow stops, so the prize is queued in LaterGains. Only then
  // may the first popup be closed.
  await game.until(() => BagData.Inst().LaterGains.length > 0, 'the arrow stops');
  // The first round closes the gold, which announces nothing, and the second the queued prize with
  // its one weapon.
  expect([await collect(), await collect()]).toEqual([0, 1]);
});

test('a pack that is sold out is still grey when the payment’s lock has ended', async () => {
  await toFestival();
  const { seq, limit_num } = Horcruxes.horcruxes_shop[0] ?? { seq: 0, limit_num: 0 };
  await tap('Board/TabList/1');
  for (let bought = 1; bought <= limit_num; bought++) {
    await game.tap('List/0/BtnBuy');
    await game.until(() => HorcruxesActivityData.Inst().GetShopBuyCount(seq) === bought, 'the pack is delivered');
    await game.closeRewards();
    // The payment's lock has to end before the same button works again. After the last purchase
    // this wait is left to the end of the test.
    if (bought < limit_num) await game.wait(11);
  }
  // A pack that is sold out moves to the end of the list.
  const last = game.see('List', UiList).numItems - 1;
  game.see('List', UiList).scrollToView(last);
  // The row stays in view while the lock ends, since it is this moment that could turn the button
  // back to its usual colour.
  await game.wait(11);
  expect([game.see(`List/${last}/Mask`).visible, game.see(`List/${last}/BtnBuy`).grayed]).toEqual([true, true]);
});

test('a draw that is refused gives the buttons back', async () => {
  // A new player takes the place of the advanced one here, and the draws of this one are refused.
  game = await playing();
  await game.open('HorcruxesActivityView');
  const sent = watchRequests();
  await tap('BtnOne');
  await tap('BtnOne');
  // Two requests show that the button worked again after the first refusal, and the count of 0
  // that neither became a draw.
  expect([all(sent, PB_CSHorcruxesReq).length, HorcruxesActivityData.Inst().DrawCount]).toEqual([2, 0]);
});

test('a new week brings another wheel, and begins the draws and the tasks anew', async () => {
  await toFestival({ at: '2027-03-03 12:00' });
  await tap('BtnSkip');
  await tap('BtnOne');
  await collect();
  const data = HorcruxesActivityData.Inst();
  const main = goodsIn(game.see('TurnNode/Item0'));
  const later = async (days: number): Promise<void> => {
    Time.I.setWall(Time.I.wall + days * 86_400_000);
    await game.wait(2);
  };
  // The days pass one at a time, so the player is present on each of them. From the Wednesday of
  // the start this leads to Friday, still in the same week.
  await later(1);
  await later(1);
  expect(RemindCtrl.Inst().GetRemindNum(Mod.HorcruxesTask.View)).toBe(1);
  await game.open('HorcruxesTaskView');
  await game.wait(0.4);
  const before = tickets();
  await tap('List/0/BtnGet');
  await game.closeRewards();
  // The task that was taken moves from row 0 to row 3, and the draw from the first day still
  // counts.
  expect([tickets() - before, game.see('List/3/Geted').visible, data.DrawCount]).toEqual([4, true, 1]);

  // Four more days lead to Tuesday of the next week. The login counter then stands at 1 for the
  // day itself and no longer holds the old week.
  await later(4);
  expect([game.see('List/3/Geted').visible, data.GetTaskProgress(Deed.Login), data.DrawCount]).toEqual([false, 1, 0]);
  expect(goodsIn(game.see('TurnNode/Item0'))).not.toEqual(main);
  expect(game.see('timer').visible).toBe(true);
});

test('coins buy the fragments of owned heroes, and a chest gives the chosen ones', async () => {
  await toFestival();
  await tap('BtnChest');
  const told = overhear();
  // Nothing is chosen yet, so this press earns only the notice and the chests are kept.
  await tap('BtnConfirm');
  expect(told).toEqual([Language.HorcruxesActivity.ItemSelect]);
  await tap('List/2');
  const [chosen] = goodsIn(game.see('List/2'));
  let gained = watchBag();
  await tap('BtnConfirm');
  await game.closeRewards();
  // Both chests are opened at once, which doubles the number shown in the row: a row of 10 gives
  // 20 fragments for 2 chests.
  expect(tally(gained())).toEqual(
    tally([item(chosen?.item_id ?? 0, 2 * (chosen?.num ?? 0)), item(ItemId.WeaponChest, -2)]),
  );
  expect(game.see('BtnChest').visible).toBe(false);

  await tap('Board/TabList/2');
  await tap('List/1/BtnBuy');
  // Taken from the window before the purchase: the goods as a gain and the price on the button as
  // a loss of coins.
  const deal = [...goodsIn(game.see('Cell')), item(ItemId.HunCoin, -Number(game.see('BtnBuy').text))];
  gained = watchBag();
  await tap('BtnBuy');
  expect(tally(gained())).toEqual(tally(deal));
});

test('only the fragments of heroes that are not owned are covered, and they come last', async () => {
  game = await playing();
  // Put straight into the client's data, so that the hero counts as owned when the list is built.
  HeroData.Inst().setHeroInfo(PB_SCHeroInfo.create({ heroList: [{ heroId: HeroId.ELi, heroLevel: 1 }] }));
  await game.open('HorcruxesActivityView', { modkey: Mod.HorcruxesActivity.Gift });
  const list = game.see('List', UiList);
  expect([
    goodsIn(game.see('List/0'))[0]?.item_id,
    game.see('List/0/Mask').visible,
    game.see('List/1/Mask').visible,
  ]).toEqual([weaponPieceOf(HeroId.ELi), false, true]);
  list.scrollToView(list.numItems - 1);
  expect(game.see(`List/${list.numItems - 1}/Mask`).visible).toBe(false);
});

test('the offers turn page by page, and their window goes with the last one', async () => {
  await toFestival();
  await tap('BtnGift');
  await tap('BtnRight');
  // BtnRight is hidden on the second page, so there are two offers.
  expect([game.see('BtnLeft').visible, game.see('BtnRight').visible, game.see('BtnBuy').text]).toEqual([
    true,
    false,
    '¥30',
  ]);
  // The words only name the rounds. The purchase starts on the second page and continues with the
  // offer that is left.
  for (const _ of ['second', 'first']) {
    await game.tap('BtnBuy');
    await game.until(() => game.views.IsOpened('RewardGetView'));
    await game.closeRewards();
    // Gives the lock of the payment time to end before the next purchase.
    await game.wait(10);
  }
  expect([game.views.IsOpen('HorcruxesGiftView'), game.see('BtnGift').visible]).toEqual([false, false]);
});

// 5 and 20 lie in the middle of a stretch, 0 and 60 at the ends. The chests are not placed in
// proportion to their draws: 20 of 60 would be 333.3 on an even scale of 1000, but the bar stands
// at 478.3.
test.each([
  [0, 0],
  [5, 152.2],
  [20, 478.3],
  [60, 1000],
])('after %i draws the bar to chests at 10, 30 and 60 stands at %d', (draws, value) => {
  expect(stageProgress([10, 30, 60], draws)).toBeCloseTo(value, 1);
});
