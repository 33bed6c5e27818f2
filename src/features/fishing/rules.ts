import type { FishRow } from '../../../config/fish';
import { type ItemNum, numbers } from '../../../config/row';
import { OrderType } from './FishConfig';

// What the client shows and the server decides by, so that both come to the same numbers.

type Fish = FishRow<'fish_info'>;

/** 1 for a small one of its kind to 5 for a giant. */
export function GetBoxInfoLengthQua(fish: Fish, length: number): 1 | 2 | 3 | 4 | 5 {
  return ([1, 2, 3, 4] as const).find((band) => length <= fish[`length${band}`]) ?? 5;
}

/** What a fish sells for, before the fisher's bonus. */
export const GetBoxInfoLengthSell = (fish: Fish, length: number): ItemNum[] =>
  fish[`reward${GetBoxInfoLengthQua(fish, length)}`];

export const withBonus = (base: number, level: FishRow<'fisher_level'> | undefined): number =>
  Math.floor((1 + (level?.level_add ?? 0) / 10000) * base);

export const scoreOf = (fish: Fish, length: number): number => Math.floor((fish.score * length) / 10);

export const speciesOf = (group: FishRow<'tujian'>): number[] => numbers(group.group_content);

export const isWanted = ({ order_type, parm2 }: FishRow<'daily_order'>, fish: Fish): boolean =>
  (order_type === OrderType.AnyOfType && parm2 === fish.type) ||
  (order_type === OrderType.Species && parm2 === fish.fish_id);

export const hasSkin = (flags: number, image: number): boolean => ((flags >>> image) & 1) === 1;
