/*
 * Checks and carries out what a player asks of the arena outside a fight, and ties fights, seasons
 * and offers into one feature. An operation either refuses or changes the role's arena state and
 * then tells the client the part concerned. Matches and battles go to the fights module. Waking up
 * refills tickets, turns the season and lets attacks happen, in that order.
 */
import { PB_CSArenaReq } from '#proto';
import { arena as table } from '../../../config/arena';
import { arena_daily_gift } from '../../../config/arena_daily_gift';
import { Deed } from '../../../config/deeds';
import { ItemId } from '../../../config/ids';
import { item } from '../../../config/row';
import { shop_cfg } from '../../../config/shop_cfg';
import { ACTIVITY_TYPE } from '../../../src/core/enums/Activity';
import { ArenaReq, MAX_IN_FIGHT_HERO_COUNT as SLOTS, MAX_IN_FIGHT_SKILL_COUNT } from '../../../src/core/enums/Arena';
import { SceneType } from '../../../src/core/enums/Battle';
import { RechargeType } from '../../../src/core/enums/Orders';
import { RANK_TYPE } from '../../../src/core/enums/Rank';
import { Mod } from '../../../src/core/mod/Mod';
import { claimId } from '../../role/claims';
import { addCount, countOf, pay } from '../../role/counts';
import { type Feature, type Offers, type Operation, operations, type Step } from '../../role/Feature';
import { gain, Reason } from '../../role/gain';
import { heroOf } from '../../role/heroes';
import { isUnlocked } from '../../role/mainline';
import { Notice, refuse } from '../../role/refuse';
import { exchange, limitedPack } from '../../role/tally';
import { arenaBattle, match } from './fights';
import { addPoints, tierOf, turnSeason } from './ladder';
import { mayChoose } from './lineUp';
import { sufferAttacks } from './opponents';
import { RULES, seasonAt } from './season';
import { arena, FOR_EVER, hasSkin, today } from './state';
import { rankOf, tellAll, tellDay, tellInfo, tellReports, tellShop, tellSkins } from './tell';

const isDistinct = (ids: readonly number[]): boolean => new Set(ids).size === ids.length;

/** The ids by slot, then the levels; a level only tells a lent hero (0) from the player's own. */
const setHeroes: Operation = (role, out, ...params) => {
  // If there were 3 slots, 5 0 7 1 0 0 would mean the player's own hero 5, an empty slot and the
  // lent hero 7.
  const lineUp = params.slice(0, SLOTS).map((id, slot) => ({ id, lent: id !== 0 && params[SLOTS + slot] === 0 }));
  // Empty slots are left out, or two of them would count as the same hero placed twice.
  const placed = lineUp.filter(({ id }) => id !== 0);
  // The exact length matters: a missing level is undefined, not 0, and would make a lent hero look
  // like an own one.
  if (params.length !== 2 * SLOTS || placed.length === 0 || !isDistinct(placed.map(({ id }) => id)))
    return refuse(out, Notice.Impossible);
  // Between seasons there is no list of lent heroes, so a line-up with one is refused.
  if (!placed.every(({ id, lent }) => (lent ? seasonAt(role.now)?.lent.has(id) : heroOf(role, id))))
    return refuse(out, Notice.NotOwned);
  // Only id and lent are saved, not the level sent; fightersOf looks up the present one. Skills
  // chosen earlier stay saved, and sideOf drops those that the new heroes don't open.
  arena(role).lineUp = lineUp;
  tellInfo(role, out);
};

const setSkills: Operation = (role, out, ...skills) => {
  // Judged by the saved line-up, so heroes must be set before the skills they open. An empty list
  // passes and clears the choice.
  if (skills.length > MAX_IN_FIGHT_SKILL_COUNT || !isDistinct(skills) || !skills.every(mayChoose(role)))
    return refuse(out, Notice.Impossible);
  arena(role).skills = skills;
  tellInfo(role, out);
};

const setSkin: Operation = (role, out, seq = 0) => {
  if (!hasSkin(role, seq)) return refuse(out, Notice.NotOwned);
  arena(role).skin = seq;
  tellInfo(role, out);
};

const setQuickFight: Operation = (role, out, on = 0) => {
  // Switching on needs enough settled fights; switching off is possible at any time.
  if (on && arena(role).fights < RULES.auto_fight_num) return refuse(out, Notice.NotReached);
  arena(role).isQuick = on !== 0;
  tellInfo(role, out);
};

const buyGoods: Operation = (role, out, seq = -1) => {
  const row = table.shop.find((one) => one.seq === seq);
  const good = row && { seq, limit: row.buy_num, price: row.money_item, items: row.reward_item };
  if (exchange(role, out, arena(role).bought, good)) tellShop(role, out);
};

