import { existsSync, readFileSync, statSync } from 'node:fs';
import { join, normalize } from 'node:path';
import type { MiniGame, NativeCall } from './MiniGame';
import type { Door, HttpAnswer, HttpRequest, Platform, Socket, SocketEvents, Storage } from './Platform';

export interface NodeOptions {
  /** Answers everything that is no file of the built site. */
  server?: Door;
  /** The folder of the built site. */
  site?: string;
  query?: Readonly<Record<string, string>>;
  os?: string;
  /** Given on to a client that is started after another one, as a device would. */
  storage?: Storage;
  miniGame?: MiniGame;
  native?: NativeCall;
  launchData?: unknown;
}

/** The game without a screen: the same files and messages, from the same process. */
export class NodePlatform implements Platform {
  readonly os: string;
  readonly origin = 'http://game.local';
  readonly query: Readonly<Record<string, string>>;
  readonly storage: Storage;
  readonly miniGame: MiniGame | undefined;
  readonly native: NativeCall | undefined;
  readonly launchData: unknown;
  /** What the game asked of the machine, for tests to look at. */
  readonly asked = { restarts: 0, urls: [] as string[], copied: [] as string[] };
  private readonly site: string;
  private readonly server: Door | undefined;

  constructor(options: NodeOptions = {}) {
    this.os = options.os ?? 'Android';
    this.query = options.query ?? {};
    this.storage = options.storage ?? new MemoryStorage();
    this.site = options.site ?? '.build/site';
    this.server = options.server;
    this.miniGame = options.miniGame;
    this.native = options.native;
    this.launchData = options.launchData;
  }

  /**
   * Files are read within the call, so all that the game loads at once is there after one turn of the event loop, in the
   * same order every time.
   */
  http(request: HttpRequest): Promise<HttpAnswer> {
    const file = request.method === 'GET' ? fileOf(this.site, request.url, this.origin) : undefined;
    if (file) return Promise.resolve({ status: 200, body: readFileSync(file) });
    return this.server?.(request) ?? Promise.resolve({ status: 404, body: new Uint8Array() });
  }

  socket(_url: string, events: SocketEvents): Socket {
    queueMicrotask(() => events.onError());
    return { send: () => undefined, close: () => undefined };
  }

  restart(): void {
    this.asked.restarts += 1;
  }

  openUrl(url: string): void {
    this.asked.urls.push(url);
  }

  copyText(text: string): boolean {
    this.asked.copied.push(text);
    return true;
  }

  sleep(): Promise<void> {
    return Promise.resolve();
  }

  runScript(text: string): Promise<unknown> {
    return import(`data:text/javascript;base64,${Buffer.from(text).toString('base64')}`);
  }
}

/** The file below `folder` that an address means; never one outside of it. */
export function fileOf(folder: string, url: string, origin: string): string | undefined {
  const address = URL.canParse(url, origin) ? new URL(url, origin) : undefined;
  if (!address || address.origin !== origin) return undefined;
  let path: string;
  try {
    path = normalize(decodeURIComponent(address.pathname));
  } catch {
    return undefined;
  }
  const file = join(folder, path.endsWith('/') ? `${path}index.html` : path);
  return !path.includes('\0') && existsSync(file) && statSync(file).isFile() ? file : undefined;
}

export class MemoryStorage implements Storage {
  constructor(readonly values = new Map<string, string>()) {}

  get(key: string): string | undefined {
    return this.values.get(key);
  }

  set(key: string, value: string): void {
    this.values.set(key, value);
  }

  remove(key: string): void {
    this.values.delete(key);
  }

  clear(): void {
    this.values.clear();
  }
}
