import { text } from './text';

/** Where an item comes from; items name these rows in `get_way`. */
export interface GetWayTable {
  get_way: { id: number; desc: string; open_panel: number | ''; act_type: number | '' }[];
}

/** The ways by name, for the item tables. */
export const Way = {
  Shop: 1,
  Main: 2,
  Dungeons: 3,
  Tasks: 4,
  Idle: 5,
  Arena: 6,
  Mining: 7,
  Territory: 8,
  Fishing: 9,
  HeroDraw: 10,
  WeaponFestival: 11,
  WeaponTasks: 12,
} as const;

const rows: readonly (readonly [id: number, panel: number, sc: string, en: string, activity?: number])[] = [
  [Way.Shop, 2000, '商店', 'Shop'],
  [Way.Main, 1000, '主线章节', 'Chapters'],
  [Way.Dungeons, 6000, '活动', 'Activity'],
  [Way.Tasks, 4000, '任务', 'Quests'],
  [Way.Idle, 52000, '挂机收益', 'Idle Rewards'],
  [Way.Arena, 115000, '竞技场', 'Arena'],
  [Way.Mining, 108000, '矿洞', 'Mining Cave'],
  [Way.Territory, 107000, '领地', 'Territory'],
  [Way.Fishing, 114000, '钓鱼', 'Fishing'],
  [Way.HeroDraw, 120000, '英雄召唤', 'Hero Draw', 2075],
  [Way.WeaponFestival, 130000, '魂器活动', 'Weapon Festival'],
  [Way.WeaponTasks, 131000, '武器每周任务', 'Weekly Weapon Quests'],
];

export const getway_cfg: GetWayTable = {
  get_way: rows.map(([id, open_panel, sc, en, activity]) => ({
    id,
    desc: text(`getway_${id}`, sc, en),
    open_panel,
    act_type: activity ?? '',
  })),
};
