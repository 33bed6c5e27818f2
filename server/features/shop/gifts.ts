/*
 * Sells gifts in several independent sequences, one for each type, where buying a gift puts the
 * next one on sale. Each shelf pairs a repeating period with a stored position, and the position
 * starts again from 0 when the period's start changes. `offer` compares the requested gift with
 * that position and the unlock rules; its delivery step moves the position on and tells the
 * client.
 */
import { PB_SCRaShopGiftInfo } from '#proto';
import { shop_gift } from '../../../config/shop_gift';
import { ACTIVITY_TYPE } from '../../../src/core/enums/Activity';
import { ItemColor } from '../../../src/core/enums/Items';
import { GiftType, GiftUnlock, ShopConfig } from '../../../src/core/enums/Shop';
import { Mod } from '../../../src/core/mod/Mod';
import type { Feature, Offer, Period, Step } from '../../role/Feature';
import { furthest, isPassed, isUnlocked } from '../../role/mainline';
import { obtainableHeroes } from '../../role/obtainable';
import { everyDays } from '../../role/periods';
import { DAY, renewedPart, Role } from '../../role/Role';

type Row = (typeof shop_gift.shop_gift)[number];

/** By type: after so many days its gifts are on sale again, from the first one on. */
const DAYS = [1, 3, 4, 3, 3];

/** By type: until when its gifts run, and which one is next. One without a row leaves its place empty. */
const SHELVES = DAYS.map((days, type) => {
  // With no current period, start and end fall back to 0, so the shelf can still be read and
  // reported.
  const run = (role: Role): Period => everyDays(days)(role) ?? { start: 0, end: 0 };
  return {
    run,
    next: renewedPart(
      `shopGift${type}`,
      (role) => run(role).start,
      () => ({ seq: 0 }),
      days > 1 ? DAY : DAY / 2,
    ),
  };
});

const tell: Step = (role, out) => {
  const shopList = SHELVES.map(({ run, next }) => ({ seq: next(role).seq, endTime: run(role).end }));
  out.push(PB_SCRaShopGiftInfo.create({ shopList }));
};

/**
 * Conditions by `unlock_type`; each gets the role and the row's `unlock_pram` as its threshold.
 */
const UNLOCKS: Readonly<Record<number, (role: Role, least: number) => boolean>> = {
  [GiftUnlock.StagePassed]: isPassed,
  [GiftUnlock.PurpleHeroes]: (role, count) =>
    obtainableHeroes(role).filter(({ colour }) => colour === ItemColor.Purple).length >= count,
  [GiftUnlock.StageReached]: (role, stage) => furthest(role).level >= stage,
};

function maySee(role: Role, { type, unlock_type, unlock_pram }: Row): boolean {
  // Two of the types exclude each other: once the gene module is unlocked `BeforeGenes`
  // disappears, and until then `Genes` does.
  const hidden = isUnlocked(role, Mod.HeroInfo.Gene) ? GiftType.BeforeGenes : GiftType.Genes;
  // An `unlock_type` without an entry in the table sets no condition.
  return type !== hidden && (UNLOCKS[unlock_type]?.(role, unlock_pram) ?? true);
}

function offer(role: Role, type: number, seq: number): Offer | undefined {
  const row = shop_gift.shop_gift.find((one) => one.type === type && one.seq === seq);
  const next = SHELVES[type]?.next(role);
  // Gifts sell strictly in order. At position 2 a request for seq 1 or 3 gets no offer, and
  // neither does a type without a shelf.
  if (!row || next?.seq !== seq || !maySee(role, row)) return undefined;
  const deliver: Step = (buyer, out) => {
    next.seq += 1;
    tell(buyer, out);
  };
  return { price: row.price, items: row.reward_item, deliver };
}

export const feature: Feature = {
  login: tell,
  newDay: tell,
  activities: { [ACTIVITY_TYPE.ShopGift]: { operations: { [ShopConfig.GiftReqType.info]: tell } } },
  offers: { [ACTIVITY_TYPE.ShopGift]: offer },
};
