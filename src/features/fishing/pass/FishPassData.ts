import type { PB_SCRaFishPassInfo } from '#proto';
import { Cfg } from '../../../core/config/Cfg';
import { ACTIVITY_TYPE } from '../../../core/enums/Activity';
import { FunOpen } from '../../../core/mod/FunOpen';
import { Mod } from '../../../core/mod/Mod';
import { meterSteps } from '../../../core/model/passTrack';
import { Language } from '../../../core/text/Language';
import { ActivityData } from '../../activity/ActivityData';
import { PassData, type PassTerms } from '../../passes/PassData';

/** The pass that counts the fish which the player has landed. */
export class FishPassData extends PassData<PB_SCRaFishPassInfo> {
  readonly actType = ACTIVITY_TYPE.FishPass;
  readonly modKey = Mod.FishPass.View;

  get Product(): string {
    return Language.FishPass.name;
  }

  get Terms(): PassTerms {
    const table = Cfg.CfgFishPass;
    const { pay_price = 0, unlock_item, max_item } = table?.other[0] ?? {};
    const steps = meterSteps(this.ofPeriod(table?.pass_check_set, table?.time_stamp));
    return { steps, prices: [pay_price], levelPrice: unlock_item, extraBox: max_item?.item_id };
  }

  get Progress(): number {
    return this.Info?.meters ?? 0;
  }

  override get fetchEx(): number {
    return this.Info?.fetchExRewardCount ?? 0;
  }

  protected get Lines() {
    return this.Info?.list;
  }

  /** The fishing screen has a button for it. */
  get IsOffered(): boolean {
    return FunOpen.Inst().checkAudit(1) && ActivityData.Inst().IsOpen(this.actType);
  }

  override GetAllRed(): number {
    return this.IsOffered ? super.GetAllRed() : 0;
  }
}
