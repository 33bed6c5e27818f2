import { HeroId } from '../ids';
import { list } from '../row';
import { text } from '../text';
import { BY_PLANT, effectName } from './effects';

/** The colour of an entry: how rare and how strong it is. */
export enum Color {
  Green = 1,
  Blue,
  Purple,
}
export const { Green, Blue, Purple } = Color;

/** One skill entry, as the battle reads it. */
export interface EntryRow {
  skill_id: number;
  skill_type: number;
  color: Color;
  /** Of what the garden itself can do; a hero's entry goes by the hero's name. */
  name: string;
  word: string;
  /** Entries that a side must own before this one is offered. */
  appear: string;
  pram1: number;
  pram2: number;
  pram3: number;
  pram4: number;
  hero_id: number;
  icon_num: string;
  icon_res_id: number;
  /** Other heroes, of whom one must fight beside it for the entry to do anything. */
  hero_link: string;
  /** Entries that leave this one nothing to do. */
  needless_with: string;
  /** How often a side can own it. */
  superposition: number;
  entry_source: number;
}

/** A row together with its English text. */
export interface Entry {
  row: EntryRow;
  en: string;
}

interface Options {
  kind?: number;
  times?: number;
  after?: number[];
  beside?: readonly HeroId[];
  needlessWith?: number[];
  /** The same entry with other numbers, under other ids: what a weapon turns it into. */
  later?: readonly (readonly [id: number, prams: readonly number[]])[];
}

/** id, colour, the text in Chinese and English, its numbers. */
export type EntrySource = readonly [
  id: number,
  color: Color,
  sc: string,
  en: string,
  prams?: readonly number[],
  options?: Options,
];

/** Who can stun zombies, at once or with an entry. */
export const STUNNERS: readonly HeroId[] = [
  HeroId.YuMiJiQiRen,
  HeroId.HuiXuanHua,
  HeroId.LianOuMaiKeFeng,
  HeroId.TieChuiLan,
  HeroId.WoGua,
  HeroId.LingJing,
];

const STARS = ['', 'II', 'III'];

export function makeEntry(source: EntrySource, hero = 0, icon_num?: string, prefix = { sc: '', en: '' }): Entry[] {
  const [id, color, sc, en, prams = [], options = {}] = source;
  const word = text(`entry_${id}`, prefix.sc + sc, prefix.en + en);
  const row = (skill_id: number, values: readonly number[], rank: number): EntryRow => ({
    skill_id,
    skill_type: options.kind ?? BY_PLANT,
    color: Math.min(Purple, color + (rank > 0 ? 1 : 0)),
    name: hero === 0 && options.kind !== undefined ? effectName(options.kind) : '',
    word,
    appear: options.after === undefined ? '' : list(...options.after),
    pram1: values[0] ?? 0,
    pram2: values[1] ?? 0,
    pram3: values[2] ?? 0,
    pram4: values[3] ?? 0,
    hero_id: hero,
    icon_num: rank > 0 ? (STARS[rank] ?? '') : (icon_num ?? ''),
    icon_res_id: id,
    hero_link: list(...(options.beside ?? [])),
    needless_with: list(...(options.needlessWith ?? [])),
    superposition: options.times ?? 1,
    entry_source: 0,
  });
  const entries = [{ row: row(id, prams, 0), en }];
  for (const [i, [laterId, values]] of (options.later ?? []).entries())
    entries.push({ row: row(laterId, values, i + 1), en });
  return entries;
}

/** All entries of one plant hero, and how it comes by them. */
export interface PlantSource {
  hero: number;
  /** The seven that come with the hero's levels, in this order. */
  own: readonly EntrySource[];
  /** Always among its offers. */
  hidden?: readonly EntrySource[];
  /** For two, four and five genes of its own. */
  genes: readonly [EntrySource, EntrySource, EntrySource];
}
