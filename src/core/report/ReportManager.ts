import { platform } from '../../engine/platform/Platform';
import { Time } from '../../engine/Time';
import { Identity } from '../base/Identity';
import { Singleton } from '../base/Singleton';
import { LocalStorageHelper } from '../storage/LocalStorageHelper';
import { Prefskey } from '../storage/Prefskey';
import { Base64 } from '../util/Base64';
import { Report2Type, type ReportType } from './ReportType';

/** What a report tells about the package; the launch data answers it. */
export interface ReportSource {
  /** From the answer with the server list; undefined until it has arrived. */
  readonly answer:
    | { readonly report_url?: string; readonly report_url2?: string; readonly assetsVersion?: string | number }
    | undefined;
  readonly spid: string | undefined;
  readonly package_spid: string;
  readonly platSpid: string | undefined;
  readonly device: string;
  readonly pkg: string;
  readonly version: string;
  readonly IMEA: string;
}

type Value = string | number;

/** Tells the report service how far players come. Reports are sent and forgotten: nothing is repeated or kept. */
export class ReportManager extends Singleton {
  /** Set by the launch data. */
  source: (() => ReportSource) | undefined;
  private _loginTime = 0;
  /** What each role on this device has reported under a once-key, by the role's storage key. */
  private readonly reportOnce = new Map<string, Set<string>>();

  /** With a once-key, a role sends the report only once. True when it went out. */
  sendPoint(code: ReportType, extras: readonly Value[] = [], onceKey?: string): boolean {
    const url = this.source?.().answer?.report_url;
    // A once-key is kept for what was really sent: a report that is dropped here may still come later.
    if (!url || (onceKey !== undefined && !this.markOnce(onceKey))) return false;
    this.get(url, this.getHttpParam(code, extras));
    return true;
  }

  /** Once for each role and code. */
  sendOncePoint(code: ReportType, extras: readonly Value[] = [], onceKey?: string): void {
    if (this.IsReported(code)) return;
    if (this.sendPoint(code, extras, onceKey)) this.SetReportLocalFlag(code, true);
  }

  /** One record to the second address; "model" and "system" among the values stand for those of the device. */
  reportGameStart2(values: readonly string[]): void {
    const url = this.source?.().answer?.report_url2;
    if (!url) return;
    const { hostInfo, os } = platform();
    const named: Readonly<Record<string, string>> = {
      [Report2Type.p_model]: hostInfo?.model ?? 'browser',
      [Report2Type.p_system]: hostInfo?.system ?? os,
    };
    this.get(url, values.map((value) => named[value] ?? value).join('\t'));
  }

  /** The device's time at the first record, in whole seconds; every record of the run repeats it. */
  getLoginTime(): number {
    this._loginTime ||= seconds();
    return this._loginTime;
  }

  getHttpParam(code: ReportType, extras: readonly Value[]): string {
    const source = this.source?.();
    const loginTime = this.getLoginTime();
    const fields: readonly (Value | undefined)[] = [
      code,
      source?.spid || source?.package_spid,
      source?.device,
      source?.pkg,
      source?.answer?.assetsVersion || source?.version,
      0,
      loginTime,
      1,
      seconds(),
      source?.IMEA,
      source?.platSpid || 0,
      '',
      Identity.Inst().serverId(),
      '',
      Identity.Inst().roleId(),
      ...extras,
    ];
    return fields.map((field) => field ?? '').join('\t');
  }

  IsReported(code: ReportType): boolean {
    return Prefskey.GetValue(Prefskey.GetReportKey(code)) !== null;
  }

  SetReportLocalFlag(code: ReportType, on: boolean): void {
    Prefskey.SetValue(Prefskey.GetReportKey(code), on ? '1' : '');
  }

  /** The service reads the raw text behind "data=", so nothing is escaped. */
  private get(url: string, record: string): void {
    void platform().http({ method: 'GET', url: `${url}?data=${Base64.encode(record)}` });
  }

  /** False when the current role has used the key before. */
  private markOnce(key: string): boolean {
    const storageKey = LocalStorageHelper.ReportOnce();
    let sent = this.reportOnce.get(storageKey);
    if (!sent) this.reportOnce.set(storageKey, (sent = new Set(storedKeys(storageKey))));
    if (sent.has(key)) return false;
    sent.add(key);
    const stored = Object.fromEntries(Array.from(sent, (one) => [one, 1]));
    LocalStorageHelper.PrefsString(storageKey, JSON.stringify(stored));
    return true;
  }
}

const seconds = (): number => Math.floor(Time.I.wall / 1000);

function storedKeys(storageKey: string): string[] {
  try {
    const stored: unknown = JSON.parse(LocalStorageHelper.PrefsString(storageKey) || '{}');
    return stored instanceof Object ? Object.keys(stored) : [];
  } catch {
    // A damaged entry is written anew with the next report.
    return [];
  }
}
