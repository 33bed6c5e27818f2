import type { ACTIVITY_TYPE } from './Activity';

/** The types of orders that belong to no timed activity. */
export enum RechargeType {
  /** A pack of diamonds. */
  BUY_TIME_TYPE_CHONGZHI = 1,
  BUY_TYPE_MONEY_BOX = 2,
  BUY_TYPE_SEVEN_DAY_HERO = 3,
  BUY_TYPE_GROWTH_FUND = 4,
  BUY_TYPE_AD_PASS = 5,
  BUY_TYPE_FISH_CARD = 6,
  /** No order has it: it only names a pay guard and a purchase point of the shop. */
  BUY_TYPE_GENE_GIFT = BUY_TYPE_FISH_CARD,
  BUY_TYPE_ARENA_SKIN = 7,
  BUY_TYPE_HORCRUXESACTIVITY_SHOP = 8,
  BUY_TYPE_HORCRUXESACTIVITY_GIFT = 9,
}

/** What an order buys. An activity sells under its own type. */
export type OrderType = RechargeType | ACTIVITY_TYPE;
