/*
 * Puts a spine figure and a light on a button and plays a talking transition at each call of Show.
 * Figure and light are loaded at the first call only; disabling the item stops just the
 * transition, so a later Show starts it again without loading anything.
 */
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { BaseItem } from '../../ui/list/BaseItem';
import { ResPath } from '../../ui/res/ResPath';
import { nodes } from '../../ui/view/nodes';
import { UiButton } from '../../uikit/UiButton';

const LIGHT = 1208122;

/** Offers a free entry after a long chain of merges. */
export class BattleFreeBoxAnim extends BaseItem {
  override readonly viewNode = nodes({ BoxBtn: UiButton });
  private isLoaded = false;

  Show(): void {
    if (!this.isLoaded) {
      this.isLoaded = true;
      const { BoxBtn } = this.viewNode;
      const figure = BoxBtn.getChild('Show');
      // A child of another kind is passed over, and the transition plays all the same.
      if (figure instanceof UISpineShow)
        figure.LoadSpine(ResPath.Spine('xianshihuodong_TB/candouxiaochou_TB/candouxiaochou_TB'));
      const light = BoxBtn.getChild('Eff');
      if (light instanceof UIEffectShow) light.PlayEff(LIGHT);
    }
    this.getTransition('show_talk')?.play();
  }

  override onDisable(): void {
    this.getTransition('show_talk')?.stop();
  }
}
