/*
 * Turns the temple's item message into the state of a pass: itemNum is the progress, and the
 * config gives the steps of the period and the prices. The list takes the rows of the base class
 * and marks the one that was reached last.
 */
import { PB_SCLostTempleItemInfo } from '#proto';
import { Cfg } from '../../../core/config/Cfg';
import { ACTIVITY_TYPE } from '../../../core/enums/Activity';
import { Mod } from '../../../core/mod/Mod';
import type { PassTrackRow } from '../../../core/model/passTrack';
import { badgeSteps } from '../../temple/templeRules';
import { PassData, type PassTerms } from '../PassData';

/** The temple's pass, which counts the badges that its battles give. */
export class DevilWarOrderData extends PassData<PB_SCLostTempleItemInfo> {
  readonly actType = ACTIVITY_TYPE.DevilWarorder;
  readonly modKey = Mod.DevilWarorder.View;
  readonly Product = 20;

  /**
   * Without the table or its first `other` row, both prices are 0 and levelPrice is undefined.
   */
  get Terms(): PassTerms {
    const table = Cfg.CfgTemplePass;
    const { price1 = 0, price2 = 0, unlock_item } = table?.other[0] ?? {};
    const steps = badgeSteps(this.ofPeriod(table?.round_pass_set, table?.time_stamp));
    return { steps, prices: [price1, price2], levelPrice: unlock_item };
  }

  get Progress(): number {
    return this.GetItemnum();
  }

  GetItemnum(): number {
    return this.Info?.itemNum ?? 0;
  }

  /** The last row that is reached, be it the very last; -1 for none. */
  get cur_arrive_seq(): number {
    // Relies on steps in rising order of level: with levels 10, 20 and 30 and 25 badges, the first
    // two pass the filter, and the seq of the 20 is the result.
    return this.Terms.steps.filter(({ level }) => level <= this.GetItemnum()).at(-1)?.seq ?? -1;
  }

  override GetListData(): PassTrackRow[] {
    const marked = this.cur_arrive_seq;
    // Each row is copied, so the mark does not touch the objects that the base class returned.
    return super.GetListData().map((row) => ({ ...row, isShowWire: row.cfg.seq === marked }));
  }

  protected get Lines() {
    return this.Info?.list;
  }
}
