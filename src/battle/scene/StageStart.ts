/*
 * Sets up the ground of the current garden, waits for its picture, then lays out the pieces.
 * `isLoaded` is false from `PlayStage` until the picture has come. Whether `heroInfoMap` holds
 * pieces decides both the delay and the way on: a saved board is put back at once, an empty one
 * starts at round 0 after a short look.
 */
import { SceneType } from '../../core/enums/Battle';
import { Views } from '../../core/mod/Views';
import { Prefskey } from '../../core/storage/Prefskey';
import { MainSceneBG } from '../board/MainSceneBG';
import { makeGround } from '../board/SceneBG';
import { MAP_COL } from '../state/BattleConst';
import { BattleData } from '../state/BattleData';
import { PauseReason } from '../state/BattlePause';
import type { BattleScene } from './BattleScene';

const MAIN_SCENE_BG_PATH = 'battle/MainSceneBG';
/** Seconds in which the player looks at an empty garden. */
const BEFORE_PIECES = 0.7;

/** The beginning of a garden: its look, then its board. */
export class StageStart {
  isLoaded = false;

  constructor(private readonly scene: BattleScene) {}

  PlayStage(): void {
    const { scene } = this;
    const { data, dataModel } = scene;
    if (dataModel.IsEnd()) return;
    this.isLoaded = false;
    const garden = BattleData.Inst().GetSceneBGCfg(dataModel.curStage.data.res_id);
    if (!garden) throw new Error(`There is no garden ${dataModel.curStage.data.res_id}.`);
    // Made once; later gardens reuse the ground and only change its cells and picture.
    scene.battleBG ??= makeGround(MAIN_SCENE_BG_PATH, MainSceneBG, scene.BGRoot);
    scene.battleBG.SetSpCellData(data.spe_block);
    scene.battleBG.SetData(garden);
    // The picture may arrive after the scene is gone, so nothing goes on without a valid scene.
    scene.battleBG.LoadIcon(() => scene.isValid && this.PlayStageLoadCallback());
  }

  private PlayStageLoadCallback(): void {
    const { scene } = this;
    const { mapRow, heroInfoMap } = scene.battleInfo;
    this.isLoaded = true;
    scene.battleBG.SetInitMap(mapRow);
    scene.after(heroInfoMap.size > 0 ? 0 : BEFORE_PIECES, () => this.LayoutScene());
  }

  private LayoutScene(): void {
    const { scene } = this;
    const { battleInfo, board } = scene;
    if (BattleData.Inst().IsGuide()) Views.Inst().OpenView('BattleGuideView');
    if (battleInfo.heroInfoMap.size > 0) {
      this.restore();
      return;
    }
    battleInfo.SetSceneRoundIndex(0);
    scene.PlayRound();
    // The box list is handled only if no kept entry is put on offer.
    if (board.heroProtects.length > 0) board.PlaceHeroProtects();
    else board.MendMapCell(() => this.SetSaveSkill() || board.HandleBoxList());
  }

  /** Puts the saved board back, and goes on where the battle was saved. */
  private restore(): void {
    const { battleInfo, board, waves, bossColumns } = this.scene;
    // Keys count row by row: with a `MAP_COL` of 6, index 13 would be row 2, column 1.
    for (const [index, row] of battleInfo.heroInfoMap)
      board.CreteHero2(Math.floor(index / MAP_COL), index % MAP_COL, row);
    // Without this the next garden would take the restoring path again, with these old pieces.
    battleInfo.heroInfoMap = new Map();
    // With steps left the round goes on at the board. With none, the round's monster rows are set
    // before `CheckStep` runs.
    if (battleInfo.GetStepNum() > 0) {
      this.scene.PlayRound(false);
      board.MendMapCell();
      return;
    }
    waves.SetRoundData();
    bossColumns.ReadyStageFull();
    this.scene.CheckStep();
  }

  /** The entry that the player kept of a lost battle; false when there is none. */
  private SetSaveSkill(): boolean {
    if (this.scene.battleInfo.sceneType !== SceneType.Main) return false;
    const kept = Prefskey.GetValue(Prefskey.GetBattleSaveSkillKey());
    if (!kept) return false;
    // Emptied before it is parsed, so a damaged or unknown entry is tried only once.
    Prefskey.SetValue(Prefskey.GetBattleSaveSkillKey(), '');
    const data = BattleData.Inst();
    const found = keptEntry(kept);
    const entry = found && data.MakeSkill(found.skillId, found.param);
    if (!entry) return false;
    // The entry is added `count` times but shown once.
    for (let i = 0; i < found.count; i++) data.AddSkill(entry);
    this.scene.pause.hold(PauseReason.Offer);
    data.SetSelectSkillList([entry]);
    return true;
  }
}

interface KeptEntry {
  skillId: number;
  count: number;
  /** The hero or race that it was made for. */
  param?: number;
}

/** What the device has kept may be damaged. */
function keptEntry(text: string): KeptEntry | undefined {
  try {
    const { skillId, count, param } = JSON.parse(text) as Partial<KeptEntry>;
    if (typeof skillId !== 'number') return undefined;
    // A missing, zero or unreadable count becomes 1. Text such as `null` throws while it is taken
    // apart and ends in the catch.
    return { skillId, count: Number(count) || 1, ...(typeof param === 'number' && { param }) };
  } catch {
    return undefined;
  }
}
