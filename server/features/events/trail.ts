/*
 * Hands out one reward per block of a trail, where blocks open in order and ask for a number of
 * fought rounds. Rounds come in through `hears`, and `openCell` decides for all callers whether a
 * cell can be had. A cell is then taken free, for an advert or for money, and each way ends in
 * `pass`, which moves the role to the next block. The state is kept per period of the activity.
 */
import { PB_SCHouZhaiInfo } from '#proto';
import { Deed } from '../../../config/deeds';
import { type HouZaiTable, houzhai } from '../../../config/houzhai';
import { item, type ItemNum } from '../../../config/row';
import { ACTIVITY_TYPE } from '../../../src/core/enums/Activity';
import { ADVERT_CELL, TrailOp } from '../../../src/core/enums/EventOps';
import { Notice } from '../../../src/core/enums/Notice';
import { AdType } from '../../../src/core/enums/Role';
import { Mod } from '../../../src/core/mod/Mod';
import type { Advert, Feature } from '../../role/Feature';
import { gain, Reason } from '../../role/gain';
import { isUnlocked } from '../../role/mainline';
import type { Out } from '../../role/Out';
import { everyDays, opening, periodPart } from '../../role/periods';
import { refuse } from '../../role/refuse';
import type { Role } from '../../role/Role';
import { constants } from '../../role/tables';

type Cell = HouZaiTable['reward_set'][number];

const trail = periodPart('trail', ACTIVITY_TYPE.HouZai, () => ({ passBlock: 0, passRound: 0 }));

function tell(role: Role, out: Out): void {
  const { passBlock, passRound } = trail(role);
  out.push(PB_SCHouZhaiInfo.create({ passBlock, passRound }));
}

/** A cell of the next block, once its rounds are fought. */
function openCell(role: Role, seq: number): Cell | undefined {
  const { passBlock, passRound } = trail(role);
  const cell = houzhai.reward_set.find((row) => row.seq === seq);
  // With `passBlock` 2 only cells of block 3 are open, and one of level 10 needs `passRound` to be
  // at least 10. Once a block is passed, its other cells are closed for good within that state.
  const isOpen = isUnlocked(role, Mod.HouZai.View) && cell?.block_num === passBlock + 1 && passRound >= cell.level;
  return isOpen ? cell : undefined;
}

const rewardOf = ({ item_id, item_num }: Cell): ItemNum[] => [item(item_id, item_num)];

/** One cell passes its whole block. */
function pass(role: Role, out: Out): void {
  trail(role).passBlock += 1;
  tell(role, out);
}

/**
 * Builds a handler that gives only cells that `fits` accepts, so that a free request cannot take a
 * cell that asks for an advert or a price.
 */
const take =
  (fits: (cell: Cell) => boolean): Advert =>
  (role, out, seq) => {
    const cell = openCell(role, seq);
    if (!cell || !fits(cell)) return refuse(out, Notice.NotReached);
    // The cell is looked up before `pass` moves the block on; afterwards `openCell` would no
    // longer find it.
    gain(role, out, rewardOf(cell), Reason.Common);
    pass(role, out);
  };

const forAdvert = ({ item_type }: Cell): boolean => item_type === ADVERT_CELL;

export const feature: Feature = {
  login: tell,
  activities: {
    [ACTIVITY_TYPE.HouZai]: {
      schedule: everyDays(constants(houzhai.other).days, opening(Mod.HouZai.View)),
      newPeriod: tell,
      operations: { [TrailOp.Info]: tell, [TrailOp.Take]: take((cell) => !forAdvert(cell) && cell.price === 0) },
    },
  },
  adverts: { [AdType.act_hou_zai]: take(forAdvert) },
  offers: {
    [ACTIVITY_TYPE.HouZai](role, seq) {
      const cell = openCell(role, seq);
      // Cells without a price make no offer. `deliver` only passes the block, as the items are
      // named in the offer itself.
      return cell && cell.price > 0 ? { price: cell.price, items: rewardOf(cell), deliver: pass } : undefined;
    },
  },
  hears: {
    [Deed.Round](role, out, rounds) {
      // The rounds add up over the blocks: `pass` does not take any away.
      trail(role).passRound += rounds;
      tell(role, out);
    },
  },
};
