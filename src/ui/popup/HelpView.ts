/*
 * Turns the id it is opened with into a title and a text, and hands both to `fillTip`, which fills
 * the board and grows the window.
 */
import { Cfg } from '../../core/config/Cfg';
import { Language } from '../../core/text/Language';
import { LH } from '../../core/text/LH';
import { UiText } from '../../uikit/UiText';
import { BaseView } from '../view/BaseView';
import { nodes } from '../view/nodes';
import { ViewLayer, ViewMask } from '../view/ViewLayer';
import { CommonBoard3 } from '../widget/board/CommonBoard3';
import { fillTip } from './fillTip';

/** Explains something that the tables have a text for, by its place there; anything else is shown as it is. */
@BaseView.registView
export class HelpView extends BaseView {
  override readonly viewRegcfg = {
    UIPackName: 'CommonHelp',
    ViewName: 'HelpView',
    LayerType: ViewLayer.Normal,
    ViewMask: ViewMask.BgBlockClose,
  };
  override readonly viewNode = nodes({ Board: CommonBoard3, Desc: UiText });

  override InitData(id: number | string): void {
    // Places count from 1, so 3 and "3" both read index 2. Zero, a place past the end, plain words
    // (NaN) and an absent table give no row, and then the id itself becomes the text.
    const row = Cfg.CfgWordDes?.word[Number(id) - 1];
    fillTip(this, this.viewNode, {
      title: row ? LH.GetLangCfgStrById(row.name) : Language.Common.Explain,
      desc: row ? LH.GetLangCfgStrById(row.word) : String(id),
    });
  }
}
