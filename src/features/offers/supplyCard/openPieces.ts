import type { HeroRow } from '../../../../config/hero';
import { pieceOf } from '../../../../config/ids';

/**
 * The pieces that the owner of a supply card can pick. While the player can have none of its heroes, they are those of
 * the one that the stages bring first: a day's pieces are lost at midnight.
 */
export function openPieces(
  card: readonly { item_id: number }[],
  heroes: readonly HeroRow[],
  canHave: (hero: HeroRow) => boolean,
): number[] {
  const offered = heroes.filter(({ hero_id }) => card.some(({ item_id }) => item_id === pieceOf(hero_id)));
  const open = offered.filter(canHave);
  const coming = offered.filter(({ unlock }) => unlock > 0).sort((a, b) => a.unlock - b.unlock);
  return (open.length > 0 ? open : coming.slice(0, 1)).map(({ hero_id }) => pieceOf(hero_id));
}
