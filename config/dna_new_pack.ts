/*
 * Fixed data for two gene packs: the dearer one swaps purple genes for yellow and holds more
 * material and diamonds.
 */
import { ItemId } from './ids';
import { RandomGene } from './item/random_dna';
import { type Pack, contents } from './packs';
import type { ItemNum } from './row';

export interface GeneGiftTable {
  /**
   * Each seq equals the row's place, counted from 0.
   */
  dna_new_pack: (Pack & { seq: number; pack_gift: ItemNum[] })[];
}

export const dna_new_pack: GeneGiftTable = {
  dna_new_pack: [
    {
      seq: 0,
      price: 60,
      discount: 600,
      pack_gift: contents([
        [RandomGene.Purple, 2],
        [ItemId.GeneMaterial, 200],
        [ItemId.Diamond, 100],
      ]),
    },
    {
      seq: 1,
      price: 180,
      discount: 600,
      pack_gift: contents([
        [RandomGene.Yellow, 2],
        [ItemId.GeneMaterial, 500],
        [ItemId.Diamond, 300],
      ]),
    },
  ],
};
