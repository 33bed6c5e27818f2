import type { ComponentDef, ElementDef, PackageFile } from './PackageFile';
import type { UiComponent } from './UiComponent';
import type { UiObject } from './UiObject';

/**
 * What makes objects from package data. A component makes its children with it, and some children are components: the
 * table in `kinds.ts` stands behind this, so that no file needs another one that needs it.
 */
export interface Makers {
  element(def: ElementDef, of: PackageFile): UiObject;
  component(def: ComponentDef, of: PackageFile, name: string): UiComponent;
}

let current: Makers | undefined;

export function setMakers(value: Makers): void {
  current = value;
}

export function makers(): Makers {
  if (!current) throw new Error('The kinds of UI objects are not loaded: import uikit/kinds first.');
  return current;
}
