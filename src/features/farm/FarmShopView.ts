/*
 * Shows the farm shop: a tab list, the offers of the selected tab, three currencies and a close
 * button. A press on a tab and a flip of FlushInfo both lead to InitUI, which asks FarmData for
 * the offers of that tab and hands them to ShowList. A cell draws the rewarded item with its price
 * and keeps the offer, so that its buy button can pass it on to FarmShopBuyView.
 */
import { Views } from '../../core/mod/Views';
import { counted, Item } from '../../core/model/Item';
import { BaseItem } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { loadBackground } from '../../ui/view/loadBackground';
import { nodes } from '../../ui/view/nodes';
import { wholeScreen } from '../../ui/view/popup';
import { ItemCell } from '../../ui/widget/cell/ItemCell';
import { CurrencyShow } from '../../ui/widget/currency/CurrencyShow';
import { setPurses } from '../../ui/widget/currency/purses';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiText } from '../../uikit/UiText';
import { FarmData, type FarmOffer } from './FarmData';

class ListCell extends BaseItem {
  override readonly viewNode = nodes({ ItemCell, Name: UiText, Desc: UiText, BtnBuy: UiButton });
  private offer: FarmOffer | undefined;

  override onConstruct(): void {
    super.onConstruct();
    // The handler is bound once and reads the field when pressed, so a cell that is given another
    // offer opens the window for the newer one. Before the first SetData a press does nothing.
    this.viewNode.BtnBuy.onClick(() => this.offer && Views.Inst().OpenView('FarmShopBuyView', this.offer));
  }

  override SetData(offer: FarmOffer): void {
    super.SetData(offer);
    this.offer = offer;
    this.viewNode.ItemCell.SetData(counted({ item_id: offer.reward_item, num: offer.reward_param }));
    UH.SetText(this.viewNode.Name, Item.GetName(offer.reward_item));
    UH.SetText(this.viewNode.Desc, Item.GetDesc(offer.reward_item));
    UH.SetText(this.viewNode.BtnBuy, offer.price1);
  }
}

@BaseView.registView
export class FarmShopView extends BaseView {
  override readonly viewRegcfg = wholeScreen('FarmShop');
  override readonly viewNode = nodes({
    bg: EGLoader,
    Currency1: CurrencyShow,
    Currency2: CurrencyShow,
    Currency3: CurrencyShow,
    TabList: UiList,
    ShowList: UiList,
    BtnClose: UiButton,
  });
  override readonly extendsCfg = [{ ResName: 'ListCell', ExtendsClass: ListCell }];

  override InitData(): void {
    const { Currency1, Currency2, Currency3, TabList, BtnClose } = this.viewNode;
    setPurses(Currency1, Currency2, Currency3);
    BtnClose.onClick(() => this.closeView());
    TabList.selectedIndex = 0;
    TabList.events.on('clickItem', () => this.InitUI());
    this.AddSmartDataCare(FarmData.Inst().FlushData, () => this.InitUI(), 'FlushInfo');
  }

  override InitUI(): void {
    // The index of the tab is itself the key of the lookup, so the order of the tabs has to match
    // what FarmData expects.
    this.viewNode.ShowList.SetData(FarmData.Inst().GetShopListCfg(this.viewNode.TabList.selectedIndex));
  }

  override DoOpenWaitHandle(): void {
    loadBackground(this, this.viewNode.bg, 'loader/shop/DaDiShangCheng');
  }
}
