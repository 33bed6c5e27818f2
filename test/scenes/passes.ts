/*
 * Shows the passes, the windows for buying and previewing that go with them, the reward box and
 * the rating window. Pass scenes give a made-up progress message to their data object and then
 * open the view, so the first drawing already has it. The round pass and the arena pass share one
 * list of bought lines and claimed rewards, and both box scenes share one set of rewards; a change
 * to either shows in two pictures.
 */
import { PB_SCRaArenaPassInfo, PB_SCRaPassCheckInfo, PB_SCRaRoundPassInfo } from '#proto';
import { ItemId, pieceOf } from '../../config/ids';
import { GiftId } from '../../config/item/gift';
import { Item } from '../../src/core/model/Item';
import { ArenaPassData } from '../../src/features/passes/arenaPass/ArenaPassData';
import { ArenaPassView } from '../../src/features/passes/arenaPass/ArenaPassView';
import { TrafficPermitBoxView } from '../../src/features/passes/battlePass/TrafficPermitBoxView';
import { TrafficPermitCurrencyView } from '../../src/features/passes/battlePass/TrafficPermitCurrencyView';
import { TrafficPermitData } from '../../src/features/passes/battlePass/TrafficPermitData';
import { TrafficPermitGoldView } from '../../src/features/passes/battlePass/TrafficPermitGoldView';
import { TrafficPermitPopUpView } from '../../src/features/passes/battlePass/TrafficPermitPopUpView';
import { TrafficPermitUnlockView } from '../../src/features/passes/battlePass/TrafficPermitUnlockView';
import { TrafficPermitView } from '../../src/features/passes/battlePass/TrafficPermitView';
import { DefensePassCheckView } from '../../src/features/passes/defencePass/DefensePassCheckView';
import { GrowPassView } from '../../src/features/passes/growPass/GrowPassView';
import { RoundActivityBoxView } from '../../src/features/passes/RoundActivityBoxView';
import { RoundActivityData } from '../../src/features/passes/roundPass/RoundActivityData';
import { RoundActivityView } from '../../src/features/passes/roundPass/RoundActivityView';
import { ZombieRushPassView } from '../../src/features/passes/rushPass/ZombieRushPassView';
import { AssessScoreView } from '../../src/features/reveal/AssessScoreView';
import { RewardGetBoxView } from '../../src/features/reveal/RewardGetBoxView';
import { open, wait } from '../../tools/look/views';

export const lateGame = true;

/** The first paid line is bought, and the first rewards are claimed. */
const list = [
  { isActive: true, isFetch: [true, true] },
  { isActive: true, isFetch: [true] },
  { isActive: false, isFetch: [] },
];

export const roundPass = () => {
  RoundActivityData.Inst().SetInfo(PB_SCRaRoundPassInfo.create({ passRound: 66, list }));
  return open(RoundActivityView);
};

export const rushPass = () => open(ZombieRushPassView);
export const defencePass = () => open(DefensePassCheckView);
export const growPass = () => open(GrowPassView);

export const battlePass = () => {
  // In the first list the second flag alone is set; the second list has no flags at all.
  const fetchFlagList = [{ fetchFlag: [false, true] }, { fetchFlag: [] }];
  TrafficPermitData.Inst().SetInfo(PB_SCRaPassCheckInfo.create({ passCheckLevel: 3, passCheckExp: 60, fetchFlagList }));
  return open(TrafficPermitView);
};

export const arenaPassEnd = async () => {
  ArenaPassData.Inst().SetInfo(PB_SCRaArenaPassInfo.create({ level: 30, score: 20, list, fetchExRewardCount: 2 }));
  const view = await open(ArenaPassView);
  // The list is reached through the opened view, so scrolling comes last. It goes to 30, the same
  // number as the level given above.
  view.viewNode.List.scrollToView(30);
};

export const goldPass = () => open(TrafficPermitGoldView);
export const goldRewards = () => open(TrafficPermitPopUpView);
/**
 * The callback is empty, so confirming the purchase would change nothing through it.
 */
export const buyLevel = () =>
  open(TrafficPermitUnlockView, { item: { item_id: ItemId.Diamond, num: 60 }, callback() {} });
export const noDiamonds = () => open(TrafficPermitCurrencyView);

export const goldBox = async () => {
  // An id without a config row opens no window.
  const item = Item.GetConfig(GiftId.Overflow);
  if (item) await open(TrafficPermitBoxView, { item, isReceive: false, type: 1 });
};

export const boxPreview = async () => {
  const item = Item.GetConfig(GiftId.BlueHeroes);
  // Here the item is passed as received, while `goldBox` passes its own as not received.
  if (item) await open(RoundActivityBoxView, { item, isReceive: true });
};

/**
 * Gold comes first, then five hero pieces whose number falls by two each time: 12, 10, 8, 6 and 4.
 * Hero 8 is fourth in the list and so gets 6.
 */
const reward_data = [
  { itemId: ItemId.Gold, num: 2400 },
  ...[1, 2, 5, 8, 7].map((hero, at) => ({ itemId: pieceOf(hero), num: 12 - 2 * at })),
];

export const boxClosed = () => open(RewardGetBoxView, { reward_data, boxType: 1 });

export const boxOpen = async () => {
  // No tap is needed to open this box. The wait below then gives the opening time to play before
  // the picture.
  await open(RewardGetBoxView, { reward_data, boxType: 2, needClickOpen: false });
  await wait(2.5);
};

export const rating = async () => {
  const view = await open(AssessScoreView);
  // Items are counted from zero, so this taps the fourth. If the list has no such item, nothing is
  // tapped.
  view.viewNode.List.itemAt(3)?.click();
};
