/*
 * Shows a button for each community page that has an address and a short text when there is none.
 * The addresses come from COMMUNITY, and a tap is handed to SettingUsertServeCtrl, which opens the
 * page.
 */
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../uikit/UiButton';
import { UiObject } from '../../uikit/UiObject';
import { COMMUNITY, SettingUsertServeCtrl } from '../userServe/SettingUsertServeCtrl';

/** Leads to the game's pages elsewhere, as far as the publisher has named any. */
@BaseView.registView
export class SettingCommunityView extends BaseView {
  override readonly viewRegcfg = popup('SettingCommunity');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    BtnFacebook: UiButton,
    BtnDiscord: UiButton,
    NoLinks: UiObject,
    BtnConfirm: UiButton,
  });

  override InitData(): void {
    const { Board, BtnFacebook, BtnDiscord, NoLinks, BtnConfirm } = this.viewNode;
    Board.SetData(new BoardData(this));
    // A page with an empty address loses its button, so a tap can't lead nowhere.
    BtnFacebook.visible = COMMUNITY.facebook !== '';
    BtnDiscord.visible = COMMUNITY.discord !== '';
    // Reads the two values just set, so it must come after them. With one page named, the text
    // stays hidden.
    NoLinks.visible = !BtnFacebook.visible && !BtnDiscord.visible;
    BtnFacebook.onClick(() => SettingUsertServeCtrl.Inst().skipFacebook());
    BtnDiscord.onClick(() => SettingUsertServeCtrl.Inst().skipDiscord());
    BtnConfirm.onClick(() => this.closeView());
  }
}
