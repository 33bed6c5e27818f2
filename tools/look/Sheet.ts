/*
 * A bare view on which components created by url are placed and then filled in.
 */
import { BaseView } from '../../src/ui/view/BaseView';
import { ViewLayer } from '../../src/ui/view/ViewLayer';
import type { UiComponent } from '../../src/uikit/UiComponent';
import { UiPackages } from '../../src/uikit/UiPackages';

/** An empty screen to put widgets on. */
@BaseView.registView
export class Sheet extends BaseView {
  override readonly viewRegcfg = { UIPackName: 'Fill', ViewName: 'FillView', LayerType: ViewLayer.Normal };

  /**
   * The component is already a child of the view, at its position, when `fill` runs.
   */
  put<T extends UiComponent>(url: string, x: number, y: number, fill: (made: T) => void): T {
    const made = UiPackages.I.create(url) as T;
    this.addChild(made).setPosition(x, y);
    fill(made);
    return made;
  }
}
