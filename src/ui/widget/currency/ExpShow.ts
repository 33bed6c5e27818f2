/*
 * Shows the role's level as text and its experience as a value against a max, all read from
 * RoleData.
 */
import { RoleData } from '../../../core/model/RoleData';
import { UiText } from '../../../uikit/UiText';
import { BaseItemGPCare } from '../../list/BaseItem';
import { UH } from '../../res/UIHelper';
import { widget } from '../../view/extensions';
import { nodes } from '../../view/nodes';

/** The player's level, and how far it is to the next one. */
@widget('CommonCurrency', 'ExpShow')
export class ExpShow extends BaseItemGPCare {
  override readonly viewNode = nodes({ LevelShow: UiText });

  override InitData(): void {
    this.AddSmartDataCare(RoleData.Inst().FlushData, () => this.FlushRoleInfo(), 'FlushRoleInfo');
  }

  override InitUI(): void {
    this.FlushRoleInfo();
  }

  /**
   * Takes no arguments and reads everything anew, so the first drawing and each later change can
   * share it.
   */
  FlushRoleInfo(): void {
    const role = RoleData.Inst();
    // A new level brings another max, so it is set along with the value.
    this.max = role.CfgPlayerLevelLevelLevelUp();
    this.value = role.InfoCurExp;
    UH.SetText(this.viewNode.LevelShow, role.InfoRoleLevel);
  }
}
