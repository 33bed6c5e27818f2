import { HandleBase } from './HandleBase';
import type { HandleCollector } from './HandleCollector';
import { IsSMD, type SMDName } from './SmartData';
import { SmartDatRouter, type Watcher } from './SmartDatRouter';

/** Watches an observable record until it is released. */
export class SMDHandle extends HandleBase {
  private constructor(private readonly watcher: Watcher | undefined) {
    super();
  }

  /**
   * Calls `fn` after each change of one of the named fields, or of any field when none is named; never at the creation
   * itself. On an object that `CreateSMD` did not make it hears nothing.
   */
  static Create<T extends object>(record: T, fn: () => void, ...names: NoInfer<SMDName<T>>[]): SMDHandle {
    return new SMDHandle(IsSMD(record) ? SmartDatRouter.watch(record, fn, names) : undefined);
  }

  protected override onRelease(): void {
    if (this.watcher) SmartDatRouter.unwatch(this.watcher);
  }
}

/** What every owner's `AddSmartDataCare` does: the watcher ends with the owner's collector. */
export function careFor<T extends object>(
  collector: HandleCollector,
  record: T,
  fn: () => void,
  ...names: NoInfer<SMDName<T>>[]
): SMDHandle {
  const handle = SMDHandle.Create(record, fn, ...names);
  collector.Add(handle);
  return handle;
}
