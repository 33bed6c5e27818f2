/*
 * Looks weapon data up in `CfgHorcruxes` on each call and keeps no state. The skill row found for
 * an entry is what `weaponSkillUnlocked` tests against the steps reached. Until the table is
 * loaded, the lookups give undefined, an empty list or false.
 */
import { Cfg } from '../../core/config/Cfg';
import type { StartTables } from '../../core/config/StartTables';
import { FunOpen } from '../../core/mod/FunOpen';
import { Mod } from '../../core/mod/Mod';

type Table = StartTables['CfgHorcruxes'];
export type WeaponRow = Table['horcruxes_unlock'][number];
export type WeaponSkillRow = Table['horcruxes_skill'][number];

// What battles read of the heroes' weapons.

export function weaponsOpen(): boolean {
  return FunOpen.Inst().GetFunIsOpen(Mod.Weapon.View).is_open;
}

export function weaponOfHero(heroId: number): WeaponRow | undefined {
  return Cfg.CfgHorcruxes?.horcruxes_unlock.find((row) => row.hero_id === heroId);
}

/** By attribute type; entry 0 stays 0. */
export function weaponValues(weaponId: number, level: number): number[] {
  const row = Cfg.CfgHorcruxes?.horcruxes_up.find((one) => one.horcruxes_id === weaponId && one.level === level);
  // `'5|8'` becomes `[0, 5, 8]`, so type 1 reads 5; without a matching row even entry 0 is
  // missing.
  return row ? [0, ...row.att_num.split('|').map(Number)] : [];
}

/** What a weapon can make of an entry. */
export function weaponSkill(entryId: number): WeaponSkillRow | undefined {
  return Cfg.CfgHorcruxes?.horcruxes_skill.find((row) => row.replace_skill_id === entryId);
}

export function weaponSkillUnlocked(skill: WeaponSkillRow, steps: number): boolean {
  const rows = Cfg.CfgHorcruxes?.horcruxes_step ?? [];
  // A skill listed at step 3 is unlocked with `steps` 3 or 5, but not with 2.
  return rows.some(
    (row) =>
      row.horcruxes_id === skill.horcruxes_id && row.unlock_skill_id === skill.horcruxes_skill_id && row.steps <= steps,
  );
}
