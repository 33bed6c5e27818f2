import { range } from '../../../config/row';
import { MAX_IN_FIGHT_HERO_COUNT as SLOTS } from '../../../src/core/enums/Arena';
import { inventedPlayers, type Neighbour, neighbours, withEach } from '../../role/neighbours';
import type { Role } from '../../role/Role';
import { tables } from '../../role/tables';
import { tierOf } from './ladder';
import {
  type Fighter,
  fightersOf,
  levelOf,
  plainFighter,
  PUBLIC_SKILLS,
  type Side,
  sideOf,
  skillsOf,
  standing,
  strengthOf,
} from './lineUp';
import { seasonAt } from './season';
import { addReport, arena } from './state';

export interface Opponent {
  player: Neighbour;
  tier: number;
  side: Side;
}

/** A real player is met when neither is more than so many times stronger; then with this chance. */
const NEAR = 1.4;
const REAL_CHANCE = 0.5;
/** An invented line-up is about this share of the player's: gentle in the first tier, and harder with each. */
const SHARE = { first: 0.8, perTier: 0.02, luck: 0.25 } as const;
const DRAFTS = 12;
/** Invented players are drawn from so many whose tiers are nearest. */
const RIVALS = 8;
/** Seconds between two attacks on the player, and how many are told after a long absence. */
const ATTACK_EVERY = 7 * 3600;
const MOST_ATTACKS = 4;
const DEFENDED = 0.55;

/** Somebody near the player's strength; never the one of the last fight. */
export function findOpponent(role: Role): Opponent | undefined {
  const own = sideOf(role);
  const strength = strengthOf(own, role.now);
  const last = arena(role).reports.find(({ attacked }) => attacked)?.other;
  const others = neighbours(role).filter(({ id }) => id !== role.id && id !== last);
  // Roles of other players are kept, and a season lends other heroes: so their strength is reckoned once for each.
  const name = `strength ${seasonAt(role.now)?.seq}`;
  const strengthIn = (other: Role): number => other.remember(name, () => strengthOf(sideOf(other), role.now));
  const real = withEach(
    others.flatMap((player) => (player.role ? { player, role: player.role } : [])),
    (one) => strengthIn(one.role),
  ).filter(({ value }) => gap(value, strength) <= NEAR);
  if (real.length > 0 && role.world.chance() < REAL_CHANCE) {
    const met = role.oneOf(real)?.one;
    return met && { player: met.player, tier: tierOf(met.player, role), side: sideOf(met.role) };
  }
  const player = role.oneOf(rivals(role, others));
  return player && { player, tier: tierOf(player, role), side: inventSide(role, own, strength) };
}

/** A line-up twice as strong wins eight of nine quick fights. */
export function winsQuickly(role: Role, { side }: Opponent): boolean {
  const own = strengthOf(sideOf(role), role.now) ** 3;
  return role.world.chance() < own / (own + strengthOf(side, role.now) ** 3);
}

/** Invented players try their luck on the saved line-up now and then. A defence costs and brings no points. */
export function sufferAttacks(role: Role): void {
  const state = arena(role);
  const due = Math.floor((role.now - state.attackedAt) / ATTACK_EVERY);
  if (due === 0) return;
  state.attackedAt += due * ATTACK_EVERY;
  if (due < 0 || standing(fightersOf(role)).length === 0) return;
  const near = rivals(role, inventedPlayers(role));
  for (let before = 0; before < Math.min(due, MOST_ATTACKS); before++) {
    const player = role.oneOf(near);
    const time = state.attackedAt - before * ATTACK_EVERY - role.whole(0, ATTACK_EVERY - 1);
    const won = role.world.chance() < DEFENDED;
    if (player) addReport(role, { other: player.id, tier: tierOf(player, role), time, attacked: false, won });
  }
}

function rivals(role: Role, players: readonly Neighbour[]): Neighbour[] {
  const away = (one: Neighbour): number => Math.abs(tierOf(one, role) - arena(role).tier);
  const invented = players.filter((one) => !one.role);
  return invented.sort((a, b) => away(a) - away(b)).slice(0, RIVALS);
}

/** Of some drafts, the one nearest to the strength that the player should meet. */
function inventSide(role: Role, own: Side, strength: number): Side {
  const share = SHARE.first + SHARE.perTier * arena(role).tier + SHARE.luck * (2 * role.world.chance() - 1);
  const miss = (side: Side): number => gap(strengthOf(side, role.now), strength * share);
  const drafts = range(1, DRAFTS).map(() => draft(role, own));
  return drafts.reduce((best, side) => (miss(side) < miss(best) ? side : best));
}

/** As many heroes and entries as the player has: of the same colours, and of about the same levels. */
function draft(role: Role, own: Side): Side {
  const left = [...tables.heroes];
  const heroes = standing(own.heroList).flatMap((model): Fighter | [] => {
    const color = tables.hero(model.heroId)?.hero_color;
    const row = role.oneOf(left.filter(({ hero_color }) => hero_color === color));
    if (!row) return [];
    left.splice(left.indexOf(row), 1);
    return plainFighter(
      row.hero_id,
      Math.max(1, Math.min(row.level_max, levelOf(model, role.now) + role.whole(-2, 1))),
    );
  });
  const pool = heroes.flatMap(({ heroId, heroLevel }) => skillsOf(heroId, heroLevel));
  const buffList = own.buffList.flatMap((id) =>
    PUBLIC_SKILLS.includes(id) ? id : pool.splice(role.whole(0, pool.length - 1), 1),
  );
  const heroList = range(0, SLOTS - 1).map((slot) => heroes[slot] ?? plainFighter());
  return { heroList, buffList, talentList: own.talentList, skinSeq: role.world.chance() < 0.7 ? 0 : role.whole(1, 2) };
}

/** How many times the larger one is larger. */
const gap = (a: number, b: number): number => Math.max(a / b, b / a);
