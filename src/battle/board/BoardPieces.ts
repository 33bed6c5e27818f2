import { MathHelper } from '../../core/util/MathHelper';
import { MAP_COL } from '../state/BattleConst';
import { HeroAnimationType, HeroObjBuffType } from '../state/BattleEnums';
import type { HeroBattleRow } from '../state/rows';
import type { BoardScene } from './BoardScene';
import type { HeroObj } from './HeroObj';
import { type Columns, SanXiaoLogic } from './SanXiaoLogic';

/** Counts of `GetHeroCount` that are no stage: every piece, or every one that fights. */
const EVERY = -1;
const FIGHTING = -2;

/** Where each piece of the match-3 board stands. */
export class BoardPieces {
  /** By column, then by row from the base on. */
  readonly heros: Columns = Array.from({ length: MAP_COL }, () => []);
  readonly sanxiao = new SanXiaoLogic(this.heros, () => this.scene.battleInfo.skillAttri.isCanXieJiao);

  constructor(readonly scene: BoardScene) {}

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

  /** All pieces, by their cell's index. */
  pieces(): Map<number, HeroBattleRow> {
    return new Map(this.all().map((hero) => [hero.ijNum, hero.data]));
  }

  GetHero(row: number, column: number): HeroObj | null {
    return this.heros[column]?.[row] ?? null;
  }

  GetHeroCount(heroId: number, stage: number): number {
    const counts = (one: number): boolean => stage === EVERY || (stage === FIGHTING ? one > 0 : one === stage);
    return this.all(({ data }) => data.hero_id === heroId && counts(data.stage)).length;
  }

  GetMaxStageHero(heroId: number): HeroObj | null {
    return highest(this.all(({ data }) => data.hero_id === heroId)) ?? null;
  }

  GetMaxCanUpHero(): HeroObj | undefined {
    return highest(this.all((hero) => !hero.IsFull()));
  }

  GetHeroListByLevel(stage: number): HeroObj[] {
    return this.all((hero) => !hero.IsItem() && hero.stage === stage);
  }

  GetHeroListById(heroId: number): HeroObj[] {
    return this.all((hero) => !hero.IsItem() && hero.data.hero_id === heroId);
  }

  GetNotFullCount(): number {
    return this.all(canRise).length;
  }

  /** The fighting heroes in the square of so many cells around a piece, without itself. */
  GetRoundHeros(hero: HeroObj, radius: number): HeroObj[] {
    const near = (one: HeroObj): boolean =>
      Math.abs(one.i - hero.i) <= radius && Math.abs(one.j - hero.j) <= radius && one !== hero;
    return this.all((one) => near(one) && !one.IsItem() && one.stage > 0);
  }

  /** Draws cells until one holds a piece that will do; after some draws there is none. */
  GetRandomHero(exclude?: HeroObj, noItem = false, minStage = 0): HeroObj | undefined {
    const rows = this.scene.battleBG.Row;
    for (let draws = (this.heros[0]?.length ?? 0) * MAP_COL - 1; draws > 0; draws--) {
      const column = MathHelper.GetRandomNum(0, MAP_COL - 1);
      const hero = this.GetHero(MathHelper.GetRandomNum(0, rows - 1), column);
      if (!hero || hero === exclude || hero.HasBuff(HeroObjBuffType.WaitDie)) continue;
      if ((noItem && hero.IsItem()) || hero.stage < minStage) continue;
      return hero;
    }
    return undefined;
  }

  /** Shows on a hero's pieces that they have grown stronger. */
  SanSuoHero(heroId: number): void {
    for (const hero of this.GetHeroListById(heroId)) if (hero.stage > 0) hero.ShowUpAttri();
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

/** The first of those with the highest stage. */
function highest(heroes: readonly HeroObj[]): HeroObj | undefined {
  let best: HeroObj | undefined;
  for (const hero of heroes) if (!best || hero.stage > best.stage) best = hero;
  return best;
}
