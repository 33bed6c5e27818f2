/*
 * Helps rows that stand for another player: one function fills the head and the name, the other
 * opens the line-up next to the row. MainLevelTeamView is opened by its name and gets the position
 * and the lists in one object, which its InitData takes apart.
 */
import { Views } from '../../core/mod/Views';
import { UH } from '../../ui/res/UIHelper';
import { placeBeside } from '../../ui/view/placeBeside';
import { avatarOf, type PlayerInfo, playerName } from '../../ui/widget/cell/avatars';
import { HeadItem } from '../../ui/widget/cell/HeadItem';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import type { Team } from './MainLevelTeamView';

/**
 * Has to equal the size of GpTeam in MainLevelTeam.ui.tsx, since the position is worked out before
 * the bubble is open.
 */
const BUBBLE = { width: 752, height: 290 };

export function showPlayer(head: HeadItem, name: UiText, info: PlayerInfo): void {
  head.SetData(avatarOf(info));
  UH.SetText(name, playerName(info));
}

/** Shows a player's heroes beside the player's row. */
export function showTeam(
  row: UiObject,
  { heroId = [], heroLevel = [], horcruxesLevel = [], horcruxesSteps = [] }: Team,
): void {
  // Built from the four lists alone: the caller may pass a whole record, and its other fields stay
  // out of the view's arguments.
  const team = { heroId, heroLevel, horcruxesLevel, horcruxesSteps };
  Views.Inst().OpenView('MainLevelTeamView', { ...placeBeside(row, BUBBLE), ...team });
}
