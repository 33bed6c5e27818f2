/*
 * Keeps the latest state the server has sent about territories and answers the questions of the
 * views. A setter stores first and flips its flag afterwards, so a listener that reads the getters
 * sees the new state. Territory messages are merged into one object, as the reason in each tells
 * which part counts, while the other four kinds replace what was there. Before the first message,
 * or without the config table, the getters give defaults such as 0, 1, undefined or an empty list,
 * so callers need no check for a missing message.
 */
import {
  PB_RoleInfo,
  PB_SCTerritoryBotInfo,
  PB_SCTerritoryBotNode,
  PB_SCTerritoryInfo,
  PB_SCTerritoryItemNode,
  PB_SCTerritoryNeighbourInfo,
  PB_SCTerritoryNeighbourRole,
  PB_SCTerritoryRedInfo,
  PB_SCTerritoryReportInfo,
  PB_SCTerritoryReportNode,
} from '#proto';
import type { TerritoryTable } from '../../../config/territory';
import { CreateSMD, flip, smartdata } from '../../core/base/SmartData';
import { Cfg } from '../../core/config/Cfg';
import { isModOpen } from '../../core/mod/FunOpen';
import { Mod } from '../../core/mod/Mod';
import { Views } from '../../core/mod/Views';
import { RoleData } from '../../core/model/RoleData';
import { DataBase } from '../../core/net/DataBase';
import { MiningData } from '../cave/mining/MiningData';
import {
  efficiencyTier,
  NeighborType,
  nextCartRow,
  type ResourceRow,
  TERRITORY_SLOTS,
  TerritoryRetType,
} from './TerritoryConfig';

/**
 * The flip is the signal, and the value itself carries nothing; the data lies in ResultData. With
 * one flag for each message, a view wakes only for the part it shows.
 */
class TerritoryFlushData {
  @smartdata FlushInfo = false;
  @smartdata FlushNeighbourInfo = false;
  @smartdata FlushBotInfo = false;
  @smartdata FlushReportInfo = false;
  @smartdata FlushRedInfo = false;
}

interface TerritoryResultData {
  /** Merged from all that came: the carts and the power are the player's, the owner and the slots those on show. */
  Info?: PB_SCTerritoryInfo;
  NeighbourInfo?: PB_SCTerritoryNeighbourInfo;
  BotInfo?: PB_SCTerritoryBotInfo;
  ReportInfo?: PB_SCTerritoryReportInfo;
  RedInfo?: PB_SCTerritoryRedInfo;
}

/** The territory on show, the player's own or a visited one, and the player's carts, neighbours and records. */
export class TerritoryData extends DataBase {
  readonly FlushData = CreateSMD(TerritoryFlushData);
  /**
   * Replaced as a whole in onSwitch, so a reference kept elsewhere would go stale; read it through
   * the getters.
   */
  ResultData: TerritoryResultData = {};
  /** A resource arrived while the hub was closed; the next opening fetches it. */
  FetchReward = false;

  /**
   * The reason picks the fields that are taken over, and the other counts in the message are
   * ignored: with bot_run_num and botRunNum 2, the running carts become 2 whatever botNum says.
   * The reasons fetch_item and refresh_item match no branch and bring slots alone.
   */
  SetTerritoryInfo(news: PB_SCTerritoryInfo): void {
    const info = (this.ResultData.Info ??= PB_SCTerritoryInfo.create({ itemList: [] }));
    const { reason, roleInfo, territoryLevel, botNum, botRunNum, botBuyCount, rewardCount } = news;
    if (reason === TerritoryRetType.info) {
      // The counts belong to the player, so they are taken from the player's own territory. A
      // visit to a neighbour changes the owner, the level and the slots, but leaves carts and
      // power as they were.
      if (isMe(roleInfo)) Object.assign(info, { botNum, botRunNum, botBuyCount, rewardCount });
      Object.assign(info, { roleInfo, territoryLevel });
    } else if (reason === TerritoryRetType.reward_count) info.rewardCount = rewardCount;
    else if (reason === TerritoryRetType.bot_run_num) info.botRunNum = botRunNum;
    else if (reason === TerritoryRetType.buy_bot) {
      // Stored before the window opens, so that the new count is already there to be read.
      Object.assign(info, { botNum, botBuyCount });
      Views.Inst().OpenView('TerritoryCartGetView');
    }
    // Merged by index: a message with slot 3 alone leaves the other slots untouched. An index of 5
    // or more is dropped. If slot 3 is the first ever to come, entries 0 to 2 stay undefined until
    // their own slots arrive.
    for (const slot of news.itemList) if (slot.index < TERRITORY_SLOTS) info.itemList[slot.index] = slot;
    flip(this.FlushData, 'FlushInfo');
  }

