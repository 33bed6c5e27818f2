import { UiObject } from '../../../uikit/UiObject';
import { UH } from '../../res/UIHelper';

/** Puts a price in a currency of the game on a button. */
export function showCost(button: UiObject, currency: number, amount: number | string): void {
  UH.SpriteName(button, 'CommonCurrency', `Big${currency}`);
  UH.SetText(button, amount);
}

/** The same for what an advert pays for. */
export function showAdvert(button: UiObject, title: string): void {
  UH.SpriteName(button, 'CommonAtlas', 'GuangGao');
  UH.SetText(button, title);
}
