/*
 * Runs the login screen from the first picture to the moment when the player enters the game. A
 * name from the panel, or a login by the host, goes through `verify` to `onVerify`, which swaps
 * the panel for the play button and has the home screen built behind this view once the tables are
 * loaded. Play then checks consent and connects; the role data that comes back leads to
 * `onRoleData`, which covers the screen and finishes the login. A logout can send the open view
 * back to the start through `onClickLogin`, so that method undoes whatever the later steps left
 * behind.
 */
import { CommonEvent } from '../../core/base/CommonEvent';
import { EventCtrl } from '../../core/base/EventCtrl';
import { Timer, type TimerHandle } from '../../core/base/Timer';
import { FrameTimerHandle } from '../../core/base/TimerHandles';
import { CfgManager } from '../../core/config/CfgManager';
import { BehaveType } from '../../core/enums/BehaveType';
import { ERRORCODE, msgType } from '../../core/enums/Host';
import { ChannelAgent } from '../../core/host/ChannelAgent';
import { HostHooks } from '../../core/host/HostHooks';
import { GameToChannel } from '../../core/host/messages';
import { LoginData } from '../../core/login/LoginData';
import type { VerifyAnswer } from '../../core/login/VerifyAnswer';
import { Outside } from '../../core/model/Outside';
import { RoleData } from '../../core/model/RoleData';
import { PackageData } from '../../core/start/PackageData';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { report } from '../../engine/Errors';
import { Input } from '../../engine/Input';
import { platform } from '../../engine/platform/Platform';
import { Chance } from '../../engine/Random';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { PublicPopupCtrl } from '../../ui/popup/PublicPopupCtrl';
import { EGLoader } from '../../ui/res/EGLoader';
import { fetchAhead } from '../../ui/res/fetchAhead';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { CameraManager } from '../../ui/view/CameraManager';
import { nodes, optional, slots } from '../../ui/view/nodes';
import { wholeScreen } from '../../ui/view/popup';
import { RedPoint } from '../../ui/view/RedPoint';
import { ViewManager } from '../../ui/view/ViewManager';
import { UiButton } from '../../uikit/UiButton';
import { UiComponent } from '../../uikit/UiComponent';
import { UiGroup } from '../../uikit/UiGroup';
import { UiInput } from '../../uikit/UiInput';
import { UiRichText } from '../../uikit/UiRichText';
import { UiText } from '../../uikit/UiText';
import { COMMUNITY, SettingUsertServeCtrl } from '../userServe/SettingUsertServeCtrl';
import { SettingUsertServeData } from '../userServe/SettingUsertServeData';
import { ENUM_UserServe } from '../userServe/SettingUsertServeView';
import { UserProtocolView } from '../userServe/UserProtocolView';
import { wayIn } from './ahead';
import { openBreakLine } from './breakLine';
import { asksForConsent, hasConsent } from './consent';
import { publisherTexts, versionText } from './labels';
import { LoginCtrl } from './LoginCtrl';
import { LoginGarden } from './LoginGarden';
import { Main } from './Main';
import { ServerSelectView } from './ServerSelectView';
import { WaitingNotice } from './WaitingNotice';

/** Where the device keeps the name that was typed last. */
const ACCOUNT = 'Account';
/** Texts of the agreement window. */
const PRIVACY = 3;
/**
 * Goes with the SETTING type, whereas `PRIVACY` goes with USER: the number alone does not choose
 * the document.
 */
const AGE_TIP = 7;
/** Seconds between the moment when the home screen is there and the player's arrival. */
const ARRIVAL = 1.5;
/** Seconds from the first picture to the rest of it: the launch screen fades meanwhile, and nothing may disturb that. */
const SOON = 0.35;
/** Seconds that the home screen may take. */
const LONGEST = 30;
/**
 * One key for each thing waited for, so that `whenReady` takes away its own frame timer and not
 * the other one.
 */
const handleKeys = { WaitCfgReady: 'WaitCfgReady', WaitViewReady: 'WaitViewReady' } as const;

