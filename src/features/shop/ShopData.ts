import {
  PB_SCDailyBuyInfo,
  PB_SCRaBarrierPackInfo,
  PB_SCRaShopGiftInfo,
  PB_SCRaShopGiftNode,
  PB_SCShopBoxInfo,
  PB_SCShopInfo,
  PB_SCShopNode,
} from '#proto';
import type { ItemNum } from '../../../config/row';
import { CreateSMD, smartdata } from '../../core/base/SmartData';
import { Cfg } from '../../core/config/Cfg';
import type { StartTables } from '../../core/config/StartTables';
import { ACTIVITY_TYPE } from '../../core/enums/Activity';
import { ItemColor } from '../../core/enums/Items';
import { GiftType, GiftUnlock, ShopConfig } from '../../core/enums/Shop';
import { FunOpen } from '../../core/mod/FunOpen';
import { Mod } from '../../core/mod/Mod';
import { HeroData } from '../../core/model/HeroData';
import { Item } from '../../core/model/Item';
import { RoleData } from '../../core/model/RoleData';
import { DataBase } from '../../core/net/DataBase';
import type { Offer } from '../offers/Offer';

type BoxTable = StartTables['CfgShopBoxData'];
export type BoxPrice = BoxTable['box_price'][number];
export type BoxContents = BoxTable['shop_box'][number];
export type ExchangeRow = StartTables['CfgShopData']['shop'][number];
type GiftRow = StartTables['CfgShopGift']['shop_gift'][number];

/** A gift for a limited time. Its type is its place in the server's list. */
export interface ShopGift {
  readonly type: number;
  readonly seq: number;
  readonly endTime: number;
  readonly cfg: GiftRow;
}

class ShopFlushData {
  @smartdata FlushBoxInfo = false;
  @smartdata FlushShopInfo = false;
  @smartdata FlushDailyBuyInfo = false;
  @smartdata FlushPackInfo = false;
  @smartdata FlushGiftInfo = false;
}

/** What a gift asks of the player, by its `unlock_type`. */
const UNLOCKS: Readonly<Record<number, (least: number) => boolean>> = {
  [GiftUnlock.StagePassed]: (stage) => FunOpen.Inst().IsBarrierPass(stage),
  [GiftUnlock.PurpleHeroes]: (count) => HeroData.Inst().GetHeroColorDebrisLock(ItemColor.Purple) >= count,
  [GiftUnlock.StageReached]: (stage) => RoleData.Inst().InfoMainSceneLevel >= stage,
};

/** The shop: its boxes, exchanges, daily deals, chapter packs and gifts. */
export class ShopData extends DataBase {
  readonly FlushData = CreateSMD(ShopFlushData);
  BoxInfo: PB_SCShopBoxInfo | undefined;
  /** The exchange rows that the server has spoken of; none before it has. */
  ShopInfo: readonly PB_SCShopNode[] | undefined;
  DailyBuyInfo: PB_SCDailyBuyInfo | undefined;
  private BarrierPackBuy: readonly boolean[] = [];
  private GiftInfoList: readonly PB_SCRaShopGiftNode[] = [];
  /** The last box that was opened has raised the level. */
  private IsBoxLevelUp = false;

  // What the server says

  SetShopBoxInfo(info: PB_SCShopBoxInfo): void {
    if (this.BoxInfo) this.IsBoxLevelUp = info.boxLevel > Math.max(1, this.BoxInfo.boxLevel);
    this.BoxInfo = info;
    this.flip('FlushBoxInfo');
  }

  SetShopInfo({ sendType, shopList }: PB_SCShopInfo): void {
    const kept = sendType === ShopConfig.ShopSendType.single ? (this.ShopInfo ?? []) : [];
    this.ShopInfo = [...new Map([...kept, ...shopList].map((node) => [node.shopIndex, node])).values()];
    this.flip('FlushShopInfo');
  }

  SetDailyBuyInfo(info: PB_SCDailyBuyInfo): void {
    this.DailyBuyInfo = info;
    this.flip('FlushDailyBuyInfo');
  }

  SetBarrierPackInfo({ isBuy }: PB_SCRaBarrierPackInfo): void {
    this.BarrierPackBuy = isBuy;
    this.flip('FlushPackInfo');
  }

