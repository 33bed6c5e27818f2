/*
 * Gathers the config tables into one lookup from document path to table object. The tables arrive
 * as imports, so their rows are built while the modules load, before documents() is called from
 * outside. START_DOCUMENTS pairs each path with its table, and documents() joins these pairs with
 * three language tables and the wave tables. The path string is what links a table to its reader,
 * so a variable may be renamed freely while its path must stay. Two modules export a table named
 * fish, hence the alias fishItems for the one under config/item.
 */
import { activity_main } from './activity_main';
import { ad_cfg } from './ad_cfg';
import { agent_adapt } from './agent_adapt';
import { arena } from './arena';
import { arena_daily_gift } from './arena_daily_gift';
import { arena_pass } from './arena_pass';
import { backyard } from './backyard';
import { backyard_pass } from './backyard_pass';
import { baozilaile } from './baozilaile';
import { Barrier_att } from './Barrier_att';
import { Barrier_info } from './Barrier_info';
import { barrier_pack } from './barrier_pack';
import { begin } from './begin';
import { cave_pass } from './cave_pass';
import { ceremony_act } from './ceremony_act';
import { ceremony_gift } from './ceremony_gift';
import { Changjing } from './Changjing';
import { chongzhireward_spid } from './chongzhireward_spid';
import { ctrl } from './ctrl';
import { cultivate } from './cultivate';
import { daily_buy } from './daily_buy';
import { Daily_Challenge } from './Daily_Challenge';
import { daily_mission } from './daily_mission';
import { dna_guide } from './dna_guide';
import { dna_new_pack } from './dna_new_pack';
import { dna_sys } from './dna_sys';
import { dna_targeted_gift } from './dna_targeted_gift';
import { entry } from './entry';
import { farm } from './farm';
import { fish } from './fish';
import { fish_pass } from './fish_pass';
import { function_guide } from './function_guide';
import { funopen } from './funopen';
import { game_circle } from './game_circle';
import { getway_cfg } from './getway_cfg';
import { Gold_rate } from './Gold_rate';
import { grow_pack } from './grow_pack';
import { grow_pass } from './grow_pass';
import { hero } from './hero';
import { hero_integral_list } from './hero_integral_list';
import { hero_trial } from './hero_trial';
import { Horcruxes } from './Horcruxes';
import { houzhai } from './houzhai';
import { institute } from './institute';
import { debris } from './item/debris';
import { fish as fishItems } from './item/fish';
import { gene } from './item/gene';
import { gift } from './item/gift';
import { other } from './item/other';
import { random_dna } from './item/random_dna';
import { languageTables } from './language';
import './mails';
import { lost_temple } from './lost_temple';
import { mining_cave } from './mining_cave';
import { monster } from './monster';
import { new_pack } from './new_pack';
import { parts_gift } from './parts_gift';
import { passcheck } from './passcheck';
import { piggy } from './piggy';
import { Player_level } from './Player_level';
import { privilege } from './privilege';
import { Raffle } from './Raffle';
import { randactivityopencfg } from './randactivityopencfg';
import { Rapid_returns } from './Rapid_returns';
import { round_pass } from './round_pass';
import { sensitivewords } from './sensitivewords';
import { settlement } from './settlement';
import { seven_days_pack } from './seven_days_pack';
import { sevenday } from './sevenday';
import { shop_box } from './shop_box';
import { shop_cfg } from './shop_cfg';
import { shop_gift } from './shop_gift';
import { shouchong } from './shouchong';
import { supply_card } from './supply_card';
import { temple_pass } from './temple_pass';
import { territory } from './territory';
import { Time_limited_recharge } from './Time_limited_recharge';
import { waveTables } from './waves';
import { word_des } from './word_des';
import { zombie_rush_pass } from './zombie_rush_pass';

