/*
 * Answers the battle's questions to the loaded tables, and adds no rules beyond defaults and a few
 * filters. Lookups by id mostly index straight into a table, while those with several keys search
 * for the first matching row. A table or row that is absent gives undefined, an empty list or a
 * default such as 1, so callers must expect that. The subclass supplies `battleInfo`, whose scene
 * type and stage config decide what the scene lookups read.
 */
import { Cfg } from '../../core/config/Cfg';
import type { CfgSkillData } from '../../core/config/rows';
import type { StartTables } from '../../core/config/StartTables';
import { SceneType } from '../../core/enums/Battle';
import { LogError } from '../../core/log/Debugger';
import { heroRow } from '../../core/model/heroRows';
import { mainStageRow } from '../../core/model/mainStages';
import { DataBase } from '../../core/net/DataBase';
import { CfgCoinData } from './BattleConst';
import { HeroAttriType } from './BattleEnums';
import type { BattleInfo } from './BattleInfo';
import type {
  CfgArenaBGRow,
  CfgBarrierAttRow,
  CfgMonsterData,
  CfgMonsterSkill,
  CfgRelicSkill,
  CfgRoundData,
  CfgSceneBGRow,
  HeroBattleRow,
  HeroRecord,
} from './rows';

type Entries = StartTables['CfgEntry'];
type EntryGroup = readonly Entries['entry_group'][number][];

/**
 * Rows of one group need not stand together: types 1, 2, 1 give group 1 the first and third rows,
 * in table order.
 */
function groupsOf(rows: Entries['entry_group']): Map<number, Entries['entry_group']> {
  const groups = new Map<number, Entries['entry_group']>();
  for (const row of rows) {
    const group = groups.get(row.entry_group_type);
    if (group) group.push(row);
    else groups.set(row.entry_group_type, [row]);
  }
  return groups;
}

/** What the tables say about battles. */
export abstract class BattleTables extends DataBase {
  abstract readonly battleInfo: BattleInfo;
  /**
   * Built at the first group lookup and kept from then on, so `CfgEntry` has to be loaded before
   * that call.
   */
  private skillGroup: Map<number, Entries['entry_group']> | undefined;

  /**
   * Ids count from 1 and must follow the row order without gaps: id 1 reads index 0, and id 0
   * reads index -1, which is undefined. The other lookups with `id - 1` rely on the same order.
   */
  GetSkillCfg(id: number): CfgSkillData | undefined {
    return Cfg.CfgEntry?.public_entry[id - 1];
  }

  GetSkillGroupCfg(groupId: number): EntryGroup {
    this.skillGroup ??= groupsOf(Cfg.CfgEntry?.entry_group ?? []);
    return this.skillGroup.get(groupId) ?? [];
  }

  GetSkillRateCfg(type: SceneType = this.battleInfo.sceneType): Entries['other'][number] | undefined {
    const rows = Cfg.CfgEntry?.other;
    // A scene type without a row of its own shares the first row.
    return rows?.find((row) => row.barrier_type === type) ?? rows?.[0];
  }

  GetSkillOtherIconCfg(heroId: number, skillId: number): Entries['other_entry'][number] | undefined {
    return Cfg.CfgEntry?.other_entry.find((row) => row.hero_id === heroId && row.skill_id === skillId);
  }

  GetShenDianSkillCfg(id: number): CfgRelicSkill | undefined {
    return Cfg.CfgLostTemple?.remains_entry[id - 1];
  }

  /** Hero 0 stands for the coin and the boxes. */
  GetHeroBattleCfg(heroId: number, stage: number): HeroBattleRow | undefined {
    const rows = heroId === 0 ? CfgCoinData : Cfg.CfgHero?.battle_info;
    return rows?.find((row) => row.hero_id === heroId && row.stage === stage);
  }

  /** Tower defence: the stage at which a hero of this level fights. */
  GetHeroBattleStage({ heroId, heroLevel }: HeroRecord): number {
    const color = heroRow(heroId)?.hero_color;
    // The stage depends on the hero's colour and level together; without a matching row the hero
    // fights at stage 1.
    return Cfg.CfgBackyard?.level.find((row) => row.color === color && row.level === heroLevel)?.stage ?? 1;
  }

  GetSceneMonsterCfg(id: number): CfgMonsterData | undefined {
    const row = this.battleInfo.cfg?.monster_page[id - 1];
    // The log does not stop the caller, which still gets undefined. It is also written when the
    // stage's config itself is absent.
    if (!row) LogError('怪物配置不存在id == ', id, '场景', this.battleInfo.sceneId);
    return row;
  }

  GetSceneMonsterSkillCfg(id: number): CfgMonsterSkill | undefined {
    return this.battleInfo.cfg?.monster_skill[id - 1];
  }

  GetSceneBGCfg(id: number): CfgSceneBGRow | undefined {
    return Cfg.CfgSceneBG?.changjing[id - 1];
  }

  GetSceneArenaBGCfg(id: number): CfgArenaBGRow | undefined {
    return Cfg.CfgSceneBG?.changjing_arena[id - 1];
  }

  /** The rows that bring monsters. */
  GetRoundQueueData(rows: readonly CfgRoundData[] | undefined): CfgRoundData[] {
    // The filter makes a new array, but its rows are still the table's own objects, so changing
    // one changes the table.
    return rows?.filter((row) => row.monster_num > 0) ?? [];
  }

  /** A save of another version of the stage is not taken up again. */
  GetVersion(type: SceneType, id: number): number {
    const barriers = Cfg.CfgBarrierInfoData;
    const ofStage = (rows: readonly { barrier_id: number; version: number }[] | undefined) =>
      rows?.find((row) => row.barrier_id === id)?.version;
    const versions: Partial<Record<SceneType, number | undefined>> = {
      [SceneType.Main]: mainStageRow(id)?.version,
      [SceneType.Coin]: ofStage(barriers?.Gold_info),
      [SceneType.Fragment]: ofStage(barriers?.Debries_info),
      [SceneType.DayChallenge]: ofStage(barriers?.Challenge_info),
    };
    // Scene types that are not listed, and stages without a row, count as version 1, so their
    // saves stay comparable.
    return versions[type] ?? 1;
  }

  /** How much stronger the monsters of a main stage's garden are. */
  GetSceneAtt(id: number, stageId: number, type: SceneType = SceneType.Main): CfgBarrierAttRow | undefined {
    if (type !== SceneType.Main) return undefined;
    return Cfg.CfgBarrierAtt?.barrier_att.find((row) => row.barrier_id === id && row.stage_id === stageId);
  }

  /** The elements against which a monster is strong or weak. */
  GetMonsterDefType(row: CfgMonsterData): Map<HeroAttriType, number> {
    const all = [
      [HeroAttriType.WuLi, row.physics_def],
      [HeroAttriType.Shui, row.water_def],
      [HeroAttriType.An, row.dark_def],
      [HeroAttriType.Du, row.poison_def],
      [HeroAttriType.Huo, row.fire_def],
      [HeroAttriType.Tu, row.soil_def],
      [HeroAttriType.Guang, row.light_def],
    ] as const;
    // A value of 0 is left out, while a negative one stays: with water 20, fire 0 and soil -10 the
    // map holds just `Shui` and `Tu`. A missing key therefore means no difference.
    return new Map(all.filter(([, def]) => def));
  }
}
