import { SceneEffect } from '../../battle/fight/SceneEffect';
import { RoundEnd } from '../../battle/scene/RoundEnd';
import { BattleCtrl } from '../../battle/state/BattleCtrl';
import { BattleState } from '../../battle/state/BattleEnums';
import { PauseReason } from '../../battle/state/BattlePause';
import type { DefBattleScene } from './DefBattleScene';

/** Seconds until the last shots are gone. */
const SETTLE = 0.2;

/** After a round of the tower defence the heroes stay on their pots; after a stage they go back to the list. */
export class DefRoundEnd extends RoundEnd<DefBattleScene> {
  protected ended(): void {
    const { scene } = this;
    // The last kill may have brought an offer: its pick belongs into the save.
    scene.after(SETTLE, () => scene.whenThawed(() => this.next()));
  }

  private next(): void {
    const { scene } = this;
    const { dataModel } = scene;
    this.leaveFight();
    if (dataModel.curStage.IsEnd()) {
      this.passStage(() => (dataModel.IsEnd() ? this.finish() : this.nextStage()));
      return;
    }
    scene.battleInfo.roundProgerss += 1;
    scene.PlayRound();
    BattleCtrl.Inst().SaveBattleDef();
  }

  private nextStage(): void {
    const { scene } = this;
    scene.battleInfo.roundProgerss += 1;
    scene.battleInfo.SetBattleState(BattleState.SanXiao);
    SceneEffect.Inst().PlayLoadScene(
      () => {
        // The player may have left while the screen was being covered.
        if (!scene.isValid) return;
        scene.RemoveAllHero();
        scene.PlayStage();
        scene.pause.release(PauseReason.StageEnd);
      },
      () => !scene.isValid || scene.isLoaded,
    );
  }
}
