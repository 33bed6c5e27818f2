/*
 * Holds the shop's last answers from the server and joins them with the config tables. Each setter
 * stores its message first and then flips its flag in FlushData, so that watchers who read at once
 * find the new data. The getters fall back to 0, an empty list or undefined while an answer or a
 * table is absent, which lets screens draw before the server has spoken. Boxes, exchanges, daily
 * deals, packs and gifts are separate parts that share little but this pattern. onSwitch drops all
 * the answers together.
 */
import {
  PB_DailyBuyItem,
  PB_SCDailyBuyInfo,
  PB_SCRaBarrierPackInfo,
  PB_SCRaShopGiftInfo,
  PB_SCRaShopGiftNode,
  PB_SCShopBoxInfo,
  PB_SCShopInfo,
  PB_SCShopNode,
} from '#proto';
import type { ItemNum } from '../../../config/row';
import { CreateSMD, flip, smartdata } from '../../core/base/SmartData';
import { Cfg } from '../../core/config/Cfg';
import type { StartTables } from '../../core/config/StartTables';
import { ACTIVITY_TYPE } from '../../core/enums/Activity';
import { ItemColor } from '../../core/enums/Items';
import { GiftType, GiftUnlock, ShopConfig } from '../../core/enums/Shop';
import { FunOpen, isModOpen } from '../../core/mod/FunOpen';
import { Mod } from '../../core/mod/Mod';
import { HeroData } from '../../core/model/HeroData';
import { Item } from '../../core/model/Item';
import { RoleData } from '../../core/model/RoleData';
import { DataBase } from '../../core/net/DataBase';
import type { Offer } from '../orders/Offer';

/**
 * The row types are taken from the tables' own type, so a renamed or dropped column fails to
 * compile where it is used.
 */
type BoxTable = StartTables['CfgShopBoxData'];
export type BoxPrice = BoxTable['box_price'][number];
export type BoxContents = BoxTable['shop_box'][number];
export type ExchangeRow = StartTables['CfgShopData']['shop'][number];
type GiftRow = StartTables['CfgShopGift']['shop_gift'][number];

/**
 * The `box_type` that IsBoxOffered holds back until the player has a purple hero.
 */
const DELUXE_BOX = 2;

/** A gift for a limited time. Its type is its place in the server's list. */
export interface ShopGift {
  /**
   * Both the index in GiftInfoList and the `type` column of the gift table.
   */
  readonly type: number;
  /**
   * Which gift of this type is on offer now; together with `type` it finds the row.
   */
  readonly seq: number;
  /**
   * As the server sent it. ShopData doesn't compare it with the clock, so whoever shows the gift
   * must.
   */
  readonly endTime: number;
  readonly cfg: GiftRow;
}

/**
 * Signals, not state: true and false mean nothing here, only the change does. One flag for each
 * message lets a screen redraw for just the part that it shows.
 */
class ShopFlushData {
  @smartdata FlushBoxInfo = false;
  @smartdata FlushShopInfo = false;
  @smartdata FlushDailyBuyInfo = false;
  @smartdata FlushPackInfo = false;
  @smartdata FlushGiftInfo = false;
}

/** What a gift asks of the player, by its `unlock_type`. */
const UNLOCKS: Readonly<Record<number, (least: number) => boolean>> = {
  // The number passed in is the row's `unlock_pram`, whose meaning hangs on the type: a stage here
  // and in the last entry, a count of heroes in the middle one.
  [GiftUnlock.StagePassed]: (stage) => FunOpen.Inst().IsBarrierPass(stage),
  [GiftUnlock.PurpleHeroes]: (count) => HeroData.Inst().GetHeroColorDebrisLock(ItemColor.Purple) >= count,
  // Reaching the stage is enough here, while the first entry asks that it be passed.
  [GiftUnlock.StageReached]: (stage) => RoleData.Inst().InfoMainSceneLevel >= stage,
};

