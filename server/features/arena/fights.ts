/*
 * Finds an opponent, remembers the match in the role's arena state and settles its result. With
 * quick fights on, the result is drawn and settled within the match request; otherwise the match
 * waits until a battle reports who won. Both ways end in settle, which uses up the waiting match,
 * so the ticket, points and rewards are counted once.
 */
import { PB_SCArenaTargetInfo } from '#proto';
import { Deed } from '../../../config/deeds';
import { ItemId } from '../../../config/ids';
import { item, type ItemNum } from '../../../config/row';
import { Mod } from '../../../src/core/mod/Mod';
import { addCount, countOf, pay } from '../../role/counts';
import { did } from '../../role/deeds';
import type { Battle, Step } from '../../role/Feature';
import { gain, itemData } from '../../role/gain';
import { isUnlocked } from '../../role/mainline';
import { neighbourOf } from '../../role/neighbours';
import type { Out } from '../../role/Out';
import { Notice, refuse } from '../../role/refuse';
import type { Role } from '../../role/Role';
import { addPoints } from './ladder';
import { fightersOf, standing } from './lineUp';
import { findOpponent, winsQuickly } from './opponents';
import { seasonAt } from './season';
import { addReport, arena, tierRow } from './state';
import { rankOf, tellInfo, tellSkins } from './tell';

const hasTicket = (role: Role): boolean => countOf(role, ItemId.ArenaTicket) > 0;

/**
 * At rank 3 a win brings 24 pass items and 500 gold, a defeat 10 pass items and no gold.
 */
const prize = (won: boolean, rank: number): ItemNum[] =>
  won
    ? [item(ItemId.ArenaPassItem, 18 + 2 * rank), item(ItemId.Gold, 200 + 100 * rank)]
    : [item(ItemId.ArenaPassItem, 7 + rank)];

/** Finds an opponent. The ticket is taken with the result, so a match that is given up before its battle costs nothing. */
export const match: Step = (role, out) => {
  const state = arena(role);
  if (!isUnlocked(role, Mod.Arena.View) || !seasonAt(role.now)) return refuse(out, Notice.NotOpen);
  // Paying fails, and tells what is lacking.
  if (!hasTicket(role)) return void pay(role, out, [item(ItemId.ArenaTicket, 1)]);
  // A line-up can be empty although one was saved, because heroes lent by a past season no longer
  // stand in it.
  const opponent = standing(fightersOf(role)).length > 0 ? findOpponent(role) : undefined;
  if (!opponent) return refuse(out, Notice.Impossible);
  const { player, tier, side } = opponent;
  // Has to be stored before settle runs, which does nothing without it. A new match replaces one
  // still waiting.
  state.match = { other: player.id, tier };
  const isWin = state.isQuick && winsQuickly(role, opponent);
  // The new tier first: the result's view opens with the match, and shows both.
  const rewardList = state.isQuick ? itemData(settle(role, out, isWin)) : [];
  const quick = { isQuickFight: state.isQuick, isWin, rewardList };
  out.push(PB_SCArenaTargetInfo.create({ roleInfo: player.info, ...rankOf(tier), ...side, ...quick }));
};

/** A result counts for the match that waits, and only once. */
export const arenaBattle: Battle = {
  energy: 0,
  // The ticket is checked again here, as it may have been spent since the match was found.
  isOpen: (role) => arena(role).match !== null && hasTicket(role),
  settle: (role, { win }, out) => settle(role, out, win),
};

function settle(role: Role, out: Out, won: boolean): ItemNum[] {
  const state = arena(role);
  // A repeated result ends here, with no rewards.
  if (!state.match) return [];
  const { other, tier } = state.match;
  // Read before the points are added: points and prize go by the tier in which the fight took
  // place, even if it moves the player to another.
  const { rank, vic_points, def_points } = tierRow(state.tier);
  const time = role.now;
  // The same fight as the defender sees it: this role is the other one, and the outcome is
  // reversed.
  const attack = { other: role.id, tier: state.tier, time, attacked: false, won: !won };
  // Invented players have no role, so nobody receives their report.
  if (neighbourOf(role, other)?.role) role.world.change(other, (defender) => addReport(defender, attack));
  addReport(role, { other, tier, time, attacked: true, won });
  // Clearing the match is what makes a result count once. hasFought lets turnSeason pay a season
  // reward, and fights counts towards unlocking quick fights.
  Object.assign(state, { match: null, hasFought: true, fights: state.fights + 1 });
  addCount(role, out, ItemId.ArenaTicket, -1);
  // A defeat takes def_points away, which can cost a tier.
  addPoints(role, won ? vic_points : -def_points);
  tellInfo(role, out);
  // Told as well because addPoints may have lent a skin.
  tellSkins(role, out);
  const rewards = prize(won, rank);
  gain(role, out, rewards);
  did(role, out, Deed.ArenaFight);
  // A defeat is reported with a count of 0.
  did(role, out, Deed.ArenaWin, Number(won));
  return rewards;
}
