/*
 * Answers questions about the fisher by joining the Info values of FishStore with rows of the
 * configuration tables. Results are worked out anew when asked for; SetRoleFishFishListInfo is the
 * one method that changes state, storing a boxed fish and announcing a risen score. The lists of
 * boxed fish and orders drop entries whose id has no row, so these add nothing to a total or a
 * dot. The separate red dots come together in GetRedNum, which speaks for the whole feature.
 */
import type { PB_RoleFishFish, PB_RoleFishTaskInfo, PB_SCRoleFishFishListInfo } from '#proto';
import type { FishRow } from '../../../config/fish';
import type { ItemNum } from '../../../config/row';
import { flip } from '../../core/base/SmartData';
import { isModOpen } from '../../core/mod/FunOpen';
import { Mod } from '../../core/mod/Mod';
import { Item } from '../../core/model/Item';
import { claimableFirst } from '../../core/util/sorting';
import { TOOL_TYPES } from './FishConfig';
import { FishStore } from './FishStore';
import { GetBoxInfoLengthSell, hasSkin, isWanted, scoreOf, speciesOf, withBonus } from './rules';

export interface BoxedFish {
  readonly co: FishRow<'fish_info'>;
  readonly info: PB_RoleFishFish;
}

export interface FishOrder {
  /** Its slot. */
  readonly index: number;
  readonly info: PB_RoleFishTaskInfo;
  readonly co: FishRow<'daily_order'>;
}

/** A tool as it is now. */
export interface FishTool {
  readonly level: number;
  readonly cur: FishRow<'tool_info'>;
  readonly next: FishRow<'tool_info'> | undefined;
  readonly skin: FishRow<'tool_image'> | undefined;
}

type Group = FishRow<'tujian'>;

/**
 * With parm1 at 3, a count of 3 or more is done until the reward has been fetched.
 */
export const isOrderDone = ({ info, co }: FishOrder): boolean => !info.isFetch && info.processNum >= co.parm1;

/** What follows from the state and the table: prices, the box, orders, the handbook, tools, and their red dots. */
export abstract class FishHoldings extends FishStore {
  // Prices

  GetSellPrice(base: number): number {
    return withBonus(base, this.CfgFisherLevelByLevel(this.InfoLevel));
  }

  /** What the server will pay for a fish. */
  GetSale({ fishId, fishLen }: PB_RoleFishFish): ItemNum | undefined {
    const row = this.CfgFishInfoByFishId(fishId);
    const [sale] = row ? GetBoxInfoLengthSell(row, fishLen) : [];
    return sale && { item_id: sale.item_id, num: this.GetSellPrice(sale.num) };
  }

  /** How many more of a good can be bought today. */
  GetShopLeft({ seq, record_index, buy_limit }: FishRow<'shop'>): number {
    // A record_index of -1 marks a good without a limit. Otherwise a limit of 5 with 2 bought
    // leaves 3, and the result stays at 0 if the count ever exceeds the limit.
    return record_index === -1 ? Infinity : Math.max(0, buy_limit - (this.InfoBuyTimes[seq] ?? 0));
  }

  // The box

  SetRoleFishFishListInfo({ index, fish }: PB_SCRoleFishFishListInfo): void {
    // Has to be taken before the fish is stored, or pre and cur would be equal.
    const pre = this.GetBoxInfoTotalScore();
    if (fish) this.InfoFishList[index] = fish;
    flip(this.FlushData, 'FlushFishListInfo');
    const cur = this.GetBoxInfoTotalScore();
    // Assigned before the flag flips, because TopShow itself is not watched: whoever reacts to the
    // flag finds the new pair.
    this.FlushData.TopShow = { pre, cur };
    if (cur > pre) flip(this.FlushData, 'FlushTopShow');
  }

  /** Type 0: all of them. */
  GetBoxInfoShowList(type = 0): BoxedFish[] {
    return this.InfoFishList.flatMap((info) => {
      const co = this.CfgFishInfoByFishId(info.fishId);
      return co && (type === 0 || co.type === type) ? [{ co, info }] : [];
    });
  }

  GetBoxInfoTotalScore(): number {
    return this.GetBoxInfoShowList().reduce((sum, { co, info }) => sum + scoreOf(co, info.fishLen), 0);
  }

  /** Longer than the boxed one of its kind, or the first. */
  IsRecord({ fishId, fishLen }: PB_RoleFishFish): boolean {
    // An equal length is no record: against a boxed 40, another 40 gives false and 41 gives true.
    return fishLen > (this.InfoFishList[fishId]?.fishLen ?? 0);
  }

