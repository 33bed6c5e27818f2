/*
 * Checks the small reusable cells (item slot, hero card, head, skill entry) inside a running game.
 * Before each test OpenView is swapped for a recorder, so a tap adds an entry to the opened list
 * instead of bringing up a window. The tests put a cell on the root, feed it through SetData or
 * push server messages into the data singletons, and then read the text, visibility and texture of
 * its nodes.
 */
import { PB_ItemData, PB_SCHeroInfo, PB_SCKnapsackSingleInfo } from '#proto';
import { Texture } from 'pixi.js';
import { beforeEach, expect, test } from 'vitest';
import { HeroId, ItemId, pieceOf } from '../../../config/ids';
import { Cfg } from '../../../src/core/config/Cfg';
import { CommonId } from '../../../src/core/enums/Items';
import { Views } from '../../../src/core/mod/Views';
import { BagData } from '../../../src/core/model/BagData';
import { HeroData } from '../../../src/core/model/HeroData';
import { HeroDataModel } from '../../../src/core/model/HeroDataModel';
import { Item, type ItemOptions } from '../../../src/core/model/Item';
import { ResManager } from '../../../src/ui/res/ResManager';
import { AvatarData } from '../../../src/ui/widget/cell/avatars';
import { HeadItem } from '../../../src/ui/widget/cell/HeadItem';
import { HeroCell } from '../../../src/ui/widget/cell/HeroCell';
import { HeroSkillCell } from '../../../src/ui/widget/cell/HeroSkillCell';
import { ItemCell } from '../../../src/ui/widget/cell/ItemCell';
import type { UiComponent } from '../../../src/uikit/UiComponent';
import { UiPackages } from '../../../src/uikit/UiPackages';
import { UiRoot } from '../../../src/uikit/UiRoot';
import type { Client } from '../../support/client';
import { playing } from '../../support/playing';

let game: Client;
/** The views that were asked for, with their parameters. */
let opened: [string, unknown][];

beforeEach(async () => {
  game = await playing();
  opened = [];
  Views.Inst().OpenView = (view, ...param) => void opened.push([view, param[0]]);
});

/**
 * The component is looked up by the class's own name, so ItemCell asks for CommonItem/ItemCell and
 * the two names must stay equal. The cast is unchecked. Adding the cell to the root puts it where
 * a tap can reach it.
 */
function make<T extends UiComponent>(type: new () => T): T {
  const made = UiPackages.I.create(`CommonItem/${type.name}`) as T;
  return UiRoot.I.addChild(made);
}
/**
 * Arrives as the server's message for one item. The number is the new total, not an addition:
 * holding need - 1 and then need must read need/need.
 */
const hold = (itemId: number, num: number): void =>
  BagData.Inst().SetKnapsackSingleInfo(PB_SCKnapsackSingleInfo.create({ item: PB_ItemData.create({ itemId, num }) }));

// After the name, id and options come the expectations: the count's text, whether PieceShow and
// SShow are visible, and the view that a tap opens, undefined for none. The amount is 12000 in
// each row, which reads 1.2万 with is_num and stays empty without it.
test.each([
  ['a currency with its count', CommonId.Gold, { is_num: true }, '1.2万', false, false, 'ItemInfoView'],
  ['a currency without', CommonId.Gold, {}, '', false, false, 'ItemInfoView'],
  ['a green hero’s piece', pieceOf(1), { is_num: true }, '1.2万', true, false, 'ItemInfoView'],
  ['a purple hero’s piece', pieceOf(20), { is_num: true }, '1.2万', true, true, 'ItemInfoView'],
  ['a piece of any blue hero', ItemId.BluePiece, {}, '', false, false, 'CardDebrisView'],
  ['what must not be tapped', CommonId.Gold, { is_click: false }, '', false, false, undefined],
  ['nothing', 0, {}, '', false, false, undefined],
] satisfies [string, number, ItemOptions, string, boolean, boolean, string | undefined][])(
  'a slot shows %s',
  async (_what, item_id, options, count, piece, purple, view) => {
    const cell = make(ItemCell);
    // The slot shows seven diamonds first, so whatever the next SetData fails to reset turns up in
    // the expectations.
    cell.SetData(Item.Create({ item_id: CommonId.Diamond, num: 7 }, { is_num: true }));
    cell.SetData(Item.Create({ item_id, num: 12000 }, options));
    const { RbTxt, PieceShow, SShow } = cell.viewNode;
    expect([RbTxt.text, PieceShow.visible, SShow.visible]).toEqual([count, piece, purple]);
    await game.tap(cell);
    expect(opened).toEqual(view ? [[view, item_id]] : []);
    // Without an item the slot is emptied, and a further tap must leave the number of opened views
    // as it was.
    cell.SetData();
    await game.tap(cell);
    expect([RbTxt.text, cell.viewNode.Icon.texture, opened.length]).toEqual(['', undefined, view ? 1 : 0]);
  },
);

test('a window may switch off the counts and taps of its slots', async () => {
  const cell = make(ItemCell);
  // The switches are JSON text and are set before SetData. They win over the item's own is_num, so
  // the five gold show no count.
  cell.customData = '{"is_num":0,"is_click":0}';
  cell.SetData(Item.Create({ item_id: CommonId.Gold, num: 5 }, { is_num: true }));
  await game.tap(cell);
  expect([cell.viewNode.RbTxt.text, opened]).toEqual(['', []]);
});

