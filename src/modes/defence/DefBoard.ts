import type { HeroObj } from '../../battle/board/HeroObj';
import { Pieces } from '../../battle/board/Pieces';
import { SceneEffect } from '../../battle/fight/SceneEffect';
import { SceneEffectConfig } from '../../battle/fight/SceneEffectConfig';
import { SmallObjPool } from '../../battle/fight/SmallObjPool';
import { DEF_CELL_WIDTH, DEF_MAP_COL } from '../../battle/state/BattleConst';
import { HeroAnimationType } from '../../battle/state/BattleEnums';
import { BattleEventType } from '../../battle/state/BattleEvents';
import type { HeroBattleRow } from '../../battle/state/rows';
import { EventCtrl } from '../../core/base/EventCtrl';
import type { Vec } from '../../engine/geometry';
import { distance } from '../../engine/math';
import type { CfgDefBlock } from './BattleSceneModelDef';
import { cellCentre, cellNumber } from './cells';
import type { DefBattleScene } from './DefBattleScene';
import { DefBlockObj, DefBlockType } from './DefBlockObj';

/** A hero that is dropped so near to a pot goes into it. */
const POT_REACH = 60;
/** A bed lies a little below the middle of its cells. */
const BED_DOWN = 8;

/** The blocks of a stage, and the heroes on its pots. Both are kept by their cell's number. */
export class DefBoard extends Pieces {
  /** In the order in which they were placed. */
  readonly heroMap = new Map<number, HeroObj>();
  /** In the table's order. */
  readonly blockMap = new Map<number, DefBlockObj>();
  private blockPool: SmallObjPool | undefined;
  private blockFramePool: SmallObjPool | undefined;

  constructor(private readonly scene: DefBattleScene) {
    super();
  }

  all(wanted: (hero: HeroObj) => boolean = () => true): HeroObj[] {
    return [...this.heroMap.values()].filter(wanted);
  }

  GetHero(i: number, j: number): HeroObj | null {
    return j < 0 || j >= DEF_MAP_COL ? null : (this.heroMap.get(cellNumber({ i, j })) ?? null);
  }

  override SanSuoHero(heroId: number): void {
    const effects = SceneEffect.Inst();
    for (const hero of this.GetHeroListById(heroId)) {
      const block = this.blockMap.get(hero.ijNum);
      if (block) effects.Play(SceneEffectConfig.GetSkillShow2, block.node);
      effects.Play(SceneEffectConfig.GetSkillShow1, hero.node);
    }
  }

  Delete(): void {
    this.blockPool?.Clear();
    this.blockFramePool?.Clear();
  }

  // Blocks

  /** Takes the place of the last stage's. Blocks side by side share one bed. */
  ShowBlock(rows: readonly CfgDefBlock[]): void {
    const { BlockSource, BlockFrame, BottomSkillRoot, BGRoot } = this.scene;
    const blocks = (this.blockPool ??= new SmallObjPool(BlockSource, undefined, BottomSkillRoot));
    const beds = (this.blockFramePool ??= new SmallObjPool(BlockFrame, undefined, BGRoot));
    blocks.ClearRefList();
    beds.ClearRefList();
    this.blockMap.clear();
    const runs: CfgDefBlock[][] = [];
    for (const row of rows) {
      const run = runs.at(-1);
      const before = run?.at(-1);
      if (run && before?.pos_i === row.pos_i && before.pos_j === row.pos_j - 1) run.push(row);
      else runs.push([row]);
      this.CreateBlock(blocks, row);
    }
    for (const run of runs) this.CreateBlockFrame(beds, run);
  }

  private CreateBlock(pool: SmallObjPool, row: CfgDefBlock): void {
    const block = pool.Get().get(DefBlockObj);
    if (!block) throw new Error('The template of blocks has none.');
    block.SetData(row);
    const { x, y } = cellCentre(block.ij);
    block.node.setPosition(x, y);
    this.blockMap.set(cellNumber(block.ij), block);
  }

  private CreateBlockFrame(pool: SmallObjPool, run: readonly CfgDefBlock[]): void {
    const [first] = run;
    if (!first) return;
    const bed = pool.Get();
    const { x, y } = cellCentre({ i: first.pos_i, j: first.pos_j });
    bed.width = DEF_CELL_WIDTH * run.length;
    bed.setPosition(x - DEF_CELL_WIDTH / 2, y - BED_DOWN);
  }

  /** The first pot without a hero. */
  GetCanPutIJ(): number | undefined {
    return this.findPot((cell) => !this.heroMap.has(cell));
  }

  /** The pot under a place of the world. */
  potAt({ x, y }: Readonly<Vec>): number | undefined {
    return this.findPot((_, { node }) => distance(x, y, node.worldX, node.worldY) <= POT_REACH);
  }

  // Heroes

  /** Nothing is made where no free pot is. */
  place(cell: number, row: HeroBattleRow): HeroObj | undefined {
    const pot = this.blockMap.get(cell);
    if (pot?.blockType !== DefBlockType.Hero || this.heroMap.has(cell)) return undefined;
    const hero = this.scene.CrateHero();
    const { x, y } = pot.PutPos();
    hero.node.setWorldPosition(x, y);
    hero.InitPos(hero.node.x, hero.node.y);
    hero.SetData(row);
    hero.SetIJ(pot.ij.i, pot.ij.j);
    hero.PlayAnimation(HeroAnimationType.Await);
    this.heroMap.set(cell, hero);
    return hero;
  }

  /** False for a piece that is not on the board. */
  remove(hero: HeroObj): boolean {
    if (this.heroMap.get(hero.ijNum) !== hero) return false;
    this.heroMap.delete(hero.ijNum);
    this.scene.PutHeroNode(hero);
    return true;
  }

  /** Moves a hero to another pot, whose hero comes the other way. Without one it goes back to its own. */
  SwapHero(from: number, to = from, done?: () => void): void {
    const { heroMap } = this;
    const hero = heroMap.get(from);
    const other = to === from ? undefined : heroMap.get(to);
    if (!hero) return;
    if (to !== from && !other) heroMap.delete(from);
    this.move(hero, to, done);
    if (other) this.move(other, from, () => EventCtrl.Inst().emit(BattleEventType.Swap, other, hero));
  }

  private move(hero: HeroObj, cell: number, done?: () => void): void {
    const pot = this.blockMap.get(cell);
    if (!pot) throw new Error(`There is no pot in cell ${cell}.`);
    this.heroMap.set(cell, hero);
    hero.SetIJ(pot.ij.i, pot.ij.j);
    const at = pot.PutPos();
    this.scene.HeroRoot.fromWorld(at.x, at.y, hero.initPos);
    hero.MovePos(at, done);
  }

  private findPot(wanted: (cell: number, pot: DefBlockObj) => boolean): number | undefined {
    for (const [cell, block] of this.blockMap)
      if (block.blockType === DefBlockType.Hero && wanted(cell, block)) return cell;
    return undefined;
  }
}
