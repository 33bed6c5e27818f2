/*
 * Lets the player pick a number of carts for one slot and previews the result before anything is
 * sent. InitData fixes the slot, its owner and the ceiling `most` for as long as the window is
 * open. The number buttons all go through choose, which clamps and stores the count and redraws
 * the tug and the time. OnClickGather then sends the stored count and closes the window.
 */
import { PB_RoleInfo, PB_SCTerritoryItemNode } from '#proto';
import { Timer } from '../../core/base/Timer';
import { ICON_TYPE } from '../../core/enums/Icons';
import { Item } from '../../core/model/Item';
import { RoleData } from '../../core/model/RoleData';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { FormatTimeLeft, TimeFormatType } from '../../core/util/TimeFormat';
import { GuideCtrl } from '../../ui/guide/GuideCtrl';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { ViewManager } from '../../ui/view/ViewManager';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../uikit/UiButton';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { cartsText } from './shown';
import { TerritoryCartView } from './TerritoryCartView';
import { pullRate, type ResourceRow } from './TerritoryConfig';
import { TerritoryCtrl } from './TerritoryCtrl';
import { isMe, TerritoryData } from './TerritoryData';
import { RESOURCE_BUTTON, TugItem } from './TugItem';

const NEXT_GUIDE = 8;

/** The slot as it would be with so many of the player's carts. */
class TerritoryResViewShowItem extends TugItem {
  /**
   * Puts the count under choice on the player's side and leaves the other side as the slot has it.
   * The arrow here tells which way the player would pull, not who is stronger; choose judges that.
   */
  Show(slot: PB_SCTerritoryItemNode, owner: PB_RoleInfo | undefined, carts: number): void {
    const mine = { carts, role: RoleData.Inst().InfoRoleInfo, wins: carts > 0 };
    // ShowTug takes the defender first, so the player is the first side at home and the second on
    // a visit.
    if (isMe(owner)) this.ShowTug(slot.seq, mine, { carts: slot.attackerNum, role: slot.attackerInfo, wins: false });
    else this.ShowTug(slot.seq, { carts: slot.defenderNum, role: owner, wins: false }, mine);
  }
}

