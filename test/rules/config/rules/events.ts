/*
 * Checks that the events in the config tables can be completed by playing. The fishing rule looks
 * for broken references and things nobody can get. The quests rule estimates, through perDay and
 * within, how much of a deed a keen player manages in the days given at the stage where the event
 * opens, and reports targets above that. It also adds up rewards to see whether the point goals
 * and the sapling goal can be met.
 */
import { Deed } from '../../../../config/deeds';
import type { ItemNum } from '../../../../config/row';
import { BATTLE_ENERGY, ENERGY_SECONDS } from '../../../../server/settings';
import { Mod } from '../../../../src/core/mod/Mod';
import { isWanted, speciesOf } from '../../../../src/features/fishing/rules';
import { at, inOrder, type Rule, type Say, type Tables } from '../walk';

const FISH = 'config/fish_auto';

const fishing: Rule = ({ start }, say) => {
  const fish = start[FISH];
  inOrder(FISH, 'fish_info', fish.fish_info, 'fish_id', 1, say);
  inOrder(FISH, 'tujian', fish.tujian, 'seq', 0, say);
  inOrder(FISH, 'shop', fish.shop, 'seq', 0, say);
  // An island counts as reachable only if some row of fisher_level has exactly its unlock level.
  const reachable = fish.island_info.filter(({ unlock_level }) =>
    fish.fisher_level.some(({ level }) => level === unlock_level),
  );
  for (const [i, group] of fish.tujian.entries()) {
    if (!reachable.some(({ island_id }) => island_id === group.page))
      say(at(FISH, 'tujian', i), 'page', 'nobody gets to this island');
    // Finds a fish by its place, which holds only while the ids run from 1 without gaps; hence the
    // order check at the top.
    for (const id of speciesOf(group))
      if (!fish.fish_info[id - 1]) say(at(FISH, 'tujian', i), 'group_content', `no fish ${id}`);
  }
  const living = fish.tujian.flatMap(speciesOf);
  for (const [i, { fish_id, length1, length2, length3, length4 }] of fish.fish_info.entries()) {
    if (!living.includes(fish_id)) say(at(FISH, 'fish_info', i), 'fish_id', 'lives on no island');
    // The four lengths must rise strictly; two equal ones would leave a band with nothing in it.
    if (!(length1 < length2 && length2 < length3 && length3 < length4))
      say(at(FISH, 'fish_info', i), 'length1', 'the bands do not rise');
  }
  for (const [i, order] of fish.daily_order.entries())
    if (!fish.fish_info.some((one) => isWanted(order, one)))
      say(at(FISH, 'daily_order', i), 'parm2', 'no fish fills it');
  // A tool image is unlocked by an item, so that item must come from the shop or from the reward
  // of a fish group.
  const sources = [...fish.shop, ...fish.tujian.flatMap(({ reward }) => reward)].map(({ item_id }) => item_id);
  for (const [i, { jihuo_item, image_id }] of fish.tool_image.entries()) {
    if (!sources.includes(jihuo_item)) say(at(FISH, 'tool_image', i), 'jihuo_item', 'cannot be had');
    // Bitwise operations in JavaScript work on 32 bits, numbered 0 to 31; bit 0 is not accepted
    // here.
    if (image_id < 1 || image_id > 31) say(at(FISH, 'tool_image', i), 'image_id', 'is no bit of the flags');
  }
};

/** A keen player: as many battles a day as a third of the day's stamina pays for. */
const BATTLES = Math.floor(86400 / ENERGY_SECONDS / BATTLE_ENERGY / 3);
/** What even a short battle takes. */
const MERGES = 30;

/**
 * A mod without a row counts as open from stage 0.
 */
const stageOf = ({ start }: Tables, modKey: number): number =>
  start['config/funopen_auto'].funopen.find(({ client_id }) => client_id === modKey)?.open_barrier ?? 0;

/** How often a deed can be done in a day by a player who has passed a stage; 0 when the game does not offer it there. */
function perDay(tables: Tables, deed: Deed, stage: number): number {
  // A player at stage 0 has passed nothing yet, so the waves of stage 1 are used.
  const waves = tables.waves.get(`config/Main_${Math.max(1, stage)}_auto`);
  // Several rows can share a round_id, so rounds are counted by distinct id, while zombies are
  // summed over all rows.
  const rounds = new Set(waves?.round.map(({ round_id }) => round_id)).size;
  const zombies = waves?.round.reduce((sum, { monster_num }) => sum + monster_num, 0) ?? 0;
  const dailyQuests = tables.start['config/daily_mission_auto'].missions.filter(
    ({ task_type }) => task_type === 0,
  ).length;
  const from = (modKey: number, count: number): number => (stageOf(tables, modKey) <= stage ? count : 0);
  const offered: Partial<Record<Deed, number>> = {
    [Deed.Login]: 1,
    [Deed.Battle]: BATTLES,
    [Deed.MainBattle]: BATTLES,
    [Deed.MainWin]: BATTLES,
    [Deed.MainStage]: 2,
    [Deed.SpendEnergy]: BATTLES * BATTLE_ENERGY,
    [Deed.Round]: BATTLES * rounds,
    [Deed.Kill]: BATTLES * zombies,
    [Deed.KillBoss]: BATTLES / 2,
    [Deed.Merge]: BATTLES * MERGES,
    [Deed.IdleClaim]: from(Mod.PlaceReturns.View, 3),
    [Deed.Task]: from(Mod.Task.View, dailyQuests / 2),
    [Deed.Dungeon]: from(Mod.ActivityCombat.Gold, 1),
    [Deed.OpenBox]: from(Mod.Shop.View, 1),
    [Deed.HeroUp]: 3,
    [Deed.SpendDiamond]: 50,
    [Deed.Money]: Infinity,
  };
  // A deed that is not listed gives 0, so any positive target for it is reported. When a new deed
  // is used in a quest, it needs an estimate above.
  return offered[deed] ?? 0;
}

