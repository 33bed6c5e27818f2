import { pieceOf } from '../../config/ids';
import { countOf } from './counts';
import { heroOf } from './heroes';
import { isPassed } from './mainline';
import { Role } from './Role';
import { tables } from './tables';

/** The heroes that the player owns, holds pieces of, or has come far enough for. */
export function obtainableHeroes(role: Role): { colour: number; piece: number }[] {
  return tables.heroes.flatMap(({ hero_id, hero_color, unlock_type, unlock }) => {
    const piece = pieceOf(hero_id);
    const isOpen = heroOf(role, hero_id) || countOf(role, piece) > 0 || (unlock_type !== 1 && isPassed(role, unlock));
    return isOpen ? [{ colour: hero_color, piece }] : [];
  });
}
