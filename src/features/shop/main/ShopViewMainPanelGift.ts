/*
 * Fills the shelf of gifts and each gift on it. The panel hands the gifts from ShopData to its
 * shelf, and each item then gets one gift through SetData, which writes the texts, picks the
 * pictures and starts the countdown. The item keeps that gift, because a later tap and the next
 * SetData both need it.
 */
import { GiftType } from '../../../core/enums/Shop';
import { Views } from '../../../core/mod/Views';
import { LH } from '../../../core/text/LH';
import { TimeFormatType } from '../../../core/util/TimeFormat';
import { UIEffectShow } from '../../../ui/effect/UIEffectShow';
import { BaseItemGB } from '../../../ui/list/BaseItem';
import { EGLoader } from '../../../ui/res/EGLoader';
import { setItemIcon } from '../../../ui/res/itemIcon';
import { UH } from '../../../ui/res/UIHelper';
import { nodes } from '../../../ui/view/nodes';
import { TimeMeter } from '../../../ui/view/TimeMeter';
import { UiList } from '../../../uikit/UiList';
import { UiObject } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { OrderCtrl } from '../../orders/OrderCtrl';
import { ShopCtrl } from '../ShopCtrl';
import { ShopData, type ShopGift } from '../ShopData';
import { countOf } from './countOf';
import { Shelf } from './Shelf';

const SPARKLE = 1203002;

/** The gifts for a limited time. */
export class ShopViewMainPanelGift extends Shelf {
  override readonly viewNode = nodes({ List: UiList });

  override SetData(): void {
    this.stock(ShopData.Inst().GetShopGift());
  }
}

/** A gift, shown by the best of its rewards. When its time is over, the server is asked for the next. */
export class ShopViewMainPanelGiftItem extends BaseItemGB {
  override readonly viewNode = nodes({
    Bg: EGLoader,
    Name: UiText,
    Icon: EGLoader,
    Num: UiText,
    Discount: UiText,
    Price: UiObject,
    timer: TimeMeter,
    Light: UIEffectShow,
  });
  /**
   * The gift shown now, undefined until the first SetData. SetData compares against it, and a tap
   * reads its type.
   */
  private gift: ShopGift | undefined;

  override onConstruct(): void {
    super.onConstruct();
    // Registered once, yet it reads the field at the time of the tap, so an item that was given
    // another gift opens that one.
    this.onClick(() => this.gift && Views.Inst().OpenView('ShopSpecialOfferView', this.gift.type));
  }

  override SetData(gift: ShopGift): void {
    const { Bg, Name, Icon, Num, Discount, Price, timer, Light } = this.viewNode;
    const { type, cfg, endTime } = gift;
    // With rewards a, b and c, a daily gift shows c and the others show b. A list too short for
    // that gives undefined, which the lines below allow for.
    const best = type === GiftType.Daily ? cfg.reward_item.at(-1) : cfg.reward_item[1];
    // Must run before the field is replaced. The row is compared by identity, so a refresh with
    // the same row does not play the effect again, while the first gift does.
    if (cfg !== this.gift?.cfg) Light.PlayEff(SPARKLE);
    this.gift = gift;
    UH.SpriteName(Bg, 'Shop', type > GiftType.Heroes ? 'LiBaoDiKuang1' : 'LiBaoDiKuang2');
    UH.SetText(Name, LH.GetLangCfgStrById(cfg.name));
    // The count includes what a box yields: 2 boxes with a rand_num of 5 read x10.
    UH.SetText(Num, best && `x${countOf(best)}`);
    UH.SetText(Discount, `${cfg.discount}%`);
    UH.SetText(Price, OrderCtrl.PrefixByGold(cfg.price));
    if (best) setItemIcon(Icon, best.item_id);
    const ask = ShopCtrl.Inst().SendGiftReqInfo;
    if (!timer.Until(endTime, TimeFormatType.TYPE_TIME_0, '', ask)) ask();
  }
}
