import { MathHelper } from '../../core/util/MathHelper';
import { MAP_COL } from '../state/BattleConst';
import { HeroAnimationType } from '../state/BattleEnums';
import type { HeroBattleRow } from '../state/rows';
import type { BoardScene } from './BoardScene';
import type { HeroObj } from './HeroObj';
import { highest, mayBeDrawn, Pieces } from './Pieces';
import { type Columns, SanXiaoLogic } from './SanXiaoLogic';

/** Where each piece of the match-3 board stands. */
export class BoardPieces extends Pieces {
  /** By column, then by row from the base on. */
  readonly heros: Columns = Array.from({ length: MAP_COL }, () => []);
  readonly sanxiao = new SanXiaoLogic(this.heros, () => this.scene.battleInfo.skillAttri.isCanXieJiao);

  constructor(readonly scene: BoardScene) {
    super();
  }

  /** Calls `visit` for each piece, column by column from the base on, until it answers true. */
  ForeachHeros(visit: (hero: HeroObj, row: number, column: number) => boolean | void): void {
    for (const [column, pieces] of this.heros.entries())
      // A copy: the visitor may put another piece in the place of this one, which must not be visited again.
      for (const [row, hero] of [...pieces].entries()) if (hero && visit(hero, row, column)) return;
  }

  all(wanted: (hero: HeroObj) => boolean = () => true): HeroObj[] {
    const found: HeroObj[] = [];
    this.ForeachHeros((hero) => void (wanted(hero) && found.push(hero)));
    return found;
  }

  GetHero(row: number, column: number): HeroObj | null {
    return this.heros[column]?.[row] ?? null;
  }

  GetMaxCanUpHero(): HeroObj | undefined {
    return highest(this.all((hero) => !hero.IsFull()));
  }

  GetHeroListByLevel(stage: number): HeroObj[] {
    return this.all((hero) => !hero.IsItem() && hero.stage === stage);
  }

  GetNotFullCount(): number {
    return this.all(canRise).length;
  }

  /** Draws cells until one holds a piece that will do; after some draws there is none. */
  override GetRandomHero(exclude?: HeroObj, noItem = false, minStage = 0): HeroObj | undefined {
    const rows = this.scene.battleBG.Row;
    for (let draws = (this.heros[0]?.length ?? 0) * MAP_COL - 1; draws > 0; draws--) {
      const column = MathHelper.GetRandomNum(0, MAP_COL - 1);
      const hero = this.GetHero(MathHelper.GetRandomNum(0, rows - 1), column);
      if (hero && mayBeDrawn(hero, exclude, noItem, minStage)) return hero;
    }
    return undefined;
  }

  /** A new piece in a cell. */
  CreteHero2(row: number, column: number, data: HeroBattleRow): HeroObj {
    const hero = this.newPiece(row, column, data);
    this.AddHero(hero);
    return hero;
  }

  /** Writes the piece into its cell. */
  AddHero(hero: HeroObj): void {
    const column = this.heros[hero.j];
    if (column) column[hero.i] = hero;
  }

  /** Takes a piece off the board; its node goes back to the pool unless somebody still needs it. */
  RemoveHero(hero: HeroObj, putBack = true): void {
    this.lift(hero);
    if (putBack) this.scene.PutHeroNode(hero);
  }

  RemoveAllHero(): void {
    const all = this.all();
    for (const column of this.heros) column.length = 0;
    for (const hero of all) this.scene.PutHeroNode(hero);
  }

  /** From now on the piece belongs to another cell, wherever it is drawn. */
  toCell(hero: HeroObj, row: number, column: number): void {
    this.lift(hero);
    hero.SetIJ(row, column);
    this.AddHero(hero);
  }

  /** Draws a piece in its cell. */
  settle(hero: HeroObj): void {
    const { x, y } = this.scene.battleBG.GetPos(hero.i, hero.j);
    hero.InitPos(x, y);
  }

  /** A new piece at a place, which may lie below the board; it is not on the board yet. */
  newPiece(row: number, column: number, data: HeroBattleRow): HeroObj {
    const hero = this.scene.CrateHero();
    hero.SetData(data);
    hero.SetIJ(row, column);
    this.settle(hero);
    hero.PlayAnimation(HeroAnimationType.Await);
    return hero;
  }

  /** Empties the piece's cell, if it is still the one there. */
  private lift(hero: HeroObj): void {
    const column = this.heros[hero.j];
    if (column?.[hero.i] === hero) column[hero.i] = undefined;
  }
}

/** A hero that has not reached its top stage. */
export const canRise = (hero: HeroObj): boolean => !hero.IsItem() && !hero.IsFull();