const buyTickets: Operation = (role, out, count = 0) => {
  const { challenge_item_price, challenge_item_buy_max } = RULES;
  // The limit is on what was bought today, not on the tickets held.
  if (count < 1 || today(role).tickets + count > challenge_item_buy_max) return refuse(out, Notice.NoneLeftToday);
  // Payment comes before the count and the tickets, so a failed one changes neither.
  if (!pay(role, out, [item(ItemId.Diamond, count * challenge_item_price)])) return;
  today(role).tickets += count;
  gain(role, out, [item(ItemId.ArenaTicket, count)]);
  tellDay(role, out);
};

const claimTier: Operation = (role, out, rank, order) => {
  const state = arena(role);
  const row = table.rank.find((one) => one.rank === rank && one.rank_order === order);
  if (!row || !isUnlocked(role, Mod.Arena.View)) return refuse(out, Notice.NotReached);
  // The condition compares the row's seq with the present tier: at tier 4, rows with seq 4 or
  // lower can be claimed.
  if (!claimId(out, state.claimed, row.seq, row.seq <= state.tier)) return;
  tellInfo(role, out);
  gain(role, out, row.rank_reward, Reason.Common);
};

const skinOffer: Offers = (role, index) => {
  // Rows with a negative index are never offered, even if that index is asked for.
  const skin = table.pvp_skin.find((row) => row.index >= 0 && row.index === index);
  const price = shop_cfg.shop_rmb.find((row) => row.index === index)?.price;
  // No offer without a price or for a skin already owned, so it can't be bought twice.
  if (!skin || !price || hasSkin(role, skin.seq)) return undefined;
  const deliver: Step = (buyer, out) => {
    // The skin is no item, hence the empty list and this step. It overwrites the end that an
    // earlier loan of the same skin may have left.
    arena(buyer).skins[skin.seq] = FOR_EVER;
    tellSkins(buyer, out);
  };
  return { price, items: [], deliver };
};

const giftOffer: Offers = (role, seq) => {
  const row = arena_daily_gift.gift_list.find((one) => one.seq === seq);
  return limitedPack(role, row, (one) => today(one).gifts, tellDay);
};

/** Each day fills the tickets up to their cap. They lie in the bag, but the client reads them from the arena's info. */
const wakeUp: Step = (role, out) => {
  const day = today(role);
  const lacking = RULES.challenge_item_max - countOf(role, ItemId.ArenaTicket);
  // With a cap of 5, 3 tickets get 2 more, while 8 stay as they are.
  if (!day.refilled && lacking > 0) addCount(role, out, ItemId.ArenaTicket, lacking);
  // Set even when nothing was lacking; otherwise tickets spent later in the day would be filled up
  // again.
  day.refilled = true;
  // Must come before the attacks, since their rivals are drawn by the player's present tier.
  if (turnSeason(role, out)) tellAll(role, out);
  sufferAttacks(role);
};

/**
 * Both parameter lists are joined into one, which is why setHeroes finds the levels behind the
 * ids.
 */
export const feature: Feature = {
  wakeUp,
  login: tellAll,
  newDay: tellAll,
  requests: [
    operations(PB_CSArenaReq, ({ type, param1, param2 }) => [type, ...param1, ...param2], {
      [ArenaReq.Info]: tellAll,
      [ArenaReq.SetHero]: setHeroes,
      [ArenaReq.SetSkill]: setSkills,
      [ArenaReq.Match]: match,
      [ArenaReq.ShopInfo]: tellShop,
      [ArenaReq.ShopBuy]: buyGoods,
      [ArenaReq.ReportInfo]: tellReports,
      [ArenaReq.SetSkin]: setSkin,
      [ArenaReq.BuyChallengeItem]: buyTickets,
      [ArenaReq.GetReward]: claimTier,
      [ArenaReq.SetQuickFight]: setQuickFight,
    }),
  ],
  activities: { [ACTIVITY_TYPE.Arena]: { schedule: ({ now }) => seasonAt(now) } },
  offers: { [RechargeType.BUY_TYPE_ARENA_SKIN]: skinOffer, [ACTIVITY_TYPE.ArenaGift]: giftOffer },
  battles: { [SceneType.Arena]: arenaBattle },
  rankings: {
    [RANK_TYPE.Arena](one, role) {
      const { rank, rankOrder } = rankOf(tierOf(one, role));
      // Rank 3 with order 2 gives 302, so the rank decides first and the order only within it, as
      // long as orders stay below 100.
      return 100 * rank + rankOrder;
    },
  },
  commands: {
    GMArenaAddScore(role, out, points = 0) {
      // Negative points work too, and can take the player down through several tiers.
      addPoints(role, points);
      tellAll(role, out);
    },
  },
  hears: { [Deed.Gain]: (role, out, _count, id) => id === ItemId.ArenaTicket && tellInfo(role, out) },
};
