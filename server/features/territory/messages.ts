/*
 * Builds the messages that show a role's territory, running jobs, neighbours and raid records.
 * Each function reads the estate, resolves player ids through one `directory`, and pushes a single
 * message. They change no carts or resources, but `landOf` creates a land that is looked at for
 * the first time, so telling can add to the estate. Bring the estate up to date with `catchUp`
 * before calling them, since they show it as it stands.
 */
import {
  type Fields,
  PB_RoleInfo,
  PB_SCTerritoryBotInfo,
  PB_SCTerritoryInfo,
  PB_SCTerritoryNeighbourInfo,
  PB_SCTerritoryReportInfo,
} from '#proto';
import { RECORDS } from '../../../config/territory';
import { TerritoryRetType } from '../../../src/features/territory/TerritoryConfig';
import { words } from '../../role/mail';
import { inventedPlayers } from '../../role/neighbours';
import { Out } from '../../role/Out';
import { roleInfoOf, utf8 } from '../../role/profile';
import { Role } from '../../role/Role';
import { tables } from '../../role/tables';
import { cartsOut, estate, jobsOf, landOf } from './lands';
import { endOf, posAt } from './slot';

/**
 * Gives null for an id that nobody has, such as the 0 of a slot without an attacker.
 */
type Who = (id: number) => Fields<PB_RoleInfo> | null;

/** Looks players up by id, for one message. */
function directory(role: Role): Who {
  // Fetched once and kept by the returned function, so that a message with many slots does not ask
  // again for each.
  const others = inventedPlayers(role);
  return (id) => (id === role.id ? roleInfoOf(role) : (others.find((one) => one.id === id)?.info ?? null));
}

/** The territory on show, with all of its slots and the role's own numbers; `reason` tells the client what to take. */
export function tellTerritory(role: Role, out: Out, reason: TerritoryRetType): void {
  const { viewing, carts, bought, power } = estate(role);
  const who = directory(role);
  // For other reasons the slot list stays empty, and the message carries just the role's numbers.
  const hasSlots = [TerritoryRetType.info, TerritoryRetType.fetch_item, TerritoryRetType.refresh_item].includes(reason);
  const itemList = (hasSlots ? landOf(role, viewing) : []).map((slot, index) => ({
    index,
    seq: slot.seq,
    pos: posAt(slot, role.now),
    endTime: endOf(slot),
    defenderNum: slot.defender.carts,
    attackerNum: slot.attacker.carts,
    defenderEfficiency: slot.defender.rate,
    attackerEfficiency: slot.attacker.rate,
    attackerInfo: who(slot.attackerId),
  }));
  // `botNum` counts the carts owned, `botRunNum` those of them that are out at some slot.
  const own = { botNum: carts, botRunNum: cartsOut(role), botBuyCount: bought, rewardCount: power };
  out.push(PB_SCTerritoryInfo.create({ reason, roleInfo: who(viewing), territoryLevel: 1, itemList, ...own }));
}

/**
 * Lists the slots where the role has carts, on its own land as defender and elsewhere as attacker.
 */
export function tellJobs(role: Role, out: Out): void {
  const who = directory(role);
  const botList = jobsOf(role).map(({ owner, index, slot }) => ({
    itemSeq: slot.seq,
    itemIndex: index,
    defenderInfo: who(owner),
    attackerInfo: who(slot.attackerId),
    defenderNum: slot.defender.carts,
    attackerNum: slot.attacker.carts,
    isAttack: owner !== role.id,
    endTime: endOf(slot),
  }));
  out.push(PB_SCTerritoryBotInfo.create({ botList }));
}

export function tellNeighbours(role: Role, out: Out): void {
  const { neighbours, enemies, neighbourTime } = estate(role);
  const who = directory(role);
  // For each slot just the resource's row number is sent, 0 for an empty one.
  const entry = (id: number) => ({ roleInfo: who(id), itemSeq: landOf(role, id).map(({ seq }) => seq) });
  // A raider drawn from the neighbours joins the enemies without leaving the neighbours, so it is
  // left out here to avoid showing it twice.
  const neighbourList = neighbours.filter((id) => !enemies.includes(id)).map(entry);
  out.push(PB_SCTerritoryNeighbourInfo.create({ neighbourList, enemyList: enemies.map(entry), neighbourTime }));
}

export function tellRecords(role: Role, out: Out): void {
  // If an id is not found, the name is decoded from undefined, which yields an empty text.
  const who = directory(role);
  const reportList = estate(role).records.map(({ kind, time, who: id, goods }) => {
    // Only an invented player's name goes into the markup.
    const name = id === role.id ? '' : new TextDecoder().decode(who(id)?.name ?? undefined);
    // The first value filled in is the item's name with its number, ending in "x3" for three
    // pieces.
    const text = words(RECORDS[kind].text, `${words(tables.itemName(goods.item_id))} x${goods.num}`, name);
    return { reportSub: utf8(words(RECORDS[kind].title)), reportText: utf8(text), reportTime: time, roleInfo: who(id) };
  });
  out.push(PB_SCTerritoryReportInfo.create({ reportList }));
}
