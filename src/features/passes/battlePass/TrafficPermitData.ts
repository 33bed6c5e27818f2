import type { PB_SCRaPassCheckInfo } from '#proto';
import { ItemId } from '../../../../config/ids';
import type { ItemNum } from '../../../../config/row';
import { Cfg } from '../../../core/config/Cfg';
import type { StartTables } from '../../../core/config/StartTables';
import { ACTIVITY_TYPE } from '../../../core/enums/Activity';
import { Mod } from '../../../core/mod/Mod';
import { levelSteps } from '../../../core/model/passTrack';
import { TimeCtrl } from '../../../core/time/TimeCtrl';
import { LevelPassData, type LevelRow } from '../LevelPassData';
import type { PassTerms } from '../PassData';

type Table = StartTables['CfgPasscheck'];

/** The battle pass of the month. Its gold line is sold in two ways: order 1 is the line alone, order 2 brings levels, too. */
export class TrafficPermitData extends LevelPassData<PB_SCRaPassCheckInfo> {
  readonly actType = ACTIVITY_TYPE.PassCheck;
  readonly modKey = Mod.TrafficPermit.View;
  readonly Product = 14;

  onPassCheckInfo(info: PB_SCRaPassCheckInfo): void {
    this.SetInfo(info);
  }

  get Terms(): PassTerms {
    const { pay_price1 = 0, pay_price2 = 0, unlock_item } = this.GetPassBuy() ?? {};
    const steps = levelSteps(this.GetPasscheckCfg());
    return { steps, prices: [pay_price1, pay_price2], levelPrice: unlock_item, extraBox: ItemId.OverflowBox };
  }

  protected get Lines() {
    const { isActive, fetchFlagList = [] } = this.Info ?? {};
    return [true, isActive === 1].map((active, line) => ({
      isActive: active,
      isFetch: fetchFlagList[line]?.fetchFlag ?? [],
    }));
  }

  /** Every level beyond the last row is a box. */
  override get fetchEx(): number {
    return this.IsLevelMax() ? this.GetLevel() - this.GetPasscheckMaxLevel() : 0;
  }

  /** The pass ends with the month, as the device has it. */
  override getEndTime(): number {
    return TimeCtrl.Inst().nextMonthStart;
  }

  GetPasscheckCfg(): LevelRow[] {
    return this.ofPeriod(Cfg.CfgPasscheck?.pass_check_set, Cfg.CfgPasscheck?.time_stamp);
  }

  GetLevel(): number {
    return this.Info?.passCheckLevel ?? 0;
  }

  getPasscheckExp(): number {
    return this.Info?.passCheckExp ?? 0;
  }

  GetPasscheckMaxLevel(): number {
    return this.GetPassBuy()?.level_max ?? 0;
  }

  /** The pass has gone beyond its last row. */
  IsLevelMax(): boolean {
    return this.GetLevel() > this.GetPasscheckMaxLevel();
  }

  /** A reward is locked until its row is reached and its line is bought. */
  IsGetItemLock(line: number, level: number): boolean {
    return this.GetLevel() < level || !this.GetIsActive(line);
  }

  GetPassBuy(): Table['other'][number] | undefined {
    return Cfg.CfgPasscheck?.other[0];
  }

  /** The period that runs. */
  GeTimeStamp(): Table['time_stamp'][number] | undefined {
    const periods = Cfg.CfgPasscheck?.time_stamp;
    return this.ofPeriod(periods, periods)[0];
  }

  GetHeroSmallIcon(): number | undefined {
    return this.GeTimeStamp()?.hero_small_icon;
  }

  /** All that the gold line holds, item by item. */
  getGoldView(): ItemNum[] {
    const sums = new Map<number, number>();
    for (const { paid_item } of this.GetPasscheckCfg())
      sums.set(paid_item.item_id, (sums.get(paid_item.item_id) ?? 0) + paid_item.num);
    return [...sums].sort(([a], [b]) => a - b).map(([item_id, num]) => ({ item_id, num }));
  }
}
