import { EventCtrl } from '../../core/base/EventCtrl';
import { Component } from '../../engine/Component';
import type { Vec } from '../../engine/geometry';
import { Input } from '../../engine/Input';
import type { Node } from '../../engine/Node';
import { Running } from '../../engine/Running';
import { registerComponent } from '../../engine/Templates';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { BattleBoard } from '../board/BattleBoard';
import type { BoardScene } from '../board/BoardScene';
import { HeroObj } from '../board/HeroObj';
import { HeroObjIconDownloader } from '../board/HeroObjIconDownloader';
import { MainSceneBG } from '../board/MainSceneBG';
import { BattleDynamic } from '../fight/BattleDynamic';
import type { MonsterObj } from '../fight/MonsterObj';
import { SmallObjPool } from '../fight/SmallObjPool';
import { MAP_COL } from '../state/BattleConst';
import { BattleCtrl } from '../state/BattleCtrl';
import { BattleData } from '../state/BattleData';
import { BattleObjTag, BattleState, HeroAnimationType } from '../state/BattleEnums';
import { BattleEventType } from '../state/BattleEvents';
import type { BattleInfo } from '../state/BattleInfo';
import { BattleRoundReport } from '../state/BattleRoundReport';
import type { BattleSaveData } from '../state/BattleSave';
import type { MonsterCreateInfo } from '../state/MonsterCreateInfo';
import type { CfgMonsterSkill, CfgRoundData, CfgWaves } from '../state/rows';
import { BattleSceneModel } from './BattleSceneModel';
import { BossColumns } from './BossColumns';
import { Clouds } from './Clouds';
import { Defeat } from './Defeat';
import { FightSwitch } from './FightSwitch';
import { IdleHint } from './IdleHint';
import type { QueuePlayFunc } from './QueuePlayFunc';
import { RoundEnd } from './RoundEnd';
import { SceneEffect } from '../fight/SceneEffect';
import { SetGuideData } from './SetGuideData';
import { StageEnd } from './StageEnd';
import { StageStart } from './StageStart';
import { Waves } from './Waves';

const GUIDE_STEPS = 4;

/**
 * The match-3 battle: rounds of merging and fighting, over one or more gardens. It keeps the order of events; its parts
 * do the work.
 */
export class BattleScene extends Component implements BoardScene {
  static readonly nodes: readonly string[] = [
    ...['Root', 'BGRoot', 'BottomSkillRoot', 'HeroRoot', 'BottomEffectRoot', 'MonsterRoot', 'TopSkillRoot', 'TopRoot'],
    ...['HeroSource', 'MonsterSource', 'CloudSource', 'FightMask'],
  ];

  Root!: Node;
  BGRoot!: Node;
  BottomSkillRoot!: Node;
  HeroRoot!: Node;
  BottomEffectRoot!: Node;
  MonsterRoot!: Node;
  TopSkillRoot!: Node;
  TopRoot!: Node;
  HeroSource!: Node;
  MonsterSource!: Node;
  CloudSource!: Node;
  FightMask!: Node;

  tag = BattleObjTag.Player;
  data!: CfgWaves;
  dataModel!: BattleSceneModel;
  battleInfo!: BattleInfo;
  battleBG!: MainSceneBG;
  dynamic!: BattleDynamic;
  heroPool!: SmallObjPool;
  /** Whether the flow of the battle lets the player move pieces. */
  _isCanCtrl = false;
  readonly board = new BattleBoard(this);
  readonly waves = new Waves(this);
  readonly bossColumns = new BossColumns(this);
  readonly fight = new FightSwitch(this);
  readonly roundEnd = new RoundEnd(this);
  readonly stageEnd = new StageEnd(this);
  readonly defeat = new Defeat(this);
  private readonly hint = new IdleHint(this);
  private readonly clouds = new Clouds(this);
  private readonly stageStart = new StageStart(this);

  get sceneId(): number | undefined {
    return this.battleInfo?.sceneId;
  }

  get report(): BattleRoundReport | undefined {
    return this.battleInfo?.GetCurReport();
  }

  get isLoaded(): boolean {
    return this.stageStart.isLoaded;
  }

  get isCanCtrl(): boolean {
    const { battleInfo } = this;
    const isMoment =
      battleInfo.GetBattleState() === BattleState.SanXiao && !battleInfo.isPause && !battleInfo.isGuiding;
    const isStill = !this.board.isMending && !this.fight.isStarting && this.dynamic.IsTweenrCompleted();
    return this._isCanCtrl && isMoment && isStill;
  }

