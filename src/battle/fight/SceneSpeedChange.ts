/*
 * Copies the battle's time scale onto a rig when the component is enabled and again at each speed
 * event; between those moments the rig keeps the last value written.
 */
import { EventCtrl } from '../../core/base/EventCtrl';
import { Component } from '../../engine/Component';
import type { Node } from '../../engine/Node';
import { Rig } from '../../engine/rig/Rig';
import { registerComponent } from '../../engine/Templates';
import { BattleData } from '../state/BattleData';
import { BattleEventType } from '../state/BattleEvents';
import { RunningBattle } from '../state/RunningBattle';

/** Lets a skeletal animation keep pace with the battle; elsewhere it plays as it is. */
export class SceneSpeedChange extends Component {
  static readonly nodes: readonly string[] = ['skeleton'];

  /** Carries the animation. */
  skeleton: Node | undefined;

  /**
   * Reads the speed at once, since it may have changed while nothing was listening.
   */
  override onEnable(): void {
    this.FlushSpeed();
    EventCtrl.Inst().on(BattleEventType.Speed, this.FlushSpeed, this);
  }

  override onDisable(): void {
    EventCtrl.Inst().off(BattleEventType.Speed, this.FlushSpeed, this);
  }

  private FlushSpeed(): void {
    const rig = this.skeleton?.get(Rig);
    if (!rig) return;
    // With a scene and a global scale of 2 the rig gets 2; without one it gets 1, which also
    // clears a battle speed set earlier.
    const isInBattle = RunningBattle.Inst().GetBattleScene() !== undefined;
    rig.timeScale = isInBattle ? BattleData.Inst().GetBattleInfo().globalTimeScale : 1;
  }
}

registerComponent('SceneSpeedChange', SceneSpeedChange);
