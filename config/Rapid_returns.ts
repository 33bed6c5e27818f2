import { ItemId } from './ids';
import { range, round2 } from './row';
import { MAIN_STAGES } from './wave/main';

export interface RapidReturnsTable {
  /** What an hour brings, by the main stage reached. */
  return: { barrier_id: number; gold_return: number; exp_return: number }[];
  /** What the quick returns of a day cost, one after the other. */
  get_price: { time: number; get_item: number; get_price: number }[];
  /** Hours until the store is full. */
  other: { get_time_max: number }[];
}

export const Rapid_returns: RapidReturnsTable = {
  return: range(1, MAIN_STAGES).map((barrier_id) => ({
    barrier_id,
    gold_return: round2(120 * 1.035 ** barrier_id + 12 * barrier_id),
    exp_return: round2(20 + 6 * barrier_id),
  })),
  get_price: [20, 50, 50, 100, 100, 150].map((get_price, time) => ({ time, get_item: ItemId.Diamond, get_price })),
  other: [{ get_time_max: 12 }],
};
