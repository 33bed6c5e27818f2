import type { Rect, Vec } from '../../engine/geometry';
import { FIGHT_CELL_WIDTH } from '../state/BattleConst';

/** Where a plant notices monsters, in cells: a rectangle around its place in it or, with `r`, a circle of that width. */
export class HeroAttackRange {
  private readonly box: Rect = { x: 0, y: 0, width: 0, height: 0 };
  private at: (Vec & { scale: number }) | undefined;

  constructor(
    public w: number,
    public h: number,
    public r?: number,
    readonly anchorX = 0.5,
    readonly anchorY = 0.5,
  ) {}

  /** Always the same object. */
  GetWordAABB({ x, y }: Readonly<Vec>, scale: number): Readonly<Rect> {
    const { box, at } = this;
    if (at && at.x === x && at.y === y && at.scale === scale) return box;
    this.at = { x, y, scale };
    box.width = this.w * FIGHT_CELL_WIDTH * scale;
    box.height = this.h * FIGHT_CELL_WIDTH * scale;
    box.x = x - box.width * this.anchorX;
    box.y = y - box.height * this.anchorY;
    return box;
  }

  /** For whoever has changed `w` or `h`. */
  ReSetAABB(): void {
    this.at = undefined;
  }
}
