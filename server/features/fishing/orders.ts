import { fish, type FishRow } from '../../../config/fish';
import { ItemId } from '../../../config/ids';
import { item } from '../../../config/row';
import { Notice } from '../../../src/core/enums/Notice';
import { OrderType } from '../../../src/features/fishing/FishConfig';
import { isWanted } from '../../../src/features/fishing/rules';
import { pay } from '../../role/counts';
import { gain } from '../../role/gain';
import type { Out } from '../../role/Out';
import { refuse } from '../../role/refuse';
import type { Role } from '../../role/Role';
import { orderInfo } from './messages';
import { type Catch, openIslands, speciesAt, speciesRow, today } from './state';

const SLOTS = 3;

const orderRow = (id: number): FishRow<'daily_order'> | undefined =>
  fish.daily_order.find(({ order_id }) => order_id === id);

/** An order that the role does not have yet, for fish that it can reach. Those with many stars come seldom. */
function newOrder(role: Role): { taskId: number; isFetch: number; processNum: number } {
  const reachable = openIslands(role).flatMap(speciesAt);
  // Several of a type must not hang on one rare species.
  const canBeFilled = (order: FishRow<'daily_order'>): boolean =>
    reachable.some((one) => isWanted(order, one) && (order.order_type === OrderType.Species || one.quality === 1));
  const isNew = ({ order_id }: FishRow<'daily_order'>): boolean =>
    today(role).orders.every(({ taskId }) => taskId !== order_id);
  const order = role.weighted(fish.daily_order.filter(isNew).filter(canBeFilled), ({ order_star }) => 1 / order_star);
  return { taskId: order?.order_id ?? 0, isFetch: 0, processNum: 0 };
}

export function placeOrders(role: Role): void {
  const { orders } = today(role);
  while (orders.length < SLOTS) orders.push(newOrder(role));
}

/** An order for this very species comes before one that any fish of its type would fill. */
export function handIn(role: Role, out: Out, { fishId }: Catch): boolean {
  const one = speciesRow(fishId);
  const wanting = today(role).orders.filter(({ taskId, isFetch, processNum }) => {
    const row = orderRow(taskId);
    return one && row && !isFetch && processNum < row.parm1 && isWanted(row, one);
  });
  const order = wanting.find(({ taskId }) => orderRow(taskId)?.order_type === OrderType.Species) ?? wanting[0];
  if (order) order.processNum += 1;
  out.push(orderInfo(role));
  return order !== undefined;
}

export function claimOrder(role: Role, out: Out, slot: number): void {
  const order = today(role).orders[slot];
  const row = order && orderRow(order.taskId);
  if (!row || order.processNum < row.parm1) return refuse(out, Notice.NotReached);
  if (order.isFetch) return refuse(out, Notice.Claimed);
  order.isFetch = 1;
  // The client has a popup of its own for it.
  gain(role, out, row.reward);
  out.push(orderInfo(role));
}

export function replaceOrder(role: Role, out: Out, slot: number, seen = 0): void {
  const { orders } = today(role);
  const order = orders[slot];
  if (seen && order?.taskId !== seen) return refuse(out, Notice.Gone);
  if (!order || order.isFetch) return refuse(out, Notice.Claimed);
  // The last fish may have come while the request was on its way.
  if (order.processNum >= (orderRow(order.taskId)?.parm1 ?? Infinity)) return refuse(out, Notice.Impossible);
  if (!pay(role, out, [item(ItemId.FishOrderTicket, 1)])) return;
  orders[slot] = newOrder(role);
  out.push(orderInfo(role));
}
