import type { ItemNum } from '../../../config/row';
import type { Sale } from './payButton';

/** A pack that is on sale now. */
export interface Offer extends Sale {
  readonly rewards: readonly ItemNum[];
  /** What it is worth, in per cent of its price. */
  readonly discount?: number;
}
