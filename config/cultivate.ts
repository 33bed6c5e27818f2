/*
 * Builds the planting event from short lists: chains of tasks, the 25 cells of the board, its
 * lines and a shop. Tasks pay coins and some of them saplings; saplings open cells, full lines pay
 * again, and coins buy the shop's goods. Most numbers in the table come from a row's place in its
 * list, so moving or inserting an entry renumbers those after it.
 */
import { Deed } from './deeds';
import { ItemId, pieceOf } from './ids';
import { type QuestDeed, questText } from './quests';
import { type ItemNum, item, list, range } from './row';
import { text } from './text';

/** Planting day: tasks give saplings, each opens a cell of a board of five by five. */
export interface CultivateTable {
  mission: {
    seq: number;
    mission_type: number;
    mis_seq: number;
    /** What the chain counts; money in hundredths. */
    deed: Deed;
    describe: string;
    param1: number;
    param2: number;
    item: ItemNum[];
  }[];
  cultivate: { seq: number; item: ItemNum[] }[];
  /** Lines of the board. */
  cultivate_reward: { gift_seq: number; seq: string; item: ItemNum[] }[];
  shop: { seq: number; buy_num: number; money_item: ItemNum[]; reward_item: ItemNum[] }[];
  other: {
    shop_item_id: number;
    cultivate_item_id: number;
    progress_bar_times: number;
    /** How often a full board makes way for a new one. */
    resetting_times: number;
    days: number;
    /** Given on each day of the event: the tasks that cost nothing do not bring enough for the box. */
    daily_saplings: number;
    mis_des: string;
    cultivate_des: string;
    reward_des: string;
    act_tittle: string;
    bar_item: ItemNum[];
  }[];
}

const two = (value: number): string => String(value).padStart(2, '0');
const {
  CultivateCoin: COIN,
  Seedling: SAPLING,
  Gold,
  Diamond,
  Drill,
  Bomb,
  GreenPiece,
  BluePiece,
  PurplePiece,
} = ItemId;

/**
 * One kind of task with seven targets. Without `coins` it pays COINS and without `saplings`
 * LAST_TWO, except that a chain with its own `coins` and no `saplings` gives no saplings at all.
 */
interface Chain {
  deed: QuestDeed;
  targets: readonly number[];
  coins?: readonly number[];
  saplings?: readonly number[];
}

const COINS = [10, 20, 30, 40, 50, 60, 70];
/**
 * The sixth and seventh task of an ordinary chain give one sapling each. Six such chains make 12;
 * with 2 a day for 14 days and the 10 from the lines of a full board that is 50, the number in
 * `progress_bar_times`, without spending money.
 */
const LAST_TWO = [0, 0, 0, 0, 0, 1, 1];
const steps = (by: number): number[] => range(1, 7).map((i) => i * by);

/**
 * A chain's place gives its `mission_type`, the `seq` of its tasks and their text keys, so new
 * chains belong at the end.
 */
const CHAINS: readonly Chain[] = [
  { deed: Deed.Login, targets: steps(1) },
  { deed: Deed.SpendEnergy, targets: steps(50) },
  { deed: Deed.Task, targets: steps(5) },
  { deed: Deed.MainWin, targets: steps(1) },
  { deed: Deed.Battle, targets: steps(5) },
  { deed: Deed.Merge, targets: [50, 150, 300, 450, 600, 750, 1000] },
  {
    deed: Deed.Kill,
    targets: steps(2500).map((n) => (n === 17500 ? 20000 : n)),
    coins: [5, 10, 15, 20, 25, 30, 35],
  },
  {
    deed: Deed.Money,
    targets: [99, 199, 699, 999, 1099, 1999, 2999],
    coins: [35, 70, 280, 400, 450, 800, 1500],
    saplings: [1, 3, 5, 7, 9, 12, 15],
  },
];

/**
 * Row by row from the top left: cell i * 5 + j lies in row i and column j, which is how LINES
 * refers to them.
 */
const CELLS: readonly (readonly [id: number, num: number])[] = [
  [Gold, 500],
  [Diamond, 25],
  [Drill, 2],
  [Drill, 2],
  [Bomb, 2],
  [Gold, 500],
  [Drill, 2],
  [Diamond, 25],
  [Bomb, 2],
  [BluePiece, 2],
  [Drill, 2],
  [Gold, 500],
  [Bomb, 2],
  [GreenPiece, 30],
  [Diamond, 25],
  [Bomb, 2],
  [Drill, 2],
  [GreenPiece, 30],
  [Diamond, 25],
  [BluePiece, 2],
  [Bomb, 2],
  [GreenPiece, 30],
  [Drill, 2],
  [Diamond, 25],
  [Gold, 500],
];

