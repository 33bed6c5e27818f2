import { FrameTimerHandle } from '../../core/base/TimerHandles';
import { type BehaveEvent, BehaveType } from '../../core/enums/BehaveType';
import { Arrival } from '../../core/login/Arrival';
import type { ViewName } from '../../core/mod/ViewName';
import { Outside } from '../../core/model/Outside';
import { RoleData } from '../../core/model/RoleData';
import { BaseCtrl } from '../../core/net/BaseCtrl';
import { Input } from '../../engine/Input';
import type { UiObject } from '../../uikit/UiObject';
import { BaseView } from '../view/BaseView';
import { ViewManager } from '../view/ViewManager';
import { BEGINS_ON, type FirstHour, nextGuide, skipFound } from './firstHour';
import { GuideData, type GuideRow, type StepRow, StepType } from './GuideData';
import { type GuideBase, GuideButton, GuideOpenView } from './steps';

/** What the host is told at a guide's end. */
const REPORTS: Readonly<Partial<Record<number, BehaveEvent>>> = {
  1: BehaveType.heroLevelUpTutor,
  2: BehaveType.boxNormalTutor,
  3: BehaveType.newTutorialCom,
  5: BehaveType.newTutorialCom,
};

/** The wait for a free screen. */
const LEAD = 'lead';
/** Frames without a popup; longer than the pause between two unlock notices. */
const CALM = 45;

/** Leads the player through the steps of a guide. Views name their controls here, and start guides when it is time. */
export class GuideCtrl extends BaseCtrl {
  /** The step that is being carried out. */
  step_cfg: StepRow | undefined;
  private readonly guide_button_list = new Map<string, UiObject>();
  /** Controls that tell when they are disposed of; cards of a list change their keys often. */
  private readonly watched = new WeakSet<UiObject>();
  private cur_guide: GuideRow | undefined;
  /** The player has not had it before. */
  private isNew = false;
  /** Since the first tap, it counts as shown. */
  private isHad = false;
  private step_list: readonly StepRow[] = [];
  /** How many steps have begun. */
  private step = 0;
  private readonly open_view = new GuideOpenView(this);
  private readonly click_button = new GuideButton(this);
  private readonly executors: Readonly<Partial<Record<number, GuideBase>>> = {
    [StepType.AutoOpenView]: this.open_view,
    [StepType.ClickButton]: this.click_button,
  };

  override initCtrl(): void {
    Arrival.Inst().LeadOn = () => {
      this.LeadOn(CALM);
      return nextGuide() !== undefined;
    };
    ViewManager.Inst().onOpenView = (name) => {
      if (this.step_cfg && this.step_cfg.step_param_2 !== name) this.BreakOff();
    };
  }

  /** A control that is disposed of takes itself out again. */
  AddGuideUi(key: string, target: UiObject): string {
    this.guide_button_list.set(key, target);
    if (!this.watched.has(target)) target.events.on('disposed', () => this.forget(target));
    this.watched.add(target);
    return key;
  }

  /** With a target, only while the key is still its own. */
  ClearGuideUi(key: string, target?: UiObject): void {
    if (!target || this.guide_button_list.get(key) === target) this.guide_button_list.delete(key);
  }

  GetGuideUi(key: string): UiObject | undefined {
    return this.guide_button_list.get(key);
  }

  private forget(target: UiObject): void {
    for (const [key, one] of this.guide_button_list) if (one === target) this.guide_button_list.delete(key);
  }

  /** Starts a guide unless the role has had it. With `screen`, only while nothing lies over that view. */
  StartOnce(id: number, screen?: ViewName): void {
    if (!RoleData.Inst().IsGuideNum(id, false) || (screen && !ViewManager.Inst().IsTopView(screen))) return;
    this.Start(id);
    this.isNew = true;
  }

  /** The player follows the guide, or nobody can: it won't come again, unless something breaks it off. */
  SetHad(): void {
    if (!this.isNew || this.isHad || !this.cur_guide) return;
    this.isHad = true;
    RoleData.Inst().IsGuideNum(this.cur_guide.id);
  }

