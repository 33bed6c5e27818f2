import { Assets } from '../../engine/assets/Assets';
import type { HostApi } from '../../engine/platform/MiniGame';
import { platform } from '../../engine/platform/Platform';
import { installTextCodec } from '../../engine/platform/textCodec';
import { Stage } from '../../engine/Stage';
import { CommonEvent } from '../base/CommonEvent';
import { EventCtrl } from '../base/EventCtrl';
import { Singleton } from '../base/Singleton';
import { type BehaveEvent, BehaveType } from '../enums/BehaveType';
import { ConstValue } from '../enums/ConstValue';
import type { ERRORCODE } from '../enums/Host';
import { LoginData } from '../login/LoginData';
import { Views } from '../mod/Views';
import { Outside } from '../model/Outside';
import { RoleData } from '../model/RoleData';
import { HTTP } from '../net/HTTP';
import { PackageData, queryOf } from '../start/PackageData';
import { DataHelper } from '../text/DataHelper';
import { Language } from '../text/Language';
import { LanguageChange } from '../text/LH';
import { Base64 } from '../util/Base64';
import { MD5 } from '../util/MD5';
import { Adverts, type AdvertRow } from './Adverts';
import { HostHooks } from './HostHooks';
import { ChannelToGame, GameToChannel, type ToChannel } from './messages';
import { type BehavePair, type HostAgent, NativeAgent } from './NativeAgent';

/** An order, as far as the host adapter reads it. */
export interface Order {
  readonly orderId: string;
  /** In tenths of a currency unit. */
  readonly currencyAmount: number;
}

/** The adapter through which the game talks to whatever runs it: a mini-game host, a package's agent, or a plain page. */
export class ChannelAgent extends Singleton {
  /** Every host operation goes to it, also when it leaves the login to the game. */
  MainAgent: HostAgent | undefined;
  readonly ENUM_GAME_VALUE = ConstValue.LocalStrogeKey;
  readonly Base64 = Base64;
  readonly MD5 = MD5;
  private active = false;
  private readonly adverts = new Adverts(this);
  private readonly sentOnce = new Set<BehaveEvent>();
  private _system: string | undefined;

  /** The mini-game host's own interface; its calls need no agent. */
  static get wx(): HostApi | undefined {
    return platform().miniGame?.api;
  }

  static set FPS(frames: number) {
    Stage.I.frameRate = frames;
    ChannelAgent.wx?.setPreferredFramesPerSecond?.(frames);
  }

  /** Sets the engine up for the game; the list of servers has arrived by now. */
  static repair(): void {
    const { bundles } = Assets.I;
    bundles.downloader.atOnce = 50;
    bundles.downloader.retries = 5;
    const formats = PackageData.Inst().params.support_texture;
    if (formats?.length) Assets.I.textureFormats = formats;
    ChannelAgent.repairTextDecoder();
  }

  static repairTextDecoder(): void {
    installTextCodec();
    DataHelper.init();
  }

  init(): void {
    this.MainAgent = NativeAgent.Inst();
    this.active = this.MainAgent?.init(this) ?? false;
    const events = EventCtrl.Inst();
    ChannelAgent.wx?.onAudioInterruptionEnd?.(() => events.emit(CommonEvent.GAME_SHOW));
    if (platform().miniGame?.kind === 'wechat') ChannelAgent.wx?.onShow?.(() => events.emit(CommonEvent.ON_SHOW));
    const outside = Outside.Inst();
    outside.Behaveious = (event, params = {}) =>
      this.Behaveious(
        event,
        Object.entries(params).map(([k, v]) => ({ k, v })),
      );
    outside.ReportRole = (levelUp) => this.Report(levelUp);
    LanguageChange.Inst().TellHost = (code) => this.OnMessage(GameToChannel.Language, code);
  }

  start(): void {
    ChannelAgent.repair();
  }

  /** A host logs its players in itself. */
  get isAgent(): boolean {
    return this.MainAgent !== undefined && this.active;
  }

  get system(): string {
    return (this._system ??= ChannelAgent.wx?.getSystemInfoSync?.().system ?? platform().os);
  }

  // Login and payment

  login(): void {
    this.MainAgent?.login();
  }

