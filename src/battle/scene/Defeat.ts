import { EventCtrl } from '../../core/base/EventCtrl';
import { Views } from '../../core/mod/Views';
import { tween } from '../../engine/Tween';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { ResPath } from '../../ui/res/ResPath';
import { ViewManager } from '../../ui/view/ViewManager';
import { DEFAULT_HP } from '../state/BattleConst';
import { BattleCtrl } from '../state/BattleCtrl';
import { BattleState } from '../state/BattleEnums';
import { BattleEventType } from '../state/BattleEvents';
import type { BattleScene } from './BattleScene';
import { SceneEffect } from '../fight/SceneEffect';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';

/** After a revival in every so many rounds, that round is played again. */
const AGAIN = 10;
/** The view moves down to the base: pixels and seconds; then the ruins are shown so long. */
const LOOK_DOWN = 400;
const LOOK_TIME = 2;
const RUINS = 2;

/** The base has fallen: for good, or until it is revived. */
export class Defeat {
  /** The battle is lost; nothing can change that any more. */
  decided = false;

  constructor(private readonly scene: BattleScene) {}

  FailFightAnimation(done?: () => void): void {
    const { scene } = this;
    if (this.decided) return;
    this.decided = true;
    const { node } = scene;
    EventCtrl.Inst().emit(BattleEventType.GameOver, false);
    ViewManager.Inst().ShowView('BattleView', false);
    Views.Inst().CloseView('BattleHarmInfoView');
    EventCtrl.Inst().emit(BattleEventType.Pause, true);
    // The battle's own pause must not hold it.
    tween({
      from: 0,
      to: LOOK_DOWN,
      time: LOOK_TIME,
      ease: 'quadOut',
      onUpdate: (y) => (node.y = y),
      while: () => node.isValid,
      onDone: () => {
        this.showRuins();
        scene.after(RUINS, () => {
          scene.battleInfo.SetBattleState(BattleState.Fail);
          BattleCtrl.Inst().FightEnd(scene.battleInfo.sceneType);
        });
        done?.();
      },
    });
  }

  /** Gives the base health and ends the round. */
  Resurgence(hp = DEFAULT_HP): void {
    const { battleInfo, board, waves, roundEnd } = this.scene;
    if (this.decided) return;
    battleInfo.SetHP(hp);
    this.DieAll();
    waves.Clear();
    roundEnd.cleanKillByBossHero();
    if (battleInfo.roundProgerss > 0 && battleInfo.roundProgerss % AGAIN === 0) {
      // The end of the round adds both again.
      battleInfo.SetSceneRoundIndex(battleInfo.GetSceneRoundIndex() - 1);
      battleInfo.roundProgerss -= 1;
    }
    // The experience of so many monsters may have brought an offer: the battle then waits for its pick.
    if (!battleInfo.skillSelectList?.length) EventCtrl.Inst().emit(BattleEventType.Pause, false);
    board.MendMapCell();
  }

  DieAll(): void {
    this.scene.dynamic.DieMonster();
  }

  private showRuins(): void {
    const { dynamic, battleBG, node } = this.scene;
    AudioManager.Inst().Play(AudioTag.ChengBaoBaoZha);
    const { x, y } = battleBG.GetBottomPos();
    const at = { x, y: y - 100 };
    SceneEffect.Inst().Play(SceneEffectConfig.FailEffect, undefined, at, () => battleBG.SetFailImg());
    dynamic.LoadEffect(SceneEffectConfig.FailEffect2.path, node, at);
    const last = battleBG.data?.defeat_id;
    if (last) dynamic.LoadEffect(ResPath.UIEffect(last), node, at);
  }
}
