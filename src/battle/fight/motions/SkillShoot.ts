import type { Vec } from '../../../engine/geometry';
import { registerComponent } from '../../../engine/Templates';
import { SkillFunc } from '../SkillFunc';

const UP: Readonly<Vec> = { x: 0, y: 1 };

/** Flies straight along its root's direction, and ends. */
export class SkillShoot extends SkillFunc {
  shootLength = 1500;
  shootDir: Readonly<Vec> = UP;
  /** Where the play node begins; absent: at the root. */
  startPos: Readonly<Vec> | undefined;
  private ownLength: number | undefined;

  override Reset(): void {
    super.Reset();
    this.ownLength ??= this.shootLength;
    this.shootLength = this.ownLength;
    this.startPos = undefined;
  }

  override Play(): void {
    if (this.playTime === 0) return;
    const { playNode, shootDir, scale } = this;
    const { x, y } = this.startPos ?? { x: 0, y: 0 };
    const length = this.shootLength * scale;
    this.takePlayPos();
    this.animate({
      from: [x, y],
      to: [x + shootDir.x * length, y + shootDir.y * length],
      time: this.playTime * scale,
      onUpdate: (now, { values }) => {
        const height = values[1] ?? 0;
        playNode.setPosition(now, height);
        this.moved(height);
      },
      onDone: () => this.arrive(),
    });
  }

  /** In every step, with how far it has come along its root's direction. */
  protected moved(_far: number): void {}
}

registerComponent('SkillShoot', SkillShoot);
