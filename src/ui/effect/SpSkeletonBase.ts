import { Assets } from '../../engine/assets/Assets';
import { Rig } from '../../engine/rig/Rig';

/** A skeleton whose parts can change their clothes. */
export class SpSkeletonBase extends Rig {
  /** Part → the picture asked for last. */
  private readonly wanted = new Map<string, string>();
  /** Part → the request whose picture it wears; requests are counted. */
  private readonly worn = new Map<string, number>();
  private requests = 0;
  /** What was asked for before is for another user of the skeleton. */
  private first = 0;

  /** Puts another picture on a part when it has come; one that cannot be loaded changes nothing. */
  changSkin(slot: string, path: string): void {
    if (!this.hasPart(slot) || this.wanted.get(slot) === path) return;
    this.wanted.set(slot, path);
    const request = this.requests++;
    Assets.I.picture(path).then(
      () => {
        // A later one may have come first.
        if (!this.isValid || request < Math.max(this.first, this.worn.get(slot) ?? 0)) return;
        this.worn.set(slot, request);
        this.setPicture(slot, path);
      },
      () => {
        if (this.wanted.get(slot) === path) this.wanted.delete(slot);
      },
    );
  }

  override reset(): void {
    super.reset();
    this.wanted.clear();
    this.worn.clear();
    this.first = this.requests;
  }
}