  SetTerritoryNeighbourInfo(info: PB_SCTerritoryNeighbourInfo): void {
    this.ResultData.NeighbourInfo = info;
    flip(this.FlushData, 'FlushNeighbourInfo');
  }

  SetTerritoryBotInfo(info: PB_SCTerritoryBotInfo): void {
    this.ResultData.BotInfo = info;
    flip(this.FlushData, 'FlushBotInfo');
  }

  SetTerritoryReportInfo(info: PB_SCTerritoryReportInfo): void {
    this.ResultData.ReportInfo = info;
    flip(this.FlushData, 'FlushReportInfo');
  }

  SetTerritoryRedInfo(info: PB_SCTerritoryRedInfo): void {
    this.ResultData.RedInfo = info;
    flip(this.FlushData, 'FlushRedInfo');
  }

  get Info(): PB_SCTerritoryInfo | undefined {
    return this.ResultData.Info;
  }

  get InfoBotNum(): number {
    return this.Info?.botNum ?? 0;
  }

  get InfoBotRunNum(): number {
    return this.Info?.botRunNum ?? 0;
  }

  get InfoBotBuyCount(): number {
    return this.Info?.botBuyCount ?? 0;
  }

  /** The carts that are not out on a slot. */
  get FreeBotNum(): number {
    // With 5 carts owned and 3 out, 2 are free.
    return this.InfoBotNum - this.InfoBotRunNum;
  }

  /** The power value. */
  get InfoRewardCount(): number {
    return this.Info?.rewardCount ?? 0;
  }

  get InfoItemList(): readonly PB_SCTerritoryItemNode[] {
    return this.Info?.itemList ?? [];
  }

  /** The owner of the territory on show. */
  get InfoRoleInfo(): PB_RoleInfo | undefined {
    return this.Info?.roleInfo ?? undefined;
  }

  get IsMyTerritory(): boolean {
    // Until an owner is known, the territory counts as the player's own.
    return !this.InfoRoleInfo || isMe(this.InfoRoleInfo);
  }

  get BotInfoBotList(): readonly PB_SCTerritoryBotNode[] {
    return this.ResultData.BotInfo?.botList ?? [];
  }

  get ReportInforRportList(): readonly PB_SCTerritoryReportNode[] {
    return this.ResultData.ReportInfo?.reportList ?? [];
  }

  get NeighbourInfoNeighbourList(): readonly PB_SCTerritoryNeighbourRole[] {
    return this.ResultData.NeighbourInfo?.neighbourList ?? [];
  }

  get NeighbourInfoEnemyList(): readonly PB_SCTerritoryNeighbourRole[] {
    return this.ResultData.NeighbourInfo?.enemyList ?? [];
  }

  get NeighbourInfoNeighbourTime(): number {
    return this.ResultData.NeighbourInfo?.neighbourTime ?? 0;
  }

  /** From when other neighbours can be asked for. */
  get NeighbourRefreshTime(): number {
    // A point in server time, in seconds: neighbours dated 1000 and an interval of 10 minutes give
    // 1000 + 600 = 1600.
    return this.NeighbourInfoNeighbourTime + this.CfgOtherOtherTerritoryRefresh;
  }

  get CfgOther(): TerritoryTable['other'][number] | undefined {
    // The settings are a single record, read from the first row.
    return Cfg.CfgTerritory?.other[0];
  }

