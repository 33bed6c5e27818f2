/*
 * Runs the planting activity: a sapling opens a random cell of the board, completed lines pay
 * extra, and a box is earned by enough plantings. Beside it stand task chains fed by deeds, and a
 * shop. One record per period holds the state of them all, and each successful operation ends by
 * sending it whole.
 */
import { PB_SCRaFarminginfo, PB_SCRaFarmingRet } from '#proto';
import { cultivate } from '../../../config/cultivate';
import { Deed } from '../../../config/deeds';
import { item, range } from '../../../config/row';
import { ACTIVITY_TYPE } from '../../../src/core/enums/Activity';
import { PlantingOp } from '../../../src/core/enums/EventOps';
import { Notice } from '../../../src/core/enums/Notice';
import { Mod } from '../../../src/core/mod/Mod';
import { pay } from '../../role/counts';
import { hearing } from '../../role/deeds';
import type { Feature } from '../../role/Feature';
import { gain, Reason } from '../../role/gain';
import { isUnlocked, onceOpen } from '../../role/mainline';
import type { Out } from '../../role/Out';
import { everyDays, opening, periodPart } from '../../role/periods';
import { refuse } from '../../role/refuse';
import type { Role } from '../../role/Role';
import { constants } from '../../role/tables';
import { add, exchange, countList, type Tally } from '../../role/tally';

const {
  days,
  cultivate_item_id: sapling,
  daily_saplings,
  resetting_times,
  progress_bar_times,
  bar_item,
} = constants(cultivate.other);
const CELLS = cultivate.cultivate;
/** The deed counts money in tenths, the table in hundredths. */
const CENTS = 10;

const garden = periodPart('planting', ACTIVITY_TYPE.Cultivate, () => ({
  done: {} as Tally,
  /** Chain → the steps that are claimed. */
  steps: {} as Tally,
  /** The open cells of the board that lies there now, and all that were opened. */
  open: [] as number[],
  planted: 0,
  hasBox: false,
  bought: {} as Tally,
}));

/**
 * A line's seq names its cells, as in 0|1|2, and the order in which they were opened does not
 * matter. Number is needed because open holds numbers, and includes would not match them with
 * text.
 */
const isComplete = (line: { seq: string }, open: readonly number[]): boolean =>
  line.seq.split('|').every((cell) => open.includes(Number(cell)));

function tell(role: Role, out: Out): void {
  const { done, steps, open, planted, hasBox, bought } = garden(role);
  // An entry's place in the list is the number of its chain, so a number without missions still
  // gets an entry, with its progress read under deed 0.
  const taskList = range(0, Math.max(...cultivate.mission.map(({ mission_type }) => mission_type))).map((chain) => {
    const deed = cultivate.mission.find(({ mission_type }) => mission_type === chain)?.deed ?? 0;
    return { taskSeq: steps[chain] ?? 0, taskTypeProgress: done[deed] ?? 0 };
  });
  out.push(
    PB_SCRaFarminginfo.create({
      cellCount: planted,
      cellCountIsFetch: hasBox,
      cellList: CELLS.map(({ seq }) => open.includes(seq)),
      lineRewardFlag: cultivate.cultivate_reward.map((line) => isComplete(line, open)),
      shopBuyCount: countList(bought),
      taskList,
    }),
  );
}

/**
 * steps tells how many steps of a chain are claimed, which is also the mis_seq of the next one:
 * after two claims the row with mis_seq 2 is due. The steps are thus taken in order, and the
 * deed's counter is not lowered between them.
 */
function claimStep(role: Role, out: Out, chain: number): void {
  const { done, steps } = garden(role);
  const step = cultivate.mission.find((row) => row.mission_type === chain && row.mis_seq === (steps[chain] ?? 0));
  if (!step) return refuse(out, Notice.NothingToClaim);
  if ((done[step.deed] ?? 0) < step.param1) return refuse(out, Notice.NotReached);
  add(steps, chain);
  gain(role, out, step.item, Reason.Common);
  tell(role, out);
}

/** A full board stays to be looked at until the next planting. */
function plant(role: Role, out: Out): void {
  const state = garden(role);
  // The limit covers all boards of the period: 9 cells and 2 resettings would allow 27 plantings.
  if (state.planted >= CELLS.length * (1 + resetting_times)) return refuse(out, Notice.AtMost);
  const before = state.open.length < CELLS.length ? state.open : [];
  // Open cells weigh 0 and closed ones 1, so the closed cells are equally likely. As a full board
  // has just been swapped for an empty one, there is a closed cell to pick.
  const cell = role.weighted(CELLS, ({ seq }) => Number(!before.includes(seq)));
  // The garden is still unchanged here, so a failed payment leaves it as it was.
  if (!cell || !pay(role, out, [item(sapling, 1)])) return;
  state.open = [...before, cell.seq];
  state.planted += 1;
  // Picks the lines that this very cell completed, perhaps several. Without the second test, older
  // lines would pay again with each planting.
  const lines = cultivate.cultivate_reward.filter((line) => isComplete(line, state.open) && !isComplete(line, before));
  // In one notice, and before the result: the client holds it back while the cell opens.
  gain(
    role,
    out,
    [cell, ...lines].flatMap((row) => row.item),
    Reason.Planting,
  );
  out.push(PB_SCRaFarmingRet.create({ param: [cell.seq] }));
  tell(role, out);
}

function buy(role: Role, out: Out, seq: number, count: number): void {
  const row = cultivate.shop.find((one) => one.seq === seq);
  exchange(
    role,
    out,
    garden(role).bought,
    row && { seq, limit: row.buy_num, price: row.money_item, items: row.reward_item },
    count,
  );
  // Sent whether or not the purchase went through.
  tell(role, out);
}

function openBox(role: Role, out: Out): void {
  const state = garden(role);
  if (state.hasBox) return refuse(out, Notice.Claimed);
  // planted runs on from board to board, so the total for the period counts and not the cells open
  // now.
  if (state.planted < progress_bar_times) return refuse(out, Notice.NotReached);
  state.hasBox = true;
  gain(role, out, bar_item, Reason.Common);
  tell(role, out);
}

export const feature: Feature = {
  login: tell,
  activities: {
    [ACTIVITY_TYPE.Cultivate]: {
      schedule: everyDays(days, opening(Mod.Cultivate.View)),
      newPeriod: tell,
      operations: onceOpen(Mod.Cultivate.View, {
        [PlantingOp.FetchTask]: claimStep,
        [PlantingOp.OpenCell]: plant,
        [PlantingOp.Buy]: buy,
        [PlantingOp.FetchBox]: openBox,
      }),
    },
  },
  hears: hearing(
    cultivate.mission.map(({ deed }) => deed),
    (deed, role, out, count) => {
      // The login deed is heard because a mission counts it; without such a mission in the table
      // no daily saplings would be given here. A locked garden gets none either, though its deeds
      // still count.
      if (deed === Deed.Login && isUnlocked(role, Mod.Cultivate.View)) gain(role, out, [item(sapling, daily_saplings)]);
      // A payment of 60 tenths is added as 600 hundredths; other deeds are added as they come.
      add(garden(role).done, deed, deed === Deed.Money ? count * CENTS : count);
      tell(role, out);
    },
  ),
};
