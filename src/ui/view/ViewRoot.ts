import type { Vec } from '../../engine/geometry';
import { DESIGN_HEIGHT, DESIGN_WIDTH } from '../../engine/Stage';
import type { Tween } from '../../engine/Tween';
import { UiComponent } from '../../uikit/UiComponent';
import { UiGroup } from '../../uikit/UiGroup';
import { UiList } from '../../uikit/UiList';
import type { UiObject } from '../../uikit/UiObject';
import { UiRoot } from '../../uikit/UiRoot';
import { UiSound } from '../../uikit/UiSound';
import { ResPath } from '../res/ResPath';
import { DrawOrders } from './DrawOrders';
import { rest, sinkOut, springIn } from './motion';
import { GetLiuHaiScreenSize } from './screenSize';
import type { ViewRegcfg } from './ViewCfg';
import { ViewLayer } from './ViewLayer';

/** Children of these names are kept as large as the screen, and as the part of it below a notch. */
const FULL = 'fullscreen';
const BELOW_NOTCH = 'liuhaiscreen';

/** A view's root component on the screen: its place, its layer, and how it comes and goes. */
export class ViewRoot {
  private readonly coversScreen: boolean;
  private readonly backdrops: UiObject[];
  private order: number | undefined;
  private notch = 0;
  /** Below 1 where a notch leaves less height than screens are made for. */
  private scale = 1;
  private move: Tween | undefined;

  constructor(
    readonly component: UiComponent,
    private readonly cfg: ViewRegcfg,
  ) {
    this.coversScreen = component.width === DESIGN_WIDTH && component.height === DESIGN_HEIGHT;
    this.backdrops = this.coversScreen ? backdropsOf(component) : [];
    component.visible = false;
    UiRoot.I.addChild(component);
    this.fit();
  }

  /** `outOfSight` loads all that belongs to the view without showing it. */
  show(pivot: Readonly<Vec> | undefined, outOfSight: boolean): void {
    const { component, cfg } = this;
    this.stop();
    this.returnOrder();
    this.order = DrawOrders.Inst().add(cfg.LayerType ?? ViewLayer.Normal, (order) => {
      this.order = order;
      component.sortingOrder = order;
    });
    component.sortingOrder = this.order;
    if (component.parent !== UiRoot.I) UiRoot.I.addChild(component);
    component.visible = true;
    component.touchable = !outOfSight;
    component.alpha = outOfSight ? 0 : 1;
    if (outOfSight) return;
    if (cfg.OpenAudio) UiSound.I.play(ResPath.Audio(cfg.OpenAudio));
    if (!cfg.ShowAnim) return;
    this.move = springIn(component, this.scale, pivot);
    this.place();
  }

  reveal(): void {
    this.component.touchable = true;
    if (!this.move) this.component.alpha = 1;
  }

  /** Gives the layer's order back at once, also while the view still moves. */
  leave(forGood: boolean): void {
    const { component, cfg } = this;
    const wasShown = this.order !== undefined && component.touchable;
    const end = (): void => {
      if (forGood) component.dispose();
      else component.removeFromParent();
    };
    this.stop();
    this.returnOrder();
    if (wasShown && cfg.CloseAudio) UiSound.I.play(ResPath.Audio(cfg.CloseAudio));
    component.touchable = false;
    if (wasShown && component.visible && cfg.ShowAnim && !cfg.NotHideAnim)
      this.move = sinkOut(component, this.scale, end);
    else end();
  }

  /**
   * A whole screen follows the size of the real one, anything smaller stands in its middle. Both keep below a notch;
   * only backdrops reach up behind it.
   */
  fit(): void {
    const { component } = this;
    const { width, height } = GetLiuHaiScreenSize();
    const hadNotch = this.notch > 0;
    this.notch = UiRoot.I.height - height;
    const scale = this.coversScreen && this.notch > 0 ? Math.min(1, height / DESIGN_HEIGHT) : 1;
    if (scale !== this.scale) component.setScale(scale);
    this.scale = scale;
    if (this.coversScreen) component.setSize(width / scale, height / scale);
    this.place();
    if (this.notch > 0 || hadNotch) for (const one of this.backdrops) if (!one.isDisposed) this.cover(one);
    const full = component.getChild(FULL);
    if (full) this.cover(full);
    const below = component.getChild(BELOW_NOTCH);
    if (below) this.cover(below, this.notch);
  }

  /** Puts something that stands in the view over the whole screen, or over all of it from `top` on. */
  cover(object: UiObject, top = 0): void {
    const { width, height } = UiRoot.I;
    const { scale } = this;
    object.setSize(width / scale, (height - top) / scale);
    const corner = this.corner();
    let [x, y] = [corner.x / scale, (corner.y - top) / scale];
    for (let up = object.parent; up && up !== this.component; up = up.parent) {
      x += up.x;
      y += up.y;
    }
    object.setPosition(0 - x, 0 - y);
  }

  /** Where the view's upper left corner is seen on the screen. */
  private corner(): Vec {
    const { component, notch } = this;
    const { width, height } = UiRoot.I;
    if (this.coversScreen) return { x: 0, y: notch };
    return { x: (width - component.width) / 2, y: (height + notch - component.height) / 2 };
  }

  /** It shrinks around its pivot, which moves its corner. */
  private place(): void {
    const { component } = this;
    const { x, y } = this.corner();
    const lost = 1 - this.scale;
    component.setPosition(
      x - component.pivotX * component.width * lost,
      y - component.pivotY * component.height * lost,
    );
  }

  private returnOrder(): void {
    if (this.order !== undefined) DrawOrders.Inst().remove(this.order);
    this.order = undefined;
  }

  private stop(): void {
    if (!this.move) return;
    this.move.kill();
    this.move = undefined;
    rest(this.component, this.scale);
  }
}

/** What fills the whole view and holds nothing of its own: pictures, shades, and areas that take touches. */
function backdropsOf(component: UiComponent): UiObject[] {
  return component.children
    .filter(({ pin, width, height }) => pin?.y === 'both' && width >= DESIGN_WIDTH && height >= DESIGN_HEIGHT)
    .flatMap((child) => {
      if (child instanceof UiGroup || child instanceof UiList) return [];
      return child instanceof UiComponent && child.children.length > 0 ? backdropsOf(child) : [child];
    });
}
