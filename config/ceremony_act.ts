import { ItemId, pieceOf } from './ids';
import { ALWAYS, type ItemNum, item, range } from './row';
import { text } from './text';

/** The garden festival: tasks by the day, and goods for its points. */
export interface CeremonyActTable {
  other: { time1: number; item_exchange: number; name: string }[];
  time_stamp: {
    time_seq: number;
    time_stamp: number;
    name: string;
    inside_res_id: string;
    out_res_id: string;
    out_top_word: string;
    out_down_word: string;
    main_icon: string;
  }[];
  mission_list: {
    seq: number;
    time_seq: number;
    day: number;
    type: number;
    pram: number;
    word: string;
    item: ItemNum[];
  }[];
  reward: {
    seq: number;
    time_seq: number;
    item_id: number;
    item_num: number;
    quota_num: number;
    exchange_num: number;
  }[];
}

const DAYS = 7;
const TASKS: readonly (readonly [type: number, target: number, points: number, sc: string, en: string])[] = [
  [1, 1, 20, '来庆典逛逛', 'Visit the festival'],
  [3, 300, 30, '击败{0}只僵尸', 'Beat {0} zombies'],
  [11, 100, 30, '合成{0}次植物', 'Merge plants {0} times'],
  [2, 3, 40, '进行{0}场主线战斗', 'Fight {0} main battles'],
];

const NAME = text('ceremony_name', '花园庆典', 'Garden Festival');

export const ceremony_act: CeremonyActTable = {
  other: [{ time1: DAYS, item_exchange: ItemId.CelePoint, name: NAME }],
  time_stamp: [
    {
      time_seq: 0,
      time_stamp: ALWAYS,
      name: NAME,
      inside_res_id: '',
      out_res_id: 'festival',
      out_top_word: text('ceremony_top', '花园庆典开幕', 'The garden festival is open'),
      out_down_word: text('ceremony_down', '完成任务，兑换限定礼物！', 'Do the quests, pick your presents!'),
      main_icon: '',
    },
  ],
  mission_list: range(1, DAYS).flatMap((day) =>
    TASKS.map(([type, pram, points, sc, en], i) => ({
      seq: (day - 1) * TASKS.length + i,
      time_seq: 0,
      day,
      type,
      pram,
      word: text(`ceremony_task_${i}`, sc, en),
      item: [item(ItemId.CelePoint, points)],
    })),
  ),
  reward: [
    { item_id: pieceOf(38), item_num: 10, quota_num: 5, exchange_num: 100 },
    { item_id: ItemId.PurpleKey, item_num: 1, quota_num: 3, exchange_num: 80 },
    { item_id: ItemId.Diamond, item_num: 50, quota_num: 5, exchange_num: 50 },
    { item_id: ItemId.BluePiece, item_num: 10, quota_num: 10, exchange_num: 30 },
    { item_id: ItemId.Gold, item_num: 2000, quota_num: 20, exchange_num: 10 },
  ].map((good, seq) => ({ seq, time_seq: 0, ...good })),
};
