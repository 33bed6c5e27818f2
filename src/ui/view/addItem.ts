import { UiComponent } from '../../uikit/UiComponent';
import { UiPackages } from '../../uikit/UiPackages';

/** Makes an object of a component, "Package/Component", that a class is bound to, and puts it on top in `parent`. */
export function addItem<T extends UiComponent>(parent: UiComponent, url: string, kind: new () => T): T {
  const made = UiPackages.I.create(url);
  if (!(made instanceof kind)) throw new Error(`${url} is not a ${kind.name}`);
  return parent.addChild(made);
}
