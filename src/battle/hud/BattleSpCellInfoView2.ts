/*
 * Fills a popup with the special cells of the running battle, one row with icon and description
 * for each. InitData takes the cells from the battle scene, keeps those whose view is 1 and gives
 * them to the list, whose InfoItem rows are run by BattleSpCellInfoItem.
 */
import { ICON_TYPE } from '../../core/enums/Icons';
import { Language } from '../../core/text/Language';
import { LH } from '../../core/text/LH';
import { BaseItem } from '../../ui/list/BaseItem';
import { fitToList } from '../../ui/popup/fitToList';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiList } from '../../uikit/UiList';
import { BattleCtrl } from '../state/BattleCtrl';
import { CellSpType } from '../state/BattleEnums';
import type { CfgSpCell } from '../state/rows';

export class BattleSpCellInfoItem extends BaseItem {
  override readonly viewNode = nodes({ icon: EGLoader });

  override SetData(cell: CfgSpCell): void {
    super.SetData(cell);
    const { icon } = this.viewNode;
    UH.SetText(this, LH.GetLangCfgStrById(cell.describe));
    // A Property cell is drawn by its pram, so a pram of 3 loads cell_race_3; other types bring
    // their own res_id.
    if (cell.block_type === CellSpType.Property) UH.SetIcon(icon, `cell_race_${cell.pram}`, ICON_TYPE.SCENE_CELL);
    else UH.SetIcon(icon, cell.res_id, ICON_TYPE.SPICON);
  }
}

/** What the special cells of this garden do. */
@BaseView.registView
export class BattleSpCellInfoView2 extends BaseView {
  override readonly viewRegcfg = popup('BattleShenDian', 'BattleSpCellInfo2');
  override readonly viewNode = nodes({ BG: CommonBoard3, List: UiList });
  override readonly extendsCfg = [{ ResName: 'InfoItem', ExtendsClass: BattleSpCellInfoItem }];

  override InitData(): void {
    const { BG, List } = this.viewNode;
    BG.SetData(new BoardData(this, Language.Battle.Title1));
    // Without a scene or special cells the list is empty, not an error.
    const cells = BattleCtrl.Inst().GetBattleScene()?.data.spe_block ?? [];
    List.SetData(cells.filter(({ view }) => view === 1));
    // Comes after SetData, so that the list has its rows when the popup is fitted to it.
    fitToList(this.view, List);
  }
}
