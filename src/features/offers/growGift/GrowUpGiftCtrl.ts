/*
 * Passes each growth gift message to GrowUpGiftData, and at start-up sets up the window's
 * reminder, count-down and activity entry.
 */
import { PB_SCRaGrowGiftInfo } from '#proto';
import { Mod } from '../../../core/mod/Mod';
import { BaseCtrl, on } from '../../../core/net/BaseCtrl';
import { ActivityData } from '../../activity/ActivityData';
import { GrowUpGiftData } from './GrowUpGiftData';

export class GrowUpGiftCtrl extends BaseCtrl {
  override MsgCfg() {
    return [on(PB_SCRaGrowGiftInfo, (info) => GrowUpGiftData.Inst().OnGrowGiftInfo(info))];
  }

  override initCtrl(): void {
    const data = GrowUpGiftData.Inst();
    const activities = ActivityData.Inst();
    this.remind(Mod.GrowUpGift.View, data.FlushData, () => data.GetAllRed());
    // Only the gift at place 0 sets this count-down, in seconds left; the window shows the end of
    // the gift it is turned to.
    activities.RegisterCountDown(Mod.GrowUpGift.View, () => data.getEndTime(0));
    activities.Register(Mod.GrowUpGift.View, undefined, data.FlushData);
  }
}
