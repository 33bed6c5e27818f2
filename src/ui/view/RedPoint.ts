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
}
