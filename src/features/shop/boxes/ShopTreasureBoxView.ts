/*
 * Draws a box's contents once, then keeps the price on its button in step with the bag. Every bag
 * change runs FlushPrice, which compares the keys held now with those held at the last draw. A tap
 * runs buy, which counts the keys afresh, sends the request and closes the window.
 */
import { BagData } from '../../../core/model/BagData';
import { Item } from '../../../core/model/Item';
import { Language } from '../../../core/text/Language';
import { GuideCtrl } from '../../../ui/guide/GuideCtrl';
import { EGLoader } from '../../../ui/res/EGLoader';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { BoardData } from '../../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../../uikit/UiButton';
import { UiList } from '../../../uikit/UiList';
import { UNSEEN } from '../../../uikit/UiObject';
import { RewardGetBoxView } from '../../reveal/RewardGetBoxView';
import { ShopCtrl } from '../ShopCtrl';
import { type BoxPrice, ShopData } from '../ShopData';
import { showBoxPrice } from './showBoxPrice';

/** What a box holds at the present level, and the button that opens it. */
@BaseView.registView
export class ShopTreasureBoxView extends BaseView {
  override readonly viewRegcfg = popup('ShopTreasureBox');
  override readonly viewNode = nodes({ Board: CommonBoard3, Icon: EGLoader, List: UiList, BtnBuy: UiButton });
  private hadKeys = false;

  override InitData(type: number): void {
    const { Board, Icon, List, BtnBuy } = this.viewNode;
    const data = ShopData.Inst();
    const level = data.BoxInfoBoxLevel;
    // Just the first configured item is taken, since GetBoxPieces supplies the rest of the grid. A
    // missing row gives an empty list, not an error.
    const gold = data.CfgShopBoxShopBox(type, level)?.box_item.slice(0, 1) ?? [];
    const price = data.CfgShopBoxPrice(type);
    Board.SetData(new BoardData(this, Language.Shop.TreasureBox.NameShow[type]));
    UH.SpriteName(Icon, 'ShopTreasureBox', `XiangZi${type}`);
    List.SetData(Item.DefaultCreateListItem([...gold, ...data.GetBoxPieces(type, level)].filter(({ num }) => num > 0)));
    // Without a price or the server's box info the contents still show, but the button gets no
    // price, tap handler or guide.
    if (!price || !data.BoxInfo) return;
    this.FlushPrice(price);
    this.AddSmartDataCare(BagData.Inst().BagItemData, () => this.FlushPrice(price), 'OtherChange');
    BtnBuy.onClick(() => this.buy(price));
    GuideCtrl.Inst().AddGuideUi('ShopTreasureBoxViewBtnBuy', BtnBuy);
  }

  /** The box that was opened before may come while the window is there again, and take the last key away. */
  private FlushPrice(price: BoxPrice): void {
    const { BtnBuy } = this.viewNode;
    const hasKeys = ShopData.Inst().HasKeys(price);
    // A tap meant for a key must not turn into a payment when the last key goes. Since hadKeys
    // starts false, opening without keys doesn't block the button.
    if (this.hadKeys && !hasKeys) BtnBuy.ignoreTaps(UNSEEN.charged);
    this.hadKeys = hasKeys;
    showBoxPrice(BtnBuy, price);
  }

  private buy(price: BoxPrice): void {
    RewardGetBoxView.boxType = price.box_type;
    if (!ShopData.Inst().HasKeys(price)) {
      // The finger speaks of a key, so its tap never pays; back in the shop, the player reads the price.
      if (GuideCtrl.Inst().IsGuiding()) return this.closeView();
      // When the player can't pay, the window stays open and nothing is sent.
      if (!BagData.Inst().IsItemEnough(price.buy_item_id1, price.buy_item_num1)) return;
    }
    ShopCtrl.Inst().SendShopBoxReqOpen(price.box_type);
    this.closeView();
  }
}
