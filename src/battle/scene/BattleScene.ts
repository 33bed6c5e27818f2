/*
 * Drives a match-3 battle from loading to its last round. SetData prepares the state and starts
 * loading, after which PlayStage runs; PlayRound then opens a phase of merging, CheckStep hands
 * over to the fight once no steps are left, and SanXiaoEndEvent starts it. Each frame, `update`
 * moves either the fight or the board, depending on the state in `battleInfo`, which the parts
 * share through the scene.
 */
import { EventCtrl } from '../../core/base/EventCtrl';
import { Input } from '../../engine/Input';
import type { Node } from '../../engine/Node';
import { registerComponent } from '../../engine/Templates';
import { BattleBoard } from '../board/BattleBoard';
import type { BoardScene } from '../board/BoardScene';
import { MainSceneBG } from '../board/MainSceneBG';
import { DEFAULT_HP } from '../state/BattleConst';
import { BattleCtrl } from '../state/BattleCtrl';
import { BattleData } from '../state/BattleData';
import { BattleState, HeroAnimationType } from '../state/BattleEnums';
import { BattleEventType } from '../state/BattleEvents';
import { PauseReason } from '../state/BattlePause';
import { BattleRoundReport } from '../state/BattleRoundReport';
import type { BattleSaveData } from '../state/BattleSave';
import type { CfgWaves } from '../state/rows';
import { BattleSceneModel } from './BattleSceneModel';
import { BossColumns } from './BossColumns';
import { Clouds } from './Clouds';
import { Defeat } from './Defeat';
import { FightScene } from './FightScene';
import { FightSwitch } from './FightSwitch';
import { IdleHint } from './IdleHint';
import { MainRoundEnd } from './MainRoundEnd';
import { MainWaves } from './MainWaves';
import { SetGuideData } from './SetGuideData';
import { StageEnd } from './StageEnd';
import { StageStart } from './StageStart';

/**
 * Steps for each round of a guided battle, in place of the number in the wave table.
 */
const GUIDE_STEPS = 4;
/** After a revival in every so many rounds, that round is played again, as is the last one. */
const AGAIN = 10;

/**
 * The match-3 battle: rounds of merging and fighting, over one or more gardens. It keeps the order of events; its parts
 * do the work.
 */
export class BattleScene extends FightScene implements BoardScene {
  /**
   * The names are those of the node fields here and in FightScene. A static override replaces the
   * base's list, so that list has to be spread in.
   */
  static override readonly nodes: readonly string[] = [...FightScene.nodes, 'CloudSource', 'FightMask'];

  CloudSource!: Node;
  FightMask!: Node;

  /**
   * Made in SetData; nothing that reads it may run earlier.
   */
  dataModel!: BattleSceneModel;
  battleBG!: MainSceneBG;
  /** Whether the flow of the battle lets the player move pieces. */
  _isCanCtrl = false;
  /**
   * The parts receive the scene while it is still being built, before its nodes and `battleInfo`
   * exist, so their constructors should do no more than keep it.
   */
  readonly board = new BattleBoard(this);
  /**
   * The same object as `board`, under the name by which FightScene reaches the pieces. It must
   * stay below `board`, since fields are set in order.
   */
  readonly heroes = this.board;
  readonly waves = new MainWaves(this);
  readonly bossColumns = new BossColumns(this);
  readonly fight = new FightSwitch(this);
  readonly roundEnd = new MainRoundEnd(this);
  readonly stageEnd = new StageEnd(this);
  readonly defeat = new Defeat(this);
  private readonly hint = new IdleHint(this);
  private readonly clouds = new Clouds(this);
  private readonly stageStart = new StageStart(this);

  get isLoaded(): boolean {
    return this.stageStart.isLoaded;
  }

  /**
   * The flag alone is not enough: it stays true through a whole phase of merging, while the board
   * may be mending, a tween running or a dialog pausing the battle. A move is allowed only when
   * the flow, the moment and the stillness of the board all agree.
   */
  get isCanCtrl(): boolean {
    const { battleInfo } = this;
    const isMoment =
      battleInfo.GetBattleState() === BattleState.SanXiao && !battleInfo.isPause && !battleInfo.isGuiding;
    const isStill = !this.board.isMending && !this.fight.isStarting && this.dynamic.IsTweenrCompleted();
    return this._isCanCtrl && isMoment && isStill;
  }

  override onLoad(): void {
    super.onLoad();
    const touches = Input.I.all;
    // The hint rests while a finger is down. A cancelled touch sends no `touchEnd`, so it has to
    // start the hint again itself.
    touches.on('touchStart', () => this.hint.StopHeroRemind(), this);
    touches.on('touchEnd', () => this.hint.Start(), this);
    touches.on('touchCancel', () => this.hint.Start(), this);
  }

  override onDestroy(): void {
    // The listeners were added with this scene as their owner. Input outlives the scene and would
    // otherwise go on calling its hint.
    Input.I.all.offOwner(this);
  }

  // Into the battle

