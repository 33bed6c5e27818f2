import { registerComponent } from '../../../engine/Templates';
import { SkillShoot } from './SkillShoot';

/** A straight shot that can grow on its way. */
export class SkillShootBig extends SkillShoot {
  isBig = false;
  /** How large it is now, for its owner's damage. */
  bigScale = 1;
  /** It grows by its own size every so many pixels. */
  bigVal = 1500;

  override Play(): void {
    this.bigScale = 1;
    super.Play();
  }

  protected override moved(far: number): void {
    if (!this.isBig) return;
    this.bigScale = 1 + far / this.bigVal;
    this.playNode.setScale(this.bigScale);
  }
}

registerComponent('SkillShootBig', SkillShootBig);
