/** Leads to the game's pages elsewhere, as far as the publisher has named any. */
@BaseView.registView
export class SettingCommunityView extends BaseView {
  override readonly viewRegcfg = popup('SettingCommunity');
  override readonly viewNode = nodes({ Board: CommonBoard3, BtnFacebook: UiButton, BtnDiscord: UiButton, NoLinks: UiObject, BtnConfirm: UiButton });

  override InitData(): void {
    const { Board, BtnFacebook, BtnDiscord, NoLinks, BtnConfirm } = this.viewNode;
    Board.SetData(new BoardData(this));
    BtnFacebook.visible = COMMUNITY.facebook !== '';
    BtnDiscord.visible = COMMUNITY.discord !== '';
    NoLinks.visible = !BtnFacebook.visible && !BtnDiscord.visible;
    BtnFacebook.onClick(() => SettingUsertServeCtrl.Inst().skipFacebook());
    BtnDiscord.onClick(() => SettingUsertServeCtrl.Inst().skipDiscord());
    BtnConfirm.onClick(() => this.closeView());
  }
}
