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
import { CreateSMD, smartdata } from '../../core/base/SmartData';
import { Cfg } from '../../core/config/Cfg';
import { FunOpen } from '../../core/mod/FunOpen';
import { Mod } from '../../core/mod/Mod';
import { Views } from '../../core/mod/Views';
import { RoleData } from '../../core/model/RoleData';
import { DataBase } from '../../core/net/DataBase';
import { MiningData } from '../mining/MiningData';
import {
  efficiencyTier,
  NeighborType,
  nextCartRow,
  type ResourceRow,
  TERRITORY_SLOTS,
  TerritoryRetType,
} from './TerritoryConfig';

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
  ResultData: TerritoryResultData = {};
  /** A resource arrived while the hub was closed; the next opening fetches it. */
  FetchReward = false;

  SetTerritoryInfo(news: PB_SCTerritoryInfo): void {
    const info = (this.ResultData.Info ??= PB_SCTerritoryInfo.create({ itemList: [] }));
    const { reason, roleInfo, territoryLevel, botNum, botRunNum, botBuyCount, rewardCount } = news;
    if (reason === TerritoryRetType.info) {
      if (isMe(roleInfo)) Object.assign(info, { botNum, botRunNum, botBuyCount, rewardCount });
      Object.assign(info, { roleInfo, territoryLevel });
    } else if (reason === TerritoryRetType.reward_count) info.rewardCount = rewardCount;
    else if (reason === TerritoryRetType.bot_run_num) info.botRunNum = botRunNum;
    else if (reason === TerritoryRetType.buy_bot) {
      Object.assign(info, { botNum, botBuyCount });
      Views.Inst().OpenView('TerritoryCartGetView');
    }
    for (const slot of news.itemList) if (slot.index < TERRITORY_SLOTS) info.itemList[slot.index] = slot;
    this.flip('FlushInfo');
  }

  SetTerritoryNeighbourInfo(info: PB_SCTerritoryNeighbourInfo): void {
    this.ResultData.NeighbourInfo = info;
    this.flip('FlushNeighbourInfo');
  }

  SetTerritoryBotInfo(info: PB_SCTerritoryBotInfo): void {
    this.ResultData.BotInfo = info;
    this.flip('FlushBotInfo');
  }

  SetTerritoryReportInfo(info: PB_SCTerritoryReportInfo): void {
    this.ResultData.ReportInfo = info;
    this.flip('FlushReportInfo');
  }

  SetTerritoryRedInfo(info: PB_SCTerritoryRedInfo): void {
    this.ResultData.RedInfo = info;
    this.flip('FlushRedInfo');
  }

  get Info(): PB_SCTerritoryInfo | undefined {
    return this.ResultData.Info;
  }

  get InfoBotNum(): number {
    return this.Info?.botNum ?? 0;
  }

  /** The carts that are not out on a slot. */
  get FreeBotNum(): number {
    return this.InfoBotNum - (this.Info?.botRunNum ?? 0);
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
    return !this.InfoRoleInfo || isMe(this.InfoRoleInfo);
  }

  get BotInfoBotList(): readonly PB_SCTerritoryBotNode[] {
    return this.ResultData.BotInfo?.botList ?? [];
  }

  /** From when other neighbours can be asked for. */
  get NeighbourRefreshTime(): number {
    return (this.ResultData.NeighbourInfo?.neighbourTime ?? 0) + 60 * (this.CfgOther?.other_territory_refresh ?? 0);
  }

  get CfgOther(): TerritoryTable['other'][number] | undefined {
    return Cfg.CfgTerritory?.other[0];
  }

  GetItemInfoBySeq(seq: number): ResourceRow | undefined {
    return Cfg.CfgTerritory?.item_information.find((row) => row.seq === seq);
  }

  GetBuyMonsterInfo() {
    return Cfg.CfgTerritory && nextCartRow(Cfg.CfgTerritory, this.Info?.botBuyCount ?? 0);
  }

  GetMonsterEffList(): TerritoryTable['monster_efficiency'] {
    return Cfg.CfgTerritory?.monster_efficiency ?? [];
  }

  GetMonsterEfficiencyInfoByRewardCount(power = this.InfoRewardCount) {
    return Cfg.CfgTerritory && efficiencyTier(Cfg.CfgTerritory, power);
  }

  GetNeighbourShowList(): (NeighborType | PB_SCTerritoryNeighbourRole)[] {
    const { neighbourList = [], enemyList = [] } = this.ResultData.NeighbourInfo ?? {};
    return [
      NeighborType.neighbour,
      ...(neighbourList.length > 0 ? neighbourList : [NeighborType.empty_nei]),
      NeighborType.enemy,
      ...(enemyList.length > 0 ? enemyList : [NeighborType.empty_en]),
    ];
  }

  GetReportShowList(): readonly PB_SCTerritoryReportNode[] {
    return this.ResultData.ReportInfo?.reportList ?? [];
  }

  /** The menu's tab shows the cave's dot alone. */
  GetRemindNum(): number {
    return Number(FunOpen.Inst().GetFunIsOpen(Mod.Territory.View).is_open && MiningData.Inst().GetRemindNum() > 0);
  }

  override onSwitch(): void {
    this.ResultData = {};
    this.FetchReward = false;
    for (const flag of ['FlushInfo', 'FlushNeighbourInfo', 'FlushBotInfo', 'FlushReportInfo'] as const) this.flip(flag);
  }

  private flip(flag: keyof TerritoryFlushData): void {
    this.FlushData[flag] = !this.FlushData[flag];
  }
}

export const isMe = (role: PB_RoleInfo | null | undefined): boolean => role?.roleId === RoleData.Inst().InfoRoleId;
