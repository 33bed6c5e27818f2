/*
 * Adapts one activity's server info and config table to the shape that `PassData` works with. The
 * getters compute their result on each read and keep no copy, so they follow whatever `Info` and
 * the table hold at that time. Missing info reads as zero progress and zero extra claims.
 */
import { PB_SCRaCavePassInfo } from '#proto';
import { Cfg } from '../../core/config/Cfg';
import { ACTIVITY_TYPE } from '../../core/enums/Activity';
import { FunOpen } from '../../core/mod/FunOpen';
import { Mod } from '../../core/mod/Mod';
import { meterSteps } from '../../core/model/passTrack';
import { Language } from '../../core/text/Language';
import { ActivityData } from '../activity/ActivityData';
import { PassData, type PassTerms } from '../passes/PassData';

/** The pass that counts the metres dug. */
export class CavePassData extends PassData<PB_SCRaCavePassInfo> {
  readonly actType = ACTIVITY_TYPE.CavePass;
  readonly modKey = Mod.CavePass.View;

  get Product(): string {
    return Language.CavePass.name;
  }

  /**
   * Without a table or its first `other` row the price falls back to 0, while `levelPrice` and
   * `extraBox` become undefined. The steps come from the rows that `ofPeriod` picks, turned into
   * pass steps by `meterSteps`.
   */
  get Terms(): PassTerms {
    const table = Cfg.CfgCavePass;
    const { pay_price = 0, unlock_item, max_item } = table?.other[0] ?? {};
    const steps = meterSteps(this.ofPeriod(table?.pass_check_set, table?.time_stamp));
    return { steps, prices: [pay_price], levelPrice: unlock_item, extraBox: max_item?.item_id };
  }

  /**
   * Counted in metres, the same measure that `meterSteps` builds the steps for.
   */
  get Progress(): number {
    return this.Info?.meters ?? 0;
  }

  override get fetchEx(): number {
    return this.Info?.fetchExRewardCount ?? 0;
  }

  protected get Lines() {
    return this.Info?.list;
  }

  /** It runs, and paid things may be shown. */
  get IsOffered(): boolean {
    return ActivityData.Inst().IsOpen(this.actType) && FunOpen.Inst().checkAudit(1);
  }

  /**
   * Overrides the inherited count so that a pass that is not offered shows no red dot, even if
   * rewards are waiting.
   */
  override GetAllRed(): number {
    return this.IsOffered ? super.GetAllRed() : 0;
  }
}
