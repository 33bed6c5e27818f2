import { Gate } from '../Gate';
import { type HttpAnswer, platform } from '../platform/Platform';

/** Told the number of the retry, from 1, and the address that failed; answers the address to try now. */
export type RetryHook = (count: number, url: string) => string;

/** A file did not come, or not as it should be. */
export class DownloadError extends Error {
  constructor(
    message: string,
    /** Nobody answered: the same request may well succeed later. */
    readonly isOffline: boolean,
  ) {
    super(message);
  }
}

/** A little longer each time, so that a short gap in the connection costs nothing but time. */
const PAUSE = 200;
/** A connection that says nothing for so long is given up. */
const TIMEOUT = 60_000;
/** So many downloads fill a slow line. While that many run, none is begun ahead of its time. */
const BUSY = 4;

/** Fetches files, a limited number at once, and tries again when one fails. */
export class Downloader {
  atOnce = 50;
  retries = 5;
  onRetry: RetryHook | undefined;
  private readonly gate = new Gate(() => this.atOnce);
  private running = 0;
  private readonly asked = new Set<string>();
  /** What is to be fetched ahead, in its order; for a file that keeps its place there, those who wait for it. */
  private readonly wished = new Map<string, (() => void)[] | undefined>();
  /** What was, until somebody asks for it. */
  private readonly early = new Map<string, Promise<HttpAnswer>>();

  /** Fails after the last retry. An answer that `check` refuses counts as a failure as well. */
  async get(url: string, check: (file: Uint8Array) => boolean = () => true): Promise<Uint8Array> {
    this.asked.add(url);
    const waiting = this.wished.get(url);
    if (waiting) await new Promise<void>((go) => waiting.push(go));
    else this.wished.delete(url);
    return this.gate.pass(() => this.attempts(url, check));
  }

  /**
   * Fetches a file that will soon be asked for, when the line has room. The answer counts as the first try of `get`,
   * which takes the file out of the queue unless it `canWait`.
   */
  ahead(url: string, canWait: boolean): void {
    if (this.asked.has(url) || this.early.has(url)) return;
    if (this.wished.has(url) && !canWait) return;
    // What can wait goes to the end, even if it was wished for before.
    const waiting = this.wished.get(url) ?? [];
    this.wished.delete(url);
    this.wished.set(url, canWait ? waiting : undefined);
    this.fillLine();
  }

  private fillLine(): void {
    for (const [url, waiting = []] of this.wished) {
      if (this.running >= BUSY) return;
      this.wished.delete(url);
      this.early.set(url, this.download(url));
      for (const go of waiting) go();
    }
  }

  private async download(url: string): Promise<HttpAnswer> {
    this.running += 1;
    try {
      return await platform().http({ method: 'GET', url, timeout: TIMEOUT, bulk: true });
    } finally {
      this.running -= 1;
      this.fillLine();
    }
  }

  private async attempts(first: string, check: (file: Uint8Array) => boolean): Promise<Uint8Array> {
    let url = first;
    for (let count = 0; ; count++) {
      if (count > 0) {
        await platform().sleep(PAUSE * count);
        url = this.onRetry?.(count, url) ?? url;
      }
      const answer = this.early.get(url) ?? this.download(url);
      this.early.delete(url);
      const { status, body } = await answer;
      const arrived = status >= 200 && status < 300;
      if (arrived && check(body)) return body;
      if (count < this.retries) continue;
      throw new DownloadError(`${url}: ${arrived ? 'the file is damaged' : `status ${status}`}`, status < 0);
    }
  }
}
