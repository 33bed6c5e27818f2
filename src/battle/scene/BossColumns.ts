import { MonsterType, SceneType } from '../../core/enums/Battle';
import { MathHelper } from '../../core/util/MathHelper';
import { BattleData } from '../state/BattleData';
import type { BattleScene } from './BattleScene';

/** In battles with one long match-3 phase the boss chooses its columns when so many steps are left. */
const STEPS_LEFT = 15;

/** Where bosses will come down. The board shows it, so that the player can gather heroes there. */
export class BossColumns {
  /** Successive bosses take them in turn; a mark covers its column and those beside it. */
  showBoosRangeCol: number[] = [];

  constructor(private readonly scene: BattleScene) {}

  IsSceneBossRange(): boolean {
    const { sceneType } = this.scene.battleInfo;
    return sceneType === SceneType.RunRunRun || sceneType === SceneType.ShenDian;
  }

  GetBossCols(count: number): number[] {
    return count >= 2 ? [1, 4] : [MathHelper.GetRandomNum(1, 4)];
  }

  /** Chooses the columns once the round with a boss is near. */
  ReadyStageFull(): void {
    const { battleInfo, battleBG, dataModel } = this.scene;
    const isDue = this.IsSceneBossRange() ? battleInfo.GetStepNum() <= STEPS_LEFT : dataModel.curStage.IsFull();
    if (!isDue) return;
    const bosses = dataModel.curRoundGroup.filter(({ monster_id }) => this.isBoss(monster_id)).length;
    // A battle that is taken up again keeps its columns.
    if (bosses > 0 && battleInfo.showBoosRangeCol.length === 0) battleInfo.showBoosRangeCol = this.GetBossCols(bosses);
    this.showBoosRangeCol = bosses > 0 ? battleInfo.showBoosRangeCol : [];
    if (bosses > 0) battleBG.SetBossRange(this.showBoosRangeCol);
  }

  /** The column of the next boss, if one was chosen. */
  next(): number | undefined {
    const column = this.showBoosRangeCol.shift();
    if (column !== undefined) this.showBoosRangeCol.push(column);
    return column;
  }

  /** Before each search for lines. */
  CheckRunRunRun(): void {
    const near = this.showBoosRangeCol.length === 0 && this.scene.battleInfo.GetStepNum() <= STEPS_LEFT;
    if (near && this.IsSceneBossRange()) this.ReadyStageFull();
  }

  ClearBossRange(): void {
    this.scene.battleBG.SetBossRange();
    this.scene.battleInfo.showBoosRangeCol = [];
  }

  private isBoss(monster: number): boolean {
    return BattleData.Inst().GetSceneMonsterCfg(monster)?.monster_type === MonsterType.Boss;
  }
}
