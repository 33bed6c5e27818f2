/*
 * Shows a message with an optional picture and up to two buttons, filled from a pooled record.
 * InitData first settles the room for the picture, then fills the text and wires the buttons. The
 * two callbacks are kept on the view and not in the record, so they can be set later and do not
 * depend on the record once it is back in its pool.
 */
import { ObjectPool } from '../../core/pool/ObjectPool';
import { UiButton } from '../../uikit/UiButton';
import { UiText } from '../../uikit/UiText';
import { EGLoader } from '../res/EGLoader';
import { UH } from '../res/UIHelper';
import { BaseView } from '../view/BaseView';
import { nodes } from '../view/nodes';
import { ViewLayer, ViewMask } from '../view/ViewLayer';
import { CommonBoard3 } from '../widget/board/CommonBoard3';
import type { BreakLineInfo } from './BreakLineInfo';
import { fillTip } from './fillTip';

/** What the picture takes of the window's height. */
const ICON_ROOM = 150;

/** The connection is gone, or the player is about to leave: one or two ways to go on. */
@BaseView.registView
export class BreakLineView extends BaseView {
  override readonly viewRegcfg = {
    UIPackName: 'BreakLine',
    ViewName: 'BreakLineView',
    LayerType: ViewLayer.Top,
    ViewMask: ViewMask.BgBlock,
    ShowAnim: true,
  };
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    tip: UiText,
    icon: EGLoader,
    BtnClose: UiButton,
    BtnTautology: UiButton,
  });
  private info: BreakLineInfo | undefined;
  private onBtnClose: (() => void) | undefined;
  private onBtnTautology: (() => void) | undefined;

  override InitData(info: BreakLineInfo): void {
    this.info = info;
    const { Board, tip, icon, BtnClose, BtnTautology } = this.viewNode;
    const { title, str_close, str_tautology, showClose, showTautology, res_icon } = info;
    if (res_icon) UH.SpriteName(icon, 'BreakLine', res_icon);
    icon.visible = res_icon !== null;
    if (icon.visible) {
      // Less height and the same amount more `y` leave the lower edge of the text where it was.
      tip.setSize(tip.width, tip.height - ICON_ROOM);
      tip.y += ICON_ROOM;
    } else {
      // Without a picture the window gives up that room: a height of 540 becomes 390.
      this.view.height -= ICON_ROOM;
    }
    fillTip(this, { Board, Desc: tip }, { title, desc: info.tip });
    Board.SetBtnCloseVisible(false);
    UH.SetText(BtnClose, str_close);
    UH.SetText(BtnTautology, str_tautology);
    BtnClose.visible = showClose;
    BtnTautology.visible = showTautology;
    // True when exactly one button shows. Both are moved to the middle, since the place of the
    // hidden one does not matter.
    if (showClose !== showTautology)
      for (const one of [BtnClose, BtnTautology]) one.x = (this.view.width - one.width) / 2;
    // The field is read at the tap, so a callback set after InitData still counts.
    BtnClose.onClick(() => this.leave(this.onBtnClose));
    BtnTautology.onClick(() => this.leave(this.onBtnTautology));
  }

  /** Called after the view has closed by its left button. */
  setOnBtnClose(fn: () => void): void {
    this.onBtnClose = fn;
  }

  /** The same for the right button. */
  setOnBtnTautology(fn: () => void): void {
    this.onBtnTautology = fn;
  }

  /**
   * Clearing `info` keeps a second call from pushing the same record into the pool twice.
   */
  override CloseCallBack(): void {
    if (this.info) ObjectPool.Push(this.info);
    this.info = undefined;
  }

  private leave(then: (() => void) | undefined): void {
    this.closeView();
    then?.();
  }
}
