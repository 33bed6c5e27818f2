/** Which reward the role's request claims. */
const QUESTIONNAIRE = 0;

/** Leads to the questionnaire, and pays the player who has opened it. */
@BaseView.registView
export class QuestionnaireView extends BaseView {
  override readonly viewRegcfg = popup('Questionnaire');
  override readonly viewNode = nodes({ Board: CommonBoard3, ContentShow: UiText, BtnLink: UiButton, RewardList: UiList, BtnGet: UiButton });

  override InitData(): void {
    const role = RoleData.Inst();
    const { Board, ContentShow, BtnLink, RewardList, BtnGet } = this.viewNode;
    Board.SetData(new BoardData(this, LH.GetLangCfgStrById(role.CfgPlayerLevelOtherTitle())));
    UH.SetText(ContentShow, LH.GetLangCfgStrById(role.CfgPlayerLevelOtherWord()));
    RewardList.SetData(role.CfgPlayerLevelOtherItemWJ());
    BtnLink.text = Language.Questionnaire.LinkShow;
    BtnLink.onClick(() => {
      // The table may name a page of the game's own site.
      const link = role.CfgPlayerLevelOtherLink();
      ChannelAgent.Inst().OnMessage(GameToChannel.OpenUrl, link.startsWith('/') ? platform().origin + link : link);
      role.ChangeRoleSystemSetInfo(ROLE_SETTING_TYPE.Questionnaire, 1);
      this.InitUI();
    });
    BtnGet.onClick(() => {
      this.closeView();
      if (wasOpened()) RoleCtrl.Inst().SendRoleOtherOperReq(QUESTIONNAIRE);
    });
  }

  override InitUI(): void {
    this.viewNode.BtnGet.text = wasOpened() ? Language.Common.BtnGet : Language.Common.BtnConfirm;
  }
}

const wasOpened = (): boolean => RoleData.Inst().GetRoleSystemSetInfo(ROLE_SETTING_TYPE.Questionnaire) !== 0;
