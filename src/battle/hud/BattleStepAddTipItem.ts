import { tween } from '../../engine/Tween';
import { BaseItem } from '../../ui/list/BaseItem';
import type { StepTip } from '../state/BattleOtherInfo';

/** Pixels and seconds of its way up. */
const RISE = 50;
const TIME = 1;

/** Steps that a cascade has brought; they rise from the piece that caused it. */
export class BattleStepAddTipItem extends BaseItem {
  override SetData({ worldPos, num }: StepTip): void {
    this.text = `+${num}`;
    const at = this.parent?.fromWorld(worldPos.x, worldPos.y) ?? { x: 0, y: 0 };
    this.setPosition(at.x, at.y);
    tween({
      from: at.y,
      to: at.y - RISE,
      time: TIME,
      ease: 'cubicOut',
      while: () => !this.isDisposed,
      onUpdate: (y) => (this.y = y),
      onDone: () => this.dispose(),
    });
  }
}
