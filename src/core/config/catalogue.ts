/*
 * Names the tables that must be there before the game can go on, and where each of them is read
 * from. `row` turns the short notation of the list into `StartTable` entries, and
 * `CfgManager.Init` walks that list once and begins a load for each entry. It does not wait for
 * one table before it asks for the next, so the order of the list is that of the requests, and the
 * documents may arrive in another. No table may therefore count on an earlier row being loaded
 * already.
 */
import type { StartTables } from './StartTables';

/**
 * Taken from the keys of `StartTables`, so a row with a misspelt or removed name does not compile.
 * The check works in one direction only: a table that is declared there but has no row here
 * compiles as well, and `Init` does not load it. A new start table needs both.
 */
export type TableName = keyof StartTables;

/**
 * One entry per load. `CfgManager` counts each entry as needed and counts it as loaded only when
 * its document has come, so a further row makes one more table that holds back the end of loading
 * for everybody. When a load fails for good, the same entry is kept for the repeated request,
 * which is why nothing in it may depend on the attempt.
 */
export interface StartTable {
  /**
   * The key under which the loaded document is handed to `putTable` and to the debug export.
   * `CfgManager.loadTable` also compares it with `CfgLanguage` to find the one table whose path is
   * chosen at run time, so renaming that key means changing the comparison too.
   */
  global: TableName;
  /**
   * Handed to `CfgManager.source` as it stands, and written here without a file extension. For
   * `CfgLanguage` it is not what gets requested: `loadTable` takes `LH.LanguageCfgPath` instead,
   * so a change to that row's path alone does not change which language is loaded.
   */
  path: string;
  /** The lists that a table has; none for tables that are keyed by id. */
  sections: readonly string[];
}

/**
 * Lets a row give its lists as one text with single spaces between the names: 'shop shop_rmb'
 * becomes ['shop', 'shop_rmb']. The empty text needs its own case, because splitting it would give
 * a list with one empty name rather than an empty list. For the same reason a doubled space would
 * add an empty name. Upper and lower case are kept as written, as in 'Challenge_Boss'.
 */
const row = (global: TableName, path: string, sections = ''): StartTable => ({
  global,
  path,
  sections: sections === '' ? [] : sections.split(' '),
});

/** The language table's path is set by the chosen language. */
export const LANGUAGE_PATHS = {
  SC: 'config/language_cn_auto',
  TC: 'config/language_tcn_auto',
  En: 'config/language_en_auto',
} as const;

