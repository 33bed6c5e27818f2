/** The operations of the arena's request. */
export enum ArenaReq {
  Info,
  SetHero,
  SetSkill,
  Match,
  ShopInfo,
  ShopBuy,
  ReportInfo,
  SetSkin,
  BuyChallengeItem,
  GetReward,
  SetQuickFight,
}

export const MAX_IN_FIGHT_HERO_COUNT = 18;
export const MAX_IN_FIGHT_SKILL_COUNT = 24;
