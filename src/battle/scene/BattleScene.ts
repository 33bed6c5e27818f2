import { EventCtrl } from '../../core/base/EventCtrl';
import { Cfg } from '../../core/config/Cfg';
import { SceneType } from '../../core/enums/Battle';
import { Views } from '../../core/mod/Views';
import { Prefskey } from '../../core/storage/Prefskey';
import { Component } from '../../engine/Component';
import type { Vec } from '../../engine/geometry';
import { Input } from '../../engine/Input';
import type { Node } from '../../engine/Node';
import { registerComponent, Templates } from '../../engine/Templates';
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
import { GUIDE_HEROS } from '../state/BattleConst';
import { BattleCtrl } from '../state/BattleCtrl';
import { BattleData } from '../state/BattleData';
import { BattleObjTag, BattleState, HeroAnimationType } from '../state/BattleEnums';
import { BattleEventType } from '../state/BattleEvents';
import type { BattleInfo } from '../state/BattleInfo';
import { BattleRoundReport } from '../state/BattleRoundReport';
import type { BattleSaveData } from '../state/BattleSave';
import type { MonsterCreateInfo } from '../state/MonsterCreateInfo';
import type { CfgMonsterSkill, CfgRoundData, CfgWaves, HeroBattleRow } from '../state/rows';
import { BattleSceneModel } from './BattleSceneModel';
import { BossColumns } from './BossColumns';
import { Clouds } from './Clouds';
import { Defeat } from './Defeat';
import { FightSwitch } from './FightSwitch';
import { IdleHint } from './IdleHint';
import type { QueuePlayFunc } from './QueuePlayFunc';
import { RoundEnd } from './RoundEnd';
import { SceneEffect } from './SceneEffect';
import { StageEnd } from './StageEnd';
import { Waves } from './Waves';

