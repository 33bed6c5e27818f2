/*
 * Announces a newly activated weapon on a whole-screen popup: the inherited `show` fills in name
 * and icon, then a centred message appears and the activation is reported.
 */
import { Views } from '../../core/mod/Views';
import type { WeaponItemModel } from '../../core/model/WeaponItemModel';
import { ReportManager } from '../../core/report/ReportManager';
import { ReportType } from '../../core/report/ReportType';
import { Language } from '../../core/text/Language';
import { BaseView } from '../../ui/view/BaseView';
import { wholeScreen } from '../../ui/view/popup';
import { WeaponNews } from './WeaponNews';

/** A weapon has been activated. */
@BaseView.registView
export class WeaponActiveView extends WeaponNews {
  override readonly viewRegcfg = wholeScreen('Weapon', 'WeaponActiveView', { IsNotice: true });

  override InitData(weapon: WeaponItemModel | undefined): void {
    // The weapon may be undefined; the message and the report go out all the same.
    this.show(weapon);
    Views.Inst().Center(Language.Weapon.Tips1);
    ReportManager.Inst().sendOncePoint(ReportType.weaponActive);
  }
}
