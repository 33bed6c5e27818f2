import { ICON_TYPE } from '../../core/enums/Icons';
import { Item, type ItemRecord } from '../../core/model/Item';
import { UiComponent } from '../../uikit/UiComponent';
import { UiGroup } from '../../uikit/UiGroup';
import { UiText } from '../../uikit/UiText';
import { BaseItem } from '../list/BaseItem';
import { EGLoader } from '../res/EGLoader';
import { isHeroPiece, showQuality } from '../res/itemIcon';
import { UH } from '../res/UIHelper';
import { BaseView } from '../view/BaseView';
import { nodes } from '../view/nodes';
import { bubble } from '../view/popup';

export interface MainTaskRewardParam {
  /** The bubble's upper left corner, on the screen. */
  x: number;
  y: number;
  /** One or two; further ones are not shown. */
  rewards: readonly ItemRecord[];
}

/** From the bubble's edge to its first cell, when it has two and when it has one. */
const FIRST_OF_TWO = 17;
const ONLY_ONE = 71;

/** One of the things in a chest. */
export class MainTaskRewardViewRewardItem extends BaseItem {
  override readonly viewNode = nodes({ QuaIcon: EGLoader, Icon: EGLoader, NumShow: UiText });

  override SetData(reward: ItemRecord): void {
    super.SetData(reward);
    const { QuaIcon, Icon, NumShow } = this.viewNode;
    const id = reward.item_id ?? 0;
    const isPiece = isHeroPiece(id);
    showQuality(QuaIcon, Item.GetColor(id));
    Icon.setScale(isPiece ? 0.8 : 1);
    UH.SetIcon(Icon, Item.GetIconId(id), isPiece ? ICON_TYPE.ROLE : ICON_TYPE.ITEM);
    UH.SetText(NumShow, reward.num);
  }
}

/** Shows what a chest holds that cannot be opened yet. */
@BaseView.registView
export class MainTaskRewardView extends BaseView {
  override readonly viewRegcfg = bubble('MainTaskReward');
  override readonly viewNode = nodes({
    GpReward: UiGroup,
    BtnClose: UiComponent,
    TitleShow: UiText,
    RewardShow1: MainTaskRewardViewRewardItem,
    RewardShow2: MainTaskRewardViewRewardItem,
  });
  override readonly extendsCfg = [{ ResName: 'ItemReward', ExtendsClass: MainTaskRewardViewRewardItem }];

  override InitData({ x, y, rewards }: MainTaskRewardParam): void {
    const { GpReward, BtnClose, RewardShow1, RewardShow2 } = this.viewNode;
    BtnClose.onClick(() => this.closeView());
    const at = this.view.fromRoot(x, y);
    GpReward.setPosition(at.x, at.y);
    const [first, second] = rewards;
    if (first) RewardShow1.SetData(first);
    if (second) RewardShow2.SetData(second);
    RewardShow1.x = at.x + (second ? FIRST_OF_TWO : ONLY_ONE);
    RewardShow2.visible = second !== undefined;
  }
}
