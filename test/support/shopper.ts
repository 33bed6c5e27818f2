import { ItemType } from '../../config/item/row';
import type { ItemNum } from '../../config/row';
import { CommonId } from '../../src/core/enums/Items';
import { BagData } from '../../src/core/model/BagData';
import { HeroData } from '../../src/core/model/HeroData';
import { Item } from '../../src/core/model/Item';
import { ItemCell } from '../../src/ui/widget/cell/ItemCell';
import { UiComponent } from '../../src/uikit/UiComponent';
import { UiList } from '../../src/uikit/UiList';
import type { UiObject } from '../../src/uikit/UiObject';
import { Client } from './client';

export const diamonds = (): number => Item.GetNum(CommonId.Diamond);

/** Opens the shop on a tab, scrolled to an entry of its list. */
export async function openShop(game: Client, tab: number, entry: number): Promise<void> {
  await game.open('ShopView');
  await game.tap(`Board/TabList/${tab}`);
  game.see('List', UiList).scrollToView(entry, false, true);
}

/** The items in all cells that can be seen in an object. */
export function goodsIn(object: UiObject): ItemNum[] {
  if (!object.visible) return [];
  if (!(object instanceof ItemCell)) return object instanceof UiComponent ? object.children.flatMap(goodsIn) : [];
  const item = object.GetData();
  return item ? [{ item_id: item.item_id, num: item.num }] : [];
}

function holdings(): Map<number, number> {
  const held = new Map<number, number>();
  BagData.Inst().ItemData.forEach((num, id) => held.set(id, num));
  for (const { geneId } of HeroData.Inst().GeneList) held.set(geneId, (held.get(geneId) ?? 0) + 1);
  return held;
}

/** The answer tells what the player has gained since, and lost. Stamina that came back by itself is among it. */
export function watchBag(): () => ItemNum[] {
  const before = holdings();
  return () =>
    [...holdings()]
      .map(([item_id, num]) => ({ item_id, num: num - (before.get(item_id) ?? 0) }))
      .filter(({ num }) => num);
}

/**
 * Sums items up, to compare what was promised with what came. What was not promised by its id counts by its kind and
 * colour, since "pieces of a blue hero" come as those of one.
 */
export function tally(items: readonly ItemNum[], promised = items): Record<string, number> {
  const sums: Record<string, number> = {};
  for (const { item_id, num } of items) {
    const isNamed = promised.some((one) => one.item_id === item_id) && !isRandom(item_id);
    const kind = Item.IsGeneItem([{ item_id }]) ? 'genes' : 'pieces';
    const key = isNamed ? String(item_id) : `${kind} of colour ${Item.GetColor(item_id)}`;
    sums[key] = (sums[key] ?? 0) + num;
  }
  return sums;
}

const isRandom = (id: number): boolean =>
  Item.GetItemType(id) === ItemType.AnyPiece || (Item.IsGeneItem([{ item_id: id }]) && !HeroData.Inst().GetGeneCfg(id));
