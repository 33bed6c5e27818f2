import { HEROES, Quality } from './hero/roster';
import { ItemId } from './ids';
import { heroGene } from './item/gene';
import { type Pack, contents } from './packs';
import type { ItemNum } from './row';

/** A set of genes for one hero, offered when the player has raised it. */
export interface GeneOfferTable {
  gift: (Pack & { hero_id: number; item: ItemNum[]; res_id1: string; res_id2: number })[];
}

export const dna_targeted_gift: GeneOfferTable = {
  gift: HEROES.map(({ id, quality }) => ({
    hero_id: id,
    price: quality === Quality.Purple ? 300 : 180,
    discount: 500,
    item: contents([
      [heroGene(id, 1, 1), 1],
      [heroGene(id, 2, 1), 1],
      [ItemId.GeneMaterial, 200],
    ]),
    res_id1: 'gene_offer',
    res_id2: id,
  })),
};
