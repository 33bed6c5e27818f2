import { ItemId } from './ids';
import { RandomGene } from './item/random_dna';
import { type ItemNum, item } from './row';
import { text } from './text';

/** Tasks that lead into the genes. */
export interface DnaTaskTable {
  dna_mission: { seq: number; type: number; pram1: number; describe: string; suc: ItemNum[] }[];
}

/** What the tasks count. */
export enum GeneQuest {
  /** Genes gained, in all. */
  Collect = 1,
  /** Genes that the heroes wear at the same time. */
  Wear,
  Upgrade,
}

const { Collect, Wear, Upgrade } = GeneQuest;

const rows: readonly (readonly [type: GeneQuest, target: number, sc: string, en: string, reward: ItemNum])[] = [
  [Collect, 1, '获得{0}个基因', 'Find your first gene', item(RandomGene.Green, 1)],
  [Wear, 1, '装备{0}个基因', 'Equip a gene', item(RandomGene.Blue, 1)],
  [Wear, 3, '同时装备{0}个基因', 'Have {0} genes equipped', item(ItemId.GeneMaterial, 50)],
  [Upgrade, 1, '升级{0}次基因', 'Upgrade a gene', item(ItemId.GeneMaterial, 60)],
  [Collect, 20, '获得{0}个基因', 'Find {0} genes', item(ItemId.GeneCrystal, 5)],
  [Wear, 5, '同时装备{0}个基因', 'Have {0} genes equipped', item(RandomGene.Purple, 1)],
  [Upgrade, 10, '升级{0}次基因', 'Upgrade genes {0} times', item(ItemId.GeneCore, 3)],
  [Wear, 15, '同时装备{0}个基因', 'Have {0} genes equipped', item(RandomGene.Yellow, 2)],
];

export const dna_guide: DnaTaskTable = {
  dna_mission: rows.map(([type, pram1, sc, en, reward], seq) => ({
    seq,
    type,
    pram1,
    describe: text(`dna_guide_${seq}`, sc, en),
    suc: [reward],
  })),
};
