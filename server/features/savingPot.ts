/*
 * Keeps a pot of diamonds that grows with each main-line win up to its row's limit, and sends it
 * at login and after each growth.
 */
import { PB_SCMoneyBoxInfo } from '#proto';
import { Deed } from '../../config/deeds';
import { piggy } from '../../config/piggy';
import type { Feature } from '../role/Feature';
import type { Out } from '../role/Out';
import { part, type Role } from '../role/Role';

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
  // A full pot, or one without a row, changes nothing and sends nothing.
  if (!row || state.value >= row.dia_max) return;
  // With a limit of 50 each win adds 3, and the 17th is cut from 51 to 50.
  state.value = Math.min(row.dia_max, state.value + Math.ceil(row.dia_max / WINS));
  out.push(potInfo(role));
}

export const feature: Feature = {
  login: (role, out) => out.push(potInfo(role)),
  hears: { [Deed.MainWin]: fillPot },
};
