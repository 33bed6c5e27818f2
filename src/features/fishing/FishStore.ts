/*
 * Keeps the last state that the server sent about fishing in `Info` and tells watchers of it
 * through `FlushData`. A whole message takes the place of `Info`; the smaller ones go through
 * `patch`, which writes their fields into the present `Info` and then flips the flag for that
 * part. The getters read `Info` afresh at each call, so they follow a replaced message at once.
 * `onSwitch` puts both back to their starting values.
 */
import {
  PB_RoleFishFish,
  PB_RoleFishHistoryInfo,
  PB_RoleFishTaskInfo,
  PB_RoleFishToolInfo,
  type PB_SCRoleFishBookRewardInfo,
  type PB_SCRoleFishCommonInfo,
  PB_SCRoleFishInfo,
  type PB_SCRoleFishLevelInfo,
  type PB_SCRoleFishPowerInfo,
  type PB_SCRoleFishShopInfo,
  type PB_SCRoleFishTaskInfo,
  type PB_SCRoleFishToolInfo,
} from '#proto';
import { CreateSMD, flip, SMDTriggerNotify } from '../../core/base/SmartData';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import { type FishFlag, FishFlushData } from './FishFlushData';
import { FishTables } from './FishTables';

/** What the server has said about the fisher. A whole message replaces it, the others patch it. */
export abstract class FishStore extends FishTables {
  /**
   * The same object for the whole life of the store: `onSwitch` writes into it instead of
   * replacing it, so watchers and code that holds a reference to it stay connected.
   */
  readonly FlushData = CreateSMD(FishFlushData);
  /** Empty, at level 0, until the server has told it. */
  Info = PB_SCRoleFishInfo.create();

  SetRoleFishInfo(info: PB_SCRoleFishInfo): void {
    // The message itself becomes `Info`, not a copy, so later patches write into that object.
    // `FlushCatch` is flipped too because `InfoFish` reads the catch from the same message.
    this.Info = info;
    flip(this.FlushData, 'FlushInfo', 'FlushCatch');
  }

  SetRoleFishPowerInfo({ power, nextPowerTime }: PB_SCRoleFishPowerInfo): void {
    this.patch({ power, nextPowerTime }, 'FlushPowerInfo');
  }

  SetRoleFishCommonInfo({ areaId, baitId, fishCardTime, isFetchCardReward }: PB_SCRoleFishCommonInfo): void {
    this.patch({ areaId, baitId, fishCardTime, isFetchCardReward }, 'FlushCommonInfo');
  }

  SetRoleFishLevelInfo({ level, exp }: PB_SCRoleFishLevelInfo): void {
    // Must be worked out before `patch` overwrites the old level. The test for a level above 0
    // keeps the first level told, say 0 to 5, from counting as a rise, while 4 to 5 does count and
    // marks the map if an island has 5 as its unlock level.
    const hasRisen = this.InfoLevel > 0 && level > this.InfoLevel;
    if (hasRisen && this.CfgIslandInfoByUnlockLevel(level)) this.FlushData.MapRedNum = 1;
    this.patch({ level, exp }, 'FlushLevelInfo');
  }

  SetRoleFishBookRewardInfo({ bookRewardFetchFlag }: PB_SCRoleFishBookRewardInfo): void {
    this.patch({ bookRewardFetchFlag }, 'FlushBookRewardInfo');
  }

  SetRoleFishToolInfo({ toolInfo, huanHuaActiveFlag }: PB_SCRoleFishToolInfo): void {
    // The tool list is replaced as a whole, not merged entry by entry.
    this.patch({ toolInfo, huanHuaActiveFlag }, 'FlushToolInfo');
  }

  SetRoleFishShopInfo({ buyTimes }: PB_SCRoleFishShopInfo): void {
    this.patch({ buyTimes }, 'FlushShopInfo');
  }

  SetRoleFishTaskInfo({ taskInfo }: PB_SCRoleFishTaskInfo): void {
    this.patch({ taskInfo }, 'FlushTaskInfo');
  }

  get InfoLevel(): number {
    return this.Info.level;
  }

  get InfoExp(): number {
    return this.Info.exp;
  }

  /**
   * Can be 0 before the server has told it; `FishView` then shows island 1.
   */
  get InfoAreaId(): number {
    return this.Info.areaId;
  }

  get InfoBaitId(): number {
    return this.Info.baitId;
  }

  get InfoFishCardTime(): number {
    return this.Info.fishCardTime;
  }

  get InfoIsFetchCardReward(): number {
    return this.Info.isFetchCardReward;
  }

  get InfoPower(): number {
    return this.Info.power;
  }

  get InfoNextPowerTime(): number {
    return this.Info.nextPowerTime;
  }

  get InfoHuanHuaActiveFlag(): number {
    return this.Info.huanHuaActiveFlag;
  }

  /**
   * The order matters: `FishSkin` takes entry 0 as tool type 1, entry 1 as type 2, and so on. This
   * is the stored array, not a copy.
   */
  get InfoToolInfo(): PB_RoleFishToolInfo[] {
    return this.Info.toolInfo;
  }

  get InfoTaskInfo(): PB_RoleFishTaskInfo[] {
    return this.Info.taskInfo;
  }

  get InfoHistoryInfo(): PB_RoleFishHistoryInfo[] {
    return this.Info.historyInfo;
  }

  get InfoBookRewardFetchFlag(): boolean[] {
    return this.Info.bookRewardFetchFlag;
  }

  get InfoFishList(): PB_RoleFishFish[] {
    return this.Info.fishList;
  }

  get InfoBuyTimes(): number[] {
    return this.Info.buyTimes;
  }

  /** The catch that waits to be sold, boxed or handed in; its `fishId` is 0 when there is none. */
  get InfoFish(): PB_RoleFishFish {
    return this.Info.fish ?? PB_RoleFishFish.create();
  }

  get IsCardActive(): boolean {
    // The comparison is strict, so the card has already ended at the very moment of its end time,
    // and a time of 0 counts as no card.
    return TimeCtrl.Inst().ServerTime < this.InfoFishCardTime;
  }

  /** Watchers hear of it also when the value is the same as before. */
  Announce(field: 'SelMapId' | 'SelFishType' | 'SellPrice', value: number): void {
    // Assigning a new value is enough to notify; an equal one needs the explicit trigger. Two
    // sales at 50 in a row thus both reach the watchers of `SellPrice`.
    if (this.FlushData[field] === value) SMDTriggerNotify(this.FlushData, field);
    else this.FlushData[field] = value;
  }

  override onSwitch(): void {
    // A flag that fell back would show the toast.
    Object.assign(this.FlushData, new FishFlushData(), { FlushTopShow: this.FlushData.FlushTopShow });
    // Comes after the reset above, since the flags it flips would otherwise be put back to their
    // defaults.
    this.SetRoleFishInfo(PB_SCRoleFishInfo.create());
  }

  /**
   * Changes `Info` first and flips the flag second, so a watcher that reads the getters finds the
   * new values. A field given as undefined would overwrite the old one, so callers pass just the
   * fields that their message carries.
   */
  protected patch(fields: Partial<PB_SCRoleFishInfo>, flag: FishFlag): void {
    Object.assign(this.Info, fields);
    flip(this.FlushData, flag);
  }
}
