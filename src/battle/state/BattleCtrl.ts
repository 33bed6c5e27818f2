import {
  PB_CSBattleRet,
  PB_SCBattleBuffBox,
  PB_SCBattleBuffRefresh,
  PB_SCBattleReport,
  PB_SCBattleRevive,
  PB_SCBattleSpeed3,
} from '#proto';
import { EventCtrl } from '../../core/base/EventCtrl';
import type { CfgSkillData } from '../../core/config/rows';
import { SceneType } from '../../core/enums/Battle';
import { LogWxError } from '../../core/log/Debugger';
import { Arrival } from '../../core/login/Arrival';
import { Views } from '../../core/mod/Views';
import { ShowRewards } from '../../core/model/BagCtrl';
import { Outside } from '../../core/model/Outside';
import { RoleCtrl } from '../../core/model/RoleCtrl';
import { BaseCtrl, on } from '../../core/net/BaseCtrl';
import { Prefskey } from '../../core/storage/Prefskey';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import { Errors } from '../../engine/Errors';
import type { Node } from '../../engine/Node';
import { only } from '../../engine/World';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { leadsHome } from '../../ui/view/battleSwitch';
import { ViewManager } from '../../ui/view/ViewManager';
import { BattleDebugData } from '../debug/BattleDebugData';
import { askAgain } from './askAgain';
import type { BaseBattleScene } from './BaseBattleScene';
import type { BattleAction } from './BattleAction';
import { START_ACTIONS } from './battleClasses';
import { CfgCoinData, DEFAULT_HP } from './BattleConst';
import { BattleData } from './BattleData';
import { BattleModel, BattleObjTag, BattleState } from './BattleEnums';
import { BattleEventType } from './BattleEvents';
import type { BattleSaveData } from './BattleSave';
import { loadSave } from './debugLoad';
import { mayEnter, reportMode } from './mayEnter';
import { BattleOutside } from './outside';
import { RandomSkillListAction } from './RandomSkillListAction';
import { resultOf } from './resultOf';
import { RunningBattle } from './RunningBattle';
import { dropSave, keptIn, readSave, writeSave } from './saveFile';

/** What the server's grants do to the HUD of the match-3 battle; the view puts itself here while it is open. */
export interface BattleHud {
  PlayFreeSpeed(): void;
  OnSkillSelectClick(entry: CfgSkillData): void;
}

const MODELS: Readonly<Partial<Record<SceneType, BattleModel>>> = {
  [SceneType.Defense]: BattleModel.Defense,
  [SceneType.Arena]: BattleModel.Arena,
};

const BATTLE_VIEWS = [
  'BattleView',
  'BattleDebugView',
  'BattleReliveView',
  'BattleHarmInfoView',
  'BattleDefGuideView',
  'BattleDefView',
  'BattleArenaView',
  'BattleSkinShow',
  'BattleFreeBoxView',
  'BattleFreeSpeedView',
  'BattleGuideView',
  'BattlePauseView',
  'BattleSpCellInfoView2',
  'BattleStartFightTip',
] as const;

/** Starts battles, hands out the scene that runs, and brings the result to the server. */
export class BattleCtrl extends BaseCtrl {
  /** The result of this battle has been sent. */
  isFinish = false;
  /** A report is accepted only for a battle that has ended. */
  isSaveChack = true;
  /** The server has granted a revival; the dialog that asked for it clears this. */
  isServerRevive = false;
  hud: BattleHud | undefined;
  private restoreErrors: (() => void) | undefined;

  override MsgCfg() {
    return [
      on(PB_SCBattleReport, this.SCBattleReportCallback),
      on(PB_SCBattleRevive, this.SCBattleRevive),
      on(PB_SCBattleBuffRefresh, this.SCBattleFlushSkillList),
      on(PB_SCBattleSpeed3, this.OnScBattleSpeed3),
      on(PB_SCBattleBuffBox, this.OnSCBattleBuffBox),
    ];
  }

  override initCtrl(): void {
    const outside = Outside.Inst();
    outside.IsBattle = () => this.IsBattle();
    outside.HasBattle = () => this.IsBattle() || RunningBattle.Inst().headAction !== undefined;
    outside.IsBattleDebug = () => BattleDebugData.BATTLE_DEBUG_MODE;
    outside.CoinStage = (stage) => CfgCoinData[stage];
    const arrival = Arrival.Inst();
    arrival.TutorialBattle = () => this.EnterBattleGuide();
    arrival.SavedBattle = () => {
      const save = this.GetSaveData();
      if (!save) return undefined;
      return {
        Continue: () => void this.EnterBattle(save.sceneId, save.sceneType, save),
        Drop: () => this.CancelSave(),
      };
    };
  }

  // What runs

  get battleModel(): BattleModel | undefined {
    return RunningBattle.Inst().battleModel;
  }

  get battleScene(): BaseBattleScene | undefined {
    return RunningBattle.Inst().battleScene;
  }

