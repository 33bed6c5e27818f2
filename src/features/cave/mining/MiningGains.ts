/*
 * Shows what digging brings: the next goal by depth, and the tip and icons that appear when a cell
 * yields something. The label stays in the layout and is refilled, while tip and icons are made
 * for a single use and dispose of themselves when their motion ends.
 */
import { PB_ItemData } from '#proto';
import type { Vec } from '../../../engine/geometry';
import { BaseItem } from '../../../ui/list/BaseItem';
import { EGLoader } from '../../../ui/res/EGLoader';
import { setItemIcon } from '../../../ui/res/itemIcon';
import { UH } from '../../../ui/res/UIHelper';
import { glide } from '../../../ui/view/motion';
import { nodes } from '../../../ui/view/nodes';
import { UiText } from '../../../uikit/UiText';
import type { DepthRewardRow } from './MiningData';

/** The next depth that gives a reward. */
export class MiningRewardLabel extends BaseItem {
  override readonly viewNode = nodes({ Icon: EGLoader, Depth: UiText });

  override SetData(goal: DepthRewardRow | undefined): void {
    super.SetData(goal);
    this.visible = goal !== undefined;
    if (!goal) return;
    UH.SetText(this.viewNode.Depth, `${goal.meters} m`);
    // Only the first item of the reward is pictured, even if the row lists more.
    setItemIcon(this.viewNode.Icon, goal.reward[0]?.item_id ?? 0);
  }
}

/** What a cell held, rising from where it was. */
export class MiningGetShowTip extends BaseItem {
  override readonly viewNode = nodes({ Icon: EGLoader, Num: UiText });

  /**
   * The point is in the coordinates of the parent. Nobody has to keep the tip, as the end of
   * `move` removes it.
   */
  Play({ itemId, num }: PB_ItemData, { x, y }: Vec): void {
    setItemIcon(this.viewNode.Icon, itemId);
    UH.SetText(this.viewNode.Num, `+${num}`);
    this.setPosition(x, y);
    this.getTransition('move')?.play(() => this.dispose());
  }
}

/** One of the icons that fly from a cell to their counter. */
export class MiningIconFly extends BaseItem {
  override readonly viewNode = nodes({ Icon: EGLoader });

  /**
   * Both points belong to the parent's coordinates. The flight takes one second, however far the
   * counter is.
   */
  Play(itemId: number, from: Vec, to: Vec): void {
    setItemIcon(this.viewNode.Icon, itemId);
    this.setPosition(from.x, from.y);
    glide(this, to, 1, () => this.dispose());
  }
}
