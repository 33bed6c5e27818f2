/*
 * Talks to the arena's server in protocol messages, without the game's client. Each world has its
 * own server, clock and chance, and its players join with a line-up already sent. Sending a
 * request gives back the messages that answer it, from which the tests pick the last or all of one
 * type. Time moves only when a test says so, and its effects are read from the next login or
 * request.
 */
import {
  type Message,
  PB_CSArenaReq,
  PB_CSBattleRet,
  PB_CSGMCommand,
  PB_CSMailReq,
  PB_CSRankReq,
  PB_SCArenaInfo,
  PB_SCArenaMapInfo,
  PB_SCArenaReportInfo,
  PB_SCArenaTargetInfo,
  PB_SCBattleReport,
  PB_SCItemNotEnoughNotice,
  PB_SCMailDetail,
  PB_SCMailListAck,
  PB_SCRankList,
} from '#proto';
import { expect, test } from 'vitest';
import { EarnedSkin } from '../../config/arena';
import { ItemId } from '../../config/ids';
import { range } from '../../config/row';
import { seasonAt } from '../../server/features/arena/season';
import { createServer } from '../../server/Server';
import { ArenaReq } from '../../src/core/enums/Arena';
import { SceneType } from '../../src/core/enums/Battle';
import { Notice } from '../../src/core/enums/Notice';
import { RANK_TYPE } from '../../src/core/enums/Rank';
import { DataHelper } from '../../src/core/text/DataHelper';
import { Random } from '../../src/engine/Random';
import { MailConfig } from '../../src/features/mail/MailConfig';
import { all, last, MessageClient, refusal } from '../../tools/play/MessageClient';

const DAY = 86400;
/**
 * Months count from 0, so this is 10 March 2027, 9:00 in local time, in seconds.
 */
const START = new Date(2027, 2, 10, 9).getTime() / 1000;
/**
 * The first hero that the season lends, by id. The tests below use LENT + 1 as one that it does
 * not lend.
 */
const [LENT = 0] = seasonAt(START)?.lent.keys() ?? [];

const ask = (type: ArenaReq, ...param1: number[]) => PB_CSArenaReq.create({ type, param1 });
const command = (type: string, ...numbers: number[]) =>
  PB_CSGMCommand.create({ type: DataHelper.StringToByte(type), command: DataHelper.StringToByte(numbers.join(' ')) });
const result = (won: boolean) =>
  PB_CSBattleRet.create({
    battleMode: SceneType.Arena,
    battleParam: [1],
    battleResult: Number(won),
    battleRound: Number(won),
  });

/** Level 0 asks for the season's hero. */
function heroes(ids: readonly number[], level = 1): PB_CSArenaReq {
  // Slots without a hero are sent as 0, and the level goes to each slot, empty or not: heroes([1,
  // 1]) sends 1, 1, 0, 0 and so on.
  const param1 = range(0, 17).map((slot) => ids[slot] ?? 0);
  return PB_CSArenaReq.create({ type: ArenaReq.SetHero, param1, param2: param1.map(() => level) });
}

function world() {
  let now = START;
  // The fixed seed makes opponents and quick fights the same in each run. All players of a world
  // draw from this one row of numbers, so an additional request in a test can change what later
  // ones meet.
  const chance = new Random(1);
  const { handle } = createServer({ gm: true, clock: () => now * 1000, chance: () => chance.next() });
  const join = async (account = 'veteran'): Promise<MessageClient> => {
    const player = new MessageClient(handle, account);
    await player.logIn();
    await player.send(heroes([1, 2, 3, 4]));
    return player;
  };
  // Only moves the clock, in seconds; the server is not called and finds out with the next
  // request.
  return { join, wait: (seconds: number) => void (now += seconds) };
}

async function fight(player: MessageClient, won: boolean): Promise<Message[]> {
  // Joins the answers to both requests in order, so a test can read the opponent from the match as
  // well as the points after the result.
  return [...(await player.send(ask(ArenaReq.Match))), ...(await player.send(result(won)))];
}

