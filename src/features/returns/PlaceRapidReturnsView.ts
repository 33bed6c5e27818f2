/*
 * Runs the window for quick returns, where the player takes one for an advert or pays for it.
 * InitData subscribes to two sources and asks the server for the state: an answer about quick
 * returns redraws the prizes and the paid button, news about adverts redraws the free button and
 * places the pair again. Taps only send requests through PlaceReturnsCtrl; nothing is counted
 * here, and the buttons change when the data does.
 */
import { AdType } from '../../core/enums/Role';
import { ChannelAgent } from '../../core/host/ChannelAgent';
import { Item } from '../../core/model/Item';
import { RoleData } from '../../core/model/RoleData';
import { Language } from '../../core/text/Language';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import { CountDown } from '../../core/util/CountDown';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { BaseItemGB } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { setItemIcon } from '../../ui/res/itemIcon';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { placePair } from '../../ui/view/placePair';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { noteCost } from '../../ui/widget/currency/showCost';
import { UiList } from '../../uikit/UiList';
import { UiText } from '../../uikit/UiText';
import { PlaceReturnsCtrl } from './PlaceReturnsCtrl';
import { PlaceReturnsData, PlaceReturnsType, ReturnsKind } from './PlaceReturnsData';

/** A quick return for an advert; after each one the player has to wait for a moment. */
class PlaceRapidFreeButton extends BaseItemGB {
  override readonly viewNode = nodes({ NameShow: UiText });
  private readonly wait = new CountDown((text) => UH.SetText(this.viewNode.NameShow, text));

  override onConstruct(): void {
    super.onConstruct();
    this.onClick(() => PlaceReturnsCtrl.Inst().WatchAdvert(PlaceReturnsType.FETCH_QUICK_INFO));
    // Works out the state afresh when the wait is over: the next time is then no longer ahead of
    // the server's, so the grey goes and the free label comes back.
    this.wait.SetCallBack(() => this.FlushShow());
  }

  FlushShow(): void {
    const role = RoleData.Inst();

    const next = role.GetAdNextFetchTime(AdType.quick_get);
    const isOffered = role.IsCanAD(AdType.quick_get);
    // A wait counts only while an advert is on offer. After the last one the next time may still
    // lie ahead, but no countdown is shown for it.
    const waits = isOffered && next > TimeCtrl.Inst().ServerTime;
    this.text = String(role.AdvertsLeft(AdType.quick_get));
    // Grey covers two cases, the pause between two adverts and none to be had. It does not replace
    // the check on a tap: WatchAdvert asks for itself whether an advert is due.
    this.grayed = waits || !isOffered;
    if (waits) this.wait.StampTime(next, TimeFormatType.TYPE_TIME_0);
    else this.wait.SetTime(Language.Shop.FreeShow);
  }

  override onDestroy(): void {
    // The countdown writes into NameShow, so it is ended before the button itself is taken down.
    this.wait.Dispose();
    super.onDestroy();
  }
}

/** A quick return for diamonds. */
class PlaceRapidExpendButton extends BaseItemGB {
  override readonly viewNode = nodes({ price: UiText, Icon: EGLoader });

  override onConstruct(): void {
    super.onConstruct();
    this.onClick(() => PlaceReturnsCtrl.Inst().SendPlacePrizeInfo(PlaceReturnsType.FETCH_QUICK));
  }

  FlushShow(): void {
    const data = PlaceReturnsData.Inst();
    // The price table has one row for each purchase of the day, so its length is the limit: with 5
    // rows and 2 bought, 3 are left.
    const left = data.GetRapidReturnsMaxNum() - data.GetRapidReturnsNum();
    this.text = String(left);
    this.grayed = left <= 0;
    const next = data.GetRapidReturnsConsume();
    // Without a price row the count and the grey are already set, and only price and icon stay as
    // they were. With no table at all the count is 0 and the button grey.
    if (!next) return;
    noteCost(this, `${next.get_price}, ${left} left`);
    UH.SetText(this.viewNode.price, `x${next.get_price}`);
    setItemIcon(this.viewNode.Icon, next.get_item);
  }
}

/** A few hours' returns at once, some times a day. */
@BaseView.registView
export class PlaceRapidReturnsView extends BaseView {
  override readonly viewRegcfg = popup('PlaceRapidReturns');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    List: UiList,
    BtnFree: PlaceRapidFreeButton,
    BtnExpend: PlaceRapidExpendButton,
  });
  override readonly extendsCfg = [
    { ResName: 'ButtonFree', ExtendsClass: PlaceRapidFreeButton },
    { ResName: 'ButtonExpend', ExtendsClass: PlaceRapidExpendButton },
  ];

  override InitData(): void {
    this.viewNode.Board.SetData(new BoardData(this));
    this.AddSmartDataCare(PlaceReturnsData.Inst().ResultData, () => this.FlushShow(), 'RapidInfoFlush');
    this.AddSmartDataCare(RoleData.Inst().FlushData, () => this.placeOffers(), 'FlushAdInfo');
    // GetPrizeList and the price only read what is held and never ask for it, so the request has
    // to go out here.
    PlaceReturnsCtrl.Inst().SendPlacePrizeInfo(PlaceReturnsType.FETCH_QUICK_INFO);
  }

  override InitUI(): void {
    // placeOffers can only turn this on, never off. Hiding it first lets each run of InitUI decide
    // anew whether the free offer appears.
    this.viewNode.BtnFree.visible = false;
    this.FlushShow();
    this.placeOffers();
  }

  override OpenCallBack(): void {
    ChannelAgent.Inst().reportAdvert(AdType.quick_get);
  }

  /** The server takes an advert to be for the window that asked last, and the player is back at the other one. */
  override CloseCallBack(): void {
    PlaceReturnsCtrl.Inst().SendPlacePrizeInfo(PlaceReturnsType.FETCH_TIME_INFO);
  }

  private FlushShow(): void {
    const prizes = PlaceReturnsData.Inst().GetPrizeList(ReturnsKind.Quick);
    this.viewNode.List.SetData(Item.DefaultCreateListItem(prizes));
    this.viewNode.BtnExpend.FlushShow();
  }

  /**
   * Once the free offer has been there it stays, in grey after the last advert: the next tap would pay if the other one
   * came into its place. Midnight brings it back.
   */
  private placeOffers(): void {
    const { BtnFree, BtnExpend } = this.viewNode;
    BtnFree.FlushShow();
    // Goes from hidden to shown but not back: true stays true when IsCanAD turns false after the
    // last advert, and a button hidden so far appears as soon as an advert can be had.
    BtnFree.visible ||= RoleData.Inst().IsCanAD(AdType.quick_get);
    // Comes after the line above, because the pair is placed according to which of the two is
    // shown.
    placePair(this.view, BtnExpend, BtnFree);
  }
}
