import type { Message } from '#proto';
import type { CavePassTable } from '../../config/cave_pass';
import type { TrackTable } from '../../config/passes';
import { type ItemNum, times } from '../../config/row';
import type { ACTIVITY_TYPE } from '../../src/core/enums/Activity';
import { PAIR_OPS, type PassOps, TRACK_OPS } from '../../src/core/enums/PassOps';
import {
  isClaimable,
  isReached,
  meterSteps,
  type PassStep,
  type PassTrackRow,
  periodAt,
} from '../../src/core/model/passTrack';
import { rowForSale, trackRows, trackSteps } from '../../src/core/model/passTrack';
import { pay } from './counts';
import type { Feature, Offer, Operation, Operations, Schedule, Step } from './Feature';
import { gain, type Reason } from './gain';
import type { Out } from './Out';
import { periodOf, periodPart } from './periods';
import { Notice, refuse } from './refuse';
import type { Role } from './Role';
import { constants } from './tables';

/** A line of a pass, as it is saved and as messages carry it. */
export interface Line {
  isActive: boolean;
  isFetch: boolean[];
}

/** A free line and so many paid ones, with nothing claimed. */
export const newLines = (paid: number): Line[] =>
  Array.from({ length: paid + 1 }, (_, line) => ({ isActive: line === 0, isFetch: [] }));

/** The rewards of one pass as they stand for one role. */
export class Claims {
  private readonly rows: PassTrackRow[];

  constructor(
    steps: readonly PassStep[],
    private readonly lines: Line[],
    progress: number,
  ) {
    this.rows = trackRows(steps, lines, progress);
  }

  /** Marks a reward as claimed and answers it; nothing when it was refused. */
  one(out: Out, line: number, seq: number): ItemNum[] | undefined {
    const row = this.rows.find(({ cfg }) => cfg.seq === seq);
    if (!row?.cfg.rewards[line]) return refuse(out, Notice.Impossible);
    if (row.isFetch[line]) return refuse(out, Notice.Claimed);
    if (!isReached(row)) return refuse(out, Notice.NotReached);
    return row.isActive[line] ? this.take(row, line) : refuse(out, Notice.NotOwned);
  }

  /** The same for all that can be claimed, which may be nothing. */
  all(): ItemNum[] {
    return this.rows.flatMap((row) =>
      this.lines.flatMap((_, line) => (isClaimable(row, line) ? this.take(row, line) : [])),
    );
  }

  private take({ cfg }: PassTrackRow, line: number): ItemNum[] {
    const { isFetch = [] } = this.lines[line] ?? {};
    // Without gaps, which neither a save nor a message can hold.
    while (isFetch.length < cfg.flag) isFetch.push(false);
    isFetch[cfg.flag] = true;
    return cfg.rewards.slice(line, line + 1);
  }
}

/** What tells one pass from another. */
export interface TrackRules {
  /** Of its part of the saved role. */
  name: string;
  /** Of its requests and its orders. The pass begins anew with each period of this activity. */
  type: ACTIVITY_TYPE;
  schedule?: Schedule;
  ops: PassOps;
  /** The table's `time_stamp` rows. */
  periods: readonly { time_seq: number; time_stamp: number }[];
  /** The rows of the period with this `time_seq`. */
  steps(period: number): readonly PassStep[];
  /** Of the paid lines, from line 1 on. */
  prices: readonly number[];
  levelPrice?: ItemNum | undefined;
  /** A box for every so much progress beyond the last row. */
  extra?: { box: ItemNum; every: number };
  reason: Reason;
  /** The pass's message. `extra` boxes can be claimed now. */
  info(state: { progress: number; list: Line[]; extra: number; period: number }): Message;
}

/** The rules that the table of a pass with two paid lines gives. */
export function trackTable({ round_pass_set, time_stamp, other }: TrackTable) {
  const { price1, price2, unlock_item } = constants(other);
  return {
    ops: TRACK_OPS,
    periods: time_stamp,
    steps: (period: number) => trackSteps(round_pass_set.filter(({ time_seq }) => time_seq === period)),
    prices: [price1, price2],
    levelPrice: unlock_item,
  };
}

/** The same for a pass with one paid line along a distance or a count, with a box for `every` so much beyond its end. */
export function meterTable({ pass_check_set, time_stamp, other }: CavePassTable, every: number) {
  const { pay_price, unlock_item, max_item } = constants(other);
  return {
    ops: PAIR_OPS,
    periods: time_stamp,
    steps: (period: number) => meterSteps(pass_check_set.filter(({ time_seq }) => time_seq === period)),
    prices: [pay_price],
    levelPrice: unlock_item,
    extra: { box: max_item, every },
  };
}

