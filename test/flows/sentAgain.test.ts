/*
 * Plays the game's client against a server in the same process, through a door that can lose,
 * delay or reorder what passes, and checks what the server saves and what the client sends again.
 * Most tests start a Phone, which holds the client, the door and the store behind the server. A
 * fault is queued on the door before the request that it should meet, or the network is switched
 * off as a whole. After a long wait, tests often send a ranking request, because the server's late
 * work is saved only with the next request.
 */
import {
  type Message,
  PB_CSArenaReq,
  PB_CSHeroReq,
  PB_CSRankReq,
  PB_CSRoleFishReq,
  PB_CSRoleSetHeadFrame,
  PB_CSTerritoryReq,
  PB_MainFBOper,
} from '#proto';
import { expect, test } from 'vitest';
import { fish } from '../../config/fish';
import { ItemId } from '../../config/ids';
import { baitItem } from '../../config/item/species';
import { range } from '../../config/row';
import { MemoryStore } from '../../server/host/Store';
import { ENERGY_SECONDS } from '../../server/settings';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState, OfferType } from '../../src/battle/state/BattleEnums';
import { RandomSkillListAction } from '../../src/battle/state/RandomSkillListAction';
import { ArenaReq } from '../../src/core/enums/Arena';
import { SceneType } from '../../src/core/enums/Battle';
import { HeroReqType } from '../../src/core/enums/Heroes';
import { CommonId } from '../../src/core/enums/Items';
import { RANK_TYPE } from '../../src/core/enums/Rank';
import { ROLE_SETTING_TYPE } from '../../src/core/enums/Role';
import { HeroData } from '../../src/core/model/HeroData';
import { Item } from '../../src/core/model/Item';
import { RoleData } from '../../src/core/model/RoleData';
import { NetManager } from '../../src/core/net/NetManager';
import { ProtocolHelper } from '../../src/core/net/ProtocolHelper';
import { Time } from '../../src/engine/Time';
import { FishReq } from '../../src/features/fishing/FishConfig';
import { MainFBReqType } from '../../src/features/mainline/MainFBConfig';
import { TerritoryReqType } from '../../src/features/territory/TerritoryConfig';
import { ArenaData } from '../../src/modes/arena/ArenaData';
import { atRest } from '../support/atRest';
import type { Client } from '../support/client';
import { command } from '../support/command';
import { type Fault, FaultyDoor } from '../support/FaultyDoor';
import { playing, playingLate } from '../support/playing';
import { serverFor } from '../support/serverFor';
import { diamonds } from '../support/shopper';
import { atHome, report } from '../support/tester';

const AT = '2027-03-01 12:00';
const HOUR = 3600;
/**
 * The cast only tells the type checker that the shop has a first row; nothing checks it when the
 * test runs.
 */
const [BAIT] = fish.shop as [(typeof fish.shop)[number]];

/** A late-game player whose network is gone whenever the test says so. */
class Phone {
  private constructor(
    readonly game: Client,
    readonly door: FaultyDoor,
    private readonly data: MemoryStore,
  ) {}

  static async start(begin = playingLate): Promise<Phone> {
    const data = new MemoryStore();
    // The server writes to the same store that saved() reads, so tests compare what lasts on the
    // server and not what the client shows. The door must exist before the game, which gets
    // door.open as its way to the server.
    const door = new FaultyDoor(serverFor(AT, data, true).handle);
    const game = await begin({ at: AT, language: 2, server: door.open });
    await game.wait(0.1);
    return new Phone(game, door, data);
  }

  /** Asks for something, and lets some seconds pass. */
  readonly ask = async (request: Message, seconds = 0.2): Promise<void> => {
    // Nothing waits for the answer: the call returns once the seconds have passed, even if the
    // request still hangs. That is how a second request can overtake a first. Being an arrow
    // function, ask still works when a test takes it out of the Phone.
    NetManager.Inst().SendProtoBuf(request);
    await this.game.wait(seconds);
  };

  set isOnline(isOnline: boolean) {
    // The chance is all or nothing, so being offline does not depend on luck. Only requests are
    // lost here, not answers: a purchase made offline must never have reached the server.
    Object.assign(this.door, { chance: isOnline ? 0 : 1, kinds: ['lostRequest'] });
  }

  /** No step of the game runs meanwhile. */
  sleep(seconds: number): void {
    // The wall clock counts milliseconds. A sleep of 9 hours adds 32,400,000 to it at once, while
    // wait() lets the game run through the time.
    Time.I.setWall(Time.I.wall + seconds * 1000);
  }

