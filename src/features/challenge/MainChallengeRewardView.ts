/*
 * Shows what a mission asks and what it gives, in a bubble at the place that the opener passes in.
 * Text and rewards both come as parameters, so the bubble stays as it was opened even if the day's
 * data changes. The reward cells are borrowed from the task reward view.
 */
import { UH } from '../../ui/res/UIHelper';
import { type MainTaskRewardParam, MainTaskRewardViewRewardItem } from '../../ui/reward/MainTaskRewardView';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { bubble } from '../../ui/view/popup';
import { UiComponent } from '../../uikit/UiComponent';
import { UiGroup } from '../../uikit/UiGroup';
import { UiList } from '../../uikit/UiList';
import { UiText } from '../../uikit/UiText';

/**
 * The row shows this many rewards at most.
 */
const SHOWN = 2;

/** Explains a mission of the day, and what it brings. */
@BaseView.registView
export class MainChallengeRewardView extends BaseView {
  override readonly viewRegcfg = bubble('MainChallengeReward');
  override readonly viewNode = nodes({ BtnClose: UiComponent, GpReward: UiGroup, TitleShow: UiText, List: UiList });
  override readonly extendsCfg = [{ ResName: 'ItemReward', ExtendsClass: MainTaskRewardViewRewardItem }];

  override InitData({ x, y, text, rewards }: MainTaskRewardParam & { text: string }): void {
    const { BtnClose, GpReward, TitleShow, List } = this.viewNode;
    BtnClose.onClick(() => this.closeView());
    // `x` and `y` are root coordinates; the group is placed in the view's own.
    const at = this.view.fromRoot(x, y);
    GpReward.setPosition(at.x, at.y);
    UH.SetText(TitleShow, text);
    // Of three rewards the first two are shown. `slice` makes a new array, so the opener's list
    // keeps its length.
    List.SetData(rewards.slice(0, SHOWN));
  }
}
