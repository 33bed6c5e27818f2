/*
 * Offers the refresh of idle resources for tickets or for an advert. InitData does all the work
 * once, on opening: it reads the ticket and the price, writes them on the window and sets up both
 * buttons. The ticket button checks the bag, closes the window and sends the request. The advert
 * button is given its kind and a callback that closes the window, and this class sends no refresh
 * request for it.
 */
import { AdType } from '../../core/enums/Role';
import { BagData } from '../../core/model/BagData';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { AdvertButton } from '../../ui/widget/AdvertButton';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { CurrencyShow } from '../../ui/widget/currency/CurrencyShow';
import { showCost } from '../../ui/widget/currency/showCost';
import { UiButton } from '../../uikit/UiButton';
import { TerritoryCtrl } from './TerritoryCtrl';
import { TerritoryData } from './TerritoryData';

/** New resources on the slots that nobody pulls at, for a ticket or an advert. */
@BaseView.registView
export class TerritoryRefreshView extends BaseView {
  override readonly viewRegcfg = popup('TerritoryRefresh');
  override readonly viewNode = nodes({ Board: CommonBoard3, CurrencyShow, BtnAd: AdvertButton, BtnFresh: UiButton });

  override InitData(): void {
    const { Board, CurrencyShow, BtnAd, BtnFresh } = this.viewNode;
    // Both values are 0 when the config table is missing. They are read once and stay the same for
    // the label and the check at the click.
    const { CfgOtherReItem: ticket, CfgOtherReItemNum: cost } = TerritoryData.Inst();
    Board.SetData(new BoardData(this));
    CurrencyShow.SetCurrency(ticket);
    showCost(BtnFresh, ticket, Format(Language.Territory.Refresh.CostShow, cost));
    BtnFresh.onClick(() => {
      // With a price of 2 and 1 ticket in the bag, the window stays open and no request goes out.
      if (!BagData.Inst().IsItemEnough(ticket, cost)) return;
      this.closeView();
      TerritoryCtrl.Inst().SendTerritoryReqRefreshItem();
    });
    BtnAd.SetData({ kind: AdType.territory_flush, onPlay: () => this.closeView() });
    // Comes after SetData, so that the advert button's visibility is settled. If it is hidden, the
    // ticket button moves to the middle: a view 660 wide and a button of 200 give x = 230.
    if (!BtnAd.visible) BtnFresh.x = (this.view.width - BtnFresh.width) / 2;
  }
}
