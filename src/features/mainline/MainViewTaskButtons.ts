import { ICON_TYPE } from '../../core/enums/Icons';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { BaseItemGB } from '../../ui/list/BaseItem';
import { ChestButton } from '../../ui/quest/ChestButton';
import { EGLoader } from '../../ui/res/EGLoader';
import { ResPath } from '../../ui/res/ResPath';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { TrafficPermitData } from '../passes/battlePass/TrafficPermitData';

/** A box that a round of the stage opens. */
export class MainViewTaskRewardButton2 extends ChestButton {
  protected override readonly closed = 'Main/LiHe';
  protected override readonly open = 'Main/LiHeKai';
}

/** The battle pass, with the hero of its season. */
export class MainViewTaskRewardButton1 extends BaseItemGB {
  override readonly viewNode = nodes({ Icon: EGLoader, Icon2: EGLoader, SpineShow: UISpineShow });

  FlushIcon(): void {
    const hero = TrafficPermitData.Inst().GetHeroSmallIcon();
    for (const loader of [this.viewNode.Icon, this.viewNode.Icon2]) UH.SetIcon(loader, hero, ICON_TYPE.HEROSMALL);
  }

  /** Something of the pass waits for the player. */
  FlushRed(count: number): void {
    const { SpineShow } = this.viewNode;
    SpineShow.visible = count > 0;
    if (count > 0) SpineShow.LoadSpine(ResPath.Spine('shoujijiangli/shoujijiangli'));
  }
}
