import {
  PB_RALostTempleMysteriousShop,
  PB_SCLostTempleInfo,
  PB_SCLostTempleMissionInfo,
  PB_SCLostTempleShopInfo,
} from '#proto';
import type { LostTempleTable } from '../../../config/lost_temple';
import type { ItemNum } from '../../../config/row';
import { CreateSMD, flip, smartdata } from '../../core/base/SmartData';
import { Cfg } from '../../core/config/Cfg';
import { ACTIVITY_TYPE } from '../../core/enums/Activity';
import { Mod } from '../../core/mod/Mod';
import { Views } from '../../core/mod/Views';
import { Item } from '../../core/model/Item';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import { BoxState, boxState } from '../../ui/quest/BoxState';
import { isQuestDue, type Quest } from '../../ui/quest/Quest';
import { ResPath } from '../../ui/res/ResPath';
import { ActivityData } from '../activity/ActivityData';
import { TempleRun } from './TempleRun';

export enum TempleShopKind {
  Temple = 1,
  Mysterious,
}

export enum TempleButtonType {
  MysteriousShop = 1,
  TempleShop,
  Quests,
  Pass,
}

export interface TempleButton {
  readonly type: TempleButtonType;
  readonly endTime: number;
  /** Of the mysterious shop: which of the run's it is. */
  readonly index?: number;
  /** Whose red dot it shows. */
  readonly mod_key?: number;
  /** A figure in place of the icon. */
  readonly effect?: string;
}

/** A row of one of the two shops. */
export interface TempleWare {
  readonly kind: TempleShopKind;
  readonly seq: number;
  readonly item: readonly ItemNum[];
  readonly price_item: readonly ItemNum[];
  /** Purchases that are left. */
  readonly left: number;
}

export type TempleBoxRow = LostTempleTable['mission_reward'][number];

class LoseTempleFlushData {
  @smartdata FlushInfo = false;
  @smartdata FlushShopInfo = false;
  @smartdata FlushTaskInfo = false;
  /** The hero whose card is selected; 0 for none. */
  @smartdata selectHeroId = 0;
  /** The hero that waits for the player to say whom it replaces; 0 for none. */
  @smartdata heroBattleid = 0;
}

interface LoseTempleResultData {
  Info?: PB_SCLostTempleInfo;
  ShopInfo?: PB_SCLostTempleShopInfo;
  TaskInfo?: PB_SCLostTempleMissionInfo;
}

/** The temple as the server last told it: the run, and beside it the two shops and the quests. */
export class LoseTempleData extends TempleRun {
  readonly FlushData = CreateSMD(LoseTempleFlushData);
  ResultData: LoseTempleResultData = {};
  /** The line-up has reached a cell to which the map has not walked its flag yet. */
  RoleAnim = false;

  get Info(): PB_SCLostTempleInfo | undefined {
    return this.ResultData.Info;
  }

  get ShopInfo(): PB_SCLostTempleShopInfo | undefined {
    return this.ResultData.ShopInfo;
  }

  get TaskInfo(): PB_SCLostTempleMissionInfo | undefined {
    return this.ResultData.TaskInfo;
  }

  setLoseTempleInfo(info: PB_SCLostTempleInfo): void {
    const [line, storey] = [this.GetMyLine(), this.Info?.nowStorey];
    this.ResultData.Info = info;
    if (this.GetMyLine() !== line) this.RoleAnim = storey === this.Storey && this.GetMyLine() > line;
    flip(this.FlushData, 'FlushInfo');
  }

  setLoseTempleShopInfo(info: PB_SCLostTempleShopInfo): void {
    this.ResultData.ShopInfo = info;
    flip(this.FlushData, 'FlushShopInfo');
  }

  setLoseTempleTaskInfo(info: PB_SCLostTempleMissionInfo): void {
    this.ResultData.TaskInfo = info;
    flip(this.FlushData, 'FlushTaskInfo');
  }

  /** The way into the temple. */
  openView(): void {
    Views.Inst().OpenView('LoseTempleView');
  }

  /** When the temple begins anew. */
  get EndStamp(): number {
    return endOf(ACTIVITY_TYPE.LoseTemple);
  }

  /** Seconds until then. */
  getEndTime(): number {
    return this.EndStamp - TimeCtrl.Inst().ServerTime;
  }

  getActList(): TempleButton[] {
    const endTime = this.EndStamp;
    const buttons: TempleButton[] = [
      { type: TempleButtonType.TempleShop, endTime },
      { type: TempleButtonType.Quests, endTime, mod_key: Mod.LoseTemple.Achievement },
    ];
    const { shop } = this;
    if (shop && this.isMysteriousOpen())
      buttons.push({ type: TempleButtonType.MysteriousShop, endTime: shop.endTime, index: shop.shopIndex });
    if (ActivityData.Inst().IsOnSale(ACTIVITY_TYPE.DevilWarorder))
      buttons.push({
        type: TempleButtonType.Pass,
        endTime: endOf(ACTIVITY_TYPE.DevilWarorder),
        mod_key: Mod.DevilWarorder.View,
        effect: ResPath.Spine('xianshihuodong_TB/mogu_TB/mogu_TB'),
      });
    return buttons;
  }

