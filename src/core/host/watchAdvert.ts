import { type AdType } from '../enums/Role';
import { Views } from '../mod/Views';
import { RoleData } from '../model/RoleData';
import { Language } from '../text/Language';
import { Format } from '../text/TextHelper';
import { TimeCtrl } from '../time/TimeCtrl';
import { ChannelAgent } from './ChannelAgent';

/** Plays an advert without asking whether it is due: for a button that is only there when it is. */
export function playAdvert(kind: AdType, param = 0): boolean {
  const row = RoleData.Inst().CfgAdTypeSeq(kind);
  if (row) ChannelAgent.Inst().advert(row, '', 0, param);
  return row !== undefined;
}

/** Whether the server would give something for an advert now; if not, the player is told why. */
export function advertIsDue(kind: AdType): boolean {
  const refusal = refusalOf(kind);
  if (refusal) Views.Inst().Center(refusal);
  return !refusal;
}

/** Plays an advert if it is due. True when it plays. */
export function watchAdvert(kind: AdType, param = 0): boolean {
  return advertIsDue(kind) && playAdvert(kind, param);
}

function refusalOf(kind: AdType): string | undefined {
  const role = RoleData.Inst();
  const { level = 0 } = role.CfgAdTypeSeq(kind) ?? {};
  if (role.InfoRoleLevel < level) return Format(Language.FunOpen.LevelTip, level);
  if (!role.IsCanAD(kind)) return Language.Common.AdFreeTime;
  return role.GetAdNextFetchTime(kind) > TimeCtrl.Inst().ServerTime ? Language.Common.AdColdTime : undefined;
}
