import { Emitter } from './Emitter';
import { applyInverse, matrix, type Rect, rectHolds } from './geometry';
import type { Node, NodeEvents } from './Node';
import { Stage } from './Stage';
import { Phase, STEP, Time } from './Time';
import { only } from './World';

/** A finger or the mouse from its press to its release. */
export class Touch {
  /** In world coordinates: from the bottom left corner, y up. */
  x = 0;
  y = 0;
  startX = 0;
  startY = 0;
  /** The step of the last event. */
  frame = 0;
  /** What was touched first, the topmost node. */
  target: Node | undefined;
  /** From the target up to the root. */
  path: Node[] = [];
  stopped = false;
  /** False if it came too hastily, or has become something else, such as a drag or a long press: its end is no click then. */
  isTap = true;

  constructor(readonly id: number) {}

  /** The nodes above the one that handles the event now hear nothing of it. */
  stop(): void {
    this.stopped = true;
  }

  /** From now on the touch belongs to `node`; those below it are told that it is cancelled for them. */
  capture(node: Node): void {
    const at = this.path.indexOf(node);
    if (at <= 0) return;
    const lost = this.path.splice(0, at);
    for (const one of lost) if (one.isValid) one.emit('touchCancel', this);
    this.stopped = false;
  }

  get moved(): number {
    return Math.max(Math.abs(this.x - this.startX), Math.abs(this.y - this.startY));
  }
}

/** In the design's units: what waits for taps takes them in a square of at least this size around its middle. */
export const FINGER = 80;
/** What is so large has room beside a small button that lies on it, or before it. */
const ROOMY = { on: 2 * FINGER, before: 3 * FINGER };

/** A press still counts if it ends so far outside. */
const STRAY = 10;

/**
 * So soon after a tap (seconds) and so near to it, a finger has not seen yet what the tap has changed. One that goes on
 * tapping has not either, but `most` seconds after the tap that did something it means what is there.
 */
const HASTY = { after: 0.35, near: 90, most: 1.2 };

type TouchEvent = 'touchStart' | 'touchMove' | 'touchEnd' | 'touchCancel';

interface Tap {
  /** The tap itself, or the last hasty one since. */
  touch: Touch;
  /** What has answered it. */
  owner: Node;
  /** The step in which it did. */
  frame: number;
}

interface Raw {
  type: TouchEvent | 'wheel';
  id: number;
  x: number;
  y: number;
  amount: number;
}

/** Brings touches to the nodes. It finds them in our own tree, so it works without a screen as well. */
export class Input {
  static get I(): Input {
    return only(Input);
  }

  /** Tells of every touch, whatever it hits. */
  readonly all = new Emitter<{ [K in TouchEvent]: [touch: Touch] }>();
  /** While false, new touches find nothing. */
  enabled = true;
  private readonly touches = new Map<number, Touch>();
  private lastTap: Tap | undefined;
  private waiting: Raw[] = [];

  constructor() {
    Time.I.onStep(Phase.Input, () => this.flush());
  }

  /** The platform reports here, in world coordinates; `flush` tells the nodes. */
  push(type: Raw['type'], id: number, x: number, y: number, amount = 0): void {
    const last = this.waiting[this.waiting.length - 1];
    if (last && type === 'touchMove' && last.type === 'touchMove' && last.id === id) {
      last.x = x;
      last.y = y;
    } else this.waiting.push({ type, id, x, y, amount });
  }

  /** The topmost node that takes touches at a point of the world, or a small button close by. */
  pick(x: number, y: number): Node | undefined {
    const near: Node[] = [];
    const hit = pickIn(Stage.I.root, x, y, 1, near);
    const owner = near.length > 0 ? ownerOf(hit) : undefined;
    const distance = (node: Node): number => {
      const { x: left, y: bottom, width, height } = node.rect(own);
      const middle = node.toWorld(left + width / 2, bottom + height / 2, { x: 0, y: 0 });
      return Math.max(Math.abs(middle.x - x), Math.abs(middle.y - y));
    };
    const free = near.filter((one) => !owner || mayTake(one, owner, distance));
    return free.sort((a, b) => distance(a) - distance(b))[0] ?? hit;
  }

  /** The touches that are down now. */
  get down(): readonly Touch[] {
    return [...this.touches.values()];
  }

  cancelAll(): void {
    for (const touch of this.down) this.tell('touchCancel', touch.id, touch.x, touch.y);
  }

  /** Tells the nodes what has been pushed. Each step does so; the platform may when an event cannot wait for it. */
  flush(): void {
    if (this.waiting.length === 0) return;
    const events = this.waiting;
    this.waiting = [];
    for (const one of events) {
      if (one.type === 'wheel') this.wheel(one);
      else this.tell(one.type, one.id, one.x, one.y);
    }
  }

  private tell(type: TouchEvent, id: number, x: number, y: number): void {
    let touch = this.touches.get(id);
    if (type === 'touchStart') {
      if (touch) this.tell('touchCancel', id, touch.x, touch.y);
      touch = new Touch(id);
      touch.x = touch.startX = x;
      touch.y = touch.startY = y;
      touch.target = this.enabled ? this.pick(x, y) : undefined;
      touch.path = pathOf(touch.target);
      touch.isTap = !this.isHasty(touch);
      if (!touch.isTap && this.lastTap) this.lastTap.touch = touch;
      this.touches.set(id, touch);
    }
    if (!touch) return;
    touch.x = x;
    touch.y = y;
    touch.frame = Time.I.frame;
    if (type === 'touchEnd' || type === 'touchCancel') this.touches.delete(id);
    if (type === 'touchEnd') this.remember(touch);
    bubble(type, touch);
    this.all.emit(type, touch);
  }

