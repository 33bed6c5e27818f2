import { PB_CSLoginToAccount, PB_SCDisconnectNotice, PB_SCHeartbeatResp, PB_SCLoginToAccount } from '#proto';
import { BattleCtrl } from '../../battle/state/BattleCtrl';
import { BehaveType } from '../../core/enums/BehaveType';
import { ENUM_9001_EVENT } from '../../core/enums/Host';
import { ChannelAgent } from '../../core/host/ChannelAgent';
import { HostHooks } from '../../core/host/HostHooks';
import { LoginData } from '../../core/login/LoginData';
import { getNoticeRet, type Notice } from '../../core/login/notices';
import { maySell } from '../../core/mod/FunOpen';
import { Outside } from '../../core/model/Outside';
import { BaseCtrl, on } from '../../core/net/BaseCtrl';
import { DataManager } from '../../core/net/DataManager';
import { HTTP } from '../../core/net/HTTP';
import { NetManager } from '../../core/net/NetManager';
import { PackageData, queryOf } from '../../core/start/PackageData';
import { LocalStorageHelper } from '../../core/storage/LocalStorageHelper';
import { Language } from '../../core/text/Language';
import { ViewManager } from '../../ui/view/ViewManager';
import { ENUM_UserServe } from '../userServe/SettingUsertServeView';
import { openBreakLine } from './breakLine';
import type { LoginView } from './LoginView';

type LoginRequest = Required<Pick<PB_CSLoginToAccount, 'loginTime' | 'loginStr' | 'pname' | 'server' | 'platSpid'>>;

const EXPIRED: readonly number[] = [
  ENUM_9001_EVENT.DISCONNECT_NOTICE_TYPE_LOGIN_OTHER_PLACE,
  ENUM_9001_EVENT.DISCONNECT_NOTICE_TYPE_SERVER_RESET,
];

/** The messages of the login, the way back to it, and the publisher's notices. */
export class LoginCtrl extends BaseCtrl {
  /** Whoever runs the login waits for this. */
  onLoginResult: (message: PB_SCLoginToAccount) => void = () => {};

  constructor() {
    super();
    HostHooks.Inst().Logout = () => this.OnLougout();
    Outside.Inst().Account = () => LoginData.Inst().GetLoginRespUserData()?.account ?? '';
  }

  override MsgCfg() {
    return [
      on(PB_SCHeartbeatResp, () => {}),
      on(PB_SCLoginToAccount, (message) => this.onLoginResult(message)),
      on(PB_SCDisconnectNotice, this.recvDisconnectNotice),
    ];
  }

  /** `failed` is called when the server has not answered. */
  SendLoginReq(request: LoginRequest, failed: () => void): void {
    const message = this.GetProtocol(PB_CSLoginToAccount, { care: PB_SCLoginToAccount, func: failed });
    Object.assign(message, request);
    // Whatever the session before still has under way belongs to another login.
    NetManager.sessionId = '';
    this.SendToServer(message);
  }

  logOut(): void {
    const { tip: title, logout: tip, cencel: str_close, confim: str_tautology } = Language.BreakLIne;
    openBreakLine({ title, tip, str_close, str_tautology, res_icon: null }, () => ChannelAgent.Inst().Logout());
  }

  /** Nothing of the account stays. With `isSwitch`, the host does not log in again by itself. */
  OnLougout(isSwitch = 0): void {
    NetManager.sessionId = '';
    NetManager.Inst().cleanReSend();
    LoginData.Inst().is_switch = isSwitch;
    const views = ViewManager.Inst();
    // Its question was about the session that ends here.
    views.CloseView('BreakLineView');
    const login = views.getView('LoginView') as LoginView | undefined;
    // One that is still loading as well: the login screen stands there until then.
    BattleCtrl.Inst().ExitBattle(false);
    if (login) {
      DataManager.Inst().onSwitch();
      login.onClickLogin();
    } else {
      views.ShowSkip();
      views.CloseView('MainMenu');
      DataManager.Inst().onSwitch();
      // A popup that closed above may have handed on to the next one of its chain.
      views.ShowSkip();
      views.OpenView('LoginView');
    }
    ChannelAgent.Inst().Behaveious(BehaveType.RoleLogout);
  }

  recvDisconnectNotice({ reason }: PB_SCDisconnectNotice): void {
    if (!EXPIRED.includes(reason)) return;
    const { tip: title, noLogin: tip, confim: str_tautology } = Language.BreakLIne;
    openBreakLine({ title, tip, str_tautology, showClose: false, res_icon: null }, () => this.OnLougout());
  }

  // Notices

  /** The button for notices: always opens the window. */
  TryOpenAnnounce(): void {
    this.fetch(PackageData.Inst().params.update_notice_query_url, {}, (notices) => openNotice(notices.at(-1)));
  }

  /** Those that come up by themselves, if there are any. */
  TryOpenAnnounce2(): void {
    this.fetch(PackageData.Inst().params.fetch_popup_notice_url, { type: 1 }, (notices) => {
      const last = notices.at(-1);
      if (last) openNotice(last);
    });
  }

  /** Once for each build and role. */
  AutoTryOpenAnnounce(): void {
    const pkg = PackageData.Inst().getPkg();
    const key = LocalStorageHelper.AnnounceCd();
    if (!maySell() || LocalStorageHelper.PrefsString(key) === pkg) return;
    this.TryOpenAnnounce2();
    LocalStorageHelper.PrefsString(key, pkg);
  }

  private fetch(url: string | undefined, more: Readonly<Record<string, number>>, done: (list: Notice[]) => void): void {
    if (!url) return;
    const keys = { spid: PackageData.Inst().getSpid(), ...more };
    HTTP.GetJson(url + queryOf(keys), (_, answer) => done(getNoticeRet(answer)));
  }
}

function openNotice(notice: Notice | undefined): void {
  ViewManager.Inst().OpenView('SettingUsertServeView', { type: ENUM_UserServe.DIALOG, param: notice });
}
