/*
 * Shows a strip of days and lets its bar run on by one day. The outer item sets the goal's label
 * and hands its tip to the progress part, which first puts the bar at the old place and then moves
 * it. SetData has to come before ShowMove, which reckons with the tip kept from it.
 */
import { BaseItem } from '../../ui/list/BaseItem';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiProgressBar } from '../../uikit/UiProgressBar';
import { UiText } from '../../uikit/UiText';
import { BattleData } from '../state/BattleData';
import type { RoundTip } from '../state/BattleOtherInfo';
import { dayName } from './BattleRountItem';

/** The days around the present one, and the way that leads through them. */
export class BattleRountProgressItem extends BaseItem {
  override readonly viewNode = nodes({ Bar: UiProgressBar, List: UiList });
  private tip: RoundTip | undefined;

  override SetData(tip: RoundTip): void {
    super.SetData(tip);
    this.tip = tip;
    this.viewNode.List.SetData(tip.RoundList);
    this.viewNode.Bar.value = this.share(tip.targetIndex);
  }

  /** The bar goes on to the present day. */
  ShowMove(onEnd?: () => void): void {
    const { Bar, List } = this.viewNode;
    // Taken before the transition moves bar and list, so that both can be put back at its end and
    // the next strip starts from the same place.
    const homes = [Bar, List].map((one) => ({ one, x: one.x, y: one.y }));
    this.getTransition('move')?.play(() => {
      onEnd?.();
      for (const { one, x, y } of homes) one.setPosition(x, y);
    });
    Bar.tweenValue(this.share((this.tip?.targetIndex ?? 0) + 1), 1);
  }

  /**
   * Turns a number of days into per cent of the strip: with five days, 2 gives 40 and the step to
   * 3 gives 60. No tip or an empty list counts as a length of 1, so nothing is divided by zero.
   */
  private share(days: number): number {
    return (100 * days) / (this.tip?.RoundList.length || 1);
  }
}

/** The strip that is shown at the start of a day. */
export class BattleRountInfoItem extends BaseItem {
  override readonly viewNode = nodes({ Goal: UiText, QiZi: UiObject, Progress: BattleRountProgressItem });

  override SetData(tip: RoundTip): void {
    super.SetData(tip);
    const { Goal, QiZi, Progress } = this.viewNode;
    const total = BattleData.Inst().battleInfo.roundProgerssMax;
    const isFar = tip.maxRound < total;
    Goal.visible = QiZi.visible = isFar;
    if (isFar) UH.SetText(Goal, dayName(total));
    Progress.SetData(tip);
    Progress.ShowMove();
  }
}
