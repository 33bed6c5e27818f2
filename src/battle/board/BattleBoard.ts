import type { HeroBattleRow } from '../state/rows';
import type { MatchBoard } from '../state/BaseBattleScene';
import type { BoardScene } from './BoardScene';
import type { HeroObj } from './HeroObj';
import { type Columns, SanXiaoLogic } from './SanXiaoLogic';

/**
 * The match-3 board of a battle: its pieces, the player's moves and what follows from them, and what entries do to it.
 * The scene makes one, calls `update` in every step outside the fight, and asks it for pieces.
 */
export class BattleBoard implements MatchBoard {
  /** By column, then by row. */
  readonly heros: Columns = [];
  /** New pieces that wait below the board. */
  readonly heros2: HeroObj[][] = [];
  readonly sanxiao = new SanXiaoLogic(this.heros);
  /** Merges of heroes in this round; a round begins with 0. */
  curRoundUpCount = 0;
  /** The rows of the heroes that go on to the next stage. */
  heroProtects: HeroBattleRow[] = [];

  constructor(readonly scene: BoardScene) {}

  /** `dt` is the battle's time. */
  update(_dt: number): void {}
  /** Ends what still waits, and gives every piece back. */
  Delete(): void {}

  // Pieces

  GetHero(_row: number, _column: number): HeroObj | null {
    return null;
  }
  GetHeroCount(_heroId: number, _stage: number): number {
    return 0;
  }
  GetMaxStageHero(_heroId: number): HeroObj | null {
    return null;
  }
  GetRandomHero(_exclude?: HeroObj, _noItem?: boolean, _minStage?: number): HeroObj | undefined {
    return undefined;
  }
  GetRoundHeros(_hero: HeroObj, _radius: number): HeroObj[] {
    return [];
  }
  GetMaxCanUpHero(): HeroObj | undefined {
    return undefined;
  }
  GetHeroListByLevel(_stage: number): HeroObj[] {
    return [];
  }
  GetHeroListById(_heroId: number): HeroObj[] {
    return [];
  }
  GetNotFullCount(): number {
    return 0;
  }
  SanSuoHero(_heroId: number): void {}
  /** Calls `visit` for each piece, column by column from the base on, until it answers true. */
  ForeachHeros(_visit: (hero: HeroObj, row: number, column: number) => boolean | void): void {}
  pieces(): Map<number, HeroBattleRow> {
    return new Map();
  }
  CreteHero2(_row: number, _column: number, _data: HeroBattleRow): HeroObj {
    throw new Error('The board is not ready.');
  }
  AddHero(_hero: HeroObj): void {}
  RemoveHero(_hero: HeroObj, _putBack = true): void {}
  RemoveAllHero(): void {}

  // Moves and what follows

  SwapHero(_a: HeroObj, _b: HeroObj, _done?: () => void, _animate = true): void {}
  DiscardHero(_hero: HeroObj, _done?: () => void): void {}
  CheckSanXiao(): void {}
  MendMapCell(_done?: () => void): void {}
  HandleBoxList(): void {}
  /** Boxes that wait to be opened. */
  GetBoxCount(): number {
    return 0;
  }
  OnTouchSingleHero(_hero?: HeroObj): void {}

  // Entries

  HeroUpByHero(_hero: HeroObj, _stages = 1): void {}
  HeroUpById(_heroId: number, _stage = 0): void {}
  HeroUpAll(_heroId?: number): void {}
  HeroUpRandom(_count: number): void {}
  ResetHeroStage(_hero: HeroObj, _stage: number): void {}
  HeroChange(_hero: HeroObj, _heroId: number): void {}
  SwapAllHero(): void {}
  MapAddRow(): void {}
  AddPreBox(_stage: number): void {}

  // The way into the next stage

  /** Chooses who goes on; `leave` gets the pieces that do not. */
  SetInHeroPos(): HeroObj[] {
    return [];
  }
  /** Moves the chosen ones together and takes them off the board. */
  SortHerosAnimation(done: () => void): void {
    done();
  }
  /** Puts them on the new stage's board; then saves and fills the rest. */
  PlaceHeroProtects(): void {}
}
