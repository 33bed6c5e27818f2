import { Deed } from '../../../config/deeds';
import { Horcruxes } from '../../../config/Horcruxes';
import { item, type ItemNum } from '../../../config/row';
import { HeroReqType } from '../../../src/core/enums/Heroes';
import { Notice } from '../../../src/core/enums/Notice';
import { Mod } from '../../../src/core/mod/Mod';
import { pay } from '../../role/counts';
import { did } from '../../role/deeds';
import type { Feature } from '../../role/Feature';
import { type Hero, heroOf, heroOperations, tellHero } from '../../role/heroes';
import { isUnlocked } from '../../role/mainline';
import type { Out } from '../../role/Out';
import { refuse } from '../../role/refuse';
import type { Role } from '../../role/Role';

/** A hero's weapon. It has its first step from the start: battles pass over weapons without one. */
type Weapon = Pick<Hero, 'horcruxesLevel' | 'horcruxesSteps'>;

/** Improves a weapon if it can be improved so and its price is paid; answers whether it was. */
type Improve = (role: Role, out: Out, id: number, weapon: Weapon, chosen: readonly number[]) => boolean;

const ownerOf = (id: number): number | undefined => rowOf(id)?.hero_id;

const rowOf = (id: number) => Horcruxes.horcruxes_unlock.find((row) => row.horcruxes_id === id);
const stepOf = (id: number, steps: number) =>
  Horcruxes.horcruxes_step.find((row) => row.horcruxes_id === id && row.steps === steps);

const wakeWeapon: Improve = (role, out, id, weapon) => {
  const row = rowOf(id);
  if (!row || weapon.horcruxesLevel > 0 || !pay(role, out, row.unlock)) return false;
  weapon.horcruxesLevel = 1;
  weapon.horcruxesSteps = 1;
  return true;
};

const raiseWeapon: Improve = (role, out, id, weapon) => {
  const level = weapon.horcruxesLevel;
  const cap = Math.min(rowOf(id)?.level_max ?? 0, stepOf(id, weapon.horcruxesSteps)?.level_max ?? 0);
  const cost = Horcruxes.horcruxes_up.find((row) => row.horcruxes_id === id && row.level === level);
  if (!cost || level >= cap || !pay(role, out, [...cost.up, ...cost.up_money])) return false;
  weapon.horcruxesLevel += 1;
  return true;
};

/** At the cap of its step a weapon breaks through, for fragments of its own and others that the player chooses. */
const breakThrough: Improve = (role, out, id, weapon, chosen) => {
  const step = stepOf(id, weapon.horcruxesSteps);
  const others = fragments(id, chosen);
  if (!step || !others || weapon.horcruxesLevel < step.level_max) return false;
  if (weapon.horcruxesSteps >= (rowOf(id)?.step_max ?? 0)) return false;
  if (others.reduce((sum, { num }) => sum + num, 0) !== step.any_debris_num) {
    refuse(out, Notice.NotEnough);
    return false;
  }
  if (!pay(role, out, [...step.zs_debris, ...step.up_money, ...others])) return false;
  weapon.horcruxesSteps += 1;
  return true;
};

/** The pairs of item and count that a client chose, if they are all fragments of other weapons. */
function fragments(id: number, chosen: readonly number[]): ItemNum[] | undefined {
  const found: ItemNum[] = [];
  for (let i = 0; i < chosen.length; i += 2) found.push(item(chosen[i] ?? 0, chosen[i + 1] ?? 0));
  const known = Horcruxes.horcruxes_unlock.filter((row) => row.horcruxes_id !== id).map((row) => row.zs_debris_id);
  return found.every(({ item_id, num }) => num > 0 && known.includes(item_id)) ? found : undefined;
}

/** Improves the weapon of a hero that the player has. */
function arm(improve: Improve) {
  return (role: Role, out: Out, weapon = 0, ...chosen: number[]): void => {
    const hero = heroOf(role, ownerOf(weapon) ?? 0);
    if (!hero) return refuse(out, Notice.NotOwned);
    if (!isUnlocked(role, Mod.Weapon.View)) return refuse(out, Notice.NotOpen);
    if (!improve(role, out, weapon, hero, chosen)) return;
    tellHero(out, hero);
    did(role, out, Deed.WeaponUp);
  };
}

export const feature: Feature = {
  requests: [
    heroOperations({
      [HeroReqType.WEAPON_ACTIVE]: arm(wakeWeapon),
      [HeroReqType.WEAPON_UP]: arm(raiseWeapon),
      [HeroReqType.WEAPON_STEPS_UP]: arm(breakThrough),
    }),
  ],
};
