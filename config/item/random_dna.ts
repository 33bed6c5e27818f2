/*
 * Builds the items that stand for a gene not yet rolled, one per colour.
 */
import { text } from '../text';
import { itemRow, type ItemTable, ItemType, keyed } from './row';

/** Genes that show what they are when they are unpacked. */
export const RandomGene = { Green: 36001, Blue: 36002, Purple: 36003, Yellow: 36004 } as const;

const ABOUT = text('item_about_random_gene', '打开后获得一个随机基因。', 'Becomes a gene when it is opened.');

/**
 * These rows have the item type of real genes but none of the extra fields of GeneRow, so
 * item_type alone does not tell the two apart.
 */
export const random_dna: ItemTable = keyed(
  [
    { id: RandomGene.Green, quality: 1, sc: '随机绿色基因', en: 'Any Green Gene' },
    { id: RandomGene.Blue, quality: 2, sc: '随机蓝色基因', en: 'Any Blue Gene' },
    { id: RandomGene.Purple, quality: 3, sc: '随机紫色基因', en: 'Any Purple Gene' },
    { id: RandomGene.Yellow, quality: 4, sc: '随机英雄基因', en: 'Any Hero Gene' },
  ].map(({ id, quality, sc, en }) => itemRow(id, quality, [sc, en], { description: ABOUT, item_type: ItemType.Gene })),
);
