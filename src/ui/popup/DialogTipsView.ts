/*
 * Asks a question and reports the answer through the callbacks of its record. InitData stores the
 * record and wires the buttons, and InitUI then reads it to fill the window, so InitData has to
 * come first. Closing counts as cancelling unless `confirm` has cleared `cancelFunc` before.
 */
import { Language } from '../../core/text/Language';
import { UiButton } from '../../uikit/UiButton';
import { UiText } from '../../uikit/UiText';
import { UH } from '../res/UIHelper';
import { BaseView } from '../view/BaseView';
import { nodes } from '../view/nodes';
import { ViewLayer, ViewMask } from '../view/ViewLayer';
import { BoardData } from '../widget/board/BoardData';
import { CommonBoard3 } from '../widget/board/CommonBoard3';
import { growWith } from './grow';
import { PublicPopupCtrl } from './PublicPopupCtrl';
import type { DialogRecord } from './records';

/** Where a single button stands. */
const MIDDLE = 252;

/** Asks the player something. */
@BaseView.registView
export class DialogTipsView extends BaseView {
  override readonly viewRegcfg = {
    UIPackName: 'DialogTips',
    ViewName: 'DialogTipsView',
    LayerType: ViewLayer.Normal,
    ViewMask: ViewMask.BgBlock,
  };
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    BtnConfirm: UiButton,
    BtnCancel: UiButton,
    ContentShow: UiText,
    ContentRichtext: UiText,
    Toggle: UiButton,
    ToggleText: UiText,
  });
  private question: DialogRecord = {};
  /** Gone once the player has confirmed. */
  private cancelFunc: (() => void) | undefined;

  override InitData(record: DialogRecord): void {
    this.question = record;
    this.cancelFunc = record.cancelFunc;
    this.viewNode.BtnConfirm.onClick(() => this.confirm());
    // Cancelling runs `otherFunc` here, and `cancelFunc` follows from CloseCallBack.
    this.viewNode.BtnCancel.onClick(() => {
      record.otherFunc?.();
      this.closeView();
    });
  }

  override InitUI(): void {
    const { Board, BtnConfirm, BtnCancel, ContentShow, ContentRichtext, ToggleText } = this.viewNode;
    const { content = '', confirmText, cancelText, titleShow, toggleObj, isRichtext, btnShow } = this.question;
    Board.SetData(new BoardData(this, titleShow));
    this.view.setPage('isToggle', toggleObj ? 1 : 0);
    UH.SetText(ToggleText, toggleObj?.toggleText);
    // Only the chosen node is filled and passed to `growWith`; the other one gets no text.
    const text = isRichtext ? ContentRichtext : ContentShow;
    UH.SetText(text, content);
    growWith(this.view, text);
    // With `||` an empty caption also falls back to the default one.
    UH.SetText(BtnConfirm, confirmText || Language.Common.Confirm);
    UH.SetText(BtnCancel, cancelText || Language.Common.Cancel);
    if (!btnShow) return;
    Board.SetBtnCloseVisible(false);
    BtnCancel.visible = false;
    // The layout's buttons are 216 wide and span 112 to 608, so their middle is 360, and 360 - 108
    // gives 252.
    BtnConfirm.x = MIDDLE;
  }

  /**
   * The state of the check box is stored however the question was answered. `cancelFunc` is
   * cleared before it is called, so it cannot run twice.
   */
  override CloseCallBack(): void {
    const { toggleObj } = this.question;
    if (toggleObj) PublicPopupCtrl.Inst().SetToggle(toggleObj, this.viewNode.Toggle.selected);
    const { cancelFunc } = this;
    this.cancelFunc = undefined;
    cancelFunc?.();
  }

  /**
   * `cancelFunc` has to go before the view closes, or CloseCallBack would run it after a
   * confirmation. `confirmFunc` runs while the view is still open.
   */
  private confirm(): void {
    this.cancelFunc = undefined;
    this.question.confirmFunc?.();
    this.closeView();
  }
}
