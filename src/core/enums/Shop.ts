export const ShopConfig = {
  BoxReqType: { open: 0, info: 1 },
  ShopReqType: { buy: 0, info: 1 },
  DiscountReqType: { buy: 0, refresh: 1, info: 2 },
  GiftReqType: { info: 0 },
  /** The whole list, or only the rows that have changed. */
  ShopSendType: { init: 0, single: 1 },
  /** The light of a box that opens, by its type: three of the shop, three of the passes, and that of a won battle. */
  BoxGetSpine: ['1208029', '1208030', '1208022', '1208044', '1208045', '1208046', '1208047'],
} as const;

/** The shop's gifts for a limited time: one of each type is on sale. The last two stand in for each other. */
export enum GiftType {
  Daily,
  Heroes,
  Legends,
  Genes,
  BeforeGenes,
}

/** What a gift asks of the player. */
export enum GiftUnlock {
  StagePassed,
  /** That can be obtained. */
  PurpleHeroes,
  StageReached,
}