  /** A part of the role as the server has saved it, without the time of the last bread. */
  saved(part: string): Record<string, unknown> {
    const name = this.data.names().find((one) => one.startsWith('role-')) ?? '';
    const { role } = JSON.parse(this.data.read(name) ?? '') as { role: { parts: Record<string, object> } };
    // The time of the last bread is set to 0 in each snapshot, so that two of them differ only by
    // what the player chose. A part that the role lacks gives just breadAt.
    return { ...role.parts[part], breadAt: 0 };
  }

  /** Which of these requests the client has sent since, as places in the list. */
  sent(...requests: Message[]): number[] {
    // Each request is packed as the client packs it and compared byte by byte with the bodies in
    // the door's log. A body that matches none gives -1 and is dropped. For sent(lineUp, match), a
    // line-up that went out twice before its match gives 0, 0, 1.
    const frames = requests.map((one) => Buffer.from(new ProtocolHelper().handlePackageData(one)));
    return this.door.log
      .map(({ request: { body = new Uint8Array() } }) => frames.findIndex((frame) => frame.equals(body)))
      .filter((at) => at >= 0);
  }
}

const stamina = PB_MainFBOper.create({ operType: MainFBReqType.energy_buy });
const idleReturns = PB_MainFBOper.create({ operType: MainFBReqType.fetch_time_info });
const ranking = PB_CSRankReq.create({ type: RANK_TYPE.Arena });
const baits = (count: number): Message => PB_CSRoleFishReq.create({ reqType: FishReq.buy, p2: count });
/**
 * Only the first slot is filled: param1 begins with 1, 0, 0 and param2 with 8, 0, 0.
 */
const lineUp = PB_CSArenaReq.create({
  type: ArenaReq.SetHero,
  param1: range(1, 18).map((slot) => (slot === 1 ? 1 : 0)),
  param2: range(1, 18).map((slot) => (slot === 1 ? 8 : 0)),
});
const match = PB_CSArenaReq.create({ type: ArenaReq.Match });

const hero = (...paramList: number[]): Message => PB_CSHeroReq.create({ reqType: HeroReqType.HERO_BATTLE, paramList });
const gene = (index: number): Message =>
  PB_CSHeroReq.create({ reqType: HeroReqType.HERO_GENE_WEAR, paramList: [1, 0, index] });
const portrait = (headId: number): Message => PB_CSRoleSetHeadFrame.create({ id: 1, headId });
/**
 * Puts another hero into the one filled slot and keeps the rest, so arena(1) equals lineUp and
 * arena(2) differs from it in a single number.
 */
const arena = (id: number): Message =>
  PB_CSArenaReq.create({ ...lineUp, param1: lineUp.param1.map((one) => (one ? id : 0)) });
/**
 * The role's id is known only once a game runs. For this reason the table below holds functions
 * that make the messages, not the messages themselves.
 */
const carts = (count: number): Message =>
  PB_CSTerritoryReq.create({ type: TerritoryReqType.fetch_item, param: [RoleData.Inst().InfoRoleId, 0, count] });
const bait = (p1: number): Message => PB_CSRoleFishReq.create({ reqType: FishReq.set_bait, p1 });

test.each<[what: string, part: string, first: () => Message, second: () => Message]>([
  ['a hero of the line-up', 'heroes', () => hero(5, 0), () => hero(6, 0)],
  ['a gene', 'heroes', () => gene(1), () => gene(2)],
  ['a portrait', 'profile', () => portrait(2), () => portrait(3)],
  ["the arena's line-up", 'arena', () => arena(1), () => arena(2)],
  ['carts', 'territory', () => carts(1), () => carts(2)],
  ['a bait', 'fisher', () => bait(1), () => bait(2)],
])('%s: who chooses again while the connection hangs keeps the second choice', async (_, part, first, second) => {
  const phone = await Phone.start();
  for (const kind of [1, 2]) command('additem', baitItem(kind), 1);
  await phone.game.wait(0.2);
  const before = phone.saved(part);
  // The fault meets the next request, which is the first choice; the second one is sent while that
  // still hangs.
  phone.door.next('heldUp');
  await phone.ask(first(), 3);
  await phone.ask(second());
  const chosen = phone.saved(part);
  // Without this check the test would also pass if neither choice had ever been saved.
  expect(chosen).not.toEqual(before);
  await phone.game.wait(60);
  // What the server has done meanwhile is saved with the next request.
  await phone.ask(ranking);
  // If the first choice took effect late, the saved part would differ from the snapshot. The
  // places 0 and 1 say that each request went out once, in the order of the taps.
  expect([phone.saved(part), phone.sent(first(), second())]).toEqual([chosen, [0, 1]]);
});

