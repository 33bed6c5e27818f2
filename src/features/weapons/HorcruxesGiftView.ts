/*
 * Shows one gift offer at a time and lets the player leaf through them. The page lives in index:
 * the arrows and a placed order change it, and InitUI reads it, brings it into range and redraws.
 * News of FlushInfo leads to the same redraw, so the page is checked again when the offers change.
 */
import { RechargeType } from '../../core/enums/Orders';
import { Mod } from '../../core/mod/Mod';
import { Language } from '../../core/text/Language';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { ResPath } from '../../ui/res/ResPath';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { BoardData } from '../../ui/widget/board/BoardData';
import { UiButton } from '../../uikit/UiButton';
import { OFFER_NODES } from '../offers/OfferView';
import { GiftCell } from '../orders/GiftCell';
import { payButton } from '../orders/payButton';
import { HorcruxesActivityData } from './HorcruxesActivityData';

/** The festival's gift offers, one to a page. */
@BaseView.registView
export class HorcruxesGiftView extends BaseView {
  override readonly viewRegcfg = popup('HorcruxesGift');
  override readonly viewNode = nodes({ ...OFFER_NODES, timer: TimeMeter, BtnLeft: UiButton, BtnRight: UiButton });
  override readonly extendsCfg = [{ ResName: 'GiftCell', ExtendsClass: GiftCell }];
  private index = 0;

  override InitData({ index = 0 }: { index?: number } = {}): void {
    const { Board, Figure, BtnLeft, BtnRight } = this.viewNode;
    this.index = index;
    Board.SetData(new BoardData(this));
    Figure.LoadSpine(ResPath.Spine('hunqi/hunqishop'));
    BtnLeft.onClick(() => this.turnBy(-1));
    BtnRight.onClick(() => this.turnBy(1));
    this.AddSmartDataCare(HorcruxesActivityData.Inst().FlushData, () => this.InitUI(), 'FlushInfo');
  }

  override InitUI(): void {
    const { List, BtnBuy, BtnLeft, BtnRight, timer } = this.viewNode;
    const data = HorcruxesActivityData.Inst();
    const last = data.getGiftNum() - 1;
    // Clamps and stores the page. With three offers last is 2, so index 3 becomes 2 and -1 becomes
    // 0. With none last is -1 and the page is still 0.
    const page = (this.index = Math.max(0, Math.min(this.index, last)));
    const offer = data.getGiftInfo(page);
    const row = offer && data.GetGiftCfg(offer.seq);
    // Without an offer or its config row there is nothing to sell, so the view closes before a
    // node is touched.
    if (!row) return this.closeView();
    const sale = { type: RechargeType.BUY_TYPE_HORCRUXESACTIVITY_GIFT, seq: row.seq, price: row.price, name: '' };
    // Placing an order goes back to the first page, which shows at the next InitUI.
    payButton(BtnBuy, `${Mod.HorcruxesActivity.Gift}-1`, sale, { onOrder: () => (this.index = 0) });
    List.SetData(row.item);
    timer.UntilGone(offer.endTime, TimeFormatType.TYPE_TIME_0, Language.UiTimeMeter.TimeLimit2);
    BtnLeft.visible = page > 0;
    BtnRight.visible = page < last;
  }

  /**
   * May step out of range for a moment; InitUI clamps the index before using it.
   */
  private turnBy(pages: number): void {
    this.index += pages;
    this.InitUI();
  }
}
