/*
 * Lets the player choose fragments from the bag, up to the amount a break-through needs. The
 * choice is kept in the shared `WeaponData` and not here: a tap on a row goes to `toggle`, which
 * writes there, and the watch on `selStuffList` redraws the marks and the count. The break-through
 * panel reads the same list, so closing with BtnOk keeps the choice, while BtnCancel empties it.
 */
import { ITEM_TYPE } from '../../core/enums/Items';
import { Views } from '../../core/mod/Views';
import { BagData } from '../../core/model/BagData';
import type { CfgItem } from '../../core/model/CfgItem';
import { Item } from '../../core/model/Item';
import { WeaponData } from '../../core/model/WeaponData';
import { Language } from '../../core/text/Language';
import { BaseItemGB } from '../../ui/list/BaseItem';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { ItemCell } from '../../ui/widget/cell/ItemCell';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';

class WeaponStuffSelectItem extends BaseItemGB {
  override readonly viewNode = nodes({ Cell: ItemCell, Mark: UiObject });

  override SetData(held: CfgItem): void {
    this.viewNode.Cell.SetData(Item.Create(held, { is_click: false, is_num: true }));
    this.viewNode.Mark.visible = WeaponData.Inst().IsStuff(held);
  }
}

/** The player picks the fragments of other weapons that a break-through takes. */
@BaseView.registView
export class WeaponStuffSelectView extends BaseView {
  override readonly viewRegcfg = popup('Weapon', 'WeaponStuffSelectView');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    List: UiList,
    EmptyShow: UiObject,
    Need: UiText,
    Have: UiText,
    BtnOk: UiButton,
    BtnCancel: UiButton,
  });
  override readonly extendsCfg = [{ ResName: 'StuffSelectItem', ExtendsClass: WeaponStuffSelectItem }];
  private candidates: CfgItem[] = [];

  override InitData({ num: needed }: CfgItem): void {
    const { Board, List, EmptyShow, Need, BtnOk, BtnCancel } = this.viewNode;
    const data = WeaponData.Inst();
    // The first fragment that the step itself costs. Without a weapon, a step or such a cost, the
    // candidates stay empty and EmptyShow appears.
    const own = data.weapon?.stageCfg?.zs_debris[0]?.item_id;
    if (own)
      this.candidates = BagData.Inst()
        .GetItemListByShowType(ITEM_TYPE.WEAPON_CLIP, own)
        .filter(({ num }) => num > 0);
    EmptyShow.visible = this.candidates.length === 0;
    Board.SetData(new BoardData(this, Language.Weapon.Txt2));
    UH.SetText(Need, Language.Weapon.Txt3 + needed);
    List.events.on('clickItem', (item) => {
      // The row's place is the index into `candidates`, so the list must be filled from that array
      // in the same order.
      const held = this.candidates[List.indexOf(item)];
      if (held) toggle(held, needed);
    });
    BtnOk.onClick(() => this.closeView());
    // Empties the choice without closing the popup.
    BtnCancel.onClick(() => data.ClearStuffItem());
    this.AddSmartDataCare(data.flushData, () => this.InitUI(), 'selStuffList');
  }

  override InitUI(): void {
    // The array is the same at each redraw; setting it again makes the rows ask anew whether they
    // are marked.
    this.viewNode.List.SetData(this.candidates);
    UH.SetText(this.viewNode.Have, Language.Weapon.Txt4 + WeaponData.Inst().GetCurSelNum());
  }
}

/** Takes as many of a fragment as are still needed, or puts them back. */
function toggle(held: CfgItem, needed: number): void {
  const data = WeaponData.Inst();
  // With 10 needed and 7 picked, 3 are lacking: a stack of 5 then gives 3, and a stack of 2 gives
  // 2. With nothing lacking, a further stack is refused with a message.
  const lacking = needed - data.GetCurSelNum();
  // Asked first, so that a picked stack can be put back even when nothing is lacking.
  if (data.IsStuff(held)) data.SetStuffItem(held, 0);
  else if (lacking > 0) data.SetStuffItem(held, Math.min(held.num, lacking));
  else Views.Inst().Center(Language.Weapon.Tips4);
}
