import { Views } from '../../core/mod/Views';
import { ViewManager } from '../../ui/view/ViewManager';
import { MainData, TabPlace } from './MainData';

/** Leaves all windows for the shop's tab. */
export function goShopping(): void {
  ViewManager.Inst().ShowSkip();
  Views.Inst().OpenView('ShopView');
  MainData.Inst().FlushSkip(TabPlace.Shop);
}
