/*
 * Puts the day's challenge in a window: the shared panel, the heroes of the day and the button
 * that starts the battle. The panel, `MainViewChallenge`, looks after itself, so this class deals
 * only with the heroes and the start. Both read the same `MainFBData`.
 */
import { BattleCtrl } from '../../battle/state/BattleCtrl';
import { SceneType } from '../../core/enums/Battle';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { HeroCell } from '../../ui/widget/cell/HeroCell';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { MainFBData } from '../mainline/MainFBData';
import { MainViewChallenge, MainViewChallengeAttrItem, MainViewChallengeRewardButton } from './MainViewChallenge';

/** Today's challenge as a window; the home screen's second page shows the same. */
@BaseView.registView
export class EverydayChallengeView extends BaseView {
  override readonly viewRegcfg = popup('EverydayChallenge');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    Content: MainViewChallenge,
    HeroList: UiList,
    BtnStart: UiButton,
  });
  /**
   * Besides the panel itself, the parts nested in it are paired with their classes here.
   */
  override readonly extendsCfg = [
    { ResName: 'Challenge', ExtendsClass: MainViewChallenge },
    { ResName: 'ButtonChallengeReward', ExtendsClass: MainViewChallengeRewardButton },
    { ResName: 'ItemChallengeAttr', ExtendsClass: MainViewChallengeAttrItem },
  ];

  override InitData(): void {
    const data = MainFBData.Inst();
    this.viewNode.Board.SetData(new BoardData(this));
    this.viewNode.BtnStart.onClick(() => {
      // Read at the tap and not when the window opens, so the battle belongs to the boss that is
      // current by then. Without a boss the tap does nothing.
      const boss = data.CfgDailyChallengeDataChallengeBossInfo();
      if (boss) BattleCtrl.Inst().EnterBattle(boss.barrier_id, SceneType.DayChallenge);
    });
    // Only the hero list is redrawn from here; the panel registers its own care for the same key.
    this.AddSmartDataCare(data.FlushData, () => this.InitUI(), 'FlushDailyChallengeInfo');
  }

  override InitUI(): void {
    const { HeroList } = this.viewNode;
    HeroList.SetData(MainFBData.Inst().GetDailyChallengeHeroList());
    // Comes after `SetData`, since it goes through the cells that the list holds for the new
    // heroes.
    for (const cell of HeroList.items) if (cell instanceof HeroCell) cell.LendShow();
  }
}
