import { Timer, type TimerHandle } from '../../core/base/Timer';
import { Cfg } from '../../core/config/Cfg';
import { ACTIVITY_TYPE } from '../../core/enums/Activity';
import { FunOpen } from '../../core/mod/FunOpen';
import { Mod } from '../../core/mod/Mod';
import { Views } from '../../core/mod/Views';
import { Outside } from '../../core/model/Outside';
import { DataBase } from '../../core/net/DataBase';
import { ShownToday } from '../../core/storage/ShownToday';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import { ActivityData } from './ActivityData';
import { periodOf } from './periods';

/** How a period of an activity is announced. */
export interface Announcement {
  readonly time_stamp: number;
  /** The announcement's animation; without one there is none. */
  readonly out_res_id?: string;
  readonly out_top_word?: string;
  readonly out_down_word?: string;
  /** The animation of the button on the home screen. */
  readonly main_icon?: string;
}

const ANNOUNCED: Readonly<Partial<Record<number, () => readonly Announcement[] | undefined>>> = {
  [ACTIVITY_TYPE.RoundPack]: () => Cfg.CfgRoundPass?.time_stamp,
  [ACTIVITY_TYPE.DeepCele]: () => Cfg.CfgCeremonyAct?.time_stamp,
  [ACTIVITY_TYPE.DeepCeleGift]: () => Cfg.CfgCeremonyGift?.time_stamp,
};

interface Advertised {
  readonly ActivityType: ACTIVITY_TYPE;
  readonly Mod: number;
}

/** Announced in this order. */
const AdvertisingData: readonly Advertised[] = [
  { ActivityType: ACTIVITY_TYPE.RoundPack, Mod: Mod.RoundActivity.View },
  { ActivityType: ACTIVITY_TYPE.DeepCele, Mod: Mod.DeepCele.View },
];

/** Seconds between the end of one popup and the next. */
const PAUSE = 0.2;

/** Announces the activities that run, each once a day; the notices of new modules follow. */
export class ActivityAdvertisingData extends DataBase {
  private begun = false;
  private waiting: TimerHandle | undefined;

  /** Begins the announcements, or goes on when one was closed. */
  TipOpenView(): void {
    if (!this.begun) {
      this.begun = true;
      this.GetOpenView();
      return;
    }
    Timer.Inst().CancelTimer(this.waiting);
    this.waiting = Timer.Inst().AddRunTimer(() => this.GetOpenView(), PAUSE, 1);
  }

  GetOpenView(): void {
    // The notices of new modules come after it, by themselves.
    if (Outside.Inst().HasBattle()) return;
    const due = AdvertisingData.find((one) => this.GetActivityTipOpen(one));
    if (due) Views.Inst().OpenView('ActivityAdvertisingView', due.ActivityType);
    else FunOpen.Inst().OnFunOpenViewShow();
  }

  GetActivityTipOpen({ ActivityType, Mod: modKey }: Advertised): boolean {
    return (
      ActivityData.Inst().IsOpenFor(modKey, ActivityType) &&
      Boolean(this.GetTimeStampData(ActivityType)?.out_res_id) &&
      ShownToday.IsDue(markOf(ActivityType))
    );
  }

  /** The player has seen today's announcement. */
  ClearFirstActivityTips(type: ACTIVITY_TYPE): void {
    ShownToday.Mark(markOf(type));
  }

  GetTimeStampData(type: number): Announcement | undefined {
    const rows = ANNOUNCED[type]?.();
    return rows && periodOf(type, rows);
  }

  /** The battle pass ends with the month. */
  GetEndTime(type: ACTIVITY_TYPE): number {
    if (type === ACTIVITY_TYPE.PassCheck) return TimeCtrl.Inst().nextMonthStart;
    return ActivityData.Inst().GetEndStampTime(type);
  }

  override onSwitch(): void {
    Timer.Inst().CancelTimer(this.waiting);
    this.begun = false;
  }
}

const markOf = (type: ACTIVITY_TYPE): string => `ActivityAdvertising_${type}`;
