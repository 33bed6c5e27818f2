/** Places in the list of settings that the server stores for a role. 0 is the state that every role begins with. */
export enum ROLE_SETTING_TYPE {
  /** Background music is off. */
  SettingMusic = 0,
  /** Sound effects are off. */
  SettingAudio = 1,
  /** The tutorial battle is done. */
  SettingGuide = 2,
  SettingBattleDefGuide = 3,
  /** Fishing switch n stands at this place + n. */
  SettingFishStart = 30,
  /** The player has opened the questionnaire. */
  Questionnaire = 35,
  /** Guide n, which is shown once, stands at this place + n. */
  SettingGuideStart = 40,
  SettingGuide1 = 41,
  SettingGuide2 = 42,
  Max = 60,
}

/** What a rewarded advert is watched for. */
export enum AdType {
  invalid,
  task_flush,
  shop_dicount,
  shop_diamond,
  shop_gold,
  shop_dicount_flush,
  quick_get,
  energy_buy,
  relive,
  battle_flush_skill,
  main_ad,
  deep_cele_gift,
  win_box,
  pub_flush,
  Energ_recover,
  act_hou_zai,
  mail,
  mining_excavate,
  mining_bit,
  mining_bomb,
  Institute,
  territory_flush,
  fish_bread,
  battle_speed,
  battle_free_box,
}

/** Those that exist. */
export type AdKind = Exclude<AdType, AdType.invalid>;
