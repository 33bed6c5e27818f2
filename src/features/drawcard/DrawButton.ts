/*
 * Fills a draw button with the icon of its ticket and the price.
 */
import type { CfgItem } from '../../core/model/CfgItem';
import { Item } from '../../core/model/Item';
import { BaseItemGB } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { setItemIcon } from '../../ui/res/itemIcon';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { RedPoint } from '../../ui/view/RedPoint';
import { UiText } from '../../uikit/UiText';

/** Pays for some draws, with a ticket and "held/needed" on it. */
export class DrawButton extends BaseItemGB {
  override readonly viewNode = nodes({ Icon: EGLoader, Cost: UiText, RedPoint });

  override SetData({ item_id, num }: CfgItem): void {
    const { Icon, Cost } = this.viewNode;
    setItemIcon(Icon, item_id);
    // With 3 tickets held and 10 needed the text is "3/10". The held number is read when SetData
    // runs, so a change shows after the next SetData.
    UH.SetText(Cost, `${Item.GetNum(item_id)}/${num}`);
  }
}
