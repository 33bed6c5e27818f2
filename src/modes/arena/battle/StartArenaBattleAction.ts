/*
 * Loads the platform and two copies of the arena scene, then joins them and sets both sides going.
 * The two loads run independently; each stores its result in RunningBattle and calls BindScene.
 * The ready getter yields a scene only when both results are in, and begin then places the sides,
 * hands them their waves and opens the HUD.
 */
import { LoadBattle, sceneOn } from '../../../battle/scene/LoadBattle';
import type { BaseBattleScene } from '../../../battle/state/BaseBattleScene';
import { START_ACTIONS } from '../../../battle/state/battleClasses';
import { BATTLE_ARENA_SCENE_PATH, BATTLE_PLATFORM_PATH } from '../../../battle/state/BattleConst';
import { BattleModel, BattleObjTag } from '../../../battle/state/BattleEnums';
import type { CfgWaves } from '../../../battle/state/rows';
import { RunningBattle } from '../../../battle/state/RunningBattle';
import { Views } from '../../../core/mod/Views';
import { CameraManager } from '../../../ui/view/CameraManager';
import { ArenaBattleScene, arenaSides } from './ArenaBattleScene';
import { BattlePlatform } from './BattlePlatform';

/** Begins an arena battle: the same scene twice, side by side on a platform. It is never saved. */
export class StartArenaBattleAction extends LoadBattle {
  /**
   * The opponent's info gets the same sceneType and sceneId, so that both sides name one stage.
   */
  protected override takeStage(): void {
    super.takeStage();
    const { robotBattleInfo } = RunningBattle.Inst().data;
    robotBattleInfo.sceneType = this.data.sceneType;
    robotBattleInfo.sceneId = this.data.sceneId;
  }

  /**
   * Asking for A is enough: B is made in the same callback, before BindScene is called.
   */
  protected get ready(): BaseBattleScene | undefined {
    const { battleScenePlatform, battleSceneArena_A } = RunningBattle.Inst();
    return battleScenePlatform && battleSceneArena_A;
  }

  /**
   * Either load may finish first, so both callbacks end with BindScene.
   */
  protected loadNodes(): void {
    const running = RunningBattle.Inst();
    this.load(BATTLE_PLATFORM_PATH, '战斗平台加载错误', (make) => {
      running.battleScenePlatform = make();
      this.BindScene();
    });
    this.load(BATTLE_ARENA_SCENE_PATH, '战斗场景加载', (make) => {
      running.battleSceneArena_A = sceneOn(make(), ArenaBattleScene);
      running.battleSceneArena_B = sceneOn(make(), ArenaBattleScene);
      // Must be set before the sides get their data, since the grid picks its line-up by the
      // scene's tag.
      running.battleSceneArena_B.tag = BattleObjTag.Robot;
      Views.Inst().CloseView('MainMenu');
      this.BindScene();
    });
  }

  /**
   * Both sides get the same waves object, so the single scene passed in is not needed. They are
   * put on the platform and sized before SetData sets them to work.
   */
  protected begin(_player: BaseBattleScene, waves: CfgWaves): void {
    const platform = RunningBattle.Inst().battleScenePlatform?.get(BattlePlatform);
    if (!platform) throw new Error('The template of the platform has none.');
    CameraManager.Inst().canvas.addChild(platform.node, 0);
    const sides = arenaSides();
    platform.SetSides(sides);
    for (const side of sides) side.SetData(waves);
    Views.Inst().OpenView('BattleArenaView');
  }
}

// Runs on import, so this module has to be loaded before an arena battle can be started.
START_ACTIONS.set(BattleModel.Arena, StartArenaBattleAction);
