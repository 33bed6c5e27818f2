import { RoleData } from '../../core/model/RoleData';

/** The arena's guides, which follow one another. */
export enum ArenaGuide {
  Hub = 13,
  Heroes,
  Skills,
  Match,
}

/** They count as shown all at once, however far the player has come. */
export function endArenaGuides(): void {
  const role = RoleData.Inst();
  if (!role.IsGuideNum(ArenaGuide.Hub, false)) return;
  for (const guide of [ArenaGuide.Hub, ArenaGuide.Heroes, ArenaGuide.Skills, ArenaGuide.Match]) role.IsGuideNum(guide);
}
