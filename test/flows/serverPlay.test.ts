/*
 * Plays through the daily life of a role: raising heroes, fighting stages, opening boxes, watching
 * adverts, gathering rewards and standing in rankings. Most tests start with playing, which gives
 * a logged-in client and a clock that moves only when the test calls wait, so limits by time can
 * be checked to the second. The rest build their server themselves because they need development
 * settings, a VETERAN account or several players. Requests go out one by one, and the answers are
 * checked by message type, with counts showing what the bag holds afterwards.
 */
import {
  PB_CSAdvertisementFetch,
  PB_CSBattleRet,
  PB_CSGMCommand,
  PB_CSHeroReq,
  PB_CSMiningCaveReq,
  PB_CSRankReq,
  PB_CSRoleSetHeadFrame,
  PB_CSRoleSystemSetReq,
  PB_CSTerritoryReq,
  PB_CSTimeReq,
  PB_DailyChallengeInfo,
  PB_MainFBInfo,
  PB_MainFBOper,
  PB_MainFBRankInfo,
  PB_MainFBRewardInfo,
  PB_SCActivityStatus,
  PB_SCAdvertisementInfo,
  PB_SCBattleReport,
  PB_SCGetItemNotice,
  PB_SCHeroInfo,
  PB_SCInstituteInfo,
  PB_SCItemNotEnoughNotice,
  PB_SCKnapsackAllInfo,
  PB_SCKnapsackSingleInfo,
  PB_SCNoticeNum,
  PB_SCRankList,
  PB_SCRoleInfoAck,
  PB_SCRoleLevelChange,
  PB_SCTerritoryBotInfo,
  PB_SCTodayGainInfo,
} from '#proto';
import { expect, test } from 'vitest';
import { Barrier_info } from '../../config/Barrier_info';
import { ItemId, pieceOf } from '../../config/ids';
import { VETERAN } from '../../server/features/lateGame';
import { createServer } from '../../server/Server';
import { ENERGY_SECONDS } from '../../server/settings';
import { SceneType } from '../../src/core/enums/Battle';
import { HeroReqType } from '../../src/core/enums/Heroes';
import { Notice } from '../../src/core/enums/Notice';
import { RANK_TYPE } from '../../src/core/enums/Rank';
import { AdType } from '../../src/core/enums/Role';
import { MiningReqType } from '../../src/features/cave/mining/caveRules';
import { MainFBReqType } from '../../src/features/mainline/MainFBConfig';
import { TerritoryReqType } from '../../src/features/territory/TerritoryConfig';
import { all, last, MessageClient, refusal } from '../../tools/play/MessageClient';

const MINUTE = 60;
const HOUR = 60 * MINUTE;

/** A player who has logged in on a morning, and a clock to wait by. */
async function playing() {
  // Kept in seconds, as the server's messages give times; the clock below turns it into
  // milliseconds. The start is 9:00 local time on 1 March 2027, since months count from 0.
  let now = new Date(2027, 2, 1, 9).getTime() / 1000;
  const player = new MessageClient(createServer({ clock: () => now * 1000, chance: () => 0.5 }).handle);
  await player.logIn();
  // Logs in again to get the whole bag, because other answers carry just the items that changed.
  // The login also lets the server catch up with time that has passed.
  const counts = async (): Promise<Map<number, number>> => {
    const { itemList } = last(await player.logIn(), PB_SCKnapsackAllInfo);
    return new Map(itemList.map(({ itemId, num }) => [itemId, num]));
  };
  return { player, counts, wait: (seconds: number) => void (now += seconds), now: () => now };
}

const operation = (operType: MainFBReqType, ...operParam: number[]): PB_MainFBOper =>
  PB_MainFBOper.create({ operType, operParam });
const hero = (reqType: HeroReqType, ...paramList: number[]): PB_CSHeroReq =>
  PB_CSHeroReq.create({ reqType, paramList });
/**
 * What is passed in more is spread last and so may replace the defaults, as the test with
 * battleMode 99 does.
 */
const battle = (stage: number, round: number, more: Parameters<typeof PB_CSBattleRet.create>[0] = {}): PB_CSBattleRet =>
  PB_CSBattleRet.create({ battleMode: SceneType.Main, battleParam: [stage], battleRound: round, ...more });
/**
 * The length of the first stage by the config. A battle reported with this round has run to its
 * end.
 */
const ROUNDS = Barrier_info.Main_info[0]?.round_max ?? 0;

