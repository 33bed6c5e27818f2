import type { EaseName } from '../../engine/ease';
import { BaseControl } from './BaseControl';

/** Lets the player drag, hold and tap a piece of the match-3 board. */
export class SanXiaoCtrl extends BaseControl {
  /** Moves the piece within its parent. */
  MovePos(_x: number, _y: number, _done?: () => void, _duration = 0.2, _ease: EaseName = 'sineOut'): void {}
  /** Back to its cell. */
  ToInitPos(): void {}
}
