/*
 * Runs the main fishing screen: its buttons open the other views, and its labels, red points and
 * background follow the fishing data. `InitData` connects the buttons and watchers and then asks
 * the server for the state; `InitUI` draws what is known so far. When data changes, `FlushShow`
 * repaints the labels and red points, while `FlushIsland` swaps the effect and picture if the area
 * differs from the one on screen. The casting itself is left to the embedded `FishViewFishPanel`,
 * which watches the same data.
 */
import { RANK_TYPE } from '../../core/enums/Rank';
import { AdType } from '../../core/enums/Role';
import { Mod } from '../../core/mod/Mod';
import { Views } from '../../core/mod/Views';
import { RoleData } from '../../core/model/RoleData';
import { reportVisit } from '../../core/report/reportVisit';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { BaseItemGB, BaseItemGP } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { loadBackground } from '../../ui/view/loadBackground';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { RedPoint } from '../../ui/view/RedPoint';
import { ViewMask } from '../../ui/view/ViewLayer';
import { CurrencyShow } from '../../ui/widget/currency/CurrencyShow';
import { UiButton } from '../../uikit/UiButton';
import { UiText } from '../../uikit/UiText';
import { DottedButton } from './Drop';
import { FishCtrl } from './FishCtrl';
import { FishData } from './FishData';
import { FishViewFishPanel } from './FishViewFishPanel';
import { FishViewOrderButton, FishViewOrderItem } from './FishViewOrderButton';
import { FishViewToolButton, FishViewToolItem } from './FishViewToolItem';
import { FishPassData } from './pass/FishPassData';

const BUBBLES = 1208131;
/**
 * Island 1 has a number outside the pattern: 1 gives 1009009, while 2 gives 1009002 and 3 gives
 * 1009003.
 */
const islandEffect = (island: number): number => (island === 1 ? 1009009 : 1009000 + island);

class FishViewBoxButton extends BaseItemGB {
  override readonly viewNode = nodes({ Glow: UIEffectShow, RedPointShow: RedPoint });

  override onConstruct(): void {
    super.onConstruct();
    // Started once for the life of the button; later repaints by the view touch just its text and
    // red point.
    this.viewNode.Glow.PlayEff(BUBBLES);
  }
}

class FishViewLevelProgress extends BaseItemGP {
  override readonly viewNode = nodes({ ValueShow: UiText });

  Show(value: number, max: number): void {
    // The limit goes in before the value, so that after a level change the new value isn't set
    // against the old level's limit.
    this.max = max;
    this.value = value;
    UH.SetText(this.viewNode.ValueShow, Format(Language.Fish.Main.LevelProgress, value, max));
  }
}

/** The water of the island, and the way to every other fishing screen. */
@BaseView.registView
export class FishView extends BaseView {
  override readonly viewRegcfg = popup('Fish', 'FishView', { ViewMask: ViewMask.BgBlock, ShowAnim: false });
  override readonly viewNode = nodes({
    bg: EGLoader,
    UIEffectShow,
    Currency1: CurrencyShow,
    Currency2: CurrencyShow,
    ProgressLevel: FishViewLevelProgress,
    BtnLevel: UiButton,
    BtnReturn: UiButton,
    BtnCard: DottedButton,
    BtnBread: DottedButton,
    BtnPass: DottedButton,
    BtnRank: DottedButton,
    BtnMap: DottedButton,
    BtnHandbook: DottedButton,
    BtnShop: DottedButton,
    BtnSetting: DottedButton,
    BtnOrder: FishViewOrderButton,
    BtnBox: FishViewBoxButton,
  });
  /**
   * Pairs each component resource with the class that drives it. The typed nodes above count on
   * this: `BtnMap.SetRed`, for one, comes from `DottedButton`, not from a plain button.
   */
  override readonly extendsCfg = [
    { ResName: 'FishViewFishPanel', ExtendsClass: FishViewFishPanel },
    { ResName: 'ItemTool', ExtendsClass: FishViewToolItem },
    { ResName: 'ButtonTool', ExtendsClass: FishViewToolButton },
    { ResName: 'ButtonOrder', ExtendsClass: FishViewOrderButton },
    { ResName: 'ItemOrder', ExtendsClass: FishViewOrderItem },
    { ResName: 'ProgressLevel', ExtendsClass: FishViewLevelProgress },
    { ResName: 'ButtonBox', ExtendsClass: FishViewBoxButton },
    { ResName: 'ButtonMod', ExtendsClass: DottedButton },
  ];
  private readonly data = FishData.Inst();
  /** The one that is shown. */
  private island = 0;

