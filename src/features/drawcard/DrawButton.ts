import { ICON_TYPE } from '../../core/enums/Icons';
import type { CfgItem } from '../../core/model/CfgItem';
import { Item } from '../../core/model/Item';
import { BaseItemGB } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { RedPoint } from '../../ui/view/RedPoint';
import { UiText } from '../../uikit/UiText';

/** Pays for some draws, with a ticket and "held/needed" on it. */
export class DrawButton extends BaseItemGB {
  override readonly viewNode = nodes({ Icon: EGLoader, Cost: UiText, RedPoint });

  override SetData({ item_id, num }: CfgItem): void {
    const { Icon, Cost } = this.viewNode;
    UH.SetIcon(Icon, Item.GetIconId(item_id), ICON_TYPE.ITEM);
    UH.SetText(Cost, `${Item.GetNum(item_id)}/${num}`);
  }
}
