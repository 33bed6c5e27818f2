import { Timer, type TimerHandle } from '../../../core/base/Timer';
import { UiComponent } from '../../../uikit/UiComponent';
import { UiObject } from '../../../uikit/UiObject';
import { CocSpriteGradient } from '../../effect/CocSpriteGradient';
import { UISpineShow } from '../../effect/UISpineShow';
import { BaseItemGL } from '../../list/BaseItem';
import { ResPath } from '../../res/ResPath';
import type { BaseView } from '../../view/BaseView';
import { widget } from '../../view/extensions';
import { nodes } from '../../view/nodes';

/** Behind what was won, and over it. */
const SHINE = 1208042;
const BURST = 1208040;
/** Seconds until the light has begun. */
const READY = 0.04;

/** Fills the screen behind what the player has won: an evening sky, rays of light, and a burst. */
@widget('CommonBoard', 'CommonBoard4')
export class CommonBoard4 extends BaseItemGL {
  override readonly viewNode = nodes({ bg: UiObject, parent: UiComponent });
  private timer: TimerHandle | undefined;

  /** A view waits for `ready` before it opens. */
  FlushShow(ready?: () => void, burst = true, material = 'mat_battle_save_view'): void {
    const { node } = this.viewNode.bg;
    (node.get(CocSpriteGradient) ?? node.add(CocSpriteGradient)).setMaterialName(material);
    this.play(SHINE, 1, () => {
      if (burst) this.EffShow();
      if (ready) this.timer = Timer.Inst().AddRunTimer(ready, READY, 1);
    });
  }

  EffShow(): void {
    this.play(BURST, 2);
  }

  override onDestroy(): void {
    Timer.Inst().CancelTimer(this.timer);
    super.onDestroy();
  }

  private play(effect: number, place: number, onLoad?: () => void): void {
    const { parent } = this.viewNode;
    // It goes back to its pool with the board.
    const show = parent.addChild(UISpineShow.creat(), place);
    show.setPosition(parent.width / 2, parent.height / 2);
    show.LoadSpine(ResPath.UIEffect(effect), true, onLoad);
  }
}

/** For `DoOpenWaitHandle`: the view shows itself when the light behind it has begun. */
export function waitForLight(view: BaseView, board: CommonBoard4, { burst = false } = {}): void {
  const wait = view.createWaitHandle('loadBG');
  view.AddWaitHandle(wait);
  board.FlushShow(() => (wait.complete = true), burst);
}
