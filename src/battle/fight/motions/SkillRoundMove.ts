/*
 * Moves the play node on a circle around the root, testing for hits at each update, and forgets
 * who was hit after each half round.
 */
import { cosDeg, sinDeg } from '../../../engine/math';
import { registerComponent } from '../../../engine/Templates';
import { FIGHT_CELL_WIDTH } from '../../state/BattleConst';
import { SkillFunc } from '../SkillFunc';

/** Circles its root, counter-clockwise, and hits everybody once in each half of a round. */
export class SkillRoundMove extends SkillFunc {
  radius = FIGHT_CELL_WIDTH;
  playRoundNum = 1;
  /** Degrees; 0 is to the right. */
  initAngel = 0;
  /** Half rounds. */
  roundNum = 1;

  override Reset(): void {
    super.Reset();
    this.radius = FIGHT_CELL_WIDTH;
    this.playRoundNum = 1;
    this.initAngel = 0;
  }

  override Play(): void {
    const { playNode, node, initAngel } = this;
    this.roundNum = 1;
    this.takePlayPos();
    this.animate({
      from: initAngel,
      to: initAngel + 360 * this.playRoundNum,
      time: this.playTime * this.playRoundNum,
      onUpdate: (angle) => {
        // The root's position is read anew each time, so the circle follows a root that moves.
        playNode.setWorldPosition(node.worldX + this.radius * cosDeg(angle), node.worldY + this.radius * sinDeg(angle));
        this.mark();
        // From a start of 90 the marks are 270 and 450. One update passes at most one mark, and a
        // refusal by `settle()` leaves it for the next.
        if (angle < this.roundNum * 180 + initAngel || !this.settle()) return;
        this.ClearExclude();
        this.roundNum += 1;
      },
      onDone: () => this.arrive(),
    });
  }
}

registerComponent('SkillRoundMove', SkillRoundMove);
