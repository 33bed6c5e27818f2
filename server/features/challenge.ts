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
import { dailyPart, type Role } from '../role/Role';
import { BATTLE_ENERGY } from '../settings';

const SLOTS = [1, 2, 3] as const;
/** Gold for each round beyond today's best. */
const ROUND_GOLD = 100;

const challenge = dailyPart('dailyChallenge', () => ({
  round: 0,
  /** Progress of the three missions. */
  progress: [0, 0, 0],
  /** Bit k: the reward of mission k is claimed. */
  claimed: 0,
}));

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
const bossOf = (role: Role): Boss | undefined => ofTheDay(role, Daily_Challenge.Challenge_Boss);

const missionOf = (
  boss: Boss | undefined,
  slot: 1 | 2 | 3,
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

const isToday = (role: Role, stage: number): boolean => bossOf(role)?.barrier_id === stage;

function dailyBattle(role: Role, told: Result, out: Out): ItemNum[] {
  const state = challenge(role);
  const rounds = Math.max(...challengeWaves(told.stage).round.map((row) => row.round_id));
  const result = { ...told, rounds: Math.min(told.rounds, rounds) };
  const better = Math.max(0, result.rounds - state.round);
  state.round += better;
  for (const slot of SLOTS) {
    const mission = missionOf(bossOf(role), slot);
    const reached = (mission && KINDS[mission.mission_type]?.count(result, mission.pram1)) ?? 0;
    state.progress[slot - 1] = Math.max(state.progress[slot - 1] ?? 0, reached);
  }
  out.push(info(role));
  const items = better > 0 ? [item(ItemId.Gold, better * ROUND_GOLD)] : [];
  gain(role, out, items);
  return items;
}

function claim(role: Role, slot: number, out: Out): void {
  const state = challenge(role);
  const known = SLOTS.find((one) => one === slot);
  const boss = bossOf(role);
  const mission = known && missionOf(boss, known);
  if (!known || !boss || !mission) return;
  if (state.claimed & (1 << known)) return refuse(out, Notice.Claimed);
  const needs = KINDS[mission.mission_type]?.needs ?? 1;
  if ((state.progress[known - 1] ?? 0) < (needs === 1 ? 1 : mission[needs])) return refuse(out, Notice.NotReached);
  state.claimed |= 1 << known;
  out.push(info(role));
  gain(role, out, boss[`win${known}`], Reason.Common);
}

export const feature: Feature = {
  login: (role, out) => out.push(info(role)),
  newDay: (role, out) => out.push(info(role)),
  requests: [handle(PB_DailyChallengeFetch, (role, { missionIndex }, out) => claim(role, missionIndex, out))],
  activities: { [ACTIVITY_TYPE.EverydayChallenge]: { schedule: everyDays(1) } },
  battles: { [SceneType.DayChallenge]: { energy: BATTLE_ENERGY, isOpen: isToday, settle: dailyBattle } },
};
