/*
 * Runs the hub window, for the player's own territory and for a neighbour's alike. InitData binds
 * the building buttons and subscribes to the data; InitUI starts the main panel and draws what is
 * already known. Later changes come back through three paths: FlushInfo switches between home and
 * visit, FlushLabels renews locks and red dots, and awaitCarts sets a timer for the next load. The
 * tracks themselves are left to the main panel, and requests go out through TerritoryCtrl.
 */
import { RunTimerHandle } from '../../core/base/TimerHandles';
import { isModOpen, stageOf } from '../../core/mod/FunOpen';
import { Mod } from '../../core/mod/Mod';
import { Views } from '../../core/mod/Views';
import { BagData } from '../../core/model/BagData';
import { RoleData } from '../../core/model/RoleData';
import { RemindCtrl } from '../../core/remind/RemindCtrl';
import { RemindGroupMonitor } from '../../core/remind/RemindGroupMonitor';
import { reportVisit } from '../../core/report/reportVisit';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { GuideCtrl } from '../../ui/guide/GuideCtrl';
import { BaseItemGL } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { ResPath } from '../../ui/res/ResPath';
import { BaseView } from '../../ui/view/BaseView';
import { loadBackground } from '../../ui/view/loadBackground';
import { nodes, slots } from '../../ui/view/nodes';
import { RedPoint } from '../../ui/view/RedPoint';
import { ViewLayer } from '../../ui/view/ViewLayer';
import { ViewManager } from '../../ui/view/ViewManager';
import { UiButton } from '../../uikit/UiButton';
import { UiObject } from '../../uikit/UiObject';
import { InstituteData } from '../cave/institute/InstituteData';
import { MiningData } from '../cave/mining/MiningData';
import { HUB_GUIDE, TerritoryCtrl } from './TerritoryCtrl';
import { TerritoryData } from './TerritoryData';
import { TerritoryViewMainPanel } from './TerritoryViewMainPanel';
import { GUIDE_SLOT, TerritoryViewMainPanelShowItem } from './TerritoryViewMainPanelShowItem';
import { RESOURCE_BUTTON } from './TugItem';

/** The name of a building, with its lock and its red dot. */
class TerritoryViewMainPanelNameLabel extends BaseItemGL {
  override readonly viewNode = nodes({ GpMask: UiObject, RedPointShow: RedPoint });

  /**
   * The mask lies over the label while the building is locked; it does not block the building's
   * button, which has a handler of its own.
   */
  MaskShow(isLocked: boolean): void {
    this.viewNode.GpMask.visible = isLocked;
  }

  RedPoint(count: number): void {
    this.viewNode.RedPointShow.SetNum(count);
  }
}

/** The first tab of the menu: the yard with its tracks, and around it the ways to the cave, the institute and the pond. */
@BaseView.registView
export class TerritoryView extends BaseView {
  override readonly viewRegcfg = {
    UIPackName: 'Territory',
    ViewName: 'TerritoryView',
    LayerType: ViewLayer.ButtomMain,
    ViewCache: true,
  };
  override readonly viewNode = nodes({
    bg: EGLoader,
    MainPanel: TerritoryViewMainPanel,
    GpMods: UiObject,
    Ways: UiObject,
    BtnFarm: UiButton,
    BtnResearch: UiButton,
    BtnTreasure: UiButton,
    BtnFish: UiButton,
    NameFarm: TerritoryViewMainPanelNameLabel,
    NameResearch: TerritoryViewMainPanelNameLabel,
    NameTreasure: TerritoryViewMainPanelNameLabel,
    NameFish: TerritoryViewMainPanelNameLabel,
    /** The four buildings, and the two things that only a visited territory has; the package names their figures. */
    Building: slots(UISpineShow, 4),
    Decoration: slots(UISpineShow, 2),
  });
  override readonly extendsCfg = [
    { ResName: 'TerritoryViewMainPanel', ExtendsClass: TerritoryViewMainPanel },
    { ResName: 'ItemShow', ExtendsClass: TerritoryViewMainPanelShowItem },
    { ResName: 'LabelName', ExtendsClass: TerritoryViewMainPanelNameLabel },
    RESOURCE_BUTTON,
  ];

  override InitData(): void {
    const { BtnFarm, BtnResearch, BtnTreasure, BtnFish, Building } = this.viewNode;
    const views = ViewManager.Inst();
    BtnFarm.onClick(() => Views.Inst().Center(Language.Common.NotOpenTips2));
    BtnResearch.onClick(() => views.OpenViewByKey(Mod.Institute.View));
    BtnTreasure.onClick(() => views.OpenViewByKey(Mod.Mining.View));
    BtnFish.onClick(goFishing);
    Building.forEach(loadFigure);
    // One closure serves all the sources below. FlushLabels redraws the four labels from scratch,
    // so no source has to say what has changed.
    const flushLabels = (): void => this.FlushLabels();
    this.AddSmartDataCare(TerritoryData.Inst().FlushData, () => this.FlushInfo(), 'FlushInfo');
    // Watches another field of the same data object than the line above: a new list of carts
    // resets the timer without redrawing the hub.
    this.AddSmartDataCare(TerritoryData.Inst().FlushData, () => this.awaitCarts(), 'FlushBotInfo');
    this.AddSmartDataCare(RoleData.Inst().FlushData, flushLabels, 'FlushRoleInfo');
    this.AddSmartDataCare(BagData.Inst().BagItemData, flushLabels, 'OtherChange');
    this.AddSmartDataCare(InstituteData.Inst().dataInfo, flushLabels, 'info');
    // The fish label takes its number from a remind group and not from a data class, so changes to
    // it have to be watched through a monitor.
    for (const group of [Mod.Fish, Mod.CavePass])
      this.handleCollector.Add(RemindGroupMonitor.Create(group, flushLabels));
  }

