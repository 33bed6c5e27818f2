import type { TrackTable } from '../../../config/passes';
import type { ItemNum } from '../../../config/row';
import type { ACTIVITY_TYPE } from '../../core/enums/Activity';
import {
  firstOpenRow,
  hasReward,
  type PassLine,
  type PassStep,
  type PassTrackRow,
  rowForSale,
  trackRows,
  trackSteps,
} from '../../core/model/passTrack';
import { InfoData } from '../../core/net/InfoData';
import { ActivityData } from '../activity/ActivityData';
import { type Period, periodSeq, rowsOfPeriod } from '../activity/periods';
import type { Sale } from '../orders/payButton';

/** What a pass's table says about the period that runs. */
export interface PassTerms {
  readonly steps: readonly PassStep[];
  /** Of the paid lines, from line 1 on. */
  readonly prices: readonly number[];
  /** What a level costs, if it can be bought. */
  readonly levelPrice?: ItemNum | undefined;
  /** The box that is earned beyond the last row. */
  readonly extraBox?: number | undefined;
}

/** No pass has more. */
const LINES = [0, 1, 2];

/** A pass: rows of rewards along a track, on a free line and on lines that are bought. */
export abstract class PassData<Info = unknown> extends InfoData<Info> {
  /** Of its requests and its orders. */
  abstract readonly actType: ACTIVITY_TYPE;
  /** Of its screen, its red dot and its pay guards. */
  abstract readonly modKey: number;

  /** The name that its orders carry, or the id of the word that has it. */
  abstract readonly Product: string | number;

  abstract get Terms(): PassTerms;
  abstract get Progress(): number;
  protected abstract get Lines(): readonly PassLine[] | undefined;

  /** Boxes beyond the last row that can be claimed now. */
  get fetchEx(): number {
    return 0;
  }

  getEndTime(): number {
    return ActivityData.Inst().GetEndStampTime(this.actType);
  }

  GetListData(): PassTrackRow[] {
    const lines = LINES.map((line) => ({ isActive: this.GetIsActiveInfo(line), isFetch: this.GetIsFetchInfo(line) }));
    return trackRows(this.Terms.steps, lines, this.Progress);
  }

  GetIsActiveInfo(line: number): boolean {
    return this.Lines?.[line]?.isActive ?? false;
  }

  GetIsFetchInfo(line: number): readonly boolean[] {
    return this.Lines?.[line]?.isFetch ?? [];
  }

  /** Of the first paid line, unless another is named. */
  GetIsActive(line = 1): boolean {
    return this.GetIsActiveInfo(line);
  }

  GetSale(line: number): Sale {
    return { type: this.actType, seq: line, price: this.Terms.prices[line - 1] ?? 0, name: this.Product };
  }

  /** Whether a row offers to buy the way to it. */
  GetBuyBtnShow(seq: number): boolean {
    return seq === rowForSale(this.GetListData())?.cfg.seq;
  }

  /** Where the list opens. */
  scrollListNum(): number {
    return firstOpenRow(this.GetListData());
  }

  GetAllRed(): number {
    // Before the server has spoken, a first row with threshold 0 would look unclaimed.
    return this.Lines && this.GetListData().some(hasReward) ? 1 : 0;
  }

  /** The terms that the table of a pass with two paid lines gives. */
  protected trackTerms(table: TrackTable | undefined, periods = table?.time_stamp): PassTerms {
    const { price1 = 0, price2 = 0, unlock_item } = table?.other[0] ?? {};
    const steps = trackSteps(this.ofPeriod(table?.round_pass_set, periods));
    return { steps, prices: [price1, price2], levelPrice: unlock_item };
  }

  /** Those of a table's rows that belong to the period that runs. */
  protected ofPeriod<Row extends { readonly time_seq: number }>(
    rows: readonly Row[] = [],
    periods: readonly Period[] = [],
  ): Row[] {
    return rowsOfPeriod(periodSeq(this.actType, periods), rows);
  }
}
