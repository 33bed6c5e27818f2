/*
 * Runs the login as a small state machine. An accepted `connect` takes the state out of None,
 * through the server check, the connection and the login request; a refusal, a timeout or an
 * answer brings it back to None. The account is verified apart from that, by a helper of its own,
 * which stores in LoginData the user whose account the login request sends. The game server's
 * answer comes in through a hook that the constructor sets on LoginCtrl. Opening the login view
 * and loading what the home screen needs start here as well.
 */
import { PB_SCLoginToAccount } from '#proto';
import { CommonEvent } from '../../core/base/CommonEvent';
import { EventCtrl } from '../../core/base/EventCtrl';
import { Singleton } from '../../core/base/Singleton';
import { Timer, type TimerHandle } from '../../core/base/Timer';
import { CfgManager } from '../../core/config/CfgManager';
import { BehaveType } from '../../core/enums/BehaveType';
import { ChannelAgent } from '../../core/host/ChannelAgent';
import { LoginData } from '../../core/login/LoginData';
import { RoleData } from '../../core/model/RoleData';
import { HTTP } from '../../core/net/HTTP';
import { NetManager } from '../../core/net/NetManager';
import { ReportManager } from '../../core/report/ReportManager';
import { ReportType } from '../../core/report/ReportType';
import { PackageData, queryOf } from '../../core/start/PackageData';
import type { ServerEntry } from '../../core/start/QueryAnswer';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { TimeHelper } from '../../core/util/TimeHelper';
import { Time } from '../../engine/Time';
import { PublicPopupCtrl } from '../../ui/popup/PublicPopupCtrl';
import { prepareWait } from '../../ui/popup/WaitView';
import { ResManager } from '../../ui/res/ResManager';
import { ViewManager } from '../../ui/view/ViewManager';
import { enterGame } from './enterGame';
import { LoginAckResult } from './LoginAckResult';
import { LoginCtrl } from './LoginCtrl';
import { Verification, type Verified } from './Verification';
import { WaitingNotice } from './WaitingNotice';

/**
 * The steps of one attempt, in the order in which they are passed. None means idle, and only then
 * does `connect` accept a server.
 */
export enum ENUM_LOGIN {
  None,
  CheckServer,
  ConnectServer,
  Send7056,
  onEnterGame,
}

/** Seconds. */
const LOGIN_WAIT = 15;
/**
 * Seconds for the notice during the check and the connection. Unlike LOGIN_WAIT, it sets no timer
 * here that ends the attempt.
 */
const WAIT = 10;
const RECONNECTS = 10;
/** Enters servers that are closed to players. */
const INSIDER = 1;

/** Takes the player from the list of servers to the home screen of one of them. */
export class Main extends Singleton {
  private _isConnect = ENUM_LOGIN.None;
  /**
   * The server of the running or the last attempt. The dialog that offers another try connects to
   * it, and a login answer copies it to `ResultData.currentId`.
   */
  private _id_server = 0;
  private readonly verification = new Verification();
  private wait: TimerHandle | undefined;

  /**
   * Login answers reach `onLoginResult` through this hook, so the singleton has to be built before
   * the first request goes out.
   */
  constructor() {
    super();
    LoginCtrl.Inst().onLoginResult = (message) => this.onLoginResult(message);
  }

  get isConnect(): ENUM_LOGIN {
    return this._isConnect;
  }

  /** The list of servers is there: who plays, and where? */
  MainStart(): void {
    // Has to come before the view opens: it stores the server list in LoginData, and it throws if
    // there is none, so the login screen does not open without one.
    this.onGetQueryData();
    ViewManager.Inst().OpenView('LoginView');
  }

  /** The player has something to look at, and begins to type: now comes what the game needs. */
  loadGame(): void {
    const tables = CfgManager.Inst();
    if (tables.needLoadCount > 0) return;
    const reports = ReportManager.Inst();
    reports.sendPoint(ReportType.beginLoadConfig);
    tables.Init();
    if (PackageData.Inst().isOn('update_assets')) reports.sendPoint(ReportType.beginUpdataSource);
    // The login has things to say, too.
    ViewManager.Inst().OpenView('TopLayerView');
    // The callback is empty because nobody waits here: `readyChcek` looks at `commonPkgLoaded`
    // when it matters.
    ViewManager.Inst().LoadCommonPack(() => {});
    prepareWait();
    // It tells of a lost connection, and could not be fetched then. Should this fail, opening it tries again.
    ResManager.Inst()
      .LoadPackage('BreakLine')
      .catch(() => undefined);
  }

  onGetQueryData(): void {
    const answer = PackageData.Inst().getQueryData();
    if (!answer) throw new Error('The login needs the list of servers');
    LoginData.Inst().SetServerInfo(answer.server_info);
    LoginData.Inst().SetPublishInfo(answer.param_list?.publish_info);
  }

  /** `callback` gets nothing when the account could not be verified, however often it was tried. */
  MainLogin(callback: Verified, url = PackageData.Inst().params.verify_url ?? ''): void {
    this.verification.start(callback, url);
  }

  // The game server

