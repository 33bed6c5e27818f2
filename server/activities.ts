import { type Fields, PB_SCActivityStatus } from '#proto';
import { ActStatusType, ACTIVITY_TYPE } from '../src/core/enums/Activity';
import type { Feature } from './Feature';
import type { Out } from './Out';
import { part, type Role } from './Role';
import { tables } from './tables';

const TYPES = Object.values(ACTIVITY_TYPE).filter((type) => typeof type === 'number');

interface Window {
  start: number;
  end: number;
}

/** A day of the calendar, such as "2027_3_1", as the moment at which it begins. */
function dayOf(text: string): number {
  const [year = 0, month = 1, day = 1] = text.split('_').map(Number);
  return new Date(year, month - 1, day).getTime() / 1000;
}

/** The activities that come and go by the calendar, each with its times in order. */
const CALENDAR = new Map<number, Window[]>();
for (const { activity_type, begin_day, end_day } of tables.calendar) {
  const windows = CALENDAR.get(activity_type) ?? [];
  CALENDAR.set(activity_type, [...windows, { start: dayOf(begin_day), end: dayOf(end_day) }]);
}

/** All others begin anew every month. */
function months(now: number): Window[] {
  const date = new Date(now * 1000);
  const month = (ahead: number): number => new Date(date.getFullYear(), date.getMonth() + ahead, 1).getTime() / 1000;
  return [{ start: month(0), end: month(1) }];
}

/** The state of an activity; the client picks the content of the period by its start. */
function statusOf(type: ACTIVITY_TYPE, now: number): Fields<PB_SCActivityStatus> {
  const windows = CALENDAR.get(type) ?? months(now);
  const open = windows.find(({ start, end }) => start <= now && now < end);
  const next = open?.end ?? windows.find(({ start }) => start > now)?.start ?? 0;
  return {
    activityType: type,
    status: open ? ActStatusType.Open : ActStatusType.Close,
    nextStatusSwitchTime: next,
    param_1: open?.start ?? 0,
    param_2: open?.end ?? 0,
  };
}

/** Activity → the start of the period that the client knows of, 0 while it is closed. */
const told = part('activities', () => ({ starts: {} as Record<number, number> }));

function tell(role: Role, out: Out, all: boolean): void {
  const { starts } = told(role);
  for (const type of TYPES) {
    const status = statusOf(type, role.now);
    const start = status.param_1 ?? 0;
    if (!all && starts[type] === start) continue;
    starts[type] = start;
    out.push(PB_SCActivityStatus.create(status));
  }
}

export const activities: Feature = {
  wakeUp: (role, out) => tell(role, out, false),
  login: (role, out) => tell(role, out, true),
};
