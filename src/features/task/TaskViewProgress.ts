/*
 * Shows a count against its goal, with the count capped at the goal: Fill(7, 5) stores 5 and reads
 * “5 / 5”.
 */
import { BaseItemGP } from '../../ui/list/BaseItem';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { UiText } from '../../uikit/UiText';

/** How far a task is. */
export class TaskViewProgress extends BaseItemGP {
  override readonly viewNode = nodes({ ProgressShow: UiText });

  Fill(value: number, max: number): void {
    this.max = max;
    this.value = Math.min(value, max);
    this.FlushShow();
  }

  FlushShow(): void {
    UH.SetText(this.viewNode.ProgressShow, `${this.value} / ${this.max}`);
  }
}
