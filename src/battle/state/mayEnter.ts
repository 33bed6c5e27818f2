/*
 * Checks whether a battle may start, and stops at the first thing that is lacking, with a notice
 * for it. The order is stage, energy, then arena tickets or the number of heroes. Nothing is spent
 * here. reportMode is separate and decides nothing about entering.
 */
import { SceneType } from '../../core/enums/Battle';
import { CommonId } from '../../core/enums/Items';
import { Mod } from '../../core/mod/Mod';
import { Views } from '../../core/mod/Views';
import { Item } from '../../core/model/Item';
import { Outside } from '../../core/model/Outside';
import { RoleData } from '../../core/model/RoleData';
import { reportVisit } from '../../core/report/reportVisit';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { BattleData } from './BattleData';

const NEEDS_ENERGY: ReadonlySet<SceneType> = new Set([
  SceneType.Main,
  SceneType.Coin,
  SceneType.Fragment,
  SceneType.DayChallenge,
]);
/**
 * Exactly 5 is enough; 4 is refused.
 */
const LEAST_ENERGY = 5;
const HEROES = 4;

/** The modes whose first battle is reported, by their module. */
const REPORTED: Readonly<Partial<Record<SceneType, number>>> = {
  [SceneType.Arena]: Mod.Arena.View,
  [SceneType.Coin]: Mod.ActivityCombat.Gold,
  [SceneType.RunRunRun]: Mod.ActivityCombat.Zombie,
  [SceneType.DayChallenge]: Mod.Main.EverydayFB,
  [SceneType.ShenDian]: Mod.LoseTemple.View,
};

/** Tells the player what is lacking. */
export function mayEnter(sceneId: number, sceneType: SceneType): boolean {
  const data = BattleData.Inst();
  const { Center, ItemNotEnoughNotice } = Views.Inst();
  if (sceneId < 0) {
    Center(Format(Language.Battle.NoStage, sceneId));
    return false;
  }
  // The guide is let through without energy, but still needs its heroes.
  if (!data.IsGuide() && NEEDS_ENERGY.has(sceneType) && Item.GetNum(CommonId.Energy) < LEAST_ENERGY) {
    RoleData.Inst().AskForDueEnergy();
    Center(Language.Battle.Tip1);
    return false;
  }
  // The arena is decided by tickets alone, so the hero count below is not applied to it.
  if (sceneType === SceneType.Arena) {
    if (Outside.Inst().ArenaTickets() >= 1) return true;
    ItemNotEnoughNotice(CommonId.ArenaItemId);
    return false;
  }
  if (data.FightHeroCount() >= HEROES) return true;
  Center(Language.Battle.Tip2);
  return false;
}

/** The first battle of a mode is reported, once for each role. */
export function reportMode(sceneType: SceneType): void {
  // Modes without a row, such as Main, are passed over silently.
  const key = REPORTED[sceneType];
  if (key !== undefined) reportVisit(key);
}
