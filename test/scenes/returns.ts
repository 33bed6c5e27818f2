/*
 * Shows what the player gets after being away, the quick version of it, and the saving pot. `grow`
 * raises the player's levels first. `away` opens the windows and then delivers a result as the
 * server would; the quick scenes build on it and differ in whether the adverts are used up before
 * or after their window opens.
 */
import { PB_MainFBRewardInfo, PB_SCAdvertisementInfo, PB_SCMoneyBoxInfo } from '#proto';
import { CommonId } from '../../src/core/enums/Items';
import { AdType } from '../../src/core/enums/Role';
import { RoleData } from '../../src/core/model/RoleData';
import { TimeCtrl } from '../../src/core/time/TimeCtrl';
import { MainMenu } from '../../src/features/home/MainMenu';
import { SavingPotData } from '../../src/features/offers/savingPot/SavingPotData';
import { PlaceRapidReturnsView } from '../../src/features/returns/PlaceRapidReturnsView';
import { PlaceReturnsData, ReturnsKind } from '../../src/features/returns/PlaceReturnsData';
import { PlaceReturnsView } from '../../src/features/returns/PlaceReturnsView';
import { open, wait } from '../../tools/look/views';

const grow = () => {
  const { RoleInfo } = RoleData.Inst().ResultData;
  // If the role data is missing, the values go into a throwaway object and nothing fails.
  Object.assign(RoleInfo ?? {}, { mainFbLevel: 34 });
  Object.assign(RoleInfo?.roleinfo ?? {}, { level: 12 });
};

/** As if the player had been away for so many hours. */
const away = async (hours: number) => {
  grow();
  await open(MainMenu);
  await open(PlaceReturnsView);
  // Delivered once the window is open. For 6.5 hours this gives 5070 gold, 1430 experience and a
  // time 5.5 hours ahead. For 12 hours the time is the present moment; for 0 the lists are empty
  // and the time is 12 hours ahead.
  PlaceReturnsData.Inst().OnPlaceReturnsResult(
    PB_MainFBRewardInfo.create({
      rewardType: ReturnsKind.Idle,
      itemId: hours ? [CommonId.Gold, CommonId.Exp] : [],
      itemNum: hours ? [780 * hours, 220 * hours] : [],
      rewardTime: TimeCtrl.Inst().ServerTime + (12 - hours) * 3600,
    }),
  );
  await wait(0.5);
};

export const returns = () => away(6.5);
export const returnsFull = () => away(12);
export const returnsNone = () => away(0);

export const returnsQuick = async () => {
  await away(6.5);
  await open(PlaceRapidReturnsView);
};

const useUpAdverts = () =>
  RoleData.Inst().SetAdvertisementInfo(
    PB_SCAdvertisementInfo.create({ adList: [{ seq: AdType.quick_get, todayCount: 3, nextFetchTime: 0 }] }),
  );

/** The player has just watched the last advert. */
export const returnsQuickLast = async () => {
  await returnsQuick();
  useUpAdverts();
};

/** No advert was left when the window opened, and the last quick return is taken. */
export const returnsQuickNone = async () => {
  await away(6.5);
  useUpAdverts();
  await open(PlaceRapidReturnsView);
  // After the window's own request, whose answer says that all are left.
  await wait(0.5);
  // The items already on show are sent back unchanged, so that the count of returns bought today
  // is what differs.
  const { itemId, itemNum } = PlaceReturnsData.Inst().RapidInfo ?? {};
  PlaceReturnsData.Inst().OnPlaceReturnsResult(
    PB_MainFBRewardInfo.create({ rewardType: ReturnsKind.Quick, itemId, itemNum, todayBuyCount: 6 }),
  );
};

export const savingPot = async () => {
  grow();
  SavingPotData.Inst().OnSavingPotInfo(PB_SCMoneyBoxInfo.create({ seq: 3, value: 1360 }));
  await open(MainMenu);
  await wait(1);
};

export const savingPotFull = async () => {
  await savingPot();
  // Arrives while the menu is open, so the pot changes on screen from the state that `savingPot`
  // gave it.
  SavingPotData.Inst().OnSavingPotInfo(PB_SCMoneyBoxInfo.create({ seq: 0, value: 600 }));
};
