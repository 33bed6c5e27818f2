/*
 * Shows the temple's pass on the shared track view, with its own reward cell, currencies and time
 * format. The controller supplies the data and sends the claims; a tap on a reward ends in
 * OnReward, which either claims it or opens the item's info.
 */
import { CommonId } from '../../../core/enums/Items';
import { Item } from '../../../core/model/Item';
import { isClaimable, isReached, type PassTrackRow } from '../../../core/model/passTrack';
import { Language } from '../../../core/text/Language';
import { TimeFormatType } from '../../../core/util/TimeFormat';
import { BaseView } from '../../../ui/view/BaseView';
import { type PassEntry, PrizeItem, RoundListCell as DevilWarorderCell } from '../cells';
import { passScreen } from '../PassView';
import { TrackPassView } from '../TrackPassView';
import { DevilWarorderCtrl } from './DevilWarorderCtrl';

/** A reward that is still out of reach is grey. */
class DevilWarorderItem extends PrizeItem {
  /**
   * The grey is set after the shared drawing and in both directions, so a cell that is shown again
   * for a reached row loses it.
   */
  override Show(entry: PassEntry, line: number): void {
    super.Show(entry, line);
    this.grayed = !isReached(entry.row);
  }
}

@BaseView.registView
export class DevilWarorderView extends TrackPassView {
  override readonly viewRegcfg = passScreen('DevilWarorder');
  /**
   * The names are those that the layout's package exports; the second entry puts the greying cell
   * in place of the plain PrizeItem.
   */
  override readonly extendsCfg = [
    { ResName: 'RoundListCell', ExtendsClass: DevilWarorderCell },
    { ResName: 'PrizeItem', ExtendsClass: DevilWarorderItem },
  ];
  protected readonly ctrl = DevilWarorderCtrl.Inst();
  protected readonly background = 'loader/LoseTemple/LoseTempleAchievementBg';
  protected readonly figure = 'mowangzhanling/mowangzhanling';
  protected override readonly timeFormat = TimeFormatType.TYPE_TIME_4;
  protected override readonly timeFrame = Language.UiTimeMeter.TimeLimit2;

  protected override setCurrencies(): void {
    const { Currency1, Currency2, Currency3 } = this.viewNode;
    Currency1.SetCurrency(CommonId.TempleIntegral);
    // DevilWarorderCtrl registers this kind with the pass's own count, so the number here is the
    // progress of the period and not what the bag holds.
    Currency2.SetCurrency(CommonId.DevilWarOrder, true);
    Currency3.SetCurrency(CommonId.Diamond);
  }

  /** Unlike in the other passes, a box is claimed like any item, without its preview. */
  protected override OnReward(row: PassTrackRow, line: number): void {
    // The line is the index into the row's rewards; one without a reward falls back to item id 0.
    if (isClaimable(row, line)) this.ctrl.SendFetchReward(line, row.cfg.seq);
    else Item.OnItemInfo(row.cfg.rewards[line]?.item_id ?? 0);
  }

  /** The list begins at the top; a mark shows how far the player is. */
  protected override scrollToOpenRow(): void {}
}
