import { Deed } from '../../../config/deeds';
import { ItemId } from '../../../config/ids';
import { item, type ItemNum } from '../../../config/row';
import { settlement } from '../../../config/settlement';
import { Mod } from '../../../src/core/mod/Mod';
import { did } from '../../role/deeds';
import type { Result } from '../../role/Feature';
import { gain } from '../../role/gain';
import {
  furthest,
  hasBonus,
  hourlyReturns,
  isUnlocked,
  mainlineInfo,
  roundsOf,
  setBonus,
  stageOf,
} from '../../role/mainline';
import type { Out } from '../../role/Out';
import { roleChange } from '../../role/profile';
import type { Role } from '../../role/Role';
import { constants } from '../../role/tables';
import { unpack } from '../../role/unpack';

/** A stage fought to its end is worth the gold of so many hours at rest. */
const HOURS = 1.5;
/** Experience for a whole stage: the first win makes a level, and two or three do so later. */
const expOf = (stage: number): number => 70 + 25 * stage + 0.8 * stage ** 1.7;
/** Pieces for a win; on a loss, the share of the rounds. */
const PIECES = 6;
/** What improves genes, for a whole stage, once they are open. */
const materialOf = (stage: number): number => 0.75 * stage;
const PASS_POINTS = 30;
const FIRST_CLEAR: readonly ItemNum[] = [item(ItemId.Diamond, 20), item(ItemId.BluePiece, 5)];

/** A battle of the main line pays for each round, so a loss is never for nothing. */
export function mainBattle(role: Role, result: Result, out: Out): ItemNum[] {
  const held = stageOf(role, result.stage);
  if (!held) return [];
  const all = roundsOf(held.level);
  const rounds = Math.min(result.rounds, all);
  const isFirst = rounds === all && held.round < all;
  const share = Math.max(0, rounds - result.paidRounds) / all;

  const bonus = hasBonus(role) ? 1 + constants(settlement.other).pram_gold / 10000 : 1;
  const passBonus = hasBonus(role) ? 1 + constants(settlement.other).pram_pass / 10000 : 1;
  const { gold } = hourlyReturns(held.level);
  const earned = [
    item(ItemId.Gold, Math.floor(gold * HOURS * share * bonus)),
    item(ItemId.Exp, Math.floor(expOf(held.level) * share)),
    item(ItemId.GreenPiece, Math.floor(PIECES * share)),
    item(ItemId.GeneMaterial, isUnlocked(role, Mod.HeroInfo.Gene) ? Math.floor(materialOf(held.level) * share) : 0),
    ...(isFirst ? FIRST_CLEAR : []),
  ];
  const items = unpack(
    role,
    earned.filter(({ num }) => num > 0),
  );
  // It waits for a battle that pays.
  if (share > 0) setBonus(role, false);

  if (rounds > held.round) {
    held.round = rounds;
    const { level, round } = furthest(role);
    out.push(roleChange(role, { mainFbLevel: level, mainFbRound: round }));
  }
  out.push(mainlineInfo(role, held));
  gain(role, out, items);
  if (result.paidRounds === 0) did(role, out, Deed.MainBattle);
  if (rounds === all && result.paidRounds < all) did(role, out, Deed.MainWin);
  if (isFirst) did(role, out, Deed.MainStage, 1, held.level);
  did(role, out, Deed.PassPoints, Math.floor(PASS_POINTS * share * passBonus));
  return items;
}