test.each([
  ['nobody', heroes([]), Notice.Impossible],
  ['a hero twice', heroes([1, 1]), Notice.Impossible],
  ['a hero that is not owned', heroes([40]), Notice.NotOwned],
  ['a hero that the season does not lend', heroes([LENT + 1], 0), Notice.NotOwned],
  ['a skill twice', ask(ArenaReq.SetSkill, 1, 1), Notice.Impossible],
  ['a skill of nobody in the line-up', ask(ArenaReq.SetSkill, 400), Notice.Impossible],
  ['a skin that is for sale', ask(ArenaReq.SetSkin, 1), Notice.NotOwned],
  ['quick fights at once', ask(ArenaReq.SetQuickFight, 1), Notice.NotReached],
  ['the reward of a higher tier', ask(ArenaReq.GetReward, 1, 2), Notice.NotReached],
  ['too many tickets', ask(ArenaReq.BuyChallengeItem, 11), Notice.NoneLeftToday],
  ['a match before the arena opens', ask(ArenaReq.Match), Notice.NotOpen],
])('a new player who asks for %s is refused', async (_, request, why) => {
  // The line-up that join sends has its own answer, which is not looked at here. The answer to the
  // tested request must be the refusal and nothing else.
  expect(await (await world().join('anna')).send(request)).toEqual(refusal(why));
});

test('a result counts only for a match that waits; points carry over between tiers in both directions', async () => {
  const player = await world().join();
  expect(last(await player.send(result(true)), PB_SCBattleReport).rewardList).toEqual([]);
  await player.send(command('GMArenaAddScore', 72));
  // The win lifts the score over the edge of the first tier, and the 2 points beyond it count in
  // the second. The loss below goes the other way: it takes more than those 2, which leaves 96 in
  // the first tier.
  expect(last(await fight(player, true), PB_SCArenaInfo)).toMatchObject({ rankOrder: 2, score: 2, fightItemNum: 4 });
  // The match was used up by the first result. This one brings no reward and no news of the arena,
  // and the next fight still finds 4 tickets, of which it leaves 3.
  const again = await player.send(result(true));
  expect([last(again, PB_SCBattleReport).rewardList, all(again, PB_SCArenaInfo)]).toEqual([[], []]);
  expect(last(await fight(player, false), PB_SCArenaInfo)).toMatchObject({ rankOrder: 1, score: 96, fightItemNum: 3 });
});

test('most quick fights of the first tier are won; they use up the tickets, and a new day brings five', async () => {
  const { join, wait } = world();
  const player = await join();
  // With the 5 tickets of the day this makes 210: 10 for the lost fights and 200 for the quick
  // ones, so that the match after them finds none.
  await player.send(command('additem', ItemId.ArenaTicket, 205));
  for (let i = 0; i < 10; i++) await fight(player, false);
  await player.send(ask(ArenaReq.SetQuickFight, 1));
  let wins = 0;
  for (let i = 0; i < 200; i++) {
    if (last(await player.send(ask(ArenaReq.Match)), PB_SCArenaTargetInfo).isWin) wins += 1;
    // Takes the points back after each fight; otherwise the wins would carry the player out of the
    // first tier, whose odds are measured here.
    await player.send(command('GMArenaAddScore', -100));
  }
  // The first tier is gentle.
  expect(wins).toSatisfy((count: number) => count > 105 && count < 150);
  expect(last(await player.send(ask(ArenaReq.Match)), PB_SCItemNotEnoughNotice).itemId).toBe(ItemId.ArenaTicket);
  wait(DAY);
  expect(last(await player.logIn(), PB_SCArenaInfo).fightItemNum).toBe(5);
});