  // Orders

  GetOrderShowList(): FishOrder[] {
    // The index is the slot in InfoTaskInfo, not the place in the result: when slot 0 is dropped
    // for want of a row, slot 1 comes first and still carries 1.
    return this.InfoTaskInfo.flatMap((info, index) => {
      const co = this.CfgDailyOrderByOrderId(info.taskId);
      return co ? [{ index, info, co }] : [];
    });
  }

  IsOrdered({ fishId }: PB_RoleFishFish): boolean {
    const fish = this.CfgFishInfoByFishId(fishId);
    // A full order wants no more fish even before its reward is fetched: at 3 of 3 the count is no
    // longer below parm1.
    const wants = ({ info, co }: FishOrder): boolean =>
      fish !== undefined && !info.isFetch && info.processNum < co.parm1 && isWanted(co, fish);
    return this.GetOrderShowList().some(wants);
  }

  // The handbook

  GetFishActived(fishId: number): boolean {
    // Goes by the history, not by the box, so a species whose catch was sold still counts.
    return (this.InfoHistoryInfo[fishId]?.fishHistoryLen ?? 0) > 0;
  }

  GetHandbookFetchBySeq(seq: number): boolean {
    return this.InfoBookRewardFetchFlag[seq] ?? false;
  }

  GetHandbookFishList(group: Group): { id: number; actived: boolean }[] {
    return speciesOf(group).map((id) => ({ id, actived: this.GetFishActived(id) }));
  }

  IsGroupClaimable(group: Group): boolean {
    return !this.GetHandbookFetchBySeq(group.seq) && this.GetHandbookFishList(group).every(({ actived }) => actived);
  }

  /** What can be claimed first, what has been claimed last. */
  GetHandbookShowList(page: number): Group[] {
    return claimableFirst(
      this.CfgTuJianByPage(page),
      (group) => this.IsGroupClaimable(group),
      ({ seq }) => this.GetHandbookFetchBySeq(seq),
    );
  }

  GetHandbookProgressInfo(page: number): { value: number; max: number } {
    // Species are counted per group, so one that two groups name adds 2 to max.
    const all = this.CfgTuJianByPage(page).flatMap((group) => this.GetHandbookFishList(group));
    return { value: all.filter(({ actived }) => actived).length, max: all.length };
  }

  // Tools

  GetTool(type: number): FishTool | undefined {
    // Types start at 1 and the array at 0. A tool without an entry counts as level 0 with skin id
    // 0.
    const { level = 0, huanHuaId = 0 } = this.InfoToolInfo[type - 1] ?? {};
    const cur = this.CfgToolInfoByIdLevel(type, level);
    // Past the highest level there is no row, which leaves next undefined and the upgrade dot
    // dark.
    const next = this.CfgToolInfoByIdLevel(type, level + 1);
    return cur && { level, cur, next, skin: this.CfgToolImageByImageId(huanHuaId) };
  }

  GetFashionActived(image: number): boolean {
    return hasSkin(this.InfoHuanHuaActiveFlag, image);
  }

  // Red dots

  GetRedNumPower(): number {
    return Number(this.InfoLevel > 0 && this.InfoPower >= this.CfgOtherBreadMax);
  }

  GetRedNumCard(): number {
    return Number(this.IsCardActive && !this.InfoIsFetchCardReward);
  }

  GetRedNumMap(): number {
    return this.FlushData.MapRedNum;
  }

  GetRedNumOrder(): number {
    return Number(this.GetOrderShowList().some(isOrderDone));
  }

  /** Without a page, of all islands. */
  GetRedNumHandbook(page?: number): number {
    return Number(this.CfgTuJianByPage(page).some((group) => this.IsGroupClaimable(group)));
  }

  GetRedNumToolType(type: number): number {
    const tool = this.GetTool(type);
    // The cost of an upgrade stands in the row of the current level, not in that of the next.
    return Number(tool?.next !== undefined && Item.GetNum(tool.cur.item_id) >= tool.cur.num);
  }

  GetRedNumTool(): number {
    return Math.max(...TOOL_TYPES.map((type) => this.GetRedNumToolType(type)));
  }

  GetRedNum(): number {
    // While the feature is closed there is no dot, whatever the parts below would say.
    if (!isModOpen(Mod.Fish.View)) return 0;
    return Math.max(
      this.GetRedNumPower(),
      this.GetRedNumCard(),
      this.GetRedNumMap(),
      this.GetRedNumOrder(),
      this.GetRedNumHandbook(),
      this.GetRedNumTool(),
    );
  }
}
