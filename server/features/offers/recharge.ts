/*
 * Adds up the money a role pays during a period and gives a reward for each amount reached. The
 * Money deed raises the total, and a claim compares it with the row's threshold and marks the row
 * as taken. Both live in one period part, so totals and claims belong to the same period.
 */
import { PB_SCRaTimeLimitRechargeInfo } from '#proto';
import { Deed } from '../../../config/deeds';
import { Time_limited_recharge } from '../../../config/Time_limited_recharge';
import { ACTIVITY_TYPE } from '../../../src/core/enums/Activity';
import { ClaimOp } from '../../../src/core/enums/EventOps';
import { claimFlag } from '../../role/claims';
import type { Feature, Step } from '../../role/Feature';
import { gain, Reason } from '../../role/gain';
import { Out } from '../../role/Out';
import { everyDays, periodPart } from '../../role/periods';
import { Notice, refuse } from '../../role/refuse';
import { Role } from '../../role/Role';

const TYPE = ACTIVITY_TYPE.LimitedRecharge;
const ROWS = Time_limited_recharge.Time_limited;

/** Money in tenths of the currency's unit. */
const total = periodPart('limitedRecharge', TYPE, () => ({ money: 0, claimed: ROWS.map(() => false) }));

const tell: Step = (role, out) => {
  const { money, claimed } = total(role);
  // The client gets ten times the stored number: a total of 60 goes out as 600. Thresholds are
  // compared with the stored number, not with this one.
  out.push(PB_SCRaTimeLimitRechargeInfo.create({ rechargeNum: money * 10, isFetch: claimed }));
};

function claim(role: Role, out: Out, seq = 0): void {
  const row = ROWS.find((one) => one.seq === seq);
  const { money, claimed } = total(role);
  if (!row) return refuse(out, Notice.NotReached);
  // There is one flag for each row, but the index is the seq, so a row's seq must equal its place
  // in the table.
  if (!claimFlag(out, claimed, seq, money >= row.recharge)) return;
  tell(role, out);
  gain(role, out, row.pack_gift, Reason.Common);
}

export const feature: Feature = {
  login: tell,
  activities: { [TYPE]: { schedule: everyDays(14), newPeriod: tell, operations: { [ClaimOp.Claim]: claim } } },
  hears: {
    [Deed.Money](role, out, money) {
      total(role).money += money;
      tell(role, out);
    },
  },
};
