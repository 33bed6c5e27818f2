import type { CavePassTable } from '../../../config/cave_pass';
import { meterSteps, type PassLine } from '../../core/model/passTrack';
import { ActivityData } from '../activity/ActivityData';
import { PassData, type PassTerms } from './PassData';

interface MeterInfo {
  readonly meters: number;
  readonly fetchExRewardCount: number;
  readonly list: readonly PassLine[];
}

/** A pass with one paid line that counts metres or fish, and gives boxes beyond its last row. */
export abstract class MeterPassData<Info extends MeterInfo> extends PassData<Info> {
  protected abstract get table(): CavePassTable | undefined;

  get Terms(): PassTerms {
    const { table } = this;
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

  /** The screen of its game has a button for it. */
  get IsOffered(): boolean {
    return ActivityData.Inst().IsOnSale(this.actType);
  }

  override GetAllRed(): number {
    return this.IsOffered ? super.GetAllRed() : 0;
  }
}
