import { LoginData } from '../../core/login/LoginData';
import { PackageData } from '../../core/start/PackageData';
import { LocalStorageHelper } from '../../core/storage/LocalStorageHelper';
import { SettingUsertServeData } from '../userServe/SettingUsertServeData';

/** When the player is asked for consent to the agreements. */
enum Mode {
  UntilAgreed = 1,
  /** The same, but only those who have never played. */
  NewAccounts = 2,
  /** Forgotten at each login; the review of a package sees the question every time. */
  EachLogin = 3,
}

const modeOf = (): number | undefined => PackageData.Inst().params.switch_list?.user_protocol_mode;

/** Somebody may be asked at all. */
export const asksForConsent = (): boolean => Boolean(modeOf());

/** Whether the player has agreed, as far as that is needed; the answer is kept. `reset` stands for a new login. */
export function hasConsent(reset: boolean): boolean {
  const mode = modeOf();
  const key = PackageData.Inst().params.switch_list?.user_protocol_key;
  if (key) LocalStorageHelper.str_ProtocolAgree = key;
  if (reset && mode === Mode.EachLogin) SettingUsertServeData.SetUserProtocolAgree(false);
  const isNeeded =
    (PackageData.Inst().isOn('wx_audit_version') && mode !== undefined) ||
    mode === Mode.UntilAgreed ||
    (mode === Mode.NewAccounts && !LoginData.Inst().havRole);
  if (isNeeded && !SettingUsertServeData.IsUserProtocolAgree()) return false;
  SettingUsertServeData.SetUserProtocolAgree(true);
  return true;
}
