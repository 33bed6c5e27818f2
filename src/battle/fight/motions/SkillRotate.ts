/*
 * Spins the play node from its start angle through `rotationValue`, testing for hits on the way,
 * and lets monsters be hit again after a full turn.
 */
import { registerComponent } from '../../../engine/Templates';
import { SkillFunc } from '../SkillFunc';

/** Turns on the spot, and hits everybody once in each turn. */
export class SkillRotate extends SkillFunc {
  /** Degrees in all. */
  rotationValue = 360;
  startAngle = 0;
  roundNum = 1;

  override Reset(): void {
    super.Reset();
    this.rotationValue = 360;
    this.startAngle = 0;
  }

  override Play(): void {
    if (this.playTime === 0) return;
    const { playNode, startAngle, rotationValue } = this;
    this.roundNum = 1;
    this.takePlayPos();
    playNode.angle = startAngle;
    // `playTime` is the time of one full turn: 0.5 seconds with 720 degrees lasts 1 second.
    this.animate({
      from: startAngle,
      to: startAngle + rotationValue,
      time: (this.playTime * rotationValue) / 360,
      onUpdate: (angle) => {
        playNode.angle = angle;
        this.mark();
        // The angle must pass the mark, not just reach it, so a single turn of 360 ends without
        // clearing.
        if (angle <= 360 * this.roundNum + startAngle || !this.settle()) return;
        this.ClearExclude();
        this.roundNum += 1;
      },
      onDone: () => this.arrive(),
    });
  }
}

registerComponent('SkillRotate', SkillRotate);
