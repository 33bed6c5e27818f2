/*
 * Shows the boxed fish swimming in a tank, at most one of each species. The view owns eight
 * swimmers, each tied to one spine slot, and moves them from a frame timer. FlushData.BoxFish is
 * the list of species on show that all swimmers share: each reads and rewrites it when it takes a
 * fish. A change of the fish list empties it and deals the species out again.
 */
import { FrameTimerHandle } from '../../../core/base/TimerHandles';
import { Views } from '../../../core/mod/Views';
import { Time } from '../../../engine/Time';
import { UIEffectShow } from '../../../ui/effect/UIEffectShow';
import { UISpineShow } from '../../../ui/effect/UISpineShow';
import { EGLoader } from '../../../ui/res/EGLoader';
import { BaseView } from '../../../ui/view/BaseView';
import { loadBackground } from '../../../ui/view/loadBackground';
import { nodes, slots } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { UiButton } from '../../../uikit/UiButton';
import { UiObject } from '../../../uikit/UiObject';
import { FishData } from '../FishData';
import { FishBoxViewFishItem } from './FishBoxViewFishItem';

const BUBBLES = 1208124;
/**
 * Must equal the number of Fish nodes in the layout.
 */
const SWIMMERS = 8;

/** The box as an aquarium. */
@BaseView.registView
export class FishBoxView extends BaseView {
  override readonly viewRegcfg = popup('FishBox', 'FishBoxView', { ShowAnim: false });
  override readonly viewNode = nodes({
    bg: EGLoader,
    Bubbles: UIEffectShow,
    Fish: slots(UISpineShow, SWIMMERS),
    EmptyShow: UiObject,
    BtnReturn: UiButton,
    BtnInfo: UiButton,
  });
  private swimmers: FishBoxViewFishItem[] = [];

  override InitData(): void {
    const { Bubbles, Fish, BtnReturn, BtnInfo } = this.viewNode;
    const { FlushData } = FishData.Inst();
    FlushData.BoxRedNum = 0;
    Bubbles.PlayEff(BUBBLES);
    BtnReturn.onClick(() => this.closeView());
    BtnInfo.onClick(() => Views.Inst().OpenView('FishBoxInfoView'));
    // InitUI deals fish to this array, so it has to be filled before a refresh; an empty one would
    // leave the tank without fish.
    this.swimmers = Fish.map((figure) => new FishBoxViewFishItem(figure, this.view));
    this.AddSmartDataCare(FlushData, () => this.InitUI(), 'FlushFishListInfo');
    // Starts at the opening time, so the first step covers just the moments since then and not the
    // whole clock.
    let last = Time.I.now;
    const swim = (): void => {
      for (const swimmer of this.swimmers) swimmer.swim(Time.I.now - last);
      // Moved on after the loop, so that every swimmer measures its step from the same earlier
      // moment.
      last = Time.I.now;
    };
    this.handleCollector.Add(FrameTimerHandle.Create(swim, 1));
  }

  override InitUI(): void {
    const { FlushData } = FishData.Inst();
    // Emptied before the resets, or species from the last round would still count as taken.
    FlushData.BoxFish = [];
    for (const swimmer of this.swimmers) swimmer.reset();
    // Read after the loop, which fills the list. Five boxed fish of two species give two swimmers
    // a fish, the other six stay blank, and the length of 2 hides the message.
    this.viewNode.EmptyShow.visible = FlushData.BoxFish.length === 0;
  }

  override DoOpenWaitHandle(): void {
    loadBackground(this, this.viewNode.bg, 'loader/fish/BeiJingBox');
  }
}
