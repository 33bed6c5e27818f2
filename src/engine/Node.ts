import { Container } from 'pixi.js';
import { Life, type Component } from './Component';
import { Emitter } from './Emitter';
import { applyInverse, applyMatrix, matrix, type Matrix, type Rect, type Vec } from './geometry';
import type { Touch } from './Input';
import { Running } from './Running';

export interface NodeEvents {
  childAdded: [child: Node];
  childRemoved: [child: Node];
  parentChanged: [];
  sizeChanged: [];
  activeChanged: [];
  destroyed: [];
  touchStart: [touch: Touch];
  touchMove: [touch: Touch];
  touchEnd: [touch: Touch];
  touchCancel: [touch: Touch];
  wheel: [touch: Touch, amount: number];
}

/** How a node takes touches: not at all with all below it; only what is below it; or its own rectangle as well. */
export type TouchMode = 'none' | 'children' | 'self';

// An abstract constructor type, so that abstract bases can be looked for, too.
// eslint-disable-next-line typescript/no-explicit-any
type ComponentType<T extends Component> = abstract new (...args: never[]) => T;

const RADIAN = Math.PI / 180;
const m1 = matrix();

/**
 * A place in the one tree that holds everything on the screen. x goes right and y goes up, from the parent's position.
 * It owns a container of the renderer, whose y goes down, and keeps no copy of what that container knows.
 */
export class Node {
  name: string;
  readonly view: Container;
  /** For code that finds its own object from a node, such as the UI kit. */
  holder: unknown;
  touch: TouchMode = 'children';
  /** Waits for taps: however small it is, a finger reaches it. */
  taps = false;
  /** Taps on it and below it cost nothing: they count however hastily they come. */
  harmless = false;
  /** Taps on it only close something: after each other, they count however hastily they come. */
  leadsOut = false;
  /** Takes a local point in place of the rectangle. */
  hitTest: ((x: number, y: number) => boolean) | undefined;

  private up: Node | undefined;
  private readonly kids: Node[] = [];
  private parts: Component[] | undefined;
  private events: Emitter<NodeEvents> | undefined;
  private w = 0;
  private h = 0;
  private ax = 0.5;
  private ay = 0.5;
  private isActive = true;
  private inScene = false;
  private isRoot = false;
  private gone = false;
  private drawOrder = 0;
  private drawn: Container | undefined;
  private clipped: Rect | undefined;
  /** Some child has a draw order of its own, so the renderer's list is not simply ours. */
  private ordered = false;

  constructor(name = '', view: Container = new Container()) {
    this.name = name;
    this.view = view;
  }

  // Place

  get x(): number {
    return this.view.position.x;
  }

  set x(value: number) {
    this.view.position.x = value;
  }

  get y(): number {
    return 0 - this.view.position.y;
  }

  set y(value: number) {
    this.view.position.y = 0 - value;
  }

  setPosition(x: number, y: number): void {
    this.view.position.set(x, 0 - y);
  }

  /** Degrees, counter-clockwise; 0 looks up. */
  get angle(): number {
    return 0 - this.view.rotation / RADIAN;
  }

  set angle(value: number) {
    this.view.rotation = 0 - value * RADIAN;
  }

  get scaleX(): number {
    return this.view.scale.x;
  }

  set scaleX(value: number) {
    this.view.scale.x = value;
  }

  get scaleY(): number {
    return this.view.scale.y;
  }

  set scaleY(value: number) {
    this.view.scale.y = value;
  }

  setScale(x: number, y = x): void {
    this.view.scale.set(x, y);
  }

  get alpha(): number {
    return this.view.alpha;
  }

  set alpha(value: number) {
    this.view.alpha = value;
  }

  // Size

  get width(): number {
    return this.w;
  }

  set width(value: number) {
    this.setSize(value, this.h);
  }

  get height(): number {
    return this.h;
  }

  set height(value: number) {
    this.setSize(this.w, value);
  }

  get anchorX(): number {
    return this.ax;
  }

  get anchorY(): number {
    return this.ay;
  }

