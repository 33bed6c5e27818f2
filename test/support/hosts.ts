import type { ChannelAgent } from '../../src/core/host/ChannelAgent';
import type { HostAgent, ProTip } from '../../src/core/host/NativeAgent';
import type { MiniGame } from '../../src/engine/platform/MiniGame';

/** A host's agent whose answers a test sets, and which remembers what it was asked. */
export class FakeAgent implements HostAgent {
  /** The host logs its players in itself. */
  isActive = true;
  takesPayments = true;
  /** The launch record. */
  record: object = {};
  adapter: ChannelAgent | undefined;
  /** What the game has called, with the first argument where that tells more. */
  readonly asked: string[] = [];
  readonly events: { type: string; param: readonly { k: string; v: string }[] }[] = [];
  readonly adverts: object[] = [];
  readonly tips: ProTip[] = [];

  init(adapter: ChannelAgent): boolean {
    this.adapter = adapter;
    return this.isActive;
  }

  login = (): void => this.note('login');
  exitMiniProgram = (): void => this.note('exit');
  restartMiniProgram = (): void => this.note('restart');
  logOut = (): void => this.note('logOut');
  LoadComplete = (): void => this.note('LoadComplete');
  reportError = (code: number): void => this.note(`error ${code}`);
  CopyText = (text: string): void => this.note(`copy ${text}`);
  OnMessage = (name: string, payload = ''): void => this.note(`${name} ${payload}`.trim());
  GetPkgData = (): string => JSON.stringify(this.record);

  Mai(): boolean {
    this.note('Mai');
    return this.takesPayments;
  }

  advert(row: object): void {
    this.adverts.push(row);
  }

  Behaveious(event: FakeAgent['events'][number]): void {
    this.events.push(event);
  }

  /** The player always agrees. */
  wxModal(_title: string, text: string, confirm?: () => void): void {
    this.note(`modal ${text}`);
    confirm?.();
  }

  setProTipText(tip: ProTip): void {
    this.tips.push(tip);
  }

  private note(what: string): void {
    this.asked.push(what);
  }
}

/** A mini-game host with a notch and a club; its player grants what is asked for. A test can call its callbacks. */
export function fakeMiniGame(kind: MiniGame['kind'] = 'wechat') {
  const callbacks = { show: (): void => {}, heard: (): void => {} };
  const granted: Record<string, boolean> = {};
  const game: MiniGame = {
    kind,
    api: {
      onShow: (call) => (callbacks.show = call),
      onAudioInterruptionEnd: (call) => (callbacks.heard = call),
      getSystemInfoSync: () => ({ system: 'iOS 17', platform: 'ios', screenHeight: 800, safeArea: { top: 50 } }),
      getSetting: ({ success }) => success({ authSetting: { ...granted } }),
      authorize: ({ scope, success }) => {
        granted[scope] = true;
        success();
      },
      getGameClubData: ({ success }) => success({ errMsg: 'ok', encryptedData: 'a+b', iv: 'c', signature: 'd' }),
    },
  };
  return { game, callbacks };
}
