/*
 * Shows a small window with an explanation, an optional title and a close button, and fits the
 * window's height to the text.
 */
import { spaced } from '../../core/text/spaced';
import { UiComponent } from '../../uikit/UiComponent';
import { UiText } from '../../uikit/UiText';
import { UH } from '../res/UIHelper';
import { BaseView } from '../view/BaseView';
import { nodes } from '../view/nodes';
import { popup } from '../view/popup';
import { growWith } from './grow';
import type { HelpTipsRecord } from './records';

/** Explains something. */
@BaseView.registView
export class HelpTipsView extends BaseView {
  override readonly viewRegcfg = popup('DialogTips', 'HelpTipsView');
  override readonly viewNode = nodes({ Text: UiText, CloseBtn: UiComponent, Title: UiText });

  override InitData({ desc, title }: HelpTipsRecord): void {
    const { Text, CloseBtn, Title } = this.viewNode;
    CloseBtn.onClick(() => this.closeView());
    UH.SetText(Text, desc);
    if (title) UH.SetText(Title, spaced(title));
    // Must follow SetText, because it measures the text just set: one that needs 260 in a box of
    // 100 makes the window 160 taller, as long as TALLEST allows it.
    growWith(this.view, Text);
  }
}
