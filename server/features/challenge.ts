/*
 * Keeps the daily challenge: a boss for each day, the best round against it, and three missions
 * with a reward each. A battle comes in through dailyBattle, which finds its day by the stage,
 * raises that day's record and pays gold for new rounds. The record comes from challenge, which
 * also moves it on to a new day, so the other functions get at it only that way. Mission rewards
 * are claimed by the player, except for yesterday's, which are given along with the battle.
 */
import { PB_DailyChallengeFetch, PB_DailyChallengeInfo } from '#proto';
import { Daily_Challenge } from '../../config/Daily_Challenge';
import { ItemId } from '../../config/ids';
import { item, type ItemNum } from '../../config/row';
import { challengeWaves } from '../../config/wave/modes';
import { ACTIVITY_TYPE } from '../../src/core/enums/Activity';
import { SceneType } from '../../src/core/enums/Battle';
import { type Feature, handle, type Result } from '../role/Feature';
import { gain, Reason } from '../role/gain';
import type { Out } from '../role/Out';
import { everyDays, ofTheDay } from '../role/periods';
import { Notice, refuse } from '../role/refuse';
import { dayStart, isSameStart, part, type Role } from '../role/Role';
import { unpack } from '../role/unpack';
import { BATTLE_ENERGY, BATTLE_GRACE } from '../settings';

/**
 * Counted from 1, like the table's columns. Progress of a slot is at slot - 1, but its claimed bit
 * is 1 << slot, so slots 1 and 3 claimed make 2 + 8 = 10.
 */
const SLOTS = [1, 2, 3] as const;
type Slot = (typeof SLOTS)[number];
/** Gold for each round beyond today's best. */
const ROUND_GOLD = 100;

const begin = (day: number) => ({
  /** Its start. */
  day,
  round: 0,
  /** Progress of the three missions. */
  progress: [0, 0, 0],
  /** Bit k: the reward of mission k is claimed. */
  claimed: 0,
});
type Day = ReturnType<typeof begin>;

/** The last day that the player has seen, and the one before, in which a battle may have begun. */
const days = part('dailyChallenge', ({ today }) => ({ ...begin(today), before: begin(0) }));

/**
 * Gives the record of today or of the day before, and first starts a new day if one has come. The
 * result is the saved state itself, so callers change it in place.
 */
function challenge(role: Role, today = role.today): Day {
  const state = days(role);
  if (!isSameStart(state.day, role.today)) {
    // The older day is dropped here; kept, each day would nest one more record inside the last.
    const { before: _, ...last } = state;
    Object.assign(state, begin(role.today), { before: last });
  }
  state.day = role.today;
  if (today === role.today) return state;
  // After a pause the kept record may be of a day longer ago, and its progress must not count for
  // this one.
  if (!isSameStart(state.before.day, today)) state.before = begin(today);
  return state.before;
}

/** Kind of mission → what a battle counts for it, and the column with what it takes. No boss asks for the third kind. */
const KINDS: Readonly<Record<number, { count(result: Result, hero: number): number; needs: 'pram1' | 1 }>> = {
  1: { count: ({ win }) => (win ? 1 : 0), needs: 1 },
  2: {
    count: ({ win, message }, hero) => (win && message.heroList.some(({ heroId }) => heroId === hero) ? 1 : 0),
    needs: 1,
  },
  4: { count: ({ message }) => message.compNum, needs: 'pram1' },
  5: { count: ({ rounds }) => rounds, needs: 'pram1' },
};

type Boss = (typeof Daily_Challenge.Challenge_Boss)[number];

/** Another boss each day, the same for everybody. */
const bossOf = (day: Pick<Role, 'today'>): Boss | undefined => ofTheDay(day, Daily_Challenge.Challenge_Boss);

/**
 * Without a boss the id is undefined, which matches no row, so the result is undefined as well.
 */
const missionOf = (
  boss: Boss | undefined,
  slot: Slot,
): (typeof Daily_Challenge.challenges_missions)[number] | undefined =>
  Daily_Challenge.challenges_missions.find((row) => row.mission_id === boss?.[`mission_id${slot}`]);

