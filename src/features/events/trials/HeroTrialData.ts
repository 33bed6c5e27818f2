import type { PB_SCHerotrialInfo } from '#proto';
import { Cfg } from '../../../core/config/Cfg';
import type { StartTables } from '../../../core/config/StartTables';
import { isModOpen } from '../../../core/mod/FunOpen';
import { Mod } from '../../../core/mod/Mod';
import { InfoData } from '../../../core/net/InfoData';
import { TimeCtrl } from '../../../core/time/TimeCtrl';
import { begunBy } from '../../../core/util/begunBy';
import { rowsOfPeriod } from '../../activity/periods';

export type Trial = StartTables['CfgHeroTrial']['trial'][number];

/** Battles with a lent line-up around a featured hero. The battle itself takes that line-up from the table. */
export class HeroTrialData extends InfoData<PB_SCHerotrialInfo> {
  OnHeroTrialInfo(info: PB_SCHerotrialInfo): void {
    this.SetInfo(info);
  }

  get InfoTrial(): readonly boolean[] {
    return this.Info?.isFetch ?? [];
  }

  IsFetch(seq: number): boolean {
    return this.InfoTrial[seq] ?? false;
  }

  /** These periods follow the clock, not an activity. */
  get TimestampSeq(): number {
    const now = TimeCtrl.Inst().ServerTime;
    const periods = Cfg.CfgHeroTrial?.time_stamp.filter((row) => now < row.end_time_stamp) ?? [];
    return begunBy(periods, now)?.time_seq ?? 0;
  }

  GetTrialList(): Trial[] {
    return rowsOfPeriod(this.TimestampSeq, Cfg.CfgHeroTrial?.trial);
  }

  /** True while the home screen offers them. */
  GetIsActiveOver(): boolean {
    return isModOpen(Mod.HeroTrial.View) && this.InfoTrial.includes(false);
  }
}
