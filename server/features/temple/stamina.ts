import { FULL_STAMINA } from '../../../src/features/temple/templeRules';
import { heroes, heroOf, tellHero } from '../../role/heroes';
import { Out } from '../../role/Out';
import { Notice, refuse } from '../../role/refuse';
import { Role } from '../../role/Role';
import { run } from './run';

// The stamina of a hired hero is the run's; that of the player's own stands in the hero's record.

const hiredOne = (role: Role, id: number) => run(role).hired.find(({ heroId }) => heroId === id);

/** Undefined for a hero who is neither hired nor owned. */
export const staminaOf = (role: Role, id: number): number | undefined =>
  hiredOne(role, id)?.energy ?? heroOf(role, id)?.raLtEnergy;

/** Within 0 and full. The caller tells the run. */
export function addStamina(role: Role, out: Out, id: number, points: number): void {
  const stamina = Math.max(0, Math.min(FULL_STAMINA, (staminaOf(role, id) ?? 0) + points));
  const hired = hiredOne(role, id);
  const own = heroOf(role, id);
  if (hired) hired.energy = stamina;
  else if (own && own.raLtEnergy !== stamina) {
    own.raLtEnergy = stamina;
    tellHero(out, own);
  }
}

/** Everybody who may fight, the line-up first. */
export function partyOf(role: Role): number[] {
  const { lineUp, hired } = run(role);
  return [...new Set([...lineUp.filter(Boolean), ...[...hired, ...heroes(role).list].map(({ heroId }) => heroId)])];
}

export function restAll(role: Role, out: Out, points = FULL_STAMINA): void {
  for (const id of partyOf(role)) addStamina(role, out, id, points);
}

/** True when the hero has got a point; otherwise the player has been told why not. */
export function refresh(role: Role, out: Out, id: number): boolean {
  const stamina = staminaOf(role, id);
  const needsIt = stamina !== undefined && stamina < FULL_STAMINA;
  if (needsIt) addStamina(role, out, id, 1);
  else refuse(out, stamina === undefined ? Notice.NotOwned : Notice.AtMost);
  return needsIt;
}
