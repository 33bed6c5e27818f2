import { TimeCtrl } from '../time/TimeCtrl';
import { LocalStorageHelper } from './LocalStorageHelper';

/** Red dots, tips and popups that each role gets once a day: the device keeps the day on which each was seen last. */
export class ShownToday {
  static IsDue(name: string): boolean {
    return !TimeCtrl.Inst().isToday(LocalStorageHelper.PrefsInt(LocalStorageHelper.IsRemindShow(name)));
  }

  /** The player has seen or cleared it. */
  static Mark(name: string): void {
    LocalStorageHelper.PrefsInt(LocalStorageHelper.IsRemindShow(name), TimeCtrl.Inst().dayMark);
  }
}
