import { Graphics } from 'pixi.js';
import type { Vec } from '../engine/geometry';
import type { Node } from '../engine/Node';
import { AutoPlay } from './AutoPlay';
import { Controller } from './Controller';
import { makers } from './makers';
import type { ComponentDef, ElementDef, PackageFile } from './PackageFile';
import { shiftOf } from './pins';
import { Transition } from './Transition';
import { UiGroup } from './UiGroup';
import { UiObject } from './UiObject';

/** An object with children, built from a package's component. Classes bound to a component derive from this. */
export class UiComponent extends UiObject {
  /** "Package/Component" that the object was made from; empty for one made by code. */
  url = '';
  readonly children: UiObject[] = [];
  readonly controllers: Controller[] = [];
  private readonly moves = new Map<string, Transition>();
  private pages: Record<string, number> | undefined;
  private isOpaque = false;
  private edges: Graphics | undefined;

  /** Where the children's nodes stand: the object's own node, or the part of a list that moves. */
  get container(): Node {
    return this.node;
  }

  // Children

  /** A direct child by its name. */
  getChild(name: string): UiObject | undefined {
    return this.children.find((one) => one.name === name);
  }

  get numChildren(): number {
    return this.children.length;
  }

  byId(id: string): UiObject | undefined {
    return id === '' ? this : this.children.find((one) => one.id === id);
  }

  addChild<T extends UiObject>(child: T, at = this.children.length): T {
    child.removeFromParent();
    const index = Math.max(0, Math.min(at, this.children.length));
    const next = this.children[index];
    this.children.splice(index, 0, child);
    child.parent = this;
    const { x, y } = child;
    child.group = undefined;
    // Behind the last child the node goes to the end, over engine nodes that code has hung there.
    const place = next ? this.topNode(next).index : this.container.children.length;
    this.container.addChild(child.node, place);
    child.setPosition(x, y);
    return child;
  }

  removeChild(child: UiObject): void {
    const at = this.children.indexOf(child);
    if (at < 0) return;
    this.children.splice(at, 1);
    const group = child.group;
    if (group) group.members.splice(group.members.indexOf(child), 1);
    const { x, y } = child;
    child.group = undefined;
    child.parent = undefined;
    child.node.remove();
    child.setPosition(x, y);
  }

  getChildIndex(child: UiObject): number {
    return this.children.indexOf(child);
  }

  removeChildren(dispose = false): void {
    for (const one of [...this.children]) {
      if (dispose) one.dispose();
      else this.removeChild(one);
    }
  }

  // Controllers and transitions

  getController(name: string): Controller | undefined {
    return this.controllers.find((one) => one.name === name);
  }

  /** The page of a controller, -1 if there is none of that name. */
  getPage(controller: string): number {
    return this.getController(controller)?.selectedIndex ?? -1;
  }

  setPage(controller: string, page: number): void {
    const found = this.getController(controller);
    if (found) found.selectedIndex = page;
  }

  getTransition(name: string): Transition | undefined {
    return this.moves.get(name);
  }

  // Building

  /** Builds the children; afterwards the bound class's `onConstruct` may reach them. */
  construct(def: ComponentDef, of: PackageFile, name: string): void {
    this.url = `${of.name}/${name}`;
    this.setSize(def.w, def.h);
    if (def.pivot) this.setPivot(def.pivot[0], def.pivot[1], def.anchor);
    if (def.data !== undefined) this.customData = def.data;
    this.opaque = def.opaque ?? false;
    if (def.touch === false) this.touchable = false;
    this.build(def.elements, of);
    for (const one of def.controllers ?? []) this.controllers.push(new Controller(one, this));
    for (const one of this.controllers) one.selectedIndex = this.firstPage(def, one.name);
    for (const [key, one] of Object.entries(def.transitions ?? {})) this.moves.set(key, new Transition(one, this, key));
    const auto = [...this.moves.values()].filter((one) => one.auto);
    if (auto.length > 0) this.node.add(AutoPlay, { transitions: auto });
    if (def.clip) this.clipped = true;
    if (def.mask) this.maskWith(def.mask.child, def.mask.inverted ?? false);
    this.onBuilt(def);
    this.onConstruct();
  }

  override setup(def: ElementDef): void {
    super.setup(def);
    if (def.is !== 'use') return;
    if (def.title !== undefined) this.text = def.title;
    for (const [name, text] of Object.entries(def.texts ?? {})) {
      const child = this.getChild(name);
      if (child) child.text = text;
    }
    if (def.icon !== undefined) this.icon = def.icon;
    this.pages = def.pages;
    for (const [name, page] of Object.entries(this.pages ?? {})) this.setPage(name, page);
  }

