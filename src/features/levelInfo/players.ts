import { PB_RoleInfo } from '#proto';
import { Views } from '../../core/mod/Views';
import { DataHelper } from '../../core/text/DataHelper';
import { UH } from '../../ui/res/UIHelper';
import { placeBeside } from '../../ui/view/placeBeside';
import { AvatarData } from '../../ui/widget/cell/avatars';
import { HeadItem } from '../../ui/widget/cell/HeadItem';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import type { Team } from './MainLevelTeamView';

const BUBBLE = { width: 752, height: 290 };

export function showPlayer(head: HeadItem, name: UiText, info: Partial<PB_RoleInfo> | null): void {
  head.SetData(new AvatarData(info?.headPicId, info?.level, info?.headChar, info?.headFrame));
  UH.SetText(name, info?.name && DataHelper.BytesToString(info.name));
}

/** Shows a player's heroes beside the player's row. */
export function showTeam(
  row: UiObject,
  { heroId = [], heroLevel = [], horcruxesLevel = [], horcruxesSteps = [] }: Team,
): void {
  const team = { heroId, heroLevel, horcruxesLevel, horcruxesSteps };
  Views.Inst().OpenView('MainLevelTeamView', { ...placeBeside(row, BUBBLE), ...team });
}
