import { RunTimerHandle } from '../../core/base/TimerHandles';
import { LH } from '../../core/text/LH';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { ViewLayer, ViewMask } from '../../ui/view/ViewLayer';
import { UiButton } from '../../uikit/UiButton';

/** Seconds after the opening, and the effect: a burst, and two rings of light that stay. */
const FIREWORKS = [
  [0.1, 1208106],
  [0.3, 1208105],
  [0.7, 1208107],
] as const;

/** Celebrates a new cart. */
@BaseView.registView
export class TerritoryCartGetView extends BaseView {
  override readonly viewRegcfg = {
    UIPackName: 'TerritoryCartGet',
    ViewName: 'TerritoryCartGetView',
    LayerType: ViewLayer.Normal,
    ViewMask: ViewMask.BgBlockClose,
    ShowAnim: true,
    NotHideAnim: true,
  };
  override readonly viewNode = nodes({ BtnContinue: UiButton, Word: UIEffectShow, Light: UIEffectShow });

  override InitData(): void {
    const { BtnContinue, Word, Light } = this.viewNode;
    BtnContinue.onClick(() => this.closeView());
    Word.PlayEff(LH.GetLangEffectShow(1208108, 1208109));
    AudioManager.Inst().Play(AudioTag.HeroLevelUp);
    for (const [seconds, effect] of FIREWORKS)
      this.handleCollector.Add(RunTimerHandle.Create(() => Light.PlayEff(effect), seconds));
  }
}