  override get text(): string {
    return this.getChild('title')?.text ?? '';
  }

  override set text(value: string) {
    const title = this.getChild('title');
    if (title) title.text = value;
  }

  override get icon(): string {
    return this.getChild('icon')?.icon ?? '';
  }

  override set icon(value: string) {
    const icon = this.getChild('icon');
    if (icon) icon.icon = value;
  }

  override get color(): number {
    return this.getChild('title')?.color ?? 0xffffff;
  }

  override set color(value: number) {
    const title = this.getChild('title');
    if (title) title.color = value;
  }

  /** Cuts off, and takes no touches for, what reaches over the edges. */
  get clipped(): boolean {
    return this.edges !== undefined;
  }

  set clipped(value: boolean) {
    if (value === this.clipped) return;
    if (value) {
      this.edges = new Graphics();
      this.node.view.addChild(this.edges);
      this.node.view.mask = this.edges;
    } else {
      this.node.view.mask = null;
      this.edges?.destroy();
      this.edges = undefined;
    }
    this.refreshClip();
  }

  /** Takes the touches that none of the children takes, so that nothing below gets them. */
  get opaque(): boolean {
    return this.isOpaque;
  }

  set opaque(value: boolean) {
    this.isOpaque = value;
    this.refreshTouch();
  }

  /** For bound classes: the children are there. */
  protected onConstruct(): void {}

  /** For the kit's own kinds, before `onConstruct`. */
  protected onBuilt(_def: ComponentDef): void {}

  protected override get solid(): boolean {
    return this.isOpaque || super.solid;
  }

  protected override onResize(dw: number, dh: number): void {
    // Of members, the place before counts: their group, which comes first, has taken them along.
    const places = this.children.map(({ x, y }) => ({ x, y }));
    this.children.forEach((one, at) => {
      if (!one.pin && !one.group) return;
      const moved = follow(one, places[at] ?? one, dw, dh);
      for (const move of this.moves.values()) move.carry(one.id, moved);
    });
    this.refreshClip();
  }

  protected override onDispose(): void {
    for (const one of this.moves.values()) one.stop(false, false);
    // Members stand behind their group, whose node holds theirs.
    for (const one of [...this.children].reverse()) one.dispose();
  }

  private build(defs: readonly ElementDef[], of: PackageFile): void {
    const groups = new Map<string, UiGroup>();
    const makes = makers();
    const made = defs.map((def) => {
      const one = makes.element(def, of);
      one.parent = this;
      this.children.push(one);
      if (one instanceof UiGroup && def.name) groups.set(def.name, one);
      return one;
    });
    defs.forEach((def, i) => {
      const one = made[i] as UiObject;
      one.setup(def);
      this.container.addChild(one.node);
    });
    // Inner groups stand behind their outer ones in the file, so members keep their order of drawing.
    defs.forEach((def, i) => {
      if (def.group) groups.get(def.group)?.take(made[i] as UiObject);
    });
  }

  private firstPage(def: ComponentDef, name: string): number {
    return def.controllers?.find((one) => one.name === name)?.selected ?? 0;
  }

  /** A member of a group is drawn where the outermost group is. */
  private topNode(child: UiObject): Node {
    let at = child;
    while (at.group) at = at.group;
    return at.node;
  }

  private maskWith(name: string, inverted: boolean): void {
    const shape = this.getChild(name);
    if (shape) this.node.view.setMask({ mask: shape.node.view, inverse: inverted });
  }

  private refreshClip(): void {
    const edges = this.edges;
    if (!edges) {
      this.node.clip = undefined;
      return;
    }
    edges.clear().rect(0, 0, this.width, this.height).fill(0xffffff);
    this.node.clip = { x: 0, y: 0 - this.height, width: this.width, height: this.height };
  }
}

/** Keeps a child's distance to the edges it is pinned to; answers how far that has moved it. */
function follow(child: UiObject, from: Readonly<Vec>, dw: number, dh: number): Readonly<Vec> {
  const { x, y } = child.pin ?? {};
  if (x === 'both' || y === 'both')
    child.setSize(child.width + (x === 'both' ? dw : 0), child.height + (y === 'both' ? dh : 0));
  const mx = shiftOf(x, dw);
  const my = shiftOf(y, dh);
  if (child.x !== from.x + mx || child.y !== from.y + my) child.setPosition(from.x + mx, from.y + my);
  return { x: mx, y: my };
}
