/*
 * Joins the fishing handlers to the game: requests, the paid card, adverts, the ranking and items
 * gained elsewhere. Casting, orders and tackle do their work in their own modules; what is handled
 * here is the handbook, the card, travel and bread. These share the state of `fisher`, and `today`
 * for what belongs to one day. Handlers change the state first and then push the message that is
 * built from it.
 */
import { PB_CSRoleFishReq } from '#proto';
import { Deed } from '../../../config/deeds';
import { fish } from '../../../config/fish';
import { ItemId } from '../../../config/ids';
import { item } from '../../../config/row';
import { Notice } from '../../../src/core/enums/Notice';
import { RechargeType } from '../../../src/core/enums/Orders';
import { RANK_TYPE } from '../../../src/core/enums/Rank';
import { AdType } from '../../../src/core/enums/Role';
import { Mod } from '../../../src/core/mod/Mod';
import { FishReq } from '../../../src/features/fishing/FishConfig';
import { speciesOf } from '../../../src/features/fishing/rules';
import { claimId } from '../../role/claims';
import { addCount, countOf } from '../../role/counts';
import { type Feature, operations, type Score } from '../../role/Feature';
import { advertAward, gain, Reason } from '../../role/gain';
import { isUnlocked } from '../../role/mainline';
import { steadyChance } from '../../role/neighbours';
import type { Out } from '../../role/Out';
import { daysLater } from '../../role/periods';
import { refuse } from '../../role/refuse';
import type { Role } from '../../role/Role';
import { constants } from '../../role/tables';
import { box, cast, sell, sellBoxed, settling } from './casting';
import { bookInfo, commonInfo, powerInfo, wholeInfo } from './messages';
import { claimOrder, handIn, placeOrders, replaceOrder } from './orders';
import { boxScore, fisher, openIslands, recoverBread, today } from './state';
import { activateSkins, buy, chooseBait, sellSkin, upgrade, wear } from './tackle';

const CARD_DAYS = 30;
const card = constants(fish.other);

function claimGroup(role: Role, out: Out, seq: number): void {
  const { claimedGroups, longest, pending } = fisher(role);
  const group = fish.tujian.find((row) => row.seq === seq);
  if (!group) return refuse(out, Notice.NotReached);
  // The waiting catch counts as known, though `settling` writes it into `longest` only once it is
  // dealt with. Without this a group would be refused while its last fish is still on the line.
  const isWhole = speciesOf(group).every((id) => longest[id] || id === pending.fishId);
  if (!claimId(out, claimedGroups, seq, isWhole)) return;
  gain(role, out, group.reward, Reason.Common);
  out.push(bookInfo(role));
}

function claimCard(role: Role, out: Out): void {
  if (fisher(role).cardEnd <= role.now) return refuse(out, Notice.NotOpen);
  // The mark lies in the state of the day, while the card's end lies in the lasting state.
  if (today(role).cardClaimed) return refuse(out, Notice.Claimed);
  today(role).cardClaimed = true;
  gain(role, out, [item(card.bread_id, card.daily_bread), item(card.refresh_time, card.daily_refresh)], Reason.Common);
  out.push(commonInfo(role));
}

function travel(role: Role, out: Out, island: number): void {
  if (!openIslands(role).includes(island)) return refuse(out, Notice.NotOpen);
  fisher(role).areaId = island;
  out.push(commonInfo(role));
}

function extendCard(role: Role, out: Out): void {
  const state = fisher(role);
  // A card that still runs is extended from its end, so 10 days left become 40; one that has run
  // out starts again from now.
  state.cardEnd = daysLater(Math.max(role.now, state.cardEnd), CARD_DAYS);
  out.push(commonInfo(role));
}

/** Bread and skins come as items, from anywhere in the game; neither stays in the bag. */
function gained(role: Role, out: Out, count: number, itemId: number): void {
  // Skins are matched by the item that unlocks them, and `activateSkins` looks for itself at what
  // there is to activate.
  if (fish.tool_image.some(({ jihuo_item }) => jihuo_item === itemId)) activateSkins(role, out);
  if (itemId !== ItemId.Bread) return;
  // Bread moves from the bag to the fisher's own counter: the count just gained is taken off here
  // and added there.
  addCount(role, out, itemId, -count);
  fisher(role).bread += count;
  out.push(powerInfo(role));
}

/** An invented player's box grows with the stage that it has reached. */
const score: Score = ({ id, role, stage }) =>
  role ? boxScore(role) : Math.round(stage * stage * (30 + 90 * steadyChance(id).next()));

/** Every island is open, and the common fish are in the box. */
function stock(role: Role, out: Out): void {
  const state = fisher(role);
  // Raised to the highest unlock level of the islands, and never lowered.
  state.level = Math.max(state.level, ...fish.island_info.map(({ unlock_level }) => unlock_level));
  for (const { fish_id, quality, length2 } of fish.fish_info)
    if (quality <= 2) state.longest[fish_id] = state.boxed[fish_id] ??= length2;
  // Takes away as much bread as the bag holds, which leaves none there.
  addCount(role, out, ItemId.Bread, -countOf(role, ItemId.Bread));
}

function tell(role: Role, out: Out): void {
  // Orders and skins come before the message, because `wholeInfo` reads both. `placeOrders` only
  // fills free slots, so a second login on the same day keeps the orders.
  placeOrders(role);
  activateSkins(role, out);
  out.push(wholeInfo(role));
}

export const feature: Feature = {
  login: tell,
  newDay: tell,
  wakeUp: recoverBread,
  requests: [
    operations(PB_CSRoleFishReq, ({ reqType, p1, p2 }) => [reqType, p1, p2], {
      [FishReq.info]: tell,
      [FishReq.fish]: cast,
      [FishReq.put]: settling(box),
      [FishReq.sub_task]: settling(handIn),
      [FishReq.sell]: settling((role, out, caught) => {
        // A sale cannot be refused, so it returns true and `settling` clears the catch.
        sell(role, out, caught);
        return true;
      }),
      [FishReq.sell_fish]: sellBoxed,
      [FishReq.task_reward]: claimOrder,
      [FishReq.flush_task]: replaceOrder,
      [FishReq.fectch_handbook]: claimGroup,
      [FishReq.up_tool]: upgrade,
      [FishReq.fashion]: wear,
      [FishReq.fashion_sell]: sellSkin,
      [FishReq.buy]: buy,
      [FishReq.card_reward]: claimCard,
      [FishReq.enter_map]: travel,
      [FishReq.set_bait]: chooseBait,
    }),
  ],
  offers: {
    // No offer is made until fishing is unlocked. The diamonds come with the purchase, and
    // `extendCard` adds the days.
    [RechargeType.BUY_TYPE_FISH_CARD]: (role) =>
      isUnlocked(role, Mod.Fish.View)
        ? { price: card.price, items: [item(ItemId.Diamond, card.reward)], deliver: extendCard }
        : undefined,
  },
  adverts: { [AdType.fish_bread]: advertAward(AdType.fish_bread) },
  rankings: { [RANK_TYPE.Fish]: score },
  stock,
  hears: { [Deed.Gain]: gained },
};
