/*
 * Carries out the client's main-battle operations, chosen by number, and reports the state at
 * login and on a new day. An operation gets the role, the outgoing messages and the first
 * parameter sent, or 0 if there is none; an unknown number does nothing. Box claims and energy
 * purchases are settled here on state from the mainline module, and most others go straight to the
 * modules that own them.
 */
import { PB_MainFBOper, PB_SCBattleRevive } from '#proto';
import { ItemId } from '../config/ids';
import { item } from '../config/row';
import { pay } from './counts';
import { type Feature, handle } from './Feature';
import { gain, Reason } from './gain';
import { boxesOf, energyBuys, mainlineInfo, stageOf } from './mainline';
import type { Out } from './Out';
import { clearRecords, stageRanking } from './records';
import { buyQuick, claimIdle, idleInfo, lookAtIdle, lookAtQuick, quickInfo } from './returns';
import type { Role } from './Role';
import { REVIVE_HP, REVIVE_PRICE } from './settings';
import { tables } from './tables';

const OPERATIONS: Readonly<Record<number, (role: Role, out: Out, param: number) => void>> = {
  0: (role, out) => out.push(mainlineInfo(role)),
  1: claimBox,
  2: lookAtIdle,
  // Wrapped so that the client's parameter is not passed on.
  3: (role, out) => claimIdle(role, out),
  4: lookAtQuick,
  5: buyQuick,
  6: buyEnergy,
  7: (role, out) => {
    if (pay(role, out, [item(ItemId.Diamond, REVIVE_PRICE)]))
      out.push(PB_SCBattleRevive.create({ reviveHp: REVIVE_HP }));
  },
  8: clearRecords,
  9: stageRanking,
};

/** The box of a round that the player has reached, once. */
function claimBox(role: Role, out: Out, seq: number): void {
  const box = tables.stageBoxes.find((row) => row.seq === seq);
  const stage = box && stageOf(role, box.barrier_id);
  // `seq` finds the box in the whole table, but `rewardFlag` is laid out by position among the
  // stage's own boxes.
  const index = box ? boxesOf(box.barrier_id).indexOf(box) : -1;
  if (!box || !stage || stage.round < box.round_num || stage.rewardFlag[index]) return;
  stage.rewardFlag[index] = true;
  out.push(mainlineInfo(role, stage));
  gain(role, out, box.win, Reason.Common);
}

/** Each purchase of a day costs more than the one before. */
function buyEnergy(role: Role, out: Out): void {
  const { time, power_buy_item, power_buy_item_num, up, get_power_num } = tables.player;
  const bought = energyBuys(role);
  // With a base price of 50 and a step of 10, purchases cost 50, 60, 70. The limit is tested
  // before `pay`, so reaching it costs nothing.
  if (bought.count >= time || !pay(role, out, [item(power_buy_item, power_buy_item_num + bought.count * up)])) return;
  bought.count += 1;
  out.push(mainlineInfo(role));
  gain(role, out, [item(ItemId.Energy, get_power_num)], Reason.Common);
}

export const mainlineFeature: Feature = {
  login(role, out) {
    out.push(mainlineInfo(role));
    out.push(idleInfo(role));
    out.push(quickInfo(role));
  },
  // The purchase count is kept per day, so the client needs it anew.
  newDay(role, out) {
    out.push(mainlineInfo(role));
    out.push(quickInfo(role));
  },
  requests: [
    handle(PB_MainFBOper, (role, { operType, operParam }, out) => OPERATIONS[operType]?.(role, out, operParam[0] ?? 0)),
  ],
};
