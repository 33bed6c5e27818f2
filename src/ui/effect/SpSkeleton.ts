import { Assets } from '../../engine/assets/Assets';
import { Node } from '../../engine/Node';
import { Picture } from '../../engine/Picture';
import type { Rig } from '../../engine/rig/Rig';
import { Rigs } from '../../engine/rig/Rigs';
import { SPINE_ANI_EVENT_STATE, SPINE_ANI_SLOT, SPINE_ANI_STATE } from './spineNames';
import { SpSkeletonBase } from './SpSkeletonBase';

const STRIKE = SPINE_ANI_EVENT_STATE.ATTACK;
/** The picture that fades with its part. */
const ATTACHED = 'attach';

/** Decides whether a picture that has come is put on; false is told when there is none or it is worn already. */
type Asked<T> = (isNew: boolean, tag: T) => boolean;

/** A skeleton that carries further pictures beside its own, such as a rod's hook, and can hang on another skeleton. */
export class SpSkeleton extends SpSkeletonBase {
  /** Place below "skin" → the picture asked for last. */
  private readonly carried = new Map<string, string>();
  private readonly fading = new Map<string, Node>();
  private hook: Node | undefined;

  /** Puts a picture on the node `child` of the place "skin/<slot>" beside the skeleton. */
  changSkin2<T>(slot: string, tag: T, path: string, asked?: Asked<T>, child = ATTACHED): void {
    const place = this.node.child(SPINE_ANI_SLOT.SKIN)?.child(slot);
    if (!place) return;
    if (this.carried.get(slot) === path) {
      asked?.(false, tag);
      return;
    }
    this.carried.set(slot, path);
    Assets.I.picture(path).then(
      () => {
        const target = this.isValid ? place.child(child) : undefined;
        if (!target) asked?.(false, tag);
        if (!target || (asked && !asked(true, tag))) return;
        (target.get(Picture) ?? target.add(Picture)).path = path;
        if (child === ATTACHED && this.joint(slot)) this.fading.set(slot, target);
      },
      () => {
        if (this.carried.get(slot) === path) this.carried.delete(slot);
        asked?.(false, tag);
      },
    );
  }

  /** Hangs a part on a part of another skeleton, twice as high as that one; answers how high, or 0 without such parts. */
  bindBone(other: Rig, bone: string, own: string): number {
    const [to, part] = [other.joint(bone), this.joint(own)];
    if (!to || !part) return 0;
    const restOf = (path: string, name: string): number =>
      Rigs.I.get(path)?.parts.find((one) => one.name === name)?.y ?? 0;
    const y = restOf(other.path, bone) * 2;
    this.hook ??= new Node('hook');
    to.addChild(this.hook);
    // The part goes on moving around its own place.
    this.hook.setPosition(0, y - restOf(this.path, own));
    this.hook.addChild(part);
    return y;
  }

  /** Gives the attack a moment at which it strikes, in its middle, when no clip names one. */
  Check(): void {
    const clips = Rigs.I.get(this.path)?.clips;
    if (!clips || [...clips.values()].some(({ events }) => events.some(({ name }) => name === STRIKE))) return;
    const attack = clips.get(SPINE_ANI_STATE.ATTACK);
    if (attack) attack.events = [...attack.events, { at: attack.time / 2, name: STRIKE }];
  }

  override update(dt: number): void {
    super.update(dt);
    for (const [slot, target] of this.fading) target.alpha = this.joint(slot)?.alpha ?? 1;
  }

  override onDestroy(): void {
    super.onDestroy();
    this.hook?.destroy();
  }
}
