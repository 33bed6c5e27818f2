import { BaseItemGP } from '../../ui/list/BaseItem';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { UiText } from '../../uikit/UiText';

/** How far a task is. */
export class TaskViewProgress extends BaseItemGP {
  override readonly viewNode = nodes({ ProgressShow: UiText });

  FlushShow(): void {
    UH.SetText(this.viewNode.ProgressShow, `${this.value} / ${this.max}`);
  }
}
