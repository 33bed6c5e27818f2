import { PB_SCGetItemNotice, PB_SCRoleExpChange, PB_SCRoleLevelChange } from '#proto';
import { ItemId } from '../config/ids';
import type { ItemNum } from '../config/row';
import { addCount } from './counts';
import { addGene } from './genes';
import type { Out } from './Out';
import { profile } from './profile';
import type { Role } from './Role';
import { tables } from './tables';

/** Why the player is told of a gain; the client chooses how to show it by this. */
export enum Reason {
  Common = 0,
  WonBox = 40,
}

/** Draws what stands for something random: pieces of a colour become pieces of heroes, a random gene becomes one. */
export function concrete(role: Role, items: readonly ItemNum[]): ItemNum[] {
  const drawn = new Map<number, number>();
  const add = (id: number, num: number): unknown => drawn.set(id, (drawn.get(id) ?? 0) + num);
  for (const { item_id, num } of items) {
    const pool = tables.drawnFrom(item_id);
    if (!pool) {
      add(item_id, num);
      continue;
    }
    for (let left = num; left > 0; left -= pool.handful) {
      add(pool.items[role.whole(0, pool.items.length - 1)] ?? item_id, Math.min(left, pool.handful));
    }
  }
  return [...drawn].map(([item_id, num]) => ({ item_id, num }));
}

/**
 * Gives items. With a reason a popup shows them; without one they only arrive, for gains that another message or view
 * shows: a notice that opens no popup would hold back the one for a new level.
 */
export function gain(role: Role, out: Out, rewards: readonly ItemNum[], reason?: Reason): void {
  const items = concrete(role, rewards);
  for (const { item_id, num } of items) give(role, out, item_id, num);
  if (reason === undefined || items.length === 0) return;
  const itemList = items.map(({ item_id, num }) => ({ itemId: item_id, num }));
  // Last, since the popup looks for the newest genes in the bag.
  out.push(PB_SCGetItemNotice.create({ getType: reason, itemList }));
}

function give(role: Role, out: Out, item: number, num: number): void {
  if (item === ItemId.Exp) return addExp(role, out, num);
  if (tables.gene(item)) {
    for (let i = 0; i < num; i++) addGene(role, out, item);
    return;
  }
  addCount(role, out, item, num);
}

function addExp(role: Role, out: Out, exp: number): void {
  const state = profile(role);
  state.exp += exp;
  for (let need = expFor(state.level); state.exp >= need; need = expFor(state.level)) {
    state.exp -= need;
    const rewards = tables.levels.find((row) => row.level === state.level)?.up ?? [];
    state.level += 1;
    out.push(PB_SCRoleLevelChange.create({ level: state.level, exp: state.exp }));
    gain(role, out, rewards);
  }
  out.push(PB_SCRoleExpChange.create({ curExp: state.exp }));
}

/** Experience that the level asks for; the last one asks for more than there is. */
function expFor(level: number): number {
  const next = tables.levels.some((row) => row.level === level + 1);
  return (next && tables.levels.find((row) => row.level === level)?.level_up) || Infinity;
}
