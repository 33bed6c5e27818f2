import { PB_CSKnapsackReq, PB_SCKnapsackAllInfo } from '#proto';
import { addCount, allCounts, countOf } from './counts';
import { isChest } from './draws';
import { type Feature, handle } from './Feature';
import { gain, Reason } from './gain';
import type { Out } from './Out';
import type { Role } from './Role';
import { tables } from './tables';

const USE = 0;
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
  gain(
    role,
    out,
    chosen.map(({ item_id, num }) => ({ item_id, num: num * count })),
    Reason.Common,
  );
}

export const bag: Feature = {
  login: (role, out) => out.push(PB_SCKnapsackAllInfo.create({ itemList: allCounts(role) })),
  requests: [
    handle(PB_CSKnapsackReq, (role, { reqType, param }, out) => {
      if (reqType === USE) open(role, out, param[0], param[1], param[2]);
    }),
  ],
};
