/*
 * Shows the festival's gifts and sells them, or gives one for an advert. The view takes the sorted
 * list from `DeepCeleData` and each row sets itself up from its gift. The list is built again when
 * the purchases or the advert info change, so a row keeps no count of its own.
 */
import { ACTIVITY_TYPE } from '../../../core/enums/Activity';
import { AdType } from '../../../core/enums/Role';
import { ChannelAgent } from '../../../core/host/ChannelAgent';
import { watchAdvert } from '../../../core/host/watchAdvert';
import { Mod } from '../../../core/mod/Mod';
import { Item } from '../../../core/model/Item';
import { RoleData } from '../../../core/model/RoleData';
import { Language } from '../../../core/text/Language';
import { Format } from '../../../core/text/TextHelper';
import { UIEffectShow } from '../../../ui/effect/UIEffectShow';
import { UISpineShow } from '../../../ui/effect/UISpineShow';
import { BaseItem } from '../../../ui/list/BaseItem';
import { ResPath } from '../../../ui/res/ResPath';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { BoardData } from '../../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../../ui/widget/board/CommonBoard3';
import { noteCost } from '../../../ui/widget/currency/showCost';
import { UiButton } from '../../../uikit/UiButton';
import { UiList } from '../../../uikit/UiList';
import { UiText } from '../../../uikit/UiText';
import { ActivityData } from '../../activity/ActivityData';
import { payButton } from '../../orders/payButton';
import { showTimeLeft, TIME_NODES } from '../screen';
import { ADVERT_GIFT, DeepCeleData, type FestivalGift } from './DeepCeleData';

/** Gifts from this price on glow. */
const GRAND = 300;
const GLOW = 1208078;
/** The word that names a gift in an order. */
const PRODUCT = 13;

/**
 * One gift of the shop. The effect and the advert's tap are the same for all gifts and are set
 * once; the rest follows the gift in `SetData`.
 */
class DeepCeleGiftViewShowItem extends BaseItem {
  override readonly viewNode = nodes({
    Glow: UIEffectShow,
    List: UiList,
    BtnBuy: UiButton,
    BtnAd: UiButton,
    TimesShow: UiText,
  });

  override onConstruct(): void {
    super.onConstruct();
    this.viewNode.Glow.PlayEff(GLOW);
    this.viewNode.BtnAd.onClick(() => watchAdvert(AdType.deep_cele_gift));
  }

  override SetData(gift: FestivalGift): void {
    super.SetData(gift);
    const { Glow, List, BtnBuy, BtnAd, TimesShow } = this.viewNode;
    const { seq, price, item } = gift;
    const left = DeepCeleData.Inst().GetGiftsLeft(gift);
    List.SetData(Item.DefaultCreateListItem(item));
    UH.SetText(TimesShow, Format(Language.DeepCele.TimesShow, left));
    // A gift at 300 with one left glows; at 299, or once sold out, it does not.
    Glow.visible = price >= GRAND && left > 0;
    // Both are set each time, as the row may have shown a gift of the other kind before.
    BtnAd.visible = seq === ADVERT_GIFT;
    BtnBuy.visible = !BtnAd.visible;
    // The advert button is disabled outright. The buy button only stops taking touches here; its
    // grey look is left to `isGrayed` below.
    BtnAd.enabled = BtnBuy.touchable = left > 0;
    // What is sold out goes to the end of the list, and the next gift comes under the finger.
    noteCost(BtnBuy, `gift ${seq}`);
    // The advert's gift has no order, so the payment below is not set up for it.
    if (seq === ADVERT_GIFT) return;
    // The sale runs under the shop's own activity type, not the festival's.
    const sale = { type: ACTIVITY_TYPE.DeepCeleGift, seq, price, name: PRODUCT };
    // Counts anew at each call, where `left` is fixed at the time the row was filled.
    const isGrayed = (): boolean => DeepCeleData.Inst().GetGiftsLeft(gift) === 0;
    const options = { isGrayed, after: () => !Item.IsGeneBagMax(item) };
    // The key holds the `seq`, so each gift has its own.
    payButton(BtnBuy, `${Mod.DeepCeleGift.View}-${seq}`, sale, options);
  }
}

/** The festival's gift shop: the first gift is for an advert, the others are sold. */
@BaseView.registView
export class DeepCeleGiftView extends BaseView {
  override readonly viewRegcfg = popup('DeepCeleGift');
  /**
   * `TIME_NODES` brings the children that `showTimeLeft` needs, which is why the whole `viewNode`
   * can be handed to it.
   */
  override readonly viewNode = nodes({ Board: CommonBoard3, Figure: UISpineShow, ...TIME_NODES, ShowList: UiList });
  override readonly extendsCfg = [{ ResName: 'ShowItem', ExtendsClass: DeepCeleGiftViewShowItem }];

  override InitData(): void {
    this.viewNode.Board.SetData(new BoardData(this, DeepCeleData.Inst().CfgCeremonyGiftOtherItemName));
    this.viewNode.Figure.LoadSpine(ResPath.Spine('xianshihuodong/festival/festival'));
    // A purchase changes both the count in a row and the order of the rows, so the whole list is
    // set again.
    this.AddSmartDataCare(DeepCeleData.Inst().FlushData, () => this.InitUI(), 'FlushItemBuyInfo');
    // Whether an advert can be watched decides if the first gift is listed at all.
    this.AddSmartDataCare(RoleData.Inst().FlushData, () => this.InitUI(), 'FlushAdInfo');
  }

  override InitUI(): void {
    this.viewNode.ShowList.SetData(DeepCeleData.Inst().GetGiftShowList());
    // The end of the shop's activity, which is asked for apart from the festival's.
    showTimeLeft(this.viewNode, ActivityData.Inst().GetEndStampTime(ACTIVITY_TYPE.DeepCeleGift));
  }

  override OpenCallBack(): void {
    ChannelAgent.Inst().reportAdvert(AdType.deep_cele_gift);
  }
}
