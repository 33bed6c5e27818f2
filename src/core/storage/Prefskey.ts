import { platform } from '../../engine/platform/Platform';
import { Identity } from '../base/Identity';

/** The keys of what the device remembers of battles, language and reports; most are kept for each role. */
export class Prefskey {
  /** Null for a missing or an empty text. */
  static GetValue(key: string): string | null {
    return platform().storage.get(key) || null;
  }

  /** A value of 0, null or an empty text removes the key. */
  static SetValue(key: string, value?: string | number | null): void {
    if (value) platform().storage.set(key, String(value));
    else platform().storage.remove(key);
  }

  static GetBattleSaveSkillKey(): string {
    return ofRole('GetBattleSaveSkillKey1');
  }

  static GetBattkeSaveVersionKey(): string {
    return 'GetBattkeSaveVersionKey_14';
  }

  static GetBattkeSaveKey(): string {
    return ofRole('GetBattkeSaveKey_2_');
  }

  static GetBattleSpeedScaleKey(): string {
    return ofRole('GetBattleSpeedScaleKey_1_');
  }

  static GetLanguageKey(): string {
    return 'GetLanguageKey2';
  }

  static GetArenaRemindKey(): string {
    return ofRole('ArenaRemindKey_1');
  }

  static GetBattleFreeSpeedKey(): string {
    return ofRole('BattleFreeSpeedKey_3');
  }

  static GetReportKey(code: number): string {
    return ofRole(`GetReportKey_1_${code}`);
  }
}

/** A key that each role on the device has for itself; the role is that of this moment. */
export function ofRole(suffix: string): string {
  return `${Identity.Inst().roleId()}${suffix}`;
}
