/*
 * Lists the boxed fish of the chosen type and sells them one by one. The type is kept in FlushData
 * as SelFishType; a pick in the drop-down announces it, and the watchers redraw the list and close
 * the drop-down. A sale announces its price, which sets off the coins, and then sends the request;
 * the row goes when the fish list is refreshed. Since rows move under the finger at that moment,
 * InitUI compares their places before and after the refresh.
 */
import type { PB_RoleFishFish } from '#proto';
import { Item } from '../../../core/model/Item';
import { Language } from '../../../core/text/Language';
import { Format } from '../../../core/text/TextHelper';
import { BaseItem } from '../../../ui/list/BaseItem';
import { EGLoader } from '../../../ui/res/EGLoader';
import { setItemIcon } from '../../../ui/res/itemIcon';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { BoardData } from '../../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../../uikit/UiButton';
import { UiList } from '../../../uikit/UiList';
import { UiObject, UNSEEN } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { CoinBurst } from '../catch/CoinBurst';
import { type Choice, DROP_CLASSES, DROP_NODES, showDrop } from '../Drop';
import { FishCtrl } from '../FishCtrl';
import { FishData } from '../FishData';
import type { BoxedFish } from '../FishHoldings';
import { GetBoxInfoLengthQua, scoreOf } from '../rules';
import { fishColor, fishName } from '../words';

class FishBoxInfoViewShowItem extends BaseItem {
  override readonly viewNode = nodes({
    QuaIcon: EGLoader,
    IconSp: EGLoader,
    NameShow: UiText,
    LengthShow: UiText,
    ScoreShow: UiText,
    BtnSell: UiButton,
  });
  /**
   * Not private, because the view reads it in places to tell which fish a row holds.
   */
  fish: PB_RoleFishFish | undefined;

  override onConstruct(): void {
    super.onConstruct();
    this.viewNode.BtnSell.onClick(() => {
      if (!this.fish) return;
      // Announced before the request goes out, so the coins fly on the tap and do not wait for the
      // answer. A fish without a sale result counts as 0.
      FishData.Inst().Announce('SellPrice', FishData.Inst().GetSale(this.fish)?.num ?? 0);
      FishCtrl.Inst().SendRoleFishReqSellFish(this.fish.fishId);
    });
  }

  override SetData(boxed: BoxedFish): void {
    super.SetData(boxed);
    const { QuaIcon, IconSp, NameShow, LengthShow, ScoreShow } = this.viewNode;
    const { co, info } = boxed;
    this.fish = info;
    // The badge depends on the length of this one fish, while the colour of the name below comes
    // from the item and is the same for the whole species.
    UH.SpriteName(QuaIcon, 'FishBoxInfo', `PinZhi${GetBoxInfoLengthQua(co, info.fishLen)}`);
    setItemIcon(IconSp, co.item_id);
    UH.SetText(NameShow, fishName(co), fishColor(Item.GetColor(co.item_id)));
    // The stored length is divided by 100 for display: 1250 is shown as 12.5.
    UH.SetText(LengthShow, Format(Language.Fish.BoxInfo.LengthShow, info.fishLen / 100));
    UH.SetText(ScoreShow, Format(Language.Fish.BoxInfo.ScoreShow, scoreOf(co, info.fishLen)));
  }
}

/** The boxed fish as a list, by type; each can be sold. */
@BaseView.registView
export class FishBoxInfoView extends BaseView {
  override readonly viewRegcfg = popup('FishBoxInfo');
  override readonly viewNode = nodes({ Board: CommonBoard3, ShowList: UiList, EmptyShow: UiObject, ...DROP_NODES });
  override readonly extendsCfg = [{ ResName: 'ShowItem', ExtendsClass: FishBoxInfoViewShowItem }, ...DROP_CLASSES];

  override InitData(): void {
    const { Board, BtnType, TypeList } = this.viewNode;
    const data = FishData.Inst();
    const coins = new CoinBurst(this.view, 400, 800);
    Board.SetData(new BoardData(this));
    BtnType.onClick(() => showDrop(this.viewNode, !TypeList.visible));
    // Filled once at opening, as the entries carry nothing that a later refresh would change.
    TypeList.SetData(
      data
        .GetTypeShowList()
        .map(({ name, type }): Choice => ({ name, choose: () => data.Announce('SelFishType', type) })),
    );
    this.AddSmartDataCare(data.FlushData, () => this.InitUI(), 'FlushInfo', 'FlushFishListInfo', 'SelFishType');
    // Just a new type closes the drop-down; a sale or other refresh leaves it as it is.
    this.AddSmartDataCare(data.FlushData, () => showDrop(this.viewNode, false), 'SelFishType');
    this.AddSmartDataCare(data.FlushData, () => coins.FlushFlyIcon(), 'SellPrice');
  }

  override InitUI(): void {
    const type = FishData.Inst().FlushData.SelFishType;
    const boxed = FishData.Inst().GetBoxInfoShowList(type);
    UH.SetText(this.viewNode.BtnType, Language.Fish.TypeShow[type]);
    // Must be measured before SetData, which gives the rows new fish.
    const before = this.places();
    this.viewNode.ShowList.SetData(boxed);
    for (const [fishId, { row, y }] of this.places()) {
      // A second tap at the same spot would sell the fish that has just slid there. If the fish at
      // 300 is sold and the next moves from 450 to 300, its button ignores taps for a while, but
      // one that stays at 150 can be sold at once. A fish that was not in view before has no old
      // place and is held back too.
      if (before.get(fishId)?.y !== y) row.viewNode.BtnSell.ignoreTaps(UNSEEN.moved);
    }
    this.viewNode.EmptyShow.visible = boxed.length === 0;
  }

  /** Where each fish in view stands on the screen: a list at its end also moves those above the sold one. */
  private places(): Map<number, { row: FishBoxInfoViewShowItem; y: number }> {
    // Keyed by fish and not by row, because a row can hold another fish after the refresh.
    const rows = this.viewNode.ShowList.items.filter((one) => one instanceof FishBoxInfoViewShowItem);
    return new Map(rows.map((row) => [row.fish?.fishId ?? 0, { row, y: row.toRoot().y }]));
  }
}
