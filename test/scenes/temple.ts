/*
 * Puts a temple run into made-up states and opens the temple's views on them. map() starts a run,
 * lays changes over its data and opens the map; halfWay is one such set of changes, and over()
 * builds scenes that first go there and then open something on top. They share the LoseTempleData
 * singleton, so the run must be written before a view that reads it opens.
 */
import { type Fields, PB_SCKnapsackAllInfo, PB_SCLostTempleInfo, PB_SCLostTempleMissionInfo } from '#proto';
import { ItemId } from '../../config/ids';
import { BagData } from '../../src/core/model/BagData';
import { TimeCtrl } from '../../src/core/time/TimeCtrl';
import { DevilWarorderView } from '../../src/features/passes/templePass/DevilWarorderView';
import { LoseTempleAchievementView } from '../../src/features/temple/LoseTempleAchievementView';
import { LoseTempleBonfireView } from '../../src/features/temple/LoseTempleBonfireView';
import { LoseTempleCombatView } from '../../src/features/temple/LoseTempleCombatView';
import { LoseTempleCtrl } from '../../src/features/temple/LoseTempleCtrl';
import { LoseTempleData, TempleShopKind } from '../../src/features/temple/LoseTempleData';
import { LoseTempleEnergyView } from '../../src/features/temple/LoseTempleEnergyView';
import { LoseTempleMerchantView } from '../../src/features/temple/LoseTempleMerchantView';
import { LoseTempleRemainsBoxView } from '../../src/features/temple/LoseTempleRemainsBoxView';
import { LoseTempleRemainsView } from '../../src/features/temple/LoseTempleRemainsView';
import { LoseTempleTavernView } from '../../src/features/temple/LoseTempleTavernView';
import { LoseTempleTeamView } from '../../src/features/temple/LoseTempleTeamView';
import { LoseTempleView } from '../../src/features/temple/LoseTempleView';
import { open, wait } from '../../tools/look/views';

export const lateGame = true;

/** The map, with the run changed as if the server had said so. */
async function map(changes: Fields<PB_SCLostTempleInfo> = {}): Promise<void> {
  const data = LoseTempleData.Inst();
  // The run is started first and given a moment, because the merge below copies data.Info. Data of
  // the start that came in later could replace the changes.
  LoseTempleCtrl.Inst().SendLoseStart(1);
  await wait(0.3);
  // The merge is shallow: a field that is not named keeps the value of the started run, while a
  // named list replaces the old list as a whole.
  data.setLoseTempleInfo(PB_SCLostTempleInfo.create({ ...data.Info, ...changes }));
  // Cleared after the new info is stored and before the view opens, so that the view finds it
  // false from the beginning.
  data.RoleAnim = false;
  await open(LoseTempleView);
}

const halfWay = () =>
  map({
    nowLine: 4,
    nowBlock: 1,
    moveBlock: [2, 2, 2, 1],
    fightHeroId: [1, 17, 3, 0],
    pubHeroList: [
      { heroId: 17, heroLevel: 9, energy: 1 },
      { heroId: 3, heroLevel: 9, energy: 0 },
    ],
    energyNum: 2,
    remainsBox: { remainsId: [4, 11, 1] },
    remainsList: [1, 4, 7, 7, 9, 11, 12, 13],
    shopList: [{ eventId: 1, shopIndex: 0, endTime: TimeCtrl.Inst().ServerTime + 9000, buyCount: [0, 1] }],
  });

/**
 * Returns a function, so nothing runs while the module loads. The callback starts only after
 * halfWay has finished, and may therefore rely on its data.
 */
const over = (then: () => Promise<unknown>) => async () => {
  await halfWay();
  await then();
};

export const templeStart = () => map();
export const templeHalfWay = halfWay;
export const templeChest = () => map({ nowLine: 9, nowBlock: 2, moveBlock: [2, 1, 1, 1, 1, 1, 2, 1, 2] });
export const templeDone = () =>
  map({ nowStorey: 3, nowLine: 10, nowBlock: 1, moveBlock: [2, 1, 1, 1, 1, 1, 2, 1, 2, 1] });
export const templeCombat = over(() => open(LoseTempleCombatView, 1));
export const templeBoss = over(() => open(LoseTempleCombatView, 5));
export const templeTeam = over(async () => {
  await open(LoseTempleTeamView);
  // Chosen once the team view is open; hero 4 is not among the fightHeroId values of halfWay.
  LoseTempleData.Inst().FlushData.selectHeroId = 4;
});
/**
 * Hero 17 stands in the pubHeroList of halfWay with energy 1. Confirming calls an empty function,
 * so it has no effect here.
 */
export const templeStamina = over(() => open(LoseTempleEnergyView, { heroid: 17, confirmFunc: () => {} }));
export const templeTavern = over(() => open(LoseTempleTavernView, 2));
export const templeBonfire = over(() => open(LoseTempleBonfireView));
export const templeRelicBox = over(() => open(LoseTempleRemainsBoxView));
export const templeRelics = over(() => open(LoseTempleRemainsView));
export const templeShop = over(() => open(LoseTempleMerchantView, TempleShopKind.Temple));
export const templeMerchant = over(() => open(LoseTempleMerchantView, TempleShopKind.Mysterious));
export const templeQuests = over(async () => {
  // The lists may differ in length: three progress values are given, but a fetch flag for the
  // first mission alone.
  const info = { missionProgress: [0, 6, 1], missionFetch: [true], missionRewardFetchFlag: [true] };
  LoseTempleData.Inst().setLoseTempleTaskInfo(PB_SCLostTempleMissionInfo.create(info));
  BagData.Inst().SetKnapsackAllInfo(PB_SCKnapsackAllInfo.create({ itemList: [{ itemId: ItemId.WeekPoint, num: 60 }] }));
  await open(LoseTempleAchievementView);
});
export const templePass = () => open(DevilWarorderView);
/**
 * Goes through map() and not over(), because halfWay would fill remainsList with eight entries.
 */
export const templeNoRelics = () => map().then(() => open(LoseTempleRemainsView));
