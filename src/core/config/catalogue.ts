import type { StartTables } from './StartTables';

export type TableName = keyof StartTables;

export interface StartTable {
  /** The loader's name is `_CreateCfg` and this. */
  loader: string;
  global: TableName;
  path: string;
  /** The lists that a table has; none for tables that are keyed by id. */
  sections: readonly string[];
}

const row = (loader: string, global: TableName, path: string, sections = ''): StartTable => ({
  loader,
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
  row('Language', 'CfgLanguage', LANGUAGE_PATHS.SC),
  row('Other', 'CfgOtherData', 'config/item/other_auto'),
  row('FishItem', 'CfgFishItemData', 'config/item/fish_auto'),
  row('Sensitivewords', 'CfgSensitivewordsData', 'other/config_sensitivewords'),
  row('Debris', 'CfgDebrisData', 'config/item/debris_auto'),
  row('Ad', 'CfgAdData', 'config/ad_cfg_auto', 'ad_type'),
  row('PlayerLevel', 'CfgPlayerLevelData', 'config/Player_level_auto', 'other level head_icon head'),
  row('GuideData', 'CfgGuideData', 'config/function_guide_auto', 'guide_list guide'),
  row('DailyMission', 'CfgDailyMissionData', 'config/daily_mission_auto', 'other missions'),
  row(
    'DailyChallenge',
    'CfgDailyChallengeData',
    'config/Daily_Challenge_auto',
    'Challenge_Boss challenges_missions challenges_rule',
  ),
  row(
    'BarrierInfo',
    'CfgBarrierInfoData',
    'config/Barrier_info_auto',
    'Main_info Main_item_info Gold_info Debries_info Challenge_info rush_info rush_item_info backyard_info backyard_item_info other',
  ),
  row('Recharge', 'CfgRechargeData', 'config/chongzhireward_spid_auto', 'reward_0'),
  row('Shop', 'CfgShopData', 'config/shop_cfg_auto', 'shop shop_rmb'),
  row('ShopBox', 'CfgShopBoxData', 'config/shop_box_auto', 'other box_level box_price shop_box'),
  row('DailyBuy', 'CfgDailyBuyData', 'config/daily_buy_auto', 'other'),
  row('SupplyCard', 'CfgSupplyCardData', 'config/supply_card_auto', 'supply_card supply_card_pay hero'),
  row('Hero', 'CfgHero', 'config/hero_auto', 'hero_jihuo hero_att battle_info attr_open today_gain'),
  row('Entry', 'CfgEntry', 'config/entry_auto', 'other other_entry xiaochu_box public_entry entry_group'),
  row('Monster', 'CfgMonster', 'config/monster_auto', 'monster_page'),
  row('Passcheck', 'CfgPasscheck', 'config/passcheck_auto', 'time_stamp other pass_check_set'),
  row('Piggy', 'CfgPiggy', 'config/piggy_auto', 'piggy'),
  row('SceneBG', 'CfgSceneBG', 'config/Changjing_auto', 'changjing changjing_arena'),
  row('RapidReturns', 'CfgRapidReturns', 'config/Rapid_returns_auto', 'return get_price other'),
  row('GrowPass', 'CfgGrowPass', 'config/grow_pass_auto', 'grow_pass_set other'),
  row('Territory', 'CfgTerritory', 'config/territory_auto', 'other monster_efficiency item_information buy_monster'),
  row(
    'Fish',
    'CfgFish',
    'config/fish_auto',
    'other tool_image tujian island_info bait_info shop fisher_level fish_info daily_order tool_info rand_point',
  ),
  row('Sevenday', 'CfgSevenday', 'config/sevenday_auto', 'seven_day seven_gift other'),
  row('CeremonyAct', 'CfgCeremonyAct', 'config/ceremony_act_auto', 'other time_stamp mission_list reward'),
  row('CeremonyGift', 'CfgCeremonyGift', 'config/ceremony_gift_auto', 'time_stamp other gift_list'),
  row('InviteFriend', 'CfgInviteFriend', 'config/baozilaile_auto', 'reward'),
  row('MonsterCtrl', 'CfgMonsterCtrl', 'config/ctrl_auto', 'ctrl_list'),
  row('Gift', 'CfgGift', 'config/item/gift_auto'),
  row('GrowPack', 'CfgGrowPack', 'config/grow_pack_auto', 'gift_configure'),
  row('BattleGuide', 'CfgBattleGuide', 'config/begin_auto', 'step position entry'),
  row('BarrierPack', 'CfgBarrierPack', 'config/barrier_pack_auto', 'pack_set'),
  row('AgentAdapt', 'CfgAgentAdapt', 'config/agent_adapt_auto', 'agent_adapt'),
  row('FunOpen', 'CfgFunOpen', 'config/funopen_auto', 'funopen'),
  row('NewPack', 'CfgNewPack', 'config/new_pack_auto', 'gift_configure'),
  row('WordDes', 'CfgWordDes', 'config/word_des_auto', 'word'),
  row('BattleCoinRate', 'CfgBattleCoinRate', 'config/Gold_rate_auto', 'gold_rate'),
  row('FirstCharge', 'CfgFirstCharge', 'config/shouchong_auto', 'shouchong'),
  row('RoundPass', 'CfgRoundPass', 'config/round_pass_auto', 'time_stamp round_pass_set other'),
  row('Eene', 'CfgEene', 'config/item/gene_auto'),
  row('DnaSys', 'CfgDnaSys', 'config/dna_sys_auto', 'dna_skill dna_all dna_sell other'),
  row('ShopGift', 'CfgShopGift', 'config/shop_gift_auto', 'shop_gift'),
  row('Privilege', 'CfgPrivilege', 'config/privilege_auto', 'privilege_info'),
  row(
    'LostTemple',
    'CfgLostTemple',
    'config/lost_temple_auto',
    'temple_difficulty temple_battle mission mission_reward mysterious_shop remains remains_entry bonfire pub end_box temple_shop',
  ),
  row('TemplePass', 'CfgTemplePass', 'config/temple_pass_auto', 'round_pass_set other time_stamp'),
  row('Randactivityopen', 'CfgRandactivityopen', 'config/randactivityopencfg_auto', 'base_on_day_cfg'),
  row('GetWay', 'CfgGetWayData', 'config/getway_cfg_auto', 'get_way'),
  row('HouZai', 'CfgHouZai', 'config/houzhai_auto', 'reward_set'),
  row('Backyard', 'CfgBackyard', 'config/backyard_auto', 'level'),
  row('DnaTask', 'CfgDnaTask', 'config/dna_guide_auto', 'dna_mission'),
  row('TimeLimitedRecharge', 'CfgTimeLimitedRecharge', 'config/Time_limited_recharge_auto', 'Time_limited other'),
  row('SevenDaysPack', 'CfgSevenDaysPack', 'config/seven_days_pack_auto', 'seven_days_pack other'),
  row('GeneGift', 'CfgGeneGift', 'config/dna_new_pack_auto', 'dna_new_pack'),
  row('ZombieRushPass', 'CfgZombieRushPass', 'config/zombie_rush_pass_auto', 'round_pass_set time_stamp other'),
  row('Mining', 'CfgMining', 'config/mining_cave_auto', 'other clod_rate meters_reward'),
  row('ActivityMain', 'CfgActivityMain', 'config/activity_main_auto', 'main_activity'),
  row('CavePass', 'CfgCavePass', 'config/cave_pass_auto', 'time_stamp pass_check_set other'),
  row('HeroIntegral', 'CfgHeroIntegral', 'config/hero_integral_list_auto', 'hero_pool_integral'),
  row('GeneOrientation', 'CfgGeneOrientation', 'config/dna_targeted_gift_auto', 'gift'),
  row('Institute', 'CfgInstitute', 'config/institute_auto', 'talent other'),
  row('HeroTrial', 'CfgHeroTrial', 'config/hero_trial_auto', 'trial time_stamp'),
  row('RandomDna', 'CfgRandomDna', 'config/item/random_dna_auto'),
  row('PartsGift', 'CfgPartsGift', 'config/parts_gift_auto', 'parts_gift'),
  row(
    'Arena',
    'CfgArena',
    'config/arena_auto',
    'other rank rank_reward change_level pvp_skin shop free_hero time_stamp robot',
  ),
  row('DefensePassCheck', 'CfgDefensePassCheck', 'config/backyard_pass_auto', 'time_stamp other round_pass_set'),
  row('Cultivate', 'CfgCultivate', 'config/cultivate_auto', 'mission cultivate cultivate_reward shop other'),
  row('Farm', 'CfgFarm', 'config/farm_auto', 'greenhouse shop friend other'),
  row('GameCircle', 'CfgGameCircle', 'config/game_circle_auto', 'new sign_in'),
  row('ArenaPass', 'CfgArenaPass', 'config/arena_pass_auto', 'time_stamp other round_pass_set'),
  row('FishPass', 'CfgFishPass', 'config/fish_pass_auto', 'time_stamp pass_check_set other'),
  row('Settlement', 'CfgSettlement', 'config/settlement_auto', 'other'),
  row('BarrierAtt', 'CfgBarrierAtt', 'config/Barrier_att_auto', 'barrier_att'),
  row('Raffle', 'CfgRaffle', 'config/Raffle_auto', 'timetemp mission pack Jackpot other'),
  row('ArenaDailyGift', 'CfgArenaDailyGift', 'config/arena_daily_gift_auto', 'gift_list other'),
  row(
    'Horcruxes',
    'CfgHorcruxes',
    'config/Horcruxes_auto',
    'horcruxes_unlock horcruxes_step horcruxes_up horcruxes_skill horcruxes_shop horcruxes_exchange horcruxes_extract extract_gift horcruxes_gift horcruxes_mis timestamp other',
  ),
];
