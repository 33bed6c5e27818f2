/*
 * Plays the banner effect and closes the view two seconds after the effect has called back.
 */
import { LH } from '../../core/text/LH';
import { Time } from '../../engine/Time';
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { ViewLayer } from '../../ui/view/ViewLayer';

/** Seconds for which the banner stays. */
const SHOWN = 2;

/** Announces the fight. */
@BaseView.registView
export class BattleStartFightTip extends BaseView {
  override readonly viewRegcfg = {
    UIPackName: 'BattleTip',
    ViewName: 'BattleStartFightTip',
    LayerType: ViewLayer.Buttom,
  };
  override readonly viewNode = nodes({ TopEffect: UIEffectShow });
  private timer = 0;

  override InitData(): void {
    // The wait begins in the callback, not at opening, so the two seconds come on top of the time
    // until then.
    this.viewNode.TopEffect.PlayEff(LH.GetLangEffectShow(1208013, 1208104), () => {
      this.timer = Time.I.after(SHOWN, () => this.closeView());
    });
  }

  override CloseCallBack(): void {
    // A view closed early must not be closed again by the timer that is still waiting.
    Time.I.cancel(this.timer);
  }
}
