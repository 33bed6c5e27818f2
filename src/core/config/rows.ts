import type { CtrlRow, CtrlTable } from '../../../config/ctrl';
import type { EntryRow } from '../../../config/entry/plant';

/** A skill entry; battles also make rows of their own that no table holds. */
export interface CfgSkillData extends Omit<EntryRow, 'icon_res_id'> {
  icon_res_id: string | number;
}

/** A way in which zombies come, with its points as pairs of column and row. */
export interface CfgCtrlList extends Omit<CtrlRow, 'spwan'> {
  spwan: [column: number, row: number][];
}

export interface MonsterCtrlTable {
  ctrl_list: CfgCtrlList[];
}

/** The one table whose cells are taken apart when it is loaded. */
export function spawnPoints(table: CtrlTable): MonsterCtrlTable {
  const points = (cell: string): CfgCtrlList['spwan'] =>
    cell.split('|').map((pair) => {
      const [column = 0, row = 0] = pair.split(',').map(Number);
      return [column, row];
    });
  return { ctrl_list: table.ctrl_list.map((row) => ({ ...row, spwan: points(row.spwan) })) };
}
