import { ConstValue } from '../../core/enums/ConstValue';
import { NodePools } from '../../core/pool/NodePools';
import { ObjectPool } from '../../core/pool/ObjectPool';
import { Component } from '../../engine/Component';
import { Effect } from '../../engine/effects/Effect';
import type { Node } from '../../engine/Node';
import { Rig } from '../../engine/rig/Rig';
import { FollowTarget } from './FollowTarget';
import { UIEffectParticle } from './UIEffectParticle';

/** Stands on the node of an effect: views and battles play it, stop it and give it back through this. */
export class UIEffectConf extends Component {
  static readonly nodes: readonly string[] = ['EffectNode', 'ShowNode'];

  /** Holds the effect's parts; absent: the child that is named after this node. */
  EffectNode: Node | undefined;
  /** Frame clips; absent: those of the node with the parts. */
  Anim: Rig | undefined;
  /** Shown while the effect plays. */
  ShowNode: Node | undefined;
  playOnAwake = false;
  /** Seconds after which it stops; 0: when it is told to. */
  playTime = 0;
  delayPlayTime = 0;
  /** The node goes back to its pool when the effect stops. */
  destroyAuto = false;
  /** The node goes back to its pool when its parent is destroyed. */
  onPoolByParent = false;
  onPoolReSetPos = false;
  /** Followed while the effect plays, if the node can. */
  target: Node | undefined;
  /** The node has been given back. */
  isOnPool = false;
  /** What shows the node now: its node may be back, and with somebody else, before it hears of that. */
  owner: object | undefined;
  private parts: UIEffectParticle[] = [];
  private parent: Node | undefined;
  private delay = 0;
  private ending = 0;
  private stopCallback: (() => void) | undefined;

  override onLoad(): void {
    const root = this.EffectNode ?? this.node.child(ConstValue.NameEffect + this.node.name);
    this.Anim ??= root?.get(Rig);
    if (root) this.gather(root);
    if (!this.playOnAwake) this.Anim?.clearTracks();
  }

  override onEnable(): void {
    this.isOnPool = false;
    if (this.playOnAwake) this.play();
  }

  override onDestroy(): void {
    for (const one of this.parts) ObjectPool.Push(one);
    this.parts = [];
    this.follow(undefined);
    this.leaveParent();
  }

  /** For what shows the effect in a window, once the node is in its place. */
  onLoadByUI(): void {
    this.isOnPool = false;
    this.leaveParent();
    if (!this.onPoolByParent) return;
    this.node.on('parentChanged', this.followParent, this);
    this.followParent();
  }

  play(parent?: Node, animName?: string): void {
    if (this.delayPlayTime <= 0) {
      this.begin(parent, animName);
      return;
    }
    // Only the start that still waits is called off: the node is in use, and must not go back now.
    if (this.delay !== 0) this.halt(false);
    this.delay = this.after(this.delayPlayTime, () => {
      this.delay = 0;
      this.begin(parent, animName);
    });
  }

  stop(): void {
    this.halt(this.destroyAuto);
  }

  rePlay(): void {
    this.halt(false);
    this.begin();
  }

  /** Called at every stop, until the node goes back to its pool. */
  SetStopCallback(fn: (() => void) | undefined): void {
    this.stopCallback = fn;
  }

  /** Gives the node back to its pool, once. */
  clean(): void {
    if (!this.giveBack()) return;
    NodePools.Inst().Put(this.node);
  }

  /** The same; a node that no pool has made only leaves its parent. */
  destroyBySelf(): void {
    if (!this.giveBack()) return;
    if (!NodePools.Inst().Put(this.node, true)) this.node.remove();
  }

  protected cancelTimers(): void {
    this.cancel(this.delay);
    this.cancel(this.ending);
    this.delay = 0;
    this.ending = 0;
  }

  protected startParts(_animName: string | undefined): void {
    if (this.Anim) this.Anim.play(this.Anim.startClip);
    for (const one of this.parts) one.play();
  }

  protected stopParts(): void {
    this.Anim?.clearTracks();
    for (const one of this.parts) one.stop();
  }

  private begin(parent?: Node, animName?: string): void {
    this.node.active = true;
    parent?.addChild(this.node);
    this.startParts(animName);
    if (this.ShowNode) this.ShowNode.active = true;
    this.follow(this.target);
    this.cancel(this.ending);
    this.ending = this.playTime > 0 ? this.after(this.playTime, () => this.stop()) : 0;
  }

  private halt(giveBack: boolean): void {
    this.stopParts();
    if (this.ShowNode) this.ShowNode.active = false;
    this.cancelTimers();
    const callback = this.stopCallback;
    if (giveBack) this.destroyBySelf();
    callback?.();
  }

  /** False when the node has gone back before. The next user shall not meet what this one has left. */
  private giveBack(): boolean {
    if (this.isOnPool || !this.node.isValid) return false;
    this.isOnPool = true;
    this.owner = undefined;
    this.target = undefined;
    this.stopCallback = undefined;
    this.follow(undefined);
    this.cancelTimers();
    this.leaveParent();
    return true;
  }

  private follow(target: Node | undefined): void {
    const follower = this.node.get(FollowTarget);
    if (follower) follower.target = target;
  }

  private followParent(): void {
    this.parent?.off('destroyed', this.parentGone, this);
    this.parent = this.node.parent;
    this.parent?.on('destroyed', this.parentGone, this);
  }

  private leaveParent(): void {
    this.node.off('parentChanged', this.followParent, this);
    this.parent?.off('destroyed', this.parentGone, this);
    this.parent = undefined;
  }

  private parentGone(): void {
    this.leaveParent();
    this.node.remove();
    if (this.onPoolReSetPos) this.node.setPosition(0, 0);
    this.stop();
    this.destroyBySelf();
  }

  private gather(node: Node): void {
    for (const child of node.children) {
      const part = UIEffectParticle.partOf(child);
      if (!part) {
        this.gather(child);
        continue;
      }
      // It begins with the others.
      if (part instanceof Effect) part.playOnAwake = false;
      this.parts.push(ObjectPool.Get(UIEffectParticle, part));
    }
  }
}
