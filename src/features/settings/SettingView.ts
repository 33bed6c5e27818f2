/*
 * Connects the controls of the settings window to the parts of the game that do the work. InitData
 * attaches the handlers, and InitUI fills in what can change while the window is open. Sound
 * settings are kept in RoleData and the language in LH, while the account and the clipboard belong
 * to the host. The other buttons open windows of their own or log the player out.
 */
import { ROLE_SETTING_TYPE } from '../../core/enums/Role';
import { ChannelAgent } from '../../core/host/ChannelAgent';
import { GameToChannel } from '../../core/host/messages';
import { FunOpen } from '../../core/mod/FunOpen';
import { Mod } from '../../core/mod/Mod';
import { Views } from '../../core/mod/Views';
import { RoleData } from '../../core/model/RoleData';
import { PackageData } from '../../core/start/PackageData';
import { Language } from '../../core/text/Language';
import { LanguageShow, LH } from '../../core/text/LH';
import { Format } from '../../core/text/TextHelper';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { RedPoint } from '../../ui/view/RedPoint';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { CommonComboBox } from '../../ui/widget/board/CommonComboBox';
import { UiButton } from '../../uikit/UiButton';
import { UiText } from '../../uikit/UiText';
import { LoginCtrl } from '../login/LoginCtrl';
import { SettingUsertServeData } from '../userServe/SettingUsertServeData';
import { ENUM_UserServe } from '../userServe/SettingUsertServeView';

/** The numbers of the two long texts. */
const AGREEMENT = 2;
const PRIVACY = 3;

@BaseView.registView
export class SettingView extends BaseView {
  override readonly viewRegcfg = popup('Setting');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    TogMusic: UiButton,
    TogAudio: UiButton,
    CbLang: CommonComboBox,
    BtnCopy: UiButton,
    BtnExchange: UiButton,
    BtnSupport: UiButton,
    BtnExit: UiButton,
    BtnDelete: UiButton,
    RedPoint,
    BtnProto1: UiButton,
    BtnProto2: UiButton,
    VersionShow: UiText,
  });

  override InitData(): void {
    const { Board, TogMusic, TogAudio, BtnCopy, BtnExchange, BtnSupport, BtnExit, BtnDelete, BtnProto1, BtnProto2 } =
      this.viewNode;
    const views = Views.Inst();
    Board.SetData(new BoardData(this));
    bindSwitch(TogMusic, ROLE_SETTING_TYPE.SettingMusic);
    bindSwitch(TogAudio, ROLE_SETTING_TYPE.SettingAudio);
    this.bindLanguage();
    BtnCopy.onClick(() => {
      // The bare number is copied, without the `ID:` that the button shows.
      ChannelAgent.Inst().CopyText(String(RoleData.Inst().InfoRoleId));
      // The way back for a tester who has closed the layer with the panel.
      if (PackageData.Inst().getIsDebug() && !views.IsOpen('TopLayerView')) views.OpenView('TopLayerView');
    });
    BtnExchange.onClick(() => views.OpenView('SettingExchangeView'));
    BtnSupport.onClick(() => views.OpenView('SettingCommunityView'));
    BtnExit.onClick(() => LoginCtrl.Inst().logOut());
    BtnDelete.onClick(() => ChannelAgent.Inst().OnMessage(GameToChannel.Account));
    // Both links open the same window; `param` tells it which text to show.
    BtnProto1.onClick(() =>
      views.OpenView('SettingUsertServeView', { type: ENUM_UserServe.SETTING, param: AGREEMENT }),
    );
    BtnProto2.onClick(() => views.OpenView('SettingUsertServeView', { type: ENUM_UserServe.SETTING, param: PRIVACY }));
    // A change of kefu_change runs InitUI again, which renews the red dot.
    this.AddSmartDataCare(SettingUsertServeData.Inst().FlushlData, () => this.InitUI(), 'kefu_change');
  }

  /**
   * May run many times for one window, so it only sets values. A handler attached here would be
   * added again at each change.
   */
  override InitUI(): void {
    // RedPoint is already the name of the imported class, hence `dot`.
    const { BtnCopy, BtnSupport, BtnDelete, RedPoint: dot, VersionShow } = this.viewNode;
    BtnCopy.text = `ID:${RoleData.Inst().InfoRoleId}`;
    BtnSupport.visible = FunOpen.Inst().checkShield(Mod.MainOther.KF);
    // The account centre is the host's.
    BtnDelete.enabled = ChannelAgent.Inst().MainAgent !== undefined;
    dot.SetNum(SettingUsertServeData.Inst().GetRedNumKf());
    UH.SetText(VersionShow, Format(Language.Setting.VersionShow, PackageData.Inst().getVersion()));
  }

  /** The language in force stays shown until the game has started again. */
  private bindLanguage(): void {
    const { CbLang } = this.viewNode;
    // The names shown and the values behind them are two lists that must keep the same order.
    CbLang.items = LanguageShow;
    CbLang.values = LH.LangCbTypes;
    CbLang.value = LH.LangTypeStr;
    CbLang.events.on('changed', () => {
      // The choice has to be read before the next line puts the old language back, or it would be
      // lost. The box holds its values as text, hence Number.
      const chosen = Number(CbLang.value);
      CbLang.value = LH.LangTypeStr;
      LH.LangType = chosen;
    });
  }
}

/** A setting holds 1 for off. */
function bindSwitch(toggle: UiButton, setting: ROLE_SETTING_TYPE): void {
  // The value is turned round both ways: a stored 0 shows the switch as on, and switching it off
  // stores 1. The switch gets its state before the handler is attached, so filling it in is not
  // taken for a change by the player.
  const role = RoleData.Inst();
  toggle.selected = role.GetRoleSystemSetInfo(setting) === 0;
  toggle.events.on('changed', () => role.ChangeRoleSystemSetInfo(setting, toggle.selected ? 0 : 1));
}