  override onLoad(): void {
    this.dynamic = this.node.add(BattleDynamic);
    this.dynamic.quickDownloadFalg = false;
    const touches = Input.I.all;
    touches.on('touchStart', () => this.hint.StopHeroRemind(), this);
    touches.on('touchEnd', () => this.hint.Start(), this);
    touches.on('touchCancel', () => this.hint.Start(), this);
    AudioManager.Inst().PlayBg(AudioTag.ZhanDouAudio);
  }

  override onDestroy(): void {
    Input.I.all.offOwner(this);
  }

  // Into the battle

  SetData(waves: CfgWaves, save?: BattleSaveData): void {
    const data = BattleData.Inst();
    data.isUseSave = save !== undefined;
    this.data = waves;
    this.dataModel = new BattleSceneModel(waves, data.battleInfo);
    this._isCanCtrl = false;
    this.heroPool = new SmallObjPool(this.HeroSource, 100, this.HeroRoot);
    this.dynamic.SetPreloadPool(this.heroPool);
    data.ResetBattleInfo(this.tag);
    this.battleInfo = data.battleInfo;
    if (save) {
      this.battleInfo.ConvertObj(save);
      this.battleInfo.SetBattleState(BattleState.SanXiao);
    }
    if (data.IsGuide()) SetGuideData(this.battleInfo);
    EventCtrl.Inst().emit(BattleEventType.SceneLoaded);
    // What the rules wait for must not come at a moment that depends on the network.
    SceneEffect.Inst().Prepare(() => {
      const icons = HeroObjIconDownloader.GetTotalIconResPath(this.battleInfo.in_battle_heros);
      new HeroObjIconDownloader().LoadIcons(icons, () => this.isValid && this.PlayStage());
    });
  }

  PlayStage(): void {
    this.stageStart.PlayStage();
  }

  // Rounds

  /** Steps that are left over from the round before remain. */
  PlayRound(addSteps = true): void {
    const { battleInfo, dataModel } = this;
    if (dataModel.IsEnd()) return;
    const data = BattleData.Inst();
    EventCtrl.Inst().emit(BattleEventType.RoundChange, battleInfo.roundProgerss);
    this.board.NewRound();
    const rows = dataModel.curRoundGroup;
    if (addSteps) {
      battleInfo.AddStepNum(data.IsGuide() ? GUIDE_STEPS : (rows[0]?.initia_steps ?? 0));
      battleInfo.SetUseStep(0);
    }
    this.waves.Reset(data.GetRoundQueueData(rows));
    battleInfo.AddReport(new BattleRoundReport());
    this.roundEnd.curRoundBeAttack = 0;
    this.hint.Start();
    this.fight.ShowFightMask(false);
    this.ResetHeroAnima();
    battleInfo.SetBattleState(BattleState.SanXiao);
    this._isCanCtrl = true;
    // A round that is taken up again has had them.
    if (addSteps) this.addEntrySteps();
    this.bossColumns.ReadyStageFull();
    this.CheckStep();
  }

  /** Without steps the fight begins. The player may say so before they are used up. */
  CheckStep(steps = this.battleInfo.GetStepNum()): void {
    if (this.battleInfo.isGuiding || this.fight.isStarting) return;
    if (steps > 0) {
      this.battleInfo.SetBattleState(BattleState.SanXiao);
      return;
    }
    this._isCanCtrl = false;
    this.fight.StartFightAnimation(() => this.SanXiaoEndEvent());
  }

  /** The heroes begin to fight. */
  SanXiaoEndEvent(): void {
    const { battleInfo, battleBG, report, board } = this;
    battleInfo.SetBattleState(BattleState.Figth);
    const list = report?.heroList ?? [];
    for (let row = 0; row < battleBG.Row; row++) {
      for (let column = 0; column < MAP_COL; column++) {
        const hero = board.GetHero(row, column);
        list.push(hero?.GetHeroSCInfo() ?? { heroId: 0, heroLevel: 0, heroStage: 0 });
        if (!hero) continue;
        hero.reportIndex = list.length - 1;
        if (!hero.heroCtrl) continue;
        // The order in which they act must not tell when each piece came, or a battle that is taken up again goes its own way.
        Running.I.moveToEnd(hero.heroCtrl);
        hero.heroCtrl.OnFightStart();
      }
    }
    for (const cell of battleBG.GetSpCells()?.values() ?? []) cell.OnFightStart();
    this.hint.StopHeroRemind();
    BattleCtrl.Inst().SaveBattle();
  }

  ResetHeroAnima(): void {
    this.board.ForeachHeros((hero) => hero.PlayAnimation(HeroAnimationType.Await));
  }

