import type { EGLoader } from '../res/EGLoader';
import type { BaseView } from './BaseView';

/**
 * For `DoOpenWaitHandle`: the view shows itself once the picture is there. The loader follows the screen's size by its
 * place in the package (`Backdrop`).
 */
export function loadBackground(view: BaseView, loader: EGLoader, path: string): void {
  const wait = view.createWaitHandle('loadBG');
  view.AddWaitHandle(wait);
  loader.SetIcon(path, () => {
    view.refreshBgSize(loader);
    wait.complete = true;
  });
}
