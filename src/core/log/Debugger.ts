import { platform, type HostLog } from '../../engine/platform/Platform';
import { only } from '../../engine/World';

class DebugState {
  logManager: HostLog | undefined;
  uid = '';
  key = '';
  readonly exported = new Map<string, unknown>();
}

/** Ties the client's reports to the host's log, and makes its parts reachable from a debugging console. */
export class Debugger {
  /** Binds the host's real-time log, when there is one. */
  static init(): void {
    Debugger.wx_logManager = platform().logManager;
  }

  static get wx_logManager(): HostLog | undefined {
    return only(DebugState).logManager;
  }

  static set wx_logManager(value: HostLog | undefined) {
    only(DebugState).logManager = value;
  }

  /** The user's part of what stands before each report: user id and account id. */
  static get wx_log_defaut_uid(): string {
    return only(DebugState).uid;
  }

  static set wx_log_defaut_uid(value: string) {
    only(DebugState).uid = value;
  }

  /** The role's part of it: the role id. */
  static get wx_log_defaut_key(): string {
    return only(DebugState).key;
  }

  static set wx_log_defaut_key(value: string) {
    only(DebugState).key = value;
  }

  /** For developers: something of the project's own is missing. */
  static LogError(tag: string, message = ''): void {
    console.error(tag, message);
  }

  /** What has been exported, by name. The entry point hangs it where a console finds it. */
  static get exported(): ReadonlyMap<string, unknown> {
    return only(DebugState).exported;
  }

  static ExportGlobalForDebug(name: string, value: unknown): void {
    only(DebugState).exported.set(name, value);
  }

  static ExportForDebug(cls: abstract new (...args: never[]) => object): void {
    Debugger.ExportGlobalForDebug(cls.name, cls);
  }
}

/** Marks a place that developers may want to trace; it stays silent. */
export function LogError(..._args: unknown[]): void {}

/** Reports an error to the host's real-time log together with who plays. Without such a log nothing happens. */
export function LogWxError(message: string, ...args: unknown[]): void {
  const { wx_logManager, wx_log_defaut_uid, wx_log_defaut_key } = Debugger;
  wx_logManager?.error(`${wx_log_defaut_uid} ${wx_log_defaut_key} ${message}`, args);
}