const info = (role: Role): PB_DailyChallengeInfo => {
  const { round, progress, claimed } = challenge(role);
  return PB_DailyChallengeInfo.create({
    bossSeq: bossOf(role)?.seq ?? 0,
    fetchFlag: claimed,
    missionProgress: progress,
    battleRound: round,
  });
};

/** The day to which a battle belongs: today, or yesterday for one that was begun before midnight. */
const dayOf = (role: Role, stage: number): number | undefined =>
  [role.today, dayStart(role.now - BATTLE_GRACE)].find((today) => bossOf({ today })?.barrier_id === stage);

/**
 * Counts a battle for its day and returns what it gave, for the battle report. A battle from
 * before midnight goes to yesterday's boss and record, not to today's.
 */
function dailyBattle(role: Role, told: Result, out: Out): ItemNum[] {
  const today = dayOf(role, told.stage) ?? role.today;
  const boss = bossOf({ today });
  const state = challenge(role, today);
  const rounds = Math.max(...challengeWaves(told.stage).round.map((row) => row.round_id));
  // The client reports the rounds, so they are held to the highest round that the stage has.
  const result = { ...told, rounds: Math.min(told.rounds, rounds) };
  // With a best of 12, a battle of 15 rounds pays 3 × 100 gold and one of 10 pays nothing. The
  // same battle reported again adds nothing either.
  const better = Math.max(0, result.rounds - state.round);
  state.round += better;
  const items = better > 0 ? [item(ItemId.Gold, better * ROUND_GOLD)] : [];
  for (const slot of SLOTS) {
    const mission = missionOf(boss, slot);
    const reached = (mission && KINDS[mission.mission_type]?.count(result, mission.pram1)) ?? 0;
    // The best single battle counts: merging 20 and then 30 times leaves 30, not 50.
    state.progress[slot - 1] = Math.max(state.progress[slot - 1] ?? 0, reached);
    // The screen shows only today's missions, so nobody could claim these any more.
    if (boss && today !== role.today && isDue(state, boss, slot)) items.push(...take(state, boss, slot));
  }
  out.push(info(role));
  // Unpacked once, so that the role gains the same things that the report lists.
  const rewards = unpack(role, items);
  gain(role, out, rewards);
  return rewards;
}

/**
 * True when the reward can be taken: not yet claimed, and the progress is enough. A kind that
 * KINDS lacks needs 1 but never gets beyond 0, so it is never due.
 */
function isDue({ progress, claimed }: Day, boss: Boss, slot: Slot): boolean {
  const mission = missionOf(boss, slot);
  if (!mission || claimed & (1 << slot)) return false;
  const needs = KINDS[mission.mission_type]?.needs ?? 1;
  return (progress[slot - 1] ?? 0) >= (needs === 1 ? 1 : mission[needs]);
}

/**
 * Marks the reward as claimed and hands back its items without giving them. The caller checks
 * isDue before and passes the items on to gain.
 */
function take(state: Day, boss: Boss, slot: Slot): readonly ItemNum[] {
  state.claimed |= 1 << slot;
  return boss[`win${slot}`];
}

function claim(role: Role, index: number, out: Out): void {
  const state = challenge(role);
  const slot = SLOTS.find((one) => one === index);
  const boss = bossOf(role);
  // An index outside 1 to 3 gets no answer.
  if (!slot || !boss) return;
  if (state.claimed & (1 << slot)) return refuse(out, Notice.Claimed);
  if (!isDue(state, boss, slot)) return refuse(out, Notice.NotReached);
  const rewards = take(state, boss, slot);
  // Built after take, so that the client sees the new claimed bit.
  out.push(info(role));
  gain(role, out, rewards, Reason.Common);
}

export const feature: Feature = {
  login: (role, out) => out.push(info(role)),
  // Building the message calls challenge, which moves the record on to the new day.
  newDay: (role, out) => out.push(info(role)),
  requests: [handle(PB_DailyChallengeFetch, (role, { missionIndex }, out) => claim(role, missionIndex, out))],
  activities: { [ACTIVITY_TYPE.EverydayChallenge]: { schedule: everyDays(1) } },
  battles: {
    [SceneType.DayChallenge]: {
      energy: BATTLE_ENERGY,
      // Asked before energy is paid, so a stage of neither day costs nothing.
      isOpen: (role, stage) => dayOf(role, stage) !== undefined,
      settle: dailyBattle,
    },
  },
};
