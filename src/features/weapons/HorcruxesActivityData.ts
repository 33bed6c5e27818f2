/*
 * Keeps the last server state of the weapon event and joins it with the config tables. Messages
 * replace whole records and then flip a field of FlushData, so a listener that reads back through
 * the getters sees the new state. Most lookups start from the current period, and the server's
 * lists are read by position, with a row's seq or type as the index. Before any message has come
 * the getters fall back to zero or an empty list, so views can draw at once.
 */
import type { PB_ItemData, PB_SCHorcruxesGift, PB_SCHorcruxesInfo, PB_SCHorcruxesTask } from '#proto';
import { CreateSMD, flip, smartdata } from '../../core/base/SmartData';
import { Cfg } from '../../core/config/Cfg';
import type { StartTables } from '../../core/config/StartTables';
import { TimeType } from '../../core/enums/TimeType';
import { HeroData } from '../../core/model/HeroData';
import { Item } from '../../core/model/Item';
import { weaponOfFragment } from '../../core/model/weaponRows';
import { DataBase } from '../../core/net/DataBase';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import { begunBy } from '../../core/util/begunBy';
import { claimableFirst, ranked } from '../../core/util/sorting';
import { rowsOfPeriod } from '../activity/periods';

type Table = StartTables['CfgHorcruxes'];
export type TurnRow = Table['horcruxes_extract'][number];
export type StageRewardRow = Table['extract_gift'][number];
export type ExchangeRow = Table['horcruxes_exchange'][number];
export type WeaponTaskRow = Table['horcruxes_mis'][number];

interface HorcruxesResultData {
  Info: PB_SCHorcruxesInfo | undefined;
  TaskInfo: PB_SCHorcruxesTask | undefined;
}

class HorcruxesFlushData {
  @smartdata FlushInfo = false;
  @smartdata FlushTaskInfo = false;
  /** The prizes of a draw have come. */
  @smartdata TurnEmit = false;
}

/** The weapon festival: its roulette, shop, exchange, offers and weekly tasks. */
export class HorcruxesActivityData extends DataBase {
  readonly ResultData: HorcruxesResultData = { Info: undefined, TaskInfo: undefined };
  readonly FlushData = CreateSMD(HorcruxesFlushData);
  private turnRewards: PB_ItemData[] = [];

  /** The weapon that an item is a fragment of. */
  readonly HorcruxesItem = weaponOfFragment;

  /**
   * The record is stored before the flip because listeners read it during the redraw. Undefined is
   * allowed and clears the state.
   */
  onHorcruxesInfo(info: PB_SCHorcruxesInfo | undefined): void {
    this.ResultData.Info = info;
    flip(this.FlushData, 'FlushInfo');
  }

  /** A draw's result; the roulette goes by the notice of the items instead. */
  onHorcruxesUpdateInfo(): void {}

  onHorcruxesTaskInfo(info: PB_SCHorcruxesTask | undefined): void {
    this.ResultData.TaskInfo = info;
    flip(this.FlushData, 'FlushTaskInfo');
  }

  // The period

  GetTimeStamp(): Table['timestamp'][number] | undefined {
    const now = TimeCtrl.Inst().ServerTime;
    return begunBy(Cfg.CfgHorcruxes?.timestamp ?? [], now);
  }

  /**
   * Zero also when no period has begun; the row filters then look for period 0.
   */
  get TimestampSeq(): number {
    return this.GetTimeStamp()?.seq ?? 0;
  }

  /** 0 before the first period. */
  get EndTime(): number {
    // A period has no end of its own in this calculation: it lasts one week from its start, in
    // seconds. A start at 1,000,000 ends at 1,604,800.
    const period = this.GetTimeStamp();
    return period ? period.time_stamp + TimeType.TIME_WEEK_SECOND_NUM : 0;
  }

  // The roulette

  GetOtherCfg(): Table['other'][number] | undefined {
    return Cfg.CfgHorcruxes?.other[0];
  }

  /** What a draw is paid with. */
  get TicketId(): number {
    return this.GetOtherCfg()?.extract_item ?? 0;
  }

  get DrawCount(): number {
    return this.ResultData.Info?.drawCount ?? 0;
  }

  get DrawTimesReward(): readonly number[] {
    return this.ResultData.Info?.drawTimesReward ?? [];
  }

  /** Clockwise from the top. */
  GetTurnItemList(): TurnRow[] {
    const period = this.TimestampSeq;
    return Cfg.CfgHorcruxes?.horcruxes_extract.filter((row) => row.timestamp === period) ?? [];
  }

  /**
   * Looks at the first item of each prize row in the current period only, so an item from another
   * period's wheel gives undefined.
   */
  GetTurnItem(itemId: number): TurnRow | undefined {
    return this.GetTurnItemList().find((row) => row.item[0]?.item_id === itemId);
  }

  GetStageRewardList(): StageRewardRow[] {
    const period = this.TimestampSeq;
    return Cfg.CfgHorcruxes?.extract_gift.filter((row) => row.timestamp === period) ?? [];
  }

