import { Mod } from '../../../src/core/mod/Mod';
import { ActivityCombatCtrl } from '../../../src/features/combat/ActivityCombatCtrl';
import { ActivityCombatData, DungeonType, sceneOf } from '../../../src/features/combat/ActivityCombatData';
import type { Habit } from '../Habit';
import { isOpen } from '../Visit';
import { hasStamina, passedStage } from './mainLine';

const DUNGEONS = [
  [DungeonType.Gold, Mod.ActivityCombat.Gold],
  [DungeonType.Debris, Mod.ActivityCombat.Debris],
] as const;
/** A level of a dungeon is as strong as so many main stages. */
const STAGES_PER_LEVEL = 6;

/** Tries a new level when the main line has come as far, and sweeps the best one. */
export const dungeons: Habit = async (visit, fight) => {
  const data = ActivityCombatData.Inst();
  for (const [type, modKey] of DUNGEONS) {
    if (!isOpen(modKey) || data.GetOpenShow(type)) continue;
    const cleared = (): number => Math.max(0, data.GetOpenLevel(type) - 1);
    const isDue = cleared() < Math.min(data.GetLevelMaxNum(type), Math.round(passedStage() / STAGES_PER_LEVEL));
    if (isDue && (await hasStamina(visit))) await fight(sceneOf(type), cleared() + 1);
    while (cleared() > 0 && data.getSurplusNum(type) > 0 && (await hasStamina(visit)))
      await visit.do(() => ActivityCombatCtrl.Inst().SendGrowPassReward(sceneOf(type), cleared(), 1));
  }
};
