/*
 * Shows the gifts of the pack it was opened with and sells that pack. On a choice pack the player
 * first picks a reward in a second window, which shares its pick through SelSeq in
 * SevenDaysPackData. A new pick or a new server message runs FlushShow, which builds the order
 * again with the present pick. The rules on who may buy sit in mayBuy, which is asked before the
 * order goes out.
 */
import { ACTIVITY_TYPE } from '../../../core/enums/Activity';
import { Mod } from '../../../core/mod/Mod';
import { Views } from '../../../core/mod/Views';
import { Language } from '../../../core/text/Language';
import { UISpineShow } from '../../../ui/effect/UISpineShow';
import { ResPath } from '../../../ui/res/ResPath';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { BoardData } from '../../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../../uikit/UiButton';
import { UiList } from '../../../uikit/UiList';
import { GiftCell } from '../../orders/GiftCell';
import { OrderCtrl } from '../../orders/OrderCtrl';
import { payButton } from '../../orders/payButton';
import { NO_CHOICE } from '../ChoiceData';
import { ChoiceButton } from '../ChoiceView';
import { dayLabel, type DayPack, isChoicePack, SevenDaysPackData } from './SevenDaysPackData';

/** Sells the pack of one day. */
@BaseView.registView
export class SevenDaysGiftView extends BaseView {
  override readonly viewRegcfg = popup('SevenDaysGift');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    Figure: UISpineShow,
    List: UiList,
    BtnReward: ChoiceButton,
    BtnBuy: UiButton,
  });
  /**
   * GiftCell has no node of its own above, since it is the cell class for the entries of List.
   */
  override readonly extendsCfg = [
    { ResName: 'GiftCell', ExtendsClass: GiftCell },
    { ResName: 'ButtonReward', ExtendsClass: ChoiceButton },
  ];
  private readonly data = SevenDaysPackData.Inst();

  override InitData(pack: DayPack): void {
    const { Board, Figure, List, BtnReward } = this.viewNode;
    const { data } = this;
    // The data object is shared and outlives this window, so a pick made for another pack would
    // otherwise carry over into this order.
    data.SelSeq = NO_CHOICE;
    this.view.setPage('GiftState', isChoicePack(pack) ? 1 : 0);
    Board.SetData(new BoardData(this, dayLabel(pack)));
    Figure.LoadSpine(ResPath.Spine('qirishishi/qirishishi_tc'));
    List.SetData(pack.pack_gift1);
    BtnReward.onClick(() => Views.Inst().OpenView('SevenDaysGiftRewardView', pack.pack_gift2));
    this.AddSmartDataCare(data.FlushData, () => this.FlushShow(pack), 'FlushInfo', 'SelSeq');
    this.FlushShow(pack);
  }

  /**
   * Runs on opening and after each change. The pick is copied into the order as a plain number, so
   * the order has to be built anew whenever SelSeq changes.
   */
  private FlushShow(pack: DayPack): void {
    const { BtnReward, BtnBuy } = this.viewNode;
    const { data } = this;
    const { seq, recharge: price } = pack;
    // The seq makes the key differ from pack to pack: seq 3 ends in -13.
    const key = `${Mod.SevenDaysPack.View}-1${seq}`;
    const isGrayed = (): boolean => data.IsBought(seq);
    // Math.max keeps param2 from going below zero when nothing is picked.
    const sale = { type: ACTIVITY_TYPE.SevenDaysPack, seq, param2: Math.max(0, data.SelSeq), price, name: 21 };
    BtnReward.SetData({ choice: pack.pack_gift2[data.SelSeq] });
    // A bought pack gets the label for claimed goods in place of a price, and no order is tied to
    // it here.
    if (isGrayed()) OrderCtrl.Inst().CheckMaiButton(key, BtnBuy, Language.ActCommon.YiLingQu, isGrayed);
    else payButton(BtnBuy, key, sale, { isGrayed, before: () => this.mayBuy(pack) });
  }

  /**
   * Returns whether the order may go out. A bought pack is refused without a word; the other
   * refusals show a tip.
   */
  private mayBuy(pack: DayPack): boolean {
    const { data } = this;
    if (data.IsBought(pack.seq)) return false;
    const { tip1, tip2 } = Language.SevenDaysGift;
    const lacksChoice = isChoicePack(pack) && data.SelSeq === NO_CHOICE;
    // The order of the packs is checked first: a player who skipped day 6 and picks nothing on day
    // 7 reads tip2, not tip1.
    const refusal = !data.IsNext(pack) ? tip2 : lacksChoice ? tip1 : undefined;
    if (refusal) Views.Inst().Center(refusal);
    return !refusal;
  }
}
