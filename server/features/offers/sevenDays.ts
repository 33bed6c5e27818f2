import { PB_SCSevenDayGiftInfo } from '#proto';
import { item } from '../../../config/row';
import { seven_days_pack } from '../../../config/seven_days_pack';
import { ACTIVITY_TYPE } from '../../../src/core/enums/Activity';
import type { Feature, Offer, Step } from '../../role/Feature';
import { everyDays, periodOf, periodPart } from '../../role/periods';
import { DAY, Role } from '../../role/Role';

const TYPE = ACTIVITY_TYPE.SevenDaysPack;
const ROWS = seven_days_pack.seven_days_pack;
const WEEK = 7;

const packs = periodPart('sevenDayPacks', TYPE, () => ({ bought: ROWS.map(() => false) }));

const beginOf = (role: Role): number => periodOf(role, TYPE)?.start ?? 0;

const tell: Step = (role, out) =>
  out.push(PB_SCSevenDayGiftInfo.create({ beginTime: beginOf(role), isFetch: packs(role).bought }));

/** From its day to the end of its week, and after the pack of the day before. */
function offer(role: Role, seq: number, choice: number): Offer | undefined {
  const row = ROWS.find((one) => one.seq === seq);
  const { bought } = packs(role);
  // Counted as the client does, in spans of 24 hours.
  const today = Math.floor((role.now - beginOf(role)) / DAY) + 1;
  if (!row || bought[seq] || today < row.start_day || today > row.end_day) return undefined;
  if (row.start_day % WEEK !== 1 && !bought[seq - 1]) return undefined;
  const picked = row.pack_gift2[choice];
  if (row.pack_gift2.length > 0 && !picked) return undefined;
  const deliver: Step = (buyer, out) => {
    packs(buyer).bought[seq] = true;
    tell(buyer, out);
  };
  const items = picked ? [...row.pack_gift1, item(picked.item_id, picked.item_id_num)] : row.pack_gift1;
  return { price: row.recharge, items, deliver };
}

export const feature: Feature = {
  login: tell,
  // Nothing has changed, but an open window shows the day's pack.
  newDay: tell,
  activities: { [TYPE]: { schedule: everyDays(2 * WEEK), newPeriod: tell } },
  offers: { [TYPE]: offer },
};
