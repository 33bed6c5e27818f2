import { smartdata } from '../../core/base/SmartData';
import { Cfg } from '../../core/config/Cfg';
import { CfgManager } from '../../core/config/CfgManager';
import { GetSceneCfgPath } from '../../core/config/GetSceneCfgPath';
import type { CfgSkillData } from '../../core/config/rows';
import { SceneType } from '../../core/enums/Battle';
import { Prefskey } from '../../core/storage/Prefskey';
import { BATTLE_SPEED_CFG, DEFAULT_HP, INIT_MAP_ROW, RESURGENCE_COUNT } from './BattleConst';
import type { BattleData } from './BattleData';
import { BattleObjTag, BattleState } from './BattleEnums';
import { BattlePause } from './BattlePause';
import type { BattleRoundReport } from './BattleRoundReport';
import type { BattleSaveData } from './BattleSave';
import { BattleSkillAttriData } from './BattleSkillAttriData';
import type { CfgStageData, CfgWaves, HeroBattleRow, HeroRecord } from './rows';
import { resetSide } from './sideReset';
import { restoreSide, sideToSave } from './sideSave';

/** The weight of a hero when entry 26 chooses one; it drops to the lower one when it was chosen. */
const RATE_26 = 100;
const RATE_26_LOW = 20;
const PLACES = 4;

/** One side of a battle. The player's lives for the whole run and begins anew with each battle. */
export class BattleInfo {
  @smartdata battleState = BattleState.SanXiao;
  /** The entries on offer. */
  @smartdata skillSelectList: CfgSkillData[] | undefined = [];
  /** The entries that this side owns, and how often. Entries made for one hero or race stand beside their row. */
  @smartdata skillListMap = new Map<CfgSkillData, number>();
  /** Undefined while no battle runs or begins. */
  @smartdata sceneId: number | undefined = undefined;
  @smartdata stepNum = 0;
  /** Steps spent in this round. */
  @smartdata useStepNum = 0;
  @smartdata stageIndex = 0;
  /** Within the stage, from 0; the next one counts over the whole battle, from 1. */
  @smartdata roundIndex = 0;
  @smartdata roundProgerss = 1;
  @smartdata roundProgerssMax = 1;
  @smartdata exp = 0;
  @smartdata level = 0;
  @smartdata hp = DEFAULT_HP;
  @smartdata maxHp = DEFAULT_HP;
  /** The speed that the player chose: 1, 2 or 3. */
  @smartdata globalTimeScaleShow = 1;
  /** In an arena: what this side has killed. */
  @smartdata killCount = 0;
  /** The damage that each hero has dealt. */
  @smartdata attackValueRecord = new Map<number, number>();

  /** Both sides belong to it. */
  data!: BattleData;
  tag = BattleObjTag.Player;
  sceneType = SceneType.Main;
  isLoaded = false;
  /** Only the player's counts, for both sides. */
  pause = new BattlePause();
  /** The player may keep one entry of the battle that was lost. */
  isSaveSkill = false;
  /** The tutorial holds a piece, and the board waits. */
  isGuiding = false;
  remainResurgence = RESURGENCE_COUNT;
  globalAttackScale = 1;
  kill_elite = 0;
  kill_boss = 0;
  kill_monster = 0;
  /** Cascades that brought steps, merges of boxes, merges of heroes. */
  combo_num = 0;
  box_num = 0;
  comp_hero_num = 0;
  isSave = true;
  mapRow = INIT_MAP_ROW;
  /** The experience with which the next level begins, while its offer waits for a pick. */
  cacheExp: number | undefined;
  isFreeSpeed3 = false;
  freeBoxTimes = 0;
  totalFreeBoxTimes = 0;
  skillAttri = new BattleSkillAttriData(this);
  /** The board's pieces by their cell, between a save or its return and the scene. */
  heroInfoMap = new Map<number, HeroBattleRow>();
  /** What their plants have counted, likewise; each piece takes its own when it is put on the board again. */
  heroKeptMap = new Map<number, Record<string, number>>();
  reports: BattleRoundReport[] = [];
  /** Tutorial: the pieces that come, by column, and the offers. */
  guideHeroPool: HeroBattleRow[][] | undefined;
  guideSkillPool: CfgSkillData[][] | undefined;
  in_battle_heros: number[] = [];
  hero_infos: HeroRecord[] | undefined;
  /** Hero trial: how often each place of the line-up is drawn; empty when all are alike. */
  in_heros_rate: number[] = [];
  /** Entries that the institute has unlocked. */
  institute_skills = new Set<number>();
  // Entries made for one hero, or for one race.
  CfgSkill26Map = new Map<number, CfgSkillData>();
  CfgSkill27Map = new Map<number, CfgSkillData>();
  CfgSkill525Map = new Map<number, CfgSkillData>();
  SpSkill26RateMap = new Map<number, number>();
  /** The columns in which a boss will come. */
  showBoosRangeCol: number[] = [];

