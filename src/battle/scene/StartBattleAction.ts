/*
 * Supplies the steps that `LoadBattle` leaves open for the match-3 battle: it loads the scene's
 * template, offers the scene through `ready` and opens the HUD in `begin`. The waves load at the
 * same time, and `BindScene` is called from both sides; whichever comes last starts the battle.
 */
import { LoginData } from '../../core/login/LoginData';
import { Views } from '../../core/mod/Views';
import { PackageData } from '../../core/start/PackageData';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { CameraManager } from '../../ui/view/CameraManager';
import type { BaseBattleScene } from '../state/BaseBattleScene';
import { START_ACTIONS } from '../state/battleClasses';
import { BATTLE_SCENE_PATH } from '../state/BattleConst';
import { BattleModel } from '../state/BattleEnums';
import type { CfgWaves } from '../state/rows';
import { RunningBattle } from '../state/RunningBattle';
import { BattleScene } from './BattleScene';
import { LoadBattle, sceneOn } from './LoadBattle';

/** Begins the match-3 battle. */
export class StartBattleAction extends LoadBattle {
  override Execute(): void {
    super.Execute();
    for (const name of [AudioTag.SanXiao, AudioTag.SiXiao, AudioTag.WuXiao]) AudioManager.Inst().PreloadClip(name);
  }

  protected get ready(): BaseBattleScene | undefined {
    return RunningBattle.Inst().battleScene;
  }

  protected loadNodes(): void {
    this.load(BATTLE_SCENE_PATH, '战斗场景加载', (make) => {
      // Stored before `BindScene`, because `ready` reads it from there. If the waves are still
      // missing, that call does nothing and their own callback binds later.
      RunningBattle.Inst().battleScene = sceneOn(make(), BattleScene);
      Views.Inst().CloseView('MainMenu');
      this.BindScene();
    });
  }

  protected begin(scene: BaseBattleScene, waves: CfgWaves): void {
    CameraManager.Inst().canvas.addChild(scene.node, 0);
    scene.SetData(waves, this.data.saveData);
    const views = Views.Inst();
    views.OpenView('BattleView');
    if ((PackageData.Inst().getIsDebug() || LoginData.IsWhite()) && views.IsOpen('TopLayerView'))
      views.OpenView('BattleDebugView');
  }
}

// Runs on import: the normal mode finds its action only once this module has been loaded.
START_ACTIONS.set(BattleModel.Normal, StartBattleAction);
