import { report } from '../../engine/Errors';
import type { UiComponent } from '../../uikit/UiComponent';
import type { UiObject } from '../../uikit/UiObject';

type Kind = abstract new (...args: never[]) => UiObject;

/** Several children whose names end in a number: `item: slots(ItemCell, 3)` is item0, item1 and item2. */
export interface Slots<K extends Kind> {
  readonly kind: K;
  readonly count: number;
}

/** A child that the component may lack. */
export interface Optional<K extends Kind> {
  readonly kind: K;
  readonly optional: true;
}

type Entry = Kind | Slots<Kind> | Optional<Kind>;

export type Nodes<S extends Readonly<Record<string, Entry>>> = {
  readonly [K in keyof S]: S[K] extends Kind
    ? InstanceType<S[K]>
    : S[K] extends Slots<infer T>
      ? readonly InstanceType<T>[]
      : S[K] extends Optional<infer T>
        ? InstanceType<T> | undefined
        : never;
};

export const slots = <K extends Kind>(kind: K, count: number): Slots<K> => ({ kind, count });
export const optional = <K extends Kind>(kind: K): Optional<K> => ({ kind, optional: true });

const entries = new WeakMap<object, Readonly<Record<string, Entry>>>();

/**
 * Names the children that a class uses, and what they are: `viewNode = nodes({ BtnSun: UiButton })`. They can be read
 * once the component is built.
 */
export function nodes<S extends Readonly<Record<string, Entry>>>(spec: S): Nodes<S> {
  const made = {};
  entries.set(made, spec);
  return made as Nodes<S>;
}

/** What `nodes` was told, for checks of a class against its package. */
export function entriesOf(viewNode: object): Readonly<Record<string, Entry>> {
  return entries.get(viewNode) ?? {};
}

/** Binds named children to a component. A single child is looked up when it is first read, slots are filled at once. */
export function RegNodeInfo<T extends object>(viewNode: T, component: UiComponent): T {
  for (const [name, entry] of Object.entries(entriesOf(viewNode))) {
    if ('count' in entry) {
      const value = Array.from({ length: entry.count }, (_, i) => childOf(component, `${name}${i}`, entry.kind));
      Object.defineProperty(viewNode, name, { value, configurable: true, enumerable: true });
      continue;
    }
    const get = (): UiObject | undefined => {
      const isOptional = 'optional' in entry;
      const value = childOf(component, name, isOptional ? entry.kind : entry, isOptional);
      if (value) Object.defineProperty(viewNode, name, { value, configurable: true, enumerable: true });
      return value;
    };
    Object.defineProperty(viewNode, name, { get, configurable: true, enumerable: true });
  }
  return viewNode;
}

/** What is wrong is told by name, since nothing that the code does with the child afterwards would say it. */
function childOf(component: UiComponent, name: string, kind: Kind, optional = false): UiObject | undefined {
  const child = component.getChild(name);
  if (!child && !optional) report(new Error(`节点缺失请重新导出UI =====${component.url} ${name}`));
  const isKind = child instanceof kind;
  if (child && !isKind) report(new Error(`${component.url}: the child ${name} is not a ${kind.name}`));
  return child;
}