  override update(dt: number): void {
    const { battleInfo } = this;
    if (!battleInfo) return;
    this.hint.update(dt);
    if (this.isLoaded) this.clouds.update(dt);
    if (battleInfo.isPause) return;
    const scaled = dt * battleInfo.globalTimeScale;
    if (battleInfo.GetBattleState() !== BattleState.Figth) {
      this.board.update(scaled);
      return;
    }
    this.waves.update(scaled);
    if (this.report) this.report.totalTime += scaled;
    // A round that brings nobody ends as well.
    if (this.IsRoundEnd()) this.CheckGameState();
  }

  /** The node is destroyed afterwards. */
  Delete(): void {
    this.cancelAll();
    this.board.Delete();
    this.heroPool?.Clear();
    this.clouds.Delete();
    this.dynamic?.Delete();
  }

  // Fight

  get isStageEndCallback(): boolean {
    return this.stageEnd.isStageEndCallback;
  }

  StageEndCallback(): void {
    this.stageEnd.StageEndCallback();
  }

  CheckRunRunRun(): void {
    this.bossColumns.CheckRunRunRun();
  }

  PlayRoundAction(row: CfgRoundData | CfgMonsterSkill, showEffect = true, pos?: Vec): void {
    this.waves.PlayRoundAction(row, showEffect, pos);
  }

  PlayMonsterAction(info: MonsterCreateInfo): void {
    this.waves.PlayMonsterAction(info);
  }

  GetMonsterQueueByIJ(row: number, index: number): QueuePlayFunc<MonsterCreateInfo> {
    return this.waves.GetMonsterQueueByIJ(row, index);
  }

  GetRoundActionQueue(): QueuePlayFunc<CfgRoundData> {
    return this.waves.roundActionQueue;
  }

  IsRoundEnd(): boolean {
    return this.waves.IsRoundEnd();
  }

  MonsterDie(monster: MonsterObj): void {
    this.roundEnd.MonsterDie(monster);
  }

  BeAttacked(monster: MonsterObj): void {
    this.roundEnd.BeAttacked(monster);
  }

  CheckGameState(): void {
    this.roundEnd.CheckGameState();
  }

  FailFightAnimation(done?: () => void): void {
    this.defeat.FailFightAnimation(done);
  }

  Resurgence(hp?: number): void {
    this.defeat.Resurgence(hp);
  }

  DieAll(): void {
    this.defeat.DieAll();
  }

  // Pieces

  GetHero(row: number, column: number): HeroObj | null {
    return this.board.GetHero(row, column);
  }

  GetHeroCount(heroId: number, stage: number): number {
    return this.board.GetHeroCount(heroId, stage);
  }

  GetMaxStageHero(heroId: number): HeroObj | null {
    return this.board.GetMaxStageHero(heroId);
  }

  GetRandomHero(exclude?: HeroObj, noItem?: boolean, minStage?: number): HeroObj | undefined {
    return this.board.GetRandomHero(exclude, noItem, minStage);
  }

  GetRoundHeros(hero: HeroObj, radius: number): HeroObj[] {
    return this.board.GetRoundHeros(hero, radius);
  }

  SanSuoHero(heroId: number): void {
    this.board.SanSuoHero(heroId);
  }

  GetHeroNode(): Node {
    return this.heroPool.Get();
  }

  PutHeroNode(hero: HeroObj): void {
    hero.Delete();
    this.heroPool.Put(hero.node);
  }

  CrateHero(): HeroObj {
    const node = this.GetHeroNode();
    this.HeroRoot.addChild(node);
    const hero = node.get(HeroObj);
    if (!hero) throw new Error('The template of pieces has none.');
    hero.tag = this.tag;
    return hero;
  }

  // Places

  GetTopPos(): Vec {
    const { TopImg } = this.battleBG;
    return { x: TopImg.worldX, y: TopImg.worldY };
  }

  GetHomePos(): Vec {
    const { Home } = this.battleBG;
    return { x: Home.worldX, y: Home.worldY };
  }

  private addEntrySteps(): void {
    const { battleInfo } = this;
    const { isMeiRiAddStep, isMieJieAddStep } = battleInfo.skillAttri;
    const isFirst = battleInfo.GetSceneRoundIndex() === 0;
    for (const steps of [isMeiRiAddStep, isFirst ? isMieJieAddStep : 0]) {
      if (steps <= 0) continue;
      battleInfo.AddStepNum(steps);
      BattleData.Inst().otherInfo.skillAddStep = steps;
    }
  }
}

registerComponent('BattleScene', BattleScene);
