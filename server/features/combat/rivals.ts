import { ACTIVITY_TYPE } from '../../../src/core/enums/Activity';
import { type Neighbour, steadyChance } from '../../role/neighbours';
import { daysBetween, periodOf } from '../../role/periods';
import { Role } from '../../role/Role';

/**
 * What an invented player has gathered in the running period of an activity: a part of `daily` on each day, the more
 * the further the player has come on the main line.
 */
export function gathered(one: Neighbour, role: Role, type: ACTIVITY_TYPE, daily: number): number {
  const period = periodOf(role, type);
  if (!period) return 0;
  const keenness = 0.15 + 0.6 * steadyChance(one.id, type, period.start).next() + Math.min(0.25, one.stage / 200);
  return Math.floor(daily * keenness * (daysBetween(period.start, role.now) + 1));
}
