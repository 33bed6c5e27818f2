/** What an advert after a battle adds to its gold and to its pass points, per 10000. */
export interface SettlementTable {
  other: { pram_gold: number; pram_pass: number }[];
}

export const settlement: SettlementTable = { other: [{ pram_gold: 10000, pram_pass: 5000 }] };
