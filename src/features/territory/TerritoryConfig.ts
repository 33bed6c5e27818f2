import type { TerritoryTable } from '../../../config/territory';

// What the client and the local server agree on about territories.

export enum TerritoryReqType {
  info,
  neighbour,
  fetch_item,
  fetch_reward,
  buy,
  bot_status,
  refresh_neighbour,
  report,
  refresh_item,
  open_ui,
}

/** Which part of a territory message counts. */
export enum TerritoryRetType {
  info,
  reward_count,
  bot_run_num,
  fetch_item,
  buy_bot,
  refresh_item,
}

/** Entries of the neighbour list that are no players: its two titles, and the line under a title that has nobody. */
export enum NeighborType {
  empty_nei = -2,
  empty_en,
  neighbour,
  enemy,
}

export const TERRITORY_SLOTS = 5;

export const TerritoryConfig = {
  ReqType: TerritoryReqType,
  RetType: TerritoryRetType,
  NeighborType,
  /** Where a slot stands on the hub when its resource is at the owner's end of the track, and at the attacker's. */
  PosDef: [
    [8, 628],
    [91, 678],
    [174, 729],
    [257, 780],
    [340, 830],
  ],
  PosAttack: [
    [208, 508],
    [291, 568],
    [374, 609],
    [457, 660],
    [540, 710],
  ],
} as const;

export type ResourceRow = TerritoryTable['item_information'][number];

/** How far so many carts pull a resource in a second. `efficiency` is in percent. */
export function pullRate(row: ResourceRow, carts: number, isOwner: boolean, efficiency: number): number {
  const perCart = isOwner ? row.myself_decrease_time : row.enemy_decrease_time;
  return carts > 0 ? ((row.speed + (carts - 1) * perCart) * efficiency) / 100 : 0;
}

/** The highest tier that a power value reaches, and at least the first. */
export function efficiencyTier({ monster_efficiency }: TerritoryTable, power: number) {
  const tier = Math.max(1, ...monster_efficiency.filter(({ num }) => num <= power).map(({ seq }) => seq));
  return monster_efficiency.find(({ seq }) => seq === tier);
}

/** The last price holds for every further cart. */
export const nextCartRow = ({ buy_monster }: TerritoryTable, bought: number) =>
  buy_monster.find((row) => row.buy_monster === Math.min(bought + 1, buy_monster.length));
