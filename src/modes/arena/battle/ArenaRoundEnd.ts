import { RoundEnd } from '../../../battle/scene/RoundEnd';
import { BattleCtrl } from '../../../battle/state/BattleCtrl';
import { BattleObjTag, BattleState } from '../../../battle/state/BattleEnums';
import { PauseReason } from '../../../battle/state/BattlePause';
import type { ArenaBattleScene } from './ArenaBattleScene';

/** An arena has one round. The side that clears it first wins, and the one whose base falls first loses. */
export class ArenaRoundEnd extends RoundEnd<ArenaBattleScene> {
  /** What happens to the other side within the same step comes too late. */
  override CheckGameState(): void {
    if (!this.scene.pause.holds(PauseReason.GameOver)) super.CheckGameState();
  }

  protected override gain(): void {
    this.scene.battleInfo.killCount += 1;
  }

  protected ended(): void {
    const { pause, tag } = this.scene;
    pause.hold(PauseReason.GameOver);
    const state = tag === BattleObjTag.Player ? BattleState.Win : BattleState.Fail;
    this.passStage(() => this.finish(state), BattleCtrl.Inst().battleScenePlatform);
  }
}
