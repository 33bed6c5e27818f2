import { PB_CSKnapsackReq, PB_SCKnapsackAllInfo } from '#proto';
import { times } from '../../config/row';
import { KNAPSACK_REQ_TYPE } from '../../src/core/model/BagEnum';
import { addCount, allCounts, countOf } from '../role/counts';
import { type Feature, operations, Turn } from '../role/Feature';
import { gain, Reason } from '../role/gain';
import type { Out } from '../role/Out';
import type { Role } from '../role/Role';
import { tables } from '../role/tables';
import { isChest } from '../role/unpack';

/** More chests than anybody opens at once. */
const MOST = 1000;

/** Opens chests. Bit k of `choice` stands for the k-th thing in them; each gives as many as its row says. */
function open(role: Role, out: Out, id = 0, count = 0, choice = 0): void {
  const chest = isChest(id) ? tables.box(id) : undefined;
  if (!chest?.gift || count < 1 || count > MOST || countOf(role, id) < count) return;
  // Not by shifts: they would start over after the 32nd thing.
  const chosen = chest.gift.filter((_, index) => Math.floor(choice / 2 ** index) % 2 === 1);
  if (chosen.length !== chest.rand_num) return;
  addCount(role, out, id, -count);
  gain(role, out, times(chosen, count), Reason.Common);
}

/** The most that a tester can ask for at once. */
const MOST_ADDED = 100_000;

export const feature: Feature = {
  turn: Turn.Bag,
  login: (role, out) => out.push(PB_SCKnapsackAllInfo.create({ itemList: allCounts(role) })),
  requests: [
    operations(PB_CSKnapsackReq, ({ reqType, param }) => [reqType, ...param], { [KNAPSACK_REQ_TYPE.USE]: open }),
  ],
  commands: {
    additem(role, out, id = 0, num = 0) {
      if (num > 0 && num <= MOST_ADDED && tables.isItem(id)) gain(role, out, [{ item_id: id, num }], Reason.Command);
    },
  },
};
