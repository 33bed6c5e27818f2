/*
 * Brings the mining cave, its pass and the institute into chosen states. Most scenes open the view
 * first and then act on it through its nodes, a control or a data singleton, as a player or a
 * server message would. `researched` is the shared base of the institute scenes that have
 * progress, and `emptied` takes tools away for `caveNoTools`. The short waits leave time for
 * loading and animation between the steps.
 */
import { PB_SCInstituteInfo, PB_SCKnapsackAllInfo, PB_SCMiningCaveInfo } from '#proto';
import { ItemId } from '../../config/ids';
import { BagData } from '../../src/core/model/BagData';
import { Item } from '../../src/core/model/Item';
import { TimeCtrl } from '../../src/core/time/TimeCtrl';
import { InstituteData } from '../../src/features/cave/institute/InstituteData';
import { InstituteFinishView } from '../../src/features/cave/institute/InstituteFinishView';
import { InstituteView } from '../../src/features/cave/institute/InstituteView';
import { MiningReqType } from '../../src/features/cave/mining/caveRules';
import { MiningTouchEffectType } from '../../src/features/cave/mining/MiningBlockContent';
import { MiningCtrl } from '../../src/features/cave/mining/MiningCtrl';
import { MiningData } from '../../src/features/cave/mining/MiningData';
import { MiningRewardShow } from '../../src/features/cave/mining/MiningRewardShow';
import { MiningView } from '../../src/features/cave/mining/MiningView';
import { CavePassView } from '../../src/features/passes/cavePass/CavePassView';
import { ViewManager } from '../../src/ui/view/ViewManager';
import { open, wait } from '../../tools/look/views';

export const lateGame = true;

/**
 * Builds a knapsack message that lists the given ids with a count of zero.
 */
const emptied = (...ids: number[]): void => {
  const itemList = ids.map((itemId) => ({ itemId, num: 0 }));
  BagData.Inst().SetKnapsackAllInfo(PB_SCKnapsackAllInfo.create({ itemList }));
};

export const cave = () => open(MiningView);

/** Some strokes further down, with a bomb in mid-air. */
export const caveDug = async () => {
  const { viewNode } = await open(MiningView);
  // The strokes run one after another, each with a second to play out. Closing RewardGetView after
  // each keeps a reward popup from covering the cave.
  for (const [type, row, column] of [
    [MiningReqType.Drill, 0, 3],
    [MiningReqType.Excvate, 1, 1],
    [MiningReqType.Domb, 4, 4],
  ] as const) {
    MiningCtrl.Inst().SendReq(type, row, column);
    await wait(1);
    ViewManager.Inst().CloseView('RewardGetView');
  }
  // Nothing is awaited after this, so the effect is still running when the scene is handed over.
  viewNode.BlockContent.PlayEff(MiningTouchEffectType.ZaDan, { row: 3, column: 2 });
};

/** Gems on their way to the counter. */
export const caveFind = async () => {
  const { viewNode } = await open(MiningView);
  viewNode.BlockContent.GetItemByIJ(2, 2)?.click();
  await wait(0.3);
};

export const caveDrill = async () => {
  const { viewNode } = await open(MiningView);
  viewNode.BlockContent.PlayEff(MiningTouchEffectType.WoGua, { row: 3, column: 1 });
  viewNode.BlockContent.PlayAnim(MiningTouchEffectType.ZuanTouAnim, { row: 3, column: 4 });
};

export const caveChest = async () => {
  await open(MiningView);
  await open(MiningRewardShow, Item.Create({ item_id: ItemId.RedGem, num: 40 }, { is_num: true }));
};

export const cavePass = () => open(CavePassView);

export const instituteNew = async () => {
  // The info is cleared before the view opens, so the view starts without any research.
  InstituteData.Inst().SetDataInfo(undefined);
  await open(InstituteView);
};

const researched = async (upTalentId: number, seconds: number) => {
  await open(InstituteView);
  await wait(0.2);
  const data = InstituteData.Inst();
  // Zero seconds stays 0 instead of becoming the current server time, so "no end time" and "ends
  // now" remain distinct. With 30 * 3600 the end lies 108000 seconds ahead.
  const upTalentTime = seconds && TimeCtrl.Inst().ServerTime + seconds;
  // The selection is made before the info is delivered, so whatever responds to the info already
  // finds this talent selected.
  data.SetSelData(data.GetItemData(upTalentId));
  data.SetDataInfo(
    PB_SCInstituteInfo.create({ talentLevel: [0, 3, 5, 5, 5, 5, 5, 1, 2, 2], upTalentId, upTalentTime }),
  );
};

/**
 * Id 12 lies past the ten talentLevel entries sent with it, whose indexes run from 0 to 9.
 */
export const instituteLocked = () => researched(12, 0);
export const instituteBusy = () => researched(9, 30 * 3600);

export const instituteDone = async () => {
  await researched(9, 0);
  await open(InstituteFinishView, InstituteData.Inst().GetItemData(9)?.LevelCfg());
};

export const caveNoTools = async () => {
  await open(MiningView);
  emptied(ItemId.Pickaxe, ItemId.Drill, ItemId.Bomb);
  // Copies the present scene info and changes just the reply time, to 400 seconds from now, so the
  // dug cave itself stays as it is.
  const info = { ...MiningData.Inst().GetSceneInfo(), excavateReplyTime: TimeCtrl.Inst().ServerTime + 400 };
  MiningData.Inst().SetSceneInfo(PB_SCMiningCaveInfo.create(info));
};
