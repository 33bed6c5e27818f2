/*
 * Turns the tables of a battle into gardens and rounds, and tells which of them are current. The
 * position itself lives in BattleInfo, so the getters follow its indexes and nothing here has to
 * be moved on. It also remembers which monsters have been introduced, for this battle in a set and
 * for good through Prefskey.
 */
import { numbers } from '../../../config/row';
import { ofRole, Prefskey } from '../../core/storage/Prefskey';
import type { BaseSceneModel, BaseStageModel } from '../state/BaseBattleScene';
import { BattleData } from '../state/BattleData';
import type { BattleInfo } from '../state/BattleInfo';
import type { CfgBarrierAttRow, CfgMonsterData, CfgRoundData, CfgStageData, CfgWaves } from '../state/rows';

/** Whether a monster is introduced: once for good, or once in every battle. */
enum Describe {
  /**
   * Remembered under a stored key.
   */
  Once = 0,
  /**
   * Remembered only in `monsterTipMap`, so a new model introduces it again.
   */
  EachBattle = 1,
}

/** The stages of a battle, at the place that its side has reached. */
export class BattleSceneModel implements BaseSceneModel {
  readonly stages: readonly BattleStageModel[];
  /** Rows by their round's id. */
  readonly roundGroup: readonly (readonly CfgRoundData[] | undefined)[];
  /** Introduced in this battle. */
  readonly monsterTipMap = new Set<number>();

  constructor(
    readonly data: CfgWaves,
    private readonly info: BattleInfo,
  ) {
    // An id without a row is left out, so a stage index counts only the gardens that were found.
    this.stages = data.barrier.flatMap(({ stage_id }) => {
      const row = this.GetStageCfg(stage_id);
      return row ? new BattleStageModel(row, info) : [];
    });
    const groups: CfgRoundData[][] = [];
    for (const row of data.round) (groups[row.round_id] ??= []).push(row);
    this.roundGroup = groups;
    // The list is indexed by round id, so its length is the highest id plus one: ids 1 to 20 give
    // 21, and a maximum of 20.
    info.roundProgerssMax = groups.length - 1;
  }

  get curStage(): BattleStageModel {
    const stage = this.stages[this.info.GetSceneStageIndex()] ?? this.stages.at(-1);
    if (!stage) throw new Error(`Stage ${this.info.sceneId} has no gardens.`);
    return stage;
  }

  /**
   * Goes from index to id to rows: with `round_ids` 4, 5, 6, index 1 gives the rows of round 5.
   * Past the garden's end the list is empty.
   */
  get curRoundGroup(): readonly CfgRoundData[] {
    const id = this.curStage.GetRoundId(this.info.GetSceneRoundIndex());
    return (id === undefined ? undefined : this.roundGroup[id]) ?? [];
  }

  IsEnd(): boolean {
    return this.info.GetSceneStageIndex() >= this.stages.length;
  }

  GetStageCfg(id: number): CfgStageData | undefined {
    return this.data.stage.find((row) => row.stage_id === id);
  }

  /**
   * Only asks; RecordMonsterTip has to be called once the monster has been introduced.
   */
  IsMonsterTip(monster: CfgMonsterData): boolean {
    if (this.monsterTipMap.has(monster.monster_id)) return false;
    if (monster.describe_type === Describe.EachBattle) return true;
    return monster.describe_type === Describe.Once && !Prefskey.GetValue(this.GetMonsterTipKey(monster));
  }

  RecordMonsterTip(monster: CfgMonsterData): void {
    if (this.monsterTipMap.has(monster.monster_id)) return;
    this.monsterTipMap.add(monster.monster_id);
    if (monster.describe_type !== Describe.EachBattle) Prefskey.SetValue(this.GetMonsterTipKey(monster), '1');
  }

  /**
   * The scene is part of the key, so a monster is introduced anew in each scene.
   */
  GetMonsterTipKey(monster: CfgMonsterData): string {
    return ofRole(`battlemonstertip_19_${this.info.sceneId}_${monster.monster_id}`);
  }
}

/** One garden of a battle, with its rounds. */
export class BattleStageModel implements BaseStageModel {
  readonly round_ids: readonly number[];
  private attCfg: CfgBarrierAttRow | undefined;

  constructor(
    readonly data: CfgStageData,
    private readonly info: BattleInfo,
  ) {
    this.round_ids = numbers(data.round_id);
  }

  GetRoundId(index: number): number | undefined {
    return this.round_ids[index];
  }

  RoundLength(): number {
    return this.round_ids.length;
  }

  IsEnd(): boolean {
    return this.info.GetSceneRoundIndex() >= this.RoundLength();
  }

  /**
   * True from the last round on: of 5 rounds, at index 4, while IsEnd waits for 5.
   */
  IsFull(): boolean {
    return this.info.GetSceneRoundIndex() >= this.RoundLength() - 1;
  }

  /** How much stronger this garden's monsters are. */
  AttCfg(): CfgBarrierAttRow | undefined {
    // Looked up once and kept; a missing row is searched for again at each call.
    return (this.attCfg ??= BattleData.Inst().GetSceneAtt(this.info.sceneId ?? 0, this.data.stage_id));
  }
}
