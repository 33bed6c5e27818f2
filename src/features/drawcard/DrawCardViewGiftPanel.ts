/*
 * Turns the gift rows of the draw activity into packs that `PackItem` cells show and sell. The
 * purses are set up in `InitPanelData`, while `FlushShow` builds the whole list anew from the
 * data. All packs carry the name of the activity, and their keys differ by `seq`.
 */
import { ACTIVITY_TYPE } from '../../core/enums/Activity';
import { CommonId } from '../../core/enums/Items';
import { Mod } from '../../core/mod/Mod';
import { Language } from '../../core/text/Language';
import { LH } from '../../core/text/LH';
import { nodes } from '../../ui/view/nodes';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { CurrencyShow } from '../../ui/widget/currency/CurrencyShow';
import { UiList } from '../../uikit/UiList';
import { DrawCardPanel } from './DrawCardPanel';
import { type Pack, PackItem } from './PackItem';

/** The packs with tickets. */
export class DrawCardViewGiftPanel extends DrawCardPanel {
  override readonly viewNode = nodes({
    timer: TimeMeter,
    DiamondShow: CurrencyShow,
    TicketShow: CurrencyShow,
    List: UiList,
  });
  override readonly extendsCfg = [{ ResName: 'GiftCell', ExtendsClass: PackItem }];

  override InitPanelData(): void {
    this.viewNode.DiamondShow.SetCurrency(CommonId.Diamond);
    this.viewNode.TicketShow.SetCurrency(this.data.GetCost(1).item_id);
  }

  protected FlushShow(): void {
    const { data } = this;
    const name = LH.GetLangCfgStrById(data.GetTimeStamp()?.activity_name ?? '');
    const packs = data.GetGiftCfg().map(({ seq, price, item, limit_num }): Pack => ({
      type: ACTIVITY_TYPE.DrawCard,
      key: `${Mod.DrawCard.View}_${seq}`,
      seq,
      price,
      name,
      rewards: item,
      // A function and not a number, so the cell counts at the moment it asks: with a limit of 5
      // and 2 bought it answers 3, and 2 after one more.
      left: () => limit_num - data.GetGiftBuyCount(seq),
      limitText: Language.DrawCard.GiftBuy,
    }));
    this.viewNode.List.SetData(packs);
  }
}
