import { type Fields, type PB_ItemData, PB_SCItemNotEnoughNotice, PB_SCKnapsackSingleInfo } from '#proto';
import { Deed } from '../../config/deeds';
import { ItemId } from '../../config/ids';
import type { ItemNum } from '../../config/row';
import { ENERGY_SECONDS, FIRST_ITEMS } from '../settings';
import { did } from './deeds';
import type { Out } from './Out';
import { roleChange } from './profile';
import { regrown } from './regrowth';
import { part, type Role } from './Role';
import { tables } from './tables';

const bag = part('bag', (role) => ({
  /** Item id → number held. What was used up stays with 0, since the client has to be told so. */
  counts: Object.fromEntries([
    [ItemId.Energy, energyMax()],
    ...FIRST_ITEMS.map(({ item_id, num }) => [item_id, num] as const),
  ]) as Record<number, number>,
  /** The stamina that comes back by itself is counted up to this moment. */
  energyAt: role.now,
}));

export function countOf(role: Role, item: number): number {
  return bag(role).counts[item] ?? 0;
}

export function allCounts(role: Role): Fields<PB_ItemData>[] {
  return Object.entries(bag(role).counts).map(([id, num]) => ({ itemId: Number(id), num }));
}

/** Changes how many of an item the player has, and tells the client. */
export function addCount(role: Role, out: Out, item: number, num: number): void {
  if (num === 0) return;
  const now = countOf(role, item) + num;
  if (!Number.isSafeInteger(now) || now < 0) throw new RangeError(`Item ${item} can't come to ${now}`);
  bag(role).counts[item] = now;
  out.push(PB_SCKnapsackSingleInfo.create({ item: { itemId: item, num: now } }));
  if (item === ItemId.Energy) out.push(roleChange(role, { energyUpTime: energyUpTime(role) }));
}

const SPENDING: Readonly<Record<number, Deed>> = {
  [ItemId.Diamond]: Deed.SpendDiamond,
  [ItemId.Energy]: Deed.SpendEnergy,
  [ItemId.Gold]: Deed.SpendGold,
};

/** Takes a price if the player has all of it; otherwise takes nothing and says what is lacking. */
export function pay(role: Role, out: Out, price: readonly ItemNum[]): boolean {
  const sums = new Map<number, number>();
  for (const { item_id, num } of price) sums.set(item_id, (sums.get(item_id) ?? 0) + num);
  const lacking = [...sums].find(([item, num]) => countOf(role, item) < num);
  if (lacking) {
    out.refuse(PB_SCItemNotEnoughNotice.create({ itemId: lacking[0] }));
    return false;
  }
  for (const [item, num] of sums) addCount(role, out, item, -num);
  for (const [item, num] of sums) {
    did(role, out, Deed.Spend, num, item);
    if (SPENDING[item]) did(role, out, SPENDING[item], num);
  }
  return true;
}

const energyMax = (): number => tables.player.power_max;

/** Adds the stamina that has come back since the last request. */
export function recoverEnergy(role: Role, out: Out): void {
  const state = bag(role);
  const { come, since } = regrown(state.energyAt, role.now, ENERGY_SECONDS, energyMax() - countOf(role, ItemId.Energy));
  state.energyAt = since;
  addCount(role, out, ItemId.Energy, come);
}

/** When the next point of stamina comes; 0 when the store is full. */
export function energyUpTime(role: Role): number {
  return countOf(role, ItemId.Energy) >= energyMax() ? 0 : bag(role).energyAt + ENERGY_SECONDS;
}
