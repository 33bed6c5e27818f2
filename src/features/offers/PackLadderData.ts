import type { ItemNum } from '../../../config/row';
import { ACTIVITY_TYPE } from '../../core/enums/Activity';
import { InfoData } from '../../core/net/InfoData';
import { ActivityData } from '../activity/ActivityData';
import type { Offer } from '../orders/Offer';

interface PackRow {
  readonly seq: number;
  readonly price: number;
  readonly discount: number;
  readonly pack_gift: readonly ItemNum[];
}

/** The word that names the product of all these packs. */
const PRODUCT = 15;

/** Packs that are sold one after the other; the server says which one is next. */
export abstract class PackLadderData<Info extends { readonly seq: number }> extends InfoData<Info> {
  protected abstract readonly actType: ACTIVITY_TYPE;
  protected abstract get rows(): readonly PackRow[] | undefined;

  getGiftInfo(): number {
    return this.Info?.seq ?? 0;
  }

  GetGiftCfg(seq: number): PackRow | undefined {
    return this.rows?.find((row) => row.seq === seq);
  }

  /** None when all are bought. */
  GetOffer(): Offer | undefined {
    const row = this.GetGiftCfg(this.getGiftInfo());
    return row && { ...row, type: this.actType, name: PRODUCT, rewards: row.pack_gift };
  }

  /** The offer is shown on the home screen and in the shop. */
  GetIsActiveOver(): boolean {
    return this.GetOffer() !== undefined && ActivityData.Inst().IsOpen(this.actType);
  }
}