  setSize(width: number, height: number): void {
    if (width === this.w && height === this.h) return;
    this.w = width;
    this.h = height;
    this.events?.emit('sizeChanged');
  }

  /** Which point of the rectangle stands on the position: (0, 0) is its bottom left corner. */
  setAnchor(x: number, y: number): void {
    this.ax = x;
    this.ay = y;
  }

  /** The node's rectangle in its own space. */
  rect<T extends Rect>(out: T): T {
    out.x = 0 - this.w * this.ax;
    out.y = 0 - this.h * this.ay;
    out.width = this.w;
    out.height = this.h;
    return out;
  }

  // World

  /** The map from this node's space to the world's, whose origin is the screen's bottom left corner. */
  worldMatrix<T extends Matrix>(out: T): T {
    this.view.updateLocalTransform();
    const own = this.view.localTransform;
    // Rounded to single precision: the sines behind it differ between browsers in their last digit.
    out.a = Math.fround(own.a);
    out.b = 0 - Math.fround(own.b);
    out.c = 0 - Math.fround(own.c);
    out.d = Math.fround(own.d);
    out.tx = own.tx;
    out.ty = 0 - own.ty;
    for (let up = this.up; up && !up.isRoot; up = up.up) {
      up.view.updateLocalTransform();
      const t = up.view.localTransform;
      const ta = Math.fround(t.a);
      const tb = 0 - Math.fround(t.b);
      const tc = 0 - Math.fround(t.c);
      const td = Math.fround(t.d);
      const { a, b, c, d, tx, ty } = out;
      out.a = ta * a + tc * b;
      out.b = tb * a + td * b;
      out.c = ta * c + tc * d;
      out.d = tb * c + td * d;
      out.tx = ta * tx + tc * ty + t.tx;
      out.ty = tb * tx + td * ty - t.ty;
    }
    return out;
  }

  toWorld<T extends Vec>(x: number, y: number, out: T): T {
    return applyMatrix(this.worldMatrix(m1), x, y, out);
  }

  fromWorld<T extends Vec>(x: number, y: number, out: T): T {
    return applyInverse(this.worldMatrix(m1), x, y, out);
  }

  get worldX(): number {
    return this.worldMatrix(m1).tx;
  }

  get worldY(): number {
    return this.worldMatrix(m1).ty;
  }

  setWorldPosition(x: number, y: number): void {
    const at = { x, y };
    if (this.up && !this.up.isRoot) this.up.fromWorld(x, y, at);
    this.setPosition(at.x, at.y);
  }

  // Tree

  get parent(): Node | undefined {
    return this.up;
  }

  set parent(value: Node | undefined) {
    if (value) value.addChild(this);
    else this.remove();
  }

  get children(): readonly Node[] {
    return this.kids;
  }

  /** Puts a node last among the children, or at an index; it leaves its old parent. */
  addChild<T extends Node>(child: T, at = this.kids.length): T {
    if (child.up === this) {
      child.index = at;
      return child;
    }
    if (child.gone) throw new Error(`The node "${child.name}" is destroyed.`);
    for (let up: Node | undefined = this; up; up = up.up) {
      if (up === (child as Node)) throw new Error(`The node "${child.name}" cannot stand below itself.`);
    }
    const before = child.up;
    before?.drop(child);
    const index = Math.max(0, Math.min(at, this.kids.length));
    this.kids.splice(index, 0, child);
    child.up = this;
    if (child.drawOrder !== 0) this.ordered = true;
    this.place(child, index);
    child.refreshScene();
    before?.events?.emit('childRemoved', child);
    this.events?.emit('childAdded', child);
    child.events?.emit('parentChanged');
    return child;
  }

  /** Moves a node here without moving it on the screen. */
  adopt(child: Node): void {
    const x = child.worldX;
    const y = child.worldY;
    this.addChild(child);
    child.setWorldPosition(x, y);
  }

  /** Leaves the parent, and the scene with it; the node lives on. */
  remove(): void {
    const parent = this.up;
    if (!parent) return;
    parent.drop(this);
    this.refreshScene();
    parent.events?.emit('childRemoved', this);
    this.events?.emit('parentChanged');
  }

