/*
 * Looks up rows of the fishing config for the rest of the feature. Every lookup goes through
 * `rows`, which reads the config at the time of the call and gives an empty list when it is
 * absent. Callers therefore see one of three plain results: 0 for a single setting, undefined for
 * a row that isn't found, or an empty list. Where several rows match a single lookup, the first in
 * table order wins.
 */
import type { FishRow, FishTable } from '../../../config/fish';
import { Cfg } from '../../core/config/Cfg';
import { CommonId } from '../../core/enums/Items';
import { DataBase } from '../../core/net/DataBase';
import { Language } from '../../core/text/Language';

/**
 * The type parameter ties the row type to the section name, so a caller can't read a column of
 * another section. The fallback covers both a config that isn't loaded and a section that it
 * lacks.
 */
const rows = <Section extends keyof FishTable>(section: Section): readonly FishRow<Section>[] =>
  Cfg.CfgFish?.[section] ?? [];

/** One thing that the fisher card brings; without a count it is words alone. */
export interface CardBenefit {
  /**
   * Position in the list, counted from 0.
   */
  readonly seq: number;
  /**
   * 0 when the benefit has no item to show.
   */
  readonly item_id: number;
  readonly num: number;
}

/** The fishing table. Nothing here depends on the role. */
export abstract class FishTables extends DataBase {
  /**
   * Like the other single settings, this comes from the first row of `other`, and 0 stands for a
   * missing row.
   */
  get CfgOtherBreadId(): number {
    return rows('other')[0]?.bread_id ?? 0;
  }

  get CfgOtherFishCoin(): number {
    return rows('other')[0]?.fish_coin ?? 0;
  }

  /** The item that replaces an order. */
  get CfgOtherRefreshTime(): number {
    return rows('other')[0]?.refresh_time ?? 0;
  }

  /** The diamonds that come with the fisher card. */
  get CfgOtherReward(): number {
    return rows('other')[0]?.reward ?? 0;
  }

  get CfgOtherDailyBread(): number {
    return rows('other')[0]?.daily_bread ?? 0;
  }

  get CfgOtherDailyRefresh(): number {
    return rows('other')[0]?.daily_refresh ?? 0;
  }

  get CfgOtherPrice(): number {
    return rows('other')[0]?.price ?? 0;
  }

  get CfgOtherBreadMax(): number {
    return rows('other')[0]?.bread_max ?? 0;
  }

  /**
   * `FishView` uses the `exp` of this row as the end of the level bar and falls back to 0 when the
   * level has no row.
   */
  CfgFisherLevelByLevel(level: number): FishRow<'fisher_level'> | undefined {
    return rows('fisher_level').find((row) => row.level === level);
  }

  CfgFishInfoByFishId(fishId: number): FishRow<'fish_info'> | undefined {
    return rows('fish_info').find((row) => row.fish_id === fishId);
  }

  CfgDailyOrderByOrderId(orderId: number): FishRow<'daily_order'> | undefined {
    return rows('daily_order').find((row) => row.order_id === orderId);
  }

  /** Without a page, the groups of all islands. */
  CfgTuJianByPage(page?: number): FishRow<'tujian'>[] {
    // Compared with undefined rather than tested for truth, so that page 0 would still filter.
    return rows('tujian').filter((row) => page === undefined || row.page === page);
  }

  CfgIslandInfoByIslandId(island: number): FishRow<'island_info'> | undefined {
    return rows('island_info').find((row) => row.island_id === island);
  }

  /**
   * An exact match, not "unlocked by this level": most callers should expect undefined.
   * `SetRoleFishLevelInfo` relies on that to tell whether a new level opens an island.
   */
  CfgIslandInfoByUnlockLevel(level: number): FishRow<'island_info'> | undefined {
    return rows('island_info').find((row) => row.unlock_level === level);
  }

  /**
   * Both keys must match, as a tool has a row for each of its levels.
   */
  CfgToolInfoByIdLevel(tool: number, level: number): FishRow<'tool_info'> | undefined {
    return rows('tool_info').find((row) => row.tool_id === tool && row.level === level);
  }

  CfgToolImageByImageId(image: number): FishRow<'tool_image'> | undefined {
    return rows('tool_image').find((row) => row.image_id === image);
  }

  /** A tool's first skin. */
  CfgToolImageByImageType(tool: number): FishRow<'tool_image'> | undefined {
    return this.GetFashionShowList(tool)[0];
  }

  CfgToolImageByJihuoItem(itemId: number): FishRow<'tool_image'> | undefined {
    return rows('tool_image').find((row) => row.jihuo_item === itemId);
  }

  /**
   * Undefined for an unknown bait, in which case the tool strip leaves its bait button as it was.
   */
  CfgBaitInfoByBaitId(bait: number): FishRow<'bait_info'> | undefined {
    return rows('bait_info').find((row) => row.bait_id === bait);
  }

  CfgBaitInfoByItemId(itemId: number): FishRow<'bait_info'> | undefined {
    return rows('bait_info').find((row) => row.item_id === itemId);
  }

  CfgShopBySeq(seq: number): FishRow<'shop'> | undefined {
    return rows('shop').find((row) => row.seq === seq);
  }

  CfgRandPointsByType(type: number): FishRow<'rand_point'>[] {
    return rows('rand_point').filter((row) => row.type === type);
  }

  /** Type 0 stands for all. */
  GetTypeShowList(): { type: number; name: string }[] {
    // The place of a name in the language list is its type, so reordering that list would change
    // what each type means.
    return Language.Fish.TypeShow.map((name, type) => ({ type, name }));
  }

  GetShopShowList(): readonly FishRow<'shop'>[] {
    // Hands out the config's own array, hence the readonly type; sort or change a copy.
    return rows('shop');
  }

  GetBaitShowList(): readonly FishRow<'bait_info'>[] {
    return rows('bait_info');
  }

  GetMapShowList(): FishRow<'island_info'>[] {
    // Keeps one row per island, the first with its id, by comparing each row with what the lookup
    // returns. Rows with ids 1, 1, 2 give the first and the third.
    return rows('island_info').filter((row) => row === this.CfgIslandInfoByIslandId(row.island_id));
  }

  GetFashionShowList(tool: number): FishRow<'tool_image'>[] {
    // Keeps table order, on which `CfgToolImageByImageType` depends when it takes entry 0 as the
    // first skin.
    return rows('tool_image').filter((row) => row.image_type === tool);
  }

  GetCardShowList(): CardBenefit[] {
    // `seq` is added from the position, so the diamonds get 0, the daily bread 1 and the daily
    // refresh item 2. The last two entries, 3 and 4, have neither item nor count. Moving an entry
    // changes its `seq`.
    return [
      { item_id: CommonId.Diamond, num: this.CfgOtherReward },
      { item_id: this.CfgOtherBreadId, num: this.CfgOtherDailyBread },
      { item_id: this.CfgOtherRefreshTime, num: this.CfgOtherDailyRefresh },
      { item_id: 0, num: 0 },
      { item_id: 0, num: 0 },
    ].map((benefit, seq) => ({ seq, ...benefit }));
  }
}
