import { platform } from '../../engine/platform/Platform';
import { only } from '../../engine/World';
import type { BehaveEvent } from '../enums/BehaveType';
import type { ERRORCODE } from '../enums/Host';
import { Debugger } from '../log/Debugger';
import type { ChannelAgent } from './ChannelAgent';
import type { ToChannel } from './messages';

/** A parameter of an event for the host's analytics. */
export interface BehavePair {
  readonly k: string;
  readonly v: string;
}

/** What the launch screen shows while a bundle is fetched. */
export interface ProTip {
  readonly title: string;
  readonly speed: string;
  /** From 0 to 1. */
  readonly pro: number;
  readonly proText: string;
}

/** The bridge to the host's own interface, as a package brings it along. What it reports comes in through the adapter. */
export interface HostAgent {
  /** True when the host is there and logs its players in itself. */
  init(adapter: ChannelAgent): boolean;
  login(): void;
  /** True when the host takes over the payment. */
  Mai(order: object): boolean;
  advert(row: object, callback: unknown, first: number, second: number, third: number): void;
  Behaveious(event: { readonly type: BehaveEvent; readonly param: readonly BehavePair[] }): void;
  OnMessage(name: ToChannel, payload?: string): void;
  CheckContent?(first: unknown, second: unknown, third: unknown): boolean;
  reportError(code: ERRORCODE): void;
  CopyText(text: string): void;
  wxModal(title: string, content: string, confirm?: () => void, cancel?: () => void, showCancel?: boolean): void;
  exitMiniProgram(): void;
  restartMiniProgram(): void;
  logOut(): void;
  sdk_hideKfBtn?(): void;
  sdk_showKfBtn?(): void;
  /** The launch record as JSON. */
  GetPkgData(): string;
  LoadComplete(): void;
  setProTipText(tip: ProTip): void;
}

/** A logical method → what it is called in the package, and there also its signature. */
export interface NativeMethods {
  readonly className: string;
  readonly methods: Readonly<Record<string, readonly [method: string, signature?: string]>>;
}

class Held {
  agent: HostAgent | undefined;
  methods: Partial<Record<'apple' | 'other', NativeMethods>> = {};
}

/** Holds the host agent, if the package has one: its entry point puts it here before the game starts. */
export class NativeAgent {
  static Inst(): HostAgent | undefined {
    return only(Held).agent;
  }

  static use(agent: HostAgent, methods: Held['methods'] = {}): void {
    Object.assign(only(Held), { agent, methods });
    Debugger.ExportForDebug(NativeAgent);
  }

  /** Calls a static method of the package around the game; nothing happens where there is none. */
  static _callNativeMethod(name: string, argument?: unknown): unknown {
    const { native, os } = platform();
    const apple = os === 'iOS' || os === 'macOS';
    const table = only(Held).methods[apple ? 'apple' : 'other'];
    const [method, signature] = table?.methods[name] ?? [];
    if (!native || !table || !method) return undefined;
    return native(table.className, method, apple ? undefined : signature, argument || undefined);
  }
}
