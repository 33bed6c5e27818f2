/*
 * Holds a single offer: for a price of 300 it gives 300 diamonds and 3 blue keys.
 */
import type { Price } from './chongzhireward_spid';
import { ItemId } from './ids';
import { type ItemNum, item } from './row';

/** Rewards of adverts without the adverts. */
export interface PrivilegeTable {
  privilege_info: { seq: number; price: Price; item: ItemNum[] }[];
}

export const privilege: PrivilegeTable = {
  privilege_info: [{ seq: 0, price: 300, item: [item(ItemId.Diamond, 300), item(ItemId.BlueKey, 3)] }],
};