/** The tables that are loaded at the start, by path; those of the languages come beside them. */
export const START_DOCUMENTS = {
  'config/item/other_auto': other,
  'config/item/fish_auto': fishItems,
  'other/config_sensitivewords': sensitivewords,
  'config/item/debris_auto': debris,
  'config/ad_cfg_auto': ad_cfg,
  'config/Player_level_auto': Player_level,
  'config/function_guide_auto': function_guide,
  'config/daily_mission_auto': daily_mission,
  'config/Daily_Challenge_auto': Daily_Challenge,
  'config/Barrier_info_auto': Barrier_info,
  'config/chongzhireward_spid_auto': chongzhireward_spid,
  'config/shop_cfg_auto': shop_cfg,
  'config/shop_box_auto': shop_box,
  'config/daily_buy_auto': daily_buy,
  'config/supply_card_auto': supply_card,
  'config/hero_auto': hero,
  'config/entry_auto': entry,
  'config/monster_auto': monster,
  'config/passcheck_auto': passcheck,
  'config/piggy_auto': piggy,
  'config/Changjing_auto': Changjing,
  'config/Rapid_returns_auto': Rapid_returns,
  'config/grow_pass_auto': grow_pass,
  'config/territory_auto': territory,
  'config/fish_auto': fish,
  'config/sevenday_auto': sevenday,
  'config/ceremony_act_auto': ceremony_act,
  'config/ceremony_gift_auto': ceremony_gift,
  'config/baozilaile_auto': baozilaile,
  'config/ctrl_auto': ctrl,
  'config/item/gift_auto': gift,
  'config/grow_pack_auto': grow_pack,
  'config/begin_auto': begin,
  'config/barrier_pack_auto': barrier_pack,
  'config/agent_adapt_auto': agent_adapt,
  'config/funopen_auto': funopen,
  'config/new_pack_auto': new_pack,
  'config/word_des_auto': word_des,
  'config/Gold_rate_auto': Gold_rate,
  'config/shouchong_auto': shouchong,
  'config/round_pass_auto': round_pass,
  'config/item/gene_auto': gene,
  'config/dna_sys_auto': dna_sys,
  'config/shop_gift_auto': shop_gift,
  'config/privilege_auto': privilege,
  'config/lost_temple_auto': lost_temple,
  'config/temple_pass_auto': temple_pass,
  'config/randactivityopencfg_auto': randactivityopencfg,
  'config/getway_cfg_auto': getway_cfg,
  'config/houzhai_auto': houzhai,
  'config/backyard_auto': backyard,
  'config/dna_guide_auto': dna_guide,
  'config/Time_limited_recharge_auto': Time_limited_recharge,
  'config/seven_days_pack_auto': seven_days_pack,
  'config/dna_new_pack_auto': dna_new_pack,
  'config/zombie_rush_pass_auto': zombie_rush_pass,
  'config/mining_cave_auto': mining_cave,
  'config/activity_main_auto': activity_main,
  'config/cave_pass_auto': cave_pass,
  'config/hero_integral_list_auto': hero_integral_list,
  'config/dna_targeted_gift_auto': dna_targeted_gift,
  'config/institute_auto': institute,
  'config/hero_trial_auto': hero_trial,
  'config/item/random_dna_auto': random_dna,
  'config/parts_gift_auto': parts_gift,
  'config/arena_auto': arena,
  'config/backyard_pass_auto': backyard_pass,
  'config/cultivate_auto': cultivate,
  'config/farm_auto': farm,
  'config/game_circle_auto': game_circle,
  'config/arena_pass_auto': arena_pass,
  'config/fish_pass_auto': fish_pass,
  'config/settlement_auto': settlement,
  'config/Barrier_att_auto': Barrier_att,
  'config/Raffle_auto': Raffle,
  'config/arena_daily_gift_auto': arena_daily_gift,
  'config/Horcruxes_auto': Horcruxes,
} as const;

/** Every document that the game can load, by path. */
export function documents(): Map<string, object> {
  // The result is spread into the map below, so it has to be an iterable of path and table pairs,
  // not a plain object. These pairs come last in the list. If one of them used a path that already
  // stands above it, the Map would keep the later table and drop the earlier one without any
  // error, so wave paths must differ from all the others.
  const waves = waveTables();
  // Asked for here and not at the top of the module. By now the imported tables have been
  // evaluated, and with them the calls to text() that they make while loading, such as
  // item_name_60001 for the first gift box. The three names do not match their paths letter by
  // letter: SC goes to language_cn_auto, TC to language_tcn_auto and En to language_en_auto.
  const { SC, TC, En } = languageTables();
  // Each call builds a new Map, so adding or deleting a path in one result leaves the others as
  // they were. The tables of START_DOCUMENTS are not copied, though: every map holds the same
  // objects, and a row changed through one map is changed for all. The value type is plain object,
  // which drops the row types, so a reader has to state which table it expects. A path that is not
  // in the map gives undefined, as with any Map, and two entries with one path leave a single
  // document.
  return new Map<string, object>([
    ...Object.entries(START_DOCUMENTS),
    ['config/language_cn_auto', SC],
    ['config/language_tcn_auto', TC],
    ['config/language_en_auto', En],
    ...waves,
  ]);
}
