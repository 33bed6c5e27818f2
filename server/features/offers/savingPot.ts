/*
 * Runs a pot of diamonds that fills with won battles and is sold for money. Each MainWin deed adds
 * a share up to the pot's maximum, and the offer opens once the value reaches dia_buy. Delivery
 * moves the role to the next pot, and every change is followed by the pot's info.
 */
import { PB_SCMoneyBoxInfo } from '#proto';
import { Deed } from '../../../config/deeds';
import { ItemId } from '../../../config/ids';
import { piggy } from '../../../config/piggy';
import { item } from '../../../config/row';
import { RechargeType } from '../../../src/core/enums/Orders';
import type { Feature, Offer, Step } from '../../role/Feature';
import type { Out } from '../../role/Out';
import { part, type Role } from '../../role/Role';

/** So many won battles fill any pot. */
const WINS = 20;

const pot = part('savingPot', () => ({
  /** Which pot the player has come to. */
  seq: 0,
  /** Diamonds in it. */
  value: 0,
}));

const potInfo = (role: Role): PB_SCMoneyBoxInfo => PB_SCMoneyBoxInfo.create(pot(role));

function fillPot(role: Role, out: Out): void {
  const state = pot(role);
  const row = piggy.piggy.find(({ seq }) => seq === state.seq);
  // A full pot takes no more, and after the last pot there is no row, so wins then change nothing.
  if (!row || state.value >= row.dia_max) return;
  // Rounding up keeps the number of wins within WINS: a maximum of 50 gives 3 a win, so the 17th
  // win would make 51 and is cut to 50.
  state.value = Math.min(row.dia_max, state.value + Math.ceil(row.dia_max / WINS));
  out.push(potInfo(role));
}

/** What is in the pot, once that is enough; the next pot begins empty. */
function offer(role: Role, seq: number): Offer | undefined {
  const row = piggy.piggy.find((one) => one.seq === seq);
  const { value } = pot(role);
  if (!row || seq !== pot(role).seq || value < row.dia_buy) return undefined;
  const deliver: Step = (buyer, out) => {
    Object.assign(pot(buyer), { seq: seq + 1, value: 0 });
    out.push(potInfo(buyer));
  };
  return { price: row.price, items: [item(ItemId.Diamond, value)], deliver };
}

export const feature: Feature = {
  login: (role, out) => out.push(potInfo(role)),
  offers: { [RechargeType.BUY_TYPE_MONEY_BOX]: offer },
  commands: {
    mb(role, out, value = 0) {
      pot(role).value = Math.max(0, value);
      out.push(potInfo(role));
    },
  },
  // Fills the current pot just far enough to be bought. The row is taken by place here and by seq
  // elsewhere, so the two must agree.
  stock: (role) => (pot(role).value = piggy.piggy[pot(role).seq]?.dia_buy ?? 0),
  hears: { [Deed.MainWin]: fillPot },
};
