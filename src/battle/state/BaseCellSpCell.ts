import type { HeroObj } from '../board/HeroObj';
import type { CfgSpCell } from './rows';

/** A cell of the board that does something to the piece on it. */
export class BaseCellSpCell {
  cfg!: CfgSpCell;
  /** The piece that stands on it. */
  hero: HeroObj | undefined;

  Start(): void {}
  OnFightStart(): void {}
  OnEnter(_hero: HeroObj): void {}
  OnExit(_hero: HeroObj): void {}
  Delete(): void {}
}
