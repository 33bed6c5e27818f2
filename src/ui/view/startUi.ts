/*
 * Prepares the UI's shared services, then loads language and figures, and after them the packages
 * of the first screens. A failed load leads to `packageFailed`, and the returned promise stays
 * pending until a retry succeeds. The remaining packages go through the same loader by a separate
 * call.
 */
import { InputManager } from '../../core/base/InputManager';
import { CfgManager } from '../../core/config/CfgManager';
import { ConstValue } from '../../core/enums/ConstValue';
import { LogWxError } from '../../core/log/Debugger';
import { Outside } from '../../core/model/Outside';
import { ENUM_OBJ } from '../../core/pool/ObjectPool';
import { LH } from '../../core/text/LH';
import { Tweens } from '../../engine/Tween';
import '../../uikit/kinds';
import { loadLanguage } from '../../uikit/loadUi';
import type { Lang } from '../../uikit/PackageFile';
import { UiPackages } from '../../uikit/UiPackages';
import { UiRoot } from '../../uikit/UiRoot';
import { AudioManager } from '../audio/AudioManager';
import { loadFigures } from '../effect/loadFigures';
import { EGLoader } from '../res/EGLoader';
import { ResManager } from '../res/ResManager';
import { ResPath } from '../res/ResPath';
import { bindWidgets } from './extensions';
import { packageFailed } from './packageFailed';

/** By the language's type. */
const LANGS: readonly Lang[] = ['sc', 'tc', 'en'];

/** Fonts, texts, figures and the packages of the first screens. There is no end to it when the game cannot begin. */
export async function startUi(): Promise<void> {
  const root = UiRoot.I;
  // A retry runs this whole function again, so the check keeps a second InputManager off the root.
  if (!root.node.get(InputManager)) root.node.add(InputManager);
  Tweens.I.onError = (error) => {
    console.error(error);
    LogWxError('UI Tweener报错', error instanceof Error ? (error.stack ?? error) : error);
  };
  UiPackages.I.loaderClass = EGLoader;
  // From here on buttons click.
  AudioManager.Inst();
  Outside.Inst().LoadAvatar = (address) =>
    ResManager.Inst().outside(ENUM_OBJ.AVATAR_WX, address && ResPath.WxAvatar(address));
  CfgManager.Inst().onStartTableFailed = packageFailed;
  const texts = LH.LangPath();
  try {
    // A missing type counts as 0 and one outside the list falls back to 'sc': 1 gives 'tc', 7
    // gives 'sc'.
    await Promise.all([loadLanguage(LANGS[LH.LangType ?? 0] ?? 'sc', texts), loadFigures()]);
  } catch (error) {
    // `done` takes over the promise of the new attempt, so the caller's await ends only when that
    // one does. If the dialog offers a restart instead, `done` is not called.
    return new Promise((done) => packageFailed(texts, error, () => done(startUi())));
  }
  return loadAll(ConstValue.FirstShowPoolPackNames);
}

export function loadCommonPackages(): Promise<void> {
  return loadAll(ConstValue.PoolPackNames);
}

async function loadAll(names: readonly string[]): Promise<void> {
  const manager = ResManager.Inst();
  // Rejections become values, so all loads settle before anything is asked, and several failures
  // bring up one dialog. The one named is the first in the order of `names`, not in time.
  const failed = await Promise.all(
    names.map((name) =>
      manager.LoadPackage(name).then(
        () => undefined,
        (error: unknown) => ({ name, error }),
      ),
    ),
  );
  const first = failed.find((one) => one !== undefined);
  // The retry asks for the full list again, and widgets are bound only once a pass has no failure.
  if (first) return new Promise((done) => packageFailed(first.name, first.error, () => done(loadAll(names))));
  return bindWidgets();
}
