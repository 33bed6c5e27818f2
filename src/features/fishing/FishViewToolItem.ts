/*
 * Fills the strip of bait and tool buttons and opens the view behind each. `InitData` sets the
 * click handlers and watches both the fishing data and the bag; any of those changes runs
 * `InitUI`, which redraws all the buttons. Tools are numbered from 1 and the button slots from 0,
 * so each use of a slot as a tool adds 1.
 */
import { Views } from '../../core/mod/Views';
import { BagData } from '../../core/model/BagData';
import { Item } from '../../core/model/Item';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { BaseItemCare, BaseItemGB } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { setItemIcon } from '../../ui/res/itemIcon';
import { UH } from '../../ui/res/UIHelper';
import { nodes, slots } from '../../ui/view/nodes';
import { RedPoint } from '../../ui/view/RedPoint';
import { UiButton } from '../../uikit/UiButton';
import { TOOL_TYPES } from './FishConfig';
import { FishData } from './FishData';
import { baitCount } from './words';

export class FishViewToolButton extends BaseItemGB {
  override readonly viewNode = nodes({ QuaIcon: EGLoader, icon: EGLoader, RedPointShow: RedPoint });

  /**
   * Sets icon, frame and text together, so the three can't drift apart. The frame's sprite name
   * ends in the item's color: color 4 gives `PinZhi4`. `red` may be left out, as it is for the
   * bait, and then clears the point.
   */
  Show(itemId: number, text: string, red = 0): void {
    const { QuaIcon, icon, RedPointShow } = this.viewNode;
    UH.SpriteName(QuaIcon, 'Fish', `PinZhi${Item.GetColor(itemId)}`);
    setItemIcon(icon, itemId);
    UH.SetText(this, text);
    RedPointShow.SetNum(red);
  }
}

/** The strip with the bonuses, the bait and the four tools. */
export class FishViewToolItem extends BaseItemCare {
  override readonly viewNode = nodes({
    BtnAttr: UiButton,
    BtnBait: FishViewToolButton,
    BtnTool: slots(FishViewToolButton, TOOL_TYPES.length),
  });

  override InitData(): void {
    const { BtnAttr, BtnBait, BtnTool } = this.viewNode;
    // Can be held by the handlers below because the store never replaces this object.
    const { FlushData } = FishData.Inst();
    BtnAttr.onClick(() => Views.Inst().OpenView('FishAttrView'));
    BtnBait.onClick(() => Views.Inst().OpenView('FishBaitView'));
    BtnTool.forEach((button, index) =>
      button.onClick(() => {
        // The choice is stored before the view opens, so that it is already there for the view to
        // read. The first button, index 0, selects tool type 1.
        FlushData.SelToolType = index + 1;
        Views.Inst().OpenView('FishToolView');
      }),
    );
    this.AddSmartDataCare(FlushData, () => this.InitUI(), 'FlushInfo', 'FlushToolInfo', 'FlushCommonInfo');
    // The bag is watched too, since the bait's text can change without any message about fishing.
    this.AddSmartDataCare(BagData.Inst().BagItemData, () => this.InitUI(), 'OtherChange', 'FishChange');
  }

  override InitUI(): void {
    const data = FishData.Inst();
    const bait = data.CfgBaitInfoByBaitId(data.InfoBaitId);
    // With no row for the current bait, the button keeps what it showed before.
    if (bait) this.viewNode.BtnBait.Show(bait.item_id, baitCount(bait));
    this.viewNode.BtnTool.forEach((button, index) => {
      const tool = data.GetTool(index + 1);
      // Leaves just this slot untouched; the loop goes on with the next tool.
      if (!tool) return;
      const level = Format(Language.Fish.Tool.LevelShow, tool.level);
      // A worn skin lends the button its item; without one, the row of the tool's current level
      // does. The level text is the tool's own in both cases.
      button.Show((tool.skin ?? tool.cur).show_item, level, data.GetRedNumToolType(index + 1));
    });
  }
}
