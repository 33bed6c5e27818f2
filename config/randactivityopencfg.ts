import { ACTIVITY_TYPE } from '../src/core/enums/Activity';
import { day, range } from './row';

/** When the activities that come and go are open; by type, one after the other. */
export interface CalendarTable {
  base_on_day_cfg: { activity_type: number; begin_day: string; end_day: string }[];
}

/** The calendar reaches this year; a test fails in good time before it ends. */
const YEARS = range(2026, 2040);

/** Two periods a month, without a gap: each ends at the midnight at which the next one begins. */
const halfMonthly = (activity_type: number): CalendarTable['base_on_day_cfg'] => {
  const days = YEARS.flatMap((year) => range(1, 12).flatMap((month) => [day(year, month, 1), day(year, month, 16)]));
  return days.slice(1).map((end_day, i) => ({ activity_type, begin_day: days[i] ?? '', end_day }));
};

export const randactivityopencfg: CalendarTable = {
  base_on_day_cfg: [...halfMonthly(ACTIVITY_TYPE.ZombieGoGoGo), ...halfMonthly(ACTIVITY_TYPE.DefenseHome)],
};
