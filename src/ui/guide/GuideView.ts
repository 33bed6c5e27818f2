import { FrameTimerHandle } from '../../core/base/TimerHandles';
import type { ViewName } from '../../core/mod/ViewName';
import { LH } from '../../core/text/LH';
import type { Node } from '../../engine/Node';
import { UiComponent } from '../../uikit/UiComponent';
import { UiObject, UNSEEN } from '../../uikit/UiObject';
import { BaseView } from '../view/BaseView';
import { nodes } from '../view/nodes';
import { ViewLayer } from '../view/ViewLayer';
import { ViewManager } from '../view/ViewManager';
import { GuideCtrl } from './GuideCtrl';
import { GuideData, type StepRow } from './GuideData';

/** Nearer to the screen's lower edge than this, the finger comes from above. */
const FLIP_ROOM = 400;
/** Between a control and its tip. */
const TIP_GAP = 24;
/** What the finger covers, from the control's middle. */
const FINGER_ROOM = 130;
/** The hero who says the tip stands so far above it. */
const SPEAKER = 40;
const FOLLOW = 'follow';
/**
 * What these celebrate is to be seen while the finger is there: no shade lies over it, and a tip above the button stands
 * so much higher.
 */
const BRIGHT: readonly (readonly [view: ViewName, room: number])[] = [
  ['HeroActivateView', 0],
  ['HeroLevelUpView', 140],
];

interface Listener {
  tapped(): void;
  /** The control has left the screen. */
  lost(): void;
}

interface Lifted extends Listener {
  readonly target: UiObject;
  /** Where its node belongs. */
  readonly home: Node;
  readonly index: number;
}

/** Lies over all screens. While a guide runs it takes every tap, and shows one control with a finger and a tip. */
@BaseView.registView
export class GuideView extends BaseView {
  override readonly viewRegcfg = { UIPackName: 'Guide', ViewName: 'GuideView', LayerType: ViewLayer.Top };
  override readonly viewNode = nodes({
    Block: UiComponent,
    Shade: UiObject,
    Parent: UiObject,
    Finger: UiComponent,
    Word1: UiComponent,
    Word2: UiComponent,
  });
  private lifted: Lifted | undefined;
  private tipRoom = 0;

  override InitData(): void {
    GuideData.Inst().SetGuideView(this);
    this.viewNode.Block.onClick(() => this.onTap());
    this.Hide();
    this.ShowBlock(GuideCtrl.Inst().IsGuiding());
  }

  override CloseCallBack(): void {
    GuideCtrl.Inst().ForceStop();
    GuideData.Inst().SetGuideView(undefined);
  }

  ShowBlock(visible: boolean): void {
    this.viewNode.Block.visible = visible;
  }

  /**
   * Only the control's node is lifted over the blocker. Its list or group still counts it as its own, so nothing around
   * it moves and it needs no new place afterwards.
   */
  Show(target: UiObject, step: StepRow, listener: Listener): void {
    this.Hide();
    const home = target.node.parent;
    if (!home) return listener.lost();
    const { Block, Shade, Parent, Finger, Word1, Word2 } = this.viewNode;
    // A quick second tap is meant for the step before.
    Block.ignoreTaps(UNSEEN.moved);
    this.lifted = { ...listener, target, home, index: target.node.index };
    Parent.node.addChild(target.node);
    const word = step.arrow_dir === 1 ? Word1 : Word2;
    word.text = step.arrow_tip && LH.GetLangCfgStrById(step.arrow_tip);
    word.visible = word.text !== '';
    const bright = BRIGHT.find(([name]) => ViewManager.Inst().IsTopView(name));
    this.tipRoom = bright?.[1] ?? 0;
    Shade.visible = !bright;
    Finger.visible = true;
    this.ShowBlock(true);
    this.handleCollector.KeyAdd(
      FOLLOW,
      FrameTimerHandle.Create(() => this.follow(), 1),
    );
    this.follow();
  }

  Hide(): void {
    const { Shade, Parent, Finger, Word1, Word2 } = this.viewNode;
    Shade.visible = Finger.visible = Word1.visible = Word2.visible = false;
    this.handleCollector.KeyRemove(FOLLOW);
    const { lifted } = this;
    this.lifted = undefined;
    if (lifted?.target.node.parent !== Parent.node) return;
    if (lifted.home.isValid) lifted.home.addChild(lifted.target.node, lifted.index);
    else lifted.target.node.remove();
  }

  private onTap(): void {
    const { lifted } = this;
    if (!lifted) return;
    this.Hide();
    if (lifted.target.isDisposed) lifted.lost();
    else lifted.tapped();
  }

  /** The control's window may still move, and the screen may change its size. */
  private follow(): void {
    if (!this.lifted) return;
    const { target, home, lost } = this.lifted;
    if (target.isDisposed || !home.activeInScene || !target.node.activeInScene) return lost();
    const { Parent, Finger, Word1, Word2 } = this.viewNode;
    const inView = ({ x, y }: { x: number; y: number }) => this.view.fromWorld(x, y);
    const origin = inView(home.toWorld(0, 0, { x: 0, y: 0 }));
    const unit = inView(home.toWorld(1, -1, { x: 0, y: 0 }));
    Parent.setPosition(origin.x, origin.y);
    Parent.setScale(unit.x - origin.x, unit.y - origin.y);

    const middle = inView(target.toWorld(target.width / 2, target.height / 2));
    const isLow = middle.y > this.view.height - FLIP_ROOM;
    Finger.setPosition(middle.x, middle.y);
    Finger.scaleY = isLow ? -1 : 1;
    // Below the control if there is room: above a button stands what it is about.
    const [edge, finger] = [target.height / 2 + TIP_GAP, Math.max(target.height / 2 + TIP_GAP, FINGER_ROOM)];
    const below = middle.y + (isLow ? edge : finger + SPEAKER);
    const fits = below + Word1.height <= this.view.height;
    Word1.y = Word2.y = fits ? below : middle.y - finger - Word1.height - this.tipRoom;
  }
}
