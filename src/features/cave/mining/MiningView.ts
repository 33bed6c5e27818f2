/*
 * Runs the cave screen: it watches the data and redraws the part concerned, and it shows what a
 * dig brought. `InitData` asks the server for the board and sets the watchers; `InitUI` draws what
 * is known until the answer comes. A new board goes through `FlushScene`, a change of stock or
 * adverts through `FlushCounters`, and the items of a dig through `ShowReward`. Digging itself is
 * left to the board and to `MiningTools`, which report back only through `MiningData`.
 */
import { PB_ItemData } from '#proto';
import { RunTimerHandle } from '../../../core/base/TimerHandles';
import { CommonId } from '../../../core/enums/Items';
import { AdType } from '../../../core/enums/Role';
import { Mod } from '../../../core/mod/Mod';
import { ShowRewards } from '../../../core/model/BagCtrl';
import { BagData } from '../../../core/model/BagData';
import { Item } from '../../../core/model/Item';
import { RoleData } from '../../../core/model/RoleData';
import { reportVisit } from '../../../core/report/reportVisit';
import { DataHelper } from '../../../core/text/DataHelper';
import { TimeFormatType } from '../../../core/util/TimeFormat';
import type { Vec } from '../../../engine/geometry';
import { Chance } from '../../../engine/Random';
import { AudioManager } from '../../../ui/audio/AudioManager';
import { AudioTag } from '../../../ui/audio/AudioTag';
import { UISpineShow } from '../../../ui/effect/UISpineShow';
import { GuideCtrl } from '../../../ui/guide/GuideCtrl';
import { EGLoader } from '../../../ui/res/EGLoader';
import { ResPath } from '../../../ui/res/ResPath';
import { UH } from '../../../ui/res/UIHelper';
import { addItem } from '../../../ui/view/addItem';
import { BaseView } from '../../../ui/view/BaseView';
import { loadBackground } from '../../../ui/view/loadBackground';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { RedPoint } from '../../../ui/view/RedPoint';
import { TimeMeter } from '../../../ui/view/TimeMeter';
import { ViewMask } from '../../../ui/view/ViewLayer';
import { ViewManager } from '../../../ui/view/ViewManager';
import { AdvertButton } from '../../../ui/widget/AdvertButton';
import { CurrencyShow } from '../../../ui/widget/currency/CurrencyShow';
import { UiButton } from '../../../uikit/UiButton';
import { UiObject } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { CavePassData } from '../../passes/cavePass/CavePassData';
import { MiningBlockType } from './caveRules';
import { MiningBlockContent } from './MiningBlockContent';
import { MiningCtrl } from './MiningCtrl';
import { MiningData } from './MiningData';
import { MiningGetShowTip, MiningIconFly, MiningRewardLabel } from './MiningGains';
import { MiningPitItem } from './MiningPitItem';
import { MiningRewardShow } from './MiningRewardShow';
import { BOMB, DRILL, MiningTools } from './MiningTools';

const GUIDE = 4;
const GUIDE_DELAY = 0.5;
const CLOSE_TARGET = 'MiningCloseBtn';
/**
 * Seconds between the icons, and how far sideways they may start from the cell.
 */
const FLYING = { count: 10, gap: 0.05, spread: 30 } as const;

/** The cave: its board, the three tools, and what is found. */
@BaseView.registView
export class MiningView extends BaseView {
  override readonly viewRegcfg = popup('Mining', 'MiningView', { ViewMask: ViewMask.BgBlock, ShowAnim: false });
  override readonly viewNode = nodes({
    BGLoader: EGLoader,
    BlockContent: MiningBlockContent,
    CloseBtn: UiButton,
    Prop1: EGLoader,
    Prop2: EGLoader,
    Kuang1: UiObject,
    Kuang2: UiObject,
    BitNum: UiText,
    BombNum: UiText,
    ExIcon: UiObject,
    ExcavateNum: UiText,
    ExcavateInfo2: UiObject,
    ExcavateNum2: UiText,
    GemIcon: UiObject,
    GemNum: UiText,
    DepthValue: UiText,
    RewardLabel: MiningRewardLabel,
    CurrGold: CurrencyShow,
    CurrDiamond: CurrencyShow,
    Timer: TimeMeter,
    AdBtn: AdvertButton,
    PropAdBtn1: AdvertButton,
    PropAdBtn2: AdvertButton,
    TongXingZhengBtn: UiButton,
    RedPoint,
    UISpineShow,
  });
  /**
   * Ties the components of the package to their classes. Cells, tips and flying icons are missing
   * in the layout of the view, as `addItem` makes them at run time.
   */
  override readonly extendsCfg = [
    { ResName: 'PitItem', ExtendsClass: MiningPitItem },
    { ResName: 'BlockContent', ExtendsClass: MiningBlockContent },
    { ResName: 'RewardLabel', ExtendsClass: MiningRewardLabel },
    { ResName: 'GetShowTip', ExtendsClass: MiningGetShowTip },
    { ResName: 'IconFlyItem', ExtendsClass: MiningIconFly },
  ];

