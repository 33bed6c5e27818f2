import { setGrey } from '../engine/batchLooks';
import { Emitter } from '../engine/Emitter';
import type { Vec } from '../engine/geometry';
import { isUnderFinger, type Touch } from '../engine/Input';
import { Node } from '../engine/Node';
import { Stage } from '../engine/Stage';
import { Time } from '../engine/Time';
import { Dragging } from './Dragging';
import { LongPress } from './LongPress';
import type { ElementDef, PageValues, Pin } from './PackageFile';
import type { UiComponent } from './UiComponent';
import type { UiGroup } from './UiGroup';

/** Seconds for which a tap is still meant for what was under the finger before; for `ignoreTaps`. */
export const UNSEEN = {
  /** It stood elsewhere, or is still turning over. */
  moved: 0.3,
  /** It has taken the place of something else, or costs something else. */
  changed: 0.5,
  /** It has come up by itself. */
  surprise: 0.7,
  /** It was free, or pays to be rid of what has just come. */
  charged: 1,
} as const;

export interface UiEvents {
  click: [touch: Touch | undefined];
  /** A value that the player set: a check box, a text, a choice. */
  changed: [];
  sizeChanged: [];
  link: [id: string];
  clickItem: [item: UiObject, touch: Touch | undefined];
  /** A list has got its entries. */
  dataSet: [];
  scroll: [];
  scrollEnd: [];
  /** The player pulled or threw a list to its end. */
  reachedEnd: [];
  longPress: [touch: Touch];
  dragStart: [touch: Touch];
  dragMove: [touch: Touch];
  dragEnd: [touch: Touch];
  disposed: [];
}

/**
 * Something in a window. x goes right and y goes down, from the parent's top left corner, while its node lives in the
 * engine's world: code that hangs engine nodes on an object places them at (x, −y) from the same corner.
 */
export class UiObject {
  readonly node: Node;
  readonly events = new Emitter<UiEvents>();
  /** The element's id in its component. */
  id = '';
  /** Free data for the code that uses the object. */
  data: unknown;
  /** The text that the package gives along. */
  customData = '';
  pin: Pin | undefined;
  parent: UiComponent | undefined;
  group: UiGroup | undefined;
  protected gone = false;
  private localX = 0;
  private localY = 0;
  private w = 0;
  private h = 0;
  private pivX = 0;
  private pivY = 0;
  private anchored = false;
  private isGrey = false;
  private canTouch = true;
  private clicks = false;
  private deafUntil = 0;
  private dragging: Dragging | undefined;

  constructor(name = '') {
    this.node = new Node(name);
    this.node.holder = this;
    this.node.setAnchor(0, 1);
  }

  get name(): string {
    return this.node.name;
  }

  set name(value: string) {
    this.node.name = value;
  }

  // Place and size

  get x(): number {
    return this.localX + (this.group?.x ?? 0);
  }

  set x(value: number) {
    this.setPosition(value, this.y);
  }

  get y(): number {
    return this.localY + (this.group?.y ?? 0);
  }

  set y(value: number) {
    this.setPosition(this.x, value);
  }

  setPosition(x: number, y: number): void {
    this.localX = x - (this.group?.x ?? 0);
    this.localY = y - (this.group?.y ?? 0);
    this.place();
  }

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

  setSize(width: number, height: number): void {
    if (width === this.w && height === this.h) return;
    const dw = width - this.w;
    const dh = height - this.h;
    this.w = width;
    this.h = height;
    this.node.setSize(width, height);
    this.place();
    this.onResize(dw, dh);
    this.events.emit('sizeChanged');
  }

  get scaleX(): number {
    return this.node.scaleX;
  }

  set scaleX(value: number) {
    this.node.scaleX = value;
  }

  get scaleY(): number {
    return this.node.scaleY;
  }

  set scaleY(value: number) {
    this.node.scaleY = value;
  }

  setScale(x: number, y = x): void {
    this.node.setScale(x, y);
  }

  /** Degrees, clockwise. */
  get rotation(): number {
    return 0 - this.node.angle;
  }

  set rotation(value: number) {
    this.node.angle = 0 - value;
  }

  get pivotX(): number {
    return this.pivX;
  }

  get pivotY(): number {
    return this.pivY;
  }

  /** Where scale and rotation turn, from 0 to 1. With `anchor` the position means this point as well. */
  setPivot(x: number, y: number, anchor = false): void {
    this.pivX = x;
    this.pivY = y;
    this.anchored = anchor;
    this.place();
  }

