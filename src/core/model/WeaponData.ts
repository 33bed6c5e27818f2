import { CreateSMD, smartdata, SMDTriggerNotify } from '../base/SmartData';
import { Cfg } from '../config/Cfg';
import { isModOpen } from '../mod/FunOpen';
import { Mod } from '../mod/Mod';
import { DataBase } from '../net/DataBase';
import type { CfgItem } from './CfgItem';
import { HeroData } from './HeroData';
import type { WeaponItemModel } from './WeaponItemModel';
import {
  weaponOfHero,
  type WeaponRow,
  type WeaponSkillRow,
  weaponStepRow,
  weaponStepRows,
  type WeaponUpRow,
  weaponUpRow,
  weaponValues,
} from './weaponRows';

class WeaponFlushData {
  declare readonly SMDNames?: 'selStuffList';
  /** Item → count, in the order of picking. It changes in place, and `selStuffList` announces that. */
  @smartdata selStuffMap = new Map<number, number>();
}

/** What the tables say about weapons, and the fragments that the player has picked for a break-through. */
export class WeaponData extends DataBase {
  readonly flushData = CreateSMD(WeaponFlushData);
  /** The weapon of the open weapon window. */
  weapon: WeaponItemModel | undefined;

  readonly GetWeaponBaseCfgByHeroId = weaponOfHero;
  readonly GetWeaponStageCfg = weaponStepRow;
  readonly GetAttValues = weaponValues;

  IsOpen(): boolean {
    return isModOpen(Mod.Weapon.View);
  }

  GetWeaponBaseCfg(weaponId: number): WeaponRow | undefined {
    return Cfg.CfgHorcruxes?.horcruxes_unlock.find((row) => row.horcruxes_id === weaponId);
  }

  GetWeaponUpCfg(weaponId: number, _step: number, level: number): WeaponUpRow | undefined {
    return weaponUpRow(weaponId, level);
  }

  /** What a weapon can make of one of its hero's own skills. */
  GetWeaponSkillCfg(skillId: number): WeaponSkillRow | undefined {
    return Cfg.CfgHorcruxes?.horcruxes_skill.find((row) => row.replace_skill_id === skillId);
  }

  /** The skill's first phase comes with a step. */
  IsWeaponSkillUnlcok(skill: WeaponSkillRow, steps: number): boolean {
    return weaponStepRows(skill.horcruxes_id).some(
      (row) => row.unlock_skill_id === skill.horcruxes_skill_id && row.steps <= steps,
    );
  }

  /** Its second phase comes when the hero is strong enough. */
  IsWeaponSkillUnlcok2(skill: WeaponSkillRow, heroId: number): boolean {
    return (HeroData.Inst().GetHeroAllAttriBuff(heroId, true)[skill.att_type] ?? 0) >= skill.att_num;
  }

  /** The picked fragments, in the order of picking. */
  get StuffList(): CfgItem[] {
    return [...this.flushData.selStuffMap].map(([item_id, num]) => ({ item_id, num }));
  }

  IsStuff({ item_id }: CfgItem): boolean {
    return this.flushData.selStuffMap.has(item_id);
  }

  /** A count of 0 puts the item back. */
  SetStuffItem({ item_id }: CfgItem, count: number): void {
    if (count > 0) this.flushData.selStuffMap.set(item_id, count);
    else this.flushData.selStuffMap.delete(item_id);
    SMDTriggerNotify(this.flushData, 'selStuffList');
  }

  ClearStuffItem(): void {
    if (this.flushData.selStuffMap.size === 0) return;
    this.flushData.selStuffMap.clear();
    SMDTriggerNotify(this.flushData, 'selStuffList');
  }

  GetCurSelNum(): number {
    return this.StuffList.reduce((sum, { num }) => sum + num, 0);
  }

  override onSwitch(): void {
    this.ClearStuffItem();
  }
}
