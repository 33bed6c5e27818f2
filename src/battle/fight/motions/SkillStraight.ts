import { cosDeg, sinDeg } from '../../../engine/math';
import { registerComponent } from '../../../engine/Templates';
import { BattleData } from '../../state/BattleData';
import { SkillFunc } from '../SkillFunc';

/** Moves on and on the way it looks; a change of the battle's speed reaches it at once. */
export class SkillStraight extends SkillFunc {
  /** Pixels a second. */
  speed = 500;
  /** Seconds flown. */
  moveTime = 0;

  override Reset(): void {
    super.Reset();
    this.moveTime = 0;
  }

  override update(dt: number): void {
    const player = BattleData.Inst().GetBattleInfo();
    if (!this.isRunning || player.isPause) return;
    this.fly(dt * player.globalTimeScale);
  }

  protected fly(dt: number): void {
    const { node } = this;
    const way = this.speed * dt * this.scale;
    node.setWorldPosition(node.worldX - sinDeg(node.angle) * way, node.worldY + cosDeg(node.angle) * way);
    this.moveTime += dt;
    if (this.moveTime >= this.playTime - 1e-9) this.arrive();
  }
}

registerComponent('SkillStraight', SkillStraight);