  /**
   * The server's list is indexed by the row's seq; a missing entry counts as 0, not yet fetched.
   * CanFetchStage relies on any other number being truthy.
   */
  IsStageFetched(seq: number): number {
    return this.DrawTimesReward[seq] ?? 0;
  }

  /**
   * With 30 draws made, a row asking for 30 can be claimed and one asking for 50 cannot; once its
   * entry is non-zero the first cannot either.
   */
  CanFetchStage(row: StageRewardRow): boolean {
    return row.times <= this.DrawCount && !this.IsStageFetched(row.seq);
  }

  /**
   * Replaces the previous batch instead of adding to it. A listener has to take the prizes when
   * TurnEmit flips, before the next draw overwrites them.
   */
  SetTurnRewards(items: PB_ItemData[]): void {
    this.turnRewards = items;
    flip(this.FlushData, 'TurnEmit');
  }

  GetTurnRewards(): PB_ItemData[] {
    return this.turnRewards;
  }

  // The shop, the exchange and the offers

  get ShopBuyCount(): readonly number[] {
    return this.ResultData.Info?.shopBuyCount ?? [];
  }

  GetShopBuyCount(seq: number): number {
    return this.ShopBuyCount[seq] ?? 0;
  }

  /** What is sold out comes last. */
  GetShopCfg(): Table['horcruxes_shop'] {
    const rows = rowsOfPeriod(this.TimestampSeq, Cfg.CfgHorcruxes?.horcruxes_shop);
    // The key is 1 for a row whose limit equals what was bought and 0 for the rest: with a limit
    // of 5, five purchases send it to the end.
    return ranked(rows, (row) => Number(row.limit_num === this.GetShopBuyCount(row.seq)));
  }

  /** The fragments for the player's own heroes come first. */
  GetExchangeCfg(): ExchangeRow[] {
    const isOwn = (row: ExchangeRow): boolean =>
      HeroData.Inst().GetHeroLevel(this.GetHorcruxesHeroId(row.item[0]?.item_id)) > 0;
    // The item leads to its weapon, the weapon to its hero, and a hero level above 0 means the
    // player owns it. Owned rows get key 0 and the others 1.
    return ranked(Cfg.CfgHorcruxes?.horcruxes_exchange ?? [], (row) => Number(!isOwn(row)));
  }

  /** 0 for an item that is no fragment of a weapon. */
  GetHorcruxesHeroId(itemId: number | undefined): number {
    return this.HorcruxesItem(itemId)?.hero_id ?? 0;
  }

  get GiftList(): readonly PB_SCHorcruxesGift[] {
    return this.ResultData.Info?.giftList ?? [];
  }

  getGiftNum(): number {
    return this.GiftList.length;
  }

  getGiftInfo(index: number): PB_SCHorcruxesGift | undefined {
    return this.GiftList[index];
  }

  GetGiftCfg(seq: number): Table['horcruxes_gift'][number] | undefined {
    return Cfg.CfgHorcruxes?.horcruxes_gift.find((row) => row.seq === seq);
  }

  // The weekly tasks

  get TaskFetch(): readonly boolean[] {
    return this.ResultData.TaskInfo?.taskFetch ?? [];
  }

  get TaskValue(): readonly number[] {
    return this.ResultData.TaskInfo?.taskProgress ?? [];
  }

  /**
   * Progress is indexed by the task's type, whereas the claimed flags are indexed by its seq.
   * Tasks of one type therefore share a counter and differ in the amount they ask for.
   */
  GetTaskProgress(type: number): number {
    return this.TaskValue[type] ?? 0;
  }

  IsTaskFetch(seq: number): boolean {
    return this.TaskFetch[seq] ?? false;
  }

  IsTaskDone(task: WeaponTaskRow): boolean {
    return this.GetTaskProgress(task.type) >= task.param;
  }

  /** What can be claimed comes first, what has been claimed last. */
  GetHorcruxesTaskCfg(): WeaponTaskRow[] {
    const rows = Cfg.CfgHorcruxes?.horcruxes_mis ?? [];
    return claimableFirst(
      rows,
      (task) => this.IsTaskDone(task),
      ({ seq }) => this.IsTaskFetch(seq),
    );
  }

  // Red dots

  GetTurnRed(): number {
    // The conditional applies to the whole `||`: one ticket is enough for a dot, and so is one
    // claimable stage without any ticket.
    return Item.GetNum(this.TicketId) > 0 || this.GetStageRewardList().some((row) => this.CanFetchStage(row)) ? 1 : 0;
  }

  GetAllRed(): number {
    return this.GetTurnRed();
  }

  GetTaskRed(): number {
    return this.GetHorcruxesTaskCfg().some((task) => this.IsTaskDone(task) && !this.IsTaskFetch(task.seq)) ? 1 : 0;
  }

  /**
   * The prizes are cleared directly, since SetTurnRewards would flip TurnEmit and the roulette
   * would take that for the answer to a draw. The other two go through their handlers, so open
   * views redraw without the old state.
   */
  override onSwitch(): void {
    this.turnRewards = [];
    this.onHorcruxesInfo(undefined);
    this.onHorcruxesTaskInfo(undefined);
  }
}
