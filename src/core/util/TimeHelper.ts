import { Timer } from '../base/Timer';
import { DAY } from '../enums/TimeType';
import { Language } from '../text/Language';

export interface Duration {
  readonly day: number;
  readonly hour: number;
  readonly minute: number;
  readonly second: number;
}

/** Times in server seconds; the calendar is that of the device. */
export class TimeHelper {
  /** Cuts a duration into whole days, hours, minutes and seconds. */
  static FormatDHMS(seconds: number): Duration {
    const whole = Math.max(0, Math.floor(seconds));
    return {
      day: Math.floor(whole / DAY),
      hour: Math.floor(whole / 3600) % 24,
      minute: Math.floor(whole / 60) % 60,
      second: whole % 60,
    };
  }

  static FormatUnixTimeDate(ts: number): Duration & { readonly year: number; readonly month: number } {
    const date = new Date(ts * 1000);
    return {
      year: date.getFullYear(),
      month: date.getMonth() + 1,
      day: date.getDate(),
      hour: date.getHours(),
      minute: date.getMinutes(),
      second: date.getSeconds(),
    };
  }

  /** The time since `ts` in its largest unit: "3小时". */
  static Ago(ts: number): string {
    return largestUnit(TimeHelper.FormatDHMS(Timer.Inst().ServerTime - ts));
  }

  /** The same with "前" behind it. */
  static Ago2(ts: number): string {
    return TimeHelper.Ago(ts) + Language.UiTimeMeter.TimeAgo2;
  }
}

export function largestUnit({ day, hour, minute, second }: Duration): string {
  const [days, hours, minutes, seconds] = Language.UiTimeMeter.TimeAgo;
  if (day > 0) return `${day}${days}`;
  if (hour > 0) return `${hour}${hours}`;
  return minute > 0 ? `${minute}${minutes}` : `${second}${seconds}`;
}
