import { PB_SCGetItemNotice, PB_SCRoleExpChange, PB_SCRoleLevelChange } from '#proto';
import { ad_cfg } from '../../config/ad_cfg';
import { Deed } from '../../config/deeds';
import { ItemId } from '../../config/ids';
import type { ItemNum } from '../../config/row';
import type { AdType } from '../../src/core/enums/Role';
import { addCount } from './counts';
import { did } from './deeds';
import type { Step } from './Feature';
import { addGene } from './genes';
import type { Out } from './Out';
import { profile } from './profile';
import type { Role } from './Role';
import { tables } from './tables';
import { unpack } from './unpack';

/** Why the player is told of a gain; the client chooses how to show it by this. */
export enum Reason {
  Common = 0,
  /** A tester's command: shown not at all. */
  Command = 2,
  ShopBox = 12,
  DailyBuy = 14,
  BattlePass = 27,
  RoundPass = 34,
  WonBox = 40,
  ZombieRushPass = 56,
  DrawCard = 95,
  WeaponTurn = 96,
  Planting = 76,
  FishPass = 89,
  /** Shown on the cave's board. */
  Mining = 63,
  CavePass = 68,
}

/**
 * Gives items. With a reason a popup shows them; without one they only arrive, for gains that another message or view
 * shows: a notice that opens no popup would hold back the one for a new level.
 */
export function gain(role: Role, out: Out, rewards: readonly ItemNum[], reason?: Reason): void {
  const items = unpack(role, rewards);
  for (const { item_id, num } of items) give(role, out, item_id, num);
  if (reason !== undefined && items.length > 0) show(out, items, reason);
  for (const { item_id, num } of items) did(role, out, Deed.Gain, num, item_id);
}

/** Gives what some draws brought, and shows each draw by itself: equal items are not added up. */
export function gainDrawn(role: Role, out: Out, drawn: readonly ItemNum[], reason: Reason): void {
  gain(role, out, drawn);
  show(out, drawn, reason);
}

/** Items as messages name them. */
export const itemData = (items: readonly ItemNum[]): { itemId: number; num: number }[] =>
  items.map(({ item_id, num }) => ({ itemId: item_id, num }));

/** What an advert brings that only gives the items of its row. */
export const advertAward =
  (kind: AdType, reason = Reason.Common): Step =>
  (role, out) =>
    gain(role, out, ad_cfg.ad_type.find(({ seq }) => seq === kind)?.ad_award ?? [], reason);

function show(out: Out, items: readonly ItemNum[], reason: Reason): void {
  // Last, since the popup looks for the newest genes in the bag.
  out.push(PB_SCGetItemNotice.create({ getType: reason, itemList: itemData(items) }));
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
    did(role, out, Deed.RoleUp);
  }
  out.push(PB_SCRoleExpChange.create({ curExp: state.exp }));
}

/** Experience that the level asks for; the last one asks for more than there is. */
function expFor(level: number): number {
  const next = tables.levels.some((row) => row.level === level + 1);
  return (next && tables.levels.find((row) => row.level === level)?.level_up) || Infinity;
}