test('a hero rises by one level for gold and pieces, and only while both last', async () => {
  const { player, counts } = await playing();
  const raised = await player.send(hero(HeroReqType.HERO_UP, 1));
  // The popup that the hero opens shows the pieces that are left.
  expect(raised.indexOf(last(raised, PB_SCHeroInfo))).toBeGreaterThan(
    raised.indexOf(last(raised, PB_SCKnapsackSingleInfo)),
  );
  expect(last(raised, PB_SCHeroInfo).heroList).toMatchObject([{ heroId: 1, heroLevel: 2 }]);
  // The pieces of a new role last for one rise. The second is refused over pieces and must not
  // send the hero again.
  const refused = await player.send(hero(HeroReqType.HERO_UP, 1));
  expect(last(refused, PB_SCItemNotEnoughNotice).itemId).toBe(pieceOf(1));
  expect(all(refused, PB_SCHeroInfo)).toEqual([]);
  expect((await counts()).get(pieceOf(1))).toBeGreaterThanOrEqual(0);
});

test('a hero stands in the line-up once, and only if it is there', async () => {
  const { player } = await playing();
  // The parameters are a hero and a place from 0. Hero 0 empties the place, so the last of four
  // becomes 0.
  expect(last(await player.send(hero(HeroReqType.HERO_BATTLE, 0, 3)), PB_SCRoleInfoAck).fightList).toEqual([
    1, 2, 3, 0,
  ]);
  // In turn: a hero who already stands in another place, one whom the player does not have, and
  // places just past either end of the line-up.
  for (const wrong of [
    hero(HeroReqType.HERO_BATTLE, 1, 3),
    hero(HeroReqType.HERO_BATTLE, 7, 3),
    hero(HeroReqType.HERO_BATTLE, 4, 4),
    hero(HeroReqType.HERO_BATTLE, 4, -1),
  ])
    expect(await player.send(wrong)).toEqual([]);
  // The same message closes a login with sendReason 0; after a change to the line-up the reason is
  // 1.
  expect(last(await player.send(hero(HeroReqType.HERO_BATTLE, 4, 3)), PB_SCRoleInfoAck)).toMatchObject({
    fightList: [1, 2, 3, 4],
    sendReason: 1,
  });
});

test('a won stage is reported first, pays once, and opens the next', async () => {
  const { player, counts } = await playing();
  const before = await counts();
  const won = battle(1, ROUNDS, { battleResult: 1, roundList: [{ totalTime: 12.5 }] });
  const messages = await player.send(won);
  expect(messages[0]).toBeInstanceOf(PB_SCBattleReport);
  const rewards = last(messages, PB_SCBattleReport).rewardList;
  expect(rewards.map(({ itemId }) => itemId)).toEqual(
    expect.arrayContaining([ItemId.Gold, ItemId.Exp, ItemId.Diamond]),
  );
  expect(all(messages, PB_SCRoleInfoAck)).toContainEqual(
    expect.objectContaining({ mainFbLevel: 1, mainFbRound: ROUNDS }),
  );
  expect(last(messages, PB_SCRoleLevelChange).level).toBe(2);
  // The finish view shows the rewards; a notice would hold back the popup for the new level.
  expect(all(messages, PB_SCGetItemNotice)).toEqual([]);
  const after = await counts();
  expect(after.get(ItemId.Gold)).toBeGreaterThan(before.get(ItemId.Gold) ?? 0);

  // Reported again as a battle that was taken up from its save: no second payment, and no second price.
  expect(last(await player.send(won), PB_SCBattleReport).rewardList).toEqual([]);
  // The maps can be equal to the last item because the clock has not moved, so no stamina has come
  // back in between.
  expect(await counts()).toEqual(after);
  // Another stage has its price, whatever its first round looked like.
  const next = battle(2, 3, { roundList: won.roundList });
  expect(last(await player.send(next), PB_MainFBInfo).fbList).toMatchObject([{ level: 2, round: 3 }]);
  expect((await counts()).get(ItemId.Energy)).toBeLessThan(after.get(ItemId.Energy) ?? 0);
});

test('a result that can not be true is answered, and earns nothing', async () => {
  const { player, counts } = await playing();
  const before = await counts();
  // In turn: a stage far ahead, a stage 0, an unknown mode, and a negative stage with a huge
  // round. Each still gets a report, but the bag keeps even its energy.
  for (const wrong of [battle(50, 10), battle(0, 10), battle(1, 10, { battleMode: 99 }), battle(-1, 2 ** 31)]) {
    expect(last(await player.send(wrong), PB_SCBattleReport).rewardList).toEqual([]);
  }
  expect(await counts()).toEqual(before);
  // Here the stage is allowed and just the round is absurd, so the battle counts, with the round
  // cut down to the stage's last.
  await player.send(battle(1, 2 ** 31));
  expect(last(await player.logIn(), PB_MainFBInfo).fbList).toMatchObject([{ level: 1, round: ROUNDS }]);
});

