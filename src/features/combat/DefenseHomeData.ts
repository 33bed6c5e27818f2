/*
 * Keeps the last home defence state from the server and combines it with the config tables: fights
 * left, days held, and the state of each reward. Everything is derived on reading from the one
 * observed field info, so nothing else has to be kept in step. While info is undefined the counts
 * fall back to 0 and no reward counts as reached.
 */
import { PB_SCRaBackYardInfo } from '#proto';
import { CreateSMD, smartdata } from '../../core/base/SmartData';
import { Cfg } from '../../core/config/Cfg';
import type { StartTables } from '../../core/config/StartTables';
import { ACTIVITY_TYPE } from '../../core/enums/Activity';
import { DataBase } from '../../core/net/DataBase';
import { BoxState, boxState } from '../../ui/quest/BoxState';
import { ActivityData } from '../activity/ActivityData';

export type DefenseRewardRow = StartTables['CfgBarrierInfoData']['backyard_item_info'][number];

class DefenseHomeInfo {
  @smartdata info: PB_SCRaBackYardInfo | undefined = undefined;
}

/** Home defence: a few tower-defence fights a day, whose days add up to rewards. */
export class DefenseHomeData extends DataBase {
  readonly DefenseHomeInfo = CreateSMD(DefenseHomeInfo);

  /**
   * Replaces the whole message at once; watchers are registered on the field info and not on the
   * values within it.
   */
  SetInfo(info: PB_SCRaBackYardInfo | undefined): void {
    this.DefenseHomeInfo.info = info;
  }

  get isOpen(): boolean {
    return ActivityData.Inst().IsOpen(ACTIVITY_TYPE.DefenseHome);
  }

  get isHasInfo(): boolean {
    return this.DefenseHomeInfo.info !== undefined;
  }

  get maxCount(): number {
    return Cfg.CfgBarrierInfoData?.backyard_info[0]?.daily_fight_times ?? 0;
  }

  get fightCount(): number {
    return this.DefenseHomeInfo.info?.fightCount ?? 0;
  }

  /**
   * Before the first message no fight counts as used, so this equals the daily maximum.
   */
  get remainCount(): number {
    return this.maxCount - this.fightCount;
  }

  get passDay(): number {
    return this.DefenseHomeInfo.info?.passDay ?? 0;
  }

  /**
   * Takes the last row's day, which is the largest only as long as the table is sorted by day_num.
   */
  get maxPassDay(): number {
    return this.GetRewardList().at(-1)?.day_num ?? 0;
  }

  GetRewardList(): readonly DefenseRewardRow[] {
    return Cfg.CfgBarrierInfoData?.backyard_item_info ?? [];
  }

  /**
   * The claimed flag is found by the row's seq, not by its place in the list. A row for day 3 is
   * reached at passDay 3 already. The check of isHasInfo keeps a row with day 0 from counting as
   * reached before the server has answered.
   */
  GetRewardState(row: DefenseRewardRow): BoxState {
    const isClaimed = this.DefenseHomeInfo.info?.rewardFlag[row.seq] ?? false;
    return boxState(isClaimed, this.isHasInfo && this.passDay >= row.day_num);
  }

  /**
   * Gives 1 if the activity is open and at least one chest can be claimed, otherwise 0; it does
   * not count the chests.
   */
  GetRemind(): number {
    return Number(this.isOpen && this.GetRewardList().some((row) => this.GetRewardState(row) === BoxState.Claimable));
  }

  /**
   * Drops the state so that the values of one session do not show in the next.
   */
  override onSwitch(): void {
    this.SetInfo(undefined);
  }
}
