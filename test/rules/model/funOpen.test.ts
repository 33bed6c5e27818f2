/*
 * Checks when modules open, what keeps them closed, and how new openings are announced. start()
 * loads six rules for stage and level, reach() moves the player by sending role info, and FunOpen
 * is then asked or its listeners are read. Announcements run on the engine clock, so those tests
 * step it by hand. What has been announced is kept in the storage, which start() can take over
 * from an earlier client.
 */
import { PB_SCRoleInfoAck } from '#proto';
import { beforeEach, expect, test } from 'vitest';
import { CommonEvent } from '../../../src/core/base/CommonEvent';
import { EventCtrl } from '../../../src/core/base/EventCtrl';
import { FunOpen } from '../../../src/core/mod/FunOpen';
import { Mod } from '../../../src/core/mod/Mod';
import { Outside } from '../../../src/core/model/Outside';
import { RoleData } from '../../../src/core/model/RoleData';
import { NodePlatform } from '../../../src/engine/platform/NodePlatform';
import { Time } from '../../../src/engine/Time';
import { type BareClient, startBareClient } from '../../../tools/play/bareClient';

/**
 * A row opens its module once open_barrier is passed and open_level is reached; 0 asks for
 * nothing. The last value, when 1, makes the opening worth an announcement.
 */
const rule = (client_id: number, open_barrier: number, open_level: number, announced = 0) => ({
  client_id,
  open_barrier,
  open_level,
  interface: announced,
});

let client: BareClient;
let funOpen: FunOpen;

/**
 * The default gives each start an empty storage. Passing the same storage twice plays a restart on
 * one device.
 */
function start(storage = new NodePlatform().storage): void {
  client = startBareClient(
    {
      CfgFunOpen: {
        funopen: [
          rule(Mod.Weapon.View, 5, 1),
          rule(Mod.Task.View, 0, 3),
          rule(Mod.NewPack.View, 0, 0),
          rule(Mod.GrowPass.View, 0, 0, 1),
          rule(Mod.PlaceReturns.View, 2, 0, 1),
          rule(Mod.SavingPot.View, 0, 0, 1),
        ],
      },
      CfgBarrierInfoData: { Main_info: [1, 2, 3, 4, 5, 6].map((barrier_id) => ({ barrier_id, round_max: 10 })) },
      CfgAgentAdapt: { agent_adapt: [{ spid: 'shy', yxq_xs: 1, yqhy_xs: 0 }] },
    },
    storage,
  );
  // Fetched anew after each start, because the singleton belongs to the client that was just
  // created.
  funOpen = FunOpen.Inst();
  funOpen.initCtrl();
}

beforeEach(() => start());

const reach = (level: number, mainFbLevel: number, mainFbRound = 0): void =>
  RoleData.Inst().SetRoleInfoAck(PB_SCRoleInfoAck.create({ roleinfo: { roleId: 7, level }, mainFbLevel, mainFbRound }));
const isOpen = (key: number): boolean => funOpen.GetFunIsOpen(key).is_open;

test('level and stage open a module, and whoever waits is told', () => {
  const told: boolean[] = [];
  funOpen.RgCheckFunc(Mod.Weapon.View, (_, open) => told.push(open));
  // Being in stage 5 is not enough: 9 of its 10 rounds are done, so it is not passed. Level 2 also
  // misses the 3 that the task module wants, while the hero module has no rule and is open.
  reach(2, 5, 9);
  expect(funOpen.GetFunIsOpen(Mod.Weapon.View)).toEqual({ is_open: false, content: '通过第5章解锁' });
  expect([isOpen(Mod.Task.View), isOpen(Mod.Hero.View)]).toEqual([false, true]);
  reach(3, 5, 10);
  expect([isOpen(Mod.Weapon.View), isOpen(Mod.Task.View)]).toEqual([true, true]);
  // The listener hears the closed state as well, so it must not take a call to mean that the
  // module has opened.
  expect(told).toEqual([false, true]);
});

test('a review hides what is for sale', () => {
  // High enough for the rules in the table, so what is closed below is closed by the review alone.
  // Fishing itself stays open while its card tab does not.
  reach(9, 6);
  Outside.Inst().InReview = () => true;
  const keys = [Mod.NewPack.View, Mod.Fish.Card, Mod.Fish.View, Mod.Task.View];
  expect(keys.map(isOpen)).toEqual([false, false, true, true]);
  expect([funOpen.checkAudit(1), funOpen.checkAudit(3)]).toEqual([false, true]);
});

test('a package without customer service has no game club either', () => {
  Outside.Inst().PackageSpid = () => 'shy';
  // Still open here, because the row for this package takes effect when the first server time
  // arrives.
  expect(isOpen(Mod.MainOther.WeChatGameHub)).toBe(true);
  EventCtrl.Inst().emit(CommonEvent.FIRST_GET_SEVER_TIME);
  const keys = [Mod.MainOther.WeChatGameHub, Mod.MainOther.InviteFriend, Mod.MainOther.Setting];
  expect(keys.map(isOpen)).toEqual([false, false, true]);
});

test('each opening is announced once, one after the other, also across a restart', () => {
  const { storage } = new NodePlatform();
  start(storage);
  // Being in stage 3 means that stage 2 is passed, so PlaceReturns is open along with the two
  // modules that ask for nothing.
  reach(1, 3);
  // What is over by now is not worth a notice.
  Outside.Inst().CountDown = (modKey) => (modKey === Mod.SavingPot.View ? 0 : undefined);
  let handedOn = 0;
  Outside.Inst().AfterUnlockNotices = () => (handedOn += 1);
  // Shows the first notice. Reporting it closed brings the next one after a delay: at 0.4 seconds
  // there is still one, at 0.6 there are two.
  funOpen.OnFunOpenViewShow();
  funOpen.OnFunOpenViewChange(Mod.GrowPass.View);
  Time.I.run(0.4);
  expect(client.params).toMatchObject([{ client_id: Mod.GrowPass.View }]);
  Time.I.run(0.2);
  expect(client.params).toMatchObject([{ client_id: Mod.GrowPass.View }, { client_id: Mod.PlaceReturns.View }]);
  funOpen.OnFunOpenViewChange(Mod.PlaceReturns.View);
  Time.I.run(1);
  // Closing the last notice opens nothing more and calls AfterUnlockNotices once, which lets
  // whatever is waiting go on.
  expect([client.shown.length, handedOn]).toEqual([2, 1]);

  // The two shown notices are remembered and do not return. SavingPot was skipped without being
  // marked as announced, so it appears now that its countdown is no longer 0.
  start(storage);
  reach(1, 3);
  funOpen.OnFunOpenViewShow();
  expect(client.params).toMatchObject([{ client_id: Mod.SavingPot.View }]);
});

test('a notice waits for the end of a battle', () => {
  reach(1, 3);
  Outside.Inst().HasBattle = () => true;
  funOpen.OnFunOpenViewShow();
  // ShowFunOpen stays true as the reminder that notices are still due after the battle.
  expect([client.shown, RoleData.Inst().ShowFunOpen]).toEqual([[], true]);
});
