/*
 * Shows the timed events and the farm, with progress that a fresh account would lack. The usual
 * path is to open a view and then hand a made-up server message to the data singleton behind it,
 * so the open view has to update itself. `planting` makes the scenes of one event for a given tab,
 * and `sevenDaysBox` and `plantingBoard` build on another scene before taking one more step. The
 * farm scenes simply open their views.
 */
import {
  PB_SCActivityStatus,
  PB_SCHerotrialInfo,
  PB_SCHouZhaiInfo,
  PB_SCKnapsackSingleInfo,
  PB_SCRaFarminginfo,
  PB_SCRaFarmingRet,
  PB_SCRaTaskBuyInfo,
  PB_SCRaTaskInfo,
  PB_SevenDayInfo,
} from '#proto';
import { ItemId } from '../../config/ids';
import { ACTIVITY_TYPE, ActStatusType } from '../../src/core/enums/Activity';
import { BagData } from '../../src/core/model/BagData';
import { TimeCtrl } from '../../src/core/time/TimeCtrl';
import { ActivityData } from '../../src/features/activity/ActivityData';
import { DeepCeleData } from '../../src/features/events/festival/DeepCeleData';
import { DeepCeleGiftView } from '../../src/features/events/festival/DeepCeleGiftView';
import { DeepCeleView } from '../../src/features/events/festival/DeepCeleView';
import { GeneTaskView } from '../../src/features/events/geneTasks/GeneTaskView';
import { CultivateData } from '../../src/features/events/planting/CultivateData';
import { CultivateView } from '../../src/features/events/planting/CultivateView';
import { OpenServiceSevenDayData } from '../../src/features/events/sevenDays/OpenServiceSevenDayData';
import { OpenServiceSevenDayView } from '../../src/features/events/sevenDays/OpenServiceSevenDayView';
import { HouZaiTanXianData } from '../../src/features/events/trail/HouZaiTanXianData';
import { HouZaiTanXianView } from '../../src/features/events/trail/HouZaiTanXianView';
import { HeroTrialData } from '../../src/features/events/trials/HeroTrialData';
import { HeroTrialView } from '../../src/features/events/trials/HeroTrialView';
import { FarmData } from '../../src/features/farm/FarmData';
import { FarmFitmentView } from '../../src/features/farm/FarmFitmentView';
import { FarmNeighbourView } from '../../src/features/farm/FarmNeighbourView';
import { FarmRewardView } from '../../src/features/farm/FarmRewardView';
import { FarmShopBuyView } from '../../src/features/farm/FarmShopBuyView';
import { FarmShopView } from '../../src/features/farm/FarmShopView';
import { FarmView } from '../../src/features/farm/FarmView';
import { ViewManager } from '../../src/ui/view/ViewManager';
import { UiComponent } from '../../src/uikit/UiComponent';
import { open, wait } from '../../tools/look/views';

export const lateGame = true;

const DAY = 86400;

/** The third day, with some quests done and one claimed. */
export const festival = async () => {
  await open(DeepCeleView);
  // The event runs from two days before today's start to five days after it. Counting from today's
  // start keeps the scene on the same event day at whatever hour it is run.
  const start = TimeCtrl.Inst().todayStarTime - 2 * DAY;
  const status = {
    activityType: ACTIVITY_TYPE.DeepCele,
    status: ActStatusType.Open,
    param_1: start,
    param_2: start + 7 * DAY,
  };
  ActivityData.Inst().SetActivityStatus(PB_SCActivityStatus.create(status));
  DeepCeleData.Inst().SetRaTaskBuyInfo(PB_SCRaTaskBuyInfo.create({ itemBuyNum: [1, 3] }));
  DeepCeleData.Inst().SetRaTaskInfo(PB_SCRaTaskInfo.create({ taskProgress: [0, 3, 1, 760], rewardFetch: [true] }));
};

export const festivalGifts = () => open(DeepCeleGiftView);

