import { Barrier_info } from '../../config/Barrier_info';
import { dna_sys } from '../../config/dna_sys';
import { hero } from '../../config/hero';
import { debris } from '../../config/item/debris';
import { fish } from '../../config/item/fish';
import { gene } from '../../config/item/gene';
import { gift } from '../../config/item/gift';
import { other } from '../../config/item/other';
import { random_dna } from '../../config/item/random_dna';
import { Player_level } from '../../config/Player_level';
import { item, type ItemNum } from '../../config/row';

/** The one row that holds the constants of a table. */
export function constants<T>(rows: readonly T[]): T {
  const [row] = rows;
  if (row === undefined) throw new Error('A table has lost its constants');
  return row;
}

/** The tables that most features need, and how a row is found. A feature imports its own table itself. */
export const tables = {
  player: constants(Player_level.other),
  levels: Player_level.level,
  stages: Barrier_info.Main_info,
  stageBoxes: Barrier_info.Main_item_info,
  heroes: hero.hero_jihuo,
  genes: Object.values(gene),

  hero: (id: number) => hero.hero_jihuo.find((row) => row.hero_id === id),
  isItem: (id: number) => [other, debris, gift, gene, random_dna, fish].some((table) => table[id] !== undefined),
  /** The id of an item's name among the texts. */
  itemName: (id: number) => (other[id] ?? debris[id] ?? gift[id])?.name ?? '',
  gene: (id: number) => gene[id],
  anyPiece: (id: number) => debris[id],
  anyGene: (id: number) => random_dna[id],
  box: (id: number) => gift[id],

  /** Gold and pieces for the next level; undefined at the last one. */
  heroUpCost(id: number, level: number): ItemNum[] | undefined {
    const row = hero.hero_att.find((one) => one.hero_id === id && one.hero_level === level);
    const max = tables.hero(id)?.level_max ?? 0;
    return row && level < max ? [...row.upgrade, ...row.upgrade2] : undefined;
  },
  /** A gene's row with its slot, from 1, and the price of its next form. */
  geneUse: (id: number) => dna_sys.dna_all.find((row) => row.id === id),
  /** What a gene leaves when it is taken apart. */
  geneWorth(id: number): ItemNum {
    const row = gene[id];
    const found = dna_sys.dna_sell.find(({ color, level }) => color === row?.color && level === row.item_level);
    return item(constants(dna_sys.other).dna_sell_id, found?.sell_num ?? 0);
  },
};
