/*
 * Shows the angler and the catch, and passes taps on to `FishData`. Control runs in a circle: a
 * button calls the data, the data changes fields of `FlushData`, and the watchers set in
 * `InitData` redraw the part concerned. No button handler draws anything itself. The skins and the
 * catch need the angler's skeleton, so their first drawing waits until it has loaded.
 */
import { Language } from '../../core/text/Language';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { BaseItemCare } from '../../ui/list/BaseItem';
import { ResPath } from '../../ui/res/ResPath';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { UiButton } from '../../uikit/UiButton';
import { UiText } from '../../uikit/UiText';
import { ANGLER, FishSkin, pose } from './angler';
import { CoinBurst } from './catch/CoinBurst';
import { FishState } from './FishConfig';
import { FishData } from './FishData';

/** The water with the angler on it. A tap casts. */
export class FishViewFishPanel extends BaseItemCare {
  override readonly viewNode = nodes({
    BtnFish: UiButton,
    BtnStart: UiButton,
    BtnStop: UiButton,
    FishTips: UiText,
    Angler: UISpineShow,
    Catch: UISpineShow,
  });
  private readonly fishing = FishData.Inst();
  private readonly coins = new CoinBurst(this, 400, 1000);

  override InitData(): void {
    const { BtnFish, BtnStart, BtnStop } = this.viewNode;
    const data = this.fishing;
    BtnFish.onClick(() => data.FishStart());
    // Both buttons call the same toggle; `FlushAuto` decides which of them is on view.
    for (const button of [BtnStart, BtnStop]) button.onClick(() => data.AutoFish());
    this.AddSmartDataCare(data.FlushData, () => this.FlushState(), 'FishState');
    // `LineShow` belongs here because `FishSkin` leaves the skin number off the float while it is
    // false.
    this.AddSmartDataCare(data.FlushData, () => this.FlushSkin(), 'FlushInfo', 'FlushToolInfo', 'LineShow');
    this.AddSmartDataCare(data.FlushData, () => this.FlushFish(), 'FishShow');
    this.AddSmartDataCare(data.FlushData, () => this.FlushAuto(), 'FlushInfo', 'FlushCommonInfo', 'IsAutoFish');
    this.AddSmartDataCare(data.FlushData, () => this.coins.FlushFlyIcon(), 'SellPrice');
  }

  override InitUI(): void {
    UH.SetText(this.viewNode.FishTips, Language.Fish.Main.FishTips);
    this.FlushState();
    this.FlushAuto();
    // Skins and catch can be put on once the skeleton is there, so they are drawn in the callback.
    // This also makes up for a `FlushFish` that came too early and gave up.
    this.viewNode.Angler.LoadSpine(ANGLER, true, () => {
      this.FlushSkin();
      this.FlushFish();
    });
  }

  /** The catch hangs on the angler's skeleton, which must not take it along into the pool. */
  override onDestroy(): void {
    this.viewNode.Catch.StopAllEff();
    super.onDestroy();
  }

  private FlushState(): void {
    const state = this.fishing.FlushData.FishState;
    this.viewNode.FishTips.visible = state === FishState.idle;
    // The animation runs at double speed while the card is active, which is looked up anew at each
    // change of state.
    pose(this.viewNode.Angler, state, this.fishing.IsCardActive ? 2 : 1);
  }

  private FlushSkin(): void {
    FishSkin(this.viewNode.Angler);
  }

  private FlushFish(): void {
    const { Angler, Catch } = this.viewNode;
    const fish = this.fishing.CfgFishInfoByFishId(this.fishing.InfoFish.fishId);
    // Done before the checks, so the former fish goes away even when no new one is to be shown.
    Catch.StopAllEff();
    // Three things must hold: the fish has a row in the table, `FishShow` is on, and the angler's
    // skeleton is loaded, as the fish is hung on it.
    if (!fish || !this.fishing.FlushData.FishShow || !Angler.node_spine) return;
    // The fish is sized by its table row and then attached at the skeleton's `fish` point, so it
    // moves with the angler.
    Catch.LoadSpine(ResPath.Fish(fish.res_id), true, (node) => {
      node.setScale(fish.scale);
      Angler.addObj('fish', node);
    });
  }

  private FlushAuto(): void {
    const { IsCardActive, FlushData } = this.fishing;
    // Without a card both buttons are hidden; with one, the two conditions are opposites and
    // exactly one shows.
    this.viewNode.BtnStart.visible = IsCardActive && !FlushData.IsAutoFish;
    this.viewNode.BtnStop.visible = IsCardActive && FlushData.IsAutoFish;
  }
}
