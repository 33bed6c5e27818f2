import { RoleData } from '../../core/model/RoleData';

// The arena's guides, which follow one another.
export const ArenaMainViewGuideId = 13;
export const ArenaReadHeroGuideId = 14;
export const ArenaReadSkillGuideId = 15;
export const ArenaMatchGuideId = 16;

const TO_LINE_UP = [ArenaMainViewGuideId, ArenaReadHeroGuideId, ArenaReadSkillGuideId];

/** Those that lead to a line-up count as shown all at once, however far the player has come. */
export function endLineUpGuides(): void {
  const role = RoleData.Inst();
  if (!role.IsGuideNum(ArenaMainViewGuideId, false)) return;
  for (const guide of TO_LINE_UP) role.IsGuideNum(guide);
}
