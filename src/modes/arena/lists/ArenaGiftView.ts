/*
 * Lists the daily packs and sells them. ArenaGiftView feeds the configured rows to the list, and
 * each GiftCell works out what is left and ties its button to a purchase. A change of dailyGift
 * sets the list again, and that is how a cell learns of a purchase that has gone through.
 */
import { ACTIVITY_TYPE } from '../../../core/enums/Activity';
import { Mod } from '../../../core/mod/Mod';
import { DataHelper } from '../../../core/text/DataHelper';
import { Language } from '../../../core/text/Language';
import { LH } from '../../../core/text/LH';
import { payButton } from '../../../features/orders/payButton';
import { BaseItem } from '../../../ui/list/BaseItem';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { ViewMask } from '../../../ui/view/ViewLayer';
import { BoardData } from '../../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../../uikit/UiButton';
import { UiList } from '../../../uikit/UiList';
import { UiText } from '../../../uikit/UiText';
import { ArenaData } from '../ArenaData';
import type { GiftRow } from '../ArenaTables';

export class GiftCell extends BaseItem {
  override readonly viewNode = nodes({ List: UiList, Left: UiText, BuyBtn: UiButton });

  override SetData({ seq, limit_num, item, price }: GiftRow): void {
    const data = ArenaData.Inst();
    const { List, Left, BuyBtn } = this.viewNode;
    // With a limit_num of 3 and one pack bought, 2 are left; at 0 the button is disabled.
    const left = limit_num - data.GetDailyGiftBuyCount(seq);
    // The name comes from the shared gift config, so all packs are sold under the same one.
    // Without that config the lookup gets an empty string.
    const name = LH.GetLangCfgStrById(data.GetDailyGiftOtherCfg()?.name ?? '');
    List.SetData(DataHelper.FormatItemList(item));
    UH.SetText(Left, `${Language.Arena.GiftBuy}${left}`);
    BuyBtn.enabled = left > 0;
    const sale = { type: ACTIVITY_TYPE.ArenaGift, seq, price, name };
    // A function, so that each call reads the present count, whereas left stays as it was when the
    // row was set.
    const isGrayed = (): boolean => data.GetDailyGiftBuyCount(seq) >= limit_num;
    payButton(BuyBtn, `${Mod.ArenaGift.View}_${seq}`, sale, { isGrayed, after: () => left > 0 });
  }
}

/** Packs for money, a few of each a day. */
@BaseView.registView
export class ArenaGiftView extends BaseView {
  override readonly viewRegcfg = popup('ArenaGift', 'ArenaGiftView', { ViewMask: ViewMask.BgBlock });
  override readonly viewNode = nodes({ Board: CommonBoard3, List: UiList });
  override readonly extendsCfg = [{ ResName: 'GiftCell', ExtendsClass: GiftCell }];

  override InitData(): void {
    const data = ArenaData.Inst();
    // Fetches the rows anew each time. It is also called by hand below, to fill the list on
    // opening without waiting for a change.
    const flush = (): void => this.viewNode.List.SetData(data.GetDailyGiftCfg());
    this.viewNode.Board.SetData(new BoardData(this));
    this.AddSmartDataCare(data.smdData, flush, 'dailyGift');
    flush();
  }
}
