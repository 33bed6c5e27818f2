/*
 * Sells goods from the arena's shop config and shows how many purchases are left of each. The
 * config rows are fixed, while the counts and states come from ArenaData, so a change of shopInfo
 * redraws the list. A tap on a price button goes through buy(), which sends a request but alters
 * nothing on screen; the new count appears with the next redraw. The view renews itself when the
 * season's countdown ends.
 */
import type { ItemNum } from '../../../../config/row';
import { Cfg } from '../../../core/config/Cfg';
import { ArenaReq } from '../../../core/enums/Arena';
import { CommonId } from '../../../core/enums/Items';
import { Views } from '../../../core/mod/Views';
import { counted, Item } from '../../../core/model/Item';
import { Language } from '../../../core/text/Language';
import { UISpineShow } from '../../../ui/effect/UISpineShow';
import { BaseItem, BaseItemGB } from '../../../ui/list/BaseItem';
import { EGLoader } from '../../../ui/res/EGLoader';
import { setItemIcon } from '../../../ui/res/itemIcon';
import { ResPath } from '../../../ui/res/ResPath';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes, slots } from '../../../ui/view/nodes';
import { TimeMeter } from '../../../ui/view/TimeMeter';
import { ItemCell } from '../../../ui/widget/cell/ItemCell';
import { CurrencyShow } from '../../../ui/widget/currency/CurrencyShow';
import { UiList } from '../../../uikit/UiList';
import { UiText } from '../../../uikit/UiText';
import { ArenaCtrl } from '../ArenaCtrl';
import { ArenaData, GoodsState } from '../ArenaData';
import { ArenaScreen, arenaScreen, countToSeasonEnd, SCREEN_NODES } from '../ArenaScreen';
import type { ShopRow } from '../ArenaTables';

export class ArenaShopBuyBtn extends BaseItemGB {
  override readonly viewNode = nodes({ icon: EGLoader });

  override SetData({ item_id, num }: ItemNum): void {
    // The price is the button's own text; only the icon is a child node.
    UH.SetText(this, num);
    setItemIcon(this.viewNode.icon, item_id);
  }
}

export class ArenaShopItem extends BaseItem {
  override readonly viewNode = nodes({ Cell: ItemCell, Name: UiText, Left: UiText, BuyBtn: ArenaShopBuyBtn });
  /**
   * The goods now shown. The click handler is attached once, while SetData may run again with
   * other goods, so the handler reads this field at the moment of the tap.
   */
  private row: ShopRow | undefined;

  override onConstruct(): void {
    super.onConstruct();
    this.viewNode.BuyBtn.onClick(() => this.row && buy(this.row));
  }

  override SetData(row: ShopRow): void {
    const { Cell, Name, Left, BuyBtn } = this.viewNode;
    // Only the first reward and the first price are shown. An empty list leaves its variable
    // undefined, which the check below catches before either is used.
    const [[goods], [price]] = [row.reward_item, row.money_item];
    const left = ArenaData.Inst().GetShopItemBuyTimes(row);
    this.row = row;
    if (!goods || !price) return;
    Cell.SetData(counted(goods));
    UH.SetText(Name, Item.GetName(goods.item_id));
    UH.SetText(Left, `${Language.Arena.text5}${left}`);
    BuyBtn.SetData(price);
    // This sets the look only. Whether a purchase goes ahead is decided in buy(), from the state
    // of the goods at that time.
    BuyBtn.grayed = left <= 0;
  }
}

/**
 * The checks run in order: a full gene bag ends the purchase before the state is even read, Ready
 * sends the request, and OutOfReach names the item that is lacking. Any other state ends without a
 * request. The lacking item is the first price, or 0 if the row has none.
 */
function buy(row: ShopRow): void {
  if (Item.IsGeneBagMax(row.reward_item)) return;
  const state = ArenaData.Inst().GetShopItemState(row);
  if (state === GoodsState.Ready) ArenaCtrl.Inst().SendReq(ArenaReq.ShopBuy, [row.seq, 1]);
  else if (state === GoodsState.OutOfReach) Views.Inst().ItemNotEnoughNotice(row.money_item[0]?.item_id ?? 0);
}

/** Goods for the arena's badges; each season brings them anew. */
@BaseView.registView
export class ArenaShopView extends ArenaScreen {
  override readonly viewRegcfg = arenaScreen('ArenaOther', 'ArenaShopView');
  override readonly viewNode = nodes({
    ...SCREEN_NODES,
    Curr: slots(CurrencyShow, 3),
    Stall: UISpineShow,
    timer: TimeMeter,
    List: UiList,
  });
  override readonly extendsCfg = [
    { ResName: 'ShopItem', ExtendsClass: ArenaShopItem },
    { ResName: 'BuyBtn', ExtendsClass: ArenaShopBuyBtn },
  ];

  override InitData(): void {
    const { Curr, Stall } = this.viewNode;
    Curr[0]?.SetCurrency(CommonId.ArenaPassItemId, true, undefined, 1);
    Curr[1]?.SetCurrency(CommonId.Gold);
    Curr[2]?.SetCurrency(CommonId.Diamond);
    Stall.LoadSpine(ResPath.Spine('PVP/PVP_shop'));
    // Each row reads its remaining purchases in SetData, so handing the rows to the list again is
    // enough to update counts and grayed buttons.
    this.AddSmartDataCare(ArenaData.Inst().smdData, () => this.FlushList(), 'shopInfo');
    this.beginSeason();
  }

  /**
   * Runs once on opening and hands itself on as the countdown's callback, so the next season gets
   * a fresh request, a new countdown and a redraw without the view being reopened.
   */
  private beginSeason(): void {
    ArenaCtrl.Inst().SendReq(ArenaReq.ShopInfo);
    countToSeasonEnd(this.viewNode.timer, () => this.beginSeason(), Language.Arena.Time1);
    // Draws at once from what ArenaData already holds; the reply to the request redraws it through
    // the watch on shopInfo.
    this.FlushList();
  }

  private FlushList(): void {
    this.viewNode.List.SetData(Cfg.CfgArena?.shop ?? []);
  }
}
