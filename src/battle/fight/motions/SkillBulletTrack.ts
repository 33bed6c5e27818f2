/*
 * Steers a skill that otherwise flies straight. Each flight step first turns it towards the
 * tracked node, by a limited angle, and then leaves the movement to the base class. `Reset` drops
 * the target, so a new one has to be set afterwards.
 */
import { MathHelper } from '../../../core/util/MathHelper';
import { cosDeg, sinDeg } from '../../../engine/math';
import type { Node } from '../../../engine/Node';
import { registerComponent } from '../../../engine/Templates';
import { SkillStraight } from './SkillStraight';

/** So near to its aim, in degrees, it flies straight. */
const AIMED = 3;

/** Turns towards its target while it flies. */
export class SkillBulletTrack extends SkillStraight {
  /** Degrees a second. */
  rotSpeed = 180;
  trackNode: Node | undefined;

  SetTrackNode(node: Node | undefined): void {
    this.trackNode = node;
  }

  GetTrackNode(): Node | undefined {
    return this.trackNode;
  }

  override Reset(): void {
    super.Reset();
    this.trackNode = undefined;
  }

  protected override fly(dt: number): void {
    const { node, trackNode } = this;
    // When the target is gone, it keeps its last heading.
    if (trackNode?.isValid) {
      const angle = this.GetEulerAngle();
      // Angle 0 points up, so the heading is (-sin, cos).
      const off = MathHelper.SignAngle(
        0 - sinDeg(angle),
        cosDeg(angle),
        trackNode.worldX - node.worldX,
        trackNode.worldY - node.worldY,
      );
      // At 180 degrees a second, a step of 1/60 second turns it by 3 degrees.
      if (Math.abs(off) > AIMED) this.SetEulerAngle(angle + Math.sign(off) * this.rotSpeed * dt);
    }
    super.fly(dt);
  }
}

registerComponent('SkillBulletTrack', SkillBulletTrack);