/** The shop: its boxes, exchanges, daily deals, chapter packs and gifts. */
export class ShopData extends DataBase {
  readonly FlushData = CreateSMD(ShopFlushData);
  BoxInfo: PB_SCShopBoxInfo | undefined;
  /** With all exchange rows that the server has spoken of. */
  ShopInfo: PB_SCShopInfo | undefined;
  DailyBuyInfo: PB_SCDailyBuyInfo | undefined;
  BarrierPackInfo: PB_SCRaBarrierPackInfo | undefined;
  GiftInfo: PB_SCRaShopGiftInfo | undefined;
  /** The last box that was opened has raised the level. */
  private IsBoxLevelUp = false;

  // What the server says

  SetShopBoxInfo(info: PB_SCShopBoxInfo): void {
    // Must run before BoxInfo is replaced, as it compares the two. The first answer only sets the
    // starting point. Levels 0 and 1 count as the same, so 0 to 1 is no rise, while 1 to 2 is. A
    // later answer without a rise sets the mark back to false, even if nobody has read it.
    if (this.BoxInfo) this.IsBoxLevelUp = info.boxLevel > Math.max(1, this.BoxInfo.boxLevel);
    this.BoxInfo = info;
    flip(this.FlushData, 'FlushBoxInfo');
  }

  SetShopInfo({ sendType, shopList }: PB_SCShopInfo): void {
    // A single update is laid over the rows already held; any other send type starts from nothing,
    // so rows absent from it are dropped.
    const kept = sendType === ShopConfig.ShopSendType.single ? this.ShopInfoShopList : [];
    // The later node wins for the same shopIndex but keeps the earlier place. Rows 1, 2, 3 with an
    // update for 2 stay in the order 1, 2, 3, with the new 2 in the middle.
    const merged = new Map([...kept, ...shopList].map((node) => [node.shopIndex, node]));
    this.ShopInfo = PB_SCShopInfo.create({ sendType, shopList: [...merged.values()] });
    flip(this.FlushData, 'FlushShopInfo');
  }

  SetDailyBuyInfo(info: PB_SCDailyBuyInfo): void {
    this.DailyBuyInfo = info;
    flip(this.FlushData, 'FlushDailyBuyInfo');
  }

  SetBarrierPackInfo(info: PB_SCRaBarrierPackInfo): void {
    this.BarrierPackInfo = info;
    flip(this.FlushData, 'FlushPackInfo');
  }

  OnSpecialOfferGiftInfo(info: PB_SCRaShopGiftInfo): void {
    this.GiftInfo = info;
    flip(this.FlushData, 'FlushGiftInfo');
  }

  // Boxes

  get BoxInfoBoxLevel(): number {
    // 0 means that no answer has come yet.
    return this.BoxInfo?.boxLevel ?? 0;
  }

  get BoxInfoBoxExp(): number {
    return this.BoxInfo?.boxExp ?? 0;
  }

  /** True once for each rise. */
  GetIsBoxLevelUp(): boolean {
    const rose = this.IsBoxLevelUp;
    // Cleared by the reading itself, so that one rise isn't announced twice.
    this.IsBoxLevelUp = false;
    return rose;
  }

  get CfgShopBoxMaxLevel(): number {
    // The count of rows stands for the highest level, which holds as long as the levels run from 1
    // without gaps.
    return Cfg.CfgShopBoxData?.box_level.length ?? 0;
  }

  CfgShopBoxLevel(level: number): BoxTable['box_level'][number] | undefined {
    return Cfg.CfgShopBoxData?.box_level.find(({ box_level }) => box_level === level);
  }

  GetShopBoxRewardShowList(): readonly BoxPrice[] {
    return Cfg.CfgShopBoxData?.box_price ?? [];
  }

  CfgShopBoxPrice(type: number): BoxPrice | undefined {
    return this.GetShopBoxRewardShowList().find(({ box_type }) => box_type === type);
  }

  CfgShopBoxShopBox(type: number, level: number): BoxContents | undefined {
    return Cfg.CfgShopBoxData?.shop_box.find((row) => row.box_type === type && row.box_level === level);
  }

