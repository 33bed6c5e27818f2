import { Gate } from '../Gate';
import { openField } from './editField';
import { PageSpeaker } from './PageSpeaker';
import type { EditField, HttpAnswer, HttpRequest, Platform, Socket, SocketEvents, Storage } from './Platform';

/** What a page may offer to the game. */
interface PageHooks {
  httploginData?: unknown;
  firstSceneEnd?: () => unknown;
}

const page = globalThis as PageHooks;

/** Browsers open six connections to a server. One stays free, or the login would wait behind every download. */
const DOWNLOADS = 5;

/** The game in a browser's page. */
export class BrowserPlatform implements Platform {
  readonly os = osOf(navigator.userAgent);
  readonly origin = location.origin;
  readonly query = Object.fromEntries(new URLSearchParams(location.search));
  readonly storage: Storage = new PageStorage();
  readonly speaker = new PageSpeaker();
  private readonly downloads = new Gate(() => DOWNLOADS);

  http(request: HttpRequest): Promise<HttpAnswer> {
    return request.bulk ? this.downloads.pass(() => this.fetch(request)) : this.fetch(request);
  }

  private async fetch(request: HttpRequest): Promise<HttpAnswer> {
    try {
      const answer = await fetch(request.url, {
        method: request.method,
        headers: request.headers ?? {},
        body: request.body ? new Blob([plain(request.body)]) : null,
        signal: request.timeout ? AbortSignal.timeout(request.timeout) : null,
      });
      const headers = Object.fromEntries(answer.headers);
      return { status: answer.status, body: new Uint8Array(await answer.arrayBuffer()), headers };
    } catch {
      return { status: -1, body: new Uint8Array() };
    }
  }

  socket(url: string, events: SocketEvents): Socket {
    const socket = new WebSocket(url);
    socket.binaryType = 'arraybuffer';
    socket.addEventListener('open', () => events.onOpen());
    socket.addEventListener('message', ({ data }) => {
      events.onMessage(data instanceof ArrayBuffer ? new Uint8Array(data) : new TextEncoder().encode(String(data)));
    });
    socket.addEventListener('close', ({ code, reason }) => events.onClose(code, reason));
    socket.addEventListener('error', () => events.onError());
    return { send: (data) => socket.send(plain(data)), close: (code, reason) => socket.close(code, reason) };
  }

  restart(): void {
    location.reload();
  }

  openUrl(url: string): void {
    window.open(url, '_blank', 'noopener');
  }

  copyText(text: string): boolean {
    // Pages that came over plain http have no `navigator.clipboard`. This older way works on all, within a touch.
    const field = document.createElement('textarea');
    field.value = text;
    // No keyboard comes up, and nothing scrolls.
    field.readOnly = true;
    field.style.position = 'fixed';
    document.body.append(field);
    field.select();
    const isCopied = document.execCommand('copy');
    field.remove();
    return isCopied;
  }

  get launchData(): unknown {
    return page.httploginData;
  }

  get endLaunchScreen(): (() => Promise<void>) | undefined {
    const end = page.firstSceneEnd;
    if (!end) return undefined;
    return async () => {
      delete page.firstSceneEnd;
      await end();
    };
  }

  sleep(milliseconds: number): Promise<void> {
    return new Promise((done) => setTimeout(done, milliseconds));
  }

  decodePicture(file: Uint8Array): Promise<ImageBitmap> {
    return createImageBitmap(new Blob([plain(file)]));
  }

  editText(field: EditField): () => void {
    return openField(field);
  }

  pickText(): Promise<string | undefined> {
    const field = document.createElement('input');
    field.type = 'file';
    return new Promise((done) => {
      field.addEventListener('change', () => done(field.files?.[0]?.text()));
      field.addEventListener('cancel', () => done(undefined));
      field.click();
    });
  }

  async addFont(family: string, address: string): Promise<void> {
    const face = new FontFace(family, `url(${JSON.stringify(address)})`);
    await face.load();
    document.fonts.add(face);
  }

  async runScript(text: string, address: string): Promise<unknown> {
    // The map stands beside the script; a blob has no neighbours, so its address must be whole.
    const script = text.replace(/^\/\/# sourceMappingURL=.*$/m, `//# sourceMappingURL=${address}.map`);
    const url = URL.createObjectURL(new Blob([script], { type: 'text/javascript' }));
    try {
      return (await import(url)) as unknown;
    } finally {
      URL.revokeObjectURL(url);
    }
  }
}

/** Browsers take no views on shared memory; ours never are, which only the types do not know. */
function plain(data: Uint8Array): Uint8Array<ArrayBuffer> {
  return data.buffer instanceof ArrayBuffer
    ? new Uint8Array(data.buffer, data.byteOffset, data.byteLength)
    : new Uint8Array(data);
}

function osOf(agent: string): string {
  if (/Android/.test(agent)) return 'Android';
  if (/iPhone|iPad|iPod/.test(agent)) return 'iOS';
  if (/Windows/.test(agent)) return 'Windows';
  return /Macintosh/.test(agent) ? 'macOS' : 'Linux';
}

/** Private windows may refuse storage altogether; the game then forgets at the end of the page, but runs. */
class PageStorage implements Storage {
  private readonly fallback = new Map<string, string>();

  get forgets(): boolean {
    return this.fallback.size > 0;
  }

  get(key: string): string | undefined {
    try {
      return localStorage.getItem(key) ?? this.fallback.get(key);
    } catch {
      return this.fallback.get(key);
    }
  }

  set(key: string, value: string): void {
    try {
      localStorage.setItem(key, value);
      this.fallback.delete(key);
    } catch {
      // Full: what stood there is out of date, and must not come back in its place.
      this.remove(key);
      this.fallback.set(key, value);
    }
  }

  remove(key: string): void {
    this.fallback.delete(key);
    try {
      localStorage.removeItem(key);
    } catch {
      // There was nothing kept.
    }
  }

  clear(): void {
    this.fallback.clear();
    try {
      localStorage.clear();
    } catch {
      // There was nothing kept.
    }
  }
}
