import { PLANTS } from './entry/all';
import { HEROES, type Hero, Quality, Reach } from './hero/roster';
import { type HeroId, ItemId, pieceOf } from './ids';
import { type ItemNum, item, list, range, round2 } from './row';
import { text } from './text';

/** One row per hero, in the order of the lists. */
export interface HeroRow {
  hero_id: HeroId;
  hero_name: string;
  hero_word: string;
  hero_color: Quality;
  hero_race: number;
  /** 1: only its pieces bring it; otherwise also the stage `unlock`. */
  unlock_type: number;
  unlock: number;
  /** What waking it costs; the first entry is the hero's piece. */
  jihuo: ItemNum[];
  /** Its level when it is lent. */
  jihuo_level: number;
  level_max: number;
  /** The kind of its battle control. */
  ctrl_type: number;
  hiden_skill: string;
  /** The highest stage of its pieces on the board. */
  stage_all: number;
  /** The hero's level from which it wears genes. */
  dna_unlock: number;
}

/** One row per hero and level. The hero's page lists the attributes above 0, in the order in which they stand here. */
export interface HeroLevelRow {
  hero_id: HeroId;
  hero_level: number;
  hero_name: string;
  res_id: number;
  /** 1 its column, 2 so many cells around it, 3 its row. */
  att_scope: number;
  att_distance: number;
  att: number;
  /** Seconds between two attacks. */
  att_speed: number;
  blood_time: number;
  firing_time: number;
  explosion_range: number;
  catapult_num: number;
  xuanyun_time: number;
  hurt_time: number;
  methysis_time: number;
  moderate_time: number;
  moderate_effect: number;
  cold_time: number;
  /** All entries that the hero brings at this level. */
  skill: string;
  /** What it adds to the damage of all heroes, in hundredths of a percent. */
  damage: number;
  /** Gold and pieces for the next level. */
  upgrade: ItemNum[];
  upgrade2: ItemNum[];
}

/** One row per hero and stage of its pieces. */
export interface HeroStageRow {
  hero_id: number;
  stage: number;
  res_id: number;
  coefficients: number;
  bullet_res_id: string | number;
  bullet_hit_id: string | number;
  name: string;
}

export interface HeroTable {
  hero_jihuo: HeroRow[];
  hero_att: HeroLevelRow[];
  battle_info: HeroStageRow[];
  attr_open: { attr: string; level: number }[];
  /** Which race gains what today; the server says how much. Screens can name one attribute only. */
  today_gain: { seq: number; hero_race: number; gain_type: string }[];
}

export const LEVEL_MAX = 15;

/** The damage of a piece by its stage; three pieces make one of the next stage, so each must be worth more than three. */
const STAGE_DAMAGE = [0, 1, 3.2, 9, 24, 60, 150] as const;

const TOP_STAGE: Record<Quality, number> = { [Quality.Green]: 4, [Quality.Blue]: 5, [Quality.Purple]: 6 };

/**
 * Pieces for the step from a level to the next one; the first stands for waking the hero. Four heroes share all green
 * pieces, so each of them gets about ten times as many as a blue one.
 */
const PIECES: Record<Quality, readonly number[]> = {
  [Quality.Green]: [10, 5, 10, 15, 20, 30, 70, 130, 220, 340, 480, 650, 850, 1100, 1400],
  [Quality.Blue]: [10, 4, 8, 12, 16, 24, 32, 48, 64, 80, 100, 125, 160, 200, 240],
  [Quality.Purple]: [10, 3, 5, 8, 12, 16, 22, 30, 40, 52, 66, 82, 100, 125, 150],
};
const GOLD = [0, 200, 400, 800, 1400, 2200, 5000, 12000, 22000, 40000, 70000, 110000, 160000, 230000, 320000] as const;

/** Levels at which a hero learns its third to seventh entry. */
const LEARNS = [1, 1, 1, 2, 4, 6, 9] as const;

/** A seedling, or the grown plant; on the board a plate behind it tells its stage. */
const artOf = (hero: number, stage: number): number => hero * 10 + Math.min(stage, 1);

