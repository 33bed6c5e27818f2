/*
 * Passes the typed code to GiftCodes, which checks it, sends it and shows the result.
 */
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../uikit/UiButton';
import { UiInput } from '../../uikit/UiInput';
import { GiftCodes } from './GiftCodes';

@BaseView.registView
export class SettingExchangeView extends BaseView {
  override readonly viewRegcfg = popup('SettingExchange');
  override readonly viewNode = nodes({ Board: CommonBoard3, InputField: UiInput, BtnExchange: UiButton });

  override InitData(): void {
    const { Board, InputField, BtnExchange } = this.viewNode;
    Board.SetData(new BoardData(this));
    // The text is read at the tap, not when the window opens. An empty field is passed on too, as
    // Redeem has a hint for it. The window stays open, so another code can follow.
    BtnExchange.onClick(() => GiftCodes.Inst().Redeem(InputField.text));
  }
}
