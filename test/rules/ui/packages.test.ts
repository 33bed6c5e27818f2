/*
 * Compares what the classes of views, items and tab pages name in viewNode with the elements that
 * their components really have. Faults are gathered as lines of text and compared with an empty
 * list at the end, so one run tells all of them. The classes bound to a component for the whole
 * game come first, then each registered view, once its package is loaded.
 */
import { expect, test } from 'vitest';
import { ResManager } from '../../../src/ui/res/ResManager';
import { entriesOf } from '../../../src/ui/view/nodes';
import type { ExtendsCfg } from '../../../src/ui/view/ViewCfg';
import { ViewRegistry } from '../../../src/ui/view/ViewRegistry';
import { classFor } from '../../../src/uikit/kinds';
import { makers } from '../../../src/uikit/makers';
import type { ElementDef, PackageFile } from '../../../src/uikit/PackageFile';
import { UiPackages } from '../../../src/uikit/UiPackages';
import { newClient } from '../../support/client';

type Kind = abstract new (...args: never[]) => object;

/**
 * The class that an element would get in the game. For a used component it is looked up; for
 * anything else, or a component that is not found, the element is made and asked for its
 * constructor.
 */
function kindOf(def: ElementDef, of: PackageFile): Kind {
  const used = def.is === 'use' ? UiPackages.I.find(def.src, of) : undefined;
  return used ? classFor(used.def, used.of, used.name) : (makers().element(def, of).constructor as Kind);
}

/** What a class names that its component lacks, or has as something else. */
function faultsOf(owner: object, url: string): string[] {
  const component = UiPackages.I.find(url);
  if (!component) return [`${owner.constructor.name}: there is no component ${url}`];
  const viewNode: unknown = Reflect.get(owner, 'viewNode');
  const wanted = Object.entries(viewNode instanceof Object ? entriesOf(viewNode) : {}).flatMap(([name, entry]) => {
    // An entry with a count stands for numbered children: the name Star with count 3 asks for
    // Star0, Star1 and Star2.
    if ('count' in entry) return Array.from({ length: entry.count }, (_, i) => ({ name: name + i, kind: entry.kind }));
    return 'optional' in entry ? [{ name, kind: entry.kind, optional: true }] : [{ name, kind: entry }];
  });
  // What is left in rest has the key optional only for optional entries; those may be absent, but
  // if present they must still fit.
  return wanted.flatMap(({ name, kind, ...rest }) => {
    const def = component.def.elements.find((one) => one.name === name);
    if (!def) return 'optional' in rest ? [] : [`${owner.constructor.name}: ${url} has no child ${name}`];
    const found = kindOf(def, component.of);
    // A subclass of the wanted class is as good as the class itself.
    const fits = found === kind || found.prototype instanceof kind;
    return fits ? [] : [`${owner.constructor.name}: ${url}/${name} is a ${found.name}, not a ${kind.name}`];
  });
}

const faultsOfItems = (packageName: string, extendsCfg: readonly ExtendsCfg[]): string[] =>
  extendsCfg.flatMap(({ ResName, ExtendsClass }) => faultsOf(new ExtendsClass(), `${packageName}/${ResName}`));

test('every view finds in its package what it names', async () => {
  await newClient();
  const faults = [...UiPackages.I.bindings].flatMap(([url, type]) => faultsOf(new type(), url));
  for (const key of ViewRegistry.Inst().keys) {
    const record = ViewRegistry.Inst().find(key);
    if (!record) continue;
    const view = new record.viewClass(record);
    const { UIPackName, ViewName } = view.ViewRegCfg();
    try {
      await ResManager.Inst().LoadPackage(UIPackName);
    } catch {
      faults.push(`${key}: there is no package ${UIPackName}`);
      // Without the package every child would be reported as well, so the one line about the
      // package has to do.
      continue;
    }
    view.ResetExtension();
    faults.push(...faultsOf(view, `${UIPackName}/${ViewName}`), ...faultsOfItems(UIPackName, view.extendsCfg));
    // A view without a board has no pages. The pages take their components from the package of
    // their view.
    for (const { panel, viewName } of view.BoardCfg()?.TabberCfg ?? []) {
      const made = new panel();
      made.InitExtends(UIPackName);
      faults.push(...faultsOf(made, `${UIPackName}/${viewName}`), ...faultsOfItems(UIPackName, made.extendsCfg));
    }
  }
  expect(faults).toEqual([]);
});
