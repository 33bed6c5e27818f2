/*
 * Shows the deals of the day and starts buying them. The section numbers the server's deals, drops
 * those that can't be shown and stocks the rest; it also runs the refresh button, which takes an
 * advert or a payment. A tapped item goes to take, which plays an advert for the free box and
 * opens a window to confirm any other deal. Each side keeps its own Exposure, which onDisable
 * resets so that the next showing counts again.
 */
import { PB_DailyBuyItem } from '#proto';
import { AdType } from '../../../core/enums/Role';
import { watchAdvert } from '../../../core/host/watchAdvert';
import { Views } from '../../../core/mod/Views';
import { BagData } from '../../../core/model/BagData';
import { HeroData } from '../../../core/model/HeroData';
import { Item } from '../../../core/model/Item';
import { RoleData } from '../../../core/model/RoleData';
import { Language } from '../../../core/text/Language';
import { TimeFormatType } from '../../../core/util/TimeFormat';
import { BaseItemGB } from '../../../ui/list/BaseItem';
import { UH } from '../../../ui/res/UIHelper';
import { nodes } from '../../../ui/view/nodes';
import { RedPoint } from '../../../ui/view/RedPoint';
import { TimeMeter } from '../../../ui/view/TimeMeter';
import { HeroItem } from '../../../ui/widget/cell/HeroItem';
import { showAdvert, showCost } from '../../../ui/widget/currency/showCost';
import { UiButton } from '../../../uikit/UiButton';
import { UiList } from '../../../uikit/UiList';
import { UiObject } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { RewardGetBoxView } from '../../reveal/RewardGetBoxView';
import { explain } from '../../userServe/explain';
import { ShopCtrl } from '../ShopCtrl';
import { ShopData } from '../ShopData';
import { Exposure } from './Exposure';
import { Shelf } from './Shelf';

/** A deal, and its place in the server's list. */
export interface Deal {
  readonly info: PB_DailyBuyItem;
  /**
   * Counted over the whole list, empty places included, since purchases name a deal by it. The row
   * on screen can differ.
   */
  readonly index: number;
}

/** The place of the box that an advert opens. */
const FREE = 0;
/** The word that explains the deals. */
const TIPS = 5;

/** The deals of the day. */
export class ShopViewMainPanelDiscount extends Shelf {
  override readonly viewNode = nodes({ List: UiList, BtnTips: UiButton, BtnFlush: UiButton, TimeShow: TimeMeter });
  private readonly exposure = new Exposure();

  override onConstruct(): void {
    super.onConstruct();
    const { BtnTips, BtnFlush } = this.viewNode;
    BtnTips.onClick(() => explain(TIPS));
    // An advert is used up before the player pays. This is the same test that FlushRefresh draws
    // by, made again at the tap.
    BtnFlush.onClick(() => {
      if (RoleData.Inst().IsCanAD(AdType.shop_dicount_flush)) watchAdvert(AdType.shop_dicount_flush);
      else ShopCtrl.Inst().SendDailyBuyReqRefresh();
    });
  }

  override SetData(): void {
    const { DailyBuyInfo, DailyBuyInfoItemList, DailyBuyInfoDayRefreshTimes } = ShopData.Inst();
    const hasAd = RoleData.Inst().IsCanAD(AdType.shop_dicount, false);
    // Numbered before the filter: if place 0 is dropped, the deal at place 1 comes first on screen
    // but keeps index 1.
    const deals = DailyBuyInfoItemList.map((info, index) => ({ info, index }));
    // Item id 0 marks an empty place. The free box is left out when no advert can be watched for
    // it.
    this.stock(deals.filter((deal) => deal.info.itemId !== 0 && (hasAd || deal.index !== FREE)));
    this.viewNode.TimeShow.UntilTomorrow(TimeFormatType.TYPE_TIME_0, Language.Shop.ShopMainDiscount.TimeShow);
    if (!DailyBuyInfo) return;
    // Asks for the deals when every place is empty, and also when the list has no entries, as
    // every is true for an empty array.
    if (DailyBuyInfoItemList.every(({ itemId }) => itemId === 0)) ShopCtrl.Inst().SendDailyBuyReqInfo();
    this.FlushRefresh(DailyBuyInfoDayRefreshTimes);
  }

  override onDisable(): void {
    this.exposure.hidden();
  }

  private FlushRefresh(done: number): void {
    const { BtnFlush } = this.viewNode;
    const data = ShopData.Inst();
    BtnFlush.enabled = done <= data.CfgDailyBuyOtherDailyNum();
    // The paid button returns here, so the advert is reported just when its button is drawn.
    if (!RoleData.Inst().IsCanAD(AdType.shop_dicount_flush))
      return showCost(BtnFlush, data.CfgDailyBuyOtherReItem(), data.GetDailyBuyCost(done));
    showAdvert(BtnFlush, Language.Common.Refresh1);
    // Runs at each redraw, but Exposure lets one report through until the section is hidden.
    this.exposure.shown(AdType.shop_dicount_flush);
  }
}

export class ShopViewMainPanelDiscountItem extends BaseItemGB {
  override readonly viewNode = nodes({
    Name: UiText,
    Hero: HeroItem,
    Num: UiText,
    Box: UiObject,
    BtnBuy: UiObject,
    Sold: UiObject,
    RedPoint,
  });
  /**
   * The item's first showing isn't reported; onDisable has to run once before an advert counts.
   */
  private readonly exposure = new Exposure({ skipsFirst: true });
  private deal: Deal | undefined;

  override onConstruct(): void {
    super.onConstruct();
    // The tap reads the deal drawn last, and does nothing before there is one.
    this.onClick(() => this.deal && take(this.deal));
  }

  override SetData(deal: Deal): void {
    this.deal = deal;
    const { Name, Hero, Num, Box, BtnBuy, Sold, RedPoint: dot } = this.viewNode;
    const { itemId, itemNum, consumeId, consumeNum, isBuy } = deal.info;
    const isFree = deal.index === FREE;
    UH.SetText(Name, Item.GetName(itemId));
    // The free box has neither count nor hero: its text is blank, its hero id is 0 and the Box
    // picture stands in for them.
    UH.SetText(Num, isFree ? '' : `x${itemNum}`);
    Hero.SetData(isFree ? 0 : HeroData.Inst().GetDebrisHeroId(itemId));
    Box.visible = isFree;
    Sold.visible = isBuy;
    BtnBuy.visible = !isBuy;
    dot.SetNum(isFree && !isBuy ? 1 : 0);
    // Paid deals end here, which keeps the advert label and its report for the free box.
    if (!isFree) return showCost(BtnBuy, consumeId, consumeNum);
    showAdvert(BtnBuy, Language.Shop.FreeShow);
    this.exposure.shown(AdType.shop_dicount);
  }

  override onDisable(): void {
    this.exposure.hidden();
  }
}

/** A deal that is sold out says so: its advert would be watched for nothing. */
function take(deal: Deal): void {
  if (deal.info.isBuy) return Views.Inst().Center(Language.ActCommon.YiGouMai);
  // Set on both paths, so a paid deal clears what an earlier free box left on. A sold-out deal has
  // returned above and leaves the flag as it was.
  BagData.Inst().ShowRewardBox = deal.index === FREE;
  if (deal.index !== FREE) return Views.Inst().OpenView('ShopBuyHeroView', deal);
  // Put back to 0 before the advert starts, as the treasure box window writes its own type into
  // the same static field.
  RewardGetBoxView.boxType = 0;
  watchAdvert(AdType.shop_dicount);
}
