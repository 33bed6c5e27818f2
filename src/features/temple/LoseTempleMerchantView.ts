/*
 * Shows one of two shops and sends what the player buys there. The kind passed at opening is
 * stored first and then decides the title, the background, the countdown, the wares and the
 * request that a purchase sends. Each ware goes from LoseTempleData through the list into a card,
 * and a tap on the card hands the same ware to buy(). Nothing is counted down here after a
 * purchase: the cards change when the watched fields of FlushData do.
 */
import { CommonId, ItemColor } from '../../core/enums/Items';
import { HeroData } from '../../core/model/HeroData';
import { Item } from '../../core/model/Item';
import { Language } from '../../core/text/Language';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { BaseItem } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { loadBackground } from '../../ui/view/loadBackground';
import { nodes } from '../../ui/view/nodes';
import { POPUP_SOUNDS, wholeScreen } from '../../ui/view/popup';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { HeroCell } from '../../ui/widget/cell/HeroCell';
import { ItemCell } from '../../ui/widget/cell/ItemCell';
import { CurrencyShow } from '../../ui/widget/currency/CurrencyShow';
import { showCost } from '../../ui/widget/currency/showCost';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { LoseTempleCtrl } from './LoseTempleCtrl';
import { LoseTempleData, TempleShopKind, type TempleWare } from './LoseTempleData';

/**
 * Item colours without an entry here fall back to PLAIN_NAME.
 */
const NAME_COLORS: Readonly<Partial<Record<ItemColor, number>>> = {
  [ItemColor.Purple]: 0xf4a0ff,
  [ItemColor.Blue]: 0x68e7fb,
};
const PLAIN_NAME = 0xb6fc87;
/** A name of up to so many characters is written large. */
const SHORT_NAME = 5;

/** One ware on the shelf. */
class MerchantItem extends BaseItem {
  override readonly viewNode = nodes({
    bg: EGLoader,
    Name: UiText,
    ItemCell,
    Num: UiText,
    HeroCell,
    HeroNum: UiText,
    Count: UiText,
    BuyShow: UiObject,
    BtnBuy: UiButton,
  });
  /**
   * The click handler is bound once, in onConstruct, and reads this field at each tap, so it buys
   * the ware that the card was last given. Before the first SetData it is undefined and a tap does
   * nothing.
   */
  private ware: TempleWare | undefined;

  override onConstruct(): void {
    super.onConstruct();
    this.viewNode.BtnBuy.onClick(() => this.ware && buy(this.ware));
  }

  override SetData(ware: TempleWare): void {
    super.SetData(ware);
    this.ware = ware;
    // Only the first entry of the goods and of the price is drawn; with either list empty the
    // nodes are left untouched.
    const [goods] = ware.item;
    const [price] = ware.price_item;
    if (!goods || !price) return;
    const { bg, Name, ItemCell, Num, HeroCell, HeroNum, Count, BuyShow, BtnBuy } = this.viewNode;
    // An id above 0 switches the card to the hero cell and HeroNum, while 0 keeps the item cell
    // and Num.
    const heroId = HeroData.Inst().GetDebrisHeroId(goods.item_id);
    UH.SpriteName(bg, 'LoseTempleMerchant', heroId ? 'GouMaiYingXiongDi' : 'GouMaiJinBiDi');
    HeroCell.SetData(heroId);
    HeroNum.visible = heroId > 0;
    Num.visible = ItemCell.visible = heroId === 0;
    ItemCell.SetData(Item.Create(goods));
    UH.SetText(Num, goods.num);
    UH.SetText(HeroNum, `x${goods.num}`);
    const name = Item.GetName(goods.item_id);
    // A name of 5 characters is drawn at size 36, one of 6 at 24.
    Name.fontSize = name.length > SHORT_NAME ? 24 : 36;
    UH.SetText(Name, name, NAME_COLORS[Item.GetColor(goods.item_id)] ?? PLAIN_NAME);
    UH.SetText(Count, Language.LoseTemple.CountNum + ware.left);
    // With none left the sold-out row takes the button's place, so a sold-out ware offers nothing
    // to tap.
    BuyShow.visible = ware.left === 0;
    BtnBuy.visible = ware.left > 0;
    showCost(BtnBuy, price.item_id, price.num, `${ware.left} of ${ware.seq}`);
  }
}

/**
 * A full gene bag stops the purchase before any request goes out.
 */
function buy({ kind, seq, item }: TempleWare): void {
  if (Item.IsGeneBagMax(item)) return;
  // The temple's shop needs just the ware's number; the other request also names the shop, whose
  // index is read at the moment of the tap.
  if (kind === TempleShopKind.Temple) LoseTempleCtrl.Inst().SendLoseTempleShopBuy(seq);
  else LoseTempleCtrl.Inst().SendLoseMysteriousShop(LoseTempleData.Inst().GetMysteriousShopIndex(), seq);
}

/** The temple's own shop, or that of a merchant whom the run has met. */
@BaseView.registView
export class LoseTempleMerchantView extends BaseView {
  override readonly viewRegcfg = wholeScreen('LoseTempleMerchant', 'LoseTempleMerchantView', POPUP_SOUNDS);
  override readonly viewNode = nodes({
    bg: EGLoader,
    Name: UiText,
    timer: TimeMeter,
    list: UiList,
    BtnClose: UiButton,
    Currency1: CurrencyShow,
    Currency2: CurrencyShow,
    Currency3: CurrencyShow,
  });
  override readonly extendsCfg = [{ ResName: 'MerchantItem', ExtendsClass: MerchantItem }];
  private kind = TempleShopKind.Temple;

  override InitData(kind: TempleShopKind): void {
    const { Name, BtnClose, Currency1, Currency2, Currency3 } = this.viewNode;
    this.kind = kind;
    Currency1.SetCurrency(CommonId.Gold);
    Currency2.SetCurrency(CommonId.TempleIntegral);
    Currency3.SetCurrency(CommonId.Diamond);
    UH.SetText(Name, kind === TempleShopKind.Temple ? Language.LoseTemple.shopName : Language.LoseTemple.shopName1);
    BtnClose.onClick(() => this.closeView());
    // Either field redraws the whole screen, and the redraw may also close it.
    this.AddSmartDataCare(LoseTempleData.Inst().FlushData, () => this.FlushShow(), 'FlushInfo', 'FlushShopInfo');
  }

  override InitUI(): void {
    this.FlushShow();
  }

  /**
   * The kind is part of the picture's path, so InitData must have stored it by now.
   */
  override DoOpenWaitHandle(): void {
    loadBackground(this, this.viewNode.bg, `loader/LoseTemple/Merchant${this.kind}`);
  }

  private FlushShow(): void {
    const data = LoseTempleData.Inst();
    const isTemple = this.kind === TempleShopKind.Temple;
    // Both getters give the seconds that remain, not a point in time. With a server time of 1000
    // and 60 seconds left, the meter below runs until 1060.
    const seconds = isTemple ? data.getEndTime() : data.getShopListEndTime();
    // The temple's shop ends with its countdown, while the merchant's has an open state of its own
    // to ask. Returning here keeps wares and timer from being set on a closing view.
    if (isTemple ? seconds <= 0 : !data.isMysteriousOpen()) return this.closeView();
    this.viewNode.list.SetData(data.GetWares(this.kind));
    this.viewNode.timer.Until(TimeCtrl.Inst().ServerTime + seconds, TimeFormatType.TYPE_TIME_7, '', () =>
      this.closeView(),
    );
  }
}
