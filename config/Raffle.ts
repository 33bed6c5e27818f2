import type { Price } from './chongzhireward_spid';
import { HEROES, Quality } from './hero/roster';
import { ItemId, pieceOf } from './ids';
import { contents } from './packs';
import { ALWAYS, type ItemNum, item, range } from './row';
import { text } from './text';

/** Hero draws: tasks, offers and the pool of a period. */
export interface RaffleTable {
  timetemp: { seq: number; time_stamp: number; activity_name: string }[];
  mission: {
    time_seq: number;
    day: number;
    mis_seq: number;
    mis_type: number;
    param_1: number;
    mis_des: string;
    reward_item: ItemNum[];
  }[];
  pack: { time_seq: number; seq: number; limit_num: number; item: ItemNum[]; price: Price }[];
  /** `rate` in hundredths of a percent; the two featured heroes have `UP_or_not` 1. */
  Jackpot: { time_seq: number; UP_or_not: number; rate: number; itme_id: number }[];
  other: { extract_item2: ItemNum[]; ten_extract_item2: ItemNum[]; guarantees_min_num: number }[];
}

const FEATURED = [41, 45] as const;
const FEATURED_RATE = 150;

const TASKS: readonly (readonly [type: number, target: number, sc: string, en: string])[] = [
  [0, 1, '今日登录', 'Log in today'],
  [1, 3, '进行{0}场主线战斗', 'Fight {0} main battles'],
  [2, 500, '击败{0}只僵尸', 'Beat {0} zombies'],
];

function pool(): RaffleTable['Jackpot'] {
  const rest = HEROES.filter((hero) => !FEATURED.some((id) => id === hero.id));
  const weight = { [Quality.Green]: 6, [Quality.Blue]: 4, [Quality.Purple]: 2 };
  const total = rest.reduce((sum, hero) => sum + weight[hero.quality], 0);
  const left = 10000 - FEATURED.length * FEATURED_RATE;
  const rows = rest.map((hero) => ({
    time_seq: 0,
    UP_or_not: 0,
    rate: Math.floor((left * weight[hero.quality]) / total),
    itme_id: pieceOf(hero.id),
  }));
  // What rounding leaves over goes to the first, so that the chances add up.
  const [first] = rows;
  if (first !== undefined) first.rate += left - rows.reduce((sum, row) => sum + row.rate, 0);
  return [...FEATURED.map((id) => ({ time_seq: 0, UP_or_not: 1, rate: FEATURED_RATE, itme_id: pieceOf(id) })), ...rows];
}

export const Raffle: RaffleTable = {
  timetemp: [{ seq: 0, time_stamp: ALWAYS, activity_name: text('raffle_name', '英雄召唤', 'Hero Draw') }],
  mission: range(1, 7).flatMap((day) =>
    TASKS.map(([mis_type, param_1, sc, en], i) => ({
      time_seq: 0,
      day,
      mis_seq: (day - 1) * TASKS.length + i,
      mis_type,
      param_1,
      mis_des: text(`raffle_task_${i}`, sc, en),
      reward_item: [item(ItemId.DrawTicket, 1)],
    })),
  ),
  pack: ([60, 300, 680] as const).map((price, seq) => ({
    time_seq: 0,
    seq,
    limit_num: 3,
    item: contents([
      [ItemId.DrawTicket, Math.round(price / 30)],
      [ItemId.Diamond, price],
    ]),
    price,
  })),
  Jackpot: pool(),
  other: [
    {
      extract_item2: [item(ItemId.DrawTicket, 1)],
      ten_extract_item2: [item(ItemId.DrawTicket, 10)],
      guarantees_min_num: 60,
    },
  ],
};
