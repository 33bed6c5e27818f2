/*
 * Shows whose territory is on screen, hands each track its slot, and opens the side windows. Start
 * sends the requests for an opening and draws the old state meanwhile; the answers reach FlushInfo
 * and FlushGiftInfo through the subscriptions made in InitData. The territory and the gift offer
 * come from separate data objects, so each has its own redraw.
 */
import { Views } from '../../core/mod/Views';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { GuideCtrl } from '../../ui/guide/GuideCtrl';
import { BaseItemCare } from '../../ui/list/BaseItem';
import { ResPath } from '../../ui/res/ResPath';
import { UH } from '../../ui/res/UIHelper';
import { nodes, slots } from '../../ui/view/nodes';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { playerName } from '../../ui/widget/cell/avatars';
import { HeadItem } from '../../ui/widget/cell/HeadItem';
import { UiButton } from '../../uikit/UiButton';
import { UiText } from '../../uikit/UiText';
import { cartsText, showHead } from './shown';
import { TERRITORY_SLOTS } from './TerritoryConfig';
import { TerritoryCtrl } from './TerritoryCtrl';
import { TerritoryData } from './TerritoryData';
import { TerritoryGiftData } from './TerritoryGiftData';
import { TerritoryViewMainPanelShowItem } from './TerritoryViewMainPanelShowItem';

/**
 * The members go to setPage as numbers, Home as 0 and Visit as 1, so their order must match the
 * pages of the StateShow controller.
 */
enum StateShow {
  Home,
  Visit,
}

/** The owner of the territory on show, its five slots, and the buttons to the side windows. */
export class TerritoryViewMainPanel extends BaseItemCare {
  override readonly viewNode = nodes({
    ItemShow: slots(TerritoryViewMainPanelShowItem, TERRITORY_SLOTS),
    NameShow: UiText,
    HeadShow: HeadItem,
    NumShow: UiText,
    BtnAdd: UiButton,
    BtnCart: UiButton,
    BtnRent: UiButton,
    BtnBack: UiButton,
    BtnNeighbour: UiButton,
    BtnRecord: UiButton,
    BtnFresh: UiButton,
    BtnModGift: UiButton,
    TimeShow: TimeMeter,
    UISpineShow,
  });

  override InitData(): void {
    const node = this.viewNode;
    const views = Views.Inst();
    node.BtnAdd.onClick(() => views.OpenView('TerritoryCartView'));
    node.BtnCart.onClick(() => views.OpenView('TerritoryCartView'));
    node.BtnRent.onClick(() => views.OpenView('TerritoryRentView'));
    node.BtnFresh.onClick(() => views.OpenView('TerritoryRefreshView'));
    node.BtnNeighbour.onClick(() => views.OpenView('TerritoryNeighbourView'));
    node.BtnRecord.onClick(() => views.OpenView('TerritoryRecordView'));
    node.BtnModGift.onClick(() => views.OpenView('TerritoryModGiftView'));
    // Switches nothing by itself: the page changes in FlushInfo, once the data say that the
    // territory on show is the player's own.
    node.BtnBack.onClick(() => TerritoryCtrl.Inst().SendTerritoryReqInfo());
    // When the count-down calls back, IsOnSale is read again, so an offer that has run out
    // disappears without waiting for new gift data.
    node.TimeShow.SetCallBack(() => this.FlushGiftInfo());
    GuideCtrl.Inst().AddGuideUi('TerritoryViewBtnCart', node.BtnCart);
    GuideCtrl.Inst().AddGuideUi('TerritoryViewBtnNeighbour', node.BtnNeighbour);
    this.AddSmartDataCare(TerritoryData.Inst().FlushData, () => this.FlushInfo(), 'FlushInfo');
    this.AddSmartDataCare(TerritoryGiftData.Inst().FlushData, () => this.FlushGiftInfo(), 'FlushInfo');
  }

  /** With every opening of the hub, which is kept in between. */
  Start(): void {
    const ctrl = TerritoryCtrl.Inst();
    const data = TerritoryData.Inst();
    ctrl.SendTerritoryReqInfo();
    ctrl.SendTerritoryReqOpenUi();
    // A slot's arrive leaves this mark when a load comes in while the hub is closed. It is cleared
    // right after the request, so that the next opening does not ask again.
    if (data.FetchReward) ctrl.SendTerritoryReqFetchReward();
    data.FetchReward = false;
    this.FlushInfo();
    this.FlushGiftInfo();
  }

  private FlushInfo(): void {
    const { ItemShow, NameShow, HeadShow, NumShow } = this.viewNode;
    const data = TerritoryData.Inst();
    const owner = data.InfoRoleInfo;
    // Slots are matched by their place in the list. Where the list is shorter than the row of
    // items, an item gets undefined and hides itself.
    ItemShow.forEach((item, index) => item.SetData(data.InfoItemList[index]));
    UH.SetText(NameShow, playerName(owner));
    showHead(HeadShow, owner);
    this.setPage('StateShow', data.IsMyTerritory ? StateShow.Home : StateShow.Visit);
    UH.SetText(NumShow, cartsText());
  }

  private FlushGiftInfo(): void {
    const { BtnModGift, TimeShow, UISpineShow } = this.viewNode;
    const gift = TerritoryGiftData.Inst();
    BtnModGift.visible = TimeShow.visible = UISpineShow.visible = gift.IsOnSale;
    // Leaves before the figure is loaded and the end time read, as both matter only during a sale.
    if (!gift.IsOnSale) return TimeShow.SetTime('');
    UISpineShow.LoadSpine(ResPath.Spine('huayuan/lijinglibao_TB'));
    TimeShow.StampTime(gift.GiftInfoEndTime, TimeFormatType.TYPE_TIME_0);
  }
}