  connect(id: number): void {
    // A second tap during an attempt is dropped without a word; the first one goes on.
    if (this._isConnect !== ENUM_LOGIN.None) return;
    // With a session open, this is a switch of servers, which has to wait until the home screens
    // stand. Without a session the check must be skipped: `readyChcek` demands one, so a first
    // login could never begin.
    if (NetManager.Inst().hasSession() && !Main.readyChcek()) return;
    // Set before the request goes out, so that further calls are turned away while its answer is
    // pending.
    this._isConnect = ENUM_LOGIN.CheckServer;
    this._id_server = id;
    WaitingNotice.Inst().Show(WAIT);
    const { server_stat_url } = PackageData.Inst().params;
    if (server_stat_url) {
      // The status is ignored on purpose of the flow below: an answer without a usable state
      // changes nothing, and the attempt goes on with what the server list says.
      HTTP.GetJson(server_stat_url + queryOf({ sid: id }), (_, answer) => this.internalConnect(id, answer));
    } else this.internalConnect(id);
  }

  private internalConnect(id: number, answer?: object): void {
    const server = LoginData.Inst().GetServerItemInfoById(id);
    if (!server) {
      this.refuse(Language.Login.LoginFail3);
      return;
    }
    // Has to precede `whyClosed`, which reads these fields. If the list says flag 1 and the answer
    // says 5, the decision is made on 5.
    Object.assign(server, stateOf(answer, id));
    // An insider's account skips both the opening time and the flag.
    const closed = LoginData.Inst().rspUserInfo?.account_type === INSIDER ? undefined : whyClosed(server);
    if (closed) {
      this.refuse(closed);
      return;
    }
    this._isConnect = ENUM_LOGIN.ConnectServer;
    ReportManager.Inst().sendPoint(ReportType.beginConnectServer, [this.account, id]);
    ChannelAgent.Inst().Behaveious(BehaveType.beginConnectServer);
    // An empty port must not get to Number, which would turn it into 0; it becomes undefined, like
    // a missing one.
    const port = server.port ? Number(server.port) : undefined;
    NetManager.Inst().ConnectServer(
      server.ip,
      port,
      (ok) => (ok ? this.sendLoginReq() : this.notReached()),
      RECONNECTS,
    );
  }

  /**
   * Ends an attempt that has not begun to connect. Unlike `notReached`, it offers no second try.
   */
  private refuse(why: string): void {
    this._isConnect = ENUM_LOGIN.None;
    WaitingNotice.Inst().Hide();
    PublicPopupCtrl.Inst().DialogTips(why);
  }

  private notReached(): void {
    // Back to None before the dialog opens, because its button calls `connect`, which does nothing
    // in any other state.
    this._isConnect = ENUM_LOGIN.None;
    ChannelAgent.Inst().Behaveious(BehaveType.failConnectServer);
    WaitingNotice.Inst().Hide();
    this.offerAgain(Language.Login.NetCloseTip);
  }

  /** The dialog needs nothing that might not have come, and leads on without a restart. */
  private offerAgain(text: string): void {
    // The id is read when the button is pressed, not when the dialog opens.
    ChannelAgent.Inst().wxModal(Language.Login.Tip, text, () => this.connect(this._id_server));
  }

  sendLoginReq(): void {
    const { account, _id_server: server } = this;
    WaitingNotice.Inst().Show(LOGIN_WAIT);
    ReportManager.Inst().sendPoint(ReportType.endConnectServer, [account, server]);
    const role = RoleData.Inst();
    // A server that is missing from the list of those played on means a new role: with 3 and 7 in
    // the list, server 5 gives true and server 7 gives false.
    const isNew = !LoginData.Inst()
      .GetLastServerList()
      .some(({ id }) => id === server);
    // Both flags are read later: `isCreateRole` picks the kind of failure that `endlLogin` tells
    // the host, and `isNewRole` keeps the announcements back in `enterGame`.
    role.isCreateRole = isNew;
    role.isNewRole = isNew;
    if (isNew) {
      ReportManager.Inst().sendPoint(ReportType.beginCreateRole, [account, server, account]);
      ChannelAgent.Inst().Behaveious(BehaveType.beginCreateRole);
    }
    this._isConnect = ENUM_LOGIN.Send7056;
    // A timer left from an earlier attempt would end this one, since `endlLogin` only checks that
    // some attempt is running.
    Timer.Inst().CancelTimer(this.wait);
    console.log('wait endlLogin：15');
    // Without an answer in time, `endlLogin` runs with no reason given and so offers another try.
    this.wait = Timer.Inst().AddRunTimer(() => this.endlLogin(), LOGIN_WAIT, 1);
    // Cuts the time down to a full thousand: 1234567 becomes 1234000.
    const loginTime = Math.floor(Time.I.wall / 1000) * 1000;
    const platSpid = LoginData.Inst().palt_spid;
    // The callback ends the attempt just as the timer does. Whichever comes second finds the state
    // at None and changes nothing more.
    LoginCtrl.Inst().SendLoginReq({ loginTime, loginStr: account, pname: account, server, platSpid }, () =>
      this.endlLogin(),
    );
  }

