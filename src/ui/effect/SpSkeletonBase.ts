import { Assets } from '../../engine/assets/Assets';
import { Rig } from '../../engine/rig/Rig';

/** A skeleton whose parts can change their clothes. */
export class SpSkeletonBase extends Rig {
  /** Part → the picture asked for last. */
  private readonly worn = new Map<string, string>();

  /** Puts another picture on a part when it has come; one that cannot be loaded changes nothing. */
  changSkin(slot: string, path: string): void {
    if (!this.joint(slot) || this.worn.get(slot) === path) return;
    this.worn.set(slot, path);
    Assets.I.picture(path).then(
      () => {
        // Another one may have been asked for meanwhile.
        if (this.isValid && this.worn.get(slot) === path) this.setPicture(slot, path);
      },
      () => undefined,
    );
  }

  override reset(): void {
    super.reset();
    this.worn.clear();
  }
}
