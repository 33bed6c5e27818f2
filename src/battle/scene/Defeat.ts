import { EventCtrl } from '../../core/base/EventCtrl';
import { Views } from '../../core/mod/Views';
import { tween } from '../../engine/Tween';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { ResPath } from '../../ui/res/ResPath';
import { SceneEffect } from '../fight/SceneEffect';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import { BattleCtrl } from '../state/BattleCtrl';
import { BattleObjTag, BattleState } from '../state/BattleEnums';
import { BattleEventType } from '../state/BattleEvents';
import { PauseReason } from '../state/BattlePause';
import type { FightScene } from './FightScene';

/** The view moves down to the base: pixels and seconds; then the ruins are shown so long. */
const LOOK_DOWN = 400;
const LOOK_TIME = 2;
const RUINS = 2;

/** A side's base has fallen for good. */
export class Defeat {
  /** The battle is over for this side; nothing can change that any more. */
  decided = false;

  /** @param looksDown the view first moves to the base, which lies at the screen's edge. */
  constructor(
    private readonly scene: FightScene,
    private readonly looksDown = true,
  ) {}

  FailFightAnimation(done?: () => void): void {
    if (this.decided) return;
    this.decided = true;
    const { node, pause } = this.scene;
    EventCtrl.Inst().emit(BattleEventType.GameOver, false);
    Views.Inst().CloseView('BattleHarmInfoView');
    pause.hold(PauseReason.GameOver);
    if (!this.looksDown) {
      this.fall(done);
      return;
    }
    // The battle's own pause must not hold it.
    tween({
      from: 0,
      to: LOOK_DOWN,
      time: LOOK_TIME,
      ease: 'quadOut',
      onUpdate: (y) => (node.y = y),
      while: () => node.isValid,
      onDone: () => this.fall(done),
    });
  }

  private fall(done: (() => void) | undefined): void {
    const { scene } = this;
    const player = scene.playerBattleInfo;
    this.showRuins();
    scene.after(RUINS, () => {
      player.SetBattleState(scene.tag === BattleObjTag.Player ? BattleState.Fail : BattleState.Win);
      BattleCtrl.Inst().FightEnd(player.sceneType);
    });
    done?.();
  }

  private showRuins(): void {
    const { dynamic, battleBG, node } = this.scene;
    AudioManager.Inst().Play(AudioTag.ChengBaoBaoZha);
    const at = { x: battleBG.BottomImg.worldX, y: battleBG.BottomImg.worldY - 100 };
    SceneEffect.Inst().Play(SceneEffectConfig.FailEffect, node, at, () => battleBG.SetFailImg());
    dynamic.LoadEffect(SceneEffectConfig.FailEffect2.path, node, at);
    const last = battleBG.data?.defeat_id;
    if (last) dynamic.LoadEffect(ResPath.UIEffect(last), node, at);
  }
}
