/*
 * Shows a tip with a single button. InitData passes the nodes and the record to `fillTip` and
 * wires the button, which closes the view and then runs the optional callback.
 */
import { UiButton } from '../../uikit/UiButton';
import { UiText } from '../../uikit/UiText';
import { BaseView } from '../view/BaseView';
import { nodes } from '../view/nodes';
import { ViewLayer, ViewMask } from '../view/ViewLayer';
import { CommonBoard3 } from '../widget/board/CommonBoard3';
import { fillTip } from './fillTip';
import type { CommonTipData } from './records';

/** Tells the player something. */
@BaseView.registView
export class CommonTipView extends BaseView {
  override readonly viewRegcfg = {
    UIPackName: 'CommonTips',
    ViewName: 'CommonTipView',
    LayerType: ViewLayer.Normal,
    ViewMask: ViewMask.BgBlockClose,
  };
  override readonly viewNode = nodes({ Board: CommonBoard3, Desc: UiText, BtnConfirm: UiButton });

  override InitData(data: CommonTipData): void {
    fillTip(this, this.viewNode, data);
    // `confirm_func` is looked up at the tap, so the record has to stay unchanged until then.
    this.viewNode.BtnConfirm.onClick(() => {
      this.closeView();
      data.confirm_func?.();
    });
  }
}
