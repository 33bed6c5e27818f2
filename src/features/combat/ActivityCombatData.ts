/*
 * Keeps the latest server state of the daily dungeons and the zombie rush, and answers what the
 * screens ask about levels, rewards, fights left and red dots. Each message is stored first and
 * then announced by flipping a flag in FlushData, on which views and red dots update. The getters
 * work from the stored messages and the config tables at each call, and fall back to 0, empty or
 * closed while either is absent.
 */
import { PB_DailyFBInfo, PB_DailyFBNode, PB_SCZombieGoGoGoInfo } from '#proto';
import { CreateSMD, flip, smartdata } from '../../core/base/SmartData';
import { Cfg } from '../../core/config/Cfg';
import type { StartTables } from '../../core/config/StartTables';
import { ACTIVITY_TYPE } from '../../core/enums/Activity';
import { SceneType } from '../../core/enums/Battle';
import { CommonId } from '../../core/enums/Items';
import { isModOpen } from '../../core/mod/FunOpen';
import { Mod } from '../../core/mod/Mod';
import { Item, type ItemRecord } from '../../core/model/Item';
import { DataBase } from '../../core/net/DataBase';
import { RemindCtrl } from '../../core/remind/RemindCtrl';
import { ShownToday } from '../../core/storage/ShownToday';
import { Language } from '../../core/text/Language';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import { BoxState, boxState } from '../../ui/quest/BoxState';
import { ActivityData } from '../activity/ActivityData';

export type DungeonRow = StartTables['CfgBarrierInfoData']['Gold_info'][number];
export type KillBoxRow = StartTables['CfgBarrierInfoData']['rush_item_info'][number];

/**
 * The values serve as indexes into the server's fbList, so they must not be reordered.
 */
export enum DungeonType {
  Gold,
  Debris,
}

export interface LevelReward {
  readonly item: ItemRecord;
  readonly isFirstPass: boolean;
}

/** The message names only some dungeons. */
const PARTIAL = 1;
/**
 * Just the first three rows of the table count as boxes, which gives places 0 to 2.
 */
const KILL_BOXES = 3;
/**
 * The clock's week day is 0 on Sunday, but the config writes 7.
 */
const SUNDAY = 7;
/** Under these names the device remembers the day on which the player has seen the tab and the notice. */
const TAB = 'ActivityCombat';
const NOTICE = 'ZombieLogTips_';

class DailyFBResultData {
  DailyFBInfo: PB_DailyFBInfo | undefined;
  ZombieInfo: PB_SCZombieGoGoGoInfo | undefined;
}

class DailyFBFlushData {
  /**
   * The flags carry no meaning in their value; flipping one is what signals a change.
   */
  @smartdata FlushDailyFBInfo = false;
  @smartdata FlushZombieInfo = false;
  /** The tab's red dot is counted again. */
  @smartdata FlushIsRemindShow = false;
}

/** The two daily dungeons and the zombie rush. */
export class ActivityCombatData extends DataBase {
  readonly FlushData = CreateSMD(DailyFBFlushData);
  private ResultData = new DailyFBResultData();

  /**
   * A partial message replaces the named dungeons and leaves the others: one node with fbType 1
   * overwrites entry 1, and entry 0 stays as it was. If it comes before any full message, an empty
   * one is created to hold it. Any other message replaces everything.
   */
  onDailyFBInfo(message: PB_DailyFBInfo): void {
    if (message.sendType === PARTIAL) {
      const { fbList } = (this.ResultData.DailyFBInfo ??= PB_DailyFBInfo.create());
      for (const node of message.fbList) fbList[node.fbType] = node;
    } else this.ResultData.DailyFBInfo = message;
    flip(this.FlushData, 'FlushDailyFBInfo');
  }

  onZombieInfo(message: PB_SCZombieGoGoGoInfo): void {
    this.ResultData.ZombieInfo = message;
    flip(this.FlushData, 'FlushZombieInfo');
  }

