/*
 * Passes each message about the packs on to SevenDaysPackData, and registers the offer as an
 * activity that is active from its beginning until the end of the week that runs.
 */
import { PB_SCSevenDayGiftInfo } from '#proto';
import { Mod } from '../../../core/mod/Mod';
import { BaseCtrl, on } from '../../../core/net/BaseCtrl';
import { ActivityData } from '../../activity/ActivityData';
import { SevenDaysPackData } from './SevenDaysPackData';

export class SevenDaysPackCtrl extends BaseCtrl {
  override MsgCfg() {
    return [on(PB_SCSevenDayGiftInfo, (info) => SevenDaysPackData.Inst().OnSevenDaysPackInfo(info))];
  }

  override initCtrl(): void {
    const data = SevenDaysPackData.Inst();
    ActivityData.Inst().Register(Mod.SevenDaysPack.View, () => data.GetIsActiveOver(), data.FlushData);
  }
}
