import { NodePools } from '../../core/pool/NodePools';
import { ObjectPool, type Pooled } from '../../core/pool/ObjectPool';
import type { Node } from '../../engine/Node';
import { Rig } from '../../engine/rig/Rig';
import { Time } from '../../engine/Time';
import { UiComponent } from '../../uikit/UiComponent';
import { ResPath } from '../res/ResPath';
import { widget } from '../view/extensions';
import { asNew } from './asNew';
import { UIEffectConf } from './UIEffectConf';

type Id = number | string;

/** In an effect's node: frame clips of its own. */
const CLIPS = 'Uitexiao';

/** Shows effects in a window, each once, by their ids. */
@widget('CommonItem', 'UIEffectShow')
export class UIEffectShow extends UiComponent implements Pooled<[]> {
  static Destory(show: UIEffectShow): void {
    ObjectPool.Push(show);
  }

  private effects = new Map<Id, Node>();
  private loading = new Set<Id>();
  /** Back in the object pool. */
  private invalid = false;
  private later = 0;

  reInit(): void {
    this.effects = new Map();
    this.loading = new Set();
    this.invalid = false;
  }

  onPoolReset(): void {
    this.invalid = true;
    this.removeFromParent();
    this.StopAllEff();
    asNew(this);
  }

  /** False when nothing begins: there is no id, or the effect is on its way already. */
  PlayEff(id: Id | undefined, onLoad?: (node: Node) => void): boolean {
    if (!id || this.invalid || this.isDisposed || this.loading.has(id)) return false;
    const conf = this.confOf(id);
    if (conf) {
      conf.play();
      return true;
    }
    this.StopEff(id);
    const { loading } = this;
    loading.add(id);
    NodePools.Inst().Get(ResPath.UIEffect(id), (node) => {
      loading.delete(id);
      if (!node) return;
      if (loading !== this.loading || this.invalid || this.isDisposed) NodePools.Inst().Put(node);
      else this.attach(id, node, onLoad);
    });
    return true;
  }

  /** Without `release` the effect stays here, to be played again. */
  StopEff(id: Id, release = true): void {
    const node = this.effects.get(id);
    if (!node) return;
    const conf = this.confOf(id);
    conf?.stop();
    if (!release) return;
    this.effects.delete(id);
    // It may have gone back by itself, and be with somebody else.
    if (!node.isValid || node.get(UIEffectConf) !== conf) return;
    node.child(CLIPS)?.get(Rig)?.clearTracks();
    if (conf) conf.clean();
    else NodePools.Inst().Put(node);
  }

  /** With a delay in seconds, once after that time. */
  StopAllEff(delay = 0): void {
    Time.I.cancel(this.later);
    if (delay > 0) {
      this.later = Time.I.after(delay, () => this.StopAllEff());
      return;
    }
    for (const id of [...this.effects.keys()]) this.StopEff(id);
    for (const one of [...this.node.children]) one.remove();
  }

  protected override onDispose(): void {
    this.StopAllEff();
    super.onDispose();
  }

  private attach(id: Id, node: Node, onLoad: ((node: Node) => void) | undefined): void {
    this.effects.set(id, node);
    this.node.addChild(node);
    node.active = true;
    const conf = node.get(UIEffectConf);
    if (conf) {
      conf.owner = this;
      if (!conf.playOnAwake) conf.play();
      conf.onLoadByUI();
    }
    const clips = node.child(CLIPS)?.get(Rig);
    clips?.play(clips.startClip);
    onLoad?.(node);
  }

  /** Of an effect that is still here. */
  private confOf(id: Id): UIEffectConf | undefined {
    const node = this.effects.get(id);
    const conf = node?.isValid ? node.get(UIEffectConf) : undefined;
    return conf?.owner === this ? conf : undefined;
  }
}
