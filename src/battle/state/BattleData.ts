import { type PB_SCBattleReport, PB_SCBattleReport as Report } from '#proto';
import { CreateSMD, SMDTriggerNotify } from '../../core/base/SmartData';
import { Cfg } from '../../core/config/Cfg';
import type { CfgSkillData } from '../../core/config/rows';
import type { StartTables } from '../../core/config/StartTables';
import { SceneType } from '../../core/enums/Battle';
import { HeroData } from '../../core/model/HeroData';
import { RoleData } from '../../core/model/RoleData';
import type { Vec } from '../../engine/geometry';
import { BATTLE_HP_NO_SHOW } from './BattleConst';
import { BattleEntries } from './BattleEntries';
import { BattleObjTag, type MonsterHarmType, OfferType } from './BattleEnums';
import { BattleInfo } from './BattleInfo';
import { BattleOtherInfo, type HarmTip, type RoundTip } from './BattleOtherInfo';
import type { BattleSaveData } from './BattleSave';
import { BattleOutside } from './outside';
import { RandomSkillListAction } from './RandomSkillListAction';
import type { CfgMonsterData } from './rows';
import { RunningBattle } from './RunningBattle';
import { readSave } from './saveFile';

/** The damage of one hero, beside that of all. */
export interface HarmInfo {
  heroId: number;
  value: number;
  sumValue: number;
}

/** Rounds on the strip. */
const SHOWN_ROUNDS = 5;
const ROUNDS_AHEAD = 3;

/** Both sides of the battle, what the HUD is told, and how the last one ended. It lives for the whole run. */
export class BattleData extends BattleEntries {
  readonly battleInfo = this.side(BattleObjTag.Player);
  /** The opponent in an arena. */
  readonly robotBattleInfo = this.side(BattleObjTag.Robot);
  readonly otherInfo = CreateSMD(BattleOtherInfo);
  finishInfo: PB_SCBattleReport | undefined;
  /** The last battle went further than any before. */
  isRecord = false;
  /** The battle was taken up again, so nothing is granted a second time. */
  isUseSave = false;
  guideStepIndex = 0;
  private _isGuide = false;
  private _isGuideBattle = false;
  private _connectFailScene: string | undefined;
  private readonly spareTips: HarmTip[] = [];

  constructor() {
    super();
    RunningBattle.Inst().data = this;
  }

  GetBattleInfo(side = BattleObjTag.Player): BattleInfo {
    return side === BattleObjTag.Robot ? this.robotBattleInfo : this.battleInfo;
  }

  ResetBattleInfo(side = BattleObjTag.Player): void {
    this.GetBattleInfo(side).Reset();
    if (side === BattleObjTag.Player) this.otherInfo.Reset();
  }

  /** The player's line-up by place, 0 for an empty one. */
  get in_battle_heros(): readonly number[] {
    return this.battleInfo.in_battle_heros;
  }

  /** The heroes that fight for a side, without its empty places. */
  LineUp(side = BattleObjTag.Player): number[] {
    const info = this.GetBattleInfo(side);
    const arena = info.sceneType === SceneType.Arena ? BattleOutside.Inst().Arena(side) : undefined;
    const ids = arena ? arena.heroes.map((hero) => hero.heroId) : info.in_battle_heros;
    return ids.filter((id) => id > 0);
  }

  IsGuide(): boolean {
    return this._isGuide;
  }

  SetGuide(on: boolean): void {
    this._isGuide = on;
  }

  IsGuideBattle(): boolean {
    return this._isGuideBattle;
  }

  SetGuideBattle(on: boolean): void {
    this._isGuideBattle = on;
  }

  GetGuideStepCfg(index = this.guideStepIndex): StartTables['CfgBattleGuide']['step'][number] | undefined {
    return Cfg.CfgBattleGuide?.step[index];
  }

  /** The highest speed that the player may choose. */
  MaxSpeedScale(): number {
    return BattleOutside.Inst().SupplyCard() || this.battleInfo.isFreeSpeed3 ? 3 : 2;
  }

  FightHeroCount(): number {
    return HeroData.Inst()
      .GetInBattleHeros()
      .filter((id) => id > 0).length;
  }

  SetFinishInfo(report: PB_SCBattleReport): void {
    this.finishInfo = report;
    // Now: what comes after the report in the same answer makes this battle the record.
    this.isRecord = this.IsNewRecord(report.battleMode, report.battleParam[0] ?? 0, report.battleRound);
  }

  GetFinishInfo(): PB_SCBattleReport {
    return (
      this.finishInfo ??
      Report.create({ battleResult: 0, battleMode: this.battleInfo.sceneType, battleRound: 0, battleParam: [1] })
    );
  }

  /** Whether that is further than the role's record, on the main line. Views ask `isRecord`. */
  IsNewRecord(type: SceneType, stage: number, round: number): boolean {
    const { InfoMainSceneLevel, InfoMainSceneRound } = RoleData.Inst();
    if (type !== SceneType.Main || stage < InfoMainSceneLevel || round < 1) return false;
    return stage > InfoMainSceneLevel || round > InfoMainSceneRound;
  }

