/*
 * Fills the sale tab, where each cell stands for one kind of offer and its arrows turn through
 * that kind's pages. The panel watches the data behind the offers and, on a change, hands the
 * entries of salesShown() to the list. A cell's SetData picks the page to start on, FlushData
 * checks and shows it, and showPage draws it. The arrows go through FlushData too, so picture,
 * arrows and pay button always belong to the same page.
 */
import { ICON_TYPE } from '../../core/enums/Icons';
import { RechargeType } from '../../core/enums/Orders';
import { Mod } from '../../core/mod/Mod';
import { Item } from '../../core/model/Item';
import { RoleData } from '../../core/model/RoleData';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { BaseItem } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { AdFreeData } from '../offers/adFree/AdFreeData';
import { GeneGiftData } from '../offers/geneGift/GeneGiftData';
import { GeneOrientationData } from '../offers/geneOffer/GeneOrientationData';
import { GrowUpGiftData } from '../offers/growGift/GrowUpGiftData';
import { NewPackData } from '../offers/newPack/NewPackData';
import { OrderCtrl } from '../orders/OrderCtrl';
import { payButton } from '../orders/payButton';
import { RechargeData } from '../orders/RechargeData';
import { type SaleEntry, type SalePage, salesShown, SHOP_GIFT_TYPE } from './sales';
import { ShopData } from './ShopData';
import { ShopPanel } from './ShopPanel';

/** These open on their last offer. */
const NEWEST_FIRST = [SHOP_GIFT_TYPE.Barrier, SHOP_GIFT_TYPE.GeneOrientation];

/** The offers of one kind, one at a time. */
class ShopViewSalePanelItem extends BaseItem {
  override readonly viewNode = nodes({
    BgSp: EGLoader,
    Icon: EGLoader,
    Name: UiText,
    NameBg1: UiObject,
    NameBg2: UiObject,
    deco: UiObject,
    Discount: UiText,
    OriginalCost: UiText,
    Limitation: UiObject,
    GpTime: UiObject,
    timer: TimeMeter,
    List: UiList,
    BtnLeft: UiButton,
    BtnRight: UiButton,
    BtnBuy: UiButton,
  });
  /**
   * Kept so that the arrows can turn pages without the panel, and so that SetData can tell a mere
   * refill from a new offer.
   */
  private entry: SaleEntry | undefined;
  /**
   * The page on show. FlushData sets it only after finding that the page exists.
   */
  private index = 0;

  override onConstruct(): void {
    super.onConstruct();
    this.viewNode.BtnLeft.onClick(() => this.OnClickLeft());
    this.viewNode.BtnRight.onClick(() => this.OnClickRight());
  }

  override SetData(entry: SaleEntry): void {
    const { kind, pages } = entry;
    // Stamina that comes back fills the list anew, too: the page must not turn under a finger that is about to buy.
    const isSame = kind === this.entry?.kind && pages.length === this.entry.pages.length;
    // Replaced only after `isSame` has looked at the old entry, and before FlushData, which reads
    // the new one.
    this.entry = entry;
    this.viewNode.NameBg1.visible = kind === SHOP_GIFT_TYPE.Barrier;
    this.viewNode.NameBg2.visible = kind !== SHOP_GIFT_TYPE.Barrier;
    this.viewNode.Limitation.visible = kind !== SHOP_GIFT_TYPE.GeneOrientation;
    // With 4 chapter packs the cell opens on index 3. A refill with 4 pages stays where the player
    // is; once one is bought, 3 pages are left, the entry counts as new and opens on index 2.
    this.FlushData(isSame ? this.index : NEWEST_FIRST.includes(kind) ? pages.length - 1 : 0);
  }

  private OnClickLeft(): void {
    this.FlushData(this.index - 1);
  }

  private OnClickRight(): void {
    this.FlushData(this.index + 1);
  }

