/*
 * Shows the activity tab and the combat, rank and level views that belong with it. Scenes that
 * need particular numbers push a made-up message or a selected id into a data singleton, before or
 * after opening the view; others pass parameters to `open` or click a node of the opened view.
 * `combatEarly` changes the shared role data for a while and then puts it back.
 */
import { PB_SCRaBackYardInfo, PB_SCZombieGoGoGoInfo } from '#proto';
import { RANK_TYPE } from '../../src/core/enums/Rank';
import { RoleData } from '../../src/core/model/RoleData';
import { ActivityCombatData, DungeonType } from '../../src/features/combat/ActivityCombatData';
import { ActivityCombatDifficultyView } from '../../src/features/combat/ActivityCombatDifficultyView';
import { ActivityCombatMopUpView } from '../../src/features/combat/ActivityCombatMopUpView';
import { DefenseHomeData } from '../../src/features/combat/DefenseHomeData';
import { DefenseHomeView } from '../../src/features/combat/DefenseHomeView';
import { allPosters } from '../../src/features/combat/posters';
import { ZombieLogTipsView } from '../../src/features/combat/ZombieLogTipsView';
import { ZombieView } from '../../src/features/combat/ZombieView';
import { MainMenu } from '../../src/features/home/MainMenu';
import { MainLevelInfoView } from '../../src/features/levelInfo/MainLevelInfoView';
import { MainPlayerInfoView } from '../../src/features/levelInfo/MainPlayerInfoView';
import { MainFBData } from '../../src/features/mainline/MainFBData';
import { TabPlace } from '../../src/features/menu/MainData';
import { RankView } from '../../src/features/rank/RankView';
import { open, wait } from '../../tools/look/views';

export const lateGame = true;

const tab = async () => {
  await open(MainMenu, { tabIndex: TabPlace.Activity });
  await wait(1);
};
export const combat = tab;
export const combatEarly = async () => {
  // RoleInfo is the live shared object, so the level reached is kept aside here. The tab is built
  // while the level reads 6, and the old value returns after `tab` has finished its one-second
  // wait; restoring it earlier could let the late level show. Without a RoleInfo, both assignments
  // go to a throwaway object and change nothing.
  const { RoleInfo } = RoleData.Inst().ResultData;
  const reached = RoleInfo?.mainFbLevel;
  Object.assign(RoleInfo ?? {}, { mainFbLevel: 6 });
  await tab();
  Object.assign(RoleInfo ?? {}, { mainFbLevel: reached });
};
export const difficulty = () => open(ActivityCombatDifficultyView, allPosters()[1]);
export const mopUp = async () => {
  // The mop-up view is reached through the button of the first poster's difficulty view, while
  // `mopUpCount` opens its view directly with its own parameters.
  (await open(ActivityCombatDifficultyView, allPosters()[0])).viewNode.BtnLeft.click();
};
export const mopUpCount = () => open(ActivityCombatMopUpView, { type: DungeonType.Gold, level: 1, consume: 5 });
export const zombie = () => {
  const info = { fightCount: [1], killNum: 4200, killRewardIsFetch: [true, false, false], dailyWeakness: 5 };
  // The info is in place before ZombieView opens, so the view can read it from the start.
  // `defence` does the reverse and updates a view that is already open.
  ActivityCombatData.Inst().onZombieInfo(PB_SCZombieGoGoGoInfo.create(info));
  return open(ZombieView);
};
export const zombieNotice = () => open(ZombieLogTipsView);
export const defence = async () => {
  await open(DefenseHomeView);
  DefenseHomeData.Inst().SetInfo(PB_SCRaBackYardInfo.create({ fightCount: 1, passDay: 47, rewardFlag: [true, true] }));
};
export const rank = () => open(RankView);
export const rankTeam = async () => {
  // A rank list with no first item leaves the view open without a click.
  (await open(RankView, { type: RANK_TYPE.Zombie, rewardFunc: () => {} })).viewNode.RankItem[0]?.click();
};
export const levelInfo = async () => {
  // The level is chosen through shared data, because the view is opened without a parameter.
  MainFBData.Inst().SelId = 20;
  await open(MainLevelInfoView);
};
export const levelRecords = () => open(MainPlayerInfoView);
