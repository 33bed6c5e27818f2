/*
 * Turns a kind of zombie into the flat row that wave tables and screens read. The kind supplies
 * looks, speed, attack and resistances; the caller supplies the row's id, health and skill string,
 * so one kind can serve in many rows of different strength. Sentences pass through text under ids
 * made from the kind's id.
 */
import { MonsterType } from '../../src/core/enums/Battle';
import { list } from '../row';
import { text } from '../text';
import type { Element, MonsterKind } from './kinds';

/** A kind of zombie in a stage's wave table, or in the list that the screens show. */
export interface MonsterRow {
  monster_id: number;
  name: string;
  monster_word: string;
  res_id: number;
  speed_min: number;
  speed_max: number;
  hp: number;
  attack: number;
  size_min: number;
  size_max: number;
  skill: string;
  physics_def: number;
  water_def: number;
  dark_def: number;
  poison_def: number;
  fire_def: number;
  soil_def: number;
  light_def: number;
  control_def: string;
  monster_type: MonsterType;
  /** Its introduction: 0 once for good, 1 once a battle, empty never. */
  describe_type: number | '';
  boss_dec1: string;
  boss_dec2: string;
}

export const modelOf = (kind: number): number => 150000 + kind;

/**
 * monster_id may differ from kind.id, since texts and model follow the kind and not the row. hp is
 * written as given, so the caller scales and rounds it: in the monster list 0.7 becomes 70.
 * Without control, list gets no arguments.
 */
export function monsterRow(kind: MonsterKind, monster_id: number, hp: number, skill = ''): MonsterRow {
  const def = (element: Element): number => kind.def?.[element] ?? 0;
  const says = kind.says;
  return {
    monster_id,
    name: kind.en,
    monster_word: text(`monster_word_${kind.id}`, `${kind.sc}：${kind.word.sc}`, `${kind.en}: ${kind.word.en}`),
    res_id: modelOf(kind.id),
    speed_min: kind.speed[0],
    speed_max: kind.speed[1],
    hp,
    attack: kind.attack,
    size_min: kind.size[0],
    size_max: kind.size[1],
    skill,
    physics_def: def('physics'),
    water_def: def('water'),
    dark_def: def('dark'),
    poison_def: def('poison'),
    fire_def: def('fire'),
    soil_def: def('soil'),
    light_def: def('light'),
    control_def: list(...Object.entries(kind.control ?? {}).map(([buff, value]) => `${buff},${value}`)),
    monster_type: kind.type,
    describe_type: kind.type === MonsterType.Boss ? 1 : 0,
    boss_dec1: says ? text(`monster_hello_${kind.id}`, ...says.hello) : '',
    boss_dec2: says ? text(`monster_bye_${kind.id}`, ...says.bye) : '',
  };
}
