import { tween, type Tween } from '../../engine/Tween';
import { BaseItem } from '../list/BaseItem';

/** Seconds of each of the two halves of the jump. */
const HALF = 0.12;

/** A card that jumps into its place when its turn has come; until then its child `GpShow` is hidden. */
export class PopItem extends BaseItem {
  private move: Tween | undefined;

  EffShow(): void {
    this.SetGpShowVisible();
    this.scaleTo(0.8, 1.1, () => this.scaleTo(1.1, 1));
  }

  /** Without a movement. */
  SetGpShowVisible(): void {
    const shown = this.getChild('GpShow');
    if (shown) shown.visible = true;
  }

  override onDestroy(): void {
    this.move?.kill();
    super.onDestroy();
  }

  private scaleTo(from: number, to: number, onDone?: () => void): void {
    this.move?.kill();
    this.setScale(from);
    this.move = tween({
      from,
      to,
      time: HALF,
      ease: 'quartOut',
      onUpdate: (scale) => this.setScale(scale),
      ...(onDone && { onDone }),
    });
  }
}
