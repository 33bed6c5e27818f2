import { RoundEnd } from '../../../battle/scene/RoundEnd';
import { BattleCtrl } from '../../../battle/state/BattleCtrl';
import { BattleData } from '../../../battle/state/BattleData';
import { BattleObjTag, BattleState } from '../../../battle/state/BattleEnums';
import { PauseReason } from '../../../battle/state/BattlePause';
import type { ArenaBattleScene } from './ArenaBattleScene';

/** Seconds of a fight. Some plants can hold a zombie off for ever. */
const TIME_LIMIT = 120;

/** An arena has one round. The side that clears it first wins, and the one whose base falls first loses. */
export class ArenaRoundEnd extends RoundEnd<ArenaBattleScene> {
  /** What happens to the other side within the same step comes too late. */
  override CheckGameState(): void {
    if (!this.scene.pause.holds(PauseReason.GameOver)) super.CheckGameState();
  }

  /** When time is up, the weaker base falls; of two equal ones, the one with fewer kills. */
  CheckTime(): void {
    const { battleInfo: own, report, tag } = this.scene;
    if (!report || report.totalTime < TIME_LIMIT || this.scene.pause.holds(PauseReason.GameOver)) return;
    const other = BattleData.Inst().GetBattleInfo(
      tag === BattleObjTag.Player ? BattleObjTag.Robot : BattleObjTag.Player,
    );
    if ((own.GetHP() - other.GetHP() || own.killCount - other.killCount) > 0) return;
    own.SetHP(0);
    this.CheckGameState();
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
