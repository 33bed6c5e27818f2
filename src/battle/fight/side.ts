import type { BaseBattleScene } from '../state/BaseBattleScene';
import { BattleObjTag } from '../state/BattleEnums';
import { RunningBattle } from '../state/RunningBattle';

/** The scene of a side. Whatever stands on the battlefield has one. */
export function sceneOf(tag = BattleObjTag.Player): BaseBattleScene {
  const scene = RunningBattle.Inst().GetBattleScene(tag);
  if (!scene) throw new Error('No battle runs.');
  return scene;
}