test('a face needs its hero, a frame its stage', async () => {
  const { player } = await playing();
  const dress = (id: number, headId: number) => player.send(PB_CSRoleSetHeadFrame.create({ id, headId }));
  // Each pair has one good half: frame 1 and face 101 are accepted together below, so a refusal
  // comes from the other number.
  for (const [frame, face] of [
    [2, 101],
    [1, 105],
    [99, 101],
    [1, 9999],
  ] as const) {
    expect(await dress(frame, face)).toEqual(refusal(Notice.NotOwned));
  }
  expect(last(await dress(1, 101), PB_SCRoleInfoAck).roleinfo).toMatchObject({ headFrame: 1, headPicId: 101 });
});

test('a round box opens once, after its round', async () => {
  const { player } = await playing();
  const box = Barrier_info.Main_item_info[0];
  expect(await player.send(operation(MainFBReqType.fetch_box, 0))).toEqual(refusal(Notice.NotReached));
  // Reaches exactly the round that the first box asks for, without winning the stage.
  await player.send(battle(1, box?.round_num ?? 0));
  const opened = await player.send(operation(MainFBReqType.fetch_box, 0));
  // The three flags stand for the boxes of the stage. Opening box 0 sets the first and leaves the
  // others.
  expect(last(opened, PB_MainFBInfo).fbList).toMatchObject([{ level: 1, rewardFlag: [true, false, false] }]);
  expect(last(opened, PB_SCGetItemNotice).itemList.map(({ itemId }) => itemId)).toEqual(
    box?.win.map((one) => one.item_id),
  );
  expect(await player.send(operation(MainFBReqType.fetch_box, 0))).toEqual(refusal(Notice.Claimed));
});

test('stamina comes back with time, up to its limit, also while nobody plays', async () => {
  const { player, counts, wait, now } = await playing();
  const full = (await counts()).get(ItemId.Energy) ?? 0;
  const spent = await player.send(battle(1, 1));
  // A battle costs 5 stamina, which starts the timer for the next point.
  const left = full - 5;
  expect(all(spent, PB_SCRoleInfoAck)[0]?.energyUpTime).toBe(now() + ENERGY_SECONDS);
  // Ten seconds more than one point takes. The answer must give one point and keep the rest, so
  // the next one is due ENERGY_SECONDS after the moment 10 seconds ago.
  wait(ENERGY_SECONDS + 10);
  const fresh = await player.send(PB_CSRoleSystemSetReq.create());
  expect(last(fresh, PB_SCKnapsackSingleInfo).item).toMatchObject({ itemId: ItemId.Energy, num: left + 1 });
  expect(last(fresh, PB_SCRoleInfoAck).energyUpTime).toBe(now() - 10 + ENERGY_SECONDS);
  // Long enough to fill up. The amount stops at the full value, and a full store has no next time,
  // which is sent as 0.
  wait(10 * HOUR);
  expect((await counts()).get(ItemId.Energy)).toBe(full);
  expect(last(await player.send(PB_CSRoleSystemSetReq.create()), PB_SCRoleInfoAck).energyUpTime).toBe(0);
});

test('an advert is rewarded so often a day, and not twice in a row', async () => {
  const { player, wait, now } = await playing();
  await player.send(battle(1, ROUNDS));
  const watch = () => player.send(PB_CSAdvertisementFetch.create({ seq: AdType.shop_diamond }));
  const state = last(await watch(), PB_SCAdvertisementInfo).adList[0];
  expect(state).toMatchObject({ seq: AdType.shop_diamond, todayCount: 1 });
  expect(state?.nextFetchTime).toBeGreaterThan(now());
  expect(await watch()).toEqual(refusal(Notice.TooSoon));
  // Starts at 1 for the advert watched above and grows with each success. If five a day were
  // allowed, the sixth attempt would bring a notice and leave 5. Without any limit it would run to
  // 100 and fail below.
  let times = 1;
  for (; times < 100; times++) {
    // One minute is enough to get past the pause between two adverts, so the notice that ends the
    // loop comes from the daily limit.
    wait(MINUTE);
    if (all(await watch(), PB_SCNoticeNum).length > 0) break;
  }
  expect(times).toBeLessThan(20);
  // A day later the count begins again at 1 instead of going on.
  wait(24 * HOUR);
  expect(last(await watch(), PB_SCAdvertisementInfo).adList[0]?.todayCount).toBe(1);
});