  CfgShopBoxOtherColor1Item(): number {
    return Cfg.CfgShopBoxData?.other[0]?.color1_item ?? 0;
  }

  CfgShopBoxOtherColor2Item(): number {
    return Cfg.CfgShopBoxData?.other[0]?.color2_item ?? 0;
  }

  CfgShopBoxOtherColor3Item(): number {
    return Cfg.CfgShopBoxData?.other[0]?.color3_item ?? 0;
  }

  /** The pieces in a box: the green ones, the blue and the purple, also where there are none. */
  GetBoxPieces(type: number, level: number): ItemNum[] {
    const row = this.CfgShopBoxShopBox(type, level);
    // An unknown type or level gives an empty list, not three rows of zero.
    if (!row) return [];
    return [
      { item_id: this.CfgShopBoxOtherColor1Item(), num: row.color1_num },
      { item_id: this.CfgShopBoxOtherColor2Item(), num: row.color2_num },
      { item_id: this.CfgShopBoxOtherColor3Item(), num: row.color3_num },
    ];
  }

  /**
   * Looks at the second price of the box only. Holding exactly the amount is enough: 1 key for a
   * price of 1 passes.
   */
  HasKeys({ buy_item_id2, buy_item_num2 }: BoxPrice): boolean {
    return Item.GetNum(buy_item_id2) >= buy_item_num2;
  }

  /** The deluxe box would promise a hero that a beginner can't have yet. */
  IsBoxOffered({ box_type }: BoxPrice): boolean {
    return box_type !== DELUXE_BOX || HeroData.Inst().GetHeroColorDebrisLock(ItemColor.Purple) > 0;
  }

  /**
   * A mark of 1 or 0, not a count of boxes. Keys and offer must hold for the same box, so keys to
   * a deluxe box that is still held back light nothing.
   */
  GetBoxRed(): number {
    return this.GetShopBoxRewardShowList().some((price) => this.HasKeys(price) && this.IsBoxOffered(price)) ? 1 : 0;
  }

  /**
   * The sum that ShopCtrl gives to the menu's reminder; so far the boxes alone feed it. Another
   * source needs its own signal registered in initCtrl as well.
   */
  GetAllRed(): number {
    return this.GetBoxRed();
  }

  // Exchanges and daily deals

  get ShopInfoSendType(): number {
    return this.ShopInfo?.sendType ?? 0;
  }

  get ShopInfoShopList(): readonly PB_SCShopNode[] {
    return this.ShopInfo?.shopList ?? [];
  }

  /** Page 0 is the shop's gold, page 1 the genes for materials. */
  GetShopGoldShowList(page: number): ExchangeRow[] {
    return Cfg.CfgShopData?.shop.filter((row) => row.page === page) ?? [];
  }

  GetRMBShopCfg(index: number): StartTables['CfgShopData']['shop_rmb'][number] | undefined {
    return Cfg.CfgShopData?.shop_rmb.find((row) => row.index === index);
  }

  get DailyBuyInfoDayRefreshTimes(): number {
    return this.DailyBuyInfo?.dayRefreshTimes ?? 0;
  }

  get DailyBuyInfoItemList(): readonly PB_DailyBuyItem[] {
    return this.DailyBuyInfo?.itemList ?? [];
  }

  CfgDailyBuyOtherDailyNum(): number {
    return Cfg.CfgDailyBuyData?.other[0]?.daily_num ?? 0;
  }

  CfgDailyBuyOtherReItem(): number {
    return Cfg.CfgDailyBuyData?.other[0]?.re_item ?? 0;
  }

  CfgDailyBuyOtherReItemNum(): number {
    return Cfg.CfgDailyBuyData?.other[0]?.re_item_num ?? 0;
  }

  CfgDailyBuyOtherReItemNumUp(): number {
    return Cfg.CfgDailyBuyData?.other[0]?.re_item_num_up ?? 0;
  }

