/*
 * Guards the economy in two ways. A trader, built once before the tests, lists its endless trades,
 * and the first test looks for a round of them that yields a profit. The other tests read the
 * tables through faultsOf, which sets all that is given against all that is asked for, with the
 * items the trader saw added on both sides. Each way is also tried on a planted fault, so an empty
 * list of findings means that the search works and found nothing.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { START_DOCUMENTS } from '../../config';
import { ItemId } from '../../config/ids';
import { fishItem } from '../../config/item/species';
import { item } from '../../config/row';
import { pay } from '../../server/role/counts';
import type { Operation } from '../../server/role/Feature';
import { gain } from '../../server/role/gain';
import { mainlineOperations } from '../../server/role/mainline';
import { tables } from '../../server/role/tables';
import { itemFlows } from './itemFlows';
import { PATIENCE } from './size';
import { Trader } from './Trader';
import { profitable, type Trade } from './trades';

// Waiting half a minute is no limit.
vi.mock('../../server/settings', async (real) => ({ ...(await real<object>()), ADVERT_PAUSE: 0 }));

/** The first two count as they come, for the gardener's level and the temple's pass; a ticket goes with a match's result. */
const USED_UNPAID: readonly number[] = [ItemId.Exp, ItemId.DevilWarOrder, ItemId.ArenaTicket];

/**
 * The gain hangs on the payment: where pay fails, nothing is given. With 99 gold for a diamond and
 * 100 gold back from the shop, each round leaves one gold over.
 */
const swap =
  (price: number, cost: number, good: number, num: number): Operation =>
  (role, out) =>
    pay(role, out, [item(price, cost)]) && gain(role, out, [item(good, num)]);

/** The shop sells gold for diamonds, a hundred for one at best. */
const PLANTED = { operation: 100, trade: swap(ItemId.Gold, 99, ItemId.Diamond, 1) };
/**
 * The space after the number keeps operation 1001, say, from passing for 100.
 */
const isPlanted = ({ name }: Trade): boolean => name.startsWith(`PB_MainFBOper ${PLANTED.operation} `);

let trader: Trader;
let trades: Trade[];
beforeAll(() => {
  trader = new Trader([{ requests: [mainlineOperations({ [PLANTED.operation]: PLANTED.trade })] }]);
  trades = trader.endlessTrades();
}, PATIENCE);

test('no round of trades makes goods from nothing, but for the one that is planted', () => {
  expect(profitable(trades.filter((trade) => !isPlanted(trade))).map(({ name }) => name)).toEqual([]);
  // Shows that the search can find a round at all; without this, the empty list above would prove
  // little.
  expect(profitable(trades).some(isPlanted)).toBe(true);
});

function faultsOf(documents: object): string[] {
  const { given, prices } = itemFlows(documents);
  const earned = new Map<number, number>();
  // Amounts add up over all mentions, and an unknown amount counts as endless, so it covers any
  // price.
  for (const { id, num = Infinity, forMoney } of given) if (!forMoney) earned.set(id, (earned.get(id) ?? 0) + num);
  const costs = [...prices, ...[...trader.taken].map((id) => ({ id, num: undefined, place: 'the server' }))];
  const gifts = [...given, ...[...trader.given].map((id) => ({ id, place: 'the server' }))];
  const cheapest = new Map<number, number>();
  // An item whose prices are all of unknown amount stays at Infinity. It still has its key here,
  // which is enough for isUseless, and isLacking then asks for just one piece.
  for (const { id, num = Infinity } of costs) cheapest.set(id, Math.min(num, cheapest.get(id) ?? num));
  // One of each reward must be enough for the lowest price that is known.
  const isLacking = (id: number, price = Infinity): boolean => (earned.get(id) ?? 0) < (price < Infinity ? price : 1);
  const isUseless = (id: number): boolean => !cheapest.has(id) && !USED_UNPAID.includes(id) && !tables.geneUse(id);
  const faults = [
    ...costs.filter(({ id }) => isLacking(id, cheapest.get(id))).map(({ id, place }) => `${place} lacks ${id}`),
    ...gifts.filter(({ id }) => isUseless(id)).map(({ id, place }) => `${place} gives ${id} for no use`),
  ];
  // Several rows of one column give the same text, which is reported once.
  return [...new Set(faults)];
}

test('every hero and whatever else is asked for can be earned without money, and all that is given has a use', () => {
  expect(faultsOf(START_DOCUMENTS)).toEqual([]);
});

test('a hero without a source, too little of a material and a reward without a use are found', () => {
  // The other tests share START_DOCUMENTS, so only a copy may be broken.
  const broken = structuredClone(START_DOCUMENTS);
  broken['config/Raffle_auto'].Jackpot = [];
  broken['config/Raffle_auto'].mission[0]?.reward_item.push(item(fishItem(1), 1));
  // Every row has to become dear, because only the lowest price is compared with what is earned.
  for (const row of broken['config/shop_cfg_auto'].shop) row.exchange_item_num = 1e6;
  const found = faultsOf(broken);
  expect(found).toContainEqual(expect.stringContaining('hero hero_jihuo.jihuo lacks'));
  expect(found).toContain(`shop_cfg shop.exchange_item_id lacks ${ItemId.GeneCore}`);
  expect(found).toContain(`Raffle mission.reward_item gives ${fishItem(1)} for no use`);
});
