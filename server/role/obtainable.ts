import { pieceOf } from '../../config/ids';
import { countOf } from './counts';
import { heroes, heroOf } from './heroes';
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

/**
 * The pieces of so many different heroes, for an item that stands for any of a colour. They are heroes that the player
 * can have: spread over all, the pieces would take weeks to wake anybody. While there is none of the colour, it is the
 * one that the stages bring first. Heroes at their last level get none while another one can still use them.
 */
export function somePieces(role: Role, anyPiece: number, count: number): number[] {
  const colour = tables.anyPiece(anyPiece)?.color;
  const open = obtainableHeroes(role).filter((hero) => hero.colour === colour);
  const grown = heroes(role).list.filter(({ heroId, heroLevel }) => !tables.heroUpCost(heroId, heroLevel));
  const useless = new Set(grown.map(({ heroId }) => pieceOf(heroId)));
  const growing = open.filter(({ piece }) => !useless.has(piece));
  if (open.length > 0) return role.some(growing.length > 0 ? growing : open, count).map(({ piece }) => piece);
  const coming = tables.heroes.filter((hero) => hero.hero_color === colour && hero.unlock > 0);
  return coming
    .sort((a, b) => a.unlock - b.unlock)
    .slice(0, 1)
    .map(({ hero_id }) => pieceOf(hero_id));
}
