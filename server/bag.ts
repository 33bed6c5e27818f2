import { PB_CSKnapsackReq, PB_SCKnapsackAllInfo } from '#proto';
import type { ItemNum } from '../config/row';
import { addCount, allCounts, countOf } from './counts';
import { type Feature, handle } from './Feature';
import { gain, Reason } from './gain';
import type { Out } from './Out';
import type { Role } from './Role';
import { tables } from './tables';

const USE = 0;
/** More boxes than anybody opens at once. */
const MOST = 1000;

/** Opens boxes. With a choice, each box gives the chosen items only: bit k of `choice` stands for the k-th of them. */
function use(role: Role, out: Out, id = 0, count = 0, choice = 0): void {
  const box = tables.gift(id);
  if (!box || count < 1 || count > MOST || countOf(role, id) < count) return;
  const chosen = box.gift.filter((_, index) => (choice >> index) & 1);
  const wanted = tables.choices(id);
  if (chosen.length !== wanted) return;
  addCount(role, out, id, -count);
  const inside: readonly ItemNum[] = wanted > 0 ? chosen : box.gift;
  gain(
    role,
    out,
    inside.map(({ item_id, num }) => ({ item_id, num: num * count })),
    Reason.Common,
  );
}

export const bag: Feature = {
  login: (role, out) => out.push(PB_SCKnapsackAllInfo.create({ itemList: allCounts(role) })),
  requests: [
    handle(PB_CSKnapsackReq, (role, { reqType, param }, out) => {
      if (reqType === USE) use(role, out, param[0], param[1], param[2]);
    }),
  ],
};
