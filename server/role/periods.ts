import { randactivityopencfg } from '../../config/randactivityopencfg';
import type { ACTIVITY_TYPE } from '../../src/core/enums/Activity';
import type { Period, Schedule } from './Feature';
import { tableOf } from './grown';
import { isUnlocked } from './mainline';
import { DAY, dayStart, part, renewedPart, type Role } from './Role';

/** So many days of the calendar after the day of a moment; a day on which the clocks change counts as one, too. */
export const daysLater = (seconds: number, days: number): number => dayStart(dayStart(seconds) + (days + 0.5) * DAY);

/** How many midnights lie between two moments. */
export const daysBetween = (from: number, to: number): number => Math.round((dayStart(to) - dayStart(from)) / DAY);

/** Another one each day, in turn, and the same for everybody. */
export const ofTheDay = <T>({ today }: Pick<Role, 'today'>, all: readonly T[]): T | undefined =>
  all[daysBetween(dayOf('1970_1_1'), today) % all.length];

/** Periods of so many days, one after the other. They count from the role's first day, so each player meets whole ones. */
export const everyDays =
  (days: number, from = (role: Role): number => role.saved.createTime): Schedule =>
  (role) => {
    const first = from(role);
    const start = daysLater(first, Math.floor(Math.max(0, daysBetween(first, role.now)) / days) * days);
    return { start, end: daysLater(start, days) };
  };

/** Module key → the day on which it opened for the role. */
const opened = part('opened', () => ({ days: {} as Record<number, number> }));

/** For `everyDays`: counts from the day on which a module opens, so that the first period that the player sees is whole. */
export const opening =
  (modKey: number) =>
  (role: Role): number => {
    const { days } = opened(role);
    const day = days[modKey];
    // One in the future, since the clock was put back, would close the activity until then.
    if (day === undefined ? isUnlocked(role, modKey) : day > role.today) days[modKey] = role.today;
    return days[modKey] ?? role.today;
  };

const monthly: Schedule = ({ now }) => {
  const date = new Date(now * 1000);
  const month = (ahead: number): number => new Date(date.getFullYear(), date.getMonth() + ahead, 1).getTime() / 1000;
  return { start: month(0), end: month(1) };
};

/** A day of the calendar, such as "2027_3_1", as the moment at which it begins. */
function dayOf(text: string): number {
  const [year = 0, month = 1, day = 1] = text.split('_').map(Number);
  return new Date(year, month - 1, day).getTime() / 1000;
}

/** The activities that come and go by the calendar, each with its times in order. */
const CALENDAR = new Map<number, Period[]>();
for (const { activity_type, begin_day, end_day } of randactivityopencfg.base_on_day_cfg) {
  const periods = CALENDAR.get(activity_type) ?? [];
  CALENDAR.set(activity_type, [...periods, { start: dayOf(begin_day), end: dayOf(end_day) }]);
}

/** Periods that a tester has begun out of turn, by activity. */
const byHand = part('periodsByHand', () => ({ periods: tableOf<Period>(() => ({ start: 0, end: 0 })) }));
const DAYS_BY_HAND = 7;

export function beginPeriod(role: Role, type: ACTIVITY_TYPE): void {
  byHand(role).periods[type] = { start: role.now, end: daysLater(role.now, DAYS_BY_HAND) };
}

/** The period of an activity that runs now, or else its next one. */
export function comingPeriod(role: Role, type: ACTIVITY_TYPE): Period | undefined {
  const begun = role.world.gm ? byHand(role).periods[type] : undefined;
  if (begun && role.now < begun.end) return begun;
  const own = role.world.features.activities[type]?.schedule;
  const calendar = CALENDAR.get(type);
  const period = !own && calendar ? calendar.find(({ end }) => role.now < end) : (own ?? monthly)(role);
  return period && role.now < period.end ? period : undefined;
}

/** The period of an activity that runs now. */
export function periodOf(role: Role, type: ACTIVITY_TYPE): Period | undefined {
  const period = comingPeriod(role, type);
  return period && period.start <= role.now ? period : undefined;
}

/** A part of a role's state that begins anew with each period of an activity. */
export const periodPart = <T extends object>(name: string, type: ACTIVITY_TYPE, start: (role: Role) => T) =>
  renewedPart(name, (role) => periodOf(role, type)?.start ?? 0, start, DAY);
