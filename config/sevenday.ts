import { ItemId, pieceOf } from './ids';
import { type ItemNum, item, range } from './row';
import { text } from './text';

/** The first seven days; `stage` is the event's run. */
export interface SevendayTable {
  seven_day: {
    seq: number;
    day: number;
    stage: number;
    type: number;
    pram1: number;
    word: string;
    suc1: ItemNum[];
    suc2: ItemNum[];
  }[];
  seven_gift: { type: number; stage_need: number; stage: ItemNum[]; stage_item: number; show: number }[];
  other: { day: number }[];
}

type Task = readonly [type: number, target: number, sc: string, en: string];
const LOGIN: Task = [1, 1, '登录游戏', 'Log in'];
const DAYS: readonly (readonly Task[])[] = [
  [
    LOGIN,
    [10, 3, '通过第{0}章', 'Clear chapter {0}'],
    [3, 200, '击败{0}只僵尸', 'Beat {0} zombies'],
    [5, 3, '升级{0}次英雄', 'Upgrade heroes {0} times'],
  ],
  [
    LOGIN,
    [10, 5, '通过第{0}章', 'Clear chapter {0}'],
    [6, 3, '打开{0}个宝箱', 'Open {0} chests'],
    [11, 200, '合成{0}次植物', 'Merge plants {0} times'],
  ],
  [
    LOGIN,
    [10, 7, '通过第{0}章', 'Clear chapter {0}'],
    [13, 2, '完成{0}次副本', 'Finish {0} dungeons'],
    [5, 8, '升级{0}次英雄', 'Upgrade heroes {0} times'],
  ],
  [
    LOGIN,
    [10, 9, '通过第{0}章', 'Clear chapter {0}'],
    [12, 3, '击败{0}个首领', 'Beat {0} bosses'],
    [8, 60, '消耗{0}点体力', 'Spend {0} stamina'],
  ],
  [
    LOGIN,
    [10, 12, '通过第{0}章', 'Clear chapter {0}'],
    [3, 1500, '击败{0}只僵尸', 'Beat {0} zombies'],
    [6, 10, '打开{0}个宝箱', 'Open {0} chests'],
  ],
  [
    LOGIN,
    [10, 15, '通过第{0}章', 'Clear chapter {0}'],
    [5, 20, '升级{0}次英雄', 'Upgrade heroes {0} times'],
    [9, 6, '领取{0}次挂机收益', 'Claim idle rewards {0} times'],
  ],
  [
    LOGIN,
    [10, 18, '通过第{0}章', 'Clear chapter {0}'],
    [12, 8, '击败{0}个首领', 'Beat {0} bosses'],
    [7, 500, '消耗{0}钻石', 'Spend {0} diamonds'],
  ],
];

const REWARDS = [
  item(ItemId.Diamond, 20),
  item(ItemId.Gold, 1000),
  item(ItemId.GreenPiece, 8),
  item(ItemId.BluePiece, 5),
] as const;

export const sevenday: SevendayTable = {
  seven_day: DAYS.flatMap((tasks, i) =>
    tasks.map(([type, pram1, sc, en], seq) => ({
      seq,
      day: i + 1,
      stage: 1,
      type,
      pram1,
      word: text(`sevenday_${i + 1}_${seq}`, sc, en),
      suc1: [REWARDS[seq] ?? REWARDS[0]],
      suc2: [item(ItemId.SevenDayPoint, 10)],
    })),
  ),
  seven_gift: range(1, 8).map((box) => ({
    type: 1,
    stage_need: box * 30,
    stage: [box === 8 ? item(pieceOf(27), 50) : item(ItemId.Diamond, 20 + box * 10)],
    stage_item: ItemId.SevenDayPoint,
    show: box === 8 ? 27 : 0,
  })),
  other: [{ day: 7 }],
};
