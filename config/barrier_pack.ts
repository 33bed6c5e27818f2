/*
 * Computes ten offers from a list of prices: the contents grow with the price and with the pack's
 * place.
 */
import { ItemId } from './ids';
import { type Pack, contents } from './packs';
import { type ItemNum, range } from './row';

/** One offer after each of the first main stages. `fake_price` is shown as it stands, in whole units. */
export interface BarrierPackTable {
  pack_set: (Pack & {
    seq: number;
    unlock_barrier: number;
    fake_price: number;
    res_id1: string;
    res_id2: string;
    pack_gift: ItemNum[];
  })[];
}

/**
 * By `seq`: the first price belongs to the pack of stage 1.
 */
const PRICES = [60, 60, 120, 120, 180, 180, 300, 300, 450, 680] as const;

export const barrier_pack: BarrierPackTable = {
  pack_set: range(0, 9).map((seq) => {
    // The fallback serves a `seq` without a price; a longer range without more prices would sell
    // the added packs at 300.
    const price = PRICES[seq] ?? 300;
    // For `seq` 9 the price 680 gives 1360 diamonds, 54400 gold, 5 keys, 55 pieces and a
    // `fake_price` of 408, six times the real 68 units.
    return {
      seq,
      unlock_barrier: seq + 1,
      price,
      fake_price: (price / 10) * 6,
      discount: 600,
      res_id1: `chapter${seq + 1}`,
      res_id2: `chapter${seq + 1}_front`,
      pack_gift: contents([
        [ItemId.Diamond, price * 2],
        [ItemId.Gold, price * 80],
        [ItemId.BlueKey, 1 + Math.floor(seq / 2)],
        [ItemId.BluePiece, 10 + seq * 5],
      ]),
    };
  }),
};