export interface RewardTrack {
  /** All but how the player gets on: a pass adds `hears`. */
  feature: Feature;
  /** Adds to the progress; it has the form of a listener. */
  advance(role: Role, out: Out, count: number): void;
  /** Moves on by so many rows; beyond the last one, by boxes. */
  skipRows(role: Role, out: Out, count: number): void;
  /** The offer of a paid line, until it is bought. */
  offer(role: Role, line: number): Offer | undefined;
  owns(role: Role, line: number): boolean;
}

/** A pass: rows of rewards along a track, on a free line and on lines that are bought. */
export function rewardTrack(rules: TrackRules): RewardTrack {
  const { type, ops, prices, levelPrice, extra, reason, schedule } = rules;
  const pass = periodPart(rules.name, type, () => ({ progress: 0, lines: newLines(prices.length), boxes: 0 }));
  const periodNow = (role: Role): number => periodAt(rules.periods, periodOf(role, type)?.start ?? 0);
  const stepsOf = (role: Role): readonly PassStep[] => rules.steps(periodNow(role));
  const claims = (role: Role): Claims => new Claims(stepsOf(role), pass(role).lines, pass(role).progress);

  function extraBoxes(role: Role): number {
    const beyond = pass(role).progress - (stepsOf(role).at(-1)?.level ?? Infinity);
    return extra && beyond > 0 ? Math.floor(beyond / extra.every) - pass(role).boxes : 0;
  }

  const tell: Step = (role, out) => {
    const { progress, lines } = pass(role);
    out.push(rules.info({ progress, list: lines, extra: extraBoxes(role), period: periodNow(role) }));
  };

  function give(role: Role, out: Out, rewards: readonly ItemNum[] | undefined): void {
    if (!rewards) return;
    tell(role, out);
    gain(role, out, rewards, reason);
  }

  function reach(role: Role, out: Out, progress: number): void {
    if (!periodOf(role, type) || progress <= pass(role).progress) return;
    pass(role).progress = progress;
    tell(role, out);
  }

  const buyLevel: Operation = (role, out) => {
    const rows = trackRows(stepsOf(role), [], pass(role).progress);
    const row = rowForSale(rows);
    if (!levelPrice) return refuse(out, Notice.Impossible);
    if (!row) return refuse(out, Notice.AtMost);
    if (pay(role, out, [levelPrice])) skipRows(role, out, rows.indexOf(row) + 1 - rows.filter(isReached).length);
  };

  const claimAll: Operation = (role, out) => {
    const rewards = claims(role).all();
    give(role, out, rewards.length > 0 ? rewards : refuse(out, Notice.NothingToClaim));
  };

  function skipRows(role: Role, out: Out, count: number): void {
    const { progress } = pass(role);
    const steps = stepsOf(role);
    const ahead = steps.filter(({ level }) => level > progress);
    const row = ahead.slice(0, count).at(-1)?.level ?? progress;
    const reached = row + Math.max(0, count - ahead.length) * (extra?.every ?? 0);
    // What lies beyond the last row is kept, but brings no other row or box.
    const beyond = ahead.length > 0 ? progress - (steps[steps.length - ahead.length - 1]?.level ?? 0) : 0;
    const next = ahead.find(({ level }) => level > reached)?.level ?? reached + (extra?.every ?? Infinity);
    reach(role, out, Math.min(reached + beyond, next - 1));
  }

  const claimExtra: Operation = (role, out) => {
    const count = extraBoxes(role);
    if (!extra || count <= 0) return refuse(out, Notice.NothingToClaim);
    pass(role).boxes += count;
    give(role, out, times([extra.box], count));
  };

  function offer(role: Role, line: number): Offer | undefined {
    const price = prices[line - 1];
    if (price === undefined || !periodOf(role, type) || owns(role, line)) return undefined;
    const deliver: Step = (buyer, out) => {
      Object.assign(pass(buyer).lines[line] ?? {}, { isActive: true });
      tell(buyer, out);
    };
    return { price, items: [], deliver };
  }

  const owns = (role: Role, line: number): boolean => pass(role).lines[line]?.isActive ?? false;

  const operations: Operations = {
    [ops.info]: tell,
    [ops.claim]: (role, out, line = 0, seq = 0) => give(role, out, claims(role).one(out, line, seq)),
    [ops.claimAll]: claimAll,
    [ops.buyLevel]: buyLevel,
    ...(ops.claimExtra !== undefined && { [ops.claimExtra]: claimExtra }),
  };

  return {
    feature: {
      login: tell,
      activities: { [type]: { ...(schedule && { schedule }), newPeriod: tell, operations } },
      offers: { [type]: offer },
    },
    advance: (role, out, count) => reach(role, out, pass(role).progress + count),
    skipRows,
    offer,
    owns,
  };
}