  /** The result of this battle has not reached the server: it goes on where it was saved. */
  setConnectFailScene(): void {
    this._connectFailScene = `${this.battleInfo.sceneId}-${this.battleInfo.sceneType}`;
  }

  getConnectFailSceneSaveData(sceneId: number, type: SceneType): BattleSaveData | undefined {
    return this._connectFailScene === `${sceneId}-${type}` ? readSave(this) : undefined;
  }

  /** Offers the entries of a full battle level. */
  OfferLevelUp(info: BattleInfo): void {
    const list = this.RandomSkillList([0, 0, 0], info.curStageCfg?.public_entry_id ?? 0, true);
    RunningBattle.Inst().PushAction(RandomSkillListAction.Create(list, OfferType.Level));
  }

  /** The offer that the HUD shows; none closes it. */
  SetSelectSkillList(list?: CfgSkillData[]): void {
    this.battleInfo.skillSelectList = list;
  }

  GetSelectSkillList(): CfgSkillData[] | undefined {
    return this.battleInfo.skillSelectList;
  }

  CenterStepTip(worldPos: Vec, num: number): void {
    this.otherInfo.stepTipList.push({ worldPos, num });
    SMDTriggerNotify(this.otherInfo, 'stepTipList');
  }

  ClearCenterStepTip(): void {
    this.otherInfo.stepTipList = [];
  }

  CenterHarmTip(
    worldPos: Vec,
    num: number,
    harmType: MonsterHarmType,
    iconType: string | undefined,
    monster: CfgMonsterData,
    objId = 0,
    kills = false,
  ): void {
    if (BATTLE_HP_NO_SHOW.includes(monster.res_id)) return;
    const tip = this.spareTips.pop() ?? { worldPos: { x: 0, y: 0 }, num, harmType, iconType, objId, kills };
    tip.worldPos.x = worldPos.x;
    tip.worldPos.y = worldPos.y;
    tip.num = Math.max(0, num);
    tip.harmType = harmType;
    tip.iconType = iconType;
    tip.objId = objId;
    tip.kills = kills;
    this.otherInfo.harmTipList.push(tip);
    SMDTriggerNotify(this.otherInfo, 'harmTipList');
  }

  /** The list and its records are used again: there are many of these in a fight. */
  ClearHarmTip(): void {
    const { harmTipList } = this.otherInfo;
    for (const tip of harmTipList) this.spareTips.push(tip);
    harmTipList.length = 0;
  }

  AddMonsterTip(monster: CfgMonsterData): void {
    this.otherInfo.monsterTipList.push(monster);
    SMDTriggerNotify(this.otherInfo, 'monsterTipList');
  }

  AddRountTip(info: RoundTip): void {
    this.otherInfo.rountInfoTip = info;
  }

  GetViewRountInfo(round = this.battleInfo.roundProgerss): RoundTip {
    const maxRound = Math.min(round + ROUNDS_AHEAD, this.battleInfo.roundProgerssMax);
    const RoundList = Array.from({ length: SHOWN_ROUNDS }, (_, i) => maxRound - SHOWN_ROUNDS + 1 + i);
    return { maxRound, RoundList, targetIndex: RoundList.indexOf(round) };
  }

  AddRecordAttackValue(heroId: number, damage: number, side = BattleObjTag.Player): void {
    const info = this.GetBattleInfo(side);
    info.attackValueRecord.set(heroId, this.GetRecordAttackValue(heroId, side) + damage);
    SMDTriggerNotify(info, 'attackValueRecord');
  }

  GetRecordAttackValue(heroId: number, side = BattleObjTag.Player): number {
    return this.GetBattleInfo(side).attackValueRecord.get(heroId) ?? 0;
  }

  GetRecordAttackValueSum(side = BattleObjTag.Player): number {
    let sum = 0;
    for (const damage of this.GetBattleInfo(side).attackValueRecord.values()) sum += damage;
    return sum;
  }

  /** One record for each of the player's heroes. A given list is filled again, which leaves its records in place. */
  GetHarmInfoList(list: HarmInfo[] = []): HarmInfo[] {
    const heroes = this.LineUp();
    if (heroes.length === 0) return [];
    const sumValue = this.GetRecordAttackValueSum();
    for (const [i, heroId] of heroes.entries()) {
      const value = this.GetRecordAttackValue(heroId);
      const record = list[i];
      if (record) Object.assign(record, { heroId, value, sumValue });
      else list.push({ heroId, value, sumValue });
    }
    list.length = heroes.length;
    return list;
  }

  /** At least 1: a hero that the arena lends has level 0 in the line-up. */
  GetHeroLevel(heroId: number, side = BattleObjTag.Player): number {
    return Math.max(1, this.GetBattleInfo(side).GetHeroLevel(heroId));
  }

  override onSwitch(): void {
    this._connectFailScene = undefined;
    this.finishInfo = undefined;
    this.randomSkillRecord = undefined;
    this._isGuide = false;
    this._isGuideBattle = false;
  }

  private side(tag: BattleObjTag): BattleInfo {
    const info = CreateSMD(BattleInfo);
    info.data = this;
    info.tag = tag;
    return info;
  }
}
