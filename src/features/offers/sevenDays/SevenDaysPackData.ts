import { PB_SCSevenDayGiftInfo } from '#proto';
import { Cfg } from '../../../core/config/Cfg';
import type { StartTables } from '../../../core/config/StartTables';
import { DAY } from '../../../core/enums/TimeType';
import { Language } from '../../../core/text/Language';
import { Format } from '../../../core/text/TextHelper';
import { TimeCtrl } from '../../../core/time/TimeCtrl';
import { ChoiceData } from '../ChoiceData';

type Table = StartTables['CfgSevenDaysPack'];
export type DayPack = Table['seven_days_pack'][number];

const WEEK = 7;

/** The seventh pack of a week lets the player pick a reward. */
export const isChoicePack = ({ start_day }: DayPack): boolean => start_day % WEEK === 0;

export const dayLabel = ({ start_day }: DayPack): string =>
  Format(Language.SevenDaysGift.day, start_day % WEEK || WEEK);

/** Two weeks with a pack for each day, bought in their order. */
export class SevenDaysPackData extends ChoiceData<PB_SCSevenDayGiftInfo> {
  OnSevenDaysPackInfo(info: PB_SCSevenDayGiftInfo): void {
    this.SetInfo(info);
  }

  get InfoFetch(): readonly boolean[] {
    return this.Info?.isFetch ?? [];
  }

  get InfoTime(): number {
    return this.Info?.beginTime ?? 0;
  }

  /** Whole days since the beginning. */
  GetDay(): number {
    return Math.floor((TimeCtrl.Inst().ServerTime - this.InfoTime) / DAY);
  }

  /** Days until a pack opens; 0 or less once it has. */
  DaysUntil({ start_day }: DayPack): number {
    return start_day - (this.GetDay() + 1);
  }

  IsBought(seq: number): boolean {
    return this.InfoFetch[seq] ?? false;
  }

  /** A week's first pack waits for no other. */
  IsNext({ seq, start_day }: DayPack): boolean {
    return start_day % WEEK === 1 || this.IsBought(seq - 1);
  }

  /** The packs of this week. */
  GetSevenDaysPackList(): DayPack[] {
    const weekEnd = WEEK * (Math.floor(this.GetDay() / WEEK) + 1);
    return Cfg.CfgSevenDaysPack?.seven_days_pack.filter(({ end_day }) => end_day === weekEnd) ?? [];
  }

  GetSevenDaysOtherCfg(): Table['other'][number] | undefined {
    return Cfg.CfgSevenDaysPack?.other[0];
  }

  /** Of the week that runs. */
  GetEndTime(): number {
    return this.InfoTime + (this.GetDay() < WEEK ? 1 : 2) * WEEK * DAY;
  }

  GetIsActiveOver(): boolean {
    const now = TimeCtrl.Inst().ServerTime;
    return this.InfoTime <= now && now < this.GetEndTime();
  }
}
