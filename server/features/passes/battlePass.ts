import { PB_SCRaPassCheckInfo } from '#proto';
import { Deed } from '../../../config/deeds';
import { ItemId } from '../../../config/ids';
import { passcheck } from '../../../config/passcheck';
import { item } from '../../../config/row';
import { ACTIVITY_TYPE } from '../../../src/core/enums/Activity';
import { BATTLE_PASS_OPS } from '../../../src/core/enums/PassOps';
import type { Feature, Offer } from '../../role/Feature';
import { Reason } from '../../role/gain';
import { rewardTrack } from '../../role/rewardTrack';
import type { Role } from '../../role/Role';
import { constants } from '../../role/tables';
import { Levels } from './levels';

/** For a daily task; main battles bring their own. */
const TASK_POINTS = 25;

const { pay_price1, pay_price2, bonus_levels, unlock_item } = constants(passcheck.other);
const levels = new Levels(passcheck.pass_check_set);

const pass = rewardTrack({
  name: 'battlePass',
  type: ACTIVITY_TYPE.PassCheck,
  ops: BATTLE_PASS_OPS,
  periods: passcheck.time_stamp,
  steps: (period) => levels.steps(period),
  prices: [pay_price1],
  levelPrice: unlock_item,
  extra: { box: item(ItemId.OverflowBox, 1), every: levels.lastStep },
  reason: Reason.BattlePass,
  info({ progress, list, extra, period }) {
    // `level` is the `seq` of the highest row reached, or 0 when the points reach no row.
    const { level, exp } = levels.at(period, progress);
    return PB_SCRaPassCheckInfo.create({
      // The client counts the boxes that wait by the levels beyond the last row.
      passCheckLevel: level + extra,
      passCheckExp: exp,
      isActive: Number(list[1]?.isActive),
      fetchFlagList: list.map(({ isFetch }) => ({ fetchFlag: isFetch })),
    });
  },
});

export const hasGoldPass = (role: Role): boolean => pass.owns(role, 1);

/** Option 1 is the gold line; option 2 brings levels with it. */
function goldPass(role: Role, option: number): Offer | undefined {
  const line = pass.offer(role, 1);
  // Option 1 gets the track's offer as it stands. An unknown option gets nothing, and option 2 is
  // refused too when the track offers no line.
  if (!line || option !== 2) return option === 1 ? line : undefined;
  return {
    ...line,
    price: pay_price2,
    // The line's own delivery runs first, then the bonus rows are skipped for the same buyer.
    deliver(buyer, out) {
      line.deliver?.(buyer, out);
      pass.skipRows(buyer, out, bonus_levels);
    },
  };
}

export const feature: Feature = {
  ...pass.feature,
  offers: { [ACTIVITY_TYPE.PassCheck]: goldPass },
  hears: {
    [Deed.PassPoints]: pass.advance,
    // Three tasks at once bring 3 × 25 = 75 points, while point deeds pass their count on
    // unchanged.
    [Deed.Task]: (role, out, count) => pass.advance(role, out, count * TASK_POINTS),
  },
};
