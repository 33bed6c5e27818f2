import { text } from './text';

/** The entries on both sides of the home screen, and in its two collections. */
export interface ActivityMainRow {
  /** The activity that must run; 0: none. */
  act_id: number;
  mod_key: number;
  /** 0: on the home screen; else the collection that holds it. */
  gather_icon: number;
  /** 1 left, 2 right, 0 in a collection. */
  icon_location: number;
  is_open: number;
  /** A collection's number. */
  param: number;
  /** Where an unlock notice flies: 1 right, 2 left, 3 down. */
  type: number;
  icon: string;
  /** A looping animation in place of the icon. */
  over_special_effect_id: string;
  /** Under its icon: short. */
  name: string;
}

export interface ActivityMainTable {
  main_activity: ActivityMainRow[];
}

const GIFTS = 1;
export const EVENTS = 2;
const LEFT = 1;
const RIGHT = 2;

type Source = readonly [act: number, key: number, icon: string, sc: string, en: string];

const left: readonly Source[] = [
  [0, 100000, 'supply_card', '补给卡', 'Supplies'],
  [0, 53000, 'growth_fund', '成长基金', 'Fund'],
  [0, 52000, 'idle_returns', '挂机收益', 'Idle'],
  [0, 54000, 'seven_days', '七天乐', '7 Days'],
  [0, 70002, 'events', '限时活动', 'Events'],
  [2054, 7000, 'round_pass', '通行证', 'Pass'],
  [0, 15000, 'gene_tasks', '基因成就', 'Genes'],
  [0, 103000, 'rankings', '排行榜', 'Ranks'],
];
const right: readonly Source[] = [
  [0, 57000, 'first_charge', '首充', '1st Top-up'],
  [0, 50000, 'saving_pot', '存钱罐', 'Saving Pot'],
  [0, 70001, 'gifts', '礼包', 'Offers'],
  [2075, 120000, 'hero_draw', '英雄召唤', 'Draw'],
  [2077, 115000, 'arena', '竞技场', 'Arena'],
  [0, 114000, 'fishing', '钓鱼', 'Fishing'],
  [0, 130000, 'weapon_festival', '魂器活动', 'Weapons'],
  [0, 66000, 'questionnaire', '问卷', 'Survey'],
  [0, 119000, 'add_desktop', '添加桌面', 'Shortcut'],
  [0, 5002, 'game_club', '游戏圈', 'Club'],
];
const gifts: readonly Source[] = [
  [2051, 56000, 'new_pack', '新手礼包', 'Newbie'],
  [2052, 51000, 'growth_gift', '成长礼包', 'Growth'],
  [0, 12000, 'no_adverts', '免广告', 'Ad-Free'],
  [2063, 63000, 'seven_days_pack', '七日礼包', '7 Packs'],
  [2065, 60000, 'recharge', '累充奖励', 'Top-ups'],
  [2064, 65000, 'gene_gift', '基因礼包', 'Gene Gift'],
  [2068, 110000, 'gene_offer', '基因特惠', 'Gene Deal'],
  [2055, 102000, 'festival_gift', '庆典礼包', 'Party Gift'],
];
const events: readonly Source[] = [
  [2070, 6003, 'home_defence', '守卫家园', 'Defense'],
  [2056, 101000, 'festival', '花园庆典', 'Festival'],
  [2061, 106000, 'backyard', '后宅探险', 'Backyard'],
  [0, 27000, 'hero_trial', '英雄试炼', 'Trials'],
  [2072, 113000, 'planting_day', '耕种日', 'Planting'],
  [2049, 13000, 'invite', '邀请好友', 'Invite'],
];

const COLLECTIONS: Readonly<Record<number, number>> = { 70001: GIFTS, 70002: EVENTS };

const entries = (sources: readonly Source[], gather_icon: number, icon_location: number): ActivityMainRow[] =>
  sources.map(([act_id, mod_key, icon, sc, en]) => ({
    act_id,
    mod_key,
    gather_icon,
    icon_location,
    is_open: 1,
    param: COLLECTIONS[mod_key] ?? 0,
    type: icon_location === LEFT ? 2 : icon_location === RIGHT ? 1 : 0,
    icon,
    over_special_effect_id: '',
    name: text(`act_name_${icon}`, sc, en),
  }));

export const activity_main: ActivityMainTable = {
  main_activity: [
    ...entries(left, 0, LEFT),
    ...entries(right, 0, RIGHT),
    ...entries(gifts, GIFTS, 0),
    ...entries(events, EVENTS, 0),
  ],
};