  get battleSceneDef(): BaseBattleScene | undefined {
    return RunningBattle.Inst().battleSceneDef;
  }

  get battleSceneArena_A(): BaseBattleScene | undefined {
    return RunningBattle.Inst().battleSceneArena_A;
  }

  get battleSceneArena_B(): BaseBattleScene | undefined {
    return RunningBattle.Inst().battleSceneArena_B;
  }

  get battleScenePlatform(): Node | undefined {
    return RunningBattle.Inst().battleScenePlatform;
  }

  GetBattleScene(tag = BattleObjTag.Player): BaseBattleScene | undefined {
    return RunningBattle.Inst().GetBattleScene(tag);
  }

  get adapterBattleScene(): BaseBattleScene | undefined {
    return this.GetBattleScene();
  }

  IsBattle(): boolean {
    return this.adapterBattleScene !== undefined;
  }

  /** Won or lost. */
  private get isDecided(): boolean {
    const state = BattleData.Inst().battleInfo.GetBattleState();
    return state === BattleState.Win || state === BattleState.Fail;
  }

  StartAction(action: BattleAction): void {
    RunningBattle.Inst().StartAction(action);
  }

  PushAction(action: BattleAction): void {
    RunningBattle.Inst().PushAction(action);
  }

  ExecuteAction(action: BattleAction): void {
    RunningBattle.Inst().ExecuteAction(action);
  }

  // Into the battle

  /** False when it is refused; the player has been told why then. `saveData`: a battle to take up again. */
  EnterBattle(sceneId = 1, sceneType = SceneType.Main, saveData?: BattleSaveData): boolean {
    const data = BattleData.Inst();
    const save = saveData ?? data.getConnectFailSceneSaveData(sceneId, sceneType);
    const views = ViewManager.Inst();
    if (data.battleInfo.sceneId !== undefined) return false;
    if (views.IsOpen('DialogTipsView') && !views.IsOpened('DialogTipsView')) return false;
    if (!mayEnter(sceneId, sceneType)) return false;
    reportMode(sceneType);

    const model = MODELS[sceneType] ?? BattleModel.Normal;
    const Start = START_ACTIONS.get(model);
    if (!Start) throw new Error(`Nothing begins a battle of model ${model}.`);
    RunningBattle.Inst().battleModel = model;
    this.catchErrors();
    this.isFinish = false;
    this.StartAction(new Start({ sceneId, sceneType, saveData: save }));
    return true;
  }

  /** A new player's first battle; false when it is refused. */
  EnterBattleGuide(): boolean {
    const data = BattleData.Inst();
    data.SetGuide(true);
    data.SetGuideBattle(true);
    const begun = this.EnterBattle();
    if (!begun) {
      data.SetGuide(false);
      data.SetGuideBattle(false);
    }
    return begun;
  }

  // Out of it

  /** Ends the battle, or the loading of one, and shows the home screen. Without `tell`, nothing comes up there. */
  ExitBattle(tell = true): void {
    const running = RunningBattle.Inst();
    const data = BattleData.Inst();
    if (!running.headAction && !this.IsBattle()) return;
    const { sceneType } = data.battleInfo;
    if (tell) EventCtrl.Inst().emit(BattleEventType.BattleExit, sceneType);
    running.clear();
    data.battleInfo.sceneId = undefined;
    data.robotBattleInfo.sceneId = undefined;
    data.SetGuide(false);
    data.SetGuideBattle(false);

    const views = Views.Inst();
    for (const name of BATTLE_VIEWS) if (views.IsOpen(name)) views.CloseView(name);
    if (!views.IsOpen('MainMenu')) views.OpenView('MainMenu');
    ViewManager.Inst().ShowBattle(false);
    AudioManager.Inst().PlayBg(AudioTag.ZhuJieMian);
    this.restoreErrors?.();
    if (sceneType === SceneType.Arena) BattleOutside.Inst().ArenaRankChange();
    if (!tell) return;
    // Popups that waited may come now. A guide ends with the notices.
    const isLed = Arrival.Inst().LeadOn();
    RoleCtrl.Inst().OnBattleExit(!isLed && leadsHome(ViewManager.Inst()));
  }

  /** Called by a scene that has been won or lost. The result is sent once. */
  FightEnd(mode = SceneType.Main): void {
    const { battleInfo } = BattleData.Inst();
    if (this.isFinish || !this.isDecided) return;
    this.isFinish = true;
    this.SendBattleRet(battleInfo.GetBattleState() === BattleState.Win, mode, battleInfo.roundProgerss, [
      battleInfo.sceneId ?? 0,
    ]);
  }

