import { Singleton } from '../../core/base/Singleton';
import { guard } from '../../engine/Errors';
import type { Node } from '../../engine/Node';
import type { BaseBattleScene } from './BaseBattleScene';
import type { BattleAction } from './BattleAction';
import type { BattleData } from './BattleData';
import { BattleModel, BattleObjTag } from './BattleEnums';

/**
 * The scenes and the actions of the battle that runs. `BattleCtrl` offers them to everybody; the state's own files,
 * which the controller is made of, come here.
 */
export class RunningBattle extends Singleton {
  /** Both sides and the tables; it puts itself here. */
  data!: BattleData;
  battleModel: BattleModel | undefined;
  battleScene: BaseBattleScene | undefined;
  battleSceneDef: BaseBattleScene | undefined;
  /** The player's side of an arena, then the other one, and what holds both. */
  battleSceneArena_A: BaseBattleScene | undefined;
  battleSceneArena_B: BaseBattleScene | undefined;
  battleScenePlatform: Node | undefined;

  headAction: BattleAction | undefined;
  endAction: BattleAction | undefined;
  curAction: BattleAction | undefined;

  private lastMonsterId = 0;

  /** Monsters are numbered through both sides of a battle. */
  nextMonsterId(): number {
    return ++this.lastMonsterId;
  }

  GetBattleScene(tag = BattleObjTag.Player): BaseBattleScene | undefined {
    if (this.battleModel === BattleModel.Defense) return this.battleSceneDef;
    if (this.battleModel !== BattleModel.Arena) return this.battleScene;
    return tag === BattleObjTag.Player ? this.battleSceneArena_A : this.battleSceneArena_B;
  }

  StartAction(action: BattleAction): void {
    this.headAction = this.endAction = action;
    this.ExecuteAction(action);
  }

  /** Runs when the actions before it are done; at once while the last one runs or has run. */
  PushAction(action: BattleAction): void {
    const { endAction } = this;
    const now = this.curAction === endAction;
    if (endAction) endAction.nextAction = action;
    else this.headAction = action;
    this.endAction = action;
    if (now) this.ExecuteAction(action);
  }

  ExecuteAction(action: BattleAction): void {
    // Pushed from within the one before, it has run by the time that one is done.
    if (action.started) return;
    action.started = true;
    this.curAction = action;
    action.Execute();
  }

  /** Ends every scene and forgets the actions. */
  clear(): void {
    const scenes = [this.battleScene, this.battleSceneDef, this.battleSceneArena_A, this.battleSceneArena_B];
    for (const scene of scenes) {
      if (!scene) continue;
      // A scene that fails to clean up must not keep the player in the battle.
      guard((one) => one.Delete(), scene);
      scene.node.destroy();
    }
    this.battleScenePlatform?.destroy();
    this.battleScene = undefined;
    this.battleSceneDef = undefined;
    this.battleSceneArena_A = undefined;
    this.battleSceneArena_B = undefined;
    this.battleScenePlatform = undefined;
    this.headAction = undefined;
    this.endAction = undefined;
    this.curAction = undefined;
    this.battleModel = undefined;
    this.lastMonsterId = 0;
  }
}