  onLoginResult({ result }: PB_SCLoginToAccount): void {
    const { ResultData } = LoginData.Inst();
    // Stored before the event goes out, so that its listeners, and `readyChcek`, find the new
    // server and result.
    ResultData.currentId = this._id_server;
    ResultData.result = result;
    if (result === LoginAckResult.LOGIN_RESULT_SUC) {
      EventCtrl.Inst().emit(CommonEvent.LOGIN_SUCC);
      this.endlLogin(true);
      return;
    }
    const texts: Readonly<Record<number, string>> = Language.TIP_PROTOC_7000;
    // The table has positive keys, so the sign is turned: a result of -3 reads entry 3. A code
    // without an entry gets the text of entry 2.
    const text = texts[-result] ?? Language.TIP_PROTOC_7000[2];
    console.error('连接服务器失败,错误码:', result, text);
    this.endlLogin(false, text);
  }

  /** `why` is the server's own refusal; without it the server has not answered. */
  endlLogin(success = false, why?: string): void {
    Timer.Inst().CancelTimer(this.wait);
    // Timer, callback and answer can all lead here. The first one closes the attempt; later ones
    // stop at this line, so a failure is shown and reported once.
    if (this._isConnect === ENUM_LOGIN.None) return;
    this._isConnect = ENUM_LOGIN.None;
    const host = ChannelAgent.Inst();
    host.Behaveious(BehaveType.endConnectServer);
    // Then the player waits for the role and the home screen.
    if (success) return;
    WaitingNotice.Inst().Hide();
    host.Behaveious(BehaveType.failConnectServer);
    ReportManager.Inst().sendPoint(ReportType.ConnectServerFail);
    // A refusal is only shown, while silence from the server opens the dialog that can connect
    // again.
    if (why === undefined) this.offerAgain(Language.Login.LoginFail3);
    else PublicPopupCtrl.Inst().Center(why);
    host.Behaveious(RoleData.Inst().isCreateRole ? BehaveType.failCreateRole : BehaveType.failRoleLogin);
  }

  // The game

  /** The home screens stand behind the login screen, and the server knows the player. */
  static readyChcek(this: void): boolean {
    const views = ViewManager.Inst();
    // The stored result tells of the last answer, not of the connection now, which is why the
    // session is asked for too.
    const isLoggedIn = LoginData.Inst().ResultData.result === LoginAckResult.LOGIN_RESULT_SUC;
    const isHome = views.IsOpened('TopLayerView') && views.IsOpened('MainMenu') && views.mainViewLoaded;
    return views.commonPkgLoaded && isHome && isLoggedIn && NetManager.Inst().hasSession();
  }

  /**
   * The state is at None again before `enterGame` runs, so whatever starts from there finds
   * `connect` ready for a new server. It also takes down the notice that a successful `endlLogin`
   * leaves standing.
   */
  OnLoginSucc(): void {
    this._isConnect = ENUM_LOGIN.onEnterGame;
    WaitingNotice.Inst().Hide();
    ChannelAgent.Inst().hideDouYinKfBtn();
    this._isConnect = ENUM_LOGIN.None;
    enterGame();
  }

  /**
   * Empty until a verification has stored the user. Reports and the login request share this
   * value.
   */
  private get account(): string {
    return LoginData.Inst().rspUserInfo?.account ?? '';
  }
}

/** The newest state of a server, if the answer has it. */
function stateOf(answer: object | undefined, id: number): Partial<ServerEntry> {
  const all: unknown = answer && 'server_stat' in answer ? answer.server_stat : undefined;
  // The states are keyed by server id. For id 5, an answer of { server_stat: { 5: { flag: 1 } } }
  // yields { flag: 1 }; an id that is not in there yields an empty object.
  const state: unknown = all instanceof Object ? Reflect.get(all, id) : undefined;
  if (!(state instanceof Object)) return {};
  const { open_time, flag, ahead_time } = state as Partial<ServerEntry>;
  const found = { open_time, flag, ahead_time };
  console.log('server_stat', id, found);
  // Object.assign copies undefined values too, so a field that the answer lacks would wipe out the
  // one from the server list.
  return Object.fromEntries(Object.entries(found).filter(([, value]) => value !== undefined));
}

/**
 * Gives the text to show, or undefined for a server that may be entered. The opening time goes
 * before the flag.
 */
function whyClosed({ open_time, ahead_time, flag }: ServerEntry): string | undefined {
  const { NotOpenTips, BadTips } = Language.Login.ServerTips;
  // `ahead_time` lets players in early: with an `open_time` of 1000 and 60 ahead, the server is
  // closed while the clock is below 940, and from 940 on the flag decides.
  if (open_time > Timer.Inst().ServerTime + ahead_time) {
    const { year, month, day, hour, minute, second } = TimeHelper.FormatUnixTimeDate(open_time);
    return Format(NotOpenTips, year, month, day, hour, minute, second);
  }
  const texts: Readonly<Record<number, string>> = BadTips;
  // A flag without a text here counts as open.
  return texts[flag];
}
