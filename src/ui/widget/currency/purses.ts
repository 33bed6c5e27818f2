import { CommonId } from '../../../core/enums/Items';
import type { CurrencyShow } from './CurrencyShow';

/** The usual three bars at the top of a screen: gold, stamina with its plus, and diamonds. */
export function setPurses(gold: CurrencyShow, energy: CurrencyShow, diamonds: CurrencyShow): void {
  gold.SetCurrency(CommonId.Gold);
  energy.SetCurrency(CommonId.Energy);
  energy.BtnAddShow(true);
  diamonds.SetCurrency(CommonId.Diamond);
}
