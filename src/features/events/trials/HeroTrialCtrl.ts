/*
 * Hands the server's hero trial info to the data object and registers the trial's view with the
 * activities, along with a condition read from that same data.
 */
import { PB_SCHerotrialInfo } from '#proto';
import { Mod } from '../../../core/mod/Mod';
import { BaseCtrl, on } from '../../../core/net/BaseCtrl';
import { ActivityData } from '../../activity/ActivityData';
import { HeroTrialData } from './HeroTrialData';

export class HeroTrialCtrl extends BaseCtrl {
  override MsgCfg() {
    return [on(PB_SCHerotrialInfo, (info) => HeroTrialData.Inst().OnHeroTrialInfo(info))];
  }

  override initCtrl(): void {
    const data = HeroTrialData.Inst();
    ActivityData.Inst().Register(Mod.HeroTrial.View, () => data.GetIsActiveOver(), data.FlushData);
  }
}