  /** The place among the siblings. */
  get index(): number {
    return this.up ? this.up.kids.indexOf(this) : 0;
  }

  set index(value: number) {
    const parent = this.up;
    if (!parent) return;
    const now = parent.kids.indexOf(this);
    const next = Math.max(0, Math.min(value, parent.kids.length - 1));
    if (now === next) return;
    parent.kids.splice(now, 1);
    parent.kids.splice(next, 0, this);
    parent.place(this, next);
  }

  child(name: string): Node | undefined {
    return this.kids.find((one) => one.name === name);
  }

  /** Finds a node by its path of names below this one: "Root/HeroRoot". */
  find(path: string): Node | undefined {
    let at: Node | undefined = this;
    for (const name of path.split('/')) at = at?.child(name);
    return at;
  }

  /** Calls `fn` for this node and all below it. */
  walk(fn: (node: Node) => void): void {
    fn(this);
    for (const one of this.kids) one.walk(fn);
  }

  // Drawing

  /** A picture, text or mesh of the renderer that the node shows below its children. */
  get content(): Container | undefined {
    return this.drawn;
  }

  set content(value: Container | undefined) {
    if (this.drawn === value) return;
    if (this.drawn) this.view.removeChild(this.drawn);
    this.drawn = value;
    if (value) this.view.addChildAt(value, 0);
  }

  /** Siblings are drawn by their order, then by their place. */
  get order(): number {
    return this.drawOrder;
  }

  set order(value: number) {
    if (value === this.drawOrder) return;
    this.drawOrder = value;
    const parent = this.up;
    if (!parent) return;
    parent.ordered = true;
    parent.sortDrawn();
  }

  /** Gives all children their draw orders at once. */
  orderChildren(orderOf: (child: Node) => number): void {
    for (const one of this.kids) one.drawOrder = orderOf(one);
    this.ordered = true;
    this.sortDrawn();
  }

  /** The children as they are drawn, the last on top. */
  get drawnChildren(): readonly Node[] {
    return this.ordered ? [...this.kids].sort((a, b) => a.drawOrder - b.drawOrder) : this.kids;
  }

  /** Touches outside this rectangle (in the node's space) find nothing here; whoever sets it also masks the view. */
  get clip(): Rect | undefined {
    return this.clipped;
  }

  set clip(value: Rect | undefined) {
    this.clipped = value;
  }

  // Life

  get active(): boolean {
    return this.isActive;
  }

  set active(value: boolean) {
    if (value === this.isActive) return;
    this.isActive = value;
    this.view.visible = value;
    this.refreshScene();
    this.events?.emit('activeChanged');
  }

  /** Active with all above it, below the running scene's root. */
  get activeInScene(): boolean {
    return this.inScene;
  }

  get isValid(): boolean {
    return !this.gone;
  }

  destroy(): void {
    if (this.gone) return;
    this.remove();
    this.end();
  }

  destroyChildren(): void {
    for (const one of [...this.kids]) one.destroy();
  }

  /** Makes this the root of the running scene. */
  becomeRoot(): void {
    this.isRoot = true;
    this.inScene = true;
    for (const one of this.kids) one.refreshScene();
  }

  // Components

  add<T extends Component>(type: new () => T, values?: Partial<T>): T {
    const made = new type();
    made.node = this;
    if (values) Object.assign(made, values);
    (this.parts ??= []).push(made);
    this.refreshComponent(made);
    return made;
  }

  /** The first component of a class or of one derived from it. */
  get<T extends Component>(type: ComponentType<T>): T | undefined {
    if (!this.parts) return undefined;
    for (const one of this.parts) if (one instanceof type) return one;
    return undefined;
  }

  /** The first such component on this node or below it. */
  getBelow<T extends Component>(type: ComponentType<T>): T | undefined {
    const own = this.get(type);
    if (own) return own;
    for (const one of this.kids) {
      const found = one.getBelow(type);
      if (found) return found;
    }
    return undefined;
  }

