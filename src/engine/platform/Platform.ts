import type { Clip } from '../sound/Clips';
import { only } from '../World';
import type { MiniGame, NativeCall } from './MiniGame';

export interface HttpRequest {
  method: 'GET' | 'POST';
  url: string;
  headers?: Readonly<Record<string, string>>;
  body?: Uint8Array;
  /** Gives up after this many milliseconds. */
  timeout?: number;
  /** One of many files, which must not hold up the game's own requests. */
  bulk?: boolean;
}

export interface HttpAnswer {
  /** The HTTP status, or -1 when there was no answer at all. */
  status: number;
  body: Uint8Array;
  /** By their names in lower case. */
  headers?: Readonly<Record<string, string>>;
}

/** The narrow door to every server. It never throws: a failure is an answer with status -1. */
export type Door = (request: HttpRequest) => Promise<HttpAnswer>;

export interface Socket {
  send(data: Uint8Array): void;
  close(code?: number, reason?: string): void;
}

export interface SocketEvents {
  onOpen(): void;
  onMessage(data: Uint8Array): void;
  onClose(code: number, reason: string): void;
  onError(): void;
}

/** Texts that survive a restart. */
export interface Storage {
  /** Something could not be stored, and is kept only until the game ends. */
  readonly forgets?: boolean;
  get(key: string): string | undefined;
  set(key: string, value: string): void;
  remove(key: string): void;
  clear(): void;
}

/** The real-time log that some hosts keep for the developers. */
export interface HostLog {
  error(text: string, values: readonly unknown[]): void;
}

export interface RunningSound {
  volume: number;
  stop(): void;
}

export interface Speaker {
  /** These may be asked for soon. */
  prepare?(clips: readonly Clip[]): void;
  /** The machine may begin later, or never; the game does not wait for it. */
  play(clip: Clip, volume: number, loop: boolean): RunningSound;
}

/** In the page's pixels from its top left corner. */
export interface FieldPlace {
  x: number;
  y: number;
  width: number;
  height: number;
  fontSize: number;
}

/** What the machine's own field for typing needs. */
export interface EditField {
  /** Where it lies now: the window below may move, and the page may get another size. */
  place(): FieldPlace;
  text: string;
  fontFamily: string;
  color: string;
  align: 'left' | 'center' | 'right';
  password: boolean;
  max: number;
  /** Answers the text that the field shall hold, for filters. */
  onChange(text: string): string;
  onDone(): void;
}

/**
 * All that the game asks of the machine it runs on. Only the implementations beside this file touch `window`,
 * `document` or a host's global.
 */
export interface Platform {
  /** "Windows", "Android", "iOS", "macOS" or "Linux". */
  readonly os: string;
  /** The address that the page came from, without a path; the local server answers there. */
  readonly origin: string;
  /** The parts of the page's address behind the question mark. */
  readonly query: Readonly<Record<string, string>>;
  readonly storage: Storage;
  /** Only where the host has such a log. */
  readonly logManager?: HostLog;
  /** Absent in a plain page and in a package of the game's own. */
  readonly miniGame?: MiniGame | undefined;
  /** Present in a package of the game's own. */
  readonly native?: NativeCall | undefined;
  /** The system and the model of the device, where the host tells them. */
  readonly hostInfo?: { readonly system: string; readonly model: string };
  http: Door;
  socket(url: string, events: SocketEvents): Socket;
  /** Starts the whole game again. */
  restart(): void;
  openUrl(url: string): void;
  /** Answers whether the player can paste it now. */
  copyText(text: string): boolean;
  /** Waits in the machine's time, also while the game's own time stands still. Only for what the network does. */
  sleep(milliseconds: number): Promise<void>;
  /** Unpacks a picture file. Absent without a screen: pictures then have a size, and nothing is loaded for them. */
  decodePicture?(file: Uint8Array): Promise<ImageBitmap>;
  /** Absent without a screen: sounds then take their time in silence. */
  readonly speaker?: Speaker;
  /** How many sounds can play at once, where the host tells. */
  readonly soundChannels?: number;
  /** Opens a field for typing over the game; the answer closes it. Absent without a screen. */
  editText?(field: EditField): () => void;
  /** Lets the user pick a text file; undefined when none is picked. Absent where there are no files to pick. */
  pickText?(): Promise<string | undefined>;
  /** What the page hands over at the start, as its `httploginData`. */
  readonly launchData?: unknown;
  /** Takes the page's launch screen away; absent when it has none, or when it is gone. */
  readonly endLaunchScreen?: (() => Promise<void>) | undefined;
  /**
   * Makes a font known under a name. The machine fetches it once more, out of its cache: only then does it unpack it
   * beside the game, and not in the middle of it. Absent without a screen.
   */
  addFont?(family: string, address: string): Promise<void>;
  /** Runs a downloaded module and answers what it exports. The address is only for messages and source maps. */
  runScript(text: string, address: string): Promise<unknown>;
}

/** Holds the platform of the running client; the entry point or a test sets it before anything else. */
export class PlatformHolder {
  current: Platform | undefined;
}

export function platform(): Platform {
  const found = only(PlatformHolder).current;
  if (!found) throw new Error('No platform is set: the entry point must do so first.');
  return found;
}

export function setPlatform(value: Platform): void {
  only(PlatformHolder).current = value;
}
