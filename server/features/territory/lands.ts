import { ItemId } from '../../../config/ids';
import { item, type ItemNum } from '../../../config/row';
import { RECORDS, territory } from '../../../config/territory';
import { TERRITORY_SLOTS } from '../../../src/features/territory/TerritoryConfig';
import { gain } from '../../role/gain';
import { listOf, tableOf } from '../../role/grown';
import { inventedPlayers } from '../../role/neighbours';
import { Out } from '../../role/Out';
import { part, Role } from '../../role/Role';
import { constants } from '../../role/tables';
import { unpack } from '../../role/unpack';
import { emptySlot, endOf, freshSlot, goesHome, holdBack, isIdle, resourceOf, setCarts, type Slot } from './slot';

const NEIGHBOURS = 4;
const MOST_ENEMIES = 5;
const MOST_RECORDS = 30;
const HOUR = 3600;
/** Of the raids that a long absence would bring, only those of its last hours happen. */
const RAIDS_CAUGHT_UP = 12 * HOUR;
/** Between two raids. */
const MOST_PEACE = 5 * HOUR;

export interface Entry {
  kind: keyof typeof RECORDS;
  time: number;
  /** The other player; the role itself for its own harvest. */
  who: number;
  goods: ItemNum;
}

/** A role's territory, and its own copy of those of the invented players whom it has met. */
export const estate = part('territory', () => ({
  /** Owner → slots. Empty until the territory opens to the player. */
  lands: tableOf(() => listOf(() => emptySlot(0))),
  /** Whose slots the client shows. */
  viewing: 0,
  carts: 2,
  bought: 0,
  power: 0,
  neighbours: [] as number[],
  neighbourTime: 0,
  enemies: [] as number[],
  records: listOf<Entry>(() => ({ kind: 'harvest', time: 0, who: 0, goods: item(0, 0) })),
  /** In the bag already; the hub has yet to show it. */
  arrived: listOf(() => item(0, 0)),
  nextRaid: 0,
  /** Whom the player has robbed last; that one comes next. */
  avenger: 0,
}));

/** Some of a neighbour's resources are under way already, to the owner or to somebody else. */
function growOn(role: Role, owner: number, now: number): Slot {
  const slot = freshSlot(role, now);
  const roll = owner === role.id ? Infinity : role.whole(1, 10);
  const other = estate(role).neighbours.find((id) => id !== owner);
  if (roll <= 2) setCarts(slot, now, 'owner', 1);
  else if (roll === 3 && other) setCarts(slot, now, other, 1);
  return slot;
}

export function landOf(role: Role, owner: number): Slot[] {
  return (estate(role).lands[owner] ??= Array.from({ length: TERRITORY_SLOTS }, () => growOn(role, owner, role.now)));
}

export interface Job {
  owner: number;
  index: number;
  slot: Slot;
  carts: number;
}

/** The role's carts at a slot of this owner. */
export const cartsAt = (role: Role, owner: number, slot: Slot): number =>
  owner === role.id ? slot.defender.carts : slot.attackerId === role.id ? slot.attacker.carts : 0;

export const jobsOf = (role: Role): Job[] =>
  Object.entries(estate(role).lands)
    .flatMap(([id, land]) =>
      land.map((slot, index) => ({ owner: Number(id), index, slot, carts: cartsAt(role, Number(id), slot) })),
    )
    .filter(({ carts }) => carts > 0);

export const cartsOut = (role: Role): number => jobsOf(role).reduce((sum, { carts }) => sum + carts, 0);

/** Other neighbours than before. A land that nothing leads to any more is forgotten. */
export function findNeighbours(role: Role): void {
  const state = estate(role);
  const pool = inventedPlayers(role).filter(({ id }) => ![...state.neighbours, ...state.enemies].includes(id));
  state.neighbours = role.some(pool, NEIGHBOURS).map(({ id }) => id);
  const kept = [role.id, state.viewing, ...state.enemies, ...jobsOf(role).map(({ owner }) => owner)];
  state.lands = Object.fromEntries(Object.entries(state.lands).filter(([id]) => kept.includes(Number(id))));
}

