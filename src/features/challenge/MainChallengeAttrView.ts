/*
 * Shows one line of text in a bubble at the place that the opener passes in, and closes on a tap
 * on the surrounding `BtnClose`. It reads no game data, so the opener has to pass the finished
 * text.
 */
import type { Vec } from '../../engine/geometry';
import { AudioTag } from '../../ui/audio/AudioTag';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { bubble } from '../../ui/view/popup';
import { UiComponent } from '../../uikit/UiComponent';
import { UiGroup } from '../../uikit/UiGroup';
import { UiText } from '../../uikit/UiText';

/** Explains a rule of the day. */
@BaseView.registView
export class MainChallengeAttrView extends BaseView {
  override readonly viewRegcfg = bubble('MainChallengeAttr', { OpenAudio: AudioTag.TanChuJieMian });
  override readonly viewNode = nodes({ BtnClose: UiComponent, GpAttr: UiGroup, DescShow: UiText });

  override InitData({ x, y, text }: Vec & { text: string }): void {
    const { BtnClose, GpAttr, DescShow } = this.viewNode;
    BtnClose.onClick(() => this.closeView());
    // The place comes in root coordinates and has to be turned into this view's own before the
    // bubble is set there.
    const at = this.view.fromRoot(x, y);
    GpAttr.setPosition(at.x, at.y);
    UH.SetText(DescShow, text);
  }
}
