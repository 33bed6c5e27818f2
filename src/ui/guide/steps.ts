import { Timer, type TimerHandle } from '../../core/base/Timer';
import { maySell } from '../../core/mod/FunOpen';
import type { ViewName } from '../../core/mod/ViewName';
import { Outside } from '../../core/model/Outside';
import type { UiObject } from '../../uikit/UiObject';
import { UiScroller } from '../../uikit/UiScroller';
import { ViewManager } from '../view/ViewManager';
import { ViewRegistry } from '../view/ViewRegistry';
import type { GuideCtrl } from './GuideCtrl';
import { GuideData, type StepRow } from './GuideData';
import type { GuideView } from './GuideView';

/** Frames for which a target is looked for. */
const MOST_POLLS = 800;
/** Frames of it for which the player's taps are held: it may never come. */
const HELD_POLLS = 240;
/** Frames for which it must have been there: its window has come to rest by then. */
const FINDS = 11;

/** Carries out steps of one type. */
export abstract class GuideBase {
  constructor(protected readonly ctrl: GuideCtrl) {}

  abstract Start(step: StepRow, done: () => void): void;

  /** The guide has stopped or gone on: nothing of the step may come later. */
  Finish(): void {}

  /** None until the login has opened it. */
  protected CheckGuideView(): GuideView | undefined {
    return GuideData.Inst().GetGuideView();
  }
}

export class GuideOpenView extends GuideBase {
  override Start({ step_param_1: name }: StepRow, done: () => void): void {
    const view = ViewRegistry.Inst().keys.find((key) => key === name);
    const isHidden = name === 'NewPackView' && !maySell();
    if (view && !isHidden) openFirstTab(view);
    if (name === 'ShopView') Outside.Inst().FlushMainMenu();
    done();
  }
}

/** Waits for a control, points at it, and clicks it when the player taps. */
export class GuideButton extends GuideBase {
  private search: TimerHandle | undefined;
  private polls = 0;

  /** The player has the screen back while the target is still being looked for. */
  get hasLetGo(): boolean {
    return this.search !== undefined && this.polls >= HELD_POLLS;
  }

  override Start(step: StepRow, done: () => void): void {
    this.Finish();
    this.polls = 0;
    let finds = 0;
    const poll = (): void => {
      const target = this.ctrl.GetGuideUi(step.step_param_1);
      const view = this.CheckGuideView();
      const isThere = target !== undefined && isShown(target);
      if (isThere) scrollIntoView(target);
      if (view && isThere && ++finds >= FINDS) {
        this.Finish();
        view.Show(target, step, { tapped: () => this.click(target, done), lost: () => this.lose() });
      } else if (++this.polls >= MOST_POLLS) {
        this.ctrl.SetHad();
        this.ctrl.ForceStop();
      } else if (this.polls === HELD_POLLS) {
        view?.ShowBlock(false);
      }
    };
    this.search = Timer.Inst().AddRunFrameTimer(poll, 1);
  }

  override Finish(): void {
    if (this.search) Timer.Inst().CancelTimer(this.search);
    this.search = undefined;
  }

  /** As with a finger's click, everything around the target hears it too: the entry of a list, for example. */
  private click(target: UiObject, done: () => void): void {
    this.ctrl.SetHad();
    const path: UiObject[] = [];
    for (let one: UiObject | undefined = target; one; one = one.parent) path.push(one);
    try {
      for (const one of path) one.click();
    } finally {
      done();
    }
  }

  private lose(): void {
    console.log('指引操作步骤出错, 指引按钮被销毁过');
    this.ctrl.BreakOff();
  }
}

/** A kept window comes back with the tab that the player has left it on; guides point at the first one. */
function openFirstTab(name: ViewName): void {
  const views = ViewManager.Inst();
  const view = views.IsTopView(name) ? views.getView(name) : views.openUnchecked(name);
  view?.SelectTabbar(0);
}

const isShown = (target: UiObject): boolean => !target.isDisposed && target.node.activeInScene;

/** The player cannot scroll while the blocker is up. */
function scrollIntoView(target: UiObject): void {
  for (let around = target.parent; around; around = around.parent) {
    const pane = around instanceof UiScroller && around.scrollPane;
    if (!pane) continue;
    const middle = target.toWorld(target.width / 2, target.height / 2);
    const { x, y } = around.fromWorld(middle.x, middle.y);
    const beyond = (at: number, half: number, room: number): number =>
      at < half || at > room - half ? at - room / 2 : 0;
    const across = beyond(x, target.width / 2, pane.viewWidth);
    const along = beyond(y, target.height / 2, pane.viewHeight);
    if (across || along) pane.scrollTo(pane.posX + across, pane.posY + along);
  }
}
