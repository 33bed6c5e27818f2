import { NodePools } from '../../core/pool/NodePools';
import { ObjectPool, type Pooled } from '../../core/pool/ObjectPool';
import type { Node } from '../../engine/Node';
import { Rig } from '../../engine/rig/Rig';
import { UiComponent } from '../../uikit/UiComponent';
import type { UiObject } from '../../uikit/UiObject';
import { widget } from '../view/extensions';
import { asNew } from './asNew';
import { SpSkeletonBase } from './SpSkeletonBase';
import { UIEffectConf } from './UIEffectConf';
import { UISPineConf } from './UISPineConf';
import type { UISpinePlayData } from './UISpinePlayData';

type Loaded = (node: Node) => void;

/**
 * Shows one skeletal animation or effect in a window. Code also takes it out of the object pool only to get a node,
 * which it puts where it likes; the node goes back with the object.
 */
@widget('CommonScreen', 'UISpineShow')
export class UISpineShow extends UiComponent implements Pooled<[string?, boolean?, Loaded?, boolean?]> {
  /** One that goes back to the object pool by itself. */
  static creat(path?: string, playAwake = true): UISpineShow {
    const made = ObjectPool.Get(UISpineShow, path, playAwake);
    made._isIPool = true;
    return made;
  }

  private _path = '';
  private _playAwake = true;
  private _onLoadNode: Loaded | undefined;
  private _compFunc: (() => void) | undefined;
  private _active = true;
  private _isPlaying = false;
  private _isIPool = false;
  private held: Node | undefined;
  private skeleton: Rig | undefined;
  private request: UISpinePlayData | undefined;
  /** Nobody has asked for an animation since the skeleton came: the first request replaces what runs. */
  private untouched = true;
  /** A node that waits for `setBySelf`. */
  private deferred: Node | undefined;

  constructor(path?: string, playAwake = true, onLoad?: Loaded, bySelf = false) {
    super();
    this.reInit(path, playAwake, onLoad, bySelf);
  }

  reInit(path?: string, playAwake = true, onLoad?: Loaded, bySelf = false): void {
    if (path) this.LoadSpine(path, playAwake, onLoad, bySelf);
  }

  onPoolReset(): void {
    this.reset();
    this._isIPool = false;
    asNew(this);
  }

  get node_spine(): Node | undefined {
    return this.held;
  }

  get isplay(): boolean {
    return this._isPlaying;
  }

  get active(): boolean {
    return this._active;
  }

  set active(value: boolean) {
    this._active = value;
    if (this.held) this.held.active = value;
  }

  /**
   * Shows what lies at a path in place of what is shown now. With `bySelf` that stays until `setBySelf` is called, which
   * `onLoad` may do: it then gets no node.
   */
  LoadSpine(path: string, playAwake = true, onLoad?: Loaded, bySelf = false): void {
    this._playAwake = playAwake;
    if (!path || path === this._path) return;
    const waits = bySelf && onLoad !== undefined;
    if (this.held && !waits) this.reset();
    this.dropDeferred();
    this._path = path;
    this._onLoadNode = onLoad;
    NodePools.Inst().Get(path, (node) => {
      if (path !== this._path || this.isDisposed) {
        if (node) NodePools.Inst().Put(node);
        return;
      }
      if (!node) {
        // The next call tries again.
        this._path = '';
      } else if (waits) {
        this.deferred = node;
        Reflect.apply(onLoad, undefined, []);
      } else {
        this.attach(node);
      }
    });
  }

  setBySelf(releaseRequest = true): void {
    this.release(releaseRequest);
    const node = this.deferred;
    this.deferred = undefined;
    this._onLoadNode = undefined;
    if (node) this.attach(node);
  }

  play(request: UISpinePlayData, clearFirst = false): void {
    if (this.request && this.request !== request) ObjectPool.Push(this.request);
    this.request = request;
    if (this.skeleton) this.playOn(this.skeleton, request, clearFirst);
  }

