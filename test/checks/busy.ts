/*
 * Adds two commands for checks: one heaps deeds, goods and things to claim on a role, the other
 * empties its bag. They work on the role directly through the features' own functions and
 * handlers, not through requests from a client. Both end by telling the client everything, since
 * it has asked for none of these changes itself.
 */
import { type Message, PB_CSBattleRet, PB_CSDailyTaskReq, PB_CSRandActivityOperaReq } from '#proto';
import { Deed } from '../../config/deeds';
import { ItemId } from '../../config/ids';
import { other } from '../../config/item/other';
import { item, range } from '../../config/row';
import { arena } from '../../server/features/arena/state';
import { placeOrders } from '../../server/features/fishing/orders';
import { today as fishingDay } from '../../server/features/fishing/state';
import { countFriend } from '../../server/features/invite';
import { run as temple } from '../../server/features/temple/run';
import { addStamina } from '../../server/features/temple/stamina';
import { offerParts } from '../../server/features/territory/partsGift';
import { addCount, allCounts } from '../../server/role/counts';
import { did } from '../../server/role/deeds';
import { type Feature, type Step, tellEverything } from '../../server/role/Feature';
import { gain } from '../../server/role/gain';
import { heroes } from '../../server/role/heroes';
import { deliver, offerFor } from '../../server/role/orders';
import { Out } from '../../server/role/Out';
import { periodOf } from '../../server/role/periods';
import type { Role } from '../../server/role/Role';
import { tables } from '../../server/role/tables';
import { ACTIVITY_TYPE } from '../../src/core/enums/Activity';
import { SceneType } from '../../src/core/enums/Battle';
import { PlantingOp } from '../../src/core/enums/EventOps';
import { RechargeType } from '../../src/core/enums/Orders';
import { classOf } from '../../src/core/net/MsgId';
import { numbersOf } from './operations';

const MUCH = 1000;
/** The furthest first. */
const STAGES = tables.stages.map(({ barrier_id }) => barrier_id).reverse();

/** So many claimed tasks and planted cells fill a chest. */
const TASKS = 8;
const CELLS = 50;
const PLANTING = { randActivityType: ACTIVITY_TYPE.Cultivate, operaType: PlantingOp.OpenCell };

/** As the client would, so many times. */
function ask(role: Role, out: Out, times: number, request: (at: number) => Message): void {
  // With `times` 8, `at` runs from 0 to 7. The message is made anew for each handler, so that none
  // gets an object that another has already used. A request without handlers does nothing.
  for (const at of range(0, times - 1))
    for (const { answer } of role.world.features.requests.get(classOf(request(at))) ?? [])
      answer(role, request(at), out);
}

/** Wins a battle of each kind. */
const winAll: Step = (role, out) => {
  for (const battleMode of numbersOf(SceneType)) {
    const battle = role.world.features.battles[battleMode];
    // STAGES begins with the furthest, so this finds the furthest stage that is open to the role.
    // A mode without a battle or without an open stage is passed over.
    const stage = STAGES.find((one) => battle?.isOpen(role, one));
    const counts = { killMonster: MUCH, compNum: MUCH };
    const message = PB_CSBattleRet.create({ battleResult: 1, battleMode, battleRound: MUCH, ...counts });
    if (stage) battle?.settle(role, { win: true, stage, rounds: MUCH, paidRounds: 0, again: false, message }, out);
  }
};

/**
 * `command('busy')` stands for a very busy day: much of every deed and of every item, a friend, letters, offers, and the
 * supply card. After `command('poor')` nothing is left in the bag.
 */
export const busy: Feature = {
  commands: {
    busy(role, told) {
      // Nobody wants to close that many popups.
      const out = new Out();
      const { commands } = role.world.features;
      // Only activities that have no period now are moved on; those already running are left as
      // they are. This comes before the deeds and wins below.
      for (const type of numbersOf(ACTIVITY_TYPE))
        if (!periodOf(role, type)) commands['ranextstate']?.(role, out, type);
      // Each deed is done once per scene, 1000 at a time, so with three scenes it would add up to
      // 3000. Gain is left out here because the items come through `gain` further down.
      for (const deed of numbersOf(Deed).filter((one) => one !== Deed.Gain))
        for (const scene of numbersOf(SceneType)) did(role, out, deed, MUCH, scene);
      winAll(role, out);
      const items = Object.values(other).filter(({ id }) => id !== ItemId.Exp);
      gain(
        role,
        out,
        items.map(({ id }) => item(id, id === ItemId.OmniCard ? 100_000 : MUCH)),
      );
      // Asks for the tasks 0 to 7, after the deeds and wins above have been done.
      ask(role, out, TASKS, (p1) => PB_CSDailyTaskReq.create({ p1 }));
      // The same request 50 times over: it names no cell, so the number that `ask` passes is
      // ignored.
      ask(role, out, CELLS, () => PB_CSRandActivityOperaReq.create(PLANTING));
      // Orders that are done let the next catch be sold.
      placeOrders(role);
      // `placeOrders` has to come first, as this loop only finishes orders that are already in the
      // list.
      for (const order of fishingDay(role).orders) order.processNum = MUCH;
      for (const { heroId } of heroes(role).list) addStamina(role, out, heroId, -1);
      temple(role).storedStamina = 1;
      arena(role).fights = MUCH;
      commands['GMArenaAddScore']?.(role, out, MUCH);
      commands['mailtest']?.(role, out, 1, 3);
      offerParts(role, out, 1);
      // The friend is a copy of this role's own save under another account, created just now.
      countFriend(role, out, { ...role.saved, account: 'friend', createTime: role.now });
      // The card is handed over without any payment. If there is no such offer, nothing is
      // delivered.
      const card = offerFor(role, out, { type: RechargeType.BUY_TYPE_SEVEN_DAY_HERO, seq: 0, param: 0 });
      if (card) deliver(role, out, card);
      // What was gathered in `out` is dropped here. The client learns the new state through `told`
      // alone.
      tellEverything(role, told);
    },
    poor(role, out) {
      // Adds the negative of each count: an item held 7 times gets -7 and ends at 0.
      for (const { itemId, num } of allCounts(role)) addCount(role, out, itemId ?? 0, -(num ?? 0));
      tellEverything(role, out);
    },
  },
};
