/*
 * Runs a shelf of deals for the day: one free deal followed by randomly drawn paid ones, which the
 * player can buy or have redrawn. Reads of the list go through `dealsOf`, which fills an empty
 * shelf, so a request, an advert or a login may be the first to draw it. Buying and taking the
 * free deal end in `take`, while paid and advert refreshes share `refresh` and one counter. Both
 * resend the shelf after a change.
 */
import { PB_CSDailyBuyReq, PB_SCDailyBuyInfo } from '#proto';
import { daily_buy } from '../../../config/daily_buy';
import { Deed } from '../../../config/deeds';
import { item } from '../../../config/row';
import { AdType } from '../../../src/core/enums/Role';
import { ShopConfig } from '../../../src/core/enums/Shop';
import { pay } from '../../role/counts';
import { did } from '../../role/deeds';
import { type Feature, operations, type Step } from '../../role/Feature';
import { gain, Reason } from '../../role/gain';
import { listOf } from '../../role/grown';
import { somePieces } from '../../role/obtainable';
import { Out } from '../../role/Out';
import { Notice, refuse } from '../../role/refuse';
import { dailyPart, Role } from '../../role/Role';
import { constants } from '../../role/tables';

interface Deal {
  itemId: number;
  itemNum: number;
  consumeId: number;
  consumeNum: number;
  isBuy: boolean;
}

const { daily_num, re_item, re_item_num, re_item_num_up } = constants(daily_buy.other);
/**
 * The first row of the table is the free deal; the rest form the pool for the paid places.
 */
const [FREE, ...PAID] = daily_buy.goods;
const PAID_DEALS = 5;

const dealOf = ({ item: goods, price }: (typeof PAID)[number], itemId = goods.item_id): Deal => ({
  itemId,
  itemNum: goods.num,
  consumeId: price.item_id,
  consumeNum: price.num,
  isBuy: false,
});

/** Nothing stands twice on the shelf, as long as the player has heroes enough. */
function paidDeals(role: Role): Deal[] {
  // One row may stand for several heroes, so its rate is split among them. A rate of 10 over 5
  // heroes gives each piece a weight of 2, and the row as a whole keeps its 10.
  const all = PAID.flatMap((row) =>
    somePieces(role, row.item.item_id, PAID_DEALS).map((piece, _, heroes) => ({
      deal: dealOf(row, piece),
      weight: row.rate / heroes.length,
    })),
  );
  // Each pick leaves the pool before the next draw, so an entry cannot come twice. When nothing is
  // picked the place is dropped, which makes the shelf shorter instead of leaving a hole.
  return Array.from({ length: PAID_DEALS }).flatMap(() => {
    const picked = role.weighted(all, ({ weight }) => weight);
    return picked ? all.splice(all.indexOf(picked), 1).map(({ deal }) => deal) : [];
  });
}

const shelf = dailyPart('dailyDeals', () => ({
  dayRefreshTimes: 0,
  itemList: listOf<Deal>(() => ({ itemId: 0, itemNum: 0, consumeId: 0, consumeNum: 0, isBuy: false })),
}));

/** The first deal is the free one. The day's are drawn at the first look. */
function dealsOf(role: Role): Deal[] {
  const state = shelf(role);
  if (state.itemList.length === 0 && FREE) state.itemList = [dealOf(FREE), ...paidDeals(role)];
  return state.itemList;
}

const tell: Step = (role, out) =>
  out.push(PB_SCDailyBuyInfo.create({ itemList: dealsOf(role), dayRefreshTimes: shelf(role).dayRefreshTimes }));

function take(role: Role, out: Out, deal: Deal | undefined): void {
  if (!deal || deal.isBuy) return refuse(out, Notice.SoldOut);
  // Payment comes before the flag: if it fails, the deal stays open and nothing is handed out.
  if (!pay(role, out, [item(deal.consumeId, deal.consumeNum)])) return;
  deal.isBuy = true;
  tell(role, out);
  gain(role, out, [item(deal.itemId, deal.itemNum)], Reason.DailyBuy);
  did(role, out, Deed.Shopping);
}

/** The list may have changed since the player has opened the deal. Numbers, too: pieces of one hero are sold in several. */
function buy(role: Role, out: Out, place = 0, itemId = 0, itemNum = 0): void {
  // Place 0 is the free deal, which is reached through its advert. Here it yields no deal and ends
  // in a refusal.
  const deal = place > 0 ? dealsOf(role)[place] : undefined;
  // An `itemId` of 0 means the client named nothing, so the comparison is skipped.
  const isSeen = !itemId || (deal?.itemId === itemId && deal.itemNum === itemNum);
  if (isSeen) take(role, out, deal);
  else refuse(out, Notice.Gone);
}

/** The free deal stays as it is. The client counts the limit from 0, so there is one refresh more than it says. */
function refresh(role: Role, out: Out, isPaid: boolean): void {
  const state = shelf(role);
  if (state.dayRefreshTimes > daily_num) return refuse(out, Notice.NoneLeftToday);
  // The price rises with each refresh already made today, including those by advert. With a base
  // of 10 and a step of 5, the third one costs 10 + 2 * 5 = 20.
  if (isPaid && !pay(role, out, [item(re_item, re_item_num + state.dayRefreshTimes * re_item_num_up)])) return;
  state.dayRefreshTimes += 1;
  // Keeping the first entry itself, rather than building it anew, preserves its `isBuy`, so a
  // refresh cannot bring the free deal back.
  state.itemList = [...dealsOf(role).slice(0, 1), ...paidDeals(role)];
  tell(role, out);
}

export const feature: Feature = {
  login: tell,
  newDay: tell,
  requests: [
    operations(PB_CSDailyBuyReq, ({ reqType, paramList }) => [reqType, ...paramList], {
      [ShopConfig.DiscountReqType.buy]: buy,
      [ShopConfig.DiscountReqType.refresh]: (role, out) => refresh(role, out, true),
      [ShopConfig.DiscountReqType.info]: tell,
    }),
  ],
  adverts: {
    [AdType.shop_dicount]: (role, out) => take(role, out, dealsOf(role)[0]),
    [AdType.shop_dicount_flush]: (role, out) => refresh(role, out, false),
  },
};