  private waves: { path: string; table: CfgWaves } | undefined;

  /** The stage's wave table; it has been loaded before the scene begins. */
  get cfg(): CfgWaves | undefined {
    if (this.sceneId === undefined) return undefined;
    const path = GetSceneCfgPath(this.sceneId, this.sceneType);
    if (this.waves?.path !== path) {
      this.waves = undefined;
      CfgManager.Inst().GetWaves(this.sceneId, this.sceneType, (table) => {
        this.waves = { path, table };
      });
    }
    return this.waves?.table;
  }

  get curStageCfg(): CfgStageData | undefined {
    return this.cfg?.stage[this.stageIndex];
  }

  get isPause(): boolean {
    return this.pause.isOn;
  }

  /** How much faster than usual the battle runs. */
  get globalTimeScale(): number {
    return BATTLE_SPEED_CFG[this.globalTimeScaleShow] ?? 1;
  }

  /** Only through `ResetBattleInfo` of `BattleData`. */
  Reset(): void {
    resetSide(this);
  }

  /** Everything but the stage, its length and the line-up. */
  ResetInfo(): void {
    this.battleState = BattleState.SanXiao;
    this.skillSelectList = [];
    this.skillListMap = new Map();
    this.stepNum = 0;
    this.useStepNum = 0;
    this.stageIndex = 0;
    this.roundIndex = 0;
    this.roundProgerss = 1;
    this.exp = 0;
    this.level = 0;
    this.maxHp = DEFAULT_HP;
    this.hp = DEFAULT_HP;
    this.isFreeSpeed3 = false;
    this.globalTimeScaleShow = this.GetLastSpeedScale();
    this.killCount = 0;
    this.attackValueRecord = new Map();
    this.isLoaded = false;
    this.pause = new BattlePause();
    this.isSaveSkill = false;
    this.isGuiding = false;
    this.remainResurgence = RESURGENCE_COUNT;
    this.globalAttackScale = 1;
    this.kill_elite = 0;
    this.kill_boss = 0;
    this.kill_monster = 0;
    this.combo_num = 0;
    this.box_num = 0;
    this.comp_hero_num = 0;
    this.isSave = true;
    this.mapRow = INIT_MAP_ROW;
    this.cacheExp = undefined;
    this.freeBoxTimes = 0;
    this.totalFreeBoxTimes = 0;
    this.skillAttri = new BattleSkillAttriData(this);
    this.heroInfoMap = new Map();
    this.heroKeptMap = new Map();
    this.reports = [];
    this.guideHeroPool = undefined;
    this.guideSkillPool = undefined;
    this.in_heros_rate = [];
    this.institute_skills = new Set();
    this.CfgSkill26Map = new Map();
    this.CfgSkill27Map = new Map();
    this.CfgSkill525Map = new Map();
    this.SpSkill26RateMap = new Map();
    this.showBoosRangeCol = [];
  }

  /** Keeps the first `count`; places without a hero get id 0. */
  SetInFightHeros(heroes: readonly HeroRecord[], count = PLACES): void {
    const infos = Array.from({ length: count }, (_, i) => heroes[i] ?? { heroId: 0, heroLevel: 1 });
    this.hero_infos = infos;
    this.in_battle_heros = infos.map((hero) => hero.heroId);
  }

  GetHeroLevel(heroId: number): number {
    return this.hero_infos?.find((hero) => hero.heroId === heroId)?.heroLevel ?? 1;
  }

  /** The speed of the last battle, as far as it is allowed now. */
  GetLastSpeedScale(): number {
    const kept = Number(Prefskey.GetValue(Prefskey.GetBattleSpeedScaleKey())) || 1;
    return Math.min(kept, this.data.MaxSpeedScale());
  }

