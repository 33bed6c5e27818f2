import type { OrderType } from '../../core/enums/Orders';
import { Views } from '../../core/mod/Views';
import { Language } from '../../core/text/Language';
import type { UiObject } from '../../uikit/UiObject';
import { SettingUsertServeData } from '../userServe/SettingUsertServeData';
import { Order_Data } from './Order_Data';
import { OrderCtrl } from './OrderCtrl';

/** Something that is sold for money. */
export interface Sale {
  readonly type: OrderType;
  readonly seq: number;
  readonly param2?: number;
  /** In tenths of the currency's unit; a row of the recharge table says how it is shown. */
  readonly price: number;
  /** The product's name, or the id of the word that has it. */
  readonly name: string | number;
}

export interface PayOptions {
  /** In place of the one that the order's type and seq give. */
  readonly point?: string;
  /** Greys the button; it still takes taps. The guard keeps a key's first one for good, so it must read the data anew. */
  readonly isGrayed?: () => boolean;
  /** Asked before the guard. It tells the player itself why it says no. */
  readonly before?: () => boolean;
  /** Asked when the guard has let the tap through, and is locked. */
  readonly after?: () => boolean;
  readonly onOrder?: () => void;
}

/**
 * Makes a button sell something: it shows the price, and a tap places the order, once in ten seconds for each `key`.
 * Call it again whenever the button stands for something else.
 */
export function payButton(button: UiObject, key: string, sale: Sale, options: PayOptions = {}): void {
  const { point = OrderCtrl.getPoint(sale.type, sale.seq), isGrayed, before, after, onOrder } = options;
  OrderCtrl.Inst().CheckMaiButton(key, button, OrderCtrl.PrefixByGold(sale.price, '', point), isGrayed);
  button.offClick(undefined, payButton);
  button.onClick(() => {
    if (before?.() === false || !passGuard(key) || after?.() === false) return;
    placeOrder(sale);
    onOrder?.();
  }, payButton);
}

/** Locks a key, or tells the player that the last payment is still under way. */
export function passGuard(key: string): boolean {
  const passes = OrderCtrl.Inst().CheckMaiButtonClick(key);
  if (!passes) Views.Inst().Center(Language.Common.payWait);
  return passes;
}

function placeOrder({ type, seq, param2, price, name }: Sale): void {
  const product = typeof name === 'number' ? SettingUsertServeData.Inst().GetWordDes(name).name : name;
  OrderCtrl.generateOrder(Order_Data.initOrder(seq, type, price, price, product, param2));
}