  /**
   * Begins the next guide of the first hour as soon as its screen has been free for so many frames: the end of a battle
   * brings popups, and each would stop it.
   */
  LeadOn(frames = 0): void {
    let calm = 0;
    const look = (): void => {
      skipFound();
      const next = nextGuide();
      // Both ask again at their end.
      const isAway = ViewManager.Inst().IsOpen('LoginView') || Outside.Inst().HasBattle();
      calm = next && isFree(next) ? calm + 1 : 0;
      if (next && !isAway && calm <= frames) return;
      this.handleCollector.KeyRemove(LEAD);
      if (next && !isAway) this.StartOnce(next);
    };
    this.handleCollector.KeyAdd(LEAD, FrameTimerHandle.Create(look, 1));
    look();
  }

  Start(id: number): void {
    if (this.cur_guide?.id === id && this.step === 1) return;
    const data = GuideData.Inst();
    const guide = data.GetGuideCfg(id);
    if (!guide) return;
    this.ForceStop();
    // What is pressed now lies under the blocker when it is let go.
    Input.I.cancelAll();
    this.cur_guide = guide;
    this.step_list = data.GetStepCfg(id);
    data.GetGuideView()?.ShowBlock(true);
    this.Continue();
  }

  /** It holds the player's taps, or points at something. */
  IsGuiding(): boolean {
    return this.cur_guide !== undefined && !this.click_button.hasLetGo;
  }

  CurGuide(): GuideRow | undefined {
    return this.cur_guide;
  }

  CurStepCfg(): StepRow | undefined {
    return this.step_cfg;
  }

  /** No tap is left after the present step. */
  LastStep(): boolean {
    const left = this.step_list.slice(this.step);
    return left.length === 0 || (left.length === 1 && left[0]?.step_type === StepType.AutoOpenView);
  }

  /** Leaves the next step out if it points at such a control: there is nothing left to do there. */
  SkipNext(keyStart: string): void {
    if (this.step_list[this.step]?.step_param_1.startsWith(keyStart)) this.step += 1;
  }

  /** Ends the guide where it is, and gives the screen back to the player. */
  ForceStop(): void {
    this.click_button.Finish();
    this.step = 0;
    this.step_list = [];
    this.cur_guide = undefined;
    this.isNew = this.isHad = false;
    this.step_cfg = undefined;
    const view = GuideData.Inst().GetGuideView();
    view?.Hide();
    view?.ShowBlock(false);
  }

  /** Something has come in between: what the player has not followed to its end waits for a free screen again. */
  BreakOff(): void {
    const { isNew, isHad, cur_guide } = this;
    this.ForceStop();
    if (isHad && cur_guide) RoleData.Inst().PutGuideOff(cur_guide.id);
    if (isNew) this.LeadOn(CALM);
  }

  private get total_step(): number {
    return this.step_list.length;
  }

  private Continue(): void {
    const guide = this.cur_guide;
    const step = this.step_list[this.step];
    if (!guide) return;
    if (!step) {
      report(guide);
      this.ForceStop();
      return;
    }
    this.step += 1;
    this.step_cfg = step;
    const executor = this.executors[step.step_type];
    if (!executor) {
      console.error(`Unknown step type ${step.step_type}`);
      this.ForceStop();
      return;
    }
    const isLast = this.step === this.total_step;
    executor.Start(step, () => {
      if (this.step_cfg === step) this.Continue();
      // The last click of one guide may have started the next one, which must not skip its first step.
      else if (isLast && this.cur_guide) report(guide);
    });
  }
}

/** The player sees the guide's screen, and nothing lies over it. */
function isFree(guide: FirstHour): boolean {
  const views = ViewManager.Inst();
  const screen = BEGINS_ON[guide].find((name) => views.IsTopView(name));
  // The tab bar may still be opening screens out of sight.
  return screen !== undefined && views.IsOpened(screen) && !BaseView.InitShowReady;
}

function report({ id }: GuideRow): void {
  const event = REPORTS[id];
  if (event) Outside.Inst().Behaveious(event);
}
