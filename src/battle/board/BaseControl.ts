import { HandleCollector } from '../../core/base/HandleCollector';
import type { SMDName } from '../../core/base/SmartData';
import { careFor, type SMDHandle } from '../../core/base/SMDHandle';
import { Component } from '../../engine/Component';

/** What acts for a piece or a monster. */
export class BaseControl extends Component {
  private readonly handleCollector = HandleCollector.Create();

  /** Watches a record until the control is destroyed. */
  AddSmartDataCare<T extends object>(record: T, fn: () => void, ...names: NoInfer<SMDName<T>>[]): SMDHandle {
    return careFor(this.handleCollector, record, fn, ...names);
  }

  RemoveSmartDataCare(): void {
    HandleCollector.Destory(this.handleCollector);
  }

  /** Called by the owner before it destroys the control. */
  Delete(): void {}

  override onDestroy(): void {
    this.RemoveSmartDataCare();
  }
}