export function settleIn(role: Role, out: Out): void {
  const state = estate(role);
  state.viewing = role.id;
  state.nextRaid = role.now + 2 * HOUR;
  landOf(role, role.id);
  findNeighbours(role);
  // The guide has the player buy a cart.
  gain(role, out, [item(ItemId.CartPart, territory.buy_monster[0]?.bug_price ?? 0), item(ItemId.TerritoryTicket, 2)]);
}

function note(role: Role, entry: Entry): void {
  const state = estate(role);
  state.records = [entry, ...state.records].sort((a, b) => b.time - a.time).slice(0, MOST_RECORDS);
}

/** A resource has reached an end of its track. */
function deliver(role: Role, out: Out, owner: number, slot: Slot): void {
  const state = estate(role);
  const row = resourceOf(slot);
  const isOwn = owner === role.id;
  if (!row || (!isOwn && slot.attackerId !== role.id)) return;
  const time = endOf(slot);
  const goods = item(row.item_id, row.item_num);
  const isWon = goesHome(slot) === isOwn;
  if (isOwn) note(role, { kind: isWon ? 'harvest' : 'robbed', who: isWon ? role.id : slot.attackerId, time, goods });
  else note(role, { kind: isWon ? 'loot' : 'repelled', who: owner, time, goods });
  if (!isWon) return;
  // Drawn once, so that the hub shows the very pieces that the bag has got.
  const drawn = unpack(role, [goods]);
  gain(role, out, drawn);
  state.arrived.push(...drawn);
  state.power = Math.min(constants(territory.other).max_num, state.power + row.item_level);
  if (isOwn) return;
  state.avenger = owner;
  state.nextRaid = Math.min(state.nextRaid, time + role.whole(HOUR / 6, HOUR / 2));
}

/** An invented player sends carts to a slot of the role's that nobody else attacks. */
function raid(role: Role, now: number): void {
  const state = estate(role);
  const raider = state.avenger || (role.weighted([...state.neighbours, ...state.enemies], () => 1) ?? 0);
  const slot = role.weighted(landOf(role, role.id), (one) =>
    one.seq === 0 || one.attacker.carts > 0 ? 0 : isIdle(one) ? 4 : 1,
  );
  state.avenger = 0;
  state.nextRaid = now + role.whole(2 * HOUR, MOST_PEACE);
  if (!slot || !raider) return;
  setCarts(slot, now, raider, role.whole(1, 2));
  state.enemies = [raider, ...state.enemies.filter((id) => id !== raider)].slice(0, MOST_ENEMIES);
}

/** Lets everything happen that is due by a time, in its order. */
export function catchUp(role: Role, out: Out, until: number): void {
  const state = estate(role);
  for (const slot of Object.values(state.lands).flat()) holdBack(slot, until);
  state.neighbourTime = Math.min(state.neighbourTime, until);
  state.nextRaid = Math.min(Math.max(state.nextRaid, until - RAIDS_CAUGHT_UP), until + MOST_PEACE);
  for (;;) {
    const now = Math.min(until, state.nextRaid);
    for (const [id, land] of Object.entries(state.lands))
      land.forEach((slot, index) => (land[index] = slotAt(role, out, Number(id), slot, now)));
    if (state.nextRaid > until) return;
    raid(role, now);
  }
}

function slotAt(role: Role, out: Out, owner: number, slot: Slot, now: number): Slot {
  const hasArrived = !isIdle(slot) && endOf(slot) <= now;
  if (hasArrived) deliver(role, out, owner, slot);
  const left = hasArrived ? emptySlot(endOf(slot)) : slot;
  return left.seq === 0 && left.since <= now ? growOn(role, owner, now) : left;
}
