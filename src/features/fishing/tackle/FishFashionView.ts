/*
 * Lets the player look through the skins of one tool type, try them on the angler, unlock them and
 * wear them. The selection lives in FlushData.SelImageId, not in the view: a tap on a cell writes
 * it, and the view, which watches that key, redraws the list, the angler and the buttons. Wearing
 * sends a request at once, while unlocking remembers the skin and waits for a later state in which
 * it is active.
 */
import type { FishRow } from '../../../../config/fish';
import { Views } from '../../../core/mod/Views';
import { BagData } from '../../../core/model/BagData';
import { Item } from '../../../core/model/Item';
import { Language } from '../../../core/text/Language';
import { UISpineShow } from '../../../ui/effect/UISpineShow';
import { BaseItemGB } from '../../../ui/list/BaseItem';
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
import { UiList } from '../../../uikit/UiList';
import { UiObject } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { ANGLER, FishSkin, pose } from '../angler';
import { pictured } from '../cells';
import { FishState } from '../FishConfig';
import { FishCtrl } from '../FishCtrl';
import { FishData } from '../FishData';
import { skinLine } from '../words';

class FishFashionViewButton extends BaseItemGB {
  override readonly viewNode = nodes({ CellShow: ItemCell, SelShow: UiObject });
  private skin: FishRow<'tool_image'> | undefined;

  override onConstruct(): void {
    super.onConstruct();
    this.onClick(() => {
      if (!this.skin) return;
      // The first tap selects the skin; a tap on the one already marked opens its item details.
      // Writing SelImageId is enough, since the view watches it and moves the mark.
      if (this.viewNode.SelShow.visible) Item.OnItemInfo(this.skin.show_item);
      else FishData.Inst().FlushData.SelImageId = this.skin.image_id;
    });
  }

  override SetData(skin: FishRow<'tool_image'>): void {
    super.SetData(skin);
    const data = FishData.Inst();
    this.skin = skin;
    // Skins that are not yet active stay in the list, but in gray, and can still be selected and
    // tried on.
    this.viewNode.CellShow.SetData(pictured(skin.show_item, { is_gray: !data.GetFashionActived(skin.image_id) }));
    this.viewNode.SelShow.visible = skin.image_id === data.FlushData.SelImageId;
  }
}

/** The skins of one tool, tried on by the angler. */
@BaseView.registView
export class FishFashionView extends BaseView {
  override readonly viewRegcfg = popup('FishFashion');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    Angler: UISpineShow,
    DescShow: UiText,
    ShowList: UiList,
    BtnWear: UiButton,
    GpActive: UiObject,
    CostSp: EGLoader,
    CostShow: UiText,
    BtnActive: UiButton,
  });
  override readonly extendsCfg = [{ ResName: 'ButtonFashion', ExtendsClass: FishFashionViewButton }];
  private readonly data = FishData.Inst();
  /**
   * Taken once when the view is created, so SelToolType must be set before opening. Field
   * initialisers run in order, so data has to stand above this line.
   */
  private readonly type = this.data.FlushData.SelToolType;
  /** The skin that is presented as soon as the server says that it is active. */
  private awaited = 0;

  override InitData(): void {
    const { Board, Angler, BtnWear, BtnActive } = this.viewNode;
    const { data } = this;
    // Starts from the skin that the tool wears, or else from a config row of the same type. With
    // neither, the selection becomes 0.
    const first = data.GetTool(this.type)?.skin ?? data.CfgToolImageByImageType(this.type);
    data.FlushData.SelImageId = first?.image_id ?? 0;
    Board.SetData(new BoardData(this));
    BtnWear.onClick(() => this.wear());
    BtnActive.onClick(() => this.activate());
    // The skin is put on again when the spine has loaded, as InitUI may have run before there was
    // anything to dress.
    Angler.LoadSpine(ANGLER, true, () => FishSkin(Angler, true));
    pose(Angler, FishState.idle);
    this.AddSmartDataCare(data.FlushData, () => this.InitUI(), 'FlushInfo', 'FlushToolInfo', 'SelImageId');
  }

  override InitUI(): void {
    const { viewNode, data, skin } = this;
    // Filled before the test for a skin, so that the list appears even when nothing is selected.
    viewNode.ShowList.SetData(data.GetFashionShowList(this.type));
    if (!skin) return;
    FishSkin(viewNode.Angler, true);
    UH.SetText(viewNode.DescShow, skinLine(skin));
    viewNode.BtnWear.visible = data.GetFashionActived(skin.image_id);
    viewNode.GpActive.visible = !viewNode.BtnWear.visible;
    UH.SetText(viewNode.BtnWear, this.isWorn ? Language.Fish.Fashion.BtnTaskOff : Language.Fish.Fashion.BtnWear);
    // The fixed 1 matches the amount that activate() asks of the bag; change both together.
    UH.SetText(viewNode.CostShow, 1);
    setItemIcon(viewNode.CostSp, skin.jihuo_item);
    viewNode.BtnActive.grayed = Item.GetNum(skin.jihuo_item) === 0;
    // Tests the awaited skin, not the selected one, as the player may pick another before the
    // answer comes. If skin 12 is awaited, redraws pass by until 12 is active; then its popup
    // opens and the reset to 0 keeps later redraws from opening it again.
    if (this.awaited === 0 || !data.GetFashionActived(this.awaited)) return;
    Views.Inst().OpenView('FishFashionGetView', this.awaited);
    this.awaited = 0;
  }

  private get skin(): FishRow<'tool_image'> | undefined {
    return this.data.CfgToolImageByImageId(this.data.FlushData.SelImageId);
  }

  /**
   * Compares by reference, so both lookups must hand out the same row object for the same skin.
   */
  private get isWorn(): boolean {
    return this.data.GetTool(this.type)?.skin === this.skin;
  }

  /**
   * Putting on and taking off send the same request with the same skin id; just the notice
   * differs. The notice is picked from the state before the request and does not wait for the
   * answer.
   */
  private wear(): void {
    Views.Inst().Center(this.isWorn ? Language.Fish.Fashion.TaskOffTips : Language.Fish.Fashion.WearTips);
    FishCtrl.Inst().SendRoleFishReqFashion(this.type, this.data.FlushData.SelImageId);
  }

  /** No request activates a skin: the server does so by itself for an item that the bag holds, and is asked for its state. */
  private activate(): void {
    const { skin } = this;
    if (!skin || !BagData.Inst().IsItemEnough(skin.jihuo_item, 1)) return;
    // Set before the request goes out, so that the redraw caused by the answer finds it.
    this.awaited = skin.image_id;
    FishCtrl.Inst().SendRoleFishReqInfo();
  }
}
