import { PB_RoleInfo } from '#proto';
import { ICON_TYPE } from '../../core/enums/Icons';
import { DataHelper } from '../../core/text/DataHelper';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { AvatarData } from '../../ui/widget/cell/avatars';
import { HeadItem } from '../../ui/widget/cell/HeadItem';
import { UiObject } from '../../uikit/UiObject';
import type { ResourceRow } from './TerritoryConfig';
import { TerritoryData } from './TerritoryData';

// How all of the territory's windows show players, resources and carts.

type Summary = Partial<PB_RoleInfo> | null | undefined;

/** As it was typed: brackets in a player's name are no markup. */
export const nameOf = (role: Summary): string => DataHelper.TextDecoder.decode(role?.name ?? new Uint8Array());

export function showHead(head: HeadItem, role: Summary): void {
  if (role) head.SetData(new AvatarData(role.headPicId, role.level, role.headChar, role.headFrame));
}

export function showResource(icon: EGLoader, level: UiObject, row: ResourceRow | undefined): void {
  icon.visible = level.visible = row !== undefined;
  if (!row) return;
  UH.SetIcon(icon, row.icon, ICON_TYPE.ITEM);
  UH.SetText(level, `Lv.${row.item_level}`);
}

/** "1/3": free carts, and all. */
export function cartsText(): string {
  const data = TerritoryData.Inst();
  return `${data.FreeBotNum}/${data.InfoBotNum}`;
}
