import { platform } from '../../engine/platform/Platform';
import { LanguageTypeToSdk, LH } from '../text/LH';

/** A request that hangs fails after this many milliseconds; without that, no dialog would ever come. */
const PATIENCE = 10_000;

/** The HTTP client of the game messages and of every side channel. */
export class HTTP {
  /** Answers with the status, -1 for none, and the body, if there is one. The id is for the log. */
  static PostArrayBuff(
    url: string,
    bytes: Uint8Array,
    callback: (status: number, body: Uint8Array | undefined, headers: Readonly<Record<string, string>>) => void,
    headers: Readonly<Record<string, string>>,
    _id: number,
  ): void {
    const request = { method: 'POST', url, headers, body: bytes, timeout: PATIENCE } as const;
    void platform()
      .http(request)
      .then((answer) =>
        callback(answer.status, answer.body.length > 0 ? answer.body : undefined, answer.headers ?? {}),
      );
  }

  /** Answers with the status, the parsed object and the text; there is no object when the answer holds none. */
  static GetJson(url: string, callback?: (status: number, json: object | undefined, text: string) => void): void {
    // The player may have chosen another language than the browser's.
    const language = LanguageTypeToSdk[LH.LangType ?? -1];
    void platform()
      .http({ method: 'GET', url, timeout: PATIENCE, ...(language && { headers: { 'accept-language': language } }) })
      .then(({ status, body }) => {
        const text = new TextDecoder().decode(body);
        callback?.(status, status === 200 ? objectOf(text) : undefined, text);
      });
  }
}

function objectOf(text: string): object | undefined {
  try {
    const value: unknown = JSON.parse(text);
    return typeof value === 'object' && value !== null ? value : undefined;
  } catch {
    return undefined;
  }
}
