import { UiObject, UNSEEN } from '../../../uikit/UiObject';
import { UH } from '../../res/UIHelper';

const ADVERT = 'an advert';
const costs = new WeakMap<UiObject, string>();

/** Call it with what a tap on a button costs and buys. When that has just changed, taps do nothing for a moment. */
export function noteCost(button: UiObject, cost: string): void {
  const before = costs.get(button);
  costs.set(button, cost);
  if (before !== undefined && before !== cost) button.ignoreTaps(before === ADVERT ? UNSEEN.charged : UNSEEN.changed);
}

/** Puts a price in a currency of the game on a button. `goods` tells what it buys, if that may change. */
export function showCost(button: UiObject, currency: number, amount: number | string, goods = ''): void {
  noteCost(button, `${amount} of ${currency} ${goods}`);
  UH.SpriteName(button, 'CommonCurrency', `Big${currency}`);
  UH.SetText(button, amount);
}

/** The same for what an advert pays for. */
export function showAdvert(button: UiObject, title: string): void {
  noteCost(button, ADVERT);
  UH.SpriteName(button, 'CommonAtlas', 'GuangGao');
  UH.SetText(button, title);
}
