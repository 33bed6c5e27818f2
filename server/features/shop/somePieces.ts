import { pieceOf } from '../../../config/ids';
import { obtainableHeroes } from '../../role/obtainable';
import { Role } from '../../role/Role';
import { tables } from '../../role/tables';
import { some } from '../../role/unpack';

/**
 * The pieces of so many different heroes, for an item that stands for any of a colour. They are heroes that the player
 * can have; while there is none of the colour, it is the one that the stages bring first.
 */
export function somePieces(role: Role, anyPiece: number, count: number): number[] {
  const colour = tables.anyPiece(anyPiece)?.color;
  const open = obtainableHeroes(role).filter((hero) => hero.colour === colour);
  const coming = tables.heroes.filter((hero) => hero.hero_color === colour && hero.unlock > 0);
  coming.sort((a, b) => a.unlock - b.unlock);
  if (open.length === 0) return coming.slice(0, 1).map(({ hero_id }) => pieceOf(hero_id));
  return some(role, open, count).map(({ piece }) => piece);
}