  // The dungeons

  get Info(): PB_DailyFBInfo | undefined {
    return this.ResultData.DailyFBInfo;
  }

  GetActivityLevelInfo(type: DungeonType): PB_DailyFBNode | undefined {
    return this.Info?.fbList[type];
  }

  /** The highest level that is open; those below it are cleared. 0 before the first clear. */
  GetOpenLevel(type: DungeonType): number {
    return this.GetActivityLevelInfo(type)?.fbLevel ?? 0;
  }

  /** Fights left today. */
  getSurplusNum(type: DungeonType): number {
    // With 5 fights allowed and 2 fought, 3 are left.
    return (rules()?.daily_fight_times ?? 0) - (this.GetActivityLevelInfo(type)?.fightCount ?? 0);
  }

  /** From "1", Monday, to "7". */
  GetOpenTimeDay(type: DungeonType): string[] {
    return (type === DungeonType.Debris ? rules()?.debries_open_day : rules()?.gold_open_day)?.split('|') ?? [];
  }

  /** True, whatever its name says, when the dungeon is closed today. */
  GetOpenShow(type: DungeonType): boolean {
    // On a Wednesday, "1|3|5" contains "3", so the result is false and the dungeon is open.
    // Without config the list of days is empty and the dungeon counts as closed.
    return !this.GetOpenTimeDay(type).includes(String(TimeCtrl.Inst().GetWeek() || SUNDAY));
  }

  GetOpenTimeStr(type: DungeonType): string {
    const names: Readonly<Record<string, string>> = Language.ActivityCombat.day;
    return this.GetOpenTimeDay(type).reduce((text, day) => `${text}${names[day]} `, Language.ActivityCombat.opanTime);
  }

  GetLevelMaxNum(type: DungeonType): number {
    return levelsOf(type).length;
  }

  /** The nearest row, for a level that has none. */
  GetLevelCfg(type: DungeonType, level: number): DungeonRow | undefined {
    const rows = levelsOf(type);
    // Levels count from 1 and rows from 0. With 10 rows, level 0 gives row 0, level 4 gives row 3
    // and level 12 gives row 9. An empty table gives undefined.
    return rows[Math.max(0, Math.min(level, rows.length) - 1)];
  }

  getLevelConsumeCfg(type: DungeonType, level: number): number {
    return this.GetLevelCfg(type, level)?.power_spend ?? 0;
  }

  GetlevelReward(type: DungeonType, level: number, withFirst: boolean): LevelReward[] {
    const { first_win = [], win = [] } = this.GetLevelCfg(type, level) ?? {};
    // First-win items belong to levels not cleared yet: with level 5 open, level 5 still has them
    // and level 4 does not. The upper limit matters because GetLevelCfg answers a level past the
    // end with the last row, whose first-win items would otherwise be offered again.
    const isNew = withFirst && level >= this.GetOpenLevel(type) && level <= this.GetLevelMaxNum(type);
    return [
      ...(isNew ? first_win : []).map((item) => ({ item, isFirstPass: true })),
      ...win.map((item) => ({ item, isFirstPass: false })),
    ];
  }

  GetEnergyNum(): number {
    return Item.GetNum(CommonId.Energy);
  }

  /** How often a level can be swept now. */
  GetMopUpNum(type: DungeonType, level: number): number {
    const cost = this.getLevelConsumeCfg(type, level);
    // The scarcer of energy and fights decides. With 25 energy, a cost of 6 and 3 fights left,
    // energy allows 4 sweeps and the result is 3. A cost of 0 leaves the fights as the sole limit
    // and avoids a division by zero.
    return Math.min(cost > 0 ? Math.floor(this.GetEnergyNum() / cost) : Infinity, this.getSurplusNum(type));
  }

  // The zombie rush

  get ZombieInfo(): PB_SCZombieGoGoGoInfo | undefined {
    return this.ResultData.ZombieInfo;
  }