/** The garden gate: who plays, on which server, and the way in. */
@BaseView.registView
export class LoginView extends BaseView {
  override readonly viewRegcfg = wholeScreen('Login', 'LoginView', { RelyOnPack: ['CommonButton'] });
  /**
   * The keys are the names in the layout, and `Hero` gathers `Hero0` to `Hero3`. Only `gp_btn_r`
   * may be absent, which is why its uses are guarded.
   */
  override readonly viewNode = nodes({
    bg: EGLoader,
    uiSpineShow: UISpineShow,
    logo: EGLoader,
    Hero: slots(UISpineShow, 4),
    accountInput: UiInput,
    passInput: UiInput,
    ButtonLogin: UiButton,
    ButtonLoginNew: UiButton,
    ButtonLoginSDK: UiButton,
    GpWhite: UiGroup,
    login: UiGroup,
    play: UiButton,
    server: UiGroup,
    change: UiButton,
    notice: UiButton,
    NoticeRedPoint: RedPoint,
    BtnPerson: UiButton,
    PersonRedPoint: RedPoint,
    BtnProtocol: UiButton,
    BtnAgeTip: UiButton,
    BtnFacebook: UiButton,
    BtnDiscord: UiButton,
    GpProtocol: UiGroup,
    ToggleProtocol: UiButton,
    TxtProtocol: UiRichText,
    version: UiText,
    PublishInfo: UiText,
    PublishInfo2: UiText,
    PublishInfo3: UiText,
    gp_btn_r: optional(UiGroup),
  });
  /**
   * Undefined until `DoOpenWaitHandle` creates it, hence the optional calls elsewhere.
   */
  private garden: LoginGarden | undefined;
  /**
   * The pending arrival after `onRoleData`. A new login or the closing of the view must cancel it,
   * or the player would enter with a login that is over.
   */
  private entering: TimerHandle | undefined;
  private livening: TimerHandle | undefined;
  /**
   * Exists from the arrival of the role data on; a new login disposes of it so that the buttons
   * can be tapped again.
   */
  private cover: UiComponent | undefined;

  override InitData(): void {
    RoleData.Inst().inGame = false;
    const { ResultData } = LoginData.Inst();
    const { FlushlData } = SettingUsertServeData.Inst();
    this.AddSmartDataCare(ResultData, () => this.FlushServer(), 'currentId');
    this.AddSmartDataCare(ResultData, () => this.FlushRed(), 'FlushNoticeIsRemind');
    this.AddSmartDataCare(FlushlData, () => this.FlushRed(), 'kefu_change');
    this.AddSmartDataCare(FlushlData, () => this.FlushConsent(), 'user_protocol_change_select');
    // Taken off again in `CloseCallBack` with the same function and the same `this`; change both
    // places together.
    EventCtrl.Inst().on(CommonEvent.LOGIN_SUCC_ROLEDATA, this.onRoleData, this);
    // The host calls these two hooks from outside, at a time of its own, and both stay set after
    // this view closes. `verify` therefore checks that the view is open before it uses an answer.
    HostHooks.Inst().Verify = () => this.verify();
    HostHooks.Inst().EnterGame = () => {
      AudioManager.Inst().Play(AudioTag.TongYongClick);
      // Compared with `undefined` and not tested for truth, so that a server with the id 0 would
      // still count.
      if (ResultData.currentId !== undefined) Main.Inst().connect(ResultData.currentId);
    };
  }

  override InitUI(): void {
    const { accountInput, TxtProtocol, GpProtocol, play, server, gp_btn_r, ButtonLoginSDK } = this.viewNode;
    const { BtnFacebook, BtnDiscord, version, PublishInfo, PublishInfo2, PublishInfo3 } = this.viewNode;
    accountInput.text = platform().storage.get(ACCOUNT) ?? '';
    // Page 0 makes the login button the large one, page 1 the button for new players. It is chosen
    // here from the stored name and does not follow later typing.
    this.view.setPage('account', accountInput.text ? 0 : 1);
    this.bindButtons();
    UH.SetText(TxtProtocol, Language.Login.Protocol);
    GpProtocol.visible = asksForConsent();
    // Play, server and the side column stay hidden until a name is verified; the column waits for
    // the tables as well.
    play.visible = false;
    server.visible = false;
    if (gp_btn_r) gp_btn_r.visible = false;
    ButtonLoginSDK.visible = ChannelAgent.Inst().isAgent;
    BtnFacebook.visible = COMMUNITY.facebook !== '';
    BtnDiscord.visible = COMMUNITY.discord !== '';
    this.FlushConsent();
    UH.SetText(version, versionText());
    // The position in the list decides the place: the first text goes to `PublishInfo`, the second
    // to `PublishInfo2`, the third to `PublishInfo3`.
    publisherTexts().forEach((text, at) => UH.SetText([PublishInfo, PublishInfo2, PublishInfo3][at], text));
  }

