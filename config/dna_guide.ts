import { ItemId } from './ids';
import { RandomGene } from './item/random_dna';
import { type ItemNum, item } from './row';
import { text } from './text';

/** Tasks that lead into the genes. */
export interface DnaTaskTable {
  dna_mission: { seq: number; type: number; pram1: number; describe: string; suc: ItemNum[] }[];
}

const rows: readonly (readonly [type: number, target: number, sc: string, en: string, reward: ItemNum])[] = [
  [1, 1, '打开基因界面', 'Look at your genes', item(RandomGene.Green, 1)],
  [2, 1, '装备{0}个基因', 'Equip a gene', item(RandomGene.Blue, 1)],
  [2, 3, '装备{0}个基因', 'Equip {0} genes', item(ItemId.GeneMaterial, 50)],
  [3, 1, '升级{0}次基因', 'Upgrade a gene', item(ItemId.GeneMaterial, 60)],
  [4, 5, '分解{0}个基因', 'Dismantle {0} genes', item(ItemId.GeneCrystal, 5)],
  [2, 5, '装备{0}个基因', 'Equip {0} genes', item(RandomGene.Purple, 1)],
  [3, 10, '升级{0}次基因', 'Upgrade genes {0} times', item(ItemId.GeneCore, 3)],
  [5, 1, '凑齐{0}套英雄基因', 'Complete {0} hero’s set', item(RandomGene.Yellow, 2)],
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
