import { PB_MainFBPassInfo, PB_MainFBPassNode } from '#proto';
import type { WaveTable } from '../../../config/wave/table';
import { CreateSMD, flip, smartdata } from '../../core/base/SmartData';
import { CfgManager } from '../../core/config/CfgManager';
import { MonsterType, SceneType } from '../../core/enums/Battle';
import { DataBase } from '../../core/net/DataBase';
import { MainFBData } from '../mainline/MainFBData';

type StageWaves = Pick<WaveTable, 'monster_page'>;
export type StageMonster = StageWaves['monster_page'][number];

class MainLevelInfoResultData {
  Info: PB_MainFBPassInfo | undefined;
}

class MainLevelInfoFlushData {
  @smartdata FlushInfo = false;
  /** A stage's waves have been loaded. */
  @smartdata FlushBarrierCfg = false;
}

/** What can be looked up about a stage of the main line: its bosses, and who has cleared it lately. */
export class MainLevelInfoData extends DataBase {
  readonly FlushData = CreateSMD(MainLevelInfoFlushData);
  private readonly ResultData = new MainLevelInfoResultData();
  barrierCfg: StageWaves | undefined;
  private wanted = 0;

  setMainLevelInfo(info: PB_MainFBPassInfo | undefined): void {
    this.ResultData.Info = info;
    flip(this.FlushData, 'FlushInfo');
  }

  get Info(): PB_MainFBPassInfo | undefined {
    return this.ResultData.Info;
  }

  get InfoList(): readonly PB_MainFBPassNode[] {
    return this.Info?.infoList ?? [];
  }

  /** The stage that the home screen shows. After a battle none is chosen yet, and it is the one that comes next. */
  get Stage(): number {
    const stages = MainFBData.Inst();
    return Math.max(1, stages.SelId > 0 ? stages.SelId : stages.GetMainTaskShowLevel());
  }

  /** Loads the waves of a stage. */
  SceneCfgPathCfg(stage: number): void {
    this.wanted = stage;
    this.barrierCfg = undefined;
    CfgManager.Inst().GetWaves(stage, SceneType.Main, (table) => {
      if (this.wanted !== stage) return;
      this.barrierCfg = table;
      flip(this.FlushData, 'FlushBarrierCfg');
    });
  }

  get barrierMonsterPage(): readonly StageMonster[] {
    return this.barrierCfg?.monster_page ?? [];
  }

  get CfgBarrierBoss(): readonly StageMonster[] {
    return this.barrierMonsterPage.filter((row) => row.monster_type === MonsterType.Boss && row.describe_type);
  }

  AttributeResistance(monster: StageMonster): (readonly [type: number, defence: number])[] {
    return MainFBData.Inst().GetMonsterDefType(monster);
  }

  override onSwitch(): void {
    this.setMainLevelInfo(undefined);
  }
}