  /**
   * The one way to change the page. An index outside the pages, or a cell that has no entry yet,
   * leaves everything as it was.
   */
  private FlushData(index: number): void {
    const { kind, pages = [] } = this.entry ?? {};
    const page = pages[index];
    if (!page) return;
    this.index = index;
    this.showPage(page);
    const { BtnLeft, BtnRight, BtnBuy } = this.viewNode;
    const { offer } = page;
    // Gene orientation offers are paid for under a recharge type of their own; the others go by
    // the offer's type. The same place must be used for the button's key and for the point.
    const place = kind === SHOP_GIFT_TYPE.GeneOrientation ? RechargeType.BUY_TYPE_GENE_GIFT : offer.type;
    BtnLeft.visible = index > 0;
    BtnRight.visible = index < pages.length - 1;
    // Called at each turn, because the button and its `before` check are bound to the offer of
    // this page; without it the player would pay for the page shown before.
    payButton(BtnBuy, `${Mod.Shop.SaleGift}-${place}`, offer, {
      point: OrderCtrl.getPoint(place, offer.seq),
      // Looked up when the check runs, not when the page is drawn, as the gene bag may fill up in
      // between.
      before: () => !Item.IsGeneBagMax(offer.rewards),
    });
  }

  private showPage({ offer, title, background, picture, hero, formerPrice, endTime = 0 }: SalePage): void {
    const { BgSp, Icon, Name, deco, Discount, OriginalCost, GpTime, timer, List } = this.viewNode;
    const sign = RechargeData.Inst().GetLocalSign();
    UH.SetText(Name, title);
    UH.SetIcon(BgSp, background, ICON_TYPE.SHOPGIFT);
    // A hero goes before a picture, and the icon type has to follow the same choice, since the two
    // come from different sets.
    UH.SetIcon(Icon, hero ?? picture, hero ? ICON_TYPE.HEROSMAIN : ICON_TYPE.SHOPGIFT);
    // The cell is used again for the next page, so an icon left over from the last one has to be
    // hidden when this page has neither.
    Icon.visible = (hero ?? picture) !== undefined;
    deco.visible = offer.discount !== undefined;
    // A discount of 30 reads "30%"; without one the badge is hidden by the line above.
    UH.SetText(Discount, offer.discount && `${offer.discount}%`);
    UH.SetText(OriginalCost, formerPrice && Format(Language.Shop.ShopMainCard.PricePre, sign, formerPrice));
    // Until() takes the end time and its answer decides whether the clock shows. A page without an
    // end passes 0.
    GpTime.visible = timer.Until(endTime, TimeFormatType.TYPE_TIME_0);
    List.SetData(Item.DefaultCreateListItem(offer.rewards));
  }
}

/** The shop's second tab: all packs that are on sale for money. */
export class ShopViewSalePanel extends ShopPanel {
  /**
   * Replaces the base class's nodes, so List has to be named again.
   */
  override readonly viewNode = nodes({ List: UiList, EmptyShow: UiObject });
  override readonly extendsCfg = [{ ResName: 'ShopSale0', ExtendsClass: ShopViewSalePanelItem }];

  /**
   * Each source that salesShown() draws on needs a watch here; without one, a change would show
   * only at the next look at the tab. The role info counts because the stage decides which chapter
   * packs are on sale.
   */
  override InitPanelData(): void {
    this.watch(ShopData.Inst().FlushData, 'FlushPackInfo');
    this.watch(RoleData.Inst().FlushData, 'FlushRoleInfo');
    const offers = [
      NewPackData.Inst(),
      GrowUpGiftData.Inst(),
      AdFreeData.Inst(),
      GeneOrientationData.Inst(),
      GeneGiftData.Inst(),
    ];
    for (const { FlushData } of offers) this.watch(FlushData, 'FlushInfo');
  }

  /**
   * Runs at each look and each watched change, so the cells must bear being given the same entry
   * again; `isSame` in SetData sees to that.
   */
  protected fill(): void {
    const entries = salesShown();
    this.viewNode.List.SetData(entries);
    this.viewNode.EmptyShow.visible = entries.length === 0;
  }
}