/** The tables that are loaded at the start, in this order. */
export const START_TABLES: readonly StartTable[] = [
  row('CfgLanguage', LANGUAGE_PATHS.SC),
  row('CfgOtherData', 'config/item/other_auto'),
  row('CfgFishItemData', 'config/item/fish_auto'),
  row('CfgSensitivewordsData', 'other/config_sensitivewords'),
  row('CfgDebrisData', 'config/item/debris_auto'),
  row('CfgAdData', 'config/ad_cfg_auto', 'ad_type'),
  row('CfgPlayerLevelData', 'config/Player_level_auto', 'other level head_icon head'),
  row('CfgGuideData', 'config/function_guide_auto', 'guide_list guide'),
  row('CfgDailyMissionData', 'config/daily_mission_auto', 'other missions'),
  row('CfgDailyChallengeData', 'config/Daily_Challenge_auto', 'Challenge_Boss challenges_missions challenges_rule'),
  row(
    'CfgBarrierInfoData',
    'config/Barrier_info_auto',
    'Main_info Main_item_info Gold_info Debries_info Challenge_info rush_info rush_item_info backyard_info backyard_item_info other',
  ),
  row('CfgRechargeData', 'config/chongzhireward_spid_auto', 'reward_0'),
  row('CfgShopData', 'config/shop_cfg_auto', 'shop shop_rmb'),
  row('CfgShopBoxData', 'config/shop_box_auto', 'other box_level box_price shop_box'),
  row('CfgDailyBuyData', 'config/daily_buy_auto', 'other'),
  row('CfgSupplyCardData', 'config/supply_card_auto', 'supply_card supply_card_pay hero'),
  row('CfgHero', 'config/hero_auto', 'hero_jihuo hero_att battle_info attr_open today_gain'),
  row('CfgEntry', 'config/entry_auto', 'other other_entry xiaochu_box public_entry entry_group'),
  row('CfgMonster', 'config/monster_auto', 'monster_page'),
  row('CfgPasscheck', 'config/passcheck_auto', 'time_stamp other pass_check_set'),
  row('CfgPiggy', 'config/piggy_auto', 'piggy'),
  row('CfgSceneBG', 'config/Changjing_auto', 'changjing changjing_arena'),
  row('CfgRapidReturns', 'config/Rapid_returns_auto', 'return get_price other'),
  row('CfgGrowPass', 'config/grow_pass_auto', 'grow_pass_set other'),
  row('CfgTerritory', 'config/territory_auto', 'other monster_efficiency item_information buy_monster'),
  row(
    'CfgFish',
    'config/fish_auto',
    'other tool_image tujian island_info bait_info shop fisher_level fish_info daily_order tool_info rand_point',
  ),
  row('CfgSevenday', 'config/sevenday_auto', 'seven_day seven_gift other'),
  row('CfgCeremonyAct', 'config/ceremony_act_auto', 'other time_stamp mission_list reward'),
  row('CfgCeremonyGift', 'config/ceremony_gift_auto', 'time_stamp other gift_list'),
  row('CfgInviteFriend', 'config/baozilaile_auto', 'reward'),
  row('CfgMonsterCtrl', 'config/ctrl_auto', 'ctrl_list'),
  row('CfgGift', 'config/item/gift_auto'),
  row('CfgGrowPack', 'config/grow_pack_auto', 'gift_configure'),
  row('CfgBattleGuide', 'config/begin_auto', 'step position entry'),
  row('CfgBarrierPack', 'config/barrier_pack_auto', 'pack_set'),
  row('CfgAgentAdapt', 'config/agent_adapt_auto', 'agent_adapt'),
  row('CfgFunOpen', 'config/funopen_auto', 'funopen'),
  row('CfgNewPack', 'config/new_pack_auto', 'gift_configure'),
  row('CfgWordDes', 'config/word_des_auto', 'word'),
  row('CfgBattleCoinRate', 'config/Gold_rate_auto', 'gold_rate'),
  row('CfgFirstCharge', 'config/shouchong_auto', 'shouchong'),
  row('CfgRoundPass', 'config/round_pass_auto', 'time_stamp round_pass_set other'),
  row('CfgEene', 'config/item/gene_auto'),
  row('CfgDnaSys', 'config/dna_sys_auto', 'dna_skill dna_all dna_sell other'),
  row('CfgShopGift', 'config/shop_gift_auto', 'shop_gift'),
  row('CfgPrivilege', 'config/privilege_auto', 'privilege_info'),
  row(
    'CfgLostTemple',
    'config/lost_temple_auto',
    'temple_difficulty temple_battle mission mission_reward mysterious_shop remains remains_entry bonfire pub end_box temple_shop',
  ),
  row('CfgTemplePass', 'config/temple_pass_auto', 'round_pass_set other time_stamp'),
  row('CfgRandactivityopen', 'config/randactivityopencfg_auto', 'base_on_day_cfg'),
  row('CfgGetWayData', 'config/getway_cfg_auto', 'get_way'),
  row('CfgHouZai', 'config/houzhai_auto', 'reward_set'),
  row('CfgBackyard', 'config/backyard_auto', 'level'),
  row('CfgDnaTask', 'config/dna_guide_auto', 'dna_mission'),
  row('CfgTimeLimitedRecharge', 'config/Time_limited_recharge_auto', 'Time_limited other'),
  row('CfgSevenDaysPack', 'config/seven_days_pack_auto', 'seven_days_pack other'),
  row('CfgGeneGift', 'config/dna_new_pack_auto', 'dna_new_pack'),
  row('CfgZombieRushPass', 'config/zombie_rush_pass_auto', 'round_pass_set time_stamp other'),
  row('CfgMining', 'config/mining_cave_auto', 'other clod_rate meters_reward'),
  row('CfgActivityMain', 'config/activity_main_auto', 'main_activity'),
  row('CfgCavePass', 'config/cave_pass_auto', 'time_stamp pass_check_set other'),
  row('CfgHeroIntegral', 'config/hero_integral_list_auto', 'hero_pool_integral'),
  row('CfgGeneOrientation', 'config/dna_targeted_gift_auto', 'gift'),
  row('CfgInstitute', 'config/institute_auto', 'talent other'),
  row('CfgHeroTrial', 'config/hero_trial_auto', 'trial time_stamp'),
  row('CfgRandomDna', 'config/item/random_dna_auto'),
  row('CfgPartsGift', 'config/parts_gift_auto', 'parts_gift'),
  row('CfgArena', 'config/arena_auto', 'other rank rank_reward change_level pvp_skin shop free_hero time_stamp robot'),
  row('CfgDefensePassCheck', 'config/backyard_pass_auto', 'time_stamp other round_pass_set'),
  row('CfgCultivate', 'config/cultivate_auto', 'mission cultivate cultivate_reward shop other'),
  row('CfgFarm', 'config/farm_auto', 'greenhouse shop friend other'),
  row('CfgGameCircle', 'config/game_circle_auto', 'new sign_in'),
  row('CfgArenaPass', 'config/arena_pass_auto', 'time_stamp other round_pass_set'),
  row('CfgFishPass', 'config/fish_pass_auto', 'time_stamp pass_check_set other'),
  row('CfgSettlement', 'config/settlement_auto', 'other'),
  row('CfgBarrierAtt', 'config/Barrier_att_auto', 'barrier_att'),
  row('CfgRaffle', 'config/Raffle_auto', 'timetemp mission pack Jackpot other'),
  row('CfgArenaDailyGift', 'config/arena_daily_gift_auto', 'gift_list other'),
  row(
    'CfgHorcruxes',
    'config/Horcruxes_auto',
    'horcruxes_unlock horcruxes_step horcruxes_up horcruxes_skill horcruxes_shop horcruxes_exchange horcruxes_extract extract_gift horcruxes_gift horcruxes_mis timestamp other',
  ),
];
