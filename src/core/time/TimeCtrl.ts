import { PB_CSTimeReq, PB_SCTimeAck } from '#proto';
import { Time } from '../../engine/Time';
import { CommonEvent } from '../base/CommonEvent';
import { EventCtrl } from '../base/EventCtrl';
import { CreateSMD, smartdata } from '../base/SmartData';
import { Timer, type TimerHandle } from '../base/Timer';
import { DAY } from '../enums/TimeType';
import { BaseCtrl, on } from '../net/BaseCtrl';
import { NetManager } from '../net/NetManager';

class TimeResultData {
  @smartdata openDays = 0;
}

/** Seconds between two looks at the device's clock, and how far it may seem to jump: slow machines look later. */
const LOOK = 1;
const JUMP = 30;

/**
 * The server's clock, in seconds: the time of its last answer, run on with the device's clock. Until the first answer it
 * is the device's time. Days begin at the device's local midnight.
 */
export class TimeCtrl extends BaseCtrl {
  readonly TimeInfo = CreateSMD(TimeResultData);
  serverRealStartTime = 0;
  serverRealCombineTime = 0;
  private server_time = 0;
  private last_req_time = 0;
  private cur_day = -1;
  private timer_handle: TimerHandle | undefined;
  private check_time_zero_ht: TimerHandle | undefined;

  constructor() {
    super();
    Timer.Inst().setServerClock(() => this.ServerTime);
  }

  override MsgCfg() {
    return [on(PB_SCTimeAck, this.receTimeAck)];
  }

  override initCtrl(): void {
    EventCtrl.Inst().on(CommonEvent.LOGIN_SUCC, this.onLogin, this, true);
  }

  get ServerTime(): number {
    return this.server_time + (this.ClientTime - this.last_req_time);
  }

  get ClientTime(): number {
    return Time.I.wall / 1000;
  }

  /** The fraction of the current second stays in it; what is stored is rounded down. */
  get todayStarTime(): number {
    return this.GetTimeDayStart(this.ServerTime);
  }

  get tomorrowStarTime(): number {
    return this.todayStarTime + DAY;
  }

  /** The start of today in whole seconds: what the device stores to know the day again. */
  get dayMark(): number {
    return Math.floor(this.todayStarTime);
  }

  /** Whether a stored `dayMark` is today's. Who has travelled since then has midnight at another moment. */
  isToday(mark: number): boolean {
    return Math.abs(mark - this.dayMark) < DAY / 2;
  }

  /** The start of next month, by the device's own clock. */
  get nextMonthStart(): number {
    const now = new Date(Time.I.wall);
    return this.ConvertTimestamp(now.getFullYear(), now.getMonth() + 2, 1);
  }

  /** The days since the server opened; -1 before the first answer. */
  get CurOpenServerDay(): number {
    return this.cur_day;
  }

  get ServerStartTs(): number {
    return this.serverRealStartTime;
  }

  GetCurOpenServerDay(): number {
    return this.cur_day;
  }

  GetTimeDayStart(time: number): number {
    return time - sinceMidnight(new Date(time * 1000));
  }

  /** 0 is Sunday. */
  GetWeek(): number {
    return new Date(this.ServerTime * 1000).getDay();
  }

  /** The start of next Monday; on a Monday that of the week after. */
  GetNextWeekMonTime(): number {
    const now = new Date(this.ServerTime * 1000);
    const days = (8 - now.getDay()) % 7 || 7;
    return this.ConvertTimestamp(now.getFullYear(), now.getMonth() + 1, now.getDate() + days);
  }

  /** The start of a day; months count from 1. */
  ConvertTimestamp(year: number, month: number, day: number): number {
    return new Date(year, month - 1, day).getTime() / 1000;
  }

  sendTimeReq(): void {
    this.SendToServer(PB_CSTimeReq.create({ reserve: 0 }));
  }

  private receTimeAck(ack: PB_SCTimeAck): void {
    const first = this.server_time === 0;
    this.server_time = ack.serverTime;
    this.serverRealStartTime = ack.serverRealStartTime;
    this.serverRealCombineTime = ack.serverRealCombineTime;
    this.last_req_time = this.ClientTime;
    if (ack.openDays !== this.cur_day) {
      this.cur_day = ack.openDays;
      this.TimeInfo.openDays = ack.openDays;
    }
    if (first) EventCtrl.Inst().emit(CommonEvent.FIRST_GET_SEVER_TIME);
    this.CheckTimeZero();
  }

  /**
   * Waits for the next day by the server's clock, not for a number of seconds: the game's steps stand still while the
   * page is hidden.
   */
  private CheckTimeZero(): void {
    const timer = Timer.Inst();
    timer.CancelTimer(this.check_time_zero_ht);
    // A moment into the new day, so that rounding never leaves it on the old one and counts it twice.
    const end = Math.floor(this.tomorrowStarTime) + 0.1;
    this.check_time_zero_ht = timer.AddCountDownCT(() => undefined, this.onNewDay, end, DAY);
  }

  private readonly onNewDay = (): void => {
    this.sendTimeReq();
    EventCtrl.Inst().emit(CommonEvent.TIME_ZERO);
    this.CheckTimeZero();
  };

  /** The login over HTTP brings the time with it; a socket has to ask, again and again. */
  private onLogin(): void {
    if (this.timer_handle) return;
    if (NetManager.ISHTTP) {
      this.timer_handle = this.watchClock();
      return;
    }
    this.sendTimeReq();
    this.timer_handle = Timer.Inst().AddRunTimer(() => this.sendTimeReq(), 10);
  }

  /** Whoever sets the device's clock while playing would set all count-downs with it. */
  private watchClock(): TimerHandle {
    let last = this.ClientTime;
    return Timer.Inst().AddRunTimer(() => {
      const passed = this.ClientTime - last;
      last += passed;
      if (Math.abs(passed) > JUMP && NetManager.Inst().hasSession()) this.sendTimeReq();
    }, LOOK);
  }
}

/** In whole seconds, by the device's calendar. */
function sinceMidnight(date: Date): number {
  return date.getHours() * 3600 + date.getMinutes() * 60 + date.getSeconds();
}
