/*
 * Keeps a role's arena tickets, sells more of them for diamonds and tells the client both numbers.
 * Unused tickets stay from day to day, while the count of bought ones is a daily part.
 */
import { PB_CSArenaReq, PB_SCArenaBuyInfo, PB_SCArenaInfo } from '#proto';
import { ItemId } from '../config/ids';
import { item } from '../config/row';
import { pay } from './counts';
import { type Feature, handle } from './Feature';
import type { Out } from './Out';
import { dailyPart, part, type Role } from './Role';
import { tables } from './tables';

/** Each match costs a ticket. The arena keeps them itself, not the bag. */
const arena = part('arena', () => ({ tickets: tables.arena.challenge_item_max }));
const bought = dailyPart('arenaTickets', () => ({ count: 0 }));

const info = (role: Role): PB_SCArenaInfo => PB_SCArenaInfo.create({ fightItemNum: arena(role).tickets });
const buyInfo = (role: Role): PB_SCArenaBuyInfo => PB_SCArenaBuyInfo.create({ buyItemCount: bought(role).count });

const tellAll = (role: Role, out: Out): void => {
  out.push(info(role));
  out.push(buyInfo(role));
};

const OPERATIONS: Readonly<Record<number, (role: Role, out: Out, param: number) => void>> = {
  0: tellAll,
  8: buyTickets,
};

function buyTickets(role: Role, out: Out, count: number): void {
  const { challenge_item_price, challenge_item_buy_max } = tables.arena;
  // With a limit of 5 and 3 bought, 2 more pass but 3 are refused whole.
  if (count < 1 || bought(role).count + count > challenge_item_buy_max) return;
  // Paying comes after the other checks, so a refused order costs nothing.
  if (!pay(role, out, [item(ItemId.Diamond, count * challenge_item_price)])) return;
  arena(role).tickets += count;
  bought(role).count += count;
  tellAll(role, out);
}

export const arenaFeature: Feature = {
  login: tellAll,
  newDay(role, out) {
    const state = arena(role);
    // Fills up without taking away: if the maximum is 5, 2 tickets become 5, but 8 stay 8.
    state.tickets = Math.max(state.tickets, tables.arena.challenge_item_max);
    tellAll(role, out);
  },
  requests: [handle(PB_CSArenaReq, (role, { type, param1 }, out) => OPERATIONS[type]?.(role, out, param1[0] ?? 0))],
};
