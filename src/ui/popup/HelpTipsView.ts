import { UiComponent } from '../../uikit/UiComponent';
import { UiText } from '../../uikit/UiText';
import { AudioTag } from '../audio/AudioTag';
import { UH } from '../res/UIHelper';
import { BaseView } from '../view/BaseView';
import { nodes } from '../view/nodes';
import { ViewLayer, ViewMask } from '../view/ViewLayer';
import { growWith } from './grow';
import type { HelpTipsRecord } from './records';

/** Explains something. */
@BaseView.registView
export class HelpTipsView extends BaseView {
  override readonly viewRegcfg = {
    UIPackName: 'DialogTips',
    ViewName: 'HelpTipsView',
    LayerType: ViewLayer.Normal,
    ViewMask: ViewMask.BgBlockClose,
    ShowAnim: true,
    OpenAudio: AudioTag.TanChuJieMian,
    CloseAudio: AudioTag.TongYongClick,
  };
  override readonly viewNode = nodes({ Text: UiText, CloseBtn: UiComponent, Title: UiText });

  override InitData({ desc, title }: HelpTipsRecord): void {
    const { Text, CloseBtn, Title } = this.viewNode;
    CloseBtn.onClick(() => this.closeView());
    UH.SetText(Text, desc);
    if (title) UH.SetText(Title, title);
    growWith(this.view, Text);
  }
}
