/*
 * Shows the first reward of a box in a bubble that sits just above the point its opener passes in.
 * InitData turns that world point into the view's own coordinates, fills the cell and then places
 * the bubble. The same point becomes the pivot for the opening animation.
 */
import { counted, type ItemRecord } from '../../../core/model/Item';
import type { Vec } from '../../../engine/geometry';
import { AudioTag } from '../../../ui/audio/AudioTag';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { ViewLayer, ViewMask } from '../../../ui/view/ViewLayer';
import { ItemCell } from '../../../ui/widget/cell/ItemCell';
import { UiObject } from '../../../uikit/UiObject';

/** A bubble with what a box holds. `pos` is the middle of the box's upper edge, in the world. */
@BaseView.registView
export class BoxPreviewView extends BaseView {
  override readonly viewRegcfg = {
    UIPackName: 'OpenServiceSevenDay',
    ViewName: 'BoxPreviewView',
    LayerType: ViewLayer.Normal,
    ViewMask: ViewMask.BlockClose,
    ShowAnim: true,
    CloseAudio: AudioTag.TongYongClick,
  };
  override readonly viewNode = nodes({ Preview: UiObject, Cell: ItemCell });

  override InitData({ pos, data }: { pos: Vec; data: { stage: readonly ItemRecord[] } }): void {
    const { Preview, Cell } = this.viewNode;
    const [reward] = data.stage;
    const { x, y } = this.view.fromWorld(pos.x, pos.y);
    Cell.SetData(counted(reward));
    // Half the width to the left and a full height up: for x 300 and y 400, a bubble of 152 by 152
    // goes to 224, 248.
    Preview.setPosition(x - Preview.width / 2, y - Preview.height);
    BaseView.ViewShowAnimPivot[this.name] = { x: x / this.view.width, y: y / this.view.height };
  }
}
