import { PB_CSKnapsackReq, PB_SCGetItemNotice, PB_SCKnapsackAllInfo, PB_SCKnapsackSingleInfo } from '#proto';
import { CommonEvent } from '../base/CommonEvent';
import { EventCtrl } from '../base/EventCtrl';
import { Timer } from '../base/Timer';
import { ITEM_SHOW_TYPE } from '../enums/Items';
import type { ViewName, ViewParam } from '../mod/ViewName';
import { Views } from '../mod/Views';
import { BaseCtrl, on } from '../net/BaseCtrl';
import { BagData, type Gains } from './BagData';
import { BagNoticeBoxFun, GET_TYPE, KNAPSACK_REQ_TYPE, UnNoticeCommon } from './BagEnum';
import { Item } from './Item';
import { RoleData } from './RoleData';

export type NoticeFun = (notice: PB_SCGetItemNotice) => void;

/** Keeps the bag in step with the server, and shows what was gained. */
export class BagCtrl extends BaseCtrl {
  /**
   * How the gains of a reason are shown. A feature that shows its own gains puts its function here; a reason without one
   * is shown as `common`.
   */
  readonly BagNoticeFun = new Map<number, NoticeFun>([
    [GET_TYPE.PUT_REASON_ROLE_LEVEL_UP, () => {}],
    [GET_TYPE.PUT_REASON_FISH, () => {}],
    [GET_TYPE.PUT_REASON_SHOP_BOX, (notice) => openBox(notice)],
    [GET_TYPE.PUT_REASON_WIN_BOX, (notice) => openBox(notice, { boxType: 6, needClickOpen: false })],
    [
      GET_TYPE.PUT_REASON_TRAFGIC_PERMIT,
      (notice) => (BagData.Inst().ShowRewardBox ? openBox(notice) : ShowRewards(notice)),
    ],
    [GET_TYPE.PUT_REASON_DRAW_CARD, ({ itemList }) => showIn('DrawCardEffectView', { reward_data: itemList })],
  ]);

  override MsgCfg() {
    return [
      on(PB_SCGetItemNotice, this.OnGetItemNotice),
      on(PB_SCKnapsackAllInfo, this.OnKnapsackAllInfo),
      on(PB_SCKnapsackSingleInfo, this.OnKnapsackSingleInfo),
    ];
  }

  override initCtrl(): void {
    // Not by the popup itself: it may be closed while it still loads.
    EventCtrl.Inst().on(CommonEvent.VIEW_CLOSE, (key) => {
      if (key === 'RewardGetView') ShowLaterRewards();
    });
  }

  OnGetItemNotice(notice: PB_SCGetItemNotice): void {
    const { getType, itemList } = notice;
    const [first] = itemList;
    if (first && itemList.length === 1 && Item.GetShowType(first.itemId) === ITEM_SHOW_TYPE.FISH_TOOL) {
      showIn('FishGetFashionView', { reward_data: first });
      return;
    }
    const show =
      this.BagNoticeFun.get(getType) ??
      (BagNoticeBoxFun.has(getType) && this.BagNoticeFun.get(GET_TYPE.PUT_REASON_TRAFGIC_PERMIT));
    if (show) show(notice);
    else if (!UnNoticeCommon.has(getType)) ShowRewards(notice);
  }

  OnKnapsackAllInfo(message: PB_SCKnapsackAllInfo): void {
    BagData.Inst().SetKnapsackAllInfo(message);
  }

  OnKnapsackSingleInfo(message: PB_SCKnapsackSingleInfo): void {
    BagData.Inst().SetKnapsackSingleInfo(message);
  }

  SendCSKnapsackReq(reqType: KNAPSACK_REQ_TYPE, param: readonly number[] = []): void {
    this.SendToServer(PB_CSKnapsackReq.create({ reqType, param }));
  }

  /** `choice` has the bit of each gift that the player picks from an item that offers a choice. */
  SendUseItem(itemId: number, count: number, choice = 0): void {
    this.SendCSKnapsackReq(KNAPSACK_REQ_TYPE.USE, [itemId, count, choice]);
  }
}

/** The plain reward popup. While it is there, a level-up waits for its end, and so do further gains. */
export function ShowRewards({ itemList, is_turn_reward = false }: Gains): void {
  RoleData.Inst().ShowRewardGet = true;
  if (Views.Inst().IsOpen('RewardGetView')) BagData.Inst().LaterGains.push({ itemList, is_turn_reward });
  else Views.Inst().OpenView('RewardGetView', { reward_data: itemList, is_turn_reward });
}

/** A popup with gains has closed: the next one comes, or the level-up that has waited. */
function ShowLaterRewards(): void {
  const role = RoleData.Inst();
  const next = BagData.Inst().LaterGains.shift();
  role.ShowRewardGet = next !== undefined;
  // Once the popup is wholly gone.
  if (next) Timer.Inst().AddRunFrameTimer(() => ShowRewards(next), 1, 1);
  if (role.ShowLevelUp) role.ShowLevelUp = true;
}

function openBox({ itemList }: PB_SCGetItemNotice, box: { boxType?: number; needClickOpen?: boolean } = {}): void {
  showIn('RewardGetBoxView', { reward_data: itemList, ...box });
}

/** A popup in place of the plain one: a level-up and further gains wait for its end, too. */
function showIn<N extends ViewName>(view: N, ...param: ViewParam<N>): void {
  const views = Views.Inst();
  const wasOpen = views.IsOpen(view);
  views.OpenView(view, ...param);
  if (wasOpen || !views.IsOpen(view)) return;
  RoleData.Inst().ShowRewardGet = true;
  const closed = (key: string): void => {
    if (key !== view) return;
    EventCtrl.Inst().off(CommonEvent.VIEW_CLOSE, closed);
    // The plain popup, if it is there by now, does the same at its end.
    if (!views.IsOpen('RewardGetView')) ShowLaterRewards();
  };
  EventCtrl.Inst().on(CommonEvent.VIEW_CLOSE, closed);
}
