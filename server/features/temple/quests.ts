/*
 * Keeps the temple's quest progress and its two kinds of claims for one period of the activity.
 * Other temple code reports events through `advance`, which counts them by kind. Quests are
 * claimed against those counts, boxes against the amount of an item the role holds, and both go
 * through `claim`. The client gets the full state after each advance and each successful claim.
 */
import { PB_SCLostTempleMissionInfo } from '#proto';
import { lost_temple, TempleQuest } from '../../../config/lost_temple';
import { type ItemNum, range } from '../../../config/row';
import { ACTIVITY_TYPE } from '../../../src/core/enums/Activity';
import { countOf } from '../../role/counts';
import { Out } from '../../role/Out';
import { periodPart } from '../../role/periods';
import { claimReward } from '../../role/quests';
import { Role } from '../../role/Role';

const quests = periodPart('templeQuests', ACTIVITY_TYPE.LoseTemple, () => ({
  progress: {} as Partial<Record<number, number>>,
  claimed: [] as number[],
  opened: [] as number[],
}));

const KINDS = range(0, Math.max(...lost_temple.mission.map(({ type }) => type)));

/**
 * The claim flags follow the order of the table rows, while the stored lists hold seq numbers.
 */
export function tellQuests(role: Role, out: Out): void {
  const { progress, claimed, opened } = quests(role);
  out.push(
    PB_SCLostTempleMissionInfo.create({
      missionProgress: KINDS.map((kind) => progress[kind] ?? 0),
      missionFetch: lost_temple.mission.map(({ seq }) => claimed.includes(seq)),
      missionRewardFetchFlag: lost_temple.mission_reward.map(({ seq }) => opened.includes(seq)),
    }),
  );
}

/**
 * Progress is not capped at a quest's target, because several quests of one kind may read the same
 * count.
 */
export function advance(role: Role, out: Out, kind: TempleQuest, count = 1): void {
  const { progress } = quests(role);
  progress[kind] = (progress[kind] ?? 0) + count;
  tellQuests(role, out);
}

/**
 * A missing `reward` stands for "not reached", so callers need no refusal of their own for an
 * unknown seq or too little progress.
 */
function claim(role: Role, out: Out, taken: number[], seq: number, reward: readonly ItemNum[] | undefined): void {
  const task = { seq, isReached: reward !== undefined, reward: reward ?? [] };
  if (claimReward(role, out, taken, task)) tellQuests(role, out);
}

export function claimQuest(role: Role, out: Out, seq: number): void {
  const { progress, claimed } = quests(role);
  // The threshold is part of the search: with `pram1` 3 and progress 2 no row is found, and
  // `claim` gets no reward.
  const row = lost_temple.mission.find((one) => one.seq === seq && (progress[one.type] ?? 0) >= one.pram1);
  claim(role, out, claimed, seq, row?.suc);
}

/** The points are not spent: each box asks for more of them. */
export function claimBox(role: Role, out: Out, seq: number): void {
  // With boxes at 10 and 25 points, a role holding 25 can open both, in either order.
  const row = lost_temple.mission_reward.find(
    (one) => one.seq === seq && countOf(role, one.stage_item) >= one.stage_need,
  );
  claim(role, out, quests(role).opened, seq, row?.stage);
}
