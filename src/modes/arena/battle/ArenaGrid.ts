import type { HeroObj } from '../../../battle/board/HeroObj';
import { Pieces } from '../../../battle/board/Pieces';
import { QueuePlayFunc } from '../../../battle/fight/QueuePlayFunc';
import { ARENA_MAP_COL, ARENA_MAP_ROW } from '../../../battle/state/BattleConst';
import { BattleData } from '../../../battle/state/BattleData';
import { HeroAnimationType } from '../../../battle/state/BattleEnums';
import { ArenaData } from '../ArenaData';
import type { ArenaBattleScene } from './ArenaBattleScene';

/** A piece that is still to be made, for this cell. */
interface Coming {
  out_time: number;
  row: number;
  column: number;
}

/** So many pieces are made in one step. */
const AT_ONCE = 3;
const NEXT_STEP = 0.001;
/** Seconds for the way up from below the board. */
const RISE = 0.6;

/** The heroes of one side of an arena. They stand as the line-up says, and nobody moves them. */
export class ArenaGrid extends Pieces {
  /** By column, then by row from the base on. */
  private readonly heros: HeroObj[][] = Array.from({ length: ARENA_MAP_COL }, () => []);
  private readonly createHeroActionQueue = new QueuePlayFunc<Coming>();

  constructor(private readonly scene: ArenaBattleScene) {
    super();
    this.createHeroActionQueue.OnPlay((cell) => this.PlayCreateHeroAction(cell));
  }

  all(wanted: (hero: HeroObj) => boolean = () => true): HeroObj[] {
    return this.heros.flat().filter(wanted);
  }

  GetHero(row: number, column: number): HeroObj | null {
    return this.heros[column]?.[row] ?? null;
  }

  /** A side has all its entries before its heroes come. */
  override SanSuoHero(): void {}

  update(dt: number): void {
    this.createHeroActionQueue.Update(dt);
  }

  /** Makes the pieces below the board, a few in each step, and lets them rise into their cells. */
  MendMapCell(done: () => void): void {
    const cells = Array.from({ length: ARENA_MAP_COL * ARENA_MAP_ROW }, (_, at) => ({
      out_time: at % AT_ONCE === 0 ? NEXT_STEP : 0,
      row: ARENA_MAP_ROW - 1 - (at % ARENA_MAP_ROW),
      column: Math.floor(at / ARENA_MAP_ROW),
    }));
    this.createHeroActionQueue.Reset(cells);
    this.createHeroActionQueue.OnFinish(() => this.rise(done));
  }

  private PlayCreateHeroAction({ row, column }: Coming): void {
    const { scene } = this;
    const arena = ArenaData.Inst();
    const battle = BattleData.Inst();
    const node = arena.GetBattleHeroInfo(row, column, scene.tag);
    const cfg = battle.GetHeroBattleCfg(node.heroId, arena.GetHeroBattleStage(node));
    const pieces = this.heros[column];
    if (!cfg || !pieces) return;
    const hero = scene.CrateHero();
    hero.SetData(cfg);
    hero.SetIJ(row, column);
    // An empty slot holds an inert item, which would look like a coin to be won.
    hero.node.alpha = hero.IsItem() ? 0 : 1;
    hero.PlayAnimation(HeroAnimationType.Await);
    const { x, y } = scene.battleBG.GetPos(row - ARENA_MAP_ROW, column);
    hero.node.setPosition(x, y);
    pieces[row] = hero;
  }

  private rise(done: () => void): void {
    const { battleBG } = this.scene;
    const heroes = this.all();
    let mendMoveProgerss = heroes.length;
    for (const hero of heroes) {
      const arrived = (): void => {
        hero.InitPos(hero.node.x, hero.node.y);
        mendMoveProgerss -= 1;
        if (mendMoveProgerss === 0) done();
      };
      hero.MovePos(battleBG.GetWorldPos(hero.i, hero.j), arrived, RISE);
    }
  }
}
