import type { Texture } from 'pixi.js';
import { LogWxError } from '../../core/log/Debugger';
import { Assets } from '../../engine/assets/Assets';
import { findPicture, UiLoader } from '../../uikit/UiLoader';
import { IconGeterFuncs } from './icons';

/**
 * Every loader of the game's packages: it fetches the picture that it is told to show, and holds it while it shows it.
 * Of several pictures that are asked for one after the other, only the last one appears.
 */
export class EGLoader extends UiLoader {
  static readonly IconGeterFuncs = IconGeterFuncs;

  /** Called when the picture that was asked for last is there. */
  completeCallback: (() => void) | undefined;
  /** What is shown and held now. */
  tex: Texture | undefined;
  private isThere = false;
  private failed = false;

  /** `clearFirst` takes the picture of before away while the new one loads. */
  SetIcon(path: string, onLoaded?: () => void, clearFirst = false): void {
    this.completeCallback = onLoaded;
    const again = path === this.icon;
    if (clearFirst && !again) this.show(undefined);
    if (!again) this.icon = path;
    else if (this.failed) this.load(path);
    // Still on its way, it will call by itself.
    else if (this.isThere) onLoaded?.();
  }

  /** Shows a picture that code has already, such as a player's own; what was asked for before no longer appears. */
  SetTexture(picture: Texture): void {
    this.completeCallback = undefined;
    this.icon = '';
    this.show(picture);
  }

  SetLoadCompleteCallback(onLoaded?: () => void): void {
    this.completeCallback = onLoaded;
  }

  protected override load(path: string): void {
    this.failed = false;
    this.isThere = false;
    const known = findPicture(Assets.I.redirect(path));
    if (known) {
      this.arrived(known);
      return;
    }
    const current = (): boolean => this.icon === path && !this.isDisposed;
    Assets.I.picture(path).then(
      (picture) => {
        if (current() && !this.isThere) this.arrived(picture);
      },
      (error: unknown) => {
        LogWxError('资源下载失败', path, error);
        if (current()) this.failed = true;
      },
    );
  }

  protected override show(picture: Texture | undefined): void {
    const { sheets } = Assets.I;
    if (picture) sheets.hold(picture);
    super.show(picture);
    if (this.tex) sheets.release(this.tex);
    this.tex = picture;
  }

  protected override onDispose(): void {
    this.completeCallback = undefined;
    this.show(undefined);
    super.onDispose();
  }

  private arrived(picture: Texture): void {
    this.isThere = true;
    this.show(picture);
    this.completeCallback?.();
  }
}
