/*
 * Sells a card that lasts seven days and lets its holder claim the pieces of one hero each day.
 * The expiry time and the last piece stay with the role, while the number of claims is kept in a
 * daily part. A claim checks the card, then the day, then whether the piece is open, and changes
 * state only after all three.
 */
import { PB_CSSevenDayHeroReq, PB_SCSevenDayHeroInfo } from '#proto';
import { ItemId, pieceOf } from '../../../config/ids';
import { item } from '../../../config/row';
import { supply_card } from '../../../config/supply_card';
import { RechargeType } from '../../../src/core/enums/Orders';
import { openPieces } from '../../../src/features/offers/supplyCard/openPieces';
import { type Feature, handle, type Step } from '../../role/Feature';
import { gain, Reason } from '../../role/gain';
import { obtainableHeroes } from '../../role/obtainable';
import { Out } from '../../role/Out';
import { Notice, refuse } from '../../role/refuse';
import { dailyPart, DAY, part, Role } from '../../role/Role';
import { constants, tables } from '../../role/tables';

const SECONDS = 7 * DAY;
const { price, pay_item_num } = constants(supply_card.supply_card_pay);

/** `heroId` is the piece that was claimed last. */
const card = part('supplyCard', () => ({ expiryTime: 0, heroId: 0 }));
const today = dailyPart('supplyCardToday', () => ({ fetchRewardTimes: 0 }));

const tell: Step = (role, out) => {
  const { fetchRewardTimes } = today(role);
  out.push(PB_SCSevenDayHeroInfo.create({ ...card(role), fetchRewardTimes }));
};

function claim(role: Role, { p1: seq }: PB_CSSevenDayHeroReq, out: Out): void {
  const row = supply_card.hero.find((one) => one.seq === seq);
  // The card has ended at the very second of expiryTime, and a role that never bought one has 0
  // there.
  if (card(role).expiryTime <= role.now) return refuse(out, Notice.NotOwned);
  if (today(role).fetchRewardTimes > 0) return refuse(out, Notice.NoneLeftToday);
  const obtainable = obtainableHeroes(role).map(({ piece }) => piece);
  // Which pieces are open depends on the heroes this role can obtain, so it is worked out anew for
  // each claim instead of being stored.
  const open = openPieces(supply_card.hero, tables.heroes, ({ hero_id }) => obtainable.includes(pieceOf(hero_id)));
  if (!row || !open.includes(row.item_id)) return refuse(out, Notice.NotOpen);
  // The claim and its piece are recorded before tell, which reads both parts for its message.
  today(role).fetchRewardTimes = 1;
  card(role).heroId = row.item_id;
  tell(role, out);
  gain(role, out, [item(row.item_id, row.item_id_num)], Reason.Common);
}

/** Seven days, after those that are left. */
const extend: Step = (role, out) => {
  // Buying early loses nothing: with two days left the card then runs for nine, and an expired one
  // runs for seven from now.
  card(role).expiryTime = Math.max(card(role).expiryTime, role.now) + SECONDS;
  tell(role, out);
};

export const feature: Feature = {
  login: tell,
  newDay: tell,
  requests: [handle(PB_CSSevenDayHeroReq, claim)],
  offers: {
    [RechargeType.BUY_TYPE_SEVEN_DAY_HERO]: (_role, seq) =>
      seq === 0 ? { price, items: [item(ItemId.Diamond, pay_item_num)], deliver: extend } : undefined,
  },
};
