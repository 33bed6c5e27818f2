import { day, range } from './row';

/** When the activities that come and go are open; by type, one after the other. */
export interface CalendarTable {
  base_on_day_cfg: { activity_type: number; begin_day: string; end_day: string }[];
}

/** The calendar reaches this year; a test fails in good time before it ends. */
const YEARS = range(2026, 2040);

const monthly = (activity_type: number, first: number, last: number): CalendarTable['base_on_day_cfg'] =>
  YEARS.flatMap((year) =>
    range(1, 12).map((month) => ({
      activity_type,
      begin_day: day(year, month, first),
      end_day: day(year, month, last),
    })),
  );

export const ZOMBIE_RUSH = 2058;
export const HOME_DEFENCE = 2070;

export const randactivityopencfg: CalendarTable = {
  base_on_day_cfg: [...monthly(ZOMBIE_RUSH, 1, 14), ...monthly(HOME_DEFENCE, 15, 28)],
};
