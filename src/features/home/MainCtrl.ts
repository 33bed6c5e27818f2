/*
 * Registers MainData's red-dot callbacks with the reminder system when the controller is
 * initialised.
 */
import { Mod } from '../../core/mod/Mod';
import { Outside } from '../../core/model/Outside';
import { BaseCtrl } from '../../core/net/BaseCtrl';
import { RemindCtrl } from '../../core/remind/RemindCtrl';
import { MainData } from '../menu/MainData';

/** The home screen's own red dot; it has no messages. */
export class MainCtrl extends BaseCtrl {
  override initCtrl(): void {
    const data = MainData.Inst();
    RemindCtrl.Inst().RegisterGroup(Mod.MainOther, () => data.FlushRedPoint(), true);
    this.remind(Mod.MainOther.View, data.FlushData, () => data.GetAllRed(), 'flushRed');
    // Lets core code refresh the main menu through Outside, without an import from the features.
    Outside.Inst().FlushMainMenu = () => data.FlushMainMenu();
  }
}