function within(
  tables: Tables,
  say: Say,
  place: string,
  deed: Deed,
  target: number,
  stage: number,
  days: number,
): void {
  // For example, MainStage allows 2 a day: over 3 days a target of 6 passes and 7 is reported.
  const most = perDay(tables, deed, stage) * days;
  if (target > most) say(place, Deed[deed], `asks for ${target}, but ${days} days at stage ${stage} give ${most}`);
}

/** Every quest can be finished within its period, from the stage at which its event opens. */
const quests: Rule = (tables, say) => {
  const { start } = tables;
  const festival = start['config/ceremony_act_auto'];
  for (const [i, { type, pram, day }] of festival.mission_list.entries()) {
    const place = at('config/ceremony_act_auto', 'mission_list', i);
    // Without a row in other the festival lasts 0 days, and every quest with a positive day is
    // reported.
    if (day > (festival.other[0]?.time1 ?? 0)) say(place, 'day', 'comes after the end');
    within(tables, say, place, type, pram, stageOf(tables, Mod.DeepCele.View), day);
  }

  // A new player has come as far as the day before asked for.
  const week = start['config/sevenday_auto'];
  for (const [i, { type, pram1, day }] of week.seven_day.entries()) {
    // On the first day there is no earlier row, so the stage is 0 and mods that open later offer
    // nothing yet.
    const stage = week.seven_day.find((row) => row.day === day - 1 && row.type === Deed.MainStage)?.pram1 ?? 0;
    within(tables, say, at('config/sevenday_auto', 'seven_day', i), type, pram1, stage, day);
  }
  const rewards = week.seven_day.flatMap(({ suc1, suc2 }) => [...suc1, ...suc2]);
  for (const [i, { stage_item, stage_need }] of week.seven_gift.entries()) {
    // Only rewards of the very item that the gift asks for count as points.
    const points = rewards.reduce((sum, { item_id, num }) => sum + (item_id === stage_item ? num : 0), 0);
    if (stage_need > points)
      say(at('config/sevenday_auto', 'seven_gift', i), 'stage_need', `all quests give ${points}`);
  }

  const planting = start['config/cultivate_auto'];
  for (const [i, { deed, param1 }] of planting.mission.entries()) {
    const place = at('config/cultivate_auto', 'mission', i);
    within(tables, say, place, deed, param1, stageOf(tables, Mod.Cultivate.View), planting.other[0]?.days ?? 0);
  }

  // A full board pays all its lines; those of the last one may come too late to be of use.
  const {
    days = 0,
    daily_saplings = 0,
    progress_bar_times = 0,
    cultivate_item_id,
    shop_item_id,
  } = planting.other[0] ?? {};
  // With 25 cells and a goal of 50, floor(49 / 25) = 1: the second board is finished by the last
  // sapling, so its rewards are left out. A goal of 51 would count two boards.
  const boards = Math.floor((progress_bar_times - 1) / planting.cultivate.length);
  // Counts what can be had of an item without paying: quests that ask for money are left out, and
  // the line rewards are taken once per full board.
  const free = (id: number | undefined): number => {
    const count = (rows: readonly { item: readonly ItemNum[] }[]): number =>
      rows.flatMap(({ item }) => item).reduce((sum, { item_id, num }) => sum + (item_id === id ? num : 0), 0);
    return (
      count(planting.mission.filter(({ deed }) => deed !== Deed.Money)) + boards * count(planting.cultivate_reward)
    );
  };
  // If the shop does not sell the sapling, the price is Infinity and the division below adds 0.
  const price =
    planting.shop.find(({ reward_item }) => reward_item[0]?.item_id === cultivate_item_id)?.money_item[0]?.num ??
    Infinity;
  // For example, 7 days of 5 saplings, 10 from rewards and 25 shop items at a price of 10 give 35
  // + 10 + 2 = 47. The part of a price left over buys nothing.
  const saplings = days * daily_saplings + free(cultivate_item_id) + Math.floor(free(shop_item_id) / price);
  if (saplings < progress_bar_times)
    say(at('config/cultivate_auto', 'other', 0), 'progress_bar_times', `only ${saplings} saplings cost no money`);

  const trail = start['config/houzhai_auto'];
  for (const [i, { block_num, level }] of trail.reward_set.entries()) {
    const place = at('config/houzhai_auto', 'reward_set', i);
    // The level of a cell is treated as a number of rounds to be played within the whole event.
    within(tables, say, place, Deed.Round, level, stageOf(tables, Mod.HouZai.View), trail.other[0]?.days ?? 0);
    // Each block needs at least one cell with item_type 0 and price 0; the check runs for every
    // cell, so a block without one is reported once per cell.
    if (!trail.reward_set.some((cell) => cell.block_num === block_num && cell.item_type === 0 && cell.price === 0))
      say(place, 'block_num', 'the block has no free cell');
  }
};

export const eventRules: readonly Rule[] = [fishing, quests];
