/*
 * Checks how gained items are shown, how the bag counts them and how item facts are looked up.
 * Messages go in through BagCtrl or BagData, and the bare client records the names of the screens
 * that would open, which most expectations read. The small config tables overlap on purpose: item
 * 1 is both a plain item and a gene, and gift 3 contains gene 5.
 */
import { PB_SCGetItemNotice, PB_SCKnapsackAllInfo } from '#proto';
import { beforeEach, expect, test } from 'vitest';
import { SMDHandle } from '../../../src/core/base/SMDHandle';
import { BagCtrl } from '../../../src/core/model/BagCtrl';
import { BagData } from '../../../src/core/model/BagData';
import { GET_TYPE } from '../../../src/core/model/BagEnum';
import { Item, ItemCache } from '../../../src/core/model/Item';
import { Outside } from '../../../src/core/model/Outside';
import { type BareClient, startBareClient } from '../../../tools/play/bareClient';

let client: BareClient;

beforeEach(() => {
  client = startBareClient({
    CfgOtherData: { 1: { name: 'Coin', color: 3 }, 2: { show_type: 3 }, 7: { item_type: 5 }, 8: { item_type: 5 } },
    CfgGift: { 3: { gift: [{ item_id: 5, num: 1 }] } },
    CfgEene: { 1: { name: 'Gene' }, 5: { quality: 2, color: 4, icon_id: 55 } },
    CfgFishItemData: { 6: {} },
  });
});

/**
 * Item 2 has show_type 3, which gives it a screen of its own when it is gained alone; the coin has
 * no show_type.
 */
const tool = { itemId: 2, num: 1 };
const coin = { itemId: 1, num: 1 };

// An unknown reason such as 1234 falls back to the normal reward screen. Under the silent reason a
// single tool still opens its screen, but two of them stay silent.
test.each([
  [GET_TYPE.common, [coin], ['RewardGetView']],
  [GET_TYPE.PUT_CAVE_PASS, [coin], ['RewardGetView']],
  [1234, [coin], ['RewardGetView']],
  [GET_TYPE.PUT_REASON_NO_NOTICE, [coin], []],
  [GET_TYPE.PUT_REASON_ROLE_LEVEL_UP, [coin], []],
  [GET_TYPE.PUT_REASON_GENE_UP, [coin], []],
  [GET_TYPE.PUT_REASON_SHOP_BOX, [coin], ['RewardGetBoxView']],
  [GET_TYPE.PUT_REASON_DAILY_BUY, [coin], ['RewardGetView']],
  [GET_TYPE.PUT_REASON_NO_NOTICE, [tool], ['FishGetFashionView']],
  [GET_TYPE.PUT_REASON_NO_NOTICE, [tool, tool], []],
])('gains for reason %i are shown', (getType, itemList, shown) => {
  BagCtrl.Inst().OnGetItemNotice(PB_SCGetItemNotice.create({ getType, itemList }));
  expect(client.shown).toEqual(shown);
});

test('passes ask for a box; a feature shows its own gains', () => {
  const gain = (getType: GET_TYPE): void =>
    BagCtrl.Inst().OnGetItemNotice(PB_SCGetItemNotice.create({ getType, itemList: [coin] }));
  // Has to be set before the gain arrives. With it this reason opens the box screen instead of the
  // usual one.
  BagData.Inst().ShowRewardBox = true;
  gain(GET_TYPE.PUT_REASON_ROUND_ACTIVITY);
  const mined: number[] = [];
  // A function registered for a reason takes over the display: it receives the one item, and no
  // second screen is recorded.
  BagCtrl.Inst().BagNoticeFun.set(GET_TYPE.PUT_MINING, ({ itemList }) => mined.push(itemList.length));
  gain(GET_TYPE.PUT_MINING);
  expect([client.shown, mined]).toEqual([['RewardGetBoxView'], [1]]);
});

test('each kind of item tells its own watchers', () => {
  const bag = BagData.Inst();
  const told: string[] = [];
  for (const flag of ['OtherChange', 'GeneChange', 'FishChange'] as const)
    SMDHandle.Create(bag.BagItemData, () => told.push(flag), flag);
  // The amounts are twice the id, so item 3 counts 6. Item 999 is in none of the tables and must
  // not disturb the rest.
  const itemList = [1, 3, 5, 6, 999].map((itemId) => ({ itemId, num: itemId * 2 }));
  bag.SetKnapsackAllInfo(PB_SCKnapsackAllInfo.create({ itemList }));
  // Five items arrive, yet each flag fires once for the whole message.
  expect(told).toEqual(['OtherChange', 'GeneChange', 'FishChange']);
  // Ids may be given as text, and an item that is not held counts 0. Asking for 7 when there are 6
  // also reports the lack to the player, as the next line shows.
  expect([bag.GetItemNum('3'), bag.GetItemNum(4), bag.IsItemEnough(3, 7)]).toEqual([6, 0, false]);
  expect(client.shown).toEqual(['lacking 3']);

  // A change of account empties the bag and tells the three watchers again, hence 3 + 3 calls.
  bag.onSwitch();
  expect([bag.GetItemNum(3), told.length]).toEqual([0, 6]);
});

test('the arena counts its tickets, and used-up items still stand in a list', () => {
  Outside.Inst().ArenaTickets = () => 4;
  const bag = BagData.Inst();
  const itemList = [40075, 7, 8].map((itemId) => ({ itemId, num: 0 }));
  // The server sends 0 for item 40075, but its count comes from the arena through Outside.
  bag.SetKnapsackAllInfo(PB_SCKnapsackAllInfo.create({ itemList }));
  expect(bag.GetItemNum(40075)).toBe(4);
  // Items 7 and 8 share item_type 5. The second argument leaves 7 out, and 8 stays listed with an
  // amount of 0.
  expect(bag.GetItemListByShowType(5, 7)).toEqual([{ item_id: 8, num: 0 }]);
});

test('an item is found in the first table that has it', () => {
  expect([Item.GetName(1), Item.GetColor(1), Item.GetIconId(1)]).toEqual(['Coin', 3, 3]);
  // For a gene the colour comes from quality (2), not from its color column (4). An unknown id
  // gives an empty name and icon 0 instead of failing.
  expect([Item.GetColor(5), Item.GetIconId(5), Item.GetName(404), Item.GetIconId(404)]).toEqual([2, 55, '', 0]);
  // Gift 3 counts as a gene because of what it contains. Item 1 does not, although the gene table
  // has a row for it, since the plain table is asked first.
  expect([Item.IsGeneItem([{ item_id: 3 }]), Item.IsGeneItem([{ item_id: 1 }])]).toEqual([true, false]);
});

test('an item out of the pool keeps nothing of its last use', () => {
  const first = Item.Create({ itemId: 1, itemNum: 9 }, { is_gray: true, is_click: false, is_num: true });
  expect(first.num).toBe(9);
  // Returning the item first is what lets the next Create() hand out the same object; without the
  // identity check below, the clean fields would prove nothing about reuse.
  ItemCache.Destory(first);
  const second = Item.Create({ item_id: 5 });
  expect(second).toBe(first);
  expect(second).toMatchObject({ item_id: 5, num: 0, is_gray: false, is_click: true, is_num: false });
});
