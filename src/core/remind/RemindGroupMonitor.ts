import { HandleBase } from '../base/HandleBase';
import { type GroupWatcher, RemindCtrl, type RemindGroup } from './RemindCtrl';

/** Watches the counts of a group for a view: it reads `GetGroupNum` or `GetRemindNum` in `fn` and sets its dots. */
export class RemindGroupMonitor extends HandleBase {
  private constructor(private readonly watcher: GroupWatcher) {
    super();
  }

  /** Calls `fn` at once, and after every change of a count in the group. */
  static Create(group: RemindGroup | undefined, fn: () => void, _flag = false): RemindGroupMonitor {
    const monitor = new RemindGroupMonitor(RemindCtrl.Inst().watch(group, fn));
    fn();
    return monitor;
  }

  protected override onRelease(): void {
    RemindCtrl.Inst().unwatch(this.watcher);
  }
}