const REACHES: Record<Reach, readonly [scope: number, distance: number]> = {
  [Reach.Column]: [1, 0],
  [Reach.Around]: [2, 1],
  [Reach.Wide]: [2, 2],
  [Reach.Row]: [3, 0],
  [Reach.Field]: [2, 10],
};

const SEEDLING = { sc: '小苗', en: ' seedling' };
const GROWN = ['', '', '·含苞', '·盛放', '·结果', '·丰收', '·传说'];
const GROWN_EN = ['', '', ' in bud', ' in bloom', ' in fruit', ' in glory', ' of legend'];

const plantOf = (hero: HeroId) => {
  const plant = PLANTS.find((one) => one.hero === hero);
  if (plant === undefined) throw new Error(`No entries for hero ${hero}`);
  return plant;
};

function levelRow(hero: Hero, level: number): HeroLevelRow {
  const own = plantOf(hero.id).own.filter((_, i) => (LEARNS[i] ?? 1) <= level);
  const leaves = hero.leaves ?? {};
  const [att_scope, att_distance] = REACHES[hero.reach];
  const last = level === LEVEL_MAX;
  return {
    hero_id: hero.id,
    hero_level: level,
    hero_name: `hero_name_${hero.id}`,
    res_id: artOf(hero.id, 1),
    att_scope,
    att_distance,
    att: Math.round(hero.att * 1.12 ** (level - 1)),
    att_speed: hero.speed,
    blood_time: leaves.bleed ?? 0,
    firing_time: leaves.burn ?? 0,
    explosion_range: 0,
    catapult_num: 0,
    xuanyun_time: leaves.stun ?? 0,
    hurt_time: 0,
    methysis_time: leaves.poison ?? 0,
    moderate_time: leaves.slow ?? 0,
    moderate_effect: leaves.slowBy ?? 0,
    cold_time: leaves.cold ?? 0,
    skill: list(...own.map(([id]) => id)),
    damage: level * 10,
    upgrade: [item(ItemId.Gold, last ? 0 : round2((GOLD[level] ?? 0) * (0.8 + 0.2 * hero.quality)))],
    upgrade2: [item(pieceOf(hero.id), last ? 0 : (PIECES[hero.quality][level] ?? 0))],
  };
}

function stageRow(hero: Hero, stage: number): HeroStageRow {
  const name =
    stage === 0
      ? text(`hero_stage_${hero.id}_0`, hero.sc + SEEDLING.sc, hero.en + SEEDLING.en)
      : text(`hero_stage_${hero.id}_${stage}`, hero.sc + (GROWN[stage] ?? ''), hero.en + (GROWN_EN[stage] ?? ''));
  return {
    hero_id: hero.id,
    stage,
    res_id: artOf(hero.id, stage),
    coefficients: STAGE_DAMAGE[stage] ?? 0,
    bullet_res_id: hero.bullet ?? 0,
    bullet_hit_id: hero.hit ?? 0,
    name,
  };
}

export const hero: HeroTable = {
  hero_jihuo: HEROES.map((one) => ({
    hero_id: one.id,
    hero_name: text(`hero_name_${one.id}`, one.sc, one.en),
    hero_word: text(`hero_word_${one.id}`, one.word.sc, one.word.en),
    hero_color: one.quality,
    hero_race: one.race,
    unlock_type: one.stage > 0 || one.id <= 4 ? 0 : 1,
    unlock: one.stage,
    jihuo: [item(pieceOf(one.id), PIECES[one.quality][0] ?? 10)],
    jihuo_level: 7,
    level_max: LEVEL_MAX,
    ctrl_type: one.id,
    hiden_skill: list(...(plantOf(one.id).hidden ?? []).map(([id]) => id)),
    stage_all: TOP_STAGE[one.quality],
    dna_unlock: 7,
  })),
  hero_att: HEROES.flatMap((one) => range(1, LEVEL_MAX).map((level) => levelRow(one, level))),
  battle_info: HEROES.flatMap((one) => range(0, TOP_STAGE[one.quality]).map((stage) => stageRow(one, stage))),
  attr_open: [],
  today_gain: range(1, 7).map((hero_race, seq) => ({ seq, hero_race, gain_type: list(seq % 2 === 0 ? 3 : 2) })),
};
