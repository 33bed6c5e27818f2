/*
 * Keeps the heroes tab in step with the bag, the role and the hero data. FlushList redraws the
 * four line-up cards, today's gain and the collection, whose entries are either a number for a
 * title or an array of ids for a block of cards. A positive heroBattleid means that a hero waits
 * for a place: FlushWaiting then rocks the line-up, and the title over the locked heroes hides.
 * Both classes watch heroBattle, so the titles and the line-up react to the same change.
 */
import { isModOpen } from '../../core/mod/FunOpen';
import { Mod } from '../../core/mod/Mod';
import { Views } from '../../core/mod/Views';
import { BagData } from '../../core/model/BagData';
import { HeroData, HeroLock } from '../../core/model/HeroData';
import { RoleData } from '../../core/model/RoleData';
import { Language } from '../../core/text/Language';
import { BaseItem, BaseItemCare } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { ViewLayer } from '../../ui/view/ViewLayer';
import { CurrencyShow } from '../../ui/widget/currency/CurrencyShow';
import { setPurses } from '../../ui/widget/currency/purses';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { HeroItemCell } from './HeroItemCell';
import { showTodayGain } from './showTodayGain';

/** Cards in a row of the collection, the height of a row, and the room below a block. */
const BLOCK = { columns: 4, row: 270, rest: 55 } as const;

/** Stands over the heroes that can be had, and over those that are locked. */
class HeroTitle extends BaseItemCare {
  override readonly viewNode = nodes({ GpTitle: UiObject, title: UiText, Integral: UiText, BtnIntegral: UiButton });

  override InitData(): void {
    this.viewNode.BtnIntegral.onClick(() => Views.Inst().OpenView('HeroIntegralPreviewView'));
    this.AddSmartDataCare(HeroData.Inst().ResultData, () => this.FlushWaiting(), 'heroBattle');
  }

  override SetData(mark: HeroLock): void {
    super.SetData(mark);
    const { unlock, lock, integralInfo } = Language.Hero;
    // The page number is the mark shifted by 2, which ties the values of HeroLock to the order of
    // the pages in TitleState.
    this.setPage('TitleState', mark + 2);
    UH.SetText(this.viewNode.title, mark === HeroLock.unlock ? unlock : lock);
    UH.SetText(this.viewNode.Integral, integralInfo + HeroData.Inst().GetHeroIntegral());
    // Has to follow super.SetData, because the visibility depends on the mark stored there.
    this.FlushWaiting();
  }

  private FlushWaiting(): void {
    // The title of the unlocked heroes stays in view. The other one goes while a hero waits, so it
    // hides at an id of 12 and shows at 0 or -1.
    this.viewNode.GpTitle.visible = this._data === HeroLock.unlock || HeroData.Inst().heroBattleid <= 0;
  }
}

/** The cards under one title. */
class HeroListCell extends BaseItem {
  override readonly viewNode = nodes({ List: UiList });

  override SetData(heroIds: readonly number[]): void {
    super.SetData(heroIds);
    const { List } = this.viewNode;
    // Nine heroes fill three rows of four: 270 * 3 + 55 = 865. An empty block still takes the 55
    // below it.
    this.height = BLOCK.row * Math.ceil(heroIds.length / BLOCK.columns) + BLOCK.rest;
    List.height = this.height;
    List.SetData(heroIds);
  }
}

