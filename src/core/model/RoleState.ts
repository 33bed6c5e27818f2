import type { PB_RoleInfo } from '#proto';
import { CreateSMD, smartdata } from '../base/SmartData';
import { DataBase } from '../net/DataBase';
import { mainStageRow } from './mainStages';
import { RoleResultData } from './RoleResultData';

/** The first five are inverted when what they name has changed. */
class RoleFlushData {
  @smartdata FlushRoleInfo = false;
  @smartdata FlushRoleAvater = false;
  @smartdata FlushAdInfo = false;
  @smartdata FlushWJInfo = false;
  @smartdata FlushZhuoMianReward = false;
  /** The level-up popup waits or is open. */
  ShowLevelUp = false;
  /** An unlock notice was held back. */
  ShowFunOpen = false;
  /** The reward popup is open or about to open. */
  ShowRewardGet = false;
}

/** What the server has said of the role, and what can be read from that alone. */
export abstract class RoleState extends DataBase {
  readonly FlushData = CreateSMD(RoleFlushData);
  ResultData = new RoleResultData();

  get InfoRoleInfo(): Partial<PB_RoleInfo> {
    return this.ResultData.RoleInfo?.roleinfo ?? {};
  }

  get InfoRoleId(): number {
    return this.InfoRoleInfo.roleId ?? 0;
  }

  get InfoRoleName(): string {
    return this.ResultData.name;
  }

  get InfoRoleLevel(): number {
    return this.InfoRoleInfo.level ?? 0;
  }

  get InfoCurExp(): number {
    return this.ResultData.RoleInfo?.curExp ?? 0;
  }

  /** The stage reached on the main line, and the round within it. */
  get InfoMainSceneLevel(): number {
    return this.ResultData.RoleInfo?.mainFbLevel ?? 0;
  }

  get InfoMainSceneRound(): number {
    return this.ResultData.RoleInfo?.mainFbRound ?? 0;
  }

  /** The heroes of the line-up, by their place. */
  get InfoRoleFightList(): readonly number[] {
    const list = this.ResultData.RoleInfo?.fightList;
    return list?.length ? list : [1, 2, 3, 4];
  }

  /** When the next stamina comes, in server seconds. */
  get InfoRoleEnergyUpTime(): number {
    return this.ResultData.RoleInfo?.energyUpTime ?? 0;
  }

  get InfoRoleHeadFrame(): number {
    return this.InfoRoleInfo.headFrame ?? 1;
  }

  /** 0: the player's own picture. */
  get InfoRoleHeadPicId(): number {
    return this.InfoRoleInfo.headPicId ?? 0;
  }

  get InfoRoleHeadChar(): string {
    return this.ResultData.headChar;
  }

  /** How often the player has changed the name. */
  get InfoRoleNameNum(): number {
    return this.ResultData.RoleInfo?.setNameCount ?? 0;
  }

  get InfoRoleInfoCreateTime(): number {
    return this.ResultData.RoleInfo?.createTime ?? 0;
  }

  get ZhuoMianRewardIsFetch(): boolean {
    return this.ResultData.ZhuoMianReward?.isFetch ?? false;
  }

  GetQuestionnaireCanFetch(): boolean {
    return this.ResultData.WJRewardInfo?.isFetch === false;
  }

  /** True when a stage of the main line counts as passed. */
  IsBarrierPass(stage: number): boolean {
    const reached = this.InfoMainSceneLevel;
    return reached > stage || (reached === stage && this.InfoMainSceneRound >= (mainStageRow(stage)?.round_max ?? 0));
  }
}