  SetData(waves: CfgWaves, save?: BattleSaveData): void {
    const data = BattleData.Inst();
    this.dataModel = new BattleSceneModel(waves, data.battleInfo);
    this._isCanCtrl = false;
    // Sets `this.battleInfo`, on which the lines below rely. The state is set after a save has
    // been restored, so the battle opens with merging either way.
    this.takeWaves(waves, save);
    this.battleInfo.SetBattleState(BattleState.SanXiao);
    if (data.IsGuide()) SetGuideData(this.battleInfo);
    this.begin(this.battleInfo.in_battle_heros);
  }

  PlayStage(): void {
    this.stageStart.PlayStage();
  }

  // Rounds

  /** Steps that are left over from the round before remain. */
  PlayRound(addSteps = true): void {
    const { battleInfo, dataModel } = this;
    // Behind the last garden `curStage` falls back to that garden, which would be played again
    // without this check.
    if (dataModel.IsEnd()) return;
    const data = BattleData.Inst();
    EventCtrl.Inst().emit(BattleEventType.RoundChange, battleInfo.roundProgerss);
    this.board.NewRound();
    const rows = dataModel.curRoundGroup;
    if (addSteps) {
      // Only the first row of a round tells its steps. With 2 left over and 5 in that row, the
      // round opens with 7.
      battleInfo.AddStepNum(data.IsGuide() ? GUIDE_STEPS : (rows[0]?.initia_steps ?? 0));
      battleInfo.SetUseStep(0);
    }
    this.waves.SetRoundData();
    // The fight writes its heroes and its time into the current report, so the round needs its own
    // before it can begin.
    battleInfo.AddReport(new BattleRoundReport());
    this.hint.Start();
    this.fight.ShowFightMask(false);
    this.ResetHeroAnima();
    battleInfo.SetBattleState(BattleState.SanXiao);
    this._isCanCtrl = true;
    // A round that is taken up again has had them.
    if (addSteps) this.addEntrySteps();
    // Has to follow the added steps: in some battles it compares the steps left with a limit, and
    // would choose the columns too early.
    this.bossColumns.ReadyStageFull();
    this.CheckStep();
  }

  /** Without steps the fight begins. The player may say so before they are used up. */
  CheckStep(steps = this.battleInfo.GetStepNum()): void {
    // While the fight is starting, a second call must not play its opening again.
    if (this.battleInfo.isGuiding || this.fight.isStarting) return;
    if (steps > 0) {
      this.battleInfo.SetBattleState(BattleState.SanXiao);
      return;
    }
    // Control is taken away before the animation; the fight itself begins in the callback.
    this._isCanCtrl = false;
    this.fight.StartFightAnimation(() => this.SanXiaoEndEvent());
  }

  /** The heroes begin to fight. */
  SanXiaoEndEvent(): void {
    const { battleBG } = this;
    // Comes before the fight so that each hero has its `reportIndex` when it begins to act.
    this.reportHeroes(battleBG.Row);
    this.startFight();
    for (const cell of battleBG.GetSpCells()?.values() ?? []) cell.OnFightStart();
    this.hint.StopHeroRemind();
    BattleCtrl.Inst().SaveBattle();
  }

  ResetHeroAnima(): void {
    this.board.ForeachHeros((hero) => hero.PlayAnimation(HeroAnimationType.Await));
  }

  /**
   * The hint and the clouds run in real time, even during a pause. The rest stops with the pause
   * and follows the battle's speed: at a scale of 2, a frame of 0.02 counts as 0.04.
   */
  override update(dt: number): void {
    const { battleInfo } = this;
    if (!battleInfo) return;
    this.hint.update(dt);
    if (this.isLoaded) this.clouds.update(dt);
    if (battleInfo.isPause) return;
    const scaled = dt * battleInfo.globalTimeScale;
    if (battleInfo.GetBattleState() === BattleState.Figth) this.stepFight(scaled);
    else this.board.update(scaled);
  }

  override Delete(): void {
    this.board.Delete();
    this.clouds.Delete();
    super.Delete();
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

  /** Gives the base health and ends the round. */
  Resurgence(hp = DEFAULT_HP): void {
    const { battleInfo } = this;
    const { roundProgerss, roundProgerssMax } = battleInfo;
    // Once the defeat is decided, a late revival must change nothing.
    if (this.defeat.decided) return;
    battleInfo.SetHP(hp);
    this.DieAll();
    this.waves.Clear();
    this.roundEnd.cleanKillByBossHero();
    // Behind the last round there is none: the revival would win the battle.
    if (roundProgerss > 0 && (roundProgerss % AGAIN === 0 || roundProgerss === roundProgerssMax)) {
      // The end of the round adds both again.
      battleInfo.SetSceneRoundIndex(battleInfo.GetSceneRoundIndex() - 1);
      // Revived in round 10, the count drops to 9 and the end of the round makes it 10 again.
      // Revived in round 7 of 20, nothing is taken off and round 8 follows.
      battleInfo.roundProgerss -= 1;
    }
    this.pause.release(PauseReason.Revival);
    this.board.MendMapCell();
  }

  /**
   * Despite their names, both attributes hold numbers of steps. The first is given in every new
   * round, the second only in the first round of a garden.
   */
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
