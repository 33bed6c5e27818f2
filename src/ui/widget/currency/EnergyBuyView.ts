/*
 * Runs the popup that offers stamina for diamonds or for an advert. Each offer is an item of its
 * own that fills its texts and button from Supplies or RoleData, and fills them again when the
 * record it cares for changes. A tap sends the purchase or starts the advert and redraws nothing
 * itself. The view decides whether the advert's offer is shown, and places the pair.
 */
import { Timer } from '../../../core/base/Timer';
import { AdType } from '../../../core/enums/Role';
import { ChannelAgent } from '../../../core/host/ChannelAgent';
import { watchAdvert } from '../../../core/host/watchAdvert';
import { RoleData } from '../../../core/model/RoleData';
import { Language } from '../../../core/text/Language';
import { Format } from '../../../core/text/TextHelper';
import { CountDown } from '../../../core/util/CountDown';
import { TimeFormatType } from '../../../core/util/TimeFormat';
import { UiButton } from '../../../uikit/UiButton';
import { UiText } from '../../../uikit/UiText';
import { BaseItemCare } from '../../list/BaseItem';
import { UH } from '../../res/UIHelper';
import { BaseView } from '../../view/BaseView';
import { nodes } from '../../view/nodes';
import { placePair } from '../../view/placePair';
import { popup } from '../../view/popup';
import { BoardData } from '../board/BoardData';
import { CommonBoard3 } from '../board/CommonBoard3';
import { showCost } from './showCost';
import { Supplies } from './Supplies';

/** Stamina for diamonds. */
class EnergyBuyViewBuyItem extends BaseItemCare {
  override readonly viewNode = nodes({ NumShow: UiText, TimesShow: UiText, BtnBuy: UiButton });

  override InitData(): void {
    this.viewNode.BtnBuy.onClick(() => Supplies.Inst().BuyEnergy());
    this.AddSmartDataCare(Supplies.Inst().bought, () => this.InitUI(), 'energy');
  }

  override InitUI(): void {
    const { energyLeft, energyGiven, energyPayItem, energyPrice } = Supplies.Inst();
    const { NumShow, TimesShow, BtnBuy } = this.viewNode;
    UH.SetText(NumShow, `x${energyGiven}`);
    UH.SetText(TimesShow, Format(Language.MainFB.EnergyBuy.TimesShow, energyLeft));
    // The price is part of what showCost remembers for the button: when a purchase lifts it from x
    // 50 to x 60, the two notes differ and the button ignores taps for a moment.
    showCost(BtnBuy, energyPayItem, `x ${energyPrice}`);
    // Without the config's row the limit counts as 0, so two purchases would give -2; a test for
    // exactly 0 would miss that.
    BtnBuy.grayed = energyLeft <= 0;
  }
}

/** Stamina for an advert. */
class EnergyBuyViewFreeItem extends BaseItemCare {
  override readonly viewNode = nodes({ NumShow: UiText, TimesShow: UiText, BtnAd: UiButton });
  private readonly wait = new CountDown((text) => UH.SetText(this.viewNode.BtnAd, text));

  override InitData(): void {
    this.viewNode.BtnAd.onClick(() => watchAdvert(AdType.energy_buy));
    this.wait.SetCallBack(() => this.InitUI());
    this.AddSmartDataCare(RoleData.Inst().FlushData, () => this.InitUI(), 'FlushAdInfo');
  }

  override InitUI(): void {
    const { NumShow, TimesShow, BtnAd } = this.viewNode;
    const row = RoleData.Inst().CfgAdTypeSeq(AdType.energy_buy);
    const left = RoleData.Inst().AdvertsLeft(AdType.energy_buy);
    UH.SetText(NumShow, `x${row?.ad_award[0]?.num ?? 0}`);
    UH.SetText(TimesShow, Format(Language.MainFB.EnergyBuy.TimesShow, left));
    UH.SpriteName(BtnAd, 'CommonAtlas', 'DaGuangGao');
    const next = RoleData.Inst().GetAdNextFetchTime(AdType.energy_buy);
    // With 2 adverts left, the next at 1000 and ServerTime at 940, the button is grey and counts
    // down; from 1000 on this is false and InitUI puts the free label back. With none left it is
    // grey without a countdown.
    const waits = left > 0 && next > Timer.Inst().ServerTime;
    BtnAd.grayed = waits || left === 0;
    if (waits) this.wait.StampTime(next, TimeFormatType.TYPE_TIME_0);
    else this.wait.SetTime(Language.Shop.FreeShow);
  }

  override onDestroy(): void {
    // The countdown belongs to this item and writes to its button, so it must end with it.
    this.wait.Dispose();
    super.onDestroy();
  }
}

/** More stamina, for diamonds or an advert. */
@BaseView.registView
export class EnergyBuyView extends BaseView {
  override readonly viewRegcfg = popup('EnergyBuy');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    ItemFree: EnergyBuyViewFreeItem,
    ItemBuy: EnergyBuyViewBuyItem,
  });
  /**
   * The names are those of the two Use elements in the popup's layout and must stay equal to them.
   */
  override readonly extendsCfg = [
    { ResName: 'ItemFree', ExtendsClass: EnergyBuyViewFreeItem },
    { ResName: 'ItemBuy', ExtendsClass: EnergyBuyViewBuyItem },
  ];

  override InitData(): void {
    this.viewNode.Board.SetData(new BoardData(this));
    // Has to begin hidden: placeOffers can turn the offer on but not off.
    this.viewNode.ItemFree.visible = false;
    this.AddSmartDataCare(RoleData.Inst().FlushData, () => this.placeOffers(), 'FlushAdInfo');
    this.placeOffers();
  }

  override OpenCallBack(): void {
    ChannelAgent.Inst().reportAdvert(AdType.energy_buy);
  }

  /** After the last advert of the day the free offer stays, in grey, for as long as the player looks. */
  private placeOffers(): void {
    const { ItemFree, ItemBuy } = this.viewNode;
    ItemFree.visible ||= RoleData.Inst().IsCanAD(AdType.energy_buy);
    placePair(this.view, ItemBuy, ItemFree);
  }
}
