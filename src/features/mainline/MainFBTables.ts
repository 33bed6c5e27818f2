import { Cfg } from '../../core/config/Cfg';
import type { StartTables } from '../../core/config/StartTables';
import { mainStageCount, mainStageRow } from '../../core/model/mainStages';
import { DataBase } from '../../core/net/DataBase';

type Challenge = StartTables['CfgDailyChallengeData'];

export type StageRow = StartTables['CfgBarrierInfoData']['Main_info'][number];
export type BoxRow = StartTables['CfgBarrierInfoData']['Main_item_info'][number];
export type BossRow = Challenge['Challenge_Boss'][number];
export type RuleRow = Challenge['challenges_rule'][number];
export type MissionRow = Challenge['challenges_missions'][number];
export type MonsterRow = StartTables['CfgMonster']['monster_page'][number];

const energyRules = () => Cfg.CfgPlayerLevelData?.other[0];

/** What the tables say of the main line and of the daily challenge. */
export abstract class MainFBTables extends DataBase {
  CfgBarrierInfoMainInfo(stage: number): StageRow | undefined {
    return mainStageRow(stage);
  }

  /** Also the number of the last stage. */
  get CfgBarrierInfoMainInfoCount(): number {
    return mainStageCount();
  }

  /** The boxes of a stage; a box's place in the list is its place among the flags that the server sends. */
  CfgBarrierInfoMainItemInfo(stage: number, rounds: number): readonly BoxRow[] {
    const rows = Cfg.CfgBarrierInfoData?.Main_item_info ?? [];
    return rows.filter((row) => row.barrier_id === stage && row.round_num <= rounds);
  }

  /** The stamina that a purchase brings. */
  CfgPlayerLevelOtherGetPowerNum(): number {
    return energyRules()?.get_power_num ?? 0;
  }

  /** Purchases of stamina in a day. */
  CfgPlayerLevelOtherTime(): number {
    return energyRules()?.time ?? 0;
  }

  CfgPlayerLevelOtherPowerBuyItem(): number {
    return energyRules()?.power_buy_item ?? 0;
  }

  /** The price of a day's first purchase. */
  CfgPlayerLevelOtherPowerBuyItemNum(): number {
    return energyRules()?.power_buy_item_num ?? 0;
  }

  /** What each further purchase costs more. */
  CfgPlayerLevelOtherUp(): number {
    return energyRules()?.up ?? 0;
  }

  CfgDailyChallengeDataChallengesRuleInfo(id: number): RuleRow | undefined {
    return Cfg.CfgDailyChallengeData?.challenges_rule.find((row) => row.rule_id === id);
  }

  CfgDailyChallengeDataChallengesMissionsInfo(id: number): MissionRow | undefined {
    return Cfg.CfgDailyChallengeData?.challenges_missions.find((row) => row.mission_id === id);
  }

  MonsterInfoById(id: number): MonsterRow | undefined {
    return Cfg.CfgMonster?.monster_page.find((row) => row.monster_id === id);
  }

  /** The elements against which a monster is strong, or weak if below 0: the element and the share of 10000. */
  GetMonsterDefType(
    monster: Pick<MonsterRow, keyof MonsterRow & `${string}_def`>,
  ): (readonly [type: number, defence: number])[] {
    const { physics_def, water_def, dark_def, poison_def, fire_def, soil_def, light_def } = monster;
    return [physics_def, water_def, dark_def, poison_def, fire_def, soil_def, light_def].flatMap((defence, i) =>
      defence === 0 ? [] : [[i + 1, defence] as const],
    );
  }
}
