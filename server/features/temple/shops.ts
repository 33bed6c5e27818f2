/*
 * Handles purchases in the temple from two sources: a shop that lasts for the whole period, and
 * merchants met during a run. Both sell through `sell`, but count in different places: the shop in
 * its own part by seq, a merchant in its entry of the run by position. A sale also advances the
 * buying quest, and then the caller resends the state it owns.
 */
import { PB_SCLostTempleShopInfo } from '#proto';
import { lost_temple, type LostTempleTable, TempleQuest } from '../../../config/lost_temple';
import { ACTIVITY_TYPE } from '../../../src/core/enums/Activity';
import { Out } from '../../role/Out';
import { periodOf, periodPart } from '../../role/periods';
import { Notice, refuse } from '../../role/refuse';
import { Role } from '../../role/Role';
import { exchange } from '../../role/tally';
import { advance } from './quests';
import { run, tellRun } from './run';

/** How long a merchant stays after the run has met it. */
const MERCHANT_SECONDS = 6 * 3600;

/** Purchases in the temple's own shop, by row. */
const shop = periodPart('templeShop', ACTIVITY_TYPE.LoseTemple, () => ({ bought: [] as number[] }));

export function tellShop(role: Role, out: Out): void {
  // `bought` is filled by seq as sales happen, so rows without a sale have no entry and are
  // reported as 0.
  const templeShopBuyCount = lost_temple.temple_shop.map(({ seq }) => shop(role).bought[seq] ?? 0);
  out.push(PB_SCLostTempleShopInfo.create({ templeShopBuyCount }));
}

/**
 * The order of these rows matters: a ware's position here is the `place` a client sends and its
 * index in `buyCount`.
 */
const waresOf = (eventId: number) => lost_temple.mysterious_shop.filter((row) => row.event_id === eventId);

export function meetMerchant(role: Role, eventId: number): void {
  const { merchants } = run(role);
  // The stay is cut short by the end of the period: with two hours left, the merchant stays two
  // hours, not six. Without a period the end is 0, and the merchant counts as gone at once.
  const endTime = Math.min(role.now + MERCHANT_SECONDS, periodOf(role, ACTIVITY_TYPE.LoseTemple)?.end ?? 0);
  // `shopIndex` is the number of merchants met before, so the first gets 0 and a later visit to
  // the same event gets a new one.
  merchants.push({ eventId, shopIndex: merchants.length, endTime, buyCount: waresOf(eventId).map(() => 0) });
}

type Ware = Omit<LostTempleTable['temple_shop'][number], 'seq'>;

/** Answers whether one has been sold, and counts it at its place in `bought`. */
function sell(role: Role, out: Out, ware: Ware | undefined, bought: number[], place: number): boolean {
  // An unknown ware stays undefined and is passed on as such, leaving the answer to `exchange`.
  const good = ware && { seq: place, limit: ware.buy_times, price: ware.price_item, items: ware.item };
  const isSold = exchange(role, out, bought, good);
  if (isSold) advance(role, out, TempleQuest.Buy);
  return isSold;
}

export function buyInTemple(role: Role, out: Out, seq: number): void {
  const ware = lost_temple.temple_shop.find((row) => row.seq === seq);
  if (sell(role, out, ware, shop(role).bought, seq)) tellShop(role, out);
}

export function buyFromMerchant(role: Role, out: Out, shopIndex: number, place: number): void {
  const merchant = run(role).merchants.at(-1);
  // Just the merchant met last can sell. The index catches a request meant for an earlier one, and
  // the visit is already over in the second `endTime` names.
  if (merchant?.shopIndex !== shopIndex || merchant.endTime <= role.now) return refuse(out, Notice.Gone);
  if (sell(role, out, waresOf(merchant.eventId)[place], merchant.buyCount, place)) tellRun(role, out);
}