test.each<[what: string, faults: readonly Fault[]]>([
  ['connections overtake each other', ['overtaken', 'overtaken']],
  ['an answer comes with that to another request', ['late']],
])('who levels up three heroes within a second has them all, also when %s', async (_, faults) => {
  const phone = await Phone.start();
  const heroes = [1, 2, 3];
  const data = HeroData.Inst();
  const levels = (): number[] => heroes.map((id) => data.GetHeroLevel(id));
  // Gives what the next level of each hero takes, so that no level-up fails for want of material.
  for (const { item_id, num } of heroes.flatMap((id) => data.GetDebrisConsume(id))) command('additem', item_id, num);
  await phone.game.wait(0.2);
  const before = levels();
  phone.door.next(...faults);
  for (const id of heroes) {
    // A ranking goes out before the third hero, so that a request of another kind stands between
    // the level-ups. The four requests take 0.2 seconds each, 0.8 in all.
    if (id === 3) await phone.ask(ranking);
    await phone.ask(PB_CSHeroReq.create({ reqType: HeroReqType.HERO_UP, paramList: [id] }));
  }
  await phone.game.wait(4);
  // These are the levels that the client holds, so an older answer that is taken in last would
  // show here as a level too low.
  expect(levels()).toEqual(before.map((level) => level + 1));
});

test.each([0.2, 2])('a choice made %f s after one that hangs stays, and comes soon', async (seconds) => {
  const phone = await Phone.start();
  phone.door.next('heldUp');
  await phone.ask(portrait(2), seconds);
  // Two seconds are the limit for "soon": the new portrait must be saved by then, although the
  // first request was held up.
  await phone.ask(portrait(3), 2);
  const chosen = phone.saved('profile');
  expect(chosen).toMatchObject({ headPicId: 3 });
  await phone.game.wait(60);
  await phone.ask(ranking);
  expect(phone.saved('profile')).toEqual(chosen);
});

/** Diamonds that go while something happens. */
async function cost(happens: () => Promise<unknown>): Promise<number> {
  const before = diamonds();
  await happens();
  return before - diamonds();
}

/** Chooses the arena's line-up and starts a match, while requests meet these faults; answers what was sent. */
async function fight(phone: Phone, ...faults: Fault[]): Promise<number[]> {
  // With two or more faults, the later ones meet whatever is sent next, which may be the line-up
  // again.
  phone.door.next(...faults);
  await phone.ask(lineUp, 2.5);
  await phone.ask(match, 20);
  // Shows that the match was really answered; the list of sent requests alone would not tell.
  expect(ArenaData.Inst().matchInfo?.heroList.length).toBeGreaterThan(0);
  return phone.sent(lineUp, match);
}

test.each<[what: string, happens: (phone: Phone) => Promise<unknown>, expected: unknown]>([
  [
    'stamina that was bought in vain is not paid for an hour later, with the idle returns',
    (phone) =>
      cost(async () => {
        phone.isOnline = false;
        await phone.ask(stamina, 50);
        phone.isOnline = true;
        Time.I.run(HOUR);
        // This is the first request after the network is back. Had the purchase still been
        // waiting, it would go out along with it and cost diamonds.
        await phone.ask(idleReturns, 60);
      }),
    0,
  ],
  [
    'nor when the phone wakes that fell asleep right after the tap',
    (phone) =>
      cost(async () => {
        phone.isOnline = false;
        await phone.ask(stamina);
        // Only 0.2 seconds of play lie between the tap and the sleep, so the client has had no
        // time to give up the purchase by itself.
        phone.sleep(9 * HOUR);
        phone.isOnline = true;
        await phone.game.wait(60);
      }),
    0,
  ],
  [
    'nor when the player says "Retry" to a ranking',
    async (phone) => {
      phone.isOnline = false;
      const paid = await cost(async () => {
        await phone.ask(stamina, 50);
        Time.I.run(HOUR);
        await phone.ask(ranking);
        phone.isOnline = true;
        // Empties the log, so that only what "Retry" sends is counted. The expected [1] means the
        // ranking once and the purchase not at all.
        phone.door.log.length = 0;
        NetManager.Inst().reSend();
        await phone.game.wait(60);
      });
      return [paid, phone.sent(stamina, ranking)];
    },
    [0, [1]],
  ],
  [
    'who buys five baits in vain, then three, gets and pays for three',
    async (phone) => {
      const held = (): [coins: number, baits: number] => [Item.GetNum(ItemId.FishCoin), Item.GetNum(BAIT.item_id)];
      const before = held();
      // Only the purchase of five is lost. Sending it again later would show in both numbers, as
      // coins and baits for eight instead of three.
      phone.door.next('lostRequest');
      await phone.ask(baits(5), 1);
      await phone.ask(baits(3), 60);
      const after = held();
      return [before[0] - after[0], after[1] - before[1]];
    },
    [3 * BAIT.num2, 3 * BAIT.num1],
  ],
  ['a line-up that was lost goes out before its match', (phone) => fight(phone, 'lostRequest'), [0, 0, 1]],
  [
    'and still does when more is lost',
    (phone) => fight(phone, 'lostRequest', 'lostRequest', 'lostRequest'),
    [0, 0, 0, 0, 1],
  ],
  ['and when it hangs', (phone) => fight(phone, 'heldUp'), [0, 0, 1]],
])('%s', async (_, happens, expected) => {
  expect(await happens(await Phone.start())).toEqual(expected);
});

