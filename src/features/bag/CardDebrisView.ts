/*
 * Shows which heroes' shards a random piece can become. The item's id gives the title and the
 * icon, its colour selects the heroes, and each one becomes a cell in the list.
 */
import { HeroData } from '../../core/model/HeroData';
import { Item } from '../../core/model/Item';
import { BaseItem } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { setItemIcon } from '../../ui/res/itemIcon';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { ItemCell } from '../../ui/widget/cell/ItemCell';
import { UiList } from '../../uikit/UiList';

type Debris = ReturnType<HeroData['GetHeroColorDebris']>[number];

class CardDebrisItem extends BaseItem {
  override readonly viewNode = nodes({ Cell: ItemCell });

  /** `isLock` is true for a hero that can be obtained. */
  override SetData(debris: Debris): void {
    super.SetData(debris);
    // The flag is inverted for the cell: `isLock` false gives `is_gray` true, so a hero not yet
    // obtainable appears gray. An entry without an item hands its missing value on to the cell.
    this.viewNode.Cell.SetData(debris.item && Item.Create(debris.item, { is_gray: !debris.isLock }));
  }
}

/** The heroes that a piece of any hero of one colour can turn out to be. */
@BaseView.registView
export class CardDebrisView extends BaseView {
  override readonly viewRegcfg = popup('CardDebris');
  override readonly viewNode = nodes({ Board: CommonBoard3, Icon: EGLoader, List: UiList });
  override readonly extendsCfg = [{ ResName: 'CardDebrisItem', ExtendsClass: CardDebrisItem }];

  override InitData(itemId: number): void {
    const { Board, Icon, List } = this.viewNode;
    Board.SetData(new BoardData(this, Item.GetName(itemId)));
    setItemIcon(Icon, itemId);
    // An item without a config row is looked up as colour 0.
    List.SetData(HeroData.Inst().GetRandomDebris(Item.GetConfig(itemId)?.color ?? 0));
  }
}