  // The shops

  /** What can still be bought comes first. */
  GetWares(kind: TempleShopKind): TempleWare[] {
    const isTemple = kind === TempleShopKind.Temple;
    const rows = isTemple
      ? this.GetTempleShopCfg()
      : this.GetMysteriousShopCfg(this.GetMysteriousShopEventId()).map((row, seq) => ({ ...row, seq }));
    const bought = (seq: number): number => (isTemple ? this.GetTempleShopNum(seq) : this.GetMysteriousNum(seq));
    return rows
      .map(({ seq, item, price_item, buy_times }) => ({
        kind,
        seq,
        item,
        price_item,
        left: Math.max(0, buy_times - bought(seq)),
      }))
      .sort((a, b) => Math.sign(b.left) - Math.sign(a.left) || a.seq - b.seq);
  }

  GetTempleShopCfg(): LostTempleTable['temple_shop'] {
    return Cfg.CfgLostTemple?.temple_shop ?? [];
  }

  /** How often a row has been bought. */
  GetTempleShopNum(seq: number): number {
    return this.ShopInfo?.templeShopBuyCount[seq] ?? 0;
  }

  /** The merchants that the run has met. */
  get ShopListInfo(): readonly PB_RALostTempleMysteriousShop[] {
    return this.Info?.shopList ?? [];
  }

  GetMysteriousShopCfg(eventId: number): LostTempleTable['mysterious_shop'] {
    return Cfg.CfgLostTemple?.mysterious_shop.filter((row) => row.event_id === eventId) ?? [];
  }

  GetMysteriousNum(position: number): number {
    return this.shop?.buyCount[position] ?? 0;
  }

  GetMysteriousShopEventId(): number {
    return this.shop?.eventId ?? 1;
  }

  GetMysteriousShopIndex(): number {
    return this.shop?.shopIndex ?? 0;
  }

  /** Seconds until the merchant moves on. */
  getShopListEndTime(): number {
    return (this.shop?.endTime ?? 0) - TimeCtrl.Inst().ServerTime;
  }

  isMysteriousOpen(): boolean {
    return this.getShopListEndTime() > 0 && this.GetWares(TempleShopKind.Mysterious).some(({ left }) => left > 0);
  }

  // The quests

  /** By a quest's type. */
  get TaskProgress(): readonly number[] {
    return this.TaskInfo?.missionProgress ?? [];
  }

  get TaskFetch(): readonly boolean[] {
    return this.TaskInfo?.missionFetch ?? [];
  }

  get TaskBoxFetch(): readonly boolean[] {
    return this.TaskInfo?.missionRewardFetchFlag ?? [];
  }

  GetTask(): Quest[] {
    const { TaskProgress, TaskFetch } = this;
    const rows = Cfg.CfgLostTemple?.mission ?? [];
    return rows.map(({ seq, type, describe, pram1, suc }) => ({
      seq,
      word: describe,
      value: TaskProgress[type] ?? 0,
      target: pram1,
      isFetch: TaskFetch[seq] ?? false,
      rewards: suc,
    }));
  }

  GetTaskBox(): readonly TempleBoxRow[] {
    return Cfg.CfgLostTemple?.mission_reward ?? [];
  }

  IsBoxFetched(seq: number): boolean {
    return this.TaskBoxFetch[seq] ?? false;
  }

  GetBoxState({ seq, stage_need }: TempleBoxRow): BoxState {
    return boxState(this.IsBoxFetched(seq), this.GetIntegralNum() >= stage_need);
  }

  /** The points that quests give and boxes ask for. */
  GetIntegralNum(): number {
    return Item.GetNum(this.GetTaskBox()[0]?.stage_item ?? 0);
  }

  GetTaskRed(): number {
    return Number(this.GetTask().some(isQuestDue));
  }

  GetTaskBoxRed(): number {
    return Number(this.GetTaskBox().some((box) => this.GetBoxState(box) === BoxState.Claimable));
  }

  AchievementAllRed(): number {
    return this.GetTaskRed() + this.GetTaskBoxRed();
  }

  override onSwitch(): void {
    this.ResultData = {};
    this.RoleAnim = false;
    this.difficulty = 1;
    this.FlushData.selectHeroId = 0;
    this.FlushData.heroBattleid = 0;
    flip(this.FlushData, 'FlushInfo', 'FlushShopInfo', 'FlushTaskInfo');
  }

  /** Of the merchants that the run has met, only the last one still sells. */
  private get shop(): PB_RALostTempleMysteriousShop | undefined {
    return this.ShopListInfo.at(-1);
  }
}

const endOf = (type: ACTIVITY_TYPE): number => ActivityData.Inst().GetEndStampTime(type);
