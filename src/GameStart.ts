/*
 * Brings the game up in a fixed order: host channel, network, user interface, message ids and
 * controllers, then event listeners and the login. The start pauses once, until the view manager
 * reports that it is ready. Afterwards the listeners left on the event hub do the work, turning
 * network events into a retry dialog, a wait tip, a report to the host or a return to the login
 * view.
 */
import { controllers } from '#controllers';
import { CommonEvent } from './core/base/CommonEvent';
import { EventCtrl } from './core/base/EventCtrl';
import { BehaveType } from './core/enums/BehaveType';
import { ChannelAgent } from './core/host/ChannelAgent';
import { Outside } from './core/model/Outside';
import { CtrlManager } from './core/net/CtrlManager';
import { MsgIdManger } from './core/net/MsgIdManger';
import { NetManager } from './core/net/NetManager';
import { ReportManager } from './core/report/ReportManager';
import { ReportType } from './core/report/ReportType';
import { PackageData } from './core/start/PackageData';
import { Language } from './core/text/Language';
import { TimeCtrl } from './core/time/TimeCtrl';
import { platform } from './engine/platform/Platform';
import { loginScreen } from './features/login/ahead';
import { openBreakLine } from './features/login/breakLine';
import { Main } from './features/login/Main';
import { PublicPopupCtrl } from './ui/popup/PublicPopupCtrl';
import { fetchAhead } from './ui/res/fetchAhead';
import { FillView } from './ui/view/FillView';
import { MaskView } from './ui/view/MaskView';
import { HostModal } from './ui/view/packageFailed';
import { Notch } from './ui/view/screenSize';
import { ViewManager } from './ui/view/ViewManager';

/** Starts the game itself, once its resources can be loaded: services, controllers, and the login. */
export class GameStart {
  async start(): Promise<void> {
    ChannelAgent.Inst().start();
    this.showHost();
    NetManager.Inst().isDebug = PackageData.Inst().getIsDebug();
    NetManager.Inst().Init();
    const uiStarted = new Promise<void>((ready) => ViewManager.Inst().Init(ready));
    // Not awaited, so the login screen's resources load while the user interface is still
    // starting.
    fetchAhead(loginScreen());
    // Controllers and views come after this point; if the callback given to `Init` never ran, the
    // start would stay here.
    await uiStarted;
    MsgIdManger.Inst().Init();
    CtrlManager.Inst().Init(controllers);
    this.gameStart();
    ViewManager.Inst().OpenView(FillView);
    ViewManager.Inst().OpenView(MaskView);
  }

  /** What the host knows of the screen, and its own dialogs. */
  private showHost(): void {
    const { miniGame } = platform();
    const notch = Notch.Inst();
    notch.inseid = PackageData.Inst().g_UserInfo.inseid;
    notch.isMiniGame = miniGame !== undefined;
    // A function rather than a value, so the host is asked anew on each call. Outside a mini game,
    // or when the host gives no safe area or no screen height, the answer is undefined.
    notch.safeArea = () => {
      const { safeArea, screenHeight, platform: system = '' } = miniGame?.api.getSystemInfoSync?.() ?? {};
      return safeArea && screenHeight ? { top: safeArea.top, screenHeight, platform: system } : undefined;
    };
    HostModal.Inst().show = (title, text, confirm) => ChannelAgent.Inst().wxModal(title, text, confirm);
  }

  private gameStart(): void {
    const events = EventCtrl.Inst();
    const reconnected = (): void => ChannelAgent.Inst().Behaveious(BehaveType.networkReconnect);
    // Listeners are registered before `MainStart`, so that network events during the login already
    // find them.
    events.on(CommonEvent.NET_HTTP_TIMEOUT, this.onTimeout);
    events.on(CommonEvent.NET_HTTP_RESDEND, reconnected);
    events.on(CommonEvent.NET_HTTP_RESUCCESS, reconnected);
    events.on(CommonEvent.NET_CLOSE, this.onClosed);
    events.on(CommonEvent.NET_RECONS, () => PublicPopupCtrl.Inst().ShowWait(Language.Login.WaitTips.def));
    ReportManager.Inst().sendPoint(ReportType.openGame);
    Main.Inst().MainStart();
  }

  /** A battle asks in its own way. */
  private readonly onTimeout = (): void => {
    if (Outside.Inst().IsBattle()) return;
    const { diffNet: title, noNet: tip, retry: str_tautology, cencel: str_close } = Language.BreakLIne;
    const net = NetManager.Inst();
    openBreakLine(
      { title, tip, str_tautology, str_close },
      () => {
        // Any answer brings the news, also of what the game itself has asked for too long ago.
        if (net.hasSession()) TimeCtrl.Inst().sendTimeReq();
        // Runs with or without a session; before there is one, the retry only resends and asks for
        // no time.
        net.reSend();
      },
      () => net.cleanReSend(),
    );
    // Does not wait for the player's choice in the dialog. During a battle the early return skips
    // this report as well.
    ChannelAgent.Inst().Behaveious(BehaveType.networkFail);
  };

  private readonly onClosed = (): void => {
    // With the login view already open, a closed connection changes nothing, so the view is not
    // opened a second time.
    if (ViewManager.Inst().IsOpen('LoginView')) return;
    NetManager.Inst().NetNodeStateClosed();
    ViewManager.Inst().OpenView('LoginView');
  };
}