test('the double reward of an advert waits for a battle that pays', async () => {
  const clock = (): number => new Date(2027, 2, 1, 9).getTime();
  const player = new MessageClient(createServer({ gm: true, clock, chance: () => 0.5 }).handle, VETERAN);
  await player.logIn();
  await player.send(PB_CSAdvertisementFetch.create({ seq: AdType.main_ad }));
  // Reports a battle and gives its gold together with whether the double reward is still waiting.
  const fight = async (round: number): Promise<[gold: number, isDouble: boolean]> => {
    const told = await player.send(battle(1, round));
    const gold = last(told, PB_SCBattleReport).rewardList.find(({ itemId }) => itemId === ItemId.Gold);
    return [gold?.num ?? 0, last(told, PB_MainFBInfo).adReward];
  };
  const battles = [await fight(0), await fight(5), await fight(5)];
  // The third battle serves as the measure, since the double is used up by then. Chance is
  // constant, so two battles of five rounds pay alike.
  const [usual] = battles[2] ?? [0];
  expect(usual).toBeGreaterThan(0);
  // Round 0 pays nothing and leaves the double waiting; the next battle gets it and uses it up.
  expect(battles).toEqual([
    [0, true],
    [2 * usual, false],
    [usual, false],
  ]);
});

test('a new day is said once, with whatever it changes', async () => {
  const { player, wait } = await playing();
  await player.send(operation(MainFBReqType.energy_buy));
  // From 9:00 this leads to one second past midnight, just into the next day.
  wait(15 * HOUR + 1);
  const morning = await player.send(PB_CSTimeReq.create());
  // The purchase of the day before is forgotten: the count is back at 0.
  expect(last(morning, PB_MainFBInfo).energyBuyCount).toBe(0);
  last(morning, PB_DailyChallengeInfo);
  last(morning, PB_SCTodayGainInfo);
  // The same request a moment later brings its own answer and nothing about the day.
  expect(await player.send(PB_CSTimeReq.create())).toHaveLength(1);
  wait(31 * 24 * HOUR);
  // Every activity of the month has ended and begun again.
  expect(all(await player.send(PB_CSTimeReq.create()), PB_SCActivityStatus).length).toBeGreaterThan(10);
});

test('rewards gather while the player is away, for so many hours, and are claimed once', async () => {
  const { player, wait } = await playing();
  // Nothing has gathered at the moment of the first login.
  expect(last(await player.send(operation(MainFBReqType.fetch_time_info)), PB_MainFBRewardInfo).itemId).toEqual([]);
  wait(HOUR);
  const hour = last(await player.send(operation(MainFBReqType.fetch_time_info)), PB_MainFBRewardInfo).itemNum[0] ?? 0;
  expect(hour).toBeGreaterThan(0);
  // With this the player has been away for 101 hours. The store must hold more than 3 hours' worth
  // but less than 30, which shows a limit without fixing its exact size.
  wait(100 * HOUR);
  const store = last(await player.send(operation(MainFBReqType.fetch_time_info)), PB_MainFBRewardInfo).itemNum[0] ?? 0;
  expect(store / hour).toBeGreaterThan(3);
  expect(store / hour).toBeLessThan(30);
  // The clock has stood still since the question, so the claim must pay exactly the amount that
  // was shown.
  expect(last(await player.send(operation(MainFBReqType.fetch_time)), PB_SCGetItemNotice).itemList[0]?.num).toBe(store);
  expect(await player.send(operation(MainFBReqType.fetch_time))).toEqual(refusal(Notice.NothingToClaim));
});

test('the ranking comes in pages of ten and knows the player', async () => {
  const { player } = await playing();
  await player.send(battle(1, ROUNDS));
  const names = new Set<number>();
  let place = 0;
  // Pages are asked for by their first position: 0, 10, 20 and so on. A page with fewer than ten
  // entries is the last.
  for (let from = 0; ; from += 10) {
    const { rankList, beginRank, myRank } = last(
      await player.send(operation(MainFBReqType.rank_info, from)),
      PB_MainFBRankInfo,
    );
    expect(beginRank).toBe(from);
    // Collects role ids in a set, so a role that appeared on two pages would count once. The
    // player's place can not be greater than the number of different roles.
    for (const { roleInfo } of rankList) names.add(roleInfo?.roleId ?? 0);
    place = myRank;
    if (rankList.length < 10) break;
  }
  expect(place).toBeGreaterThan(0);
  expect(place).toBeLessThanOrEqual(names.size);
});

