import { PB_MainFBRewardInfo } from '#proto';
import { ItemId } from '../config/ids';
import { item, type ItemNum } from '../config/row';
import { pay } from './counts';
import { gain, Reason } from './gain';
import { furthest } from './mainline';
import type { Out } from './Out';
import { dailyPart, part, type Role } from './Role';
import { tables } from './tables';

/** The two kinds of returns: those that gather while the player is away, and those that come at once. */
enum Kind {
  Idle,
  Quick,
}

/** A quick return is worth so many hours of waiting. */
const QUICK_HOURS = 2;
const TRIPLE = 3;

const idle = part('returns', (role) => ({
  /** Gathering since then. */
  since: role.now,
  /** What the player looked at last: the same advert pays for either kind, and its request does not say for which. */
  looksAt: Kind.Idle,
}));
const quick = dailyPart('quickReturns', () => ({ taken: 0 }));

/** What a main stage brings in an hour; the last row holds for every stage beyond it. */
export function hourlyReturns(stage: number): { gold: number; exp: number } {
  const row = tables.returns.find(({ barrier_id }) => barrier_id === stage) ?? tables.returns.at(-1);
  return { gold: row?.gold_return ?? 0, exp: row?.exp_return ?? 0 };
}

function worth(role: Role, hours: number): ItemNum[] {
  const { gold, exp } = hourlyReturns(furthest(role).level);
  const items = [item(ItemId.Gold, Math.floor(gold * hours)), item(ItemId.Exp, Math.floor(exp * hours))];
  return items.filter(({ num }) => num > 0);
}

const MINUTE = 60;

/** Gathered by the whole minute, so that the first look does not show a few coins. */
function gathered(role: Role): ItemNum[] {
  const seconds = Math.min(role.now - idle(role).since, tables.returnHours * 3600);
  return worth(role, Math.floor(Math.max(0, seconds) / MINUTE) / MINUTE);
}

const numbers = (items: readonly ItemNum[]): { itemId: number[]; itemNum: number[] } => ({
  itemId: items.map(({ item_id }) => item_id),
  itemNum: items.map(({ num }) => num),
});

export const idleInfo = (role: Role): PB_MainFBRewardInfo =>
  PB_MainFBRewardInfo.create({
    rewardType: Kind.Idle,
    ...numbers(gathered(role)),
    rewardTime: idle(role).since + tables.returnHours * 3600,
  });

export const quickInfo = (role: Role): PB_MainFBRewardInfo =>
  PB_MainFBRewardInfo.create({
    rewardType: Kind.Quick,
    ...numbers(worth(role, QUICK_HOURS)),
    todayBuyCount: quick(role).taken,
  });

export function lookAtIdle(role: Role, out: Out): void {
  idle(role).looksAt = Kind.Idle;
  out.push(idleInfo(role));
}

export function lookAtQuick(role: Role, out: Out): void {
  idle(role).looksAt = Kind.Quick;
  out.push(quickInfo(role));
}

/** As if the player had been away for longer. */
export function waitLonger(role: Role, seconds: number): void {
  idle(role).since -= Math.max(0, seconds);
}

export function claimIdle(role: Role, out: Out, times = 1): void {
  const items = gathered(role).map(({ item_id, num }) => item(item_id, num * times));
  if (items.length === 0) return;
  idle(role).since = role.now;
  gain(role, out, items, Reason.Common);
  out.push(idleInfo(role));
}

export function buyQuick(role: Role, out: Out): void {
  const price = tables.quickReturns.find(({ time }) => time === quick(role).taken);
  if (!price || !pay(role, out, [item(price.get_item, price.get_price)])) return;
  quick(role).taken += 1;
  gain(role, out, worth(role, QUICK_HOURS), Reason.Common);
  out.push(quickInfo(role));
}

/** After an advert: three times what has gathered, or a quick return. */
export function freeReturn(role: Role, out: Out): void {
  if (idle(role).looksAt === Kind.Idle) return claimIdle(role, out, TRIPLE);
  gain(role, out, worth(role, QUICK_HOURS), Reason.Common);
  return out.push(quickInfo(role));
}