  /**
   * Draws at once from the data already held and does not wait for the answers to the requests
   * that Start sends.
   */
  override InitUI(): void {
    this.viewNode.MainPanel.Start();
    this.FlushInfo();
    this.FlushLabels();
  }

  override DoOpenWaitHandle(): void {
    loadBackground(this, this.viewNode.bg, 'loader/territory/BeiJing');
  }

  override OpenCallBack(): void {
    reportVisit(Mod.Territory.View);
    // Tried here and again in FlushInfo, because either the opening or the slot's data may come
    // last. Lead checks for both itself.
    this.Lead();
  }

  /** The guide has the player send a cart to one slot, which may be empty: neighbours carry things off. */
  private Lead(): void {
    const data = TerritoryData.Inst();
    // GUIDE_SLOT is 2, the third entry counted from 0. If the list is still short, the lookup
    // falls back to seq 0; the guide starts only when a resource row is found.
    const isThere = data.IsMyTerritory && data.GetItemInfoBySeq(data.InfoItemList[GUIDE_SLOT]?.seq ?? 0) !== undefined;
    // FlushInfo also gets here from InitUI and from data changes, when the hub need not be open.
    if (isThere && ViewManager.Inst().IsOpened('TerritoryView')) GuideCtrl.Inst().StartOnce(HUB_GUIDE, 'TerritoryView');
  }

  private FlushInfo(): void {
    const { GpMods, Ways, Decoration } = this.viewNode;
    const isHome = TerritoryData.Inst().IsMyTerritory;
    // The ways and the building entrances belong to the player's own territory, so they go
    // together on a visit.
    GpMods.visible = Ways.visible = isHome;
    for (const decoration of Decoration) decoration.visible = !isHome;
    // The decorations' figures are not loaded until a visit shows them, which spares the home view
    // the work.
    if (!isHome) Decoration.forEach(loadFigure);
    this.Lead();
  }

  /** Carts at a neighbour's have no slot on show whose count-down would fetch their load. */
  private awaitCarts(): void {
    const ends = TerritoryData.Inst().BotInfoBotList.map(({ endTime }) => endTime);
    // The old timer goes before the check for an empty list; otherwise it would still fire after
    // the last cart is back.
    this.handleCollector.KeyRemove('carts');
    // Math.min without arguments is Infinity, which would make no usable delay.
    if (ends.length === 0) return;
    // Counts to the earliest end, plus one second so that the request does not come too early.
    // With ends at 130 and 150 and a server time of 100, that is 30 + 1 = 31 seconds. An end
    // already past gives 1 second. The later cart gets its turn when a new list arrives.
    const seconds = Math.max(0, Math.min(...ends) - TimeCtrl.Inst().ServerTime) + 1;
    const fetch = (): void => TerritoryCtrl.Inst().SendTerritoryReqFetchReward();
    this.handleCollector.KeyAdd('carts', RunTimerHandle.Create(fetch, seconds));
  }

  private FlushLabels(): void {
    const { NameFarm, NameResearch, NameTreasure, NameFish } = this.viewNode;
    // Locked without a check, in step with BtnFarm, whose click shows a notice and opens nothing.
    NameFarm.MaskShow(true);
    NameTreasure.MaskShow(!isModOpen(Mod.Mining.View));
    NameTreasure.RedPoint(MiningData.Inst().GetRemindNum());
    NameResearch.MaskShow(!isModOpen(Mod.Institute.View));
    NameResearch.RedPoint(InstituteData.Inst().GetRemindNum());
    NameFish.MaskShow(!isModOpen(Mod.Fish.View));
    NameFish.RedPoint(RemindCtrl.Inst().GetGroupNum(Mod.Fish));
  }
}

/**
 * The name of the figure comes from the node's customData, so the figure is changed in the package
 * and not here. As a const it has no value until the module has run this far; the methods above
 * may use it, but code that runs while the classes are defined may not.
 */
const loadFigure = (figure: UISpineShow): void => figure.LoadSpine(ResPath.Spine(figure.customData));

/**
 * Checks the lock itself, so that a closed pond answers with a text that includes the stage from
 * stageOf.
 */
function goFishing(): void {
  if (isModOpen(Mod.Fish.View)) ViewManager.Inst().OpenViewByKey(Mod.Fish.View);
  else Views.Inst().Center(Format(Language.MainFB.LockShow, stageOf(Mod.Fish.View)));
}
