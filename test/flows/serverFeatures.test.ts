/*
 * Checks the rules by which features plug into the server: nothing may be claimed twice, an
 * activity lives in periods, and a refused advert does not count. The first tests start a whole
 * server with one additional feature and expect it to throw. The others put a small feature on a
 * bare role and send it requests, while lists outside the feature record which deeds were heard.
 */
import {
  PB_CSAdvertisementFetch,
  PB_CSRandActivityOperaReq,
  PB_CSTimeReq,
  PB_MainFBOper,
  PB_SCNoticeNum,
} from '#proto';
import { expect, test } from 'vitest';
import { Deed } from '../../config/deeds';
import { ItemId } from '../../config/ids';
import { item } from '../../config/row';
import { feature as activities } from '../../server/features/activity';
import { feature as adverts } from '../../server/features/adverts';
import { pay } from '../../server/role/counts';
import { type Feature, handle } from '../../server/role/Feature';
import { mainlineOperations } from '../../server/role/mainline';
import { Out } from '../../server/role/Out';
import { everyDays, periodOf, periodPart } from '../../server/role/periods';
import { Notice, refuse } from '../../server/role/refuse';
import { createServer } from '../../server/Server';
import { ACTIVITY_TYPE } from '../../src/core/enums/Activity';
import { SceneType } from '../../src/core/enums/Battle';
import { AdType } from '../../src/core/enums/Role';
import { bareRole } from '../support/bareRole';

const nothing = (): undefined => undefined;

// Each feature claims something that the server's own features already have. The handlers do
// nothing, since the server must fail before it could call one.
test.each<[string, Feature]>([
  ['a request', { requests: [handle(PB_CSTimeReq, nothing)] }],
  ['a request that others share', { requests: [handle(PB_MainFBOper, nothing)] }],
  ['an operation', { requests: [mainlineOperations({ 1: nothing })] }],
  ['an advert', { adverts: { [AdType.relive]: nothing } }],
  ['a type of order', { offers: { 1: nothing } }],
  ['a kind of battle', { battles: { [SceneType.Main]: { energy: 0, isOpen: () => true, settle: () => [] } } }],
  ['a command', { commands: { additem: nothing } }],
])('a second claim on %s stops the server at its start', (_what, feature) => {
  expect(() => createServer({ features: [feature] })).toThrow(/Two features claim/);
});

const rainbow = periodPart('rainbow', ACTIVITY_TYPE.HouZai, () => ({ bought: 0 }));

/** A role on a server that has only the given feature, and those that pass activities and adverts on to it. */
const serverWith = (feature: Feature) => bareRole([activities, adverts, feature]);

test('an activity gets its operations while it runs, and its state begins anew with each period', () => {
  const spent: number[] = [];
  let over = false;
  const { role, world, send } = serverWith({
    activities: {
      [ACTIVITY_TYPE.HouZai]: {
        // Reads the flag at each call, so the test can end the activity while the server runs.
        schedule: (of) => (over ? undefined : everyDays(7)(of)),
        operations: {
          // Payment comes first: if it fails, the count stays as it was.
          1: (buyer, out, price = 0) => pay(buyer, out, [item(ItemId.Gold, price)]) && rainbow(buyer).bought++,
        },
      },
    },
    hears: { [Deed.SpendGold]: (_role, _out, count) => spent.push(count) },
  });
  const buy = (param1: number): Out =>
    send(PB_CSRandActivityOperaReq.create({ randActivityType: ACTIVITY_TYPE.HouZai, operaType: 1, param1 }));
  buy(5);
  // The last second of the period still belongs to it, so the count is 2. One second later, at the
  // end itself, the next period has begun and the count is 0, although nothing has reset it by
  // hand.
  world.now = (periodOf(role, ACTIVITY_TYPE.HouZai)?.end ?? 0) - 1;
  buy(6);
  expect(rainbow(role).bought).toBe(2);
  world.now += 1;
  expect(new Date(world.now * 1000)).toEqual(new Date(2027, 2, 8));
  expect(rainbow(role).bought).toBe(0);

  over = true;
  const told = new Out();
  told.push(PB_SCNoticeNum.create({ noticeNum: Notice.Over }));
  // The answer is the notice and nothing else, and the 7 never shows up among the gold spent.
  expect(buy(7).bytes).toEqual(told.bytes);
  expect(spent).toEqual([5, 6]);
});

test('an advert whose reward is refused is not used up, and is no deed', () => {
  const watched: number[] = [];
  const { send } = serverWith({
    adverts: { [AdType.relive]: (_role, out, param) => (param === 0 ? refuse(out, Notice.Gone) : undefined) },
    hears: { [Deed.Advert]: (_role, _out, _count, kind) => watched.push(kind) },
  });
  // Param 0 is refused and param 1 is granted, for the same advert. A single entry in watched
  // shows that only the second was a deed.
  const refused = [0, 1].map((param) => send(PB_CSAdvertisementFetch.create({ seq: AdType.relive, param })).refused);
  expect(refused).toEqual([true, false]);
  expect(watched).toEqual([AdType.relive]);
});
