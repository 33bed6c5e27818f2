import { Views } from '../../core/mod/Views';
import { WeaponFlag, type WeaponItemModel } from '../../core/model/WeaponItemModel';
import { Language } from '../../core/text/Language';
import { BaseItem } from '../../ui/list/BaseItem';
import type { WeaponIconShow } from './weaponItems';

/** What a tab of the weapon window shows. */
export abstract class WeaponTabPanel extends BaseItem {
  abstract override readonly viewNode: { readonly Weapon: WeaponIconShow };
  protected weapon: WeaponItemModel | undefined;

  SetWeapon(weapon: WeaponItemModel): void {
    this.weapon = weapon;
    this.viewNode.Weapon.SetIcon(weapon.cfg.res_id);
  }

  FlushPanel(): void {
    if (this.weapon) this.show(this.weapon);
  }

  /** The panel's tab has been chosen, or another one has. */
  OnVisible(): void {}
  OnUnVisible(): void {}

  protected abstract show(weapon: WeaponItemModel): void;
}

/** Whether an action can be done; where only materials are lacking, the player is told. */
export function isReady(flag: WeaponFlag): boolean {
  if (flag === WeaponFlag.Lacking) Views.Inst().Center(Language.Weapon.Tips3);
  return flag === WeaponFlag.Ready;
}
