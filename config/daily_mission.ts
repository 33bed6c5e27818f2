/*
 * Builds the task list from two lists of short tuples: `rows` for the tasks on the list from the
 * start and `spare` for those that an advert can swap in. Both are joined and numbered in one go,
 * so a task's place decides its id, its text key and whether it is a spare one. The two chests
 * stand apart from the tasks in `other`.
 */
import { Deed } from './deeds';
import { ItemId } from './ids';
import { type ItemNum, item } from './row';
import { text } from './text';

export interface DailyMissionTable {
  /** The two chests: for adverts watched and for tasks done. */
  other: { ad_tnum: number; ad: ItemNum[]; mission_fin_num: number; mission_fin: ItemNum[] }[];
  missions: {
    /**
     * Counted from 1 through both lists: `rows` takes 1 to 22, `spare` 23 to 28.
     */
    task_id: number;
    /** 0 daily, 1 challenge; 2 and 3 the same of the battle pass. */
    task_type: number;
    /** What is counted; the task's picture, too. */
    condition_type: number;
    /**
     * The amount to reach. For Deed.MainStage it is the number of a chapter, not a count of
     * battles.
     */
    pram: number;
    /**
     * The reward, in spite of the name; each task here has a single item.
     */
    missions: ItemNum[];
    missions_word: string;
    /** 1: not on the day's list, until an advert swaps another task for it. */
    is_spare: number;
  }[];
}

/**
 * The texts take `pram` at {0}. Some English ones leave it out and speak of a single time, as in
 * "Open a chest"; they fit just because `pram` is 1 there, so raising it means rewording them.
 */
type Source = readonly [type: number, condition: Deed, pram: number, reward: ItemNum, sc: string, en: string];

/**
 * A row added here shifts the ids and text keys of those after it, the spare ones included. Nine
 * rows are of type 0, one more than the 8 in `mission_fin_num`.
 */
const rows: readonly Source[] = [
  [0, Deed.Login, 1, item(ItemId.Gold, 300), '今日登录', 'Log in today'],
  [0, Deed.MainBattle, 2, item(ItemId.Diamond, 10), '进行{0}场主线战斗', 'Fight {0} chapter battles'],
  [0, Deed.Kill, 150, item(ItemId.Gold, 500), '击败{0}只僵尸', 'Beat {0} zombies'],
  [0, Deed.Merge, 60, item(ItemId.Gold, 500), '合成{0}次植物', 'Merge plants {0} times'],
  [0, Deed.HeroUp, 1, item(ItemId.GreenPiece, 5), '升级{0}次英雄', 'Upgrade a hero'],
  [0, Deed.OpenBox, 1, item(ItemId.Diamond, 10), '打开{0}个宝箱', 'Open a chest'],
  [0, Deed.IdleClaim, 1, item(ItemId.Energy, 5), '领取{0}次挂机收益', 'Claim your idle rewards'],
  [0, Deed.SpendEnergy, 20, item(ItemId.Diamond, 15), '消耗{0}点体力', 'Spend {0} stamina'],
  [0, Deed.Advert, 2, item(ItemId.Diamond, 15), '观看{0}次广告', 'Watch {0} ads'],
  [1, Deed.MainStage, 5, item(ItemId.Diamond, 50), '通过第{0}章', 'Clear chapter {0}'],
  [1, Deed.MainStage, 10, item(ItemId.BlueKey, 2), '通过第{0}章', 'Clear chapter {0}'],
  [1, Deed.MainStage, 20, item(ItemId.Diamond, 100), '通过第{0}章', 'Clear chapter {0}'],
  [1, Deed.MainStage, 30, item(ItemId.PurpleKey, 1), '通过第{0}章', 'Clear chapter {0}'],
  [1, Deed.MainStage, 50, item(ItemId.PurpleKey, 2), '通过第{0}章', 'Clear chapter {0}'],
  [1, Deed.MainStage, 80, item(ItemId.PurpleKey, 3), '通过第{0}章', 'Clear chapter {0}'],
  [1, Deed.MainStage, 100, item(ItemId.Diamond, 1000), '通过第{0}章', 'Clear chapter {0}'],
  [1, Deed.Kill, 3000, item(ItemId.GreenKey, 5), '累计击败{0}只僵尸', 'Beat {0} zombies in all'],
  [1, Deed.KillBoss, 10, item(ItemId.BluePiece, 15), '累计击败{0}个首领', 'Beat {0} bosses in all'],
  [1, Deed.HeroUp, 30, item(ItemId.BluePiece, 20), '累计升级{0}次英雄', 'Upgrade heroes {0} times in all'],
  [2, Deed.Kill, 300, item(ItemId.Diamond, 20), '战令：击败{0}只僵尸', 'Pass: beat {0} zombies'],
  [
    2,
    Deed.Dungeon,
    2,
    item(ItemId.Gold, 1500),
    '战令：完成{0}次财富之船或翡翠梦境',
    'Pass: clear Fortune Ship or Jade Dreamland {0} times',
  ],
  [3, Deed.KillBoss, 30, item(ItemId.PurplePiece, 10), '战令：累计击败{0}个首领', 'Pass: beat {0} bosses in all'],
];

/**
 * Types 0 and 2, the daily kinds; the challenges of types 1 and 3 have no spare tasks.
 */
const spare: readonly Source[] = [
  [0, Deed.Combo, 10, item(ItemId.Gold, 500), '触发{0}次连续合成', 'Set off {0} chains of merges'],
  [0, Deed.Round, 15, item(ItemId.Diamond, 10), '在战斗中坚持{0}天', 'Hold out for {0} days in battles'],
  [0, Deed.BattleBox, 3, item(ItemId.GreenPiece, 5), '合成{0}次金币或箱子', 'Merge coins or boxes {0} times'],
  [0, Deed.WonBattle, 1, item(ItemId.Diamond, 10), '赢得{0}场战斗', 'Win a battle'],
  [0, Deed.SpendGold, 1000, item(ItemId.Energy, 5), '花费{0}金币', 'Spend {0} gold'],
  [2, Deed.Merge, 150, item(ItemId.Diamond, 20), '战令：合成{0}次植物', 'Pass: merge plants {0} times'],
];

/**
 * `is_spare` follows from the place in the joined list, so `rows` must come first: i = 21 is the
 * last regular task, i = 22 the first spare one with id 23.
 */
export const daily_mission: DailyMissionTable = {
  other: [
    {
      ad_tnum: 5,
      ad: [item(ItemId.Diamond, 50), item(ItemId.GreenKey, 1)],
      mission_fin_num: 8,
      mission_fin: [item(ItemId.Diamond, 30), item(ItemId.BlueKey, 1)],
    },
  ],
  missions: [...rows, ...spare].map(([task_type, condition_type, pram, reward, sc, en], i) => ({
    task_id: i + 1,
    task_type,
    condition_type,
    pram,
    missions: [reward],
    missions_word: text(`daily_mission_${i + 1}`, sc, en),
    is_spare: Number(i >= rows.length),
  })),
};
