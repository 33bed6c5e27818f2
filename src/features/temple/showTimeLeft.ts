import { COLORS } from '../../core/enums/Colors';
import { Language } from '../../core/text/Language';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { LoseTempleData } from './LoseTempleData';

/** Counts down as all clocks of the temple do; one that has run out is hidden. */
export function showTimeLeft(timer: TimeMeter, seconds: number, prefix = ''): void {
  timer.visible = seconds > 0;
  timer.SetOutline(true, COLORS.Brown, 3);
  if (seconds > 0) timer.TotalTime(seconds, TimeFormatType.TYPE_TIME_7, prefix);
  else timer.CloseCountDownTime();
}

/** Until the temple begins anew. */
export const showRefreshTime = (timer: TimeMeter): void =>
  showTimeLeft(timer, LoseTempleData.Inst().getEndTime(), `${Language.Common.Refresh}: `);
