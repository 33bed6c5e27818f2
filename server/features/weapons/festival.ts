/*
 * Runs the weapon festival: players spin a wheel for tickets, open chests for the number of spins,
 * exchange items for goods, claim tasks and buy packs and gifts. Three states with different
 * lifetimes carry it: `festival` follows the week in the table, `packs` the day, and `tasks` the
 * Monday. Requests pass through `OPERATIONS`, purchases through `pack` and `gift`, and deeds done
 * elsewhere arrive through `hears`. After a change `tell` or `tellTasks` sends the whole state
 * concerned again.
 */
import { PB_CSHorcruxesReq, PB_SCHorcruxesInfo, PB_SCHorcruxesTask } from '#proto';
import { Deed } from '../../../config/deeds';
import { Horcruxes } from '../../../config/Horcruxes';
import { ItemId } from '../../../config/ids';
import { item } from '../../../config/row';
import { HorcruxesReqType } from '../../../src/core/enums/EventOps';
import { Notice } from '../../../src/core/enums/Notice';
import { RechargeType } from '../../../src/core/enums/Orders';
import { Mod } from '../../../src/core/mod/Mod';
import { begunBy } from '../../../src/core/util/begunBy';
import { addCount, pay } from '../../role/counts';
import { hearing } from '../../role/deeds';
import { type Feature, noted, type Offers, operations, type Step } from '../../role/Feature';
import { gain, gainDrawn, Reason } from '../../role/gain';
import { heroOf } from '../../role/heroes';
import { isUnlocked, onceOpen } from '../../role/mainline';
import type { Out } from '../../role/Out';
import { daysLater } from '../../role/periods';
import { claimTask, noTasks, taskLists } from '../../role/quests';
import { refuse } from '../../role/refuse';
import { dailyPart, DAY, renewedPart, type Role } from '../../role/Role';
import { constants } from '../../role/tables';
import { add, limitedPack, countList } from '../../role/tally';

const WEEK = 7 * DAY;
const TICKET = constants(Horcruxes.other).extract_item;

/** The week that runs. It follows the table and the clock, and is none of the activities that have a status. */
function weekOf(role: Role): { seq: number; time_stamp: number } {
  // If no week is found, seq and start are both 0, so the callers need no test for undefined.
  return begunBy(Horcruxes.timestamp, role.now) ?? { seq: 0, time_stamp: 0 };
}

/**
 * `getDay` gives 0 for Sunday, so adding 6 modulo 7 yields the days since Monday: Monday 1 gives
 * 0, Wednesday 3 gives 2, Sunday 0 gives 6. The weekday is that of the server's local time.
 */
const monday = (role: Role): number => daysLater(role.now, -((new Date(role.now * 1000).getDay() + 6) % 7));

/**
 * Tied to the start of the running week. A fresh state has `isTold` false, which makes `wakeUp`
 * announce it.
 */
const festival = renewedPart(
  'weaponFestival',
  (role) => weekOf(role).time_stamp,
  () => ({ drawCount: 0, chests: {} as Record<number, number>, gifts: [] as number[], isTold: false }),
);
const packs = dailyPart('weaponPacks', () => ({ bought: {} as Record<number, number> }));
/**
 * Tasks run from Monday to Monday, whatever day the festival's week begins on.
 */
const tasks = renewedPart('weaponTasks', monday, noTasks, DAY);

const isOpen = (role: Role): boolean => isUnlocked(role, Mod.HorcruxesActivity.View);

/** Each gift offer can be bought once a week. */
const giftsOnSale = (role: Role) => Horcruxes.horcruxes_gift.filter(({ seq }) => !festival(role).gifts.includes(seq));

function tell(role: Role, out: Out): void {
  const state = festival(role);
  const endTime = weekOf(role).time_stamp + WEEK;
  // Set on each telling, so that `wakeUp` does not repeat it for the same week.
  state.isTold = true;
  out.push(
    PB_SCHorcruxesInfo.create({
      drawCount: state.drawCount,
      drawTimesReward: countList(state.chests),
      giftList: giftsOnSale(role).map(({ seq }) => ({ seq, endTime })),
      shopBuyCount: countList(packs(role).bought),
    }),
  );
}

const tellTasks: Step = (role, out) => void out.push(PB_SCHorcruxesTask.create(taskLists(tasks(role))));

function tellAll(role: Role, out: Out): void {
  tell(role, out);
  tellTasks(role, out);
}

function spin(role: Role, out: Out, count = 0): void {
  // The count is checked before paying. The default of 0 and any number but 1 or 10 end here
  // without costing a ticket.
  if ((count !== 1 && count !== 10) || !pay(role, out, [item(TICKET, count)])) return;
  const { seq } = weekOf(role);
  // Each week has its own wheel, picked by the week's seq.
  const wheel = Horcruxes.horcruxes_extract.filter((row) => row.timestamp === seq);
  // Each spin draws from the full wheel, so the same prize can come up several times in ten. A
  // draw that finds no row adds nothing.
  const prizes = Array.from({ length: count }, () => role.weighted(wheel, ({ weight }) => weight)?.item ?? []);
  // A tenfold spin counts as ten towards the chests.
  festival(role).drawCount += count;
  tell(role, out);
  gainDrawn(role, out, prizes.flat(), Reason.WeaponTurn);
}

