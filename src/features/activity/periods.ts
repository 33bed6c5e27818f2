import type { ACTIVITY_TYPE } from '../../core/enums/Activity';
import { periodAt } from '../../core/model/passTrack';
import { begunBy } from '../../core/util/begunBy';
import { ActivityData } from './ActivityData';

/**
 * What an activity brings this time: of the rows that name a moment from which they count, the last that had begun when the
 * activity did.
 */
export function periodOf<T extends { readonly time_stamp: number }>(
  type: ACTIVITY_TYPE,
  rows: readonly T[] = [],
): T | undefined {
  const start = ActivityData.Inst().GetStartStampTime(type);
  return begunBy(rows, start) ?? rows[0];
}

export interface Period {
  readonly time_seq: number;
  readonly time_stamp: number;
}

/** The `time_seq` of the period that runs; 0 before the first. */
export const periodSeq = (type: ACTIVITY_TYPE, periods: readonly Period[] = []): number =>
  periodAt(periods, ActivityData.Inst().GetStartStampTime(type));

export const rowsOfPeriod = <Row extends { readonly time_seq: number }>(
  seq: number,
  rows: readonly Row[] = [],
): Row[] => rows.filter(({ time_seq }) => time_seq === seq);

/** The animation that a period names, below "spine/". */
export const periodFigure = (id: string): string => `xianshihuodong/${id}/${id}`;
