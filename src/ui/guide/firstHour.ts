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
  [FirstHour.Chest]: ['MainView', 'HeroView', 'ShopView'],
  [FirstHour.Summon]: ['MainView', 'ShopView'],
  [FirstHour.Home]: ['ShopView'],
};

/** The next one to begin. */
export const nextGuide = (): FirstHour | undefined => lookAhead().next;

/** What the player has found without a guide counts as shown. */
export function skipFound(): void {
  for (const guide of lookAhead().found) if (isDue(guide)) RoleData.Inst().IsGuideNum(guide);
}

const isDue = (guide: FirstHour): boolean => RoleData.Inst().IsGuideNum(guide, false);

function lookAhead(): { found: readonly FirstHour[]; next?: FirstHour } {
  const heroes = HeroData.Inst();
  const found: FirstHour[] = [];
  if (heroes.IsHeroLevel(2)) {
    found.push(FirstHour.Raise);
  } else {
    const [first = 0] = heroes.GetInBattleHeros();
    if (isDue(FirstHour.Raise) && heroes.CanRaise(first)) return { found, next: FirstHour.Raise };
    // After a reload, a guide that the player had begun to follow does not come again. The next one does, one stage later.
    if (!RoleData.Inst().IsBarrierPass(2)) return { found };
  }
  if (isDue(FirstHour.Chest) && Item.GetNum(ItemId.GreenKey) > 0) return { found, next: FirstHour.Chest };
  found.push(FirstHour.Chest);
  if (!isDue(FirstHour.Summon)) return { found };
  if (heroes.GetHeroLevel(FIRST_NEW_HERO) === 0)
    return heroes.CanWake(FIRST_NEW_HERO) ? { found, next: FirstHour.Summon } : { found };
  // The guide to the chest leaves the player in the shop.
  if (ViewManager.Inst().IsTopView('ShopView')) return { found, next: FirstHour.Home };
  return { found: [...found, FirstHour.Summon] };
}
