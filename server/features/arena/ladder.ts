import { CLIMBER_RANK, EarnedSkin, SEASON_MAIL, arena as table } from '../../../config/arena';
import { sendMail, words } from '../../role/mail';
import { type Neighbour, neighbours, steadyChance, withEach } from '../../role/neighbours';
import type { Out } from '../../role/Out';
import { DAY, type Role } from '../../role/Role';
import { type Season, seasonAt, seasonOf } from './season';
import { arena, newSeason, tierRow } from './state';

const TOP = table.rank.length - 1;
/** Tiers a day that the slowest and the fastest invented player climb. */
const PACE = [0.03, 0.28] as const;

/** A player's tier in a season, by its row: now, or at the season's end if it is over. */
export function tierOf({ id, role: real }: Neighbour, viewer: Role, season = seasonAt(viewer.now)): number {
  if (!season) return 0;
  if (real) {
    const state = arena(real);
    return [state, state.last].find((one) => one.season === season.seq)?.tier ?? 0;
  }
  const chance = steadyChance(id, season.seq);
  const days = (Math.min(viewer.now, season.end) - Math.max(season.start, viewer.world.openTime)) / DAY;
  const pace = PACE[0] + (PACE[1] - PACE[0]) * chance.next() ** 2;
  return Math.min(TOP, Math.floor(3 * chance.next() + Math.max(0, days) * pace));
}

/** Points beyond a tier's count on in the next one, and lacking ones are taken from the one before. */
export function addPoints(role: Role, points: number): void {
  const state = arena(role);
  state.score += points;
  while (state.tier < TOP && state.score >= tierRow(state.tier).rank_points) {
    state.score -= tierRow(state.tier).rank_points;
    state.tier += 1;
  }
  while (state.tier > 0 && state.score < 0) {
    state.tier -= 1;
    state.score += tierRow(state.tier).rank_points;
  }
  state.score = Math.max(0, Math.min(state.score, tierRow(state.tier).rank_points));
  if (tierRow(state.tier).rank >= CLIMBER_RANK) lendSkin(role, EarnedSkin.Climber);
}

/** Pays for the season that is over and begins the present one. False while the player's season goes on. */
export function turnSeason(role: Role, out: Out): boolean {
  const state = arena(role);
  const fresh = newSeason(role);
  if (state.season === fresh.season) return false;
  const over = seasonOf(state.season);
  if (over && state.hasFought) award(role, out, over);
  Object.assign(state, { last: { season: state.season, tier: state.tier } }, fresh);
  return true;
}

function award(role: Role, out: Out, season: Season): void {
  // In the order of the ranking, also among players of one tier.
  const tiers = withEach(neighbours(role), (one) => tierOf(one, role, season)).sort((a, b) => b.value - a.value);
  const place = 1 + tiers.findIndex(({ one }) => one.id === role.id);
  const items = table.rank_reward.find(({ rank_max, rank_min }) => rank_max <= place && place <= rank_min)?.item_list;
  if (!items) return;
  sendMail(role, out, {
    subject: words(SEASON_MAIL.subject, season.seq),
    content: words(SEASON_MAIL.content, place),
    items,
  });
  if (place === 1) lendSkin(role, EarnedSkin.Winner);
}

function lendSkin(role: Role, seq: number): void {
  arena(role).skins[seq] = seasonAt(role.now)?.end ?? 0;
}
