import type { PB_MainFBRewardInfo } from '#proto';
import { CreateSMD, flip, smartdata } from '../../core/base/SmartData';
import { Cfg } from '../../core/config/Cfg';
import type { StartTables } from '../../core/config/StartTables';
import { isModOpen } from '../../core/mod/FunOpen';
import { Mod } from '../../core/mod/Mod';
import type { ItemRecord } from '../../core/model/Item';
import { RoleData } from '../../core/model/RoleData';
import { DataBase } from '../../core/net/DataBase';
import { LocalStorageHelper } from '../../core/storage/LocalStorageHelper';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import { ViewManager } from '../../ui/view/ViewManager';

type Table = StartTables['CfgRapidReturns'];

export enum ReturnsKind {
  /** What has gathered while the player was away. */
  Idle,
  /** A few hours' worth at once. */
  Quick,
}

/** What a request to the main line asks for, as far as it is about returns. */
export enum PlaceReturnsType {
  FETCH_TIME_INFO = 2,
  FETCH_TIME = 3,
  FETCH_QUICK_INFO = 4,
  FETCH_QUICK = 5,
}

class PlaceReturnsResultData {
  @smartdata PlaceInfoFlush = false;
  @smartdata RapidInfoFlush = false;
}

/** The window comes up by itself at most this often, in seconds. */
const TIPS_PAUSE = 7200;
const tipsKey = (): string => LocalStorageHelper.IsRemindShow('PlaceReturnsTips_');
const serverSeconds = (): number => Math.floor(TimeCtrl.Inst().ServerTime);

/** What gathers for the player by itself, and what quick returns give and cost. */
export class PlaceReturnsData extends DataBase {
  readonly ResultData = CreateSMD(PlaceReturnsResultData);
  readonly PlaceInfo_list = new Map<number, PB_MainFBRewardInfo>();
  /** Asks the server; the controller puts its function here. */
  Request: (type: PlaceReturnsType) => void = () => {};
  /** The home screen is opening for the first time, and other things are announced first. */
  private tipsShow = true;

  OnPlaceReturnsResult(info: PB_MainFBRewardInfo): void {
    this.PlaceInfo_list.set(info.rewardType, info);
    flip(this.ResultData, info.rewardType === ReturnsKind.Idle ? 'PlaceInfoFlush' : 'RapidInfoFlush');
  }

  /** While there is none, each look asks for it. */
  get PlaceInfo(): PB_MainFBRewardInfo | undefined {
    return this.infoOf(ReturnsKind.Idle, PlaceReturnsType.FETCH_TIME_INFO);
  }

  get RapidInfo(): PB_MainFBRewardInfo | undefined {
    return this.infoOf(ReturnsKind.Quick, PlaceReturnsType.FETCH_QUICK_INFO);
  }

  /** When the store is full, in server seconds; 0 before the first message. */
  GetPlaceTime(): number {
    return this.PlaceInfo_list.get(ReturnsKind.Idle)?.rewardTime ?? 0;
  }

  GetPrizeList(kind: ReturnsKind): ItemRecord[] {
    const { itemId = [], itemNum = [] } = this.PlaceInfo_list.get(kind) ?? {};
    return itemId.map((item_id, at) => ({ item_id, num: itemNum[at] ?? 0 }));
  }

  /** What an hour brings at the player's stage. */
  GetPlaceEarnings(): Table['return'][number] | undefined {
    const rows = Cfg.CfgRapidReturns?.return ?? [];
    const stage = RoleData.Inst().InfoMainSceneLevel;
    return stage >= rows.length ? rows.at(-1) : rows.find((row) => row.barrier_id === stage);
  }

  /** Quick returns bought today. */
  GetRapidReturnsNum(): number {
    return this.PlaceInfo_list.get(ReturnsKind.Quick)?.todayBuyCount ?? 0;
  }

  GetRapidReturnsMaxNum(): number {
    return Cfg.CfgRapidReturns?.get_price.length ?? 0;
  }

  /** The price of the next quick return; of the last one when all of the day are taken. */
  GetRapidReturnsConsume(): Table['get_price'][number] | undefined {
    const next = Math.min(this.GetRapidReturnsNum(), this.GetRapidReturnsMaxNum() - 1);
    return Cfg.CfgRapidReturns?.get_price.find((row) => row.time === next);
  }

  GetOtherCfg(): Table['other'][number] | undefined {
    return Cfg.CfgRapidReturns?.other[0];
  }

  /** Hours until the store is full. */
  GetTimeMax(): number {
    return this.GetOtherCfg()?.get_time_max ?? 0;
  }

  /** 1 when the store is full. */
  GetAllRed(): number {
    return TimeCtrl.Inst().ServerTime >= this.GetPlaceTime() ? 1 : 0;
  }

  /** Shows the player what has gathered, now and then. */
  PlaceReturnsTipsShow(): void {
    if (this.tipsShow) {
      this.tipsShow = false;
      return;
    }
    if (!isModOpen(Mod.PlaceReturns.View)) return;
    const last = LocalStorageHelper.PrefsInt(tipsKey());
    if (serverSeconds() - last >= TIPS_PAUSE) ViewManager.Inst().OpenViewByKey(Mod.PlaceReturns.View);
    this.ClearFirstShow();
  }

  /** The player has just seen to it: the window need not come up by itself for a while. */
  ClearFirstShow(): void {
    LocalStorageHelper.PrefsInt(tipsKey(), serverSeconds());
  }

  override onSwitch(): void {
    this.PlaceInfo_list.clear();
  }

  private infoOf(kind: ReturnsKind, request: PlaceReturnsType): PB_MainFBRewardInfo | undefined {
    const info = this.PlaceInfo_list.get(kind);
    if (!info) this.Request(request);
    return info;
  }
}
