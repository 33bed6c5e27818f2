/*
 * Shows the fishing water and the views that lie over it. Views are opened by name through
 * `Views`, and `show` adds a fixed wait for them to settle. `over` makes scenes that open FishView
 * first and a second view on top, `island` makes scenes on another map in a forced state, and
 * `bite` feeds in a successful catch.
 */
import { PB_SCRoleFishFishInfo } from '#proto';
import { ItemId } from '../../config/ids';
import { skinItem } from '../../config/item/species';
import type { ViewName, ViewParam } from '../../src/core/mod/ViewName';
import { Views } from '../../src/core/mod/Views';
import { TimeCtrl } from '../../src/core/time/TimeCtrl';
import { FishState, StateType } from '../../src/features/fishing/FishConfig';
import { FishCtrl } from '../../src/features/fishing/FishCtrl';
import { FishData } from '../../src/features/fishing/FishData';
import { wait } from '../../tools/look/views';

export const lateGame = true;

/**
 * N ties the parameters to the view name, so a wrong parameter for a view is a type error.
 */
async function show<N extends ViewName>(view: N, ...param: ViewParam<N>): Promise<void> {
  Views.Inst().OpenView(view, ...param);
  await wait(1.2);
}
const over =
  <N extends ViewName>(view: N, ...param: ViewParam<N>) =>
  async () => {
    await show('FishView');
    await show(view, ...param);
  };
const bite = (fishId: number, fishLen: number): void =>
  FishData.Inst().SetRoleFishFishInfo(
    PB_SCRoleFishFishInfo.create({ state: StateType.succ, fish: { fishId, fishLen } }),
  );

export const water = async () => {
  await show('FishView');
  await wait(3);
};

/**
 * The map request gets three seconds to take effect before the data is touched.
 */
const island = (id: number, state: FishState) => async () => {
  await show('FishView');
  FishCtrl.Inst().SendRoleFishReqEnterMap(id);
  await wait(3);
  // The card time is written into the live Info, and the same object is then passed to
  // SetRoleFishInfo, so the change goes through the usual setter.
  FishData.Inst().Info.fishCardTime = TimeCtrl.Inst().ServerTime + 100;
  FishData.Inst().SetRoleFishInfo(FishData.Inst().Info);
  // The state is set last, after the info has been handed over, so that the scene ends in the
  // wanted one.
  FishData.Inst().FlushData.FishState = state;
};
export const bay = island(2, FishState.idle2);
export const night = island(3, FishState.qigan);

export const landed = async () => {
  await island(4, FishState.idle)();
  // `island` has just put the card time 100 seconds ahead; this takes it back to 0 before the fish
  // is reported.
  FishData.Inst().Info.fishCardTime = 0;
  bite(18, 5620);
  await wait(3.3);
};

export const caught = async () => {
  await show('FishView');
  bite(6, 7350);
  await wait(5);
};

export const sold = async () => {
  await show('FishView');
  // FishView must be open by now, so that something is there to respond to the price.
  FishData.Inst().Announce('SellPrice', 60);
};

export const newSkin = over('FishGetFashionView', { reward_data: { itemId: skinItem(2) } });
export const activeSkin = over('FishFashionGetView', 8);
export const tool = over('FishToolView');
export const skins = over('FishFashionView');
export const bonuses = over('FishAttrView');
export const baits = over('FishBaitView');
export const bait = over('FishBaitInfoView', 1);
export const bread = over('FishBreadView');
export const card = over('FishCardView');
export const tank = over('FishBoxView');
export const boxed = over('FishBoxInfoView');
export const handbook = over('FishHandbookView');
export const level = over('FishLevelView');
export const islands = over('FishMapView');
export const orders = over('FishOrderView');
export const paid = over('FishRewardView', { item_id: ItemId.FishCoin, num: 220 });
export const shop = over('FishShopView');
export const purchase = over('FishShopInfoView', 4);
export const auto = over('FishSettingView');
export const pass = over('FishPassView');