/** The tab of the heroes: the line-up, and below it all the others. */
@BaseView.registView
export class HeroView extends BaseView {
  override readonly viewRegcfg = {
    UIPackName: 'Hero',
    ViewName: 'HeroView',
    LayerType: ViewLayer.ButtomMain,
    ViewCache: true,
  };
  override readonly viewNode = nodes({
    GoldShow: CurrencyShow,
    EnergyShow: CurrencyShow,
    DiamondShow: CurrencyShow,
    HeroItem1: HeroItemCell,
    HeroItem2: HeroItemCell,
    HeroItem3: HeroItemCell,
    HeroItem4: HeroItemCell,
    GpBless: UiObject,
    BtnBless: UiButton,
    RaceIcon: EGLoader,
    RaceName: UiText,
    GainDesc: UiText,
    BattleHeroDesc: UiText,
    List: UiList,
    GpWaiting: UiObject,
    BtnClose: UiButton,
  });
  override readonly extendsCfg = [
    { ResName: 'HeroItem', ExtendsClass: HeroItemCell },
    { ResName: 'HeroTitle', ExtendsClass: HeroTitle },
    { ResName: 'HeroListCell', ExtendsClass: HeroListCell },
  ];

  override InitData(): void {
    const { GoldShow, EnergyShow, DiamondShow, BtnBless, BtnClose } = this.viewNode;
    const heroes = HeroData.Inst();
    const flush = (): void => this.FlushList();
    this.AddSmartDataCare(BagData.Inst().BagItemData, flush, 'OtherChange');
    this.AddSmartDataCare(RoleData.Inst().FlushData, flush, 'FlushRoleInfo');
    this.AddSmartDataCare(heroes.ResultData, flush, 'heroInfoFlush', 'todayGainFlush');
    // Kept apart from the full redraw, since this change starts or ends the rocking.
    this.AddSmartDataCare(heroes.ResultData, () => this.FlushWaiting(), 'heroBattle');
    setPurses(GoldShow, EnergyShow, DiamondShow);
    BtnBless.onClick(() => Views.Inst().OpenView('TodayGainView'));
    // Calls off the waiting: the checks in this class look for an id above 0, so -1 counts as no
    // hero, just as 0 does.
    BtnClose.onClick(() => (heroes.heroBattleid = -1));
  }

  override InitUI(): void {
    this.FlushList();
    // The list is filled first, then goes back to its top.
    this.viewNode.List.scrollPane?.scrollTop();
  }

  override CloseCallBack(): void {
    // The rocking starts itself anew after each pass while a hero waits, so closing has to stop
    // it.
    this.view.getTransition('HeroItemAnim')?.stop();
  }

  private FlushList(): void {
    const { HeroItem1, HeroItem2, HeroItem3, HeroItem4, GpBless, BattleHeroDesc, List, GpWaiting } = this.viewNode;
    const heroes = HeroData.Inst();
    const lineUp = heroes.GetInBattleHeros();
    // Places without a hero get 0: with two heroes in the line-up, the third and fourth cards
    // receive it.
    [HeroItem1, HeroItem2, HeroItem3, HeroItem4].forEach((card, slot) => card.SetData(lineUp[slot] ?? 0));
    GpBless.visible = isModOpen(Mod.TodayGain.View);
    // The two take turns: the plain description shows just when today's gain is not open.
    BattleHeroDesc.visible = !GpBless.visible;
    showTodayGain(this.viewNode);

    const entries = heroes.GetHeroListData();
    // Set before the data, so that the list picks its templates from the same entries it is about
    // to show. A number gives a title, anything else a block of cards.
    List.itemProvider = (index) => (typeof entries[index] === 'number' ? 'Hero/HeroTitle' : 'Hero/HeroListCell');
    List.SetData(entries);
    GpWaiting.visible = heroes.heroBattleid > 0;
  }

  /** The line-up rocks for as long as a hero waits for a place in it. */
  private FlushWaiting(): void {
    const waits = HeroData.Inst().heroBattleid > 0;
    this.viewNode.GpWaiting.visible = waits;
    // Plays one pass and then comes back here to look at the id again. Once no hero waits, the
    // next check takes the other branch and the chain ends.
    if (waits) this.view.getTransition('HeroItemAnim')?.play(() => this.FlushWaiting());
    // A swap that the server refuses brings no news, and the hidden cards have to come back all the same.
    else this.FlushList();
  }
}