  override InitData(): void {
    const { viewNode, data } = this;
    const views = Views.Inst();
    viewNode.BtnReturn.onClick(() => this.closeView());
    viewNode.BtnLevel.onClick(() => views.OpenView('FishLevelView'));
    viewNode.BtnCard.onClick(() => views.OpenView('FishCardView'));
    viewNode.BtnBread.onClick(() => views.OpenView('FishBreadView'));
    viewNode.BtnRank.onClick(() => views.OpenView('RankView', { type: RANK_TYPE.Fish }));
    viewNode.BtnPass.onClick(() => views.OpenView('FishPassView'));
    viewNode.BtnMap.onClick(() => views.OpenView('FishMapView'));
    viewNode.BtnHandbook.onClick(() => views.OpenView('FishHandbookView'));
    viewNode.BtnShop.onClick(() => views.OpenView('FishShopView'));
    viewNode.BtnOrder.onClick(() => views.OpenView('FishOrderView'));
    viewNode.BtnBox.onClick(() => views.OpenView('FishBoxView'));
    viewNode.BtnSetting.onClick(() => {
      // Checked at the click, since the card can run out while the view is open. The button is
      // merely greyed without a card and still answers with a tip.
      if (data.IsCardActive) views.OpenView('FishSettingView');
      else views.Center(Language.Fish.Main.CardTips);
    });
    viewNode.Currency1.SetCurrency(data.CfgOtherFishCoin, true);
    viewNode.Currency2.SetCurrency(data.CfgOtherBreadId, true);
    // No fields are named here, so any change repaints the labels; the island is tied to the two
    // flags that can bring a new area.
    this.AddSmartDataCare(data.FlushData, () => this.FlushShow());
    this.AddSmartDataCare(data.FlushData, () => this.FlushIsland(), 'FlushInfo', 'FlushCommonInfo');
    this.AddSmartDataCare(FishPassData.Inst().FlushData, () => this.FlushShow());
    // Sent last, so that the watchers are in place when the answer arrives and repaints the view.
    FishCtrl.Inst().SendRoleFishReqInfo();
  }

  override InitUI(): void {
    const { BtnBread, BtnPass } = this.viewNode;
    // Whether these two buttons show is settled here and isn't looked at again by `FlushShow`.
    BtnBread.visible = RoleData.Inst().IsCanAD(AdType.fish_bread, false);
    BtnPass.visible = FishPassData.Inst().IsOffered;
    // The pass button moves up into the place of a hidden bread button, so that no gap stays
    // between the others.
    if (!BtnBread.visible) BtnPass.y = BtnBread.y;
    this.FlushShow();
    this.FlushIsland();
  }

  override DoOpenWaitHandle(): void {
    // The path depends on `island`, so `FlushIsland` must have run by now; before it the path
    // would end in 0.
    loadBackground(this, this.viewNode.bg, this.background);
  }

  override OpenCallBack(): void {
    reportVisit(Mod.Fish.View);
    this.data.OfferCatch();
  }

  /**
   * Worked out from `island` at each read: island 2 gives `loader/fish/BeiJing2`.
   */
  private get background(): string {
    return `loader/fish/BeiJing${this.island}`;
  }

  private FlushShow(): void {
    const { BtnLevel, ProgressLevel, BtnBox, BtnSetting, BtnCard, BtnHandbook, BtnMap, BtnPass } = this.viewNode;
    const { data } = this;
    const { InfoLevel: level, InfoExp: exp } = data;
    UH.SetText(BtnLevel, Format(Language.Fish.Main.LevelShow, level));
    // With 30 exp on a level whose row says 100, the bar gets 30 of 100; a level without a row
    // gives a limit of 0.
    ProgressLevel.Show(exp, data.CfgFisherLevelByLevel(level)?.exp ?? 0);
    UH.SetText(BtnBox, Format(Language.Fish.Main.ScoreShow, data.GetBoxInfoTotalScore()));
    BtnSetting.grayed = !data.IsCardActive;
    BtnCard.SetRed(data.GetRedNumCard());
    BtnHandbook.SetRed(data.GetRedNumHandbook());
    // The pass keeps its own data, which is why `InitData` watches that as well.
    BtnPass.SetRed(FishPassData.Inst().GetAllRed());
    BtnMap.SetRed(data.GetRedNumMap());
    // Read from a stored field of `FlushData`, while the other red points here are asked from
    // methods.
    BtnBox.viewNode.RedPointShow.SetNum(data.FlushData.BoxRedNum);
  }

  private FlushIsland(): void {
    // An area of 0, as before the first answer, is shown as island 1.
    const island = this.data.InfoAreaId || 1;
    // `FlushCommonInfo` also comes for a change of bait or card; leaving here keeps the effect and
    // picture from starting over.
    if (island === this.island) return;
    const { bg, UIEffectShow: effects } = this.viewNode;
    // Needs the old `island`, so it must come before the assignment below. Going from 1 to 3 stops
    // 1009009 and plays 1009003.
    effects.StopEff(islandEffect(this.island));
    effects.PlayEff(islandEffect(island));
    // Set before the picture, because `background` builds its path from this field.
    this.island = island;
    // Not `SetIcon`, which would take the place of the opening's wait for the picture.
    bg.icon = this.background;
  }
}
