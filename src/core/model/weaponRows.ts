/*
 * Finds weapon rows by scanning the config tables anew on each call. A hero or a fragment leads to
 * the unlock row, whose `horcruxes_id` then selects the level and step rows. Without the table,
 * lookups give undefined and the step list is empty.
 */
import { numbers } from '../../../config/row';
import { Cfg } from '../config/Cfg';
import type { StartTables } from '../config/StartTables';

type Table = StartTables['CfgHorcruxes'];
export type WeaponRow = Table['horcruxes_unlock'][number];
export type WeaponUpRow = Table['horcruxes_up'][number];
export type WeaponStepRow = Table['horcruxes_step'][number];
export type WeaponSkillRow = Table['horcruxes_skill'][number];

export function weaponOfHero(heroId: number): WeaponRow | undefined {
  return Cfg.CfgHorcruxes?.horcruxes_unlock.find((row) => row.hero_id === heroId);
}

/** The weapon that an item is a fragment of. */
export function weaponOfFragment(itemId: number | undefined): WeaponRow | undefined {
  return Cfg.CfgHorcruxes?.horcruxes_unlock.find((row) => row.zs_debris_id === itemId);
}

/** Levels are numbered across all steps. */
export function weaponUpRow(weaponId: number, level: number): WeaponUpRow | undefined {
  return Cfg.CfgHorcruxes?.horcruxes_up.find((row) => row.horcruxes_id === weaponId && row.level === level);
}

/**
 * The array is new on each call, but its rows are the table's own objects.
 */
export function weaponStepRows(weaponId: number): WeaponStepRow[] {
  return Cfg.CfgHorcruxes?.horcruxes_step.filter((row) => row.horcruxes_id === weaponId) ?? [];
}

export function weaponStepRow(weaponId: number, steps: number): WeaponStepRow | undefined {
  return weaponStepRows(weaponId).find((row) => row.steps === steps);
}

/** What a level gives, by attribute type; entry 0 stays 0. */
export function weaponValues(row: WeaponUpRow | undefined): number[] {
  // The leading 0 lets an attribute type, counted from 1, serve as the index: values 5 and 8
  // become [0, 5, 8], so type 2 reads 8.
  return [0, ...numbers(row?.att_num ?? '')];
}
