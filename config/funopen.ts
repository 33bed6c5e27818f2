import { text } from './text';

/** What the player must have reached for a screen or feature; a key without a row is always open. */
export interface FunOpenRow {
  seq: number;
  /** A module key. */
  client_id: number;
  class_name: string;
  /** The main stage to be cleared; 0: none. */
  open_barrier: number;
  open_level: number;
  name: string;
  /** 1: the opening is announced. */
  interface: number;
}

export interface FunOpenTable {
  funopen: FunOpenRow[];
}

const QUIET = 0;
const TOLD = 1;

// After the basics of the first stages: one or two new things at a time, at least every second stage.
const rows: readonly (readonly [key: number, stage: number, level: number, told: number, sc: string, en: string])[] = [
  [2000, 0, 1, QUIET, '商店', 'Shop'],
  [3000, 0, 1, QUIET, '英雄', 'Heroes'],
  [5000, 0, 1, QUIET, '更多', 'More'],
  [8000, 0, 1, QUIET, '邮件', 'Mail'],
  [53000, 1, 2, TOLD, '成长基金', 'Growth Fund'],
  [54000, 1, 2, TOLD, '开服七天乐', 'Seven Happy Days'],
  [4000, 2, 3, QUIET, '任务', 'Quests'],
  [52000, 2, 1, TOLD, '挂机收益', 'Idle Rewards'],
  [55000, 2, 3, QUIET, '战令', 'Battle Pass'],
  [100000, 2, 4, TOLD, '英雄补给卡', 'Hero Supply Card'],
  // No later than the supply card: a battle grants the card's entries only together with the day's bonus.
  [105000, 2, 4, QUIET, '今日增益', 'Today’s Bonus'],
  [50000, 3, 1, TOLD, '存钱罐', 'Saving Pot'],
  [63000, 3, 1, QUIET, '七日礼包', 'Seven-Day Packs'],
  [118000, 3, 1, QUIET, '战斗加速', 'Battle Speed'],
  [6000, 4, 1, QUIET, '战斗', 'Battles'],
  [6002, 4, 1, QUIET, '财富之船', 'Fortune Ship'],
  [6001, 5, 1, QUIET, '翡翠梦境', 'Jade Dreamland'],
  // The tutorial's offers must not be eaten by a free box.
  [118100, 5, 1, QUIET, '免费技能箱', 'Free Skill Box'],
  [2001, 6, 1, TOLD, '章节礼包', 'Chapter Packs'],
  [103000, 6, 1, QUIET, '排行榜', 'Rankings'],
  [1001, 7, 1, QUIET, '每日挑战', 'Daily Challenge'],
  [7000, 7, 5, QUIET, '回合通行证', 'Round Pass'],
  [51000, 8, 1, QUIET, '成长礼包', 'Growth Pack'],
  [31000, 9, 1, QUIET, '僵尸冲冲冲', 'Go! Zombies'],
  [10000, 9, 1, QUIET, '限时礼包', 'Special Offers'],
  [120000, 10, 1, QUIET, '英雄召唤', 'Hero Draw'],
  [12000, 11, 1, QUIET, '免广告特权', 'Ad-Free'],
  [107000, 11, 1, QUIET, '领地', 'Territory'],
  [115000, 12, 1, QUIET, '竞技场', 'Arena'],
  [116000, 12, 1, QUIET, '竞技场通行证', 'Arena Pass'],
  [9002, 13, 1, QUIET, '基因', 'Genes'],
  [65000, 13, 1, QUIET, '基因新手礼', 'Gene Starter Gift'],
  [15000, 14, 1, QUIET, '基因成就', 'Gene Quests'],
  [66000, 14, 1, QUIET, '问卷', 'Survey'],
  [13000, 15, 1, QUIET, '邀请好友', 'Invite Friends'],
  [60000, 15, 1, QUIET, '限时累充', 'Top-Up Rewards'],
  [108000, 16, 1, QUIET, '矿洞', 'Mining Cave'],
  [109000, 16, 1, QUIET, '研究所', 'Institute'],
  [106000, 17, 1, QUIET, '后宅探险', 'Backyard Trail'],
  [30000, 18, 1, QUIET, '魔王城', 'Demon City'],
  [101000, 20, 1, QUIET, '花园庆典', 'Garden Festival'],
  [102000, 20, 1, QUIET, '庆典礼包', 'Festival Gifts'],
  [6003, 22, 1, QUIET, '守卫家园', 'Home Defense'],
  [114000, 24, 1, QUIET, '钓鱼', 'Fishing'],
  [27000, 26, 1, QUIET, '英雄试炼', 'Hero Trials'],
  [113000, 28, 1, QUIET, '耕种日', 'Planting Day'],
  [130000, 30, 1, QUIET, '魂器活动', 'Weapon Festival'],
  [131000, 30, 1, QUIET, '武器每周任务', 'Weekly Weapon Quests'],
  [132000, 30, 1, QUIET, '专属武器', 'Weapons'],
];

export const funopen: FunOpenTable = {
  funopen: rows.map(([client_id, open_barrier, open_level, told, sc, en], i) => ({
    seq: i + 1,
    client_id,
    class_name: '',
    open_barrier,
    open_level,
    name: text(`funopen_${client_id}`, sc, en),
    interface: told,
  })),
};
