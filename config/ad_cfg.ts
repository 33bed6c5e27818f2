/*
 * Unfolds a compact map of advert places into the rows of `ad_cfg`. Each entry of `rows` holds a
 * level, the adverts a day and then the rewards, and its AdKind key becomes the row's `seq`. As
 * the map is a Record over AdKind, a kind left out does not compile.
 */
import { type AdKind, AdType } from '../src/core/enums/Role';
import { ItemId } from './ids';
import { type ItemNum, item } from './row';

/** One row per place where a rewarded advert is offered; a column `<spid>_view` overrides `view` for one package. */
export interface AdTable {
  ad_type: {
    seq: number;
    view: number;
    level: number;
    /** Adverts a day; 0: as many as the player likes. */
    ad_param: number;
    ad_award: ItemNum[];
  }[];
}

/**
 * The rewards are the rest of the tuple and may be missing: `relive` with [1, 0] becomes level 1,
 * no daily limit and an empty `ad_award`.
 */
const rows: Readonly<Record<AdKind, readonly [level: number, perDay: number, ...award: ItemNum[]]>> = {
  [AdType.task_flush]: [3, 5],
  [AdType.shop_dicount]: [2, 1],
  [AdType.shop_diamond]: [2, 3, item(ItemId.Diamond, 20)],
  [AdType.shop_gold]: [2, 3, item(ItemId.Gold, 1000)],
  [AdType.shop_dicount_flush]: [2, 3],
  [AdType.quick_get]: [2, 3],
  [AdType.energy_buy]: [2, 3, item(ItemId.Energy, 10)],
  [AdType.relive]: [1, 0],
  [AdType.battle_flush_skill]: [2, 0],
  [AdType.main_ad]: [5, 3, item(ItemId.Gold, 1500)],
  [AdType.deep_cele_gift]: [3, 1],
  [AdType.win_box]: [2, 10, item(ItemId.Gold, 400), item(ItemId.GreenPiece, 6), item(ItemId.BluePiece, 2)],
  [AdType.pub_flush]: [3, 3],
  [AdType.Energ_recover]: [3, 3],
  [AdType.act_hou_zai]: [3, 5],
  [AdType.mail]: [3, 5],
  [AdType.mining_excavate]: [3, 3, item(ItemId.Pickaxe, 10)],
  [AdType.mining_bit]: [3, 2, item(ItemId.Drill, 1)],
  [AdType.mining_bomb]: [3, 2, item(ItemId.Bomb, 1)],
  [AdType.Institute]: [3, 5],
  [AdType.territory_flush]: [3, 5],
  [AdType.fish_bread]: [3, 3, item(ItemId.Bread, 10)],
  [AdType.battle_speed]: [1, 0],
  [AdType.battle_free_box]: [2, 0],
};

/**
 * Object.entries gives the keys as strings, hence Number; integer keys come out in ascending
 * order, not as written above.
 */
export const ad_cfg: AdTable = {
  ad_type: Object.entries(rows).map(([seq, [level, ad_param, ...ad_award]]) => ({
    seq: Number(seq),
    view: 1,
    level,
    ad_param,
    ad_award,
  })),
};
