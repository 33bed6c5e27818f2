import { FIRST_NEW_HERO, ItemId } from '../../../config/ids';
import type { ViewName } from '../../core/mod/ViewName';
import { HeroData } from '../../core/model/HeroData';
import { Item } from '../../core/model/Item';
import { RoleData } from '../../core/model/RoleData';
import { ViewManager } from '../view/ViewManager';

/** The guides that lead a new player on after the first battle. */
export enum FirstHour {
  /** To the first hero's next level. */
  Raise = 1,
  /** To the chest that the first key opens. */
  Chest,
  /** To the new hero whose pieces were in it. */
  Summon,
  /** In its place, for who has that hero already. */
  Home = 5,
}

/** Each begins on a screen that shows what it points at first, with nothing over it; the one to the chest opens the shop. */
export const BEGINS_ON: Readonly<Record<FirstHour, readonly ViewName[]>> = {
  [FirstHour.Raise]: ['MainView'],
  [FirstHour.Chest]: ['MainView', 'HeroView'],
  [FirstHour.Summon]: ['MainView', 'ShopView'],
  [FirstHour.Home]: ['ShopView'],
};

/** The next one to begin. What the player has found without a guide counts as shown. */
export function nextGuide(): FirstHour | undefined {
  const role = RoleData.Inst();
  const heroes = HeroData.Inst();
  const isDue = (guide: FirstHour): boolean => role.IsGuideNum(guide, false);
  const skip = (guide: FirstHour): boolean => isDue(guide) && role.IsGuideNum(guide);
  if (heroes.IsHeroLevel(2)) {
    skip(FirstHour.Raise);
  } else {
    const [first = 0] = heroes.GetInBattleHeros();
    if (isDue(FirstHour.Raise) && heroes.CanRaise(first)) return FirstHour.Raise;
    // A guide that was broken off does not come again. The next one does, after one more stage.
    if (!role.IsBarrierPass(2)) return undefined;
  }
  if (isDue(FirstHour.Chest) && Item.GetNum(ItemId.GreenKey) > 0) return FirstHour.Chest;
  skip(FirstHour.Chest);
  const isSummoned = heroes.GetHeroLevel(FIRST_NEW_HERO) > 0;
  // The guide to the chest leaves the player in the shop.
  if (isSummoned && !ViewManager.Inst().IsTopView('ShopView')) skip(FirstHour.Summon);
  if (!isDue(FirstHour.Summon)) return undefined;
  if (isSummoned) return FirstHour.Home;
  return heroes.CanWake(FIRST_NEW_HERO) ? FirstHour.Summon : undefined;
}
