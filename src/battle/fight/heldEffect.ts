import { NodePools } from '../../core/pool/NodePools';
import type { Node } from '../../engine/Node';
import { UIEffectConf } from '../../ui/effect/UIEffectConf';

/** Plays an effect that somebody keeps until he gives it back. */
export function playHeld(node: Node, owner: object): void {
  const conf = node.get(UIEffectConf);
  if (!conf) return;
  conf.owner = owner;
  conf.play();
}

/** Ends it. One that has ended by itself belongs to somebody else by now. */
export function endHeld(node: Node | undefined, owner: object): void {
  if (!node?.isValid) return;
  const conf = node.get(UIEffectConf);
  if (!conf) {
    NodePools.Inst().Put(node);
  } else if (conf.owner === owner) {
    conf.stop();
    conf.clean();
  }
}
