import type { Kids, Source, UiNode } from './node';

// eslint-disable-next-line typescript/no-namespace -- the compiler looks for the types of JSX under this name
export namespace JSX {
  export type Element = UiNode;
  export interface ElementChildrenAttribute {
    children: unknown;
  }
  export type IntrinsicElements = Record<never, never>;
}

export const Fragment = (props: { children?: Kids }): UiNode => ({ tag: 'many', props });

/** Elements are plain data: a function is called at once, and what it answers stands in its place. */
export function jsx<P>(make: (props: P) => UiNode, props: P): UiNode {
  return make(props);
}
export const jsxs = jsx;

/** The same with the place in the source, which the package compiler names in its messages. */
export function jsxDEV<P>(
  make: (props: P) => UiNode,
  props: P,
  _key: unknown,
  _many: boolean,
  source?: { fileName: string; lineNumber: number },
): UiNode {
  const node = make(props);
  const at: Source | undefined = source && { file: source.fileName, line: source.lineNumber };
  return at ? { ...node, at } : node;
}
