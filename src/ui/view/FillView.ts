import { CocSpriteGradient } from '../effect/CocSpriteGradient';
import { EGLoader } from '../res/EGLoader';
import { BaseView } from './BaseView';
import { nodes } from './nodes';
import { ViewLayer } from './ViewLayer';
import { ViewManager } from './ViewManager';

/** Lies behind all home screens and covers what they leave free. */
@BaseView.registView
export class FillView extends BaseView {
  override readonly viewRegcfg = { UIPackName: 'Fill', ViewName: 'FillView', LayerType: ViewLayer.ButtomMain - 1 };
  override readonly viewNode = nodes({ bg: EGLoader });

  override InitUI(): void {
    const { bg } = this.viewNode;
    bg.SetIcon('scene/garden');
    bg.node.add(CocSpriteGradient).setMaterialName('mat_mainview');
  }

  override OpenCallBack(): void {
    // That screen covers it; it appears when the player goes in.
    if (ViewManager.Inst().IsOpen('LoginView')) this.view.visible = false;
  }
}