export const sevenDays = async () => {
  // The points are in the bag before the view opens, while the tasks arrive afterwards as a
  // message.
  BagData.Inst().SetKnapsackSingleInfo(
    PB_SCKnapsackSingleInfo.create({ item: { itemId: ItemId.SevenDayPoint, num: 100 } }),
  );
  await open(OpenServiceSevenDayView);
  // Days 1 and 2 get the same progress, and in both just the first task is marked as fetched.
  const taskList = [1, 2].map((dayId) => ({ dayId, taskProgress: [1, 3, 120, 0], taskFetch: [true] }));
  OpenServiceSevenDayData.Inst().setSevenDayInfo(PB_SevenDayInfo.create({ sendType: 1, taskList, stageRewardFlag: 3 }));
};

export const sevenDaysBox = async () => {
  await sevenDays();
  const track = ViewManager.Inst()._views.get('OpenServiceSevenDayView')?.view.getChild('Schedule');
  // `getChild` is called on the track only once it is known to be a UiComponent; otherwise the
  // scene stays as `sevenDays` left it.
  if (track instanceof UiComponent) track.getChild('BtnBox5')?.click();
  await wait(1);
};

export const trail = async () => {
  await open(HouZaiTanXianView);
  HouZaiTanXianData.Inst().SetInfo(PB_SCHouZhaiInfo.create({ passBlock: 1, passRound: 22 }));
};

export const trailEnd = async () => {
  await open(HouZaiTanXianView);
  // Same view as `trail`, but with block 7 and round 250 in place of block 1 and round 22.
  HouZaiTanXianData.Inst().SetInfo(PB_SCHouZhaiInfo.create({ passBlock: 7, passRound: 250 }));
};

export const geneTasks = () => open(GeneTaskView);

export const trials = async () => {
  await open(HeroTrialView);
  HeroTrialData.Inst().SetInfo(PB_SCHerotrialInfo.create({ isFetch: [true, false] }));
};

/**
 * Returns the scene instead of running it, so the exports below can be made when the module loads
 * without opening anything.
 */
const planting = (tab: number) => async () => {
  const { viewNode } = await open(CultivateView);
  // The tab is chosen before the data arrives, so the info is delivered to the tab that will be
  // seen.
  viewNode.Board.viewNode.TabList.OnSelectedItem(tab);
  // Nine of the 25 cells are open: 0, 6, 12, 18 and 24 from the first test, and 1, 8, 15 and 22
  // from the second. They do not overlap, and cellCount below has to agree with their number.
  const cellList = Array.from({ length: 25 }, (_, cell) => cell % 6 === 0 || cell % 7 === 1);
  // Nine chains, the last one at step 1 with a progress of 150; the other eight are at step 0.
  const taskList = [0, 1, 30, 2, 0, 0, 0, 0, 150].map((taskTypeProgress, chain) => ({
    taskSeq: Number(chain === 8),
    taskTypeProgress,
  }));
  const info = { cellCount: 9, cellList, lineRewardFlag: [true], shopBuyCount: [3, 2], taskList };
  CultivateData.Inst().OnCultivateInfo(PB_SCRaFarminginfo.create(info));
  await wait(0.5);
};
export const plantingQuests = planting(0);
export const plantingExchange = planting(2);

export const plantingBoard = async () => {
  // The second pair of parentheses runs the scene that `planting` returns.
  await planting(1)();
  // 16 is an index that cellList left closed, since 16 % 6 is 4 and 16 % 7 is 2, so the reply
  // names a cell that was not open yet. With no wait after it, the scene ends right at the
  // opening.
  CultivateData.Inst().OnCultivateOpenCell(PB_SCRaFarmingRet.create({ param: [16] }));
};

export const farm = () => open(FarmView);
export const farmShop = () => open(FarmShopView);
/**
 * The buy view needs a shop row, and takes the first one listed for 0.
 */
export const farmBuy = () => open(FarmShopBuyView, FarmData.Inst().GetShopListCfg(0)[0]);
export const farmFittings = () => open(FarmFitmentView);
export const farmNeighbours = () => open(FarmNeighbourView);
export const farmHelpers = () => open(FarmRewardView);
