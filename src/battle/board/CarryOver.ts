import { Timer, type TimerHandle } from '../../core/base/Timer';
import { MathHelper } from '../../core/util/MathHelper';
import { Time } from '../../engine/Time';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { SceneEffect } from '../fight/SceneEffect';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import { MAP_COL } from '../state/BattleConst';
import { BattleCtrl } from '../state/BattleCtrl';
import type { HeroBattleRow } from '../state/rows';
import type { BattleBoard } from './BattleBoard';
import type { BoardScene } from './BoardScene';
import type { HeroObj } from './HeroObj';

const GATHER = 1.2;
/** Seconds from one hero that leaves, or arrives, to the next. */
const LEAVE = 0.2;
const ARRIVE = 0.3;
/** From the light over a cell to the hero in it. */
const APPEAR = 0.25;

interface Gathering {
  hero: HeroObj;
  row: number;
  column: number;
}

/**
 * Where the pieces gather at the end of a stage: by stage from the top row down, each group by hero and one row lower
 * than the one before. Only heroes that fight get a place; the others leave theirs empty.
 */
export function gather(heroes: readonly HeroObj[], rows: number): Gathering[] {
  const stages = [...new Set(heroes.map((hero) => hero.stage))].sort((a, b) => b - a);
  const places: Gathering[] = [];
  let row = rows - 1;
  let column = -1;
  for (const [at, stage] of stages.entries()) {
    if (at > 0 && column < MAP_COL - 1) row -= 1;
    const group = heroes.filter((hero) => hero.stage === stage);
    for (const hero of group.sort((a, b) => a.data.hero_id - b.data.hero_id)) {
      column += 1;
      if (column === MAP_COL) {
        column = 0;
        row -= 1;
      }
      if (row >= 0 && stage > 0 && !hero.IsItem()) places.push({ hero, row, column });
    }
  }
  return places;
}

/** First one piece of each hero that has reached the board's highest stage, then the strongest ones that are left. */
export function choose(places: readonly Gathering[], topStage: number, count: number): HeroObj[] {
  const chosen = new Map<HeroObj, number>();
  for (const { hero } of places)
    if (hero.stage === topStage && ![...chosen.values()].includes(hero.data.hero_id))
      chosen.set(hero, hero.data.hero_id);
  const stages = [...new Set(places.map(({ hero }) => hero.stage))].sort((a, b) => b - a);
  for (const stage of stages) {
    const group = places.filter(({ hero }) => hero.stage === stage).map(({ hero }) => hero);
    for (const hero of MathHelper.UpsetArr(group)) if (chosen.size < count) chosen.set(hero, hero.data.hero_id);
  }
  return [...chosen.keys()];
}

/** Brings the strongest heroes into the next stage. */
export class CarryOver {
  /** Those that go on, from one board to the next. */
  heroProtects: HeroBattleRow[] = [];
  /** They are appearing: until the board is full there is nothing to move, and nobody to fight. */
  isPlacing = false;
  private places: Gathering[] = [];
  private collectHeros: HeroObj[] = [];
  private collect_timer_handle: TimerHandle | undefined;
  private readonly waits = new Set<number>();

  constructor(private readonly board: BattleBoard) {}

  private get scene(): BoardScene {
    return this.board.scene;
  }

  Delete(): void {
    Timer.Inst().CancelTimer(this.collect_timer_handle);
    for (const id of this.waits) Time.I.cancel(id);
  }

  SetInHeroPos(): HeroObj[] {
    const all = this.board.all();
    this.places = gather(all, this.scene.battleBG.Row);
    const top = Math.max(...all.map((hero) => hero.stage));
    this.collectHeros = choose(this.places, top, this.scene.battleInfo.skillAttri.stageHeroCount);
    const staying = new Set(this.places.map(({ hero }) => hero));
    return all.filter((hero) => !staying.has(hero));
  }

  SortHerosAnimation(done: () => void): void {
    const { places } = this;
    let moving = places.length;
    const arrive = (): void => {
      moving -= 1;
      if (moving <= 0) this.CollectHeroAnimation(done);
    };
    if (moving === 0) arrive();
    for (const { hero, row, column } of places) {
      const { x, y } = this.scene.battleBG.GetPos(row, column);
      hero.i = row;
      hero.j = column;
      hero.sanXiaoCtrl?.MovePos(x, y, arrive, GATHER, 'quadOut');
    }
  }

  private CollectHeroAnimation(done: () => void): void {
    const leaving = this.collectHeros.sort((a, b) => a.i - b.i || b.j - a.j);
    this.collectHeros = [];
    this.heroProtects = leaving.map((hero) => hero.data);
    if (leaving.length === 0) {
      done();
      return;
    }
    const next = (): void => {
      const hero = leaving.pop();
      if (!hero) {
        done();
        return;
      }
      const at = { x: hero.node.worldX, y: hero.node.worldY };
      SceneEffect.Inst().Play(SceneEffectConfig.HeroOut, undefined, at);
      AudioManager.Inst().Play(AudioTag.baoxiangquanbu);
      hero.node.active = false;
    };
    this.collect_timer_handle = Timer.Inst().AddRunTimer(next, LEAVE, leaving.length + 1);
  }

  PlaceHeroProtects(): void {
    const coming = MathHelper.UpsetArr(this.heroProtects);
    this.heroProtects = [];
    this.isPlacing = true;
    let at = 0;
    const next = (): void => {
      const data = coming.pop();
      if (!data) return;
      const row = this.scene.battleBG.Row - 1 - Math.floor(at / MAP_COL);
      const column = at % MAP_COL;
      at += 1;
      const { x, y } = this.scene.battleBG.GetWorldPos(row, column);
      SceneEffect.Inst().Play(SceneEffectConfig.HeroIn, undefined, { x, y: y - 10 });
      AudioManager.Inst().Play(AudioTag.baoxiangdan);
      const isLast = coming.length === 0;
      this.after(APPEAR, () => {
        this.board.CreteHero2(row, column, data).ShowCreate();
        if (!isLast) return;
        BattleCtrl.Inst().SaveBattle();
        this.after(ARRIVE, () => {
          this.isPlacing = false;
          this.board.MendMapCell();
        });
      });
    };
    this.collect_timer_handle = Timer.Inst().AddRunTimer(next, ARRIVE, coming.length);
  }

  private after(seconds: number, fn: () => void): void {
    const id = Time.I.after(seconds, () => {
      this.waits.delete(id);
      fn();
    });
    this.waits.add(id);
  }
}
