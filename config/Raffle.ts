import type { Price } from './chongzhireward_spid';
import { Deed } from './deeds';
import { HEROES, Quality } from './hero/roster';
import { ItemId, pieceOf } from './ids';
import { contents } from './packs';
import { ALWAYS, item, type ItemNum, range, seconds } from './row';
import { text } from './text';

/** Hero draws: tasks, offers and the pool of a period. */
export interface RaffleTable {
  /** From when on the draws that begin have which pool. `seq` comes round again. */
  timetemp: { seq: number; time_stamp: number; activity_name: string }[];
  mission: {
    time_seq: number;
    day: number;
    mis_seq: number;
    /** What is counted, from the period's first day on. */
    mis_type: Deed;
    param_1: number;
    mis_des: string;
    reward_item: ItemNum[];
  }[];
  pack: { time_seq: number; seq: number; limit_num: number; item: ItemNum[]; price: Price }[];
  /** `rate` in hundredths of a percent; the two featured heroes have `UP_or_not` 1. A draw gives `num` pieces. */
  Jackpot: { time_seq: number; UP_or_not: number; rate: number; itme_id: number; num: number }[];
  other: { extract_item2: ItemNum[]; ten_extract_item2: ItemNum[]; guarantees_min_num: number }[];
}

const FEATURED_RATE = 200;
/** Enough to summon the hero. */
const FEATURED_PIECES = 10;
const WEIGHT = { [Quality.Green]: 7, [Quality.Blue]: 4, [Quality.Purple]: 1 };
const PIECES = { [Quality.Green]: 8, [Quality.Blue]: 5, [Quality.Purple]: 3 };

/** Each month features two other heroes. */
const PERIODS = range(0, 3);
const STARS = HEROES.filter((hero) => hero.quality === Quality.Purple).slice(-2 * PERIODS.length);
const MONTHS = range(2026, 2040).flatMap((year) => range(1, 12).map((month) => seconds(year, month, 1)));
const NAME = text('raffle_name', '英雄召唤', 'Hero Draw');

/** Each day asks for as much again. */
const TASKS: readonly (readonly [
  type: Deed,
  perDay: number,
  tickets: number,
  words: (count: number) => [string, string],
])[] = [
  [Deed.Login, 1, 1, (n) => [`累计登录${n}天`, n === 1 ? 'Log in' : `Log in on ${n} days`]],
  [Deed.MainBattle, 3, 2, (n) => [`进行${n}场主线战斗`, `Fight ${n} chapter battles`]],
  [Deed.Kill, 500, 2, (n) => [`击败${n}只僵尸`, `Beat ${n} zombies`]],
  [Deed.Merge, 150, 1, (n) => [`合成${n}次植物`, `Merge plants ${n} times`]],
];

const missions = range(1, 7).flatMap((day) =>
  TASKS.map(([mis_type, perDay, tickets, words], i) => ({
    day,
    mis_seq: (day - 1) * TASKS.length + i,
    mis_type,
    param_1: perDay * day,
    mis_des: text(`raffle_task_${day}_${i}`, ...words(perDay * day)),
    reward_item: [item(ItemId.DrawTicket, tickets)],
  })),
);

function pool(time_seq: number): RaffleTable['Jackpot'] {
  const featured = STARS.slice(2 * time_seq, 2 * time_seq + 2);
  const rest = HEROES.filter((hero) => !featured.includes(hero));
  const total = rest.reduce((sum, hero) => sum + WEIGHT[hero.quality], 0);
  const left = 10000 - featured.length * FEATURED_RATE;
  const rows = rest.map((hero) => ({
    time_seq,
    UP_or_not: 0,
    rate: Math.floor((left * WEIGHT[hero.quality]) / total),
    itme_id: pieceOf(hero.id),
    num: PIECES[hero.quality],
  }));
  // What rounding leaves over goes to the first, so that the chances add up.
  const [first] = rows;
  if (first !== undefined) first.rate += left - rows.reduce((sum, row) => sum + row.rate, 0);
  const up = { time_seq, UP_or_not: 1, rate: FEATURED_RATE, num: FEATURED_PIECES };
  return [...featured.map(({ id }) => ({ ...up, itme_id: pieceOf(id) })), ...rows];
}

export const Raffle: RaffleTable = {
  timetemp: [ALWAYS, ...MONTHS].map((time_stamp, at) => ({
    seq: at % PERIODS.length,
    time_stamp,
    activity_name: NAME,
  })),
  mission: PERIODS.flatMap((time_seq) => missions.map((row) => ({ time_seq, ...row }))),
  pack: PERIODS.flatMap((time_seq) =>
    ([60, 180, 300, 680, 1280] as const).map((price, seq) => ({
      time_seq,
      seq,
      limit_num: 3,
      item: contents([
        [ItemId.DrawTicket, Math.round(price / 30)],
        [ItemId.Diamond, price],
      ]),
      price,
    })),
  ),
  Jackpot: PERIODS.flatMap(pool),
  other: [
    {
      extract_item2: [item(ItemId.DrawTicket, 1)],
      ten_extract_item2: [item(ItemId.DrawTicket, 10)],
      guarantees_min_num: 60,
    },
  ],
};
