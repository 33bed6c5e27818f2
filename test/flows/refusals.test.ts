/*
 * Talks to a server in plain messages, with no game window in between, and checks that a request
 * is turned down without a trace. A row of the table names the request, the notice it must bring
 * and, where needed, what has to happen first. The test logs in, sends those first messages, moves
 * the clock on, copies the saved state and only then makes the request. The answer must be the
 * refusal alone, and the state must still equal the copy.
 */
import {
  type Message,
  PB_CSArenaReq,
  PB_CSBuyCmdReq,
  PB_CSDailyBuyReq,
  PB_CSDailyTaskReq,
  PB_CSGMCommand,
  PB_CSHeroReq,
  PB_CSRandActivityOperaReq,
  PB_CSTimeReq,
  PB_DailyChallengeFetch,
  PB_SCNoticeNum,
} from '#proto';
import { expect, test } from 'vitest';
import { FIRST_HEROES, ItemId } from '../../config/ids';
import { commonGene } from '../../config/item/gene';
import { VETERAN } from '../../server/features/lateGame';
import { ACTIVITY_TYPE } from '../../src/core/enums/Activity';
import { ArenaReq } from '../../src/core/enums/Arena';
import { ClaimOp, PlantingOp, TrailOp } from '../../src/core/enums/EventOps';
import { HeroReqType } from '../../src/core/enums/Heroes';
import { Notice } from '../../src/core/enums/Notice';
import { RechargeType } from '../../src/core/enums/Orders';
import { ShopConfig } from '../../src/core/enums/Shop';
import { DataHelper } from '../../src/core/text/DataHelper';
import { TaskConfig } from '../../src/features/task/TaskConfig';
import { LostReqType } from '../../src/features/temple/templeRules';
import { all, MessageClient, refusal } from '../../tools/play/MessageClient';
import { WatchedServer } from '../checks/WatchedServer';

// The client's own views refuse all of these, so no other flow gets as far as the server's checks.

const { LoseTemple, Cultivate, HouZai, InviteFriend, SevenDaysPack, ZombieGoGoGo } = ACTIVITY_TYPE;

const activity = (randActivityType: ACTIVITY_TYPE, operaType: number, param1 = 0, param2 = 0) =>
  PB_CSRandActivityOperaReq.create({ randActivityType, operaType, param1, param2 });
/**
 * The numbers travel as one text with spaces between them: command('GMRALTSet', 3, 1) sends "3 1".
 */
const command = (type: string, ...numbers: number[]) =>
  PB_CSGMCommand.create({ type: DataHelper.StringToByte(type), command: DataHelper.StringToByte(numbers.join(' ')) });

/** What a pack of the lowest price costs in cards. */
const CARDS = 600;
/**
 * As many cards as an order below asks for, so that a row with SoldOut is not refused for want of
 * cards.
 */
const someCards = command('additem', ItemId.OmniCard, CARDS);
const order = (buyType: number, buyParam_1: number) => PB_CSBuyCmdReq.create({ num: CARDS, buyType, buyParam_1 });

const refresh = PB_CSDailyBuyReq.create({ reqType: ShopConfig.DiscountReqType.refresh });
/** The player's first gene, in the stem slot of a hero who is still on level 1. */
const wear = PB_CSHeroReq.create({ reqType: HeroReqType.HERO_GENE_WEAR, paramList: [FIRST_HEROES[0], 1, 1] });

/**
 * What leads up to the request. The hours pass after the messages in sent are answered, and a row
 * without an account plays as VETERAN.
 */
interface Before {
  account?: string;
  sent?: readonly Message[];
  hours?: number;
}

// Some rows sit right on the edge of a rule: eleven refreshes must go through, and the twelfth is
// the one refused.
test.each<[what: string, Message, Notice, Before?]>([
  ['a task’s reward', PB_CSDailyTaskReq.create({ reqType: TaskConfig.ReqType.fetch, p1: 1 }), Notice.NotReached],
  ['the daily challenge’s reward', PB_DailyChallengeFetch.create({ missionIndex: 1 }), Notice.NotReached],
  [
    'the reward of a higher tier',
    PB_CSArenaReq.create({ type: ArenaReq.GetReward, param1: [1, 2] }),
    Notice.NotReached,
  ],
  ['a box of the zombie rush', activity(ZombieGoGoGo, ClaimOp.Claim), Notice.NotReached],
  ['a planting task’s reward', activity(Cultivate, PlantingOp.FetchTask, 2), Notice.NotReached],
  ['the reward for a friend', activity(InviteFriend, ClaimOp.Claim), Notice.NotReached],
  [
    'the trail’s second block',
    activity(HouZai, TrailOp.Take, 1),
    Notice.NotReached,
    { sent: [activity(HouZai, TrailOp.Take, 0)] },
  ],
  [
    'a gene for a hero of level 1',
    wear,
    Notice.LevelTooLow,
    { account: 'anna', sent: [command('additem', commonGene(2, 1, 1), 1)] },
  ],
  [
    'one more refresh of the daily deals',
    refresh,
    Notice.NoneLeftToday,
    { sent: Array.from({ length: 11 }, () => refresh) },
  ],
  [
    'goods of a merchant who has left',
    activity(LoseTemple, LostReqType.MYSTERIOUS_SHOP, 0, 2),
    Notice.Gone,
    { sent: [command('GMRALTSet', 3, 1), activity(LoseTemple, LostReqType.MOVE, 1)], hours: 6 },
  ],
  [
    'a saving pot with one diamond',
    order(RechargeType.BUY_TYPE_MONEY_BOX, 0),
    Notice.SoldOut,
    { sent: [someCards, command('mb', 1)] },
  ],
  ['the second day’s pack before the first', order(SevenDaysPack, 1), Notice.SoldOut, { sent: [someCards], hours: 24 }],
])('who asks for %s is refused, and nothing changes', async (_what, request, why, before = {}) => {
  const { account = VETERAN, sent = [], hours = 0 } = before;
  // The server asks for the time through the closure, so raising this variable later moves the
  // clock of the running server.
  let now = new Date(2027, 2, 1, 12).getTime();
  const server = new WatchedServer(() => now);
  const player = new MessageClient(server.handle, account);
  await player.logIn();
  // A preparation that brings a notice of its own fails here; otherwise the request could be
  // refused for a reason the row does not mean.
  for (const message of sent) expect(all(await player.send(message), PB_SCNoticeNum)).toEqual([]);
  // Six hours add 21,600,000 milliseconds and turn noon into 18:00.
  now += hours * 3_600_000;
  // What the time has changed is not the next request's doing.
  await player.send(PB_CSTimeReq.create());
  // A deep copy, because a server that changes its role in place would otherwise be compared with
  // itself.
  const state = structuredClone(server.role.saved.parts);
  expect(await player.send(request)).toEqual(refusal(why));
  expect(server.role.saved.parts).toEqual(state);
});