test('due stamina comes by itself to a phone that wakes before its network', async () => {
  const phone = await Phone.start(playing);
  await report(phone.game, SceneType.Main, 1, {});
  await atHome(phone.game);
  // Read after the battle and before the sleep. Two spans of ENERGY_SECONDS pass asleep, so two
  // more are due, and the test sends no request of its own to fetch them.
  const spent = Item.GetNum(CommonId.Energy);
  phone.isOnline = false;
  phone.sleep(2 * ENERGY_SECONDS);
  await phone.game.wait(2);
  phone.isOnline = true;
  await phone.game.wait(4);
  expect(Item.GetNum(CommonId.Energy)).toBe(spent + 2);
});

test.each(['lostRequest', 'lostAnswer', 'late', 'heldUp'] as const)(
  'who asks for other cards, which meets "%s", and takes one of the old, keeps the next offer as it is',
  async (fault) => {
    const { game, door, ask } = await Phone.start();
    await atRest(game);
    const data = BattleData.Inst();
    const offer = async (): Promise<unknown> => {
      BattleCtrl.Inst().PushAction(RandomSkillListAction.Create(data.RandomSkillList([1, 1, 1], 1), OfferType.Level));
      await game.wait(1);
      return data.GetSelectSkillList();
    };
    const first = await offer();
    door.next(fault);
    await game.tap('FlushBtn');
    await game.tap('SkillSelect/Skill2');
    const next = await offer();
    // Makes sure that both offers exist; otherwise the last check could compare nothing with
    // nothing.
    expect([first, next]).toEqual([expect.any(Array), expect.any(Array)]);
    await game.wait(60);
    await ask(ranking);
    // Compares identity, not content: even an equal list that a late answer had put in its place
    // would fail.
    expect(data.GetSelectSkillList()).toBe(next);
  },
);

test('a battle is paid for however late the player confirms its result', async () => {
  const { game, door } = await Phone.start();
  await atRest(game);
  const { battleInfo } = BattleData.Inst();
  battleInfo.SetBattleState(BattleState.Fail);
  door.next('lostRequest');
  BattleCtrl.Inst().SendBattleRet(false, SceneType.Main, 4, [1]);
  // The hour has to pass while the question is open, so the test first waits until the client has
  // noticed the loss.
  await game.until(() => game.views.IsOpened('BreakLineView'), 'the player is asked');
  Time.I.run(HOUR);
  await game.tap('BtnTautology');
  await game.until(() => game.views.IsOpened('BattleFinishView'), 'the report comes');
  expect(BattleData.Inst().GetFinishInfo().rewardList.length).toBeGreaterThan(0);
});

test('each setting comes through however late, and of two choices the newer one', async () => {
  const phone = await Phone.start();
  const { SettingMusic, SettingAudio, Questionnaire } = ROLE_SETTING_TYPE;
  const set = (setting: number, value: number): void => RoleData.Inst().ChangeRoleSystemSetInfo(setting, value);
  phone.isOnline = false;
  // Audio is set between the two choices for music. Keeping only the last request would lose
  // audio, and sending them in the wrong order would leave music at 1 instead of 0.
  set(SettingMusic, 1);
  set(SettingAudio, 1);
  set(SettingMusic, 0);
  await phone.game.wait(60);
  Time.I.run(HOUR);
  phone.isOnline = true;
  set(Questionnaire, 1);
  await phone.game.wait(1);
  const { values } = phone.saved('settings') as { values: number[] };
  expect([SettingMusic, SettingAudio, Questionnaire].map((setting) => values[setting])).toEqual([0, 1, 1]);
});
