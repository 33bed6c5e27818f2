import { Component } from '../../engine/Component';
import { drawInOrder } from '../../engine/drawInOrder';
import type { Node } from '../../engine/Node';
import type { UiComponent } from '../../uikit/UiComponent';
import { UiList } from '../../uikit/UiList';
import { UIEffectShow } from '../effect/UIEffectShow';
import { UISpineShow } from '../effect/UISpineShow';

/**
 * Stands on the container of a long list and draws first all its items' backs, then all their pictures, all their texts
 * and so on: `list.container.add(CocHighPerfList)`. It helps where items show more textures than the renderer takes at
 * once, and only suits items that do not overlap.
 */
export class CocHighPerfList extends Component {
  /** The container whose list draws a node. */
  private static readonly cochp = new WeakMap<Node, Node>();

  /** For items: something was put into one of them. */
  static emit(node: Node): void {
    CocHighPerfList.cochp.get(node)?.get(CocHighPerfList)?.rebuild();
  }

  /** What is below the node, as it is drawn. */
  children2: readonly Node[] = [];
  private _comps: readonly UiComponent[] | undefined;
  private list: UiList | undefined;
  private waits = false;

  override onEnable(): void {
    const holder = this.node.parent?.holder;
    this.list = holder instanceof UiList ? holder : undefined;
    this.list?.events.on('dataSet', () => this.rebuild(), this);
    this.node.on('childAdded', this.later, this);
    this.node.on('childRemoved', this.later, this);
    this.rebuild();
  }

  override onDisable(): void {
    this.list?.events.offOwner(this);
    this.node.offOwner(this);
    this.show([]);
    drawInOrder(this.node, undefined);
  }

  /** Takes what is in these components in place of the node's children. */
  setComp(comps: readonly UiComponent[]): void {
    this._comps = comps;
    this.rebuild();
  }

  /** A list that is filled gets one item after the other. */
  private later(): void {
    if (this.waits) return;
    this.waits = true;
    this.after(0, () => this.rebuild());
  }

  private rebuild(): void {
    this.waits = false;
    if (!this.running) return;
    const roots = new Set(this._comps?.map(({ container }) => container) ?? this.node.children);
    const around: Node[] = [];
    const groups: Node[][] = [];
    const visit = (node: Node, place: number): number => {
      const isListed = !isContainer(node);
      if (isListed) (groups[place] ??= []).push(node);
      return node.drawnChildren.reduce((next, child) => visit(child, next), isListed ? place + 1 : place);
    };
    const search = (node: Node): void => {
      if (roots.has(node)) {
        visit(node, 0);
        return;
      }
      around.push(node);
      node.drawnChildren.forEach(search);
    };
    this.node.drawnChildren.forEach(search);
    this.show([...around, ...groups.flat()]);
    drawInOrder(this.node, this.children2);
  }

  private show(nodes: readonly Node[]): void {
    const { cochp } = CocHighPerfList;
    for (const node of this.children2) {
      cochp.delete(node);
      node.offOwner(this);
    }
    this.children2 = nodes;
    for (const node of nodes) {
      cochp.set(node, this.node);
      // These get what they show later.
      const { holder } = node;
      if (holder instanceof UIEffectShow || holder instanceof UISpineShow) node.once('childAdded', this.later, this);
    }
  }
}

/** The part of a list that moves. */
function isContainer(node: Node): boolean {
  const holder = node.parent?.holder;
  return holder instanceof UiList && holder.container === node;
}
