import type { BaseView } from '../../src/ui/view/BaseView';
import { UiComponent } from '../../src/uikit/UiComponent';
import { UiList } from '../../src/uikit/UiList';
import type { UiObject } from '../../src/uikit/UiObject';

export function below(from: UiObject | undefined, path: readonly (string | number)[]): UiObject | undefined {
  return path.reduce((parent, name) => {
    if (parent instanceof UiList && /^\d+$/.test(String(name))) return parent.itemAt(Number(name));
    return parent instanceof UiComponent ? parent.getChild(String(name)) : undefined;
  }, from);
}

/** What a view shows behind a path of names; a number is the entry of a list. */
export const child = (view: BaseView, ...path: (string | number)[]): UiObject | undefined => below(view.view, path);
