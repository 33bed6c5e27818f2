import { arena as table } from '../../../config/arena';
import { listOf } from '../../role/grown';
import { dailyPart, part, type Role } from '../../role/Role';
import { seasonAt } from './season';

const MOST_REPORTS = 20;
/** The end of what has none, as late as a message can say. */
export const FOR_EVER = 2 ** 32 - 1;

/** A hero in a slot of the line-up; id 0 for none. */
export interface Slot {
  id: number;
  /** It is the season's, not the player's own. */
  lent: boolean;
}

export interface Report {
  /** The other player, and that one's tier by its row. */
  other: number;
  tier: number;
  time: number;
  attacked: boolean;
  won: boolean;
}

/** What begins anew with each season. `tier` is a row of the table. */
export const newSeason = (role: Role) => ({
  season: seasonAt(role.now)?.seq ?? 0,
  tier: 0,
  score: 0,
  hasFought: false,
  claimed: [] as number[],
  /** By the shop's rows. */
  bought: {} as Record<number, number>,
});

export const arena = part('arena', (role) => ({
  ...newSeason(role),
  /** Where the player stood when the season before ended: others are ranked against it when they come back. */
  last: { season: 0, tier: 0 },
  lineUp: listOf<Slot>(() => ({ id: 0, lent: false })),
  skills: [] as number[],
  skin: 0,
  /** Skin → when it ends. */
  skins: {} as Record<number, number>,
  isQuick: false,
  fights: 0,
  /** The opponent of the battle that is being fought. */
  match: null as Pick<Report, 'other' | 'tier'> | null,
  reports: listOf<Report>(() => ({ other: 0, tier: 0, time: 0, attacked: false, won: false })),
  /** Up to then the attacks of invented players have been counted. */
  attackedAt: role.now,
}));

export const today = dailyPart('arenaDay', () => ({
  refilled: false,
  tickets: 0,
  gifts: {} as Record<number, number>,
}));

export function tierRow(tier: number) {
  const row = table.rank[tier];
  if (!row) throw new RangeError(`The arena has no tier ${tier}`);
  return row;
}

export function addReport(role: Role, report: Report): void {
  const state = arena(role);
  state.reports = [report, ...state.reports].sort((a, b) => b.time - a.time).slice(0, MOST_REPORTS);
}

export function hasSkin(role: Role, seq: number): boolean {
  const row = table.pvp_skin.find((one) => one.seq === seq);
  return row !== undefined && (row.get_type === 0 || role.now < (arena(role).skins[seq] ?? 0));
}

/** One that has run out is no longer in use. */
export const skinOf = (role: Role): number => (hasSkin(role, arena(role).skin) ? arena(role).skin : 0);