  OnSpecialOfferGiftInfo({ shopList }: PB_SCRaShopGiftInfo): void {
    this.GiftInfoList = shopList;
    this.flip('FlushGiftInfo');
  }

  // Boxes

  get BoxInfoBoxLevel(): number {
    return this.BoxInfo?.boxLevel ?? 0;
  }

  get BoxInfoBoxExp(): number {
    return this.BoxInfo?.boxExp ?? 0;
  }

  /** True once for each rise. */
  GetIsBoxLevelUp(): boolean {
    const rose = this.IsBoxLevelUp;
    this.IsBoxLevelUp = false;
    return rose;
  }

  get CfgShopBoxMaxLevel(): number {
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

  /** The pieces in a box: the green ones, the blue and the purple, also where there are none. */
  GetBoxPieces(type: number, level: number): ItemNum[] {
    const row = this.CfgShopBoxShopBox(type, level);
    const other = Cfg.CfgShopBoxData?.other[0];
    if (!row || !other) return [];
    return ([1, 2, 3] as const).map((colour) => ({
      item_id: other[`color${colour}_item`],
      num: row[`color${colour}_num`],
    }));
  }

  HasKeys({ buy_item_id2, buy_item_num2 }: BoxPrice): boolean {
    return Item.GetNum(buy_item_id2) >= buy_item_num2;
  }

  GetBoxRed(): number {
    return this.GetShopBoxRewardShowList().some((price) => this.HasKeys(price)) ? 1 : 0;
  }

  // Exchanges and daily deals

  /** Page 0 is the shop's gold, page 1 the genes for materials. */
  GetShopGoldShowList(page: number): ExchangeRow[] {
    return Cfg.CfgShopData?.shop.filter((row) => row.page === page) ?? [];
  }

  GetRMBShopCfg(index: number): StartTables['CfgShopData']['shop_rmb'][number] | undefined {
    return Cfg.CfgShopData?.shop_rmb.find((row) => row.index === index);
  }

  CfgDailyBuyOther(): StartTables['CfgDailyBuyData']['other'][number] | undefined {
    return Cfg.CfgDailyBuyData?.other[0];
  }

  /** The price of the next refresh, after so many. */
  GetDailyBuyCost(refreshes: number): number {
    const { re_item_num = 0, re_item_num_up = 0 } = this.CfgDailyBuyOther() ?? {};
    return re_item_num + refreshes * re_item_num_up;
  }

  // Packs and gifts

  /** The chapter packs on sale: one for each stage behind the player, until it is bought. */
  GetBarrierPack(): StartTables['CfgBarrierPack']['pack_set'] {
    const behind = RoleData.Inst().InfoMainSceneLevel - 1;
    return Cfg.CfgBarrierPack?.pack_set.filter(({ seq }) => seq < behind && !this.BarrierPackBuy[seq]) ?? [];
  }

  /** None when all of the type are bought. */
  GetGift(type: number): ShopGift | undefined {
    const { seq, endTime = 0 } = this.GiftInfoList[type] ?? {};
    const cfg = Cfg.CfgShopGift?.shop_gift.find((row) => row.type === type && row.seq === seq);
    return cfg && { type, seq: cfg.seq, endTime, cfg };
  }

  /** The gifts that the player may see, also those whose time is over. */
  GetShopGift(): ShopGift[] {
    const hidden = FunOpen.Inst().GetFunIsOpen(Mod.HeroInfo.Gene).is_open ? GiftType.BeforeGenes : GiftType.Genes;
    return this.GiftInfoList.flatMap((_, type) => this.GetGift(type) ?? []).filter(
      ({ type, cfg }) => type !== hidden && (UNLOCKS[cfg.unlock_type]?.(cfg.unlock_pram) ?? true),
    );
  }

  GetGiftOffer(type: number): Offer | undefined {
    const row = this.GetGift(type)?.cfg;
    return (
      row && { ...row, type: ACTIVITY_TYPE.ShopGift, seq: type, param2: row.seq, name: 18, rewards: row.reward_item }
    );
  }

  override onSwitch(): void {
    this.BoxInfo = this.ShopInfo = this.DailyBuyInfo = undefined;
    this.BarrierPackBuy = this.GiftInfoList = [];
    this.IsBoxLevelUp = false;
    this.flip('FlushBoxInfo');
  }

  private flip(flag: keyof ShopFlushData): void {
    this.FlushData[flag] = !this.FlushData[flag];
  }
}