function openChest(role: Role, out: Out, seq = -1): void {
  const week = weekOf(role).seq;
  // Both the week and the seq must match; a chest of another week is refused as gone.
  const row = Horcruxes.extract_gift.find((one) => one.timestamp === week && one.seq === seq);
  const state = festival(role);
  if (!row) return refuse(out, Notice.Gone);
  if (state.chests[seq]) return refuse(out, Notice.Claimed);
  // Spins are a threshold and are not used up: a chest at 30 stays shut at 25, opens at 30, and
  // leaves the count as it is for the next one.
  if (state.drawCount < row.times) return refuse(out, Notice.NotReached);
  state.chests[seq] = 1;
  gain(role, out, row.item, Reason.Common);
  tell(role, out);
}

/** The fragments of a weapon are sold only to those who have its hero. */
function buy(role: Role, out: Out, seq = -1, count = 0): void {
  const row = Horcruxes.horcruxes_exchange.find((one) => one.seq === seq);
  // One piece is sold per request; the default count of 0 is refused as well.
  if (!row || count !== 1) return refuse(out, Notice.Impossible);
  // The hero is looked up through the first item of the row. Goods that are no weapon's fragments
  // match nothing here and are open to everybody.
  const weapon = Horcruxes.horcruxes_unlock.find((one) => one.zs_debris_id === row.item[0]?.item_id);
  if (weapon && !heroOf(role, weapon.hero_id)) return refuse(out, Notice.NotOwned);
  if (!pay(role, out, row.money)) return;
  gain(role, out, row.item, Reason.Common);
  tell(role, out);
}

function claim(role: Role, out: Out, seq = -1): void {
  const row = Horcruxes.horcruxes_mis.find((one) => one.seq === seq);
  if (!row) return refuse(out, Notice.Gone);
  // The task's row supplies the deed, target and reward, and `claimTask` judges them against the
  // progress. The list is sent again only if the claim succeeds.
  if (claimTask(role, out, tasks(role), { seq, deed: row.type, target: row.param, reward: row.item }))
    tellTasks(role, out);
}

/**
 * Undefined means not for sale. Just the packs of the running week are found, and the purchases
 * are counted per day in `packs`.
 */
const pack: Offers = (role, seq) => {
  const week = weekOf(role).seq;
  const row = Horcruxes.horcruxes_shop.find((one) => one.time_seq === week && one.seq === seq);
  return isOpen(role) ? limitedPack(role, row, (one) => packs(one).bought, tell) : undefined;
};

const gift: Offers = (role, seq) => {
  // A gift already bought this week is missing from `giftsOnSale`, so a second purchase finds no
  // row.
  const row = giftsOnSale(role).find((one) => one.seq === seq);
  if (!row || !isOpen(role)) return undefined;
  return {
    price: row.price,
    items: row.item,
    deliver(buyer, out) {
      // Noted before `tell`, which lists what is still on sale and so leaves this gift out.
      festival(buyer).gifts.push(seq);
      tell(buyer, out);
    },
  };
};

/**
 * `OpenWeapon` stands outside `onceOpen` and is merely noted; the others require the festival to
 * be unlocked.
 */
const OPERATIONS = {
  [HorcruxesReqType.OpenWeapon]: noted,
  ...onceOpen(Mod.HorcruxesActivity.View, {
    [HorcruxesReqType.Turn]: spin,
    [HorcruxesReqType.StageReward]: openChest,
    [HorcruxesReqType.Exchange]: buy,
    [HorcruxesReqType.TaskReward]: claim,
  }),
};

export const feature: Feature = {
  login: tellAll,
  newDay: tellAll,
  // A week begins at the same moment for everybody, which need not be midnight here.
  wakeUp: (role, out) => void (isOpen(role) && !festival(role).isTold && tell(role, out)),
  requests: [operations(PB_CSHorcruxesReq, ({ reqType, reqParam }) => [reqType, ...reqParam], OPERATIONS)],
  offers: {
    [RechargeType.BUY_TYPE_HORCRUXESACTIVITY_SHOP]: pack,
    [RechargeType.BUY_TYPE_HORCRUXESACTIVITY_GIFT]: gift,
  },
  stock: (role, out) => addCount(role, out, ItemId.WeaponChest, 2),
  hears: {
    ...hearing(
      Horcruxes.horcruxes_mis.map((row) => row.type),
      (deed, role, out, count) => {
        // Progress counts even while the festival is locked, so deeds done earlier in the same
        // task period are there once it opens. Only the telling waits for that.
        add(tasks(role).progress, deed, count);
        if (isOpen(role)) tellTasks(role, out);
      },
    ),
    // The client looks for tickets for its red dot only when it hears of the festival.
    [Deed.Gain]: (role, out, _count, itemId) => void (itemId === TICKET && isOpen(role) && tell(role, out)),
  },
};
