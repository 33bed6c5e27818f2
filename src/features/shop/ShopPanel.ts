import type { SMDName } from '../../core/base/SmartData';
import { Views } from '../../core/mod/Views';
import { BasePanel } from '../../ui/list/BasePanel';
import { nodes } from '../../ui/view/nodes';
import { UiList } from '../../uikit/UiList';

/** A tab of the shop: one list, filled anew whenever the player sees it and whenever something in it changes. */
export abstract class ShopPanel extends BasePanel {
  override readonly viewNode = nodes({ List: UiList });

  protected abstract fill(): void;

  override OnVisible(): void {
    this.fill();
  }

  override OnEnable(): void {
    this.fill();
  }

  /** The shop is kept when it closes; what changes meanwhile waits for the next look. */
  protected watch<T extends object>(record: T, ...names: NoInfer<SMDName<T>>[]): void {
    const changed = (): void => {
      if (this.view.visible && Views.Inst().IsOpen('ShopView')) this.fill();
    };
    this.AddSmartDataCare(record, changed, ...names);
  }
}
