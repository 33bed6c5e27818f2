import type { Price } from './chongzhireward_spid';

/** Saving pots, one after the other: when they can be opened, and what they hold at most. */
export interface PiggyTable {
  piggy: { seq: number; dia_buy: number; dia_max: number; price: Price }[];
}

export const piggy: PiggyTable = {
  piggy: [
    { seq: 0, dia_buy: 300, dia_max: 600, price: 60 },
    { seq: 1, dia_buy: 900, dia_max: 1800, price: 180 },
    { seq: 2, dia_buy: 1500, dia_max: 3000, price: 300 },
    { seq: 3, dia_buy: 3400, dia_max: 6800, price: 680 },
  ],
};
