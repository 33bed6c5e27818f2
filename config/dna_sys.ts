/*
 * Derives the gene tables from the plants' entries and the gene list: set bonuses by hero, upgrade
 * costs by gene, and sale amounts by colour and level. Material costs grow with the square of the
 * level, gold only in step with it.
 */
import { PLANTS } from './entry/all';
import { HEROES } from './hero/roster';
import { ItemId } from './ids';
import { GENE_LEVELS, GENES, HERO_GENE } from './item/gene';
import { type ItemNum, item, range } from './row';
import { text } from './text';

export interface DnaTable {
  /** What a hero gains from two, four and five genes of its own. */
  dna_skill: {
    /** The hero. */
    dna_id: number;
    suit_name: string;
    res_id: number;
    /**
     * Entry ids from the plant's three gene entries, matched by position, so their order there
     * decides which bonus comes first.
     */
    skill_2: number;
    skill_4: number;
    skill_5: number;
  }[];
  /**
   * A gene at GENE_LEVELS has an empty up; colour 3 at level 2 costs 240 material and 6000 gold.
   */
  dna_all: {
    /** The gene's item. */
    id: number;
    /** 0: anybody's. */
    hero_id: number;
    /** The slot that it fits. */
    dna_type: number;
    /** Material first, then gold. */
    up: ItemNum[];
  }[];
  /**
   * Colour 3 at level 2 gives 8 * 3 * 3 = 72.
   */
  dna_sell: { color: number; level: number; sell_num: number }[];
  other: { dna_sell_id: number }[];
}

export const dna_sys: DnaTable = {
  dna_skill: PLANTS.map(({ hero, genes }) => {
    const owner = HEROES.find((one) => one.id === hero);
    return {
      dna_id: hero,
      suit_name: text(`dna_suit_${hero}`, `${owner?.sc ?? ''}之魂`, `Spirit of ${owner?.en ?? ''}`),
      res_id: hero,
      skill_2: genes[0][0],
      skill_4: genes[1][0],
      skill_5: genes[2][0],
    };
  }),
  dna_all: GENES.map(({ id, hero, slot, color, level }) => ({
    id,
    hero_id: hero,
    dna_type: slot,
    up:
      level < GENE_LEVELS
        ? [item(ItemId.GeneMaterial, 20 * color * level * level), item(ItemId.Gold, 1000 * color * level)]
        : [],
  })),
  dna_sell: range(1, HERO_GENE).flatMap((color) =>
    range(1, GENE_LEVELS).map((level) => ({ color, level, sell_num: 8 * color * (2 * level - 1) })),
  ),
  other: [{ dna_sell_id: ItemId.GeneMaterial }],
};
