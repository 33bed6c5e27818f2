import type { ACTIVITY_TYPE } from '../../core/enums/Activity';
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
  return rows.filter((row) => row.time_stamp <= start).at(-1) ?? rows[0];
}