  /** The world's coordinates of a point of this object, y up. */
  toWorld(x = 0, y = 0, out: Vec = { x: 0, y: 0 }): Vec {
    return this.node.toWorld(x, 0 - y, out);
  }

  /** The point of this object that lies at a point of the world. */
  fromWorld(x: number, y: number, out: Vec = { x: 0, y: 0 }): Vec {
    this.node.fromWorld(x, y, out);
    out.y = 0 - out.y;
    return out;
  }

  /** Coordinates on the screen's UI root: from its top left corner, y down. */
  toRoot(x = 0, y = 0, out: Vec = { x: 0, y: 0 }): Vec {
    this.toWorld(x, y, out);
    out.y = Stage.I.height - out.y;
    return out;
  }

  /** The point of this object that lies at a point of the screen's UI root. */
  fromRoot(x: number, y: number): Vec {
    return this.fromWorld(x, Stage.I.height - y);
  }

  // Looks

  get visible(): boolean {
    return this.node.active;
  }

  set visible(value: boolean) {
    this.node.active = value;
  }

  get alpha(): number {
    return this.node.alpha;
  }

  set alpha(value: number) {
    this.node.alpha = value;
  }

  get grayed(): boolean {
    return this.isGrey;
  }

  /** Takes the colour out of the object and all that it holds; touches still arrive. */
  set grayed(value: boolean) {
    if (value === this.isGrey) return;
    this.isGrey = value;
    if (!this.node.view.destroyed) setGrey(this.node.view, value);
  }

  get touchable(): boolean {
    return this.canTouch;
  }

  set touchable(value: boolean) {
    this.canTouch = value;
    this.refreshTouch();
  }

  /** Can be pressed, and looks like it. */
  get enabled(): boolean {
    return this.canTouch && !this.isGrey;
  }

  set enabled(value: boolean) {
    this.touchable = value;
    this.grayed = !value;
  }

  /** Objects with a higher one are drawn over their siblings. */
  get sortingOrder(): number {
    return this.node.order;
  }

  set sortingOrder(value: number) {
    this.node.order = value;
  }

  /** What the object shows as its text, picture and colour, as far as its kind has them. */
  get text(): string {
    return '';
  }

  set text(_value: string) {}

  get icon(): string {
    return '';
  }

  set icon(_value: string) {}

  get color(): number {
    return 0xffffff;
  }

  set color(_value: number) {}

  // Events

  onClick(fn: (touch: Touch | undefined) => void, owner?: unknown): void {
    this.listenClicks();
    this.events.on('click', fn, owner);
  }

  /** For what costs nothing, such as a claim: it hears every tap, however hastily that comes. */
  onFreeClick(fn: (touch: Touch | undefined) => void): void {
    this.node.harmless = true;
    this.onClick(fn);
  }

  offClick(fn?: (touch: Touch | undefined) => void, owner?: unknown): void {
    this.events.off('click', fn, owner);
  }

  /** For some seconds (see `UNSEEN`), a tap does nothing: it is meant for what was under the finger before. */
  ignoreTaps(seconds: number): void {
    this.deafUntil = Math.max(this.deafUntil, Time.I.now + seconds);
  }

  /** The event `longPress` comes after so many seconds under a still finger, and no click follows it; 0: never. */
  get longPress(): number {
    return this.node.get(LongPress)?.seconds ?? 0;
  }

  set longPress(seconds: number) {
    if (seconds === this.longPress) return;
    this.listenClicks();
    const press = this.node.get(LongPress) ?? this.node.add(LongPress, { onHeld: (touch) => tellHeld(this, touch) });
    press.seconds = seconds;
  }

  /** The player can pull the object about; `dragStart`, `dragMove` and `dragEnd` tell of it. */
  get draggable(): boolean {
    return this.dragging?.enabled ?? false;
  }

  set draggable(value: boolean) {
    if (value === this.draggable) return;
    this.listenClicks();
    this.dragging ??= new Dragging(this);
    this.dragging.enabled = value;
  }

  /** Lets the object go where it is, without `dragEnd`: in `dragStart`, this refuses the drag. */
  stopDrag(): void {
    this.dragging?.stop();
  }

  /** Does what a tap of the player does, wherever the object is. */
  click(): void {
    this.events.emit('click', undefined);
  }

  // Life

