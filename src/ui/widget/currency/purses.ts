import { CommonId } from '../../../core/enums/Items';
import type { CurrencyShow } from './CurrencyShow';

/** The usual three bars at the top of a screen: gold, stamina with its plus, and diamonds. */
export function setPurses(bars: Readonly<Record<'Currency1' | 'Currency2' | 'Currency3', CurrencyShow>>): void {
  bars.Currency1.SetCurrency(CommonId.Gold);
  bars.Currency2.SetCurrency(CommonId.Energy);
  bars.Currency2.BtnAddShow(true);
  bars.Currency3.SetCurrency(CommonId.Diamond);
}
