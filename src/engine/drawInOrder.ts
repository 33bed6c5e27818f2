import type { Container } from 'pixi.js';
import type { Node } from './Node';

/**
 * Draws what is below a node in the order given, whatever the tree says; without one, as the tree does. A node that has
 * come since is drawn with the one it hangs on, and what is masked or filtered as a whole.
 */
export function drawInOrder(top: Node, order: readonly Node[] | undefined): void {
  const { view } = top;
  if (order) view.collectRenderablesSimple = inOrder(top, order);
  else Reflect.deleteProperty(view, 'collectRenderablesSimple');
  // The renderer only asks again when something has come or gone.
  const group = view.parentRenderGroup;
  if (group) group.structureDidChange = true;
}

function inOrder(top: Node, order: readonly Node[]): Container['collectRenderablesSimple'] {
  const apart = new Set(order.map(({ view }) => view));
  return (instructions, renderer, layer) => {
    /** Drawn with all below them, or hidden. */
    const done = new Set<Node>();
    const isBelowDone = ({ parent }: Node): boolean =>
      !parent || (parent !== top && (done.has(parent) || isBelowDone(parent)));
    const own = (view: Container): void => {
      for (const one of view.children) if (!apart.has(one)) one.collectRenderables(instructions, renderer, layer);
    };
    for (const node of order) {
      if (isBelowDone(node)) continue;
      const { view } = node;
      if (view.isSimple && view.globalDisplayStatus === SHOWN) {
        own(view);
      } else {
        done.add(node);
        view.collectRenderables(instructions, renderer, layer);
      }
    }
    own(top.view);
  };
}

/** A container that is visible, and so are all above it. */
const SHOWN = 7;
