import type { Node } from '../../engine/Node';
import type { BaseBattleScene } from '../state/BaseBattleScene';
import type { BattleBoard } from './BattleBoard';
import type { MainSceneBG } from './MainSceneBG';

/** What the match-3 board needs of the scene that it stands in. */
export interface BoardScene extends BaseBattleScene {
  readonly battleBG: MainSceneBG;
  readonly board: BattleBoard;
  /** The template of a piece. */
  readonly HeroSource: Node;
  /** The board's own permission for moves. */
  _isCanCtrl: boolean;
  /** A stage was cleared, and its end waits until the board has come to rest. */
  isStageEndCallback: boolean;
  StageEndCallback(): void;
  /** With no steps left the fight begins. */
  CheckStep(steps?: number): void;
  /** Battles in which a boss chooses its columns by the board look at it before each search for lines. */
  CheckRunRunRun(): void;
}
