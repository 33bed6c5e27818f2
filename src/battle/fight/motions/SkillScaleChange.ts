import { Component } from '../../../engine/Component';
import { MotionStreak } from '../../../engine/effects/MotionStreak';
import type { Node } from '../../../engine/Node';
import { registerComponent } from '../../../engine/Templates';
import { SkillFunc } from '../SkillFunc';

/** Gives an enlarged skill a streak that is as much wider. */
export class SkillScaleChange extends Component {
  static readonly nodes: readonly string[] = ['motionStreak'];

  /** Carries the streak. */
  motionStreak: Node | undefined;
  private width = 0;

  override onLoad(): void {
    this.width = this.streak?.stroke ?? 0;
  }

  override onEnable(): void {
    // Its owner sets the size after he has taken the node.
    this.after(0, () => {
      const { streak, node } = this;
      if (streak) streak.stroke = this.width * node.scaleX * (node.get(SkillFunc)?.playNode.scaleX ?? 1);
    });
  }

  private get streak(): MotionStreak | undefined {
    return this.motionStreak?.get(MotionStreak);
  }
}

registerComponent('SkillScaleChange', SkillScaleChange);
