/*
 * Sells the fisher card and, while the card is active, lets the player collect its daily reward.
 * IsCardActive from FishData decides between the two states, and InitUI switches the buttons and
 * the duration text by it. The benefits are filled once in InitData, while card time, reward state
 * and price are read again on each redraw. Redraws come from FlushInfo, FlushCommonInfo and the
 * callback given to the countdown.
 */
import { RechargeType } from '../../../core/enums/Orders';
import { Mod } from '../../../core/mod/Mod';
import { Item } from '../../../core/model/Item';
import { Language } from '../../../core/text/Language';
import { Format } from '../../../core/text/TextHelper';
import { TimeFormatType } from '../../../core/util/TimeFormat';
import { BaseItem } from '../../../ui/list/BaseItem';
import { EGLoader } from '../../../ui/res/EGLoader';
import { setItemIcon } from '../../../ui/res/itemIcon';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { TimeMeter } from '../../../ui/view/TimeMeter';
import { BoardData } from '../../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../../uikit/UiButton';
import { UiList } from '../../../uikit/UiList';
import { UiObject } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { payButton } from '../../orders/payButton';
import { FishCtrl } from '../FishCtrl';
import { FishData } from '../FishData';
import type { CardBenefit } from '../FishTables';

/** The word that names the card in an order. */
const PRODUCT = 28;

class FishCardViewShowItem extends BaseItem {
  override readonly viewNode = nodes({ DescShow: UiText, GpItem: UiObject, IconSp: EGLoader, NumShow: UiText });

  override SetData(benefit: CardBenefit): void {
    super.SetData(benefit);
    const { DescShow, GpItem, IconSp, NumShow } = this.viewNode;
    const { seq, item_id, num } = benefit;
    // A seq without a text yields an empty line instead of the word "undefined".
    const text = Language.Fish.Card.RewadTips[seq] ?? '';
    // num decides whether the benefit carries an item. With num 5 the item's name is put into the
    // text and icon and amount appear; with num 0 the text is used as it stands and the group is
    // hidden.
    GpItem.visible = num > 0;
    UH.SetText(DescShow, num > 0 ? Format(text, Item.GetName(item_id)) : text);
    UH.SetText(NumShow, Format(Language.Fish.Card.NumShow, num));
    // Skipped for a benefit without an item, whose item_id need not name anything with an icon.
    if (num > 0) setItemIcon(IconSp, item_id);
  }
}

/** The fisher card: for sale, and while it runs the place of its daily bread. */
@BaseView.registView
export class FishCardView extends BaseView {
  override readonly viewRegcfg = popup('FishCard');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    DaysShow: UiText,
    TimeShow: TimeMeter,
    ShowList: UiList,
    BtnBuy: UiButton,
    BtnGet: UiButton,
  });
  override readonly extendsCfg = [{ ResName: 'ShowItem', ExtendsClass: FishCardViewShowItem }];

  override InitData(): void {
    const { Board, ShowList, BtnGet } = this.viewNode;
    Board.SetData(new BoardData(this));
    ShowList.SetData(FishData.Inst().GetCardShowList());
    UH.SetText(BtnGet, Language.Fish.Card.BtnGet);
    BtnGet.onClick(() => FishCtrl.Inst().SendRoleFishReqCardReward());
    this.AddSmartDataCare(FishData.Inst().FlushData, () => this.InitUI(), 'FlushInfo', 'FlushCommonInfo');
  }

  override InitUI(): void {
    const { DaysShow, TimeShow, BtnBuy, BtnGet } = this.viewNode;
    // These are read once per call, so the whole redraw works with one state of the card.
    const { IsCardActive, InfoFishCardTime, InfoIsFetchCardReward, CfgOtherPrice: price } = FishData.Inst();
    const { TimeLimit2 } = Language.UiTimeMeter;
    // InitUI is handed over as the callback, so that the view reads IsCardActive again when the
    // meter calls it and can swap its buttons without a message from the server.
    TimeShow.Until(InfoFishCardTime, TimeFormatType.TYPE_TIME_7, TimeLimit2, () => this.InitUI());
    DaysShow.visible = !IsCardActive;
    // BtnGet and BtnBuy lie on the same spot in the layout, so their visibility must stay
    // opposite.
    BtnGet.visible = IsCardActive;
    // A number, not a boolean: anything above 0 counts as collected.
    BtnGet.grayed = InfoIsFetchCardReward > 0;
    BtnBuy.visible = !IsCardActive;
    const sale = { type: RechargeType.BUY_TYPE_FISH_CARD, seq: 0, price, name: PRODUCT };
    // The pay button is prepared just while the card is for sale; once it is active BtnBuy is
    // hidden and needs no order.
    if (!IsCardActive) payButton(BtnBuy, String(Mod.Fish.Card), sale);
  }
}