  /**
   * Registers the wait before the loading starts, so that it is already known however soon the
   * garden reports back. Only that report completes it.
   */
  override DoOpenWaitHandle(): void {
    const loadBG = this.createWaitHandle('loadBG');
    this.AddWaitHandle(loadBG);
    this.refreshBgSize(this.viewNode.bg);
    this.garden = new LoginGarden(this.view, this.viewNode);
    this.garden.load(() => (loadBG.complete = true));
  }

  override OpenCallBack(): void {
    // It lies under this screen, and would be drawn for nobody.
    ViewManager.Inst().ShowView('FillView', false);
    // Not awaited: the music, the preloading and the login go on while the launch screen goes
    // away.
    void this.endLaunchScreen();
    fetchAhead(...wayIn());
    this.garden?.open();
    // Runs once. Loading the game and the plants right here would compete with the fading launch
    // screen.
    this.livening = Timer.Inst().AddRunTimer(() => this.liven(), SOON, 1);
    // Catches what `beginLogin` throws while it runs, not what fails later in an answer. The
    // player gets a message whose confirmation restarts the program.
    try {
      this.beginLogin();
    } catch (error) {
      report(error);
      const host = ChannelAgent.Inst();
      host.reportError(ERRORCODE.err2);
      host.wxModal(Language.Login.Tip, Language.Login.LoginError, () => host.RestartProgram());
      host.Behaveious(BehaveType.failBeginGame);
    }
  }

  override CloseCallBack(): void {
    EventCtrl.Inst().off(CommonEvent.LOGIN_SUCC_ROLEDATA, this.onRoleData, this);
    this.garden?.end();
    for (const timer of [this.entering, this.livening]) Timer.Inst().CancelTimer(timer);
    // Undoes the hiding in `OpenCallBack`, except when a battle is what follows this screen.
    if (!Outside.Inst().IsBattle()) ViewManager.Inst().ShowView('FillView', true);
    ViewManager.Inst().OpenView('GuideView');
    ChannelAgent.Inst().Behaveious(BehaveType.beginGame);
  }

  // Who plays

  /** Verifies the name that stands in the field, or one that nobody has. */
  onClickLogin(isNew = false): void {
    // A question that is still loading comes too late.
    ViewManager.Inst().CloseView('BreakLineView');
    // Somebody may have been on the way in already.
    Timer.Inst().CancelTimer(this.entering);
    // The cover of an earlier arrival would otherwise swallow every tap on the panel that is shown
    // again.
    this.cover?.dispose();
    RoleData.Inst().inGame = false;
    const { server, ButtonLogin, play, accountInput, GpWhite, login } = this.viewNode;
    server.visible = false;
    ButtonLogin.visible = true;
    play.visible = false;
    const data = LoginData.Inst();
    const host = ChannelAgent.Inst();
    // With a host there is no name to read, so the method ends here. `is_switch` works for one
    // call: after `OnLougout(1)` this call skips `host.login()` and sets it to 0, and the next tap
    // on the login button, which stays visible, does log in.
    if (!LoginData.IsWhite() && host.isAgent) {
      if (!data.is_switch) host.login();
      data.is_switch = 0;
      return;
    }
    const account = isNew ? newName() : accountInput.text.trim();
    // Set even when the name is empty, so that no earlier name stays behind in the login data.
    data.GetLoginData().uid = account;
    if (!account) {
      this.view.getTransition('ask')?.play();
      return;
    }
    // Shows the name as it is sent: trimmed, or freshly made up for a new player.
    accountInput.text = account;
    // Stored before the answer comes, so the device remembers the name even if the verification
    // fails.
    platform().storage.set(ACCOUNT, account);
    for (const part of [ButtonLogin, GpWhite, login]) part.visible = false;
    this.verify(LoginData.IsWhite() ? PackageData.Inst().params.verify_url_white : undefined);
  }

