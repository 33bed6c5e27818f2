/*
 * Runs a fund whose rewards depend on the player's level, in two stages that each have their own
 * rows and lines. What is stored is the state of the lines; the level is read from the profile
 * whenever claims are made. Claims and purchases both change that state and then send it whole
 * through `tell`.
 */
import { PB_CSGrowthFundReq, PB_SCGrowthFundInfo } from '#proto';
import { grow_pass } from '../../../config/grow_pass';
import type { ItemNum } from '../../../config/row';
import { RechargeType } from '../../../src/core/enums/Orders';
import { GrowReqType } from '../../../src/core/enums/PassOps';
import { trackSteps } from '../../../src/core/model/passTrack';
import { bit } from '../../../src/core/util/bit';
import { type Feature, type Offer, operations, type Step } from '../../role/Feature';
import { gain, Reason } from '../../role/gain';
import type { Out } from '../../role/Out';
import { profile } from '../../role/profile';
import { Notice, refuse } from '../../role/refuse';
import { Claims, newLines } from '../../role/rewardTrack';
import { part, type Role } from '../../role/Role';
import { constants } from '../../role/tables';

const { price1, price2 } = constants(grow_pass.other);
const PRICES = [price1, price2];
/** The rows of each stage. A flag's place is its row's `seq`, which runs through both. */
const STAGES = [0, 1].map((stage) =>
  trackSteps(grow_pass.grow_pass_set.filter(({ type }) => type === stage)).map((step) => ({ ...step, flag: step.seq })),
);

const fund = part('growthFund', () => ({ stages: STAGES.map(() => newLines(PRICES.length)) }));

/**
 * Collects the places that hold true: [true, false, true] hands 0 and 2 to `bit.flag`.
 */
const bitsOf = (flags: readonly boolean[]): number => bit.flag(flags.flatMap((set, at) => (set ? [at] : [])));

const tell: Step = (role, out) => {
  const { stages } = fund(role);
  // Adding the stages' flags works as a union only while no `seq` occurs in both. A shared place
  // would be added twice and spill into the next bit.
  const claimed = (line: number): number => stages.reduce((sum, lines) => sum + bitsOf(lines[line]?.isFetch ?? []), 0);
  const activeFlag = bitsOf(stages.flat().map(({ isActive }) => isActive));
  out.push(PB_SCGrowthFundInfo.create({ activeFlag, fetchFlag: [0, 1, 2].map(claimed) }));
};

/**
 * A stage that does not exist yields empty steps and lines instead of an error.
 */
const claimsOf = (role: Role, stage: number): Claims =>
  new Claims(STAGES[stage] ?? [], fund(role).stages[stage] ?? [], profile(role).level);

function give(role: Role, out: Out, rewards: readonly ItemNum[] | undefined): void {
  // `undefined` stands for a refused claim, so neither state nor goods are sent.
  if (!rewards) return;
  tell(role, out);
  gain(role, out, rewards, Reason.Common);
}

function claim(role: Role, out: Out, line = 0, seq = 0): void {
  // An unknown `seq` gives stage -1, for which `claimsOf` finds no steps.
  const stage = STAGES.findIndex((steps) => steps.some((step) => step.seq === seq));
  give(role, out, claimsOf(role, stage).one(out, line, seq));
}

function claimAll(role: Role, out: Out): void {
  // One request gathers from both stages, so there is a single message and a single gain.
  const rewards = STAGES.flatMap((_, stage) => claimsOf(role, stage).all());
  give(role, out, rewards.length > 0 ? rewards : refuse(out, Notice.NothingToClaim));
}

function paidLine(role: Role, line: number, stage: number): Offer | undefined {
  const price = PRICES[line - 1];
  const held = fund(role).stages[stage]?.[line];
  if (price === undefined || !held || held.isActive) return undefined;
  return {
    price,
    items: [],
    deliver(_buyer, out) {
      // `held` is the line looked up when the offer was made; activating it is the whole delivery,
      // hence the empty `items`.
      held.isActive = true;
      tell(role, out);
    },
  };
}

export const feature: Feature = {
  login: tell,
  requests: [
    operations(PB_CSGrowthFundReq, ({ reqType, p1, p2 }) => [reqType, p1, p2], {
      [GrowReqType.GROW_REWARD]: claim,
      [GrowReqType.GROW_ONKEYREWARD]: claimAll,
    }),
  ],
  offers: { [RechargeType.BUY_TYPE_GROWTH_FUND]: paidLine },
};
