import { type Pooled } from '../../core/pool/ObjectPool';
import { Effect } from '../../engine/effects/Effect';
import type { Node } from '../../engine/Node';
import { Rig } from '../../engine/rig/Rig';

/** What an effect's node may be made of. */
export type EffectPart = Effect | Rig;

/** Plays and stops one part of an effect, whatever it is. */
export class UIEffectParticle implements Pooled<[part: EffectPart]> {
  private part: EffectPart | undefined;

  constructor(part: EffectPart) {
    this.reInit(part);
  }

  /** The part that a node itself carries. */
  static partOf(node: Node): EffectPart | undefined {
    return node.get(Effect) ?? node.get(Rig);
  }

  reInit(part: EffectPart): void {
    this.part = part;
  }

  onPoolReset(): void {
    this.part = undefined;
  }

  play(): void {
    const { part } = this;
    if (part instanceof Effect) {
      part.play();
      return;
    }
    const current = part?.current();
    if (part) part.play(current?.name ?? part.startClip, current?.loop ?? true);
  }

  stop(): void {
    const { part } = this;
    if (part instanceof Effect) part.stop();
    else part?.clearTracks();
  }
}
