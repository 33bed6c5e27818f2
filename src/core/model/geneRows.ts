import { numbers } from '../../../config/row';
import type { StartTables } from '../config/StartTables';
import type { ItemRow } from './ItemData';

/** From this level on a hero wears genes. */
export const GENE_LEVEL = 7;
/** How many of its own genes a hero wears for each tier of its suit. */
export const SUIT_NEEDS = [2, 4, 5] as const;

/** A gene's row has a value for each attribute that it may roll. */
export const rolledValue = (row: ItemRow | undefined, type: number): number =>
  numbers(row?.fixed_att ?? '')[type - 1] ?? 0;

/** The skill of each tier. */
export const suitSkills = (row: StartTables['CfgDnaSys']['dna_skill'][number] | undefined): number[] =>
  row ? [row.skill_2, row.skill_4, row.skill_5] : [];
