import type { MonsterObj } from '../fight/MonsterObj';
import { BattleData } from '../state/BattleData';
import type { BattleScene } from './BattleScene';
import { ColumnWaves, type HeroPoint } from './ColumnWaves';

/** Up to this round monsters come only where a hero stands. */
const EARLY_ROUNDS = 3;

/** The waves of the match-3 battle: gentle at first, with announced bosses, and each kind of monster introduced. */
export class MainWaves extends ColumnWaves<BattleScene> {
  /** The marks on the board have promised this place, whatever heroes stand there. */
  protected bossPoint(): number | undefined {
    return this.scene.bossColumns.next();
  }

  /** Column and row of the fighting hero that is nearest to the base, for each column that has one. */
  protected override heroPoints(round: number): HeroPoint[] {
    if (round > EARLY_ROUNDS) return [];
    const points = new Map<number, number>();
    this.scene.board.ForeachHeros((hero, row, column) => {
      if (!hero.IsItem() && hero.stage > 0 && !points.has(column)) points.set(column, row);
    });
    return [...points];
  }

  protected override appeared({ data }: MonsterObj): void {
    const { dataModel } = this.scene;
    if (!dataModel.IsMonsterTip(data)) return;
    BattleData.Inst().AddMonsterTip(data);
    dataModel.RecordMonsterTip(data);
  }
}
