/*
 * Leads a veteran's finger through the fishing island and three modes behind the activity folder.
 * Chance is settled beforehand: draws are pushed to the server's `luck` just before the tap that
 * uses them, so a known fish or order comes. The steps build on one another, since the orders set
 * up first decide which fish can be handed in later.
 */
import { afterAll, test } from 'vitest';
import { ItemId } from '../../config/ids';
import { Mod } from '../../src/core/mod/Mod';
import { closeBrowser } from './game';
import { asVeteran, COLLECT } from './Hand';

afterAll(closeBrowser);

/** Draws that pick the first and the last of a list, and one that lets a fish neither escape nor be a record. */
const [FIRST, LAST, USUAL] = [0, 0.9999, 0.5];

test('a finger changes the island, fishes, boxes, sells, fills an order, upgrades a tool and wears a skin', () =>
  asVeteran(async (hand) => {
    // The draws must be there before the tap, in this order: species, two usual ones, length. The
    // tips are awaited first, as they show that the panel is ready for another cast.
    const cast = async (species: number, length: number, name: string): Promise<void> => {
      await hand.sees('FishView/FishPanel/FishTips');
      hand.server.luck.push(species, USUAL, USUAL, length);
      await hand.tap('FishView/FishPanel/BtnFish');
      await hand.sees('FishGetView/NameShow', name);
    };
    await hand.enter(Mod.Fish.View);
    await hand.tap('FishView/BtnMap', 'FishMapView/ShowList/4', 'FishView/BtnOrder');
    // Orders for other fish than those below, but for one whale.
    for (const [slot, draw] of [
      [2, FIRST],
      [1, FIRST],
      [0, FIRST],
      [0, LAST],
    ] as const) {
      // Read anew in each round. Waiting for exactly one ticket less shows that the server has
      // answered before the next draw is pushed.
      const tickets = await hand.ask('held', ItemId.FishOrderTicket);
      hand.server.luck.push(draw);
      await hand.tap(`FishOrderView/ShowList/${slot}/BtnFlush`);
      await hand.holds(ItemId.FishOrderTicket, tickets - 1);
      // What has just come is read before it is thrown away, too.
      await hand.ask('wait', 1);
    }
    await hand.tap('FishOrderView/Board/BtnClose');

    await cast(USUAL, USUAL, 'Inky Squid');
    const coins = await hand.ask('held', ItemId.FishCoin);
    // The price stands only in this window, so it is read before the sale closes it. With 100
    // coins and a price of 20, the purse must then hold 120.
    const price = Number(await hand.ask('textOf', 'FishGetView/PriceShow'));
    await hand.tap('FishGetView/BtnSell');
    await hand.holds(ItemId.FishCoin, coins + price);

    const score = await hand.ask('textOf', 'FishView/BtnBox');
    await cast(USUAL, LAST, 'Inky Squid');
    await hand.tap('FishGetView/BtnBox');
    // The new score is not known beforehand, only that it differs, so the comparison itself is
    // what is awaited.
    await hand.awaits(async () => (await hand.ask('textOf', 'FishView/BtnBox')) !== score, true);

    // The last refresh above drew `LAST` for slot 0, which is the whale's order. That is why this
    // fish can be handed in there.
    await cast(LAST, USUAL, 'Singing Whale');
    await hand.tap('FishGetView/BtnOrder', 'FishView/BtnOrder', 'FishOrderView/ShowList/0/BtnGet');
    await hand.tap('FishRewardView/BtnConfirm', 'FishOrderView/Board/BtnClose');

    await hand.tap('FishView/BtnHandbook', 'FishHandbookView/ShowList/0/BtnActive', 'FishGetFashionView/BtnWear');
    await hand.tap('FishHandbookView/BtnClose', 'FishView/ToolItem/BtnTool0', 'FishToolView/BtnUp');
    await hand.sees('FishToolView/NameShow', 'Bamboo Rod Lv.2');
  }));

test('a finger plants a cell, claims a quest of the day and wins a hero trial', () =>
  asVeteran(async (hand) => {
    // These icons lie in the folder, which has to be opened before each of them can be tapped.
    const enter = async (modKey: number): Promise<void> => {
      await hand.enter(Mod.MainActCollect.activity);
      await hand.enter(modKey);
    };
    await enter(Mod.Cultivate.View);
    const saplings = await hand.ask('held', ItemId.Seedling);
    await hand.tap('CultivateView/Board/TabList/1', 'CultivateView/ButtonCultivate', COLLECT);
    await hand.holds(ItemId.Seedling, saplings - 1);
    await hand.tap('CultivateView/Board/BtnClose');

    await enter(Mod.DeepCele.View);
    await hand.tap('DeepCeleView/TaskList/0/BtnGet', COLLECT);
    // The button was on entry 0, but the mark is expected on entry 3: an index is a place in the
    // list as it stands at that moment.
    await hand.sees('DeepCeleView/TaskList/3/Geted');
    await hand.tap('DeepCeleView/BtnClose');

    await enter(Mod.HeroTrial.View);
    await hand.tap('HeroTrialView/TrialList/0/BtnGo');
    await hand.playBattle();
    await hand.sees('HeroTrialView/TrialList/0/Geted');
  }));