  override InitData(): void {
    const { BlockContent, CloseBtn, Prop1, Prop2, CurrGold, CurrDiamond, Timer, TongXingZhengBtn } = this.viewNode;
    const { miningInfo } = MiningData.Inst();
    GuideCtrl.Inst().AddGuideUi(CLOSE_TARGET, CloseBtn);
    MiningCtrl.Inst().ReqInfo();
    this.AddSmartDataCare(BagData.Inst().BagItemData, () => this.FlushCounters(), 'OtherChange');
    // Whether an advert is available decides on the buttons and on the greyed holsters, so this
    // redraws the counters too.
    this.AddSmartDataCare(RoleData.Inst().FlushData, () => this.FlushCounters(), 'FlushAdInfo');
    this.AddSmartDataCare(miningInfo, () => this.FlushScene(), 'sceneInfo');
    // Fires when the bag's notice has filled in the items; an empty list is ignored by
    // `ShowReward`.
    this.AddSmartDataCare(miningInfo, () => this.ShowReward(), 'excavateInfo');
    this.AddSmartDataCare(CavePassData.Inst().FlushData, () => this.FlushPass(), 'FlushInfo');
    CurrGold.SetCurrency(CommonId.Gold, true);
    CurrDiamond.SetCurrency(CommonId.Diamond, true);
    // Both props share one `MiningTools`, which is what keeps them from being dragged or used at
    // the same time.
    const tools = new MiningTools(BlockContent, this.handleCollector);
    tools.Bind(Prop1, DRILL);
    tools.Bind(Prop2, BOMB);
    CloseBtn.onClick(() => this.closeView());
    TongXingZhengBtn.onClick(() => ViewManager.Inst().OpenViewByKey(Mod.CavePass.View));
    // At the end of the countdown the whole board is requested again, and the answer also sets the
    // next countdown.
    Timer.SetCallBack(() => MiningCtrl.Inst().ReqInfo());
    this.viewNode.UISpineShow.LoadSpine(ResPath.Spine('kuangdongzhanling/kuangdongzhanling'));
  }

  /**
   * The scene goes first: it may show the timer, which the counters then hide if the pickaxes are
   * full. The other way round, it would reappear.
   */
  override InitUI(): void {
    this.FlushScene();
    this.FlushCounters();
  }

  override DoOpenWaitHandle(): void {
    loadBackground(this, this.viewNode.BGLoader, 'loader/ui_bg/mining_bg');
  }

  override OpenCallBack(): void {
    reportVisit(Mod.Mining.View);
    AudioManager.Inst().PlayBg(AudioTag.KuangDong);
    // Held by the collector like the other timers of this screen, so that the guide does not start
    // after it is closed.
    this.handleCollector.Add(RunTimerHandle.Create(() => this.Lead(), GUIDE_DELAY));
  }

  override CloseCallBack(): void {
    // Forgets the place of the last strike, so that a reward at the next visit does not rise from
    // it.
    MiningData.Inst().excavateInfo.Reset();
    AudioManager.Inst().PlayBg(AudioTag.ZhuJieMian);
  }

  private Lead(): void {
    // The guide is skipped when its target is already empty, breaking or masked. If there is no
    // such cell yet, because the board is still awaited, it starts all the same.
    if (this.viewNode.BlockContent.isPastGuide) RoleData.Inst().IsGuideNum(GUIDE);
    else GuideCtrl.Inst().StartOnce(GUIDE, 'MiningView');
  }

  private FlushScene(): void {
    const { BlockContent, DepthValue, RewardLabel, Timer } = this.viewNode;
    const data = MiningData.Inst();
    // May scroll for a moment before the new cells appear, while the depth and the goal below
    // change at once.
    BlockContent.FlushShow();
    UH.SetText(DepthValue, `${data.GetDepthValue()} m`);
    RewardLabel.SetData(data.DepthReward());
    // A second late, so that the server's clock has surely got there.
    const next = data.GetExcavateFlushTime();
    // No time means that no pickaxe is missing, so the countdown is hidden and also stopped, which
    // keeps its callback from coming.
    Timer.visible = next > 0;
    if (next > 0) Timer.StampTime(next + 1, TimeFormatType.TYPE_TIME_0);
    else Timer.CloseCountDownTime();
    // On opening, this is the only way to the pass button, as `InitUI` does not call it itself.
    this.FlushPass();
  }

  private FlushPass(): void {
    const { TongXingZhengBtn, UISpineShow, RedPoint } = this.viewNode;
    const pass = CavePassData.Inst();
    // The spine is the picture of the button, so the two must appear and vanish together.
    TongXingZhengBtn.visible = UISpineShow.visible = pass.IsOffered;
    RedPoint.SetNum(pass.GetAllRed());
  }