  /** The new name takes the place of the one that the device remembers, and nothing would show that one again. */
  private askForNew(): void {
    // With nothing stored there is nothing to lose, and the new player starts without a question.
    const name = platform().storage.get(ACCOUNT);
    const begin = (): void => this.onClickLogin(true);
    if (name) askFirst(Format(Language.Login.NewGarden, name), begin);
    else begin();
  }

  /** The same for another name in the field. Players know the names that they have thought of themselves. */
  private askForOther(): void {
    // Asks only when a made-up name would be lost. With `1700000000123` stored and `rose` typed
    // the question appears, and refusing it puts the stored name back into the field. With `rose`
    // stored, or the same name typed again, the login begins at once. An empty field also goes
    // straight on, and `onClickLogin` then shakes the panel.
    const { accountInput } = this.viewNode;
    const name = platform().storage.get(ACCOUNT) ?? '';
    const typed = accountInput.text.trim();
    const begin = (): void => this.onClickLogin();
    const goBack = (): void => void (accountInput.text = name);
    if (MADE_UP.test(name) && typed && typed !== name)
      askFirst(Format(Language.Login.OtherGarden, typed, name), begin, goBack);
    else begin();
  }

  /** Without an answer the account could not be verified, and the player may try again. */
  onVerify(answer?: VerifyAnswer, showPlay = true): void {
    // Only a missing answer counts as failure here; the panel returns so that the player can try
    // again.
    if (!answer) {
      this.showPanel();
      PublicPopupCtrl.Inst().Center(Language.Login.LoginFail);
      return;
    }
    const { ButtonLogin, GpWhite, login, play, server, GpProtocol } = this.viewNode;
    // `liven` asks for this as well, but a quick answer can arrive before its timer does.
    Main.Inst().loadGame();
    UH.SetText(this.viewNode.version, versionText());
    const { openid } = answer.user;
    const host = ChannelAgent.Inst();
    if (openid) host.postMessageToOD({ type: msgType.openid, value: openid });
    for (const part of [ButtonLogin, GpWhite, login, GpProtocol]) part.visible = false;
    play.visible = showPlay;
    this.garden?.greet();
    server.visible = PackageData.Inst().getIsDebug() || LoginData.IsWhite();
    host.OnMessage(GameToChannel.showEnterGame);
    this.FlushServer();
    // Two waits in a row: first the common pack, then the tables. Only then is the home screen
    // built, while the play button is already visible.
    ViewManager.Inst().LoadCommonPack(() =>
      this.whenReady(handleKeys.WaitCfgReady, tablesAreThere, () => this.buildHome()),
    );
  }

  /**
   * Returns whether the player agrees and opens the agreement if not. `onClickPlay` uses the
   * result as a gate; `buildHome` passes `reset` and ignores the result, as it only wants the
   * window to come up early.
   */
  checkOpenUserProtocol(reset = false): boolean {
    const agreed = hasConsent(reset);
    this.FlushConsent();
    if (!agreed) ViewManager.Inst().OpenView(UserProtocolView, { type: ENUM_UserServe.USER, param: PRIVACY });
    return agreed;
  }

  onClickPlay(): void {
    const host = ChannelAgent.Inst();
    host.Behaveious(BehaveType.beginGameButton);
    // Hands itself over as the callback, so a tap that comes before the tables is taken up again
    // and need not be repeated.
    if (!CfgManager.Inst().IsLoadComplete(() => this.onClickPlay())) return;
    // Read after the wait, so that a server chosen in the meantime counts. Without any chosen
    // server the tap has no effect.
    const { currentId } = LoginData.Inst().ResultData;
    if (!this.checkOpenUserProtocol()) PublicPopupCtrl.Inst().Center(Language.Login.TipUserAgree);
    else if (currentId !== undefined) Main.Inst().connect(currentId);
  }

