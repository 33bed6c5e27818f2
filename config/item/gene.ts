import { LanguageEn } from '../../src/core/text/LanguageEn';
import { LanguageSC } from '../../src/core/text/LanguageSC';
import { HEROES } from '../hero/roster';
import type { HeroId } from '../ids';
import { list, range } from '../row';
import { text } from '../text';
import { type ItemRow, type ItemTable, ItemType, ShowType, keyed } from './row';

/** A gene: the wearer gains one of the five fixed values, by chance, and the unfixed one. */
export interface GeneRow extends ItemRow {
  item_level: number;
  fixed_att: string;
  unfixed_type: number;
  unfixed_att: number;
  /** What it becomes when it is improved; 0: it is at its best. */
  level_up_id: number;
}

export const GENE_LEVELS = 3;
/** A gene's colour when it belongs to one hero. */
export const HERO_GENE = 4;
const SLOTS = range(1, 5);
const COLOURS = range(1, 3);

/** Ids of the genes for everybody, and of those of one hero. */
export const commonGene = (slot: number, color: number, level: number): number =>
  20000 + slot * 100 + color * 10 + level;
export const heroGene = (hero: HeroId, slot: number, level: number): number => 30000 + hero * 100 + slot * 10 + level;

const SLOT_NAMES = LanguageSC.Hero.GeneSlots.map((sc, i) => [sc, LanguageEn.Hero.GeneSlots[i] ?? ''] as const);
const COLOUR_NAMES: readonly (readonly [sc: string, en: string])[] = [
  ['普通', 'Common'],
  ['稀有', 'Rare'],
  ['史诗', 'Epic'],
];

/** Attack as an amount; speed, damage, critical chance and critical damage in hundredths of a percent. */
const FIXED = [6, 120, 200, 100, 400] as const;

export interface GeneSource {
  id: number;
  hero: HeroId | 0;
  slot: number;
  color: number;
  level: number;
}

export const GENES: readonly GeneSource[] = [
  ...SLOTS.flatMap((slot) =>
    COLOURS.flatMap((color) =>
      range(1, GENE_LEVELS).map((level) => ({
        id: commonGene(slot, color, level),
        hero: 0 as const,
        slot,
        color,
        level,
      })),
    ),
  ),
  ...HEROES.flatMap((hero) =>
    SLOTS.flatMap((slot) =>
      range(1, GENE_LEVELS).map((level) => ({
        id: heroGene(hero.id, slot, level),
        hero: hero.id,
        slot,
        color: HERO_GENE,
        level,
      })),
    ),
  ),
];

const ABOUT = SLOT_NAMES.map(([sc, en], i) =>
  text(`item_about_gene_${i + 1}`, `装在${sc}基因位。`, `Fits the ${en.toLowerCase()} slot.`),
);

function nameOf({ hero, slot, color }: GeneSource): string {
  const [sc, en] = SLOT_NAMES[slot - 1] ?? ['', ''];
  const owner = HEROES.find((one) => one.id === hero);
  if (owner !== undefined) return text(`item_name_gene_${hero}`, `${owner.sc}基因`, `${owner.en} Gene`);
  const [colourSc, colourEn] = COLOUR_NAMES[color - 1] ?? ['', ''];
  return text(`item_name_gene_${color}_${slot}`, `${colourSc}${sc}基因`, `${colourEn} ${en} Gene`);
}

function row(gene: GeneSource): GeneRow {
  const { id, slot, color, level } = gene;
  const strength = color * (1 + 0.4 * (level - 1));
  return {
    id,
    name: nameOf(gene),
    description: ABOUT[slot - 1] ?? '',
    quality: color,
    color,
    icon_id: 50000 + slot,
    show_type: ShowType.Normal,
    item_type: ItemType.Gene,
    get_way: '',
    item_level: level,
    fixed_att: list(...FIXED.map((value) => Math.round(value * strength))),
    unfixed_type: slot,
    unfixed_att: Math.round((FIXED[slot - 1] ?? 0) * strength * 1.5),
    level_up_id: level < GENE_LEVELS ? id + 1 : 0,
  };
}

export const gene: ItemTable<GeneRow> = keyed(GENES.map(row));
