import { Time } from '../../engine/Time';
import { tween } from '../../engine/Tween';
import { UiGraph } from '../../uikit/UiGraph';
import { UNSEEN } from '../../uikit/UiObject';
import { BaseView } from './BaseView';
import { DrawOrders } from './DrawOrders';
import { isDawn } from './motion';
import { nodes } from './nodes';
import { closesByTap, dims } from './ViewLayer';

/** Lies under the view that appeared last, as that view's mask kind wants it. There is one for all views. */
@BaseView.registView
export class MaskView extends BaseView {
  override readonly viewRegcfg = { UIPackName: 'Mask', ViewName: 'MaskView', LayerType: 0 };
  override readonly viewNode = nodes({ BG: UiGraph, Block: UiGraph });
  /** What a tap on `Block` closes. */
  parentView: BaseView | undefined;
  /** What the mask lies under. */
  private over: BaseView | undefined;
  /** The step in which the dimming last went away. */
  private litAt = -1;

  override InitUI(): void {
    this.viewNode.Block.onClick(() => this.parentView?.closeView());
    this.viewNode.BG.visible = false;
    this.viewNode.Block.visible = false;
    DrawOrders.Inst().onRenumber = () => this.follow();
  }

  SetParentView(view: BaseView): void {
    const { ViewMask, IsNotice = false } = view.ViewRegCfg();
    this.dim(dims(ViewMask));
    this.viewNode.Block.visible = closesByTap(ViewMask);
    this.viewNode.Block.node.harmless = IsNotice;
    // What greets the player after a battle would vanish under a second tap on “Continue”.
    if (isDawn()) this.viewNode.Block.ignoreTaps(UNSEEN.surprise);
    this.parentView = closesByTap(ViewMask) ? view : undefined;
    this.over = view;
    this.view.opaque = true;
    this.follow();
  }

  /** The view closes: what the mask showed for it goes with it. */
  Leave(view: BaseView): void {
    const { ViewMask } = view.ViewRegCfg();
    if (dims(ViewMask)) this.dim(false);
    if (closesByTap(ViewMask)) this.viewNode.Block.visible = false;
    if (this.parentView === view) this.parentView = undefined;
    if (this.over !== view) return;
    this.over = undefined;
    this.view.opaque = false;
  }

  private dim(on: boolean): void {
    const { BG } = this.viewNode;
    if (!on) this.litAt = Time.I.frame;
    // From one popup to the next it stays dark.
    else if (!BG.visible && this.litAt !== Time.I.frame) {
      BG.alpha = 0;
      tween({ from: 0, to: 1, time: 0.15, while: () => !BG.isDisposed, onUpdate: (alpha) => (BG.alpha = alpha) });
    }
    BG.visible = on;
  }

  private follow(): void {
    if (this.over) this.view.sortingOrder = this.over.view.sortingOrder - 1;
  }
}
