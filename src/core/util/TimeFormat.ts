import { Language } from '../text/Language';
import { TextHelper } from '../text/TextHelper';
import { TimeHelper, largestUnit, type Duration } from './TimeHelper';

/** How a count-down writes the time that is left. */
export enum TimeFormatType {
  /** A clock; a day and more count as hours. */
  TYPE_TIME_0 = 0,
  /** Seconds alone, for a dialog that closes by itself. */
  TYPE_TIME_2 = 2,
  /** Down to the minute while there are days, else to the second. */
  TYPE_TIME_4 = 4,
  /** The two largest units, short enough for a button. */
  TYPE_TIME_7 = 7,
  /** The largest unit alone. */
  TYPE_TIME_8 = 8,
}

const FORMATS: Readonly<Record<TimeFormatType, (left: Duration, seconds: number) => string>> = {
  [TimeFormatType.TYPE_TIME_0]: ({ day, hour, minute, second }) =>
    TextHelper.Format(Language.UiTimeMeter.TimeStr1, day * 24 + hour, minute, second),

  [TimeFormatType.TYPE_TIME_2]: (_, seconds) => String(seconds),

  [TimeFormatType.TYPE_TIME_4]: ({ day, hour, minute, second }) =>
    day > 0
      ? TextHelper.Format(Language.UiTimeMeter.TimeStr4, day, hour, minute)
      : TextHelper.Format(Language.UiTimeMeter.TimeStr3, hour, minute, second),

  [TimeFormatType.TYPE_TIME_7]({ day, hour, minute, second }) {
    if (day > 0) return TextHelper.Format(Language.UiTimeMeter.TimeStr5, day, hour);
    if (hour > 0) return TextHelper.Format(Language.UiTimeMeter.TimeStr7, hour, minute);
    return TextHelper.Format(Language.UiTimeMeter.TimeStr8, minute, second);
  },

  [TimeFormatType.TYPE_TIME_8]: largestUnit,
};

/** Seconds that are left as a text. `frame` goes around it where it holds "{0}", else in front of it. */
export function FormatTimeLeft(seconds: number, type: TimeFormatType, frame = ''): string {
  const whole = Math.max(0, Math.floor(seconds));
  const text = FORMATS[type](TimeHelper.FormatDHMS(whole), whole);
  return frame.includes('{0}')
    ? TextHelper.Format(frame, text)
    : TextHelper.Format(Language.UiTimeMeter.TimeStr10, text, frame);
}
