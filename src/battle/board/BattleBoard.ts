import { MathHelper } from '../../core/util/MathHelper';
import type { Tween } from '../../engine/Tween';
import type { MatchBoard } from '../state/BaseBattleScene';
import { MAX_MAP_ROW } from '../state/BattleConst';
import type { HeroBattleRow } from '../state/rows';
import { BoardPieces, canRise } from './BoardPieces';
import { Boxes } from './Boxes';
import { CarryOver } from './CarryOver';
import type { HeroObj } from './HeroObj';
import { MatchPhase } from './MatchPhase';
import { Refill } from './Refill';
import { TapHighlight } from './TapHighlight';
import { topStage } from './topStage';

/**
 * The match-3 board of a battle: its pieces, the player's moves and what follows from them, and what entries do to it.
 * The scene makes one, and calls `update` in every step outside the fight.
 */
export class BattleBoard extends BoardPieces implements MatchBoard {
  readonly boxes = new Boxes(this);
  private readonly phase = new MatchPhase(this);
  private readonly refill = new Refill(this);
  private readonly carryOver = new CarryOver(this);
  private readonly highlight = new TapHighlight(this);
  private awapAllHeroProgerss = 0;

  /** `dt` is the battle's time. */
  update(dt: number): void {
    this.refill.update(dt);
  }

  /** Ends what still waits, and gives every piece back. */
  Delete(): void {
    this.phase.Delete();
    this.carryOver.Delete();
    this.highlight.Delete();
    this.refill.Delete();
    this.RemoveAllHero();
  }

  override newPiece(row: number, column: number, data: HeroBattleRow): HeroObj {
    const hero = super.newPiece(row, column, data);
    if (hero.sanXiaoCtrl) hero.sanXiaoCtrl.board = this;
    return hero;
  }

  override RemoveHero(hero: HeroObj, putBack?: boolean): void {
    this.phase.forget(hero);
    super.RemoveHero(hero, putBack);
  }

  override RemoveAllHero(): void {
    this.boxes.clear();
    super.RemoveAllHero();
  }

  // Moves and what follows

  NewRound(): void {
    this.phase.NewRound();
  }

  /** The piece that follows a finger; there is only one. */
  dragged: HeroObj | undefined;
  /** Pieces on their way, by swaps, refills and fingers that have let go. */
  readonly moves = new Set<Tween>();

  /** Pieces are being made or moved. */
  get isMending(): boolean {
    return this.refill.isMending || this.carryOver.isPlacing;
  }

  /** The player may touch a piece now. */
  get acceptsMove(): boolean {
    return this.scene.isCanCtrl && !this.isMending;
  }

  /** Exchanges two pieces; who moves them pays the step. */
  SwapHero(a: HeroObj, b: HeroObj, done?: () => void, animate?: boolean): void {
    this.phase.SwapHero(a, b, done, animate);
  }

  DiscardHero(hero: HeroObj, done?: () => void): void {
    this.phase.DiscardHero(hero, done);
  }

  CheckSanXiao(): void {
    this.phase.CheckSanXiao();
  }

  /** Fills the empty cells; then the boxes are opened and lines are looked for, unless `done` does something else. */
  MendMapCell(done?: () => void): void {
    this.phase.refillNow();
    this.refill.MendMapCell(done);
  }

  /** Opens the next box, or looks for lines when there is none. */
  HandleBoxList(): void {
    this.boxes.HandleBoxList();
  }

  /** Boxes that wait to be opened. */
  GetBoxCount(): number {
    return this.boxes.count;
  }

  /** Shows for a while which pieces are like this one. */
  OnTouchSingleHero(hero?: HeroObj): void {
    this.highlight.show(hero);
  }

  // Entries

  HeroUpByHero({ data, i, j }: HeroObj, stages = 1): void {
    this.phase.HeroUp({ curData: data, i, j, level: stages });
  }

  HeroUpById(heroId: number, stage = 0): void {
    this.raise(this.GetHeroListById(heroId).filter((hero) => hero.stage === stage));
  }

  HeroUpAll(heroId = 0): void {
    this.raise(this.all((hero) => canRise(hero) && (heroId === 0 || hero.data.hero_id === heroId)));
  }

  HeroUpRandom(count: number): void {
    const heroes = this.all(canRise);
    if (heroes.length === 0) console.log('升级英雄失败，全部满级了');
    this.raise(MathHelper.UpsetArr(heroes).slice(0, count));
  }

  ResetHeroStage(hero: HeroObj, stage: number): void {
    hero.ShowCreate();
    this.become(hero, hero.data.hero_id, stage);
  }

  HeroChange(hero: HeroObj, heroId: number): void {
    this.become(hero, heroId, hero.stage);
    hero.ShowCreate();
  }

  /** Exchanges all pieces in pairs; an odd one stays. */
  SwapAllHero(): void {
    const heroes = MathHelper.UpsetArr(this.all());
    const pairs = heroes.length >> 1;
    this.awapAllHeroProgerss = pairs;
    const swapped = (): void => {
      this.awapAllHeroProgerss -= 1;
      if (this.awapAllHeroProgerss === 0) this.MendMapCell();
    };
    for (let at = 0; at < pairs; at++) {
      const [a, b] = heroes.slice(2 * at);
      if (a && b) this.SwapHero(a, b, swapped);
    }
    if (pairs === 0) this.MendMapCell();
  }

  MapAddRow(): void {
    const { battleBG } = this.scene;
    if (battleBG.Row < MAX_MAP_ROW) battleBG.CrateRowCell(battleBG.Row);
  }

  AddPreBox(stage: number): void {
    this.refill.preBoxDataList.push(stage);
  }

  // The way into the next stage

  /** The rows of the heroes that go on to the next stage. */
  get heroProtects(): readonly HeroBattleRow[] {
    return this.carryOver.heroProtects;
  }

  /** Chooses who goes on, and where each gathers; the answer are the pieces that have no place. */
  SetInHeroPos(): HeroObj[] {
    return this.carryOver.SetInHeroPos();
  }

  /** Moves the pieces together; then those that go on leave the board one by one. */
  SortHerosAnimation(done: () => void): void {
    this.carryOver.SortHerosAnimation(done);
  }

  /** Puts those who have come along on the new board; then saves the battle and fills the rest. */
  PlaceHeroProtects(): void {
    this.carryOver.PlaceHeroProtects();
  }

  private raise(heroes: readonly HeroObj[]): void {
    for (const hero of heroes) {
      this.RemoveHero(hero, false);
      this.HeroUpByHero(hero);
      this.scene.PutHeroNode(hero);
    }
  }

  private become(hero: HeroObj, heroId: number, stage: number): void {
    const row = this.scene.battleInfo.data.GetHeroBattleCfg(heroId, Math.min(stage, topStage(heroId)));
    if (row) hero.SetData(row);
  }
}
