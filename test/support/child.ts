import type { BaseView } from '../../src/ui/view/BaseView';
import { UiComponent } from '../../src/uikit/UiComponent';
import { UiList } from '../../src/uikit/UiList';
import type { UiObject } from '../../src/uikit/UiObject';

function below(from: UiObject | undefined, path: readonly (string | number)[]): UiObject | undefined {
  return path.reduce((parent, name) => {
    if (parent instanceof UiList) return parent.itemAt(Number(name));
    return parent instanceof UiComponent ? parent.getChild(String(name)) : undefined;
  }, from);
}

/** What a view shows behind a path of names; a number is the entry of a list. */
export const child = (view: BaseView, ...path: (string | number)[]): UiObject | undefined => below(view.view, path);

/** The same in the panel that a window with tabs shows; panels have no names. */
export function inPanel(game: Pick<Client, 'views'>, name: ViewName, path: string): UiObject {
  const panel = game.views.getView(name)?.view.children.find((one) => one instanceof UiComponent && !one.name && one.visible && one.getChild(path.split('/')[0] ?? ''));
  const found = below(panel, path.split('/'));
  if (!found) throw new Error(`No panel of ${name} shows ${path}`);
  return found;
}
