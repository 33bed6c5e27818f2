import { ICON_TYPE } from '../../core/enums/Icons';
import { ITEM_TYPE } from '../../core/enums/Items';
import { HeroData } from '../../core/model/HeroData';
import { Item } from '../../core/model/Item';
import type { UiObject } from '../../uikit/UiObject';
import type { EGLoader } from './EGLoader';
import { UH } from './UIHelper';

export const isHeroPiece = (itemId: number): boolean => Item.GetItemType(itemId) === ITEM_TYPE.HERO_PIECE;

/** The bare picture of an item; a hero's piece shows the hero at its first level. */
export function setItemIcon(loader: EGLoader, itemId: number): void {
  if (isHeroPiece(itemId)) UH.SetIcon(loader, HeroData.Inst().GetDebrisHeroIcon(itemId, 1), ICON_TYPE.ROLE);
  else UH.SetIcon(loader, Item.GetIconId(itemId), ICON_TYPE.ITEM);
}

/** The plate behind an item or a skill, by its colour. */
export function showQuality(plate: UiObject, color: number): void {
  UH.SpriteName(plate, 'CommonAtlas', `PinZhi${color}`);
}
