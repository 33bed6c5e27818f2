/*
 * Spends the cave's digging tools one stroke at a time. TOOLS pairs an item with the request it
 * allows, and its order is the order of use: drills, then bombs, then pickaxes. The target of a
 * stroke comes from nextCell, which reads the block list as it stands at that moment.
 */
import { ItemId } from '../../../config/ids';
import { AdType } from '../../../src/core/enums/Role';
import { Mod } from '../../../src/core/mod/Mod';
import { Item } from '../../../src/core/model/Item';
import { columnOf, MiningBlockType, MiningReqType, rowOf } from '../../../src/features/cave/mining/caveRules';
import { MiningCtrl } from '../../../src/features/cave/mining/MiningCtrl';
import { MiningData } from '../../../src/features/cave/mining/MiningData';
import type { Habit } from '../Habit';
import { isOpen } from '../Visit';

const TOOLS = [
  [ItemId.Drill, MiningReqType.Drill],
  [ItemId.Bomb, MiningReqType.Domb],
  [ItemId.Pickaxe, MiningReqType.Excvate],
] as const;

/** The place of a treasure that can be reached, or else of the deepest cell. */
function nextCell(): number {
  const data = MiningData.Inst();
  const blocks = data.GetBlockList();
  const lit = blocks.filter((block) => block.coldType !== MiningBlockType.None && !data.IsMask(block));
  // Blocks ranked above ShiKuai win wherever they lie; without one, the last uncovered block of
  // the list is taken.
  const chosen = lit.find(({ coldType }) => coldType > MiningBlockType.ShiKuai) ?? lit.at(-1);
  if (!chosen) throw new Error('Nothing in the cave can be dug');
  // The place is counted in the full list, since rowOf and columnOf turn it into a position in the
  // cave.
  return blocks.indexOf(chosen);
}

/** Digs until the tools are used up. */
export const cave: Habit = async (visit) => {
  if (!isOpen(Mod.Mining.View)) return;
  await visit.do(() => MiningCtrl.Inst().ReqInfo());
  await visit.advert(AdType.mining_excavate);
  await visit.repeat(
    () => TOOLS.find(([itemId]) => Item.GetNum(itemId) > 0),
    ([, stroke]) => MiningCtrl.Inst().SendReq(stroke, rowOf(nextCell()), columnOf(nextCell())),
  );
};