  get isDisposed(): boolean {
    return this.gone;
  }

  removeFromParent(): void {
    this.parent?.removeChild(this);
  }

  dispose(): void {
    if (this.gone) return;
    this.gone = true;
    this.removeFromParent();
    this.onDispose();
    this.events.emit('disposed');
    this.events.clear();
    this.node.destroy();
  }

  /** Takes the values that the package gives to this element. */
  setup(def: ElementDef): void {
    this.id = def.id;
    if (def.name) this.name = def.name;
    if (def.pivot) this.setPivot(def.pivot[0], def.pivot[1], def.anchor);
    this.setSize(def.w, def.h);
    this.setPosition(def.x, def.y);
    if (def.scale) this.setScale(def.scale[0], def.scale[1]);
    if (def.angle) this.rotation = def.angle;
    if (def.alpha !== undefined) this.alpha = def.alpha;
    if (def.hidden) this.visible = false;
    if (def.grey) this.grayed = true;
    if (def.touch === false) this.touchable = false;
    if (def.data !== undefined) this.customData = def.data;
    this.pin = def.pin;
  }

  /** What a page changes, read from the object: the values to go back to. */
  read(like: PageValues): PageValues {
    const out: PageValues = {};
    if (like.hidden !== undefined) out.hidden = !this.visible;
    if (like.x !== undefined) out.x = this.x;
    if (like.y !== undefined) out.y = this.y;
    if (like.w !== undefined) out.w = this.width;
    if (like.h !== undefined) out.h = this.height;
    if (like.text !== undefined) out.text = this.text;
    if (like.icon !== undefined) out.icon = this.icon;
    if (like.color !== undefined) out.color = this.color;
    if (like.grey !== undefined) out.grey = this.grayed;
    if (like.alpha !== undefined) out.alpha = this.alpha;
    if (like.angle !== undefined) out.angle = this.rotation;
    if (like.scale !== undefined) out.scale = [this.scaleX, this.scaleY];
    if (like.touch !== undefined) out.touch = this.touchable;
    return out;
  }

  apply(values: PageValues): void {
    if (values.hidden !== undefined) this.visible = !values.hidden;
    if (values.x !== undefined) this.x = values.x;
    if (values.y !== undefined) this.y = values.y;
    if (values.w !== undefined || values.h !== undefined) this.setSize(values.w ?? this.width, values.h ?? this.height);
    if (values.text !== undefined) this.text = values.text;
    if (values.icon !== undefined) this.icon = values.icon;
    if (values.color !== undefined) this.color = values.color;
    if (values.grey !== undefined) this.grayed = values.grey;
    if (values.alpha !== undefined) this.alpha = values.alpha;
    if (values.angle !== undefined) this.rotation = values.angle;
    if (values.scale !== undefined) this.setScale(values.scale[0], values.scale[1]);
    if (values.touch !== undefined) this.touchable = values.touch;
  }

  /** Whether the object's own rectangle takes touches, apart from its children. */
  protected get solid(): boolean {
    return this.clicks;
  }

  protected refreshTouch(): void {
    this.node.touch = !this.canTouch ? 'none' : this.solid ? 'self' : 'children';
  }

  protected onResize(_dw: number, _dh: number): void {}

  protected onDispose(): void {}

  /** A press that ends on the object, and that no list took for scrolling, is a click. */
  protected listenClicks(): void {
    if (this.clicks) return;
    this.clicks = true;
    this.node.taps = true;
    this.refreshTouch();
    this.node.on('touchEnd', (touch) => {
      // It may have gone since the press.
      const isThere = this.node.activeInScene && Time.I.now >= this.deafUntil;
      if (touch.isTap && isThere && this.hits(touch)) this.events.emit('click', touch);
    });
  }

  /** Whether a touch is over the object. */
  protected hits(touch: Touch): boolean {
    return isUnderFinger(this.node, touch.x, touch.y);
  }

  /** Brings the node to where the object is; the node's own space begins at the top left corner whatever the pivot. */
  private place(): void {
    const px = this.pivX * this.w;
    const py = this.pivY * this.h;
    const view = this.node.view;
    view.pivot.set(px, py);
    if (this.anchored) view.position.set(this.localX, this.localY);
    else view.position.set(this.localX + px, this.localY + py);
  }
}

function tellHeld({ events }: UiObject, touch: Touch): void {
  touch.isTap = false;
  events.emit('longPress', touch);
}
