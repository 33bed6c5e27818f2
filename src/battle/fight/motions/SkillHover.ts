/*
 * Swings a skill around its root by turning the root while the play node sits off centre. Three
 * animations run together: one moves the play node out, one turns the root, and one brings the
 * play node back at the end.
 */
import { registerComponent } from '../../../engine/Templates';
import { SkillFunc } from '../SkillFunc';

/** Leaves the hero, circles it clockwise, and comes home. Everybody can be hit once in each round. */
export class SkillHover extends SkillFunc {
  /** How far out it circles. */
  height = 80;
  roundCount = 1;
  startAngle = 0;

  override Reset(): void {
    super.Reset();
    this.height = 80;
    this.roundCount = 1;
    this.startAngle = 0;
  }

  override Play(): void {
    const { node, playNode, height, startAngle, playTime, roundCount } = this;
    const all = playTime * roundCount;
    // `playTime` is the time of one round: with 2 seconds and 3 rounds, the whole flight takes 6,
    // each leg 0.2, and the return begins at 5.8.
    const leg = playTime / 10;
    this.takePlayPos();
    node.angle = 360 * roundCount + startAngle;
    playNode.angle = 90;
    this.animate({
      from: [0, 90],
      to: [0 - height, 0],
      time: leg,
      onUpdate: (y, { values }) => {
        playNode.setPosition(0, y);
        playNode.angle = values[1] ?? 0;
      },
    });
    let rounds = 1;
    const first = 360 * roundCount + startAngle;
    this.animate({
      from: first,
      to: startAngle,
      time: all,
      onUpdate: (angle) => {
        node.angle = angle;
        this.mark();
        // The last round clears nothing at its end. If `settle()` refuses, `rounds` stays as it is
        // and the next update tries again.
        if (first - angle < 360 * rounds || rounds >= roundCount || !this.settle()) return;
        this.ClearExclude();
        rounds += 1;
      },
      onDone: () => this.arrive(),
    });
    this.animate({
      from: 0 - height,
      to: 0,
      time: leg,
      delay: all - leg,
      onUpdate: (y) => playNode.setPosition(0, y),
    });
  }
}

registerComponent('SkillHover', SkillHover);