const row = (i: number): string => list(...range(0, 4).map((j) => i * 5 + j));
const column = (j: number): string => list(...range(0, 4).map((i) => i * 5 + j));

/**
 * Two diagonals, five columns and five rows, each with its prize. `column(1)` names cells 1, 6,
 * 11, 16 and 21, `row(1)` cells 5 to 9. The place in this list becomes `gift_seq`.
 */
const LINES: readonly (readonly [cells: string, id: number, num: number])[] = [
  [list(0, 6, 12, 18, 24), SAPLING, 5],
  [column(0), pieceOf(6), 5],
  [column(1), SAPLING, 5],
  [column(2), pieceOf(24), 5],
  [column(3), PurplePiece, 10],
  [column(4), pieceOf(17), 5],
  [list(4, 8, 12, 16, 20), COIN, 800],
  [row(0), PurplePiece, 10],
  [row(1), pieceOf(21), 5],
  [row(2), pieceOf(27), 5],
  [row(3), pieceOf(19), 5],
  [row(4), pieceOf(12), 5],
];

const GOODS: readonly (readonly [limit: number, price: number, id: number, num: number])[] = [
  [30, 250, SAPLING, 1],
  [2, 10000, ItemId.PurpleKey, 1],
  [4, 4000, ItemId.BlueKey, 1],
  [20, 300, ItemId.GreenKey, 1],
  [10, 1000, Gold, 2500],
  [10, 100, pieceOf(7), 1],
  [10, 100, pieceOf(5), 1],
];

export const cultivate: CultivateTable = {
  mission: CHAINS.flatMap((chain, i) =>
    chain.targets.map((param1, mis_seq) => {
      // Relies on seven targets in every chain; an eighth would get the same `seq` as the first
      // task of the next chain.
      const seq = i * 7 + mis_seq;
      const saplings = (chain.saplings ?? LAST_TWO)[mis_seq] ?? 0;
      // The chain of kills pays coins alone.
      const both = saplings > 0 && (chain.coins === undefined || chain.saplings !== undefined);
      // The third task of the money chain has i = 7 and mis_seq = 2: `seq` 51, `mission_type` 8,
      // text key cultivate_1_1_52, and it pays 280 coins and 5 saplings.
      return {
        seq,
        mission_type: i + 1,
        mis_seq,
        deed: chain.deed,
        describe: questText(chain.deed, `cultivate_1_1_${two(seq + 1)}`),
        param1,
        param2: 0,
        item: [item(COIN, (chain.coins ?? COINS)[mis_seq] ?? 10), ...(both ? [item(SAPLING, saplings)] : [])],
      };
    }),
  ),
  cultivate: CELLS.map(([id, num], seq) => ({ seq, item: [item(id, num)] })),
  cultivate_reward: LINES.map(([seq, id, num], gift_seq) => ({ gift_seq, seq, item: [item(id, num)] })),
  shop: GOODS.map(([buy_num, price, id, num], seq) => ({
    seq,
    buy_num,
    money_item: [item(COIN, price)],
    reward_item: [item(id, num)],
  })),
  other: [
    {
      shop_item_id: COIN,
      cultivate_item_id: SAPLING,
      progress_bar_times: 50,
      resetting_times: 3,
      days: 14,
      daily_saplings: 2,
      mis_des: text(
        'cultivate_2_1_01',
        '每天送2棵树苗，完成任务还有更多。',
        'Two saplings a day are free. Quests give more, and coins.',
      ),
      cultivate_des: text(
        'cultivate_2_2_01',
        '种下树苗翻开格子，连成一线还有大奖！',
        'Each sapling opens a cell. A whole line wins more!',
      ),
      reward_des: text('cultivate_2_3_01', '用耕种币兑换礼物。', 'Swap your coins for presents.'),
      act_tittle: text('cultivate_2_4_01', '耕种日', 'Planting Day'),
      bar_item: [item(pieceOf(36), 5), item(pieceOf(37), 1)],
    },
  ],
};
