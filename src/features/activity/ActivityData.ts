import type { PB_SCActivityStatus } from '#proto';
import { HandleCollector } from '../../core/base/HandleCollector';
import { CreateSMD, flip, smartdata } from '../../core/base/SmartData';
import { SMDHandle } from '../../core/base/SMDHandle';
import { Timer, type TimerHandle } from '../../core/base/Timer';
import { Cfg } from '../../core/config/Cfg';
import type { StartTables } from '../../core/config/StartTables';
import { type ACTIVITY_TYPE, ActStatusType } from '../../core/enums/Activity';
import { isModOpen, maySell } from '../../core/mod/FunOpen';
import { Mod } from '../../core/mod/Mod';
import { DataBase } from '../../core/net/DataBase';
import { LocalStorageHelper } from '../../core/storage/LocalStorageHelper';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import { ViewManager } from '../../ui/view/ViewManager';
import { LISTED } from './listed';

/** A button of the home screen. `index` tells those apart that share a row. */
export type ActRow = StartTables['CfgActivityMain']['main_activity'][number] & { readonly index?: number };
type CalendarRow = StartTables['CfgRandactivityopen']['base_on_day_cfg'][number];

/** Activities whose buttons show no time. */
const UNTIMED: readonly number[] = [
  Mod.NewPack.View,
  Mod.SevenDaysPack.View,
  Mod.GeneGift.View,
  Mod.ActivityCombat.Defense,
];

class ActivityResultData {
  /** Flipped when the buttons of the home screen must be drawn anew. */
  @smartdata is_activity_status_change = false;
}

/** Which activities run, and what the home screen shows of them. */
export class ActivityData extends DataBase {
  readonly ResuleData = CreateSMD(ActivityResultData);
  /** When each gene offer ends; the offers' own data puts its function here. */
  GeneOffers: () => readonly number[] = () => [];
  private readonly statuses = new Map<number, PB_SCActivityStatus>();
  private readonly countDowns = new Map<number, () => number>();
  private readonly tests = new Map<number, () => boolean>();
  private readonly records = new Map<number, object>();
  private readonly watchers = HandleCollector.Create();
  /** Module key → the last row seen for it. */
  private readonly rand_list = new Map<number, ActRow>();
  /** Module key → whether its button was open then. */
  private readonly activity_status_event = new Map<number, boolean>();
  private switchTimer: TimerHandle | undefined;

  // Status

  SetActivityStatus(status: PB_SCActivityStatus): void {
    const { activityType } = status;
    const before = this.statuses.get(activityType);
    this.statuses.set(activityType, status);
    // One period may follow the other at once; the buttons went with the end of their count-down.
    if (before && (before.status !== status.status || before.param_1 !== status.param_1)) {
      if (status.status === ActStatusType.Close) this.OpenClose(activityType);
      this.CheckRandOpenData();
    }
    this.CheckStatusTimer();
  }

  GetActivityStatusInfo(type: ACTIVITY_TYPE): PB_SCActivityStatus | undefined {
    return this.statuses.get(type);
  }

  /** Closed unless the server has said otherwise. */
  GetActivityStatus(type: ACTIVITY_TYPE): ActStatusType {
    return this.statuses.get(type)?.status ?? ActStatusType.Close;
  }

  IsOpen(type: ACTIVITY_TYPE): boolean {
    return this.GetActivityStatus(type) === ActStatusType.Open;
  }

  /** It runs, and the player has come far enough for its module. */
  IsOpenFor(modKey: number, type: ACTIVITY_TYPE): boolean {
    return this.IsOpen(type) && isModOpen(modKey);
  }

  /** It runs, and what it sells may be shown. */
  IsOnSale(type: ACTIVITY_TYPE): boolean {
    return this.IsOpen(type) && maySell();
  }

  /** The period that runs, in server seconds; 0 for an activity without one. */
  GetStartStampTime(type: ACTIVITY_TYPE): number {
    return this.statuses.get(type)?.param_1 ?? 0;
  }

  GetEndStampTime(type: ACTIVITY_TYPE): number {
    return this.statuses.get(type)?.param_2 ?? 0;
  }

  /** Closes the screen of an activity that is over. */
  OpenClose(type: ACTIVITY_TYPE): void {
    const key = this.GetConfig(type)?.mod_key;
    if (key !== undefined && ViewManager.Inst().IsOpenByKey(key)) ViewManager.Inst().CloseViewByKey(key);
  }

  /** The period that comes next, by the calendar; none while one runs. */
  GetStartTimeCfg(type: ACTIVITY_TYPE): CalendarRow | undefined {
    const now = TimeCtrl.Inst().ServerTime;
    const rows = Cfg.CfgRandactivityopen?.base_on_day_cfg.filter((row) => row.activity_type === type) ?? [];
    return rows.find(({ begin_day }, i) => dayOf(rows[i - 1]?.end_day) <= now && now <= dayOf(begin_day));
  }

  // What a module adds to its rules