  allBelow<T extends Component>(type: ComponentType<T>, out: T[] = []): T[] {
    for (const one of this.parts ?? []) if (one instanceof type) out.push(one);
    for (const one of this.kids) one.allBelow(type, out);
    return out;
  }

  removeComponent(component: Component): void {
    const at = this.parts?.indexOf(component) ?? -1;
    if (at < 0) return;
    this.parts?.splice(at, 1);
    endComponent(component);
  }

  /** For components: brings their state in line with the node's. */
  refreshComponent(component: Component): void {
    if (component.life === Life.Gone) return;
    if (this.inScene && component.life === Life.New) {
      component.life = Life.Loaded;
      component.onLoad?.();
    }
    const run = this.inScene && component.enabled && component.life === Life.Loaded;
    if (run === component.running) return;
    component.running = run;
    if (run) {
      Running.I.add(component);
      component.onEnable?.();
    } else {
      Running.I.remove(component);
      component.onDisable?.();
    }
  }

  // Events

  on<K extends keyof NodeEvents>(type: K, fn: (...args: NodeEvents[K]) => void, owner?: unknown): void {
    (this.events ??= new Emitter<NodeEvents>()).on(type, fn, owner);
  }

  listens(type: keyof NodeEvents): boolean {
    return this.events?.has(type) ?? false;
  }

  once<K extends keyof NodeEvents>(type: K, fn: (...args: NodeEvents[K]) => void, owner?: unknown): void {
    (this.events ??= new Emitter<NodeEvents>()).once(type, fn, owner);
  }

  off<K extends keyof NodeEvents>(type: K, fn?: (...args: NodeEvents[K]) => void, owner?: unknown): void {
    this.events?.off(type, fn, owner);
  }

  offOwner(owner: unknown): void {
    this.events?.offOwner(owner);
  }

  emit<K extends keyof NodeEvents>(type: K, ...args: NodeEvents[K]): void {
    this.events?.emit(type, ...args);
  }

  private drop(child: Node): void {
    this.kids.splice(this.kids.indexOf(child), 1);
    this.view.removeChild(child.view);
    child.up = undefined;
  }

  /** Puts a child's container where it is drawn. */
  private place(child: Node, index: number): void {
    if (this.ordered) {
      if (child.view.parent !== this.view) this.view.addChild(child.view);
      this.sortDrawn();
      return;
    }
    const first = this.drawn ? 1 : 0;
    if (child.view.parent === this.view) this.view.setChildIndex(child.view, first + index);
    else this.view.addChildAt(child.view, first + index);
  }

  private sortDrawn(): void {
    const first = this.drawn ? 1 : 0;
    this.drawnChildren.forEach((one, i) => {
      if (this.view.children[first + i] !== one.view) this.view.setChildIndex(one.view, first + i);
    });
  }

  private refreshScene(): void {
    const now = this.isActive && (this.up?.inScene ?? false);
    if (now === this.inScene) return;
    this.inScene = now;
    if (this.parts) for (const one of steady(this.parts)) this.refreshComponent(one);
    if (this.inScene !== now) return;
    for (const one of steady(this.kids)) if (one.up === this) one.refreshScene();
  }

  private end(): void {
    this.gone = true;
    this.events?.emit('destroyed');
    for (const one of [...this.kids]) {
      one.up = undefined;
      one.end();
    }
    this.kids.length = 0;
    for (const one of this.parts ?? []) endComponent(one);
    this.parts = undefined;
    this.events?.clear();
    this.view.destroy();
  }
}

/** For a walk during which members may leave. Most lists are too short to need a copy. */
const steady = <T>(list: readonly T[]): readonly T[] => (list.length > 1 ? [...list] : list);

function endComponent(component: Component): void {
  if (component.life === Life.Gone) return;
  const loaded = component.life === Life.Loaded;
  if (component.running) {
    component.running = false;
    Running.I.remove(component);
    component.onDisable?.();
  }
  component.life = Life.Gone;
  component.cancelAll();
  if (loaded) component.onDestroy?.();
}
