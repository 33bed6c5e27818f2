import type { Fields, PB_RoleInfo } from '#proto';
import { FIRST_HEROES } from '../config/ids';
import { heroOf, lineUpOf } from './heroes';
import { furthest } from './mainline';
import { roleInfoOf, utf8 } from './profile';
import type { Role } from './Role';
import { tables } from './tables';

/** Invented players, so that nobody gardens alone. */
const NAMES = [
  ...['Thistle', 'Marigold', 'OldOak', 'Pumpkin', 'Nettle', 'Bramble', 'Juniper', 'Sorrel', 'Peony', 'Willow', 'Dill'],
  ...['Acorn', 'Mint', 'Radish', 'Hazel', 'Cosmos', 'Barley', 'Myrtle', 'Aster', 'Borage', 'Chive', 'Linden', 'Quince'],
  ...['Saffron', 'Turnip', 'Violet', 'Yarrow', 'Zinnia', 'Larch', 'Lupin', 'Medlar', 'Parsley', 'Primrose'],
];

/** A player as rankings and clear records show one. */
export interface Neighbour {
  info: Fields<PB_RoleInfo>;
  heroes: { id: number; level: number; weapon: number; steps: number }[];
  /** The furthest stage that the player has passed. */
  stage: number;
}

/** The invented players and the real ones of the role's game server, the furthest first. */
export function neighbours(role: Role): Neighbour[] {
  const real = [role, ...role.world.others(role.saved)].map(realOne);
  return [...real, ...NAMES.map((name, index) => inventedOne(role, name, index))].sort((a, b) => b.stage - a.stage);
}

function realOne(role: Role): Neighbour {
  const { level, round } = furthest(role);
  const rounds = tables.stages.find((row) => row.barrier_id === level)?.round_max ?? Infinity;
  return {
    info: roleInfoOf(role),
    stage: round >= rounds ? level : level - 1,
    heroes: lineUpOf(role).map((id) => {
      const hero = heroOf(role, id);
      return { id, level: hero?.heroLevel ?? 0, weapon: hero?.horcruxesLevel ?? 0, steps: hero?.horcruxesSteps ?? 0 };
    }),
  };
}

/** Some are far ahead from the start, and all of them get on from day to day, each at a pace of their own. */
function inventedOne(role: Role, name: string, index: number): Neighbour {
  const days = Math.max(0, role.now - role.world.openTime) / 86400;
  const stage = Math.min(tables.stages.length, Math.floor(1 + ((index * 7) % 40) + (days * (1 + (index % 5))) / 4));
  const heroes = tables.heroes.map((row) => row.hero_id);
  const team = FIRST_HEROES.map((first, place) => heroes[(index * 5 + place * 11) % heroes.length] ?? first);
  return {
    info: {
      roleId: 1 + index,
      name: utf8(name),
      level: 1 + Math.floor(stage / 2),
      headFrame: 1,
      headPicId: team[0] ?? 1,
    },
    stage,
    heroes: [...new Set(team)].map((id) => ({ id, level: 1 + Math.floor(stage / 8), weapon: 0, steps: 0 })),
  };
}