  /** The price of the next refresh, after so many. */
  GetDailyBuyCost(refreshes: number): number {
    // Rises in even steps: with a base of 20 and a step of 10, the first refresh costs 20 and the
    // one after three refreshes 50.
    return this.CfgDailyBuyOtherReItemNum() + refreshes * this.CfgDailyBuyOtherReItemNumUp();
  }

  // Packs and gifts

  get BarrierPackBuy(): readonly boolean[] {
    // Indexed by the pack's `seq`. A place that is absent counts as not bought.
    return this.BarrierPackInfo?.isBuy ?? [];
  }

  get CfgBarrierPackMaxLevel(): number {
    return Cfg.CfgBarrierPack?.pack_set.length ?? 0;
  }

  CfgBarrierPack(seq: number): StartTables['CfgBarrierPack']['pack_set'][number] | undefined {
    return Cfg.CfgBarrierPack?.pack_set.find((row) => row.seq === seq);
  }

  /** The `seq` of each chapter pack on sale: one for each stage behind the player, until it is bought. */
  GetBarrierPack(): number[] {
    // At stage 4 the length is 3, giving packs 0, 1 and 2; if 1 is bought, 0 and 2 remain. Stage 1
    // gives none, and a stage of 0 makes the length -1, which Array.from treats as 0. The cap
    // keeps a player beyond the last pack from getting a `seq` without a row.
    const length = Math.min(RoleData.Inst().InfoMainSceneLevel - 1, this.CfgBarrierPackMaxLevel);
    return Array.from({ length }, (_, seq) => seq).filter((seq) => !this.BarrierPackBuy[seq]);
  }

  get GiftInfoList(): readonly PB_SCRaShopGiftNode[] {
    return this.GiftInfo?.shopList ?? [];
  }

  CfgShopGiftData(type: number, seq: number): GiftRow | undefined {
    return Cfg.CfgShopGift?.shop_gift.find((row) => row.type === type && row.seq === seq);
  }

  /** None when all of the type are bought. */
  GetGift(type: number): ShopGift | undefined {
    const node = this.GiftInfoList[type];
    // A `seq` without a row in the table means that this type has run out, so `cfg` is undefined
    // and so is the result.
    const cfg = node && this.CfgShopGiftData(type, node.seq);
    return cfg && { type, seq: node.seq, endTime: node.endTime, cfg };
  }

  /** The gifts that the player may see, also those whose time is over. */
  GetShopGift(): ShopGift[] {
    // Of these two types one is always hidden: the one for genes until that module opens, the
    // other from then on.
    const hidden = isModOpen(Mod.HeroInfo.Gene) ? GiftType.BeforeGenes : GiftType.Genes;
    // The type is the index in the full list, so it must be taken before anything is filtered out.
    // An `unlock_type` that UNLOCKS doesn't know counts as open.
    return this.GiftInfoList.flatMap((_, type) => this.GetGift(type) ?? []).filter(
      ({ type, cfg }) => type !== hidden && (UNLOCKS[cfg.unlock_type]?.(cfg.unlock_pram) ?? true),
    );
  }

  /**
   * The fields after the spread replace the row's own: in an offer `type` is the activity, `seq`
   * the gift's type, and the row's `seq` moves to `param2`. Gift type 3 at row 2 becomes seq 3,
   * param2 2. Spreading the row last would undo this.
   */
  GetGiftOffer(type: number): Offer | undefined {
    const row = this.GetGift(type)?.cfg;
    return (
      row && { ...row, type: ACTIVITY_TYPE.ShopGift, seq: type, param2: row.seq, name: 18, rewards: row.reward_item }
    );
  }

  override onSwitch(): void {
    this.BoxInfo = this.ShopInfo = this.DailyBuyInfo = this.BarrierPackInfo = this.GiftInfo = undefined;
    // An unread rise must not outlive the data it came from. With BoxInfo gone too, the next
    // answer isn't compared with the old level.
    this.IsBoxLevelUp = false;
    flip(this.FlushData, 'FlushBoxInfo');
  }
}
