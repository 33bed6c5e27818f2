import { ItemId } from '../../config/ids';
import { item, type ItemNum } from '../../config/row';
import { somePieces } from './obtainable';
import type { Role } from './Role';
import { tables } from './tables';

/** The one kind of box that the player opens, choosing what it gives. */
export const isChest = (id: number): boolean => id === ItemId.WeaponChest;

/**
 * Draws what stands for something random or packed: pieces of a colour become those of one hero, a random gene becomes a
 * gene, and a box what is in it. The client shows only what is drawn, and has no button to open the rest.
 */
export function unpack(role: Role, items: readonly ItemNum[]): ItemNum[] {
  const drawn = new Map<number, number>();
  for (const { item_id, num } of items.flatMap((one) => contentOf(role, one))) {
    drawn.set(item_id, (drawn.get(item_id) ?? 0) + num);
  }
  return [...drawn].map(([item_id, num]) => ({ item_id, num }));
}

function contentOf(role: Role, one: ItemNum): ItemNum[] {
  if (tables.anyPiece(one.item_id)) return somePieces(role, one.item_id, 1).map((piece) => item(piece, one.num));
  const anyGene = tables.anyGene(one.item_id);
  if (anyGene) {
    const genes = tables.genes.filter((gene) => gene.color === anyGene.color && gene.item_level === 1);
    return Array.from({ length: one.num }, () => role.some(genes, 1))
      .flat()
      .map(({ id }) => item(id, 1));
  }
  const box = isChest(one.item_id) ? undefined : tables.box(one.item_id);
  if (!box?.gift) return [one];
  return Array.from({ length: one.num }, () => role.some(box.gift ?? [], box.rand_num ?? Infinity)).flatMap((inside) =>
    inside.flatMap((found) => contentOf(role, found)),
  );
}