  /** The highest power value. */
  get CfgOtherMaxNum(): number {
    return this.CfgOther?.max_num ?? 1;
  }

  /** The item that pays for carts. */
  get CfgOtherBugMonsterItem(): number {
    return this.CfgOther?.bug_monster_item ?? 0;
  }

  /** The item that pays for new resources. */
  get CfgOtherReItem(): number {
    return this.CfgOther?.re_item ?? 0;
  }

  get CfgOtherReItemNum(): number {
    return this.CfgOther?.re_item_num1 ?? 0;
  }

  /** The length of every track. */
  get CfgOtherGridMax(): number {
    return this.CfgOther?.grid_max ?? 1;
  }

  /** Seconds between two sets of neighbours. */
  get CfgOtherOtherTerritoryRefresh(): number {
    // The table holds minutes, so a value of 5 becomes 300.
    return 60 * (this.CfgOther?.other_territory_refresh ?? 0);
  }

  GetItemInfoByItemId(itemId: number): ResourceRow | undefined {
    return Cfg.CfgTerritory?.item_information.find((row) => row.item_id === itemId);
  }

  GetItemInfoBySeq(seq: number): ResourceRow | undefined {
    return Cfg.CfgTerritory?.item_information.find((row) => row.seq === seq);
  }

  GetBuyMonsterInfo() {
    // With 2 carts bought this is the row numbered 3. In a table of 10 rows, 9 and 12 bought both
    // give row 10. Undefined while the table is missing.
    return Cfg.CfgTerritory && nextCartRow(Cfg.CfgTerritory, this.InfoBotBuyCount);
  }

  GetMonsterEffList(): TerritoryTable['monster_efficiency'] {
    return Cfg.CfgTerritory?.monster_efficiency ?? [];
  }

  /**
   * The default is read anew at each call, so without an argument the answer follows the current
   * power. With tiers 1 to 3 starting at 0, 100 and 300, a power of 150 gives tier 2.
   */
  GetMonsterEfficiencyInfoByRewardCount(power = this.InfoRewardCount) {
    return Cfg.CfgTerritory && efficiencyTier(Cfg.CfgTerritory, power);
  }

  /**
   * One flat list for one scroller: numbers are titles or empty lines, objects are players. Two
   * neighbours and no enemies give [0, role, role, 1, -1]. The array is new at each call, but the
   * role objects are those of the message, so they can be found again by identity.
   */
  GetNeighbourShowList(): (NeighborType | PB_SCTerritoryNeighbourRole)[] {
    const { NeighbourInfoNeighbourList: neighbourList, NeighbourInfoEnemyList: enemyList } = this;
    return [
      NeighborType.neighbour,
      ...(neighbourList.length > 0 ? neighbourList : [NeighborType.empty_nei]),
      NeighborType.enemy,
      ...(enemyList.length > 0 ? enemyList : [NeighborType.empty_en]),
    ];
  }

  GetReportShowList(): readonly PB_SCTerritoryReportNode[] {
    return this.ReportInforRportList;
  }

  /** The menu's tab shows the cave's dot alone. */
  GetRemindNum(): number {
    // The answer is 1 or 0, however high the cave's own count is, and a closed module gives 0.
    return Number(isModOpen(Mod.Territory.View) && MiningData.Inst().GetRemindNum() > 0);
  }

  /**
   * The state is emptied before the flags flip, so that listeners woken here draw the defaults and
   * not the old data.
   */
  override onSwitch(): void {
    this.ResultData = {};
    this.FetchReward = false;
    flip(this.FlushData, 'FlushInfo', 'FlushNeighbourInfo', 'FlushBotInfo', 'FlushReportInfo');
  }
}

/**
 * Compared by id, because each message brings role objects of its own. A missing role gives
 * undefined, which equals no number, so the answer is false.
 */
export const isMe = (role: PB_RoleInfo | null | undefined): boolean => role?.roleId === RoleData.Inst().InfoRoleId;
