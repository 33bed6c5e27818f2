import type { Vec } from '../../engine/geometry';
import { BaseItem } from '../../ui/list/BaseItem';
import { nodes } from '../../ui/view/nodes';
import type { HarmTip } from '../state/BattleOtherInfo';
import { BattleHarmShowLabel } from './BattleHarmShowLabel';

/** A damage number that leaps off the monster that was hit. It is used again and again. */
export class BattleHarmShowItem extends BaseItem {
  override readonly viewNode = nodes({ Label: BattleHarmShowLabel });
  private readonly at: Vec = { x: 0, y: 0 };
  private onEnd: ((item: BattleHarmShowItem) => void) | undefined;
  private readonly ended = (): void => this.onEnd?.(this);

  /** `lane`: how many others are there already. */
  override SetData(tip: HarmTip, lane = 0): void {
    this.viewNode.Label.SetData(tip, lane);
    this.parent?.fromWorld(tip.worldPos.x, tip.worldPos.y, this.at);
    this.setPosition(this.at.x, this.at.y);
    this.SetPause(false);
    this.getTransition('show')?.play(this.ended);
  }

  SetPause(pause: boolean): void {
    const show = this.getTransition('show');
    if (show) show.paused = pause;
  }

  SetEndCallback(onEnd: (item: BattleHarmShowItem) => void): void {
    this.onEnd = onEnd;
  }

  /** For its pool. */
  destroy(): void {
    this.dispose();
  }
}
