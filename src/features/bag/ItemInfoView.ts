/*
 * Describes one item and leads the player to where it can be got. InitData fills in the item,
 * keeps the ways open now in `ways` and fits the board to what is shown. A tap on an entry is
 * traced back to its way, whose panel opens as the popup closes.
 */
import { FrameTimerHandle } from '../../core/base/TimerHandles';
import { Item, type ItemRecord } from '../../core/model/Item';
import { Outside } from '../../core/model/Outside';
import { LH } from '../../core/text/LH';
import { BaseItemGB } from '../../ui/list/BaseItem';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { ViewManager } from '../../ui/view/ViewManager';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { ItemCell } from '../../ui/widget/cell/ItemCell';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { MainData } from '../menu/MainData';
import { allTabs } from '../menu/tabs';
import { type GetWay, GetWayData } from './GetWayData';

/** Between the last thing in the window and its lower edge. */
const MARGIN = 44;

/** One way to an item. */
class GetWayItem extends BaseItemGB {
  override SetData(way: GetWay): void {
    super.SetData(way);
    this.text = LH.GetLangCfgStrById(way.desc);
    this.setPage('leads', way.open_panel ? 0 : 1);
  }
}

/** What an item is, and where to get it. */
@BaseView.registView
export class ItemInfoView extends BaseView {
  override readonly viewRegcfg = popup('ItemInfo');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    Cell: ItemCell,
    Name: UiText,
    Desc: UiText,
    GpWays: UiObject,
    List: UiList,
  });
  override readonly extendsCfg = [{ ResName: 'GetWayItem', ExtendsClass: GetWayItem }];
  private ways: GetWay[] = [];

  override InitData(item?: number | Pick<ItemRecord, 'item_id'>): void {
    const { Board, Cell, Name, Desc, GpWays, List } = this.viewNode;
    Board.SetData(new BoardData(this));
    const item_id = (typeof item === 'object' ? item.item_id : item) ?? 0;
    // A missing item counts as id 0 and stops here, leaving the heading and the list hidden as
    // laid out.
    if (item_id <= 0) return;
    Cell.SetData(Item.Create({ item_id }, { is_click: false }));
    UH.SetText(Name, Item.GetName(item_id));
    UH.SetText(Desc, Item.GetDesc(item_id));
    Desc.visible = Desc.text !== '';

    // No way leads out of a running battle.
    if (!Outside.Inst().IsBattle()) this.ways = GetWayData.Inst().GetWayList(Item.GetConfig(item_id)?.get_way ?? '');
    GpWays.visible = this.ways.length > 0;
    // The entry's position in the list is its index in `ways`, so both must keep the same order.
    List.SetData(this.ways, (entry) => this.go(this.ways[List.indexOf(entry)]));
    List.resizeToFit(4);
    // Needs the list's final height, so it follows the resize. With a list at 300 that is 176 high
    // and a board at 0, the board becomes 300 + 176 + 44 = 520. Without ways it ends 44 below the
    // top of the hidden heading.
    Board.height = (GpWays.visible ? List.y + List.height : GpWays.y) + MARGIN - Board.y;
    if (GpWays.visible) this.handleCollector.Add(FrameTimerHandle.Create(() => (List.visible = true), 3, 1));
  }

  private go(way: GetWay | undefined): void {
    const modKey = way?.open_panel;
    if (typeof modKey === 'number') ViewManager.Inst().ShowSkip();
    // Only a panel that is also a tab has a place to pass on; for others findIndex gives -1. A key
    // of 0 opens nothing, and the popup just closes.
    if (modKey && ViewManager.Inst().OpenViewByKey(modKey)) {
      const place = allTabs().findIndex((tab) => tab.modKey === modKey);
      if (place >= 0) MainData.Inst().FlushSkip(place);
    }
    this.closeView();
  }
}