  /** The server has sent the whole role: the player goes in as soon as there is something to see. */
  onRoleData(): void {
    // Another tap would begin another login, and so would one that is under way.
    this.coverAll();
    // The cover stops new taps only; a touch that began before it appeared has to be cancelled
    // separately.
    Input.I.cancelAll();
    if (Main.readyChcek()) {
      Main.Inst().OnLoginSucc();
      return;
    }
    // Reached only when the home screen is not ready. The player then waits for it, and `ARRIVAL`
    // seconds more; a home screen that is ready is entered at once.
    WaitingNotice.Inst().Show(LONGEST);
    this.whenReady(handleKeys.WaitViewReady, Main.readyChcek, () => {
      Timer.Inst().CancelTimer(this.entering);
      this.entering = Timer.Inst().AddRunTimer(() => Main.Inst().OnLoginSucc(), ARRIVAL, 1);
    });
  }

  /** Takes every tap: the home screen already stands behind this one, with its own buttons. */
  private coverAll(): void {
    // The role data may come more than once, and an older cover must not stay below the new one.
    this.cover?.dispose();
    this.cover = new UiComponent('Cover');
    this.cover.opaque = true;
    this.cover.setSize(this.view.width, this.view.height);
    // Added last, so it lies above everything that the view already contains.
    this.view.addChild(this.cover);
  }

  private verify(url?: string): void {
    // The answer can come after the view has closed, and must not touch its nodes then. Without
    // `url` the choice of address is left to `MainLogin`.
    Main.Inst().MainLogin((answer) => ViewManager.Inst().IsOpen(LoginView) && this.onVerify(answer), url);
  }

  /**
   * The automatic start, unlike `onClickLogin`, which follows a tap or a logout. Without a host it
   * leaves the panel as the layout shows it and waits for the player.
   */
  private beginLogin(): void {
    const data = LoginData.Inst();
    if (LoginData.IsWhite()) {
      this.showPanel();
      return;
    }
    const host = ChannelAgent.Inst();
    if (host.isAgent) {
      for (const part of [this.viewNode.login, this.viewNode.GpWhite, this.viewNode.ButtonLogin]) part.visible = false;
      if (!data.is_switch) host.login();
    }
    data.is_switch = 0;
  }

  /** Where the player says who plays; a host does that itself, and only lets the player ask for it again. */
  private showPanel(): void {
    const { ButtonLogin, GpWhite, login, play, server } = this.viewNode;
    // False only for a login by the host. Then `ButtonLogin` appears alone, as the way to ask the
    // host again.
    const isOurs = LoginData.IsWhite() || !ChannelAgent.Inst().isAgent;
    ButtonLogin.visible = true;
    GpWhite.visible = isOurs;
    login.visible = isOurs;
    play.visible = false;
    server.visible = false;
  }

  /** The home screen is built behind this one, while the player still looks at the garden. */
  private buildHome(): void {
    const { gp_btn_r } = this.viewNode;
    if (gp_btn_r) gp_btn_r.visible = true;
    this.FlushRed();
    this.checkOpenUserProtocol(true);
    // A second login on the same screen gets here again, and views that are already open are left
    // as they are.
    for (const view of ['MainMenu', 'TopLayerView'] as const) {
      if (!ViewManager.Inst().IsOpen(view)) ViewManager.Inst().OpenView(view);
    }
  }

  /** Looks in every frame, and calls `done` once. */
  private whenReady(key: string, isReady: () => boolean, done: () => void): void {
    // The key goes before `done` is called, so the look is not repeated and `done` is free to wait
    // under the same key.
    const look = (): void => {
      if (!isReady()) return;
      this.handleCollector.KeyRemove(key);
      done();
    };
    // What is ready already needs no timer, and `done` then runs before `whenReady` returns.
    if (isReady()) done();
    else this.handleCollector.KeyAdd(key, FrameTimerHandle.Create(look, 1));
  }

  /** What can wait until the player sees the garden. */
  private liven(): void {
    Main.Inst().loadGame();
    this.garden?.liven();
  }

