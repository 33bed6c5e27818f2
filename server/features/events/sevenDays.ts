/*
 * Runs a role's first-days event: quests laid out by day, and boxes that open on a count of
 * points. Progress comes in through `hears`, which adds deeds to the tally in `week`; `claim` and
 * `openBox` then test that progress and hand the reward to `claimReward` together with the list of
 * places already taken. Everything closes at `endOf`, counted from the role's creation. The client
 * gets the full state from `tell`, or just one day after a quest is claimed.
 */
import { type Fields, PB_SevenDayInfo, type PB_SevenDayNode, PB_SevenDayReq } from '#proto';
import { Deed } from '../../../config/deeds';
import { range } from '../../../config/row';
import { sevenday } from '../../../config/sevenday';
import { SEVEN_DAY_PARTIAL, SevenDayType } from '../../../src/core/enums/EventOps';
import { Notice } from '../../../src/core/enums/Notice';
import { countOf } from '../../role/counts';
import { hearing } from '../../role/deeds';
import { type Feature, operations } from '../../role/Feature';
import { passedStage } from '../../role/mainline';
import type { Out } from '../../role/Out';
import { daysBetween, daysLater } from '../../role/periods';
import { claimReward } from '../../role/quests';
import { refuse } from '../../role/refuse';
import { part, type Role } from '../../role/Role';
import { constants } from '../../role/tables';
import { add, type Tally } from '../../role/tally';

/** The event runs once, so there is one stage. */
const STAGE = 1;
const DAYS = constants(sevenday.other).day;
/**
 * Saved claims are places in this filtered list, so its order must hold: a row put in before
 * others would shift claims that roles already have.
 */
const QUESTS = sevenday.seven_day.filter(({ stage }) => stage === STAGE);
const BOXES = sevenday.seven_gift.filter(({ type }) => type === STAGE);

type Quest = (typeof QUESTS)[number];

/** `claimed` holds places in `QUESTS`, `boxes` places in `BOXES`. */
const week = part('sevenDays', () => ({ done: {} as Tally, claimed: [] as number[], boxes: [] as number[] }));

const endOf = (role: Role): number => daysLater(role.saved.createTime, DAYS);
/**
 * The day of creation is day 1: with 0 days between, this gives 1, and it stops growing at `DAYS`.
 */
const openDays = (role: Role): number => Math.min(DAYS, daysBetween(role.saved.createTime, role.now) + 1);

/**
 * Stage progress is read from the role itself, so stages passed earlier count too; other types
 * count only what `week` has tallied.
 */
const progressOf = (role: Role, { type }: Quest): number =>
  type === Deed.MainStage ? passedStage(role) : (week(role).done[type] ?? 0);

function dayOf(role: Role, dayId: number): Fields<PB_SevenDayNode> {
  const quests = QUESTS.filter(({ day }) => day === dayId);
  return {
    dayId,
    taskProgress: quests.map((quest) => progressOf(role, quest)),
    taskFetch: quests.map((quest) => week(role).claimed.includes(QUESTS.indexOf(quest))),
  };
}

function tell(role: Role, out: Out): void {
  out.push(
    PB_SevenDayInfo.create({
      taskList: range(1, openDays(role)).map((day) => dayOf(role, day)),
      stageRewardFlag: week(role).boxes.reduce((flags, box) => flags | (1 << box), 0),
      nowStage: STAGE,
      activityEndTime: endOf(role),
    }),
  );
}

function claim(role: Role, out: Out, day = 0, seq = 0): void {
  const quest = QUESTS.find((row) => row.day === day && row.seq === seq);
  if (role.now >= endOf(role)) return refuse(out, Notice.Over);
  // A quest of a later day is refused even if its progress is already there.
  if (!quest || day > openDays(role)) return refuse(out, Notice.NotOpen);
  const isReached = progressOf(role, quest) >= quest.pram1;
  const task = { seq: QUESTS.indexOf(quest), isReached, reward: [...quest.suc1, ...quest.suc2] };
  if (!claimReward(role, out, week(role).claimed, task)) return;
  // Only the day of the claimed quest is sent, marked as partial.
  out.push(PB_SevenDayInfo.create({ sendType: SEVEN_DAY_PARTIAL, taskList: [dayOf(role, day)] }));
}

/** The points are not spent: every box looks at all of them. */
function openBox(role: Role, out: Out, index = 0): void {
  const box = BOXES[index];
  if (role.now >= endOf(role)) return refuse(out, Notice.Over);
  if (!box) return refuse(out, Notice.Impossible);
  const isReached = countOf(role, box.stage_item) >= box.stage_need;
  // The box flags travel only in the full message, so a claimed box needs `tell`.
  if (claimReward(role, out, week(role).boxes, { seq: index, isReached, reward: box.stage })) tell(role, out);
}

export const feature: Feature = {
  login: tell,
  newDay: tell,
  requests: [
    operations(PB_SevenDayReq, ({ operType, operParam }) => [operType, ...operParam], {
      [SevenDayType.INFO]: tell,
      [SevenDayType.TASK]: claim,
      [SevenDayType.STAGE]: openBox,
    }),
  ],
  hears: hearing(
    QUESTS.map(({ type }) => type),
    (deed, role, out, count) => {
      // Deeds after the end leave the tally as it is and send nothing.
      if (role.now >= endOf(role)) return;
      add(week(role).done, deed, count);
      tell(role, out);
    },
  ),
};
