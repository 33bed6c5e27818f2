import type { Price } from './chongzhireward_spid';
import { pieceOf } from './ids';

/** Seven days of hero pieces, with faster and stronger battles. */
export interface SupplyCardTable {
  supply_card: { speed: number; attack: number; attack_speed: number; att_skill: number; spe_skill: number }[];
  supply_card_pay: { price: Price; pay_item_num: number }[];
  hero: { seq: number; item_id: number; item_id_num: number }[];
}

export const supply_card: SupplyCardTable = {
  // The two entries say the same percentages.
  supply_card: [{ speed: 3, attack: 20, attack_speed: 10, att_skill: 459, spe_skill: 461 }],
  supply_card_pay: [{ price: 300, pay_item_num: 300 }],
  hero: [6, 7, 13, 11, 27, 18, 20, 34, 22, 35, 28, 29].map((hero, seq) => ({
    seq,
    item_id: pieceOf(hero),
    item_id_num: 5,
  })),
};
