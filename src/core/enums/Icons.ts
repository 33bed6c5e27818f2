/** The kind of an icon: picks the folder that its picture is loaded from. */
export enum ICON_TYPE {
  ITEM,
  ACT,
  ROLE,
  TASK,
  MainFB,
  SKILL,
  CHALLENGE_RULE,
  GROWPACK,
  SHOPGIFT,
  HEROEFFECT,
  HEROSMALL,
  HERODRAWING,
  REMAINS,
  HEADFRAME,
  SPICON,
  HEROSBIG,
  HEROSMAIN,
  ACTIVITYCOMBAT,
  HEADICON,
  SCENE_CELL,
  HERO_TRIAL,
  ARENA_RANK,
  ARENA_RANK_SAMLL,
  ARENA_SKIN,
  ARENA_SKIN_ATT,
  DrawCard,
  WEAPON,
  WEAPON_ICON,
}

/** The columns of a hero's level row that its screens show as effects, with the icon beside each; others stay hidden. */
export const IsHeroEffectlShow = {
  att_scope: 'GongJiLeiXing',
  att: 'GongJiLi',
  att_speed: 'GongJiSuDu',
  blood_time: 'LiuXueShiJian',
  firing_time: 'ZhuoShaoShiJian',
  explosion_range: 'BaoZhaFanWei',
  catapult_num: 'DanSheShuLiang',
  xuanyun_time: 'XuanYunShiJian',
  hurt_time: 'YiShangShiJian',
  methysis_time: 'ZhongDuShiJian',
  moderate_time: 'JianSuShiJian',
  moderate_effect: 'JianSuXiaoGuo',
} as const;

export type HeroEffectColumn = keyof typeof IsHeroEffectlShow;
