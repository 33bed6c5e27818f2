import { fish, type FishRow } from '../../../config/fish';
import { TOOL_TYPES } from '../../../src/features/fishing/FishConfig';
import { scoreOf, speciesOf } from '../../../src/features/fishing/rules';
import { listOf } from '../../role/grown';
import { regrown } from '../../role/regrowth';
import { dailyPart, part, type Role } from '../../role/Role';
import { constants } from '../../role/tables';

export interface Catch {
  fishId: number;
  fishLen: number;
}

export const NO_FISH: Readonly<Catch> = { fishId: 0, fishLen: 0 };
const BREAD_MAX = constants(fish.other).bread_max;
/** One bread comes back in so many seconds. */
const BREAD_SECONDS = 600;

export const fisher = part('fisher', (role) => ({
  level: 1,
  exp: 0,
  areaId: 1,
  baitId: 0,
  cardEnd: 0,
  bread: BREAD_MAX,
  /** The bread that comes back by itself is counted up to this moment. */
  breadAt: role.now,
  /** A bit for each skin. */
  skins: 0,
  tools: TOOL_TYPES.map(() => ({ level: 1, huanHuaId: 0 })),
  /** Species → the longest one ever caught, and the one in the box. */
  longest: {} as Record<number, number>,
  boxed: {} as Record<number, number>,
  claimedGroups: [] as number[],
  /** Waits to be sold, boxed or handed in. */
  pending: { ...NO_FISH },
}));

export const today = dailyPart('fisherDay', () => ({
  cardClaimed: false,
  /** Good → how many were bought. */
  bought: {} as Record<number, number>,
  orders: listOf(() => ({ taskId: 0, isFetch: 0, processNum: 0 })),
}));

export const speciesRow = (id: number): FishRow<'fish_info'> | undefined =>
  fish.fish_info.find(({ fish_id }) => fish_id === id);

export const levelRow = (level: number): FishRow<'fisher_level'> | undefined =>
  fish.fisher_level.find((row) => row.level === level);

export const toolRow = (type: number, level: number): FishRow<'tool_info'> | undefined =>
  fish.tool_info.find((row) => row.tool_id === type && row.level === level);

export const skinRow = (image: number): FishRow<'tool_image'> | undefined =>
  fish.tool_image.find(({ image_id }) => image_id === image);

/** The handbook is what says where a species lives. */
export const speciesAt = (island: number): FishRow<'fish_info'>[] =>
  [...new Set(fish.tujian.filter(({ page }) => page === island).flatMap(speciesOf))].flatMap(
    (id) => speciesRow(id) ?? [],
  );

export const openIslands = (role: Role): number[] =>
  fish.island_info.filter(({ unlock_level }) => unlock_level <= fisher(role).level).map(({ island_id }) => island_id);

/** What the fish in the box score together. */
export const boxScore = (role: Role): number =>
  fish.fish_info.reduce((sum, row) => sum + scoreOf(row, fisher(role).boxed[row.fish_id] ?? 0), 0);

/** Adds the bread that has come back since the last request. */
export function recoverBread(role: Role): void {
  const state = fisher(role);
  const { come, since } = regrown(state.breadAt, role.now, BREAD_SECONDS, BREAD_MAX - state.bread);
  state.breadAt = since;
  state.bread += come;
}

export const nextBread = (role: Role): number =>
  fisher(role).bread >= BREAD_MAX ? 0 : fisher(role).breadAt + BREAD_SECONDS;
