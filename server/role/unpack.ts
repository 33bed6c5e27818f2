import type { HeroRow } from '../../config/hero';
import { ItemId, pieceOf } from '../../config/ids';
import type { ItemNum } from '../../config/row';
import { countOf } from './counts';
import { heroOf } from './heroes';
import { passedStage } from './mainline';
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
  const pick = <T>(from: readonly T[]): T[] => from.slice(role.whole(0, from.length - 1)).slice(0, 1);
  const piece = tables.anyPiece(one.item_id);
  if (piece) {
    const heroes = pick(obtainable(role, piece.color));
    return heroes.flatMap((hero) => hero.jihuo.slice(0, 1)).map(({ item_id }) => ({ item_id, num: one.num }));
  }
  const anyGene = tables.anyGene(one.item_id);
  if (anyGene) {
    const genes = tables.genes.filter((gene) => gene.color === anyGene.color && gene.item_level === 1);
    return Array.from({ length: one.num }, () => pick(genes)).flatMap((found) =>
      found.map(({ id }) => ({ item_id: id, num: 1 })),
    );
  }
  const box = isChest(one.item_id) ? undefined : tables.box(one.item_id);
  if (!box?.gift) return [one];
  return Array.from({ length: one.num }, () => some(role, box.gift ?? [], box.rand_num ?? Infinity)).flatMap((inside) =>
    inside.flatMap((found) => contentOf(role, found)),
  );
}

/**
 * The heroes of a colour that the player's list does not show as locked; if there is none, the one that opens next.
 * Spread over all of them, the pieces would take weeks to wake anybody.
 */
function obtainable(role: Role, color: number): HeroRow[] {
  const all = tables.heroes.filter((hero) => hero.hero_color === color);
  const byStage = all.filter((hero) => hero.unlock_type === 0).sort((a, b) => a.unlock - b.unlock);
  const passed = passedStage(role);
  const open = all.filter(
    (hero) =>
      heroOf(role, hero.hero_id) ||
      countOf(role, pieceOf(hero.hero_id)) > 0 ||
      (byStage.includes(hero) && hero.unlock <= passed),
  );
  return open.length > 0 ? open : byStage.slice(0, 1);
}

/** So many of the list, none of them twice. */
export function some<T>(role: Role, from: readonly T[], count: number): T[] {
  if (count >= from.length) return [...from];
  const left = [...from];
  return Array.from({ length: count }, () => left.splice(role.whole(0, left.length - 1), 1)).flat();
}
