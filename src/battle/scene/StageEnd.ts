import { SceneEffect } from '../fight/SceneEffect';
import { BattleCtrl } from '../state/BattleCtrl';
import { BattleData } from '../state/BattleData';
import { BattleState, OfferType } from '../state/BattleEnums';
import { PauseReason } from '../state/BattlePause';
import { RandomSkillListAction } from '../state/RandomSkillListAction';
import type { BattleScene } from './BattleScene';

/** Seconds for the pieces that stay behind to vanish. */
const LEAVE = 1;

/** The end of a garden: the battle is won, or the strongest heroes go on to the next one. */
export class StageEnd {
  /** An entry has been offered; the way on begins when the board has come to rest. */
  isStageEndCallback = false;

  constructor(private readonly scene: BattleScene) {}

  Start(): void {
    const { roundEnd, dataModel } = this.scene;
    roundEnd.passStage(() => (dataModel.IsEnd() ? roundEnd.finish() : this.offer()));
  }

  StageEndCallback(): void {
    if (!this.isStageEndCallback) return;
    this.isStageEndCallback = false;
    const { scene } = this;
    const { board, dynamic } = scene;
    for (const hero of board.SetInHeroPos()) hero.Die(() => board.RemoveHero(hero));
    scene.after(LEAVE, () =>
      board.SortHerosAnimation(() => {
        dynamic.quickDownloadFalg = false;
        SceneEffect.Inst().PlayLoadScene(
          () => this.nextStage(),
          () => !scene.isValid || scene.isLoaded,
        );
      }),
    );
  }

  private nextStage(): void {
    const { scene } = this;
    // The player may have left while the screen was being covered.
    if (!scene.isValid) return;
    scene.board.RemoveAllHero();
    scene.battleInfo.freeBoxTimes = 0;
    BattleData.Inst().otherInfo.freeSkill = undefined;
    scene.PlayStage();
  }

  private offer(): void {
    const { scene } = this;
    const { battleInfo } = scene;
    const { stage } = scene.data;
    battleInfo.roundProgerss += 1;
    const group = stage[battleInfo.GetSceneStageIndex() - 1]?.win_entry_id ?? 0;
    // First, since one of the entries is drawn only on the way into another garden.
    this.isStageEndCallback = true;
    const list = BattleData.Inst().RandomSkillList([0, 0, 0], group);
    scene._isCanCtrl = false;
    battleInfo.SetBattleState(BattleState.SanXiao);
    BattleCtrl.Inst().PushAction(RandomSkillListAction.Create(list, OfferType.Stage));
    scene.pause.release(PauseReason.StageEnd);
    // Nobody will pick anything and let the battle go on.
    if (list.length === 0) scene.board.MendMapCell();
  }
}
