import { GuideFinger } from '../../../battle/guide/GuideFinger';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { ViewLayer } from '../../../ui/view/ViewLayer';
import { UiComponent } from '../../../uikit/UiComponent';
import type { UiObject } from '../../../uikit/UiObject';

export interface DragGuideViewParam {
  rectW: number;
  rectH: number;
  /** The frame begins at this object's upper left corner, wherever that is on the screen. */
  rectAt: UiObject;
  desc: string;
}

const FINGER_RIGHT = 100;
const WORD_BELOW = 150;
/** The page of the block that shows its frame. */
const FRAMED = 1;

/** Shows that something can be dragged to the right. It takes no touches; who opens it closes it. */
@BaseView.registView
export class DragGuideView extends BaseView {
  override readonly viewRegcfg = {
    UIPackName: 'BattleGuide',
    ViewName: 'DragGuideView',
    LayerType: ViewLayer.Normal + 5,
  };
  override readonly viewNode = nodes({ Block: UiComponent, Word: UiComponent, ShouZhi: GuideFinger });
  override readonly extendsCfg = [{ ResName: 'GuideFinger', ExtendsClass: GuideFinger }];
  private param!: DragGuideViewParam;

  override InitData(param: DragGuideViewParam): void {
    this.param = param;
  }

  override OpenCallBack(): void {
    const { rectW, rectH, rectAt, desc } = this.param;
    const { Block, Word, ShouZhi } = this.viewNode;
    const corner = rectAt.toWorld();
    const at = Block.fromWorld(corner.x, corner.y);
    const rect = Block.getChild('Rect');
    Block.setPage('show', FRAMED);
    rect?.setSize(rectW, rectH);
    rect?.setPosition(at.x, at.y);
    ShouZhi.ShowShouZhi(corner.x + FINGER_RIGHT, corner.y - rectH / 2, [1, 0]);
    UH.SetText(Word, desc);
    Word.y = ShouZhi.y + WORD_BELOW;
  }

  override WindowSizeChange(): void {
    this.OpenCallBack();
  }
}
