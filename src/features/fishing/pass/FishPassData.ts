import type { PB_SCRaFishPassInfo } from '#proto';
import { Cfg } from '../../../core/config/Cfg';
import { ACTIVITY_TYPE } from '../../../core/enums/Activity';
import { Mod } from '../../../core/mod/Mod';
import { Language } from '../../../core/text/Language';
import { MeterPassData } from '../../passes/MeterPassData';

/** The pass that counts the fish which the player has landed. */
export class FishPassData extends MeterPassData<PB_SCRaFishPassInfo> {
  readonly actType = ACTIVITY_TYPE.FishPass;
  readonly modKey = Mod.FishPass.View;

  get Product(): string {
    return Language.FishPass.name;
  }

  protected get table() {
    return Cfg.CfgFishPass;
  }
}
