/*
 * Shows a waiting text with an animation above it. The text does not arrive as an argument: it is
 * held by the `FloatingTextDate` singleton, which the view watches. The view creates its own
 * animation, places it when the window size changes and disposes of it on closing.
 */
import { NodePools } from '../../core/pool/NodePools';
import { UiText } from '../../uikit/UiText';
import { UISpineShow } from '../effect/UISpineShow';
import { ResPath } from '../res/ResPath';
import { UH } from '../res/UIHelper';
import { BaseView } from '../view/BaseView';
import { nodes } from '../view/nodes';
import { ViewLayer, ViewMask } from '../view/ViewLayer';
import { FloatingTextDate } from './FloatingTextDate';

const HOURGLASS = ResPath.Spine('duanxian/duanxian');

/** The player may have to wait because nothing loads any more. */
export function prepareWait(): void {
  const pool = NodePools.Inst().CreatePool(HOURGLASS);
  pool.preloadCount = 1;
  pool.PreloadPut();
}

/** Something is on its way, and the player has to wait for it. */
@BaseView.registView
export class WaitView extends BaseView {
  override readonly viewRegcfg = {
    UIPackName: 'Wait',
    ViewName: 'WaitView',
    LayerType: ViewLayer.Normal,
    ViewMask: ViewMask.BgBlock,
  };
  override readonly viewNode = nodes({ DescShow: UiText });
  private spine: UISpineShow | undefined;

  override InitData(): void {
    const texts = FloatingTextDate.Inst();
    // A new `desc` rewrites the text in place, so `ShowWait` need not open the view again.
    this.AddSmartDataCare(texts.WaitData, () => this.FlushDesc(), 'desc');
    const spine = UISpineShow.creat(HOURGLASS);
    spine.setScale(2);
    this.view.addChild(spine, 0);
    // Kept for the two methods that need it later: one to place it, one to dispose of it.
    this.spine = spine;
  }

  override InitUI(): void {
    this.FlushDesc();
  }

  /** In the middle, a little above the text. */
  override WindowSizeChange(): void {
    // A view of 800 by 1600 puts it at 400, 750. Without a spine, before InitData or after
    // closing, nothing happens.
    this.spine?.setPosition(this.view.width / 2, this.view.height / 2 - 50);
  }

  override CloseCallBack(): void {
    this.spine?.dispose();
    this.spine = undefined;
  }

  private FlushDesc(): void {
    UH.SetText(this.viewNode.DescShow, FloatingTextDate.Inst().WaitDesc);
  }
}