  private FlushCounters(): void {
    const node = this.viewNode;
    const data = MiningData.Inst();
    const pickaxes = Item.GetNum(data.GetExcavateItemId());
    const limit = data.GetExcavateNumLimit();
    UH.SetText(node.ExcavateNum, `${pickaxes}/${limit}`);
    // The bench shows the bare number, the row of currencies also the limit, such as `12/25`.
    UH.SetText(node.ExcavateNum2, pickaxes);
    node.ExcavateInfo2.visible = data.IsCanExcavate();
    // Only hides the timer; showing it again is up to `FlushScene`, which knows the time.
    if (pickaxes >= limit) node.Timer.visible = false;
    offerMore(node.AdBtn, AdType.mining_excavate, pickaxes);
    UH.SetText(node.GemNum, DataHelper.ConverMoney(Item.GetNum(data.GetGemItemId())));
    // One pass per tool, with the nodes that belong to it. A wrong pairing here would show one
    // tool's count under the other.
    for (const [tool, prop, frame, count, advert, kind] of [
      [DRILL, node.Prop1, node.Kuang1, node.BitNum, node.PropAdBtn1, AdType.mining_bit],
      [BOMB, node.Prop2, node.Kuang2, node.BombNum, node.PropAdBtn2, AdType.mining_bomb],
    ] as const) {
      const held = Item.GetNum(tool.itemId());
      // Has to run before the count is written, which depends on whether this button is visible.
      offerMore(advert, kind, held);
      prop.draggable = held > 0;
      prop.grayed = held === 0;
      // The holster keeps its colour while an advert could still refill it, even though the tool
      // in it is grey.
      frame.grayed = held === 0 && !RoleData.Inst().IsCanAD(kind);
      // Button and count share a place, so the number gives way to the button.
      UH.SetText(count, advert.visible ? '' : held);
    }
  }

  private ShowReward(): void {
    const { excavateInfo } = MiningData.Inst();
    const { pos, blockType, itemList } = excavateInfo;
    const [first] = itemList;
    if (!first) return;
    // The values were taken out above. Clearing them before anything is shown keeps the next
    // reward from using this place and type again.
    excavateInfo.Reset();
    // A drill or a bomb leaves no place behind, so its finds go to the common reward window, as do
    // several items at once. A single item from a pickaxe flies to its counter, unless it came
    // from a chest, which gets its own popup.
    if (!pos || itemList.length > 1) ShowRewards({ itemList });
    else if (blockType !== MiningBlockType.BaoXiang) this.FlyOut(first, this.view.fromWorld(pos.x, pos.y));
    else ViewManager.Inst().OpenView(MiningRewardShow, Item.Create(first, { is_num: true, is_click: false }));
  }

  private FlyOut(gain: PB_ItemData, from: Vec): void {
    AudioManager.Inst().PlaySceneAudio(AudioTag.WaJueHuoBi, 0);
    // An item without a counter here flies to the upper left corner of the view, at 0, 0.
    const counter = this.counterOf(gain.itemId);
    // Half the height is used in both directions: the middle of a square node, but a point near
    // the left end of a wide one. The way through world coordinates is needed because the counters
    // lie in different containers.
    const middle = counter?.toWorld(counter.height / 2, counter.height / 2);
    const to = middle ? this.view.fromWorld(middle.x, middle.y) : { x: 0, y: 0 };
    const fly = (): void => {
      // Up to 30 units to either side: from 200, an icon starts between 170 and 230.
      const x = from.x + Chance.I.looks.whole(-FLYING.spread, FLYING.spread);
      addItem(this.view, 'Mining/IconFlyItem', MiningIconFly).Play(gain.itemId, { x, y: from.y }, to);
    };
    // Ten icons leave within about half a second, whatever the amount; the true number stands in
    // the tip.
    this.handleCollector.Add(RunTimerHandle.Create(fly, FLYING.gap, FLYING.count));
    const tip = addItem(this.view, 'Mining/GetShowTip', MiningGetShowTip);
    // Icons are still being added after the tip, and without a higher order they would cover it.
    tip.sortingOrder = 1;
    tip.Play(gain, from);
  }

  private counterOf(itemId: number): UiObject | undefined {
    const node = this.viewNode;
    const data = MiningData.Inst();
    // Built at each call, since most of the ids come from the tables. Pickaxes fly to the one on
    // the bench, not to the count in the row above.
    return new Map<number, UiObject>([
      [data.GetGemItemId(), node.GemIcon],
      [data.GetExcavateItemId(), node.ExIcon],
      [data.GetBitItemId(), node.Kuang1],
      [data.GetBombItemId(), node.Kuang2],
      [CommonId.Gold, node.CurrGold],
      [CommonId.Diamond, node.CurrDiamond],
    ]).get(itemId);
  }
}

/** A tool that has run out can be had for an advert. */
function offerMore(button: AdvertButton, kind: AdType, held: number): void {
  // Without a row for this kind of advert, or without an award in it, nothing is offered even at a
  // stock of 0.
  const award = RoleData.Inst().CfgAdTypeSeq(kind)?.ad_award[0];
  // With none held and an award of 3, the button reads `x3`. As soon as one is held it gets
  // `undefined`, which withdraws the offer.
  button.SetData(held === 0 && award ? { kind, title: `x${award.num}` } : undefined);
}
