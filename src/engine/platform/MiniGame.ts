/** What an authorisation of the host was asked for, and whether it was given. */
export type Grants = Readonly<Record<string, boolean>>;

/** The encrypted data that a host hands on to the game's own services. */
export interface SealedData {
  readonly errMsg: string;
  readonly encryptedData: string;
  readonly iv: string;
  readonly signature: string;
}

/** What the game calls on a mini-game host. Hosts differ, and each has grown over the years: anything may be missing. */
export interface HostApi {
  onAudioInterruptionEnd?(call: () => void): void;
  onShow?(call: () => void): void;
  getSystemInfoSync?(): {
    readonly system: string;
    readonly platform?: string;
    readonly screenHeight?: number;
    readonly safeArea?: { readonly top: number };
  };
  setPreferredFramesPerSecond?(frames: number): void;
  triggerGC?(): void;
  /** Puts the game on the device's home screen. */
  addShortcut?(options: object): void;
  restartMiniProgram?(): void;
  getOpenDataContext?(): { postMessage(message: object): void };
  getSetting?(options: { success(result: { readonly authSetting: Grants }): void; fail?(): void }): void;
  openSetting?(options: { success(result: { readonly authSetting: Grants }): void }): void;
  authorize?(options: { readonly scope: string; success(): void; fail(): void }): void;
  getGameClubData?(options: {
    readonly dataTypeList: readonly object[];
    success(data: SealedData): void;
    fail?(): void;
  }): void;
}

/** The mini-game host that the game runs in. */
export interface MiniGame {
  readonly kind: 'wechat' | 'bytedance' | 'oppo' | 'qq' | 'kuaishou';
  readonly api: HostApi;
}

/** The program around the game in a package of its own, such as an app: its static methods can be called by name. */
export type NativeCall = (className: string, method: string, signature?: string, argument?: unknown) => unknown;
