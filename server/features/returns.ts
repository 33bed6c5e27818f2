import { PB_MainFBRewardInfo } from '#proto';
import { Deed } from '../../config/deeds';
import { ItemId } from '../../config/ids';
import { Rapid_returns } from '../../config/Rapid_returns';
import { item, type ItemNum, times } from '../../config/row';
import { AdType } from '../../src/core/enums/Role';
import { MainFBReqType } from '../../src/features/mainline/MainFBConfig';
import { pay } from '../role/counts';
import { did } from '../role/deeds';
import type { Feature } from '../role/Feature';
import { gain, Reason } from '../role/gain';
import { furthest, hourlyReturns, mainlineOperations } from '../role/mainline';
import type { Out } from '../role/Out';
import { Notice, refuse } from '../role/refuse';
import { dailyPart, part, type Role } from '../role/Role';
import { constants } from '../role/tables';

/** The two kinds of returns: those that gather while the player is away, and those that come at once. */
enum Kind {
  Idle,
  Quick,
}

/** A quick return is worth so many hours of waiting. */
const QUICK_HOURS = 2;
const TRIPLE = 3;
const MOST_HOURS = constants(Rapid_returns.other).get_time_max;

const kept = part('returns', (role) => ({
  /** Gathering since then. */
  since: role.now,
  /** What the player looked at last: the same advert pays for either kind, and its request does not say for which. */
  looksAt: Kind.Idle,
}));
/** A clock that was put back would otherwise stop the returns until it has caught up. */
function idle(role: Role): ReturnType<typeof kept> {
  const state = kept(role);
  state.since = Math.min(state.since, role.now);
  return state;
}
const quick = dailyPart('quickReturns', () => ({ taken: 0 }));

function worth(role: Role, hours: number): ItemNum[] {
  const { gold, exp } = hourlyReturns(furthest(role).level);
  const items = [item(ItemId.Gold, Math.floor(gold * hours)), item(ItemId.Exp, Math.floor(exp * hours))];
  return items.filter(({ num }) => num > 0);
}

const MINUTE = 60;

/** Gathered by the whole minute, so that the first look does not show a few coins. */
function gathered(role: Role): ItemNum[] {
  const seconds = Math.min(role.now - idle(role).since, MOST_HOURS * 3600);
  return worth(role, Math.floor(Math.max(0, seconds) / MINUTE) / MINUTE);
}

const numbers = (items: readonly ItemNum[]): { itemId: number[]; itemNum: number[] } => ({
  itemId: items.map(({ item_id }) => item_id),
  itemNum: items.map(({ num }) => num),
});

const idleInfo = (role: Role): PB_MainFBRewardInfo =>
  PB_MainFBRewardInfo.create({
    rewardType: Kind.Idle,
    ...numbers(gathered(role)),
    rewardTime: idle(role).since + MOST_HOURS * 3600,
  });

const quickInfo = (role: Role): PB_MainFBRewardInfo =>
  PB_MainFBRewardInfo.create({
    rewardType: Kind.Quick,
    ...numbers(worth(role, QUICK_HOURS)),
    todayBuyCount: quick(role).taken,
  });

function lookAtIdle(role: Role, out: Out): void {
  idle(role).looksAt = Kind.Idle;
  out.push(idleInfo(role));
}

function lookAtQuick(role: Role, out: Out): void {
  idle(role).looksAt = Kind.Quick;
  out.push(quickInfo(role));
}

function claimIdle(role: Role, out: Out, factor = 1): void {
  const items = times(gathered(role), factor);
  if (items.length === 0) return refuse(out, Notice.NothingToClaim);
  idle(role).since = role.now;
  gain(role, out, items, Reason.Common);
  out.push(idleInfo(role));
  did(role, out, Deed.IdleClaim);
}

function buyQuick(role: Role, out: Out): void {
  const price = Rapid_returns.get_price.find(({ time }) => time === quick(role).taken);
  if (!price) return refuse(out, Notice.NoneLeftToday);
  if (!pay(role, out, [item(price.get_item, price.get_price)])) return;
  quick(role).taken += 1;
  giveQuick(role, out);
}

function giveQuick(role: Role, out: Out): void {
  gain(role, out, worth(role, QUICK_HOURS), Reason.Common);
  out.push(quickInfo(role));
  did(role, out, Deed.QuickReturn);
}

/** After an advert: three times what has gathered, or a quick return. */
function freeReturn(role: Role, out: Out): void {
  if (idle(role).looksAt === Kind.Idle) claimIdle(role, out, TRIPLE);
  else giveQuick(role, out);
}

function tell(role: Role, out: Out): void {
  out.push(idleInfo(role));
  out.push(quickInfo(role));
}

export const feature: Feature = {
  login: tell,
  // The client lights the dot of a full store only when it hears of the store.
  newDay: tell,
  requests: [
    mainlineOperations({
      [MainFBReqType.fetch_time_info]: lookAtIdle,
      [MainFBReqType.fetch_time]: (role, out) => claimIdle(role, out),
      [MainFBReqType.fetch_quick_info]: lookAtQuick,
      [MainFBReqType.fetch_quick]: buyQuick,
    }),
  ],
  adverts: { [AdType.quick_get]: freeReturn },
  commands: {
    /** As if the player had been away for longer. */
    gmmainfb(role, out, _unused = 0, seconds = 0) {
      idle(role).since -= Math.max(0, seconds);
      lookAtIdle(role, out);
    },
  },
};