  /** Called after every animation that comes to its end. */
  setCompFunc(fn: (() => void) | undefined): void {
    this._compFunc = fn;
  }

  /** Hangs another object, such as a holder of effects, on a part of the skeleton. */
  addEffect(effect: UiObject, child?: string): void {
    const place = child ? this.part(child) : this.held;
    place?.addChild(effect.node);
  }

  addObj(child: string, object: Node): void {
    const place = this.part(child);
    if (place) (place.child('Node') ?? place).addChild(object);
  }

  changSkin(slot: string, path: string): void {
    if (this.skeleton instanceof SpSkeletonBase) this.skeleton.changSkin(slot, path);
  }

  StopAllEff(): void {
    if (this._isIPool) ObjectPool.Push(this);
    else this.reset();
  }

  /** A pooled one only leaves its window. */
  override dispose(): void {
    if (!this._isIPool || !this.node.isValid) {
      super.dispose();
      return;
    }
    this.removeFromParent();
    ObjectPool.Push(this);
  }

  protected override onDispose(): void {
    this.reset();
    super.onDispose();
  }

  private attach(node: Node): void {
    this.held = node;
    node.active = this._active;
    const conf = node.get(UIEffectConf);
    const skeleton = (conf instanceof UISPineConf ? conf.skeleton : undefined) ?? node.getBelow(Rig);
    this.node.addChild(node);
    if (conf) {
      conf.owner = this;
      conf.onLoadByUI();
    }
    if (skeleton) {
      this.skeleton = skeleton;
      this.untouched = true;
      skeleton.events.on('complete', (name) => this.completed(name), this);
      skeleton.reset();
      if (!this._playAwake) {
        skeleton.clearTracks();
        skeleton.paused = true;
      }
      if (this._active && this.request) this.playOn(skeleton, this.request, false);
    }
    this._onLoadNode?.(node);
  }

  private playOn(skeleton: Rig, request: UISpinePlayData, clearFirst: boolean): void {
    if (request.check && skeleton.current()?.name === request.name) return;
    skeleton.paused = false;
    if (clearFirst || this.untouched) skeleton.clearTracks();
    this.untouched = false;
    const entry = skeleton.queue(request.name, request.loop);
    if (!entry) return;
    entry.timeScale = request.timeScale;
    const { start, end } = request;
    if (request.timeScale < 0) {
      const from = Number.isNaN(start) ? end : start;
      if (!Number.isNaN(from)) entry.end = Math.min(from, entry.end);
    } else {
      if (!Number.isNaN(start)) entry.start = start;
      if (!Number.isNaN(end)) entry.end = Math.min(end, entry.end);
    }
    skeleton.refresh();
    this._isPlaying = true;
  }

  private completed(name: string): void {
    this._isPlaying = false;
    if (name === this.request?.name) this.request.comp?.();
    this._compFunc?.();
  }

  private part(child: string): Node | undefined {
    return this.skeleton?.joint(child) ?? this.held?.find(child);
  }

  private reset(): void {
    this.release(true);
    this.dropDeferred();
    this._path = '';
    this._onLoadNode = undefined;
    this._compFunc = undefined;
  }

  private dropDeferred(): void {
    if (this.deferred) NodePools.Inst().Put(this.deferred);
    this.deferred = undefined;
  }

  /** Gives the node back, unless it has gone back by itself and belongs to somebody else by now. */
  private release(releaseRequest: boolean): void {
    const node = this.held;
    this.held = undefined;
    this.skeleton?.events.offOwner(this);
    this.skeleton = undefined;
    this._isPlaying = false;
    if (releaseRequest && this.request) {
      const { request } = this;
      this.request = undefined;
      ObjectPool.Push(request);
    }
    this._active = true;
    for (const one of [...this.node.children]) one.remove();
    if (!node?.isValid) return;
    const conf = node.get(UIEffectConf);
    if (!conf) {
      NodePools.Inst().Put(node);
    } else if (conf.owner === this) {
      if (conf.onPoolReSetPos) node.setPosition(0, 0);
      conf.clean();
    }
  }
}
