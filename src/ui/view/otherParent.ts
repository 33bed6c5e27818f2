import { Singleton } from '../../core/base/Singleton';
import type { UiComponent } from '../../uikit/UiComponent';
import type { UiObject } from '../../uikit/UiObject';

type Class = abstract new (...args: never[]) => object;

interface Entry {
  readonly comp: UiObject;
  readonly data: { readonly parent: UiComponent | undefined; readonly index: number }[];
}

class Known extends Singleton {
  readonly _regList = new Map<string, Entry>();
}

/** Makes a component known under a class's name, so that others can borrow it. */
export function registComp(type: Class, comp: UiObject): void {
  Known.Inst()._regList.set(type.name, { comp, data: [] });
}

/** Moves the component to another parent until `returnParent`; 0 or no index puts it on top there. */
export function registParent(type: Class, parent: UiComponent, index?: number): void {
  const entry = Known.Inst()._regList.get(type.name);
  if (!entry) return;
  const { comp, data } = entry;
  data.push({ parent: comp.parent, index: comp.parent?.getChildIndex(comp) ?? 0 });
  parent.addChild(comp, index || undefined);
}

export function returnParent(type: Class): void {
  const entry = Known.Inst()._regList.get(type.name);
  const last = entry?.data.pop();
  if (entry) last?.parent?.addChild(entry.comp, last.index || undefined);
}
