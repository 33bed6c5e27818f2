import { RoleData } from '../model/RoleData';
import { ReportManager } from './ReportManager';
import { ReportType } from './ReportType';

/** Reports that the player has come to a mode; only the first visit counts. */
export function reportVisit(modKey: number): void {
  const fields = [modKey, 0, 0, RoleData.Inst().InfoRoleId];
  ReportManager.Inst().sendPoint(ReportType.gameModelInfo, fields, `mod-${modKey}`);
}
