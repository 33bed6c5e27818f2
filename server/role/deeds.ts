import type { Deed } from '../../config/deeds';
import type { Feature, Listener } from './Feature';
import type { Out } from './Out';
import type { Role } from './Role';

/** Tells every feature that listens what the player has done. */
export function did(role: Role, out: Out, deed: Deed, count = 1, subject = 0): void {
  if (count <= 0) return;
  for (const feature of role.world.features.all) feature.hears?.[deed]?.(role, out, count, subject);
}

/** One listener for all the deeds that a table's tasks name. */
export function hearing(
  deeds: readonly Deed[],
  listen: (deed: Deed, ...heard: Parameters<Listener>) => void,
): NonNullable<Feature['hears']> {
  const listenerOf =
    (deed: Deed): Listener =>
    (...heard) =>
      listen(deed, ...heard);
  return Object.fromEntries(deeds.map((deed) => [deed, listenerOf(deed)]));
}
