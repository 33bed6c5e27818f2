/*
 * Runs the home defence, an activity battle in which the rounds survived count as days. Days add
 * up over the period, pay gold, open the reward rows and rank the player, while fights are counted
 * per day and limit entry. Settling and claiming both send the new state before they give
 * anything.
 */
import { PB_SCRaBackYardInfo } from '#proto';
import { Barrier_info } from '../../config/Barrier_info';
import { ItemId } from '../../config/ids';
import { item } from '../../config/row';
import { defenceWaves } from '../../config/wave/defence';
import { ACTIVITY_TYPE } from '../../src/core/enums/Activity';
import { SceneType } from '../../src/core/enums/Battle';
import { ClaimOp } from '../../src/core/enums/EventOps';
import { RANK_TYPE } from '../../src/core/enums/Rank';
import { Mod } from '../../src/core/mod/Mod';
import { claimFlag } from '../role/claims';
import type { Battle, Feature, Step } from '../role/Feature';
import { gain, Reason } from '../role/gain';
import { isUnlocked } from '../role/mainline';
import { Out } from '../role/Out';
import { periodOf, periodPart } from '../role/periods';
import { Notice, refuse } from '../role/refuse';
import { dailyPart, Role } from '../role/Role';
import { constants } from '../role/tables';
import { gathered } from './combat/rivals';

const TYPE = ACTIVITY_TYPE.DefenseHome;
const RULES = constants(Barrier_info.backyard_info);
const ROWS = Barrier_info.backyard_item_info;
/** Each round of a battle is a day. */
const MOST_DAYS = Math.max(...defenceWaves(RULES.barrier_id).round.map((row) => row.round_id));
const GOLD_PER_DAY = 60;
/** What the keenest invented player holds out for in a day. */
const RIVAL_DAYS = 40;

/**
 * claim passes a row's seq as the place in claimed, so the seq numbers must run 0, 1, 2 in table
 * order.
 */
const defence = periodPart('homeDefence', TYPE, () => ({ days: 0, claimed: ROWS.map(() => false) }));
const today = dailyPart('homeDefenceToday', () => ({ fights: 0 }));

const tell: Step = (role, out) => {
  const { days, claimed } = defence(role);
  out.push(PB_SCRaBackYardInfo.create({ fightCount: today(role).fights, passDay: days, rewardFlag: claimed }));
};

const battle: Battle = {
  energy: 0,
  isOpen: (role, stage) =>
    stage === RULES.barrier_id &&
    periodOf(role, TYPE) !== undefined &&
    isUnlocked(role, Mod.ActivityCombat.Defense) &&
    today(role).fights < RULES.daily_fight_times,
  // Can deal with a battle that is settled again: the fight is not counted twice, while days not
  // yet paid for are still added.
  settle(role, { rounds, paidRounds, again }, out) {
    // The cap applies before the paid rounds are taken off. With MOST_DAYS at 30, a report of 50
    // after 25 paid rounds gives 5 days and 300 gold. A report below the paid rounds gives 0, so
    // the total never shrinks.
    const days = Math.max(0, Math.min(rounds, MOST_DAYS) - paidRounds);
    if (!again) today(role).fights += 1;
    defence(role).days += days;
    tell(role, out);
    const items = days > 0 ? [item(ItemId.Gold, days * GOLD_PER_DAY)] : [];
    gain(role, out, items);
    return items;
  },
};

function claim(role: Role, out: Out, seq = -1): void {
  const state = defence(role);
  const row = ROWS.find((one) => one.seq === seq);
  if (!row) return refuse(out, Notice.NotReached);
  if (!claimFlag(out, state.claimed, seq, state.days >= row.day_num)) return;
  tell(role, out);
  gain(role, out, row.win, Reason.Common);
}

export const feature: Feature = {
  login: tell,
  newDay: tell,
  activities: { [TYPE]: { newPeriod: tell, operations: { [ClaimOp.Info]: tell, [ClaimOp.Claim]: claim } } },
  battles: { [SceneType.Defense]: battle },
  rankings: {
    // Real players rank by their own days. For an invented one, a keenness of 0.5 on the second
    // day gives 40 * 0.5 * 2 = 40.
    [RANK_TYPE.DefenseHome]: (one, role) => (one.role ? defence(one.role).days : gathered(one, role, TYPE, RIVAL_DAYS)),
  },
};
