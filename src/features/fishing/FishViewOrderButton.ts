/*
 * Draws the short list of today's orders on the main view's order button. The button asks
 * `FishData` for the orders and hands them to its list, where each `FishViewOrderItem` fills
 * itself from one order. A change of the whole state or of the tasks runs the same `InitUI` as the
 * opening does, so there is a single way of drawing.
 */
import { Language } from '../../core/text/Language';
import { LH } from '../../core/text/LH';
import { Format } from '../../core/text/TextHelper';
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { BaseItem, BaseItemGBCare } from '../../ui/list/BaseItem';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { RedPoint } from '../../ui/view/RedPoint';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { FishData } from './FishData';
import { type FishOrder, isOrderDone } from './FishHoldings';
import { fishColor } from './words';

const READY = 1208132;

/**
 * Empty once the reward is fetched, when the item shows its tick instead. Otherwise the count
 * stands against the goal: `processNum` 2 with `parm1` 5 passes 2 and 5 to the format.
 */
export const orderProgress = ({ info, co }: FishOrder): string =>
  info.isFetch ? '' : Format(Language.Fish.Order.ProgressShow, info.processNum, co.parm1);

export class FishViewOrderItem extends BaseItem {
  override readonly viewNode = nodes({ NameShow: UiText, ProgressShow: UiText, Tick: UiObject, Glow: UIEffectShow });

  override onConstruct(): void {
    super.onConstruct();
    // Played once here; `SetData` then just shows or hides it.
    this.viewNode.Glow.PlayEff(READY);
  }

  /**
   * Sets every node on each call, the hidden ones included, so an item that is given another order
   * keeps nothing of the last one.
   */
  override SetData(order: FishOrder): void {
    super.SetData(order);
    const { NameShow, ProgressShow, Tick, Glow } = this.viewNode;
    UH.SetText(NameShow, LH.GetLangCfgStrById(order.co.order_name), fishColor(order.co.order_star));
    UH.SetText(ProgressShow, orderProgress(order));
    Tick.visible = order.info.isFetch > 0;
    Glow.visible = isOrderDone(order);
  }
}

/** Today's orders at a glance. */
export class FishViewOrderButton extends BaseItemGBCare {
  override readonly viewNode = nodes({ List: UiList, RedPointShow: RedPoint });

  override InitData(): void {
    // `InitUI` can run any number of times, since it sets the list and red point outright and adds
    // nothing.
    this.AddSmartDataCare(FishData.Inst().FlushData, () => this.InitUI(), 'FlushInfo', 'FlushTaskInfo');
  }

  override InitUI(): void {
    this.viewNode.List.SetData(FishData.Inst().GetOrderShowList());
    this.viewNode.RedPointShow.SetNum(FishData.Inst().GetRedNumOrder());
  }
}
