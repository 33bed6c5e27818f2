/*
 * Handles the main line's requests, battles and adverts. A box claim or an energy purchase passes
 * its checks first, then changes the role's state, pushes the mainline info built from it, and
 * hands out the items last. Battles are settled by mainBattle. The two meet in the bonus flag: the
 * main_ad advert sets it here, and mainBattle reads it and clears it after a battle that pays.
 */
import { ItemId } from '../../../config/ids';
import { item } from '../../../config/row';
import { SceneType } from '../../../src/core/enums/Battle';
import { AdType } from '../../../src/core/enums/Role';
import { MainFBReqType } from '../../../src/features/mainline/MainFBConfig';
import { claimFlag } from '../../role/claims';
import { pay } from '../../role/counts';
import type { Feature, Step } from '../../role/Feature';
import { advertAward, gain, Reason } from '../../role/gain';
import { boxesOf, energyBuys, isOpen, mainlineInfo, mainlineOperations, setBonus, stageOf } from '../../role/mainline';
import type { Out } from '../../role/Out';
import { Notice, refuse } from '../../role/refuse';
import type { Role } from '../../role/Role';
import { tables } from '../../role/tables';
import { BATTLE_ENERGY } from '../../settings';
import { mainBattle } from './mainBattle';

/** The box of a round that the player has reached, once. */
function claimBox(role: Role, out: Out, seq = 0): void {
  const box = tables.stageBoxes.find((row) => row.seq === seq);
  const stage = box && stageOf(role, box.barrier_id);
  // The place of the box among the boxes of its stage is also the place of its flag in rewardFlag,
  // so the order of boxesOf must not change once flags are stored. Without a box the -1 is never
  // used, as the next line returns.
  const index = box ? boxesOf(box.barrier_id).indexOf(box) : -1;
  if (!box || !stage) return refuse(out, Notice.NotReached);
  // Reaching the round or any later one is enough: a box with round_num 5 opens at round 5 and
  // still at round 8.
  if (!claimFlag(out, stage.rewardFlag, index, stage.round >= box.round_num)) return;
  out.push(mainlineInfo(role, stage));
  gain(role, out, box.win, Reason.Common);
}

/** Each purchase of a day costs more than the one before. */
function buyEnergy(role: Role, out: Out): void {
  const { time, power_buy_item, power_buy_item_num, up, get_power_num } = tables.player;
  const bought = energyBuys(role);
  if (bought.count >= time) return refuse(out, Notice.NoneLeftToday);
  // With a base price of 10 and a rise of 5, the purchases of a day cost 10, 15 and 20. The count
  // goes up only after payment, so a player who cannot pay loses none of the day's purchases.
  if (!pay(role, out, [item(power_buy_item, power_buy_item_num + bought.count * up)])) return;
  bought.count += 1;
  out.push(mainlineInfo(role));
  gain(role, out, [item(ItemId.Energy, get_power_num)], Reason.Common);
}

const tell: Step = (role, out) => out.push(mainlineInfo(role));

export const feature: Feature = {
  login: tell,
  newDay: tell,
  requests: [
    mainlineOperations({
      [MainFBReqType.info]: tell,
      [MainFBReqType.fetch_box]: claimBox,
      [MainFBReqType.energy_buy]: buyEnergy,
    }),
  ],
  battles: { [SceneType.Main]: { energy: BATTLE_ENERGY, isOpen, settle: mainBattle } },
  adverts: {
    [AdType.energy_buy]: advertAward(AdType.energy_buy),
    [AdType.main_ad](role, out) {
      // A flag and not a counter: a second advert before the next paying battle adds nothing to
      // the bonus.
      setBonus(role, true);
      tell(role, out);
      advertAward(AdType.main_ad)(role, out);
    },
  },
};
