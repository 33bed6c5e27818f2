import type { MonsterObj } from './MonsterObj';
import { SceneEffect } from './SceneEffect';
import type { SceneEffectCfg } from './SceneEffectConfig';

/** What flies off a monster that is hit. Call it before the damage: the dead have no place. */
export function splash(effect: SceneEffectCfg, monster: MonsterObj): void {
  SceneEffect.Inst().Play(effect, monster.scene.node, monster.centerWorldPos, undefined, undefined, monster.tag);
}
