/*
 * Shows one tool with its bonus now and at the next level, and sends the request to upgrade it.
 * The tool type is picked up from FlushData.SelToolType when the view is created. InitUI rebuilds
 * everything from GetTool whenever fishing state or bag changes, so the result of an upgrade
 * arrives as an ordinary redraw. The level drawn last is kept to tell a real step up from other
 * redraws.
 */
import { Views } from '../../../core/mod/Views';
import { BagData } from '../../../core/model/BagData';
import { Item } from '../../../core/model/Item';
import { Language } from '../../../core/text/Language';
import { Format } from '../../../core/text/TextHelper';
import { UIEffectShow } from '../../../ui/effect/UIEffectShow';
import { EGLoader } from '../../../ui/res/EGLoader';
import { setItemIcon } from '../../../ui/res/itemIcon';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { BoardData } from '../../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../../ui/widget/board/CommonBoard3';
import { ItemCell } from '../../../ui/widget/cell/ItemCell';
import { UiButton } from '../../../uikit/UiButton';
import { UiObject } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { pictured } from '../cells';
import { FishCtrl } from '../FishCtrl';
import { FishData } from '../FishData';
import { toolLine } from '../words';

const LEVEL_UP = 1009010;

/** One tool: what it does now and at the next level, and its upgrade. */
@BaseView.registView
export class FishToolView extends BaseView {
  override readonly viewRegcfg = popup('FishTool');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    CellShow: ItemCell,
    UIEffectShow,
    NameShow: UiText,
    DescShow: UiText,
    GpLevel: UiObject,
    CurShow: UiText,
    NextShow: UiText,
    GpMax: UiObject,
    MaxShow: UiText,
    GpPrice: UiObject,
    PriceSp: EGLoader,
    PriceShow: UiText,
    BtnUp: UiButton,
    BtnFashion: UiButton,
  });
  private readonly data = FishData.Inst();
  private readonly type = this.data.FlushData.SelToolType;
  /**
   * -1 stands for nothing drawn yet, so opening the view on a tool of level 5 plays no effect.
   */
  private shownLevel = -1;

  override InitData(): void {
    const { Board, BtnUp, BtnFashion } = this.viewNode;
    Board.SetData(new BoardData(this));
    BtnUp.onClick(() => this.upgrade());
    BtnFashion.onClick(() => Views.Inst().OpenView('FishFashionView'));
    // The skins button appears just for tool types that have at least one skin in the config.
    BtnFashion.visible = this.data.CfgToolImageByImageType(this.type) !== undefined;
    this.AddSmartDataCare(this.data.FlushData, () => this.InitUI(), 'FlushInfo', 'FlushToolInfo');
    // A change in the bag can alter whether the button is gray, though the tool itself stays the
    // same.
    this.AddSmartDataCare(BagData.Inst().BagItemData, () => this.InitUI(), 'OtherChange');
  }

  override InitUI(): void {
    const { viewNode } = this;
    const tool = this.data.GetTool(this.type);
    if (!tool) return;
    const { level, cur, next, skin } = tool;
    const { NameShow, ValShow, BtnUp, BtnMax } = Language.Fish.Tool;
    // Both numbers are in hundredths and are added before dividing: a tool with 250 and a skin
    // with 50 give 3. The default 0 covers a missing next level, whose text is hidden anyway.
    const value = (pram = 0): string => Format(ValShow, (pram + (skin?.parm ?? 0)) / 100);
    // A worn skin replaces the picture and the name of the tool's current level.
    const { show_item } = skin ?? cur;
    viewNode.CellShow.SetData(pictured(show_item));
    UH.SetText(viewNode.NameShow, Format(NameShow, Item.GetName(show_item), level));
    UH.SetText(viewNode.DescShow, toolLine(this.type));
    UH.SetText(viewNode.CurShow, value(cur.pram));
    UH.SetText(viewNode.NextShow, value(next?.pram));
    UH.SetText(viewNode.MaxShow, value(cur.pram));
    // The price of the next step stands in the row of the current level, which is also where
    // upgrade() reads it.
    UH.SetText(viewNode.PriceShow, cur.num);
    setItemIcon(viewNode.PriceSp, cur.item_id);
    viewNode.GpMax.visible = !next;
    // Without a next level the comparison and the price disappear, and the button remains as a
    // label that takes no touch.
    viewNode.GpLevel.visible = viewNode.GpPrice.visible = viewNode.BtnUp.touchable = next !== undefined;
    // Gray is separate from touchable: below the highest level a gray button still takes a tap,
    // and upgrade() then checks the cost.
    viewNode.BtnUp.grayed = this.data.GetRedNumToolType(this.type) === 0;
    UH.SetText(viewNode.BtnUp, next ? BtnUp : BtnMax);
    // Plays for a step of exactly one: 3 to 4 does, a redraw at 4 does not, nor does a jump from 3
    // to 5.
    if (level === this.shownLevel + 1) {
      // Stopped first, so that a quick second upgrade starts the effect anew.
      viewNode.UIEffectShow.StopEff(LEVEL_UP);
      viewNode.UIEffectShow.PlayEff(LEVEL_UP);
    }
    // Must come after the comparison above, which needs the previous level.
    this.shownLevel = level;
  }

  /**
   * The level is not raised here; the view waits for the changed tool state. Nothing is sent
   * without a tool or when IsItemEnough refuses the cost.
   */
  private upgrade(): void {
    const cost = this.data.GetTool(this.type)?.cur;
    if (cost && BagData.Inst().IsItemEnough(cost.item_id, cost.num)) FishCtrl.Inst().SendRoleFishReqUpTool(this.type);
  }
}
