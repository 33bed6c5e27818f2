/*
 * Spends and claims in the shop and in the growth fund with one veteran, whose account carries
 * over from step to step. The player already owns things, so amounts are checked as differences
 * between two readings of held. Sections and rows are scrolled to before they are tapped.
 */
import { afterAll, expect, test } from 'vitest';
import { grow_pass } from '../../config/grow_pass';
import { ItemId } from '../../config/ids';
import { Mod } from '../../src/core/mod/Mod';
import { closeBrowser } from './game';
import { asVeteran, COLLECT } from './Hand';

afterAll(closeBrowser);

// Where the sections stand for a player of many months.
const BOXES = 2;
/**
 * Both numbers count sections from 0 and serve twice, for scrolling and inside the path.
 */
const DIAMONDS = 4;

test('a finger buys diamonds, opens a box, unlocks a line of the growth fund and claims all that it has reached', () =>
  asVeteran(async (hand) => {
    const held = (id: number) => hand.ask('held', id);
    const atFirst = await held(ItemId.Diamond);
    await hand.tap('MainMenu/List/1');
    await hand.sees('ShopView/List');
    await hand.ask('scrollTo', 'ShopView/List', DIAMONDS);
    await hand.sees(`ShopView/List/${DIAMONDS}/List/2/BtnBuy`, '¥30');
    await hand.tap(`ShopView/List/${DIAMONDS}/List/2/BtnBuy`, COLLECT);
    // The first purchase of a pack counts twice.
    expect((await held(ItemId.Diamond)) - atFirst).toBe(600);

    const keys = await held(ItemId.GreenKey);
    await hand.ask('scrollTo', 'ShopView/List', BOXES);
    await hand.tap(`ShopView/List/${BOXES}/BtnBox1`, 'ShopTreasureBoxView/BtnBuy', 'RewardGetBoxView/Box');
    await hand.sees('RewardGetBoxView/GoldNum', '300');
    await hand.tap('RewardGetBoxView/BtnContinue');
    expect(await held(ItemId.GreenKey)).toBe(keys - 1);

    await hand.tap('MainMenu/List/2');
    await hand.tap(await hand.ask('iconOf', Mod.GrowPass.View), 'GrowPassView/BtnBuy1');
    await hand.awaits(() => hand.ask('isShown', 'GrowPassView/BtnBuy1'), false);
    const rows = grow_pass.grow_pass_set.filter(({ type }) => type === 0);
    // Read anew after the line is unlocked, so that neither the diamonds bought above nor that
    // purchase enters the difference.
    const before = await held(ItemId.Diamond);
    for (const row of rows.keys()) {
      await hand.ask('scrollTo', 'GrowPassView/List', row);
      // Each claim opens a reward view, which has to be closed before the next item can be tapped.
      for (const line of [0, 1]) await hand.tap(`GrowPassView/List/${row}/PrizeItem${line}`, COLLECT);
    }
    // Both lines of every row are added up, just as the loop has claimed them.
    const promised = rows.reduce((sum, row) => sum + row.reward_num1 + row.reward_num2, 0);
    expect((await held(ItemId.Diamond)) - before).toBe(promised);
  }));
