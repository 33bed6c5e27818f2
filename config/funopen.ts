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

// One new thing after every one or two stages, so that a player is never shown five at once.
const rows: readonly (readonly [key: number, stage: number, level: number, told: number, sc: string, en: string])[] = [
  [2000, 0, 1, QUIET, '商店', 'Shop'],
  [2001, 6, 1, TOLD, '章节礼包', 'Chapter Packs'],
  [1001, 7, 1, QUIET, '每日挑战', 'Daily Challenge'],
  [3000, 0, 1, QUIET, '英雄', 'Heroes'],
  [4000, 2, 3, QUIET, '任务', 'Quests'],
  [5000, 0, 1, QUIET, '更多', 'More'],
  [8000, 0, 1, QUIET, '邮件', 'Mail'],
  [6000, 4, 1, QUIET, '战斗', 'Battles'],
  [6002, 4, 1, QUIET, '财富之船', 'Fortune Ship'],
  [6001, 5, 1, QUIET, '翡翠梦境', 'Jade Dreamland'],
  [31000, 9, 1, QUIET, '僵尸冲冲冲', 'Go! Zombies'],
  [30000, 13, 1, QUIET, '魔王城', 'Demon City'],
  [6003, 16, 1, QUIET, '守卫家园', 'Home Defense'],
  [7000, 7, 5, QUIET, '回合通行证', 'Round Pass'],
  [9002, 8, 1, QUIET, '基因', 'Genes'],
  [10000, 3, 1, QUIET, '限时礼包', 'Special Offers'],
  [12000, 3, 1, QUIET, '免广告特权', 'Ad-Free'],
  [13000, 2, 1, QUIET, '邀请好友', 'Invite Friends'],
  [15000, 9, 1, QUIET, '基因任务', 'Gene Quests'],
  [27000, 11, 1, QUIET, '英雄试炼', 'Hero Trials'],
  [50000, 3, 1, TOLD, '存钱罐', 'Saving Pot'],
  [51000, 3, 1, QUIET, '成长礼包', 'Growth Gifts'],
  [52000, 2, 1, TOLD, '挂机收益', 'Idle Rewards'],
  [53000, 1, 2, TOLD, '成长基金', 'Growth Fund'],
  [54000, 1, 2, TOLD, '开服七天乐', 'Seven Happy Days'],
  [55000, 2, 3, QUIET, '战令', 'Battle Pass'],
  [60000, 15, 1, QUIET, '限时累充', 'Top-Up Rewards'],
  [63000, 3, 1, QUIET, '七日礼包', 'Seven-Day Packs'],
  [65000, 8, 1, QUIET, '基因新手礼', 'Gene Starter Gift'],
  [66000, 5, 1, QUIET, '问卷', 'Questionnaire'],
  [100000, 2, 4, TOLD, '英雄补给卡', 'Hero Supply Card'],
  [101000, 6, 1, QUIET, '花园庆典', 'Garden Festival'],
  [102000, 6, 1, QUIET, '庆典礼包', 'Festival Gifts'],
  [103000, 3, 1, QUIET, '排行榜', 'Rankings'],
  [105000, 4, 1, QUIET, '今日增益', 'Today’s Bonus'],
  [106000, 5, 1, QUIET, '后宅探险', 'Backyard Trail'],
  [107000, 10, 1, QUIET, '领地', 'Territory'],
  [108000, 11, 1, QUIET, '矿洞', 'Mining Cave'],
  [109000, 11, 1, QUIET, '研究所', 'Institute'],
  [113000, 11, 1, QUIET, '植树节', 'Planting Day'],
  [114000, 14, 1, QUIET, '钓鱼', 'Fishing'],
  [115000, 12, 1, QUIET, '竞技场', 'Arena'],
  [116000, 12, 1, QUIET, '竞技场通行证', 'Arena Pass'],
  // The tutorial's offers must not be eaten by a free box.
  [118000, 3, 1, QUIET, '战斗加速', 'Battle Speed'],
  [118100, 4, 1, QUIET, '免费技能箱', 'Free Skill Box'],
  [120000, 10, 1, QUIET, '英雄召唤', 'Hero Draw'],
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
