/*
 * Answers the territory requests of the client. `inTerritory` wraps each operation: it refuses
 * while the territory is closed, then lets `catchUp` deliver resources and play raids that are
 * due, and only then acts. The operations thus work on current slots in the shared estate, and end
 * by telling the client what changed. `wakeUp` does the same catching up outside requests, and
 * settles the player in once the territory is unlocked.
 */
import { PB_CSTerritoryReq, PB_SCGetItemNotice } from '#proto';
import { Deed } from '../../../config/deeds';
import { item, type ItemNum } from '../../../config/row';
import { territory } from '../../../config/territory';
import { AdType } from '../../../src/core/enums/Role';
import { Mod } from '../../../src/core/mod/Mod';
import {
  efficiencyTier,
  nextCartRow,
  TerritoryReqType,
  TerritoryRetType,
} from '../../../src/features/territory/TerritoryConfig';
import { countOf, pay } from '../../role/counts';
import { did } from '../../role/deeds';
import { type Feature, type Operation, operations } from '../../role/Feature';
import { itemData, Reason } from '../../role/gain';
import { isUnlocked } from '../../role/mainline';
import { inventedPlayers } from '../../role/neighbours';
import { Out } from '../../role/Out';
import { Notice, refuse } from '../../role/refuse';
import { Role } from '../../role/Role';
import { constants } from '../../role/tables';
import { unpack } from '../../role/unpack';
import { CLOCK_SLACK } from '../../settings';
import { cartsAt, cartsOut, catchUp, estate, findNeighbours, landOf, settleIn } from './lands';
import { tellJobs, tellNeighbours, tellRecords, tellTerritory } from './messages';
import { offerParts } from './partsGift';
import { freshSlot, isIdle, resourceOf, setCarts, type Slot } from './slot';

const { bug_monster_item, re_item, re_item_num1, other_territory_refresh } = constants(territory.other);

/**
 * The role's own land exists only after `settleIn`. The test uses `in` because `landOf` would
 * create the land.
 */
const isOpen = (role: Role): boolean => role.id in estate(role).lands;

function wakeUp(role: Role, out: Out): void {
  if (isOpen(role)) catchUp(role, out, role.now);
  else if (isUnlocked(role, Mod.Territory.View)) settleIn(role, out);
}

/** A request that a count-down has sent finds its resource arrived, also when the client's clock is a little ahead. */
const inTerritory =
  (act: Operation): Operation =>
  (role, out, ...params) => {
    // This must come before `catchUp`: a raid there calls `landOf`, which would create the land
    // and make the territory look open without `settleIn` having run.
    if (!isOpen(role)) return refuse(out, Notice.NotOpen);
    catchUp(role, out, role.now + CLOCK_SLACK);
    act(role, out, ...params);
  };

function visit(role: Role, out: Out, owner = 0): void {
  // The default owner 0 is nobody, so a request without an owner is refused and shows the role's
  // own land.
  const isThere = owner === role.id || inventedPlayers(role).some(({ id }) => id === owner);
  // Besides choosing what is shown, this keeps the visited land alive, as `findNeighbours` forgets
  // lands that are neither viewed, hostile nor worked on.
  estate(role).viewing = isThere ? owner : role.id;
  if (!isThere) refuse(out, Notice.Gone);
  tellTerritory(role, out, TerritoryRetType.info);
  if (owner !== role.id) tellTerritory(role, out, TerritoryRetType.bot_run_num);
}

/** Shows what the carts have brought since the player last looked, and where they are now. */
function announce(role: Role, out: Out): void {
  // Emptying the list while reading it makes each delivery show once. The goods themselves were
  // gained on delivery.
  const arrived = estate(role).arrived.splice(0);
  if (arrived.length > 0)
    out.push(PB_SCGetItemNotice.create({ getType: Reason.Common, itemList: itemData(unpack(role, arrived)) }));
  tellTerritory(role, out, TerritoryRetType.reward_count);
  tellTerritory(role, out, TerritoryRetType.bot_run_num);
  tellJobs(role, out);
}

/**
 * Gives the reason against sending this many carts, or undefined if they may go. `carts` is the
 * total wanted at the slot, not the number to add.
 */