  SendBattleRet(win: boolean, mode: SceneType, round: number, param: number[]): void {
    const request = this.GetProtocol(PB_CSBattleRet, {
      care: PB_SCBattleReport,
      func: (lost) => askAgain(lost, () => this.leaveUnreported()),
    });
    // Rounds that were survived, or the one that won.
    const battleRound = win ? round : round - 1;
    Object.assign(request, resultOf(BattleData.Inst()), {
      battleResult: win ? 1 : 0,
      battleMode: mode,
      battleRound,
      battleParam: param,
    });
    BattleOutside.Inst().ShowNewestStage();
    this.SendToServer(request);
  }

  /** The player gives up on the server's answer; the battle can be taken up again. */
  private leaveUnreported(): void {
    BattleData.Inst().setConnectFailScene();
    this.ExitBattle();
    const views = Views.Inst();
    if (views.IsOpen('BattleFinishView')) views.CloseView('BattleFinishView');
    // The server may have paid for the battle, and says so again with its next answer, whatever it is asked.
    TimeCtrl.Inst().sendTimeReq();
  }

  // What the server says

  SCBattleReportCallback(report: PB_SCBattleReport): void {
    const data = BattleData.Inst();
    if (this.isSaveChack && !(this.IsBattle() && this.isDecided)) return this.onLateReport(report);
    data.SetFinishInfo(report);
    const views = Views.Inst();
    // The answer to another request has brought it.
    if (views.IsOpen('BreakLineView')) views.CloseView('BreakLineView');
    if (!views.IsOpen('BattleFinishView')) views.OpenView('BattleFinishView');
    this.isSaveChack = true;
    this.CancelSave();
  }

  /** The player had given up on this answer, but the server has paid for the battle. */
  private onLateReport({ rewardList }: PB_SCBattleReport): void {
    if (BattleData.Inst().battleInfo.sceneId !== undefined || rewardList.length === 0) return;
    this.CancelSave();
    ShowRewards({ itemList: rewardList });
  }

  SCBattleRevive({ reviveHp }: PB_SCBattleRevive): void {
    const scene = this.adapterBattleScene;
    // Too late: the player has given up.
    if (!scene || this.isDecided) return;
    // Set first: the scene may decide at once, and must know.
    this.isServerRevive = true;
    scene.Resurgence?.(Math.floor((DEFAULT_HP * reviveHp) / 100));
    Views.Inst().CloseView('BattleReliveView');
  }

  /** Draws the present offer once more. */
  SCBattleFlushSkillList(): void {
    const data = BattleData.Inst();
    const record = data.randomSkillRecord;
    // Late: the player has taken a card, and this is the next offer.
    if (!record || record !== data.flushedRecord || !this.IsBattle()) return;
    const list = data.RandomSkillList(record.quas, record.group_id, record.is_get_hero);
    // Before the offer is shown: without a record it has no button to refresh it.
    data.randomSkillRecord = undefined;
    this.PushAction(RandomSkillListAction.Create(list, RandomSkillListAction.param));
  }

  OnScBattleSpeed3(): void {
    BattleData.Inst().battleInfo.isFreeSpeed3 = true;
    if (!this.hud) return;
    Prefskey.SetValue(Prefskey.GetBattleFreeSpeedKey(), '1');
    this.hud.PlayFreeSpeed();
  }

  OnSCBattleBuffBox(): void {
    const { otherInfo } = BattleData.Inst();
    if (otherInfo.freeSkill) this.hud?.OnSkillSelectClick(otherInfo.freeSkill);
    Views.Inst().CloseView('BattleFreeBoxView');
    otherInfo.freeSkill = undefined;
  }

  // The save

  /** Keeps the battle of a scene, so that it can be taken up again. */
  SaveBattle(scene: BaseBattleScene | undefined = this.battleScene): void {
    const pieces = scene?.board?.pieces() ?? scene?.pieces?.();
    if (scene && pieces) writeSave(scene.battleInfo, pieces, keptIn(scene, pieces.keys()));
  }

  SaveBattleDef(scene: BaseBattleScene | undefined = this.battleSceneDef): void {
    this.SaveBattle(scene);
  }

  /** Follows the testers' save. It writes no file: the save is in the device's storage, where they can read it. */
  SaveFileToLocal(): void {}

  GetSaveData(): BattleSaveData | undefined {
    return readSave(BattleData.Inst());
  }

  CancelSave(): void {
    dropSave();
  }

  /** For testers: enters the battle of a save from outside. */
  async InputFile(): Promise<void> {
    const save = await loadSave();
    if (save) this.EnterBattle(save.sceneId, save.sceneType, save);
  }

  // Errors

  /** The first error of a battle is reported; errors go where they went before as well. */
  OnError(error: unknown): void {
    this.restoreErrors?.();
    LogWxError('战斗异常捕捉', error instanceof Error ? (error.stack ?? error.message) : error);
  }

  private catchErrors(): void {
    this.restoreErrors?.();
    const errors = only(Errors);
    const before = errors.handler;
    this.restoreErrors = () => {
      errors.handler = before;
      this.restoreErrors = undefined;
    };
    errors.handler = (error) => {
      this.OnError(error);
      before(error);
    };
  }
}
