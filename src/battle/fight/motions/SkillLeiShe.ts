import { MathHelper } from '../../../core/util/MathHelper';
import type { Vec } from '../../../engine/geometry';
import { distance } from '../../../engine/math';
import { registerComponent } from '../../../engine/Templates';
import { SkillFunc } from '../SkillFunc';

/** A beam from where it stands to `endPoint`. It lasts for real seconds, whatever the battle does. */
export class SkillLeiShe extends SkillFunc {
  /** In the world; set by the owner. */
  endPoint: Readonly<Vec> = { x: 0, y: 0 };
  startPoint: Readonly<Vec> = { x: 0, y: 0 };
  private ending = 0;

  override Reset(): void {
    super.Reset();
    this.playNode.setScale(1, 0);
  }

  override Play(): void {
    const { node, playNode, endPoint } = this;
    const start = { x: node.worldX, y: node.worldY };
    this.startPoint = start;
    playNode.setScale(1, distance(start.x, start.y, endPoint.x, endPoint.y) / (node.height || 1));
    playNode.angle = 360 - MathHelper.GetVecAngle(endPoint, start);
    // Its owner hears of the strike, which touches nobody.
    this.tellHit([]);
    this.ending = this.after(this.playTime * this.scale, () => this.StopSkill(this));
  }

  override Stop(): void {
    this.cancel(this.ending);
    this.playNode.setScale(1, 0);
    super.Stop();
  }
}

registerComponent('SkillLeiShe', SkillLeiShe);
