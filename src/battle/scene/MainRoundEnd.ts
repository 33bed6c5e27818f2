import { SceneType } from '../../core/enums/Battle';
import { ConstValue } from '../../core/enums/ConstValue';
import { Outside } from '../../core/model/Outside';
import type { HeroObj } from '../board/HeroObj';
import { BattleCtrl } from '../state/BattleCtrl';
import { BattleData } from '../state/BattleData';
import { HeroObjBuffType } from '../state/BattleEnums';
import type { BattleScene } from './BattleScene';
import { RoundEnd } from './RoundEnd';

/** The stage whose first round ends with a tip for new players. */
const FIRST_STAGE = 1;

/** After a round of the match-3 battle the view returns to the board. */
export class MainRoundEnd extends RoundEnd<BattleScene> {
  private readonly doomed = new Set<HeroObj>();

  /** Ends all skills; then the pieces go that a boss has doomed, although their buffs are cleared by that time. */
  cleanKillByBossHero(): void {
    const { doomed } = this;
    const { board, dynamic } = this.scene;
    for (const hero of board.all((one) => one.HasBuff(HeroObjBuffType.WaitDie))) doomed.add(hero);
    dynamic.StopAllSkill(() => {
      for (const hero of doomed) board.RemoveHero(hero);
      doomed.clear();
    });
  }

  protected override stopSkills(): void {
    this.cleanKillByBossHero();
  }

  protected ended(): void {
    const { battleInfo, fight } = this.scene;
    if (BattleData.Inst().IsGuideBattle()) {
      const event = ConstValue.BehaveTypeToGuideBattle[battleInfo.GetSceneRoundIndex()];
      if (event) Outside.Inst().Behaveious(event);
    }
    fight.EndFightAnimation(() => this.next());
  }

  private next(): void {
    const { scene } = this;
    const { battleInfo, dynamic, board } = scene;
    const data = BattleData.Inst();
    this.leaveFight();
    const isFirst = battleInfo.sceneType === SceneType.Main && battleInfo.sceneId === FIRST_STAGE;
    if (isFirst && !data.otherInfo.newPlayerTip) data.otherInfo.newPlayerTip = true;
    scene.bossColumns.ClearBossRange();
    if (scene.dataModel.curStage.IsEnd()) {
      scene.stageEnd.Start();
      return;
    }
    battleInfo.roundProgerss += 1;
    dynamic.StopAllSkill();
    scene.PlayRound();
    data.AddRountTip(data.GetViewRountInfo());
    BattleCtrl.Inst().SaveBattle();
    // Bosses leave holes and entries make lines; whoever takes the battle up again finds them filled and merged, too.
    board.MendMapCell();
  }
}
