/** What the knapsack request asks for; the client only uses items. */
export enum KNAPSACK_REQ_TYPE {
  USE,
  SELL,
  SHI_ZHUANG_LEVEL_UP,
  SHI_ZHUANG_USE,
}

/** Why items were gained. The reason decides how the player sees them. */
export enum GET_TYPE {
  common = 0,
  PUT_REASON_NO_NOTICE = 1,
  PUT_REASON_GM = 2,
  PUT_REASON_ROLE_LEVEL_UP = 9,
  PUT_REASON_SHOP_BOX = 12,
  PUT_REASON_DAILY_BUY = 14,
  PUT_REASON_TRAFGIC_PERMIT = 27,
  PUT_REASON_ROUND_ACTIVITY = 34,
  PUT_REASON_GENE_UP = 38,
  PUT_REASON_WIN_BOX = 40,
  PUT_REASON_ZOMBIE_RUSH_PASS = 56,
  PUT_MINING = 63,
  PUT_CAVE_PASS = 68,
  PUT_REASON_CULTIVATE = 76,
  PUT_REASON_FISH_PASS = 89,
  PUT_REASON_FISH = 90,
  PUT_REASON_DRAW_CARD = 95,
  PUT_REASON_HORCRUXES_TURN = 96,
  PUT_REASON_MAX = 97,
}

/** These reasons are shown as `PUT_REASON_TRAFGIC_PERMIT` is. */
export const BagNoticeBoxFun: ReadonlySet<number> = new Set([
  GET_TYPE.PUT_REASON_TRAFGIC_PERMIT,
  GET_TYPE.PUT_REASON_ROUND_ACTIVITY,
  GET_TYPE.PUT_REASON_ZOMBIE_RUSH_PASS,
  GET_TYPE.PUT_REASON_DAILY_BUY,
]);

/** These are not shown at all. */
export const UnNoticeCommon: ReadonlySet<number> = new Set([
  GET_TYPE.PUT_REASON_NO_NOTICE,
  GET_TYPE.PUT_REASON_GM,
  GET_TYPE.PUT_REASON_ROLE_LEVEL_UP,
  GET_TYPE.PUT_REASON_GENE_UP,
]);
