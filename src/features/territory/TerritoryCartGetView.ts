/*
 * Plays the celebration of a new cart as a short sequence: the lettering and the sound at once,
 * then a burst, the rays and a lasting glow on timers. The button closes the view. Burst and glow
 * share the node Light, so their order matters.
 */
import { LH } from '../../core/text/LH';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { Celebration } from '../../ui/reward/Celebration';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { ViewLayer, ViewMask } from '../../ui/view/ViewLayer';
import { UiButton } from '../../uikit/UiButton';

const BURST = 1208106;
const RAYS = 1208105;
const GLOW = 1208107;

/** Celebrates a new cart. */
@BaseView.registView
export class TerritoryCartGetView extends Celebration {
  override readonly viewRegcfg = {
    UIPackName: 'TerritoryCartGet',
    ViewName: 'TerritoryCartGetView',
    LayerType: ViewLayer.Normal,
    ViewMask: ViewMask.BgBlockClose,
    ShowAnim: true,
    NotHideAnim: true,
    IsNotice: true,
  };
  override readonly viewNode = nodes({
    BtnContinue: UiButton,
    Word: UIEffectShow,
    Light: UIEffectShow,
    Rays: UIEffectShow,
  });

  override InitData(): void {
    const { BtnContinue, Word, Light, Rays } = this.viewNode;
    BtnContinue.onClick(() => this.closeView());
    Word.PlayEff(LH.GetLangEffectShow(1208108, 1208109));
    AudioManager.Inst().Play(AudioTag.HeroLevelUp);

    this.after(0.1, () => Light.PlayEff(BURST));
    this.after(0.3, () => Rays.PlayEff(RAYS));
    // The glow starts before the burst is stopped, so Light is not left empty in between. StopEff
    // names the burst, which leaves the glow playing; the burst has then had 0.6 seconds, from 0.1
    // to 0.7.
    this.after(0.7, () => {
      Light.PlayEff(GLOW);
      Light.StopEff(BURST);
    });
  }
}
