/*
 * Builds the settings for digging in a cave: which items serve as tools, how hard each ground is,
 * and a reward every 20 metres.
 */
import { ItemId } from './ids';
import { type ItemNum, item, range } from './row';

export interface MiningTable {
  other: { excavate_id: number; bit_id: number; bomb_id: number; red_dia_id: number; excavate_num_max: number }[];
  /** How many blows each kind of ground takes. */
  clod_rate: { clod_type: number; excavations_num: number }[];
  /**
   * Each third row pays 30 diamonds, the others red gems that grow with depth: seq 1 gives 35 at
   * 40 metres.
   */
  meters_reward: { seq: number; meters: number; reward: ItemNum[] }[];
}

const STONE = 2;

export const mining_cave: MiningTable = {
  other: [
    {
      excavate_id: ItemId.Pickaxe,
      bit_id: ItemId.Drill,
      bomb_id: ItemId.Bomb,
      red_dia_id: ItemId.RedGem,
      excavate_num_max: 30,
    },
  ],
  clod_rate: range(1, 7).map((clod_type) => ({ clod_type, excavations_num: clod_type === STONE ? 3 : 1 })),
  meters_reward: range(0, 99).map((seq) => ({
    seq,
    meters: (seq + 1) * 20,
    reward: [seq % 3 === 2 ? item(ItemId.Diamond, 30) : item(ItemId.RedGem, 30 + seq * 5)],
  })),
};