  get ZombieInfoKillNum(): number {
    return this.ZombieInfo?.killNum ?? 0;
  }

  get InfoZombieIsFetch(): readonly boolean[] {
    return this.ZombieInfo?.killRewardIsFetch ?? [];
  }

  get ZombieFightNum(): readonly number[] {
    return this.ZombieInfo?.fightCount ?? [0];
  }

  /** Fights left today. */
  getZombieFightNum(): number {
    return (Cfg.CfgBarrierInfoData?.rush_info[0]?.daily_fight_times ?? 0) - (this.ZombieFightNum[0] ?? 0);
  }

  GetZombieBoxCfg(): readonly KillBoxRow[] {
    return Cfg.CfgBarrierInfoData?.rush_item_info.slice(0, KILL_BOXES) ?? [];
  }

  GetZombieBoxState(place: number): BoxState {
    // A place without a row needs Infinity kills and so is never reached. Otherwise the exact
    // number is enough: 30 kills open a box that needs 30.
    const needed = this.GetZombieBoxCfg()[place]?.kill_num ?? Infinity;
    return boxState(this.InfoZombieIsFetch[place] ?? false, this.ZombieInfoKillNum >= needed);
  }

  // Red dots and notices

  FlushRedPoint(): void {
    flip(this.FlushData, 'FlushIsRemindShow');
  }

  /** The tab calls once a day, and after that for what waits behind it. */
  GetAllRed(): number {
    // Comes before the daily call, so a tab that is still locked shows no dot.
    if (!isModOpen(Mod.ActivityCombat.View)) return 0;
    if (ShownToday.IsDue(TAB)) return 1;
    const counts = RemindCtrl.Inst();
    return counts.GetRemindNum(Mod.ActivityCombat.EverydayFB) + counts.GetRemindNum(Mod.ActivityCombat.Zombie);
  }

  ClearFirstRemind(): void {
    if (!ShownToday.IsDue(TAB)) return;
    // The mark must precede the flush, because the new count asks ShownToday again. The check
    // above spares a flush when the day is already marked.
    ShownToday.Mark(TAB);
    this.FlushRedPoint();
  }

  GetZombieRed(): number {
    const boxWaits = this.GetZombieBoxCfg().some((_, place) => this.GetZombieBoxState(place) === BoxState.Claimable);
    // The pass's count takes precedence and is not added to: 2 from the pass and a waiting box
    // give 2, while 0 from the pass and a waiting box give 1.
    return RemindCtrl.Inst().GetRemindNum(Mod.ZombieRushPass.View) || Number(boxWaits);
  }

  GetZombieTipOpen(): boolean {
    return ActivityData.Inst().IsOpenFor(Mod.ZombieGoGoGo.View, ACTIVITY_TYPE.ZombieGoGoGo) && ShownToday.IsDue(NOTICE);
  }

  ClearFirstZombieLogTips(): void {
    ShownToday.Mark(NOTICE);
  }

  /** The rush's red dot speaks for its pass, too. */
  ZombieRedChange(): void {
    flip(this.FlushData, 'FlushZombieInfo');
  }

  override onSwitch(): void {
    // Drops both messages at once and then signals both, so that listeners redraw from the empty
    // state.
    this.ResultData = new DailyFBResultData();
    flip(this.FlushData, 'FlushDailyFBInfo', 'FlushZombieInfo');
  }
}

/**
 * A function, not a constant, so that the table is looked up at each call and may be loaded later
 * than this module.
 */
const rules = () => Cfg.CfgBarrierInfoData?.other[0];

const levelsOf = (type: DungeonType): readonly DungeonRow[] =>
  Cfg.CfgBarrierInfoData?.[type === DungeonType.Debris ? 'Debries_info' : 'Gold_info'] ?? [];

export const sceneOf = (type: DungeonType): SceneType =>
  type === DungeonType.Debris ? SceneType.Fragment : SceneType.Coin;
