import { HandleBase } from '../base/HandleBase';
import type { SMDName } from '../base/SmartData';
import { SMDHandle } from '../base/SMDHandle';
import { RemindCtrl } from './RemindCtrl';

/** Counts a module key again whenever the named fields of a record change. */
export class RemindRegister extends HandleBase {
  private constructor(private readonly watcher: SMDHandle) {
    super();
  }

  /**
   * Without names, any field counts. `countFn` does not run at the creation: registrations are made before the tables
   * that it may read are there.
   */
  static Create<T extends object>(
    modKey: number,
    record: T,
    countFn: () => number,
    ...names: NoInfer<SMDName<T>>[]
  ): RemindRegister {
    const recount = (): void => RemindCtrl.Inst().setCount(modKey, countFn());
    return new RemindRegister(SMDHandle.Create(record, recount, ...names));
  }

  protected override onRelease(): void {
    this.watcher.Release();
  }
}
