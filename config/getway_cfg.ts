/*
 * Turns a compact list of tuples into the rows that tell where an item comes from. `Way` numbers
 * the sources, `rows` ties each number to a panel and to a Chinese and an English label, and the
 * map at the end makes the objects, with a text key built from the id.
 */
import { ACTIVITY_TYPE } from '../src/core/enums/Activity';
import { Mod } from '../src/core/mod/Mod';
import { text } from './text';

/** Where an item comes from; items name these rows in `get_way`. */
export interface GetWayTable {
  /**
   * An empty string in `act_type` means that the way belongs to no activity; of the rows below
   * only way 10 has one.
   */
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
  [Way.Shop, Mod.Shop.View, '商店', 'Shop'],
  [Way.Main, Mod.Main.View, '主线章节', 'Chapters'],
  [Way.Dungeons, Mod.ActivityCombat.View, '活动', 'Activity'],
  [Way.Tasks, Mod.Task.View, '任务', 'Quests'],
  [Way.Idle, Mod.PlaceReturns.View, '挂机收益', 'Idle Rewards'],
  [Way.Arena, Mod.Arena.View, '竞技场', 'Arena'],
  [Way.Mining, Mod.Mining.View, '矿洞', 'Mining Cave'],
  [Way.Territory, Mod.Territory.View, '领地', 'Territory'],
  [Way.Fishing, Mod.Fish.View, '钓鱼', 'Fishing'],
  [Way.HeroDraw, Mod.DrawCard.View, '英雄召唤', 'Hero Draw', ACTIVITY_TYPE.DrawCard],
  [Way.WeaponFestival, Mod.HorcruxesActivity.View, '魂器轮盘', 'Soul Roulette'],
  [Way.WeaponTasks, Mod.HorcruxesTask.View, '武器每周任务', 'Weapon Quests'],
];

export const getway_cfg: GetWayTable = {
  get_way: rows.map(([id, open_panel, sc, en, activity]) => ({
    id,
    desc: text(`getway_${id}`, sc, en),
    open_panel,
    act_type: activity ?? '',
  })),
};
