/*
 * Loads the defence scene, keeps it in RunningBattle, where ready finds it, and then fills and
 * shows it in begin. Importing the module is enough to register the action for the Defense model.
 */
import { LoadBattle, sceneOn } from '../../battle/scene/LoadBattle';
import type { BaseBattleScene } from '../../battle/state/BaseBattleScene';
import { START_ACTIONS } from '../../battle/state/battleClasses';
import { BATTLE_DEF_SCENE_PATH } from '../../battle/state/BattleConst';
import { BattleModel } from '../../battle/state/BattleEnums';
import type { CfgWaves } from '../../battle/state/rows';
import { RunningBattle } from '../../battle/state/RunningBattle';
import { Views } from '../../core/mod/Views';
import { PackageData } from '../../core/start/PackageData';
import { CameraManager } from '../../ui/view/CameraManager';
import { DefBattleScene } from './DefBattleScene';

/** Begins the tower defence. */
export class StartDefBattleAction extends LoadBattle {
  protected get ready(): BaseBattleScene | undefined {
    return RunningBattle.Inst().battleSceneDef;
  }

  protected loadNodes(): void {
    this.load(BATTLE_DEF_SCENE_PATH, '战斗场景加载', (make) => {
      // Stored before BindScene is called, because ready has no other source for the scene.
      RunningBattle.Inst().battleSceneDef = sceneOn(make(), DefBattleScene);
      Views.Inst().CloseView('MainMenu');
      this.BindScene();
    });
  }

  protected begin(scene: BaseBattleScene, waves: CfgWaves): void {
    CameraManager.Inst().canvas.addChild(scene.node, 0);
    // The waves and the saved state go in before BattleDefView opens, so the view finds a scene
    // that already has its data.
    scene.SetData(waves, this.data.saveData);
    Views.Inst().OpenView('BattleDefView');
    if (PackageData.Inst().getIsDebug()) Views.Inst().OpenView('BattleDebugView');
  }
}

START_ACTIONS.set(BattleModel.Defense, StartDefBattleAction);