function whyNot(role: Role, owner: number, slot: Slot, carts: number): Notice | undefined {
  const row = resourceOf(slot);
  if (!row) return Notice.Gone;
  if (owner !== role.id && slot.attackerId !== 0 && slot.attackerId !== role.id) return Notice.Plundering;
  // 0 is allowed, and calls the carts back.
  if (carts < 0 || carts > row.max_monster) return Notice.Impossible;
  // Only the additional carts must be free. With 2 carts owned, one here and one elsewhere, asking
  // for 2 needs 1 more while 0 are free, so it is refused; asking for 1 needs none.
  return carts - cartsAt(role, owner, slot) > estate(role).carts - cartsOut(role) ? Notice.NotEnough : undefined;
}

function sendCarts(role: Role, out: Out, owner = 0, index = 0, carts = 0): void {
  const state = estate(role);
  // Read directly and not through `landOf`, so that a land the role has not met yields Gone
  // instead of being created.
  const slot = state.lands[owner]?.[index];
  if (!slot) return refuse(out, Notice.Gone);
  const why = whyNot(role, owner, slot, carts);
  // Taken before `setCarts`, after which the difference would be 0.
  const more = carts - cartsAt(role, owner, slot);
  if (why) refuse(out, why);
  else {
    // Where no tier is found the efficiency is undefined, and `setCarts` falls back to its default
    // of 100.
    setCarts(
      slot,
      role.now,
      owner === role.id ? 'owner' : role.id,
      carts,
      efficiencyTier(territory, state.power)?.efficiency,
    );
    did(role, out, Deed.Cart, more);
  }
  // Sent after a refusal too, so that the client shows the carts as they really are.
  tellTerritory(role, out, TerritoryRetType.fetch_item);
  tellTerritory(role, out, TerritoryRetType.bot_run_num);
  tellJobs(role, out);
}

function buyCart(role: Role, out: Out): void {
  const state = estate(role);
  const price = nextCartRow(territory, state.bought)?.bug_price ?? 0;
  // At a price of 50 with 20 in the bag, the player is offered a box for the missing 30.
  if (!pay(role, out, [item(bug_monster_item, price)]))
    return offerParts(role, out, price - countOf(role, bug_monster_item));
  // `bought` selects the next price, while `carts` also includes the two given at the start: after
  // one purchase they are 1 and 3.
  state.bought += 1;
  state.carts += 1;
  tellTerritory(role, out, TerritoryRetType.buy_bot);
}

function otherNeighbours(role: Role, out: Out): void {
  const state = estate(role);
  // The table's value is multiplied by 60 to match the clock's seconds: 10 would mean a wait of
  // 600. A request may come early by the clock slack.
  if (role.now + CLOCK_SLACK < state.neighbourTime + 60 * other_territory_refresh) return refuse(out, Notice.TooSoon);
  state.neighbourTime = role.now;
  findNeighbours(role);
  tellNeighbours(role, out);
}

/**
 * Makes the operation that replaces the resources of idle slots. The request charges an item for
 * it, the advert has an empty price.
 */
const restock = (price: readonly ItemNum[]): Operation =>
  inTerritory((role, out) => {
    const land = landOf(role, role.id);
    // Tested before paying, so that nothing is charged when every slot has carts at work.
    if (!land.some(isIdle)) return refuse(out, Notice.Busy);
    if (!pay(role, out, price)) return;
    // Empty slots are idle too, and get a resource at once instead of after their regrowth. Slots
    // with carts keep theirs.
    land.forEach((slot, index) => isIdle(slot) && (land[index] = freshSlot(role, role.now)));
    tellTerritory(role, out, TerritoryRetType.refresh_item);
  });

export const feature: Feature = {
  wakeUp,
  requests: [
    operations(PB_CSTerritoryReq, ({ type, param }) => [type, ...param], {
      [TerritoryReqType.info]: inTerritory(visit),
      [TerritoryReqType.neighbour]: inTerritory(tellNeighbours),
      [TerritoryReqType.fetch_item]: inTerritory(sendCarts),
      [TerritoryReqType.fetch_reward]: inTerritory(announce),
      [TerritoryReqType.buy]: inTerritory(buyCart),
      [TerritoryReqType.bot_status]: inTerritory(announce),
      [TerritoryReqType.refresh_neighbour]: inTerritory(otherNeighbours),
      [TerritoryReqType.report]: inTerritory(tellRecords),
      [TerritoryReqType.refresh_item]: restock([item(re_item, re_item_num1)]),
      [TerritoryReqType.open_ui]: inTerritory(announce),
    }),
  ],
  adverts: { [AdType.territory_flush]: restock([]) },
};
