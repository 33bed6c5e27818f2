import { LEVEL_MAX } from './hero';
import { range } from './row';

/** What an owned hero counts in the collection, by colour and level. */
export interface HeroIntegralTable {
  hero_pool_integral: { color: number; level: number; hero_integral: number }[];
}

export const hero_integral_list: HeroIntegralTable = {
  hero_pool_integral: range(1, 3).flatMap((color) =>
    range(1, LEVEL_MAX).map((level) => ({ color, level, hero_integral: color * 10 * level })),
  ),
};
