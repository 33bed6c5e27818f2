/*
 * Builds the festival's single round: its names and pictures, four quests for each of seven days,
 * and the goods offered. Quests pay CelePoint, which `item_exchange` names as the currency for the
 * goods. The quest and goods rows carry `time_seq` 0 and so belong to the one row of `time_stamp`;
 * another round would need rows of its own in each list.
 */
import { Deed } from './deeds';
import { ItemId, pieceOf } from './ids';
import { type QuestDeed, questText } from './quests';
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
    type: Deed;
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
/** Progress counts from the first day on, so each day asks for so much more. The last quest changes from day to day. */
const DAILY: readonly (readonly [QuestDeed, perDay: number, points: number])[] = [
  [Deed.Login, 1, 20],
  [Deed.Kill, 400, 30],
  [Deed.Merge, 100, 30],
];
/**
 * One of these joins the daily three, picked by (day - 1) % 3: days 1, 4 and 7 ask for battles, 2
 * and 5 for idle claims, 3 and 6 for tasks. The target still grows with the day, so day 4 asks for
 * 2 * 4 = 8 battles in all.
 */
const CHANGING: readonly (readonly [QuestDeed, perDay: number, points: number])[] = [
  [Deed.MainBattle, 2, 40],
  [Deed.IdleClaim, 1, 40],
  [Deed.Task, 3, 40],
];

const NAME = text('ceremony_name', '花园庆典', 'Garden Festival');

/**
 * The quests are numbered after the days are flattened, so `seq` runs on from 0 to 27 instead of
 * restarting each day. A day's four quests pay 20 + 30 + 30 + 40 = 120 points, which makes 840 for
 * the week.
 */
export const ceremony_act: CeremonyActTable = {
  other: [{ time1: DAYS, item_exchange: ItemId.CelePoint, name: NAME }],
  time_stamp: [
    {
      time_seq: 0,
      time_stamp: ALWAYS,
      name: NAME,
      inside_res_id: 'festival',
      out_res_id: 'festival',
      out_top_word: text('ceremony_top', '花园庆典开幕', 'The garden festival is open'),
      out_down_word: text('ceremony_down', '完成任务，兑换限定礼物！', 'Do the quests, pick your presents!'),
      main_icon: '',
    },
  ],
  mission_list: range(1, DAYS)
    .flatMap((day) =>
      [...DAILY, ...CHANGING.filter((_, i) => i === (day - 1) % CHANGING.length)].map(([type, perDay, points]) => ({
        time_seq: 0,
        day,
        type,
        pram: perDay * day,
        word: questText(type),
        item: [item(ItemId.CelePoint, points)],
      })),
    )
    .map((quest, seq) => ({ seq, ...quest })),
  reward: [
    { item_id: pieceOf(38), item_num: 10, quota_num: 5, exchange_num: 100 },
    { item_id: ItemId.PurpleKey, item_num: 1, quota_num: 3, exchange_num: 80 },
    { item_id: ItemId.Diamond, item_num: 50, quota_num: 5, exchange_num: 50 },
    { item_id: ItemId.BluePiece, item_num: 10, quota_num: 10, exchange_num: 30 },
    { item_id: ItemId.Gold, item_num: 2000, quota_num: 20, exchange_num: 10 },
  ].map((good, seq) => ({ seq, time_seq: 0, ...good })),
};