/** How many carts to send to a slot, and how long they would take. */
@BaseView.registView
export class TerritoryResView extends BaseView {
  override readonly viewRegcfg = popup('TerritoryRes');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    IconSp: EGLoader,
    ResName: UiText,
    ResNum: UiText,
    CartNum: UiText,
    NumShow: UiText,
    CurNum: UiText,
    EmptyNum: UiObject,
    GpNum: UiObject,
    GpTime: UiObject,
    TimeShow: TimeMeter,
    ItemShow: TerritoryResViewShowItem,
    BtnGather: UiButton,
    BtnCart: UiButton,
    BtnAdd: UiButton,
    BtnSub: UiButton,
    BtnMax: UiButton,
    BtnMin: UiButton,
  });
  override readonly extendsCfg = [{ ResName: 'ItemShow', ExtendsClass: TerritoryResViewShowItem }, RESOURCE_BUTTON];
  private slot = PB_SCTerritoryItemNode.create();
  /** Kept from the opening: the hub behind may go home meanwhile, and the carts must still go to this slot. */
  private owner: PB_RoleInfo | undefined;
  /**
   * Set in choose alone, so it stays between 0 and `most`.
   */
  private count = 0;
  private most = 0;

  override InitData(slot: PB_SCTerritoryItemNode): void {
    const node = this.viewNode;
    const data = TerritoryData.Inst();
    const row = data.GetItemInfoBySeq(slot.seq);
    this.slot = slot;
    this.owner = data.InfoRoleInfo;
    // The player's own carts at this slot: they defend at home and attack elsewhere. openSlot
    // turns the player away from a neighbour's slot where somebody else attacks.
    const there = data.IsMyTerritory ? slot.defenderNum : slot.attackerNum;
    // Carts already at the slot can be assigned again, so they count with the free ones. With 3
    // free, 2 there and a max_monster of 4, this is min(5, 4) = 4. An unknown resource gives 0.
    this.most = Math.min(data.FreeBotNum + there, row?.max_monster ?? 0);
    node.Board.SetData(new BoardData(this));
    node.BtnAdd.onClick(() => this.choose(this.count + 1));
    node.BtnSub.onClick(() => this.choose(this.count - 1));
    node.BtnMax.onClick(() => this.choose(this.most));
    node.BtnMin.onClick(() => this.choose(0));
    node.BtnGather.onClick(() => this.OnClickGather());
    node.BtnCart.onClick(() => {
      this.closeView();
      ViewManager.Inst().OpenView(TerritoryCartView);
    });
    GuideCtrl.Inst().AddGuideUi('TerritoryResViewBtnGather', node.BtnGather);
    if (row) this.showResource(row);
    // Starts from the carts already there, or from one. This has to follow the setting of `most`,
    // against which choose clamps; with a ceiling of 0 the count becomes 0.
    this.choose(Math.max(1, there));
  }

  override CloseCallBack(): void {
    // The guide goes on from a frame timer, not from within the closing itself.
    Timer.Inst().AddRunFrameTimer(() => GuideCtrl.Inst().StartOnce(NEXT_GUIDE, 'TerritoryView'), 1, 1);
  }

  /**
   * Reads `most`, so InitData must have set it. At 0 the number buttons give way to the notice,
   * and the main button becomes a confirmation that merely closes the window.
   */
  private showResource(row: ResourceRow): void {
    const node = this.viewNode;
    const { Res } = Language.Territory;
    node.EmptyNum.visible = this.most === 0;
    node.GpNum.visible = this.most > 0;
    UH.SetText(node.BtnGather, this.most > 0 ? Res.BtnGather : Res.BtnConfirm);
    UH.SetIcon(node.IconSp, row.icon, ICON_TYPE.ITEM);
    node.IconSp.onClick(() => Item.OnItemInfo(row.item_id));
    UH.SetText(node.ResName, Item.GetName(row.item_id));
    UH.SetText(node.ResNum, `x${row.item_num}`);
    UH.SetText(node.CartNum, Format(Res.CartNum, row.max_monster));
    UH.SetText(node.NumShow, cartsText());
  }

  private choose(count: number): void {
    const { CurNum, ItemShow, GpTime, TimeShow } = this.viewNode;
    const { slot, owner } = this;
    const data = TerritoryData.Inst();
    const isHome = isMe(owner);
    // The buttons pass count + 1 or count - 1 unchecked: with a ceiling of 3, a 4 becomes 3 and a
    // -1 becomes 0.
    const carts = Math.max(0, Math.min(count, this.most));
    this.count = carts;
    UH.SetText(CurNum, `${carts}/${this.most}`);
    ItemShow.Show(slot, owner, carts);

    const row = data.GetItemInfoBySeq(slot.seq);
    const rate = row ? pullRate(row, carts, isHome, data.GetMonsterEfficiencyInfoByRewardCount()?.efficiency ?? 0) : 0;
    // `pos` counts from the owner's end, and each side pulls towards its own. On a track of 100
    // with pos 30, the owner has 30 to go and a visitor 70; at a rate of 2 that takes 15 or 35
    // seconds.
    const distance = isHome ? slot.pos : data.CfgOtherGridMax - slot.pos;
    // A tie goes to the attacker, as in the hub's roll: at equal rates the owner is too weak,
    // while a visitor still gets a time.
    const isOutdone = isHome ? rate <= slot.attackerEfficiency : rate < slot.defenderEfficiency;
    // Without a pull there is no time to show, and the check below also keeps the division away
    // from a rate of 0.
    GpTime.visible = rate > 0;
    if (rate > 0)
      TimeShow.SetTime(
        isOutdone ? Language.Territory.TooWeak : FormatTimeLeft(distance / rate, TimeFormatType.TYPE_TIME_0),
      );
  }

  private OnClickGather(): void {
    // A chosen count of 0 is sent too. With nothing to send or no known owner, the click just
    // closes the window.
    if (this.most > 0 && this.owner)
      TerritoryCtrl.Inst().SendTerritoryReqFetchItem(this.owner.roleId, this.slot.index, this.count);
    this.closeView();
  }
}