test('a hero’s card follows the pieces, and glows when there are enough', async () => {
  const cell = make(HeroCell);
  cell.SetData(HeroId.TouDanShou);
  const { Progress, Max } = cell.viewNode.HeroItem.viewNode;
  const need = HeroData.Inst().GetDebrisConsume(HeroId.TouDanShou)[0]?.num ?? 0;
  // The child count tells of the glow: one child is gone while pieces are short and is back when
  // there are enough. No SetData comes between the readings, so the card has to follow the bag by
  // itself.
  const seen = () => [Progress.viewNode.Title.text, Progress.viewNode.BarShow.visible, Progress.numChildren];
  const children = Progress.numChildren;
  hold(pieceOf(HeroId.TouDanShou), need - 1);
  expect(seen()).toEqual([`${need - 1}/${need}`, false, children - 1]);
  hold(pieceOf(HeroId.TouDanShou), need);
  expect(seen()).toEqual([`${need}/${need}`, true, children]);
  const top = Cfg.CfgHero?.hero_jihuo[0]?.level_max;
  cell.SetData(new HeroDataModel(HeroId.TouDanShou, top));
  expect([Progress.visible, Max.visible]).toEqual([false, true]);
  await game.tap(cell);
  expect(opened).toEqual([['HeroInfoView', cell.GetData()]]);
  cell.SetData(0);
  expect(cell.visible).toBe(false);
});

test('an offer’s card, which has the hero’s name, says when that hero can grow no more', () => {
  const cell = make(HeroCell);
  const { Progress, Max } = cell.viewNode.HeroItem.viewNode;
  // The model is built at level 1 for both readings, so the difference can come only from the
  // hero's level in HeroData. SetData is repeated to make the card look again.
  const seen = () => {
    cell.SetData(new HeroDataModel(HeroId.TouDanShou, 1, false, true));
    return [Progress.visible, Max.visible];
  };
  expect(seen()).toEqual([true, false]);
  const heroLevel = Cfg.CfgHero?.hero_jihuo[0]?.level_max;
  HeroData.Inst().setHeroInfo(PB_SCHeroInfo.create({ heroList: [{ heroId: HeroId.TouDanShou, heroLevel }] }));
  expect(seen()).toEqual([false, true]);
});

test('a new level empties the bar by what it cost, and fills it for the next one', async () => {
  const id = HeroId.TouDanShou;
  const cost = (level: number): number => HeroData.Inst().GetHeroLevelCfg(id, level)?.upgrade2[0]?.num ?? 0;
  const [paid, next] = [cost(1), cost(2)];
  // Three pieces are what remains after paying, so the bar has to start from the sum before it.
  // With a cost of 10 it would read 13/10.
  hold(pieceOf(id), 3);
  const cell = make(HeroCell);
  cell.SetData(new HeroDataModel(id, 1));
  const bar = cell.viewNode.HeroItem.viewNode.Progress;
  const { Title } = bar.viewNode;
  let done = 0;
  cell.ProgressAniShow(() => (done += 1));
  expect(Title.text).toBe(`${3 + paid}/${paid}`);
  // More pieces on the way do not disturb it.
  await game.wait(0.3);
  hold(CommonId.Gold, 1);
  expect(bar.max).toBe(100);
  // At 0.61 s the title already names the next cost while the value is 0 and the callback has not
  // run. It has run once the bar has filled to 3.
  await game.wait(0.31);
  expect([Title.text, bar.value, done]).toEqual([`3/${next}`, 0, 0]);
  await game.wait(1);
  expect([Title.text, bar.value, bar.max, done]).toEqual([`3/${next}`, 3, next, 1]);
});

test('a head shows who it is given to, although another picture comes late', async () => {
  const coming: ((picture: Texture) => void)[] = [];
  // Loading is replaced by a list of callbacks, which lets the test decide when a picture arrives.
  ResManager.Inst().LoadOutSprite = (_key, _url, callback) => coming.push(callback);
  const head = make(HeadItem);
  head.SetData(new AvatarData(0, 1, 'https://example.org/a', -3));
  head.SetData(new AvatarData(101));
  await game.wait(0.1);
  const own = head.viewNode.Head.texture;
  const late = new Texture();
  coming[0]?.(late);
  expect([own !== undefined, head.viewNode.Head.texture === own]).toEqual([true, true]);
  // It is known from now on.
  head.SetData(new AvatarData(0, 1, new TextEncoder().encode('https://example.org/a')));
  // The same address given as bytes finds the stored picture: coming still holds one callback, so
  // no second load began.
  expect([head.viewNode.Head.texture === late, coming.length]).toEqual([true, 1]);
});

test('a skill that the player has three times tells of all three', () => {
  // With no second parameter the text has one number to multiply: a pram1 of 5 must appear as 15.
  const row = Cfg.CfgEntry?.public_entry.find((one) => one.pram1 > 0 && one.pram2 === 0);
  const { cfg, desc } = new HeroSkillCell({ skill_id: row?.skill_id ?? 0, count: 3 });
  expect(cfg).toBe(row);
  expect(desc).toContain(String((row?.pram1 ?? 0) * 3));
});
