/*
 * Shows a tip with two buttons and runs the callback that belongs to the tapped one. InitData
 * passes the nodes and the record to `fillTip`, then wires both buttons through one helper, so
 * they differ only in their callback.
 */
import { UiButton } from '../../uikit/UiButton';
import { UiText } from '../../uikit/UiText';
import { BaseView } from '../view/BaseView';
import { nodes } from '../view/nodes';
import { ViewLayer, ViewMask } from '../view/ViewLayer';
import { CommonBoard3 } from '../widget/board/CommonBoard3';
import { fillTip } from './fillTip';
import type { CommonConfirmTipData } from './records';

/** Tells the player something that can be turned down. */
@BaseView.registView
export class CommonConfirmTipView extends BaseView {
  override readonly viewRegcfg = {
    UIPackName: 'CommonConfirmTip',
    ViewName: 'CommonConfirmTipView',
    LayerType: ViewLayer.Normal,
    ViewMask: ViewMask.BgBlockClose,
  };
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    Desc: UiText,
    BtnConfirm: UiButton,
    BtnCancel: UiButton,
  });

  override InitData(data: CommonConfirmTipData): void {
    const { BtnConfirm, BtnCancel } = this.viewNode;
    fillTip(this, this.viewNode, data);
    // The view closes before `then` runs, so a view opened by the callback comes after this close.
    // Without a callback the button only closes.
    const answer = (button: UiButton, then: (() => void) | undefined): void =>
      button.onClick(() => {
        this.closeView();
        then?.();
      });
    answer(BtnConfirm, data.confirm_func);
    answer(BtnCancel, data.cancle_func);
  }
}
