import type { MonsterRow } from '../../../config/monster/page';
import type * as wave from '../../../config/wave/table';
import type { StartTables } from '../../core/config/StartTables';

/** A hero, a coin or a box as it stands on the board at one stage. */
export type HeroBattleRow = StartTables['CfgHero']['battle_info'][number];

/** A kind of monster of a stage. */
export type CfgMonsterData = MonsterRow;

/** One line of a wave: some monsters of one kind. */
export type CfgRoundData = wave.RoundRow;
export type CfgStageData = wave.StageRow;
export type CfgMonsterSkill = wave.SkillRow;
export type CfgSpCell = wave.SpecialCellRow;

/** All that a battle needs to know of its stage. */
export type CfgWaves = wave.WaveTable;

export type CfgSceneBGRow = StartTables['CfgSceneBG']['changjing'][number];
export type CfgArenaBGRow = StartTables['CfgSceneBG']['changjing_arena'][number];
export type CfgRelicSkill = StartTables['CfgLostTemple']['remains_entry'][number];
export type CfgTalent = StartTables['CfgInstitute']['talent'][number];
export type CfgBarrierAttRow = StartTables['CfgBarrierAtt']['barrier_att'][number];

/** Who fights, and how strong. The other fields of an owned hero may stand there too. */
export interface HeroRecord {
  heroId: number;
  heroLevel: number;
}