  private remember(touch: Touch): void {
    const owner = touch.isTap && touch.moved <= HASTY.near ? touch.path.find(answers) : undefined;
    if (owner) this.lastTap = { touch, owner, frame: touch.frame };
  }

  /**
   * Whether a touch comes so soon after a tap in the same place that it is meant for what that one has hit, while
   * something else has come up there. It may still drag or scroll.
   */
  private isHasty({ path, x, y }: Touch): boolean {
    if (!this.lastTap) return false;
    const { touch, owner, frame } = this.lastTap;
    if (path.some(({ harmless, leadsOut }) => harmless || (leadsOut && owner.leadsOut))) return false;
    const isWithin = (seconds: number, from: number): boolean => (Time.I.frame - from) * STEP <= seconds;
    const isSoon = isWithin(HASTY.after, touch.frame) && isWithin(HASTY.most, frame);
    const isNear = Math.max(Math.abs(touch.x - x), Math.abs(touch.y - y)) <= HASTY.near;
    return isSoon && isNear && !path.includes(owner) && !pathOf(this.pick(touch.x, touch.y)).includes(owner);
  }

  private wheel(raw: Raw): void {
    const touch = new Touch(raw.id);
    touch.x = raw.x;
    touch.y = raw.y;
    touch.target = this.enabled ? this.pick(raw.x, raw.y) : undefined;
    for (const node of pathOf(touch.target)) {
      if (touch.stopped) return;
      node.emit('wheel', touch, raw.amount);
    }
  }
}

function pathOf(node: Node | undefined): Node[] {
  const path: Node[] = [];
  for (let at = node; at; at = at.parent) path.push(at);
  return path;
}

function bubble(type: TouchEvent & keyof NodeEvents, touch: Touch): void {
  touch.stopped = false;
  for (const node of [...touch.path]) {
    if (touch.stopped) return;
    // A capture during the event takes the touch away from the nodes below.
    if (node.isValid && touch.path.includes(node)) node.emit(type, touch);
  }
}

const own = { x: 0, y: 0, width: 0, height: 0 };

/** Makes a rectangle at least so large in both directions, around its middle. */
function grow(rect: Rect, least: number): Rect {
  const [across, up] = [Math.max(0, least - rect.width), Math.max(0, least - rect.height)];
  rect.x -= across / 2;
  rect.y -= up / 2;
  rect.width += across;
  rect.height += up;
  return rect;
}

/** For a finger that is down on the node and may stray a little. */
export function isUnderFinger(node: Node, x: number, y: number): boolean {
  const map = node.worldMatrix(matrix());
  const at = applyInverse(map, x, y, { x: 0, y: 0 });
  const {
    x: left,
    y: bottom,
    width,
    height,
  } = grow(node.rect(own), FINGER / Math.sqrt(Math.abs(map.a * map.d - map.b * map.c)));
  const outside = Math.max(left - at.x, at.x - left - width, bottom - at.y, at.y - bottom - height);
  return outside <= STRAY;
}

/** What would answer a touch of the node: the first above it that listens. */
function ownerOf(node: Node | undefined): Node | undefined {
  return pathOf(node).find(answers);
}

const answers = (node: Node): boolean => node.taps || node.listens('touchStart');

/** Whether a small button may take a touch beside it that `owner` would get. */
function mayTake(button: Node, owner: Node, distance: (node: Node) => number): boolean {
  const isOnIt = pathOf(button).includes(owner);
  if (!owner.taps) return isOnIt;
  const { width, height } = owner.rect(own);
  if (!isOnIt) return Math.min(width, height) >= ROOMY.before;
  return Math.max(width, height) >= ROOMY.on || distance(button) <= distance(owner);
}

/** (x, y) is in the space of `node`. Small buttons above what it finds, and not far from the point, come into `near`. */
function pickIn(node: Node, x: number, y: number, scale: number, near: Node[]): Node | undefined {
  if (node.touch === 'none') return undefined;
  if (node.clip && !rectHolds(node.clip, x, y)) return undefined;
  const children = node.drawnChildren;
  for (let i = children.length - 1; i >= 0; i--) {
    const child = children[i] as Node;
    if (!child.active) continue;
    child.view.updateLocalTransform();
    const t = child.view.localTransform;
    const det = t.a * t.d - t.b * t.c;
    if (det === 0) continue;
    const dx = x - t.tx;
    const dy = 0 - y - t.ty;
    const size = scale * Math.sqrt(Math.abs(det));
    const found = pickIn(child, (t.d * dx - t.c * dy) / det, 0 - (t.a * dy - t.b * dx) / det, size, near);
    if (found) return found;
  }
  if (node.hitTest) return node.hitTest(x, y) ? node : undefined;
  if (node.touch !== 'self') return undefined;
  const rect = node.rect(own);
  if (rectHolds(rect, x, y)) return node;
  if (node.taps && rectHolds(grow(rect, FINGER / scale), x, y)) near.push(node);
  return undefined;
}
