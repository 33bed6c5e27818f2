import type { Texture } from 'pixi.js';
import { CommonEvent } from '../../core/base/CommonEvent';
import { EventCtrl } from '../../core/base/EventCtrl';
import { Singleton } from '../../core/base/Singleton';
import { LogWxError } from '../../core/log/Debugger';
import { type ENUM_OBJ, ObjectPool } from '../../core/pool/ObjectPool';
import { Assets, type AssetKinds } from '../../engine/assets/Assets';
import { loadPackage } from '../../uikit/loadUi';
import { UiPackages } from '../../uikit/UiPackages';

/** What a path without a kind may stand for. */
export type Asset = AssetKinds[keyof AssetKinds];
type Loaded<T> = (error: Error | undefined, asset?: T) => void;

/** A picture's own path, for callers that ask for the frame in it. */
const FRAME = '/spriteFrame';

/** Loads by path what screens need, and knows which UI packages are there. */
export class ResManager extends Singleton {
  private readonly _map_uiPackage = new Map<string, boolean>();
  private readonly _map_uiPackageLoading = new Map<string, boolean>();
  private readonly coming = new Map<string, Promise<void>>();

  constructor() {
    super();
    EventCtrl.Inst().on(CommonEvent.UI_PACKAGE, (name) => {
      this.onRemovePackage(name);
      UiPackages.I.remove(name);
    });
  }

  /** What a path stands for decides what arrives: a table, a picture, a text and so on. The caller holds pictures. */
  Load(path: string, callback?: Loaded<Asset>): void {
    const own = path.endsWith(FRAME) ? path.slice(0, -FRAME.length) : path;
    const kind = own === path ? (Assets.I.kindOf(path) ?? 'json') : 'picture';
    this.fetch(path, Assets.I.load(own, kind), callback);
  }

  LoadSpriteFrame(path: string, callback?: Loaded<Texture>): void {
    this.fetch(path, Assets.I.picture(path), callback);
  }

  /** A picture from outside, such as a player's portrait. Whoever asks keeps what was there when none comes. */
  LoadOutSprite(key: ENUM_OBJ, url: string, callback: (picture: Texture) => void): void {
    void this.outside(key, url).then((picture) => picture && callback(picture));
  }

  /** The same for callers that want to know when there is none. */
  async outside(key: ENUM_OBJ, url: string): Promise<Texture | undefined> {
    // Other players' addresses come this way.
    if (!/^https?:\/\//i.test(url)) return undefined;
    try {
      const picture = await Assets.I.remotePicture(url);
      return ObjectPool.GetObjByCCPool(key, () => picture);
    } catch {
      return undefined;
    }
  }

  // UI packages

  /** Each package is asked for once, however many views wait for it. */
  LoadPackage(name: string): Promise<void> {
    if (this.hasPackage(name)) return Promise.resolve();
    const there = this.coming.get(name);
    if (there) return there;
    this.addLoading(name);
    const coming = loadPackage(name)
      .then(() => this.onLoadPackage(name))
      .finally(() => {
        this.removeLoading(name);
        this.coming.delete(name);
      });
    this.coming.set(name, coming);
    return coming;
  }

  hasPackage(name: string): boolean {
    return this._map_uiPackage.get(name) ?? false;
  }

  hasLoading(name: string): boolean {
    return this._map_uiPackageLoading.get(name) ?? false;
  }

  addLoading(name: string): void {
    this._map_uiPackageLoading.set(name, true);
  }

  removeLoading(name: string): void {
    this._map_uiPackageLoading.set(name, false);
  }

  onLoadPackage(name: string): void {
    this.removeLoading(name);
    if (!this._map_uiPackage.has(name)) EventCtrl.Inst().emit(CommonEvent.UI_PACKAGE_ONLOAD, name);
    this._map_uiPackage.set(name, true);
  }

  onRemovePackage(name: string): void {
    this._map_uiPackage.delete(name);
  }

  private fetch<T extends Asset>(path: string, coming: Promise<T>, callback: Loaded<T> | undefined): void {
    coming.then(
      (asset) => {
        if (callback && isPicture(asset)) Assets.I.sheets.hold(asset);
        callback?.(undefined, asset);
      },
      (error: unknown) => {
        LogWxError('资源下载失败', path, error);
        callback?.(error instanceof Error ? error : new Error(String(error)));
      },
    );
  }
}

const isPicture = (asset: unknown): asset is Texture => asset instanceof Object && 'source' in asset;
