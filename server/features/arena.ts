/*
 * Keeps the role's arena tickets as a plain count and sells more of them for diamonds, up to a
 * limit. Login, a new day and a purchase all end in sending both the ticket count and the number
 * bought.
 */
import { PB_CSArenaReq, PB_SCArenaBuyInfo, PB_SCArenaInfo } from '#proto';
import { arena as arenaTable } from '../../config/arena';
import { ItemId } from '../../config/ids';
import { item } from '../../config/row';
import { pay } from '../role/counts';
import { type Feature, operations, type Operations } from '../role/Feature';
import type { Out } from '../role/Out';
import { Notice, refuse } from '../role/refuse';
import { dailyPart, part, type Role } from '../role/Role';
import { constants } from '../role/tables';

const RULES = constants(arenaTable.other);

/** Each match costs a ticket. The arena keeps them itself, not the bag. */
const arena = part('arena', () => ({ tickets: RULES.challenge_item_max }));
const bought = dailyPart('arenaTickets', () => ({ count: 0 }));

const info = (role: Role): PB_SCArenaInfo => PB_SCArenaInfo.create({ fightItemNum: arena(role).tickets });
const buyInfo = (role: Role): PB_SCArenaBuyInfo => PB_SCArenaBuyInfo.create({ buyItemCount: bought(role).count });

const tellAll = (role: Role, out: Out): void => {
  out.push(info(role));
  out.push(buyInfo(role));
};

const OPERATIONS: Operations = {
  0: tellAll,
  8: buyTickets,
};

function buyTickets(role: Role, out: Out, count = 0): void {
  const { challenge_item_price, challenge_item_buy_max } = RULES;
  // With 3 bought and a limit of 5, 2 more pass and 3 are refused. A count below 1 must not get
  // through, as it would make the price zero or negative.
  if (count < 1 || bought(role).count + count > challenge_item_buy_max) return refuse(out, Notice.NoneLeftToday);
  // Both counts rise only after the payment has succeeded.
  if (!pay(role, out, [item(ItemId.Diamond, count * challenge_item_price)])) return;
  arena(role).tickets += count;
  bought(role).count += count;
  tellAll(role, out);
}

export const feature: Feature = {
  login: tellAll,
  newDay(role, out) {
    const state = arena(role);
    // Fills up to the cap but takes nothing away: with a cap of 5, 2 tickets become 5 and 8 stay
    // 8.
    state.tickets = Math.max(state.tickets, RULES.challenge_item_max);
    tellAll(role, out);
  },
  requests: [operations(PB_CSArenaReq, ({ type, param1 }) => [type, ...param1], OPERATIONS)],
};
