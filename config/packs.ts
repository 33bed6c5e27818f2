import type { Price } from './chongzhireward_spid';
import { type ItemNum, item } from './row';

/** An offer for money, with what it holds. */
export interface Pack {
  price: Price;
  /** The saving that the offer shows, in percent. */
  discount: number;
}

export type Contents = readonly (readonly [id: number, num: number])[];

export const contents = (entries: Contents): ItemNum[] => entries.map(([id, num]) => item(id, num));
