import { QueuePlayFunc } from '../fight/QueuePlayFunc';
import { MAP_COL } from '../state/BattleConst';
import { BattleState } from '../state/BattleEnums';
import type { BattleBoard } from './BattleBoard';
import type { HeroObj } from './HeroObj';
import { CreateSafetyHeroData } from './newPieces';

interface CreateHeroQueueInfo {
  i: number;
  j: number;
  out_time: number;
}

/** From so many new pieces on, a column comes in portions, so that a whole board is not made in one step. */
const MANY = 6;
const PORTION = 3;
const MOVE = 0.4;

enum Stage {
  Idle,
  /** New pieces are being made below the board. */
  Making,
  /** The pieces are on their way to their cells. */
  Moving,
}

/**
 * Fills the board: pieces close up away from the base, and new ones follow them from below. It goes on step by step, so
 * it also ends when entries take pieces away meanwhile.
 */
export class Refill {
  /** Stages of the boxes that come next, the last one first. */
  readonly preBoxDataList: number[] = [];
  private stage = Stage.Idle;
  /** New pieces that wait below the board, by column. */
  private readonly heros2: HeroObj[][] = Array.from({ length: MAP_COL }, () => []);
  private readonly createHeroActionQueue = new QueuePlayFunc<CreateHeroQueueInfo>();
  private mendCallback: (() => void) | undefined;

  constructor(private readonly board: BattleBoard) {
    this.createHeroActionQueue.OnPlay((item) => this.PlayCreateHeroAction(item));
  }

  /** Meanwhile the player must not touch a piece. */
  get isMending(): boolean {
    return this.stage !== Stage.Idle;
  }

  update(dt: number): void {
    if (this.stage === Stage.Making) this.createHeroActionQueue.Update(dt);
    // Whoever is still on the way arrives first.
    if (this.stage === Stage.Idle || this.board.moves.size > 0) return;
    if (this.stage === Stage.Moving) this.MendMapCellFinishCallback();
    else if (this.createHeroActionQueue.IsFinish()) this.movePieces();
  }

  /** Without `done` the boxes follow, or what was given before. */
  MendMapCell(done?: () => void): void {
    if (done) this.mendCallback = done;
    // When those that move have arrived, holes are looked for again.
    if (this.stage === Stage.Moving) return;
    this.stage = Stage.Making;
    if (this.createHeroActionQueue.IsFinish()) this.createHeroActionQueue.Clear();
    for (let column = 0; column < MAP_COL; column++) this.CreateNewHero(column, this.missing(column));
  }

  /** Gives back what waits below the board. */
  Delete(): void {
    this.stage = Stage.Idle;
    this.createHeroActionQueue.Clear();
    this.mendCallback = undefined;
    for (const waiting of this.heros2) for (const hero of waiting.splice(0)) this.board.scene.PutHeroNode(hero);
  }

  private holes(column: number): number {
    let count = 0;
    for (let row = 0; row < this.board.scene.battleBG.Row; row++) if (!this.board.GetHero(row, column)) count += 1;
    return count;
  }

  /** Holes for which no piece has been made or ordered yet. */
  private missing(column: number): number {
    const { queue, index } = this.createHeroActionQueue;
    const ordered = queue.slice(index).filter((item) => item.j === column).length;
    return this.holes(column) - this.waiting(column).length - ordered;
  }

  private waiting(column: number): HeroObj[] {
    return this.heros2[column] ?? [];
  }

  private CreateNewHero(column: number, count: number): void {
    const { createHeroActionQueue: queue } = this;
    const below = this.waiting(column).length;
    for (let at = 0; at < count; at++) {
      const waits = count >= MANY && at % PORTION === 1;
      queue.PushData({ i: -1 - below - at, j: column, out_time: waits ? 0.001 : 0 });
    }
    if (count > 0 && count < MANY) queue.Update(1);
  }

  private PlayCreateHeroAction({ i, j }: CreateHeroQueueInfo): void {
    const { board } = this;
    const hero = board.newPiece(i, j, CreateSafetyHeroData(board.scene.battleInfo, j, this.preBoxDataList));
    this.waiting(j).push(hero);
    board.boxes.add(hero);
  }

  /** In each column the pieces keep their order, the new ones behind the others, and leave no hole above them. */
  private movePieces(): void {
    const { board } = this;
    this.stage = Stage.Moving;
    const { Row } = board.scene.battleBG;
    for (const [column, waiting] of this.heros2.entries()) {
      const there = board.all((hero) => hero.j === column).reverse();
      let row = Row;
      for (const hero of [...there, ...waiting.splice(0)]) {
        row -= 1;
        if (row !== hero.i) this.MoveHero(hero, row);
      }
    }
  }

  private MoveHero(hero: HeroObj, row: number): void {
    const { board } = this;
    if (hero.i < 0) hero.look.Emerge(MOVE / 2);
    board.toCell(hero, row, hero.j);
    const { x, y } = board.scene.battleBG.GetPos(row, hero.j);
    const arrive = (): void => {
      board.settle(hero);
      hero.look.Land();
    };
    hero.sanXiaoCtrl?.MovePos(x, y, arrive, MOVE);
  }

  private MendMapCellFinishCallback(): void {
    const { board, mendCallback } = this;
    this.stage = Stage.Idle;
    for (let column = 0; column < MAP_COL; column++) {
      if (this.holes(column) === 0) continue;
      // Pieces have left the board meanwhile.
      this.MendMapCell();
      return;
    }
    this.mendCallback = undefined;
    if (mendCallback) mendCallback();
    else if (board.scene.battleInfo.GetBattleState() === BattleState.SanXiao) board.HandleBoxList();
  }
}
