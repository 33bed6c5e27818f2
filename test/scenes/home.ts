/*
 * Brings up the main screen for a new player and for a much later one, with variants that go on
 * from there. `enter` is the shared path: it picks the stage page, opens the menu and then the top
 * layer. The later scenes write the role, battle and reminder data before they call it, so the
 * screen is built from the new state.
 */
import { PB_MainFBInfo, PB_MainFBNode } from '#proto';
import { ACTIVITY_TYPE } from '../../src/core/enums/Activity';
import { Mod } from '../../src/core/mod/Mod';
import { RoleData } from '../../src/core/model/RoleData';
import { RemindCtrl } from '../../src/core/remind/RemindCtrl';
import { ActivityAdvertisingView } from '../../src/features/activity/ActivityAdvertisingView';
import { ActivityData } from '../../src/features/activity/ActivityData';
import { MainMenu } from '../../src/features/home/MainMenu';
import { TopLayerView } from '../../src/features/home/top/TopLayerView';
import { MainFBData } from '../../src/features/mainline/MainFBData';
import { FightPage, MainData } from '../../src/features/menu/MainData';
import { ViewManager } from '../../src/ui/view/ViewManager';
import { open, wait } from '../../tools/look/views';

const enter = async () => {
  // Set before the menu opens, because `homeChallenge` leaves the index on another page.
  MainData.Inst().FightIndex = FightPage.Stage;
  await open(MainMenu);
  await open(TopLayerView);
  await wait(1);
};

/** A player's first look at the garden. */
export const home = enter;

/** Much later: everything has opened, a lot waits, and the next battle pays more. */
export const homeLater = async () => {
  const { RoleInfo } = RoleData.Inst().ResultData;
  // Without role data no window is opened here, and nothing has been changed yet.
  if (!RoleInfo?.roleinfo) return;
  Object.assign(RoleInfo, { mainFbLevel: 34, mainFbRound: 7 });
  RoleInfo.roleinfo.level = 41;
  const node = (level: number, round: number, ...rewardFlag: boolean[]) =>
    PB_MainFBNode.create({ level, round, rewardFlag });
  const fbList = [node(33, 30, true, true, false), node(34, 14, true, false, false)];
  MainFBData.Inst().SetMainFBInfo(PB_MainFBInfo.create({ fbList, energyBuyCount: 0, adReward: true }));
  for (const key of [Mod.Task.View, Mod.MainOther.Mail, Mod.Main.EverydayFB, Mod.Arena.View, Mod.GrowPass.View])
    RemindCtrl.Inst().setCount(key, 1);
  await enter();
  // Closed after the wait in `enter`, so that this window does not cover the main screen.
  ViewManager.Inst().CloseView('PlaceReturnsView');
};

export const homeChallenge = async () => {
  await homeLater();
  // The page changes while the menu is already open, so half a second is left for it to follow.
  MainData.Inst().FightIndex = FightPage.Challenge;
  await wait(0.5);
};

/** Scenes are played by the alphabet: this one needs the new player, before `homeLater` has changed it. */
export const closed = async () => {
  await enter();
  ViewManager.Inst().OpenViewByKey(Mod.Territory.View);
  await wait(0.5);
};

export const announcement = async () => {
  await enter();
  await open(ActivityAdvertisingView, ACTIVITY_TYPE.DeepCele);
  ActivityData.Inst().CheckRandOpenData();
};