test('a real player is met with the saved line-up and reads of it; invented players attack meanwhile', async () => {
  const { join, wait } = world();
  const [attacker, defender] = [await join('veteran1'), await join('veteran2')];
  // The empty first slot is the mark by which the loop below knows this player among the
  // opponents.
  await defender.send(heroes([0, 4, 3, 2, 1]));
  await attacker.send(command('additem', ItemId.ArenaTicket, 20));
  let match: PB_SCArenaTargetInfo;
  let fights = 0;
  // Stops at the first meeting, or after 20 fights, for which the 25 tickets are enough. If they
  // never met, the next check fails.
  do match = last(await fight(attacker, true), PB_SCArenaTargetInfo);
  while (match.heroList[0]?.heroId !== 0 && ++fights < 20);
  expect(match.heroList.slice(0, 5).map(({ heroId }) => heroId)).toEqual([0, 4, 3, 2, 1]);
  const reports = async () => last(await defender.send(ask(ArenaReq.ReportInfo)), PB_SCArenaReportInfo).reportInfo;
  // Exactly one report, seen from the defender's side: not the attacker, and not the winner.
  expect(await reports()).toMatchObject([{ isAttack: 0, isWin: 0 }]);
  wait(DAY);
  await defender.logIn();
  // The real attack and three more that came during the day away.
  expect((await reports()).length).toBe(4);
});

test('the end of a season pays by mail once, takes tier, claims and lent heroes, and lends the winner a skin', async () => {
  const { join, wait } = world();
  const player = await join();
  // The lent hero takes the first slot, so that heroId[0] shows whether it was taken back.
  await player.send(heroes([LENT], 0));
  await fight(player, true);
  await player.send(ask(ArenaReq.GetReward, 1, 1));
  await player.send(command('GMArenaAddScore', 10_000));
  await player.send(ask(ArenaReq.SetSkin, EarnedSkin.Climber));
  // Goes to the end of the season and one day beyond, counted from START because the clock has not
  // moved yet.
  wait((seasonAt(START)?.end ?? 0) - START + DAY);
  const after = await player.send(ask(ArenaReq.Info));
  const info = last(after, PB_SCArenaInfo);
  expect([info.rank, info.score, info.skinSeq, info.heroId[0], info.rankRewardFetch[0]]).toEqual([1, 0, 0, 0, false]);
  const { mapList } = last(after, PB_SCArenaMapInfo);
  expect(mapList.filter(({ endTime }) => endTime > START + 70 * DAY)).toMatchObject([{ seq: EarnedSkin.Winner }]);
  // The same mail may be listed both in the answer and at the login, so different indices are
  // counted, not entries.
  const mails = all([...after, ...(await player.logIn())], PB_SCMailListAck).flatMap((ack) => ack.mailBriefData);
  const prizes = mails.filter(({ itemData }) => itemData.some(({ itemId }) => itemId === ItemId.ArenaPassItem));
  expect(new Set(prizes.map(({ mailIndex }) => mailIndex)).size).toBe(1);
});

test('the mail at the end of a season names the place that the ranking showed on the last evening', async () => {
  const { join, wait } = world();
  const player = await join();
  await fight(player, true);
  // Into a tier in which many stand then.
  await player.send(command('GMArenaAddScore', 700));
  // One minute before the end. The 120 seconds below then lead to one minute after it.
  wait((seasonAt(START)?.end ?? 0) - START - 60);
  await player.logIn();
  const { myRank } = last(await player.send(PB_CSRankReq.create({ type: RANK_TYPE.Arena })), PB_SCRankList);
  wait(120);
  const mails = last(await player.logIn(), PB_SCMailListAck).mailBriefData;
  const prize = mails.find(({ itemData }) => itemData.some(({ itemId }) => itemId === ItemId.ArenaPassItem));
  // The list holds only the outlines of the mails; the text has to be asked for by type and index.
  const detail = PB_CSMailReq.create({ type: MailConfig.ReqType.detail, p_1: prize?.mailType, p_2: prize?.mailIndex });
  const { contenttxt } = last(await player.send(detail), PB_SCMailDetail);
  expect(DataHelper.BytesToString(contenttxt)).toBe(`arena_season_content,${myRank}`);
});