  private async endLaunchScreen(): Promise<void> {
    const camera = CameraManager.Inst();
    // Called without its object, so a platform's implementation must not depend on `this`.
    // Platforms without one leave the step to the host's agent, if there is any.
    const end = platform().endLaunchScreen;
    if (end) await end();
    else ChannelAgent.Inst().MainAgent?.LoadComplete();
    // Comes after the `await`, so the camera is shown only when the launch screen has ended.
    camera.CameraShow();
  }

  private bindButtons(): void {
    const { viewNode: of } = this;
    const host = ChannelAgent.Inst();
    const views = ViewManager.Inst();
    of.ButtonLogin.onClick(() => this.askForOther());
    of.ButtonLoginNew.onClick(() => this.askForNew());
    // Hides the name panel, since the host now says who plays; a failed verification brings back
    // what `showPanel` allows.
    of.ButtonLoginSDK.onClick(() => {
      host.login();
      of.GpWhite.visible = false;
      of.login.visible = false;
    });
    of.change.onClick(() => views.OpenView(ServerSelectView));
    of.play.onClick(() => this.onClickPlay());
    of.notice.onClick(() => {
      LoginCtrl.Inst().TryOpenAnnounce();
      LoginData.Inst().ClearNoticeFirstRemind();
    });
    const read = (type: ENUM_UserServe.SETTING | ENUM_UserServe.USER, param: number): void =>
      void views.OpenView(UserProtocolView, { type, param });
    of.BtnAgeTip.onClick(() => read(ENUM_UserServe.SETTING, AGE_TIP));
    of.BtnProtocol.onClick(() => read(ENUM_UserServe.USER, PRIVACY));
    // The link in the text carries the number of its document, which has to be a number for
    // `param`.
    of.TxtProtocol.events.on('link', (document) => read(ENUM_UserServe.USER, Number(document)));
    // Stores the state that the checkbox has at the click; `FlushConsent` later sets the checkbox
    // from the stored value.
    of.ToggleProtocol.onClick(() => SettingUsertServeData.SetUserProtocolAgree(of.ToggleProtocol.selected));
    // A host has a screen of its own for this. Without one, the account is the name in the panel.
    of.BtnPerson.onClick(() => (host.MainAgent ? host.OnMessage(GameToChannel.Account) : this.showPanel()));
    of.BtnFacebook.onClick(() => SettingUsertServeCtrl.Inst().skipFacebook());
    of.BtnDiscord.onClick(() => SettingUsertServeCtrl.Inst().skipDiscord());
  }

  /**
   * Runs on every change of `currentId`, also before a server is known; the name is then
   * `undefined`.
   */
  private FlushServer(): void {
    const { currentId } = LoginData.Inst().ResultData;
    UH.SetText(this.viewNode.change, LoginData.Inst().GetServerItemInfoById(currentId)?.name);
  }

  private FlushRed(): void {
    this.viewNode.PersonRedPoint.SetNum(SettingUsertServeData.Inst().GetRedNumKf());
    this.viewNode.NoticeRedPoint.SetNum(LoginData.Inst().GetNoticeRed());
  }

  private FlushConsent(): void {
    this.viewNode.ToggleProtocol.selected = SettingUsertServeData.IsUserProtocolAgree();
  }
}

/** The server's time, and some chance behind it: two players may tap within the same second. */
const newName = (): string => `${Math.floor(Timer.Inst().ServerTime)}${Chance.I.looks.whole(100, 999)}`;
/**
 * Matches what `newName` makes: ten digits of seconds and three of chance, as in `1700000000` and
 * `123`. If one of them changes its length, `askForOther` no longer recognises made-up names.
 */
const MADE_UP = /^\d{13}$/;

/**
 * Without `no`, as in `askForNew`, refusing changes nothing here.
 */
function askFirst(tip: string, yes: () => void, no?: () => void): void {
  const { tip: title, cencel: str_close, confim: str_tautology } = Language.BreakLIne;
  openBreakLine({ title, tip, str_close, str_tautology, res_icon: null }, yes, no);
}

/**
 * Asks without leaving a callback, because `whenReady` repeats the question in every frame.
 */
const tablesAreThere = (): boolean => CfgManager.Inst().IsLoadCompleteNoCallBack();
