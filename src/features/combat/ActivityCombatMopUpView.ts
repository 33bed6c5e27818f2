/*
 * Asks how many times a level is to be swept and sends the request. The caller supplies the
 * dungeon, the level and the price of one sweep; the counter widget holds the chosen number, and
 * the view itself keeps no state.
 */
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { counter } from '../../ui/widget/counter';
import { UiButton } from '../../uikit/UiButton';
import { UiText } from '../../uikit/UiText';
import { ActivityCombatCtrl } from './ActivityCombatCtrl';
import { ActivityCombatData, DungeonType, sceneOf } from './ActivityCombatData';

export interface MopUpParam {
  readonly type: DungeonType;
  readonly level: number;
  /** Stamina for one sweep. */
  readonly consume: number;
}

/** Chooses how often a cleared level is swept. */
@BaseView.registView
export class ActivityCombatMopUpView extends BaseView {
  override readonly viewRegcfg = popup('ActivityCombatMopUp');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    Num: UiText,
    Consume: UiText,
    BtnMin: UiButton,
    BtnSub: UiButton,
    BtnAdd: UiButton,
    BtnMax: UiButton,
    BtnMopUp: UiButton,
  });

  override InitData({ type, level, consume }: MopUpParam): void {
    const { Board, Num, Consume, BtnMin, BtnSub, BtnAdd, BtnMax, BtnMopUp } = this.viewNode;
    const data = ActivityCombatData.Inst();
    // The data sets the upper limit for this level. Whenever the callback runs it reads the energy
    // again and shows it before and after: with 30 energy, a price of 5 and 3 sweeps, the text is
    // "30 → 15".
    const count = counter([BtnMin, BtnSub, BtnAdd, BtnMax], data.GetMopUpNum(type, level), (sweeps) => {
      const energy = data.GetEnergyNum();
      UH.SetText(Num, sweeps);
      UH.SetText(Consume, `${energy} → ${energy - sweeps * consume}`);
    });
    Board.SetData(new BoardData(this));

    BtnMopUp.onClick(() => {
      // count is a function, and calling it at the tap gives the number then chosen. The dungeon
      // type is turned into its scene, as the request is addressed by scene.
      ActivityCombatCtrl.Inst().SendGrowPassReward(sceneOf(type), level, count());
      this.closeView();
    });
  }
}
