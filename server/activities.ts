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

/** When an activity takes place. One that is not in the calendar begins anew every month. */
function windowsOf(type: ACTIVITY_TYPE, now: number): Window[] {
  const rows = tables.calendar.filter((row) => row.activity_type === type);
  if (rows.length > 0) return rows.map(({ begin_day, end_day }) => ({ start: dayOf(begin_day), end: dayOf(end_day) }));
  const date = new Date(now * 1000);
  const month = (ahead: number): number => new Date(date.getFullYear(), date.getMonth() + ahead, 1).getTime() / 1000;
  return [
    { start: month(0), end: month(1) },
    { start: month(1), end: month(2) },
  ];
}

/** The state of an activity; the client picks the content of the period by its start. */
export function statusOf(type: ACTIVITY_TYPE, now: number): Fields<PB_SCActivityStatus> {
  const windows = windowsOf(type, now);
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

export const isRunning = (role: Role, type: ACTIVITY_TYPE): boolean =>
  statusOf(type, role.now).status === ActStatusType.Open;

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
