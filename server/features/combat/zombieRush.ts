/*
 * Runs the zombie rush, an activity battle scored by kills. Settling adds the kills to a total for
 * the running period and pays gold; that total opens the boxes and ranks the player. Fights are
 * counted apart in a daily record, since they limit entry per day while the kills go on adding up.
 */
import { PB_SCZombieGoGoGoInfo } from '#proto';
import { Barrier_info } from '../../../config/Barrier_info';
import { ItemId } from '../../../config/ids';
import { item, range } from '../../../config/row';
import { ACTIVITY_TYPE } from '../../../src/core/enums/Activity';
import { SceneType } from '../../../src/core/enums/Battle';
import { ClaimOp } from '../../../src/core/enums/EventOps';
import { RANK_TYPE } from '../../../src/core/enums/Rank';
import { Mod } from '../../../src/core/mod/Mod';
import { claimFlag } from '../../role/claims';
import type { Battle, Feature, Step } from '../../role/Feature';
import { gain, Reason } from '../../role/gain';
import { isUnlocked } from '../../role/mainline';
import { Out } from '../../role/Out';
import { ofTheDay, periodOf, periodPart } from '../../role/periods';
import { Notice, refuse } from '../../role/refuse';
import { dailyPart, Role } from '../../role/Role';
import { constants } from '../../role/tables';
import { gathered } from './rivals';

const TYPE = ACTIVITY_TYPE.ZombieGoGoGo;
const RULES = constants(Barrier_info.rush_info);
const BOXES = Barrier_info.rush_item_info;
const RACES = range(1, 7);
/** A whole rush holds about half as many. */
const MOST_KILLS = 1000;
const GOLD_PER_KILL = 2;
/** What the keenest invented player beats in a day. */
const RIVAL_KILLS = 1400;

/**
 * One flag per box, by the box's position in BOXES and not by its seq.
 */
const rush = periodPart('zombieRush', TYPE, () => ({ kills: 0, claimed: BOXES.map(() => false) }));
const today = dailyPart('zombieRushToday', () => ({ fights: 0 }));

const tell: Step = (role, out) =>
  out.push(
    PB_SCZombieGoGoGoInfo.create({
      fightCount: [today(role).fights],
      killNum: rush(role).kills,
      killRewardIsFetch: rush(role).claimed,
      dailyWeakness: ofTheDay(role, RACES) ?? 0,
    }),
  );

const battle: Battle = {
  energy: 0,
  isOpen: (role, stage) =>
    stage === RULES.barrier_id &&
    periodOf(role, TYPE) !== undefined &&
    isUnlocked(role, Mod.ZombieGoGoGo.View) &&
    today(role).fights < RULES.daily_fight_times,
  // Victory plays no part: kills count either way, and a battle without any still uses up a fight.
  // A repeated settlement returns before anything is touched.
  settle(role, { message, again }, out) {
    if (again) return [];
    // The count comes from the battle's message, hence the cap: 300 kills pay 600 gold, while a
    // report of 1500 counts as 1000 and pays 2000.
    const kills = Math.min(message.killMonster, MOST_KILLS);
    today(role).fights += 1;
    rush(role).kills += kills;
    tell(role, out);
    const items = kills > 0 ? [item(ItemId.Gold, kills * GOLD_PER_KILL)] : [];
    gain(role, out, items);
    return items;
  },
};

function claim(role: Role, out: Out, seq = -1): void {
  const state = rush(role);
  // An unknown seq gives -1, and BOXES[-1] is undefined, so it ends in the refusal.
  const place = BOXES.findIndex((row) => row.seq === seq);
  const box = BOXES[place];
  if (!box) return refuse(out, Notice.NotReached);
  if (!claimFlag(out, state.claimed, place, state.kills >= box.kill_num)) return;
  tell(role, out);
  gain(role, out, box.win, Reason.Common);
}

export const feature: Feature = {
  login: tell,
  newDay: tell,
  activities: { [TYPE]: { newPeriod: tell, operations: { [ClaimOp.Info]: tell, [ClaimOp.Claim]: claim } } },
  battles: { [SceneType.RunRunRun]: battle },
  rankings: {
    // An entry with a role shows its own kills, the others an invented total. On the third day,
    // with a chance of 0.5 and stage 20, the keenness is 0.15 + 0.3 + 0.1 = 0.55, which gives
    // about 1400 * 0.55 * 3 = 2310.
    [RANK_TYPE.Zombie]: (one, role) => (one.role ? rush(one.role).kills : gathered(one, role, TYPE, RIVAL_KILLS)),
  },
};
