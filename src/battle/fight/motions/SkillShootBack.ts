/*
 * Tweens the play node along shootDir in one leg, or in two when isBack is set, and reports the
 * end through arrive. Reset clears isBack, so an owner has to set it afterwards, and before the
 * first leg ends, since it is read only then.
 */
import type { Vec } from '../../../engine/geometry';
import { registerComponent } from '../../../engine/Templates';
import { SkillFunc } from '../SkillFunc';

const UP: Readonly<Vec> = { x: 0, y: 1 };
/** Where it is caught again. */
const HAND = { x: 0, y: 50 };

/** Flies out and, as a boomerang, back, when it can hit everybody again. */
export class SkillShootBack extends SkillFunc {
  shootLength = 1500;
  shootDir: Readonly<Vec> = UP;
  isBack = false;
  /** For its owner: the hits. */
  touNum = 0;

  override Reset(): void {
    super.Reset();
    this.isBack = false;
    this.touNum = 0;
  }

  override Play(): void {
    if (this.playTime === 0) return;
    const { shootDir, shootLength } = this;
    const far = { x: shootDir.x * shootLength, y: shootDir.y * shootLength };
    this.takePlayPos();
    this.fly({ x: 0, y: 0 }, far, () => {
      if (!this.isBack) {
        this.arrive();
        return;
      }
      // On false nothing follows: neither the second leg nor arrive.
      if (!this.settle()) return;
      this.ClearExclude();
      // The way back takes a full playTime too, so a playTime of 2 makes 4 in all.
      this.fly(far, HAND, () => this.arrive());
    });
  }

  private fly(from: Readonly<Vec>, to: Readonly<Vec>, onDone: () => void): void {
    const { playNode, playTime } = this;
    this.animate({
      from: [from.x, from.y],
      to: [to.x, to.y],
      time: playTime,
      onUpdate: (now, { values }) => playNode.setPosition(now, values[1] ?? 0),
      onDone,
    });
  }
}

registerComponent('SkillShootBack', SkillShootBack);
