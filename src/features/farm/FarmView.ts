/*
 * Shows a greenhouse page by page as shelves of pots, with the name and picture of its role, and
 * lets the player drag five tools onto the pots. FarmData supplies the shelves, the role and the
 * conversion of a drop point into row and column. A drop goes from the view to a ListCell and from
 * there to a FlowerpotItem, which plays the effect. InitUI runs again on FlushInfo and keeps the
 * current page.
 */
import { CommonId } from '../../core/enums/Items';
import { Views } from '../../core/mod/Views';
import { RoleData } from '../../core/model/RoleData';
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { BaseItem } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { loadBackground } from '../../ui/view/loadBackground';
import { nodes } from '../../ui/view/nodes';
import { wholeScreen } from '../../ui/view/popup';
import { avatarOf, playerName } from '../../ui/widget/cell/avatars';
import { HeadItem } from '../../ui/widget/cell/HeadItem';
import { CurrencyShow } from '../../ui/widget/currency/CurrencyShow';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiText } from '../../uikit/UiText';
import { FarmData, FarmItemEffectid, type FarmItemId } from './FarmData';

class FlowerpotItem extends BaseItem {
  override readonly viewNode = nodes({ SpineShow: UIEffectShow });

  Treat(tool: FarmItemId): void {
    // Stopping first keeps the effects of earlier drops from piling up on the same pot.
    this.viewNode.SpineShow.StopAllEff();
    this.viewNode.SpineShow.PlayEff(FarmItemEffectid[tool]);
  }
}

class ListCell extends BaseItem {
  override readonly viewNode = nodes({ List: UiList, BtnFitment: UiButton });

  override onConstruct(): void {
    super.onConstruct();
    this.viewNode.BtnFitment.onClick(() => Views.Inst().OpenView('FarmFitmentView'));
  }

  override SetData(pots: readonly unknown[]): void {
    super.SetData(pots);
    this.viewNode.List.SetData(pots);
  }

  GetChildItem(column: number): FlowerpotItem | undefined {
    const pot = this.viewNode.List.itemAt(column);
    // A column without a pot gives undefined, since instanceof fails for that too; the drop then
    // has no effect.
    return pot instanceof FlowerpotItem ? pot : undefined;
  }
}

/** The greenhouse. A tool that is dropped on a pot shows its effect there, and changes nothing. */
@BaseView.registView
export class FarmView extends BaseView {
  override readonly viewRegcfg = wholeScreen('Farm');
  override readonly viewNode = nodes({
    bg: EGLoader,
    HeadItem,
    Name: UiText,
    Currency1: CurrencyShow,
    Currency2: CurrencyShow,
    ShowList: UiList,
    BtnArrows1: UiButton,
    BtnArrows2: UiButton,
    BtnManure: UiButton,
    BtnHerbicide: UiButton,
    BtnKettle: UiButton,
    BtnSickle: UiButton,
    BtnHoe: UiButton,
    parent: EGLoader,
    BtnFriend: UiButton,
    BtnShop: UiButton,
    BtnCallOn: UiButton,
    BtnClose: UiButton,
  });
  override readonly extendsCfg = [
    { ResName: 'ListCell', ExtendsClass: ListCell },
    { ResName: 'FlowerpotItem', ExtendsClass: FlowerpotItem },
  ];
  private readonly data = FarmData.Inst();
  private page = 0;

  override InitData(): void {
    const { viewNode } = this;
    const views = Views.Inst();
    viewNode.Currency1.SetCurrency(CommonId.Gold);
    viewNode.Currency2.SetCurrency(CommonId.Diamond);
    viewNode.BtnClose.onClick(() => this.closeView());
    viewNode.BtnArrows1.onClick(() => this.showPage(this.page - 1));
    viewNode.BtnArrows2.onClick(() => this.showPage(this.page + 1));
    viewNode.BtnFriend.onClick(() => views.OpenView('FarmRewardView'));
    viewNode.BtnShop.onClick(() => views.OpenView('FarmShopView'));
    viewNode.BtnCallOn.onClick(() => views.OpenView('FarmNeighbourView'));
    // The position in this array is the number of the tool: manure 0, herbicide 1, kettle 2,
    // sickle 3, hoe 4. That number picks both the picture and the effect, so reordering the
    // buttons here changes them.
    const tools = [viewNode.BtnManure, viewNode.BtnHerbicide, viewNode.BtnKettle, viewNode.BtnSickle, viewNode.BtnHoe];
    tools.forEach((button, tool) => this.bindTool(button, tool));
    this.AddSmartDataCare(this.data.FlushData, () => this.InitUI(), 'FlushInfo');
  }

  override InitUI(): void {
    const role = this.data.InfoRoleInfo;
    // The shelves come before the check, so they are filled even while the role is still unknown.
    this.showPage(this.page);
    if (!role) return;
    UH.SetText(this.viewNode.Name, playerName(role));
    this.viewNode.HeadItem.SetData(avatarOf(role));
    // Page 0 is for the player's own farm, page 1 for somebody else's.
    this.view.setPage('StateShow', Number(role.roleId !== RoleData.Inst().InfoRoleId));
  }

  override DoOpenWaitHandle(): void {
    loadBackground(this, this.viewNode.bg, 'loader/event/farm');
  }

  private showPage(page: number): void {
    this.page = page;
    this.viewNode.ShowList.SetData(this.data.GetGreenhouseListCfg(page));
    // The arrows keep the page in range by vanishing at its ends. With a highest page of 2, page 0
    // hides the first arrow and page 2 the second.
    this.viewNode.BtnArrows1.visible = page > 0;
    this.viewNode.BtnArrows2.visible = page < this.data.GetGreenhouseMaxPage();
  }

  /** The button stays where it is; a picture of its tool follows the finger. */
  private bindTool(button: UiButton, tool: FarmItemId): void {
    const { parent: icon, ShowList } = this.viewNode;
    const home = { x: 0, y: 0 };
    button.draggable = true;
    button.events.on('dragStart', () => {
      Object.assign(home, { x: button.x, y: button.y });
      UH.SpriteName(icon, 'Farm', `DaoJu${tool}`);
      icon.visible = true;
    });
    button.events.on('dragMove', () => {
      // The drag has moved the button itself. The icon has to take over that position before the
      // button goes back: from a home of 100, a move to 130 leaves the icon at 130 and the button
      // at 100.
      icon.setPosition(button.x, button.y);
      button.setPosition(home.x, home.y);
    });
    button.events.on('dragEnd', () => {
      icon.visible = false;
      // The middle of the icon counts, relative to the position of the list. An icon at x 300 with
      // a width of 80 and a list at x 40 give 300 + 40 - 40 = 300.
      const { row, column } = this.data.GetItemInfoByPos(
        icon.x + icon.width / 2 - ShowList.x,
        icon.y + icon.height / 2 - ShowList.y,
      );
      const shelf = ShowList.itemAt(row);
      if (shelf instanceof ListCell) shelf.GetChildItem(column)?.Treat(tool);
    });
  }
}
