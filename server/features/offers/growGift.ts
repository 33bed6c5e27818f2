/*
 * Puts a growth pack on sale for a day when a hero is woken or raised. The hero's level picks the
 * pack, and timedGifts keeps the list, the end times and the pause. An order finds an offer only
 * while its pack is in that list, and delivery takes the pack out.
 */
import { PB_SCRaGrowGiftInfo } from '#proto';
import { Deed } from '../../../config/deeds';
import { grow_pack } from '../../../config/grow_pack';
import { ACTIVITY_TYPE } from '../../../src/core/enums/Activity';
import { Mod } from '../../../src/core/mod/Mod';
import type { Feature, Listener, Offer } from '../../role/Feature';
import { heroOf } from '../../role/heroes';
import { isUnlocked } from '../../role/mainline';
import { DAY, Role } from '../../role/Role';
import { timedGifts } from './timedGifts';

/** The same pack does not turn up again for so long. */
const PAUSE = 5 * DAY;
/** The level of a hero from which each pack is the one that turns up. */
const FROM_LEVEL = [1, 4, 7, 10];

const gifts = timedGifts('growthGifts', DAY, (list) =>
  PB_SCRaGrowGiftInfo.create({ giftList: list.map(({ id, endTime }) => ({ seq: id, endTime })) }),
);

const heroGrew: Listener = (role, out, _count, heroId) => {
  const level = heroOf(role, heroId)?.heroLevel ?? 1;
  // The number of levels reached, less one, is the row's index: level 5 has reached 1 and 4, which
  // gives index 1. The packs must therefore stand in the order of FROM_LEVEL.
  const row = grow_pack.gift_configure[FROM_LEVEL.filter((from) => from <= level).length - 1];
  // The pause runs from the moment the pack turned up, not from its end or its purchase.
  if (row && isUnlocked(role, Mod.GrowUpGift.View)) gifts.add(role, out, row.seq, PAUSE);
};

function offer(role: Role, seq: number): Offer | undefined {
  const row = grow_pack.gift_configure.find((one) => one.seq === seq);
  if (!row || !gifts.of(role).some(({ id }) => id === seq)) return undefined;
  return { price: row.price, items: row.reward_item, deliver: gifts.sold(seq) };
}

export const feature: Feature = {
  ...gifts.feature,
  offers: { [ACTIVITY_TYPE.GrowGift]: offer },
  hears: { [Deed.WakeHero]: heroGrew, [Deed.HeroUp]: heroGrew },
};
