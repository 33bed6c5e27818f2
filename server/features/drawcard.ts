/*
 * Runs the card draw: paid draws from the period's pool, tasks fed by the player's deeds, and
 * packs with a limit. The rows for pool, tasks and packs are picked by the start of the running
 * period. Task progress belongs to that period and pack purchases to the day, while the count
 * towards the guaranteed hero outlasts both.
 */
import { PB_SCRaPickUpInfo } from '#proto';
import { Deed } from '../../config/deeds';
import { Raffle } from '../../config/Raffle';
import { item, type ItemNum } from '../../config/row';
import { ACTIVITY_TYPE } from '../../src/core/enums/Activity';
import { DrawOp } from '../../src/core/enums/EventOps';
import { Notice } from '../../src/core/enums/Notice';
import { Mod } from '../../src/core/mod/Mod';
import { begunBy } from '../../src/core/util/begunBy';
import { pay } from '../role/counts';
import { did, hearing } from '../role/deeds';
import type { Feature, Step } from '../role/Feature';
import { gainDrawn, Reason } from '../role/gain';
import { isUnlocked, onceOpen } from '../role/mainline';
import type { Out } from '../role/Out';
import { daysBetween, everyDays, periodOf, periodPart } from '../role/periods';
import { claimTask, noTasks, taskLists } from '../role/quests';
import { refuse } from '../role/refuse';
import { dailyPart, part, type Role } from '../role/Role';
import { constants } from '../role/tables';
import { add, limitedPack, countList } from '../role/tally';

const TYPE = ACTIVITY_TYPE.DrawCard;
const DAYS = 7;
const rules = constants(Raffle.other);
/** By the number of draws. */
const PRICES: Readonly<Record<number, readonly ItemNum[] | undefined>> = {
  1: rules.extract_item2,
  10: rules.ten_extract_item2,
};

/** Draws since the last featured hero. They count on in the next period, so that nobody loses them. */
const luck = part('cardDraw', () => ({ drawCount: 0 }));
const tasks = periodPart('cardDrawTasks', TYPE, noTasks);
const packs = dailyPart('cardDrawPacks', () => ({ bought: {} as Record<number, number> }));

const startOf = (role: Role): number => periodOf(role, TYPE)?.start ?? 0;

/** The rows that count in the running period. */
function current<T extends { time_seq: number }>(role: Role, rows: readonly T[]): T[] {
  // The table entry is chosen by the period's start and not by the present moment, so the rows
  // stay the same throughout a period. If no entry fits, seq is undefined and the list comes out
  // empty.
  const start = startOf(role);
  const seq = begunBy(Raffle.timetemp, start)?.seq;
  return rows.filter((row) => row.time_seq === seq);
}

function tell(role: Role, out: Out): void {
  const giftBuyCount = countList(packs(role).bought);
  out.push(PB_SCRaPickUpInfo.create({ ...taskLists(tasks(role)), giftBuyCount, drawCount: luck(role).drawCount }));
}

/** A player who cannot see the draw yet is not told of every step. */
const tellIfOpen: Step = (role, out) => void (isUnlocked(role, Mod.DrawCard.View) && tell(role, out));

/**
 * Just 1 and 10 have a price; another count, or none, ends here before payment and without a
 * notice.
 */
function draw(role: Role, out: Out, count = 0): void {
  const price = PRICES[count];
  if (!price || !pay(role, out, price)) return;
  const pool = current(role, Raffle.Jackpot);
  const featured = pool.filter((row) => row.UP_or_not === 1);
  const state = luck(role);
  // The count runs on from card to card. With a guarantee of 50, a ten-draw that starts at 45
  // takes its fifth card from the featured rows alone, unless one came earlier. The count then
  // returns to 0, and the last five cards raise it again.
  const cards = Array.from({ length: count }, () => {
    state.drawCount += 1;
    const isDue = state.drawCount >= rules.guarantees_min_num;
    const row = role.weighted(isDue ? featured : pool, ({ rate }) => rate);
    if (!row) throw new Error('The card draw has no pool for this period');
    // A featured hero that came by chance resets the count just as a guaranteed one does.
    if (row.UP_or_not === 1) state.drawCount = 0;
    return item(row.itme_id, row.num);
  });
  tell(role, out);
  gainDrawn(role, out, cards, Reason.DrawCard);
  // A ten-draw is reported as one deed with a count of 10, not as ten deeds.
  did(role, out, Deed.Draw, count);
}

function claim(role: Role, out: Out, seq = -1): void {
  const row = current(role, Raffle.mission).find((one) => one.mis_seq === seq);
  if (!row) return refuse(out, Notice.Gone);
  // daysBetween is 0 on the first day, so a task of day 1 is open at once and a task of day 3 two
  // days later.
  if (row.day > daysBetween(startOf(role), role.now) + 1) return refuse(out, Notice.NotOpen);
  const task = { seq, deed: row.mis_type, target: row.param_1, reward: row.reward_item };
  if (claimTask(role, out, tasks(role), task)) tell(role, out);
}

export const feature: Feature = {
  login: tell,
  newDay: tell,
  activities: {
    [TYPE]: {
      schedule: everyDays(DAYS),
      newPeriod: tellIfOpen,
      operations: onceOpen(Mod.DrawCard.View, { [DrawOp.FetchTask]: claim, [DrawOp.Draw]: draw }),
    },
  },
  offers: {
    // While the draw is locked there is no offer, whatever the seq.
    [TYPE](role, seq) {
      const row = current(role, Raffle.pack).find((one) => one.seq === seq);
      return isUnlocked(role, Mod.DrawCard.View) ? limitedPack(role, row, (one) => packs(one).bought, tell) : undefined;
    },
  },
  hears: {
    ...hearing(
      Raffle.mission.map((row) => row.mis_type),
      (deed, role, out, count) => {
        // Progress is counted even while the draw is still hidden; just the message waits until it
        // is unlocked.
        add(tasks(role).progress, deed, count);
        tellIfOpen(role, out);
      },
    ),
    // The client counts its tickets for the red dot only when it hears of the draw.
    [Deed.Gain]: (role, out, _count, itemId) => void (itemId === PRICES[1]?.[0]?.item_id && tellIfOpen(role, out)),
  },
};
