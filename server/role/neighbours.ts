import type { Fields, PB_RoleInfo } from '#proto';
import { FIRST_HEROES } from '../../config/ids';
import { Player_level } from '../../config/Player_level';
import { Random } from '../../src/engine/Random';
import { heroOf, lineUpOf } from './heroes';
import { passedStage } from './mainline';
import { roleInfoOf, utf8 } from './profile';
import { DAY, type Role } from './Role';
import { tables } from './tables';

/** Invented players, so that nobody gardens alone. */
export const INVENTED_NAMES = [
  ...['Thistle', 'Marigold', 'OldOak', 'Pumpkin', 'Nettle', 'Bramble', 'Juniper', 'Sorrel', 'Peony', 'Willow', 'Dill'],
  ...['Acorn', 'Mint', 'Radish', 'Hazel', 'Cosmos', 'Barley', 'Myrtle', 'Aster', 'Borage', 'Chive', 'Linden', 'Quince'],
  ...['Saffron', 'Turnip', 'Violet', 'Yarrow', 'Zinnia', 'Larch', 'Lupin', 'Medlar', 'Parsley', 'Primrose'],
];

/** A player as others meet one: in rankings, as an opponent, as the owner of a territory. */
export interface Neighbour {
  /** The role's id; invented players count from 1, far below the real ones. */
  id: number;
  /** Only for a real player: the state of any feature can be read from it. */
  role?: Role;
  info: Fields<PB_RoleInfo>;
  heroes: { id: number; level: number; weapon: number; steps: number }[];
  /** The furthest stage that the player has passed. */
  stage: number;
}

/**
 * The invented players and the real ones of the role's game server, the furthest first. Of equals, the same one is ahead
 * for everybody.
 */
export function neighbours(role: Role): Neighbour[] {
  const others = withEach(role.world.others(role.saved), (other) => other.remember('neighbour', realOne));
  const real = [realOne(role), ...others.map(({ value }) => value)].sort((a, b) => a.id - b.id);
  return [...real, ...inventedOnes(role)].sort(byStage);
}

export const inventedPlayers = (role: Role): Neighbour[] => inventedOnes(role).sort(byStage);

/** What is read of each; whose save can't be read for it is left out, and harms nobody else. */
export function withEach<T, V>(all: readonly T[], read: (one: T) => V): { one: T; value: V }[] {
  return all.flatMap((one) => {
    try {
      return { one, value: read(one) };
    } catch {
      return [];
    }
  });
}

export const neighbourOf = (role: Role, id: number): Neighbour | undefined =>
  neighbours(role).find((one) => one.id === id);

/** Chance that is the same whenever it is asked for with the same numbers, so that an invented player needs no save. */
export const steadyChance = (...seeds: number[]): Random =>
  new Random(seeds.reduce((hash, seed) => Math.imul(hash ^ seed, 0x9e3779b1) ^ (hash >>> 15), 0x2545f491) >>> 0);

const byStage = (a: Neighbour, b: Neighbour): number => b.stage - a.stage;

const inventedOnes = (role: Role): Neighbour[] => INVENTED_NAMES.map((name, index) => inventedOne(role, name, index));

function realOne(role: Role): Neighbour {
  return {
    id: role.id,
    role,
    info: roleInfoOf(role),
    stage: passedStage(role),
    heroes: lineUpOf(role).map((id) => {
      const hero = heroOf(role, id);
      return { id, level: hero?.heroLevel ?? 0, weapon: hero?.horcruxesLevel ?? 0, steps: hero?.horcruxesSteps ?? 0 };
    }),
  };
}

/** Some are far ahead from the start, and all of them get on from day to day, each at a pace of their own. */
function inventedOne(role: Role, name: string, index: number): Neighbour {
  const days = Math.max(0, role.now - role.world.openTime) / DAY;
  const stage = Math.min(tables.stages.length, Math.floor(1 + ((index * 7) % 40) + (days * (1 + (index % 5))) / 4));
  const heroes = tables.heroes.map((row) => row.hero_id);
  const team = FIRST_HEROES.map((first, place) => heroes[(index * 5 + place * 11) % heroes.length] ?? first);
  return {
    id: 1 + index,
    info: {
      roleId: 1 + index,
      name: utf8(name),
      level: 1 + Math.floor(stage / 2),
      headFrame: 1,
      headPicId: Player_level.head_icon[index % Player_level.head_icon.length]?.head_id ?? 1,
    },
    stage,
    heroes: [...new Set(team)].map((id) => ({ id, level: 1 + Math.floor(stage / 8), weapon: 0, steps: 0 })),
  };
}
