import type { Price } from './chongzhireward_spid';
import { ItemId, pieceOf } from './ids';
import { GiftId } from './item/gift';
import { type ItemNum, item, range } from './row';

/** A row of a pass with one free and two paid lines. */
export interface TrackRow {
  seq: number;
  time_seq: number;
  /** Reached at this progress. */
  level: number;
  reward1: number;
  reward_num1: number;
  reward2: number;
  reward_num2: number;
  reward3: number;
  reward_num3: number;
}

export interface TrackPrices {
  price1: Price;
  price2: Price;
}

/** What the tables of all timed passes with three lines have. */
export interface TrackTable {
  round_pass_set: TrackRow[];
  time_stamp: { time_seq: number; time_stamp: number }[];
  /** `unlock_item` buys a level, where that can be done. */
  other: (TrackPrices & { unlock_item?: ItemNum })[];
}

/** A row of a pass with a free and a paid line. */
export interface PairRow {
  time_seq: number;
  free_item: ItemNum;
  paid_item: ItemNum;
}

const FREE: readonly ItemNum[] = [
  item(ItemId.Gold, 500),
  item(ItemId.GreenPiece, 5),
  item(ItemId.Diamond, 20),
  item(ItemId.Energy, 10),
  item(ItemId.GreenKey, 1),
];
const PAID: readonly ItemNum[] = [
  item(ItemId.Diamond, 50),
  item(ItemId.BluePiece, 8),
  item(ItemId.Gold, 2500),
  item(ItemId.BlueKey, 1),
  item(ItemId.GeneMaterial, 30),
];
const BEST: readonly ItemNum[] = [
  item(ItemId.Diamond, 80),
  item(ItemId.PurplePiece, 4),
  item(ItemId.Gold, 5000),
  item(ItemId.PurpleKey, 1),
  item(ItemId.GeneCrystal, 2),
];

const at = (rewards: readonly ItemNum[], i: number): ItemNum => {
  const reward = rewards[i % rewards.length] ?? item(ItemId.Gold, 100);
  return item(reward.item_id, Math.round(reward.num * (1 + Math.floor(i / rewards.length) * 0.2)));
};

/** Every fifth row gives the pass's hero; of every ten, one holds boxes and one omni cards. */
function rewards(i: number, hero: number): [free: ItemNum, paid: ItemNum, best: ItemNum] {
  if (i % 5 === 4) return [at(FREE, i), item(pieceOf(hero), 8), item(pieceOf(hero), 12)];
  if (i % 10 === 2) return [item(GiftId.GreenHeroes, 1), item(GiftId.BlueHeroes, 1), item(GiftId.PurpleHeroes, 1)];
  return [i % 10 === 8 ? item(ItemId.OmniCard, 200) : at(FREE, i), at(PAID, i), at(BEST, i)];
}

export const track = (levels: readonly number[], hero: number, time_seq = 0): TrackRow[] =>
  levels.map((level, seq) => {
    const [free, paid, best] = rewards(seq, hero);
    return {
      seq,
      time_seq,
      level,
      reward1: free.item_id,
      reward_num1: free.num,
      reward2: paid.item_id,
      reward_num2: paid.num,
      reward3: best.item_id,
      reward_num3: best.num,
    };
  });

export const pairs = (count: number, hero: number, time_seq = 0): PairRow[] =>
  range(0, count - 1).map((i) => {
    const [free_item, , paid_item] = rewards(i, hero);
    return { time_seq, free_item, paid_item };
  });