  /** Chance in percent that a new piece is a coin in this round. */
  GetCoinRate(type: SceneType = this.sceneType, fallback?: number): number {
    const rows = Cfg.CfgBattleCoinRate?.gold_rate;
    const row = rows?.find((one) => one.barrier_type === type && one.round_id === this.roundProgerss);
    if (row) return row.gold_rate / 100;
    return fallback ?? this.GetCoinRate(SceneType.Main, 0);
  }

  SetBattleState(state: BattleState): void {
    this.battleState = state;
  }

  GetBattleState(): BattleState {
    return this.battleState;
  }

  SetStepNum(steps: number): void {
    this.stepNum = steps;
  }

  GetStepNum(): number {
    return this.stepNum;
  }

  /** Steps that are taken away count as spent. */
  AddStepNum(steps: number): void {
    if (steps < 0) this.useStepNum -= steps;
    this.stepNum += steps;
  }

  HasStep(): boolean {
    return this.stepNum > 0;
  }

  SetUseStep(steps: number): void {
    this.useStepNum = steps;
  }

  GetUseStep(): number {
    return this.useStepNum;
  }

  SetSceneStageIndex(index: number): void {
    this.stageIndex = index;
  }

  GetSceneStageIndex(): number {
    return this.stageIndex;
  }

  AddSceneStageIndex(): void {
    this.stageIndex += 1;
  }

  SetSceneRoundIndex(index: number): void {
    this.roundIndex = index;
  }

  GetSceneRoundIndex(): number {
    return this.roundIndex;
  }

  AddSceneRoundIndex(): void {
    this.roundIndex += 1;
  }

  SetHP(hp: number): void {
    this.hp = hp;
  }

  GetHP(): number {
    return this.hp;
  }

  AddHP(hp: number): void {
    this.hp = Math.max(0, Math.min(this.maxHp, this.hp + hp));
  }

  SetExp(exp: number): void {
    this.exp = exp;
  }

  GetExp(): number {
    return this.exp;
  }

  GetLevel(): number {
    return this.level;
  }

  /** What a level needs; the last row holds for all that follow. */
  ExpCfg(level = this.level): CfgWaves['battle_level'][number] | undefined {
    const rows = this.cfg?.battle_level;
    return rows?.[level] ?? rows?.at(-1);
  }

  /** A full level brings an offer of entries; what is more than it needs is lost. */
  AddExp(exp: number): void {
    const full = this.ExpCfg()?.battle_exp ?? Infinity;
    const sum = this.exp + exp;
    this.exp = Math.min(sum, full);
    if (sum < full) return;
    this.cacheExp = 1;
    this.data.OfferLevelUp(this);
  }

  /** After the pick of that offer. */
  UpLevel(): void {
    const { cacheExp } = this;
    if (!cacheExp) return;
    this.exp = 0;
    this.AddExp(cacheExp);
    this.cacheExp = undefined;
    this.level += 1;
  }

  AddReport(report: BattleRoundReport): void {
    this.reports.push(report);
  }

  GetCurReport(): BattleRoundReport | undefined {
    return this.reports.at(-1);
  }

  SetGuideHeroData(columns: HeroBattleRow[][]): void {
    this.guideHeroPool = columns;
  }

  /** The next piece that the tutorial has for a column. */
  GetGuideHeroData(column: number): HeroBattleRow | undefined {
    return this.guideHeroPool?.[column]?.shift();
  }

  SetGuideSkillData(offers: CfgSkillData[][]): void {
    this.guideSkillPool = offers;
  }

  GetGuideSkillData(): CfgSkillData[] | undefined {
    return this.guideSkillPool?.shift();
  }

  GetSpSkill26HeroRate(heroId: number): number {
    const rate = this.SpSkill26RateMap.get(heroId) ?? RATE_26;
    this.SpSkill26RateMap.set(heroId, rate);
    return rate;
  }

  /** When every hero has had its turn, all are as likely as at first. */
  SetSpSkill26HeroRate(heroId: number, rate = RATE_26_LOW): void {
    const rates = this.SpSkill26RateMap;
    rates.set(heroId, rate);
    const sum = [...rates.values()].reduce((a, b) => a + b, 0);
    if (rates.size >= PLACES && sum <= RATE_26_LOW * rates.size) rates.clear();
  }

  ConvertSaveData(): Omit<BattleSaveData, 'storageLifeTime' | 'version'> {
    return sideToSave(this);
  }

  ConvertObj(save: BattleSaveData): void {
    restoreSide(this, save);
  }
}