  /** Shows the module only while the function, which tells the seconds left, answers more than 0. */
  RegisterCountDown(modKey: number, left: () => number): void {
    this.countDowns.set(modKey, left);
  }

  /** What was registered for the module, or else the time until its activity ends. */
  GetCountDown(modKey: number): (() => number) | undefined {
    const own = this.countDowns.get(modKey);
    if (own || UNTIMED.includes(modKey)) return own;
    const type = allRows().find((row) => row.mod_key === modKey)?.act_id;
    return type ? () => this.GetEndStampTime(type) - TimeCtrl.Inst().ServerTime : undefined;
  }

  /** Shows the module only while `test` holds; it is tested again whenever the record changes. The first ones stay. */
  Register(modKey: number, test?: () => boolean, record?: object): void {
    if (test && !this.tests.has(modKey)) this.tests.set(modKey, test);
    if (record && !this.records.has(modKey)) this.records.set(modKey, record);
    const watched = this.records.get(modKey);
    if (watched)
      this.watchers.KeyAdd(
        String(modKey),
        SMDHandle.Create(watched, () => this.CheckBtn(modKey)),
      );
  }

  GetRegisterOpen(modKey: number): boolean {
    return this.tests.get(modKey)?.() ?? true;
  }

  ActfunOpen(modKey: number, type?: ACTIVITY_TYPE): boolean {
    if (!isModOpen(modKey)) return false;
    if (type && !this.IsOpen(type)) return false;
    const left = this.GetCountDown(modKey);
    if (left && left() <= 0) return false;
    return this.GetRegisterOpen(modKey);
  }

  // Buttons

  /** Seconds until a gene offer ends. */
  GeneOfferLeft(index: number): number {
    return (this.GeneOffers()[index] ?? 0) - TimeCtrl.Inst().ServerTime;
  }

  GetConfig(type: ACTIVITY_TYPE): ActRow | undefined {
    return allRows().find((row) => row.act_id === type);
  }

  /**
   * The buttons of a place, in the table's order: of the home screen (folder 0) its columns 1 and 2, of any other folder
   * column 0.
   */
  GetMainActList(folder: number, column: number): ActRow[] {
    const rows = allRows().filter((row) => row.gather_icon === folder && row.icon_location === column);
    return rows.flatMap((row) => {
      const open = this.ActfunOpen(row.mod_key, row.act_id);
      this.rand_list.set(row.mod_key, row);
      this.activity_status_event.set(row.mod_key, open);
      if (!row.is_open || !open) return [];
      return LISTED[row.mod_key]?.(row, this) ?? [row];
    });
  }

  /** The column of the home screen that an unlock notice of this kind flies to, from the top. */
  GetActBtnList(type: number): ActRow[] {
    return this.GetMainActList(0, type === 2 ? 1 : 2);
  }

  /** The home screen draws its buttons anew. */
  CheckRandOpenData(): void {
    flip(this.ResuleData, 'is_activity_status_change');
  }

  // What the device remembers of an activity for the role, such as the period whose notice the player has seen.

  SetRemind(type: ACTIVITY_TYPE, value: number): void {
    LocalStorageHelper.PrefsInt(LocalStorageHelper.ActivityIsRemind(type), value);
  }

  GetRemind(type: ACTIVITY_TYPE): number {
    return LocalStorageHelper.PrefsInt(LocalStorageHelper.ActivityIsRemind(type));
  }

  /** Another account is told of every activity anew; a change that comes then closes no screen. */
  override onSwitch(): void {
    this.statuses.clear();
    Timer.Inst().CancelTimer(this.switchTimer);
    this.switchTimer = undefined;
    this.CheckRandOpenData();
  }

  private CheckBtn(modKey: number): void {
    const row = this.rand_list.get(modKey);
    if (row && this.ActfunOpen(modKey, row.act_id) !== this.activity_status_event.get(modKey)) this.CheckRandOpenData();
  }

  /** Asks the server again when the next status is due, or on the next day if that comes first. */
  private CheckStatusTimer(): void {
    Timer.Inst().CancelTimer(this.switchTimer);
    this.switchTimer = undefined;
    const { ServerTime, tomorrowStarTime } = TimeCtrl.Inst();
    const times = [...this.statuses.values()].map((status) => status.nextStatusSwitchTime);
    const next = Math.min(...times.filter((time) => time > ServerTime));
    if (next === Infinity) return;
    const due = (): void => {
      TimeCtrl.Inst().sendTimeReq();
      this.CheckStatusTimer();
    };
    this.switchTimer = Timer.Inst().AddRunTimer(due, Math.min(next, tomorrowStarTime) - ServerTime + 1, 1);
  }
}

const allRows = (): readonly ActRow[] => Cfg.CfgActivityMain?.main_activity ?? [];

/** "2027_3_1" as the moment at which the day begins. */
function dayOf(text: string | undefined): number {
  if (!text) return 0;
  const [year = 0, month = 1, day = 1] = text.split('_').map(Number);
  return TimeCtrl.Inst().ConvertTimestamp(year, month, day);
}
