/*
 * Sends the player to a questionnaire and lets them claim its reward afterwards. Pressing the link
 * stores a mark in the role's system settings; wasOpened reads that mark, and both the caption and
 * the action of BtnGet depend on it. The mark stands for the opening alone, not for a finished
 * form.
 */
import { ROLE_SETTING_TYPE } from '../../core/enums/Role';
import { ChannelAgent } from '../../core/host/ChannelAgent';
import { GameToChannel } from '../../core/host/messages';
import { RoleCtrl } from '../../core/model/RoleCtrl';
import { RoleData } from '../../core/model/RoleData';
import { Language } from '../../core/text/Language';
import { LH } from '../../core/text/LH';
import { platform } from '../../engine/platform/Platform';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiText } from '../../uikit/UiText';

/** Which reward the role's request claims. */
const QUESTIONNAIRE = 0;

/** Leads to the questionnaire, and pays the player who has opened it. */
@BaseView.registView
export class QuestionnaireView extends BaseView {
  override readonly viewRegcfg = popup('Questionnaire');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    ContentShow: UiText,
    BtnLink: UiButton,
    RewardList: UiList,
    BtnGet: UiButton,
  });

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
      // A link that begins with a slash gets the platform's origin in front, so '/form' becomes
      // the origin followed by '/form'. Other links go out as they are.
      ChannelAgent.Inst().OnMessage(GameToChannel.OpenUrl, link.startsWith('/') ? platform().origin + link : link);
      role.ChangeRoleSystemSetInfo(ROLE_SETTING_TYPE.Questionnaire, 1);
      // Comes after the marking, because InitUI picks the caption by the mark.
      this.InitUI();
    });
    BtnGet.onClick(() => {
      this.closeView();
      // The mark is read at the press, so a link opened in this same popup already counts. Without
      // it the button just closes the popup.
      if (wasOpened()) RoleCtrl.Inst().SendRoleOtherOperReq(QUESTIONNAIRE);
    });
  }

  override InitUI(): void {
    this.viewNode.BtnGet.text = wasOpened() ? Language.Common.BtnGet : Language.Common.BtnConfirm;
  }
}

/**
 * Any value but 0 counts as opened; the link handler writes 1. As a const it exists only once the
 * module has run to this line, so nothing may call it while the class above is being defined.
 */
const wasOpened = (): boolean => RoleData.Inst().GetRoleSystemSetInfo(ROLE_SETTING_TYPE.Questionnaire) !== 0;