const MAIN_SCENE_BG_PATH = 'battle/MainSceneBG';
const GUIDE_STEPS = 4;
/** Seconds in which the player looks at an empty garden. */
const BEFORE_PIECES = 0.7;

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
  private _isloaded = false;

  get sceneId(): number | undefined {
    return this.battleInfo?.sceneId;
  }

  get report(): BattleRoundReport | undefined {
    return this.battleInfo?.GetCurReport();
  }

  get isLoaded(): boolean {
    return this._isloaded;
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
    if (data.IsGuide()) this.SetGuideData();
    EventCtrl.Inst().emit(BattleEventType.SceneLoaded);
    this._isloaded = false;
    // What the rules wait for must not come at a moment that depends on the network.
    SceneEffect.Inst().Prepare(() => {
      const icons = HeroObjIconDownloader.GetTotalIconResPath(this.battleInfo.in_battle_heros);
      new HeroObjIconDownloader().LoadIcons(icons, () => this.isValid && this.PlayStage());
    });
  }

  /** The pieces, offers and heroes of the tutorial. */
  SetGuideData(): void {
    const { battleInfo } = this;
    const data = BattleData.Inst();
    const { position = [], entry = [] } = Cfg.CfgBattleGuide ?? {};
    const columns: HeroBattleRow[][] = [];
    for (const { x_pos, hero_id, stage } of position) {
      const row = data.GetHeroBattleCfg(hero_id, stage);
      if (row) (columns[x_pos] ??= []).push(row);
    }
    battleInfo.SetGuideHeroData(columns);
    battleInfo.SetGuideSkillData(
      entry.map(({ entry1, entry2, entry3 }) => [entry1, entry2, entry3].flatMap((id) => data.GetSkillCfg(id) ?? [])),
    );
    battleInfo.SetInFightHeros(GUIDE_HEROS);
    battleInfo.globalTimeScaleShow = 1;
  }

  /** Shows the garden of the stage, then its board. */
  PlayStage(): void {
    if (this.dataModel.IsEnd()) return;
    this.battleInfo.isPause = false;
    this._isloaded = false;
    const garden = BattleData.Inst().GetSceneBGCfg(this.dataModel.curStage.data.res_id);
    if (!garden) throw new Error(`There is no garden ${this.dataModel.curStage.data.res_id}.`);
    this.battleBG ??= this.createBG();
    this.battleBG.SetSpCellData(this.data.spe_block);
    this.battleBG.SetData(garden);
    this.battleBG.LoadIcon(() => this.isValid && this.PlayStageLoadCallback());
  }

  PlayStageLoadCallback(): void {
    const { battleInfo } = this;
    this._isloaded = true;
    this.battleBG.SetInitMap(battleInfo.mapRow);
    this.after(battleInfo.heroInfoMap.size > 0 ? 0 : BEFORE_PIECES, () => this.LayoutScene());
  }

  LayoutScene(): void {
    const { battleInfo, board } = this;
    if (BattleData.Inst().IsGuide()) Views.Inst().OpenView('BattleGuideView');
    if (battleInfo.heroInfoMap.size > 0) {
      this.restore();
      return;
    }
    battleInfo.SetSceneRoundIndex(0);
    this.PlayRound();
    if (board.heroProtects.length > 0) board.PlaceHeroProtects();
    else board.MendMapCell(() => this.SetSaveSkill() || board.HandleBoxList());
  }

  /** The entry that the player kept of a lost battle; false when there is none. */
  SetSaveSkill(): boolean {
    if (this.battleInfo.sceneType !== SceneType.Main) return false;
    const kept = Prefskey.GetValue(Prefskey.GetBattleSaveSkillKey());
    if (!kept) return false;
    Prefskey.SetValue(Prefskey.GetBattleSaveSkillKey(), '');
    const data = BattleData.Inst();
    const found = keptEntry(kept);
    const entry = found && data.MakeSkill(found.skillId, found.param);
    if (!entry) return false;
    for (let i = 0; i < found.count; i++) data.AddSkill(entry);
    EventCtrl.Inst().emit(BattleEventType.Pause, true);
    data.SetSelectSkillList([entry]);
    return true;
  }

  // Rounds

  /** Steps that are left over from the round before remain. */
  PlayRound(addSteps = true): void {
    const { battleInfo, dataModel } = this;
    if (dataModel.IsEnd()) return;
    const data = BattleData.Inst();
    EventCtrl.Inst().emit(BattleEventType.RoundChange, battleInfo.roundProgerss);
    this.board.curRoundUpCount = 0;
    const rows = dataModel.curRoundGroup;
    if (addSteps) {
      battleInfo.AddStepNum(data.IsGuide() ? GUIDE_STEPS : (rows[0]?.initia_steps ?? 0));
      battleInfo.SetUseStep(0);
    }
    this.waves.roundActionQueue.Reset(data.GetRoundQueueData(rows));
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
      for (let column = 0; column < 6; column++) {
        const hero = board.GetHero(row, column);
        list.push(hero?.GetHeroSCInfo() ?? { heroId: 0, heroLevel: 0, heroStage: 0 });
        if (!hero) continue;
        hero.reportIndex = list.length - 1;
        hero.heroCtrl?.OnFightStart();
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
    if (this._isloaded) this.clouds.update(dt);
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

  private createBG(): MainSceneBG {
    const node = made(MAIN_SCENE_BG_PATH);
    this.BGRoot.addChild(node);
    node.setPosition(0, 0);
    const bg = node.get(MainSceneBG);
    if (!bg) throw new Error(`${MAIN_SCENE_BG_PATH} has no garden.`);
    return bg;
  }

  /** Puts the saved board back, and goes on where the battle was saved. */
  private restore(): void {
    const { battleInfo, board, dataModel } = this;
    for (const [index, row] of battleInfo.heroInfoMap) board.CreteHero2(Math.floor(index / 6), index % 6, row);
    battleInfo.heroInfoMap = new Map();
    if (battleInfo.GetStepNum() > 0) {
      this.PlayRound(false);
      board.MendMapCell();
      return;
    }
    this.waves.roundActionQueue.Reset(BattleData.Inst().GetRoundQueueData(dataModel.curRoundGroup));
    this.bossColumns.ReadyStageFull();
    this.CheckStep();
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

function made(path: string): Node {
  const node = Templates.I.make(path);
  if (!node) throw new Error(`There is no template ${path}.`);
  return node;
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
    return { skillId, count: Number(count) || 1, ...(typeof param === 'number' && { param }) };
  } catch {
    return undefined;
  }
}

registerComponent('BattleScene', BattleScene);
