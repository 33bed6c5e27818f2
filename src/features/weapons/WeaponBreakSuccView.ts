/*
 * Announces a finished break-through: the weapon's name and icon, the change from the previous
 * step to the present one, and the skill that the step unlocks. The model already stands on the
 * new step here, so the old values come from `lastStageCfg` and the new ones from `stageCfg`.
 */
import { Views } from '../../core/mod/Views';
import type { WeaponItemModel } from '../../core/model/WeaponItemModel';
import { Language } from '../../core/text/Language';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { wholeScreen } from '../../ui/view/popup';
import { showStepChange, STEP_CHANGE, WeaponBreakUnlockSkill, WeaponSkillItem } from './weaponItems';
import { WEAPON_NEWS, WeaponNews } from './WeaponNews';

/** A weapon has broken through to its next step. */
@BaseView.registView
export class WeaponBreakSuccView extends WeaponNews {
  override readonly viewRegcfg = wholeScreen('Weapon', 'WeaponBreakSuccView', { IsNotice: true });
  /**
   * This field replaces the inherited one, so the parent's nodes are spread in again; `show` needs
   * them.
   */
  override readonly viewNode = nodes({ ...WEAPON_NEWS, ...STEP_CHANGE, Unlock: WeaponBreakUnlockSkill });
  override readonly extendsCfg = [
    { ResName: 'SkillItem', ExtendsClass: WeaponSkillItem },
    { ResName: 'UnlockSkillInfo', ExtendsClass: WeaponBreakUnlockSkill },
  ];

  override InitData(weapon: WeaponItemModel | undefined): void {
    const { Unlock } = this.viewNode;
    const step = weapon?.stageCfg;
    this.show(weapon);
    Views.Inst().Center(Language.Weapon.Tips2);
    showStepChange(this.viewNode, weapon?.lastStageCfg, step);
    // Hidden for a step that unlocks no skill, and also when there is no weapon or no step.
    Unlock.visible = Boolean(step?.unlock_skill_id);
    if (step) Unlock.SetData(step);
  }
}
