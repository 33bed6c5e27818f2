/*
 * Gives the territory's windows one way to fill in heads, resources and cart counts.
 */
import { ICON_TYPE } from '../../core/enums/Icons';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { avatarOf, type PlayerInfo } from '../../ui/widget/cell/avatars';
import { HeadItem } from '../../ui/widget/cell/HeadItem';
import { UiObject } from '../../uikit/UiObject';
import type { ResourceRow } from './TerritoryConfig';
import { TerritoryData } from './TerritoryData';

// How all of the territory's windows show players, resources and carts.

export function showHead(head: HeadItem, role: PlayerInfo): void {
  // Without a role the head keeps what it showed before; ShowTug avoids this by hiding the group
  // of a side without carts.
  if (role) head.SetData(avatarOf(role));
}

export function showResource(icon: EGLoader, level: UiObject, row: ResourceRow | undefined): void {
  // Hides both for a missing row, so nothing from an earlier resource stays in sight.
  icon.visible = level.visible = row !== undefined;
  if (!row) return;
  UH.SetIcon(icon, row.icon, ICON_TYPE.ITEM);
  UH.SetText(level, Format(Language.Hero.lv, row.item_level));
}

/** "1/3": free carts, and all. */
export function cartsText(): string {
  const data = TerritoryData.Inst();
  return `${data.FreeBotNum}/${data.InfoBotNum}`;
}