  /** Called by the agent when its player is logged in. */
  OnLogin({ uid, token, account }: { uid: string; token: string; account: string }): void {
    Object.assign(LoginData.Inst().GetLoginData(), { uid, token, accountId: account });
    HostHooks.Inst().Verify();
  }

  Mai(order: Order): void {
    if (this.MainAgent?.Mai(order)) return;
    const { gm_buy_url } = PackageData.Inst().params;
    if (!gm_buy_url || !PackageData.Inst().isOn('open_gm')) return;
    const keys = { money: order.currencyAmount / 10, app_order_id: order.orderId, Provider: 'devTest' };
    HTTP.GetJson(gm_buy_url + queryOf(keys), () => HostHooks.Inst().CheckMai(0));
  }

  // Adverts

  /** `first` and `second` go to the server with the wish for the reward: what the advert was for. */
  advert(row: AdvertRow, callback: unknown = '', first = 0, second = 0, third = 1): void {
    this.adverts.show(row, callback, first, second, third);
  }

  /** An advert's button is on the screen. Calls for the same place count once. */
  reportAdvert(seq: number, place?: number): void {
    this.adverts.reportShown(seq, place);
  }

  // What the host is told

  Behaveious(type: BehaveEvent, param: readonly BehavePair[] = [], once = false): void {
    if (!this.MainAgent || (once && this.sentOnce.has(type))) return;
    if (once) this.sentOnce.add(type);
    this.MainAgent.Behaveious({ type, param });
  }

  OnMessage(name: ToChannel, payload?: string): void {
    if (this.MainAgent) this.MainAgent.OnMessage(name, payload);
    else if (name === GameToChannel.OpenUrl && payload) platform().openUrl(payload);
  }

  CheckContent(first: unknown, second: unknown, third: unknown): boolean {
    return this.MainAgent?.CheckContent?.(first, second, third) === true;
  }

  reportError(code: ERRORCODE): boolean | undefined {
    this.MainAgent?.reportError(code);
    return this.MainAgent && true;
  }

  /** Who plays, for services that follow players. */
  Report(levelUp = false): void {
    const role = RoleData.Inst();
    const { role_report_url } = PackageData.Inst().params;
    const keys = {
      spid: PackageData.Inst().getSpid(),
      server_id: LoginData.Inst().ResultData.currentId ?? 0,
      user_id: LoginData.Inst().rspUserInfo?.uid ?? '',
      role_id: role.InfoRoleId,
      role_name: role.InfoRoleName,
      level: role.InfoRoleLevel,
      vip: 0,
    };
    if (role_report_url) HTTP.GetJson(role_report_url + queryOf(keys));
    if (levelUp) this.Behaveious(BehaveType.LevelUp);
    this.Behaveious(BehaveType.roleLevel, [{ k: 'level', v: String(role.InfoRoleLevel) }]);
  }

  GetUserInfo(): Readonly<
    Record<
      'server_id' | 'server_name' | 'user_id' | 'role_id' | 'role_name' | 'level' | 'serverOpenTime',
      string | number
    >
  > {
    const server = LoginData.Inst().GetCurServerInfo();
    const user = LoginData.Inst().rspUserInfo;
    const role = RoleData.Inst();
    const known = server !== undefined && user !== undefined;
    return {
      server_id: known ? server.id : 0,
      server_name: known ? server.name : 0,
      user_id: known ? user.uid : 0,
      role_id: known ? role.InfoRoleId : 0,
      role_name: known ? role.InfoRoleName : 0,
      level: known ? role.InfoRoleLevel : 0,
      serverOpenTime: known ? server.open_time : 0,
    };
  }

  // What the host tells

  Message(name: string, payload = ''): void {
    if (Object.hasOwn(this.heard, name)) this.heard[name]?.(payload);
  }

