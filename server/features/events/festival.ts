/*
 * Runs the festival and the gift shop beside it. Deeds raise counters by type, quests are measured
 * against them once their day has come, and the exchange trades the festival's points for goods.
 * The gifts keep their purchases under an activity of their own, but their rows too are chosen by
 * the festival's start, which works because both activities share one schedule.
 */
import { PB_SCRaItemBuyInfo, PB_SCRaTaskBuyInfo, PB_SCRaTaskInfo } from '#proto';
import { ceremony_act } from '../../../config/ceremony_act';
import { ceremony_gift } from '../../../config/ceremony_gift';
import { item } from '../../../config/row';
import { ACTIVITY_TYPE } from '../../../src/core/enums/Activity';
import { FestivalOp } from '../../../src/core/enums/EventOps';
import { Notice } from '../../../src/core/enums/Notice';
import { AdType } from '../../../src/core/enums/Role';
import { Mod } from '../../../src/core/mod/Mod';
import { periodAt } from '../../../src/core/model/passTrack';
import { hearing } from '../../role/deeds';
import type { Feature, Offer } from '../../role/Feature';
import { gain, Reason } from '../../role/gain';
import { isUnlocked, onceOpen } from '../../role/mainline';
import type { Out } from '../../role/Out';
import { daysBetween, everyDays, opening, periodOf, periodPart } from '../../role/periods';
import { claimReward } from '../../role/quests';
import { refuse } from '../../role/refuse';
import type { Role } from '../../role/Role';
import { constants } from '../../role/tables';
import { add, exchange, limitedPack, countList, type Tally } from '../../role/tally';

const { DeepCele, DeepCeleGift } = ACTIVITY_TYPE;
const { time1: days, item_exchange: points } = constants(ceremony_act.other);
/**
 * The gift with this seq is given for an advert; offers holds it back, so it cannot be bought.
 */
const ADVERT_GIFT = 0;

/** The gift shop runs beside the festival. */
const schedule = everyDays(days, opening(Mod.DeepCele.View));
/**
 * done counts by deed type, while claimed and bought go by seq.
 */
const festival = periodPart('festival', DeepCele, () => ({
  done: {} as Tally,
  claimed: [] as number[],
  bought: {} as Tally,
}));
const gifts = periodPart('festivalGifts', DeepCeleGift, () => ({ bought: {} as Tally }));

const startOf = (role: Role): number => periodOf(role, DeepCele)?.start ?? 0;

/**
 * Compares seq and time_seq together, so that a seq used again for another period is not mistaken
 * for the current one. The period comes from the festival's start, so a new table entry that
 * begins in the middle of a run does not swap the rows.
 */
function rowNow<Row extends { seq: number; time_seq: number }>(
  role: Role,
  periods: readonly { time_seq: number; time_stamp: number }[],
  rows: readonly Row[],
  seq: number,
): Row | undefined {
  const period = periodAt(periods, startOf(role));
  return rows.find((row) => row.seq === seq && row.time_seq === period);
}

function tellQuests(role: Role, out: Out): void {
  const { done, claimed } = festival(role);
  // The flags follow the whole mission_list in table order, not just the quests of the current
  // period.
  const rewardFetch = ceremony_act.mission_list.map(({ seq }) => claimed.includes(seq));
  out.push(PB_SCRaTaskInfo.create({ taskProgress: countList(done), rewardFetch }));
}

function tellFestival(role: Role, out: Out): void {
  tellQuests(role, out);
  out.push(PB_SCRaTaskBuyInfo.create({ itemBuyNum: countList(festival(role).bought) }));
}

function tellGifts(role: Role, out: Out): void {
  out.push(PB_SCRaItemBuyInfo.create({ itemBuyCount: countList(gifts(role).bought) }));
}

function claim(role: Role, out: Out, seq: number): void {
  const { done, claimed } = festival(role);
  const quest = rowNow(role, ceremony_act.time_stamp, ceremony_act.mission_list, seq);
  if (!quest || quest.day > daysBetween(startOf(role), role.now) + 1) return refuse(out, Notice.NotOpen);
  // Quests of one type share a counter: with 7 done, a quest asking for 5 is reached and one
  // asking for 10 is not.
  const isReached = (done[quest.type] ?? 0) >= quest.pram;
  if (claimReward(role, out, claimed, { seq, isReached, reward: quest.item })) tellQuests(role, out);
}

function buy(role: Role, out: Out, seq: number, count: number): void {
  const row = rowNow(role, ceremony_act.time_stamp, ceremony_act.reward, seq);
  // Stays undefined if no row fits. exchange is called all the same, and the festival's state is
  // sent afterwards whatever came of it.
  const good = row && {
    seq,
    limit: row.quota_num,
    price: [item(points, row.exchange_num)],
    items: [item(row.item_id, row.item_num)],
  };
  exchange(role, out, festival(role).bought, good, count);
  tellFestival(role, out);
}

/** A gift while some are left. */
function giftOf(role: Role, seq: number): Required<Offer> | undefined {
  const gift = rowNow(role, ceremony_gift.time_stamp, ceremony_gift.gift_list, seq);
  return isUnlocked(role, Mod.DeepCeleGift.View)
    ? limitedPack(role, gift, (one) => gifts(one).bought, tellGifts)
    : undefined;
}

/**
 * A locked shop ends in the same refusal as a gift that is used up, since giftOf gives undefined
 * for both. The items are given here, before deliver runs.
 */
function advertGift(role: Role, out: Out): void {
  const gift = giftOf(role, ADVERT_GIFT);
  if (!gift) return refuse(out, Notice.SoldOut);
  gain(role, out, gift.items, Reason.Common);
  gift.deliver(role, out);
}

export const feature: Feature = {
  login(role, out) {
    tellFestival(role, out);
    tellGifts(role, out);
  },
  activities: {
    [DeepCele]: {
      schedule,
      newPeriod: tellFestival,
      operations: onceOpen(Mod.DeepCele.View, {
        [FestivalOp.TaskInfo]: tellFestival,
        [FestivalOp.ShopInfo]: tellFestival,
        [FestivalOp.Fetch]: claim,
        [FestivalOp.Buy]: buy,
      }),
    },
    [DeepCeleGift]: { schedule, newPeriod: tellGifts },
  },
  offers: { [DeepCeleGift]: (role, seq) => (seq === ADVERT_GIFT ? undefined : giftOf(role, seq)) },
  adverts: { [AdType.deep_cele_gift]: advertGift },
  hears: hearing(
    ceremony_act.mission_list.map(({ type }) => type),
    (deed, role, out, count) => {
      // Counts without regard to a quest's day, so a later quest can be reached the moment it
      // opens.
      add(festival(role).done, deed, count);
      tellQuests(role, out);
    },
  ),
};
