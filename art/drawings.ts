/*
 * Gathers the SVG drawings of all these modules into one flat table of names. Weapons and card
 * drawings are renamed first, to "weapon" plus their key and "card-" plus their name, which keeps
 * them apart from equal names in other sets. The merge runs while the module loads and can be
 * called above its own text because function declarations are hoisted.
 */
import { bodies } from './bodies';
import { cardDrawings } from './cards/drawings';
import { partDrawings } from './cards/parts';
import { faces } from './figures/faces';
import { goods } from './figures/goods';
import { relics } from './figures/keepsakes';
import { plants } from './figures/plants';
import { props } from './figures/props';
import { weapons } from './figures/weapons';
import { limbs } from './figures/zombieParts';
import { fishDrawings } from './fishing/species';
import { tackleDrawings } from './fishing/tackle';
import { missiles } from './missiles';
import { plantDrawings } from './plants/pictures';
import { scenery } from './scenery';
import { things } from './things';
import { zombieDrawings } from './zombies';

/** Our own drawings, "own:<name>" in pictures: SVG on a field of 100 × 100. */
export const drawings = joined(
  faces,
  plants,
  goods,
  props,
  relics,
  Object.fromEntries(Object.entries(weapons).map(([hero, drawing]) => [`weapon${hero}`, drawing])),
  fishDrawings,
  tackleDrawings,
  bodies,
  things,
  missiles,
  plantDrawings,
  limbs,
  zombieDrawings,
  scenery,
  Object.fromEntries(Object.entries({ ...cardDrawings, ...partDrawings }).map(([name, of]) => [`card-${name}`, of])),
);

/** Of two drawings of one name the later would win unnoticed. */
function joined(...sets: Record<string, string>[]): Record<string, string> {
  const all: Record<string, string> = {};
  for (const [name, drawing] of sets.flatMap((set) => Object.entries(set))) {
    // Checked before the assignment, so the first drawing is never overwritten; the error stops
    // the loading of whatever imports this table.
    if (name in all) throw new Error(`Two drawings are named "${name}".`);
    all[name] = drawing;
  }
  return all;
}