test('what was begun on a wrong date goes on when the clock is right again', async () => {
  const today = new Date(2027, 2, 1, 12).getTime() / 1000;
  // The server starts out 90 days ahead, and whatever is begun next gets its times from that date.
  let now = today + 90 * 24 * HOUR;
  const server = createServer({ gm: true, clock: () => now * 1000, chance: () => 0.5 });
  const player = new MessageClient(server.handle, VETERAN);
  const own = last(await player.logIn(), PB_SCRoleInfoAck).roleinfo?.roleId ?? 0;
  const text = (value: string): Uint8Array => new TextEncoder().encode(value);
  // Starts three things that take time: gathering rewards, an upgrade in the institute, and a job
  // for a bot. The gems are added first, before the upgrade is asked for.
  await player.send(PB_CSGMCommand.create({ type: text('additem'), command: text(`${ItemId.RedGem} 10`) }));
  await player.send(operation(MainFBReqType.fetch_time));
  await player.send(PB_CSMiningCaveReq.create({ opType: MiningReqType.InstituteUpLevel, p1: 1 }));
  const sent = await player.send(PB_CSTerritoryReq.create({ type: TerritoryReqType.fetch_item, param: [own, 0, 1] }));
  expect(last(sent, PB_SCTerritoryBotInfo).botList).toHaveLength(1);

  // The clock falls back by 90 days. The login right after lets the server see the right date
  // before the six hours pass; measured by the old date, everything would still lie months ahead.
  now = today;
  await player.logIn();
  now += 6 * HOUR;
  const later = await player.logIn();
  const [idle] = all(later, PB_MainFBRewardInfo);
  // After six hours there are two kinds of gathered items, the talent stands at 1, and no bot is
  // at work any more.
  expect([idle?.itemId.length, last(later, PB_SCInstituteInfo).talentLevel[1]]).toEqual([2, 1]);
  const jobs = await player.send(PB_CSTerritoryReq.create({ type: TerritoryReqType.bot_status }));
  expect(last(jobs, PB_SCTerritoryBotInfo).botList).toEqual([]);
});

test.each([
  ['noon, and nobody can have another day', 12, false],
  ['evening, and Tuesday in the east', 18, true],
  ['morning, and Sunday in the west', 6, true],
])('on a Monday it is %s: the dungeon for pieces', async (_, hour, isOpen) => {
  const clock = (): number => new Date(2027, 2, 1, hour).getTime();
  const player = new MessageClient(createServer({ gm: true, clock, chance: () => 0.5 }).handle, VETERAN);
  await player.logIn();
  // One entry for each fight that tells whether it paid. On an open day the first two do and the
  // third does not, so the limit is two; at noon on this Monday none pays.
  const pays: boolean[] = [];
  for (let fight = 0; fight < 3; fight++) {
    const told = await player.send(battle(1, 99, { battleMode: SceneType.Fragment, battleResult: 1 }));
    pays.push(last(told, PB_SCBattleReport).rewardList.length > 0);
  }
  expect(pays).toEqual([isOpen, isOpen, false]);
});

test('of equal players the same one is ahead, whoever looks', async () => {
  const clock = (): number => new Date(2027, 2, 1, 9).getTime();
  // Chance and clock are the same for the three, and none of them plays, so nothing but the
  // server's own rule can part them.
  const { handle } = createServer({ clock, chance: () => 0.5 });
  const players = ['anna', 'bert', 'cleo'].map((name) => new MessageClient(handle, name));
  for (const player of players) await player.logIn();
  const placeIn = async (player: MessageClient, type: RANK_TYPE): Promise<number> =>
    type === RANK_TYPE.Main
      ? last(await player.send(operation(MainFBReqType.rank_info)), PB_MainFBRankInfo).myRank
      : last(await player.send(PB_CSRankReq.create({ type })), PB_SCRankList).myRank;
  // An enum with numbers holds its names among its values too, and the filter leaves just the
  // numbers.
  for (const type of Object.values(RANK_TYPE).filter((one) => typeof one === 'number')) {
    const places = await Promise.all(players.map((player) => placeIn(player, type)));
    const [first = 0] = places;
    // Each player asks for their own place, and the three places must follow each other in the
    // order of creation. Were ties broken in favour of whoever asks, the same place would come up
    // more than once. The type is part of the comparison so that a failure shows which ranking it
    // was.
    expect([type, places]).toEqual([type, [first, first + 1, first + 2]]);
  }
});
