/*
 * Claims the gathered prizes exactly one way per visit: by advert if that succeeds, otherwise by
 * the plain request.
 */
import { AdType } from '../../../src/core/enums/Role';
import { Mod } from '../../../src/core/mod/Mod';
import { PlaceReturnsCtrl } from '../../../src/features/returns/PlaceReturnsCtrl';
import { PlaceReturnsData, PlaceReturnsType, ReturnsKind } from '../../../src/features/returns/PlaceReturnsData';
import type { Habit } from '../Habit';
import { isOpen } from '../Visit';

/** Takes what has gathered overnight, threefold for an advert. */
export const returns: Habit = async (visit) => {
  if (!isOpen(Mod.PlaceReturns.View)) return;
  const ctrl = PlaceReturnsCtrl.Inst();
  // The prize list checked next depends on this information, so it is awaited first.
  await visit.do(() => ctrl.SendPlacePrizeInfo(PlaceReturnsType.FETCH_TIME_INFO));
  // Leaving here keeps an advert from being spent on an empty list.
  if (PlaceReturnsData.Inst().GetPrizeList(ReturnsKind.Idle).length === 0) return;
  if (!(await visit.advert(AdType.quick_get)))
    await visit.do(() => ctrl.SendPlacePrizeInfo(PlaceReturnsType.FETCH_TIME));
};
