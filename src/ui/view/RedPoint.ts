import { RemindCtrl, type RemindGroup } from '../../core/remind/RemindCtrl';
import { RemindGroupMonitor } from '../../core/remind/RemindGroupMonitor';
import { UiObject } from '../../uikit/UiObject';
import { BaseItem } from '../list/BaseItem';
import { widget } from './extensions';
import { nodes } from './nodes';

/** The dot on a button behind which something waits for the player. */
@widget('CommonWidgets', 'RedPoint')
export class RedPoint extends BaseItem {
  override readonly viewNode = nodes({ GpPoint: UiObject });
  num = 0;

  override onConstruct(): void {
    super.onConstruct();
    this.SetNum(0);
  }

  SetNum(num: number): void {
    this.num = num;
    this.viewNode.GpPoint.visible = num > 0;
  }

  /** Shows the count of a group for as long as the owner keeps the handle. */
  Follow(group: RemindGroup | undefined): RemindGroupMonitor {
    return RemindGroupMonitor.Create(group, () => this.SetNum(RemindCtrl.Inst().GetGroupNum(group)));
  }
}