  private readonly heard: Readonly<Record<string, (payload: string) => void>> = {
    [ChannelToGame.wx_advertE]: (payload) => this.adverts.ended(payload),
    [ChannelToGame.tip]: (text) => Views.Inst().Center(text),
    [ChannelToGame.menuShareSuc]: () => EventCtrl.Inst().emit(CommonEvent.PACK_WX_MENUSHARESUC),
    [ChannelToGame.arouseShareSuc]: (text) => EventCtrl.Inst().emit(CommonEvent.PACK_WX_AROUSESHARESUC, text),
    [ChannelToGame.bearouseShareSuc]: (text) => EventCtrl.Inst().emit(CommonEvent.PACK_WX_BE_AROUSESHARESUC, text),
    [ChannelToGame.avatar]: (text) => {
      const user = parsed(text);
      if (user) EventCtrl.Inst().emit(CommonEvent.PACK_WX_BE_AVATAR, user);
    },
    [ChannelToGame.RecoCard]: (text) => EventCtrl.Inst().emit(CommonEvent.PACK_WX_BE_RECOCARD, parsed(text)),
    [ChannelToGame.EnterGame]: () => HostHooks.Inst().EnterGame(),
    [ChannelToGame.mai_check]: (text) => HostHooks.Inst().CheckMai(Number(text)),
  };

  // The program itself

  /** For who refuses the agreement; nothing else leaves the game. Without a host, the page can only start again. */
  ExitProgram(): void {
    if (this.MainAgent) {
      this.MainAgent.exitMiniProgram();
      return;
    }
    const { Tip, Tip3, TipUserAgree } = Language.Login;
    Views.Inst().Center(Tip3);
    const confirm_func = (): void => HostHooks.Inst().Restart();
    Views.Inst().OpenView('CommonTipView', { title: Tip, desc: TipUserAgree, align: 'left', confirm_func });
  }

  RestartProgram(): void {
    if (this.MainAgent) this.MainAgent.restartMiniProgram();
    else HostHooks.Inst().Restart();
  }

  Logout(): void {
    if (this.MainAgent) this.MainAgent.logOut();
    else HostHooks.Inst().Logout();
  }

  /** The host wants the game to start again; without `saveUpdate` the next start may use other bundles than this one. */
  reStartGame(saveUpdate = true): void {
    if (saveUpdate) this.saveUpdate();
    this.OnMessage(GameToChannel.reStartGameNoTip);
  }

  /** Set by what knows which bundles are in use. */
  saveUpdate: () => void = () => {};

  /** A dialog that works before, and without, everything else. Without a host it has one button. */
  wxModal(title: string, content: string, confirm?: () => void, cancel?: () => void, showCancel = false): void {
    if (this.MainAgent) this.MainAgent.wxModal(title, content, confirm, cancel, showCancel);
    else HostHooks.Inst().Modal(title, content, confirm ?? (() => {}));
  }

  CopyText(text: string): void {
    const { miniGame, native } = platform();
    if (miniGame || native) {
      this.MainAgent?.CopyText(text);
      return;
    }
    if (platform().copyText(text)) Views.Inst().Center(Language.Login.CopyTip);
  }

  postMessageToOD(message: object): void {
    const context = ChannelAgent.wx?.getOpenDataContext?.();
    if (context) Reflect.apply(context.postMessage, context, [message]);
    else console.log('No open-data context for', message);
  }

  /** The host has resources of some version; the game starts anew when the announced ones are others. */
  checkGameRes(resources: string): void {
    const announced = PackageData.Inst().getQueryData()?.version_info?.assets_info?.['resources'];
    if (announced === resources) return;
    const restart = (): void => ChannelAgent.wx?.restartMiniProgram?.();
    this.wxModal(Language.Login.Tip, Language.Login.Update, restart, undefined, false);
  }

  GC(): void {
    ChannelAgent.wx?.triggerGC?.();
  }

  // The host's button for customer service

  hideDouYinKfBtn(checkSwitch = true): void {
    if (!(checkSwitch && PackageData.Inst().isOn('douyin_kf'))) this.MainAgent?.sdk_hideKfBtn?.();
  }

  showDouYinKfBtn(checkSwitch = true): void {
    if (!checkSwitch || PackageData.Inst().isOn('douyin_kf')) this.MainAgent?.sdk_showKfBtn?.();
  }
}

function parsed(text: string): object | undefined {
  try {
    const value: unknown = JSON.parse(text);
    return value instanceof Object ? value : undefined;
  } catch {
    // The host said nothing that can be used.
    return undefined;
  }
}
