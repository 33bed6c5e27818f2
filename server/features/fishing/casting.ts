import { PB_SCItemNotEnoughNotice } from '#proto';
import { Deed } from '../../../config/deeds';
import { fish, type FishRow } from '../../../config/fish';
import { ItemId } from '../../../config/ids';
import { Tool } from '../../../config/item/species';
import { item } from '../../../config/row';
import { Notice } from '../../../src/core/enums/Notice';
import { Mod } from '../../../src/core/mod/Mod';
import { StateType } from '../../../src/features/fishing/FishConfig';
import { GetBoxInfoLengthSell, withBonus } from '../../../src/features/fishing/rules';
import { pay } from '../../role/counts';
import { did } from '../../role/deeds';
import type { Operation } from '../../role/Feature';
import { gain } from '../../role/gain';
import { isUnlocked } from '../../role/mainline';
import type { Out } from '../../role/Out';
import { refuse } from '../../role/refuse';
import type { Role } from '../../role/Role';
import { boxInfo, catchInfo, levelInfo, powerInfo, wholeInfo } from './messages';
import { type Catch, fisher, levelRow, NO_FISH, openIslands, skinRow, speciesAt, speciesRow, toolRow } from './state';

type Fish = FishRow<'fish_info'>;
type Bait = FishRow<'bait_info'>;

/** By quality: how often a species bites beside the others, and the experience that it brings. */
const BITES = [30, 14, 7, 3] as const;
const EXP = [10, 16, 28, 60] as const;
/** With the plainest tools: the chance that a fish is spooked, and for each step of quality that it breaks the line. */
const SPOOKS = 0.1;
const BREAKS = 0.05;
/** The longest fish is so many times the shortest. */
const SPREAD = 2;

/** What a tool does at its level and in its skin, as a part of 1. */
function bonus(role: Role, tool: Tool): number {
  const { level = 0, huanHuaId = 0 } = fisher(role).tools[tool - 1] ?? {};
  return ((toolRow(tool, level)?.pram ?? 0) + (skinRow(huanHuaId)?.parm ?? 0)) / 10000;
}

const lures = ({ bait_effect, parm1 }: Bait, one: Fish): boolean =>
  [undefined, one.type, one.fish_id, one.quality][bait_effect] === parm1;

/** A bait adds its chance, which the hook raises, to that of the fish that it lures. */
function whatBites(role: Role, island: number, bait: Bait): Fish | undefined {
  const all = speciesAt(island);
  const weightOf = (one: Fish): number => BITES[one.quality - 1] ?? 0;
  const lured = all.filter((one) => lures(bait, one));
  if (lured.length === 0 || lured.length === all.length) return role.weighted(all, weightOf);
  const total = (some: Fish[]): number => some.reduce((sum, one) => sum + weightOf(one), 0);
  const chance = total(lured) / total(all) + (bait.parm2 / 10000) * (1 + bonus(role, Tool.Hook));
  return role.weighted(role.world.chance() < chance ? lured : all.filter((one) => !lured.includes(one)), weightOf);
}

/** Most fish are small. A better rod casts farther, to where the larger ones are. */
function lengthOf(role: Role, one: Fish): number {
  const shortest = one.length1 / 1.2;
  const size = role.world.chance() ** (2.5 / (1 + 2 * bonus(role, Tool.Rod)));
  return Math.round((shortest * (1 + (SPREAD - 1) * size)) / 10) * 10;
}

function outcome(role: Role, one: Fish): StateType {
  if (role.world.chance() < SPOOKS * (1 - bonus(role, Tool.Float))) return StateType.escape;
  const breaks = BREAKS * one.quality * (1 - bonus(role, Tool.Line));
  return role.world.chance() < breaks ? StateType.off_line : StateType.succ;
}

function learn(role: Role, out: Out, exp: number): void {
  const state = fisher(role);
  const needed = (): number => levelRow(state.level)?.exp ?? 0;
  state.exp += exp;
  while (state.exp >= needed() && levelRow(state.level + 1)) {
    state.exp -= needed();
    state.level += 1;
  }
  state.exp = Math.min(state.exp, needed());
  out.push(levelInfo(role));
}

function tryCast(role: Role, out: Out, island: number, baitId: number): StateType | undefined {
  const state = fisher(role);
  const bait = fish.bait_info.find(({ bait_id }) => bait_id === baitId);
  if (!isUnlocked(role, Mod.Fish.View) || !openIslands(role).includes(island) || !bait)
    return refuse(out, Notice.NotOpen);
  // The answer names the catch that still waits, and the client offers it.
  if (state.pending.fishId > 0) return undefined;
  if (state.bread === 0) return void out.refuse(PB_SCItemNotEnoughNotice.create({ itemId: ItemId.Bread }));
  // Where nobody likes it, it stays on the hook.
  const isEaten = speciesAt(island).some((one) => lures(bait, one));
  if (isEaten && !pay(role, out, [item(bait.item_id, 1)])) return undefined;
  state.bread -= 1;
  const one = whatBites(role, island, bait);
  if (!one) return StateType.escape;
  const how = outcome(role, one);
  if (how !== StateType.succ) return how;
  state.pending = { fishId: one.fish_id, fishLen: lengthOf(role, one) };
  learn(role, out, EXP[one.quality - 1] ?? 0);
  did(role, out, Deed.Fish);
  return how;
}

/** Always answers with the catch, also when it refuses: the client's angler waits for that. */
export function cast(role: Role, out: Out, island: number, baitId: number): void {
  const how = tryCast(role, out, island, baitId);
  out.push(powerInfo(role));
  out.push(catchInfo(role, how));
}

export function sell(role: Role, out: Out, { fishId, fishLen }: Catch): void {
  const one = speciesRow(fishId);
  const level = levelRow(fisher(role).level);
  if (one)
    gain(
      role,
      out,
      GetBoxInfoLengthSell(one, fishLen).map(({ item_id, num }) => item(item_id, withBonus(num, level))),
    );
}

/**
 * One way to deal with the pending catch; `deal` is false when it has refused. Only now the catch counts for the handbook:
 * told earlier, automatic fishing would not know a new species when it lands.
 */
export const settling =
  (deal: (role: Role, out: Out, caught: Catch) => boolean): Operation =>
  (role, out) => {
    const state = fisher(role);
    const caught = state.pending;
    if (caught.fishId > 0 && deal(role, out, caught)) {
      const isLongest = caught.fishLen > (state.longest[caught.fishId] ?? 0);
      if (isLongest) state.longest[caught.fishId] = caught.fishLen;
      state.pending = { ...NO_FISH };
      // The client notes a record by itself only if it has seen the fish land.
      if (isLongest) out.push(wholeInfo(role));
    }
    out.push(catchInfo(role));
  };

/** The fish that was there is sold. */
export function box(role: Role, out: Out, { fishId, fishLen }: Catch): boolean {
  const { boxed } = fisher(role);
  const before = boxed[fishId] ?? 0;
  if (fishLen <= before) return false;
  if (before > 0) sell(role, out, { fishId, fishLen: before });
  boxed[fishId] = fishLen;
  out.push(boxInfo(role, fishId));
  return true;
}

export function sellBoxed(role: Role, out: Out, fishId: number): void {
  const { boxed } = fisher(role);
  const fishLen = boxed[fishId];
  if (!fishLen) return refuse(out, Notice.NotOpen);
  boxed[fishId] = 0;
  sell(role, out, { fishId, fishLen });
  out.push(boxInfo(role, fishId));
}
