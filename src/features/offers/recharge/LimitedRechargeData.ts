import { PB_SCRaTimeLimitRechargeInfo } from '#proto';
import { Cfg } from '../../../core/config/Cfg';
import type { StartTables } from '../../../core/config/StartTables';
import { InfoData } from '../../../core/net/InfoData';
import { Order_Data } from '../../orders/Order_Data';

type Table = StartTables['CfgTimeLimitedRecharge'];
export type Milestone = Table['Time_limited'][number];

/** Rewards for the money that is paid while the activity runs. */
export class LimitedRechargeData extends InfoData<PB_SCRaTimeLimitRechargeInfo> {
  /** The rows as they were listed last. */
  private sorted: Milestone[] | undefined;

  OnLimitedRechargeInfo(info: PB_SCRaTimeLimitRechargeInfo): void {
    this.SetInfo(info);
  }

  get TaskFetch(): readonly boolean[] {
    return this.Info?.isFetch ?? [];
  }

  /** In hundredths of the money shown. */
  GetRechargeNum(): number {
    return this.Info?.rechargeNum ?? 0;
  }

  /** As the money shown. */
  get Paid(): number {
    return this.GetRechargeNum() / 100;
  }

  IsFetch({ seq }: Milestone): boolean {
    return this.TaskFetch[seq] ?? false;
  }

  IsReached({ recharge }: Milestone): boolean {
    return this.Paid >= Order_Data.getShowMoney(recharge);
  }

  GetOtherCfg(): Table['other'][number] | undefined {
    return Cfg.CfgTimeLimitedRecharge?.other[0];
  }

  /** What is still open, in the table's order; then what is claimed, the latest first. */
  GetTimeLimitedList(): readonly Milestone[] {
    const rows = Cfg.CfgTimeLimitedRecharge?.Time_limited;
    if (!rows) return [];
    const claimed = (this.sorted ?? rows).filter((row) => this.IsFetch(row));
    this.sorted = [...rows.filter((row) => !this.IsFetch(row)), ...claimed];
    return this.sorted;
  }

  GetAllRed(): number {
    return this.GetTimeLimitedList().some((row) => this.IsReached(row) && !this.IsFetch(row)) ? 1 : 0;
  }

  override onSwitch(): void {
    this.sorted = undefined;
    super.onSwitch();
  }
}
