/*
 * Holds the last board from the server and the reward of the running dig, and answers questions
 * about both. `SetSceneInfo` works out the hollow and then replaces the board, which notifies the
 * watchers. The dig is filled in two steps: the board notes place and type when the pickaxe
 * strikes, and the items follow with the server's answer. Limits and item ids are read from the
 * tables at each call and fall back to 0 while these are absent.
 */
import { PB_ItemData, PB_SCMiningCaveCold, PB_SCMiningCaveInfo } from '#proto';
import { InstituteTalentType } from '../../../battle/state/startBonuses';
import { CreateSMD, smartdata, SMDTriggerNotify } from '../../../core/base/SmartData';
import { Cfg } from '../../../core/config/Cfg';
import type { StartTables } from '../../../core/config/StartTables';
import { isModOpen } from '../../../core/mod/FunOpen';
import { Mod } from '../../../core/mod/Mod';
import { Item } from '../../../core/model/Item';
import { DataBase } from '../../../core/net/DataBase';
import type { Vec } from '../../../engine/geometry';
import { CavePassData } from '../../passes/cavePass/CavePassData';
import { InstituteData } from '../institute/InstituteData';
import { isLit, MiningBlockType, neighboursOf, routeOf } from './caveRules';

export type DepthRewardRow = StartTables['CfgMining']['meters_reward'][number];

/** The dig whose reward is awaited. Only the pickaxe has a place and a type. */
export class MiningExcavateInfo {
  /** The middle of the cell, on the screen. */
  pos: Vec | undefined;
  blockType: MiningBlockType | undefined;
  itemList: PB_ItemData[] = [];

  GetIsShow(): boolean {
    return this.pos !== undefined && this.blockType !== undefined && this.itemList.length > 0;
  }

  Reset(): void {
    this.pos = undefined;
    this.blockType = undefined;
    // A new list instead of emptying the old one, since `ShowReward` still uses the old one after
    // the reset.
    this.itemList = [];
  }
}

class MiningInfo {
  @smartdata sceneInfo: PB_SCMiningCaveInfo | undefined = undefined;
  @smartdata excavateInfo = new MiningExcavateInfo();
}

/** The cave as the server last showed it, and which of its cells are lit. */
export class MiningData extends DataBase {
  readonly miningInfo = CreateSMD(MiningInfo);
  /** The hollow, as places in the list of cells. */
  private route = new Set<number>();

  SetSceneInfo(info: PB_SCMiningCaveInfo | undefined): void {
    // First, since the watchers mask the new board with it.
    this.route = routeOf(info?.coldList ?? []);
    this.miningInfo.sceneInfo = info;
  }

  GetSceneInfo(): PB_SCMiningCaveInfo | undefined {
    return this.miningInfo.sceneInfo;
  }

  GetBlockList(): readonly PB_SCMiningCaveCold[] {
    return this.GetSceneInfo()?.coldList ?? [];
  }

  GetBlock(index: number): PB_SCMiningCaveCold | undefined {
    return this.GetBlockList()[index];
  }

  /** Above, below, left and right of a cell of the present board. */
  GetCircumBlocks(block: PB_SCMiningCaveCold): PB_SCMiningCaveCold[] {
    // The block is looked up by identity, so one kept from an earlier board is not found and gets
    // an empty list.
    const list = this.GetBlockList();
    const index = list.indexOf(block);
    return index < 0 ? [] : neighboursOf(index, list.length).flatMap((other) => this.GetBlock(other) ?? []);
  }

  IsMask(block: PB_SCMiningCaveCold): boolean {
    const list = this.GetBlockList();
    const index = list.indexOf(block);
    // A block that is not on the present board counts as masked.
    return index < 0 || !isLit(this.route, index, list.length);
  }

  GetBlockCfg(type: MiningBlockType) {
    return Cfg.CfgMining?.clod_rate.find((row) => row.clod_type === type);
  }

  GetDepthValue(): number {
    return this.GetSceneInfo()?.nowHigh ?? 0;
  }

  /** The next goal. */
  DepthReward(): DepthRewardRow | undefined {
    // Takes the first row in table order whose `seq` is not yet marked as given. With entries 0
    // and 1 marked, the row with `seq` 2 is next. Without a board, or with all rows given, there
    // is no goal and the label hides.
    const given = this.GetSceneInfo()?.metersReward;
    return given && Cfg.CfgMining?.meters_reward.find(({ seq }) => !given[seq]);
  }

  /** When the next pickaxe comes; 0 while none is missing. */
  GetExcavateFlushTime(): number {
    return this.GetSceneInfo()?.excavateReplyTime ?? 0;
  }

  GetExcavateItemId(): number {
    return this.other?.excavate_id ?? 0;
  }

  GetBitItemId(): number {
    return this.other?.bit_id ?? 0;
  }

  GetBombItemId(): number {
    return this.other?.bomb_id ?? 0;
  }

  GetGemItemId(): number {
    return this.other?.red_dia_id ?? 0;
  }

  IsCanExcavate(): boolean {
    return Item.GetNum(this.GetExcavateItemId()) > 0;
  }

  /**
   * The table's base plus what the institute adds: 20 and a bonus of 5 allow 25.
   */
  GetExcavateNumLimit(): number {
    return (this.other?.excavate_num_max ?? 0) + InstituteData.Inst().GetBonus(InstituteTalentType.ExcavateNum);
  }

  get excavateInfo(): MiningExcavateInfo {
    return this.miningInfo.excavateInfo;
  }

  /**
   * Needed after filling in `excavateInfo`, because its fields change while the object itself
   * stays the same.
   */
  FlushExcavateInfo(): void {
    SMDTriggerNotify(this.miningInfo, 'excavateInfo');
  }

  /**
   * A full stock of pickaxes counts as 1 and hides the number of the pass. With a limit of 25,
   * holding 25 gives 1, while 24 gives whatever the pass reports.
   */
  GetRemindNum(): number {
    if (!isModOpen(Mod.Mining.View)) return 0;
    const isFull = Item.GetNum(this.GetExcavateItemId()) >= this.GetExcavateNumLimit();
    return isFull ? 1 : CavePassData.Inst().GetAllRed();
  }

  override onSwitch(): void {
    this.excavateInfo.Reset();
    // Goes through the setter, so that the hollow is emptied along with the board.
    this.SetSceneInfo(undefined);
  }

  private get other() {
    return Cfg.CfgMining?.other[0];
  }
}
