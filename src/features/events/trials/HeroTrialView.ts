/*
 * Lists the trials of the current period and starts the battle of the row whose button is pressed.
 * HeroTrialData supplies both the rows and the fetched flags; a row turns one Trial into two
 * icons, a hero name, the prizes and a page for its fetched state. The view refills the whole list
 * on FlushInfo, so rows watch nothing themselves. A press goes from the row straight to
 * BattleCtrl, without passing through the view.
 */
import { BattleCtrl } from '../../../battle/state/BattleCtrl';
import { SceneType } from '../../../core/enums/Battle';
import { ICON_TYPE } from '../../../core/enums/Icons';
import { HeroData } from '../../../core/model/HeroData';
import { heroName } from '../../../core/model/heroRows';
import { Item } from '../../../core/model/Item';
import { BaseItem } from '../../../ui/list/BaseItem';
import { EGLoader } from '../../../ui/res/EGLoader';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { CommonBoard4, waitForLight } from '../../../ui/widget/board/CommonBoard4';
import { UiButton } from '../../../uikit/UiButton';
import { UiList } from '../../../uikit/UiList';
import { UiText } from '../../../uikit/UiText';
import { eventScreen } from '../screen';
import { HeroTrialData, type Trial } from './HeroTrialData';

class HeroTrialItem extends BaseItem {
  override readonly viewNode = nodes({
    HeroIcon: EGLoader,
    CardIcon: EGLoader,
    NameShow: UiText,
    List: UiList,
    BtnGo: UiButton,
  });
  /**
   * The barrier of the trial now in this row, 0 until SetData has run. The click handler reads it
   * at the press, so a row that is given another trial starts the new one.
   */
  private stage = 0;

  override onConstruct(): void {
    super.onConstruct();
    this.viewNode.BtnGo.onClick(() => BattleCtrl.Inst().EnterBattle(this.stage, SceneType.Virtual));
  }

  override SetData(trial: Trial): void {
    super.SetData(trial);
    const { HeroIcon, CardIcon, NameShow, List } = this.viewNode;
    this.stage = trial.barrier_id;
    UH.SetIcon(HeroIcon, trial.hero_id, ICON_TYPE.HEROSBIG);
    UH.SetIcon(CardIcon, trial.res_id, ICON_TYPE.HERO_TRIAL);
    UH.SetText(NameShow, heroName(HeroData.Inst().GetHeroBaseCfg(trial.hero_id)));
    List.SetData(Item.DefaultCreateListItem(trial.win));
    // The flag becomes a page number: false is 0, true is 1. A seq that the server's list does not
    // reach counts as not fetched, so before any info has come the rows show page 0.
    this.setPage('TrialState', Number(HeroTrialData.Inst().IsFetch(trial.seq)));
  }
}

/** It is only hidden during a trial, so the player comes back to it. */
@BaseView.registView
export class HeroTrialView extends BaseView {
  override readonly viewRegcfg = eventScreen('HeroTrial');
  override readonly viewNode = nodes({ Board: CommonBoard4, TrialList: UiList, BtnClose: UiButton });
  override readonly extendsCfg = [{ ResName: 'TrialItem', ExtendsClass: HeroTrialItem }];

  override InitData(): void {
    this.viewNode.BtnClose.onClick(() => this.closeView());
    // Rows read their fetched flag only while they are filled, so new info has to set the list
    // again to turn a page.
    this.AddSmartDataCare(HeroTrialData.Inst().FlushData, () => this.InitUI(), 'FlushInfo');
  }

  override InitUI(): void {
    this.viewNode.TrialList.SetData(HeroTrialData.Inst().GetTrialList());
  }

  override DoOpenWaitHandle(): void {
    waitForLight(this, this.viewNode.Board);
  }
}
