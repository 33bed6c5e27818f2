import { platform } from '../../engine/platform/Platform';
import { only } from '../../engine/World';
import { ofRole } from './Prefskey';

class ConsentKey {
  name = '_UserProtocolAgree_';
}

/** The device's marks of what was shown, cleared or agreed to. */
export class LocalStorageHelper {
  /** The name under which the consent is kept; the server list may bring another, which makes the old one invisible. */
  static get str_ProtocolAgree(): string {
    return only(ConsentKey).name;
  }

  static set str_ProtocolAgree(value: string) {
    only(ConsentKey).name = value;
  }

  /** Writes a value other than 0; without one, or with 0, reads the number, 0 when there is none. */
  static PrefsInt(key: string): number;
  static PrefsInt(key: string, value: number | null | undefined): number | undefined;
  static PrefsInt(key: string, value?: number | null): number | undefined {
    if (!value) return Number(platform().storage.get(key)) || 0;
    platform().storage.set(key, String(value));
    return undefined;
  }

  /** Writes a text that is not empty; otherwise reads it, null when there is none. */
  static PrefsString(key: string): string | null;
  static PrefsString(key: string, value: string | null | undefined): string | null | undefined;
  static PrefsString(key: string, value?: string | null): string | null | undefined {
    if (!value) return platform().storage.get(key) ?? null;
    platform().storage.set(key, value);
    return undefined;
  }

  static ActivityIsRemind(type: number): string {
    return ofRole(`_ActivityInfo_IsRemind_${type}`);
  }

  static IsRemindShow(name: string): string {
    return ofRole(`_IsRemindShow_${name}`);
  }

  static AnnounceCd(): string {
    return ofRole('_Cd_Announce_');
  }

  static TaskTopShow(): string {
    return ofRole('_TaskTopShowData_');
  }

  static ReportOnce(): string {
    return ofRole('_ReportOnce_');
  }

  static ProtocolAgree(): string {
    return LocalStorageHelper.str_ProtocolAgree;
  }
}
